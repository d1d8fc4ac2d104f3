// Spreads independent work over the cores.
#pragma once

#include <QThreadPool>
#include <algorithm>
#include <atomic>

namespace Tessera::Art {

// Calls work(0) to work(count - 1), each once, in any order and on any thread.
template <class Work>
void InParallel(size_t count, Work work) {
  std::atomic<size_t> next = 0;
  // On a thread of its own pool Qt paints a picture in one piece. Elsewhere it would cut each into strips for
  // that pool, and the threads would spend a quarter of their time waiting for each other.
  QThreadPool& pool = *QThreadPool::globalInstance();
  // Each thread needs some 120 MB, and beside it the game is compiled.
  const int threads = std::min(pool.maxThreadCount(), 8);
  for (int i = 0; i < threads; ++i)
    pool.start([&] {
      for (size_t mine = next++; mine < count; mine = next++) work(mine);
    });
  pool.waitForDone();
}

}  // namespace Tessera::Art
