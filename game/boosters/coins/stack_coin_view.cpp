#include "game/boosters/coins/stack_coin_view.hpp"

#include "engine/scene/component_type.hpp"

namespace game::boosters {

COMPONENT(StackCoinView);

}  // namespace game::boosters
