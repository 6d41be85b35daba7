#include "engine/scene/component_type.hpp"
#include "engine/ui/image.hpp"
#include "game/currencies/api/valuables.hpp"

namespace game::events {
namespace {

/// Shows a ticket of the event that runs.
class TicketUIView final : public Component {
 public:
  void Inject(const currencies::IValuablesAssetsProvider& pictures) { _pictures = &pictures; }
  void OnCreated() override {
    GetObject().Need<Image>().SetSprite(_pictures->GetAmountSprite(TicketsType::CurrentActive));
  }

 private:
  BOOST_DESCRIBE_CLASS(TicketUIView, (), (), (), ())

  const currencies::IValuablesAssetsProvider* _pictures = nullptr;
};
COMPONENT(TicketUIView);

}  // namespace
}  // namespace game::events
