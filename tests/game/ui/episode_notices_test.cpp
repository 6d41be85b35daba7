#include <gtest/gtest.h>

#include "game/ui/notifications/episode_notification_opener.hpp"

namespace game::ui {
namespace {

struct Panels final : Implements<INotificationPanelService> {
  bool IsEnabled() const override { return isEnabled; }
  void SetIsEnabled(bool isOn) override { isEnabled = isOn; }
  void Pause() override {}
  void Resume() override {}
  void OpenPanel(std::string_view, std::any) override {}
  void CloseCurrentPanel(bool) override {}
  void ClearQueue() override {}
  const Signal<>& OnPanelOpened() const override { return never; }
  const Signal<>& OnPanelClosed() const override { return never; }
  bool isEnabled = false;
  Signal<> never;
};

struct Features final : Implements<tutorials::IFeatureUnlockProvider> {
  bool IsUnlocked(tutorials::FeatureType) const override { return false; }
  std::optional<data::SeasonEpisode> GetUnlockCondition(tutorials::FeatureType) const override { return {}; }
  void TryUnlockAllFeatures() override { ++count; }
  void TryUnlockAllFeaturesFromLobby() override {}
  int count = 0;
};

TEST(EpisodeNotices, ComeInAllLevelsButTheVeryFirst) {
  using enum level::GameModeType;
  MessageBroker broker;
  Panels panels;
  Features features;
  EpisodeNotificationOpener opener(broker, panels, features);
  opener.Initialize();
  const std::pair<level::EpisodeSettings, bool> cases[]{{{Classic, "countryside", 1}, false},
                                                        {{Classic, "countryside", 2}, true},
                                                        {{Classic, "asian_adventure", 1}, true}};
  for (auto& [episode, isEnabled] : cases) {
    broker.Publish(level::MessageEpisodeStarted(episode));
    EXPECT_EQ(panels.isEnabled, isEnabled) << episode.ToString();
    broker.Publish(level::MessageInternalLocationStatus(true));
    EXPECT_FALSE(panels.isEnabled) << "over a close-up";
    broker.Publish(level::MessageInternalLocationStatus(false));
    EXPECT_EQ(panels.isEnabled, isEnabled) << episode.ToString();
    broker.Publish(level::MessageEpisodeCompleted(episode));
    EXPECT_FALSE(panels.isEnabled);
  }
}

}  // namespace
}  // namespace game::ui
