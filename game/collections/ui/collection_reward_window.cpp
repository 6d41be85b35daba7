#include "engine/container/message_broker.hpp"
#include "engine/scene/component_type.hpp"
#include "engine/scene/reference_fields.hpp"
#include "engine/texts/localized_text.hpp"
#include "engine/ui/button.hpp"
#include "game/collections/model/collection_claims.hpp"
#include "game/collections/ui/figure.hpp"
#include "game/collections/ui/windows.hpp"
#include "game/core/api/clocks.hpp"
#include "game/core/api/messages.hpp"
#include "game/currencies/api/reward_runtime.hpp"
#include "game/currencies/api/valuable_display.hpp"
#include "game/currencies/api/valuables.hpp"
#include "game/shop/api/purchases.hpp"
#include "game/ui/api/common_windows.hpp"
#include "game/ui/api/tooltip.hpp"
#include "game/ui/api/window.hpp"
#include "game/ui/api/window_service.hpp"

namespace game::collections {
namespace {

/// The reward of a charged collection: free, or with the premium one that the store sells.
class CollectionRewardWindow final : public ui::PayloadWindow<UIWindowCollectionReward::Payload> {
 public:
  void Inject(const ICollectionConfigsProvider& configs, CollectionClaims& claims,
              currencies::IEffectsRewardsService& effects, MessageBroker& broker,
              const core::IServerTimeProvider& clock, ui::IErrorWindowOpenerService& errors,
              Optional<shop::IPurchaseService> store, ui::IRewardTooltipFirstAppear& explanations) {
    _configs = &configs, _claims = &claims, _effects = &effects, _broker = &broker, _clock = &clock, _errors = &errors;
    _store = store, _explanations = &explanations;
  }

 private:
  void OnOpening(const std::string& id) override {
    _id = id;
    auto& collections = _configs->GetCollectionsByIds();
    const auto found = collections.find(id);
    if (found == collections.end()) return;
    const CollectionConfig& config = found->second;
    _baseRewards = _configs->GetBaseRewards(config);
    _title->SetLocalizationKey(config.CollectionName);
    _rewards->Find<currencies::IRewardsRow>()->SetRewards(_baseRewards);
    ShowFigure(config.AvatarID, *_figure, characters::CharacterFrame::Figure);
    scope.Add(_claim->Clicked().Subscribe([this] { Claim(false); }));
    OfferPremium(_configs->GetRewardById(config.PremiumRewardID));
    _broker->Publish(core::MessagePlacement(core::placements::kCollectionRewardWindowOpened));
  }

  /// Only where there is a store.
  void OfferPremium(const CollectionRewardConfig* premium) {
    const bool isSold = _store && premium && data::IsPurchasableProduct(premium->GetStoreProductId());
    _premium->SetActive(isSold);
    if (!isSold) return;
    const std::string product = premium->GetStoreProductId();
    _premiumRewards = premium->rewards;
    _premium->Find<currencies::IRewardsRow>()->SetRewards(_premiumRewards);
    _premiumPrice->SetText(_store->PriceOf(product));
    scope.Add(_buy->Clicked().Subscribe([this, product] {
      if (!_clock->IsSynced().Get())
        _errors->TryOpenNoInternetWindow(true);
      else
        _store->InitiatePurchase(product);
    }));
    scope.Add(_store->ProductBought().Subscribe([this, product](const data::GameProduct& bought) {
      if (bought.Id == product) Claim(true);
    }));
  }

  void OnOpenAnimFinishedAndTouchUnlocked() override {
    _explaining = _explanations->TryForceShowOnFirstAppearing(_baseRewards, _rewards);
  }

  /// The player has the rewards before they are shown.
  void Claim(bool withPremium) {
    auto rewards = _claims->TryClaim(_id, withPremium);
    if (!rewards) return;
    _explaining = {};
    if (withPremium) rewards->insert(rewards->end(), _premiumRewards.begin(), _premiumRewards.end());
    scope.Start([this, rewards = *rewards]() -> Task<> {
      co_await _effects->PlayReceive(rewards);
      Close();
    });
  }

  Ref<LocalizedText> _title;
  Ref<Object> _rewards, _figure, _premium;
  Ref<Button> _claim, _buy;
  Ref<Text> _premiumPrice;
  BOOST_DESCRIBE_CLASS(CollectionRewardWindow, (PayloadWindow<Payload>), (), (),
                       (_title, _rewards, _figure, _premium, _claim, _buy, _premiumPrice))

  const ICollectionConfigsProvider* _configs = nullptr;
  CollectionClaims* _claims = nullptr;
  currencies::IEffectsRewardsService* _effects = nullptr;
  MessageBroker* _broker = nullptr;
  const core::IServerTimeProvider* _clock = nullptr;
  ui::IErrorWindowOpenerService* _errors = nullptr;
  Optional<shop::IPurchaseService> _store;
  ui::IRewardTooltipFirstAppear* _explanations = nullptr;
  std::string _id;
  data::Rewards _baseRewards, _premiumRewards;
  Task<> _explaining;
};
COMPONENT(CollectionRewardWindow);

}  // namespace
}  // namespace game::collections
