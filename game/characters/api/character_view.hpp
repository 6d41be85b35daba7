#pragma once
#include "engine/draw/sprite.hpp"
#include "engine/math/color.hpp"
#include "game/characters/api/character_part.hpp"

namespace engine {
class Object;
}

namespace game::characters {

/// What a character does. After those that end it stands at ease again, but for `TransmitStart`: it has thrown
/// something and holds its hand out until `TransmitFinish`, with which one also catches. The last six work a spell
/// each.
enum class CharacterClip {
  Idle,
  Walk,
  Happiness,
  TransmitStart,
  TransmitFinish,
  ClothesChange,
  Staff,
  Fairy,
  Butterfly,
  Crystal,
  Windhorn,
  Magnet
};
BOOST_DESCRIBE_ENUM(CharacterClip, Idle, Walk, Happiness, TransmitStart, TransmitFinish, ClothesChange, Staff, Fairy,
                    Butterfly, Crystal, Windhorn, Magnet)

/// In seconds, for flows that go on after a clip; 0 for one without an end.
float GetLength(CharacterClip clip);
/// After how many seconds something comes of it: a thing leaves the hand or lies in it, the clothes are others, the
/// spell works.
float GetMoment(CharacterClip clip);

/// How much of a character is seen: all of it on the lower edge of its rectangle, its head and shoulders, or only what
/// it holds.
enum class CharacterFrame { Figure, Portrait, Item };
BOOST_DESCRIBE_ENUM(CharacterFrame, Figure, Portrait, Item)

/// A character that stands in a scene or in a window, like any other object: on the lower edge of its rectangle, and as
/// high as that. Templates say `<use template="CharacterView" size="300 600" character="avatar_1"/>`, code
/// `templates.Instantiate<ICharacterView>("CharacterView", parent).Change("avatar_1")`. Undressed, it looks like the
/// player's own.
///
/// Its pictures stay in memory as long as they are worn. Where they must be there at once, name them to the scene's
/// loader (`IAssetsLoadRequestsContainer`, or a tag in the wardrobe's table).
struct ICharacterView {
  virtual ~ICharacterView() = default;
  virtual Object& GetSceneObject() = 0;

  /// Puts on a whole costume, and then other pieces over it.
  virtual void Change(std::string_view characterId, const std::vector<std::string>& partIds = {}) = 0;
  /// Puts on single pieces. What they don't replace stays.
  virtual void ChangeConcretes(const std::vector<std::string>& partIds) = 0;
  /// Puts on what the player's own character wears.
  virtual void Restore() = 0;
  /// Takes a piece away: an empty hand, or a costume without anybody in it.
  virtual void TakeOff(CharacterPart part) = 0;
  /// Puts something into its hand in place of what it wears there: a reward of the atlas `rewards`, such as "item_key",
  /// or a piece of the wardrobe, wrapped up where it isn't one to hold. An empty text gives back its own.
  virtual void Hold(std::string_view thing) = 0;
  /// What it holds now, and where, in the world: both are what a toss begins with.
  virtual Sprite GetHeld() const = 0;
  virtual Vec2 GetHand() const = 0;
  /// All its pictures are multiplied with it.
  virtual void SetColor(const Color& color) = 0;

  virtual void SetFrame(CharacterFrame frame) = 0;
  virtual void Play(CharacterClip clip) = 0;
};

}  // namespace game::characters
