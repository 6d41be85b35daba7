#include "game/boosters/bar/extra_boosters_panel.hpp"

#include "engine/async/timers.hpp"
#include "engine/motion/tweens.hpp"
#include "engine/scene/component_type.hpp"

namespace game::boosters {

COMPONENT(ExtraBoostersPanel);

void ExtraBoostersPanel::OnCreated() {
  _share = _isOut ? 1 : 0;
  _arrow->transform.SetLocalRotation(_isOut ? 180 : 0);
  scope.Add(_handle->Clicked().Subscribe([this] {
    _rest = {};
    FoldOut(!_isOut);
  }));
}

/// Its width changes with the boosters on it.
void ExtraBoostersPanel::OnUpdate() {
  GetTransform().SetAnchoredPosition(
      {(_share - 1) * _plate->transform.GetSize().x, GetTransform().GetAnchoredPosition().y});
}

void ExtraBoostersPanel::Reveal() {
  constexpr double kSeconds = 4;
  if (_isOut) return;
  FoldOut(true);
  _rest = After(kSeconds, [this] { FoldOut(false); });
}

void ExtraBoostersPanel::FoldOut(bool isOut) {
  constexpr float kSeconds = 0.25f;
  if (std::exchange(_isOut, isOut) == isOut) return;
  _slide.Kill();
  _slide = Counter(*this, _share, isOut ? 1.f : 0.f, kSeconds, [this](float share) { _share = share; });
  Rotate(*_arrow, isOut ? 180 : 0, kSeconds);
}

}  // namespace game::boosters
