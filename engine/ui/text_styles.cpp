#include "engine/ui/text_styles.hpp"

#include <fstream>

#include "engine/files/content.hpp"
#include "engine/log/logger.hpp"
#include "engine/records/json.hpp"

namespace engine {

BOOST_DESCRIBE_STRUCT(TextStyle, (),
                      (size, minSize, align, place, margin, wrap, lineSpacing, color, outline, outlineColor,
                       shadowOffset, shadowSoftness, shadowColor))

namespace {

/// Its font is named only: fonts end with the window.
struct NamedStyle {
  std::string font;
  TextStyle style;
};

using NamedStyles = std::map<std::string, NamedStyle>;

NamedStyles ReadStyles() {
  NamedStyles styles{{"body", {}}};
  auto path = GetContentFolder() / "styles.json";
  try {
    std::ifstream file(path);
    Json all = FromJson<Json>(std::string{std::istreambuf_iterator<char>(file), {}});
    for (auto& [name, json] : all.as_object()) {
      auto& fields = json.as_object();
      auto* like = fields.if_contains("like");
      NamedStyle read = styles.at(like ? std::string(like->as_string()) : "body");
      if (auto* font = fields.if_contains("font")) read.font = std::string(font->as_string());
      ReadJson(read.style, json);
      styles.insert_or_assign(std::string(name), read);
    }
  } catch (const std::exception& error) {
    Logger("TextStyles").Error(fmt::format("{}: {}", path.string(), error.what()));
  }
  return styles;
}

}  // namespace

TextStyle FindTextStyle(const std::string& name) {
  static NamedStyles styles = ReadStyles();
  auto found = styles.find(name);
  if (found == styles.end()) {
    Logger("TextStyles").Error(fmt::format("There is no text style \"{}\"", name));
    found = styles.emplace(name, styles.at("body")).first;
  }
  TextStyle style = found->second.style;
  if (!found->second.font.empty()) style.font = Font::Load(found->second.font);
  return style;
}

}  // namespace engine
