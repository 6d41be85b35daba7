#include "engine/async/waits.hpp"
#include "engine/input/input.hpp"
#include "engine/scene/component_type.hpp"
#include "engine/scene/world.hpp"
#include "game/boosters/api/boosters.hpp"
#include "game/level/api/hud.hpp"
#include "game/player_data/api/user_data.hpp"
#include "game/shop/api/coin_market.hpp"
#include "game/tutorials/api/tutorials_steps_progress.hpp"
#include "game/tutorials/lessons/level_lesson.hpp"

namespace game::tutorials {
namespace {

/// Shows whoever runs short of lenses where coins bring new ones: the way to the market, and there the price. Whoever
/// goes elsewhere is shown again in another level, or when the last lens is used, but not for ever.
class TutorialCoinMarket final : public LevelLesson {
 public:
  void Inject(const Services& services, player_data::IUserDataProvider<TutorialsStepsProgress>& steps,
              player_data::ISaveTriggerProvider& save, const boosters::IBoosterNews& news,
              boosters::IPlayerResourcesStorage& stock, shop::ICoinMarket& market, Input& input) {
    LevelLesson::Inject(services);
    _steps = &steps, _save = &save, _news = &news, _stock = &stock, _market = &market, _input = &input;
  }
  bool IsDue() const override {
    const auto& episode = GetLevel().GetEpisodeSettings();
    const bool hasOtherNews = IsClassic(1, 1) || IsClassic(1, 2) || IsClassic(1, 3) || _news->HasNewBooster(episode);
    return episode.GameModeType == level::GameModeType::Classic && !IsKnown() && CountLenses() < kEnough &&
           (!hasOtherNews || IsOutOfLenses()) && _market->CanBuy(kBooster);
  }
  void OnCreated() override {
    _wasOutOfLenses = IsOutOfLenses();
    scope.Add(_stock->Changed().Subscribe([this] {
      if (!std::exchange(_wasOutOfLenses, IsOutOfLenses()) && _wasOutOfLenses && IsTakingPart() && IsDue()) Begin();
    }));
  }

 private:
  static constexpr auto kBooster = boosters::BoosterType::Search;
  static constexpr int kEnough = 3, kMostTimes = 3;

  Task<> Teach() override {
    constexpr double kOpeningSeconds = 3, kScrollSeconds = 0.8;
    const bool wasKnown = IsKnown();
    const auto turn = co_await GetQuiet().Wait();
    if (IsKnown() != wasKnown) co_return;  // they have been there meanwhile
    ++_steps->GetData().CoinMarketShownTimes;
    _save->RequestSave();
    auto shown =
        GetStage().Teach({"coin_market_tutorial_1",
                          GetWorld().Find<level::IHudFacade>()->GetValuablesAreaTransform().FindByName("plus")});
    co_await Next(_input->touchBegan);
    shown.Hide();
    if (co_await FirstOf(Until([this] { return FindCard(); }), Delay(kOpeningSeconds)) == 1) co_return;
    co_await Delay(kScrollSeconds);
    Object* card = FindCard();
    if (!card) co_return;  // they have left again
    shown = GetStage().Teach({.Text = "coin_market_tutorial_2", .Target = card, .Tapped = card->FindByName("buy")});
    if (co_await FirstOf(Next(_input->touchBegan), While([this] { return FindCard(); })) == 1) co_return;
    _steps->GetData().HasCoinMarketDone = true;
    _save->RequestSave();
  }

  bool IsKnown() const {
    const auto& known = _steps->GetData();
    return known.HasCoinMarketDone || known.CoinMarketShownTimes >= kMostTimes || _market->HasSold();
  }
  int CountLenses() const { return _stock->GetBoosterValue(kBooster); }
  bool IsOutOfLenses() const { return CountLenses() == 0; }
  Object* FindCard() const {
    const auto* shelf = GetWorld().Find<shop::ICoinMarketShelf>();
    return shelf ? shelf->FindCardOf(kBooster) : nullptr;
  }

  BOOST_DESCRIBE_CLASS(TutorialCoinMarket, (), (), (), ())
  player_data::IUserDataProvider<TutorialsStepsProgress>* _steps = nullptr;
  player_data::ISaveTriggerProvider* _save = nullptr;
  const boosters::IBoosterNews* _news = nullptr;
  boosters::IPlayerResourcesStorage* _stock = nullptr;
  shop::ICoinMarket* _market = nullptr;
  Input* _input = nullptr;
  bool _wasOutOfLenses = false;
};
COMPONENT(TutorialCoinMarket);

}  // namespace
}  // namespace game::tutorials
