#pragma once
#include "engine/scene/reference_fields.hpp"
#include "engine/texts/localized_text.hpp"
#include "engine/ui/button.hpp"
#include "engine/ui/image.hpp"
#include "game/currencies/api/reward_track.hpp"
#include "game/currencies/api/valuables.hpp"
#include "game/events/level/event_game_launcher.hpp"
#include "game/events/lobby/events_tab.hpp"
#include "game/events/shop/event_shop.hpp"
#include "game/events/stages/event_pass.hpp"
#include "game/lobby/api/seasons.hpp"
#include "game/ui/api/countdown.hpp"
#include "game/ui/api/tooltip.hpp"

namespace game::events {

/// An event that runs: what the player has of it, and the way into the next level.
class EventStatusController final : public Component {
 public:
  void Inject(EventsFacade& events, ChallengeBoxes& boxes, EventGameLauncher& launcher, EventsTab::Tickets& tickets,
              const core::IServerTimeProvider& clock, const lobby::ISeasonPreviewSpriteProvider& pictures,
              const currencies::IValuablesAssetsProvider& valuables, ui::IUITooltip& tooltip, const EventStages& stages,
              EventRanking& ranking, EventPass& pass, const EventExtension& extension, const EventShop& shop,
              Optional<shop::IShopBundleFocus> shopWindow, ui::IWindowsService& windows) {
    _events = &events, _boxes = &boxes, _launcher = &launcher, _tickets = &tickets, _clock = &clock;
    _pictures = &pictures, _valuables = &valuables, _tooltip = &tooltip, _stages = &stages, _ranking = &ranking;
    _pass = &pass, _extension = &extension, _shop = &shop, _shopWindow = shopWindow, _windows = &windows;
  }
  void OnCreated() override;
  void OnEnabled() override;

  void Show(const EventConfigData& event);
  /// Whoever comes hears first of golden gifts that have arrived meanwhile, and of tickets.
  void Greet();
  /// What the pass has added to the stages that were reached before, unless the player has seen it.
  Task<> ShowPassRewards(const EventConfigData& event);
  /// The term is over while the player looks at it.
  const Signal<>& Over() const { return _over; }

 private:
  /// To somebody who has none.
  void ExplainTickets();
  /// Each day has another level, and new boxes.
  void ShowDay();
  void ShowProgress();
  /// Who has the pass is offered more, as long as there is something.
  void ShowOffer();
  /// Only what can be played is offered.
  void ShowPlay();
  void ShowBoxes();

  Ref<LocalizedText> _name;
  Ref<ui::Countdown> _time;
  Ref<Text> _ticketCount, _placeNumber;
  Ref<Image> _picture, _ticket;
  Ref<Button> _ticketButton, _gifts, _place;
  Ref<currencies::IRewardProgressView> _progress;
  Ref<Object> _play, _boxViews, _offer;
  BOOST_DESCRIBE_CLASS(EventStatusController, (), (), (),
                       (_name, _time, _ticketCount, _placeNumber, _picture, _ticket, _ticketButton, _gifts, _place,
                        _progress, _play, _boxViews, _offer))

  EventsFacade* _events = nullptr;
  ChallengeBoxes* _boxes = nullptr;
  EventGameLauncher* _launcher = nullptr;
  EventsTab::Tickets* _tickets = nullptr;
  const core::IServerTimeProvider* _clock = nullptr;
  const lobby::ISeasonPreviewSpriteProvider* _pictures = nullptr;
  const currencies::IValuablesAssetsProvider* _valuables = nullptr;
  ui::IUITooltip* _tooltip = nullptr;
  const EventStages* _stages = nullptr;
  EventRanking* _ranking = nullptr;
  EventPass* _pass = nullptr;
  const EventExtension* _extension = nullptr;
  const EventShop* _shop = nullptr;
  Optional<shop::IShopBundleFocus> _shopWindow;
  ui::IWindowsService* _windows = nullptr;
  const EventConfigData* _event = nullptr;
  DateTime _day;
  bool _isExtended = false;
  Signal<> _over;
};

}  // namespace game::events
