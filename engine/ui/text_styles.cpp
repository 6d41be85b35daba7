#include "engine/ui/text_styles.hpp"

#include <fstream>

#include "engine/log/logger.hpp"
#include "engine/records/json.hpp"

namespace engine {

BOOST_DESCRIBE_STRUCT(TextStyle, (),
                      (font, size, minSize, align, place, margin, wrap, lineSpacing, color, outline, outlineColor,
                       shadowOffset, shadowSoftness, shadowColor))

/// A font by its file's name.
template <>
struct Codec<std::shared_ptr<Font>> {
  static void Read(std::shared_ptr<Font>& font, const Json& json) { font = Font::Load(std::string(json.as_string())); }
};

namespace {

constexpr auto kFile = "content/styles.json";

std::map<std::string, TextStyle> ReadStyles() {
  std::map<std::string, TextStyle> styles{{"body", {}}};
  try {
    std::ifstream file(kFile);
    Json all = FromJson<Json>(std::string{std::istreambuf_iterator<char>(file), {}});
    for (auto& [name, style] : all.as_object()) {
      auto* like = style.as_object().if_contains("like");
      TextStyle read = styles.at(like ? std::string(like->as_string()) : "body");
      ReadJson(read, style);
      styles.insert_or_assign(std::string(name), read);
    }
  } catch (const std::exception& error) {
    Logger("TextStyles").Error(fmt::format("{}: {}", kFile, error.what()));
  }
  return styles;
}

}  // namespace

const TextStyle& FindTextStyle(const std::string& name) {
  static auto styles = ReadStyles();
  auto found = styles.find(name);
  if (found != styles.end()) return found->second;
  Logger("TextStyles").Error(fmt::format("There is no text style \"{}\"", name));
  return styles.emplace(name, styles.at("body")).first->second;
}

}  // namespace engine
