#include "game/ui/api/finds.hpp"

#include <gtest/gtest.h>

#include "tests/engine/ui/ui_stage.hpp"

namespace game::ui {
namespace {

TEST(FoundNames, CanAllBeReadWhereThingsLieTogether) {
  UiStage stage;
  stage.world.templates.AddFolder("content/templates/tooltips");
  std::vector<Rect> plates;
  for (Vec2 place : {Vec2{0, 0}, Vec2{0.2f, 0}, Vec2{0, 0.3f}, Vec2{0.1f, -0.2f}}) {
    auto& name = stage.world.templates.Instantiate<FoundMarker>("FoundMarker", stage.canvas);
    name.Setup("please_wait", "", place);
    const auto& plate = name.GetObject().FindByName("plate")->transform;
    plates.push_back(Rect::At(Vec2(name.GetTransform().GetPosition()) - plate.GetSize() / 2, plate.GetSize()));
  }
  for (std::size_t i = 0; i < plates.size(); ++i)
    for (std::size_t j = 0; j < i; ++j)
      EXPECT_GE(std::abs(plates[i].min.y - plates[j].min.y), plates[i].Height() - 1) << i << " over " << j;
}

}  // namespace
}  // namespace game::ui
