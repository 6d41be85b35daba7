#include "engine/container/parameters.hpp"
#include "engine/scene/component_type.hpp"
#include "engine/scene/reference_fields.hpp"
#include "engine/texts/localized_text.hpp"
#include "game/shop/api/purchases.hpp"
#include "game/shop/api/shop.hpp"
#include "game/ui/api/action_button.hpp"
#include "game/ui/api/common_windows.hpp"
#include "game/ui/api/window_service.hpp"

namespace game::shop {
namespace {

/// Shows what the product costs; until the store has said so, only that it can be bought.
class PurchaseItem final : public Extends<ui::ActionButton, IPurchaseItem> {
 public:
  void Inject(Optional<IPurchaseService> purchases, ui::IErrorWindowOpenerService& errors,
              ui::IWindowsService& windows) {
    _purchases = purchases, _errors = &errors, _windows = &windows;
  }

  void SetProductID(std::string productId) override {
    _productId = std::move(productId);
    const bool hasPrice = _purchases && _purchases->IsInitialized().Get();
    _price->SwitchLocalizationComponents(!hasPrice);
    if (hasPrice) _price->SetText(_purchases->PriceOf(_productId));
  }

 private:
  void Execute() override {
    if (_errors->TryOpenNoInternetWindow()) return;
    if (_purchases)
      _purchases->InitiatePurchase(_productId);
    else
      _windows->OpenInHigherLayer<ui::UIWindowWarning>(ui::WarningType::purchase_failed);
  }

  Ref<LocalizedText> _price;
  BOOST_DESCRIBE_CLASS(PurchaseItem, (), (), (), (_price))

  Optional<IPurchaseService> _purchases;
  ui::IErrorWindowOpenerService* _errors = nullptr;
  ui::IWindowsService* _windows = nullptr;
  std::string _productId;
};
COMPONENT(PurchaseItem);

}  // namespace
}  // namespace game::shop
