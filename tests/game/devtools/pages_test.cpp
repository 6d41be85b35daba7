#include "game/devtools/api/pages.hpp"

#include <gtest/gtest.h>

#include "game/currencies/api/valuables.hpp"
#include "game/devtools/developers.hpp"
#include "game/devtools/pages/pages.hpp"
#include "game/player_data/api/valuable_storage.hpp"
#include "tests/support/fixtures.hpp"

namespace game::devtools {
namespace {

enum class Hat { Straw, Felt };
BOOST_DESCRIBE_ENUM(Hat, Straw, Felt)

struct Outfit {
  bool IsWarm = false;
  int HatCount = 3;
  float Size = 1.5f;
  std::string Name = "Anna";
  Hat FirstHat = Hat::Straw;
  std::optional<int> AgeInYears;
  std::vector<int> Buttons;
  Property<int> Coins{7};
  BOOST_DESCRIBE_CLASS(Outfit, (), (IsWarm, HatCount, Size, Name, FirstHat, AgeInYears, Buttons, Coins), (), ())
};

TEST(Rows, ShowAndChangeEachMemberOfARecord) {
  Outfit outfit;
  const auto rows = MakeRows(outfit);
  struct {
    std::string name, value, next, refused;
  } cases[]{{"Is warm", "false", "true", "perhaps"}, {"Hat count", "3", "-4", "four"},
            {"Size", "1.5", "2.25", "large"},        {"Name", "Anna", "Bea", ""},
            {"First hat", "Straw", "Felt", "Silk"},  {"Age in years", "", "40", "old"},
            {"Buttons", "Unsupported type", "", ""}, {"Coins", "7", "8", "9 or so"}};
  ASSERT_EQ(rows.size(), std::size(cases));
  for (std::size_t i = 0; i < rows.size(); ++i) {
    auto& [name, value, next, refused] = cases[i];
    SCOPED_TRACE(name);
    EXPECT_EQ(rows[i].name, name);
    EXPECT_EQ(rows[i].get(), value);
    EXPECT_EQ(bool(rows[i].set), !next.empty());
    if (next.empty()) continue;
    EXPECT_TRUE(rows[i].set(next));
    if (!refused.empty()) EXPECT_FALSE(rows[i].set(refused));
    EXPECT_EQ(rows[i].get(), next);
  }
  EXPECT_EQ(rows[4].choices, (std::vector<std::string>{"Straw", "Felt"}));
  EXPECT_TRUE(rows[5].set(""));
  EXPECT_FALSE(outfit.AgeInYears);
  outfit.Coins.Set(100);
  EXPECT_EQ(rows[7].get(), "100");
}

TEST(ValuablesPage, SwitchesGemsOnAndOff) {
  Developers developers;
  Saved<player_data::ValuableStorage<currencies::CurrencyType>> currencies;
  Saves saves;
  Container container;
  container.BindInstance(developers).Self();
  container.BindInstance(currencies).Interfaces();
  container.BindInstance(saves).Interfaces();
  BindValuablesPage(container);
  const Row row = container.Get<IPage>().GetRows().back();
  for (int amount : {100, 0, 100}) {
    row.press();
    EXPECT_EQ(currencies.data.GetAmount(currencies::CurrencyType::Vararoz), amount);
  }
}

}  // namespace
}  // namespace game::devtools
