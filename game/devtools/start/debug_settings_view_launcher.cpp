#include "game/devtools/start/debug_settings_view_launcher.hpp"

#include "engine/async/waits.hpp"
#include "engine/files/preferences.hpp"
#include "engine/log/logger.hpp"
#include "engine/scene/world.hpp"
#include "engine/ui/button.hpp"
#include "game/devtools/developers.hpp"
#include "game/devtools/panel/rows_view.hpp"

namespace game::devtools {

constexpr auto kOfferKey = "debug.games.zelmor.unlock_seasons_offer";

Task<> DebugSettingsViewLauncher::StartDebugSettings() {
  if (_developers.haveChosen) co_return;
  // Nobody should sell everything again and again unawares.
  _settings.AllPurchasesConsumable = false;
  const Ref<Object> view = _world.templates.Instantiate("DebugSettingsView", _world.GetKept().GetRoot());
  view->Find<RowsView>()->Show([this] { return GetRows(); });
  co_await Next(view->FindByName("apply")->Need<Button>().Clicked());
  view->Destroy();
  _developers.haveChosen = true;
  _preferences.SetInt(kOfferKey, 1);
  Log(LogLevel::Information, "Debug Settings JSON\n" + Indented(WriteJson<core::DebugSettings>(_settings)));
}

std::vector<Row> DebugSettingsViewLauncher::GetRows() {
  auto rows = MakeRows<core::DebugSettings>(_settings);
  if (!CanShowUnlockAllSeasons())
    std::erase_if(rows, [](auto& row) { return row.name == "Should unlock all seasons"; });
  return rows;
}

bool DebugSettingsViewLauncher::CanShowUnlockAllSeasons() const {
  return _settings.IsDeveloper || _preferences.GetInt(kOfferKey) == 0;
}

}  // namespace game::devtools
