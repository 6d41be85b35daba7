#pragma once
#include "engine/container/implements.hpp"

namespace engine {

using Json = boost::json::value;
class Fields;
struct ValueType;

/// Base for what another part of the engine knows of a type of values, for example how a reference is looked up. A
/// type has one when its Codec has a static member `extension`.
struct ValueExtension {
  virtual ~ValueExtension() = default;
};

/// How to reach the elements of a list.
struct ListAccess {
  const ValueType* element;
  std::size_t (*count)(const void* list);
  void (*resize)(void* list, std::size_t count);
  void* (*at)(void* list, std::size_t index);
};

/// What can be done with a value whose type is only known where it was described. What is impossible is null.
struct ValueType {
  TypeKey type;
  void (*read)(void* value, const Json& json);
  void (*write)(const void* value, std::string& out);
  /// Without the object around an observable value; null for all others.
  void (*writePlain)(const void* value, std::string& out);
  bool (*setText)(void* value, std::string_view text);
  void (*copy)(void* value, const void* from);
  bool (*isNull)(const void* value);
  void (*clear)(void* value);
  const Fields& (*fields)();
  const ListAccess* list;
  const ValueExtension* extension;
};

/// Marks for members of records.
enum FieldMarks : unsigned {
  kNoMarks = 0,
  kNeverStored = 1,
  kOnlyWritten = 2,
  kNotNull = 4,    ///< left out when null
  kPlain = 8,      ///< an observable value is written without the object around it
  kReplaced = 16,  ///< a map is emptied before it is read
};

/// What FIELD_RULES says of one member.
struct FieldRule {
  std::string_view member;
  unsigned marks = kNoMarks;
  /// Where data calls it something else.
  std::string_view storedName = {};
};

/// One member of a described class.
struct Field {
  std::string_view name;
  std::string_view storedName;
  const ValueType* type;
  std::ptrdiff_t offset;
  unsigned marks;

  void* In(void* object) const { return static_cast<char*>(object) + offset; }
  const void* In(const void* object) const { return static_cast<const char*>(object) + offset; }
  /// False if the text does not say such a value.
  bool SetText(void* object, std::string_view text) const { return type->setText && type->setText(In(object), text); }
};

/// All members of a described class, the inherited ones first, private ones included.
class Fields {
 public:
  explicit Fields(std::vector<Field> fields) : _fields(std::move(fields)) {}

  auto begin() const { return _fields.begin(); }
  auto end() const { return _fields.end(); }
  std::size_t size() const { return _fields.size(); }

  /// Without the leading underscore of private members. Null where there is none.
  const Field* Find(std::string_view name) const;

  void Copy(void* object, const void* from) const;
  void Read(void* record, const Json& json) const;
  void Write(const void* record, std::string& out) const;
  /// The values of its members, separated by blanks, as in "1.5 2".
  bool SetText(void* record, std::string_view text) const;

 private:
  std::vector<Field> _fields;
};

template <class T>
const Fields& FieldsOf();

}  // namespace engine

/// Stands inside a described class: `FIELD_RULES(Profile, {"Key", kOnlyWritten}, {"Amount", kNoMarks, "JourneyKey"})`.
#define FIELD_RULES(Class, ...) \
  friend constexpr auto GetFieldRules(Class**) { return std::to_array<::engine::FieldRule>({__VA_ARGS__}); }

#include "engine/records/codec.hpp"
