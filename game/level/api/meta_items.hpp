#pragma once
#include "engine/draw/sprite.hpp"
#include "game/data/api/localization_key.hpp"

namespace game::level {

/// Of each kind one is announced, the collectibles first.
enum class MetaItemKind { Collectible, Ticket };

/// What the HUD says of something that lies in a level and is on no list.
struct MetaItemDescription {
  MetaItemKind Kind = MetaItemKind::Collectible;
  /// Of one kind the smallest number counts.
  int Order = 0;
  Sprite Icon;
  /// Its arguments are keys, too.
  data::LocalizationKey Title;
  std::string Description;
};

/// Lies in a level, until it is taken. The HUD tells the player that there is something to look out for.
struct IMetaItem {
  virtual ~IMetaItem() = default;
  /// None for what isn't worth a word.
  virtual std::optional<MetaItemDescription> Describe() const = 0;
};

}  // namespace game::level
