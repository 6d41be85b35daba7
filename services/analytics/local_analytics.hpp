#pragma once
#include "engine/container/implements.hpp"
#include "engine/files/safe_document.hpp"
#include "services/analytics/analytics.hpp"
#include "services/local/world.hpp"

namespace services {

/// Writes down what it hears, and really counts the time in the app.
class LocalAnalytics final : public engine::Implements<IAnalytics> {
 public:
  explicit LocalAnalytics(LocalWorld& world);
  ~LocalAnalytics();

  bool IsStarted() const override { return true; }
  void Track(std::string_view event, const boost::json::object& parameters) override;
  void SetUserProperty(std::string_view name, std::string_view value) override;
  AnalyticsIdentity GetIdentity() const override;
  PlayerHistory GetHistory() const override;
  void StartLoading() override;
  void TrackLoading(std::string_view step) override;
  void PauseLoading() override;
  void StopLoading() override;

 private:
  using Clock = std::chrono::steady_clock;

  struct Earnings {
    engine::DateTime installed;
    double ads = 0, purchases = 0;
    std::string lastPurchase;
    std::vector<Earning> last;  ///< of a month
    BOOST_DESCRIBE_CLASS(Earnings, (), (installed, ads, purchases, lastPurchase, last), (), ())
  };

  void Note(Earning earning);
  engine::Task<void> SaveAgainAndAgain();
  void Save();

  LocalWorld& _world;
  engine::SafeDocument _document;
  AnalyticsIdentity _identity;  ///< as it was at the start
  bool _isKnown = false;        ///< what lies on the disk could be read, and so may be replaced
  Earnings _earnings;
  double _start;
  std::optional<Clock::time_point> _stepStart;
  bool _isLoading = false;

 public:
  engine::Scope scope;
};

}  // namespace services
