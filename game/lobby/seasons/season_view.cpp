#include "game/lobby/seasons/season_view.hpp"

#include "engine/async/waits.hpp"
#include "engine/motion/animator.hpp"
#include "engine/scene/component_type.hpp"
#include "engine/scene/world.hpp"
#include "game/core/api/messages.hpp"
#include "game/core/api/placements.hpp"

namespace game::lobby {

COMPONENT(SeasonView);

namespace {

bool IsOpen(SeasonState state) { return state == SeasonState::Unlock || state == SeasonState::UnlockForEnergy; }
bool IsLocked(SeasonState state) {
  return state == SeasonState::Lock || state == SeasonState::LockVariantA || state == SeasonState::TemporaryLock;
}

}  // namespace

void SeasonView::Inject(ISeasonPreviewState& states, assets::ISeasonLoader& loader, ISeasonPurchaseService& purchases,
                        ISeasonPreviewSpriteProvider& pictures, daily::IRewardsTimerService& days,
                        MessageBroker& messages) {
  _states = &states, _loader = &loader, _purchases = &purchases;
  _pictures = &pictures, _days = &days, _messages = &messages;
}

void SeasonView::Initialize(const data::ISeasonConfig& season) {
  _season = &season;
  GetObject().SetName(season.GetID());
  _title->SetLocalizationKey(season.GetLocalizationKey());
  _title->SetColor(Lerp(season.GetColor(), _title->GetColor(), 0.55f));
  _picture->SetSprite(_pictures->GetSprite({season.GetID(), Placement::Rect}));
  for (auto* badge : GetObject().FindAll<ISeasonBadge>(Search::All)) badge->SetSeason(season.GetID());
  Follow(false);

  scope.Add(_loader->OnSeasonLoadStatusChange().Subscribe([this](const assets::ContentChangeStatus& change) {
    if (change.ContentID == _season->GetID()) Follow(true);
  }));
  scope.Add(_purchases->SeasonPurchaseUnlock().Subscribe([this](const std::string& id) {
    if (id == _season->GetID()) Follow(true);
  }));
  scope.Add(_messages->Receive<MessageCompletedSeasonsNeedCheckUpdate>().Subscribe([this](auto&) { Follow(false); }));
  scope.Add(_days->Register(*this));
}

void SeasonView::SetFocus(float share) {
  GetTransform().SetLocalScale(0.86f + 0.14f * share);
  _cover->SetAlpha(std::clamp(1.6f - 2 * share, 0.f, 1.f));
  _cover->GetObject().SetActive(_cover->GetAlpha() > 0);
  _content->SetActive(_cover->GetAlpha() < 1);
  _heading->SetAlpha(std::clamp(3 * share - 1, 0.f, 1.f));
  _heading->GetObject().SetActive(_heading->GetAlpha() > 0);
}

// ---- states

void SeasonView::Pretend(SeasonState state) {
  _pretends = true;
  Enter(state, false);
}

Task<> SeasonView::Reveal() {
  _pretends = false;
  Follow(true);
  return Until([this] { return _changing.IsIdle(); });
}

void SeasonView::Follow(bool isAnimated) {
  if (!_pretends) Enter(_states->GetState(*_season), isAnimated);
}

void SeasonView::Enter(SeasonState state, bool isAnimated) {
  _changing.Cancel();
  if (isAnimated) return _changing.Start([this, state] { return Change(state); });
  if (_stateView) _stateView->DestroyNow();
  _state = state;
  _stateView = MakeView(state);
}

Task<> SeasonView::Change(SeasonState state) {
  const SeasonState before = std::exchange(_state, state).value_or(state);
  if (IsLocked(before) && !IsLocked(state)) _messages->Publish(core::MessagePlacement(core::placements::kSeasonOpened));
  if (IsOpen(before) && IsLocked(state)) _messages->Publish(core::MessagePlacement(core::placements::kSeasonClosed));
  if (_stateView) {
    co_await Play("Exit");
    _stateView->DestroyNow();
  }
  _stateView = MakeView(state);
  co_await Play("Enter");
}

Task<> SeasonView::Play(std::string_view animation) const {
  auto* animator = _stateView->Get<Animator>();
  if (!animator || !_stateView->IsActiveInTree()) co_return;
  animator->Play(animation);
  if (animator->GetState() == animation) co_await Delay(animator->GetPlayingClipLength());
}

Object& SeasonView::MakeView(SeasonState state) {
  _lock->SetActive(IsLocked(state));
  Object& view = GetWorld().templates.Instantiate(fmt::format("Season{}View", EnumName(state)), *_content);
  view.SetName("card");
  view.transform.StretchToParent();
  view.Find<ISeasonStateView>(Search::All)->Show(*_season);
  return view;
}

}  // namespace game::lobby
