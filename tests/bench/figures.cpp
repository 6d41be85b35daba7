#include <GLES2/gl2.h>
#include <benchmark/benchmark.h>

#include "engine/async/time.hpp"
#include "game/characters/views/character_view.hpp"
#include "tests/game/characters/bound_characters.hpp"
#include "tests/support/drawing.hpp"
#include "tests/support/stage.hpp"

namespace {

using namespace game::characters;
using namespace engine;

/// What a figure needs: 24 pictures' worth of corners, and those where limbs bend and light falls.
constexpr double kNeeded = 270;

/// Twenty people who all do something.
void Figures(benchmark::State& state) {
  Stage stage;
  BindCharacters(stage.project);
  stage.screen.SetSize({1080, 1920});
  stage.camera->SetTarget(std::make_shared<RenderTarget>(1080, 1920));
  Painter painter(GetDevice());
  std::vector<CharacterView*> figures;
  for (int i = 0; i < 20; ++i) {
    Object& object = stage.Add("figure");
    object.transform.MakeRect();
    object.transform.SetSize({1, 2});
    object.transform.SetLocalPosition({float(i % 5) - 2, float(i / 5) * 2 - 4});
    auto& figure = *figures.emplace_back(&object.Add<CharacterView>());
    figure.Change(i % 2 ? "TribeHoarder" : "grannyLegacy", {});
    figure.Play(i % 3 ? CharacterClip::Walk : CharacterClip::Idle);
  }
  Texture::WaitForAll();
  double triangles = 0;
  for (auto* figure : figures) triangles = std::max(triangles, double(figure->CountTriangles()));
  if (triangles > 1.5 * kNeeded) state.SkipWithError("too many triangles");
  for (auto _ : state) {
    AdvanceTime(1 / 60.0);
    for (auto* figure : figures) figure->OnUpdate();
    stage.renderer.Draw(painter);
    glFinish();
  }
  state.counters["triangles each"] = triangles;
}
BENCHMARK(Figures)->Unit(benchmark::kMillisecond)->UseRealTime();

}  // namespace
