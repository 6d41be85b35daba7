#pragma once
#include <filesystem>
#include <map>
#include <memory>
#include <string>
#include <string_view>
#include <vector>

#include "engine/scene/object.hpp"

namespace engine {

struct TemplateError : std::runtime_error {
  using runtime_error::runtime_error;
};

/// The object trees written as XML, one file a template, found by name in any of their folders.
///
/// A template is an ordinary tree that never runs: it can be searched and changed, and later copies show the change.
class Templates {
 public:
  explicit Templates(World& world);
  ~Templates();

  /// Searched recursively; a later folder's file hides an earlier one's of the same name.
  void AddFolder(const std::filesystem::path& folder);
  std::vector<std::string> GetNames() const;
  bool Has(std::string_view name) const;
  /// Null for an unknown name. Throws a TemplateError that lists everything wrong with the file.
  Object* Get(std::string_view name);

  /// A copy under the parent, injected and running; in the parent's scene.
  Object& Instantiate(std::string_view name, Object& parent);
  Object& Instantiate(const Object& source, Object& parent);
  template <class T>
  T& Instantiate(std::string_view name, Object& parent) {
    return Instantiate(name, parent).template Need<T>();
  }

 private:
  World& _world;
  std::map<std::string, std::filesystem::path, std::less<>> _files;
  std::map<std::string, Object*, std::less<>> _loaded;
  std::unique_ptr<Scene> _scene;
};

}  // namespace engine
