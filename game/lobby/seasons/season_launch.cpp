#include "game/lobby/seasons/season_launch.hpp"

#include "game/core/api/lobby_payload.hpp"
#include "game/lobby/api/lobby.hpp"

namespace game::lobby {

using currencies::PurchasePayment;

constexpr auto kPurchaseName = "episode_launch";

std::optional<PurchasePayment> SeasonLaunch::TryGetPayment(const std::string& seasonId) const {
  const auto state = _states.GetState(_seasons.GetSeasonConfig(seasonId));
  if (state != SeasonState::Unlock && state != SeasonState::UnlockForEnergy) return {};
  const int episode = _progress.GetData().RecentEpisodeInSeason(seasonId).value_or(1);
  const auto price =
      state == SeasonState::UnlockForEnergy ? _prices.TryGetClassicEnterPrice({seasonId, episode}) : std::nullopt;
  return price ? PurchasePayment::CreateForCurrency(*price, "episode_play_for_currency")
               : PurchasePayment::CreateForFree("play_btn");
}

currencies::PurchaseModel SeasonLaunch::CreatePurchase(const std::string& seasonId) {
  const auto payment = TryGetPayment(seasonId);
  return {.Payment = payment.value_or(PurchasePayment::CreateForFree("play_btn")),
          .Reward = {.OnPaid = [this, seasonId,
                                canPlay =
                                    payment.has_value()] { canPlay ? Start(seasonId, nullptr) : ShowCard(seasonId); }},
          .PurchaseName = kPurchaseName,
          .NeedsNetwork = currencies::PurchaseModel::Network::Never};
}

void SeasonLaunch::Launch(const std::string& seasonId, std::shared_ptr<daily::TaskUserModel> fromTask) {
  const auto payment = TryGetPayment(seasonId);
  const bool isPaid = payment && (!payment->SpendCurrency ||
                                  _exchanger.Exchange({std::make_shared<data::RewardCurrency>(*payment->SpendCurrency)},
                                                      {}, kPurchaseName));
  isPaid ? Start(seasonId, std::move(fromTask)) : ShowCard(seasonId);
}

void SeasonLaunch::Start(const std::string& seasonId, std::shared_ptr<daily::TaskUserModel> fromTask) {
  CloseWindowAndThen([this, seasonId, fromTask] {
    if (_seasons.GetSeasonConfig(seasonId).GetGameMode() == level::GameModeType::Premium)
      _game.StartPremiumEpisode(seasonId, fromTask);
    else
      _game.StartClassicEpisode(seasonId, fromTask);
  });
}

void SeasonLaunch::ShowCard(const std::string& seasonId) {
  CloseWindowAndThen([this, seasonId] {
    Container& lobby = _world.GetContainer();
    if (auto* navigation = lobby.TryGet<INavigationService>())
      navigation->NavigateTo(std::make_shared<core::ClassicScreenPayload>());
    if (auto* cards = lobby.TryGet<IClassicSeasonPreviewLobbyAnimationService>())
      scope.Start([cards, seasonId] { return cards->ScrollToView(seasonId, false); });
  });
}

void SeasonLaunch::CloseWindowAndThen(std::function<void()> action) {
  if (!_windows.CloseTopmostWindow(action)) action();
}

}  // namespace game::lobby
