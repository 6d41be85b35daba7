#include "tests/tour/player.hpp"

#include "engine/render/camera.hpp"
#include "engine/texts/localization_provider.hpp"
#include "engine/ui/scroll_view.hpp"
#include "engine/ui/text.hpp"
#include "game/boosters/unlocking/booster_access_provider.hpp"
#include "game/characters/api/characters.hpp"
#include "game/events/api/events.hpp"
#include "game/level/api/game_factory.hpp"
#include "game/level/api/hud.hpp"
#include "game/level/api/internal_location.hpp"
#include "game/level/api/level_mediator.hpp"
#include "game/tutorials/api/one_time_events.hpp"
#include "game/tutorials/api/tutorials.hpp"
#include "game/ui/api/tooltip.hpp"
#include "game/ui/api/window_service.hpp"

namespace tour {

using namespace game::level;

namespace {

ILevelAllHiddenObjects& GetItems(Tour& tour) {
  return tour.GetGame().GetProject().Get<IGameFactory>().FindMediator()->GetAllHiddenObjects();
}

}  // namespace

Task<> Player::SeeLevel(std::string name) {
  co_await _tour.Wait(name, [this, name] {
    auto* level = _tour.GetGame().GetProject().Get<IGameFactory>().FindMediator();
    return level && level->GetEpisodeSettings().ToString() == name && !_tour.GetGame().GetTouchLock().IsLocked() &&
           !_tour.Find("LoaderView") && !_tour.Find("UIWindowLevelComplete");
  });
  auto& project = _tour.GetGame().GetProject();
  auto& level = project.Get<IGameFactory>().FindMediator()->GetEpisodeSettings();
  if (!project.Get<game::boosters::BoosterAccessProvider>().FindNew(level)) co_return;
  co_await AcceptBooster();
}

Task<> Player::SeeLobby() {
  co_await _tour.See("HomeScreen/lists/SeasonList");
  co_await _tour.SeeNoMore("LoaderView");
  auto& project = _tour.GetGame().GetProject();
  const auto event = project.Get<game::events::ICurrentEventLaunchAvailability>().CanLaunch();
  if (!event) co_return;
  const auto isAnnounced = [&] { return _tour.GetGame().GetWorld().FindByName("UIWindowEventLaunch") != nullptr; };
  if (project.Get<game::tutorials::IOneTimeEventsProvider>().IsCompleted(*event + "_event_launch") && !isAnnounced())
    co_return;
  co_await _tour.Tap("UIWindowEventLaunch/close");
  co_await _tour.SeeNoMore("UIWindowEventLaunch");
}

Task<> Player::EnterMap() {
  co_await _tour.Tap("buttons/Journey");
  co_await Delay(0.8);
  co_await _tour.Tap(_tour.Find("choosing/select") ? "choosing/select" : "resuming/continue");
  co_await _tour.See("Journey/HUD/safeArea/top/back");
  co_await _tour.SeeNoMore("LoaderView");
}

Task<> Player::ComeToEvent(std::string name) {
  co_await _tour.Tap("buttons/Events");
  co_await Delay(0.6);
  const auto find = [&](std::string button) { return _tour.Find(fmt::format("{}/{}", name, button)); };
  co_await _tour.Wait("a way into " + name, [&] { return find("play") || find("download"); });
  co_await _tour.Tap(fmt::format("{}/{}", name, find("play") ? "play" : "download"));
  co_await _tour.See("EventsScreen/room/status");
  co_await _tour.SeeNoMore("LoaderView");
  co_await Delay(0.8);
}

Task<> Player::OpenWardrobe() {
  _tour.GetGame()
      .GetProject()
      .Get<game::ui::IWindowsService>()
      .OpenInCurrentLayer<game::characters::UIWindowWardrobe>();
  co_await _tour.See("UIWindowWardrobe");
}

Task<> Player::PushTo(std::string name) {
  const Object& item = *co_await _tour.See(name);
  const Vec2 middle = _tour.GetPoint(item.FindAbove<ScrollView>()->GetObject());
  const float reach = _tour.GetScreen().y * 0.2f;
  for (int pushes = 0; pushes < 20; ++pushes) {
    const float way = middle.y - _tour.GetPoint(item).y;
    if (std::abs(way) < reach) break;
    co_await _tour.Drag(middle, middle + Vec2{0, std::clamp(way, -reach, reach)});
    co_await Delay(0.6);
  }
}

Task<> Player::LeafSeasons(int way) {
  const Vec2 screen = _tour.GetScreen(), list = _tour.GetPoint(*co_await _tour.See("SeasonList/room/list"));
  const Vec2 half{screen.x * 0.2f * float(way), 0};
  co_await _tour.Drag(Vec2{screen.x / 2, list.y} + half, Vec2{screen.x / 2, list.y} - half, 0.2f);
  co_await Delay(1);
}

Task<> Player::SeeSeason(std::string id, int way) {
  for (int i = 0; i < 5 && !_tour.Find(id + "/content/card"); ++i) co_await LeafSeasons(way);
  co_await _tour.See(id + "/content/card");
}

void Player::AllowAds(std::string_view store) const {
  std::ofstream(_tour.GetProfile() / "services.json")
      << fmt::format(R"({{"store": {}, "configuration": {{"values": {{"sw_prod_interstitial_config": ""}}}}}})", store);
}

Task<> Player::SeeSale(std::string window) {
  constexpr double kSeconds = 100;
  co_await _tour.Wait(window, [this, window] { return _tour.Find(window) != nullptr; }, kSeconds);
}

Task<> Player::TakeFirstLesson() {
  co_await _tour.See("HandTutorial");
  co_await FindItems(1);
  co_await Delay(1.5);
  co_await _tour.TapAt(_tour.GetScreen() / 2);
  co_await _tour.SeeNoMore("tutorial/dark");
}

int Player::CountMissing() const { return int(GetItems(_tour).GetNotFoundObjects().size()); }

Task<> Player::SeeButtonsFolded() {
  for (auto button : {"DailyRewardOpenButtonView", "WheelOpenButtonView", "LevelShopButton"})
    co_await _tour.Wait(fmt::format("{} folded away", button), [this, button] {
      auto* panel = _tour.Find(fmt::format("Folding{}/panel", button));
      return !panel || panel->transform.GetAnchoredPosition().x > 200;
    });
}

bool Player::IsTold(std::string_view key) const {
  const auto* bubble = _tour.Find("front/TutorialBubble");
  const auto& texts = _tour.GetGame().GetProject().Get<ILocalizationProvider>();
  return bubble && bubble->Find<Text>()->GetText() == texts.GetLocalizationTextByKey(std::string(key));
}

Task<> Player::Hear(std::string key) {
  constexpr double kSeconds = 60;  // some are for those who find nothing for long
  return _tour.Wait("the lesson " + key, [this, key] { return IsTold(key); }, kSeconds);
}

void Player::ExpectLessonsAtHome() const {
  std::ofstream(_tour.GetProfile() / "services.json") << R"({"configuration": {"values": {
      "sw_prod_feature_unlock_tutorial": {"Version": "0.0.9", "IsForceTutorialEnabled": true}}}})";
}

