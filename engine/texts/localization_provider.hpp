#pragma once
#include <set>

#include "engine/async/property.hpp"
#include "engine/container/implements.hpp"
#include "engine/records/format.hpp"
#include "engine/records/ordered_map.hpp"

namespace engine {

class Preferences;

/// A language that the game can speak, as `content/texts/languages.json` describes it.
struct Locale {
  std::string code;
  std::string name;  ///< in the language itself
  /// The font file for its letters; empty where the styles' own fonts have them.
  std::string font;
  /// Text styles whose outline and shadow suit that font; empty for the style's own.
  std::string material_default, material_shadow;
};
BOOST_DESCRIBE_STRUCT(Locale, (), (code, name, font, material_default, material_shadow))

struct TextKey {
  std::string key, table;
};

/// What is put into a text, by name: values, or other texts. Positions are the names "0", "1", …
using TextArguments = std::map<std::string, std::variant<FormatValue, TextKey>, std::less<>>;

struct LocalizedString {
  TextKey text;
  TextArguments arguments;
};

/// The texts of the game in the player's language. An empty table name means all tables.
struct ILocalizationProvider {
  virtual ~ILocalizationProvider() = default;

  /// Without arguments: their placeholders stay in it. What the language lacks is logged once and said in
  /// English; without that, the key is shown.
  virtual std::string GetLocalizationTextByKey(std::string_view key, std::string_view tableName = {}) const = 0;
  virtual std::string GetText(const LocalizedString& text) const = 0;

  /// All texts can name it in braces, and are shown anew.
  virtual void SetGlobalVariable(std::string key, LocalizedString value) = 0;

  /// Those with texts, and a font that has their letters.
  virtual std::vector<Locale> GetAvailableLocales() const = 0;
  /// Null when it isn't available.
  virtual const Locale* GetLocaleById(std::string_view localeId) const = 0;
  virtual const Locale& GetSelectedLocale() const = 0;
  virtual void SetSelectedLocale(const Locale& locale) = 0;
  /// Another language or another global variable: whatever shows texts renders them anew.
  virtual const Signal<>& Changed() const = 0;

  /// The preference that names the language to start with.
  virtual std::string GetLocalizationSavedKey() const = 0;
};

/// Reads languages and tables from a folder: `languages.json`, and `<language>/<table>.json` with texts by key.
class LocalizationProvider final : public Implements<ILocalizationProvider> {
 public:
  /// Until the player has chosen one, it speaks the device's language, or the first if it doesn't know that.
  LocalizationProvider(Preferences& preferences, std::filesystem::path folder, std::string_view deviceLanguage);

  std::string GetLocalizationTextByKey(std::string_view key, std::string_view tableName = {}) const override;
  std::string GetText(const LocalizedString& text) const override;
  void SetGlobalVariable(std::string key, LocalizedString value) override;
  std::vector<Locale> GetAvailableLocales() const override;
  const Locale* GetLocaleById(std::string_view localeId) const override;
  const Locale& GetSelectedLocale() const override { return *_selected; }
  void SetSelectedLocale(const Locale& locale) override;
  const Signal<>& Changed() const override { return _changed; }
  std::string GetLocalizationSavedKey() const override { return "selected-locale"; }

 private:
  using Table = OrderedMap<std::string, std::string>;
  const Table& GetTable(const std::string& language, std::string_view name) const;
  std::string Find(const TextKey& text) const;
  std::string Render(const LocalizedString& text, bool withVariables) const;
  /// Of another country, if it has none for this one.
  const Locale* FindNearest(std::string_view localeId) const;
  bool IsAvailable(const Locale& locale) const;
  bool CanBeShown(const Locale& locale) const;

  Preferences& _preferences;
  std::filesystem::path _folder;
  std::vector<Locale> _locales;
  const Locale* _selected;
  // Read and found out when they are needed; tables by "language/name", all texts of a language by "language/".
  mutable std::map<std::string, Table> _tables;
  mutable std::map<std::string, bool> _available;
  mutable std::set<std::string> _missing;
  std::map<std::string, LocalizedString, std::less<>> _variables;
  Signal<> _changed;
};

}  // namespace engine
