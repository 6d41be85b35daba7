#include "game/offers/stages/stage_offers.hpp"

namespace game::offers {

void StageOffers::Initialize() {
  MessageReceiver::Initialize();
  _subscriptions.Add(
      _purchases.ProductBought().Subscribe([this](const data::GameProduct& product) { OnBought(product); }));
}

std::vector<Stage> StageOffers::GetStages() const {
  const auto& saved = _saved.GetData();
  return offers::GetStages(GetStageRows(_rows, saved.offerIDs), saved.progress.Get(), saved.lastClaimedStageId);
}

DateTime StageOffers::GetEnd() const {
  const auto& saved = _saved.GetData();
  return DateTime::FromUnixSeconds(saved.dateTimeStarted + saved.duration, DateTimeKind::Local);
}

void StageOffers::Save() {
  _saving.RequestSave();
  _isRunning = !_saved.GetData().offerIDs.empty();
  _changed.Emit();
}

// ---- beginning and end

void StageOffers::OnReceive(const core::MessageLocal1SecTick&) {
  if (!_hasProgress) return;
  _isRunning = !_saved.GetData().offerIDs.empty();
  if (!_isRunning) {
    const auto waiting = _cache.GetWaiting(_sheet, {OfferType::Finite, OfferType::Chain});
    return waiting.empty() ? void() : Begin(*waiting.front());
  }
  const auto stages = GetStages();
  const DateTime now = _clock.GetLocalTime();
  if (auto& saved = _saved.GetData(); core::IsFromWrongClock(GetEnd(), now.AddSeconds(double(saved.duration)))) {
    saved.dateTimeStarted = now.ToUnixSeconds();
    Save();
  }
  if (now >= GetEnd() || stages.empty() || stages.back().State == StageState::Claimed) End();
}

void StageOffers::Begin(const Offer& offer) {
  auto& saved = _saved.GetData();
  saved.progress.Set(0);
  saved.dateTimeStarted = _clock.GetLocalTime().ToUnixSeconds();
  saved.lastClaimedStageId.clear();
  saved.offerIDs = offer.OfferIds;
  saved.duration = offer.DurationSeconds;
  saved.progressiveOfferType =
      offer.Type == OfferType::Chain ? ProgressiveOfferType::Chain : ProgressiveOfferType::Finite;
  saved.currentStep = 0;
  saved.triggerId = offer.Id;
  _cache.Show(offer);
  _cache.StopWaiting(offer);
  _tracker.TrackOfferStarted(offer.Id, 1);
  Save();
}

void StageOffers::End() {
  auto& saved = _saved.GetData();
  saved.offerIDs.clear();
  saved.lastClaimedStageId.clear();
  saved.progress.Set(0);
  saved.currentStep = 0;
  saved.dateTimeStarted = 0;
  for (auto type : {OfferType::Finite, OfferType::Chain})
    if (const auto left = _cache.End(type)) _tracker.TrackOfferAbandoned(*left);
  Save();
}

// ---- on the way

void StageOffers::OnReceive(const level::MessageItemFound&) { ChangeProgress(1); }

void StageOffers::ChangeProgress(int by) {
  auto& saved = _saved.GetData();
  if (saved.offerIDs.empty()) return;
  saved.progress.Set(std::max(saved.progress.Get() + by, 0));
  Save();
}

void StageOffers::OnBought(const data::GameProduct& product) {
  for (auto& stage : GetStages())
    if (stage.State == StageState::ReadyToClaim && stage.Row->ProductId == product.Id) return Claim(stage.Row->ID);
}

void StageOffers::Claim(const std::string& stageId) {
  const auto stages = GetStages();
  const auto ready = std::ranges::find(stages, StageState::ReadyToClaim, &Stage::State);
  if (ready == stages.end() || ready->Row->ID != stageId) return;
  auto& saved = _saved.GetData();
  saved.lastClaimedStageId = stageId;
  ++saved.currentStep;
  _tracker.TrackOfferStep(saved.triggerId, saved.currentStep);
  if (std::next(ready) != stages.end() || !IsChain()) return Save();
  // The last list begins anew.
  const auto& list = ready->Row->ProgressiveOfferID;
  const auto first = std::ranges::find_if(stages, [&](auto& one) { return one.Row->ProgressiveOfferID == list; });
  saved.lastClaimedStageId = first == stages.begin() ? "" : std::prev(first)->Row->ID;
  Save();
}

}  // namespace game::offers
