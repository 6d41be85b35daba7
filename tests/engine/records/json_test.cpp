#include "engine/records/json.hpp"

#include <gtest/gtest.h>

#include "engine/async/collections.hpp"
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
  OrderedMap<Coin, Sheet> Parts;
  Property<int> Count{3};
  Property<int> Level{3};

 private:
  bool _isOn = false;
  FIELD_RULES(Row, {"Level", kPlain, "level"})
  BOOST_DESCRIBE_CLASS(Row, (Sheet), (Amount, Price, Type, Steps, Parts, Count, Level), (), (_isOn))
};

TEST(Json, ReadsWhatIsThereAndWritesInDeclaredOrder) {
  Row row;
  ReadJson(
      row,
      R"({"Type":"Silver","ID":"a\"b","Steps":[2,3],"Price":2,"_isOn":true,"New":0,"Parts":{"Silver":{"ID":"x"}}})");
  EXPECT_EQ(WriteJson(row),
            R"({"ID":"a\"b","Amount":7,"Price":2.0,"Type":4,"Steps":[2,3],"Parts":{"Silver":{"ID":"x"}},)"
            R"("Count":{"Value":3,"HasValue":true},"level":3,"_isOn":true})");
}

}  // namespace
}  // namespace engine
