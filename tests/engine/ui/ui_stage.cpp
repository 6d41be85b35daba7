#include "tests/engine/ui/ui_stage.hpp"

#include <fstream>

#include "engine/async/waits.hpp"
#include "engine/motion/tween.hpp"
#include "engine/ui/layout.hpp"

namespace engine {

UiStage::UiStage() {
  project.BindInstance(texts).Interfaces();
  project.BindInstance(input).Self();
  project.BindInstance(keyboard).Self();
  project.BindInstance(renderer).Self();
  world.templates.AddFolder("content/templates/ui");
}

Object& UiStage::Build(std::string_view xml) {
  std::ofstream(folder / "Added.xml") << xml;
  world.templates.AddFolder(folder.GetPath());
  Object& added = world.templates.Instantiate("Added", canvas);
  world.templates.Drop("Added");
  return added;
}

void UiStage::Frame(double seconds) {
  AdvanceTime(seconds);
  ResumeWaits();
  input.BeginFrame();
  pointers.Update();
  world.Start();
  world.Update();
  StepTweens(Now().frame);
  Pump();
  world.LateUpdate();
  LayOut();
  world.TellRectChanges();
  world.EndFrame();
}

void UiStage::Touch(TouchPhase phase, Vec2 pixel) {
  input.Add({1, phase, pixel});
  Frame();
}

void UiStage::Tap(const Object& object) {
  Touch(TouchPhase::Began, Find(object));
  Touch(TouchPhase::Ended, Find(object));
}

}  // namespace engine
