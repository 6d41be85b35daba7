/*
 * Reads, writes and copies values through a Codec chosen per type at compile time. MakeValueType
 * turns a codec into a ValueType, a table of function pointers over void*, so that code working on
 * fields or lists need not know the type. For a record, FieldsOf builds one table from the members
 * described with Boost.Describe, and each field there points to the ValueType of its member, so a
 * nested record passes from codec to table to codec again. The collection codecs are included last
 * because they need the templates declared here.
 */
#pragma once
#include "engine/math/color.hpp"
#include "engine/records/enums.hpp"
#include "engine/records/fields.hpp"

namespace engine {

template <class T>
class Property;

/// A value in JSON that does not suit the member it is meant for.
class JsonError : public std::runtime_error {
 public:
  explicit JsonError(const std::string& problem, std::string path = {});
  /// The same error, seen from the record or list around.
  JsonError Within(std::string_view outer) const;

 private:
  std::string _problem, _path;
};

/// How values of one type are read, written and copied. Other types are added by specialising it: with any of
/// `Read(T&, const Json&)`, `Write(const T&, std::string&)`, `SetText(T&, std::string_view) -> bool`,
/// `Copy(T&, const T&)`, `IsNull(const T&)`, and `extension`.
template <class T>
struct Codec;

// A class described with Boost.Describe. Other classes, such as std::string, need a specialisation
// of their own.
template <class T>
concept Record = std::is_class_v<T> && boost::describe::has_describe_members<T>::value;

namespace detail {

// The templates below convert to and from a few wide types, so these helpers are compiled once and
// not for each T.
std::int64_t ReadInteger(const Json& json, std::int64_t min, std::int64_t max);
std::uint64_t ReadUnsigned(const Json& json);
double ReadReal(const Json& json);
std::int64_t ReadEnum(const Json& json, std::span<const EnumEntry> entries);
const boost::json::array& AsArray(const Json& json);
const boost::json::object& AsObject(const Json& json);

void WriteInteger(std::int64_t value, std::string& out);
void WriteUnsigned(std::uint64_t value, std::string& out);
void WriteReal(double value, std::string& out);
void WriteReal(float value, std::string& out);
void WriteText(std::string_view text, std::string& out);

bool ParseInteger(std::string_view text, std::int64_t& value);
bool ParseReal(std::string_view text, double& value);
bool ParseEnum(std::string_view text, std::span<const EnumEntry> entries, std::int64_t& value);
/// The trimmed parts of a text between separators.
std::vector<std::string_view> Split(std::string_view text, char separator);

template <class T>
constexpr ValueType MakeValueType();

}  // namespace detail

// One object per type across the program, so fields and lists can keep a pointer to it.
template <class T>
inline constexpr ValueType kValueType = detail::MakeValueType<T>();

// ---- plain values

template <>
struct Codec<bool> {
  static void Read(bool& value, const Json& json);
  static void Write(bool value, std::string& out) { out += value ? "true" : "false"; }
  static bool SetText(bool& value, std::string_view text);
};

// bool is integral too, but its full specialisation above wins over this partial one.
template <std::integral T>
struct Codec<T> {
  using Limits = std::numeric_limits<T>;
  // The values of a 64-bit unsigned type do not all fit std::int64_t, so it takes a path of its
  // own.
  static constexpr bool kIsBig = std::is_unsigned_v<T> && sizeof(T) == 8;

