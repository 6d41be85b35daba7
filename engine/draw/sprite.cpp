#include "engine/draw/sprite.hpp"

#include <fstream>

#include "engine/log/logger.hpp"

namespace engine {
namespace {

std::map<std::string, std::weak_ptr<const Atlas>, std::less<>>& Atlases() {
  static std::map<std::string, std::weak_ptr<const Atlas>, std::less<>> atlases;
  return atlases;
}

template <size_t N>
std::array<float, N> ReadNumbers(const boost::json::value& list) {
  std::array<float, N> numbers;
  for (size_t i = 0; i < N; i++) numbers[i] = list.as_array().at(i).to_number<float>();
  return numbers;
}

}  // namespace

Sprite::Sprite(std::string name, std::shared_ptr<Texture> texture, Vec2 pivot)
    : Sprite(std::move(name), texture, {{}, {float(texture->GetWidth()), float(texture->GetHeight())}}, pivot) {}

Sprite::Sprite(std::string name, std::shared_ptr<Texture> texture, const Rect& pixels, Vec2 pivot,
               const Border& border) {
  Vec2 size = pixels.Size(), unit = size / kPixelsPerUnit;
  float width = texture->GetWidth(), height = texture->GetHeight();
  Rect texels{{pixels.min.x / width, pixels.max.y / height}, {pixels.max.x / width, pixels.min.y / height}};
  _data = std::make_shared<const Data>(std::move(name), std::move(texture), pixels, pivot, border,
                                       Rect::At(-unit * pivot, unit), texels);
}

Sprite Sprite::Missing(std::string name) {
  static std::weak_ptr<Texture> shared;
  auto texture = shared.lock();
  if (!texture) shared = texture = Texture::Make({1, 1, {255, 0, 255, 255}});
  return Sprite(std::move(name), texture);
}

bool Sprite::HasPaint(Vec2 point, float tolerance) const {
  const Rect& box = _data->pixels;
  return _data->texture->GetPaint().HasPaint({box.min.x + point.x, box.max.y - point.y}, tolerance, box);
}

Atlas::Atlas(const std::filesystem::path& file) {
  std::ifstream stream(file);
  if (!stream) throw std::runtime_error("missing");
  boost::json::value root = boost::json::parse(std::string(std::istreambuf_iterator(stream), {}));
  for (const auto& page : root.at("pages").as_array())
    _pages.push_back(Texture::Load(file.parent_path() / page.as_string().c_str()));
  for (const auto& value : root.at("sprites").as_array()) {
    const auto& entry = value.as_object();
    auto [x, y, width, height] = ReadNumbers<4>(entry.at("rect"));
    auto [pivotX, pivotY] = ReadNumbers<2>(entry.at("pivot"));
    Border border;
    if (auto* edges = entry.if_contains("border")) {
      auto [left, bottom, right, top] = ReadNumbers<4>(*edges);
      border = {left, bottom, right, top};
    }
    const auto& page = _pages.at(entry.at("page").to_number<size_t>());
    _sprites.emplace_back(std::string(entry.at("name").as_string()), page, Rect::At({x, y}, {width, height}),
                          Vec2{pivotX, pivotY}, border);
  }
  for (const Sprite& sprite : _sprites) _byName.emplace(sprite.GetName(), sprite);
}

std::shared_ptr<const Atlas> Atlas::Load(const std::string& name) {
  std::weak_ptr<const Atlas>& shared = Atlases()[name];
  if (auto atlas = shared.lock()) return atlas;
  std::shared_ptr<const Atlas> atlas;
  try {
    atlas.reset(new Atlas(GetContentFolder() / (name + ".atlas")));
  } catch (const std::exception& error) {
    Logger("Atlas").Error(fmt::format("{}: {}", name, error.what()));
    atlas.reset(new Atlas);
  }
  shared = atlas;
  return atlas;
}

bool Atlas::IsReady() const {
  return std::all_of(_pages.begin(), _pages.end(), [](const auto& page) { return page->IsReady(); });
}

void Atlas::Wait() const {
  for (const auto& page : _pages) page->Wait();
}

Sprite Atlas::Find(std::string_view name) const {
  auto found = _byName.find(name);
  return found == _byName.end() ? Sprite() : found->second;
}

Sprite FindSprite(std::string_view name) {
  if (auto slash = name.rfind('/'); slash != name.npos)
    if (Sprite sprite = Atlas::Load(std::string(name.substr(0, slash)))->Find(name.substr(slash + 1))) return sprite;
  for (const auto& [_, shared] : Atlases())
    if (auto atlas = shared.lock())
      if (Sprite sprite = atlas->Find(name)) return sprite;
  Logger("Sprite").Warning(fmt::format("no sprite \"{}\"", name));
  return Sprite::Missing(std::string(name));
}

bool Codec<Sprite>::SetText(Sprite& sprite, std::string_view text) {
  sprite = text.empty() ? Sprite() : FindSprite(text);
  return true;
}

}  // namespace engine
