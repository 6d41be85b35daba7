#pragma once
#include "engine/container/message_broker.hpp"
#include "engine/files/data_folder.hpp"
#include "game/characters/api/characters.hpp"
#include "game/core/api/messages.hpp"
#include "game/events/progress/events_facade.hpp"
#include "game/events/ranking/ranking_tables.hpp"
#include "game/player_data/api/avatar.hpp"

namespace game::events {

struct EventPointsModel {
  /// Of which moment they are.
  std::string _date;
  int Value = 0;
  BOOST_DESCRIBE_CLASS(EventPointsModel, (), (_date, Value), (), ())
};

struct BotAvatar {
  bool WasSelected = false;
  std::vector<player_data::WardrobeItem> Parts;
  /// What they wear.
  std::vector<std::string> AvailableParts;
  BOOST_DESCRIBE_CLASS(BotAvatar, (), (WasSelected, Parts, AvailableParts), (), ())
};

/// Another player of an event.
struct BotModel {
  SavedName name;
  int basePoints = 0;
  /// Of the event, as it was then.
  float pointsDifference = 0;
  float frequency = 1;
  EventPointsModel points;
  BotAvatar avatar;
  BOOST_DESCRIBE_CLASS(BotModel, (), (name, basePoints, pointsDifference, frequency, points, avatar), (), ())
};

struct EventRankingModel {
  std::string EventID;
  std::vector<BotModel> Players;
  BOOST_DESCRIBE_CLASS(EventRankingModel, (), (EventID, Players), (), ())
};

/// Somebody in the list.
struct RankingRow {
  std::string Name;
  int Points = 0;
  /// Of the wardrobe; empty for the player, who wears what they wear.
  std::vector<std::string> Clothes;
  bool IsPlayer = false;
};

/// How many points somebody with such a budget has so many hours after the event's beginning.
int GetBotPoints(int basePoints, float frequency, double hours, double eventHours);

/// The list of an event. There is no server: the others are made once, kept in a file, and follow the clock until the
/// event's end.
class EventRanking final : public MessageReceiver<core::LobbyExitMessage> {
 public:
  EventRanking(MessageBroker& broker, const DataFolder& files, const data::ISheetDataProvider<BotConfigData>& rhythms,
               const data::ISheetDataProvider<BotNameData>& names,
               const data::ISheetDataProvider<BotPointsData>& points, const characters::IWardrobeItemsFacade& wardrobe,
               const core::IServerTimeProvider& clock, player_data::IUserDataProvider<EventUserModel>& data,
               player_data::ISaveTriggerProvider& saving)
      : MessageReceiver(broker),
        _files(files),
        _rhythms(rhythms),
        _names(names),
        _points(points),
        _wardrobe(wardrobe),
        _clock(clock),
        _data(data),
        _saving(saving) {}

  /// With the player, the best first. With equal points the player stands below.
  std::vector<RankingRow> GetRows(const EventConfigData& event, int playersPoints);
  std::vector<RankingRow> GetRows(const EventConfigData& event) { return GetRows(event, GetPoints(event)); }
  /// From 1.
  static int GetPlace(const std::vector<RankingRow>& rows);
  /// Once the player has seen the end, the one that they had there.
  int GetPlace(const EventConfigData& event);

  int GetPoints(const EventConfigData& event) const;
  void AddPoints(const EventConfigData& event, int points);
  const std::string& GetName();
  /// One of blanks changes nothing.
  void SetName(std::string name);

 private:
  void OnReceive(const core::LobbyExitMessage&) override;
  /// Null until they have.
  const CompletedEventModel* TryGetEnd(std::string_view eventId) const;

  EventRankingModel& Get(const EventConfigData& event);
  EventRankingModel Make(const EventConfigData& event) const;
  std::vector<std::string> DrawNames(std::size_t count) const;
  void Write(const EventRankingModel& ranking) const;

  const DataFolder& _files;
  const data::ISheetDataProvider<BotConfigData>& _rhythms;
  const data::ISheetDataProvider<BotNameData>& _names;
  const data::ISheetDataProvider<BotPointsData>& _points;
  const characters::IWardrobeItemsFacade& _wardrobe;
  const core::IServerTimeProvider& _clock;
  player_data::IUserDataProvider<EventUserModel>& _data;
  player_data::ISaveTriggerProvider& _saving;
  std::map<std::string, EventRankingModel> _rankings;
};

}  // namespace game::events
