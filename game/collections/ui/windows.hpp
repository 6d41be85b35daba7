#pragma once
#include "game/game.hpp"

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

/// Explains collections.
struct UIWindowCollectionsTips {
  static constexpr std::string_view kName = "UIWindowCollectionsTips";
};

}  // namespace game::collections
