#include <map>

#include "engine/motion/tweens.hpp"
#include "engine/scene/component_type.hpp"
#include "engine/scene/reference_fields.hpp"
#include "engine/scene/world.hpp"
#include "game/offers/stages/stage_card.hpp"
#include "game/offers/stages/stage_offer_windows.hpp"
#include "game/ui/api/action_button.hpp"
#include "game/ui/api/countdown.hpp"
#include "game/ui/api/window.hpp"
#include "game/ui/api/window_service.hpp"

namespace game::offers {
namespace {

constexpr float kMoveSeconds = 0.35f, kDelaySeconds = 0.07f, kGrowSeconds = 0.14f;

/// The next stages of the offer that runs, each in its place. They move on when one was claimed.
class StageOfferWindow final : public ui::Window {
 public:
  void Inject(const StageOffers& offers) { _offers = &offers; }

 private:
  void OnOpening() override {
    _time->CountTo({.Time = _offers->GetEnd()}, [this] { Close(); });
    Place(_offers->GetStages());
  }

  /// Cards that aren't needed any more go, the others move, and new ones come: the last of all as large as its place.
  void Place(const std::vector<Stage>& stages) {
    const auto places = std::size_t(_places->GetChildCount());
    const std::size_t first = GetFirstShown(stages, places), end = std::min(first + places, stages.size());
    auto before = std::exchange(_shown, {});
    for (std::size_t i = first; i < end; ++i) {
      const Transform& place = _places->GetChildren()[i - first]->transform;
      Ref<StageCard>& card = _shown[stages[i].Row->ID];
      if (const auto known = before.extract(stages[i].Row->ID)) {
        card = known.mapped();
        Move(*card, place.GetAnchoredPosition(), kMoveSeconds, Space::Anchored).Ease(Ease::OutBack);
      } else {
        const float size = i + 1 == stages.size() ? place.GetLocalScale().x : 1;
        card = AddCard(place.GetAnchoredPosition(), size, float(i - first) * kDelaySeconds);
      }
      card->Show(stages[i]);
    }
    if (_way) Grow(stages, first);
    for (auto& [id, card] : before)
      Scale(*card, 0, kMoveSeconds).Ease(Ease::InBack).OnComplete([card] { card->GetObject().Destroy(); });
  }
  /// Clover grows on the way from each claimed stage to the next.
  void Grow(const std::vector<Stage>& stages, std::size_t first) {
    for (std::size_t i = first; auto& part : _way->GetChildren()) {
      const bool isClaimed = i < stages.size() && stages[i++].State == StageState::Claimed;
      const auto sprite = FindSprite(isClaimed ? "garden-way/clover" : "garden-way/print");
      float delay = 0;
      for (auto* step : part->FindAll<Image>()) {
        if (step->GetSprite() == sprite) continue;
        step->SetSprite(sprite);
        if (isClaimed) PopUp(*step).Delay(delay += kGrowSeconds);
      }
    }
  }
  StageCard& AddCard(Vec2 place, float size, float delay) {
    auto& card = GetWorld().templates.Instantiate<StageCard>(_card, *_cards);
    card.GetTransform().SetAnchoredPosition(place);
    card.GetTransform().SetLocalScale(0);
    Scale(card, size, kMoveSeconds).Ease(Ease::OutBack).Delay(delay);
    scope.Add(card.Celebrated().Subscribe([this] { MoveOn(); }));
    return card;
  }
  void MoveOn() {
    const auto stages = _offers->GetStages();
    if (stages.empty() || stages.back().State == StageState::Claimed) return Close();
    Place(stages);
  }

  Ref<Object> _places, _cards;
  /// A part for each place but the last, made of steps; missing where none leads on.
  Ref<Object> _way;
  Ref<ui::Countdown> _time;
  std::string _card;
  BOOST_DESCRIBE_CLASS(StageOfferWindow, (Window), (), (), (_places, _cards, _way, _time, _card))

  const StageOffers* _offers = nullptr;
  /// By their stages.
  std::map<std::string, Ref<StageCard>> _shown;
};
COMPONENT(StageOfferWindow);

/// Leads home to the offer that runs, and says when a stage can be claimed for nothing.
class StageOfferButton final : public ui::ActionButton {
 public:
  void Inject(const StageOffers& offers, ui::IWindowsService& windows) { _offers = &offers, _windows = &windows; }
  void OnEnabled() override {
    activeScope.Add(_offers->Changed().Subscribe([this] { Show(); }));
    Show();
  }

 private:
  void Show() {
    const auto stages = _offers->GetStages();
    _mark->SetActive(std::ranges::any_of(stages, [](const Stage& stage) {
      return stage.State == StageState::ReadyToClaim && !stage.Row->IsPurchasable();
    }));
    if (!stages.empty()) _time->CountTo({.Time = _offers->GetEnd()});
  }
  void Execute() override {
    if (_offers->GetStages().empty()) return;
    _offers->IsChain() ? _windows->OpenInCurrentLayer<UIWindowProgressiveOfferChain>()
                       : _windows->OpenInCurrentLayer<UIWindowProgressiveOffer>();
  }

  Ref<ui::Countdown> _time;
  Ref<Object> _mark;
  BOOST_DESCRIBE_CLASS(StageOfferButton, (), (), (), (_time, _mark))

  const StageOffers* _offers = nullptr;
  ui::IWindowsService* _windows = nullptr;
};
COMPONENT(StageOfferButton);

}  // namespace
}  // namespace game::offers
