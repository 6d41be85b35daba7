#include "engine/render/screen.hpp"
#include "engine/texts/localization_provider.hpp"
#include "game/assets/api/preloaders.hpp"
#include "game/core/api/loading_curtain.hpp"
#include "game/currencies/api/valuables.hpp"
#include "game/platform/api/language_window.hpp"
#include "game/ui/api/common_windows.hpp"
#include "game/ui/api/loader.hpp"
#include "game/ui/api/tooltip.hpp"
#include "game/ui/api/window_service.hpp"
#include "game/ui/windows/escape_button_listener.hpp"
#include "tests/tour/tour.hpp"

namespace tour {

using namespace game;
using namespace game::ui;

/// The windows that every feature uses, over a room, in two languages.
BARE_TOUR(windows) {
  auto& project = tour.GetGame().GetProject();
  project.Get<EscapeButtonListener>();
  auto& windows = project.Get<IWindowsService>();
  auto& language = project.Get<ILocalizationProvider>();
  auto& world = tour.GetGame().GetWorld();
  world.templates.AddFolder("tests/tour/templates");

  auto room = Atlas::Load("living_room");
  co_await project.Get<assets::ICommonAssetsLoader>().LoadAssets();
  auto& loader = project.Get<ILoaderService>();
  Task<> loading = loader.RunAsync(FollowTime(1.5, world.Load("EngineTour")), TipsGameMode::Classic);
  co_await tour.Picture("loading begins");
  co_await Delay(1);
  co_await tour.Picture("loading");
  co_await loading;
  co_await Delay(0.4);
  co_await tour.Picture("loading fades");
  co_await tour.SeeNoMore("LoaderView");

  auto& waiting = project.Get<IWaitingScreenService>();
  waiting.Open({.CloseButtonShowingDelay = 1});
  co_await tour.See("WaitingScreen/close");
  co_await tour.Picture("waiting");
  co_await tour.Tap("WaitingScreen/close");

  auto& curtain = project.Get<core::ILoadingCurtainService>();
  curtain.Show();
  co_await Delay(0.6);
  co_await tour.Picture("curtain");
  curtain.Hide();

  tour.Expect(windows.OpenInHigherLayer<UIWindowWarning>(WarningType::error_no_internet), "the warning opens");
  for (float seconds : {0.06f, 0.1f, 0.1f}) {
    co_await Delay(seconds);
    co_await tour.Picture("warning comes");
  }
  co_await tour.Tap("UIWindowWarning/close");
  co_await tour.SeeNoMore("UIWindowWarning");

  for (auto code : {"en", "de"}) {
    language.SetSelectedLocale(*language.GetLocaleById(code));
    windows.OpenInCurrentLayer<UIWindowModal>({.ContentKey = "general_error", .AcceptDelaySeconds = 1});
    co_await Delay(0.8);
    co_await tour.Picture("question");
    co_await Delay(0.5);
    windows.OpenInHigherLayer<UIWindowWarning>(WarningType::season_loading_internet_error);
    co_await Delay(0.8);
    co_await tour.Picture("longest warning");
    tour.PressBack();
    co_await tour.SeeNoMore("UIWindowWarning");
    co_await tour.Tap("UIWindowModal/close");
    co_await tour.SeeNoMore("UIWindowModal");
  }

  windows.OpenInHigherLayer<UIWindowModal>({.ContentKey = "general_error"});
  co_await Delay(0.6);
  windows.OpenInHigherLayer<platform::UIWindowChangeLanguage>();
  co_await Delay(0.6);
  windows.OpenInHigherLayer<UIWindowWarning>(WarningType::error_no_video);
  co_await Delay(0.6);
  for (auto code : {"de", "en"}) {
    language.SetSelectedLocale(*language.GetLocaleById(code));
    co_await tour.Picture(fmt::format("three windows {}", code));
  }
  for (auto name : {"UIWindowWarning", "UIWindowChangeLanguage", "UIWindowModal"}) {
    tour.PressBack();
    co_await tour.SeeNoMore(name);
  }

  auto& tooltip = project.Get<IUITooltip>();
  TooltipModel model;
  model.Parent = *tour.Find("coins");
  model.Position = model.Parent->transform.GetWorld()({0, -60});
  model.PivotType = PivotType::TopCenter;
  model.Header.Key.Key = "tooltip_title_corners";
  model.Content.Key.Key = "tooltip_text_corners";
  model.WithCloseButton = true;
  tooltip.Show(model);
  co_await Delay(0.6);
  co_await tour.Picture("tooltip");
  model.Parent = *tour.Find("footer");
  model.Position = {0, -1100};
  model.PivotType = PivotType::BottomCenter;
  model.Header.Key.Key = "";
  model.WithCloseButton = false;
  model.Rewards = {std::make_shared<data::RewardCurrency>(currencies::CurrencyType::Coin, 50),
                   std::make_shared<data::RewardBooster>(boosters::BoosterType::Compass, 2)};
  tooltip.Show(model);
  co_await Delay(0.6);
  co_await tour.Picture("tooltip");
  const Vec2 edge = project.Get<Screen>().GetCanvasSize() / 2;
  model.Rewards.clear();
  const std::pair<PivotType, Vec2> kEdges[]{{PivotType::CenterLeft, {-edge.x, 200}},
                                            {PivotType::CenterRight, {edge.x, 0}},
                                            {PivotType::TopCenter, {-edge.x / 2, edge.y}},
                                            {PivotType::BottomCenter, {edge.x / 2, -edge.y}},
                                            {PivotType::BottomCenter, {edge.x - 40, 0}}};
  for (auto& [pivot, position] : kEdges) {
    model.PivotType = pivot;
    model.Position = position;
    tooltip.Show(model);
    co_await Delay(0.6);
    co_await tour.Picture("tooltip at an edge");
  }
  tooltip.Hide();

  Task<> rewards = project.Get<currencies::IEffectsRewardsService>().PlayReceive(
      {std::make_shared<data::RewardCurrency>(currencies::CurrencyType::Coin, 50),
       std::make_shared<data::RewardBooster>(boosters::BoosterType::Magnet, 1)});
  co_await tour.See("RewardView/amount");
  co_await Delay(0.4);
  co_await tour.Picture("reward");
  co_await rewards;
}

}  // namespace tour
