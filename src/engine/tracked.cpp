#include "engine/tracked.h"

#include <vector>

namespace Tessera {

namespace {

// A tracked object's seat is its index in `lives`. The number there changes when the object is destroyed or
// goes back to its pool, which empties its old handles. `free` lists the seats of destroyed objects, for
// reuse. The lists are never destroyed: static variables may still hold tracked objects when the program
// ends.
struct Seats {
  std::vector<uint32_t> lives;
  std::vector<uint32_t> free;
};

Seats& AllSeats() {
  static Seats& seats = *new Seats;
  return seats;
}

}  // namespace

Tracked::Tracked() {
  Seats& seats = AllSeats();
  if (seats.free.empty()) {
    seat_ = uint32_t(seats.lives.size());
    seats.lives.push_back(1);
  } else {
    seat_ = seats.free.back();
    seats.free.pop_back();
  }
}

Tracked::~Tracked() {
  ForgetHandles();
  AllSeats().free.push_back(seat_);
}

void Tracked::ForgetHandles() {
  ++AllSeats().lives[seat_];
}

uint32_t Tracked::LifeAt(uint32_t seat) {
  return AllSeats().lives[seat];
}

}  // namespace Tessera
