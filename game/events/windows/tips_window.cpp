#include "engine/async/waits.hpp"
#include "engine/scene/component_type.hpp"
#include "engine/scene/reference_fields.hpp"
#include "game/events/windows/event_windows.hpp"
#include "game/tutorials/api/tutorials_steps_progress.hpp"
#include "game/ui/api/action_button.hpp"
#include "game/ui/api/window.hpp"
#include "game/ui/api/window_service.hpp"

namespace game::events {
namespace {

/// Explains one thing about events in three pictures.
class EventTipsWindow final : public ui::PayloadWindow<EventTips> {
 private:
  void OnOpening(const EventTips& topic) override {
    _gifts->SetActive(topic == EventTips::Gifts);
    _ranking->SetActive(topic == EventTips::Ranking);
    _boxes->SetActive(topic == EventTips::Boxes);
  }

  Ref<Object> _gifts, _ranking, _boxes;
  BOOST_DESCRIBE_CLASS(EventTipsWindow, (PayloadWindow<Payload>), (), (), (_gifts, _ranking, _boxes))
};
COMPONENT(EventTipsWindow);

/// Opens it. Gifts and ranking explain themselves once, when the player first sees them.
class EventTipsButton final : public ui::ActionButton {
 public:
  void Inject(ui::IWindowsService& windows, player_data::IUserDataProvider<tutorials::TutorialsStepsProgress>& steps,
              player_data::ISaveTriggerProvider& saving) {
    _windows = &windows, _steps = &steps, _saving = &saving;
  }
  void OnEnabled() override {
    if (bool* isShown = GetFlag(); isShown && !*isShown) activeScope.Start([this] { return ExplainOnce(); });
  }

 private:
  void Execute() override { Open(); }
  bool Open() const { return _windows->OpenInHigherLayer<UIWindowEventTips>(_topic); }

  Task<> ExplainOnce() {
    co_await Delay(kLookSeconds);
    if (!Open()) co_return;  // it comes the next time
    *GetFlag() = true;
    _saving->RequestSave();
  }
  bool* GetFlag() const {
    auto& steps = _steps->GetData().TutorialEventMode;
    return _topic == EventTips::Gifts     ? &steps.EventRewardsWindowShown
           : _topic == EventTips::Ranking ? &steps.EventRankingsWindowShown
                                          : nullptr;
  }

  static constexpr float kLookSeconds = 1.2f;

  EventTips _topic = EventTips::Gifts;
  BOOST_DESCRIBE_CLASS(EventTipsButton, (), (), (), (_topic))

  ui::IWindowsService* _windows = nullptr;
  player_data::IUserDataProvider<tutorials::TutorialsStepsProgress>* _steps = nullptr;
  player_data::ISaveTriggerProvider* _saving = nullptr;
};
COMPONENT(EventTipsButton);

}  // namespace
}  // namespace game::events
