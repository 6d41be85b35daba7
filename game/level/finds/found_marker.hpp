#pragma once
#include "engine/render/screen.hpp"
#include "engine/scene/reference_fields.hpp"
#include "engine/texts/localized_text.hpp"
#include "game/level/api/hidden_object.hpp"

namespace game::level {

/// Says for a moment what was found, where it was.
class FoundMarker final : public Component {
 public:
  void Inject(Screen& screen) { _screen = &screen; }
  void Setup(const HiddenObjectProgressDTO& data, Vec2 origin);
  /// It stays there while the picture moves.
  void OnLateUpdate() override;

 private:
  Ref<LocalizedText> _nameItem;
  Ref<Text> _count;
  Ref<Object> _plate;
  BOOST_DESCRIBE_CLASS(FoundMarker, (), (), (), (_nameItem, _count, _plate))

  Screen* _screen = nullptr;
  Vec2 _origin;
};

}  // namespace game::level
