#include "game/assets/server/server_routes.hpp"

#include "engine/async/raised.hpp"
#include "engine/async/waits.hpp"
#include "engine/log/logger.hpp"

namespace game::assets {
namespace {

const Logger kLogger("AddressablesLog");

bool HasHost(const WebRequest& request) { return request.address.find("://") != std::string::npos; }

DateTime GetUtcNow() {
  return DateTime::FromUnixSeconds(std::chrono::system_clock::to_time_t(std::chrono::system_clock::now()));
}

/// What stands between the first `begin` and the next `end`.
std::optional<std::string> FindBetween(std::string_view text, std::string_view begin, std::string_view end) {
  const auto start = text.find(begin);
  if (start == text.npos) return std::nullopt;
  const auto stop = text.find(end, start + begin.size());
  if (stop == text.npos) return std::nullopt;
  return std::string(text.substr(start + begin.size(), stop - start - begin.size()));
}

}  // namespace

// ---- the nearest region

NearestRegion::NearestRegion(IServerRoute& route, MainQueue& mainQueue, bool isDebugBuild)
    : _route(route), _web(mainQueue), _region(isDebugBuild ? "us-west-2" : "us-east-2") {
  _web.onSend = [this](WebRequest& request) { _route.WebRequestOverride(request); };
}

// The request is signed for the region that is known so far. If another one is nearer, its refusal says which.
Task<> NearestRegion::GetRegion(Token token) {
  if (_isFetching) co_return;
  const Raised fetching(_isFetching);
  try {
    const auto answer = co_await _web.Send({.address = _route.GetHost() + "/access.json"}).Quiet(token);
    if (!answer) co_return;
  } catch (const WebError& error) {
    const auto region = FindBetween(error.what(), "<Region>", "</Region>");
    if (!region) {
      kLogger.Error("[AwsRegionProvider] {0}", error.what());
      co_return;
    }
    _region = *region;
  }
  _isSuccessFetch = true;
  kLogger.Information("[AwsRegionProvider] Region: {0}", _region);
}

// ---- ways to the server

void NearestRegionRoute::WebRequestOverride(WebRequest& request) {
  if (!HasHost(request)) return;
  RegionSigner{"s3", GetRegion(), _settings.Credentials}.SignRequest(request, GetUtcNow());
}

Task<> NearestRegionRoute::SetupAsync(Token token) {
  co_await regions.GetRegion(token);
  if (!regions.IsSuccessFetch()) scope.Start([this] { return Retry(); });
}

Task<> NearestRegionRoute::Retry() {
  for (double delay = 10; !regions.IsSuccessFetch(); delay = std::min(delay + 1, 30.0)) {
    co_await regions.GetRegion(Token());
    co_await DelayReal(delay);
  }
}

void AnyRegionRoute::WebRequestOverride(WebRequest& request) {
  if (HasHost(request)) GlobalSigner{"s3", _settings.Credentials}.SignRequest(request, GetUtcNow());
}

Task<> BucketRoute::SetupAsync(Token token) {
  co_await _nearest.regions.GetRegion(token);
  _host = _settings.GetHost(GetRegion());
}

}  // namespace game::assets
