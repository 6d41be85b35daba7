#include "game/lobby/seasons/season_list.hpp"

#include "engine/async/timers.hpp"
#include "engine/scene/component_type.hpp"
#include "engine/scene/world.hpp"
#include "game/core/api/lobby_payload.hpp"
#include "game/core/api/messages.hpp"
#include "game/core/api/placements.hpp"
#include "game/lobby/navigation/home_screen.hpp"
#include "game/lobby/navigation/lobby_model.hpp"

namespace game::lobby {

COMPONENT(SeasonList);

namespace {

/// From one card to the next.
constexpr float kStep = 930;
/// A finger that moves so far, as a share of a step, wants the next one.
constexpr float kFlick = 0.08f;
constexpr float kScrollSeconds = 0.35f;
/// Who leafs through the seasons doesn't wait for each picture.
constexpr float kPictureDelay = 0.12f;

}  // namespace

void SeasonList::OnCreated() {
  for (auto* season : _configs->GetSeasonConfigs(_mode)) {
    if (season->GetContentStatus() == data::ContentStatus::NotReady) continue;
    auto& view = GetWorld().templates.Instantiate<SeasonView>("SeasonView", _scroll->GetContent());
    view.Initialize(*season);
    scope.Add(view.PictureClicked().Subscribe([this, &view] { ScrollTo(view); }));
    _seasons.push_back(view);
  }
  scope.Add(_scroll->Changed().Subscribe([this](Vec2) { Follow(); }));
  if (_seasons.empty()) return;
  const auto first = std::ranges::find(_seasons, FindFirst(), &Ref<SeasonView>::Get);
  _middle = std::size_t(first - _seasons.begin()) % _seasons.size();
  Arrange();
}

void SeasonList::OnEnabled() {
  const auto* next = Find(_completion->GetSeasonToPlay());
  if (std::exchange(_wasLeft, false) && next) {
    _middle = std::size_t(std::ranges::find(_seasons, next, &Ref<SeasonView>::Get) - _seasons.begin());
    Arrange();
  }
  ShowPicture();
  if (next) activeScope.Add(_lobby->OpenedAgain().Subscribe([this, next] { ScrollTo(*next); }));
}

/// One that is about to close is seen before the one that it opens.
const SeasonView* SeasonList::FindFirst() const {
  const auto* payload = dynamic_cast<const core::ClassicScreenPayload*>(_lobby->GetPayload().get());
  const auto* closing = payload ? Find(payload->LockedNextEpisodesSeasonID) : nullptr;
  return closing ? closing : Find(_completion->GetSeasonToPlay());
}

void SeasonList::OnRectChanged() {
  if (!_seasons.empty()) Arrange();
}

/// The first and the last one can rest in the middle too.
void SeasonList::Arrange() {
  const float room = _room = GetTransform().GetSize().x;
  _scroll->GetContent().transform.SetWidth(room + kStep * float(_seasons.size() - 1));
  for (std::size_t i = 0; i < _seasons.size(); ++i)
    _seasons[i]->GetTransform().SetAnchoredPosition({room / 2 + kStep * float(i), 0});
  _scroll->JumpTo(_seasons[_middle]->GetObject());
  Follow();
}

void SeasonList::Follow() {
  if (GetTransform().GetSize().x != _room) return;  // it is arranged anew in this frame
  const float middle = _scroll->GetHorizontalPosition() * float(_seasons.size() - 1);
  for (std::size_t i = 0; i < _seasons.size(); ++i)
    _seasons[i]->SetFocus(std::max(0.f, 1 - std::abs(float(i) - middle)));
  const auto nearest = std::size_t(std::clamp(std::lround(middle), 0L, std::ssize(_seasons) - 1L));
  if (std::exchange(_middle, nearest) == nearest) return;
  _messages->Publish(core::MessagePlacement(core::placements::kSeasonLeafed));
  _pictureChange = After(kPictureDelay, [this] { ShowPicture(); });
}

void SeasonList::ShowPicture() {
  if (auto* home = GetObject().FindAbove<HomeScreen>())
    home->ShowPicture(_seasons.empty() ? *data::TryGetSeasonID(1) : _seasons[_middle]->GetSeason().GetID());
}

void SeasonList::OnDragEnd(PointerEvent&) {
  if (_seasons.empty()) return;
  const float middle = _scroll->GetHorizontalPosition() * float(_seasons.size() - 1), way = middle - float(_pressed);
  const long goal = std::abs(way) < kFlick ? long(_pressed) : std::lround(middle + (way > 0 ? 0.42f : -0.42f));
  ScrollTo(*_seasons[std::size_t(std::clamp(goal, 0L, std::ssize(_seasons) - 1L))]);
}

SeasonView* SeasonList::Find(std::string_view seasonId) const {
  for (auto& season : _seasons)
    if (season->GetSeason().GetID() == seasonId) return season.Get();
  return nullptr;
}

Tween SeasonList::ScrollTo(const SeasonView& season) {
  return _scroll->ScrollTo(season.GetObject(), kScrollSeconds).Ease(Ease::OutCubic);
}

}  // namespace game::lobby
