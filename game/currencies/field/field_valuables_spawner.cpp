#include "game/currencies/field/field_valuables_spawner.hpp"

#include <map>

#include "engine/log/logger.hpp"
#include "engine/scene/object.hpp"
#include "game/currencies/field/valuable_on_field.hpp"
#include "game/currencies/rewards/reward_extensions.hpp"
#include "game/level/api/episode.hpp"
#include "game/level/api/messages.hpp"

namespace game::currencies {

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
  // There are no more coins when a season is played again.
  const bool isPlayedAgain = episode.EpisodeNumber > _seasons.GetSeasonConfig(episode.SeasonID).GetEpisodesCount();
  const bool isEmpty = isPlayedAgain && type == Valuable(CurrencyType::Coin);
  auto& saved = _valuables.GetSpawnedValuablesContainer(type);
  if (!isEmpty && !saved.TryGet(type, episode))
    saved.Set(type, episode.SeasonID, {episode.EpisodeNumber, std::vector<ValuableOnFieldModel>(views.size())});

  for (std::size_t i = 0; i < views.size(); ++i) {
    const auto findModel = [this, type, episode, i]() -> ValuableOnFieldModel* {
      auto* all = _valuables.GetSpawnedValuablesContainer(type).TryGet(type, episode);
      return all && i < all->ValuableModels.size() ? &all->ValuableModels[i] : nullptr;
    };
    auto* model = isEmpty ? nullptr : findModel();
    views[i]->GetObject().SetActive(model && !model->IsDisabled);
    views[i]->scope.Add(views[i]->Tapped().Subscribe([this, type, findModel, view = views[i]] {
      if (auto* tapped = findModel()) tapped->IsDisabled = true;
      Collect(type, *view);
    }));
  }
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
