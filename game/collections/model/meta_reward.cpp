/*
 * Runs the time limit of the collector's reward and tells when it ends. The first find sets the
 * start, and Tick compares it with the server clock, but only while watched, outside levels and
 * with a certain time. Readiness is set separately, when a change of the collections shows that
 * all are claimed.
 */
#include "game/collections/model/meta_reward.hpp"

namespace game::collections {

void CollectionsMetaReward::Initialize() {
  MessageReceiver::Initialize();
  scope.Add(_collections.AnyValueChanged().Subscribe([this] {
    if (GetSaved().IsReadyToClaim.Get() || !_collections.AllClaimed()) return;
    GetSaved().IsReadyToClaim.Set(true);
    _saves.RequestSave();
  }));
}

void CollectionsMetaReward::TryStart() {
  if (!GetSaved().StartedAt.IsSet()) Start();
}

void CollectionsMetaReward::Start() {
  // Max stands for a start whose time isn't known yet; Tick can replace it once the clock is
  // certain.
  GetSaved().StartedAt = _clock.IsCertain().Get() ? _clock.GetUtcTime() : DateTime::Max();
  _saves.RequestSave();
}

void CollectionsMetaReward::ForceStart() {
  Start();
  GetSaved().IsClaimed.Set(false);
  GetSaved().IsReadyToClaim.Set(false);
  _saves.RequestSave();
}

void CollectionsMetaReward::SetClaimed() {
  GetSaved().IsClaimed.Set(true);
  _saves.RequestSave();
  _ended.Emit(true);
}

DateTime CollectionsMetaReward::GetEnd(double timer) const {
  // A start that lies ahead counts as now, so with a timer of 3600 the full 3600 seconds are left.
  // A start 1000 seconds ago leaves 2600.
  return std::min(GetSaved().StartedAt, _clock.GetUtcTime()).AddSeconds(timer);
}

TimeSpan CollectionsMetaReward::GetLeftTime(double timer) const {
  if (!GetSaved().StartedAt.IsSet()) return {};
  return std::max(GetEnd(timer) - _clock.GetUtcTime(), TimeSpan());
}

void CollectionsMetaReward::OnReceive(const level::IMessageEpisodeProgression& message) {
  _isInLevel = dynamic_cast<const level::MessageEpisodeStarted*>(&message);
}

void CollectionsMetaReward::Tick() {
  if (!_isWatching || _isInLevel || !_clock.IsCertain().Get()) return;
  if (core::IsFromWrongClock(GetSaved().StartedAt, _clock.GetUtcTime())) Start();
  const DateTime started = GetSaved().StartedAt;
  // IsSet must be asked too, since GetLeftTime is also zero without a start.
  if (!started.IsSet() || started == _overdue || GetLeftTime() > TimeSpan()) return;
  // Leaves _overdue untouched, so the end is put off to a later tick and not lost.
  if (!_quiet.IsQuiet()) return;
  // Set before the signal, so each start is told as over only once, even if a listener leads back
  // here.
  _overdue = started;
  _ended.Emit(false);
}

}  // namespace game::collections
