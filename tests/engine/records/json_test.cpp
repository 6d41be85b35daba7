#include "engine/records/json.hpp"

#include <gtest/gtest.h>

#include "engine/async/property.hpp"
#include "engine/records/date_time.hpp"
#include "engine/records/ordered_map.hpp"

namespace engine {
namespace {

enum class Coin { Gold, Silver = 4 };
BOOST_DESCRIBE_ENUM(Coin, Gold, Silver)

struct Sheet {
  std::string ID;
};
BOOST_DESCRIBE_STRUCT(Sheet, (), (ID))

class Row : public Sheet {
 public:
  int Amount = 7;
  double Price = 1;
  Coin Type{};
  std::vector<int> Steps{1};
  Sheet Part{"part"};
  std::optional<std::vector<int>> Levels = std::vector{1};
  std::string Key = "fixed";
  int Cache = 0;
  std::unique_ptr<Sheet> Avatar;

 private:
  bool _isOn = false;
  FIELD_RULES(Row, {"Amount", kNoMarks, "JourneyKey"}, {"Key", kOnlyWritten}, {"Cache", kNeverStored},
              {"Avatar", kNotNull})
  BOOST_DESCRIBE_CLASS(Row, (Sheet), (Amount, Price, Type, Steps, Part, Levels, Key, Cache, Avatar), (), (_isOn))
};

TEST(Json, SetsWhatIsThereAndWritesInDeclaredOrder) {
  Row row;
  Sheet& part = row.Part;
  ReadJson(row, R"({"Type":"Silver","ID":"a\"b","Steps":[2,3],"Price":"2","_isOn":true,"New":{"x":[1]},"Key":"other",
                    "JourneyKey":"12","Part":{"ID":"changed"},"Cache":5,"Levels":null})");
  EXPECT_EQ(part.ID, "changed");
  EXPECT_EQ(WriteJson(row),
            R"({"ID":"a\"b","JourneyKey":12,"Price":2.0,"Type":4,"Steps":[2,3],"Part":{"ID":"changed"},)"
            R"("Levels":null,"Key":"fixed","_isOn":true})");
  ReadJson(row, R"({"JourneyKey":null,"Type":null,"Steps":null,"Avatar":{"ID":"cat"}})");
  EXPECT_EQ(WriteJson(row),
            R"({"ID":"a\"b","JourneyKey":12,"Price":2.0,"Type":4,"Steps":[2,3],"Part":{"ID":"changed"},)"
            R"("Levels":null,"Key":"fixed","Avatar":{"ID":"cat"},"_isOn":true})");
}

TEST(Json, ErrorsNameTheMember) {
  struct {
    std::string_view json, error;
  } cases[] = {{R"({"Price":true})", "Price: true is not a number"},
               {R"({"Price":"inf"})", "Price: \"inf\" is not a number"},
               {R"({"Steps":[1,2.5]})", "Steps[1]: 2.5E0 is not a whole number"},
               {R"({"JourneyKey":3000000000})", "JourneyKey: 3000000000 is not from -2147483648 to 2147483647"},
               {R"({"Part":{"ID":[]}})", "Part.ID: [] is not a text"},
               {R"({"Type":"Copper"})", "Type: \"Copper\" is not one of the names"},
               {R"([])", "[] is not an object"},
               {R"({"Price":)", "no JSON: incomplete JSON"}};
  for (auto& test : cases) try {
      Row row;
      ReadJson(row, test.json);
      ADD_FAILURE() << test.json;
    } catch (const JsonError& error) {
      EXPECT_EQ(error.what(), test.error);
    }
}

TEST(Json, NumbersAreAsShortAsTheyReadBack) {
  EXPECT_EQ(WriteJson(std::vector<double>{2, 0.1, -1e-7, 1e300, 1. / 3}), "[2.0,0.1,-1e-07,1e+300,0.3333333333333333]");
  EXPECT_EQ(WriteJson(std::vector<float>{0.1f, 16777216, INFINITY}), "[0.1,16777216.0,null]");
  EXPECT_EQ(WriteJson(std::vector<std::uint64_t>{~0ull}), "[18446744073709551615]");
  EXPECT_EQ(FromJson<std::uint64_t>("18446744073709551615"), ~0ull);
  EXPECT_EQ(FromJson<bool>("true"), true);
}

struct Pair {
  std::string Config;
  int Offer = 0;
  bool operator==(const Pair&) const = default;
};
BOOST_DESCRIBE_STRUCT(Pair, (), (Config, Offer))

template <class K>
void ExpectKeys(std::string_view json) {
  OrderedMap<K, int> map;
  ReadJson(map, json);
  EXPECT_EQ(WriteJson(map), json);
}

struct Saved {
  OrderedMap<std::string, int> Kept{{"old", 1}}, Replaced{{"old", 1}};
  FIELD_RULES(Saved, {"Replaced", kReplaced})
  BOOST_DESCRIBE_CLASS(Saved, (), (Kept, Replaced), (), ())
};

