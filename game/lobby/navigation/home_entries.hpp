#pragma once
#include "engine/container/implements.hpp"
#include "game/lobby/api/tabs.hpp"

namespace game::lobby {

class HomeTab final : public Implements<ILobbyTab> {
 public:
  LobbyScreenType GetType() const override { return LobbyScreenType::Home; }
  std::string_view GetTitle() const override { return "lobby_home"; }
  std::string_view GetIcon() const override { return "ui/house-icon"; }
  std::string_view GetScreen() const override { return "HomeScreen"; }
};

class ClassicSeasons final : public Implements<IHomeList> {
 public:
  HomeScreenType GetType() const override { return HomeScreenType::Classic; }
  std::string_view GetTitle() const override { return "lobby_seasons"; }
  std::string_view GetScreen() const override { return "SeasonList"; }
};

class PremiumSeasons final : public Implements<IHomeList> {
 public:
  HomeScreenType GetType() const override { return HomeScreenType::Premium; }
  std::string_view GetTitle() const override { return "lobby_premium_seasons"; }
  std::string_view GetScreen() const override { return "PremiumSeasonList"; }
};

}  // namespace game::lobby
