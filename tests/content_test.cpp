#include <gtest/gtest.h>

#include "engine/draw/texture.hpp"
#include "tests/support/drawing.hpp"
#include "tests/support/stage.hpp"

namespace engine {
namespace {

/// Names in templates are only checked when they are read, so this reads them all.
TEST(Content, EveryTemplateCanBeRead) {
  GetDevice();
  Container project;
  World world(project, {});
  world.templates.AddFolder(GetContentFolder() / "templates");
  world.templates.AddFolder(GetContentFolder() / "levels");
  for (auto& name : world.templates.GetNames()) {
    try {
      world.templates.Get(name);
    } catch (const TemplateError& error) {
      ADD_FAILURE() << error.what();
    }
  }
}

}  // namespace
}  // namespace engine