TEST(Json, MapsKeepTheirOrderAndTakeManyKinds) {
  ExpectKeys<std::string>(R"({"z":1,"a":2,"m\"":3})");
  ExpectKeys<int>(R"({"10":1,"-2":2})");
  ExpectKeys<double>(R"({"2":1,"0.5":2})");
  ExpectKeys<Coin>(R"({"Silver":1,"Gold":2})");
  ExpectKeys<DateTime>(R"({"2024-03-05T00:00:00":1})");
  ExpectKeys<Pair>(R"({"{\"Config\":\"a\",\"Offer\":3}":1})");

  Saved saved;
  int& old = saved.Kept.at("old");
  ReadJson(saved, R"({"Kept":{"new":2,"old":3},"Replaced":{"new":2}})");
  EXPECT_EQ(old, 3);
  EXPECT_EQ(WriteJson(saved), R"({"Kept":{"old":3,"new":2},"Replaced":{"new":2}})");
}

struct Observed {
  Property<int> Count{3};
  Property<int> Level{3};
  std::vector<std::string> Names;
  FIELD_RULES(Observed, {"Level", kPlain})
  BOOST_DESCRIBE_CLASS(Observed, (), (Count, Level, Names), (), ())
};

TEST(Json, ObservableMembersTellWhatIsReadInPlace) {
  Observed observed;
  std::string told;
  auto count = observed.Count.Changed().Subscribe([&](int value) { told += fmt::format("count {},", value); });
  std::string json = R"({"Count":{"Value":5,"HasValue":true},"Level":6,"Names":["a","b"]})";
  ReadJson(observed, json);
  EXPECT_EQ(told, "count 5,");
  EXPECT_EQ(WriteJson(observed), json);
  ReadJson(observed, R"({"Count":7,"Level":{"Value":8}})");
  EXPECT_EQ(observed.Count.Get() + observed.Level.Get(), 15);

  Observed copy;
  CopyRecord(copy, observed);
  EXPECT_EQ(WriteJson(copy), WriteJson(observed));
}

struct IReward {
  virtual ~IReward() = default;
  static const Kinds<IReward>& GetKinds();
};
struct Search final : IReward {
  int Booster = 0, Value = 0;
  BOOST_DESCRIBE_CLASS(Search, (), (Booster, Value), (), ())
};
struct Pass final : IReward {
  std::string EventID;
  FIELD_RULES(Pass, {"EventID", kNoMarks, "EventPassID"})
  BOOST_DESCRIBE_CLASS(Pass, (), (EventID), (), ())
};
const Kinds<IReward>& IReward::GetKinds() {
  static const auto kinds =
      Kinds<IReward>::ByMember("Unknown reward type").Add<Search>("Booster").Add<Pass>("EventPassID");
  return kinds;
}

struct IContainer {
  virtual ~IContainer() = default;
  static const Kinds<IContainer>& GetKinds();
};
struct Coins final : IContainer {
  std::string UniqKey = "CoinsData";
  std::unique_ptr<Sheet> Data;
  FIELD_RULES(Coins, {"UniqKey", kOnlyWritten})
  BOOST_DESCRIBE_CLASS(Coins, (), (UniqKey, Data), (), ())
};
const Kinds<IContainer>& IContainer::GetKinds() {
  static const auto kinds = Kinds<IContainer>::ByKey().Add<Coins>("CoinsData");
  return kinds;
}

TEST(Json, PointersToABaseHoldTheRightKind) {
  std::vector<std::unique_ptr<IReward>> rewards;
  ReadJson(rewards, R"([{"EventPassID":"e","Booster":2},{"EventPassID":"f"}])");
  EXPECT_EQ(WriteJson(rewards), R"([{"Booster":2,"Value":0},{"EventPassID":"f"}])");
  std::unique_ptr<IReward> copy;
  CopyRecord(copy, rewards[1]);
  EXPECT_NE(copy, rewards[1]);
  EXPECT_EQ(WriteJson(copy), R"({"EventPassID":"f"})");

  for (auto json : {R"([{"Value":1}])", "[null]"}) EXPECT_THROW(ReadJson(rewards, json), JsonError) << json;

  std::vector<std::shared_ptr<const IContainer>> containers;
  ReadJson(containers, R"([{"Data":{"ID":"a"},"UniqKey":"CoinsData"},{"UniqKey":"Other","Data":{}},null])");
  EXPECT_EQ(WriteJson(containers), R"([{"UniqKey":"CoinsData","Data":{"ID":"a"}},null,null])");
}

TEST(Json, IndentedReadsTheSame) {
  EXPECT_EQ(Indented(R"({"a":[1,{"b":"{,:\"}"}],"c":{},"d":[]})"), R"({
  "a": [
    1,
    {
      "b": "{,:\"}"
    }
  ],
  "c": {},
  "d": []
})");
}

TEST(OrderedMap, ErasesCopiesAndKeepsOrder) {
  OrderedMap<std::string, int> map{{"c", 3}, {"a", 1}, {"b", 2}};
  map["d"] = 4;
  EXPECT_TRUE(map.erase("a"));
  EXPECT_FALSE(map.erase(std::string_view("a")));
  OrderedMap<std::string, int> copy = map;
  map.at("c") = 30;
  map.clear();
  std::string keys;
  for (auto& [key, value] : copy) keys += key + std::to_string(value);
  EXPECT_EQ(keys, "c3b2d4");
  EXPECT_EQ(copy.find("b")->second, 2);
  EXPECT_THROW(map.at("c"), std::out_of_range);
}

}  // namespace
}  // namespace engine
