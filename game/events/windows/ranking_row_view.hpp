#pragma once
#include "engine/scene/reference_fields.hpp"
#include "engine/ui/button.hpp"
#include "engine/ui/image.hpp"
#include "engine/ui/text.hpp"
#include "game/characters/api/character_view.hpp"
#include "game/events/ranking/event_prizes.hpp"
#include "game/events/ranking/event_ranking.hpp"
#include "game/ui/api/tooltip.hpp"

namespace game::events {

/// Somebody in the list of an event, and what that place will bring. Medal and gift explain themselves.
class RankingRowView final : public Component {
 public:
  void Inject(const EventPrizes& prizes, ui::IUITooltip& tooltip) { _prizes = &prizes, _tooltip = &tooltip; }
  void OnCreated() override;

  void Show(const EventConfigData& event, int place, const RankingRow& row);

 private:
  Ref<Text> _place, _name, _points;
  Ref<Object> _player;
  Ref<Image> _paper, _medal;
  Ref<Button> _medalButton, _gift;
  Ref<characters::ICharacterView> _portrait;
  BOOST_DESCRIBE_CLASS(RankingRowView, (), (), (),
                       (_place, _name, _points, _player, _paper, _medal, _medalButton, _gift, _portrait))

  const EventPrizes* _prizes = nullptr;
  ui::IUITooltip* _tooltip = nullptr;
  int _shownPlace = 0;
  data::Rewards _rewards;
};

}  // namespace game::events
