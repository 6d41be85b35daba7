#include "engine/container/message_broker.hpp"
#include "engine/input/input.hpp"
#include "engine/motion/tweens.hpp"
#include "engine/render/screen.hpp"
#include "engine/scene/component_type.hpp"
#include "engine/scene/world.hpp"
#include "game/core/api/placements.hpp"
#include "game/lobby/navigation/lobby_model.hpp"
#include "game/lobby/navigation/navigation_button.hpp"
#include "game/ui/api/quiet_moment.hpp"

namespace game::lobby {
namespace {

constexpr float kSlideSeconds = 0.3f, kTopHeight = 200;

/// Lets the footer's tabs open their screens.
class UILobbyView final : public Component {
 public:
  void Inject(UILobbyModel& model, MessageBroker& messages, Input& input, ui::IQuietMoment& quiet) {
    _model = &model, _messages = &messages, _input = &input, _quiet = &quiet;
  }

  void OnCreated() override {
    _input->SetMultiTouch(false);
    const auto& tabs = _model->GetTabs();
    for (auto* tab : tabs) {
      auto& button = GetWorld().templates.Instantiate<UINavigationButtonView>("NavigationButton", *_buttons);
      const LobbyScreenType type = tab->GetType();
      button.GetObject().SetName(std::string(EnumName(type)));
      button.Initialize(*tab, EnumName(type), FindSprite(tab->GetIcon()), [this, type] { Press(type); });
      _tabs.push_back({tab, button, {}});
    }
    _footer->SetActive(_model->GetFooterHeight() > 0);
    scope.Add(_model->GetScreen().Bind([this](LobbyScreenType type) {
      if (type != LobbyScreenType::None) Show(type);
    }));
  }

 private:
  struct Tab {
    ILobbyTab* entry;
    Ref<UINavigationButtonView> button;
    Ref<Object> screen;
  };

  /// Who taps "Home" at home is led to the next level, whichever list they look at.
  void Press(LobbyScreenType type) {
    if (type == LobbyScreenType::Home && type == _model->GetScreen().Get()) _model->Open(HomeScreenType::Classic);
    _model->Open(type);
  }

  /// The new screen pushes the old one away, to the side where its button lies. Nobody explains anything on it before
  /// it has arrived.
  void Show(LobbyScreenType type) {
    _slide.Finish();
    auto undisturbed = _quiet->KeepAway();
    const auto tab = std::ranges::find(_tabs, type, [](const Tab& each) { return each.entry->GetType(); });
    if (!tab->screen) {
      tab->screen = GetWorld().templates.Instantiate(std::string(tab->entry->GetScreen()), *_screens);
      tab->screen->transform.StretchToParent();
    }
    tab->screen->SetActive(true);
    for (auto& each : _tabs) each.button->SetSelected(&each == &*tab);

    const auto before = std::exchange(_shown, tab - _tabs.begin());
    if (!before || *before == *_shown) return;
    _messages->Publish(core::MessagePlacement(core::placements::kLobbyTabOpened));
    Ref<Object> old = _tabs[*before].screen;
    const float way = _screens->transform.GetSize().x * (*_shown > *before ? 1 : -1);
    tab->screen->transform.SetAnchoredPosition({way, 0});
    _slide = Sequence(*this)
                 .Append(MoveX(*tab->screen, 0, kSlideSeconds, Space::Anchored).Ease(Ease::OutCubic))
                 .Join(MoveX(*old, -way, kSlideSeconds, Space::Anchored).Ease(Ease::OutCubic))
                 .OnComplete([this, old] {
                   old->SetActive(false);
                   _undisturbed = nullptr;
                 });
    _undisturbed = std::move(undisturbed);
  }

  Ref<Object> _screens, _footer, _buttons;
  BOOST_DESCRIBE_CLASS(UILobbyView, (), (), (), (_screens, _footer, _buttons))

  UILobbyModel* _model = nullptr;
  MessageBroker* _messages = nullptr;
  Input* _input = nullptr;
  ui::IQuietMoment* _quiet = nullptr;
  std::vector<Tab> _tabs;
  std::optional<std::ptrdiff_t> _shown;
  Tween _slide;
  std::shared_ptr<void> _undisturbed;  ///< while it slides
};
COMPONENT(UILobbyView);

/// Fits its object between the counters and the footer. Its parent fills the screen.
class LobbyRoom final : public Component {
 public:
  void Inject(Screen& screen, UILobbyModel& model) { _screen = &screen, _model = &model; }
  void OnEnabled() override {
    Fit();
    activeScope.Add(_screen->changed.Subscribe([this] { Fit(); }));
  }

 private:
  void Fit() {
    const Vec2 size = _screen->GetSize();
    const Rect area = _screen->GetSafeArea();
    GetTransform().MakeRect();
    GetTransform().SetAnchors({{area.min.x / size.x, area.min.y / size.y}, {area.max.x / size.x, area.max.y / size.y}});
    GetTransform().SetOffsets({0, _model->GetFooterHeight()}, {0, -kTopHeight});
  }

  BOOST_DESCRIBE_CLASS(LobbyRoom, (), (), (), ())

  Screen* _screen = nullptr;
  UILobbyModel* _model = nullptr;
};
COMPONENT(LobbyRoom);

}  // namespace
}  // namespace game::lobby
