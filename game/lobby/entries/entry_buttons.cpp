#include "engine/async/raised.hpp"
#include "engine/async/waits.hpp"
#include "engine/container/container.hpp"
#include "engine/motion/animator.hpp"
#include "engine/motion/tweens.hpp"
#include "engine/scene/component_type.hpp"
#include "engine/scene/reference_fields.hpp"
#include "engine/scene/world.hpp"
#include "engine/ui/button.hpp"
#include "game/core/api/game_scene_objects.hpp"
#include "game/level/api/hud.hpp"
#include "game/level/api/level_mediator.hpp"
#include "game/lobby/api/feature_entry.hpp"
#include "game/lobby/installers.hpp"
#include "game/player_data/api/user_data.hpp"
#include "game/ui/api/action_button.hpp"

namespace game::lobby {
namespace {

constexpr float kFoldSeconds = 0.25f, kFoldDistance = 210;
/// How long one is seen before it makes room for what lies behind it.
constexpr double kShownSeconds = 4;
/// Of the first folding button above the middle of the screen's edge, and between them.
constexpr float kTop = 160, kDistance = 250;

FeatureEntry& FindEntry(const All<FeatureEntry>& entries, tutorials::FeatureType feature) {
  for (auto* entry : entries)
    if (entry->GetFeature() == feature) return *entry;
  throw std::logic_error(fmt::format("{} has no entry", EnumName(feature)));
}

/// Opens the window of an entry. Its mark says that something waits there.
class FeatureEntryButton final : public ui::ActionButtonContinuous {
 public:
  void Inject(All<FeatureEntry> entries) { _entry = &FindEntry(entries, _feature); }
  void OnEnabled() override {
    activeScope.Add(_entry->IsMarked().Bind([this](bool isMarked) {
      _mark->SetActive(isMarked);
      if (!_beckoning) return;
      _beckoning->Play();
      if (!isMarked) _beckoning->Stop();
    }));
  }

 private:
  Task<> ExecuteAsync(Token) override {
    if (_isBusy) co_return;
    const Raised busy(_isBusy);
    co_await _entry->Open();
  }

  tutorials::FeatureType _feature = tutorials::FeatureType::DailyEpisodeReward;
  Ref<Object> _mark;
  /// Played while something waits.
  Ref<ClipPlayer> _beckoning;
  BOOST_DESCRIBE_CLASS(FeatureEntryButton, (), (), (), (_feature, _mark, _beckoning))

  FeatureEntry* _entry = nullptr;
  bool _isBusy = false;
};
COMPONENT(FeatureEntryButton);

/// Holds a button at the right edge of a level. It folds away after a while, or when the player pushes it aside; then
/// it begins so in the next level too.
class FoldingButton final
    : public Extends<Component, level::ILevelStartListener, level::IInternalLocationOpenedListener,
                     level::IInternalLocationClosedListener> {
 public:
  void Inject(player_data::ISaveTriggerProvider& saving, tutorials::ITutorialEvents& tutorials) {
    _saving = &saving;
    _tutorials = &tutorials;
  }

  void Setup(ILevelButton& button) {
    GetWorld().templates.Instantiate(std::string(button.GetTemplate()), *_place);
    Fold(!button.IsUnfolded() && !button.IsMarked().Get(), 0);
    if (!_isFolded) _foldsLater = FoldLater();
    scope.Add(_handle->Clicked().Subscribe([this, &button] {
      button.IsUnfolded() = _isFolded;
      _saving->RequestSave();
      Fold(!_isFolded, kFoldSeconds);
      _foldsLater = _isFolded ? Task<>() : FoldLater();
    }));
    scope.Add(_tutorials->OnTutorialStart().Subscribe([this] { ShowOrHide(); }));
    scope.Add(_tutorials->OnTutorialFinish().Subscribe([this] { ShowOrHide(); }));
    ShowOrHide();
  }

  void OnLevelStarted() override { SetInside(false); }
  void OnInternalLocationOpened(level::IInternalLocation&) override { SetInside(true); }
  void OnInternalLocationClosed(level::IInternalLocation&) override { SetInside(false); }

 private:
  void SetInside(bool isInside) {
    _isInside = isInside;
    ShowOrHide();
  }
  void ShowOrHide() { GetObject().SetActive(!_isInside && !_tutorials->IsTutorialActive()); }

  Task<> FoldLater() {
    co_await Delay(kShownSeconds);
    Fold(true, kFoldSeconds);
  }
  void Fold(bool isFolded, float seconds) {
    _isFolded = isFolded;
    MoveX(*_panel, isFolded ? kFoldDistance : 0, seconds, Space::Anchored);
    Rotate(*_arrow, isFolded ? 180 : 0, seconds);
  }

  Ref<Object> _panel, _place, _arrow;
  Ref<Button> _handle;
  BOOST_DESCRIBE_CLASS(FoldingButton, (), (), (), (_panel, _place, _arrow, _handle))

  player_data::ISaveTriggerProvider* _saving = nullptr;
  tutorials::ITutorialEvents* _tutorials = nullptr;
  bool _isFolded = false, _isInside = false;
  Task<> _foldsLater;
};
COMPONENT(FoldingButton);

/// Puts them on the HUD.
class LevelEntries final : public Implements<core::IGameSceneAdditionalObjectsCreationService> {
 public:
  explicit LevelEntries(All<ILevelButton> buttons) : _buttons(std::move(buttons)) {}

  void TryCreate(level::IHudFacade& hud) override {
    Object& area = hud.GetSafeArea();
    float y = kTop;
    for (auto* button : _buttons) {
      const std::string name = fmt::format("Folding{}", button->GetTemplate());
      Object* place = area.FindChild(name);
      if (!button->IsActive() || !(button->IsMarked().Get() || button->IsAlwaysThere())) {
        if (place) place->Destroy();
      } else if (!place) {
        auto& folding = area.GetWorld().templates.Instantiate<FoldingButton>("FoldingButton", area);
        folding.GetObject().SetName(name);
        folding.GetTransform().SetAnchoredPosition({0, y});
        folding.Setup(*button);
      }
      y -= kDistance;
    }
  }

 private:
  All<ILevelButton> _buttons;
};

}  // namespace

void EntriesInstaller::Install(Container& container) {
  container.Bind<FeatureEntry::Services>().Self();
  container.Bind<LevelEntries>().Interfaces();
}

}  // namespace game::lobby
