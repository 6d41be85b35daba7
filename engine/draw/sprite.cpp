#include "engine/draw/sprite.hpp"

#include <fstream>

#include "engine/files/content.hpp"
#include "engine/log/logger.hpp"
#include "engine/records/json.hpp"

namespace engine {
namespace {

std::map<std::string, std::weak_ptr<const Atlas>, std::less<>>& Atlases() {
  static std::map<std::string, std::weak_ptr<const Atlas>, std::less<>> atlases;
  return atlases;
}

// What the file of a sheet says. Rectangles are x, y, width and height; borders left, bottom, right and top.
struct SheetSprite {
  std::string name;
  int page = 0;
  std::vector<float> rect, pivot{0.5f, 0.5f}, border{0, 0, 0, 0};
};
BOOST_DESCRIBE_STRUCT(SheetSprite, (), (name, page, rect, pivot, border))
struct Sheet {
  std::vector<std::string> pages;
  std::vector<SheetSprite> sprites;
};
BOOST_DESCRIBE_STRUCT(Sheet, (), (pages, sprites))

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

Atlas::Atlas(const std::string& name) {
  if (auto picture = FindContent(name + ".tex"); std::filesystem::exists(picture)) {
    _pages.push_back(Texture::Load(picture));
    _sprites.emplace_back(picture.stem(), _pages.front());
    _byName.emplace(_sprites.front().GetName(), _sprites.front());
    return;
  }
  auto file = FindContent(name + ".atlas");
  std::ifstream stream(file);
  if (!stream) throw std::runtime_error("missing");
  auto sheet = FromJson<Sheet>(std::string(std::istreambuf_iterator(stream), {}));
  for (const std::string& page : sheet.pages) _pages.push_back(Texture::Load(file.parent_path() / page));
  for (const auto& [name, page, rect, pivot, border] : sheet.sprites)
    _sprites.emplace_back(name, _pages.at(page), Rect::At({rect.at(0), rect.at(1)}, {rect.at(2), rect.at(3)}),
                          Vec2{pivot.at(0), pivot.at(1)},
                          Border{border.at(0), border.at(1), border.at(2), border.at(3)});
  for (const Sprite& sprite : _sprites) _byName.emplace(sprite.GetName(), sprite);
}

std::shared_ptr<const Atlas> Atlas::Load(const std::string& name) {
  std::weak_ptr<const Atlas>& shared = Atlases()[name];
  if (auto atlas = shared.lock()) return atlas;
  std::shared_ptr<const Atlas> atlas;
  try {
    atlas.reset(new Atlas(name));
  } catch (const std::exception& error) {
    Logger("Atlas").Error(fmt::format("{}: {}", name, error.what()));
    atlas.reset(new Atlas);
  }
  shared = atlas;
  return atlas;
}

std::shared_ptr<const Atlas> Atlas::LoadWith(std::string_view sprite) {
  bool isAlone = std::filesystem::exists(FindContent(std::string(sprite) + ".tex"));
  return Load(std::string(isAlone ? sprite : sprite.substr(0, sprite.rfind('/'))));
}

bool Atlas::IsReady() const {
  return std::all_of(_pages.begin(), _pages.end(), [](const auto& page) { return page->IsReady(); });
}

void Atlas::Wait() const {
  for (const auto& page : _pages) page->Wait();
}

Sprite Atlas::Find(std::string_view name) const {
  auto found = _byName.find(name);
  if (found == _byName.end()) return {};
  Sprite sprite;
  sprite._data = {shared_from_this(), found->second._data.get()};
  return sprite;
}

Sprite FindSprite(std::string_view name) {
  const Sprite sprite = TryFindSprite(name);
  return sprite ? sprite : Sprite::Missing(std::string(name));
}

Sprite TryFindSprite(std::string_view name) {
  if (auto slash = name.rfind('/'); slash != name.npos)
    if (Sprite sprite = Atlas::LoadWith(name)->Find(name.substr(slash + 1))) return sprite;
  for (const auto& [_, shared] : Atlases())
    if (auto atlas = shared.lock())
      if (Sprite sprite = atlas->Find(name)) return sprite;
  Logger("Sprite").Warning(fmt::format("no sprite \"{}\"", name));
  return {};
}

bool Codec<Sprite>::SetText(Sprite& sprite, std::string_view text) {
  sprite = text.empty() ? Sprite() : FindSprite(text);
  return true;
}

}  // namespace engine
