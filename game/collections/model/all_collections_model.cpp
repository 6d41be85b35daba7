#include "game/collections/model/all_collections_model.hpp"

namespace game::collections {

using currencies::CurrencyType;

CollectionUserModel* CollectionUserModelProvider::TryGetCollectionUserModel(std::string_view collectionId) {
  auto& all = _progress.GetData().collections;
  const auto found = all.find(collectionId);
  return found == all.end() ? nullptr : &found->second;
}

// ---- one collection

const ItemSpawnRule* CollectionModel::TryGetNextItem() const {
  for (auto& rule : _config->ItemSpawnConfig)
    if (!IsFound(rule.Item)) return &rule;
  return nullptr;
}

int CollectionModel::GetFoundCount() const {
  return int(std::ranges::count_if(_config->ItemSpawnConfig, [this](auto& rule) { return IsFound(rule.Item); }));
}

bool CollectionModel::WithAlert() const {
  const bool isNew = _saved && !IsClaimed() && !_saved->ItemsUserModel.NotShownInWindowFoundItems.empty();
  return isNew || CanBeClaimed() || CanBeCharged();
}

// ---- all of them

CollectionModel AllCollectionsModel::Make(const CollectionConfig& config) const {
  return {config, _progress.TryGetCollectionUserModel(config.ID),
          _valuables.GetReactiveProperty(CurrencyType::Star).Get()};
}

std::vector<CollectionModel> AllCollectionsModel::GetModels() const {
  std::vector<CollectionModel> models;
  for (auto& [id, config] : _configs.GetCollectionsByIds()) models.push_back(Make(config));
  return models;
}

std::optional<CollectionModel> AllCollectionsModel::TryGet(std::string_view collectionId) const {
  auto& all = _configs.GetCollectionsByIds();
  const auto found = all.find(collectionId);
  return found == all.end() ? std::nullopt : std::optional(Make(found->second));
}

std::optional<CollectionModel> AllCollectionsModel::TryGetBySeason(std::string_view seasonId) const {
  for (auto& [id, config] : _configs.GetCollectionsByIds())
    if (config.SeasonID == seasonId) return Make(config);
  return {};
}

bool AllCollectionsModel::IsSeasonWithActiveNonChargedCollection(std::string_view seasonId) const {
  const auto collection = TryGetBySeason(seasonId);
  return collection && !collection->IsCharged();
}

bool AllCollectionsModel::IsAnythingMissing(std::string_view seasonId) const {
  const auto collection = TryGetBySeason(seasonId);
  return collection && !collection->IsCharged() && !collection->CanBeCharged();
}

int AllCollectionsModel::GetFoundCount() const {
  int count = 0;
  for (auto& model : GetModels()) count += model.GetFoundCount();
  return count;
}

int AllCollectionsModel::GetTargetCount() const {
  int count = 0;
  for (auto& model : GetModels()) count += model.GetTargetCount();
  return count;
}

bool AllCollectionsModel::AllClaimed() const {
  const auto models = GetModels();
  return !models.empty() && std::ranges::all_of(models, &CollectionModel::IsClaimed);
}

void AllCollectionsModel::TellChange() {
  _broker.Publish(MessageCollectionsUpdate());
  _anyValueChanged.Emit();
}

}  // namespace game::collections
