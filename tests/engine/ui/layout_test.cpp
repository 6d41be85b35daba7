#include "engine/ui/layout.hpp"

#include <fstream>
#include <gtest/gtest.h>

#include "engine/container/container.hpp"
#include "engine/scene/world.hpp"
#include "tests/support/temporary_folder.hpp"

namespace engine {
namespace {

class LayoutTest : public testing::Test {
 protected:
  Object& Make(std::string_view xml) {
    std::ofstream(folder / "Case.xml") << xml;
    world.templates.AddFolder(folder.GetPath());
    Object& made = world.templates.Instantiate("Case", world.GetKept().GetRoot());
    world.templates.Drop("Case");
    return made;
  }

  /// Left, lower edge, width and height of each child in the object's rectangle.
  static std::string Places(const Object& object) {
    std::string places;
    for (auto& child : object.GetChildren()) {
      if (!child->IsActive()) continue;
      Vec2 corner = Vec2(child->transform.GetLocalPosition()) + child->transform.GetRect().min;
      corner = corner - object.transform.GetRect().min;
      Vec2 size = child->transform.GetSize();
      places += fmt::format("{}{:g} {:g} {:g} {:g}", places.empty() ? "" : ", ", corner.x, corner.y, size.x, size.y);
    }
    return places;
  }

  TemporaryFolder folder;
  Container project;
  World world{project, {}};
};

TEST_F(LayoutTest, PlacesChildren) {
  struct Case {
    std::string_view group, children, places;
  };
  const Case cases[] = {
      {R"(<HorizontalGroup alignment="TopLeft" spacing="10" padding="5 6 7 8"/>)",
       R"(<object size="20 30"/><object size="40 50" pivot="0 0" anchor="top"/>)", "5 62 20 30, 35 42 40 50"},
      {R"(<HorizontalGroup spacing="10"/>)", R"(<object size="20 30"/><object active="false"/><object size="40 50"/>)",
       "65 35 20 30, 95 25 40 50"},
      {R"(<VerticalGroup alignment="BottomRight" spacing="10"/>)", R"(<object size="20 30"/><object size="40 50"/>)",
       "180 60 20 30, 160 0 40 50"},
      // What has no preferred width shares the rest, but gets at least its minimum.
      {R"(<HorizontalGroup fillWidth="true" fillHeight="true"/>)",
       R"(<object><LayoutElement preferredWidth="80" preferredHeight="60"/></object><object/><object/>)",
       "0 20 80 60, 80 0 60 100, 140 0 60 100"},
      {R"(<HorizontalGroup fillWidth="true"/>)",
       R"(<object size="9 10"><LayoutElement minWidth="190"/></object><object size="9 10"/>)",
       "-45 45 190 10, 145 45 100 10"},
      {R"(<HorizontalGroup/>)",
       R"(<object size="20 30"/><object at="1 2" size="4 4"><LayoutElement ignored="true"/></object>)",
       "90 35 20 30, 99 50 4 4"},
      {R"(<GridGroup cellSize="60 20" spacing="10 5" alignment="Top"/>)", "<object/><object/><object/><object/>",
       "0 80 60 20, 70 80 60 20, 140 80 60 20, 70 55 60 20"},
      {R"(<GridGroup cellSize="60 20" columns="2" alignment="BottomLeft"/>)", "<object/><object/><object/>",
       "0 20 60 20, 60 20 60 20, 0 0 60 20"},
  };
  for (auto& [group, children, places] : cases) {
    Object& made = Make(fmt::format(R"(<object size="200 100">{}{}</object>)", group, children));
    LayOut();
    EXPECT_EQ(Places(made), places) << group << children;
    made.DestroyNow();
  }
}

TEST_F(LayoutTest, FitsWhatIsInsideFromTheInsideOut) {
  Object& made = Make(R"(<object size="0 0"><VerticalGroup padding="1 2 3 4" spacing="5"/><SizeFitter/>
    <object><HorizontalGroup spacing="10"/><SizeFitter/><object size="20 30"/><object size="40 10"/></object>
    <object size="30 30"/></object>)");
  LayOut(made);
  EXPECT_EQ(made.transform.GetSize(), (Vec2{74, 71}));
  EXPECT_EQ(Places(made), "1 37 70 30, 21 2 30 30");
}

TEST_F(LayoutTest, MovesOnlyWhatChanged) {
  Object& made = Make(R"(<object size="200 100"><HorizontalGroup/><object size="20 20"/></object>)");
  Transform& child = made.GetChild(0).transform;
  LayOut();
  child.SetAnchoredPosition({50, 0});  // as an animation does
  LayOut();
  EXPECT_EQ(Places(made), "140 40 20 20");
  LayOut(made);
  EXPECT_EQ(Places(made), "90 40 20 20");

  auto& group = made.Need<HorizontalGroup>();
  group.SetEnabled(false);
  group.alignment = Alignment::Left;
  LayOut();
  EXPECT_EQ(Places(made), "90 40 20 20");
  group.SetEnabled(true);
  LayOut();
  EXPECT_EQ(Places(made), "0 40 20 20");
  made.GetChild(0).DestroyNow();
  made.AddChild("new").transform.MakeRect();
  LayOut();
  EXPECT_EQ(Places(made), "0 0 100 100");
}

}  // namespace
}  // namespace engine
