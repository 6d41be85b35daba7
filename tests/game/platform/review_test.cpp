#include <gtest/gtest.h>

#include "game/platform/review/review_prompt.hpp"

namespace game::platform {

TEST(ReviewPrompt, AsksSeldomAndNotForEver) {
  struct Case {
    double minutes, lastMinutes;
    int shown, visits;
    bool isMoment;
  };
  for (auto& [minutes, lastMinutes, shown, visits, isMoment] : std::vector<Case>{{29.9, 0, 0, 0, false},
                                                                                 {30, 0, 0, 0, true},
                                                                                 {65, 40, 1, 0, false},
                                                                                 {70, 40, 4, 1, true},
                                                                                 {999, 40, 5, 0, false},
                                                                                 {999, 40, 2, 2, false}})
    EXPECT_EQ(IsPromptMoment({lastMinutes * 60, shown, visits}, minutes * 60, false), isMoment) << minutes;
  EXPECT_TRUE(IsPromptMoment({0, 0, 0}, 60, true));
  EXPECT_FALSE(IsPromptMoment({0, 0, 0}, 59, true));
}

}  // namespace game::platform
