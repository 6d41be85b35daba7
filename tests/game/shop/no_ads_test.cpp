#include <gtest/gtest.h>

#include "game/shop/no_ads/no_ads_timer.hpp"
#include "tests/game/player_data/profile.hpp"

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

/// Their first tick comes at once, and no other.
struct Timers final : Implements<core::ITimerService> {
  struct Timer final : core::ITimer {
    explicit Timer(OnTick onTick) : onTick(std::move(onTick)) {}
    const Property<core::TimerStateEnum>& GetState() const override { return state; }
    const Property<double>& GetRemainingSeconds() const override { return seconds; }
    void Start() override { onTick(seconds.Get()); }
    void Pause() override {}
    void Unpause() override {}
    OnTick onTick;
    Property<core::TimerStateEnum> state;
    Property<double> seconds{5};
  };
  std::unique_ptr<core::ITimer> Create(const core::TimerModel&, OnTick onTick, OnFinish) override {
    return std::make_unique<Timer>(std::move(onTick));
  }
  std::unique_ptr<core::ITimer> Create(double, OnTick, OnFinish) override { return {}; }
  Task<std::unique_ptr<core::ITimer>> CreateSynced(core::TimerModel, OnTick, OnFinish, Token) override { co_return {}; }
  core::ITimer* TryGetTimer(std::string_view) const override { return nullptr; }

  Scope scope;
};

struct NoAds final : Implements<ads::INoAdsService> {
  bool GetNoAds() const override { return isMember || isBought; }
  bool GetNoAdsBought() const override { return isBought; }
  void EnablePermanentNoAds() override {}
  const Signal<>& Changed() const override { return changed; }
  bool isMember = false, isBought = false;
  Signal<> changed;
};

TEST(NoAdsNotices, SpareWhoeverIsRidOfAllAds) {
  struct Case {
    std::string_view who;
    bool isMember, isBought;
    int secondsLeft, notices;
    bool countsDown;
  };
  const Case cases[]{
      {"a week is over", false, false, -60, 1, false},    {"half an hour is left", false, false, 1800, 1, true},
      {"a member, after it", true, false, -60, 0, false}, {"a member, in it", true, false, 1800, 0, true},
      {"for ever, after it", false, true, -60, 0, false}, {"for ever, in it", false, true, 1800, 0, false}};
  for (auto& one : cases) {
    SCOPED_TRACE(one.who);
    player_data::Profile profile;
    player_data::GameRun run(profile);
    run.Get<player_data::PurchasesProgress>().AddWithLocalDate("sw_no_ads_7_days", run.clock.GetLocalTime());
    run.Get<ads::AdsUserModel>().DisableInterstitialTemporary(run.clock.GetServerTime().AddSeconds(one.secondsLeft),
                                                              {});
    Timers timers;
    NoAds noAds;
    noAds.isMember = one.isMember;
    MessageBroker broker;
    int notices = 0;
    const auto counting = broker.Receive<NoAdsExpireMessage>().Subscribe([&](auto&) { ++notices; });
    auto& container = run.container;
    NoAdsTimer timer(container.Get<player_data::IUserDataProvider<ads::AdsUserModel>>(),
                     container.Get<player_data::IUserDataProvider<player_data::PurchasesProgress>>(), timers, run.clock,
                     noAds, profile.preferences, broker);
    noAds.isBought = one.isBought;
    timer.Initialization();
    EXPECT_EQ(notices, one.notices);
    EXPECT_EQ(timer.IsTimerActive().Get(), one.countsDown);
    noAds.isBought = true;
    noAds.changed.Emit();
    EXPECT_FALSE(timer.IsTimerActive().Get()) << "they are bought off now";
  }
}

}  // namespace
}  // namespace game::shop
