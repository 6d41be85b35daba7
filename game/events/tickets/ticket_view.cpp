#include <boost/algorithm/string/case_conv.hpp>

#include "engine/records/enums.hpp"
#include "engine/scene/component_type.hpp"
#include "engine/ui/image.hpp"
#include "game/currencies/api/valuables.hpp"
#include "game/events/api/events.hpp"

namespace game::events {

Sprite GetTicketProductSprite(std::string_view event, ProductStage stage) {
  const std::string name = fmt::format("{}-tickets-{}-bundle", event, EnumName(stage));
  return Atlas::Load("ticket-packs")->Find(boost::to_lower_copy(name));
}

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
