#pragma once
#include "engine/container/container.hpp"
#include "engine/motion/tween.hpp"
#include "engine/scene/reference_fields.hpp"
#include "engine/ui/text.hpp"
#include "game/journey/api/journey.hpp"
#include "game/journey/api/map.hpp"

namespace game::journey {

/// The doors of a gatehouse, and the keys that they ask for.
class MapGates final : public Extends<Component, IMapTarget> {
 public:
  void Inject(IKeysProgressUserModelController& keys) { _keys = &keys; }

  /// Open for good, or waiting for the player.
  void Show(bool isOpen);
  /// The doors swing open.
  Task<> Open();
  bool IsOpen() const { return _isOpen; }

  Rect GetTapBox() const override;
  void OnTap() override;
  const Signal<>& Tapped() const { return _tapped; }
  /// Locked: the doors only rattle.
  void Rattle();
  /// Over the doors, in the world.
  Vec2 GetTop() const;

 private:
  void ShowKeys(int count);

  Ref<Object> _left, _right, _plate;
  Ref<Text> _count;
  BOOST_DESCRIBE_CLASS(MapGates, (), (), (), (_left, _right, _plate, _count))

  IKeysProgressUserModelController* _keys = nullptr;
  int _shownKeys = 0;
  bool _isOpen = false;
  Tween _rattle;
  Signal<> _tapped;
};

}  // namespace game::journey
