#pragma once
#include <set>

#include "engine/container/message_broker.hpp"
#include "game/core/api/initialization.hpp"
#include "game/data/api/for_platform.hpp"
#include "game/data/api/remote_configuration.hpp"
#include "game/data/api/sheets.hpp"
#include "game/platform/api/achievement_type.hpp"
#include "game/platform/api/social.hpp"
#include "game/player_data/api/feature_models.hpp"
#include "game/player_data/api/user_data.hpp"
#include "services/achievements/achievements.hpp"

namespace game::ui {
struct IWindowsService;
}

namespace game::platform {

/// Something to be proud of: so much of what is counted. The ids are those of the player's account.
struct AchievementsData : data::SheetData {
  static constexpr data::Sheet kSheet{"AchievementsData", "Achievements"};
  platform::AchievementType AchievementType = platform::AchievementType::None;
  int Amount = 0;
  std::string AndroidAchievementID, IOSAchievementID;

  const std::string& GetAchievementID(bool isIOS = data::kIsIOS) const {
    return data::ForPlatform(AndroidAchievementID, IOSAchievementID, isIOS);
  }

  BOOST_DESCRIBE_CLASS(AchievementsData, (data::SheetData),
                       (AchievementType, Amount, AndroidAchievementID, IOSAchievementID), (), ())
};

struct AchievementsRemoteModel : data::StatusCachedRemoteModel {
  static constexpr std::string_view kKey = "achievements_config";
  /// Seconds between two reports.
  int SendingInterval = 300;
  BOOST_DESCRIBE_CLASS(AchievementsRemoteModel, (data::StatusCachedRemoteModel), (SendingInterval), (), ())
};

/// Counts what achievements are for, and reports it to the player's account: now and then, and at once when one is
/// reached. While the player is signed out it goes on counting.
class AchievementsBook final
    : public Extends<MessageReceiver<IAchievementMessage>, core::IInitializable<core::PreloaderInitializeState>> {
 public:
  AchievementsBook(MessageBroker& broker, player_data::IUserDataProvider<player_data::AchievementsUserModel>& counts,
                   data::ISheetDataProvider<AchievementsData>& table,
                   const data::IRemoteModelProvider<AchievementsRemoteModel>& setting, IAchievements& achievements,
                   ISocialExtended& account, ui::IWindowsService& windows)
      : Extends(broker),
        _counts(counts),
        _table(table),
        _setting(setting),
        _achievements(achievements),
        _account(account),
        _windows(windows) {}

  void Initialization() override;
  void OnReceive(const IAchievementMessage& message) override;
  bool IsEnabled() const { return _setting.GetModel().IsEnabled; }
  /// The account's list. The player may have to sign in first; who doesn't is told why there is none.
  void Show();

 private:
  Task<> ReportNowAndThen();
  Task<> SignInAndShow();
  void Report();

  player_data::IUserDataProvider<player_data::AchievementsUserModel>& _counts;
  data::ISheetDataProvider<AchievementsData>& _table;
  const data::IRemoteModelProvider<AchievementsRemoteModel>& _setting;
  IAchievements& _achievements;
  ISocialExtended& _account;
  ui::IWindowsService& _windows;
  std::set<AchievementType> _changed;
  Scope _showing;

 public:
  Scope scope;
};

}  // namespace game::platform
