#pragma once
#include "engine/container/message_broker.hpp"
#include "engine/container/parameters.hpp"
#include "game/currencies/api/reward_runtime.hpp"
#include "game/currencies/api/valuable_display.hpp"
#include "game/currencies/api/valuables.hpp"
#include "game/data/api/seasons.hpp"
#include "game/data/api/sheets.hpp"

namespace game::currencies {

class ValuableOnField;

/// What each valuable in a level is worth. Only the first row counts.
struct FieldValuablesSingleRewardsData final : data::RewardableSheetData {
  static constexpr data::Sheet kSheet{"FieldValuablesSingleRewardsData", "FieldValuablesSingleRewards"};
  BOOST_DESCRIBE_CLASS(FieldValuablesSingleRewardsData, (data::RewardableSheetData), (), (), ())
};

/// Shows what still lies in a level, and gives it to the player who taps it. What was taken stays away.
class FieldValuablesSpawner final : public Implements<IAllSingleValuablesOnEpisodeSpawnerFacade> {
 public:
  FieldValuablesSpawner(IUserDataValuableStorageAdapter& valuables, Lazy<IRewardReceiver> receiver,
                        IValuableFlights& flights,
                        const data::ISheetDataProvider<FieldValuablesSingleRewardsData>& worth,
                        const data::ISeasonConfigsProvider& seasons, MessageBroker& broker,
                        All<IFieldValuablesLimit> limits, const IValuablesAssetsProvider& pictures)
      : _valuables(valuables),
        _receiver(receiver),
        _flights(flights),
        _worth(worth),
        _seasons(seasons),
        _broker(broker),
        _limits(std::move(limits)),
        _pictures(pictures) {}

  void Spawn(level::Episode& episode) override;

 private:
  void Spawn(const Valuable& type, const std::vector<ValuableOnField*>& views, const level::EpisodeSettings& episode);
  int GetMaxCount(const Valuable& type, const level::EpisodeSettings& episode) const;
  void Collect(const Valuable& type, ValuableOnField& view);
  std::shared_ptr<const data::AReward> GetReward(const Valuable& type) const;

  IUserDataValuableStorageAdapter& _valuables;
  Lazy<IRewardReceiver> _receiver;
  IValuableFlights& _flights;
  const data::ISheetDataProvider<FieldValuablesSingleRewardsData>& _worth;
  const data::ISeasonConfigsProvider& _seasons;
  MessageBroker& _broker;
  All<IFieldValuablesLimit> _limits;
  const IValuablesAssetsProvider& _pictures;
};

}  // namespace game::currencies
