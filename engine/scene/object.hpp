#pragma once
#include <memory>
#include <span>
#include <string>
#include <vector>

#include "engine/container/implements.hpp"
#include "engine/scene/component.hpp"
#include "engine/scene/transform.hpp"

namespace engine {

/// Whoever adds components includes component_type.hpp.
template <class T>
const ComponentType& TypeOf();

/// What stays as it is when an object gets another parent.
enum class Keep { Local, World, LocalScale };

/// Which objects a search looks at.
enum class Search { Active, All };

/// A node of a scene: a name, a place and components. It owns its components and its children.
class Object final : public Trackable {
 public:
  Object(Scene& scene, std::string name);
  ~Object() override;

  const std::string& GetName() const { return _name; }
  void SetName(std::string name) { _name = std::move(name); }
  const std::string& GetTag() const { return _tag; }
  void SetTag(std::string tag) { _tag = std::move(tag); }
  Scene& GetScene() const { return *_scene; }
  World& GetWorld() const;
  /// The names from the topmost object down to this one, joined by "/".
  std::string GetPath() const;

  Transform transform{*this};

  // ---- the tree; later siblings are drawn on top
  /// Null for the topmost objects of a scene.
  Object* GetParent() const;
  std::span<const std::unique_ptr<Object>> GetChildren() const {
    if (_hasGaps) CloseGaps();
    return _children;
  }
  std::size_t GetChildCount() const { return GetChildren().size(); }
  Object& GetChild(std::size_t index) const {
    if (index >= GetChildCount()) throw std::out_of_range(GetPath() + " has fewer children");
    return *_children[index];
  }
  Object* FindChild(std::string_view name) const;
  /// By names joined by "/"; ".." is the parent, "." or nothing the object itself.
  Object* FindPath(std::string_view path);
  Object& AddChild(std::string name);
  /// Null makes it a topmost object of its scene.
  void SetParent(Object* parent, Keep keep = Keep::Local);
  std::size_t GetSiblingIndex() const;
  /// Beyond the end means last.
  void SetSiblingIndex(std::size_t index);
  void SetAsFirstSibling() { SetSiblingIndex(0); }
  void SetAsLastSibling() { SetSiblingIndex(std::size_t(-1)); }
  bool IsBelow(const Object& ancestor) const;

  // ---- activity
  /// Its own flag; it runs only where all its ancestors are active too.
  bool IsActive() const { return _isActive; }
  bool IsActiveInTree() const { return _isActiveInTree; }
  void SetActive(bool isActive);
  Signal<> enabled, disabled, destroyed;

  // ---- components
  template <class T>
  T& Add() {
    return static_cast<T&>(Add(TypeOf<T>()));
  }
  /// Along with those it needs. On a live object it is injected and its hooks run at once.
  Component& Add(const ComponentType& type);
  std::span<const std::unique_ptr<Component>> GetComponents() const { return _components; }
  /// Null where there is none. T is a component class or an interface, as in all searches.
  template <class T>
  T* Get() const {
    for (auto& component : _components)
      if (auto* found = As<T>(*component)) return found;
    return nullptr;
  }
  template <class T>
  T& Need() const {
    if (auto* found = Get<T>()) return *found;
    FailToFind(TypeName<T>());
  }
  template <class T>
  T& GetOrAdd() {
    auto* found = Get<T>();
    return found ? *found : Add<T>();
  }

  // ---- searches: the object before its children, siblings and components in their order
  template <class T>
  T* Find(Search which = Search::Active) const {
    T* found = nullptr;
    Visit(which, [&](Component& c) { return (found = As<T>(c)) != nullptr; });
    return found;
  }
  template <class T>
  std::vector<T*> FindAll(Search which = Search::Active) const {
    std::vector<T*> all;
    Visit(which, [&](Component& c) {
      if (auto* found = As<T>(c)) all.push_back(found);
      return false;
    });
    return all;
  }
  /// On this object or its nearest ancestor that has one.
  template <class T>
  T* FindAbove() const {
    for (const Object* o = this; o; o = o->GetParent())
      if (auto* found = o->Get<T>()) return found;
    return nullptr;
  }
  template <class T>
  T* FindTopmost() const {
    T* topmost = nullptr;
    for (const Object* o = this; o; o = o->GetParent())
      if (auto* found = o->Get<T>()) topmost = found;
    return topmost;
  }
  Object* FindByName(std::string_view name, Search which = Search::Active);
  Object* FindByTag(std::string_view tag, Search which = Search::Active);
  /// Depth first; ends when the visitor answers true.
  bool Visit(Search which, const std::function<bool(Component&)>& visitor) const;

  // ---- the end
  /// At the end of the frame; until then it exists and works. Twice is harmless.
  void Destroy();
  /// Its hooks run and its Refs are empty at once, the memory goes at the end of the frame.
  void DestroyNow();
  /// In game time, whatever becomes of the caller.
  void DestroyAfter(float seconds);
  void DestroyChildren();
  void DestroyChildrenNow();

  /// Calls every handler of this kind on the object and its ancestors, until one answers true.
  template <class T, class F>
  bool Bubble(F handle) const {
    for (const Object* o = this; o; o = o->GetParent())
      for (auto& component : o->_components)
        if (auto* handler = As<T>(*component); handler && handle(*handler)) return true;
    return false;
  }

 private:
  friend class Component;
  friend class Scene;
  friend class Transform;
  friend class World;
  friend class TreeCopy;

  template <class T>
  static T* As(Component& component) {
    return dynamic_cast<T*>(&component);
  }
  [[noreturn]] void FailToFind(std::string_view what) const;
  bool IsLive() const;
  Component& Attach(const ComponentType& type);
  Object* FindObject(Search which, const std::function<bool(Object&)>& test);

  Object& Adopt(std::unique_ptr<Object> child);
  std::unique_ptr<Object> Release();
  void CloseGaps() const;
  void MoveTo(Scene& scene);

  void SetActiveInTree(bool isActive);
  void MarkActive(bool isActive, std::vector<Ref<Object>>& changed);

  // The end of a tree: hooks for "disabled", then all flows end, then everything in it is told.
  void TearDown();
  void CloseScopes();
  void Bury();

  Scene* _scene;
  Object* _parent = nullptr;
  std::string _name, _tag;
  std::vector<std::unique_ptr<Component>> _components;
  // Who goes leaves a gap until somebody next looks at the children: so a thousand go at the price of one.
  mutable std::vector<std::unique_ptr<Object>> _children;
  mutable bool _hasGaps = false;
  std::size_t _place = 0;  // among the parent's children, gaps included
  bool _isActive = true, _isActiveInTree = false, _isDestroyed = false, _isBuried = false, _isDoomed = false;
};

}  // namespace engine
