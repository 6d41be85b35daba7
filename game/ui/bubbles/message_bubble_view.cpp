#include "engine/async/waits.hpp"
#include "engine/motion/tweens.hpp"
#include "engine/scene/component_type.hpp"
#include "engine/scene/reference_fields.hpp"
#include "engine/texts/localized_text.hpp"
#include "game/ui/api/message_bubble.hpp"
#include "game/ui/api/vfx_player.hpp"

namespace game::ui {

/// However long a text is, it is told in this time.
constexpr float kTextSeconds = 2;
constexpr float kPopSeconds = 0.167f;
/// How near the tail comes to the corners.
constexpr float kCornerMargin = 90;
/// The bubble's width at which the burst has its natural size.
constexpr float kBurstWidth = 700;

class MessageBubbleView final : public Extends<Component, IMessageBubbleView> {
 public:
  void Inject(IVFXPlayer& effects) { _effects = &effects; }

  void SetText(const data::LocalizationKey& text) override {
    _text->GetObject().SetActive(!text.Key.empty());
    _text->SetLocalizationKey(text.Key, {}, text.Args);
    SetArrow(_arrow);
  }
  Object& GetContent() override { return *_body; }

  void SetArrow(float position) override {
    _arrow = position;
    LayOut(*_body);
    const float width = _body->transform.GetSize().x;
    const float margin = _tail->IsActive() ? std::min(kCornerMargin / width, 0.5f) : 0.5f;
    _body->transform.SetPivot({std::lerp(margin, 1 - margin, position), 0});
  }
  void SetActiveArrow(bool isActive) override {
    _tail->SetActive(isActive);
    SetArrow(_arrow);
  }

  Vec2 GetPoint(PivotType point) const override { return GetPoint(GetSide(point)); }
  void SetPosition(Vec2 position, PivotType point) override { MoveBy(position - GetPoint(point)); }
  void Attach(IMessageBubbleView& other, PivotType point, float space) override {
    const Vec2 side = GetSide(point);
    auto& attached = dynamic_cast<MessageBubbleView&>(other);
    attached.MoveBy(GetPoint(side) + side * space - attached.GetPoint(-side));
  }

  Task<> PlayAppear(Token token) override {
    _replaced.Emit();
    GetObject().SetActive(true);
    SetArrow(_arrow);  // only now its size is known
    _bubble->transform.SetLocalScale(0);
    _text->SetVisibleLetters(0);
    if (co_await FirstOf(Next(_replaced), Appear()).Quiet(token)) co_return;
    KillTweens(*_bubble);
    _bubble->transform.SetLocalScale(1);
    _text->SetVisibleLetters(SIZE_MAX);
  }

  void PlayHide() override {
    if (!GetObject().IsActive()) return;
    _replaced.Emit();
    const float size = _body->transform.GetSize().x / kBurstWidth;
    _effects->Play(VFXEffect::HideMessage, GetPoint(PivotType::Center), {size, size});
    GetObject().SetActive(false);
  }

 private:
  Task<> Appear() {
    co_await Sequence(*_bubble).Append(Scale(*_bubble, 1.1f, kPopSeconds)).Append(Scale(*_bubble, 1, kPopSeconds));
    co_await _text->Type(float(_text->GetLetterCount()) / kTextSeconds);
  }

  Vec2 GetPoint(Vec2 side) const {
    // Not by way of `_bubble`, which is smaller while it pops up.
    const Rect body = _body->transform.GetRect();
    const Vec2 inBody = body.Center() + side * body.Size() / 2;
    Vec2 point = GetTransform().ToWorld(Vec2(_body->transform.GetLocalPosition()) + inBody);
    if (side.y < 0 && _tail->IsActive()) point.y = GetTransform().GetPosition().y;
    return point;
  }
  void MoveBy(Vec2 way) {
    const Vec3 place = GetTransform().GetPosition();
    GetTransform().SetPosition({Vec2(place) + way, place.z});
  }

  /// All of it, which pops up; its part with a size of its own.
  Ref<Object> _bubble, _body, _tail;
  Ref<LocalizedText> _text;
  float _arrow = 0.5f;
  BOOST_DESCRIBE_CLASS(MessageBubbleView, (), (), (), (_bubble, _body, _tail, _text, _arrow))

  IVFXPlayer* _effects = nullptr;
  Signal<> _replaced;
};
COMPONENT(MessageBubbleView);

}  // namespace game::ui
