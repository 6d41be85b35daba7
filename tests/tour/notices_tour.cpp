#include "engine/container/message_broker.hpp"
#include "engine/texts/localization_provider.hpp"
#include "game/currencies/api/valuable_display.hpp"
#include "game/events/api/tickets_received.hpp"
#include "game/tutorials/api/feature_unlock_event.hpp"
#include "game/ui/api/loader.hpp"
#include "game/ui/api/message_bubble.hpp"
#include "game/ui/api/tooltip.hpp"
#include "game/ui/api/vfx_player.hpp"
#include "tests/tour/player.hpp"

namespace tour {

using namespace game;

namespace {

Object& OpenPage(Tour& tour) {
  auto& world = tour.GetGame().GetWorld();
  world.templates.AddFolder("tests/tour/templates");
  return world.templates.Instantiate("NoticesTour", world.GetActiveScene()->GetRoot());
}

/// Two slide in one after the other, and one that is cut short comes again.
Task<> SeeNotices(Tour* tour) {
  auto& project = tour->GetGame().GetProject();
  auto& panels = project.Get<ui::INotificationPanelService>();
  auto& broker = project.Get<MessageBroker>();
  panels.SetIsEnabled(false);
  broker.Publish(events::DailyFreeTicketsReceivedMessage(3, events::TicketsType::Candy));
  broker.Publish(tutorials::FeatureUnlockEvent(tutorials::FeatureType::Journey, "journey_unlock_notification_key"));
  broker.Publish(tutorials::FeatureUnlockEvent(tutorials::FeatureType::Task, "task_notification_key"));
  co_await Delay(1);
  tour->Expect(!tour->Find("NotificationPanelView"), "they wait until they are switched on");
  panels.SetIsEnabled(true);
  co_await Delay(0.15);
  co_await tour->Picture("a notice slides in");
  co_await tour->See("ReceivingTicketsNotificationPanelView");
  co_await Delay(0.5);
  co_await tour->Picture("tickets");
  co_await tour->Tap("ReceivingTicketsNotificationPanelView");
  co_await Delay(0.2);
  co_await tour->Picture("tapped away");
  co_await tour->See("UnlockFeatureNotificationPanelView");
  co_await Delay(0.5);
  co_await tour->Picture("a feature");
  panels.SetIsEnabled(false);
  co_await tour->SeeNoMore("UnlockFeatureNotificationPanelView");
  panels.SetIsEnabled(true);
  co_await tour->See("UnlockFeatureNotificationPanelView");  // it was cut short
  co_await tour->See("UnlockFeatureNotificationPanelWithoutBackgroundView");
  co_await Delay(0.5);
  co_await tour->Picture("without a background");
  co_await tour->SeeNoMore("UnlockFeatureNotificationPanelWithoutBackgroundView");
}

/// Somebody in the level speaks, in both languages, and bursts into silence.
Task<> HearSpeech(Tour* tour) {
  auto& world = tour->GetGame().GetWorld();
  auto& texts = tour->GetGame().GetProject().Get<ILocalizationProvider>();
  auto& root = world.GetActiveScene()->GetRoot();
  auto* bubble = world.templates.Instantiate("MessageBubble", root).Get<ui::IMessageBubbleView>();
  bubble->SetText({.Key = "journey_unlock_notification_key"});
  Task<> speaking = bubble->PlayAppear();
  co_await Delay(0.25);
  co_await tour->Picture("a bubble pops up");
  co_await Delay(1);
  co_await tour->Picture("letter by letter");
  co_await speaking;
  bubble->SetArrow(0.15f);
  const Locale before = texts.GetSelectedLocale();
  texts.SetSelectedLocale(*texts.GetLocaleById(before.code == "en" ? "de" : "en"));
  co_await Delay(0.1);
  co_await tour->Picture("in the other language");
  texts.SetSelectedLocale(before);
  bubble->PlayHide();
  co_await Delay(0.15);
  co_await tour->Picture("it bursts");
  co_await Delay(1);
}

/// The effects, where the bubble was.
Task<> SeeEffects(Tour* tour) {
  auto& effects = tour->GetGame().GetProject().Get<ui::IVFXPlayer>();
  const std::pair<ui::VFXEffect, std::string> kEffects[]{{ui::VFXEffect::KeysIncrease, "stars"},
                                                         {ui::VFXEffect::GoalComplete, "a cloud"},
                                                         {ui::VFXEffect::HideMessage, "a burst"}};
  for (auto& [effect, name] : kEffects) {
    effects.Play(effect, {0, 0});
    co_await Delay(0.2);
    co_await tour->Picture(name);
    co_await Delay(1.2);
  }
}

/// Each loading screen has another tip.
Task<> SeeTips(Tour* tour) {
  auto& loader = tour->GetGame().GetProject().Get<ui::ILoaderService>();
  using enum ui::TipsGameMode;
  for (auto mode : {Classic, Classic, Classic, Classic, Classic, Classic, Event, Journey}) {
    const Task<> loading = loader.RunAsync(FollowTime(1.5, Delay(1.5)), mode);
    co_await Delay(1.2);
    co_await tour->Picture("a tip");
    co_await loading;
    co_await tour->SeeNoMore("LoaderView");
  }
}

}  // namespace

/// What tells the player something: notices, marks, speech, explained rewards and effects.
TOUR(notices) {
  Player player(tour);
  co_await player.SeeLevel("countryside_1");
  co_await player.TakeFirstLesson();
  co_await Delay(1);
  co_await HearSpeech(&tour);
  co_await SeeEffects(&tour);
  co_await tour.Tap("HUD/safeArea/top/back");
  co_await player.SeeLobby();
  co_await Delay(0.5);
  co_await SeeNotices(&tour);

  OpenPage(tour);
  auto marks = [&]() -> ui::INotificationService& {
    return tour.GetGame().GetProject().Get<ui::INotificationService>();
  };
  marks().RegistrationNotification({{"hat"}, {"Wardrobe"}});
  co_await Delay(0.5);
  co_await tour.Picture("a new hat");
  co_await tour.Restart();
  co_await player.SeeLobby();
  Object* page = &OpenPage(tour);
  co_await tour.See("hats/NotificationMark");
  marks().RemoveNotifications("Wardrobe");
  co_await tour.SeeNoMore("NotificationMark");
  co_await tour.Picture("the player has looked");

  auto& rewards = *page->Find<currencies::IRewardsRow>();
  const data::Rewards all{std::make_shared<data::RewardCurrency>(currencies::CurrencyType::Coin, 50),
                          std::make_shared<data::RewardNoAds>(true),
                          std::make_shared<data::RewardTickets>(events::TicketsType::Candy, 4)};
  rewards.SetRewards(all);
  co_await Delay(0.3);
  auto& explanations = tour.GetGame().GetProject().Get<ui::IRewardTooltipFirstAppear>();
  co_await tour.Tap("rewards/RewardView");
  co_await tour.See("UITooltip");
  co_await Delay(0.6);
  co_await tour.Picture("a reward explains itself");
  co_await tour.TapAt(tour.GetScreen() * Vec2{0.5f, 0.05f});
  const double start = Now().game;
  Task<> explained = explanations.TryForceShowOnFirstAppearing(all, *page);
  co_await Delay(0.6);
  co_await tour.Picture("the next one by itself");
  co_await explained;
  tour.Expect(std::abs(Now().game - start - 10) < 1, "two of three are explained, one after the other");
  co_await explanations.TryForceShowOnFirstAppearing(all, *page);
  tour.Expect(Now().game - start < 11, "and never again");
  page->Destroy();
  co_await SeeTips(&tour);
}

}  // namespace tour
