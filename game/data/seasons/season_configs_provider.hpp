#pragma once
#include "engine/container/parameters.hpp"
#include "game/data/api/remote_models.hpp"
#include "game/data/api/seasons.hpp"

namespace game::data {

class SeasonConfigsProvider final : public Implements<ISeasonConfigsProvider> {
 public:
  explicit SeasonConfigsProvider(All<ISeasonSheet> sheets) : _sheets(std::move(sheets)) {}

  std::vector<const ISeasonConfig*> GetSeasonConfigs(level::GameModeType mode) const override;
  const ISeasonConfig& GetSeasonConfig(std::string_view id) const override;
  std::optional<std::string> TryGetNextSeasonID(level::GameModeType mode, std::string_view seasonId) const override {
    return TryGetNeighbour(mode, seasonId, 1);
  }
  std::optional<std::string> TryGetPreviousSeasonID(level::GameModeType mode,
                                                    std::string_view seasonId) const override {
    return TryGetNeighbour(mode, seasonId, -1);
  }
  int GetSeasonIndex(level::GameModeType mode, std::string_view seasonId) const override;

 private:
  std::optional<std::string> TryGetNeighbour(level::GameModeType mode, std::string_view seasonId, int step) const;

  All<ISeasonSheet> _sheets;
};

/// Lets remote settings say which episodes open the classic seasons.
class SeasonConfigProviderDecorator final : public Implements<ISheetDataProvider<SeasonConfig>> {
 public:
  SeasonConfigProviderDecorator(Inner<ISheetDataProvider<SeasonConfig>> inner,
                                IRemoteModelProvider<SeasonUnlockConditionRemoteModel>& conditions)
      : _inner(inner), _conditions(conditions) {}

  const OrderedMap<std::string, SeasonConfig>& GetSheetData() const override;

 private:
  Inner<ISheetDataProvider<SeasonConfig>> _inner;
  IRemoteModelProvider<SeasonUnlockConditionRemoteModel>& _conditions;
  /// Made when it is first needed, and then kept.
  mutable std::optional<OrderedMap<std::string, SeasonConfig>> _changed;
};

}  // namespace game::data
