#pragma once
#include "engine/scene/reference_fields.hpp"
#include "engine/ui/image.hpp"
#include "game/game.hpp"

namespace game::collections {

/// A place for a thing that the player has; locked until it is there.
class CollectedItem final : public Component {
 public:
  void SetUnlockedItem(Sprite picture);

 private:
  Ref<Image> _itemImage;
  Ref<Object> _locker;
  BOOST_DESCRIBE_CLASS(CollectedItem, (), (), (), (_itemImage, _locker))
};

/// Shows things in the places below it, in their order.
class CollectionsScreen final : public Component {
 public:
  static constexpr std::size_t kItemsTotalCount = 99;
  /// The names of their pictures. What has no place any more is left out.
  void SetupAll(const std::vector<std::string>& items);

 private:
  BOOST_DESCRIBE_CLASS(CollectionsScreen, (), (), (), ())
};

}  // namespace game::collections
