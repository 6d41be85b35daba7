#include "game/core/api/find_nearest.hpp"

#include <gtest/gtest.h>

#include "tests/support/stage.hpp"

namespace game::core {
namespace {

TEST(FindNearest, TakesTheLastOneThatIsCloseEnough) {
  Stage stage;
  std::vector<Transform*> candidates;
  for (float distance : {5.f, 1.f, 1.5f}) {
    candidates.push_back(&stage.Add("candidate").transform);
    candidates.back()->SetPosition({0, distance, 100});
  }
  const Transform& target = stage.Add("target").transform;
  EXPECT_EQ(FindNearestOrCloseTo(target, candidates), candidates[2]);
  EXPECT_EQ(FindNearestOrCloseTo(target, candidates, 0.5f), candidates[1]);
  EXPECT_EQ(FindNearestOrCloseTo(target, {}), nullptr);
}

}  // namespace
}  // namespace game::core
