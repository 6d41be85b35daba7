#include "engine/texts/localized_text.hpp"

#include "engine/scene/component_type.hpp"

namespace engine {

COMPONENT(LocalizedText);

void LocalizedText::OnEnabled() {
  activeScope.Add(_texts->Changed().Subscribe([this] { Render(); }));
  Render();
}

void LocalizedText::SetLocalizationKey(std::string key, std::string tableName, std::vector<FormatValue> arguments) {
  _key = std::move(key);
  _table = std::move(tableName);
  SetArgumentsToLocalizationText(std::move(arguments));
}

void LocalizedText::SetArgumentsToLocalizationText(std::vector<FormatValue> arguments) {
  for (std::size_t i = 0; i < arguments.size(); ++i)
    _arguments.insert_or_assign(std::to_string(i), std::move(arguments[i]));
  Render();
}

void LocalizedText::SetLocalizedArgumentToText(std::string argName, std::string argValue, std::string tableName) {
  _arguments.insert_or_assign(std::move(argName), TextKey{std::move(argValue), std::move(tableName)});
  Render();
}

void LocalizedText::SwitchLocalizationComponents(bool isActive) {
  _isLocalized = isActive;
  Render();
}

void LocalizedText::Render() {
  if (!_texts) return;
  const Locale* locale = _isLocalized ? &_texts->GetSelectedLocale() : _texts->GetLocaleById("en");
  if (locale) {
    SetFont(locale->font.empty() ? nullptr : Font::Load(locale->font));
    SetMaterialStyle(_material == "material_shadow" ? locale->material_shadow : locale->material_default);
  }
  if (_isLocalized) SetText(_texts->GetText({{_key, _table}, _arguments}));
}

}  // namespace engine
