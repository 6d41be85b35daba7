#include "engine/async/timers.hpp"
#include "engine/files/preferences.hpp"
#include "engine/input/touch_lock.hpp"
#include "engine/motion/tweens.hpp"
#include "engine/render/camera.hpp"
#include "engine/render/canvas.hpp"
#include "engine/render/screen.hpp"
#include "engine/render/wrappers.hpp"
#include "engine/scene/component_type.hpp"
#include "engine/scene/reference_fields.hpp"
#include "engine/scene/world.hpp"
#include "engine/ui/button.hpp"
#include "game/journey/api/guide.hpp"
#include "game/journey/api/journey.hpp"
#include "game/journey/api/people.hpp"
#include "game/journey/pass/journey_pass.hpp"
#include "game/journey/pass/pass_windows.hpp"
#include "game/journey/tab/gate_picture.hpp"
#include "game/journey/wardrobe/wardrobe_tutorial.hpp"
#include "game/tutorials/api/stage.hpp"
#include "game/ui/api/countdown.hpp"
#include "game/ui/api/quiet_moment.hpp"
#include "game/ui/api/tooltip.hpp"
#include "game/ui/api/window_service.hpp"

namespace game::journey {
namespace {

constexpr std::string_view kFirstOpen = "journey_pass_first_open";
constexpr float kTooltipSeconds = 3;
/// Between the buttons at both edges; and how tall people are.
constexpr float kWordsWidth = 620, kPersonHeight = 2;

bool HasWardrobePiece(const currencies::RewardStage& stage) {
  const auto isPiece = [](auto& reward) {
    return dynamic_cast<const data::RewardWardrobeItem*>(reward.get()) ||
           dynamic_cast<const data::RewardWardrobeCostume*>(reward.get());
  };
  return std::ranges::any_of(stage.Silver, isPiece) || std::ranges::any_of(stage.Platinum, isPiece);
}

/// The pass on the map: it counts what is found, and shows what waits there. It is there while a list runs or rests.
class PassButton final : public Component {
 public:
  void Inject(JourneyPass& pass, ui::IWindowsService& windows, ui::IUITooltip& tooltip, TouchLock& touches,
              Preferences& preferences, Screen& screen, const ui::IQuietMoment& quiet, WardrobeTutorial& wardrobe,
              const INextRegionProvider& regions) {
    _pass = &pass, _windows = &windows, _tooltip = &tooltip, _touches = &touches;
    _preferences = &preferences, _screen = &screen, _quiet = &quiet, _wardrobe = &wardrobe, _regions = &regions;
  }

  void OnStarted() override {
    _button->GetObject().SetActive(false);
    scope.Add(_button->Clicked().Subscribe([this] { Press(); }));
    if (auto* finds = GetWorld().Find<IItemsFoundObserver>())
      scope.Add(finds->AnyItemFound().Subscribe([this](const ItemDataFacade& thing) {
        if (thing.IsGarbage) return;
        _pass->CountFind();
        Show();
      }));
    scope.Add(Every(0.5, 0.5, [this] { Look(); }));
  }
  void OnDestroyed() override { _pass->CountUnseen(); }

 private:
  /// What has changed by itself, or was bought. While something else is shown, it waits.
  void Look() {
    if (_touches->IsLocked()) return;
    Show();
    if (_windows->AllClosedAndNotOpening() || _windows->IsTopmost<UIWindowJourneyPassRewards>())
      Reveal(_pass->TakeUnseen());
    if (!_quiet->IsQuiet()) return;
    if (_state == PassButtonState::ReceiveReward)
      Teach();
    else if (_button->GetObject().IsActive())
      Introduce();
  }

  void Show() {
    const PassMoment& moment = _pass->Update();
    Object& button = _button->GetObject();
    if (moment.Button != PassButtonState::ReceiveReward) _lesson.clear();  // nothing waits there any more
    if (!moment.List) return button.SetActive(false);
    if (!button.IsActive()) Appear();
    if (std::exchange(_end, moment.End) != moment.End) _time->CountTo({.Time = moment.End, .IsServerTimeBased = true});
    _state = moment.Button;
    const bool isResting = _state == PassButtonState::Cooldown, hasReward = _state == PassButtonState::ReceiveReward;
    _icon->SetSprite(hasReward ? _rewardSprite : _sprite);
    _icon->SetAlpha(isResting ? 0.5f : 1);
    _alert->SetActive(hasReward);
    _timer->SetActive(isResting);
  }

