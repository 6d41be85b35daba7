#include <gtest/gtest.h>

#include "game/characters/wardrobe/new_pieces.hpp"
#include "game/characters/wardrobe/wardrobe_items_facade.hpp"
#include "game/characters/wardrobe/wardrobe_rewards.hpp"
#include "game/characters/wardrobe/wardrobe_stock.hpp"
#include "tests/game/characters/bound_characters.hpp"
#include "tests/game/journey/tables.hpp"
#include "tests/support/captured_log.hpp"
#include "tests/support/fixtures.hpp"

namespace game::characters {
namespace {

using enum WardrobeItemStatus;

/// A player who wears "face_GirlWithIceCream" and the like, and owns "hat".
struct Wardrobe : testing::Test {
  Wardrobe() {
    for (auto& worn : player_data::AvatarModel().Parts) Add({.id = worn.Id, .characterPart = worn.Type});
    Add({.id = "hat", .characterPart = CharacterPart::Costume});
    Add({.id = "gift", .characterPart = CharacterPart::Face, .isDefault = true});
    Add({.id = "quest", .characterPart = CharacterPart::Costume, .questReward = true, .productId = "sold"});
    Add({.id = "quest2", .characterPart = CharacterPart::Item, .questReward = true});
    Add({.id = "event", .characterPart = CharacterPart::Costume, .eventReward = true});
    Add({.id = "sold", .characterPart = CharacterPart::Costume, .productId = "sw_hat"});
    Add({.id = "bundled", .characterPart = CharacterPart::Costume, .productId = "null"});
    Add({.id = "bundled2", .characterPart = CharacterPart::Item});
    Add({.id = "lost", .characterPart = CharacterPart::Costume});
    avatar.data.Avatar.Unlock("hat");
  }

  void Add(const WardrobeItemData& item) { items.rows.try_emplace(std::to_string(items.rows.size()), item); }
  void AddCostume(const std::string& id, std::vector<std::string> pieces) {
    auto& costume = costumes.rows.try_emplace(id).first->second;
    costume.ID = id;
    costume.wardrobeItemIds = std::move(pieces);
    costume.available = true;
  }
  /// The status of the only costume; `None` if it is left out.
  WardrobeItemStatus GetStatusOf(std::vector<std::string> pieces) {
    costumes.rows = {};
    AddCostume("all bundled", {"", "bundled", "bundled2"});
    costumes.rows.begin()->second.available = false;
    AddCostume("it", std::move(pieces));
    const auto entries = stock.GetEntries(CharacterPart::None);
    return entries.empty() ? None : entries[0].status;
  }
  std::string List(CharacterPart tab) {
    std::string text;
    for (auto& entry : stock.GetEntries(tab)) text += fmt::format("{} {}, ", entry.id, EnumName(entry.status));
    return text;
  }

