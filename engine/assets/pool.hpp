#pragma once
#include "engine/async/timers.hpp"
#include "engine/scene/component.hpp"

namespace engine {

/// Returns false.
bool LogWrongReturn();

/// Keeps things for the next use. `Item` points to them, as a `std::shared_ptr` or a `Ref` does.
template <class Item>
class Pool {
 public:
  struct Hooks {
    std::function<Item()> make;
    std::function<void(const Item&)> taken = {}, returned = {}, destroyed = {};
  };

  /// What is returned when `max` wait already is destroyed.
  explicit Pool(Hooks hooks, std::size_t max = SIZE_MAX) : _hooks(std::move(hooks)), _max(max) {}
  ~Pool() {
    scope.Close();
    Clear();
  }
  Pool(const Pool&) = delete;
  Pool& operator=(const Pool&) = delete;

  /// Makes so many in advance, `perFrame` in each frame.
  Task<> Prepare(int count, int perFrame = 1) {
    co_await SpreadOverFrames(count, perFrame, [this](int) { _free.push_back(_hooks.make()); });
  }

  /// The arguments go to the item's own `OnTaken`, if it has one for them.
  template <class... A>
  Item Take(const A&... arguments) {
    std::erase_if(_free, [](const Item& item) { return !item; });  // destroyed by somebody else
    if (_free.empty()) _free.push_back(_hooks.make());
    Item item = std::move(_free.back());
    _free.pop_back();
    _taken.push_back(item);
    if (_hooks.taken) _hooks.taken(item);
    if constexpr (requires { item->OnTaken(arguments...); }) item->OnTaken(arguments...);
    return item;
  }
  /// False, and logged, for one that isn't in use.
  bool Return(Item item) {
    auto taken = std::ranges::find(_taken, item);
    if (taken == _taken.end()) return LogWrongReturn();
    _taken.erase(taken);
    if constexpr (requires { item->OnReturned(); }) item->OnReturned();
    if (_hooks.returned) _hooks.returned(item);
    if (_free.size() < _max) {
      _free.push_back(std::move(item));
    } else if (_hooks.destroyed) {
      _hooks.destroyed(item);
    }
    return true;
  }
  void ReturnAll() {
    std::erase_if(_taken, [](const Item& item) { return !item; });
    while (!_taken.empty()) Return(_taken.back());
  }
  /// Takes everything back and destroys it.
  void Clear() {
    ReturnAll();
    for (auto& item : std::exchange(_free, {}))
      if (item && _hooks.destroyed) _hooks.destroyed(item);
  }

  std::size_t GetFreeCount() const { return _free.size(); }

  Scope scope;

 private:
  Hooks _hooks;
  std::size_t _max;
  std::vector<Item> _free, _taken;
};

/// Tells a pooled object where it belongs.
class Pooled final : public Component {
 public:
  /// Gives the object back to its pool.
  void Return() { giveBack(); }
  std::function<void()> giveBack;
};

/// Where the copies of a pool come from, and where they wait.
class PoolSource {
 public:
  /// The copies wait in a group below the parent, called "Pool-" and the template's name.
  PoolSource(std::string templateName, Object& parent);
  /// They wait right below the parent.
  PoolSource(Object& sample, Object& parent);

  /// Reads the template.
  void Load();
  /// An inactive copy. It is created, as all objects are, when it first becomes active.
  Object& MakeCopy(std::function<void()> giveBack) const;
  void TakeBack(Object& copy) const;

 private:
  std::string _templateName;
  Ref<Object> _sample, _parent;
};

/// Copies of a template's component, or of a live object's. In use they are active; they end with the pool.
template <class T>
class ObjectPool {
 public:
  /// One that is made from a template's name has to be prepared before use.
  explicit ObjectPool(PoolSource source, std::size_t max = SIZE_MAX)
      : _source(std::move(source)),
        _pool({.make = [this] { return Make(); },
               .taken = [](const Ref<T>& item) { item->GetObject().SetActive(true); },
               .returned = [this](const Ref<T>& item) { _source.TakeBack(item->GetObject()); },
               .destroyed = [](const Ref<T>& item) { item->GetObject().Destroy(); }},
              max) {}

  Task<> Prepare(int count, int perFrame = 1) {
    _source.Load();
    return _pool.Prepare(count, perFrame);
  }
  template <class... A>
  T& Take(const A&... arguments) {
    return *_pool.Take(arguments...);
  }
  bool Return(T& item) { return _pool.Return(item); }
  void ReturnAll() { _pool.ReturnAll(); }
  void Clear() { _pool.Clear(); }
  std::size_t GetFreeCount() const { return _pool.GetFreeCount(); }

 private:
  Ref<T> Make() {
    auto own = std::make_shared<Ref<T>>();
    *own = _source.MakeCopy([this, own] { _pool.Return(*own); }).template Need<T>();
    return *own;
  }

  PoolSource _source;
  Pool<Ref<T>> _pool;
};

}  // namespace engine
