#pragma once
#include "engine/render/screen.hpp"
#include "engine/scene/world.hpp"
#include "game/characters/api/characters.hpp"
#include "game/currencies/api/new_gifts.hpp"
#include "game/journey/api/avatar.hpp"
#include "game/journey/api/journey.hpp"
#include "game/journey/api/people.hpp"
#include "game/player_data/api/avatar.hpp"
#include "game/player_data/api/user_data.hpp"

namespace game::journey {

/// The middle of a body, above its feet.
constexpr Vec2 kChest{0, 1.1f};

/// Plays a clip until something comes of it.
Task<> PlayToMoment(characters::ICharacterView* figure, characters::CharacterClip clip);

/// What the player sees of a quest that was handed in: the things fly over, and the reward comes back. All of it is
/// granted and saved before.
class HandingIn final {
 public:
  HandingIn(World& world, Screen& screen, ITossItemsService& tosses,
            data::ISheetDataProvider<JourneyItemSheetData>& items, const characters::IWardrobeItemsFacade& wardrobe,
            player_data::IUserDataProvider<player_data::AvatarData>& clothes, player_data::ISaveTriggerProvider& save)
      : _world(world),
        _screen(screen),
        _tosses(tosses),
        _items(items),
        _wardrobe(wardrobe),
        _clothes(clothes),
        _save(save) {}

  /// Between the player's figure and whoever gave the quest. Nothing happens where they aren't there.
  Task<> Show(const QuestModel& quest, currencies::NewGifts& gift, characters::ICharacterView& figure);

 private:
  Task<Ref<IQuestGiver>> Await(std::string questGiverId);
  std::vector<Sprite> GetThings(const QuestItemCondition& condition) const;
  Task<> FlyToCounter(Sprite key, const Object& figure);

  World& _world;
  Screen& _screen;
  ITossItemsService& _tosses;
  data::ISheetDataProvider<JourneyItemSheetData>& _items;
  const characters::IWardrobeItemsFacade& _wardrobe;
  player_data::IUserDataProvider<player_data::AvatarData>& _clothes;
  player_data::ISaveTriggerProvider& _save;

 public:
  Scope scope;
};

}  // namespace game::journey
