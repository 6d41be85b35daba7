#include "engine/container/message_broker.hpp"
#include "engine/scene/component_type.hpp"
#include "engine/scene/reference_fields.hpp"
#include "engine/texts/localized_text.hpp"
#include "engine/ui/button.hpp"
#include "engine/ui/late_picture.hpp"
#include "game/characters/api/character_view.hpp"
#include "game/collections/model/collection_claims.hpp"
#include "game/collections/ui/windows.hpp"
#include "game/core/api/messages.hpp"
#include "game/currencies/api/valuable_display.hpp"
#include "game/currencies/api/valuables.hpp"
#include "game/shop/api/shop.hpp"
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
              ui::IRewardTooltipFirstAppear& explanations) {
    _configs = &configs, _claims = &claims, _effects = &effects, _broker = &broker, _explanations = &explanations;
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
    _podium->Show(fmt::format("{0}-podium/{0}-podium", config.SeasonID));
    _figure->Change(config.AvatarID);
    scope.Add(_claim->Clicked().Subscribe([this] {
      if (_claims->TryClaim(_id)) Celebrate(_baseRewards, "");
    }));
    OfferPremium(_configs->GetRewardById(config.PremiumRewardID));
    _broker->Publish(core::MessagePlacement(core::placements::kCollectionRewardWindowOpened));
  }

  /// Who buys it has both rewards.
  void OfferPremium(const CollectionRewardConfig* premium) {
    const bool isSold = premium && data::IsPurchasableProduct(premium->GetStoreProductId());
    _premium->SetActive(isSold);
    if (!isSold) return;
    _premium->Find<currencies::IRewardsRow>()->SetRewards(premium->rewards);
    _buy->SetProductID(premium->GetStoreProductId());
    scope.Add(_buy->Bought().Subscribe([this, more = premium->rewards] {
      data::Rewards all = _baseRewards;
      all.insert(all.end(), more.begin(), more.end());
      Celebrate(all, "purchase_successful");
    }));
  }

  void OnOpenAnimFinishedAndTouchUnlocked() override {
    _explaining = _explanations->TryForceShowOnFirstAppearing(_baseRewards, _rewards);
  }

  /// The player has the rewards before they are shown.
  void Celebrate(const data::Rewards& rewards, std::string title) {
    _explaining = {};
    scope.Start([this, rewards, title = std::move(title)]() -> Task<> {
      co_await _effects->PlayReceive(rewards, title);
      Close();
    });
  }

  Ref<LocalizedText> _title;
  Ref<Object> _rewards, _premium;
  Ref<LatePicture> _podium;
  Ref<characters::ICharacterView> _figure;
  Ref<Button> _claim;
  Ref<shop::IPurchaseItem> _buy;
  BOOST_DESCRIBE_CLASS(CollectionRewardWindow, (PayloadWindow<Payload>), (), (),
                       (_title, _rewards, _premium, _podium, _figure, _claim, _buy))

  const ICollectionConfigsProvider* _configs = nullptr;
  CollectionClaims* _claims = nullptr;
  currencies::IEffectsRewardsService* _effects = nullptr;
  MessageBroker* _broker = nullptr;
  ui::IRewardTooltipFirstAppear* _explanations = nullptr;
  std::string _id;
  data::Rewards _baseRewards;
  Task<> _explaining;
};
COMPONENT(CollectionRewardWindow);

}  // namespace
}  // namespace game::collections
