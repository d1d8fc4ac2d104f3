// A stereo Ogg Vorbis file that is decoded on demand. Its first sample follows directly after its last, so
// that music repeats without a gap.
#pragma once

#include <vorbis/vorbisfile.h>

#include <string>

namespace Tessera {

class SoundStream {
 public:
  static constexpr int kSampleRate = 48000;  // of all files: the game doesn't resample them

  explicit SoundStream(std::string oggFile);
  ~SoundStream();
  SoundStream(const SoundStream&) = delete;

  // The length in frames; 0 if the file can't be played.
  int Length();
  // Whether the file has played through and started over.
  bool HasPlayedThrough() const { return isHeardOnce_; }
  // Fills the buffer with the next frames, left and right interleaved, or with silence if the file is broken.
  void Render(float* out, int frames);

 private:
  static size_t Read(void* to, size_t size, size_t count, void* stream);
  static int Seek(void* stream, ogg_int64_t offset, int whence);
  static long Tell(void* stream);

  std::string data_;
  size_t position_ = 0;
  OggVorbis_File file_{};
  bool isOpen_ = false, isHeardOnce_ = false;
};

}  // namespace Tessera