  void Appear() {
    Object& button = _button->GetObject();
    button.SetActive(true);
    PopUp(button);
  }
  /// The first time that the player sees it, once nobody stands where the words appear.
  void Introduce() {
    if (_preferences->Has(kFirstOpen) || IsSomebodyBeside()) return;
    _preferences->SetText(kFirstOpen, "1");
    Explain("journey_pass_first_open_text");
  }
  bool IsSomebodyBeside() const {
    const float unit = _screen->GetSize().y / Screen::kCanvasReference.y;
    const Vec2 edge = _screen->GetPoint(_button->GetObject(), {1, 0.5f}), size = Vec2{kWordsWidth, 200} * unit;
    const Rect words{edge - Vec2{0, size.y}, edge + size};
    const auto* camera = _screen->GetMainCamera();
    return std::ranges::any_of(GetWorld().FindAll<IQuestGiver>(), [&](const IQuestGiver* person) {
      const Vec2 feet = camera->WorldToScreen(person->GetPosition()),
                 head = camera->WorldToScreen(person->GetPosition() + Vec2{0, kPersonHeight});
      return feet.x > words.min.x && feet.x < words.max.x && head.y > words.min.y && feet.y < words.max.y;
    });
  }
  void Explain(std::string_view key) {
    ui::TooltipModel model = ui::TooltipAbove(_button->GetObject(), {std::string(key)});
    model.Canvas = {};  // it comes by itself, and stays below windows
    model.Content.Width = kWordsWidth;
    model.PivotType = ui::PivotType::CenterLeft;
    const auto corners = _button->GetTransform().GetWorldCorners();
    model.Position = (corners[2] + corners[3]) * 0.5f;
    scope.Start([this, model] { return _tooltip->ShowForSeconds(model, kTooltipSeconds); });
  }

  void Press() {
    const PassMoment& moment = _pass->Update();
    if (!moment.List) return;
    const std::string id = moment.List->ID;
    if (moment.Button == PassButtonState::Cooldown) return Explain("journey_pass_cooldown_text");
    if (moment.Button == PassButtonState::OpenWindow) return OpenPass(id);
    Reveal(_pass->Claim(), [this, id] { OpenPass(id); });
    Show();
  }
  void OpenPass(const std::string& id) {
    auto shown = _pass->Show(id);
    shown.Podium = GetPodium(_regions->GetLastOpenedRegionID());
    _windows->OpenInHigherLayer<UIWindowJourneyPassRewards>(shown);
  }

  void Reveal(currencies::RevealedStages paid, std::function<void()> next = {}) {
    if (paid.Stages.empty()) return;
    paid.Podium = GetPodium(_regions->GetLastOpenedRegionID());
    if (_wardrobe->CanRun() && std::ranges::any_of(paid.Stages, HasWardrobePiece)) next = [this] { _wardrobe->Run(); };
    scope.Start([this, paid = std::move(paid), next = std::move(next)]() -> Task<> {
      if (co_await _windows->Show<UIWindowJourneyPassStageReward>(paid) && next) next();
    });
    _lesson.clear();
    if (!_preferences->Has(kPassTutorialKey)) _preferences->SetText(kPassTutorialKey, "1");
  }

  /// The first reward: only the button is light, until it is pressed.
  void Teach() {
    auto* stage = GetWorld().Find<tutorials::ITutorialStage>();
    if (!stage || !_lesson.empty() || _preferences->Has(kPassTutorialKey)) return;
    Object& button = _button->GetObject();
    const Vec2 below = _screen->GetPoint(button, {0.5f, -2.2f});
    _lesson.push_back(stage->Darken({button}));
    _lesson.push_back(stage->Say("tut_journey_6", _screen->GetMainCamera()->ScreenToWorld(below)));
    _lesson.push_back(stage->PointAt(button));
  }

  Ref<Button> _button;
  Ref<Image> _icon;
  Ref<Object> _alert, _timer;
  Ref<ui::Countdown> _time;
  Sprite _sprite, _rewardSprite;
  BOOST_DESCRIBE_CLASS(PassButton, (), (), (), (_button, _icon, _alert, _timer, _time, _sprite, _rewardSprite))

  JourneyPass* _pass = nullptr;
  ui::IWindowsService* _windows = nullptr;
  ui::IUITooltip* _tooltip = nullptr;
  TouchLock* _touches = nullptr;
  Preferences* _preferences = nullptr;
  Screen* _screen = nullptr;
  const ui::IQuietMoment* _quiet = nullptr;
  WardrobeTutorial* _wardrobe = nullptr;
  const INextRegionProvider* _regions = nullptr;

  PassButtonState _state = PassButtonState::OpenWindow;
  DateTime _end;
  std::vector<tutorials::ITutorialStage::Shown> _lesson;
};
COMPONENT(PassButton);

}  // namespace
}  // namespace game::journey
