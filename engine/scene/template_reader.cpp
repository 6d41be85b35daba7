/*
 * Turns an XML template file into a tree of objects with components and field values. The
 * constructor loads and parses the text; Read then works in two passes. ReadObject, ReadUse and
 * ReadContent build objects and components at once and queue the field settings in _later, which
 * run when the whole tree stands. Values from attributes and elements end in SetText, which tells
 * references, lists of references and plain values apart. A problem doesn't stop the reading:
 * Complain gathers it, and Read throws them all as one TemplateError. One reader is for one Read,
 * since _later and _problems are not cleared.
 */
#include "engine/scene/template_reader.hpp"

#include <fstream>
#include <sstream>

namespace engine {
namespace {

/// Blank-separated words; commas count as blanks.
std::vector<std::string> Words(std::string_view text) {
  std::vector<std::string> words;
  std::string word;
  for (char c : text) {
    if (c != ' ' && c != ',' && c != '\n' && c != '\t') {
      word += c;
    } else if (!word.empty()) {
      // The exchange empties the word for the next one. In "1, 2" the comma ends "1", and the
      // blank after it finds an empty word and adds nothing.
      words.push_back(std::exchange(word, {}));
    }
  }
  if (!word.empty()) words.push_back(word);
  return words;
}

/// As many numbers as `numbers` has room for, at least one; false for anything else.
bool ReadNumbers(std::string_view text, std::span<float> numbers) {
  auto words = Words(text);
  // Fewer words than there is room for are accepted, and the remaining numbers keep what the
  // caller put there. A caller that needs an exact count has to check it itself.
  if (words.empty() || words.size() > numbers.size()) return false;
  for (std::size_t i = 0; i < words.size(); ++i)
    if (!kValueType<float>.setText(&numbers[i], words[i])) return false;
  return true;
}

/// "top-left", "center", … as a point from (0, 0) to (1, 1); a direction that isn't named is the middle.
std::optional<Vec2> NamedPoint(std::string_view name) {
  Vec2 point{0.5f, 0.5f};
  while (!name.empty()) {
    // Without a dash, find gives npos and the minimum makes the rest of the text the word.
    // "top-left" is taken as "top", which sets y to 1, then "left", which sets x to 0: the point
    // (0, 1).
    auto end = std::min(name.find('-'), name.size());
    auto word = name.substr(0, end);
    name.remove_prefix(std::min(end + 1, name.size()));
    if (word == "left")
      point.x = 0;
    else if (word == "right")
      point.x = 1;
    else if (word == "bottom")
      point.y = 0;
    else if (word == "top")
      point.y = 1;
    else if (word != "center")
      return std::nullopt;
  }
  return point;
}

// Takes a named point or exactly two numbers. The words are counted again because ReadNumbers
// would also accept a single one, so "0.5" is no point.
std::optional<Vec2> ReadPoint(std::string_view text) {
  if (auto named = NamedPoint(text)) return named;
  std::array<float, 2> p{};
  if (!ReadNumbers(text, p) || Words(text).size() != 2) return std::nullopt;
  return Vec2{p[0], p[1]};
}

/// A point; or "stretch" over the parent, "stretch-top" along its upper edge and so on; or both corners.
std::optional<Anchors> ReadAnchors(std::string_view text) {
  // A point gives anchors whose corners coincide. Four numbers don't fit into ReadPoint's two, so
  // they fall through to the next case.
  if (auto point = ReadPoint(text)) return Anchors{*point, *point};
  std::array<float, 4> corners{};
  if (ReadNumbers(text, corners) && Words(text).size() == 4)
    return Anchors{{corners[0], corners[1]}, {corners[2], corners[3]}};
  if (text == "stretch") return Anchors{{0, 0}, {1, 1}};
  if (!text.starts_with("stretch-")) return std::nullopt;
  auto edge = NamedPoint(text.substr(8));
  if (!edge) return std::nullopt;
  // An x off the middle means a left or right edge, which is stretched in height: "stretch-left"
  // gives (0, 0) to (0, 1). Otherwise the width is stretched: "stretch-top" gives (0, 1) to (1,
  // 1). With "stretch-top-left" the side wins and the y is dropped.
  bool isSide = edge->x != 0.5f;
  return isSide ? Anchors{{edge->x, 0}, {edge->x, 1}} : Anchors{{0, edge->y}, {1, edge->y}};
}

// What ReadPlace handles, and "template", which ReadUse reads. On a <use> other attributes are
// taken for exposed names, so an <expose> under one of these names can't be set there. An
// attribute added to ReadPlace has to be listed here too, or ReadObject complains about it.
constexpr std::array kPlaceAttributes{"name", "tag",    "active", "at",      "rotation", "scale",
                                      "size", "anchor", "pivot",  "offsets", "template"};

bool IsPlaceAttribute(std::string_view name) { return std::ranges::count(kPlaceAttributes, name) > 0; }

}  // namespace

TemplateReader::TemplateReader(Templates& templates, const std::filesystem::path& file)
    : _templates(templates), _fileName(file.filename().string()) {
  std::ifstream stream(file, std::ios::binary);
  std::ostringstream text;
  text << stream.rdbuf();
  _text = std::move(text).str();
  // pugixml parses a copy of the buffer here, so _text stays as it was in the file and Complain
  // can count its newlines up to an offset.
  auto result = _document.load_buffer(_text.data(), _text.size());
  if (!result) Complain(result.offset, result.description());
}

Object& TemplateReader::Read(Object& parent) {
  Object* root = nullptr;
  // If the constructor already met a syntax error, nothing is built and the call goes straight to
  // the throw.
  if (_problems.empty()) {
    auto node = _document.document_element();
    if (node.name() == std::string_view("use")) {
      root = &ReadUse(node, parent);
      // What the other template offers, this one offers too.
      std::ranges::copy(_templates.GetExposed(node.attribute("template").value()), std::back_inserter(_exposed));
    } else if (node.name() == std::string_view("object")) {
      root = &ReadObject(node, parent);
    } else {
      Complain(node, "the outermost element is an <object> or a <use>");
    }
    // Runs even when building had problems, so that wrong fields and references are reported in
    // the same error. The order is that of queueing, and a later setting overwrites an earlier
    // one.
    for (auto& set : _later) set();
  }
  // No problems means that there is a root, because the branch without one complains.
  if (_problems.empty()) return *root;
  // The half-built tree already hangs below the parent and has to be taken out before the throw.
  // With a wrong outermost element there is none.
  if (root) root->DestroyNow();
  throw TemplateError(_problems);
}

// ---- objects

Object& TemplateReader::ReadObject(const pugi::xml_node& node, Object& parent) {
  // The name is "object" unless the attribute gives another.
  Object& object = parent.AddChild(node.attribute("name").as_string("object"));
  // "template" counts as a place attribute only for the sake of <use>, so it is refused here
  // separately.
  for (auto& attribute : node.attributes())
    if (!IsPlaceAttribute(attribute.name()) || attribute.name() == std::string_view("template"))
      Complain(node, fmt::format("an object has no \"{}\"", attribute.name()));
  // Below a rectangle, objects are rectangles too, even without any attribute that asks for it.
  // This comes before ReadPlace, which reads "at" differently for them.
  if (parent.transform.IsRect()) object.transform.MakeRect();
  ReadPlace(node, object);
  ReadContent(node, object, false);
  return object;
}

// Copies the named template below the parent, then applies what the <use> changes: its place at
// once, exposed fields later, and its child elements on top of the copied content.
Object& TemplateReader::ReadUse(const pugi::xml_node& node, Object& parent) {
  std::string name = node.attribute("template").as_string();
  Object* used = nullptr;
  try {
    used = _templates.Get(name);
    if (!used) Complain(node, fmt::format("there is no template \"{}\"", name));
  } catch (const TemplateError& error) {
    // A broken template, or one that contains itself, becomes a problem of this file, with the
    // other file's own lines below it.
    Complain(node, fmt::format("\"{}\" can't be used:\n{}", name, error.what()));
  }
  // An empty child lets the reading go on and find further problems. It doesn't outlive Read, for
  // a problem has been noted by now.
  if (!used) return parent.AddChild(name);

  Object& object = _templates.Copy(*used, parent);
  ReadPlace(node, object);
  // Queued before ReadContent queues its own settings, so where an exposed attribute and a child
  // element set the same field, the element wins. The node may be captured by value: it is a
  // handle into _document, which lives as long as the reader.
  _later.push_back([this, node, &object, name] {
    for (auto& attribute : node.attributes())
      if (!IsPlaceAttribute(attribute.name())) SetExposed(node, attribute, object, _templates.GetExposed(name));
  });
  ReadContent(node, object, true);
  return object;
}

// Applies the attributes for name, tag, state and transform. They are read in the order below,
// whatever their order in the file, because some steps depend on earlier ones; attributes that are
// absent leave the object as it is, which keeps a copied template's values.
void TemplateReader::ReadPlace(const pugi::xml_node& node, Object& object) {
  Transform& transform = object.transform;
  auto read = [&](const char* name, auto use) {
    auto attribute = node.attribute(name);
    if (attribute && !use(std::string_view(attribute.value())))
      Complain(node, fmt::format("{}=\"{}\" isn't understood", name, attribute.value()));
  };
  // Has to come before "at" is read, which sets the anchored position of a rectangle but the local
  // position of anything else.
  for (const char* name : {"size", "anchor", "pivot", "offsets"})
    if (node.attribute(name)) transform.MakeRect();

  read("name", [&](auto text) { return object.SetName(std::string(text)), true; });
  read("tag", [&](auto text) { return object.SetTag(std::string(text)), true; });
  read("active", [&](auto text) {
    bool isActive = true;
    bool isRead = kValueType<bool>.setText(&isActive, text);
    object.SetActive(isActive);
    return isRead;
  });
  read("anchor", [&](auto text) {
    auto anchors = ReadAnchors(text);
    if (anchors) transform.SetAnchors(*anchors);
    // Between separate anchors the size delta is added to the stretched size, so it is reset to
    // fit the anchors exactly. "size" is read afterwards and can still change it.
    if (anchors && anchors->min != anchors->max) transform.SetSizeDelta({});
    return anchors.has_value();
  });
  // Comes before "offsets", since SetOffsets works out the anchored position with the pivot.
  read("pivot", [&](auto text) {
    auto pivot = ReadPoint(text);
    if (pivot) transform.SetPivot(*pivot);
    return pivot.has_value();
  });
  read("size", [&](auto text) {
    std::array<float, 2> size{};
    if (!ReadNumbers(text, size)) return false;
    transform.SetSizeDelta({size[0], size[1]});
    return true;
  });
  read("offsets", [&](auto text) {
    std::array<float, 4> inset{};
    if (!ReadNumbers(text, inset)) return false;
    // The numbers are insets from the left, bottom, right and top, and the last two are negated to
    // point inwards: "10 20 30 40" gives the offsets (10, 20) and (-30, -40).
    transform.SetOffsets({inset[0], inset[1]}, {-inset[2], -inset[3]});
    return true;
  });
  read("at", [&](auto text) {
    std::array<float, 3> at{};
    if (!ReadNumbers(text, at)) return false;
    if (transform.IsRect())
      transform.SetAnchoredPosition({at[0], at[1]});
    else
      transform.SetLocalPosition({at[0], at[1], at[2]});
    return true;
  });
  read("rotation", [&](auto text) {
    std::array<float, 1> degrees{};
    if (!ReadNumbers(text, degrees)) return false;
    transform.SetLocalRotation(degrees[0]);
    return true;
  });
  read("scale", [&](auto text) {
    std::array<float, 3> scale{1, 1, 1};
    if (!ReadNumbers(text, scale)) return false;
    // One number scales all axes: "2" gives (2, 2, 2). Two leave z at its preset 1: "2 3" gives
    // (2, 3, 1).
    if (Words(text).size() == 1) scale.fill(scale[0]);
    transform.SetLocalScale({scale[0], scale[1], scale[2]});
    return true;
  });
}

void TemplateReader::ReadContent(const pugi::xml_node& node, Object& object, bool isUsed) {
  Inherited inherited;
  // Collected before any child is read, so components added by this element are not mistaken for
  // copied ones.
  if (isUsed)
    for (auto& component : object.GetComponents()) inherited.push_back(component.get());
  for (auto& child : node.children()) {
    std::string_view name = child.name();
    if (child.type() != pugi::node_element) continue;
    if (name == "object") {
      // Inside a used template, an <object> with the name of an existing child changes that child,
      // and so on downwards; with another name it adds a new one.
      Object* existing = isUsed ? object.FindChild(child.attribute("name").value()) : nullptr;
      if (existing) {
        ReadPlace(child, *existing);
        ReadContent(child, *existing, true);
      } else {
        ReadObject(child, object);
      }
    } else if (name == "use") {
      ReadUse(child, object);
    } else if (name == "expose") {
      ReadExpose(child);
    } else if (auto* type = ComponentType::Find(name)) {
      auto known = std::ranges::find(inherited, type, [](Component* c) { return &c->GetType(); });
      // If the copy brought two components of a class, the first element of that class changes the
      // first, the second the second, and a third adds a new one. The pointer is taken before the
      // erase, which invalidates the iterator.
      Component* component = known == inherited.end() ? &object.Add(*type) : *known;
      if (known != inherited.end()) inherited.erase(known);
      // The component exists from now on, so that references from elsewhere can find it, but its
      // fields wait for the whole tree.
      _later.push_back([this, child, &object, component] { ReadFields(child, object, *component); });
    } else {
      Complain(child, fmt::format("unknown component {}", name));
    }
  }
}

// ---- components and their fields

void TemplateReader::ReadFields(const pugi::xml_node& node, Object& object, Component& component) {
  auto& type = component.GetType();
  void* self = type.self(component);
  for (auto& attribute : node.attributes()) {
    // Belongs to the component itself and is not looked up among the fields of its class.
    if (attribute.name() == std::string_view("enabled")) {
      component.SetEnabled(attribute.as_bool());
    } else {
      SetField(node, object, type.fields, self, type.name, attribute.name(), attribute.value());
    }
  }
  for (auto& child : node.children()) {
    if (child.type() != pugi::node_element) continue;
    auto* field = type.fields ? type.fields->Find(child.name()) : nullptr;
    if (field)
      ReadValue(child, object, *field->type, field->In(self));
    else
      Complain(child, fmt::format("{} has no field \"{}\"", type.name, child.name()));
  }
}

/// An element for a field: one more entry of a list, or the members of a record as attributes and elements.
void TemplateReader::ReadValue(const pugi::xml_node& node, Object& object, const ValueType& type, void* value) {
  if (type.list) {
    // Each element appends one entry, so two elements of the same name give two. Entries that a
    // used template brought stay in front of them.
    auto count = type.list->count(value);
    type.list->resize(value, count + 1);
    return ReadValue(node, object, *type.list->element, type.list->at(value, count));
  }
  // Plain text is the value itself. pugixml drops blank-only text by default, so the indentation
  // before child elements isn't taken for one. With an attribute present, the element is read as a
  // record.
  if (std::string_view text = node.child_value(); !text.empty() && !node.first_attribute()) {
    if (!SetText(node, object, type, value, text))
      Complain(node, fmt::format("\"{}\" is no value for {}", text, node.name()));
    return;
  }
  const Fields* fields = type.fields ? &type.fields() : nullptr;
  for (auto& attribute : node.attributes())
    SetField(node, object, fields, value, node.name(), attribute.name(), attribute.value());
  for (auto& child : node.children()) {
    if (child.type() != pugi::node_element) continue;
    auto* field = fields ? fields->Find(child.name()) : nullptr;
    if (field)
      ReadValue(child, object, *field->type, field->In(value));
    else
      Complain(child, fmt::format("{} has no field \"{}\"", node.name(), child.name()));
  }
}

// Sets one field by name from text, for components, records and exposed fields alike. Without a
// field table every name is reported as unknown.
void TemplateReader::SetField(const pugi::xml_node& node, Object& object, const Fields* fields, void* record,
                              std::string_view owner, std::string_view name, std::string_view text) {
  auto* field = fields ? fields->Find(name) : nullptr;
  if (!field)
    Complain(node, fmt::format("{} has no field \"{}\"", owner, name));
  else if (!SetText(node, object, *field->type, field->In(record), text))
    Complain(node, fmt::format("\"{}\" is no value for {}.{}", text, owner, name));
}

bool TemplateReader::SetText(const pugi::xml_node& node, Object& object, const ValueType& type, void* value,
                             std::string_view text) {
  if (auto* access = dynamic_cast<const ReferenceAccess*>(type.extension))
    return SetReference(node, object, *access, value, text);
  // A list of references is written as paths in a single attribute and replaces the former
  // entries. Paths are split at blanks and commas, so none of them may contain these.
  if (type.list && dynamic_cast<const ReferenceAccess*>(type.list->element->extension)) {
    auto paths = Words(text);
    type.list->resize(value, paths.size());
    // The results can be ignored, because SetReference reports a bad path itself.
    for (std::size_t i = 0; i < paths.size(); ++i)
      SetText(node, object, *type.list->element, type.list->at(value, i), paths[i]);
    return true;
  }
  // A type that can't be read from text has no setText, and the caller reports the value as wrong.
  return type.setText && type.setText(value, text);
}

/// Complains itself, so that the message says what is missing.
bool TemplateReader::SetReference(const pugi::xml_node& node, Object& object, const ReferenceAccess& access,
                                  void* field, std::string_view path) {
  // The path starts at the object whose component holds the field, not at the root of the
  // template.
  Object* target = object.FindPath(path);
  if (!target)
    Complain(node, fmt::format("nothing is at \"{}\"", path));
  else if (!access.find(field, *target))
    Complain(node, fmt::format("\"{}\" has no component of the class that is wanted", path));
  return true;
}

// ---- what a template lets its users change

void TemplateReader::ReadExpose(const pugi::xml_node& node) {
  std::string to = node.attribute("to").value();
  // The last slash ends the path and the last dot starts the field: "arm/Sprite.color" gives
  // "arm", "Sprite" and "color". Without a slash the path is empty. A dot before the last slash
  // belongs to the path, so such a text lacks a field and is refused.
  auto slash = to.rfind('/'), dot = to.rfind('.');
  if (dot == to.npos || (slash != to.npos && dot < slash))
    return Complain(node, fmt::format("to=\"{}\" isn't \"path/Component.field\"", to));
  auto start = slash == to.npos ? 0 : slash + 1;
  _exposed.push_back({node.attribute("name").value(), slash == to.npos ? "" : to.substr(0, slash),
                      to.substr(start, dot - start), to.substr(dot + 1)});
}

void TemplateReader::SetExposed(const pugi::xml_node& node, const pugi::xml_attribute& attribute, Object& root,
                                std::span<const Exposed> exposed) {
  bool isKnown = false;
  for (auto& entry : exposed) {
    // The loop goes on after a match, so one exposed name can set several fields at once.
    if (entry.name != attribute.name()) continue;
    isKnown = true;
    Object* at = root.FindPath(entry.path);
    auto* type = ComponentType::Find(entry.component);
    auto matches = [&](auto& c) { return &c->GetType() == type; };
    // Without an object, the root's end only serves to give the variable a value; the condition
    // below tests the object first and doesn't compare it.
    auto component = at ? std::ranges::find_if(at->GetComponents(), matches) : root.GetComponents().end();
    if (!at || component == at->GetComponents().end())
      Complain(node,
               fmt::format("\"{}\" stands for {}/{}, which isn't there", entry.name, entry.path, entry.component));
    else
      SetField(node, *at, type->fields, type->self(**component), type->name, entry.field, attribute.value());
  }
  if (!isKnown)
    Complain(node,
             fmt::format("template \"{}\" exposes no \"{}\"", node.attribute("template").value(), attribute.name()));
}

void TemplateReader::Complain(std::ptrdiff_t offset, const std::string& problem) {
  auto end = _text.begin() + std::clamp<std::ptrdiff_t>(offset, 0, std::ptrdiff_t(_text.size()));
  if (!_problems.empty()) _problems += '\n';
  _problems += fmt::format("{}:{}: {}", _fileName, 1 + std::count(_text.begin(), end, '\n'), problem);
}

}  // namespace engine
