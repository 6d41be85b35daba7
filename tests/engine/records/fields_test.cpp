#include "engine/records/fields.hpp"

#include <gtest/gtest.h>

#include "engine/math/vec.hpp"

namespace engine {
namespace {

/// Stands for a kind of reference that another part of the engine looks up.
struct Link {
  std::string target;
};
struct LinkExtension final : ValueExtension {};

}  // namespace

template <>
struct Codec<Link> {
  static inline const LinkExtension extension;
};

namespace {

enum class Side { Left, Right };
BOOST_DESCRIBE_ENUM(Side, Left, Right)

class Base {
 protected:
  Side _side = Side::Left;
  BOOST_DESCRIBE_CLASS(Base, (), (), (_side), ())
};

class Panel : public Base {
 public:
  Vec2 size;
  std::vector<Vec2> path;
  Color tint;
  Link target;
  std::vector<Link> links;

 private:
  bool _isOpen = false;
  BOOST_DESCRIBE_CLASS(Panel, (Base), (size, path, tint, target, links), (), (_isOpen))
};

TEST(Fields, AreFoundByPlainNameAndSetFromText) {
  Panel panel;
  const Fields& fields = FieldsOf<Panel>();
  struct {
    std::string_view name, text, stored;
  } cases[] = {{"side", "Right", "1"},
               {"size", "1.5 -2", R"({"x":1.5,"y":-2.0})"},
               {"path", "1 2, 3 4", R"([{"x":1.0,"y":2.0},{"x":3.0,"y":4.0}])"},
               {"tint", "#0f0", R"({"r":0.0,"g":1.0,"b":0.0,"a":1.0})"},
               {"isOpen", "true", "true"}};
  for (auto& test : cases) {
    const Field* field = fields.Find(test.name);
    ASSERT_TRUE(field) << test.name;
    EXPECT_FALSE(field->SetText(&panel, "no such thing"));
    EXPECT_TRUE(field->SetText(&panel, test.text)) << test.name;
    std::string stored;
    field->type->write(field->In(&panel), stored);
    EXPECT_EQ(stored, test.stored);
  }
  EXPECT_FALSE(fields.Find("colour"));
}

TEST(Fields, LeadToTheExtensionOfTheirTypeAlsoInLists) {
  Panel panel;
  const Field* links = FieldsOf<Panel>().Find("links");
  const ListAccess* list = links->type->list;
  ASSERT_TRUE(list);
  list->resize(links->In(&panel), 2);
  EXPECT_TRUE(dynamic_cast<const LinkExtension*>(list->element->extension));
  static_cast<Link*>(list->at(links->In(&panel), 1))->target = "door";
  EXPECT_EQ(panel.links.at(1).target, "door");

  Panel copy;
  FieldsOf<Panel>().Copy(&copy, &panel);
  EXPECT_EQ(copy.links.at(1).target, "door");
}

}  // namespace
}  // namespace engine
