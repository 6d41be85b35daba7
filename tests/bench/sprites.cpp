#include <GLES2/gl2.h>
#include <benchmark/benchmark.h>

#include "engine/render/sprite_renderer.hpp"
#include "tests/support/drawing.hpp"
#include "tests/support/stage.hpp"

namespace {

using namespace engine;

constexpr int kSprites = 5000, kWidth = 1080, kHeight = 1920;
constexpr Color kColor{1, 0.9f, 0.8f, 0.9f};

std::shared_ptr<Texture> MakeDisc() {
  Bitmap image{32, 32, {}};
  for (int y = 0; y < 32; y++)
    for (int x = 0; x < 32; x++)
      image.pixels.insert(image.pixels.end(), 4, std::hypot(x - 15.5f, y - 15.5f) < 15 ? 255 : 0);
  return Texture::Make(image);
}

Affine PlaceOf(int i) { return Affine::Make({float(i * 73 % kWidth), float(i * 151 % kHeight)}, i * 7.0f, {75, 75}); }

void Sprites(benchmark::State& state) {
  Painter painter(GetDevice());
  RenderTarget target(kWidth, kHeight);
  Sprite sprite("disc", MakeDisc());
  std::vector<Affine> places;
  for (int i = 0; i < kSprites; i++) places.push_back(PlaceOf(i));
  for (auto _ : state) {
    painter.Begin(target, {});
    for (const Affine& place : places) painter.Draw(sprite, place, kColor);
    painter.End();
    glFinish();
  }
}
BENCHMARK(Sprites)->Unit(benchmark::kMillisecond)->UseRealTime();

/// The same sprites as objects of a scene: at rest, all moving, and with a list that is made anew in every frame.
void SceneSprites(benchmark::State& state) {
  Stage stage;
  stage.screen.SetSize({kWidth, kHeight});
  stage.camera->SetSize(kHeight / 2.0f);
  stage.camera->GetTransform().SetPosition({kWidth / 2.0f, kHeight / 2.0f});
  stage.camera->SetTarget(std::make_shared<RenderTarget>(kWidth, kHeight));
  Painter painter(GetDevice());
  Sprite sprite("disc", MakeDisc());
  std::vector<Object*> objects;
  for (int i = 0; i < kSprites; i++) {
    Affine place = PlaceOf(i);
    Object& object = stage.Add("sprite");
    object.transform.SetLocalPosition(place.origin);
    object.transform.SetLocalRotation(i * 7.0f);
    object.transform.SetLocalScale(75);
    auto& renderer = object.Add<SpriteRenderer>();
    renderer.SetSprite(sprite);
    renderer.SetColor(kColor);
    objects.push_back(&object);
  }
  for (auto _ : state) {
    if (state.range(0))
      for (Object* object : objects) object->transform.SetLocalPosition(object->transform.GetLocalPosition());
    if (state.range(1)) stage.world.NoteTreeChange();
    stage.renderer.Draw(painter);
    glFinish();
  }
}
BENCHMARK(SceneSprites)
    ->ArgNames({"moving", "changing"})
    ->Args({0, 0})
    ->Args({1, 0})
    ->Args({1, 1})
    ->Unit(benchmark::kMillisecond)
    ->UseRealTime();

/// The same triangles, computed beforehand and sent without any engine.
void BareTriangles(benchmark::State& state) {
  GetDevice();
  RenderTarget target(kWidth, kHeight);
  auto texture = MakeDisc();
  unsigned program = glCreateProgram();
  auto add = [&](unsigned kind, const char* text) {
    unsigned shader = glCreateShader(kind);
    glShaderSource(shader, 1, &text, nullptr);
    glCompileShader(shader);
    glAttachShader(program, shader);
  };
  add(GL_VERTEX_SHADER,
      "attribute vec4 place, color; varying vec2 texel; varying vec4 tint;"
      "void main() { texel = place.zw; tint = color; gl_Position = vec4(place.xy, 0, 1); }");
  add(GL_FRAGMENT_SHADER,
      "precision mediump float; varying vec2 texel; varying vec4 tint; uniform sampler2D picture;"
      "void main() { gl_FragColor = texture2D(picture, texel) * tint; }");
  glBindAttribLocation(program, 0, "place");
  glBindAttribLocation(program, 1, "color");
  glLinkProgram(program);

  struct Vertex {
    float x, y, u, v;
    std::array<uint8_t, 4> color{230, 207, 184, 230};
  };
  std::vector<Vertex> vertices;
  std::vector<uint16_t> indices;
  for (int i = 0; i < kSprites; i++) {
    for (Vec2 corner : {Vec2{0, 0}, Vec2{1, 0}, Vec2{1, 1}, Vec2{0, 1}}) {
      Vec2 p = PlaceOf(i)((corner - Vec2{0.5f, 0.5f}) * 0.32f);
      vertices.push_back({p.x / kWidth * 2 - 1, 1 - p.y / kHeight * 2, corner.x, 1 - corner.y});
    }
    for (int k : {0, 1, 2, 0, 2, 3}) indices.push_back(uint16_t(i * 4 + k));
  }
  std::array<unsigned, 2> buffers;
  glGenBuffers(2, buffers.data());
  for (auto _ : state) {
    glBindFramebuffer(GL_FRAMEBUFFER, target.GetId());
    glViewport(0, 0, kWidth, kHeight);
    glDisable(GL_SCISSOR_TEST);
    glClear(GL_COLOR_BUFFER_BIT);
    glUseProgram(program);
    glBindTexture(GL_TEXTURE_2D, texture->GetId());
    glEnable(GL_BLEND);
    glBlendFunc(GL_ONE, GL_ONE_MINUS_SRC_ALPHA);
    glBindBuffer(GL_ARRAY_BUFFER, buffers[0]);
    glBufferData(GL_ARRAY_BUFFER, vertices.size() * sizeof(Vertex), vertices.data(), GL_STREAM_DRAW);
    glBindBuffer(GL_ELEMENT_ARRAY_BUFFER, buffers[1]);
    glBufferData(GL_ELEMENT_ARRAY_BUFFER, indices.size() * 2, indices.data(), GL_STREAM_DRAW);
    glEnableVertexAttribArray(0);
    glEnableVertexAttribArray(1);
    glDisableVertexAttribArray(2);
    glDisableVertexAttribArray(3);
    glVertexAttribPointer(0, 4, GL_FLOAT, false, sizeof(Vertex), nullptr);
    glVertexAttribPointer(1, 4, GL_UNSIGNED_BYTE, true, sizeof(Vertex), reinterpret_cast<void*>(16));
    glDrawElements(GL_TRIANGLES, int(indices.size()), GL_UNSIGNED_SHORT, nullptr);
    glFinish();
  }
  glDeleteBuffers(2, buffers.data());
  glDeleteProgram(program);
}
BENCHMARK(BareTriangles)->Unit(benchmark::kMillisecond)->UseRealTime();

}  // namespace