bool Player::HasNotice() const {
  auto* canvas = _tour.GetGame().GetWorld().FindByName("NotificationCanvas");
  return canvas && canvas->FindByName("panels")->GetChildCount() > 0;
}

Task<> Player::SeeNoNotice() {
  return _tour.Wait("no notice in the way", [this] { return !HasNotice(); });
}

Task<> Player::FindItems(int count) {
  co_await SeeButtonsFolded();
  for (int left = CountMissing() - count; CountMissing() > left;) {
    auto& next = *GetItems(_tour).GetNotFoundObjects().front();
    co_await (next.IsInsideLocation() ? EmptyCloseUp() : Tap(next));
  }
}

Task<> Player::EmptyCloseUp(IInternalLocation* location) {
  if (!location) location = co_await OpenCloseUp();
  co_await location->HintInteractableAll();
  if (_tour.Find("UIWindowBoosterUnlock")) co_await AcceptBooster();
  while (auto* item = location->FindNotMarkedProducedObject()) {
    co_await Tap(*item);
    co_await TakeWand();
  }
  co_await Delay(2.5);  // it celebrates
  location->Close();
}

Task<> Player::TakeWand() {
  auto& project = _tour.GetGame().GetProject();
  const auto mode = project.Get<IGameFactory>().FindMediator()->GetGameModeType();
  if (mode != GameModeType::Classic || !project.Get<game::boosters::BoosterAccessProvider>().IsWandNew()) co_return;
  co_await AcceptBooster();
}

Task<> Player::AcceptBooster() {
  co_await _tour.Tap("UIWindowBoosterUnlock/accept");
  co_await _tour.SeeNoMore("UIWindowBoosterUnlock");
  co_await Delay(1.5);  // it flies to the bar
}

void Player::HearOfNothing() {
  using game::tutorials::FeatureType;
  auto& project = _tour.GetGame().GetProject();
  const auto& level = project.Get<IGameFactory>().FindMediator()->GetEpisodeSettings();
  for (int i = int(FeatureType::Journey); i <= int(FeatureType::CompletedSeasons); ++i) {
    const auto opensWith = project.Get<game::tutorials::IFeatureUnlockProvider>().GetUnlockCondition(FeatureType(i));
    if (opensWith && opensWith->SeasonID == level.SeasonID && opensWith->Episode == level.EpisodeNumber)
      project.Get<game::tutorials::IOneTimeEventsProvider>().Complete(
          fmt::format("{}Unlock", EnumName(FeatureType(i))));
  }
}

Task<> Player::Complete() {
  HearOfNothing();
  co_await FindItems(CountMissing());
  co_await _tour.See("UIWindowLevelComplete");
  co_await Delay(2.2);  // the button comes late
  co_await _tour.Tap("UIWindowLevelComplete/next");
}

Task<> Player::Win() {
  HearOfNothing();
  _tour.GetGame().GetProject().Get<IGameFactory>().FindMediator()->CompleteLevel();
  co_await _tour.See("UIWindowLevelComplete");
  co_await Delay(2.5);
}

