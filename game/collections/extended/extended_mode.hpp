#pragma once
#include "game/collections/model/saved_progress.hpp"
#include "game/player_data/api/user_data.hpp"

namespace game::collections {

/// Whether those players get the extended mode who are through with the base one, or have yet to begin.
struct CollectionExtRemoteModel {
  static constexpr std::string_view kKey = "collections_extended";
  std::string Version = "0.0.1";
  bool IsEnabled = true;
  BOOST_DESCRIBE_CLASS(CollectionExtRemoteModel, (), (Version, IsEnabled), (), ())
};

/// In the extended mode the player gets a new set of collections after each collector's reward.
struct ICollectionsExtendedModeProvider {
  virtual ~ICollectionsExtendedModeProvider() = default;
  virtual bool IsExtendedMode() const = 0;
};

class CollectionsExtendedModeProvider final : public Implements<ICollectionsExtendedModeProvider> {
 public:
  explicit CollectionsExtendedModeProvider(player_data::IUserDataProvider<CollectionsExtUserModelFacade>& progress)
      : _progress(progress) {}
  bool IsExtendedMode() const override { return _progress.GetData().IsModeApplied; }

 private:
  player_data::IUserDataProvider<CollectionsExtUserModelFacade>& _progress;
};

}  // namespace game::collections
