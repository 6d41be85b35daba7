#pragma once
#include "engine/container/container.hpp"
#include "engine/draw/sprite.hpp"
#include "engine/records/ordered_map.hpp"
#include "game/assets/api/preloaders.hpp"
#include "game/characters/api/characters.hpp"
#include "game/characters/views/clips.hpp"
#include "game/characters/wardrobe/wardrobe_tables.hpp"
#include "game/player_data/api/avatar.hpp"
#include "game/player_data/api/user_data.hpp"
#include "game/tutorials/api/tutorials.hpp"

namespace game::characters {

/// What a piece of the wardrobe looks like, and how a figure moves in it.
struct PieceLook {
  std::vector<std::pair<CharacterDetail, Sprite>> pictures;
  Sprite blinking, happy;  ///< other heads of a face
  std::vector<CharacterDetail> hidden;
  Build build;
  Stance stance;
  float stride = 1;
};

/// Knows the pictures of all pieces, and loads them ahead for the scenes that show them.
class CharacterPieces final : public Implements<assets::IAssetsLoadRequestsContainer> {
 public:
  CharacterPieces(const data::ISheetDataProvider<WardrobeItemData>& items,
                  const data::ISheetDataProvider<WardrobeCostumeData>& costumes,
                  const data::ISheetDataProvider<WardrobePart>& parts,
                  player_data::IUserDataProvider<player_data::AvatarData>& avatar,
                  tutorials::IFeatureUnlockProvider& features)
      : _items(items), _costumes(costumes), _parts(parts), _avatar(avatar), _features(features) {}

  /// Null where the table has no such piece.
  const WardrobeItemData* Find(std::string_view id) const { return FindItem(_items, id); }
  /// The pieces of a costume; none, and a line in the log, where there is no such costume.
  std::vector<std::string> GetCostume(std::string_view characterId) const;
  /// What the player's own wears. A piece that this version lacks is replaced by the one of the beginning.
  std::vector<std::string> GetWorn() const;

  PieceLook GetLook(const WardrobeItemData& item) const;
  /// Ships with the game, and needs no table.
  PieceLook GetMascot() const;

  // ---- loading
  void AddLobbyRequests(std::vector<assets::LoadRequest>& requests) const override;
  void AddLevelRequests(const level::EpisodeSettings&, std::vector<assets::LoadRequest>& requests) const override;
  void AddJourneyRequests(std::vector<assets::LoadRequest>& requests) const override;

 private:
  /// What belongs to a sheet beside its pictures.
  struct Numbers {
    Build build;
    Stance stance;
    float stride = 1;
    BOOST_DESCRIBE_CLASS(Numbers, (), (build, stance, stride), (), ())
  };
  PieceLook MakeLook(const std::string& sheet, std::span<const CharacterDetail> details) const;

  using Test = std::function<bool(const WardrobeItemData&)>;
  void AddRequests(std::vector<assets::LoadRequest>& requests, const Test& test) const;

  const data::ISheetDataProvider<WardrobeItemData>& _items;
  const data::ISheetDataProvider<WardrobeCostumeData>& _costumes;
  const data::ISheetDataProvider<WardrobePart>& _parts;
  player_data::IUserDataProvider<player_data::AvatarData>& _avatar;
  tutorials::IFeatureUnlockProvider& _features;
  mutable std::optional<OrderedMap<std::string, Numbers>> _numbers;
};

}  // namespace game::characters
