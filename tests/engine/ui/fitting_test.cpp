#include <gtest/gtest.h>

#include "tests/engine/ui/ui_stage.hpp"

namespace engine {
namespace {

TEST(Fitting, MakesThingsSmallerOnNarrowScreens) {
  const struct {
    Vec2 screen;
    float fitted, afresh, narrow;  // what began at half its size
  } cases[]{{{1080, 2400}, 0.4f, 0.8f, 0.425f},
            {{1080, 1920}, 0.5f, 1, 0.5f},
            {{1600, 1920}, 0.5f, 1, 0.5f},
            {{510, 1000}, 0.5f * 0.51f / 0.5625f, 0.51f / 0.5625f, 0.425f},
            {{520, 1000}, 0.5f * 0.52f / 0.5625f, 0.52f / 0.5625f, 0.5f}};
  for (auto& [screen, fitted, afresh, narrow] : cases) {
    UiStage stage;
    stage.screen.SetSize(screen);
    const Object& all = stage.Build(R"(<object>
      <object scale="0.5"><ScaleDownToFitPreferredRatio/></object>
      <object scale="0.5"><ScaleDownToFitPreferredRatio keepsScale="false"/></object>
      <object scale="0.5"><ScaleDownOnNarrowScreen/></object></object>)");
    const auto scale = [&](std::size_t i) { return all.GetChild(i).transform.GetLocalScale().x; };
    EXPECT_FLOAT_EQ(scale(0), fitted);
    EXPECT_FLOAT_EQ(scale(1), afresh);
    EXPECT_FLOAT_EQ(scale(2), narrow);
  }
}

TEST(Fitting, KeepsThingsEquallyLargeWhileTheCameraComesNearer) {
  UiStage stage;
  stage.camera->SetEnabled(false);
  const Object& scene = stage.Build(R"(<object><object scale="3"><KeepScaleOnCameraZoom/></object>
    <object tag="MainCamera"><Camera/></object></object>)");
  const Object& thing = scene.GetChild(0);
  auto& camera = scene.GetChild(1).Need<Camera>();
  const float size = camera.GetSize();
  stage.Frame();
  for (auto [zoom, scale] : {std::pair(1.015f, 3.f), {1.03f, 3 / 1.03f}, {2.f, 1.5f}}) {
    camera.SetSize(size / zoom);
    stage.Frame();
    EXPECT_NEAR(thing.transform.GetLocalScale().x, scale, 0.0001);
  }
}

TEST(Fitting, CopiesASideOfAnotherObject) {
  UiStage stage;
  const Object& all = stage.Build(R"(<object scale="2"><object name="model" size="300 500"/>
    <object size="10 20"><RectTransformReplicator target="../model" heightOnly="true"/></object>
    <object size="10 20"><RectTransformReplicator target="../model" widthOnly="true" ignoreParentScale="true"/></object>
    <object size="10 20"><RectTransformReplicator target="../model"/></object></object>)");
  EXPECT_EQ(all.GetChild(1).transform.GetSize(), (Vec2{10, 500}));
  EXPECT_EQ(all.GetChild(2).transform.GetSize(), (Vec2{150, 20}));
  EXPECT_EQ(all.GetChild(3).transform.GetSize(), (Vec2{10, 20}));
}

}  // namespace
}  // namespace engine
