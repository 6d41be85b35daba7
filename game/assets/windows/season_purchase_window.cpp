#include "engine/scene/component_type.hpp"
#include "engine/scene/reference_fields.hpp"
#include "engine/texts/localized_text.hpp"
#include "game/assets/api/content_loaders.hpp"
#include "game/data/api/seasons.hpp"
#include "game/lobby/api/seasons.hpp"
#include "game/shop/api/shop.hpp"
#include "game/ui/api/window.hpp"

namespace game::assets {
namespace {

class SeasonPurchaseWindow final : public ui::PayloadWindow<UIWindowSeasonPurchaseRequest::Payload> {
 public:
  void Inject(data::ISeasonConfigsProvider& seasons, lobby::ISeasonPurchaseService& purchases) {
    _seasons = &seasons, _purchases = &purchases;
  }

 private:
  void OnOpening(const Payload& payload) override {
    const std::string& name = _seasons->GetSeasonConfig(payload.SeasonID).GetLocalizationKey();
    _seasonName->SetLocalizationKey(name);
    const auto event = FindEventName(payload.EventID);
    _event->SetLocalizationKey(event ? "season_of_event" : "season_for_sale", {},
                               {_seasons->GetSeasonConfig(payload.SeasonID).GetEpisodesCount()});
    if (event) _event->SetLocalizedArgumentToText("0", *event);
    _poster->Show(payload.SeasonID);
    GetObject().Find<shop::IPurchaseItem>()->SetProductID(_purchases->GetProductID(payload.SeasonID));
    scope.Add(_purchases->SeasonPurchaseUnlock().Subscribe([this, id = payload.SeasonID](const std::string& season) {
      if (season == id) Close();
    }));
  }

  std::optional<std::string> FindEventName(const std::string& eventId) const {
    for (auto* event : _seasons->GetSeasonConfigs(level::GameModeType::Event))
      if (event->GetID() == eventId) return event->GetLocalizationKey();
    return std::nullopt;
  }

  data::ISeasonConfigsProvider* _seasons = nullptr;
  lobby::ISeasonPurchaseService* _purchases = nullptr;

  Ref<LocalizedText> _seasonName, _event;
  Ref<lobby::ISeasonPoster> _poster;
  BOOST_DESCRIBE_CLASS(SeasonPurchaseWindow, (PayloadWindow), (), (), (_seasonName, _poster, _event))
};
COMPONENT(SeasonPurchaseWindow);

}  // namespace
}  // namespace game::assets
