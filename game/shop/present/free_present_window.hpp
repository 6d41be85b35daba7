#pragma once
#include "game/shop/present/free_present.hpp"

namespace game::shop {

/// The present, being opened.
struct UIWindowFreePresent {
  static constexpr std::string_view kName = "UIWindowFreePresent";
  struct Payload {
    std::string ProductId;
    data::Rewards Rewards;
  };
};

}  // namespace game::shop
