#include "engine/texts/localization_provider.hpp"

#include <fstream>

#include "engine/files/preferences.hpp"
#include "engine/log/logger.hpp"
#include "engine/ui/text_styles.hpp"

namespace engine {
namespace {

const Logger kLogger("Localization");
const std::string kFirstLanguage = "en";

/// What can't be read is logged and leaves the value as it is.
template <class T>
void ReadFile(const std::filesystem::path& path, T& value) {
  try {
    std::ifstream file(path, std::ios::binary);
    if (!file) throw std::runtime_error("there is no such file");
    ReadJson(value, std::string{std::istreambuf_iterator<char>(file), {}});
  } catch (const std::exception& error) {
    kLogger.Error(fmt::format("{}: {}", path.string(), error.what()));
  }
}

}  // namespace

LocalizationProvider::LocalizationProvider(Preferences& preferences, std::filesystem::path folder,
                                           std::string_view deviceLanguage)
    : _preferences(preferences), _folder(std::move(folder)) {
  ReadFile(_folder / "languages.json", _locales);
  if (_locales.empty()) _locales.push_back({.code = kFirstLanguage});
  auto* chosen = GetLocaleById(preferences.GetText(GetLocalizationSavedKey()));
  if (!chosen) chosen = FindNearest(deviceLanguage);
  _selected = chosen ? chosen : &_locales.front();
}

// ---- languages

bool LocalizationProvider::CanBeShown(const Locale& locale) const {
  const Table& texts = GetTable(locale.code, {});
  if (texts.empty()) return false;
  std::shared_ptr<Font> font = locale.font.empty() ? FindTextStyle("body").font : Font::Load(locale.font);
  const auto wrong = std::ranges::find_if(texts, [&](auto& text) { return !font->HasLetters(text.second); });
  if (wrong == texts.end()) return true;
  kLogger.Error(fmt::format("There are no letters for \"{}\" in {}", wrong->first, locale.code));
  return false;
}

bool LocalizationProvider::IsAvailable(const Locale& locale) const {
  auto [known, isNew] = _available.try_emplace(locale.code);
  if (isNew) known->second = CanBeShown(locale);
  return known->second;
}

std::vector<Locale> LocalizationProvider::GetAvailableLocales() const {
  std::vector<Locale> available;
  std::ranges::copy_if(_locales, std::back_inserter(available), [&](auto& locale) { return IsAvailable(locale); });
  return available;
}

const Locale* LocalizationProvider::GetLocaleById(std::string_view localeId) const {
  auto found = std::ranges::find(_locales, localeId, &Locale::code);
  return found != _locales.end() && IsAvailable(*found) ? &*found : nullptr;
}

const Locale* LocalizationProvider::FindNearest(std::string_view localeId) const {
  auto* exact = GetLocaleById(localeId);
  return exact ? exact : GetLocaleById(localeId.substr(0, localeId.find('-')));
}

void LocalizationProvider::SetSelectedLocale(const Locale& locale) {
  auto* found = GetLocaleById(locale.code);
  if (!found) return kLogger.Error(fmt::format("The language {} isn't available", locale.code));
  _preferences.SetText(GetLocalizationSavedKey(), found->code);
  if (std::exchange(_selected, found) != found) _changed.Emit();
}

// ---- texts

const LocalizationProvider::Table& LocalizationProvider::GetTable(const std::string& language,
                                                                  std::string_view name) const {
  auto [table, isNew] = _tables.try_emplace(fmt::format("{}/{}", language, name));
  if (isNew && !name.empty()) ReadFile(_folder / (table->first + ".json"), table->second);
  if (isNew && name.empty() && std::filesystem::exists(_folder / language))
    for (auto& file : std::filesystem::directory_iterator(_folder / language)) ReadFile(file, table->second);
  return table->second;
}

std::string LocalizationProvider::Find(const TextKey& text) const {
  for (auto& language : {_selected->code, kFirstLanguage}) {
    const Table& table = GetTable(language, text.table);
    if (auto found = table.find(text.key); found != table.end()) return found->second;
    if (!text.key.empty() && _missing.insert(text.key).second)
      kLogger.Error(fmt::format("There is no text \"{}\" in {}/{}", text.key, language, text.table));
  }
  return text.key;
}

std::string LocalizationProvider::Render(const LocalizedString& text, bool withVariables) const {
  return FormatWith(Find(text.text), [&](std::string_view name) -> std::optional<FormatValue> {
    if (auto argument = text.arguments.find(name); argument != text.arguments.end()) {
      if (auto* value = std::get_if<FormatValue>(&argument->second)) return *value;
      return Render({std::get<TextKey>(argument->second), {}}, withVariables);
    }
    // A variable's own text can't name variables: it might name itself.
    auto variable = _variables.find(name);
    if (!withVariables || variable == _variables.end()) return std::nullopt;
    return Render(variable->second, false);
  });
}

void LocalizationProvider::SetGlobalVariable(std::string key, LocalizedString value) {
  _variables.insert_or_assign(std::move(key), std::move(value));
  _changed.Emit();
}

std::string LocalizationProvider::GetLocalizationTextByKey(std::string_view key, std::string_view tableName) const {
  return GetText({{std::string(key), std::string(tableName)}, {}});
}

std::string LocalizationProvider::GetText(const LocalizedString& text) const { return Render(text, true); }

}  // namespace engine
