#include "engine/files/preferences.hpp"

#include <gtest/gtest.h>

#include "tests/support/captured_log.hpp"
#include "tests/support/temporary_folder.hpp"

using namespace engine;

namespace {

struct Progress {
  int level = 1;
  std::vector<std::string> items;
  BOOST_DESCRIBE_CLASS(Progress, (), (level, items), (), ())
};

}  // namespace

TEST(Preferences, KeepsEveryValueExactly) {
  const TemporaryFolder folder;
  const DataFolder data(folder.GetPath());
  const std::string odd("a\nb\0c \xff", 7);
  {
    Preferences preferences(data);
    preferences.SetText("text", "[1]\n2 3 4\n");
    preferences.SetText(odd, odd);
    preferences.SetText("", "no key");
    preferences.SetInt("least", std::numeric_limits<int32_t>::min());
    preferences.SetFloat("tenth", 0.1f);
    preferences.SetFloat("nan", NAN);
    preferences.SetFloat("one", 1);
    preferences.SetInt("deleted", 1);
    preferences.EndFrame();
    preferences.Delete("deleted");
    EXPECT_EQ(&Preferences::Current(), &preferences);
  }
  EXPECT_THROW(Preferences::Current(), std::logic_error);
  Preferences preferences(data);
  EXPECT_EQ(preferences.GetText("text"), "[1]\n2 3 4\n");
  EXPECT_EQ(preferences.GetText(odd), odd);
  EXPECT_EQ(preferences.GetText(""), "no key");
  EXPECT_EQ(preferences.GetInt("least"), std::numeric_limits<int32_t>::min());
  EXPECT_EQ(preferences.GetFloat("tenth"), 0.1f);
  EXPECT_TRUE(std::isnan(preferences.GetFloat("nan")));
  EXPECT_EQ(preferences.GetFloat("one"), 1);
  EXPECT_EQ(preferences.GetInt("one", 7), 7) << "another kind of entry gives the default";
  EXPECT_FALSE(preferences.Has("deleted"));

  for (const char* older : {"preferences.damaged-1", "preferences.damaged-2", "preferences.previous.damaged-1"})
    data.Write(older, "what was in them before");
  preferences.DeleteAll();
  EXPECT_TRUE(preferences.Flush());
  EXPECT_FALSE(preferences.Has("text"));
  for (auto& file : std::filesystem::directory_iterator(folder.GetPath()))
    EXPECT_EQ(file.path().string().find("damaged"), std::string::npos) << file.path();
}

TEST(Preferences, OnesThatCantBeReadAreNeverTheCurrentOnes) {
  CapturedLog log;
  const TemporaryFolder folder;
  const DataFolder data(folder.GetPath());
  std::filesystem::create_directory(folder / "preferences");
  EXPECT_THROW(Preferences preferences(data), std::system_error);
  EXPECT_THROW(Preferences::Current(), std::logic_error);
}

TEST(Preferences, KeepsRecordsParsed) {
  CapturedLog log;
  const TemporaryFolder folder;
  const DataFolder data(folder.GetPath());
  Preferences preferences(data);
  EXPECT_EQ(preferences.GetRecord("progress", Progress{5}).level, 5);
  EXPECT_FALSE(preferences.Has("progress")) << "a default is not written";

  preferences.SetRecord("progress", Progress{2, {"vase"}});
  EXPECT_EQ(preferences.GetText("progress"), R"({"level":2,"items":["vase"]})");
  const auto record = preferences.FindRecord<Progress>("progress");
  EXPECT_EQ(record, preferences.FindRecord<Progress>("progress")) << "parsed once";
  preferences.SetText("progress", R"({"level":3})");
  EXPECT_EQ(record->level, 2) << "who holds the old record keeps it";
  EXPECT_EQ(preferences.GetRecord<Progress>("progress").level, 3);

  preferences.SetText("progress", "{\"level\":");
  for (int i = 0; i < 2; ++i) EXPECT_EQ(preferences.GetRecord("progress", Progress{5}).level, 5);
  EXPECT_EQ(log.entries.size(), 1u) << log.GetText();
  preferences.SetText("flag", "true");
  EXPECT_TRUE(preferences.GetRecord<bool>("flag"));
  preferences.SetText("none", "null");
  EXPECT_EQ(preferences.GetRecord("none", std::optional(5)), std::nullopt);
}
