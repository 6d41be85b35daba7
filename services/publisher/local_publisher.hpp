#pragma once
#include "engine/container/implements.hpp"
#include "engine/files/safe_document.hpp"
#include "services/local/world.hpp"
#include "services/publisher/publisher.hpp"

namespace services {

/// Writes down what it hears, and really counts the time in the app.
class LocalPublisher final : public engine::Implements<IPublisher> {
 public:
  explicit LocalPublisher(LocalWorld& world);
  ~LocalPublisher();

  bool IsStarted() const override { return true; }
  void Track(std::string_view event, const boost::json::object& arguments) override {
    _world.Record("publisher", event, arguments);
  }
  void SetGlobalData(std::string_view name, std::string_view value) override {
    _world.Record("publisher property", name, engine::Json(value));
  }
  void SetCohort(std::string_view experiment, std::string_view cohort) override {
    _world.Record("publisher property", "cohort", {{"experiment", experiment}, {"cohort", cohort}});
  }
  void SetSoftCurrencyBalance(int amount) override { _world.Record("publisher property", "soft_currency", amount); }
  PlayerIdentity GetIdentity() const override;
  PlayerHistory GetHistory() const override;

 private:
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
  PlayerIdentity _identity;  ///< as it was at the start
  bool _isKnown = false;     ///< what lies on the disk could be read, and so may be replaced
  Earnings _earnings;
  double _start;

 public:
  engine::Scope scope;
};

}  // namespace services
