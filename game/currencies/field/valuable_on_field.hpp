#pragma once
#include "engine/input/pointer.hpp"
#include "engine/records/enums.hpp"
#include "engine/scene/component_type.hpp"
#include "game/currencies/api/valuables.hpp"
#include "game/events/api/events.hpp"
#include "game/level/api/meta_items.hpp"

namespace game::currencies {

/// Lies in a level until it is tapped.
class ValuableOnField final : public Extends<Component, IClickHandler, level::IMetaItem> {
 public:
  void Inject(const events::IEventTicketsProvider& tickets) { _tickets = &tickets; }
  void OnClick(PointerEvent&) override { _tapped.Emit(); }
  /// None for a name that nothing has. The tickets of whichever event runs are those of that event.
  std::optional<Valuable> GetValuable() const;
  /// Stars and tickets are announced.
  std::optional<level::MetaItemDescription> Describe() const override;
  const Signal<>& Tapped() const { return _tapped; }

 private:
  std::string _kind;
  BOOST_DESCRIBE_CLASS(ValuableOnField, (), (), (), (_kind))

  const events::IEventTicketsProvider* _tickets = nullptr;
  Signal<> _tapped;
};

}  // namespace game::currencies
