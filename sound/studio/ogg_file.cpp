#include "sound/studio/ogg_file.h"

#include <vorbis/vorbisenc.h>

#include <algorithm>
#include <filesystem>
#include <fstream>
#include <stdexcept>

namespace Tessera::Sounds {

namespace {

// Turns sound into the bytes of an Ogg Vorbis file.
class Encoder {
 public:
  explicit Encoder(double quality) {
    vorbis_info_init(&info_);
    constexpr int channels = 2;
    if (vorbis_encode_init_vbr(&info_, channels, kSampleRate, float(quality)) != 0)
      throw std::runtime_error("the Vorbis encoder refuses quality " + std::to_string(quality));
    vorbis_comment_init(&comment_);
    vorbis_analysis_init(&state_, &info_);
    vorbis_block_init(&state_, &block_);
    ogg_stream_init(&stream_, 1);  // a fixed serial number keeps builds reproducible
  }
  Encoder(const Encoder&) = delete;
  ~Encoder() {
    ogg_stream_clear(&stream_);
    vorbis_block_clear(&block_);
    vorbis_dsp_clear(&state_);
    vorbis_comment_clear(&comment_);
    vorbis_info_clear(&info_);
  }

  std::string Encode(const Stereo& sound) {
    ogg_packet identity, remarks, books;
    vorbis_analysis_headerout(&state_, &comment_, &identity, &remarks, &books);
    for (ogg_packet* header : {&identity, &remarks, &books}) ogg_stream_packetin(&stream_, header);
    FlushPages();

    constexpr size_t step = 4096;
    for (size_t at = 0; at < sound.Size(); at += step) {
      const size_t count = std::min(step, sound.Size() - at);
      float** buffer = vorbis_analysis_buffer(&state_, int(count));
      std::copy_n(sound.left.data() + at, count, buffer[0]);
      std::copy_n(sound.right.data() + at, count, buffer[1]);
      vorbis_analysis_wrote(&state_, int(count));
      EncodeBlocks();
    }
    vorbis_analysis_wrote(&state_, 0);
    EncodeBlocks();
    FlushPages();
    return std::move(bytes_);
  }

 private:
  void EncodeBlocks() {
    while (vorbis_analysis_blockout(&state_, &block_) == 1) {
      vorbis_analysis(&block_, nullptr);
      vorbis_bitrate_addblock(&block_);
      ogg_packet packet;
      while (vorbis_bitrate_flushpacket(&state_, &packet) != 0) {
        ogg_stream_packetin(&stream_, &packet);
        ogg_page page;
        while (ogg_stream_pageout(&stream_, &page) != 0) Add(page);
      }
    }
  }

  void FlushPages() {
    ogg_page page;
    while (ogg_stream_flush(&stream_, &page) != 0) Add(page);
  }

  void Add(const ogg_page& page) {
    bytes_.append(reinterpret_cast<const char*>(page.header), size_t(page.header_len));
    bytes_.append(reinterpret_cast<const char*>(page.body), size_t(page.body_len));
  }

  vorbis_info info_;
  vorbis_comment comment_;
  vorbis_dsp_state state_;
  vorbis_block block_;
  ogg_stream_state stream_;
  std::string bytes_;
};

}  // namespace

void WriteOgg(const std::string& path, const Stereo& sound, double quality) {
  const std::string bytes = Encoder(quality).Encode(sound);
  // Writes a draft first: otherwise an interrupted build would leave half a file that looks finished.
  const std::string draft = path + ".part";
  if (!std::ofstream(draft, std::ios::binary).write(bytes.data(), std::streamsize(bytes.size())).flush())
    throw std::runtime_error("cannot write " + draft);
  std::filesystem::rename(draft, path);
}

}  // namespace Tessera::Sounds
