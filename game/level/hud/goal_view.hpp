#pragma once
#include "game/level/api/hidden_object.hpp"
#include "game/level/factory/gameplay_assets_provider.hpp"
#include "game/ui/api/finds.hpp"

namespace game::level {

/// A goal of the level on a card.
class GoalView final : public ui::GoalCard {
 public:
  void Inject(IGameplayAssetsProvider& assets) { _assets = &assets; }
  void Setup(const HiddenObjectProgressDTO& goal);
  void ChangeProgress(const HiddenObjectProgressDTO& goal);

  const std::string& GetObjectName() const { return _goal.HiddenObjectConfig.ObjName; }
  const std::string& GetNameKey() const { return _goal.HiddenObjectConfig.ImageName; }

 private:
  Task<> LoadPicture();
  /// The sign of the ways into close-ups.
  Ref<Object> _closeUp;
  BOOST_DESCRIBE_CLASS(GoalView, (ui::GoalCard), (), (), (_closeUp))

  IGameplayAssetsProvider* _assets = nullptr;
  HiddenObjectProgressDTO _goal;
};

}  // namespace game::level
