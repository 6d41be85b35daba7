#include "game/ui/tooltips/reward_description_service.hpp"

#include "engine/async/waits.hpp"
#include "engine/files/preferences.hpp"
#include "engine/render/canvas.hpp"
#include "game/currencies/api/catalogue.hpp"
#include "game/currencies/api/valuable_display.hpp"
#include "game/currencies/api/valuables.hpp"

namespace game::ui {
namespace {

using boosters::BoosterType;
using currencies::CurrencyType;
using currencies::MetaBoosterType;

constexpr float kSeconds = 5;
/// Before the next one. The tap that ends an explanation may also close the window.
constexpr double kPauseSeconds = 0.4;
constexpr std::string_view kShownKey = "games.zelmor.rewards_tooltips_shown";

std::string_view GetKindName(const currencies::Valuable& type) {
  if (std::holds_alternative<CurrencyType>(type)) return "RewardCurrency";
  if (std::holds_alternative<BoosterType>(type)) return "RewardBooster";
  if (std::holds_alternative<MetaBoosterType>(type)) return "RewardMetaBooster";
  return "RewardAbility";
}

}  // namespace

currencies::RewardDescription UITooltipRewardDescriptionService::Describe(const data::IReward& reward) const {
  if (!dynamic_cast<const data::AReward*>(&reward)) {
    const auto strategy = std::ranges::find_if(_strategies, [&](auto* one) { return one->CanReceive(reward); });
    return strategy == _strategies.end() ? currencies::RewardDescription() : (*strategy)->Describe(reward);
  }
  const auto type = currencies::GetRewardValuableType(reward);
  // The tickets of all events are explained as one.
  if (std::holds_alternative<events::TicketsType>(type))
    return {"RewardTickets", "coinmarket_tooltip_header_ticket", "coinmarket_tooltip_desc_ticket"};
  const auto* entry = currencies::FindInCatalogue(type);
  if (!entry) return {};
  const int number = std::visit([](auto value) { return int(value); }, type);
  return {fmt::format("{}_{}", GetKindName(type), number), entry->name, entry->explanation};
}

Task<> UITooltipRewardDescriptionService::Show(std::shared_ptr<const data::IReward> reward, Ref<Object> target,
                                               Token token) {
  const auto [id, title, text, argument] = Describe(*reward);
  if (title.empty()) co_return;
  auto& preferences = Preferences::Current();
  auto shown = preferences.GetRecord<std::vector<std::string>>(kShownKey);
  if (std::ranges::find(shown, id) == shown.end()) {
    shown.push_back(id);
    preferences.SetRecord(kShownKey, shown);
  }

  TooltipModel model = TooltipBeside(*target);
  model.Header.Key.Key = title;
  model.Content.Key.Key = text;
  if (!argument.empty()) {
    model.Content.Key.Args = {argument};
    model.Content.IsLocalizedKey = true;
  }

  co_await _tooltip.ShowForSeconds(std::move(model), kSeconds, token);
}

// ---- the first time

Task<> UITooltipRewardDescriptionService::TryForceShowOnFirstAppearing(data::Rewards rewards, Ref<Object> rewardsView) {
  std::vector<std::pair<std::shared_ptr<const data::IReward>, Ref<Object>>> targets;
  const auto views = rewardsView->FindAll<currencies::IRewardView>();
  for (auto& reward : rewards)
    for (auto* view : views)
      if (view->GetReward() == reward) targets.emplace_back(reward, dynamic_cast<Component&>(*view).GetObject());

  for (auto& [reward, target] : targets) {
    const auto description = Describe(*reward);
    if (!target || description.title.empty()) continue;
    const auto shown = Preferences::Current().GetRecord<std::vector<std::string>>(kShownKey);
    if (std::ranges::find(shown, description.id) != shown.end()) continue;
    co_await Show(reward, target, {});
    co_await Delay(kPauseSeconds);
  }
}

}  // namespace game::ui
