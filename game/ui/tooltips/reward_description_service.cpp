#include "game/ui/tooltips/reward_description_service.hpp"

#include "engine/render/canvas.hpp"
#include "game/currencies/api/valuables.hpp"
#include "game/ui/tooltips/ui_tooltip_view.hpp"

namespace game::ui {
namespace {

using boosters::BoosterType;
using currencies::CurrencyType;
using currencies::MetaBoosterType;
using journey::AbilityType;

constexpr float kSeconds = 5;

struct Description {
  std::string_view title, text;
};

constexpr std::pair<currencies::Valuable, Description> kDescriptions[]{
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

/// Without a title, if there is none.
Description Describe(const data::IReward& reward) {
  if (dynamic_cast<const data::RewardNoAds*>(&reward))
    return {"coinmarket_tooltip_noads", "coinmarket_tooltip_desc_noads"};
  if (dynamic_cast<const data::RewardTickets*>(&reward))
    return {"coinmarket_tooltip_header_ticket", "coinmarket_tooltip_desc_ticket"};
  if (!dynamic_cast<const data::AReward*>(&reward)) return {};
  const auto type = currencies::GetRewardValuableType(reward);
  const auto* found = std::ranges::find(kDescriptions, type, &std::pair<currencies::Valuable, Description>::first);
  return found == std::end(kDescriptions) ? Description() : found->second;
}

}  // namespace

Task<> UITooltipRewardDescriptionService::Show(std::shared_ptr<const data::IReward> reward, Ref<Canvas> canvas,
                                               Ref<Object> target, PivotType tooltipPivot, PivotType entityPivot,
                                               Token token) {
  const auto [title, text] = Describe(*reward);
  if (title.empty()) co_return;
  const auto corners = target->transform.GetWorldCorners();
  const Vec2 share = (GetSide(entityPivot) + Vec2{1, 1}) * 0.5f;
  TooltipModel model;
  model.Position = corners[0] + (corners[3] - corners[0]) * share.x + (corners[1] - corners[0]) * share.y;
  model.PivotType = tooltipPivot;
  model.Parent = target;
  model.Canvas = canvas;
  model.Header.Key.Key = title;
  model.Content.Key.Key = text;
  co_await _tooltip.ShowForSeconds(std::move(model), kSeconds, token);
}

}  // namespace game::ui
