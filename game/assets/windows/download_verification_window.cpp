#include "engine/scene/component_type.hpp"
#include "engine/scene/reference_fields.hpp"
#include "engine/texts/localized_text.hpp"
#include "engine/ui/button.hpp"
#include "engine/ui/toggle.hpp"
#include "game/assets/api/content_loaders.hpp"
#include "game/lobby/api/seasons.hpp"
#include "game/ui/api/common_windows.hpp"
#include "game/ui/api/window.hpp"
#include "game/ui/api/window_service.hpp"

namespace game::assets {
namespace {

class DownloadVerificationWindow final : public ui::PayloadWindow<UIWindowDownloadVerification::Payload> {
 public:
  void Inject(ui::IWindowsService& windows, ui::IErrorWindowOpenerService& errors) {
    _windows = &windows, _errors = &errors;
  }

 private:
  void OnOpening(const Payload& payload) override {
    _seasonName->SetLocalizationKey(payload.SeasonName);
    _poster->Show(payload.SeasonID);
    _downloadRequires->SetArgumentsToLocalizationText({payload.DownloadSize});
    _autoDownload->SetOnSilently(payload.AutoDownload->Get());
    scope.Add(_autoDownload->Changed().Subscribe([choice = payload.AutoDownload](bool isOn) { choice->Set(isOn); }));
    scope.Add(_download->Clicked().Subscribe([this, download = payload.OnDownloadSeason] {
      if (!_errors->TryOpenNoInternetWindow()) _windows->CloseTopmostWindow(download);
    }));
  }

  ui::IWindowsService* _windows = nullptr;
  ui::IErrorWindowOpenerService* _errors = nullptr;

  Ref<LocalizedText> _seasonName, _downloadRequires;
  Ref<lobby::ISeasonPoster> _poster;
  Ref<Button> _download;
  Ref<Toggle> _autoDownload;
  BOOST_DESCRIBE_CLASS(DownloadVerificationWindow, (PayloadWindow), (), (),
                       (_seasonName, _poster, _downloadRequires, _download, _autoDownload))
};
COMPONENT(DownloadVerificationWindow);

}  // namespace
}  // namespace game::assets
