#pragma once
#include <pugixml.hpp>

#include "engine/scene/component_type.hpp"
#include "engine/scene/reference_fields.hpp"
#include "engine/scene/templates.hpp"

namespace engine {

/// Where an <expose> lets a <use> reach into a template: a field of a component somewhere below its root.
struct Exposed {
  std::string name, path, component, field;
};

/// Builds a template's tree from its XML file, and collects everything that is wrong with it.
class TemplateReader {
 public:
  TemplateReader(Templates& templates, const std::filesystem::path& file);

  /// Adds the tree below the parent. Throws a TemplateError that lists all problems, with their lines.
  Object& Read(Object& parent);
  std::vector<Exposed> TakeExposed() { return std::move(_exposed); }

 private:
  /// Components that came from a used template and were not mentioned yet: the first mention changes them.
  using Inherited = std::vector<Component*>;

  Object& ReadObject(const pugi::xml_node& node, Object& parent);
  Object& ReadUse(const pugi::xml_node& node, Object& parent);
  void ReadPlace(const pugi::xml_node& node, Object& object);
  void ReadContent(const pugi::xml_node& node, Object& object, bool isUsed);
  void ReadFields(const pugi::xml_node& node, Object& object, Component& component);
  void ReadExpose(const pugi::xml_node& node);
  void SetExposed(const pugi::xml_node& node, const pugi::xml_attribute& attribute, Object& root,
                  std::span<const Exposed> exposed);

  void ReadValue(const pugi::xml_node& node, Object& object, const ValueType& type, void* value);
  void SetField(const pugi::xml_node& node, Object& object, const Fields* fields, void* record, std::string_view owner,
                std::string_view name, std::string_view text);
  bool SetText(const pugi::xml_node& node, Object& object, const ValueType& type, void* value, std::string_view text);
  bool SetReference(const pugi::xml_node& node, Object& object, const ReferenceAccess& access, void* field,
                    std::string_view path);

  void Complain(std::ptrdiff_t offset, const std::string& problem);
  void Complain(const pugi::xml_node& node, const std::string& problem) { Complain(node.offset_debug(), problem); }

  Templates& _templates;
  std::string _fileName, _text, _problems;
  pugi::xml_document _document;
  /// Fields are set when the whole tree stands, for they may refer to any part of it.
  std::vector<std::function<void()>> _later;
  std::vector<Exposed> _exposed;
};

}  // namespace engine
