#pragma once
#include "engine/motion/tween.hpp"
#include "engine/render/wrappers.hpp"
#include "engine/scene/component_type.hpp"
#include "engine/scene/reference_fields.hpp"
#include "engine/ui/image.hpp"
#include "engine/ui/text.hpp"
#include "game/currencies/api/valuable_display.hpp"

namespace game::player_data {
struct IUserDataContainerBinder;
}

namespace game::currencies {

struct IUserDataValuableStorageAdapter;
struct IValuablesAssetsProvider;
class ValuableFlights;

/// Shows how much the player has of one valuable. What still flies here isn't counted yet. In between it may tell of
/// others.
class ValuableCounter final : public Extends<Component, IValuableCounter> {
 public:
  /// How long a gain takes to be told: the number waits for what flies there, and then runs.
  static constexpr float kTellSeconds = 1.5f;

  void Inject(IUserDataValuableStorageAdapter& valuables, const IValuablesAssetsProvider& pictures,
              ValuableFlights& flights, player_data::IUserDataContainerBinder& progress,
              IValuableDisplayController& controller);
  void OnCreated() override;
  void OnEnabled() override;
  void OnDisabled() override;

  /// From now on. With none it only comes to tell gains.
  void SetState(std::optional<Valuable> type);

  /// Turns over to a gain, and with `Rest` back again.
  void Tell(const Valuable& type, int before, int after);
  void Rest();
  /// Its number runs.
  bool IsRolling() const { return !_roll.IsOver(); }
  /// The one that lies on top of all others that tell gains. Null where there is none.
  static ValuableCounter* FindTeller(const World& world);

  std::optional<Valuable> GetValuable() const override { return _told ? std::nullopt : _state; }
  Object& GetIcon() const override { return _icon->GetObject(); }

 private:
  /// Null hides it. What leads to more of its own valuable, or explains it, has no place beside others.
  void Show(const Valuable* type, bool isOwn);
  void Render(int amount);
  int CountArrived() const;
  void Roll();
  /// `show` makes the other side.
  void TurnOver(std::function<void()> show);

  std::optional<CurrencyType> _currency;
  std::optional<MetaBoosterType> _metaBooster;
  std::optional<journey::AbilityType> _ability;
  bool _tellsGains = false, _visibleWhenZero = true;
  Ref<CanvasGroup> _plate, _plus, _information;
  Ref<Image> _icon;
  Ref<Text> _amount;
  BOOST_DESCRIBE_CLASS(ValuableCounter, (), (), (),
                       (_currency, _metaBooster, _ability, _tellsGains, _visibleWhenZero, _plate, _plus, _information,
                        _icon, _amount))

  IUserDataValuableStorageAdapter* _valuables = nullptr;
  const IValuablesAssetsProvider* _pictures = nullptr;
  ValuableFlights* _flights = nullptr;
  player_data::IUserDataContainerBinder* _progress = nullptr;
  IValuableDisplayController* _controller = nullptr;
  std::optional<Valuable> _state, _told;
  std::shared_ptr<void> _access;
  int _shown = 0, _goal = 0;
  Vec2 _scale;
  Tween _roll, _turn;
  Bag _subscriptions;
};

/// The counter of this valuable that can be seen. Null where there is none.
IValuableCounter* FindCounter(const World& world, const Valuable& type);

}  // namespace game::currencies
