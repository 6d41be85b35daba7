#include "engine/container/message_broker.hpp"
#include "engine/scene/component_type.hpp"
#include "engine/scene/reference_fields.hpp"
#include "engine/texts/localized_text.hpp"
#include "game/core/api/messages.hpp"
#include "game/shop/api/purchases.hpp"
#include "game/shop/api/shop.hpp"
#include "game/ui/api/action_button.hpp"
#include "game/ui/api/common_windows.hpp"

namespace game::shop {
namespace {

/// Published with each tap, whatever follows.
struct MessagePurchaseRequest final : Implements<core::IMessageActionButton> {
  std::string GetPlacement() const override { return "msg_purchase_request"; }
};

class PurchaseItem final : public Extends<ui::ActionButton, IPurchaseItem> {
 public:
  void Inject(IPurchaseService& purchases, ui::IErrorWindowOpenerService& errors, const ILocalizationProvider& texts,
              MessageBroker& broker) {
    _purchases = &purchases, _errors = &errors, _texts = &texts, _broker = &broker;
  }

  void OnEnabled() override {
    activeScope.Add(_purchases->IsInitialized().Bind([this](bool) { ShowPrice(); }));
    activeScope.Add(_texts->Changed().Subscribe([this] { ShowPrice(); }));
  }

  void SetProductID(std::string productId) override {
    _product = std::move(productId);
    ShowPrice();
  }
  const std::string& GetID() const override { return _product; }
  const Signal<>& Bought() const override { return _bought; }

 private:
  void ShowPrice() {
    _price->SwitchLocalizationComponents(false);
    _price->SetText(_purchases->PriceOf(_product));
  }

  void Execute() override {
    _broker->Publish(MessagePurchaseRequest());
    if (_product.empty() || _errors->TryOpenNoInternetWindow()) return;
    // Something else may be sold here before it is paid.
    scope.Start([this, product = _product]() -> Task<> {
      if (!co_await _purchases->InitiatePurchase(product)) co_return;
      if (_celebrates) _purchases->Celebrate(product);
      _bought.Emit();
    });
  }

  std::string _product;
  Ref<LocalizedText> _price;
  /// Otherwise whoever hears of it does.
  bool _celebrates = true;
  BOOST_DESCRIBE_CLASS(PurchaseItem, (), (), (), (_product, _price, _celebrates))

  IPurchaseService* _purchases = nullptr;
  ui::IErrorWindowOpenerService* _errors = nullptr;
  const ILocalizationProvider* _texts = nullptr;
  MessageBroker* _broker = nullptr;
  Signal<> _bought;
};
COMPONENT(PurchaseItem);

}  // namespace
}  // namespace game::shop
