#include "engine/records/fields.hpp"

namespace engine {
namespace {

std::string_view WithoutUnderscore(std::string_view name) {
  if (name.starts_with('_')) name.remove_prefix(1);
  return name;
}

/// Data mostly comes in declared order, so the search begins behind the last hit.
const Field* FindStored(std::span<const Field> fields, std::string_view name, std::size_t& next) {
  for (std::size_t i = 0; i < fields.size(); ++i) {
    std::size_t index = next + i < fields.size() ? next + i : next + i - fields.size();
    if (fields[index].storedName != name) continue;
    next = index + 1 == fields.size() ? 0 : index + 1;
    return &fields[index];
  }
  return nullptr;
}

}  // namespace

const Field* Fields::Find(std::string_view name) const {
  for (auto& field : _fields)
    if (WithoutUnderscore(field.name) == WithoutUnderscore(name)) return &field;
  return nullptr;
}

void Fields::Copy(void* object, const void* from) const {
  for (auto& field : _fields)
    if (field.type->copy) field.type->copy(field.In(object), field.In(from));
}

void Fields::Read(void* record, const Json& json) const {
  std::size_t next = 0;
  for (auto& member : detail::AsObject(json)) {
    std::string_view name(member.key().data(), member.key().size());
    const Field* field = FindStored(_fields, name, next);
    if (!field || field->marks & (kNeverStored | kOnlyWritten) || !field->type->read) continue;
    void* value = field->In(record);
    if (field->marks & kReplaced && field->type->clear) field->type->clear(value);
    try {
      field->type->read(value, member.value());
    } catch (const JsonError& error) {
      throw error.Within(name);
    }
  }
}

void Fields::Write(const void* record, std::string& out) const {
  out += '{';
  bool isFirst = true;
  for (auto& field : _fields) {
    auto& type = *field.type;
    const void* value = field.In(record);
    if (field.marks & kNeverStored || !type.write) continue;
    if (field.marks & kNotNull && type.isNull && type.isNull(value)) continue;
    if (!std::exchange(isFirst, false)) out += ',';
    detail::WriteText(field.storedName, out);
    out += ':';
    (field.marks & kPlain && type.writePlain ? type.writePlain : type.write)(value, out);
  }
  out += '}';
}

bool Fields::SetText(void* record, std::string_view text) const {
  auto parts = detail::Split(text, ' ');
  if (parts.empty() || parts.size() > _fields.size()) return false;
  for (std::size_t i = 0; i < parts.size(); ++i)
    if (!_fields[i].SetText(record, parts[i])) return false;
  return true;
}

}  // namespace engine
