// Spreads independent work over several threads.
#pragma once

#include <QThreadPool>
#include <algorithm>
#include <atomic>

namespace Tessera::Art {

// Calls work(0) to work(count - 1), each once, in any order and on any thread.
template <class Work>
void InParallel(size_t count, Work work) {
  std::atomic<size_t> next = 0;
  // Uses Qt's global pool. On any other thread, Qt 6.4 splits large painting jobs into parts for that pool,
  // and the threads would wait for each other.
  QThreadPool& pool = *QThreadPool::globalInstance();
  // At most 8 threads: each needs more than 100 MB of memory, and the game may be compiling at the same time.
  const int threads = std::min(pool.maxThreadCount(), 8);
  for (int i = 0; i < threads; ++i)
    pool.start([&] {
      for (size_t mine = next++; mine < count; mine = next++) work(mine);
    });
  pool.waitForDone();
}

}  // namespace Tessera::Art
