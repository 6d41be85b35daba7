#include "engine/scene/tree_copy.hpp"

#include "engine/scene/component_type.hpp"
#include "engine/scene/reference_fields.hpp"
#include "engine/scene/scene.hpp"

namespace engine {

TreeCopy::TreeCopy(const Object& source, Scene& target) : _target(target), _root(CopyObject(source)) {
  for (auto& [from, to] : _components) CopyFields(*from, *to);
}

std::unique_ptr<Object> TreeCopy::CopyObject(const Object& source) {
  auto copy = std::make_unique<Object>(_target, source._name);
  copy->_tag = source._tag;
  copy->_isActive = source._isActive;
  copy->transform.CopyFrom(source.transform);
  _copies[&source] = copy.get();
  for (auto& component : source._components) {
    Component& added = copy->Attach(*component->_type);
    added._isEnabled = component->_isEnabled;
    _copies[component.get()] = &added;
    _components.emplace_back(component.get(), &added);
  }
  for (auto& child : source.GetChildren()) {
    copy->_children.push_back(CopyObject(*child));
    copy->_children.back()->_parent = copy.get();
    copy->_children.back()->_place = copy->_children.size() - 1;
  }
  return copy;
}

void TreeCopy::CopyFields(const Component& from, Component& to) {
  auto& type = to.GetType();
  if (!type.fields) return;
  void* self = type.self(to);
  type.fields->Copy(self, type.self(const_cast<Component&>(from)));
  for (auto& field : *type.fields)
    VisitReferences(field.In(self), *field.type, [&](void* reference, const ReferenceAccess& access) {
      if (auto copy = _copies.find(access.get(reference)); copy != _copies.end()) access.set(reference, copy->second);
    });
}

TreeCopy::~TreeCopy() {
  if (_root) _root->CloseScopes();
}

bool TreeCopy::Inject() {
  if (!_target.IsLive()) return true;
  bool isWhole = true;
  for (auto& [from, to] : _components) isWhole &= to->Inject();
  return isWhole;
}

Object& TreeCopy::AddTo(Object& parent) {
  Object& root = *_root;
  parent.Adopt(std::move(_root));
  return root;
}

}  // namespace engine
