#pragma once
#include "engine/ui/button.hpp"
#include "engine/ui/progress_bar.hpp"
#include "game/collections/model/meta_reward.hpp"
#include "game/ui/api/countdown.hpp"
#include "game/ui/api/notifications.hpp"

namespace game::currencies {
struct IEffectsRewardsService;
struct IRewardReceiver;
}  // namespace game::currencies

namespace game::collections {

/// The collector's reward above the collections: how far it is, how long it lasts, and the button that claims it.
class CollectionsMetaRewardsView final : public Component {
 public:
  void Inject(AllCollectionsModel& collections, CollectionsMetaReward& reward, currencies::IRewardReceiver& receiver,
              currencies::IEffectsRewardsService& effects, ui::INotificationPanelService& notices);
  /// It isn't there when there is nothing to play for.
  void Setup();
  /// It was claimed, or its time is over.
  bool IsLeaving() const { return _isLeaving && GetObject().IsActive(); }

 private:
  void Glint();
  void ShowProgress();
  Task<> Claim(data::Rewards rewards);
  Task<> Leave();

  Ref<Object> _rewards;
  Ref<ProgressBar> _progress;
  Ref<ui::Countdown> _time;
  Ref<Button> _claim;
  BOOST_DESCRIBE_CLASS(CollectionsMetaRewardsView, (), (), (), (_rewards, _progress, _time, _claim))

  AllCollectionsModel* _collections = nullptr;
  CollectionsMetaReward* _reward = nullptr;
  currencies::IRewardReceiver* _receiver = nullptr;
  currencies::IEffectsRewardsService* _effects = nullptr;
  ui::INotificationPanelService* _notices = nullptr;
  bool _isLeaving = false;
};

}  // namespace game::collections
