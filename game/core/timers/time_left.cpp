#include "engine/texts/localization_provider.hpp"
#include "game/core/api/timers.hpp"
#include "game/ui/api/text_sprite.hpp"

namespace game::core {

std::string TimeLeftString(TimeSpan duration, const ILocalizationProvider& texts) {
  const auto write = [&](std::string key, int large, int small) {
    return texts.GetText({{std::move(key), {}}, {{"0", large}, {"1", small}}});
  };
  if (duration.Days() >= 1) return write("time_days", duration.Days(), duration.Hours());
  if (duration.Hours() >= 1) return write("time_hours", duration.Hours(), duration.Minutes());
  if (duration.Minutes() >= 1) return write("time_minutes", duration.Minutes(), duration.Seconds());
  return fmt::format("00:{:02}", std::max(0, duration.Seconds()));
}

std::string AdaptiveTimerFormat(unsigned seconds, int count) {
  if (seconds == 0) return {};
  const auto time = TimeSpan::FromSeconds(seconds);
  std::vector<std::string> parts;
  if (time.Days() > 0) parts.push_back(fmt::format("{}D", time.Days()));
  if (time.Hours() > 0) parts.push_back(fmt::format("{:02}H", time.Hours()));
  if (time.Minutes() > 0) parts.push_back(fmt::format("{:02}M", time.Minutes()));
  parts.push_back(fmt::format("{:02}S", time.Seconds()));
  parts.resize(std::min(parts.size(), std::size_t(std::max(count, 0))));
  return fmt::format("{}", fmt::join(parts, " "));
}

std::string ToClock(int seconds) { return fmt::format("{:02}:{:02}", seconds / 60, seconds % 60); }

std::string NoConnectionText(const ILocalizationProvider& texts) {
  return ui::TextSprite("no-connection-icon") + " " + texts.GetLocalizationTextByKey("no_connection");
}

Bag ObserveTicksAsGenericFormated(const ITimer& timer, const ILocalizationProvider& texts,
                                  std::function<void(const std::string&)> onTick,
                                  std::function<void(const std::string&)> onSyncing) {
  Bag subscriptions;
  subscriptions.Add(timer.GetRemainingSeconds().Bind(
      [onTick, &texts](double seconds) { onTick(TimeLeftString(TimeSpan::FromSeconds(seconds), texts)); }));
  subscriptions.Add(timer.GetState().Bind([onSyncing, &texts](TimerStateEnum state) {
    if (state == TimerStateEnum::Syncing) onSyncing(NoConnectionText(texts));
  }));
  return subscriptions;
}

}  // namespace game::core
