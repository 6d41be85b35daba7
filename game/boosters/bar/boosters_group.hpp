#pragma once
#include "game/boosters/bar/booster_button.hpp"
#include "game/ui/api/common_windows.hpp"
#include "game/ui/api/window_service.hpp"

namespace game::boosters {

/// The bar with all boosters of a level: in a close-up it shows the wands, else the others. One that takes its time
/// works alone, and waits while a window, the waiting screen or a close-up is open.
class BoostersGroup final : public Extends<Component, IBoostersProcessor, level::ILevelPart, level::ILevelStartListener,
                                           level::ILevelCompleteListener, level::IPanelInsideInternalLocationListener> {
 public:
  void Inject(const ui::IWindowsService& windows, const ui::IWaitingScreenService& waitingScreen) {
    _windows = &windows, _waitingScreen = &waitingScreen;
  }
  void OnCreated() override;
  void OnUpdate() override;

  void SetLevelMediator(level::ILevelMediator& mediator) override { _level = &mediator; }
  void OnLevelStarted() override;
  void OnLevelComplete() override;
  void OnPanelInsideInternalLocationOpened() override { _isPanelOpened = true; }
  void OnPanelInsideInternalLocationClosed() override { _isPanelOpened = false; }

  bool CompassIsActiveAndNoInnerLocationOpened() const override;
  Object* FindButtonOf(BoosterType booster) const override;
  /// The one that takes its time, and works now; null while there is none.
  BoosterButton* FindActivated() const;
  /// It waits.
  bool IsPaused() const;
  const std::vector<Ref<BoosterButton>>& GetButtons() const { return _buttons; }

 private:
  void Refresh();

  /// The last one folds out.
  Ref<Object> _field, _wands, _extra;
  BOOST_DESCRIBE_CLASS(BoostersGroup, (), (), (), (_field, _wands, _extra))

  const ui::IWindowsService* _windows = nullptr;
  const ui::IWaitingScreenService* _waitingScreen = nullptr;
  level::ILevelMediator* _level = nullptr;
  std::vector<Ref<BoosterButton>> _buttons;
  bool _isPanelOpened = false;
};

}  // namespace game::boosters
