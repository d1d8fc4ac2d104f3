// An Ogg Vorbis file in stereo that is decoded as it is asked for. It starts over on the very next sample
// after its last, so that music repeats without a seam.
#pragma once

#include <vorbis/vorbisfile.h>

#include <string>

namespace Tessera {

class SoundStream {
 public:
  static constexpr int kSampleRate = 48000;  // of all files: resampling would open the seams of the loops

  explicit SoundStream(std::string oggFile);
  ~SoundStream();
  SoundStream(const SoundStream&) = delete;

  // In frames; 0 for a file that can't be played.
  int Length();
  // Whether it has started over.
  bool IsHeardOnce() const { return isHeardOnce_; }
  // Fills the buffer with the next frames of both sides in turn; silence when the file is broken.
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
