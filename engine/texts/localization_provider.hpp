#pragma once
#include "engine/async/property.hpp"
#include "engine/container/implements.hpp"
#include "engine/records/format.hpp"
#include "engine/records/ordered_map.hpp"

namespace engine {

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

struct LocalizedString;
using LocalizedArgument = std::variant<FormatValue, std::shared_ptr<LocalizedString>>;

/// A text by its key, with what is put into it. An argument can be another localised text.
struct LocalizedString {
  std::string key, table;
  /// By name; positions are the names "0", "1", …
  std::map<std::string, LocalizedArgument, std::less<>> arguments;

  /// Numbers them from 0. Others stay.
  void SetArguments(std::vector<FormatValue> values);
  void SetArgument(std::string name, LocalizedString value);
};

/// The texts of the game in the player's language. An empty table name means the default table.
struct ILocalizationProvider {
  virtual ~ILocalizationProvider() = default;

  /// Without arguments: their placeholders stay in it. An unknown key is logged once and shown as it is.
  virtual std::string GetLocalizationTextByKey(std::string_view key, std::string_view tableName = {}) const = 0;
  virtual std::string GetText(const LocalizedString& text) const = 0;

  /// All texts can name it in braces; `NotifyChanged` shows its new state.
  virtual LocalizedString& GetGlobalVariable(const std::string& key) = 0;
  virtual void NotifyChanged() = 0;

  /// Those with all texts, and a font that has their letters.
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
  static constexpr std::string_view kDefaultTable = "texts";

  explicit LocalizationProvider(std::filesystem::path folder = "content/texts");

  std::string GetLocalizationTextByKey(std::string_view key, std::string_view tableName = {}) const override;
  std::string GetText(const LocalizedString& text) const override;
  LocalizedString& GetGlobalVariable(const std::string& key) override { return _variables[key]; }
  void NotifyChanged() override { _changed.Emit(); }
  std::vector<Locale> GetAvailableLocales() const override;
  const Locale* GetLocaleById(std::string_view localeId) const override;
  const Locale& GetSelectedLocale() const override { return *_selected; }
  void SetSelectedLocale(const Locale& locale) override;
  const Signal<>& Changed() const override { return _changed; }
  std::string GetLocalizationSavedKey() const override { return "selected-locale"; }

 private:
  using Table = OrderedMap<std::string, std::string>;
  const Table& GetTable(const std::string& language, std::string_view name) const;
  const std::string* Find(std::string_view key, std::string_view table) const;
  bool IsComplete(const Locale& locale) const;

  std::filesystem::path _folder;
  std::vector<Locale> _locales;
  const Locale* _selected;
  mutable std::map<std::string, Table> _tables;  // by "language/name"
  std::map<std::string, LocalizedString, std::less<>> _variables;
  Signal<> _changed;
};

}  // namespace engine
