#include <fstream>
#include <gtest/gtest.h>

#include "engine/container/container.hpp"
#include "engine/files/preferences.hpp"
#include "engine/scene/component_type.hpp"
#include "engine/scene/world.hpp"
#include "engine/texts/localized_text.hpp"
#include "tests/support/captured_log.hpp"
#include "tests/support/temporary_folder.hpp"

namespace engine {
namespace {

class LocalizationTest : public testing::Test {
 protected:
  LocalizationTest() {
    Write("languages.json", R"([{"code":"en","name":"English"},{"code":"de"},{"code":"ja"},{"code":"fr"}])");
    Write("en/main.json", R"({"found":"{0} found {1}","lamp":"a lamp","hat":"a hat","title":"{season} {2:D2}",
                              "spring":"Spring"})");
    Write("de/main.json", R"({"found":"{1} hat {0} gefunden","lamp":"eine Lampe","hat":"ein Hut",
                              "title":"{season} {2:D2}","spring":"Frühling"})");
    Write("ja/main.json", R"({"found":"{0}","lamp":"ランプ","hat":"帽子","title":"{season}","spring":"春"})");
    Write("fr/main.json", R"({"found":"{0}"})");
    texts.emplace(preferences, folder.GetPath(), "en");
  }
  void Write(std::string_view name, std::string_view text) {
    std::filesystem::create_directories((folder / name).parent_path());
    std::ofstream(folder / name) << text;
  }

  std::string Start(std::string_view deviceLanguage) {
    return LocalizationProvider(preferences, folder.GetPath(), deviceLanguage).GetSelectedLocale().code;
  }

  TemporaryFolder folder, data;
  Preferences preferences{DataFolder(data.GetPath())};
  std::optional<LocalizationProvider> texts;
};

TEST_F(LocalizationTest, OffersLanguagesThatItCanShow) {
  const CapturedLog log;
  std::vector<std::string> codes;
  for (auto& locale : texts->GetAvailableLocales()) codes.push_back(locale.code);
  EXPECT_EQ(codes, (std::vector<std::string>{"en", "de", "fr"}));
  EXPECT_TRUE(log.GetText().ends_with(" in ja\n")) << log.GetText();
}

TEST_F(LocalizationTest, SaysInEnglishWhatALanguageLacks) {
  texts->SetSelectedLocale(*texts->GetLocaleById("fr"));
  const CapturedLog log;
  for (int i = 0; i < 2; ++i) EXPECT_EQ(texts->GetLocalizationTextByKey("hat"), "a hat");
  EXPECT_EQ(log.GetText(), "[Localization] There is no text \"hat\" in fr/\n");
}

TEST_F(LocalizationTest, ChosenLanguageIsThereAtTheNextStart) {
  texts->SetSelectedLocale(*texts->GetLocaleById("de"));
  EXPECT_EQ(Start("en"), "de");
}

TEST_F(LocalizationTest, SpeaksTheDevicesLanguageUntilOneIsChosen) {
  EXPECT_EQ(Start("de"), "de");
  EXPECT_EQ(Start("de-AT"), "de");
  EXPECT_EQ(Start("es"), "en") << "there is no Spanish";
  EXPECT_EQ(Start(""), "en");
  texts->SetSelectedLocale(*texts->GetLocaleById("en"));
  EXPECT_EQ(Start("de"), "en");
}

TEST_F(LocalizationTest, UnknownKeysAreShownAndLoggedOnce) {
  CapturedLog log;
  for (int i = 0; i < 2; ++i) EXPECT_EQ(texts->GetLocalizationTextByKey("nothing"), "nothing");
  EXPECT_EQ(log.entries.size(), 1u);
}

TEST_F(LocalizationTest, TextsFollowTheirArgumentsAndTheLanguage) {
  Container project;
  project.BindInstance(*texts).Interfaces();
  World world(project, {});
  auto& text = world.GetKept().AddObject("text").Add<LocalizedText>();

  text.SetLocalizationKey("found", {}, {"Anna", 7, 3});
  EXPECT_EQ(text.GetText(), "Anna found 7");
  text.SetLocalizedArgumentToText("1", "lamp");
  EXPECT_EQ(text.GetText(), "Anna found a lamp");
  texts->SetSelectedLocale(*texts->GetLocaleById("de"));
  EXPECT_EQ(text.GetText(), "eine Lampe hat Anna gefunden");

  texts->SetGlobalVariable("season", {{"spring"}, {}});
  text.SetLocalizationKey("title");
  EXPECT_EQ(text.GetText(), "Frühling 03") << "arguments of the key before stay";

  text.SwitchLocalizationComponents(false);
  text.SetText("plain");
  texts->SetSelectedLocale(*texts->GetLocaleById("en"));
  EXPECT_EQ(text.GetText(), "plain");
  text.SwitchLocalizationComponents(true);
  EXPECT_EQ(text.GetText(), "Spring 03");
}

}  // namespace
}  // namespace engine
