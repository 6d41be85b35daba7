#include "game/player_data/progress_store.hpp"

namespace game::player_data {
namespace {

std::string_view GetKey(ProgressCopy copy) {
  if (copy == ProgressCopy::Kept) return "UserData.Kept";
  return copy == ProgressCopy::Newest ? "UserData" : "UserData.Unreadable";
}

std::string_view GetFile(ProgressCopy copy) {
  if (copy == ProgressCopy::Kept) return ".data.kept.json";
  return copy == ProgressCopy::Newest ? ".data.json" : ".data.unreadable.json";
}

}  // namespace

std::string PrefsProgressStore::Read(ProgressCopy copy) const { return _preferences.GetText(GetKey(copy)); }
void PrefsProgressStore::Write(ProgressCopy copy, const std::string& text) { _preferences.SetText(GetKey(copy), text); }

std::string FileProgressStore::Read(ProgressCopy copy) const { return _folder.Read(GetFile(copy)).value_or(""); }
void FileProgressStore::Write(ProgressCopy copy, const std::string& text) { _folder.Write(GetFile(copy), text); }

}  // namespace game::player_data
