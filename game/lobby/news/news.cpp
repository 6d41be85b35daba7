#include "game/lobby/news/news.hpp"

namespace game::lobby {

constexpr std::string_view kSeenKey = "games.zelmor.last_news_update";

std::string NewsText::Get(std::string_view locale) const {
  auto text = Localization.find(std::string(locale));
  if (text == Localization.end()) text = Localization.find("en");
  return text == Localization.end() ? "" : text->second;
}

Task<> NewsController::TryOpenNewsWindow() {
  const auto news = _news.GetModel();
  const auto seen = _preferences.GetRecord<DateTime>(kSeenKey);
  if (news.Messages.empty() || (seen.IsSet() && seen.Date() == news.LastUpdate.Date())) co_return;
  if (co_await _windows.Show<UIWindowNews>(news.Messages)) _preferences.SetRecord(kSeenKey, news.LastUpdate);
}

}  // namespace game::lobby
