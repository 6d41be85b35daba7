#include "game/assets/seasons/remote_content_user_data.hpp"

#include "engine/async/waits.hpp"

namespace game::assets {

SeasonModel& SeasonsModelContainer::GetSeasonModel(std::string_view seasonNumber) {
  auto found = std::ranges::find(SeasonModels, seasonNumber, &SeasonModel::SeasonNumber);
  return found == SeasonModels.end() ? SeasonModels.emplace_back(std::string(seasonNumber)) : *found;
}

void RemoteContentUserDataProvider::Initialize() {
  if (const std::string text = _preferences.GetText(kPreference); !text.empty()) {
    try {
      ReadJson(*_seasons, text);
    } catch (const std::exception&) {
      LogException(std::current_exception(), kPreference);
      _seasons = std::make_unique<SeasonsModelContainer>();
    }
  }
  scope.Start([this] { return SaveChanges(); });
}

Task<> RemoteContentUserDataProvider::SaveChanges() {
  auto read = [this] { return std::pair(_seasons->IsAutoDownload.Get(), _seasons->SeasonModels); };
  for (;;) {
    const auto saved = read();
    _preferences.SetRecord(kPreference, *_seasons);
    co_await Until([&] { return read() != saved; });
  }
}

}  // namespace game::assets
