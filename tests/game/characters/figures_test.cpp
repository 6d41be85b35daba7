#include <gtest/gtest.h>

#include "engine/files/disk.hpp"
#include "game/characters/views/character_view.hpp"
#include "game/core/api/booster_type.hpp"
#include "game/core/api/meta_booster_type.hpp"
#include "tests/game/characters/bound_characters.hpp"
#include "tests/support/captured_log.hpp"
#include "tests/support/stage.hpp"

namespace game::characters {
namespace {

/// With the game's own tables and pictures.
struct Figures : testing::Test {
  CharacterView& Make() { return stage.Add("figure").Add<CharacterView>(); }

  template <class Row>
  const OrderedMap<std::string, Row>& GetTable() {
    return stage.project.Get<data::ISheetDataProvider<Row>>().GetSheetData();
  }

  Stage stage;
  TestAvatar& avatar = BindCharacters(stage.project);
  CharacterPieces& pieces = stage.project.Get<CharacterPieces>();
};

TEST_F(Figures, HaveEverythingThatTheirTablesName) {
  const CapturedLog log;
  std::set<std::string> known;
  for (auto& [key, item] : GetTable<WardrobeItemData>()) {
    EXPECT_TRUE(known.insert(item.id).second) << item.id << " is there twice";
    EXPECT_FALSE(pieces.GetLook(item).pictures.empty()) << item.id;
  }
  for (auto& [id, costume] : GetTable<WardrobeCostumeData>()) {
    EXPECT_FALSE(costume.GetItems().empty()) << id;
    for (auto& item : costume.GetItems()) EXPECT_TRUE(known.contains(item)) << id << " has " << item;
    known.insert(id);
  }
  EXPECT_EQ(log.GetText(), "");
  const auto names =
      FromJson<OrderedMap<std::string, std::string>>(*Disk::Real().Read(GetContentFolder() / "texts/en/wardrobe.json"));
  for (auto& id : known) EXPECT_NE(names.find(id), names.end()) << id << " has no name";
}

TEST_F(Figures, ChangeClothes) {
  auto& figure = Make();
  const Sprite hair = figure.GetPicture(CharacterDetail::hair1);
  ASSERT_TRUE(hair) << "it looks like the player's own";

  figure.ChangeConcretes({"costume_detective"});
  EXPECT_TRUE(figure.GetPicture(CharacterDetail::headdress1));
  EXPECT_FALSE(figure.GetPicture(CharacterDetail::hair1)) << "below the hat";
  figure.ChangeConcretes({"item_lens"});
  EXPECT_FALSE(figure.GetPicture(CharacterDetail::hair1)) << "the hat is still on";
  figure.ChangeConcretes({"costume_fan"});
  EXPECT_FALSE(figure.GetPicture(CharacterDetail::headdress1));
  EXPECT_EQ(figure.GetPicture(CharacterDetail::hair1), hair);

  figure.Change("grannyLegacy", {"item_staff"});
  EXPECT_NE(figure.GetPicture(CharacterDetail::hair1), hair);
  EXPECT_TRUE(figure.GetPicture(CharacterDetail::item));
  figure.TakeOff(CharacterPart::Item);
  EXPECT_FALSE(figure.GetPicture(CharacterDetail::item));
  figure.Restore();
  EXPECT_EQ(figure.GetPicture(CharacterDetail::hair1), hair);
}

/// Rewards are named after enumerators: a new one needs a picture.
TEST_F(Figures, HoldOutEveryReward) {
  std::vector<std::string> rewards{"item_key",
                                   "item_special_staff",
                                   "item_special_fairy",
                                   "item_special_magnet",
                                   "item_special_magic_crystal",
                                   "item_special_windhorn",
                                   "item_special_butterflly"};
  const auto add = [&]<class Enum>(std::string prefix, Enum) {
    boost::mp11::mp_for_each<boost::describe::describe_enumerators<Enum>>([&](auto one) {
      rewards.push_back(prefix);
      for (char letter : std::string_view(one.name)) rewards.back() += char(std::tolower(letter));
    });
  };
  add("item_booster_", boosters::BoosterType());
  add("item_metabooster_", currencies::MetaBoosterType());

  const CapturedLog log;
  auto& figure = Make();
  const Sprite own = figure.GetHeld();
  for (auto& reward : rewards) {
    figure.Hold(reward);
    EXPECT_EQ(figure.GetHeld(), FindSprite("rewards/" + reward));
  }
  figure.Hold("item_balloon");
  EXPECT_NE(figure.GetHeld(), own);
  figure.Hold("costume_fan");
  EXPECT_EQ(figure.GetHeld(), FindSprite("rewards/gift"));
  figure.Hold("");
  EXPECT_EQ(figure.GetHeld(), own);
  EXPECT_EQ(log.GetText(), "");
}

TEST_F(Figures, WearWhatTheyBeganWithWhereAPieceIsUnknown) {
  const auto first = pieces.GetWorn();
  avatar.data.Avatar.Change("costume_from_a_newer_version", CharacterPart::Costume);
  EXPECT_EQ(pieces.GetWorn(), first);
  EXPECT_EQ(avatar.data.Avatar.Parts[1].Id, "costume_from_a_newer_version") << "the saved game keeps what it says";

  const CapturedLog log;
  auto& figure = Make();
  figure.ChangeConcretes({"unheard of"});
  figure.Change("nobody", {});
  EXPECT_TRUE(figure.GetPicture(CharacterDetail::head));
  EXPECT_EQ(log.GetText(), "[Characters] No wardrobe item found unheard of\n[Characters] No bundle found nobody\n");
}

/// Who watches it sees no jump, neither within a clip nor where it ends.
TEST(Clips, MoveSmoothlyAndReturnToEase) {
  boost::mp11::mp_for_each<boost::describe::describe_enumerators<CharacterClip>>([](auto one) {
    const CharacterClip clip = one.value;
    if (GetLength(clip) == 0) return;
    EXPECT_LE(GetMoment(clip), GetLength(clip)) << one.name;
    constexpr float kFrame = 1 / 60.f;
    Pose before = GetPose(CharacterClip::Idle, 0, {});
    for (float seconds = 0; seconds < GetLength(clip) + kFrame; seconds += kFrame) {
      const Pose pose = GetPose(clip, seconds, {});
      EXPECT_NEAR(pose.armFar.x, before.armFar.x, 30) << one.name << " after " << seconds;
      EXPECT_NEAR(pose.hop, before.hop, 12) << one.name << " after " << seconds;
      before = pose;
    }
    if (clip != CharacterClip::TransmitStart)
      EXPECT_NEAR(before.armFar.x, GetPose(CharacterClip::Idle, 0, {}).armFar.x, 4) << one.name;
  });
}

TEST(Rig, StandsOnTheGroundWhateverItDoes) {
  for (auto clip : {CharacterClip::Idle, CharacterClip::Walk, CharacterClip::Magnet})
    for (Build build : {Build(), Build{1.4f, 0.66f, 1, 1.2f, 1.2f, 0.76f}})
      for (float seconds = 0; seconds < 4; seconds += 0.13f) {
        const Rig rig(build, GetPose(clip, seconds, {}));
        float sole = 1000;
        for (auto leg : {CharacterDetail::leg_close, CharacterDetail::leg_far})
          for (float x : {-52.f, 30.f, 112.f}) sole = std::min(sole, rig.Place(leg, {x, -888}).y);
        EXPECT_NEAR(sole, 0, 1) << EnumName(clip) << " after " << seconds;
      }
}

}  // namespace
}  // namespace game::characters
