#include "game/boosters/coins/coins_stack_window.hpp"

#include "engine/container/message_broker.hpp"
#include "engine/scene/component_type.hpp"
#include "engine/scene/reference_fields.hpp"
#include "engine/ui/text.hpp"
#include "game/boosters/api/messages.hpp"
#include "game/boosters/coins/coins_sheet_data.hpp"
#include "game/currencies/api/purchase.hpp"
#include "game/currencies/api/valuables.hpp"
#include "game/ui/api/window.hpp"

namespace game::boosters {
namespace {

class CoinsStackWindow final : public ui::Window {
 public:
  void Inject(const data::ISheetDataProvider<CoinsSheetData>& coins, currencies::IEffectsRewardsService& effects,
              MessageBroker& broker) {
    _coins = &coins, _effects = &effects, _broker = &broker;
  }

 private:
  void OnOpening() override {
    const auto& rows = _coins->GetSheetData();
    const int amount = rows.empty() ? 0 : rows.begin()->second.CoinsPerStack;
    const data::Rewards rewards{std::make_shared<data::RewardCurrency>(currencies::CurrencyType::Coin, amount)};
    _amount->SetText(std::to_string(amount));
    _claim->Find<currencies::IPurchaseButton>()->SetModel(
        {.Payment = currencies::PurchasePayment::CreateForAd(ads::RewardedAdContext::field),
         .Reward = {rewards, [this, rewards] { scope.Start([this, rewards] { return Finish(rewards); }); },
                    [broker = _broker] { broker->Publish(MessageCoinStack()); }}});
  }

  Task<> Finish(data::Rewards rewards) {
    co_await _effects->PlayReceive(rewards);
    Close();
  }

  Ref<Text> _amount;
  Ref<Object> _claim;
  BOOST_DESCRIBE_CLASS(CoinsStackWindow, (Window), (), (), (_amount, _claim))

  const data::ISheetDataProvider<CoinsSheetData>* _coins = nullptr;
  currencies::IEffectsRewardsService* _effects = nullptr;
  MessageBroker* _broker = nullptr;
};
COMPONENT(CoinsStackWindow);

}  // namespace
}  // namespace game::boosters
