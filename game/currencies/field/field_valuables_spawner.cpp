#include "game/currencies/field/field_valuables_spawner.hpp"

#include <map>

#include "engine/log/logger.hpp"
#include "engine/records/random.hpp"
#include "engine/render/sprite_renderer.hpp"
#include "engine/scene/object.hpp"
#include "game/currencies/field/valuable_on_field.hpp"
#include "game/currencies/rewards/reward_extensions.hpp"
#include "game/level/api/episode.hpp"
#include "game/level/api/messages.hpp"

namespace game::currencies {
namespace {

/// So many of them, or all; the others stay empty.
std::vector<ValuableOnFieldModel> ChoosePlaces(std::size_t places, std::size_t most) {
  std::vector<ValuableOnFieldModel> models(places);
  for (std::size_t i = most; i < places; ++i) models[i].IsDisabled = true;
  Random::Shared().Shuffle(models);
  return models;
}

}  // namespace

void FieldValuablesSpawner::Spawn(level::Episode& episode) {
  std::map<Valuable, std::vector<ValuableOnField*>> views;
  for (auto* view : episode.GetObject().FindAll<ValuableOnField>()) {
    if (auto type = view->GetValuable()) {
      views[*type].push_back(view);
    } else {
      LogException(InformationException("Nothing is called like " + view->GetObject().GetPath()));
      view->GetObject().SetActive(false);
    }
  }
  for (auto& [type, some] : views) Spawn(type, some, episode.EpisodeSettings);
}

void FieldValuablesSpawner::Spawn(const Valuable& type, const std::vector<ValuableOnField*>& views,
                                  const level::EpisodeSettings& episode) {
  const int most = GetMaxCount(type, episode);
  auto& saved = _valuables.GetSpawnedValuablesContainer(type);
  if (auto* begun = saved.TryGet(type, episode)) {
    if (most <= 0) begun->ValuableModels.clear();
  } else if (most > 0) {
    saved.Set(type, episode.SeasonID, {episode.EpisodeNumber, ChoosePlaces(views.size(), std::size_t(most))});
  }

  for (std::size_t i = 0; i < views.size(); ++i) {
    const auto findModel = [this, type, episode, i]() -> ValuableOnFieldModel* {
      auto* all = _valuables.GetSpawnedValuablesContainer(type).TryGet(type, episode);
      return all && i < all->ValuableModels.size() ? &all->ValuableModels[i] : nullptr;
    };
    auto* model = findModel();
    views[i]->GetObject().SetActive(model && !model->IsDisabled);
    // Which tickets they are was not known when the level was made.
    auto* picture = views[i]->GetObject().Get<SpriteRenderer>();
    if (picture && std::holds_alternative<events::TicketsType>(type))
      picture->SetSprite(_pictures.GetFieldViewSprite(type));
    views[i]->scope.Add(views[i]->Tapped().Subscribe([this, type, findModel, view = views[i]] {
      if (auto* tapped = findModel()) tapped->IsDisabled = true;
      Collect(type, *view);
    }));
  }
}

int FieldValuablesSpawner::GetMaxCount(const Valuable& type, const level::EpisodeSettings& episode) const {
  constexpr int kAll = std::numeric_limits<int>::max();
  // There are no more coins when a season is played again.
  if (type == Valuable(CurrencyType::Coin))
    return episode.EpisodeNumber > _seasons.GetSeasonConfig(episode.SeasonID).GetEpisodesCount() ? 0 : kAll;
  for (auto* limit : _limits)
    if (auto most = limit->TryGetMaxCount(type, episode)) return *most;
  return type == Valuable(CurrencyType::Star) || std::holds_alternative<events::TicketsType>(type) ? 0 : kAll;
}

void FieldValuablesSpawner::Collect(const Valuable& type, ValuableOnField& view) {
  const auto reward = GetReward(type);
  _flights.Fly(type, reward->Value, view.GetObject());
  _receiver->Receive(reward);
  _broker.Publish(level::MessageValuableCollected(type, view.GetObject()));
  view.GetObject().SetActive(false);
}

std::shared_ptr<const data::AReward> FieldValuablesSpawner::GetReward(const Valuable& type) const {
  if (auto& rows = _worth.GetSheetData(); !rows.empty())
    for (auto& reward : rows.begin()->second.rewards)
      if (TryGetRewardValuableType(*reward) == type) return std::dynamic_pointer_cast<const data::AReward>(reward);
  return CreateReward(type, 1);
}

}  // namespace game::currencies
