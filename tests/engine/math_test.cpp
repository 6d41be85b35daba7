#include <gtest/gtest.h>

#include "engine/math/affine.hpp"
#include "engine/math/color.hpp"

namespace engine {
namespace {

TEST(Affine, InverseUndoesAndSquashedHasNone) {
  Affine a = Affine::Make({3, -2}, 30, {2, -0.5f});
  ASSERT_TRUE(a.Inverse());
  EXPECT_EQ((*a.Inverse())(a(Vec2{5, 7})), (Vec2{5, 7}));
  EXPECT_FALSE(Affine::Make({1, 1}, 0, {0, 0}).Inverse());
}

TEST(Color, ReadsDigitsAndNamesAndShowsMagentaOtherwise) {
  EXPECT_EQ(Color::From("#f00"), (Color{1, 0, 0, 1}));
  EXPECT_EQ(Color::From("#00ff0000"), (Color{0, 1, 0, 0}));
  EXPECT_EQ(Color::From("white"), (Color{}));
  for (auto bad : {"#12", "#ggg", "blurple", ""}) {
    EXPECT_FALSE(Color::Parse(bad));
    EXPECT_EQ(Color::From(bad), (Color{1, 0, 1, 1}));
  }
}

}  // namespace
}  // namespace engine
