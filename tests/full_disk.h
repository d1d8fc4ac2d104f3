// Simulates a full disk. While a FullDisk exists, this process can't let any file grow beyond `largestFile`
// bytes.
#pragma once

#include <signal.h>
#include <sys/resource.h>

#include <cstddef>

namespace Tessera {

class FullDisk {
 public:
  explicit FullDisk(size_t largestFile) {
    signal(SIGXFSZ, SIG_IGN);
    getrlimit(RLIMIT_FSIZE, &before_);
    const rlimit full{largestFile, before_.rlim_max};
    setrlimit(RLIMIT_FSIZE, &full);
  }
  ~FullDisk() { setrlimit(RLIMIT_FSIZE, &before_); }

 private:
  rlimit before_;
};

}  // namespace Tessera
