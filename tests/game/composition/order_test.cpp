#include <gtest/gtest.h>

#include "game/composition/common_installer.hpp"

namespace game {
namespace {

// Services that take part in the same stage of the start do so in the order in which they were bound.
TEST(Composition, BeginsWithWhatEverythingStandsOnAndEndsWithWindows) {
  constexpr std::string_view kFirst[]{
      "BootstrapServicesInstaller",
      "SpreadSheetProvidersInstaller",
      "UserDataInstaller",
      "AssetsInstaller",
      "CloudInstaller",
  };
  std::vector<std::string_view> steps;
  for (auto& step : GetProjectSteps()) steps.push_back(step.name.substr(step.name.rfind(':') + 1));
  std::vector<std::string_view> first(steps.begin(), steps.begin() + 6);
  std::erase(first, "RemoteContentDistributionServicesInstaller");
  EXPECT_TRUE(std::ranges::equal(first, kFirst));
  EXPECT_EQ(steps.back(), "WindowsServiceInstaller");
}

}  // namespace
}  // namespace game
