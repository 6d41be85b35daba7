#include "engine/records/enums.hpp"
#include "game/boosters/api/boosters.hpp"

namespace game::boosters {

const BoosterConfig& BoosterConfigs::Get(BoosterType booster) {
  using enum BoosterType;
  // Some keys are texts themselves.
  static constexpr BoosterConfig kConfigs[]{
      {Search, "Hint", "Shows the position of the object", "hint"},
      {Compass, "tooltip_title_pointer", "tooltip_text_pointer", "pointer"},
      {Magnet, "tooltip_title_magnet", "tooltip_text_magnet", "magnet"},
      {Magic, "tooltip_title_wand", "tooltip_text_wand", "wand"},
      {Lantern, "boosters_lantern_name", "boosters_lantern_description", "lantern"},
      {SuperCompass, "booster_supercompass_name", "booster_supercompass_description", "supercompass"},
      {Ufo, "booster_ufo_name", "booster_ufo_description", "ufo"},
      {ExtraMagic, "Wand", "Magic Wand", "wand"},
      {Pepper, "boosters_pepper_name", "boosters_pepper_description", "pepper"},
  };
  const auto* config = std::ranges::find(kConfigs, booster, &BoosterConfig::BoosterType);
  if (config == std::end(kConfigs)) throw std::out_of_range(fmt::format("boosterType {}", int(booster)));
  return *config;
}

}  // namespace game::boosters
