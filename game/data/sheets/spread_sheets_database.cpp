#include "game/data/sheets/spread_sheets_database.hpp"

#include "engine/files/disk.hpp"
#include "engine/log/logger.hpp"

namespace game::data {

std::string_view ContainerSerializeModel::GetFileName() const {
  const std::string_view name = SerializableType._typeFullName;
  return name.substr(name.rfind('.') + 1);
}

std::string ProfileSerializeModel::GetFilePath(std::string_view fileName) const {
  if (SavePathModel.Path.empty())
    throw std::runtime_error(fmt::format("Profile {} save path is not valid.", GetName()));
  return fmt::format("{}/{}.json", SavePathModel.Path, fileName);
}

void ProfileSerializeModel::CleanRedundantOrAddNewContainerModel(const std::vector<SerializableType>& rows) {
  std::erase_if(_containerSerializeModels,
                [&](auto& table) { return std::ranges::count(rows, table.SerializableType) == 0; });
  for (auto& row : rows)
    if (std::ranges::count(_containerSerializeModels, row, &ContainerSerializeModel::SerializableType) == 0)
      _containerSerializeModels.push_back({row});
}

void ProfileSerializeModels::Add(ProfileSerializeModel profile) {
  const auto getGuid = [](const ProfileSerializeModel& known) { return known.ProfileModel.GuidString; };
  if (std::ranges::count(_profiles, getGuid(profile), getGuid) == 0) _profiles.push_back(std::move(profile));
}

std::string GetRange(const Sheet& sheet) {
  static constexpr std::pair<std::string_view, std::string_view> kOthers[]{
      {"ClassicHiddenObjectConfig", "A1:E10000"}, {"DailyHiddenObjectConfig", "A1:E10000"},
      {"EventHiddenObjectConfig", "A1:E10000"},   {"PremiumHiddenObjectConfig", "A1:E10000"},
      {"FeatureUnlockConfigData", "A1:E1000"},    {"CollectionExtVariables", "A1:B10"},
      {"DailyLevelsGlobalConfigData", "A1:B10"},  {"EnergyConfigData", "A1:B6"}};
  const auto other = std::ranges::find(kOthers, sheet.File, &std::pair<std::string_view, std::string_view>::first);
  return fmt::format("{}!{}", sheet.SheetName, other == std::end(kOthers) ? "A1:Z1000" : other->second);
}

SpreadSheetsDatabase::SpreadSheetsDatabase(std::filesystem::path resources, std::string_view profileName)
    : _resources(std::move(resources)) {
  _profile.ProfileModel.Name.Value = profileName;
  try {
    auto profiles = FromJson<ProfileSerializeModels>(ReadResource("profiles/ProfileSerializeModels.json"))._profiles;
    auto found = std::ranges::find(profiles, profileName, &ProfileSerializeModel::GetName);
    if (found == profiles.end()) throw std::runtime_error(fmt::format("Profile {} not found", profileName));
    _profile = std::move(*found);
  } catch (const std::exception& error) {
    Logger("GoogleSheetsProvider").Error("{0}", error.what());
  }
}

std::string SpreadSheetsDatabase::Read(const Sheet& sheet) const {
  if (!std::ranges::count(_profile._containerSerializeModels, sheet.File, &ContainerSerializeModel::GetFileName))
    throw std::runtime_error(fmt::format("it is not in the profile {}", _profile.GetName()));
  return ReadResource(_profile.GetFilePath(sheet.File));
}

std::string SpreadSheetsDatabase::ReadResource(std::string_view path) const {
  auto text = Disk::Real().Read(_resources / path);
  if (!text) throw std::runtime_error(fmt::format("there is no {}", path));
  return *text;
}

}  // namespace game::data
