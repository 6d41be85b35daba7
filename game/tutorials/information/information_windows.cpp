#include "game/tutorials/information/information_windows.hpp"

#include "engine/async/waits.hpp"
#include "engine/files/preferences.hpp"
#include "engine/motion/tweens.hpp"
#include "engine/scene/component_type.hpp"
#include "engine/scene/reference_fields.hpp"
#include "engine/ui/layout.hpp"
#include "game/data/api/seasons.hpp"
#include "game/level/api/level_mediator.hpp"
#include "game/player_data/api/user_data.hpp"
#include "game/tutorials/lessons/tutorial_puzzles_is_finished_provider.hpp"
#include "game/ui/api/action_button.hpp"
#include "game/ui/api/quiet_moment.hpp"
#include "game/ui/api/tooltip.hpp"
#include "game/ui/api/window.hpp"
#include "game/ui/api/window_service.hpp"

namespace game::tutorials {
namespace {

/// Explains something in pictures, which come one after another. Beginners read only of what they have met.
class InformationWindow final : public ui::Window {
 public:
  void Inject(player_data::IUserDataProvider<player_data::ClassicModeProgress>& progress,
              const ITutorialPuzzlesIsFinishedProvider& closeUps) {
    _progress = &progress, _knowledge = &closeUps;
  }

 private:
  void OnOpening() override {
    const bool knowsCloseUps = _knowledge->WasShown();
    if (_closeUps) _closeUps->SetActive(knowsCloseUps);
    if (_producers)
      _producers->SetActive(knowsCloseUps || HasBegun(_progress->GetData(), {level::GameModeType::Classic,
                                                                             data::TryGetSeasonID(1).value(), 2}));
    _close->SetActive(false);
    for (auto& tip : _tips->GetChildren()) tip->transform.SetLocalScale(0);
    Shrink();
  }
  /// To the tips that are there.
  void Shrink() {
    const float spacing = _tips->Need<VerticalGroup>().spacing;
    Vec2 size = GetTransform().GetSize();
    for (auto& tip : _tips->GetChildren())
      if (!tip->IsActive()) size.y -= tip->transform.GetSize().y + spacing;
    GetTransform().SetSize(size);
  }
  void OnOpenAnimFinished() override {
    scope.Start([this] { return ShowTips(); });
  }
  Task<> ShowTips() {
    constexpr float kSeconds = 0.4f;
    for (auto& tip : _tips->GetChildren())
      if (tip->IsActive()) co_await Scale(*tip, 1, kSeconds).Ease(Ease::OutBack);
    _close->SetActive(true);
  }

  Ref<Object> _tips, _producers, _closeUps, _close;
  BOOST_DESCRIBE_CLASS(InformationWindow, (Window), (), (), (_tips, _producers, _closeUps, _close))

  player_data::IUserDataProvider<player_data::ClassicModeProgress>* _progress = nullptr;
  const ITutorialPuzzlesIsFinishedProvider* _knowledge = nullptr;
};
COMPONENT(InformationWindow);

/// What has explained itself on this device.
struct ForceShowInformationTooltipModelContainer {
  bool IsDailyLevelsInfoWindowShown = false, IsTasksInfoWindowShown = false;
  BOOST_DESCRIBE_CLASS(ForceShowInformationTooltipModelContainer, (),
                       (IsDailyLevelsInfoWindowShown, IsTasksInfoWindowShown), (), ())
};

/// Opens such a window. Daily levels and tasks explain themselves once, when the player first sees them.
class InformationButton final : public Extends<ui::ActionButton, level::ILevelPart, level::ILevelStartListener> {
 public:
  void Inject(ui::IWindowsService& windows, ui::IQuietMoment& quiet, ui::IUITooltip& tooltip,
              Preferences& preferences) {
    _windows = &windows, _quiet = &quiet, _tooltip = &tooltip, _preferences = &preferences;
  }
  void OnEnabled() override {
    if (const auto flag = GetFlag(); flag && !(GetShown().*flag)) activeScope.Start([this] { return ExplainOnce(); });
  }
  void SetLevelMediator(level::ILevelMediator& mediator) override { _level = &mediator; }
  /// Events and daily levels have rules of their own.
  void OnLevelStarted() override { GetObject().SetActive(level::KeepsProgress(_level->GetGameModeType())); }

 private:
  using Record = ForceShowInformationTooltipModelContainer;

  void Execute() override { Open(); }
  bool Open() const {
    switch (_topic) {
      case InformationTooltipType::Classic:
        return _windows->OpenInHigherLayer<UIWindowClassicInfo>();
      case InformationTooltipType::Journey:
        return _windows->OpenInHigherLayer<UIWindowJourneyInfo>();
      case InformationTooltipType::DailyLevels:
        return _windows->OpenInHigherLayer<UIWindowDailyLevelInfo>();
      case InformationTooltipType::Tasks:
        return _windows->OpenInHigherLayer<UIWindowDailyWeeklyTaskInfo>();
    }
    return false;
  }

  Task<> ExplainOnce() {
    constexpr double kLookSeconds = 1.2;
    co_await Delay(kLookSeconds);
    // In a window nobody else comes.
    if (!GetObject().FindAbove<ui::BaseWindow>()) co_await Until([this] { return _quiet->IsFree(); });
    _tooltip->Hide();  // one thing at a time
    if (!Open()) co_return;
    Record shown = GetShown();
    shown.*GetFlag() = true;
    _preferences->SetRecord(kInformationTooltipKey, shown);
  }
  Record GetShown() const { return _preferences->GetRecord<Record>(kInformationTooltipKey); }
  bool Record::* GetFlag() const {
    return _topic == InformationTooltipType::DailyLevels ? &Record::IsDailyLevelsInfoWindowShown
           : _topic == InformationTooltipType::Tasks     ? &Record::IsTasksInfoWindowShown
                                                         : nullptr;
  }

  InformationTooltipType _topic = InformationTooltipType::Classic;
  BOOST_DESCRIBE_CLASS(InformationButton, (), (), (), (_topic))

  ui::IWindowsService* _windows = nullptr;
  ui::IQuietMoment* _quiet = nullptr;
  ui::IUITooltip* _tooltip = nullptr;
  Preferences* _preferences = nullptr;
  level::ILevelMediator* _level = nullptr;
};
COMPONENT(InformationButton);

}  // namespace
}  // namespace game::tutorials
