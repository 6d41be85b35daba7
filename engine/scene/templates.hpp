#pragma once
#include <filesystem>
#include <map>
#include <memory>
#include <span>
#include <string>
#include <string_view>
#include <vector>

#include "engine/scene/object.hpp"

namespace engine {

struct Exposed;

/// Everything that is wrong with a template's file, a line each.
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

  /// Searched with all folders in it; a file added later hides an earlier one of the same name.
  void AddFolder(const std::filesystem::path& folder);
  std::vector<std::string> GetNames() const;
  bool Has(std::string_view name) const { return _files.contains(name); }
  /// Null for an unknown name. Throws a TemplateError.
  Object* Get(const std::string& name);
  /// Forgets the tree and the pictures it holds; it is read again when it is next needed.
  void Drop(const std::string& name);

  /// A copy under the parent, in its scene: injected and running. Throws for an unknown name, and where a component
  /// lacks a service: whoever uses the copy would find it half dead.
  Object& Instantiate(const std::string& name, Object& parent);
  template <class T>
  T& Instantiate(const std::string& name, Object& parent) {
    return Instantiate(name, parent).template Need<T>();
  }
  /// The same of a template's tree, or of a live one.
  Object& Copy(const Object& source, Object& parent);
  /// Puts the template of the scene's name into it. What lacks a service there stays still, and the others go on.
  void Fill(Scene& scene);

 private:
  friend class TemplateReader;
  struct Loaded {
    Object* root = nullptr;
    std::vector<Exposed> exposed;
  };
  Object& Need(const std::string& name);
  std::span<const Exposed> GetExposed(const std::string& name);

  World& _world;
  std::map<std::string, std::filesystem::path, std::less<>> _files;
  std::map<std::string, Loaded, std::less<>> _loaded;
  std::unique_ptr<Scene> _scene;
};

}  // namespace engine
