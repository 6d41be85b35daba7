#pragma once
#include "game/data/api/reward.hpp"

// The windows of collections. Where nothing else is said, they are opened with the id of a collection.
namespace game::collections {

/// Its items, its reward, and the button that charges it.
struct UIWindowCollection {
  static constexpr std::string_view kName = "UIWindowCollection";
  using Payload = std::string;
};

/// Hands out the reward of a charged collection.
struct UIWindowCollectionReward {
  static constexpr std::string_view kName = "UIWindowCollectionReward";
  using Payload = std::string;
};

/// Shows a way to what is missing: an item, or stars.
struct UIWindowCollectionBuy {
  static constexpr std::string_view kName = "UIWindowCollectionBuy";
  struct Payload {
    std::string CollectionID;
    /// Empty when it is about stars.
    std::string ItemID;
  };
};

/// What is still to be done for a group of them.
struct UIWindowCollectionIntermediate {
  static constexpr std::string_view kName = "UIWindowCollectionIntermediate";
  struct Payload {
    std::vector<std::string> CollectionIDs;
    int CollectionRequiredNum = 0, RestDays = 0;
  };
};

/// What a group of them has brought.
struct UIWindowCollectionFinished {
  static constexpr std::string_view kName = "UIWindowCollectionFinished";
  struct Payload {
    std::vector<std::string> CollectionIDs;
    data::Rewards Rewards;
    int CompletedCollectionsNum = 0, TotalCollectionsNum = 0;
  };
};

/// Presents a new one.
struct UIWindowCollectionAvailable {
  static constexpr std::string_view kName = "UIWindowCollectionAvailable";
  using Payload = std::string;
};

/// Sells more time for one.
struct UIWindowCollectionExtension {
  static constexpr std::string_view kName = "UIWindowCollectionExtension";
  using Payload = std::string;
};

/// Explains collections.
struct UIWindowCollectionsTips {
  static constexpr std::string_view kName = "UIWindowCollectionsTips";
};

}  // namespace game::collections
