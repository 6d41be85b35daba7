#include "engine/files/preferences.hpp"

#include <charconv>

namespace engine {
namespace {

Preferences* current = nullptr;

}  // namespace

Preferences::Preferences(const DataFolder& folder, Disk& disk) : _document(folder.GetPath("preferences"), disk) {
  _values = Decode(_document.Load());
  _before = std::exchange(current, this);
}

Preferences::~Preferences() {
  EndFrame();
  current = _before;
}

Preferences& Preferences::Current() {
  if (!current) throw std::logic_error("There is no preference store yet");
  return *current;
}

template <class T>
T Preferences::Get(std::string_view key, const T& otherwise) const {
  const auto found = _values.find(key);
  const T* value = found == _values.end() ? nullptr : std::get_if<T>(&found->second);
  return value ? *value : otherwise;
}

std::string Preferences::GetText(std::string_view key, std::string_view otherwise) const {
  return Get(key, std::string(otherwise));
}
int32_t Preferences::GetInt(std::string_view key, int32_t otherwise) const { return Get(key, otherwise); }
float Preferences::GetFloat(std::string_view key, float otherwise) const { return Get(key, otherwise); }

void Preferences::Set(std::string_view key, Value value) {
  const auto found = _values.find(key);
  if (found != _values.end() && found->second == value) return;
  _values.insert_or_assign(std::string(key), std::move(value));
  if (const auto record = _records.find(key); record != _records.end()) _records.erase(record);
  _changed = true;
}

void Preferences::Delete(std::string_view key) {
  const auto found = _values.find(key);
  if (found == _values.end()) return;
  _values.erase(found);
  if (const auto record = _records.find(key); record != _records.end()) _records.erase(record);
  _changed = true;
}

void Preferences::DeleteAll() {
  _values.clear();
  _records.clear();
  _changed = true;
  _document.DeleteDamaged();
}

void Preferences::EndFrame() {
  if (std::exchange(_changed, false)) _document.Save(Encode(_values));
}

bool Preferences::Flush() {
  EndFrame();
  return _document.Flush();
}

// Each entry is a line "kind, length of the key, length of the value", then both as they are: any bytes may occur.
std::string Preferences::Encode(const Values& values) {
  std::string text;
  for (const auto& [key, value] : values) {
    const std::string written = std::visit([](const auto& plain) { return fmt::format("{}", plain); }, value);
    fmt::format_to(std::back_inserter(text), "{} {} {}\n{}{}\n", value.index(), key.size(), written.size(), key,
                   written);
  }
  return text;
}

Preferences::Values Preferences::Decode(std::string_view text) {
  const auto take = [&text](size_t length) {
    if (length > text.size()) throw std::runtime_error("The preferences are written in an unknown way");
    const std::string_view taken = text.substr(0, length);
    text.remove_prefix(length);
    return taken;
  };
  const auto parse = [](std::string_view written, auto value) {
    std::from_chars(written.data(), written.data() + written.size(), value);
    return value;
  };
  const auto takeNumber = [&] { return parse(take(text.find_first_of(" \n") + 1), size_t()); };

  Values values;
  while (!text.empty()) {
    const size_t kind = takeNumber(), keyLength = takeNumber(), valueLength = takeNumber();
    const std::string key(take(keyLength));
    const std::string_view written = take(valueLength);
    take(1);
    Value value = std::string(written);
    if (kind == 1) value = parse(written, int32_t());
    if (kind == 2) value = parse(written, float());
    values.emplace_hint(values.end(), key, std::move(value));
  }
  return values;
}

}  // namespace engine
