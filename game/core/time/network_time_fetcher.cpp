#include "game/core/time/network_time_fetcher.hpp"

#include "engine/files/preferences.hpp"
#include "game/core/api/build_settings.hpp"
#include "game/core/api/clocks.hpp"
#include "services/time/time_server.hpp"

namespace game::core {
namespace {

struct Answer {
  double timestamp = 0;
};
BOOST_DESCRIBE_STRUCT(Answer, (), (timestamp))

}  // namespace

Task<DateTime> NetworkTimeFetcher::GetTime(Token token) {
  if (_settings.WithDebugFeat && _preferences.GetInt("debug.games.zelmor.use_local_time") == 1)
    co_return _localTime.GetUtcTime();
  Answer answer;
  ReadJson(answer, co_await _server.Fetch(token));
  constexpr double kMostSeconds = 1e11;                           // in the year 5138
  if (answer.timestamp > kMostSeconds) answer.timestamp /= 1000;  // milliseconds
  if (answer.timestamp <= 0 || answer.timestamp > kMostSeconds)
    throw std::runtime_error("The time server's answer has no time");
  co_return DateTime::FromUnixSeconds(0).AddSeconds(answer.timestamp);
}

}  // namespace game::core
