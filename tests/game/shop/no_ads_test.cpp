#include <gtest/gtest.h>

#include "game/shop/no_ads/no_ads_timer.hpp"

namespace game::shop {
namespace {

constexpr double kHour = 3600, kDay = 86400;

std::string Describe(const std::optional<NoAdsNotice>& notice) {
  if (!notice) return "";
  static constexpr std::string_view kPeriods[]{"now", "days", "last day", "last hour"};
  const std::string days = notice->days ? fmt::format(" {}", notice->days) : "";
  return fmt::format("{}{}{}", kPeriods[std::size_t(notice->period)], days, notice->key ? ", once" : "");
}

TEST(NoAdsNotices, TellWhenTheTimeWithoutAdsDrawsToItsEnd) {
  for (auto& [left, notice] : std::initializer_list<std::pair<double, std::string>>{{-10, "now, once"},
                                                                                    {0, "last hour, once"},
                                                                                    {kHour, "last day, once"},
                                                                                    {90000, "days 1, once"},
                                                                                    {200000, "days 2, once"},
                                                                                    {3 * kDay, ""}})
    EXPECT_EQ(Describe(GetNoticeAtStart(left)), notice) << "at the start, " << left << " seconds before it";
  struct Case {
    double before, left;
    std::string notice;
  };
  const Case cases[]{
      {3 * kDay + 1, 3 * kDay, "days 3"}, {2 * kDay + 1, 2 * kDay, "days 2"},    {2 * kDay, 2 * kDay - 1, ""},
      {kDay + 1, kDay, "last day, once"}, {kHour + 1, kHour, "last hour, once"}, {1, 0, "now, once"},
      {3 * kDay, -5, "now, once"}};
  for (auto& one : cases)
    EXPECT_EQ(Describe(GetNoticeBetween(one.before, one.left)), one.notice)
        << "from " << one.before << " to " << one.left;
}

}  // namespace
}  // namespace game::shop
