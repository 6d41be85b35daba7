#include "engine/records/codec.hpp"

#include <charconv>

#include "engine/records/json.hpp"

namespace engine {
namespace {

std::string_view View(const boost::json::string& text) { return {text.data(), text.size()}; }

std::string_view Trimmed(std::string_view text) {
  constexpr std::string_view kBlanks = " \t\r\n";
  auto first = text.find_first_not_of(kBlanks);
  if (first == text.npos) return {};
  return text.substr(first, text.find_last_not_of(kBlanks) - first + 1);
}

[[noreturn]] void Refuse(const Json& json, std::string_view wanted) {
  std::string text = boost::json::serialize(json);
  if (text.size() > 60) text.resize(60);
  throw JsonError(fmt::format("{} is not {}", text, wanted));
}

template <class T>
bool ParseNumber(std::string_view text, T& value) {
  text = Trimmed(text);
  if (text.starts_with('+')) text.remove_prefix(1);
  auto [end, error] = std::from_chars(text.data(), text.data() + text.size(), value);
  return error == std::errc{} && end == text.data() + text.size() && !text.empty() && std::isfinite(double(value));
}

template <class T>
void WriteNumber(T value, std::string& out) {
  char buffer[24];
  out.append(buffer, std::to_chars(buffer, std::end(buffer), value).ptr);
}

/// As short as it reads back; whole ones with ".0". JSON has no words for what is no number.
template <class T>
void WriteFloat(T value, std::string& out) {
  if (!std::isfinite(value)) {
    out += "null";
    return;
  }
  std::size_t start = out.size();
  fmt::format_to(std::back_inserter(out), "{}", value);
  if (out.find_first_of(".e", start) == out.npos) out += ".0";
}

}  // namespace

JsonError::JsonError(const std::string& problem, std::string path)
    : runtime_error(path.empty() ? problem : path + ": " + problem), _problem(problem), _path(std::move(path)) {}

JsonError JsonError::Within(std::string_view outer) const {
  std::string path(outer);
  if (!_path.empty() && !_path.starts_with('[')) path += '.';
  return JsonError(_problem, path + _path);
}

void Codec<bool>::Read(bool& value, const Json& json) {
  if (json.is_bool())
    value = json.get_bool();
  else if (json.is_int64())
    value = json.get_int64() == 1;
  else if (!json.is_string() || !SetText(value, View(json.get_string())))
    Refuse(json, "true or false");
}

bool Codec<bool>::SetText(bool& value, std::string_view text) {
  text = Trimmed(text);
  if (text == "true" || text == "True" || text == "1")
    value = true;
  else if (text == "false" || text == "False" || text == "0")
    value = false;
  else
    return false;
  return true;
}

void Codec<std::string>::Read(std::string& value, const Json& json) {
  if (json.is_string())
    value = View(json.get_string());
  else if (json.is_null())
    value.clear();
  else if (json.is_primitive())
    value = boost::json::serialize(json);
  else
    Refuse(json, "a text");
}

void Codec<std::vector<bool>>::Read(std::vector<bool>& value, const Json& json) {
  std::vector<int> flags;
  Codec<std::vector<int>>::Read(flags, json);
  value.assign(flags.begin(), flags.end());
}

void Codec<std::vector<bool>>::Write(const std::vector<bool>& value, std::string& out) {
  detail::WriteItems('[', value, ']', out, [&](bool item) { Codec<bool>::Write(item, out); });
}

void Codec<Json>::Write(const Json& value, std::string& out) {
  if (value.is_string())
    detail::WriteText(View(value.get_string()), out);
  else if (value.is_double())
    detail::WriteReal(value.get_double(), out);
  else if (value.is_array())
    detail::WriteItems('[', value.get_array(), ']', out, [&](const Json& item) { Write(item, out); });
  else if (value.is_object())
    detail::WriteItems('{', value.get_object(), '}', out, [&](const boost::json::key_value_pair& member) {
      detail::WriteText({member.key().data(), member.key().size()}, out);
      out += ':';
      Write(member.value(), out);
    });
  else
    out += boost::json::serialize(value);
}

void Codec<Color>::Read(Color& value, const Json& json) {
  if (json.is_string())
    value = Color::From(View(json.get_string()));
  else
    FieldsOf<Color>().Read(&value, json);
}

void Codec<Color>::Write(const Color& value, std::string& out) { FieldsOf<Color>().Write(&value, out); }

bool Codec<Color>::SetText(Color& value, std::string_view text) {
  auto color = Color::Parse(Trimmed(text));
  if (color) value = *color;
  return color.has_value();
}

namespace detail {

std::int64_t ReadInteger(const Json& json, std::int64_t min, std::int64_t max) {
  std::int64_t value = 0;
  if (json.is_int64()) {
    value = json.get_int64();
  } else if (json.is_double()) {
    double number = json.get_double();
    if (std::abs(number) > 0x1p62 || number != std::trunc(number)) Refuse(json, "a whole number");
    value = std::int64_t(number);
  } else if (json.is_bool()) {
    value = json.get_bool();
  } else if (!json.is_string() || !ParseInteger(View(json.get_string()), value)) {
    Refuse(json, "a whole number");
  }
  if (value < min || value > max) Refuse(json, fmt::format("from {} to {}", min, max));
  return value;
}

std::uint64_t ReadUnsigned(const Json& json) {
  if (json.is_uint64()) return json.get_uint64();
  std::uint64_t value = 0;
  if (json.is_string() && ParseNumber(View(json.get_string()), value)) return value;
  return std::uint64_t(ReadInteger(json, 0, std::numeric_limits<std::int64_t>::max()));
}

double ReadReal(const Json& json) {
  if (json.is_double()) return json.get_double();
  if (json.is_int64()) return double(json.get_int64());
  if (json.is_uint64()) return double(json.get_uint64());
  double value = 0;
  if (!json.is_string() || !ParseReal(View(json.get_string()), value)) Refuse(json, "a number");
  return value;
}

std::int64_t ReadEnum(const Json& json, std::span<const EnumEntry> entries) {
  std::int64_t value = 0;
  if (!json.is_string()) return ReadInteger(json, std::numeric_limits<int>::min(), std::numeric_limits<int>::max());
  if (!ParseEnum(View(json.get_string()), entries, value)) Refuse(json, "one of the names");
  return value;
}

const boost::json::array& AsArray(const Json& json) {
  if (!json.is_array()) Refuse(json, "a list");
  return json.get_array();
}

const boost::json::object& AsObject(const Json& json) {
  if (!json.is_object()) Refuse(json, "an object");
  return json.get_object();
}

void WriteInteger(std::int64_t value, std::string& out) { WriteNumber(value, out); }
void WriteUnsigned(std::uint64_t value, std::string& out) { WriteNumber(value, out); }
void WriteReal(double value, std::string& out) { WriteFloat(value, out); }
void WriteReal(float value, std::string& out) { WriteFloat(value, out); }

void WriteText(std::string_view text, std::string& out) {
  out += '"';
  for (char c : text) {
    switch (c) {
      case '"':
        out += "\\\"";
        break;
      case '\\':
        out += "\\\\";
        break;
      case '\n':
        out += "\\n";
        break;
      case '\r':
        out += "\\r";
        break;
      case '\t':
        out += "\\t";
        break;
      case '\b':
        out += "\\b";
        break;
      case '\f':
        out += "\\f";
        break;
      default:
        if (static_cast<unsigned char>(c) < 0x20)
          fmt::format_to(std::back_inserter(out), "\\u{:04x}", c);
        else
          out += c;
    }
  }
  out += '"';
}

bool ParseInteger(std::string_view text, std::int64_t& value) { return ParseNumber(text, value); }
bool ParseReal(std::string_view text, double& value) { return ParseNumber(text, value); }

bool ParseEnum(std::string_view text, std::span<const EnumEntry> entries, std::int64_t& value) {
  if (auto* entry = FindEnumValue(entries, Trimmed(text))) {
    value = entry->value;
    return true;
  }
  return ParseInteger(text, value);
}

std::vector<std::string_view> Split(std::string_view text, char separator) {
  std::vector<std::string_view> parts;
  text = Trimmed(text);
  while (!text.empty()) {
    auto end = text.find(separator);
    parts.push_back(Trimmed(text.substr(0, end)));
    text = end == text.npos ? std::string_view() : Trimmed(text.substr(end + 1));
  }
  return parts;
}

void ReadList(void* list, const ListAccess& access, const Json& json) {
  auto& items = AsArray(json);
  access.resize(list, 0);
  access.resize(list, items.size());
  for (std::size_t i = 0; i < items.size(); ++i) try {
      access.element->read(access.at(list, i), items[i]);
    } catch (const JsonError& error) {
      throw error.Within(fmt::format("[{}]", i));
    }
}

void CopyList(void* list, const ListAccess& access, const void* from) {
  std::size_t count = access.count(from);
  access.resize(list, count);
  for (std::size_t i = 0; i < count; ++i)
    if (access.element->copy) access.element->copy(access.at(list, i), access.at(const_cast<void*>(from), i));
}

void WriteList(const void* list, const ListAccess& access, std::string& out) {
  out += '[';
  for (std::size_t i = 0; i < access.count(list); ++i) {
    if (i) out += ',';
    access.element->write(access.at(const_cast<void*>(list), i), out);
  }
  out += ']';
}

bool SetListText(void* list, const ListAccess& access, std::string_view text) {
  auto parts = Split(text, ',');
  access.resize(list, 0);
  access.resize(list, parts.size());
  for (std::size_t i = 0; i < parts.size(); ++i)
    if (!access.element->setText(access.at(list, i), parts[i])) return false;
  return true;
}

void ReadEntries(const Json& json, void* map, void (*read)(void* map, std::string_view key, const Json& value)) {
  for (auto& entry : AsObject(json)) {
    std::string_view key(entry.key().data(), entry.key().size());
    try {
      read(map, key, entry.value());
    } catch (const JsonError& error) {
      throw error.Within(key);
    }
  }
}

const Json& Unwrapped(const Json& json, bool isRecord) {
  if (!json.is_object()) return json;
  auto& object = json.get_object();
  auto* value = object.if_contains("Value");
  return value && (!isRecord || object.contains("HasValue")) ? *value : json;
}

void ParseJson(void* value, const ValueType& type, std::string_view text) {
  boost::json::monotonic_resource memory;
  boost::json::error_code error;
  Json json = boost::json::parse({text.data(), text.size()}, error, &memory);
  if (error) throw JsonError("no JSON: " + error.message());
  type.read(value, json);
}

}  // namespace detail

std::string Indented(std::string_view json) {
  std::string out;
  int depth = 0;
  bool isText = false;
  auto breakLine = [&] { out.append("\n").append(std::size_t(depth) * 2, ' '); };
  for (std::size_t i = 0; i < json.size(); ++i) {
    char c = json[i];
    if (isText) {
      out += c;
      if (c == '\\') out += json[++i];
      isText = c != '"';
    } else if (c == '{' || c == '[') {
      out += c;
      if (i + 1 < json.size() && (json[i + 1] == '}' || json[i + 1] == ']')) {
        out += json[++i];
      } else {
        ++depth;
        breakLine();
      }
    } else if (c == '}' || c == ']') {
      --depth;
      breakLine();
      out += c;
    } else {
      isText = c == '"';
      out += c;
      if (c == ',') breakLine();
      if (c == ':') out += ' ';
    }
  }
  return out;
}

}  // namespace engine
