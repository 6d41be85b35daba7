#include "engine/files/content.hpp"

#include <gtest/gtest.h>
#include <set>

#include "engine/assets/catalogue.hpp"
#include "engine/files/disk.hpp"
#include "engine/records/json.hpp"
#include "engine/records/ordered_map.hpp"
#include "tests/support/all_levels.hpp"
#include "tests/support/stage.hpp"

namespace engine {
namespace {

/// Names in templates are only checked when they are read, so this reads them all.
TEST(Content, EveryTemplateCanBeRead) {
  Container project;
  World world(project, {});
  world.templates.AddFolder(GetContentFolder() / "templates");
  AddAllLevels(world);
  for (auto& name : world.templates.GetNames()) {
    try {
      world.templates.Get(name);
    } catch (const TemplateError& error) {
      ADD_FAILURE() << error.what();
    }
  }
}

TEST(Content, LabelsStandForWhatIsThere) {
  const Catalogue catalogue = Catalogue::Read(GetContentFolder());
  const auto text = Disk::Real().Read(GetContentFolder() / "labels.json").value();
  for (auto& [label, assets] : FromJson<std::map<std::string, std::vector<std::string>>>(text)) {
    const bool isThere = !catalogue.Find({{label}}, AssetKind::Any, Merge::First).empty();
    EXPECT_EQ(isThere, !assets.empty()) << label << (isThere ? " isn't awaited any more" : " has no assets");
  }
}

TEST(Content, HasEachTextInEveryLanguage) {
  namespace fs = std::filesystem;
  std::map<std::string, std::set<std::string>> languages;
  std::set<std::string> all;
  for (auto& language : fs::directory_iterator("content/texts")) {
    if (!language.is_directory()) continue;
    for (auto& file : fs::directory_iterator(language))
      for (auto& [key, text] : FromJson<OrderedMap<std::string, Json>>(Disk::Real().Read(file.path()).value())) {
        languages[language.path().filename()].insert(key);
        all.insert(key);
      }
  }
  for (auto& [language, texts] : languages)
    for (auto& text : all) EXPECT_TRUE(texts.contains(text)) << text << " is missing in " << language;
}

void ListClothes(const Json& json, std::vector<std::string>& clothes) {
  if (auto* list = json.if_array())
    for (auto& each : *list) ListClothes(each, clothes);
  auto* record = json.if_object();
  if (!record) return;
  for (auto& [name, value] : *record) {
    if (name == "CostumeID" || name == "CostumeItemID") clothes.emplace_back(value.as_string());
    ListClothes(value, clothes);
  }
}

/// Nobody should pay for what they have.
TEST(Content, HasOneWayToEachCostumeAndNoneInAPassThatRepeats) {
  std::map<std::string, std::string> ways;
  for (auto& file : std::filesystem::directory_iterator("content/tables")) {
    if (file.path().extension() != ".json") continue;
    const auto table = FromJson<Json>(Disk::Real().Read(file.path()).value());
    for (auto& [id, row] : table.at("sheetData").as_object()) {
      std::vector<std::string> clothes;
      ListClothes(row, clothes);
      for (auto& each : clothes) {
        const auto [first, isNew] = ways.try_emplace(each, id);
        EXPECT_TRUE(isNew) << each << " comes with " << first->second << " and " << std::string(id);
      }
      // The last list begins anew for ever.
      if (file.path().stem() == "JourneyPassRewardData")
        EXPECT_TRUE(clothes.empty() || !id.starts_with("pass_2_")) << id;
    }
  }
}

/// Of two with one name only one would ever be seen.
TEST(Content, HasNoTwoTemplatesOrTextsOfOneName) {
  namespace fs = std::filesystem;
  std::map<std::string, fs::path> templates;
  for (auto& file : fs::recursive_directory_iterator("content/templates"))
    if (file.path().extension() == ".xml") {
      auto [first, isNew] = templates.try_emplace(file.path().stem(), file.path());
      EXPECT_TRUE(isNew) << file.path() << " and " << first->second;
    }
  for (auto& language : fs::directory_iterator("content/texts")) {
    if (!language.is_directory()) continue;
    std::map<std::string, fs::path> texts;
    for (auto& file : fs::directory_iterator(language))
      for (auto& [key, text] : FromJson<OrderedMap<std::string, Json>>(Disk::Real().Read(file.path()).value())) {
        auto [first, isNew] = texts.try_emplace(key, file.path());
        EXPECT_TRUE(isNew) << key << " stands in " << file.path() << " and " << first->second;
      }
  }
}

}  // namespace
}  // namespace engine
