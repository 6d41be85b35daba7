#pragma once
#include "engine/scene/component.hpp"
#include "engine/scene/reference_fields.hpp"
#include "engine/texts/localized_text.hpp"
#include "game/shop/no_ads/no_ads_product_provider.hpp"

namespace game::shop {

/// The products that free from ads, side by side: in the shop, and in the windows that offer them.
class NoAdsCards final : public Component {
 public:
  void Inject(const NoAdsProductProvider& products) { _products = &products; }
  void OnCreated() override;

  const Signal<std::string>& Bought() const { return _bought; }

 private:
  /// Only what is on sale now, without those that bring more.
  bool _onlyFirst = false;
  std::string _card = "ProductCard";
  /// Says whether it is for some time or for good.
  Ref<LocalizedText> _title;
  BOOST_DESCRIBE_CLASS(NoAdsCards, (), (), (), (_onlyFirst, _card, _title))

  const NoAdsProductProvider* _products = nullptr;
  Signal<std::string> _bought;
};

}  // namespace game::shop