  // The shared reader works in 64 bits and does not know T, so the limits go along: 0 and 255 for
  // std::uint8_t.
  static void Read(T& value, const Json& json) {
    if constexpr (kIsBig)
      value = detail::ReadUnsigned(json);
    else
      value = T(detail::ReadInteger(json, Limits::min(), Limits::max()));
  }
  static void Write(T value, std::string& out) {
    if constexpr (kIsBig)
      detail::WriteUnsigned(value, out);
    else
      detail::WriteInteger(value, out);
  }
  static bool SetText(T& value, std::string_view text) {
    std::int64_t number = 0;
    // std::in_range compares without wrapping: for std::uint8_t both 300 and -1 are refused, and
    // value keeps what it had.
    if (!detail::ParseInteger(text, number) || !std::in_range<T>(number)) return false;
    value = T(number);
    return true;
  }
};

template <std::floating_point T>
struct Codec<T> {
  static void Read(T& value, const Json& json) { value = T(detail::ReadReal(json)); }
  // Overload resolution picks the float or the double writer, so a float is not widened on its way
  // out.
  static void Write(T value, std::string& out) { detail::WriteReal(value, out); }
  static bool SetText(T& value, std::string_view text) {
    double number = 0;
    if (!detail::ParseReal(text, number)) return false;
    value = T(number);
    return true;
  }
};

template <DescribedEnum T>
struct Codec<T> {
  static void Read(T& value, const Json& json) { value = T(detail::ReadEnum(json, EnumEntries<T>())); }
  // As a value an enumeration goes out as its number; as a map key KeyText prefers its name.
  static void Write(T value, std::string& out) { detail::WriteInteger(std::int64_t(value), out); }
  static bool SetText(T& value, std::string_view text) {
    std::int64_t number = 0;
    if (!detail::ParseEnum(text, EnumEntries<T>(), number)) return false;
    value = T(number);
    return true;
  }
};

template <>
struct Codec<std::string> {
  static void Read(std::string& value, const Json& json);
  static void Write(const std::string& value, std::string& out) { detail::WriteText(value, out); }
  // Having this function makes the type Nullable, so ReadValue passes a JSON null on to Read and
  // does not skip it.
  static bool IsNull(const std::string& value) { return value.empty(); }
  static bool SetText(std::string& value, std::string_view text) {
    value = text;
    return true;
  }
};

/// "#ff8000" or a name in texts.
template <>
struct Codec<Color> {
  static void Read(Color& value, const Json& json);
  static void Write(const Color& value, std::string& out);
  static bool SetText(Color& value, std::string_view text);
};

/// Any JSON, as it stands.
template <>
struct Codec<Json> {
  static void Read(Json& value, const Json& json) { value = json; }
  static void Write(const Json& value, std::string& out);
};

// The record's address goes to its field table as an untyped pointer. There is no IsNull, so
// ReadValue leaves a record as it was on a JSON null.
template <Record T>
struct Codec<T> {
  static void Read(T& value, const Json& json) { FieldsOf<T>().Read(&value, json); }
  static void Write(const T& value, std::string& out) { FieldsOf<T>().Write(&value, out); }
  static void Copy(T& value, const T& from) { FieldsOf<T>().Copy(&value, &from); }
  static bool SetText(T& value, std::string_view text) { return FieldsOf<T>().SetText(&value, text); }
};

// Codec has no general definition, so for a type without a specialisation this is false and not an
// error. The specialisation must be visible before the first check, as the answer must not change
// later.
template <class T>
concept Readable = requires(T& value, const Json& json) { Codec<T>::Read(value, json); };
template <class T>
concept Writable = requires(const T& value, std::string& out) { Codec<T>::Write(value, out); };
template <class T>
concept SetByText = requires(T& value, std::string_view text) { Codec<T>::SetText(value, text); };

namespace detail {

template <class T>
concept Nullable = requires(const T& value) { Codec<T>::IsNull(value); };

/// Null is "none" where the type has such a value; elsewhere the default stays.
template <class T>
void ReadValue(T& value, const Json& json) {
  // For an int, null returns here and the old number stays. std::optional has IsNull, so its Read
  // sees the null and resets it.
  if constexpr (!Nullable<T>)
    if (json.is_null()) return;
  Codec<T>::Read(value, json);
}

// Sets just the entries that the codec offers; callers have to expect the others to be unset. The
// lambdas capture nothing, which lets them become plain function pointers in a constant.
template <class T>
constexpr ValueType MakeValueType() {
  using C = Codec<T>;
  ValueType type{KeyOf<T>()};
  // Goes through ReadValue and not straight to the codec, so that the rule for null holds for
  // callers of the table too.
  if constexpr (Readable<T>) type.read = [](void* v, const Json& json) { ReadValue(*static_cast<T*>(v), json); };
  if constexpr (Writable<T>)
    type.write = [](const void* v, std::string& out) { C::Write(*static_cast<const T*>(v), out); };
  if constexpr (requires(const T& v, std::string& out) { C::WritePlain(v, out); })
    type.writePlain = [](const void* v, std::string& out) { C::WritePlain(*static_cast<const T*>(v), out); };
  if constexpr (SetByText<T>)
    type.setText = [](void* v, std::string_view text) { return C::SetText(*static_cast<T*>(v), text); };
  // The codec's own Copy comes before plain assignment. A type with neither gets no copy function.
  if constexpr (requires(T& v, const T& from) { C::Copy(v, from); })
    type.copy = [](void* v, const void* from) { C::Copy(*static_cast<T*>(v), *static_cast<const T*>(from)); };
  else if constexpr (std::is_copy_assignable_v<T>)
    type.copy = [](void* v, const void* from) { *static_cast<T*>(v) = *static_cast<const T*>(from); };
  if constexpr (Nullable<T>) type.isNull = [](const void* v) { return C::IsNull(*static_cast<const T*>(v)); };
  if constexpr (requires(T& v) { C::Clear(v); }) type.clear = [](void* v) { C::Clear(*static_cast<T*>(v)); };
  // The function itself is stored, not its result: the field table is built at run time and could
  // not be part of a constant.
  if constexpr (Record<T>) type.fields = FieldsOf<T>;
  if constexpr (requires { C::kList; }) type.list = &C::kList;
  if constexpr (requires { C::extension; }) type.extension = &C::extension;
  return type;
}

/// The rules of the class that declares the member.
template <class Owner, class M>
consteval FieldRule RuleOf(std::string_view member, M Owner::*) {
  // The argument is a pointer to a pointer because Owner* would convert to a pointer to its base,
  // and a derived class would then pick up the base's rules. Owner** does not convert, yet still
  // finds the function in Owner's namespace.
  if constexpr (requires { GetFieldRules(static_cast<Owner**>(nullptr)); })
    for (auto& rule : GetFieldRules(static_cast<Owner**>(nullptr)))
      if (rule.member == member) return rule;
  return {member};
}

// For an inherited member Owner is deduced as the base, so the base's rules apply. Converting the
// pointer to one of T adds the place of the base: a member at 4 in a base at 8 gets offset 12 from
// the start of T.
template <class T, class D, class Owner, class M>
Field MakeField(M Owner::*) {
  constexpr FieldRule rule = RuleOf(D::name, D::pointer);
  // A pointer to a data member is its offset, on every platform that clang compiles for.
  M T::* pointer = D::pointer;
  return {D::name, rule.storedName.empty() ? D::name : rule.storedName, &kValueType<M>,
          std::bit_cast<std::ptrdiff_t>(pointer), rule.marks};
}

// Without this check a misspelt name in the rules would match nothing in RuleOf and be ignored.
// Inherited members are not in the list searched, so rules for them belong to the base.
template <class T>
consteval bool RulesNameMembers() {
  using namespace boost::describe;
  bool isRight = true;
  if constexpr (requires { GetFieldRules(static_cast<T**>(nullptr)); })
    for (auto& rule : GetFieldRules(static_cast<T**>(nullptr))) {
      bool isMember = false;
      boost::mp11::mp_for_each<describe_members<T, mod_any_access>>(
          [&](auto member) { isMember |= rule.member == member.name; });
      isRight &= isMember;
    }
  return isRight;
}

template <class T, template <class...> class L, class... D>
std::vector<Field> MakeFields(L<D...>) {
  return {MakeField<T, D>(D::pointer)...};
}

}  // namespace detail

template <class T>
const Fields& FieldsOf() {
  using namespace boost::describe;
  static_assert(detail::RulesNameMembers<T>(), "FIELD_RULES names a member that is not described");
  // Built at the first call and kept until the program ends; other threads that arrive meanwhile
  // wait for it.
  static const Fields kFields(detail::MakeFields<T>(describe_members < T, mod_any_access | mod_inherited > {}));
  return kFields;
}

}  // namespace engine

#include "engine/records/codec_collections.hpp"
#include "engine/records/kinds.hpp"
