#include "game/tutorials/unlocking/feature_unlock_tutorial.hpp"

#include "engine/async/waits.hpp"
#include "engine/log/logger.hpp"
#include "engine/ui/button.hpp"
#include "game/core/api/lobby_payload.hpp"
#include "game/ui/api/window.hpp"

namespace game::tutorials {

constexpr int kNone = -1;

const FeatureUnlockTutorial::Button* FeatureUnlockTutorial::FindButton(FeatureType feature) {
  using enum FeatureType;
  static constexpr std::array kButtons{
      Button{DailyLevels, "toggles", "Daily", "daily_levels_unlock_notification_key"},
      Button{Journey, "footer", "Journey", "journey_unlock_notification_key"},
      Button{Task, "HomeScreen", "TasksOpenButtonView", "task_notification_key"},
      Button{Events, "footer", "Events", "events_unlock_notification_key"},
      Button{Collection, "footer", "Collections", "collection_unlock_notification_key"},
  };
  const auto button = std::ranges::find(kButtons, feature, &Button::feature);
  return button == kButtons.end() ? nullptr : &*button;
}

void FeatureUnlockTutorial::OnReceive(const FeatureUnlockEvent& event) {
  if (_config.GetModel().IsForceTutorialEnabled && FindButton(event.Type))
    _preferences.SetText(kKey, std::to_string(int(event.Type)));
}

std::optional<FeatureType> FeatureUnlockTutorial::CheckAvailabilityAndClearOnDisabled() {
  const auto feature = FeatureType(_preferences.GetRecord<int>(kKey, kNone));
  if (!FindButton(feature)) return std::nullopt;
  if (_config.GetModel().IsForceTutorialEnabled && CanBeShown(feature)) return feature;
  _preferences.SetText(kKey, std::to_string(kNone));
  return std::nullopt;
}

bool FeatureUnlockTutorial::CanBeShown(FeatureType feature) const {
  // It waits on the device, and the progress may be another one by now.
  if (!_features.IsUnlocked(feature)) return false;
  if (feature == FeatureType::Task) return _clock.IsSynced().Get();
  return feature != FeatureType::Events || _events.CanLaunch();
}

Task<> FeatureUnlockTutorial::TryShowTutorialFeatureUnlock(std::shared_ptr<const core::LobbySceneStatePayload> payload,
                                                           Token) {
  if (!dynamic_cast<const core::ClassicScreenPayload*>(payload.get())) co_return;
  const auto feature = CheckAvailabilityAndClearOnDisabled();
  if (!feature) co_return;
  if (!_quiet.IsFree()) co_await Until([this] { return _quiet.IsFree(); });
  co_await ShowOnce(*FindButton(*feature));
}

void FeatureUnlockTutorial::Accompany(const ui::BaseWindow& window) {
  // It says all that there is to say, and stays light.
  static constexpr Button kInvitation{FeatureType::Events, "UIWindowEventLaunch", "play", ""};
  if (window.GetObject().GetName() == kInvitation.parent &&
      CheckAvailabilityAndClearOnDisabled() == FeatureType::Events)
    scope.Start([this] { return ShowOnce(kInvitation); });
}

Task<> FeatureUnlockTutorial::ShowOnce(const Button& button) {
  _preferences.SetText(kKey, std::to_string(kNone));
  return Show(button);
}

Task<> FeatureUnlockTutorial::Show(const Button& button) {
  auto* parent = _world.FindByName(button.parent);
  const Ref<Object> place = parent ? parent->FindByName(button.name) : nullptr;
  auto* stage = _world.Find<ITutorialStage>();
  const auto canBePressed = [this, place, feature = button.feature] {
    return place && place->IsActiveInTree() && _features.IsUnlocked(feature) && _world.FindByName("SeasonList");
  };
  // Whoever has gone there meanwhile needs no lesson.
  if (!stage || !canBePressed()) {
    Log(LogLevel::Debug, fmt::format("Skip tutorial: {} can't be seen", button.name));
    co_return;
  }
  const ui::NotificationPause quiet(_notices);
  const auto shown = stage->Teach({.Text = std::string(button.text), .Target = place, .IsDark = !button.text.empty()});
  co_await FirstOf(Next(place->Find<engine::Button>()->Clicked()), While(canBePressed));
}

}  // namespace game::tutorials
