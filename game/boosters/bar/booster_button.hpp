#pragma once
#include "engine/container/container.hpp"
#include "engine/render/wrappers.hpp"
#include "engine/scene/reference_fields.hpp"
#include "engine/ui/text.hpp"
#include "game/currencies/api/purchase.hpp"
#include "game/level/api/level_mediator.hpp"
#include "game/player_data/api/user_data.hpp"
#include "game/player_data/api/valuable_storage.hpp"
#include "game/ui/api/action_button.hpp"
#include "game/ui/api/tooltip.hpp"

namespace game::boosters {

/// A booster on the bar of a level. A press takes one from the player's stock and uses it; one that fails is given
/// back. Whoever has none left gets one for a video, where the booster has an offer.
class BoosterButton : public Extends<ui::ActionButtonContinuous, level::ILevelPart, level::ILevelStartListener,
                                     level::ICorrectItemFoundListener, level::IBoosterApplyListener> {
 public:
  using Stock = player_data::ValuableStorage<BoosterType>;

  void Inject(player_data::IUserDataProvider<Stock>& stock, player_data::ISaveTriggerProvider& saves,
              ui::IUITooltip& tooltip);
  void OnEnabled() override;

  void SetLevelMediator(level::ILevelMediator& mediator) override { _mediator = &mediator; }
  void OnLevelStarted() override { Refresh(); }
  void OnCorrectFound(level::IHiddenObject&) override { Refresh(); }
  Task<> OnBoosterApplyAsync(BoosterType booster, Token) override;

 protected:
  virtual BoosterType GetType() const = 0;
  /// Would it find anything to do now?
  virtual bool CanBeUsed() const = 0;
  virtual Task<> Apply() = 0;

  level::ILevelMediator& GetLevel() const { return *_mediator; }

 private:
  Task<> ExecuteAsync(Token token) override;
  Task<> Use(Token token);
  int GetAmount() const { return _stock->GetData().GetAmount(GetType()); }
  void Refresh();
  void Explain(std::string key);

  Ref<CanvasGroup> _picture;
  Ref<Text> _amount;
  /// Has an `IPurchaseButton`.
  Ref<Object> _offer;
  BOOST_DESCRIBE_CLASS(BoosterButton, (), (), (), (_picture, _amount, _offer))

  player_data::IUserDataProvider<Stock>* _stock = nullptr;
  player_data::ISaveTriggerProvider* _saves = nullptr;
  ui::IUITooltip* _tooltip = nullptr;
  level::ILevelMediator* _mediator = nullptr;
  bool _isBusy = false;
};

}  // namespace game::boosters
