#include "game/assets/seasons/season_content.hpp"

#include <set>

#include "game/assets/api/content_label.hpp"

namespace game::assets {

/// These bring all their things with them.
constexpr std::string_view kSeasonsWithoutStock[]{"countryside", "asian_adventure"};

ContentEntity ClassicSeasonContentProvider::MakeContent(const data::ISeasonConfig& season) const {
  ContentEntity content{.ContentID = season.GetID(), .InGame = season.IsContentInGame()};
  auto add = [&](std::vector<std::string> keys) { content.ContentKeys.push_back({std::move(keys)}); };
  add({ContentLabel::GetSeasonLabel(season.GetID())});
  if (std::ranges::count(kSeasonsWithoutStock, season.GetID()) == 0) {
    const bool isPremium = season.GetGameMode() == level::GameModeType::Premium;
    add({isPremium ? ContentLabel::kEvents : ContentLabel::kGame, ContentLabel::kItem});
  }
  std::set<std::string> known;
  for (auto& [id, collection] : _collections.GetSheetData())
    if (collection.SeasonID == season.GetID())
      for (auto& [distance, item] : collection.ItemSpawnConfig)
        if (known.insert(item).second) add({item});
  return content;
}

void ClassicSeasonContentProvider::CreateSeasonContent() {
  if (!_content.empty()) return;
  for (auto mode : {level::GameModeType::Classic, level::GameModeType::Premium})
    for (auto* season : _seasons.GetSeasonConfigs(mode))
      if (season->IsContentInGame() && !HasContent(season->GetID())) _content.push_back(MakeContent(*season));
}

const ContentEntity* ClassicSeasonContentProvider::TryGetSeasonContent(std::string_view seasonId) const {
  auto found = std::ranges::find(_content, seasonId, &ContentEntity::ContentID);
  return found == _content.end() ? nullptr : &*found;
}

}  // namespace game::assets
