#include "game/boosters/unlocking/booster_unlock_window.hpp"

#include "engine/async/waits.hpp"
#include "engine/container/message_broker.hpp"
#include "engine/motion/tweens.hpp"
#include "engine/render/screen.hpp"
#include "engine/scene/component_type.hpp"
#include "engine/scene/world.hpp"
#include "engine/texts/localized_text.hpp"
#include "engine/ui/button.hpp"
#include "game/boosters/bar/boosters_group.hpp"
#include "game/boosters/bar/extra_boosters_panel.hpp"
#include "game/currencies/api/catalogue.hpp"
#include "game/currencies/api/valuables.hpp"
#include "game/ui/api/quiet_moment.hpp"
#include "game/ui/api/window.hpp"

namespace game::boosters {
namespace {

/// From the window to the booster's button, which may still be on its way.
Task<> Fly(Ref<Object> picture, Ref<Object> button, const Screen* screen) {
  co_await Sequence(*picture).Append(Scale(*picture, 1.3f, 0.15f)).Append(Scale(*picture, 1, 0.15f));
  const Vec2 from = picture->transform.GetPosition(), to = screen->GetPositionAt(*button, *picture);
  Scale(*picture, 0.45f, 1).Ease(Ease::InQuad);
  co_await Path(*picture, {from, (from + to) * 0.5f - Vec2{150, 0}, to}, 1).Ease(Ease::InOutSine);
  if (picture) picture->Destroy();
}

class BoosterUnlockWindow final : public ui::PayloadWindow<UIWindowBoosterUnlock::Payload> {
 public:
  void Inject(BoosterAccessProvider& access, const currencies::IRewardSpriteProvider& pictures, Screen& screen) {
    _access = &access, _pictures = &pictures, _screen = &screen;
  }

 private:
  void OnOpening(const Payload& payload) override {
    const auto* booster = currencies::FindInCatalogue(payload.BoosterType);
    _icon->SetSprite(_pictures->GetSprite(data::RewardBooster(payload.BoosterType)));
    _name->SetLocalizationKey(std::string(booster->name));
    _description->SetLocalizationKey(std::string(booster->explanation));
    _title->SetLocalizationKey(payload.EarlyUnlock ? "tut_booster_title_alt" : "tut_booster_title");
    _acceptText->SetLocalizationKey(payload.EarlyUnlock ? "tut_booster_btn" : "tut_booster_btn_alt");
    scope.Add(_accept->Clicked().Subscribe([this, booster = payload.BoosterType] { Accept(booster); }));
  }

  void Accept(BoosterType booster) {
    if (std::exchange(_isAccepted, true)) return;
    _access->OnUserAcceptBoosterUnlock(booster);
    if (auto* bar = GetWorld().Find<BoostersGroup>()) SendTo(*bar, booster);
    Close();
  }

  void SendTo(const BoostersGroup& bar, BoosterType booster) {
    auto* button = bar.FindButtonOf(booster);
    if (!button) return;
    if (auto* panel = button->FindAbove<ExtraBoostersPanel>()) panel->Reveal();
    Object& flight = GetWorld().templates.Instantiate("BoosterUnlockView", GetScene().GetRoot());
    Object& picture = *flight.FindChild("picture");
    picture.FindByName("icon")->Need<Image>().SetSprite(_icon->GetSprite());
    picture.transform.SetPosition(_screen->GetPositionAt(_icon->GetObject(), picture));
    flight.GetScene().scope.Start(
        [picture = Ref(picture), goal = Ref(*button), screen = _screen] { return Fly(picture, goal, screen); });
    flight.DestroyAfter(3);
  }

  Ref<Image> _icon;
  Ref<LocalizedText> _title, _name, _description, _acceptText;
  Ref<Button> _accept;
  BOOST_DESCRIBE_CLASS(BoosterUnlockWindow, (PayloadWindow<Payload>), (), (),
                       (_icon, _title, _name, _description, _acceptText, _accept))

  BoosterAccessProvider* _access = nullptr;
  const currencies::IRewardSpriteProvider* _pictures = nullptr;
  Screen* _screen = nullptr;
  bool _isAccepted = false;
};
COMPONENT(BoosterUnlockWindow);

/// Presents the next booster in the first quiet moment of a level. What the player didn't get to see comes again in the
/// next one.
class BoosterUnlockListener final
    : public Extends<Component, level::ILevelPart, level::ILevelStartListener, level::ILevelCompleteListener> {
 public:
  void Inject(const BoosterAccessProvider& access, const BoosterPurchaseListener& purchases,
              ui::IWindowsService& windows, ui::IQuietMoment& quiet, MessageBroker& messages) {
    _access = &access, _purchases = &purchases, _windows = &windows, _quiet = &quiet, _messages = &messages;
  }
  void OnCreated() override {
    scope.Add(_messages->Receive<tutorials::MessageTutorialInternalLocationStarted>().Subscribe([this](auto&) {
      if (_access->IsWandNew()) _presenting = Present(BoosterType::Magic, true);
    }));
  }
  void SetLevelMediator(level::ILevelMediator& mediator) override { _level = &mediator; }
  void OnLevelStarted() override {
    const auto booster = _access->FindNew(_level->GetEpisodeSettings());
    _presenting = booster ? Present(*booster) : Task<>();
  }
  void OnLevelComplete() override { _presenting = {}; }

 private:
  Task<> Present(BoosterType booster, bool isForCloseUp = false) {
    constexpr double kStartDelay = 1;
    co_await Delay(kStartDelay);
    // Where its button is seen: who has gone elsewhere meanwhile hears of it when they are back.
    const auto turn =
        co_await ui::WaitUntil(_quiet, [=, this] { return _level->IsInternalLocationOpened() == isForCloseUp; });
    co_await _windows->Show<UIWindowBoosterUnlock>({booster, _purchases->HasPurchased(booster)});
  }
  BOOST_DESCRIBE_CLASS(BoosterUnlockListener, (), (), (), ())

  const BoosterAccessProvider* _access = nullptr;
  const BoosterPurchaseListener* _purchases = nullptr;
  ui::IWindowsService* _windows = nullptr;
  ui::IQuietMoment* _quiet = nullptr;
  MessageBroker* _messages = nullptr;
  level::ILevelMediator* _level = nullptr;
  Task<> _presenting;
};
COMPONENT(BoosterUnlockListener);

}  // namespace
}  // namespace game::boosters
