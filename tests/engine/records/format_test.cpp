#include "engine/records/format.hpp"

#include <gtest/gtest.h>

#include "engine/math/vec.hpp"

namespace engine {
namespace {

TEST(Format, FillsPositionsNamesAndRecords) {
  struct {
    std::string text, expected;
  } cases[] = {
      {Format("{0}/{1} {0}", 3, "a"), "3/a 3"},
      {Format("{0:D2}:{1:D2}", 7, 123), "07:123"},
      {Format("{0:D3}", -7), "-007"},
      {Format("{0:F2} {0:F0}", 2.5), "2.50 2"},
      {Format("[{0:#}][{1:#}]", 0, 12), "[][12]"},
      {Format("{0:##.###} {1:##.###}", 0.5, 1234.56789), ".5 1234.568"},
      {Format("{0:00} {1:0.0}", 5, 2), "05 2.0"},
      {Format("{0:F1}", -0.01), "0.0"},
      {Format("{Name} has {Count} of {Name}", "Ann", 4), "Ann has 4 of Ann"},
      {Format("{}: {}, {}", "a", "b", "c"), "a: b, c"},
      {Format("{@Place}", Vec2{1, 2}), R"({"x":1.0,"y":2.0})"},
      {Format("{0} {1} {{0}} {", true), "True {1} {0} {"},
      {Format("{0:yyyy_MM_dd_HH_mm_ss}", DateTime(2024, 3, 5, 14, 6, 7)), "2024_03_05_14_06_07"},
      {Format(R"({0:hh\:mm\:ss})", TimeSpan(26, 3, 4)), "02:03:04"},
  };
  for (auto& test : cases) EXPECT_EQ(test.text, test.expected);
}

}  // namespace
}  // namespace engine
