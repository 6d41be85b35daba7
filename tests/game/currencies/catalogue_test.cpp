#include "game/currencies/api/catalogue.hpp"

#include <gtest/gtest.h>

#include "game/currencies/valuables/valuables_assets_provider.hpp"
#include "tests/engine/ui/ui_stage.hpp"
#include "tests/support/bystanders.hpp"
#include "tests/support/captured_log.hpp"

namespace game::currencies {
namespace {

template <class Type>
void AddKind(std::vector<Valuable>& all) {
  for (auto& entry : EnumEntries<Type>()) all.push_back(Type(entry.value));
}

TEST(Catalogue, KnowsAllThatThePlayerCanOwn) {
  std::vector<Valuable> all;
  AddKind<CurrencyType>(all);
  AddKind<MetaBoosterType>(all);
  AddKind<boosters::BoosterType>(all);
  AddKind<journey::AbilityType>(all);
  std::erase(all, Valuable(journey::AbilityType::None));
  UiStage stage;
  for (auto& type : all) {
    const std::string name = std::visit([](auto value) { return std::string(EnumName(value)); }, type);
    SCOPED_TRACE(name);
    const auto* entry = FindInCatalogue(type);
    ASSERT_TRUE(entry);
    EXPECT_FALSE(entry->nameInReports.empty());
    const CapturedLog log;
    EXPECT_TRUE(FindSprite(entry->picture));
    for (auto& locale : stage.texts.GetAvailableLocales()) {
      stage.texts.SetSelectedLocale(locale);
      stage.texts.GetLocalizationTextByKey(std::string(entry->name));
      if (!entry->explanation.empty()) stage.texts.GetLocalizationTextByKey(std::string(entry->explanation));
      if (!std::holds_alternative<boosters::BoosterType>(type)) continue;
      stage.texts.GetLocalizationTextByKey(name + "_usage_tooltip");
      stage.texts.GetLocalizationTextByKey(fmt::format("tut_booster_first_usage_{}", entry->nameInReports));
      // Wands wait for nobody.
      if (!name.ends_with("Magic")) stage.texts.GetLocalizationTextByKey(name + "_uninteractable_tooltip");
    }
    EXPECT_EQ(log.GetText(), "");
  }
  EXPECT_FALSE(FindInCatalogue(journey::AbilityType::None));
  Bystanders bystanders;
  const CapturedLog log;
  EXPECT_EQ(ValuablesAssetsProvider(bystanders.Get<events::IEventTicketsProvider>())
                .GetFlyEffectSpriteScaleFactor(journey::AbilityType::None),
            1);
  EXPECT_NE(log.GetText().find("Cant return fly effect sprite scale factor for None"), std::string::npos);
}

}  // namespace
}  // namespace game::currencies
