#pragma once
#include <algorithm>
#include <vector>

#include "engine/async/property.hpp"

namespace engine {

/// A list that tells its changes. Who may only read gets a const reference.
template <class T>
class List {
 public:
  auto begin() const { return _items.begin(); }
  auto end() const { return _items.end(); }
  int GetCount() const { return int(_items.size()); }
  bool IsEmpty() const { return _items.empty(); }
  const T& operator[](int index) const { return _items.at(std::size_t(index)); }
  bool Contains(const T& item) const { return std::ranges::find(_items, item) != end(); }

  void Add(T item) {
    _items.push_back(item);
    if (_added.Emit(GetCount() - 1, item)) _count.Set(GetCount());
  }
  /// Removes the first equal one.
  bool Remove(const T& item) {
    auto found = std::ranges::find(_items, item);
    if (found == _items.end()) return false;
    RemoveAt(int(found - _items.begin()));
    return true;
  }
  void RemoveAt(int index) {
    T item = _items.at(std::size_t(index));
    _items.erase(_items.begin() + index);
    if (_removed.Emit(index, item)) _count.Set(GetCount());
  }
  /// One event, without removals.
  void Clear() {
    if (IsEmpty()) return;
    _items.clear();
    if (_cleared.Emit()) _count.Set(0);
  }

  const Signal<int, T>& Added() const { return _added; }
  const Signal<int, T>& Removed() const { return _removed; }
  const Signal<>& Cleared() const { return _cleared; }
  const Property<int>& Count() const { return _count; }

 private:
  std::vector<T> _items;
  Signal<int, T> _added, _removed;
  Signal<> _cleared;
  Property<int> _count;
};

/// Values by key, in the order in which they were added, that tell their changes.
template <class K, class V>
class Map {
 public:
  auto begin() const { return _items.begin(); }
  auto end() const { return _items.end(); }
  int GetCount() const { return int(_items.size()); }
  bool IsEmpty() const { return _items.empty(); }
  /// Null where there is none.
  const V* Find(const K& key) const {
    auto found = std::ranges::find(_items, key, &std::pair<K, V>::first);
    return found == _items.end() ? nullptr : &found->second;
  }
  bool Contains(const K& key) const { return Find(key); }

  /// False if the key is there already: its value stays.
  bool Add(K key, V value) {
    if (Contains(key)) return false;
    _items.emplace_back(key, value);
    if (_added.Emit(key, value)) _count.Set(GetCount());
    return true;
  }
  bool Remove(const K& key) {
    auto found = std::ranges::find(_items, key, &std::pair<K, V>::first);
    if (found == _items.end()) return false;
    std::pair<K, V> item = *found;
    _items.erase(found);
    if (_removed.Emit(item.first, item.second)) _count.Set(GetCount());
    return true;
  }
  /// One event, without removals.
  void Clear() {
    if (IsEmpty()) return;
    _items.clear();
    if (_cleared.Emit()) _count.Set(0);
  }

  const Signal<K, V>& Added() const { return _added; }
  const Signal<K, V>& Removed() const { return _removed; }
  const Signal<>& Cleared() const { return _cleared; }
  const Property<int>& Count() const { return _count; }

 private:
  std::vector<std::pair<K, V>> _items;
  Signal<K, V> _added, _removed;
  Signal<> _cleared;
  Property<int> _count;
};

}  // namespace engine
