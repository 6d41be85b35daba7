#include "game/collections/extended/mode_switch.hpp"

#include "engine/async/waits.hpp"

namespace game::collections {

void CollectionsModeSwitch::ManualInitialization() {
  scope.Add(_metaReward.Ended().Subscribe([this](bool isClaimed) { OnMetaRewardEnded(isClaimed); }));
  scope.Add(_saved.OnDataOverride().Subscribe([this] { Begin(); }));
  Begin();
  _metaReward.WatchTime();
}

void CollectionsModeSwitch::Begin() {
  const auto& metaReward = _saved.GetData().CollectionsMetaRewardUserModel;
  const bool isWanted = _remote.GetModel().IsEnabled;
  if (metaReward.IsClaimed.Get())  // and the game was closed before anything came of it
    OnMetaRewardEnded(true);
  else if (!metaReward.StartedAt.IsSet() && _mode.IsExtendedMode() != isWanted)
    ChangeMode(isWanted);
  _unlock.TryUnlockEveryLockedCollection();
  TryGenerateFirst();
}

void CollectionsModeSwitch::OnReceive(const level::MessageEpisodeCompleted&) {
  // Features open after the message.
  scope.Start([this]() -> Task<> {
    co_await Frames(2);
    TryGenerateFirst();
  });
}

void CollectionsModeSwitch::OnMetaRewardEnded(bool isClaimed) {
  const bool isWanted = _remote.GetModel().IsEnabled;
  if (_mode.IsExtendedMode() != isWanted) return ChangeMode(isWanted);
  if (!isWanted) return;  // it was the only one
  Regenerate();
  _broker.Publish(CollectionExtRegenerateMessage(isClaimed ? "collection_notification_complete"
                                                           : "collection_notification_timesup"));
}

void CollectionsModeSwitch::ChangeMode(bool isExtended) {
  auto rewards = _claims.ClaimAllCharged();
  auto& saved = _saved.GetData();
  auto& savedExt = _savedExt.GetData();
  // Who has seen the base mode is told what is different now.
  if (isExtended) savedExt.IsIntroductionWindowShown = saved.collections.empty();
  saved.collections = {};
  saved.CollectionsCommonProgress.ReceivedStars = 0;
  saved.CollectionsCommonProgress.ReceivedStarsMigrated = false;
  savedExt.ActiveCollectionsExtUserModel.collections = {};
  savedExt.IsModeApplied = isExtended;
  if (isExtended) {
    TryGenerateFirst();
  } else {
    _metaReward.ForceStart();
    _unlock.TryUnlockEveryLockedCollection();
  }
  _saves.RequestSave();
  _collections.TellChange();
  _broker.Publish(CollectionExtRegenerateMessage({}));
  if (!rewards.empty()) scope.Start([this, rewards] { return _effects.PlayReceive(rewards); });
}

void CollectionsModeSwitch::TryGenerateFirst() {
  const bool isMissing = _savedExt.GetData().ActiveCollectionsExtUserModel.collections.empty();
  if (_mode.IsExtendedMode() && isMissing && _unlock.CanAccessAnyCollection()) Regenerate();
}

void CollectionsModeSwitch::Regenerate() {
  const auto rewards = _claims.ClaimAllCharged();  // they count for the choice
  if (!rewards.empty()) scope.Start([this, rewards] { return _effects.PlayReceive(rewards); });
  const auto chosen = _groups.ChooseCollections();
  if (chosen.empty()) return;
  auto& savedExt = _savedExt.GetData();
  auto& active = savedExt.ActiveCollectionsExtUserModel.collections;
  active = {};
  for (auto& id : chosen) active[id].ID = id;
  ++savedExt.CurrentSpawn;
  int stars = 0;
  for (auto& collection : _collections.GetModels()) stars += collection.GetConfig().StarsToCharge;
  const int owned = _valuables.GetReactiveProperty(currencies::CurrencyType::Star).Get();
  savedExt.StarsLeftToSpawn = std::max(stars - owned, 0);
  _metaReward.ForceStart();
  _collections.TellChange();
}

}  // namespace game::collections
