#include "game/daily/levels/daily_bundles.hpp"

#include "engine/log/logger.hpp"
#include "game/analytics/api/daily_events.hpp"

namespace game::daily {

int DailyBundleProgress::GetTotalStarCount() const {
  int stars = 0;
  for (auto& [number, day] : DayProgress) stars += day.StarCount;
  return stars;
}

bool DailyBundleProgress::IsComplete() const {
  return std::ranges::all_of(DayProgress, [](auto& day) { return day.second.State == DayState::Complete; });
}

void DailyBundleUserModel::Repair() {
  for (auto& bundle : BundleProgress) {
    OrderedMap<int, DayInBundleProgress> days;
    for (int number = 1; number <= kDaysInBundle; ++number) {
      auto& day = days[number] =
          std::as_const(bundle).DayProgress.contains(number) ? bundle.DayProgress.at(number) : DayInBundleProgress();
      day.DayNumber = number;
      day.StarCount = std::clamp(day.StarCount, 0, kLevelsInDay);
      if (day.StarCount == kLevelsInDay) day.State = DayState::Complete;
    }
    if (days.size() != bundle.DayProgress.size())
      Logger("DailyLevels").Error("The bundle {0} was saved with {1} days", bundle.BundleID, bundle.DayProgress.size());
    bundle.DayProgress = std::move(days);
  }
}

void DailyBundles::Initialization() {
  Select();
  scope.Add(_data.OnDataOverride().Subscribe([this] {
    _news.reset();
    Select();
  }));
}

// ---- where the player is

DailyBundleProgress* DailyBundles::FindCurrent() const {
  auto& bundles = _data.GetData().BundleProgress;
  const auto found = std::ranges::find(bundles, true, &DailyBundleProgress::IsActive);
  return found == bundles.end() || !_tables.TryGetDailyLevelConfig(found->BundleID) ? nullptr : &*found;
}

const DailyBundleProgress* DailyBundles::GetCurrent() const { return FindCurrent(); }

const DailyLevelBundleData* DailyBundles::GetPlayableLevel() const {
  if (auto* bundle = GetCurrent())
    for (auto& [number, day] : bundle->DayProgress)
      if (day.State == DayState::Active) return _tables.FindLevel(bundle->BundleID, number, day.StarCount);
  return nullptr;
}

void DailyBundles::Tell() {
  _hasActiveLevel.Set(GetPlayableLevel());
  _changed.Emit();
  _broker.Publish(MessageDailyLevelsChanged());
}

// ---- a star

void DailyBundles::Complete(const DailyLevelBundleData& level) {
  if (!AddStar(level)) return;
  _broker.Publish(DailyLevelsStarReceivedMessage());
  Tell();
}

void DailyBundles::LeaveOut(const DailyLevelBundleData& level) {
  Logger("DailyLevels").Error("The level {0} is left out: there is no {1}", level.ID, level.LevelID);
  AddStar(level);
  _news.reset();
  Tell();
}

bool DailyBundles::AddStar(const DailyLevelBundleData& level) {
  auto* bundle = FindCurrent();
  if (!bundle || bundle->BundleID != level.LevelBundleID) return false;
  auto& day = bundle->DayProgress[level.Position];
  if (day.StarCount > level.LaunchIndex) return false;
  day.StarCount = level.LaunchIndex + 1;
  if (day.StarCount == kLevelsInDay) {
    day.State = DayState::Complete;
    if (level.Position < kDaysInBundle) {
      auto& next = bundle->DayProgress[level.Position + 1];
      next.State = DayState::Cooldown;
      next.StartDate = GetTomorrow();
    }
  }
  _news = DailyLevelNews{*bundle, level.Position, GrantGifts(*bundle, level)};
  if (bundle->IsComplete()) Start(ChooseNext(), GetTomorrow(), DayState::Cooldown);
  _saving.RequestSave();
  return true;
}

std::shared_ptr<currencies::NewGifts> DailyBundles::GrantGifts(const DailyBundleProgress& bundle,
                                                               const DailyLevelBundleData& level) {
  const auto steps = _tables.GetSteps(bundle.BundleID);
  const auto step = std::ranges::find(steps, bundle.GetTotalStarCount(), &GiftStep::points);
  if (step == steps.end() || step->rewards.empty()) return nullptr;
  _receiver.Receive(step->rewards);
  _tracker.TrackDailyLevelClaimReward(bundle.BundleID, GetLevelNumber(level), step->rewards, int(step - steps.begin()),
                                      step + 1 == steps.end());
  return std::make_shared<currencies::NewGifts>(step->rewards, _flights);
}

// ---- days

DateTime DailyBundles::GetTomorrow() const {
  if (_settings.DailyLevelsWithoutCooldown) return _clock.GetServerTime().AddSeconds(15);
  return GetToday(_clock).AddDays(1);
}

void DailyBundles::OnNewDay() {
  if (FindCurrent()) OpenNextDay();
}

void DailyBundles::OpenNextDay() {
  for (auto& [number, day] : FindCurrent()->DayProgress) {
    if (day.State == DayState::Complete) continue;
    const bool isToCome =
        _clock.GetServerTime() < day.StartDate && !core::IsFromWrongClock(day.StartDate, GetTomorrow());
    if (day.State == DayState::Active || isToCome) return;
    day.State = DayState::Active;
    _saving.RequestSave();
    return Tell();
  }
}

// ---- bundles

void DailyBundles::Select() {
  if (!FindCurrent())
    if (std::string first = ChooseNext(); !first.empty()) Start(std::move(first), GetToday(_clock), DayState::Active);
  Tell();
}

/// The next one whose season is open. Once all were played, they come again; those that are new go first.
std::string DailyBundles::ChooseNext() {
  const auto& bundles = _tables.GetBundles();
  auto& model = _data.GetData();
  if (bundles.empty()) return {};
  const auto isOpen = [&](const DailyLevelConfigData* bundle) {
    return _seasons.GetData().IsSeasonWithIDUnlocked(bundle->DependedSeasonID);
  };
  const auto* current = FindCurrent();
  if (!current) return bundles.front()->LevelBundleID;
  const auto place = std::ranges::find(bundles, current->BundleID, &DailyLevelConfigData::LevelBundleID);
  const auto next = place + 1;
  if (next == bundles.end()) {
    model.IsLoop = true;
    return bundles.front()->LevelBundleID;
  }
  if (model.IsLoop)
    for (auto* bundle : bundles)
      if (isOpen(bundle) && std::ranges::find(model.BundleProgress, bundle->LevelBundleID,
                                              &DailyBundleProgress::BundleID) == model.BundleProgress.end())
        return bundle->LevelBundleID;
  return isOpen(*next) ? (*next)->LevelBundleID : current->BundleID;
}

void DailyBundles::Start(std::string bundleId, DateTime date, DayState state) {
  auto& bundles = _data.GetData().BundleProgress;
  for (auto& bundle : bundles) bundle.IsActive = false;
  DailyBundleProgress& started = bundles.emplace_back();
  started.BundleID = std::move(bundleId);
  started.IsActive = true;
  for (int day = 1; day <= kDaysInBundle; ++day) started.DayProgress[day].DayNumber = day;
  started.DayProgress[1].State = state;
  started.DayProgress[1].StartDate = date;
  _saving.RequestSave();
}

}  // namespace game::daily
