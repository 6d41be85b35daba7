#include "game/ui/tooltips/reward_description_service.hpp"

#include "engine/files/preferences.hpp"
#include "engine/render/canvas.hpp"
#include "game/characters/api/characters.hpp"
#include "game/currencies/api/valuable_display.hpp"
#include "game/currencies/api/valuables.hpp"
#include "game/data/api/seasons.hpp"
#include "game/ui/tooltips/ui_tooltip_view.hpp"

namespace game::ui {
namespace {

using boosters::BoosterType;
using currencies::CurrencyType;
using currencies::MetaBoosterType;
using journey::AbilityType;

constexpr float kSeconds = 5;
constexpr std::string_view kShownKey = "games.zelmor.rewards_tooltips_shown";

struct Texts {
  std::string_view title, text;
};

constexpr std::pair<currencies::Valuable, Texts> kTexts[]{
    {CurrencyType::Coin, {"coinmarket_tooltip_header_coin", "coinmarket_tooltip_desc_coin"}},
    {CurrencyType::Vararoz, {"coinmarket_tooltip_vararoz", "coinmarket_tooltip_desc_vararoz"}},
    {CurrencyType::Star, {"coinmarket_tooltip_header_star", "coinmarket_tooltip_desc_star"}},
    {CurrencyType::WofToken, {"coinmarket_tooltip_header_wof_token", "coinmarket_tooltip_desc_wof_token"}},
    {CurrencyType::Energy, {"coinmarket_tooltip_energy", "coinmarket_tooltip_desc_energy"}},
    {BoosterType::Search, {"coinmarket_tooltip_header_hint", "coinmarket_tooltip_desc_hint"}},
    {BoosterType::Compass, {"coinmarket_tooltip_header_pointer", "coinmarket_tooltip_desc_pointer"}},
    {BoosterType::Magnet, {"coinmarket_tooltip_header_magnet", "coinmarket_tooltip_desc_magnet"}},
    {BoosterType::Magic, {"coinmarket_tooltip_header_wand", "coinmarket_tooltip_desc_wand"}},
    {BoosterType::Lantern, {"coinmarket_tooltip_header_flashlight", "coinmarket_tooltip_desc_flashlight"}},
    {BoosterType::SuperCompass, {"coinmarket_tooltip_header_compass", "coinmarket_tooltip_desc_compass"}},
    {BoosterType::Ufo, {"coinmarket_tooltip_header_ufo", "coinmarket_tooltip_desc_ufo"}},
    {BoosterType::ExtraMagic, {"coinmarket_tooltip_header_super_wand", "coinmarket_tooltip_desc_super_wand"}},
    {BoosterType::Pepper, {"coinmarket_tooltip_header_pepper", "coinmarket_tooltip_desc_pepper"}},
    {MetaBoosterType::Charger, {"event_rewards_meta_charger", ""}},
    {MetaBoosterType::Stopwatch, {"coinmarket_tooltip_header_timekeeper", "coinmarket_tooltip_desc_timekeeper"}},
    {AbilityType::Staff, {"coinmarket_tooltip_header_staff", "coinmarket_tooltip_desc_staff"}},
    {AbilityType::Fairy, {"coinmarket_tooltip_header_fairy", "coinmarket_tooltip_desc_fairy"}},
    {AbilityType::Butterfly, {"coinmarket_tooltip_header_butterfly", "coinmarket_tooltip_desc_butterfly"}},
    {AbilityType::Crystal, {"coinmarket_tooltip_header_crystal", "coinmarket_tooltip_desc_crystal"}},
    {AbilityType::Windhorn, {"coinmarket_tooltip_header_windhorn", "coinmarket_tooltip_desc_windhorn"}},
    {AbilityType::Magnet, {"coinmarket_tooltip_header_magnet2", "coinmarket_tooltip_desc_megnet2"}},
};

std::string_view GetKindName(const currencies::Valuable& type) {
  if (std::holds_alternative<CurrencyType>(type)) return "RewardCurrency";
  if (std::holds_alternative<BoosterType>(type)) return "RewardBooster";
  if (std::holds_alternative<MetaBoosterType>(type)) return "RewardMetaBooster";
  return "RewardAbility";
}

}  // namespace

UITooltipRewardDescriptionService::Description UITooltipRewardDescriptionService::Describe(
    const data::IReward& reward) const {
  if (dynamic_cast<const data::RewardNoAds*>(&reward))
    return {"RewardNoAds", "coinmarket_tooltip_noads", "coinmarket_tooltip_desc_noads"};
  if (dynamic_cast<const data::RewardTickets*>(&reward))
    return {"RewardTickets", "coinmarket_tooltip_header_ticket", "coinmarket_tooltip_desc_ticket"};
  if (dynamic_cast<const data::RewardLocation*>(&reward))
    return {"RewardLocation", "coinmarket_tooltip_header_location", "coinmarket_tooltip_desc_location"};
  if (dynamic_cast<const data::RewardWardrobeCostume*>(&reward))
    return {"RewardWardrobeCostume", "coinmarket_tooltip_header_avatar", "coinmarket_tooltip_desc_avatar"};
  if (auto* item = dynamic_cast<const data::RewardWardrobeItem*>(&reward)) {
    using enum characters::CharacterPart;
    switch (_wardrobe->GetCharacterPart(item->ItemID)) {
      case Face:
        return {"RewardWardrobeItem", "coinmarket_tooltip_header_face", "coinmarket_tooltip_desc_face"};
      case Costume:
        return {"RewardWardrobeItem", "coinmarket_tooltip_header_costume", "coinmarket_tooltip_desc_costume"};
      case Item:
        return {"RewardWardrobeItem", "coinmarket_tooltip_header_item", "coinmarket_tooltip_desc_item"};
      case None:
        return {};
    }
  }
  if (!dynamic_cast<const data::AReward*>(&reward)) return {};
  const auto type = currencies::GetRewardValuableType(reward);
  const auto* found = std::ranges::find(kTexts, type, &std::pair<currencies::Valuable, Texts>::first);
  if (found == std::end(kTexts)) return {};
  const int number = std::visit([](auto value) { return int(value); }, type);
  return {fmt::format("{}_{}", GetKindName(type), number), found->second.title, found->second.text};
}

Task<> UITooltipRewardDescriptionService::Show(std::shared_ptr<const data::IReward> reward, Ref<Canvas> canvas,
                                               Ref<Object> target, PivotType tooltipPivot, PivotType entityPivot,
                                               Token token) {
  const auto [id, title, text] = Describe(*reward);
  if (title.empty()) co_return;
  auto& preferences = Preferences::Current();
  auto shown = preferences.GetRecord<std::vector<std::string>>(kShownKey);
  if (std::ranges::find(shown, id) == shown.end()) {
    shown.push_back(id);
    preferences.SetRecord(kShownKey, shown);
  }

  const auto corners = target->transform.GetWorldCorners();
  const Vec2 share = (GetSide(entityPivot) + Vec2{1, 1}) * 0.5f;
  TooltipModel model;
  model.Position = corners[0] + (corners[3] - corners[0]) * share.x + (corners[1] - corners[0]) * share.y;
  model.PivotType = tooltipPivot;
  model.Parent = target;
  model.Canvas = canvas;
  model.Header.Key.Key = title;
  model.Content.Key.Key = text;
  if (auto* location = dynamic_cast<const data::RewardLocation*>(reward.get())) {
    model.Content.Key.Args = {_seasons->GetSeasonConfig(location->LocationID).GetLocalizationKey()};
    model.Content.IsLocalizedKey = true;
  }

  // It goes with the window whose flow this is.
  struct Guard {
    ~Guard() {
      if (isWaiting) tooltip.Hide();
    }
    IUITooltip& tooltip;
    bool isWaiting = true;
  } guard{_tooltip};
  co_await _tooltip.ShowForSeconds(std::move(model), kSeconds, token);
  guard.isWaiting = token.IsFired();
}

// ---- the first time

Task<> UITooltipRewardDescriptionService::TryForceShowOnFirstAppearing(data::Rewards rewards, Ref<Object> rewardsView,
                                                                       PivotType side) {
  std::vector<std::pair<std::shared_ptr<const data::IReward>, Ref<Object>>> targets;
  const auto views = rewardsView->FindAll<currencies::IRewardView>();
  for (auto& reward : rewards)
    for (auto* view : views)
      if (view->GetReward() == reward)  // the amount stands below its picture
        targets.emplace_back(reward, side == PivotType::TopCenter ? &view->GetIcon() : view->GetIcon().GetParent());

  const auto opposite = side == PivotType::TopCenter ? PivotType::BottomCenter : PivotType::TopCenter;
  for (auto& [reward, target] : targets) {
    const auto description = Describe(*reward);
    if (!target || description.title.empty()) continue;
    const auto shown = Preferences::Current().GetRecord<std::vector<std::string>>(kShownKey);
    if (std::ranges::find(shown, description.id) != shown.end()) continue;
    co_await Show(reward, target->FindTopmost<Canvas>(), target, opposite, side, {});
  }
}

}  // namespace game::ui
