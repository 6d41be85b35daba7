#include "engine/render/canvas.hpp"
#include "tests/tour/tour.hpp"

namespace tour {

TOUR(engine) { co_await tour.Picture("empty"); }

}  // namespace tour