  CapturedLog log;
  Table<WardrobeItemData> items;
  Table<WardrobeCostumeData> costumes;
  TestAvatar avatar;
  WardrobeStock stock{items, costumes, avatar};
  WardrobeItemsFacade facade{items, costumes};
  WardrobeRewards rewards{facade, avatar};
};

TEST_F(Wardrobe, KnowsHowEachPieceIsToBeHad) {
  AddCostume("costume", {"", "bundled", ""});
  const std::pair<const char*, WardrobeItemStatus> cases[]{{"face_GirlWithIceCream", Equipped},
                                                           {"hat", Available},
                                                           {"gift", Available},
                                                           {"quest", QuestReward},
                                                           {"event", EventReward},
                                                           {"sold", Purchasable},
                                                           {"bundled", BundleOnly},
                                                           {"lost", None},
                                                           {"unheard of", None}};
  for (auto& [id, status] : cases) EXPECT_EQ(stock.GetStatus(id), status) << id;
}

TEST_F(Wardrobe, GivesAWholeCostumeOneStatus) {
  EXPECT_EQ(GetStatusOf({"face_GirlWithIceCream", "costume_GirlWithIceCream", ""}), Equipped);
  EXPECT_EQ(GetStatusOf({"", "hat", ""}), Available);
  EXPECT_EQ(GetStatusOf({"", "bundled", "bundled2"}), Purchasable);
  EXPECT_EQ(GetStatusOf({"gift", "bundled", "bundled2"}), Purchasable)
      << "a piece that is owned and not worn decides nothing";
  EXPECT_EQ(GetStatusOf({"", "quest", "quest2"}), QuestReward);
  EXPECT_EQ(GetStatusOf({"", "event", ""}), EventReward);
  EXPECT_EQ(GetStatusOf({"", "event", "quest2"}), None) << "nobody could say how to get it";
  EXPECT_EQ(GetStatusOf({"", "unheard of", ""}), None);
}

TEST_F(Wardrobe, ListsWhatIsWornFirst) {
  AddCostume("for sale", {"", "sold", ""});
  AddCostume("owned", {"", "hat", ""});
  AddCostume("worn", {"face_GirlWithIceCream", "costume_GirlWithIceCream", ""});
  EXPECT_EQ(List(CharacterPart::None), "worn Equipped, owned Available, for sale Purchasable, ");
  EXPECT_EQ(List(CharacterPart::Costume), "costume_GirlWithIceCream Equipped, hat Available, ")
      << "what the player doesn't have is only in costumes";
  EXPECT_EQ(stock.GetWorn(CharacterPart::None), "worn") << "two pieces of it are";
  costumes.rows["worn"].available = false;
  EXPECT_EQ(stock.GetWorn(CharacterPart::None), "") << "the list doesn't have it";
  costumes.rows["worn"].available = true;
  avatar.data.Avatar.Change("hat", CharacterPart::Costume);
  EXPECT_EQ(stock.GetWorn(CharacterPart::None), "") << "one piece makes no costume";
  EXPECT_EQ(stock.GetWorn(CharacterPart::Costume), "hat");
}

TEST_F(Wardrobe, GivesAllPiecesOfARewardedCostume) {
  AddCostume("costume", {"", "bundled", "bundled2"});
  std::string told;
  auto bought = rewards.OnPurchaseCompletedEvent().Subscribe([&](auto& id) { told += id; });
  rewards.Receive(data::RewardWardrobeItem("bundled"));
  EXPECT_EQ(rewards.Has(data::RewardWardrobeItem("bundled")), true);
  EXPECT_EQ(rewards.Has(data::RewardWardrobeCostume("costume")), false) << "a piece of it is missing";
  rewards.Receive(data::RewardWardrobeCostume("costume"));
  EXPECT_EQ(rewards.Has(data::RewardWardrobeCostume("costume")), true);
  rewards.Receive(data::RewardWardrobeItem("quest"));
  rewards.Receive(data::RewardWardrobeCostume("unheard of"));
  EXPECT_EQ(told, "costume");
  for (auto* id : {"bundled", "bundled2", "quest"}) EXPECT_EQ(stock.GetStatus(id), Available) << id;
  EXPECT_EQ(avatar.data.Avatar.Parts[1].Id, "costume_GirlWithIceCream") << "nothing is put on by itself";
}

TEST_F(Wardrobe, MakesPeopleOfWhatFits) {
  items.rows.begin()->second.available = true;
  EXPECT_EQ(facade.GetRandomCharacterItems({}),
            (std::vector<std::string>{"face_GirlWithIceCream", "costume_GirlWithIceCream", "item_GirlWithIceCream"}));
  Add({.id = "snowman", .characterPart = CharacterPart::Costume, .tags = {"winter_2"}});
  EXPECT_EQ(facade.GetRandomCharacterItems({"winter", "2"})[1], "snowman");
  AddCostume("frosty", {"", "snowman", ""});
  costumes.rows.begin()->second.Tags = {"winter"};
  EXPECT_EQ(facade.GetRandomCharacter({"summer", "winter"}), std::vector<std::string>{"snowman"});
}

TEST_F(Wardrobe, ChangesPeopleAsOftenAsItShall) {
  for (auto* id : {"gift", "sold", "quest2"})
    for (auto& [key, item] : items.rows) item.available |= item.id == id;
  int changes = 0;
  for (int i = 0; i < 50; ++i) {
    player_data::AvatarModel somebody, other;
    facade.ChangeRandom(somebody, {1, 0, 0});
    EXPECT_EQ(somebody.Parts[0].Id, "gift");
    EXPECT_EQ(somebody.Parts[1].Id + somebody.Parts[2].Id, "costume_GirlWithIceCreamitem_GirlWithIceCream");
    facade.ChangeRandom(other);
    for (std::size_t part = 0; part < 3; ++part)
      changes += other.Parts[part].Id != player_data::AvatarModel().Parts[part].Id;
  }
  EXPECT_GT(changes, 0);
  EXPECT_LT(changes, 60) << "about one in ten";
}

/// Nobody is told to buy what nobody sells.
TEST(WardrobeTables, OfferOnlyWhatIsToBeHad) {
  std::string others;
  for (auto& file : std::filesystem::directory_iterator("content/tables"))
    if (!file.path().filename().string().starts_with("Wardrobe")) others += Disk::Real().Read(file.path()).value_or("");
  const auto isGiven = [&](std::string_view kind, std::string_view id) {
    return others.find(fmt::format(R"("{}": "{}")", kind, id)) != std::string::npos;
  };
  std::map<std::string, WardrobeItemData> pieces;
  for (auto& piece : journey::ReadTable<WardrobeItemData>()) pieces[piece.id] = piece;
  for (auto& costume : journey::ReadTable<WardrobeCostumeData>()) {
    const auto items = costume.GetItems();
    const bool isSold = data::IsPurchasableProduct(costume.GetStoreProductId()) || isGiven("CostumeID", costume.ID);
    EXPECT_TRUE(!costume.available || isSold || std::ranges::all_of(items, [&](auto& id) {
      return pieces[id].isDefault || data::IsPurchasableProduct(pieces[id].productId) || isGiven("CostumeItemID", id);
    })) << costume.ID;
  }
}

}  // namespace
}  // namespace game::characters
