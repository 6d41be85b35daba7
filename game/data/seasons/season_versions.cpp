#include "game/data/seasons/season_versions.hpp"

#include "engine/scene/world.hpp"
#include "game/data/api/remote_models.hpp"
#include "game/data/installers.hpp"
#include "game/level/api/game_mode.hpp"

namespace game::data {
namespace {

constexpr std::string_view kEpisodeAssetKeys[]{"Classic_1_1",
                                               "Classic_1_2",
                                               "Classic_1_3",
                                               "Classic_1_4",
                                               "Classic_1_5",
                                               "Classic_1_6",
                                               "Classic_1_7",
                                               "Internal_House_Classic_1_3",
                                               "Internal_Tent_Classic_1_5",
                                               "Internal_Tent_Classic_1_7",
                                               "Classic_2_1",
                                               "Classic_2_2",
                                               "Classic_2_3",
                                               "Classic_2_4",
                                               "Classic_2_5",
                                               "Internal_Glade_Classic_2_2",
                                               "Internal_Shop_Classic_2_4",
                                               "Classic_2_6",
                                               "Classic_2_7",
                                               "Internal_Glade_Classic_2_6",
                                               "Classic_3_1",
                                               "Classic_3_2",
                                               "Classic_3_3",
                                               "Classic_3_4",
                                               "Classic_3_5",
                                               "Classic_3_6"};

/// The rules of a mode, with other names for its assets.
class SeasonVersionGameMode final : public level::GameMode {
 public:
  SeasonVersionGameMode(std::unique_ptr<GameMode> inner, const Templates& levels)
      : _inner(std::move(inner)), _levels(levels) {}

  std::string GetEpisodeAssetKey(const level::EpisodeSettings& episode) const override {
    return ChooseVersion(_inner->GetEpisodeAssetKey(episode));
  }
  std::string GetInternalLocationName(std::string_view opener, const level::EpisodeSettings& episode) const override {
    return ChooseVersion(_inner->GetInternalLocationName(opener, episode));
  }

  player_data::ModeProgress* GetModeProgress() const override { return _inner->GetModeProgress(); }
  std::string GetSeasonName(const level::EpisodeSettings& episode) const override {
    return _inner->GetSeasonName(episode);
  }
  bool IsSeasonUnlocked(std::string_view id) const override { return _inner->IsSeasonUnlocked(id); }
  bool IsNextSeasonUnlocked(std::string_view id) const override { return _inner->IsNextSeasonUnlocked(id); }
  void TryUnlockNextSeasonOnGameEnter() override { _inner->TryUnlockNextSeasonOnGameEnter(); }
  void ChangeProgressOnEpisodeComplete(const level::EpisodeSettings& episode) override {
    _inner->ChangeProgressOnEpisodeComplete(episode);
  }
  std::optional<level::EpisodeSettings> NextEpisodeSettingsAfterCompleted(
      const level::EpisodeSettings& episode) const override {
    return _inner->NextEpisodeSettingsAfterCompleted(episode);
  }
  std::unique_ptr<level::ILevelObjectsSpawnStrategy> CreateLevelObjectsSpawnStrategy(
      const level::EpisodeSettings& episode) const override {
    return _inner->CreateLevelObjectsSpawnStrategy(episode);
  }

 private:
  /// The setting may be ahead of the content.
  std::string ChooseVersion(std::string assetKey) const {
    std::string second = DecorateNameWithVersion(assetKey);
    return _levels.Has(second) ? second : assetKey;
  }

  std::unique_ptr<GameMode> _inner;
  const Templates& _levels;
};

class SeasonVersionDecorator final : public Implements<level::IGameModesFactory> {
 public:
  SeasonVersionDecorator(Inner<level::IGameModesFactory> inner,
                         IRemoteModelProvider<SeasonsVersionsRemoteModel>& versions, World& world)
      : _inner(inner), _versions(versions), _world(world) {}

  std::unique_ptr<level::GameMode> CreateGameModeFor(level::GameModeType type) override {
    auto mode = _inner->CreateGameModeFor(type);
    if (type != level::GameModeType::Classic || !_versions.GetModel().IsEnabled) return mode;
    return std::make_unique<SeasonVersionGameMode>(std::move(mode), _world.templates);
  }

 private:
  Inner<level::IGameModesFactory> _inner;
  IRemoteModelProvider<SeasonsVersionsRemoteModel>& _versions;
  World& _world;
};

}  // namespace

std::string DecorateNameWithVersion(std::string assetKey) {
  if (std::ranges::count(kEpisodeAssetKeys, assetKey)) assetKey += "_b";
  return assetKey;
}

void SeasonsVersionsInstaller::Install(Container& container) {
  container.Decorate<level::IGameModesFactory, SeasonVersionDecorator>();
}

}  // namespace game::data
