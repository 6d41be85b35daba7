/*
 * Limits how many stars a level may hold, counts those collected there, and spends them to charge
 * collections. The limit follows a cycle of rules, each with a distance in levels and a number of
 * stars, whose state is in the collection's save. Separately, changes of the player's star balance
 * feed the total ever received, which in turn limits the stars of the base mode.
 */
#include "game/collections/stars/collection_stars.hpp"

#include "game/collections/extended/extended_mode.hpp"

namespace game::collections {

using currencies::CurrencyType;

void CollectionStars::ManualInitialization() {
  // Replaced data brings another balance, so the observation starts over from it.
  scope.Add(_saved.OnDataOverride().Subscribe([this] { ObserveReceivedStars(); }));
  ObserveReceivedStars();
}

// ---- in levels

std::optional<int> CollectionStars::TryGetMaxCount(const currencies::Valuable& type,
                                                   const level::EpisodeSettings& episode) const {
  // No value leaves other valuables without a limit from here, while 0 for stars forbids them.
  if (type != currencies::Valuable(CurrencyType::Star)) return {};
  const bool isAllowed = episode.GameModeType == level::GameModeType::Classic && _unlock.CanAccessAnyCollection();
  return isAllowed && AreMoreStarsAllowed() ? GetMaxStarsToSpawnOnEpisode(episode) : 0;
}

bool CollectionStars::AreMoreStarsAllowed() const {
  // The extended mode has a budget for the present set; the base mode compares all stars ever
  // received with FreeStarsMax, and an empty table allows none.
  if (_mode.IsExtendedMode()) return _savedExt.GetData().StarsLeftToSpawn > 0;
  const auto& settings = _settings.GetSheetData();
  return !settings.empty() &&
         _saved.GetData().CollectionsCommonProgress.ReceivedStars < settings.begin()->second.FreeStarsMax;
}

int CollectionStars::GetMaxStarsToSpawnOnEpisode(const level::EpisodeSettings& episode) const {
  const auto collection = _collections.TryGetBySeason(episode.SeasonID);
  if (!collection || !collection->IsUnlocked() || !collection->AllFound() || collection->IsCharged()) return 0;
  const auto& rules = collection->GetConfig().ChargersSpawnConfig;
  if (rules.empty()) return 0;
  // The method is const, yet it may reset the saved rules here.
  auto& saved = collection->GetSaved()->StarsRulesUserModel;
  // Items may have been taken out of the collection since the last one was found.
  if (saved.EpisodeNumLastRuleStarted == 0) saved = {0, 0, episode.EpisodeNumber};
  // The table may have fewer rules than when the index was saved; then the cycle begins again at
  // this episode.
  if (saved.RuleIndex < 0 || saved.RuleIndex >= std::ssize(rules)) saved = {0, 0, episode.EpisodeNumber};
  const auto& rule = rules[std::size_t(saved.RuleIndex)];
  // With a start at 10 and LevelsToCharger of 3, stars come from 13 on. If the rule has 5 and 2
  // were found, 3 may still lie here.
  if (episode.EpisodeNumber - saved.EpisodeNumLastRuleStarted < rule.LevelsToCharger) return 0;
  return std::max(rule.ChargersCount - saved.FoundCountSinceLastRuleStarted, 0);
}

void CollectionStars::OnReceive(const level::MessageValuableCollected& message) {
  if (message.ValuableType != currencies::Valuable(CurrencyType::Star)) return;
  // The message is credited to the episode that started last, so MessageEpisodeStarted must come
  // first.
  const auto collection = _collections.TryGetBySeason(_episode.SeasonID);
  if (!collection || !collection->IsUnlocked()) return;
  const auto& rules = collection->GetConfig().ChargersSpawnConfig;
  auto& saved = collection->GetSaved()->StarsRulesUserModel;
  // This also stops an empty table, so the remainder below never divides by zero.
  if (saved.RuleIndex < 0 || saved.RuleIndex >= std::ssize(rules)) return;
  if (++saved.FoundCountSinceLastRuleStarted < rules[std::size_t(saved.RuleIndex)].ChargersCount) return;
  // The last star of a rule moves on to the next; after index 2 of three rules comes 0 again. The
  // new distance counts from this episode.
  saved = {(saved.RuleIndex + 1) % int(rules.size()), 0, _episode.EpisodeNumber};
}

// ---- charging

bool CollectionStars::TryCharge(std::string_view collectionId) {
  const auto collection = _collections.TryGet(collectionId);
  if (!collection || !collection->CanBeCharged()) return false;
  collection->GetSaved()->IsCharged.Set(true);
  // The balance goes down, so the observer doesn't count this as stars received.
  _valuables.TryChangeAmount(CurrencyType::Star, -collection->GetConfig().StarsToCharge);
  _broker.Publish(CollectionsChargeMessage());
  _saves.RequestSave();
  _collections.TellChange();
  return true;
}

// ---- all stars ever received

void CollectionStars::ObserveReceivedStars() {
  const auto& stars = _valuables.GetReactiveProperty(CurrencyType::Star);
  // Taken before subscribing, or the first change would count the whole balance as received.
  _lastStars = stars.Get();
  _observing = stars.Changed().Subscribe([this](int amount) {
    // From 10 to 14 counts 4. From 14 to 4 counts nothing, but 4 becomes the new base.
    const int change = amount - std::exchange(_lastStars, amount);
    if (change > 0) OnStarsReceived(change);
    _collections.TellChange();
  });

  auto& progress = _saved.GetData().CollectionsCommonProgress;
  // The flag lets the count below run once per save; a second run would overwrite the total.
  if (std::exchange(progress.ReceivedStarsMigrated, true)) return;
  // What the player has plus what charging has cost: 7 stars and two charged collections at 20 and
  // 30 give 57.
  progress.ReceivedStars = _lastStars;
  for (auto& collection : _collections.GetModels())
    if (collection.IsCharged()) progress.ReceivedStars += collection.GetConfig().StarsToCharge;
  _saves.RequestSave();
}

void CollectionStars::OnStarsReceived(int stars) {
  _saved.GetData().CollectionsCommonProgress.ReceivedStars += stars;
  if (_mode.IsExtendedMode()) {
    int& left = _savedExt.GetData().StarsLeftToSpawn;
    // The budget stops at 0: with 2 left, receiving 3 gives 0.
    left = std::max(left - stars, 0);
  }
  _saves.RequestSave();
}

}  // namespace game::collections
