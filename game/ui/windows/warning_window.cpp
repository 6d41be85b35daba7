#include "engine/scene/component_type.hpp"
#include "engine/scene/reference_fields.hpp"
#include "engine/texts/localized_text.hpp"
#include "engine/ui/late_picture.hpp"
#include "game/currencies/api/valuables.hpp"
#include "game/ui/api/common_windows.hpp"
#include "game/ui/api/window.hpp"

namespace game::ui {
namespace {

struct Reason {
  WarningType type;
  std::string text, icon = "ui/info-icon", place = "paw_prints", button = "ok_btn";
};

const Reason& GetReason(WarningType type) {
  static const std::vector<Reason> reasons{
      {WarningType::error_no_internet, "no_internet_desc", "ui/no-connection-icon", "pigeon_post"},
      {WarningType::error_no_video, "no_video", "ui/ad-icon", "moon_on_stage"},
      {WarningType::purchase_failed, "purchase_failed_desc"},
      {WarningType::cloud_progress_up_to_date, "cloud_progress_up_to_date_desc", "ui/check-icon", "moon_on_stage"},
      {WarningType::cloud_progress_unauthorized, "cloud_progress_unauthorized_desc", "ui/info-icon", "moon_on_stage"},
      {WarningType::achievements_unauthorized, "achievements_unauthorized_desc", "ui/trophy-icon", "city_at_dusk"},
      {WarningType::season_loading_internet_error, "season_loading_internet_error", "ui/no-connection-icon",
       "pigeon_post"},
      {WarningType::not_enough_space, "not_enough_space", "ui/download-icon", "hammock"},
      {WarningType::general_error, "general_error"},
      {WarningType::nothing_to_restore, "nothing_to_restore", "ui/info-icon", "hammock"},
      {WarningType::cant_connect_to_server, "server_connection_error_desc", "ui/no-connection-icon", "pigeon_post",
       "reload_btn"},
      {WarningType::progress_not_saved, "progress_not_saved", "ui/info-icon", "hammock"},
      {WarningType::progress_saved_again, "progress_saved_again", "ui/check-icon", "city_at_dusk"},
      {WarningType::event_level_failed, "event_level_failed"},
      {WarningType::level_failed, "level_failed", "ui/energy-icon"}};
  auto found = std::ranges::find(reasons, type, &Reason::type);
  if (found == reasons.end()) throw std::out_of_range("warningType");
  return *found;
}

/// A reason and one button, which closes it.
class WarningWindow final : public PayloadWindow<WarningType> {
 public:
  void Inject(Lazy<currencies::IValuablesAssetsProvider> valuables) { _valuables = valuables; }

 private:
  void OnOpening(const WarningType& type) override {
    const Reason& reason = GetReason(type);
    _errorText->SetLocalizationKey(reason.text);
    _buttonText->SetLocalizationKey(reason.button);
    Sprite icon;
    if (type == WarningType::event_level_failed)  // the ticket that is back
      icon = (*_valuables)->GetAmountSprite(events::TicketsType::CurrentActive);
    _icon->SetSprite(icon ? icon : FindSprite(reason.icon));
    _place->Show("places/" + reason.place);
  }

  Ref<LocalizedText> _errorText, _buttonText;
  Ref<Image> _icon;
  Ref<LatePicture> _place;
  BOOST_DESCRIBE_CLASS(WarningWindow, (PayloadWindow<WarningType>), (), (), (_errorText, _buttonText, _icon, _place))

  std::optional<Lazy<currencies::IValuablesAssetsProvider>> _valuables;
};
COMPONENT(WarningWindow);

}  // namespace
}  // namespace game::ui
