/*
 * Counts launches and time in the app, and adds up what the player brings in. The identity is
 * saved at the start, every ten seconds and at the end; earnings are saved as they arrive through
 * `LocalWorld::earned`. `_identity` keeps the total from the start of the run, and `GetIdentity`
 * adds the running time to a copy, so repeated saves don't count the same seconds twice.
 */
#include "services/publisher/local_publisher.hpp"

#include "engine/async/waits.hpp"
#include "engine/net/crypto.hpp"

namespace services {

LocalPublisher::LocalPublisher(LocalWorld& world)
    : _world(world), _document(world.GetData().GetPath("services/publisher")), _start(engine::Now().unscaled) {
  std::optional<std::string> text;
  LocalWorld::LogErrors("publisher", [&] { text = _document.Load(); });
  // If loading throws, `text` stays unset and `Save` writes nothing in this run, which leaves the
  // document as it was. An empty text counts as read, but there is nothing to parse.
  _isKnown = text.has_value();
  if (_isKnown && !text->empty())
    LocalWorld::LogErrors("publisher", [&] { _identity = engine::FromJson<PlayerIdentity>(*text); });
  if (_identity.userId.empty()) _identity.userId = engine::ToHex(engine::RandomBytes(16));
  ++_identity.launches;
  // At once, so that a run shorter than ten seconds counts as a launch too.
  Save();
  _earnings = world.Load<Earnings>("earnings");
  if (!_earnings.installed.IsSet()) {
    _earnings.installed = world.GetUtcNow();
    world.Save("earnings", _earnings);
  }
  // Only after the earnings are loaded, since `Note` adds to the totals and writes them back.
  scope.Add(world.earned.Subscribe([this](const Earning& earning) { Note(earning); }));
  scope.Start([this] { return SaveAgainAndAgain(); });
}

// Keeps the seconds since the last periodic save.
LocalPublisher::~LocalPublisher() { Save(); }

engine::Task<void> LocalPublisher::SaveAgainAndAgain() {
  for (;;) {
    co_await engine::DelayReal(10);
    Save();
  }
}

void LocalPublisher::Save() {
  if (_isKnown) _document.Save(engine::WriteJson(GetIdentity()));
}

PlayerIdentity LocalPublisher::GetIdentity() const {
  PlayerIdentity identity = _identity;
  // With 100 seconds saved and a start at 5, a call at 25 gives 120 and one at 35 gives 130.
  identity.totalSeconds += engine::Now().unscaled - _start;
  return identity;
}

void LocalPublisher::Note(Earning earning) {
  constexpr double kMonth = 30;
  // Whatever isn't a purchase is added to the ads.
  const bool isPurchase = earning.source == "Purchase";
  (isPurchase ? _earnings.purchases : _earnings.ads) += earning.dollars;
  if (isPurchase) _earnings.lastPurchase = earning.name;
  earning.time = _world.GetUtcNow();
  // Drops entries older than 30 days from the list; the totals above still contain them.
  std::erase_if(_earnings.last, [&](auto& other) { return other.time < earning.time.AddDays(-kMonth); });
  _earnings.last.push_back(std::move(earning));
  _world.Save("earnings", _earnings);
}

PlayerHistory LocalPublisher::GetHistory() const {
  PlayerHistory history{.installed = _earnings.installed,
                        .adRevenue = _earnings.ads,
                        .purchaseRevenue = _earnings.purchases,
                        .lastPurchase = _earnings.lastPurchase};
  for (auto& earning : _earnings.last) {
    history.lastMonthRevenue += earning.dollars;
    if (earning.source == "Rewarded") history.rewardedAds.push_back(earning.name);
    if (earning.source == "Interstitial") history.interstitials.push_back(earning.name);
    if (earning.source == "Banner") history.banners.push_back(earning.name);
  }
  for (const char* library : {"Attribution", "SocialNetwork", "Analytics", "AdMediation"})
    history.versions[library + std::string("Version")] = "local";
  return history;
}

}  // namespace services
