#pragma once
#include "engine/async/scope.hpp"
#include "engine/async/timers.hpp"
#include "game/game.hpp"
#include "services/ads/ads.hpp"

namespace game::ads {

enum class AdOutcome { NotShown, Closed, Watched };

/// Keeps an ad of one format ready, and shows it. Of several units, it takes the first that has one.
class FullScreenAd final {
 public:
  FullScreenAd(services::IAds& ads, services::AdFormat format, std::vector<std::string> units);

  std::vector<services::AdUnit> GetUnits() const;
  /// In place of the others, before any is loaded.
  void SetUnits(std::vector<std::string> units) { _units = std::move(units); }

  /// Loads one, and another each time that it was shown or couldn't be had. Asked again, it doesn't wait to try again.
  void KeepReady();
  bool IsReady() const { return _ads.IsReady(_units[_current]); }
  /// Once nothing covers the game any more, whether or not anybody says so.
  Task<AdOutcome> Show(std::string placement);

  /// The player sees it.
  const Signal<>& Displayed() const { return _displayed; }
  /// None of the units has one.
  const Signal<>& Missing() const { return _missing; }

 private:
  void Load();
  void OnEvent(services::AdEventKind kind);
  void OnLoadFailed();
  /// It is over, and the next one is loaded.
  void End();

  services::IAds& _ads;
  services::AdFormat _format;
  std::vector<std::string> _units;
  std::size_t _current = 0;
  int _failures = 0;
  bool _isLoading = false, _isShowing = false;
  /// What has become of the one that is shown.
  AdOutcome _outcome = AdOutcome::NotShown;
  Subscription _listening, _retry, _patience;
  Signal<> _displayed, _missing;
  Signal<AdOutcome> _ended;

 public:
  Scope scope;
};

/// Whoever shows ads of a format.
struct IAdUnitOwner {
  virtual ~IAdUnitOwner() = default;
  virtual std::vector<services::AdUnit> GetUnits() = 0;
  /// From now on they can be loaded.
  virtual void OnAdsStarted() = 0;
};

}  // namespace game::ads
