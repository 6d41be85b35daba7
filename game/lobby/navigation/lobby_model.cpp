#include "game/lobby/navigation/lobby_model.hpp"

#include "game/core/api/lobby_payload.hpp"

namespace game::lobby {
namespace {

template <class Entry, class Type>
bool Has(const std::vector<Entry*>& entries, Type type) {
  return std::ranges::find(entries, type, &Entry::GetType) != entries.end();
}

/// In this order, each once.
template <class Entry, class Type>
std::vector<Entry*> Sort(const All<Entry>& entries, const std::vector<Type>& order) {
  std::vector<Entry*> sorted;
  for (Type type : order)
    for (auto* entry : entries)
      if (entry->GetType() == type && !Has(sorted, type)) sorted.push_back(entry);
  return sorted;
}

/// The remote value says which lists there are. They stand in the order of their types.
std::vector<HomeScreenType> Arrange(std::vector<HomeScreenType> lists) {
  std::ranges::sort(lists);
  return lists;
}

/// The list that a way into the lobby leads to.
HomeScreenType GetListFor(const core::LobbySceneStatePayload& payload) {
  if (dynamic_cast<const core::ClassicScreenPayload*>(&payload)) return HomeScreenType::Classic;
  if (dynamic_cast<const core::PremiumScreenPayload*>(&payload)) return HomeScreenType::Premium;
  if (dynamic_cast<const core::DailyScreenPayload*>(&payload)) return HomeScreenType::Daily;
  return HomeScreenType::None;
}

}  // namespace

UILobbyModel::UILobbyModel(All<ILobbyTab> tabs, All<IHomeList> lists,
                           const data::IRemoteModelProvider<data::UILobbyFooterViewRemoteModel>& footer,
                           const data::IRemoteModelProvider<data::HomeScreenNavigationRemoteModel>& home)
    : _default(footer.GetModel().Default),
      _tabs(Sort(tabs, footer.GetModel().Order)),
      _lists(Sort(lists, Arrange(home.GetModel().Data))) {}

void UILobbyModel::Enter(IScreenEntry& entry, std::function<void()> open) {
  scope.Cancel();
  scope.Start([this, &entry, open]() -> Task<> {
    struct Guard {
      ~Guard() { preparing.Set(nullptr); }
      Property<const IScreenEntry*>& preparing;
    };
    Guard guard{_preparing};
    _preparing.Set(&entry);
    if (co_await entry.Prepare()) open();
  });
}

void UILobbyModel::Open(LobbyScreenType screen) {
  if (screen != LobbyScreenType::None && screen == _screen.Get()) return void(_openedAgain.Emit());
  if (Has(_tabs, screen)) return _screen.Set(screen);
  if (_screen.Get() != LobbyScreenType::None || _tabs.empty()) return;
  _screen.Set(Has(_tabs, _default) ? _default : _tabs.front()->GetType());
}

void UILobbyModel::Open(HomeScreenType list) {
  if (Has(_lists, list)) return _list.Set(list);
  if (_list.Get() == HomeScreenType::None && !_lists.empty()) _list.Set(_lists.front()->GetType());
}

void UILobbyModel::NavigateTo(std::shared_ptr<const core::LobbySceneStatePayload> payload) {
  _payload = payload;
  Open(GetListFor(*payload));
  const LobbyScreenType screen = payload->ForceScreen;
  const auto tab = std::ranges::find(_tabs, screen, &ILobbyTab::GetType);
  // The first one stands there when the lobby comes into view.
  if (tab == _tabs.end() || _screen.Get() == LobbyScreenType::None) return Open(screen);
  Enter(**tab, [this, screen] { Open(screen); });
}

}  // namespace game::lobby
