#pragma once
#include "engine/motion/tween.hpp"
#include "engine/scene/component_type.hpp"
#include "engine/scene/reference_fields.hpp"
#include "engine/ui/image.hpp"
#include "engine/ui/text.hpp"
#include "game/core/api/valuable.hpp"

namespace game::player_data {
struct IUserDataContainerBinder;
}

namespace game::currencies {

struct IUserDataValuableStorageAdapter;
struct IValuablesAssetsProvider;
class ValuableFlights;

/// Shows how much the player has of one valuable. What still flies here isn't counted yet.
class ValuableCounter final : public Component {
 public:
  void Inject(IUserDataValuableStorageAdapter& valuables, const IValuablesAssetsProvider& pictures,
              ValuableFlights& flights, player_data::IUserDataContainerBinder& progress);
  void OnEnabled() override { Show(GetValuable()); }
  void OnDisabled() override { _subscriptions.Clear(); }

  /// From now on.
  void Show(const Valuable& type);
  Valuable GetValuable() const {
    return _valuable.value_or(_metaBooster ? Valuable(*_metaBooster)
                              : _ability   ? Valuable(*_ability)
                                           : Valuable(_currency));
  }
  const Object& GetIcon() const { return _icon->GetObject(); }

 private:
  int CountArrived() const;
  void Roll();
  void Render(int amount);
  /// Until it has been still for a while, if it doesn't stay for good.
  void Appear();

  CurrencyType _currency = CurrencyType::Coin;
  /// In place of a currency.
  std::optional<MetaBoosterType> _metaBooster;
  std::optional<journey::AbilityType> _ability;
  Ref<Image> _icon;
  Ref<Text> _amount;
  /// Seconds: before a change is shown, for its numbers to run, and until the counter goes; with 0 it stays.
  float _renderDelay = 0, _rollSeconds = 0.5f, _hideDelay = 0;
  BOOST_DESCRIBE_CLASS(ValuableCounter, (), (), (),
                       (_currency, _metaBooster, _ability, _icon, _amount, _renderDelay, _rollSeconds, _hideDelay))

  IUserDataValuableStorageAdapter* _valuables = nullptr;
  const IValuablesAssetsProvider* _pictures = nullptr;
  ValuableFlights* _flights = nullptr;
  player_data::IUserDataContainerBinder* _progress = nullptr;
  std::optional<Valuable> _valuable;
  int _shown = 0, _goal = 0;
  Tween _roll;
  Bag _subscriptions;
  Subscription _hiding;
};

}  // namespace game::currencies
