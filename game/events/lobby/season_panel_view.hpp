#pragma once
#include "engine/scene/reference_fields.hpp"
#include "engine/texts/localized_text.hpp"
#include "engine/ui/button.hpp"
#include "engine/ui/image.hpp"
#include "engine/ui/progress_bar.hpp"
#include "game/events/lobby/event_card.hpp"
#include "game/events/lobby/event_end.hpp"
#include "game/events/lobby/events_screen.hpp"
#include "game/lobby/api/seasons.hpp"
#include "game/ui/api/tooltip.hpp"

namespace game::events {

/// The card of an event: what it is, when it runs, what the player has won there, and a way into it. Of one that comes
/// back it shows the run that is on, or else the next.
class SeasonPanelView final : public Component {
 public:
  void Inject(const EventsFacade& events, const EventGameLauncher& launcher, const EventExtension& extension,
              const EventStages& stages, const EventPrizes& prizes, EventEnd& end, assets::IEventContentLoader& content,
              const core::IServerTimeProvider& clock, const lobby::ISeasonPreviewSpriteProvider& pictures,
              ui::IUITooltip& tooltip) {
    _events = &events, _launcher = &launcher, _extension = &extension, _stages = &stages, _prizes = &prizes;
    _end = &end, _content = &content, _clock = &clock, _pictures = &pictures, _tooltip = &tooltip;
  }
  void OnEnabled() override;

  /// By the event's name. `open` is told the id of the run that the player wants to see.
  void Setup(std::string name, std::function<void(const std::string&)> open);
  /// Those that can be played come first.
  int GetOrder() const { return Describe(FindRun()).Order; }

 private:
  const EventConfigData& FindRun() const;
  EventCard Describe(const EventConfigData& event) const;
  void Show();
  void ShowGifts(const EventConfigData& event);
  void ShowMedals();

  Ref<LocalizedText> _title, _text, _giftsText;
  Ref<Image> _picture, _icon, _plate;
  Ref<Object> _state, _live, _veil, _gifts, _medals;
  Ref<Button> _play, _download, _extend;
  Ref<ProgressBar> _progress, _stagesReached;
  BOOST_DESCRIBE_CLASS(SeasonPanelView, (), (), (),
                       (_title, _text, _giftsText, _picture, _icon, _plate, _state, _live, _veil, _gifts, _medals,
                        _play, _download, _extend, _progress, _stagesReached))

  const EventsFacade* _events = nullptr;
  const EventGameLauncher* _launcher = nullptr;
  const EventExtension* _extension = nullptr;
  const EventStages* _stages = nullptr;
  const EventPrizes* _prizes = nullptr;
  EventEnd* _end = nullptr;
  assets::IEventContentLoader* _content = nullptr;
  const core::IServerTimeProvider* _clock = nullptr;
  const lobby::ISeasonPreviewSpriteProvider* _pictures = nullptr;
  ui::IUITooltip* _tooltip = nullptr;
  std::string _name;
  std::pair<data::LocalizationKey, DateTime> _shown;
};

}  // namespace game::events
