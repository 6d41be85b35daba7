/*
 * Keeps template trees in a scene of its own and copies them into others. AddFolder only records
 * paths; Get reads a file at its first use, through a TemplateReader that comes back to Get and
 * Copy for nested templates. Instantiate and Fill copy the loaded tree with TreeCopy, injecting
 * before it is added.
 */
#include "engine/scene/templates.hpp"

#include "engine/container/container.hpp"
#include "engine/scene/template_reader.hpp"
#include "engine/scene/tree_copy.hpp"
#include "engine/scene/world.hpp"

namespace engine {

Templates::Templates(World& world) : _world(world), _scene(std::make_unique<Scene>(world, "Templates", nullptr)) {}
// Defined here because Exposed is only declared in the header, and destroying the loaded entries
// needs it complete.
Templates::~Templates() = default;

void Templates::AddFolder(const std::filesystem::path& folder) {
  for (auto& entry : std::filesystem::recursive_directory_iterator(folder))
    if (entry.path().extension() == ".xml") _files.insert_or_assign(entry.path().stem().string(), entry.path());
}

std::vector<std::string> Templates::GetNames() const {
  std::vector<std::string> names;
  for (auto& [name, file] : _files) names.push_back(name);
  return names;
}

Object* Templates::Get(const std::string& name) {
  auto file = _files.find(name);
  if (file == _files.end()) return nullptr;
  // The entry is made before the reading, with a null root as the mark of a template in progress.
  // If A uses B and B uses A, the second Get of A finds that mark and throws. Nested loads may
  // insert further entries, which leaves a map's iterators valid.
  auto [loaded, isNew] = _loaded.try_emplace(name);
  if (!isNew) {
    if (!loaded->second.root) throw TemplateError(name + " contains itself");
    return loaded->second.root;
  }
  try {
    TemplateReader reader(*this, file->second);
    loaded->second.root = &reader.Read(_scene->GetRoot());
    loaded->second.exposed = reader.TakeExposed();
  } catch (...) {
    // Removes the mark, so that the next Get reads the file again.
    _loaded.erase(name);
    throw;
  }
  return loaded->second.root;
}

std::span<const Exposed> Templates::GetExposed(const std::string& name) {
  // Doesn't load anything. The span points into the entry and ends with it.
  auto loaded = _loaded.find(name);
  return loaded == _loaded.end() ? std::span<const Exposed>() : loaded->second.exposed;
}

void Templates::Drop(const std::string& name) {
  auto loaded = _loaded.find(name);
  if (loaded == _loaded.end()) return;
  loaded->second.root->DestroyNow();
  _loaded.erase(loaded);
}

Object& Templates::Need(const std::string& name) {
  if (Object* source = Get(name)) return *source;
  throw std::runtime_error("there is no template " + name);
}

Object& Templates::Instantiate(const std::string& name, Object& parent) { return Copy(Need(name), parent); }

Object& Templates::Copy(const Object& source, Object& parent) {
  TreeCopy copy(source, parent.GetScene());
  if (!copy.Inject()) throw std::runtime_error(source.GetName() + " lacks services");
  return copy.AddTo(parent);
}

void Templates::Fill(Scene& scene) {
  TreeCopy copy(Need(scene.GetName()), scene);
  copy.Inject();
  copy.AddTo(scene.GetRoot());
}

}  // namespace engine
