#pragma once
#include "engine/container/implements.hpp"
#include "engine/files/preferences.hpp"
#include "engine/records/date_time.hpp"
#include "engine/records/ordered_map.hpp"
#include "game/data/api/remote_configuration.hpp"
#include "game/ui/api/window_service.hpp"

namespace game::lobby {

/// A text in several languages, by their codes.
struct NewsText {
  OrderedMap<std::string, std::string> Localization;
  /// In English where there is none in that language.
  std::string Get(std::string_view locale) const;
  BOOST_DESCRIBE_CLASS(NewsText, (), (Localization), (), ())
};

struct NewsDate {
  engine::DateTime DateTime;
  BOOST_DESCRIBE_CLASS(NewsDate, (), (DateTime), (), ())
};

struct NewsMessage {
  NewsDate Date;
  NewsText Title, Context;
  BOOST_DESCRIBE_CLASS(NewsMessage, (), (Date, Title, Context), (), ())
};

struct NewsMessagesRemoteModel {
  static constexpr std::string_view kKey = "news_messages";
  std::string Version = "0.0.1";
  DateTime LastUpdate;
  /// The newest one last.
  std::vector<NewsMessage> Messages;
  BOOST_DESCRIBE_CLASS(NewsMessagesRemoteModel, (), (Version, LastUpdate, Messages), (), ())
};

/// Shows the messages, the newest on top.
struct UIWindowNews {
  static constexpr std::string_view kName = "UIWindowNews";
  /// The newest one last.
  using Payload = std::vector<NewsMessage>;
};

/// Opens the news once for each day on which they have changed.
class NewsController final {
 public:
  NewsController(ui::IWindowsService& windows, const data::IRemoteModelProvider<NewsMessagesRemoteModel>& news,
                 Preferences& preferences)
      : _windows(windows), _news(news), _preferences(preferences) {}

  /// Ends when the player has seen them, at once if there is nothing new.
  Task<> TryOpenNewsWindow();

 private:
  ui::IWindowsService& _windows;
  const data::IRemoteModelProvider<NewsMessagesRemoteModel>& _news;
  Preferences& _preferences;

 public:
  Scope scope;
};

}  // namespace game::lobby
