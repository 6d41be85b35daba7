#pragma once
#include "engine/async/signal.hpp"
#include "engine/async/task.hpp"

namespace services {

enum class AdFormat { Rewarded, Interstitial, Banner, AppOpen };
BOOST_DESCRIBE_ENUM(AdFormat, Rewarded, Interstitial, Banner, AppOpen)

struct AdUnit {
  std::string id;
  AdFormat format = AdFormat::Rewarded;
};

enum class AdEventKind { Loaded, LoadFailed, Displayed, DisplayFailed, Clicked, Revenue, Rewarded, Hidden };
BOOST_DESCRIBE_ENUM(AdEventKind, Loaded, LoadFailed, Displayed, DisplayFailed, Clicked, Revenue, Rewarded, Hidden)

/// Something that happened to an ad. Who brought it is known once it is shown, and what it earned with `Revenue`.
struct AdEvent {
  AdEventKind kind = AdEventKind::Loaded;
  std::string unit;
  AdFormat format = AdFormat::Rewarded;
  std::string placement;
  std::string network;
  double revenue = 0;  ///< US dollars
};

/// Advertising in full-screen units and one banner. A show ends with one `Hidden` or `DisplayFailed`, and `Rewarded`
/// comes before it; but some ads never say that they are over.
class IAds {
 public:
  virtual ~IAds() = default;

  /// Ends when ads can be loaded, which may be never.
  virtual engine::Task<void> Start(const std::vector<AdUnit>& units) = 0;
  virtual bool IsStarted() const = 0;

  virtual void Load(const std::string& unit) = 0;
  virtual bool IsReady(const std::string& unit) const = 0;
  virtual void Show(const std::string& unit, const std::string& placement) = 0;

  /// The banner lies at the lower edge of the screen, and loads anew by itself. Showing and hiding it is legal before
  /// it exists.
  virtual void CreateBanner(const std::string& unit) = 0;
  virtual void ShowBanner() = 0;
  virtual void HideBanner() = 0;
  virtual float GetBannerHeight() const = 0;  ///< pixels; 0 as long as none has loaded

  virtual const engine::Signal<AdEvent>& Happened() const = 0;

  /// Lets developers see its units and networks, where the service has something for that.
  virtual void ShowDebugger() {}
};

}  // namespace services
