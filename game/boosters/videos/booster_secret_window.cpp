#include "game/boosters/videos/booster_secret_window.hpp"

#include "engine/scene/component_type.hpp"
#include "engine/scene/reference_fields.hpp"
#include "engine/texts/localized_text.hpp"
#include "engine/ui/image.hpp"
#include "game/currencies/api/catalogue.hpp"
#include "game/currencies/api/purchase.hpp"
#include "game/currencies/api/valuables.hpp"
#include "game/ui/api/window.hpp"

namespace game::boosters {
namespace {

class BoosterSecretWindow final : public ui::PayloadWindow<UIWindowBoosterSecret::Payload> {
 public:
  void Inject(const currencies::IRewardSpriteProvider& pictures, currencies::IEffectsRewardsService& effects) {
    _pictures = &pictures, _effects = &effects;
  }

 private:
  void OnOpening(const Payload& payload) override {
    const auto* booster = currencies::FindInCatalogue(payload.BoosterType);
    const data::Rewards rewards{std::make_shared<data::RewardBooster>(payload.BoosterType, 1)};
    _icon->SetSprite(_pictures->GetSprite(*rewards.front()));
    _name->SetLocalizationKey(std::string(booster->name));
    _description->SetLocalizationKey(std::string(booster->explanation));
    _video->SetModel({.Payment = currencies::PurchasePayment::CreateForAd(ads::RewardedAdContext::field),
                      .Reward = {.Rewards = rewards, .OnSuccessPurchase = [this, rewards] {
                                   scope.Start([this, rewards] { return Finish(rewards); });
                                 }}});
  }

  Task<> Finish(data::Rewards rewards) {
    co_await _effects->PlayReceive(rewards);
    Close();
  }

  Ref<Image> _icon;
  Ref<LocalizedText> _name, _description;
  Ref<currencies::IPurchaseButton> _video;
  BOOST_DESCRIBE_CLASS(BoosterSecretWindow, (PayloadWindow<Payload>), (), (), (_icon, _name, _description, _video))

  const currencies::IRewardSpriteProvider* _pictures = nullptr;
  currencies::IEffectsRewardsService* _effects = nullptr;
};
COMPONENT(BoosterSecretWindow);

}  // namespace
}  // namespace game::boosters
