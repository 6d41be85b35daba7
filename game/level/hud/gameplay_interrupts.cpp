#include "engine/scene/component_type.hpp"
#include "engine/scene/object.hpp"
#include "game/level/api/level_mediator.hpp"
#include "game/level/hud/appearance_fade.hpp"
#include "game/tutorials/api/tutorials.hpp"

namespace game::level {
namespace {

/// Its object is only there while nothing is in the way of play.
class ActivateDisableOnGameplayEvents final
    : public Extends<Component, ILevelStartListener, IInternalLocationOpenedListener, IInternalLocationClosedListener> {
 public:
  using Needs = Types<AppearanceFade>;
  void Inject(tutorials::ITutorialEvents& tutorials) { _tutorials = &tutorials; }
  void OnCreated() override {
    if (_staysForTutorials) return;
    scope.Add(_tutorials->OnTutorialStart().Subscribe([this] { Refresh(); }));
    scope.Add(_tutorials->OnTutorialFinish().Subscribe([this] { Refresh(); }));
  }

  void OnLevelStarted() override { SetLocationActive(false); }
  void OnInternalLocationOpened(IInternalLocation&) override { SetLocationActive(true); }
  void OnInternalLocationClosed(IInternalLocation&) override { SetLocationActive(false); }

 private:
  void SetLocationActive(bool isActive) {
    _isInternalLocationActive = isActive;
    Refresh();
  }
  void Refresh() {
    const bool isTaught = !_staysForTutorials && _tutorials->IsTutorialActive();
    auto& appearance = GetObject().Need<AppearanceFade>();
    isTaught || _isInternalLocationActive ? appearance.AnimateHide() : appearance.AnimateShow();
  }

  /// It only steps aside for close-ups.
  bool _staysForTutorials = false;
  BOOST_DESCRIBE_CLASS(ActivateDisableOnGameplayEvents, (), (), (), (_staysForTutorials))

  tutorials::ITutorialEvents* _tutorials = nullptr;
  bool _isInternalLocationActive = false;
};
COMPONENT(ActivateDisableOnGameplayEvents);

}  // namespace
}  // namespace game::level
