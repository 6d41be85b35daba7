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

constexpr float kMoveSeconds = 0.35f, kDelaySeconds = 0.07f;

/// The next stages of the offer that runs, each in its place. They move on when one was claimed.
class StageOfferWindow final : public ui::Window {
 public:
  void Inject(const StageOffers& offers) { _offers = &offers; }

 private:
  void OnOpening() override {
    _time->CountTo({.Time = _offers->GetEnd()}, [this] { Close(); });
    Place(_offers->GetStages());
  }

  /// Cards that aren't needed any more go, the others move, and new ones come.
  void Place(const std::vector<Stage>& stages) {
    const auto places = std::size_t(_places->GetChildCount());
    const std::size_t first = GetFirstShown(stages, places), end = std::min(first + places, stages.size());
    auto before = std::exchange(_shown, {});
    for (std::size_t i = first; i < end; ++i) {
      const Vec2 place = _places->GetChildren()[i - first]->transform.GetAnchoredPosition();
      Ref<StageCard>& card = _shown[stages[i].Row->ID];
      if (const auto known = before.extract(stages[i].Row->ID)) {
        card = known.mapped();
        Move(*card, place, kMoveSeconds, Space::Anchored).Ease(Ease::OutBack);
      } else {
        card = AddCard(place, float(i - first) * kDelaySeconds);
      }
      card->Show(stages[i]);
    }
    for (auto& [id, card] : before)
      Scale(*card, 0, kMoveSeconds).Ease(Ease::InBack).OnComplete([card] { card->GetObject().Destroy(); });
  }
  StageCard& AddCard(Vec2 place, float delay) {
    auto& card = GetWorld().templates.Instantiate<StageCard>(_card, *_cards);
    card.GetTransform().SetAnchoredPosition(place);
    PopUp(card, kMoveSeconds).Delay(delay);
    scope.Add(card.Celebrated().Subscribe([this] { MoveOn(); }));
    return card;
  }
  void MoveOn() {
    const auto stages = _offers->GetStages();
    if (stages.empty() || stages.back().State == StageState::Claimed) return Close();
    Place(stages);
  }

  Ref<Object> _places, _cards;
  Ref<ui::Countdown> _time;
  std::string _card;
  BOOST_DESCRIBE_CLASS(StageOfferWindow, (Window), (), (), (_places, _cards, _time, _card))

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
