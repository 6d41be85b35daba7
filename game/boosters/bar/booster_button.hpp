#pragma once
#include "engine/container/container.hpp"
#include "engine/render/wrappers.hpp"
#include "engine/scene/reference_fields.hpp"
#include "engine/texts/localization_provider.hpp"
#include "engine/ui/image.hpp"
#include "engine/ui/text.hpp"
#include "game/boosters/field/booster.hpp"
#include "game/boosters/unlocking/booster_access_provider.hpp"
#include "game/core/api/build_settings.hpp"
#include "game/currencies/api/purchase.hpp"
#include "game/currencies/api/valuable_display.hpp"
#include "game/level/api/hud.hpp"
#include "game/shop/api/coin_market.hpp"
#include "game/shop/api/shop_bundle.hpp"
#include "game/ui/api/action_button.hpp"
#include "game/ui/api/quiet_moment.hpp"
#include "game/ui/api/tooltip.hpp"

namespace game::boosters {

class BoostersGroup;

/// The button of the booster on its object. A press takes one from the player's stock and uses it; one that fails is
/// given back. Whoever has none left gets one for a video, where the button has an offer, or is led to the shop: to
/// where their coins buy one, if they do.
class BoosterButton final
    : public Extends<ui::ActionButtonContinuous, level::ILevelPart, currencies::IValuableCounter> {
 public:
  void Inject(IPlayerResourcesStorage& stock, const BoosterAccessProvider& access, ui::IUITooltip& tooltip,
              const IBoosterRewardedLimitationProvider& limits, IRewardedAdLimitationHandler& videos,
              const data::ISeasonConfigsProvider& seasons, const ILocalizationProvider& texts,
              const core::BuildSettings& settings, platform::IAudioEvents& audio, ui::IQuietMoment& quiet,
              Optional<shop::IShopBundleFocus> shop, Optional<shop::ICoinMarket> market,
              analytics::ILevelEventsTracker& tracker, currencies::IValuableFlights& flights);
  void OnCreated() override;
  void OnUpdate() override;
  void SetLevelMediator(level::ILevelMediator& mediator) override { _level = &mediator; }

  Booster& GetBooster() const { return *_booster; }
  BoosterType GetType() const { return _booster->GetType(); }
  int GetAmount() const { return _stock->GetBoosterValue(GetType()); }
  std::optional<currencies::Valuable> GetValuable() const override { return GetType(); }
  Object& GetIcon() const override { return _picture->GetObject(); }
  bool IsUnlocked() const { return _access->CanExecute(GetType()); }
  /// A booster that takes its time is at work.
  bool IsActivated() const { return _isActivated; }
  /// Whether it has a place on the bar now.
  bool IsWanted() const;

  /// Why a press would do nothing, as the end of a text's key; empty if it would do something.
  std::string GetObstacle() const;
  /// Draws the eye.
  void PlayAttraction();
  /// Stops its countdown, and nobody is told.
  void Deactivate();

 private:
  int CountArrived() const { return _flights->CountArrived(GetType(), GetAmount()); }
  void Refresh();
  Task<> ExecuteAsync(Token token) override;
  Task<> Use(Token token);
  void OnNotEnough();
  bool IsVideoOffered() const;
  bool LeadsToShop() const { return _shop && GetType() != BoosterType::Pepper; }
  void TellWhereItUnlocks();
  void Explain(data::LocalizationKey text);
  void OpenLock();
  void Activate();

  Ref<CanvasGroup> _picture;
  Ref<Text> _amount;
  Ref<Image> _amountPlate;
  Sprite _some, _none;
  Ref<Object> _lock, _shine;
  Ref<level::ITimer> _timer;
  Ref<Image> _timeLeft;
  /// Has an `IPurchaseButton`.
  Ref<Object> _offer;
  bool _onlyWhileOwned = false;
  BOOST_DESCRIBE_CLASS(BoosterButton, (), (), (),
                       (_picture, _amount, _amountPlate, _some, _none, _lock, _shine, _timer, _timeLeft, _offer,
                        _onlyWhileOwned))

  IPlayerResourcesStorage* _stock = nullptr;
  const BoosterAccessProvider* _access = nullptr;
  ui::IUITooltip* _tooltip = nullptr;
  const IBoosterRewardedLimitationProvider* _limits = nullptr;
  IRewardedAdLimitationHandler* _videos = nullptr;
  const data::ISeasonConfigsProvider* _seasons = nullptr;
  const ILocalizationProvider* _texts = nullptr;
  const core::BuildSettings* _settings = nullptr;
  platform::IAudioEvents* _audio = nullptr;
  ui::IQuietMoment* _quiet = nullptr;
  Optional<shop::IShopBundleFocus> _shop;
  Optional<shop::ICoinMarket> _market;
  analytics::ILevelEventsTracker* _tracker = nullptr;
  currencies::IValuableFlights* _flights = nullptr;
  level::ILevelMediator* _level = nullptr;

  Ref<Booster> _booster;
  Ref<BoostersGroup> _bar;
  /// While it works.
  std::shared_ptr<void> _undisturbed;
  bool _isBusy = false, _isActivated = false, _wasUnlocked = false;
  int _shownAmount = 0;
};

}  // namespace game::boosters
