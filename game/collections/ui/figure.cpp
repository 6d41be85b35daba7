#include "game/collections/ui/figure.hpp"

namespace game::collections {

void ShowFigure(std::string_view, Object&) {}

}  // namespace game::collections
