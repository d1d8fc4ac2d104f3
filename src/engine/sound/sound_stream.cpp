#include "engine/sound/sound_stream.h"

#include <algorithm>
#include <cstdio>
#include <cstring>
#include <utility>

namespace Tessera {

SoundStream::SoundStream(std::string oggFile) : data_(std::move(oggFile)) {
  const ov_callbacks callbacks{Read, Seek, nullptr, Tell};
  isOpen_ = ov_open_callbacks(this, &file_, nullptr, 0, callbacks) == 0 && ov_info(&file_, -1)->channels == 2;
}

SoundStream::~SoundStream() {
  ov_clear(&file_);
}

int SoundStream::Length() {
  return isOpen_ ? int(std::max<ogg_int64_t>(ov_pcm_total(&file_, -1), 0)) : 0;
}

void SoundStream::Render(float* out, int frames) {
  bool isRewound = false;
  while (frames > 0) {
    float** sides = nullptr;
    const long count = isOpen_ ? ov_read_float(&file_, &sides, frames, nullptr) : OV_EINVAL;
    if (count == OV_HOLE) continue;
    if (count == 0 && !isRewound && ov_pcm_seek(&file_, 0) == 0) {
      isRewound = isHeardOnce_ = true;
      continue;
    }
    if (count <= 0) {
      std::fill_n(out, 2 * frames, 0.f);
      return;
    }
    isRewound = false;
    for (long i = 0; i < count; ++i) {
      *out++ = sides[0][i];
      *out++ = sides[1][i];
    }
    frames -= int(count);
  }
}

size_t SoundStream::Read(void* to, size_t size, size_t count, void* source) {
  auto* stream = static_cast<SoundStream*>(source);
  const size_t bytes = std::min(size * count, stream->data_.size() - stream->position_);
  std::memcpy(to, stream->data_.data() + stream->position_, bytes);
  stream->position_ += bytes;
  return size == 0 ? 0 : bytes / size;
}

int SoundStream::Seek(void* source, ogg_int64_t offset, int whence) {
  auto* stream = static_cast<SoundStream*>(source);
  const auto size = ogg_int64_t(stream->data_.size());
  const ogg_int64_t base = whence == SEEK_SET   ? 0
                           : whence == SEEK_CUR ? ogg_int64_t(stream->position_)
                                                : size;
  if (base + offset < 0 || base + offset > size) return -1;
  stream->position_ = size_t(base + offset);
  return 0;
}

long SoundStream::Tell(void* source) {
  return long(static_cast<SoundStream*>(source)->position_);
}

}  // namespace Tessera
