#pragma once
#include "engine/records/json.hpp"
#include "engine/records/ordered_map.hpp"
#include "services/content_server/download_error.hpp"
#include "services/review/review.hpp"

namespace services {

enum class PaymentChoice { Buy, LeavePending, Decline, Cancel };
BOOST_DESCRIBE_ENUM(PaymentChoice, Buy, LeavePending, Decline, Cancel)

/// The last three are what real ads do now and then: they fail once they were seen, never say that they are over, or
/// say nothing at all.
enum class AdChoice { Watch, CloseEarly, FailToDisplay, FailLate, ForgetEnd, SayNothing };
BOOST_DESCRIBE_ENUM(AdChoice, Watch, CloseEarly, FailToDisplay, FailLate, ForgetEnd, SayNothing)

/// How the outside world behaves on this machine. Delays are in seconds; "fails" means that there is no answer. A
/// device that isn't online gets none from anybody.
struct LocalSettings {
  struct Time {
    std::string address;  ///< of a real server, "https://…/session/timestamp"; it is asked instead
    double delay = 0.05;
    bool fails = false;
    double offset = 0;  ///< seconds that the server is ahead of this machine
    BOOST_DESCRIBE_CLASS(Time, (), (address, delay, fails, offset), (), ())
  };
  struct Configuration {
    double delay = 0.05;
    bool fails = false;
    engine::OrderedMap<std::string, engine::Json> values;  ///< texts as they are, all else as JSON text
    BOOST_DESCRIBE_CLASS(Configuration, (), (delay, fails, values), (), ())
  };
  struct ContentServer {
    double delay = 0.05;
    double bytesPerSecond = 50e6;
    std::optional<DownloadError> error;  ///< each download ends with it halfway
    BOOST_DESCRIBE_CLASS(ContentServer, (), (delay, bytesPerSecond, error), (), ())
  };
  struct Device {
    bool isOnline = true;
    std::string installer = "local";
    std::string language;       ///< "de" or "es-MX"; empty: this machine's
    std::string advertisingId;  ///< empty when the player keeps it secret
    double clockOffset = 0;     ///< seconds by which the device's clock is ahead of this machine's
    BOOST_DESCRIBE_CLASS(Device, (), (isOnline, installer, language, advertisingId, clockOffset), (), ())
  };
  struct SavedGames {
    double delay = 0.2;
    bool fails = false;
    bool signsIn = true;
    std::string account = "player";  ///< each account has a folder of its own
    std::string folder;              ///< of the accounts; devices that share it play as one player's
    BOOST_DESCRIBE_CLASS(SavedGames, (), (delay, fails, signsIn, account, folder), (), ())
  };
  /// Ads of one format.
  struct Ad {
    bool exists = true;
    double delay = 0.5;              ///< of each load
    double seconds = 10;             ///< that one lasts
    std::optional<AdChoice> answer;  ///< without it, the player decides
    double revenue = 0.01;           ///< US dollars for each
    BOOST_DESCRIBE_CLASS(Ad, (), (exists, delay, seconds, answer, revenue), (), ())
  };
  struct Consent {
    bool exists = true;
    bool fails = false;
    std::optional<bool> answer;  ///< without it, the player decides
    BOOST_DESCRIBE_CLASS(Consent, (), (exists, fails, answer), (), ())
  };
  struct Ads {
    bool starts = true;
    double delay = 0.5;  ///< of the start
    Ad rewarded, interstitial, appOpen;
    Ad banner{.exists = false, .seconds = 30, .revenue = 0.001};
    float bannerHeight = 120;  ///< pixels
    Consent consent;
    BOOST_DESCRIBE_CLASS(Ads, (), (starts, delay, rewarded, interstitial, appOpen, banner, bannerHeight, consent), (),
                         ())
  };
  struct Store {
    double delay = 0.3;
    bool fails = false;                   ///< to start
    std::optional<PaymentChoice> answer;  ///< without it, the player is asked
    double paymentDelay = 0;              ///< until the game hears of a payment
    bool losesConfirmations = false;
    std::string currency = "USD";
    double priceFactor = 1;  ///< what a dollar is in that currency
    bool hasSubscriptionsEnded = false;
    BOOST_DESCRIBE_CLASS(Store, (),
                         (delay, fails, answer, paymentDelay, losesConfirmations, currency, priceFactor,
                          hasSubscriptionsEnded),
                         (), ())
  };
  struct Identity {
    double delay = 0.05;
    bool fails = false;
    BOOST_DESCRIBE_CLASS(Identity, (), (delay, fails), (), ())
  };
  struct Notifications {
    bool areAllowed = true;
    BOOST_DESCRIBE_CLASS(Notifications, (), (areAllowed), (), ())
  };
  struct Push {
    std::string message;  ///< arrives whenever it changes
    BOOST_DESCRIBE_CLASS(Push, (), (message), (), ())
  };
  struct Review {
    double delay = 0.3;
    ReviewError error = ReviewError::NoError;
    BOOST_DESCRIBE_CLASS(Review, (), (delay, error), (), ())
  };
  struct Uploads {
    double delay = 0.3;
    bool fails = false;
    BOOST_DESCRIBE_CLASS(Uploads, (), (delay, fails), (), ())
  };
  struct Support {
    bool hasHelpPage = true;
    BOOST_DESCRIBE_CLASS(Support, (), (hasHelpPage), (), ())
  };

  Time time;
  Configuration configuration;
  ContentServer contentServer;
  Device device;
  SavedGames savedGames;
  Ads ads;
  Store store;
  Identity identity;
  Notifications notifications;
  Push push;
  Review review;
  Support support;
  Uploads uploads;
  BOOST_DESCRIBE_CLASS(LocalSettings, (),
                       (time, configuration, contentServer, device, savedGames, ads, store, identity, notifications,
                        push, review, support, uploads),
                       (), ())
};

}  // namespace services
