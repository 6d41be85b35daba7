#include "engine/files/content.hpp"

#include <gtest/gtest.h>

#include "engine/assets/catalogue.hpp"
#include "engine/files/disk.hpp"
#include "engine/records/json.hpp"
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

}  // namespace
}  // namespace engine
