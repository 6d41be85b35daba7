#include "game/boosters/wrong_tap/wrong_tap.hpp"

#include "engine/render/drawable.hpp"
#include "engine/scene/component_type.hpp"
#include "engine/scene/world.hpp"

namespace game::boosters {

COMPONENT(WrongTap);

void WrongTap::Inject(Screen& screen, MessageBroker& broker) {
  _screen = &screen;
  _broker = &broker;
}

void WrongTap::OnClick(PointerEvent& event) {
  bool isInField = _wrongTapContext == WrongTapContext::Field;
  if (isInField && _isInternalOpened) return;

  Object& marker = GetWorld().templates.Instantiate("WrongMarkerCircle", GetObject());
  marker.transform.SetPosition(_screen->GetPositionAt(event.position, marker));
  // Later ones lie above earlier ones.
  SortingLayer layer = isInField ? SortingLayer::BoosterOnField : SortingLayer::HUD;
  ++_layerOrder;
  for (auto* drawable : marker.FindAll<Drawable>()) drawable->SetSorting({layer, _layerOrder});
  marker.DestroyAfter(3);
  _markers.emplace_back(marker);
  _broker->Publish(MessageMisclick());
}

void WrongTap::OnDisabled() {
  for (auto& marker : std::exchange(_markers, {}))
    if (marker) marker->DestroyNow();
  _layerOrder = 0;
}

}  // namespace game::boosters
