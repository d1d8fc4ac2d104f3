// A dictionary that keeps the order in which its entries were added, through saving and loading too. Entries
// stay where they are in memory until they are removed, so references to them may be kept.
#pragma once

#include <functional>
#include <list>
#include <string>
#include <string_view>
#include <type_traits>
#include <unordered_map>
#include <utility>

namespace Tessera {

template <class Key, class Value>
class OrderedMap {
  struct TextHash {
    using is_transparent = void;
    size_t operator()(std::string_view text) const { return std::hash<std::string_view>()(text); }
  };
  static constexpr bool kTextKeys = std::is_same_v<Key, std::string>;
  using Entries = std::list<std::pair<const Key, Value>>;
  using Hash = std::conditional_t<kTextKeys, TextHash, std::hash<Key>>;

 public:
  // The type in which keys are passed. For text keys this avoids a copy.
  using Lookup = std::conditional_t<kTextKeys, std::string_view, Key>;
  using key_type = Key;
  using mapped_type = Value;
  using iterator = typename Entries::iterator;
  using const_iterator = typename Entries::const_iterator;

  OrderedMap() = default;
  OrderedMap(std::initializer_list<std::pair<const Key, Value>> entries) {
    for (const auto& [key, value] : entries) (*this)[key] = value;
  }
  OrderedMap(const OrderedMap& other) { *this = other; }
  OrderedMap(OrderedMap&&) noexcept = default;
  OrderedMap& operator=(OrderedMap&&) noexcept = default;
  OrderedMap& operator=(const OrderedMap& other) {
    if (this == &other) return *this;
    clear();
    for (const auto& [key, value] : other) (*this)[key] = value;
    return *this;
  }

  // The entry's value, or nullptr.
  Value* Find(Lookup key) {
    auto found = places_.find(key);
    return found == places_.end() ? nullptr : &found->second->second;
  }
  const Value* Find(Lookup key) const { return const_cast<OrderedMap*>(this)->Find(key); }
  bool Has(Lookup key) const { return places_.find(key) != places_.end(); }
  // The entry's value. If there is no such entry, adds one with a default value at the end.
  Value& operator[](Lookup key) {
    if (Value* found = Find(key)) return *found;
    entries_.emplace_back(std::piecewise_construct, std::forward_as_tuple(key), std::forward_as_tuple());
    places_.emplace(entries_.back().first, std::prev(entries_.end()));
    return entries_.back().second;
  }
  bool Remove(Lookup key) {
    auto found = places_.find(key);
    if (found == places_.end()) return false;
    entries_.erase(found->second);
    places_.erase(found);
    return true;
  }
  template <class Test>
  void RemoveIf(Test&& test) {
    for (auto entry = entries_.begin(); entry != entries_.end();) {
      if (!test(entry->first, entry->second)) {
        ++entry;
        continue;
      }
      places_.erase(places_.find(entry->first));
      entry = entries_.erase(entry);
    }
  }
  void clear() {
    places_.clear();
    entries_.clear();
  }

  size_t size() const { return entries_.size(); }
  bool empty() const { return entries_.empty(); }
  iterator begin() { return entries_.begin(); }
  iterator end() { return entries_.end(); }
  const_iterator begin() const { return entries_.begin(); }
  const_iterator end() const { return entries_.end(); }
  friend bool operator==(const OrderedMap& a, const OrderedMap& b) { return a.entries_ == b.entries_; }

 private:
  Entries entries_;
  std::unordered_map<Key, iterator, Hash, std::equal_to<>> places_;
};

}  // namespace Tessera
