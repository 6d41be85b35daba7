#include "game/player_data/user_data_serialization_service.hpp"

#include "engine/log/logger.hpp"
#include "engine/records/json.hpp"

namespace game::player_data {
namespace {

struct SavedContainer {
  std::string UniqKey;
  Json Data;
  BOOST_DESCRIBE_CLASS(SavedContainer, (), (UniqKey, Data), (), ())
};

struct SavedDocument {
  std::optional<std::vector<SavedContainer>> Containers;
  BOOST_DESCRIBE_CLASS(SavedDocument, (), (Containers), (), ())
};

SavedProgress Read(std::string_view text) {
  SavedProgress progress;
  if (text.empty()) return progress;
  const auto document = FromJson<SavedDocument>(text);
  if (!document.Containers) throw JsonError("no saved game: it has no containers");
  for (auto& [key, data] : *document.Containers)
    if (!progress.Containers.try_emplace(key, WriteJson(data)).second)
      Logger("UserDataSerializationService").Error("{0} is saved twice, the first one counts", key);
  return progress;
}

}  // namespace

std::string UserDataSerializationService::Serialize(const SavedProgress& progress, ProgressSourceType source) {
  std::string text = R"({"Containers":[)";
  for (auto& [key, data] : progress.Containers) {
    if (!text.ends_with('[')) text += ',';
    text += R"({"UniqKey":)" + WriteJson(key) + R"(,"Data":)" + (data.empty() ? "null" : data) + '}';
  }
  text += "]}";
  _serialized.Emit(text, source);
  return text;
}

SavedProgress UserDataSerializationService::Deserialize(std::string_view text, ProgressSourceType source) {
  SavedProgress progress = Read(text);
  _migrations.Migrate(progress, source);
  return progress;
}

}  // namespace game::player_data
