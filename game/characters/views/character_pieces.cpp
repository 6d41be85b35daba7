#include "game/characters/views/character_pieces.hpp"

#include <fstream>

#include "engine/files/content.hpp"
#include "engine/log/logger.hpp"
#include "engine/records/json.hpp"

namespace game::characters {
namespace {

const Logger kLogger("Characters");
constexpr const char* kMascot = "Japanese";

bool Has(const std::vector<std::string>& texts, std::string_view text) {
  return std::ranges::find(texts, text) != texts.end();
}

/// What nobody can go without.
bool IsNeeded(CharacterDetail detail) {
  return detail != CharacterDetail::hair1 && detail != CharacterDetail::hair2 && detail != CharacterDetail::headdress1;
}

}  // namespace

std::vector<std::string> CharacterPieces::GetCostume(std::string_view characterId) const {
  const auto& costumes = _costumes.GetSheetData();
  if (auto found = costumes.find(characterId); found != costumes.end()) return found->second.GetItems();
  kLogger.Error("No bundle found {0}", characterId);
  return {};
}

std::vector<std::string> CharacterPieces::GetWorn() const {
  std::vector<std::string> ids;
  for (auto& first : player_data::AvatarModel().Parts) {
    const auto& all = _avatar.GetData().Avatar.Parts;
    const auto worn = std::ranges::find(all, first.Type, &player_data::WardrobeItem::Type);
    if (worn != all.end() && Find(worn->Id))
      ids.push_back(worn->Id);
    else if (Find(first.Id))
      ids.push_back(first.Id);
  }
  return ids;
}

// ---- pictures

PieceLook CharacterPieces::GetLook(const WardrobeItemData& item) const {
  const auto& parts = _parts.GetSheetData();
  const auto part = std::ranges::find_if(parts, [&](auto& row) { return row.second.Part == item.characterPart; });
  if (part == parts.end()) {
    kLogger.Error("No wardrobe part found {0}", item.characterPart);
    return {};
  }
  PieceLook look = MakeLook(item.spriteName, part->second.ItemIds);
  look.hidden = item.disableDetails;
  return look;
}

PieceLook CharacterPieces::GetMascot() const {
  std::vector<CharacterDetail> all;
  boost::mp11::mp_for_each<boost::describe::describe_enumerators<CharacterDetail>>([&](auto detail) {
    if (detail.value != CharacterDetail::None) all.push_back(detail.value);
  });
  return MakeLook(kMascot, all);
}

PieceLook CharacterPieces::MakeLook(const std::string& sheet, std::span<const CharacterDetail> details) const {
  const auto atlas = Atlas::Load(sheet);
  PieceLook look;
  if (atlas->GetSprites().empty()) return look;  // which the log tells already
  for (auto detail : details) {
    const std::string name = fmt::format("[{}]", EnumName(detail));
    if (Sprite picture = atlas->Find(name))
      look.pictures.emplace_back(detail, picture);
    else if (IsNeeded(detail))
      kLogger.Error("{0} has no {1}", sheet, name);
  }
  look.blinking = atlas->Find("[head-blink]");
  look.happy = atlas->Find("[head-happy]");

  if (!_numbers) {
    std::ifstream file(FindContent("characters.json"));
    _numbers = FromJson<OrderedMap<std::string, Numbers>>(std::string(std::istreambuf_iterator<char>(file), {}));
  }
  if (auto numbers = _numbers->find(sheet); numbers != _numbers->end()) {
    look.build = numbers->second.build;
    look.stance = numbers->second.stance;
    look.stride = numbers->second.stride;
  }
  return look;
}

// ---- loading

void CharacterPieces::AddRequests(std::vector<assets::LoadRequest>& requests, const Test& test) const {
  for (auto& [key, item] : _items.GetSheetData()) {
    auto request = assets::LoadRequest::CreateSingle(item.spriteName, assets::AssetType::SpriteSheet);
    if (test(item) && std::ranges::find(requests, request) == requests.end()) requests.push_back(std::move(request));
  }
}

void CharacterPieces::AddLobbyRequests(std::vector<assets::LoadRequest>& requests) const {
  using enum tutorials::FeatureType;
  if (_features.IsUnlockedAny({Journey, DailyLevels, Events}))
    AddRequests(requests, [](auto& item) { return item.available; });
  if (_features.IsUnlocked(Collection)) AddRequests(requests, [](auto& item) { return Has(item.tags, "Collection"); });
  if (_features.IsUnlocked(Journey)) AddRequests(requests, [](auto& item) { return Has(item.tags, "Ability"); });
  AddRequests(requests, [worn = GetWorn()](auto& item) { return Has(worn, item.id); });
}

void CharacterPieces::AddLevelRequests(const level::EpisodeSettings&,
                                       std::vector<assets::LoadRequest>& requests) const {
  AddRequests(requests, [](auto& item) {
    return Has(item.tags, "Permanent") || Has(item.tags, "RateWindow") || Has(item.tags, "CoinMarket");
  });
}

/// Besides what people wear, who come and go with their region.
void CharacterPieces::AddJourneyRequests(std::vector<assets::LoadRequest>& requests) const {
  AddRequests(requests, [worn = GetWorn()](auto& item) { return Has(worn, item.id); });
  requests.push_back(assets::LoadRequest::CreateSingle("rewards", assets::AssetType::SpriteSheet));
}

}  // namespace game::characters
