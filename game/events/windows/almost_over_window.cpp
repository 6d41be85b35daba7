#include "engine/scene/component_type.hpp"
#include "engine/scene/reference_fields.hpp"
#include "engine/texts/localized_text.hpp"
#include "engine/ui/late_picture.hpp"
#include "game/events/windows/event_windows.hpp"
#include "game/ui/api/window.hpp"

namespace game::events {
namespace {

/// Reminds the player of an event while there is still something to be won.
class EventAlmostOverWindow final : public ui::PayloadWindow<UIWindowEventAlmostOver::Payload> {
 public:
  void Inject(const EventsFacade& events) { _events = &events; }

 private:
  void OnOpening(const Payload& payload) override {
    _podium->Show(_events->GetEvents().at(payload.EventID).GetPodium());
    _days->SetArgumentsToLocalizationText({payload.RestDays});
    Show(payload.RankingStats, *_ranking);
    Show(payload.RewardStats, *_rewards);
  }

  static void Show(std::pair<int, int> stats, Text& text) {
    text.SetText(fmt::format("<size=90>{}/</size>{}", stats.first, stats.second));
  }

  Ref<LatePicture> _podium;
  Ref<LocalizedText> _days;
  Ref<Text> _ranking, _rewards;
  BOOST_DESCRIBE_CLASS(EventAlmostOverWindow, (PayloadWindow<Payload>), (), (), (_podium, _days, _ranking, _rewards))

  const EventsFacade* _events = nullptr;
};
COMPONENT(EventAlmostOverWindow);

}  // namespace
}  // namespace game::events
