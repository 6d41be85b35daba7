#pragma once
#include "engine/container/container.hpp"
#include "game/data/api/remote_models.hpp"
#include "game/lobby/api/lobby.hpp"
#include "game/lobby/api/tabs.hpp"

namespace game::lobby {

/// Which tabs and lists the lobby has, and which of them is open. There is one for each visit.
class UILobbyModel final : public Implements<INavigationService> {
 public:
  UILobbyModel(All<ILobbyTab> tabs, All<IHomeList> lists,
               const data::IRemoteModelProvider<data::UILobbyFooterViewRemoteModel>& footer,
               const data::IRemoteModelProvider<data::HomeScreenNavigationRemoteModel>& home);

  /// Those that somebody has bound and the remote values name; tabs in the order of these.
  const std::vector<ILobbyTab*>& GetTabs() const { return _tabs; }
  const std::vector<IHomeList*>& GetLists() const { return _lists; }
  /// One tab needs no footer.
  float GetFooterHeight() const { return _tabs.size() > 1 ? 236 : 0; }
  /// `None` at first.
  const Property<LobbyScreenType>& GetScreen() const { return _screen; }
  const Property<HomeScreenType>& GetList() const { return _list; }
  /// Somebody wants to go where the player is already.
  const Signal<>& OpenedAgain() const { return _openedAgain; }
  /// What the player has pressed, and what still loads or asks. Null otherwise.
  const Property<const IScreenEntry*>& GetPreparing() const { return _preparing; }

  /// As soon as the entry lets the player in; whatever is pressed later takes its place.
  void Enter(IScreenEntry& entry, std::function<void()> open);
  void Open(LobbyScreenType screen);
  void Open(HomeScreenType list);

  /// A screen that nobody has bound leads to the one that the lobby begins with.
  void NavigateTo(std::shared_ptr<const core::LobbySceneStatePayload> payload) override;
  std::shared_ptr<const core::LobbySceneStatePayload> GetPayload() const override { return _payload; }

 private:
  LobbyScreenType _default;
  std::vector<ILobbyTab*> _tabs;
  std::vector<IHomeList*> _lists;
  Property<LobbyScreenType> _screen{LobbyScreenType::None};
  Property<HomeScreenType> _list{HomeScreenType::None};
  Signal<> _openedAgain;
  Property<const IScreenEntry*> _preparing;
  std::shared_ptr<const core::LobbySceneStatePayload> _payload;

 public:
  Scope scope;
};

}  // namespace game::lobby
