#include "engine/files/data_folder.hpp"

#include <gtest/gtest.h>

#include "tests/support/temporary_folder.hpp"

using namespace engine;

TEST(DataFolder, KeepsWholeFiles) {
  const TemporaryFolder folder;
  const DataFolder data(folder / "made/on/demand");
  EXPECT_EQ(data.Read("a/b.bin"), std::nullopt);
  const std::string bytes("any\0bytes\xff", 10);
  data.Write("a/b.bin", bytes);
  data.Write("a/b.bin", bytes);
  EXPECT_EQ(data.Read("a/b.bin"), bytes);
  data.Delete("a/b.bin");
  data.Delete("a/b.bin");
  EXPECT_FALSE(data.Exists("a/b.bin"));
}

TEST(DataFolder, NothingLeadsOut) {
  const TemporaryFolder folder;
  const DataFolder data(folder / "data");
  std::filesystem::create_symlink("/tmp", folder / "data/link");
  for (const char* path : {"../data2", "..", ".", "", "a/../../x", "/etc/passwd", "link/x"})
    EXPECT_THROW(data.Write(path, "x"), std::invalid_argument) << path;
  data.Write("a/../b", "x");
  EXPECT_TRUE(data.Exists("b"));
}

TEST(DataFolder, ServesOneProgramAtATime) {
  const TemporaryFolder folder;
  std::optional<DataFolder> first(folder.GetPath());
  EXPECT_THROW(DataFolder second(folder.GetPath()), std::runtime_error);
  first.reset();
  DataFolder second(folder.GetPath());
}
