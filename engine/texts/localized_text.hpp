#pragma once
#include "engine/texts/localization_provider.hpp"
#include "engine/ui/text.hpp"

namespace engine {

/// A text that is found by its key, and shown anew when its language or an argument changes.
class LocalizedText final : public Text {
 public:
  void Inject(ILocalizationProvider& texts) { _texts = &texts; }
  void OnEnabled() override;

  void SetLocalizationKey(std::string key, std::string tableName = {}, std::vector<FormatValue> arguments = {});
  /// Numbered from 0. Those of other names stay, also when the key changes.
  void SetArgumentsToLocalizationText(std::vector<FormatValue> arguments);
  /// Puts the text of another key into this one.
  void SetLocalizedArgumentToText(std::string argName, std::string argValue, std::string tableName = {});

  /// Switched off, it shows what `SetText` gives it, in the font of English.
  void SwitchLocalizationComponents(bool isActive);
  bool IsLocalizationComponentEnabled() const { return _isLocalized; }

 private:
  void Render();

  std::string _key, _table;
  /// Which of the language's materials it wears.
  std::string _material = "material_default";
  BOOST_DESCRIBE_CLASS(LocalizedText, (Text), (), (), (_key, _table, _material))

  ILocalizationProvider* _texts = nullptr;
  TextArguments _arguments;
  bool _isLocalized = true;
};

}  // namespace engine
