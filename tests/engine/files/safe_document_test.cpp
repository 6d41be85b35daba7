#include "engine/files/safe_document.hpp"

#include <gtest/gtest.h>
#include <signal.h>
#include <sys/wait.h>

#include "tests/support/captured_log.hpp"
#include "tests/support/temporary_folder.hpp"

using namespace engine;

namespace {

/// Kills its own process at the n-th step: before, amid and after every write and renaming.
class DeadlyDisk : public Disk {
 public:
  explicit DeadlyDisk(int stepsLeft) : _stepsLeft(stepsLeft) {}

  void Write(const std::filesystem::path& file, std::string_view bytes) override {
    Step();
    Disk::Write(file, bytes.substr(0, bytes.size() / 2));
    Step();
    Disk::Write(file, bytes);
    Step();
  }
  void Rename(const std::filesystem::path& from, const std::filesystem::path& to) override {
    Disk::Rename(from, to);
    Step();
  }

 private:
  void Step() {
    if (--_stepsLeft == 0) kill(getpid(), SIGKILL);
  }
  int _stepsLeft;
};

void Save(const std::filesystem::path& file, const std::string& text) {
  SafeDocument document(file);
  document.Load();
  document.Save(text);
  ASSERT_TRUE(document.Flush());
}

std::string Load(const std::filesystem::path& file) { return SafeDocument(file).Load(); }

bool Contains(const std::string& text, std::string_view part) { return text.find(part) != std::string::npos; }

int CountDamaged(const TemporaryFolder& folder) {
  const auto files = std::filesystem::directory_iterator(folder.GetPath());
  return int(std::ranges::count_if(files, [](const auto& file) { return Contains(file.path().string(), "damaged"); }));
}

/// Saves three numbers, each greater by one, and dies at the given step. Returns how many were confirmed; nothing when
/// it lived on.
std::optional<int> SaveUntilDeath(const std::filesystem::path& file, int firstNumber, int step) {
  int confirmed[2];
  EXPECT_EQ(pipe(confirmed), 0);
  const pid_t child = fork();
  if (child == 0) {
    DeadlyDisk disk(step);
    SafeDocument document(file, disk);
    document.Load();
    for (int number = firstNumber; number < firstNumber + 3; ++number) {
      document.Save(std::to_string(number));
      if (!document.Flush() || write(confirmed[1], "x", 1) != 1) abort();
    }
    _exit(0);
  }
  close(confirmed[1]);
  int count = 0, status = 0;
  for (char mark; read(confirmed[0], &mark, 1) == 1;) ++count;
  close(confirmed[0]);
  waitpid(child, &status, 0);
  if (WIFEXITED(status)) return {};
  EXPECT_EQ(WTERMSIG(status), SIGKILL);
  return count;
}

}  // namespace

TEST(SafeDocument, SurvivesDeathAtEveryStep) {
  // The second death finds what the first has left behind; at step 0 it doesn't come.
  for (const int secondStep : {0, 1, 2, 3, 4, 5}) {
    for (int step = 1;; ++step) {
      const TemporaryFolder folder;
      const auto file = folder / "document";
      Save(file, "0");
      const auto confirmed = SaveUntilDeath(file, 1, step);
      if (!confirmed) {
        EXPECT_GT(step, 15) << "three saves of five steps";
        break;
      }
      if (secondStep) SaveUntilDeath(file, 10, secondStep);
      const int loaded = std::stoi(Load(file));
      const int newest = *confirmed + ((step - 1) % 5 >= 2);  // written whole, if not renamed
      EXPECT_TRUE(loaded == newest || (secondStep && loaded == 10))
          << loaded << " after " << *confirmed << " and deaths at steps " << step << ", " << secondStep;
      EXPECT_EQ(CountDamaged(folder), 0) << "steps " << step << ", " << secondStep;
    }
  }
}

TEST(SafeDocument, ReadsTheCopyBeforeWhenTheNewestIsDamaged) {
  const std::map<std::string, std::function<void(std::string&)>> damages = {
      {"empty", [](std::string& bytes) { bytes.clear(); }},
      {"cut", [](std::string& bytes) { bytes.resize(bytes.size() - 1); }},
      {"one bit", [](std::string& bytes) { bytes.back() ^= 1; }},
      {"zeros", [](std::string& bytes) { bytes.assign(bytes.size(), '\0'); }},
  };
  for (const auto& [name, damage] : damages) {
    CapturedLog log;
    const TemporaryFolder folder;
    const auto file = folder / "document";
    Save(file, "older");
    Save(file, "newest");
    std::string bytes = Disk::Real().Read(file).value();
    damage(bytes);
    Disk::Real().Write(file, bytes);

    EXPECT_EQ(Load(file), "older") << name;
    EXPECT_EQ(Disk::Real().Read(file.string() + ".damaged-1"), bytes) << name << ": set aside as it was";
    EXPECT_TRUE(Contains(log.GetText(), "document is damaged")) << name;
    Save(file, "next");
    EXPECT_EQ(Load(file), "next") << name;

    // What is damaged while the program runs must not take the place of the good copy.
    SafeDocument document(file);
    document.Load();
    Disk::Real().Write(file, bytes);
    document.Save("last");
    ASSERT_TRUE(document.Flush());
    std::filesystem::remove(file);
    EXPECT_EQ(Load(file), "older") << name;
  }
}

TEST(SafeDocument, KeepsTheOldTextWhenTheDiskIsFull) {
  CapturedLog log;
  const TemporaryFolder folder;
  const auto file = folder / "document";
  Save(file, "old");
  SafeDocument document(file);
  document.Load();
  std::filesystem::create_symlink("/dev/full", file.string() + ".new");
  document.Save("new");
  EXPECT_FALSE(document.Flush());
  EXPECT_TRUE(Contains(log.GetText(), "No space left on device"));
  EXPECT_TRUE(document.IsRefused());
  std::filesystem::remove(file.string() + ".new");
  EXPECT_EQ(Load(file), "old");
  EXPECT_TRUE(document.Flush()) << "there is room again";
  EXPECT_FALSE(document.IsRefused());
  EXPECT_EQ(Load(file), "new");
}

TEST(SafeDocument, WaitsForADiskThatCantReadJustNow) {
  struct StubbornDisk : Disk {
    std::optional<std::string> Read(const std::filesystem::path& file) override {
      if (refusals-- > 0) throw std::system_error(EIO, std::generic_category(), file.string());
      return Disk::Read(file);
    }
    int refusals = 0;
  };
  CapturedLog log;
  const TemporaryFolder folder;
  const auto file = folder / "document";
  Save(file, "text");
  StubbornDisk disk;
  disk.refusals = 3;
  EXPECT_EQ(SafeDocument(file, disk).Load(), "text");
  disk.refusals = 1000;
  EXPECT_THROW(SafeDocument(file, disk).Load(), std::system_error);
  EXPECT_EQ(CountDamaged(folder), 0);
  EXPECT_EQ(Load(file), "text") << "nothing was written over it";
}
