#include "engine/draw/painter.hpp"

#include <fstream>
#include <gtest/gtest.h>
#include <webp/encode.h>

#include "engine/async/waits.hpp"
#include "engine/files/content.hpp"
#include "engine/motion/tween.hpp"
#include "engine/records/random.hpp"
#include "engine/render/collider.hpp"
#include "engine/render/sprite_renderer.hpp"
#include "engine/ui/late_picture.hpp"
#include "tests/support/captured_log.hpp"
#include "tests/support/drawing.hpp"
#include "tests/support/stage.hpp"
#include "tests/support/temporary_folder.hpp"

namespace engine {
namespace {

using Pixel = std::array<int, 4>;

constexpr Pixel kBlack{0, 0, 0, 255}, kRed{255, 0, 0, 255}, kGreen{0, 255, 0, 255}, kBlue{0, 0, 255, 255},
    kWhite{255, 255, 255, 255};

Sprite MakeSprite(int width, int height, std::vector<Pixel> pixels, const Border& border = {}) {
  Bitmap image{width, height, {}};
  for (const Pixel& pixel : pixels) image.pixels.insert(image.pixels.end(), pixel.begin(), pixel.end());
  return Sprite("test", Texture::Make(image), {{}, {float(width), float(height)}}, {0.5f, 0.5f}, border);
}

/// Counts from the lower left.
Pixel At(const Bitmap& image, int x, int y) {
  const uint8_t* pixel = image.At(x, image.height - 1 - y);
  return {pixel[0], pixel[1], pixel[2], pixel[3]};
}

bool Near(const Pixel& a, const Pixel& b) {
  return std::equal(a.begin(), a.end(), b.begin(), [](int a, int b) { return std::abs(a - b) <= 2; });
}

class PainterTest : public testing::Test {
 protected:
  const Rect box{{0, 0}, {20, 20}};
  const Sprite white = MakeSprite(1, 1, {kWhite});
};

TEST_F(PainterTest, WhatIsWaitedForLoadsBeforeOthers) {
  const auto file = FindContent("ui_0.tex");
  const unsigned begin = Texture::CountLoads();
  const auto first = Texture::Load(file), second = Texture::Load(file);
  second->Wait();
  EXPECT_TRUE(second->IsReady());
  EXPECT_TRUE(Texture::HaveArrived(begin + 1, Texture::CountLoads()));
  EXPECT_FALSE(first->IsReady());
  EXPECT_FALSE(Texture::HaveArrived(begin, begin + 1));
  Texture::WaitForAll();
  EXPECT_TRUE(first->IsReady());
}

TEST_F(PainterTest, TransparentEdgesLeaveNoFringe) {
  Sprite edge = MakeSprite(2, 1, {kWhite, {0, 0, 0, 0}});
  Bitmap image = DrawPicture(20, 20, {1, 1, 1, 1}, [&](Painter& painter) { painter.Draw(edge, {}, box); });
  for (int x = 0; x < 20; x++) EXPECT_EQ(At(image, x, 10), kWhite) << x;
}

TEST_F(PainterTest, LightAddsAndPaintCovers) {
  Bitmap image = DrawPicture(20, 20, {0, 0, 1, 1}, [&](Painter& painter) {
    painter.Draw(white, {}, Rect{{0, 0}, {10, 20}}, {.color = {1, 0, 0, 0.5f}});
    painter.Draw(white, {}, Rect{{10, 0}, {20, 20}}, {.color = {1, 0, 0, 0.5f}, .blend = Blend::Additive});
  });
  EXPECT_TRUE(Near(At(image, 5, 5), {128, 0, 127, 255}));
  EXPECT_TRUE(Near(At(image, 15, 5), {128, 0, 255, 255}));
}

TEST_F(PainterTest, GroupFadesAsOnePicture) {
  Bitmap image = DrawPicture(20, 20, {0, 0, 0, 1}, [&](Painter& painter) {
    painter.PushGroup(0.5f);
    painter.Draw(white, {}, Rect{{0, 0}, {15, 20}}, {.color = {1, 0, 0, 1}});
    painter.Draw(white, {}, Rect{{5, 0}, {20, 10}}, {.color = {0, 1, 0, 1}});
    painter.PopGroup();
  });
  EXPECT_TRUE(Near(At(image, 10, 5), {0, 128, 0, 255}));
  EXPECT_TRUE(Near(At(image, 10, 15), {128, 0, 0, 255}));
  EXPECT_EQ(At(image, 17, 15), kBlack);
}

TEST_F(PainterTest, MaskKeepsInsideOrOutside) {
  for (bool inside : {true, false}) {
    Bitmap image = DrawPicture(20, 20, {0, 0, 1, 1}, [&](Painter& painter) {
      painter.PushGroup();
      painter.Draw(white, {}, Rect{{2, 2}, {18, 18}}, {.color = {1, 0, 0, 1}});
      painter.MaskGroup(inside);
      painter.Draw(white, {}, Rect{{0, 0}, {8, 8}});
      painter.Draw(white, {}, Rect{{12, 12}, {20, 20}}, {.color = {1, 1, 1, 0.5f}});
      painter.PopGroup();
      painter.Draw(white, {}, Rect{{18, 0}, {20, 2}}, {.color = {0, 1, 0, 1}});
    });
    EXPECT_EQ(At(image, 5, 5), inside ? kRed : kBlue);
    EXPECT_EQ(At(image, 10, 5), inside ? kBlue : kRed);
    EXPECT_TRUE(Near(At(image, 15, 15), {128, 0, 127, 255}));
    EXPECT_EQ(At(image, 1, 1), kBlue) << "a mask paints nothing itself";
    EXPECT_EQ(At(image, 19, 1), kGreen) << "what follows is not masked";
  }
}

TEST_F(PainterTest, SlicedSpriteKeepsItsBorders) {
  // Red corners, green edges and a blue middle, each 4 pixels wide.
  std::vector<Pixel> pixels;
  for (int i = 0; i < 144; i++) {
    bool sideColumn = i % 12 / 4 != 1, sideRow = i / 48 != 1;
    pixels.push_back(sideColumn && sideRow ? kRed : sideColumn || sideRow ? kGreen : kBlue);
  }
  Sprite panel = MakeSprite(12, 12, pixels, {4, 4, 4, 4});
  auto draw = [&](float filled, Fill fill) {
    return DrawPicture(20, 20, {0, 0, 0, 1}, [&](Painter& painter) {
      painter.Draw(panel, {}, box, {.borderScale = 1, .filled = filled, .fill = fill});
    });
  };
  Bitmap whole = draw(1, Fill::Right);
  EXPECT_EQ(At(whole, 1, 1), kRed);
  EXPECT_EQ(At(whole, 18, 18), kRed);
  EXPECT_EQ(At(whole, 10, 1), kGreen);
  EXPECT_EQ(At(whole, 1, 10), kGreen);
  EXPECT_EQ(At(whole, 10, 10), kBlue);

  Bitmap half = draw(0.5f, Fill::Right), top = draw(0.25f, Fill::Down);
  EXPECT_EQ(At(half, 1, 10), kGreen);
  EXPECT_EQ(At(half, 8, 10), At(whole, 8, 10));
  EXPECT_EQ(At(half, 11, 10), kBlack);
  EXPECT_EQ(At(top, 1, 18), kRed);
  EXPECT_EQ(At(top, 1, 13), kBlack);
  EXPECT_EQ(At(draw(-1, Fill::Up), 1, 1), kBlack);
}

TEST_F(PainterTest, ClipsAreNestedAndEnd) {
  Bitmap image = DrawPicture(20, 20, {0, 0, 0, 1}, [&](Painter& painter) {
    painter.SetView({{2, 0}, {0, 2}, {}});
    painter.PushClip({}, Rect{{0, 0}, {5, 10}});
    painter.PushClip({}, Rect{{2, 5}, {10, 10}});
    painter.Draw(white, {}, box, {.color = {1, 0, 0, 1}});
    painter.PopClip();
    painter.PopClip();
    painter.Draw(white, {}, Rect{{9, 0}, {10, 1}});
  });
  EXPECT_EQ(At(image, 5, 15), kRed);
  EXPECT_EQ(At(image, 2, 15), kBlack);
  EXPECT_EQ(At(image, 5, 8), kBlack);
  EXPECT_EQ(At(image, 12, 15), kBlack);
  EXPECT_EQ(At(image, 19, 1), kWhite);
}

TEST_F(PainterTest, PictureInPictureStandsUpright) {
  RenderTarget target(10, 10);
  Bitmap image = DrawPicture(20, 20, {0, 0, 0, 1}, [&](Painter& painter) {
    painter.Draw(white, {}, Rect{{0, 0}, {5, 5}});
    painter.Begin(target, {1, 0, 0, 1});
    painter.Draw(white, {}, Rect{{0, 5}, {10, 10}}, {.color = {0, 0, 1, 1}});
    painter.End();
    painter.Draw(Sprite("camera", target.GetTexture()), Affine::Make({15, 15}, 0, {100, 100}));
  });
  EXPECT_EQ(At(image, 2, 2), kWhite);
  EXPECT_EQ(At(image, 15, 18), kBlue);
  EXPECT_EQ(At(image, 15, 12), kRed);
}

TEST_F(PainterTest, MeshTakesPartsOfItsSprite) {
  Sprite picture = MakeSprite(2, 1, {kRed, kBlue});
  std::array<MeshVertex, 3> corners{{{{0, 0}, {0.9f, 0}, {}}, {{20, 0}, {0.9f, 0}, {}}, {{0, 20}, {0.9f, 1}, {}}}};
  std::array<uint16_t, 3> triangle{0, 1, 2};
  Bitmap image =
      DrawPicture(20, 20, {0, 0, 0, 1}, [&](Painter& painter) { painter.DrawMesh(picture, {}, corners, triangle); });
  EXPECT_EQ(At(image, 3, 3), kBlue);
  EXPECT_EQ(At(image, 17, 17), kBlack);
}

/// Things move, fade, hide and are clipped in the window.
TEST_F(PainterTest, FramesLookAsIfAllWasPaintedAnew) {
  Painter painter(GetDevice());
  Random random(7);
  std::array<Vec2, 12> places;
  for (int frame = 0; frame < 60; frame++) {
    for (int i = random.Below(3); i > 0; i--)
      random.Pick(places) = {random.Between(-20.f, 220.f), random.Between(-20.f, 420.f)};
    float alpha = random.Between(0.f, 1.f) < 0.8f ? 0.5f : 0.7f;
    auto draw = [&](Painter& painter) {
      painter.Show({0, 0, 1, 1}, [&] {
        for (size_t i = 0; i < places.size(); i++) {
          if (i == 3) painter.PushGroup(alpha);
          if (i == 6) painter.MaskGroup(frame % 20 < 10);
          if (i == 8) painter.PopGroup();
          if (i == 9) painter.PushClip({}, {{50, 50}, {150, 300}});
          painter.Draw(white, Affine::Make(places[i], float(i) * 20, {1, 1}), Rect::Around({}, {60, 30}),
                       {.color = {1, float(i) / 12, 0, 0.8f}});
        }
        painter.PopClip();
      });
      return GetDevice().Capture().pixels;
    };
    auto changed = draw(painter);
    Painter another(GetDevice());
    ASSERT_TRUE(changed == draw(another)) << frame;
  }
}

TEST_F(PainterTest, OnlyWhatHasChangedIsPainted) {
  Painter painter(GetDevice()), vandal(GetDevice());
  auto show = [&](Vec2 place) {
    painter.Show({0, 0, 1, 1}, [&] { painter.Draw(white, {}, Rect::At(place, {10, 10})); });
    return GetDevice().Capture();
  };
  for (int i = 0; i < 4; i++) show({20, 20});
  vandal.Show({1, 0, 0, 1}, [] {});
  EXPECT_EQ(At(show({20, 20}), 25, 25), kRed) << "nothing has changed";
  Bitmap image = show({170, 350});
  EXPECT_EQ(At(image, 25, 25), kBlue);
  EXPECT_EQ(At(image, 175, 355), kWhite);
  EXPECT_EQ(At(image, 100, 200), kRed);
}

/// A red square of 16 pixels in the middle of 64 transparent ones, as an atlas on disk.
class AtlasTest : public testing::Test {
 protected:
  void SetUp() override {
    SetContentFolder(folder.GetPath());
    std::ofstream(folder / "items.atlas")
        << R"({"pages":["items_0.tex"],"sprites":[{"name":"key","page":0,"rect":[0,0,64,64],"pivot":[0.5,0]},)"
        << R"({"name":"empty","page":0,"rect":[0,0,20,64],"pivot":[0.5,0.5],"border":[1,2,3,4]}]})";
    WritePicture(folder / "items_0.tex", 64, 64, [](int x, int y) { return x >= 24 && x < 40 && y >= 24 && y < 40; });
  }
  void TearDown() override { SetContentFolder(content); }

