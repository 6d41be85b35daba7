#include "game/lobby/navigation/home_screen.hpp"

#include "engine/async/timers.hpp"
#include "engine/async/waits.hpp"
#include "engine/scene/component_type.hpp"
#include "engine/scene/object_guard.hpp"
#include "engine/scene/world.hpp"
#include "game/lobby/navigation/lobby_model.hpp"
#include "game/lobby/navigation/navigation_button.hpp"
#include "game/lobby/seasons/season_picture.hpp"

namespace game::lobby {

COMPONENT(HomeScreen);

void HomeScreen::OnCreated() {
  const auto& lists = _model->GetLists();
  for (auto* list : lists) {
    auto& toggle = GetWorld().templates.Instantiate<UINavigationButtonView>("SubscreenToggle", *_toggles);
    const HomeScreenType type = list->GetType();
    toggle.GetObject().SetName(std::string(EnumName(type)));
    toggle.Initialize(*list, EnumName(type), {}, [this, type] { _model->Open(type); });
    _toggleOf[type] = toggle;
  }
  _toggles->SetActive(lists.size() > 1);
  AddButtons();
  _picture->transform.SetAnchoredPosition({0, _model->GetFooterHeight() * 0.85f});  // what it covers is lawn
  if (_model->GetList().Get() == HomeScreenType::None) _model->Open(HomeScreenType::Classic);
  scope.Add(_model->GetList().Bind([this](HomeScreenType list) { Show(list); }));
}

/// They come in pairs, the first ones on top.
void HomeScreen::AddButtons() {
  // Without a switch of lists there is room for them higher up.
  if (_model->GetLists().size() < 2)
    for (Transform* column : {&_left->transform, &_right->transform})
      column->SetAnchoredPosition({column->GetAnchoredPosition().x, -24});
  std::vector<IHomeButton*> sorted(_buttons.begin(), _buttons.end());
  std::ranges::stable_sort(sorted, {}, &IHomeButton::GetOrder);
  for (std::size_t i = 0; i < sorted.size(); ++i) {
    Ref<Object> button =
        GetWorld().templates.Instantiate(std::string(sorted[i]->GetTemplate()), i % 2 == 0 ? *_left : *_right);
    const auto show = [button, entry = sorted[i]] { button->SetActive(entry->IsActive()); };
    show();
    scope.Add(Every(1, 1, show));
  }
}

void HomeScreen::Show(HomeScreenType list) {
  for (auto* entry : _model->GetLists()) {
    const HomeScreenType type = entry->GetType();
    auto& screen = _screenOf[type];
    if (type == list && !screen) {
      screen = GetWorld().templates.Instantiate(std::string(entry->GetScreen()), *_lists);
      screen->transform.StretchToParent();
    }
    if (screen) screen->SetActive(type == list);
    _toggleOf.at(type)->SetSelected(type == list);
  }
  if (_season.empty()) ShowPicture(_seasons->GetSeasonToPlay());  // the list has none of its own
}

// ---- the picture

void HomeScreen::ShowPicture(const std::string& seasonId) {
  if (std::exchange(_season, seasonId) == seasonId) return;
  Object* picture = AddSeasonPicture(seasonId, *_picture);
  if (!picture) return;
  _change.Cancel();
  Ref<Object> before = std::exchange(_shownPicture, *picture);
  _change.Start([this, before] { return ChangePicture(before); });
}

/// Fades over the one before as soon as it can be drawn.
Task<> HomeScreen::ChangePicture(Ref<Object> before) {
  const ObjectGuard guard(before);
  if (!before) {
    WaitForImages(*_shownPicture);
    co_return;
  }
  co_await FadeIn(_shownPicture, 0.35f);
}

}  // namespace game::lobby
