// Spreads independent work over all cores.
#pragma once

#include <algorithm>
#include <atomic>
#include <thread>
#include <vector>

namespace Tessera::Art {

// Calls work(0) to work(count - 1), each once, in any order and on any thread.
template <class Work>
void InParallel(size_t count, Work work) {
  std::atomic<size_t> next = 0;
  std::vector<std::jthread> threads;
  for (unsigned i = 0; i < std::max(1u, std::thread::hardware_concurrency()); ++i)
    threads.emplace_back([&] {
      for (size_t mine = next++; mine < count; mine = next++) work(mine);
    });
}

}  // namespace Tessera::Art