  /// As the tools do: in strips of 256 rows. What isn't red is transparent. Lower screens don't need all pixels.
  static void WritePicture(const std::filesystem::path& path, int width, int height, bool (*isRed)(int x, int y),
                           int screenHeight = 1) {
    std::ofstream file(path, std::ios::binary);
    auto write = [&](int number) { file.write(reinterpret_cast<const char*>(&number), sizeof number); };
    file << "TEX3";
    write(width);
    write(height);
    write(screenHeight);
    for (int top = 0; top < height; top += 256) {
      const int rows = std::min(256, height - top);
      std::vector<uint8_t> pixels(size_t(width) * rows * 4);
      for (int i = 0; i < width * rows; i++)
        if (isRed(i % width, top + i / width)) pixels[i * 4] = pixels[i * 4 + 3] = 255;
      uint8_t* packed = nullptr;
      const size_t size = WebPEncodeLosslessRGBA(pixels.data(), width, rows, width * 4, &packed);
      write(int(size));
      file.write(reinterpret_cast<const char*>(packed), long(size));
      WebPFree(packed);
    }
  }

  const std::filesystem::path content = GetContentFolder();
  const TemporaryFolder folder;
};

TEST_F(AtlasTest, SpritesKnowWhereTheyHavePaint) {
  auto atlas = Atlas::Load("items");
  atlas->Wait();
  Sprite key = FindSprite("key");
  EXPECT_EQ(key.GetBounds(), (Rect{{-0.32f, 0}, {0.32f, 0.64f}}));
  EXPECT_TRUE(key.HasPaint({32, 32}, 0));
  EXPECT_FALSE(key.HasPaint({10, 32}, 12));
  EXPECT_TRUE(key.HasPaint({10, 32}, 15));
  EXPECT_FALSE(key.HasPaint({10, 10}, 18)) << "the corner is further away than the sides";
  EXPECT_TRUE(key.HasPaint({-5, 32}, 30));
  EXPECT_FALSE(FindSprite("empty").HasPaint({19, 32}, 15)) << "the paint belongs to a neighbour on the page";

  Bitmap image = DrawPicture(64, 64, {0, 0, 0, 1},
                             [&](Painter& painter) { painter.Draw(key, Affine::Make({32, 0}, 0, {100, 100})); });
  EXPECT_EQ(At(image, 32, 32), kRed);
  EXPECT_EQ(At(image, 10, 32), kBlack);
}

TEST_F(AtlasTest, HollowThingsAreTouchedInTheirGaps) {
  WritePicture(folder / "ladder.tex", 200, 200, [](int x, int) { return x < 20 || (x >= 80 && x < 100); });
  const auto atlas = Atlas::Load("ladder");
  atlas->Wait();
  Stage stage;
  Object& ladder = stage.Add("ladder");
  ladder.Add<SpriteRenderer>().SetSprite(FindSprite("ladder"));
  auto& collider = ladder.Add<PaintCollider>();
  const float fingertip = 0.1f;
  EXPECT_TRUE(collider.Hits({-0.5f, 0}, fingertip));
  EXPECT_FALSE(collider.Hits({-0.5f, 0}, 0)) << "what lies behind it comes first";
  EXPECT_FALSE(collider.Hits({0.4f, 0}, fingertip)) << "that is beside it";
}

TEST_F(AtlasTest, LargePicturesAreWholeAtEachSize) {
  for (int screenHeight : {1, 4000}) {
    const std::string name = fmt::format("tall for {}", screenHeight);
    WritePicture(folder / (name + ".tex"), 40, 600, [](int, int y) { return y >= 200 && y < 560; }, screenHeight);
    auto atlas = Atlas::Load(name);
    atlas->Wait();
    Sprite tall = atlas->Find(name);
    EXPECT_EQ(tall.GetSize(), (Vec2{40, 600}));
    EXPECT_FALSE(tall.HasPaint({20, 590}, 0));
    EXPECT_TRUE(tall.HasPaint({20, 60}, 0));
    EXPECT_FALSE(tall.HasPaint({20, 20}, 0));
    for (int size : {600, 300, 75}) {
      Bitmap image = DrawPicture(2, size, {0, 0, 0, 1}, [&](Painter& painter) {
        painter.Draw(tall, {}, Rect{{0, 0}, {40.0f * size / 600, float(size)}});
      });
      for (auto [share, color] : {std::pair(0.02f, kBlack), {0.2f, kRed}, {0.55f, kRed}, {0.85f, kBlack}})
        EXPECT_EQ(At(image, 0, int(share * size)), color) << name << ", " << size << " high, at " << share;
    }
  }
}

TEST_F(AtlasTest, SpritesOutliveTheirAtlas) {
  auto atlas = Atlas::Load("items");
  Sprite key = atlas->Find("key");
  EXPECT_FALSE(atlas->Find("lock"));
  atlas = nullptr;
  key.Wait();
  EXPECT_TRUE(key.GetTexture()->IsReady());
}

TEST_F(AtlasTest, WhatIsMissingOrDamagedIsMagenta) {
  CapturedLog log;
  std::filesystem::resize_file(folder / "items_0.tex", 60);
  auto atlas = Atlas::Load("items");
  atlas->Wait();
  Bitmap image = DrawPicture(20, 20, {0, 0, 0, 1}, [&](Painter& painter) {
    painter.Draw(atlas->Find("key"), {}, Rect{{0, 0}, {10, 20}});
    painter.Draw(FindSprite("lock"), {}, Rect{{10, 0}, {20, 20}});
  });
  EXPECT_EQ(At(image, 5, 5), (Pixel{255, 0, 255, 255}));
  EXPECT_EQ(At(image, 15, 5), (Pixel{255, 0, 255, 255}));
  EXPECT_TRUE(Atlas::Load("no-such-atlas")->GetSprites().empty());
  EXPECT_EQ(log.entries.size(), 3) << log.GetText();
}

TEST_F(AtlasTest, LatePicturesThatNobodyCanReadLeaveWhatLiesBehindThem) {
  CapturedLog log;
  std::filesystem::create_directory(folder / "late");
  for (auto* name : {"late/whole.tex", "late/cut.tex"})
    WritePicture(folder / name, 64, 64, [](int, int) { return true; });
  std::filesystem::resize_file(folder / "late/cut.tex", 60);
  Stage stage;
  for (auto [name, isSeen] : {std::pair("late/whole", true), {"late/cut", false}, {"late/missing", false}}) {
    for (int times : {1, 2}) {  // the second one finds it loaded
      Object& window = stage.Add(fmt::format("{} {}", name, times));
      auto& image = window.Add<Image>();
      window.Add<LatePicture>().Show(name);
      Texture::WaitForAll();
      for (int frame = 0; frame < 30; ++frame) {
        AdvanceTime(1. / 60);
        ResumeWaits();
        StepTweens(Now().frame);
        Pump();
      }
      EXPECT_EQ(image.GetSprite() && image.GetAlpha() == 1, isSeen) << window.GetName();
    }
  }
}

}  // namespace
}  // namespace engine
