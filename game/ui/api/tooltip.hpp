#pragma once
#include "engine/async/task.hpp"
#include "engine/draw/sprite.hpp"
#include "engine/math/color.hpp"
#include "engine/scene/ref.hpp"
#include "game/data/api/localization_key.hpp"
#include "game/data/api/rewards.hpp"
#include "game/ui/api/pivot_type.hpp"

namespace engine {
class Canvas;
class Object;
}  // namespace engine

namespace game::ui {

struct TooltipText {
  /// Not shown while it has no key.
  data::LocalizationKey Key;
  /// The only argument is a key itself.
  bool IsLocalizedKey = false;
  /// Otherwise the key is the text as it stands.
  bool IsLocalized = true;
  engine::Color Color{67 / 255.f, 67 / 255.f, 67 / 255.f};
  float FontSize = 45;
  /// -1 leaves it to the layout.
  float Width = -1;
};

/// What a tooltip shows, and where.
struct TooltipModel {
  /// In the world.
  Vec2 Position;
  /// The tooltip's point that lies there.
  ui::PivotType PivotType = ui::PivotType::BottomCenter;
  Ref<Object> Parent;
  /// It stays inside of this one, and above its windows.
  Ref<engine::Canvas> Canvas;
  /// In place of a position: it stands beside this object, on the side where it covers the fewest words.
  Ref<Object> Beside;

  TooltipText Header{.Key = {}, .Color = {48 / 255.f, 129 / 255.f, 26 / 255.f}};
  TooltipText Content;
  bool WithArrow = true, WithCloseButton = false;
  data::Rewards Rewards;
  /// Items of a collection, and whether it has its stars, too.
  std::vector<Sprite> Collections;
  bool IsActiveStar = false;
};

/// A text above the middle of the object, such as why it can't be used.
TooltipModel TooltipAbove(Object& target, data::LocalizationKey text);

/// Explains the object, all of which can be seen meanwhile.
TooltipModel TooltipBeside(Object& target);

/// The one tooltip of the game. A touch anywhere hides it, and another size of the screen.
struct IUITooltip {
  virtual ~IUITooltip() = default;
  /// In place of what it showed before.
  virtual void Show(TooltipModel model) = 0;
  /// Hides it after that time, at least 5 seconds; ends when it is hidden.
  virtual Task<> ShowForSeconds(TooltipModel model, float seconds, Token token = {}) = 0;
  virtual void Hide() = 0;
  virtual const Property<bool>& IsVisible() const = 0;
};

/// Explains a reward in the tooltip.
struct IUITooltipRewardDescriptionService {
  virtual ~IUITooltipRewardDescriptionService() = default;
  /// The target shows it, with its amount. Ends when it is hidden.
  virtual Task<> Show(std::shared_ptr<const data::IReward> reward, Ref<Object> target, Token token = {}) = 0;
  virtual bool IsVisible() const = 0;
  virtual void Hide() = 0;
};

/// Explains rewards that the player sees for the first time, one after the other.
struct IRewardTooltipFirstAppear {
  virtual ~IRewardTooltipFirstAppear() = default;
  /// The view shows all of them.
  virtual Task<> TryForceShowOnFirstAppearing(data::Rewards rewards, Ref<Object> rewardsView) = 0;
};

}  // namespace game::ui
