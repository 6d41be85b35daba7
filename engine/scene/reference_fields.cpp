/*
 * Walks a value along its type description and hands each reference in it to the visitor, going
 * down through list elements and record fields; a value of another kind is passed over.
 */
#include "engine/scene/reference_fields.hpp"

namespace engine {

void VisitReferences(void* value, const ValueType& type,
                     const std::function<void(void* field, const ReferenceAccess&)>& visitor) {
  if (auto* access = dynamic_cast<const ReferenceAccess*>(type.extension)) {
    visitor(value, *access);
  } else if (type.list) {
    for (std::size_t i = 0, count = type.list->count(value); i < count; ++i)
      VisitReferences(type.list->at(value, i), *type.list->element, visitor);
  } else if (type.fields) {
    for (auto& field : type.fields()) VisitReferences(field.In(value), *field.type, visitor);
  }
}

}  // namespace engine
