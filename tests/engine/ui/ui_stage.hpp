#pragma once
#include "engine/files/preferences.hpp"
#include "engine/input/pointers.hpp"
#include "engine/input/text_input.hpp"
#include "engine/texts/localization_provider.hpp"
#include "tests/support/stage.hpp"
#include "tests/support/temporary_folder.hpp"

namespace engine {

/// A canvas with everything around it that controls need, and a finger.
struct UiStage : Stage {
  UiStage();

  /// From XML as it stands in template files.
  Object& Build(std::string_view xml);
  void Frame(double seconds = 1. / 60);

  /// The middle of an object's rectangle, in pixels.
  Vec2 Find(const Object& object) const { return screen.GetPoint(object, {0.5f, 0.5f}); }
  void Touch(TouchPhase phase, Vec2 pixel);
  void Tap(const Object& object);

  TemporaryFolder folder;
  Preferences preferences{DataFolder(folder.GetPath())};
  LocalizationProvider texts{preferences, "content/texts", "en"};
  std::shared_ptr<const Atlas> atlas = Atlas::Load("ui");
  Input input;
  TouchLock lock;
  TextInput keyboard;
  Pointers pointers{input, lock, screen, renderer};
  Object& canvas = AddCanvas("canvas", CanvasMode::Overlay).GetObject();
};

}  // namespace engine
