#pragma once
#include "engine/container/implements.hpp"
#include "game/level/api/episode.hpp"

namespace game::level {

class EpisodeSettingsProvider final : public Implements<IEpisodeSettingsProvider, IEpisodeSettingsSetter> {
 public:
  const level::EpisodeSettings& GetEpisodeSettings() const override { return _episode; }
  void SetEpisodeSettings(level::EpisodeSettings episode) override { _episode = std::move(episode); }

 private:
  level::EpisodeSettings _episode;
};

}  // namespace game::level
