#include "engine/motion/clip.hpp"

#include <pugixml.hpp>

#include "engine/files/content.hpp"
#include "engine/log/logger.hpp"

namespace engine {

namespace {

struct ClipError : std::runtime_error {
  using runtime_error::runtime_error;
};

/// A number, "true" or "false", or a colour as four of them.
std::size_t ReadValue(std::string_view text, std::span<float> values) {
  if (auto color = Color::Parse(text); color && text.starts_with('#') && values.size() >= 4) {
    std::ranges::copy(std::array{color->r, color->g, color->b, color->a}, values.begin());
    return 4;
  }
  bool flag = false;
  if (values.empty()) return 0;
  if (Codec<float>::SetText(values[0], text)) return 1;
  if (!Codec<bool>::SetText(flag, text)) return 0;
  values[0] = flag;
  return 1;
}

/// "0 1, 0.5 1.2": a time and its values each.
std::vector<Clip::Key> ReadKeys(std::string_view text) {
  std::vector<Clip::Key> keys;
  for (auto part : detail::Split(text, ',')) {
    auto words = detail::Split(part, ' ');
    Clip::Key key;
    bool isRead = words.size() > 1 && Codec<float>::SetText(key.time, words[0]);
    std::size_t count = 0;
    for (std::size_t i = 1; i < words.size() && isRead; ++i) {
      std::size_t read = ReadValue(words[i], std::span(key.values).subspan(count));
      isRead = read > 0;
      count += read;
    }
    if (!isRead) throw ClipError(fmt::format("\"{}\" is no time with values", part));
    if (count == 1) key.values.fill(key.values[0]);
    keys.push_back(key);
  }
  if (keys.empty()) throw ClipError("a track needs keys");
  return keys;
}

Clip::Track ReadTrack(const pugi::xml_node& node) {
  Clip::Track track{node.attribute("object").value(), node.attribute("what").value()};
  track.keys = ReadKeys(node.attribute("keys").value());
  std::string_view ease = node.attribute("ease").value();
  if (!ease.empty() && !Codec<Ease>::SetText(track.ease, ease)) throw ClipError(fmt::format("no ease \"{}\"", ease));
  return track;
}

Clip ReadClip(const std::filesystem::path& file) {
  pugi::xml_document document;
  if (auto result = document.load_file(file.c_str()); !result) throw ClipError(result.description());
  Clip clip;
  auto root = document.document_element();
  clip.loop = root.attribute("loop").as_bool();
  for (auto& node : root.children()) {
    std::string_view name = node.name();
    if (name == "track") {
      clip.tracks.push_back(ReadTrack(node));
      clip.length = std::max(clip.length, clip.tracks.back().keys.back().time);
    } else if (name == "event") {
      clip.events.push_back(
          {node.attribute("at").as_float(), node.attribute("call").value(), node.attribute("value").value()});
      clip.length = std::max(clip.length, clip.events.back().time);
    } else if (node.type() == pugi::node_element) {
      throw ClipError(fmt::format("a clip has no <{}>", name));
    }
  }
  clip.length = root.attribute("length").as_float(clip.length);
  return clip;
}

}  // namespace

std::shared_ptr<const Clip> Clip::Load(const std::string& name) {
  static std::unordered_map<std::string, std::weak_ptr<const Clip>> loaded;
  auto& entry = loaded[name];
  if (auto clip = entry.lock()) return clip;
  try {
    auto clip = std::make_shared<Clip>(ReadClip(GetContentFolder() / "clips" / (name + ".xml")));
    clip->name = name;
    entry = clip;
    return clip;
  } catch (const ClipError& error) {
    Logger("Clip").Error("{0}.xml: {1}", name, error.what());
    return nullptr;
  }
}

Clip::Values Clip::Track::GetValues(float time) const {
  auto after = std::ranges::upper_bound(keys, time, {}, &Key::time);
  if (after == keys.begin()) return keys.front().values;
  auto before = after - 1;
  if (after == keys.end()) return before->values;
  float share = ApplyEase(ease, (time - before->time) / (after->time - before->time));
  Values values;
  for (std::size_t i = 0; i < values.size(); ++i) values[i] = Lerp(before->values[i], after->values[i], share);
  return values;
}

bool Codec<std::shared_ptr<const Clip>>::SetText(std::shared_ptr<const Clip>& clip, std::string_view name) {
  clip = name.empty() ? nullptr : Clip::Load(std::string(name));
  return clip || name.empty();
}

}  // namespace engine
