#pragma once
#include <memory>
#include <unordered_map>

#include "engine/scene/object.hpp"

namespace engine {

/// Copies a tree with its components' fields; references within the tree lead to the copies.
class TreeCopy {
 public:
  TreeCopy(const Object& source, Scene& target);

  ~TreeCopy();

  /// In a live scene, before it is added. False if a component lacks a service; that one never runs.
  bool Inject();
  /// As the parent's last child, where it runs.
  Object& AddTo(Object& parent);

 private:
  std::unique_ptr<Object> CopyObject(const Object& source);
  void CopyFields(const Component& from, Component& to);

  Scene& _target;
  std::unordered_map<const Trackable*, Trackable*> _copies;
  std::vector<std::pair<const Component*, Component*>> _components;
  std::unique_ptr<Object> _root;
};

}  // namespace engine
