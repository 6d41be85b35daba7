#pragma once
#include "engine/scene/reference_fields.hpp"
#include "engine/ui/image.hpp"
#include "engine/ui/text.hpp"
#include "game/characters/api/character_view.hpp"
#include "game/events/ranking/event_ranking.hpp"

namespace game::events {

/// Somebody in the list of an event.
class RankingRowView final : public Component {
 public:
  void Show(int place, const RankingRow& row);

 private:
  Ref<Text> _place, _name, _points;
  Ref<Object> _medals, _player;
  Ref<characters::ICharacterView> _portrait;
  BOOST_DESCRIBE_CLASS(RankingRowView, (), (), (), (_place, _name, _points, _medals, _player, _portrait))
};

}  // namespace game::events
