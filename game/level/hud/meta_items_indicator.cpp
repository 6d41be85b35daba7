#include <map>

#include "engine/async/timers.hpp"
#include "engine/async/waits.hpp"
#include "engine/container/message_broker.hpp"
#include "engine/motion/tweens.hpp"
#include "engine/scene/component_type.hpp"
#include "engine/scene/reference_fields.hpp"
#include "engine/scene/world.hpp"
#include "engine/ui/button.hpp"
#include "game/level/api/messages.hpp"
#include "game/level/api/meta_items.hpp"
#include "game/tutorials/api/one_time_events.hpp"
#include "game/ui/api/quiet_moment.hpp"
#include "game/ui/api/tooltip.hpp"

namespace game::level {
namespace {

const char* GetName(MetaItemKind kind) { return kind == MetaItemKind::Collectible ? "collectible" : "ticket"; }

constexpr double kDoubleTapSeconds = 0.25, kFlySeconds = 1.2, kExplainSeconds = 2.5;
constexpr float kPopSeconds = 0.35f;

/// Says what it announces when it is tapped; two quick taps send it away.
class MetaItemIndicatorButtonView final : public Component {
 public:
  void Inject(ui::IUITooltip& tooltip) { _tooltip = &tooltip; }

  void Setup(MetaItemDescription item) {
    _item = std::move(item);
    _icon->SetSprite(_item.Icon);
    PopUp(*this, kPopSeconds);
    scope.Add(GetObject().Need<Button>().Clicked().Subscribe([this] {
      ++_taps;
      _answer = After(kDoubleTapSeconds, [this] { AnswerTaps(); });
    }));
  }

  bool Announces(const MetaItemDescription& item) const { return item.Description == _item.Description; }

  void Explain() {
    ui::TooltipModel model;
    model.Parent = GetObject();
    model.Position = GetTransform().ToWorld({GetTransform().GetSize().x / 2, 0});
    model.PivotType = ui::PivotType::CenterLeft;
    model.Header.Key = _item.Title;
    model.Header.IsLocalizedKey = !_item.Title.Args.empty();
    model.Content.Key = {_item.Description};
    scope.Start([this, model] { return _tooltip->ShowForSeconds(model, kExplainSeconds); });
  }

 private:
  /// To those that followed each other quickly. More than two mean nothing.
  void AnswerTaps() {
    const int taps = std::exchange(_taps, 0);
    if (taps == 1) Explain();
    if (taps == 2) GetObject().Destroy();
  }

  Ref<Image> _icon;
  BOOST_DESCRIBE_CLASS(MetaItemIndicatorButtonView, (), (), (), (_icon))

  ui::IUITooltip* _tooltip = nullptr;
  MetaItemDescription _item;
  int _taps = 0;
  Subscription _answer;
};
COMPONENT(MetaItemIndicatorButtonView);

/// Announces what lies in the level besides the things to find, one indicator below the other. Each kind explains
/// itself once in a player's life. After a while they go halfway behind the edge, so as not to cover things; a tap
/// brings them back. Its object is switched off while something else wants the player's attention.
class MetaItemsIndicators final : public Component {
 public:
  void Inject(MessageBroker& broker, ui::IQuietMoment& quiet, tutorials::IOneTimeEventsProvider& once) {
    _broker = &broker, _quiet = &quiet, _once = &once;
  }

  void OnCreated() override {
    _place = GetTransform().GetAnchoredPosition().x;
    scope.Add(_broker->Receive<MessageEpisodeStarted>().Subscribe([this](auto&) {
      GetObject().DestroyChildrenNow();
      _beginning = Announce();
    }));
    const auto check = [this](auto&) { scope.Start([this] { return RemoveWhatIsTaken(); }); };
    scope.Add(_broker->Receive<MessageValuableCollected>().Subscribe(check));
    scope.Add(_broker->Receive<MessageCollectionItemFound>().Subscribe(check));
  }

 private:
  /// Of each kind the first one that is still there.
  std::map<MetaItemKind, MetaItemDescription> FindItems() const {
    std::map<MetaItemKind, MetaItemDescription> found;
    for (auto* item : GetWorld().FindAll<IMetaItem>())
      if (auto described = item->Describe()) {
        auto [place, isNew] = found.try_emplace(described->Kind, *described);
        if (!isNew && described->Order < place->second.Order) place->second = *described;
      }
    return found;
  }

  Task<> Announce() {
    constexpr double kStartDelay = 1.5;  // a new helper comes first
    co_await Delay(kStartDelay);
    for (auto kind : {MetaItemKind::Collectible, MetaItemKind::Ticket}) {
      std::shared_ptr<void> turn;
      if (const auto items = FindItems(); items.contains(kind) && !IsKnown(items.at(kind)))
        turn = co_await ui::WaitUntil(_quiet, [this] { return GetObject().IsActiveInTree(); });
      if (const auto items = FindItems(); items.contains(kind)) co_await Announce(items.at(kind));
    }
  }

  Task<> Announce(MetaItemDescription item) {
    const Ref button =
        GetWorld().templates.Instantiate<MetaItemIndicatorButtonView>("MetaItemIndicatorButtonView", GetObject());
    button->GetObject().SetName(GetName(item.Kind));
    button->scope.Add(button->GetObject().Need<Button>().Clicked().Subscribe([this] { Reveal(); }));
    button->Setup(item);
    Reveal();
    co_await Delay(kPopSeconds);
    if (IsKnown(item) || !button) co_return;
    _once->Complete(item.Description);
    button->Explain();
    co_await Delay(kExplainSeconds);
  }
  bool IsKnown(const MetaItemDescription& item) const { return _once->IsCompleted(item.Description); }

  void Reveal() {
    constexpr float kHidden = 116, kSlideSeconds = 0.2f;
    constexpr double kSeconds = 6;
    MoveX(*this, _place, kSlideSeconds, Space::Anchored);
    _rest = After(kSeconds, [this] { MoveX(*this, _place - kHidden, kSlideSeconds, Space::Anchored); });
  }

  /// What was tapped flies to its counter first.
  Task<> RemoveWhatIsTaken() {
    co_await Delay(kFlySeconds);
    const auto left = FindItems();
    for (auto* button : GetObject().FindAll<MetaItemIndicatorButtonView>(Search::All))
      if (std::ranges::none_of(left, [&](auto& item) { return button->Announces(item.second); }))
        button->GetObject().Destroy();
  }

  MessageBroker* _broker = nullptr;
  ui::IQuietMoment* _quiet = nullptr;
  tutorials::IOneTimeEventsProvider* _once = nullptr;
  Task<> _beginning;
  float _place = 0;
  Subscription _rest;
};
COMPONENT(MetaItemsIndicators);

}  // namespace
}  // namespace game::level
