#pragma once
#include "engine/container/implements.hpp"
#include "game/tutorials/api/feature_type.hpp"
#include "game/ui/api/notifications.hpp"

namespace game::tutorials {

/// Published once for each feature, when it opens.
struct FeatureUnlockEvent final : Implements<ui::INotificationMessage> {
  FeatureUnlockEvent(FeatureType type, std::string message, std::function<bool()> isNews = {})
      : Type(type), Message(std::move(message)), IsNews(std::move(isNews)) {}

  /// Small features are announced without a background.
  std::string_view GetNotificationPanel() const override {
    using enum FeatureType;
    if (Message.empty()) return {};
    return Type == WheelOfFortune || Type == DailyEpisodeReward || Type == Task
               ? "UnlockFeatureNotificationPanelWithoutBackgroundView"
               : "UnlockFeatureNotificationPanelView";
  }
  std::any GetPayload() const override { return *this; }
  std::function<bool()> GetIsNews() const override { return IsNews; }

  FeatureType Type;
  /// The key of its text; empty where the feature opens silently.
  std::string Message;
  std::function<bool()> IsNews;
};

}  // namespace game::tutorials
