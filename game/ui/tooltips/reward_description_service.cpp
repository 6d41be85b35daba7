#include "game/ui/tooltips/reward_description_service.hpp"

#include "engine/files/preferences.hpp"
#include "engine/render/canvas.hpp"
#include "game/characters/api/characters.hpp"
#include "game/currencies/api/catalogue.hpp"
#include "game/currencies/api/valuable_display.hpp"
#include "game/currencies/api/valuables.hpp"
#include "game/data/api/seasons.hpp"
#include "game/ui/tooltips/ui_tooltip_view.hpp"

namespace game::ui {
namespace {

using boosters::BoosterType;
using currencies::CurrencyType;
using currencies::MetaBoosterType;

constexpr float kSeconds = 5;
constexpr std::string_view kShownKey = "games.zelmor.rewards_tooltips_shown";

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
  const auto* entry = currencies::FindInCatalogue(type);
  if (!entry) return {};
  // The tickets of all events are explained as one.
  if (std::holds_alternative<events::TicketsType>(type)) return {"RewardTickets", entry->name, entry->explanation};
  const int number = std::visit([](auto value) { return int(value); }, type);
  return {fmt::format("{}_{}", GetKindName(type), number), entry->name, entry->explanation};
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