Task<> Player::GoOn(std::string name) {
  co_await _tour.Tap("UIWindowLevelComplete/next");
  co_await SeeLevel(name);
}

Vec2 Player::GetPoint(const ITransformPoint& thing) const {
  return _tour.GetGame().GetScreen().GetMainCamera()->WorldToScreen(thing.GetPositionCenter());
}

Task<> Player::Reach(const ITransformPoint& thing, std::string name) {
  return Reach(std::move(name), [this, &thing] { return GetPoint(thing); });
}

Task<> Player::Reach(std::string name, std::function<Vec2()> getPoint) {
  Vec2 screen = _tour.GetScreen(), middle = screen / 2;
  auto& hud = *_tour.GetGame().GetWorld().GetActiveScene()->GetRoot().Find<IHudFacade>();
  const Rect reachable{screen * Vec2{0.02f, hud.GetBottomHudPanelWithUnsafeAreaHeightPercentage() + 0.02f},
                       screen * Vec2{0.98f, 0.99f - hud.GetTopHudPanelWithUnsafeAreaHeightPercentage()}};
  const auto isBehind = [&](const char* button) {
    const auto* object = _tour.Find(button);
    const auto& view = _tour.GetGame().GetScreen();
    return object && Rect{view.GetPoint(*object, {0, 0}), view.GetPoint(*object, {1, 1})}.Contains(getPoint());
  };
  const auto isCovered = [&] { return isBehind("HUD/safeArea/handle") || isBehind("extra/plate/handle"); };
  for (int drags = 0; !reachable.Contains(getPoint()) || isCovered(); ++drags) {
    _tour.Expect(drags < 10, name + " can be reached");
    Vec2 limit = screen * Vec2{0.6f, 0.4f}, way = middle - getPoint();
    way = {std::clamp(way.x, -limit.x, limit.x), std::clamp(way.y, -limit.y, limit.y)};
    co_await _tour.Drag(middle - way / 2, middle + way / 2, 0.2f);
    co_await Delay(0.3);
  }
  if (isBehind("extra/plate")) {  // more helpers: their panel folds away, but for its handle
    co_await _tour.Tap("extra/plate/handle");
    co_await Delay(0.5);
    co_return co_await Reach(std::move(name), std::move(getPoint));
  }
  for (auto sign : {"metaItems/collectible", "metaItems/ticket"})
    if (isBehind(sign)) {  // two quick taps send it away
      for (int tap = 0; tap < 2; ++tap) co_await _tour.TapAt(getPoint());
      co_await _tour.SeeNoMore(sign);
    }
}

Task<IInternalLocation*> Player::OpenCloseUp() {
  auto& openers = GetItems(_tour).GetInternalLocationOpeners();
  auto opener = std::ranges::find_if(openers, [](auto* way) { return !way->AllFound(); });
  _tour.Expect(opener != openers.end(), "there is a close-up");
  co_await Reach(**opener, "the way into " + (*opener)->GetLocationName());
  co_await _tour.TapAt(GetPoint(**opener));
  co_await Delay(0.5);
  _tour.Expect(_tour.GetGame().GetProject().Get<IGameFactory>().FindMediator()->IsInternalLocationOpened(),
               (*opener)->GetLocationName() + " opens");
  co_return (*opener)->GetInternalLocation();
}

Task<> Player::TapThing(Object& thing) {
  _tour.Say("tap " + thing.GetName());
  // Something may lie before its middle, or slide there meanwhile. Then one taps what is seen beside that.
  const Ref<Object> there = thing;
  for (float aside : {0.0f, -0.03f, 0.03f}) {
    co_await Reach(there->GetName(), [this, there] { return _tour.GetPoint(*there); });
    co_await _tour.TapAt(_tour.GetPoint(*there) + Vec2{aside * _tour.GetScreen().x, 0});
    co_await Delay(0.2);
    if (!there || !there->IsActive()) co_return;
  }
}

Task<> Player::Tap(IHiddenObject& item) {
  _tour.Say("find " + item.GetID());
  if (item.IsInsideProducer())
    for (auto* producer : GetItems(_tour).GetAllNotEmptyProducers())
      while (producer->GetProducedCount() < producer->GetObjectsCount()) {
        co_await Reach(*producer, producer->GetHiddenObjectConfigName());
        co_await _tour.TapAt(GetPoint(*producer));
        co_await Delay(1.8);  // some take their time
      }
  co_await Reach(item, item.GetID());
  co_await SeeNoNotice();
  _tour.GetGame().GetProject().Get<game::ui::IUITooltip>().Hide();  // it was read
  // What lies in front of it is found first, if that is wanted too.
  for (int missing = CountMissing() + 1; !item.IsFound() && CountMissing() < missing;) {
    missing = CountMissing();
    co_await _tour.TapAt(GetPoint(item));
  }
  _tour.Expect(item.IsFound(), item.GetID() + " is found");
  co_await Delay(0.2);
}

}  // namespace tour
