#pragma once
#include <boost/container_hash/hash.hpp>
#include <list>

namespace engine {

/// A hash map that keeps the order in which its keys came. References to values stay valid until they are erased.
template <class K, class V>
class OrderedMap {
  using Items = std::list<std::pair<const K, V>>;

 public:
  using key_type = K;
  using mapped_type = V;
  using value_type = std::pair<const K, V>;
  using iterator = typename Items::iterator;
  using const_iterator = typename Items::const_iterator;

  OrderedMap() = default;
  OrderedMap(std::initializer_list<value_type> items) {
    for (auto& item : items) try_emplace(item.first, item.second);
  }
  OrderedMap(const OrderedMap& other) : _items(other._items) { Index(); }
  OrderedMap(OrderedMap&& other) noexcept { swap(other); }
  OrderedMap& operator=(OrderedMap other) noexcept {
    swap(other);
    return *this;
  }

  iterator begin() { return _items.begin(); }
  iterator end() { return _items.end(); }
  const_iterator begin() const { return _items.begin(); }
  const_iterator end() const { return _items.end(); }
  std::size_t size() const { return _items.size(); }
  bool empty() const { return _items.empty(); }

  /// Keys of text are also found by string views.
  template <class Key>
  iterator find(const Key& key) {
    auto found = _index.find(key);
    return found == _index.end() ? end() : found->second;
  }
  template <class Key>
  const_iterator find(const Key& key) const {
    auto found = _index.find(key);
    return found == _index.end() ? end() : const_iterator(found->second);
  }
  template <class Key>
  bool contains(const Key& key) const {
    return _index.contains(key);
  }
  template <class Key>
  V& at(const Key& key) {
    return const_cast<V&>(std::as_const(*this).at(key));
  }
  template <class Key>
  const V& at(const Key& key) const {
    auto found = find(key);
    if (found == end()) throw std::out_of_range("OrderedMap: no such key");
    return found->second;
  }

  V& operator[](const K& key) { return try_emplace(key).first->second; }
  /// Adds it at the end; an existing one stays as it is.
  template <class... Arguments>
  std::pair<iterator, bool> try_emplace(const K& key, Arguments&&... arguments) {
    auto [slot, isNew] = _index.try_emplace(key);
    if (isNew) {
      _items.emplace_back(std::piecewise_construct, std::forward_as_tuple(key),
                          std::forward_as_tuple(std::forward<Arguments>(arguments)...));
      slot->second = std::prev(_items.end());
    }
    return {slot->second, isNew};
  }

  template <class Key>
  bool erase(const Key& key) {
    auto found = _index.find(key);
    if (found == _index.end()) return false;
    _items.erase(found->second);
    _index.erase(found);
    return true;
  }
  void clear() {
    _index.clear();
    _items.clear();
  }
  void swap(OrderedMap& other) noexcept {
    _items.swap(other._items);
    _index.swap(other._index);
  }

  /// Equal in content and order.
  bool operator==(const OrderedMap& other) const { return _items == other._items; }

 private:
  struct Hash {
    using is_transparent = void;
    template <class Key>
    std::size_t operator()(const Key& key) const {
      if constexpr (std::is_convertible_v<const Key&, std::string_view>)
        return std::hash<std::string_view>()(key);
      else
        return boost::hash<Key>()(key);
    }
  };

  void Index() {
    for (auto item = _items.begin(); item != _items.end(); ++item) _index.emplace(item->first, item);
  }

  Items _items;
  std::unordered_map<K, iterator, Hash, std::equal_to<>> _index;
};

}  // namespace engine
