#pragma once
#include "engine/container/parameters.hpp"
#include "engine/scene/reference_fields.hpp"
#include "game/lobby/api/seasons.hpp"
#include "game/lobby/api/tabs.hpp"

namespace game::lobby {

class UILobbyModel;
class UINavigationButtonView;

/// The home tab: a living picture, and before it a list, a switch to the other lists, and the buttons of features.
class HomeScreen final : public Component {
 public:
  void Inject(UILobbyModel& model, All<IHomeButton> buttons, const IClassicSeasonCompletionProvider& seasons) {
    _model = &model, _buttons = std::move(buttons), _seasons = &seasons;
  }
  void OnCreated() override;
  void OnDestroyed() override { _change.Close(); }

  /// That of a season. It is only in memory while it is seen.
  void ShowPicture(const std::string& seasonId);

 private:
  void AddButtons();
  void Show(HomeScreenType list);
  Task<> ChangePicture(Ref<Object> before);

  Ref<Object> _picture, _lists, _toggles, _left, _right;
  BOOST_DESCRIBE_CLASS(HomeScreen, (), (), (), (_picture, _lists, _toggles, _left, _right))

  UILobbyModel* _model = nullptr;
  All<IHomeButton> _buttons;
  const IClassicSeasonCompletionProvider* _seasons = nullptr;
  std::map<HomeScreenType, Ref<UINavigationButtonView>> _toggleOf;
  std::map<HomeScreenType, Ref<Object>> _screenOf;
  std::string _season;
  Ref<Object> _shownPicture;
  Scope _change;
};

}  // namespace game::lobby
