#include "engine/records/random.hpp"

#include <gtest/gtest.h>

namespace engine {
namespace {

TEST(Random, DrawsWithinItsEndsAndRepeatsWithItsSeed) {
  Random random(7), same(7);
  std::array<int, 4> counts{};
  for (int i = 0; i < 4000; ++i) {
    int drawn = random.Between(-1, 2);
    ASSERT_TRUE(drawn >= -1 && drawn <= 2);
    ++counts[std::size_t(drawn + 1)];
    EXPECT_EQ(same.Range(-1, 3), drawn);
  }
  for (int count : counts) EXPECT_NEAR(count, 1000, 120);
  EXPECT_EQ(random.Below(0), 0);

  Random lowest([] { return 0u; }), highest([] { return ~0u; });
  EXPECT_EQ(lowest.Between(2.f, 3.f), 2);
  EXPECT_EQ(highest.Between(2.f, 3.f), 3);
  EXPECT_EQ(highest.Below(10), 9);
}

TEST(Random, ShufflesFromTheEndDown) {
  std::vector<int> list{0, 1, 2, 3};
  Random lowest([] { return 0u; });
  lowest.Shuffle(list);
  EXPECT_EQ(list, (std::vector{1, 2, 3, 0}));
  EXPECT_EQ(lowest.Pick(list), 1);
  std::vector<int> none;
  EXPECT_THROW(lowest.Pick(none), std::out_of_range);
}

TEST(WeightedRandomHolder, DrawsByWeight) {
  WeightedRandomHolder<char> letters, weightless;
  letters.AddEntry('a', 1);
  letters.AddEntry('b', 3);
  for (char letter : {'a', 'b'}) weightless.AddEntry(letter, 0);
  const std::pair<double, char> cases[]{{0, 'a'}, {0.2, 'a'}, {0.5, 'b'}, {1, 'b'}};
  for (auto [share, letter] : cases) {
    Random random([share] { return std::uint32_t(share * 0xffffff) << 8; });
    EXPECT_EQ(letters.GetRandom(random), letter) << share;
    EXPECT_EQ(weightless.GetRandom(random), 'a') << share;
  }
  EXPECT_EQ(WeightedRandomHolder<char>().GetRandom(), 0);
}

}  // namespace
}  // namespace engine
