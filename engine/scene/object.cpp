/*
 * Keeps the tree of objects and carries activity and destruction through it. Adopt() and Release()
 * do the linking and unlinking, and a child's _place must match its slot in the parent's vector,
 * empty slots included. Activity passes through SetActiveInTree(), which marks a whole subtree
 * before it runs the first hook. On a live object Destroy() only queues, while DestroyNow() tears
 * down at once and hands the memory to the world. Hooks may change the tree at any of these steps,
 * hence the Refs, flags and repeated checks.
 */
#include "engine/scene/object.hpp"

#include "engine/async/waits.hpp"
#include "engine/scene/component_type.hpp"
#include "engine/scene/world.hpp"

namespace engine {

Object::Object(Scene& scene, std::string name) : _scene(&scene), _name(std::move(name)) {}
Object::~Object() = default;

World& Object::GetWorld() const { return _scene->GetWorld(); }
bool Object::IsLive() const { return _scene->IsLive(); }

std::string Object::GetPath() const {
  auto* parent = GetParent();
  return parent ? parent->GetPath() + "/" + _name : _name;
}

void Object::FailToFind(std::string_view what) const {
  throw std::logic_error(fmt::format("{} has no {}", GetPath(), what));
}

// ---- the tree

Object* Object::GetParent() const { return _parent && _parent->_parent ? _parent : nullptr; }

Object* Object::FindChild(std::string_view name) const {
  for (auto& child : GetChildren())
    if (child->_name == name) return child.get();
  return nullptr;
}

Object* Object::FindPath(std::string_view path) {
  Object* at = this;
  while (at && !path.empty()) {
    // Without a "/" the rest of the path is the name. "a/b" gives "a" and leaves "b"; the second
    // round takes "b" and leaves nothing, which ends the loop.
    auto end = std::min(path.find('/'), path.size());
    auto name = path.substr(0, end);
    path.remove_prefix(std::min(end + 1, path.size()));
    if (name == "..")
      at = at->_parent;
    else if (name != "." && !name.empty())
      at = at->FindChild(name);
  }
  return at;
}

Object& Object::AddChild(std::string name) { return Adopt(std::make_unique<Object>(*_scene, std::move(name))); }

// Parent and place are set before SetActiveInTree(), whose hooks may already ask for them. Moving
// between two active parents runs no activity hooks, since the flag doesn't change.
Object& Object::Adopt(std::unique_ptr<Object> child) {
  GetWorld().NoteTreeChange();
  Object& added = *child;
  added._parent = this;
  added._place = _children.size();
  added.transform.Invalidate();
  _children.push_back(std::move(child));
  added.SetActiveInTree(_isActiveInTree && added._isActive);
  return added;
}

// Needs a parent. The siblings keep their places: only the last slot is removed, another one stays
// behind as null until CloseGaps().
std::unique_ptr<Object> Object::Release() {
  GetWorld().NoteTreeChange();
  auto& siblings = _parent->_children;
  auto self = std::move(siblings[_place]);
  if (_place + 1 == siblings.size())
    siblings.pop_back();
  else
    _parent->_hasGaps = true;
  _parent = nullptr;
  return self;
}

// With A, null, C the null goes and C's place drops from 2 to 1. Spans taken from GetChildren()
// earlier no longer fit.
void Object::CloseGaps() const {
  std::erase(_children, nullptr);
  for (std::size_t i = 0; i < _children.size(); ++i) _children[i]->_place = i;
  _hasGaps = false;
}

void Object::SetParent(Object* parent, Keep keep) {
  Object& target = parent ? *parent : _scene->GetRoot();
  if (&target == _parent) return;
  // Checked before anything is changed, so a refused move leaves the tree as it was.
  if (&target == this || target.IsBelow(*this)) throw std::logic_error(GetPath() + " can't become its own child");
  // Read while the old parent still counts; after Release() the world values would be different.
  Vec3 position = transform.GetPosition(), localScale = transform.GetLocalScale();
  float rotation = transform.GetRotation();
  Vec2 scale = transform.GetScale();
  auto self = Release();
  // Before Adopt(), so that hooks run there already see the new scene and world.
  if (_scene != target._scene) MoveTo(*target._scene);
  target.Adopt(std::move(self));
  if (keep == Keep::Local) return;
  transform.SetPosition(position);
  transform.SetRotation(rotation);
  if (keep == Keep::LocalScale) return;
  // A world scale of 6 under a parent scaled by 2 needs a local scale of 3. If the parent's scale
  // is zero on either axis, the local scale stays as it is.
  Vec2 outer = target.transform.GetScale();
  if (outer.x != 0 && outer.y != 0) transform.SetLocalScale({scale.x / outer.x, scale.y / outer.y, localScale.z});
}

void Object::MoveTo(Scene& scene) {
  _scene = &scene;
  for (auto& child : GetChildren()) child->MoveTo(scene);
}

std::size_t Object::GetSiblingIndex() const {
  if (!_parent) return 0;
  if (_parent->_hasGaps) _parent->CloseGaps();
  return _place;
}

void Object::SetSiblingIndex(std::size_t index) {
  if (!_parent) return;
  GetWorld().NoteTreeChange();
  auto& siblings = _parent->_children;
  auto from = siblings.begin() + std::ptrdiff_t(GetSiblingIndex());
  // Clamped to the last slot, which is how SetAsLastSibling() can pass the greatest index.
  auto to = siblings.begin() + std::ptrdiff_t(std::min(index, siblings.size() - 1));
  if (from < to)
    std::rotate(from, from + 1, to + 1);
  else
    std::rotate(to, from, from + 1);
  // Only the slots between the two positions have changed. Moving A to index 2 in A, B, C, D gives
  // B, C, A, D, and places 0 to 2 are written anew.
  for (auto moved = std::min(from, to); moved <= std::max(from, to); ++moved)
    (*moved)->_place = std::size_t(moved - siblings.begin());
}

bool Object::IsBelow(const Object& ancestor) const {
  for (const Object* o = _parent; o; o = o->_parent)
    if (o == &ancestor) return true;
  return false;
}

// ---- activity

void Object::SetActive(bool isActive) {
  if (std::exchange(_isActive, isActive) == isActive) return;
  // Below an inactive ancestor only the own flag changes; MarkActive() picks the object up when
  // that ancestor becomes active.
  SetActiveInTree(isActive && _parent && _parent->_isActiveInTree);
}

void Object::SetActiveInTree(bool isActive) {
  // A destroyed object can be switched off but not on again.
  if (_isActiveInTree == isActive || (isActive && _isDestroyed)) return;
  std::vector<Ref<Object>> changed;
  MarkActive(isActive, changed);

  // Hooks may change anything, so each step asks again what is true by now.
  std::vector<Ref<Component>> components;
  for (auto& object : changed)
    for (auto& component : object->_components) components.emplace_back(*component);
  // All are created before the first is synced, so OnEnabled() can rely on its neighbours'
  // OnCreated() having run. Refs of components that a hook destroyed are empty by now and are
  // skipped.
  for (auto& component : components)
    if (component) component->Create();
  for (auto& component : components)
    if (component) component->Sync();
  // An object that a hook has switched back meanwhile gets no signal for the outdated state.
  for (auto& object : changed)
    if (object && object->_isActiveInTree == isActive) (isActive ? object->enabled : object->disabled).Emit();
}

// Lists parents before their children. A child whose own flag is off is passed over with
// everything below it.
void Object::MarkActive(bool isActive, std::vector<Ref<Object>>& changed) {
  _isActiveInTree = isActive;
  changed.emplace_back(*this);
  for (auto& child : GetChildren())
    if (child->_isActive && child->_isActiveInTree != isActive) child->MarkActive(isActive, changed);
}

// ---- components

Component& Object::Add(const ComponentType& type) {
  // Needed ones go in first, so they stand before it and, on a live object, are already created
  // when its own hooks run. The exact class is compared: a derived one doesn't fill the need.
  for (auto* needed : type.needs)
    if (std::ranges::none_of(_components, [&](auto& c) { return c->_type == needed; })) Add(*needed);
  Component& added = Attach(type);
  if (IsLive()) {
    added.Inject();
    added.Create();
    added.Sync();
  }
  return added;
}

Component& Object::Attach(const ComponentType& type) {
  _components.push_back(type.make(type));
  _components.back()->_object = this;
  return *_components.back();
}

// Active tests the own flag of the start and of what lies below, not the ancestors of the start.
// Indexes are used because a visitor that adds components may move the vector.
bool Object::Visit(Search which, const std::function<bool(Component&)>& visitor) const {
  if (which == Search::Active && !_isActive) return false;
  for (std::size_t i = 0; i < _components.size(); ++i)
    if (visitor(*_components[i])) return true;
  for (std::size_t i = 0; i < GetChildCount(); ++i)
    if (_children[i]->Visit(which, visitor)) return true;
  return false;
}

Object* Object::FindObject(Search which, const std::function<bool(Object&)>& test) {
  if (which == Search::Active && !_isActive) return nullptr;
  if (test(*this)) return this;
  for (auto& child : GetChildren())
    if (auto* found = child->FindObject(which, test)) return found;
  return nullptr;
}

Object* Object::FindByName(std::string_view name, Search which) {
  return FindObject(which, [&](Object& o) { return o._name == name; });
}

Object* Object::FindByTag(std::string_view tag, Search which) {
  return FindObject(which, [&](Object& o) { return o._tag == tag; });
}

// ---- the end

void Object::Destroy() {
  if (!IsLive()) return DestroyNow();
  // The flag keeps an object from being queued twice.
  if (!std::exchange(_isDoomed, true)) GetWorld()._doomed.emplace_back(*this);
}

void Object::DestroyNow() {
  if (_isDestroyed || !_parent) return;
  bool isLive = IsLive();
  if (isLive) TearDown();
  if (!_parent) return;  // a hook was faster
  auto self = Release();
  // Keeps the memory alive for hooks and callers still at work on the object. One that isn't live
  // is freed on return.
  if (isLive) GetWorld()._deadObjects.push_back(std::move(self));
}

void Object::DestroyAfter(float seconds) {
  GetWorld().scope.Start([self = Ref(*this), seconds]() -> Task<void> {
    co_await Delay(seconds);
    // The Ref is empty if the object was destroyed during the wait.
    if (self) self->Destroy();
  });
}

void Object::DestroyChildren() {
  if (!IsLive()) return DestroyChildrenNow();
  // Destroy() only queues here, so the children can't shift under the loop.
  for (auto& child : GetChildren()) child->Destroy();
}

void Object::DestroyChildrenNow() {
  // Hooks may destroy some of them, and those that are about to go stay a little longer.
  for (std::size_t i = GetChildCount(); i-- > 0;)
    if (i < GetChildCount()) _children[i]->DestroyNow();
}

// Deactivation comes first, while the flows and Refs still work. Closing the scopes of the whole
// tree before Bury() means that no OnDestroyed() meets an open scope of a neighbour.
void Object::TearDown() {
  SetActiveInTree(false);
  CloseScopes();
  Bury();
}

void Object::CloseScopes() {
  // From here on SetActiveInTree() refuses to switch it on, and DestroyNow() returns at once.
  _isDestroyed = true;
  for (std::size_t i = 0; i < _components.size(); ++i) {
    _components[i]->activeScope.Close();
    _components[i]->scope.Close();
  }
  for (std::size_t i = 0; i < GetChildCount(); ++i) _children[i]->CloseScopes();
}

void Object::Bury() {
  // If OnDisabled() calls DestroyNow() on its own object, the inner call buries it, and the outer
  // TearDown() stops here.
  if (std::exchange(_isBuried, true)) return;
  // Children end first, so their OnDestroyed() still finds the components above them.
  for (std::size_t i = 0; i < GetChildCount(); ++i) _children[i]->Bury();
  for (std::size_t i = 0; i < _components.size(); ++i) _components[i]->End();
  destroyed.Emit();
  // Last, so that handlers of the signal can still reach the object through a Ref.
  Forget();
}

}  // namespace engine
