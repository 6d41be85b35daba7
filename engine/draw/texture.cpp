#include "engine/draw/texture.hpp"

#include <GLES2/gl2.h>
#include <bit>
#include <condition_variable>
#include <deque>
#include <fstream>
#include <lz4.h>
#include <mutex>
#include <png.h>
#include <thread>

#include "engine/log/logger.hpp"

namespace engine {
namespace {

constexpr uint8_t kMagenta[] = {255, 0, 255, 255};

constexpr int Level(int size, int level) { return std::max(1, size >> level); }

/// How many levels a picture has until it is a single pixel.
int CountLevels(int width, int height) { return std::bit_width(unsigned(std::max(width, height))); }

struct Header {
  char mark[4];
  uint32_t width, height, levels;
};

Header ReadHeader(std::istream& file) {
  Header header{};
  file.read(reinterpret_cast<char*>(&header), sizeof header);
  if (!file || std::string_view(header.mark, 4) != "TEX1") throw std::runtime_error("not a baked picture");
  if (header.width - 1u > 16383 || header.height - 1u > 16383 ||
      (header.levels != 1 && int(header.levels) != CountLevels(header.width, header.height)))
    throw std::runtime_error("a baked picture of impossible size");
  return header;
}

unsigned MakeTexture(bool mipmaps) {
  unsigned id;
  glGenTextures(1, &id);
  glBindTexture(GL_TEXTURE_2D, id);
  glTexParameteri(GL_TEXTURE_2D, GL_TEXTURE_MIN_FILTER, mipmaps ? GL_LINEAR_MIPMAP_LINEAR : GL_LINEAR);
  glTexParameteri(GL_TEXTURE_2D, GL_TEXTURE_MAG_FILTER, GL_LINEAR);
  glTexParameteri(GL_TEXTURE_2D, GL_TEXTURE_WRAP_S, GL_CLAMP_TO_EDGE);
  glTexParameteri(GL_TEXTURE_2D, GL_TEXTURE_WRAP_T, GL_CLAMP_TO_EDGE);
  return id;
}

void UploadLevel(int level, int width, int height, const uint8_t* pixels) {
  glTexImage2D(GL_TEXTURE_2D, level, GL_RGBA, width, height, 0, GL_RGBA, GL_UNSIGNED_BYTE, pixels);
}

}  // namespace

/// Unpacks pictures on a few threads. Few unpacked ones wait at a time, so that loading a scene needs little memory.
class TextureLoader {
 public:
  static TextureLoader& Get() {
    static TextureLoader loader;
    return loader;
  }

  void Add(const std::shared_ptr<Texture>& texture, std::filesystem::path file) {
    std::lock_guard lock(_mutex);
    ++_open;
    _files.push_back({texture, std::move(file)});
    if (_workers.size() < std::clamp(std::thread::hardware_concurrency(), 1u, 4u))
      _workers.emplace_back([this](std::stop_token stop) { Work(stop); });
    _changed.notify_all();
  }

  void Upload() {
    while (auto picture = Take(false)) Upload(*picture);
  }

  void UploadNext() {
    if (!IsBusy()) throw std::logic_error("a picture that isn't on its way can't be waited for: is there a window?");
    Upload(*Take(true));
  }

  bool IsBusy() const { return _open > 0; }

 private:
  struct File {
    std::weak_ptr<Texture> texture;
    std::filesystem::path path;
  };
  struct Picture {
    std::weak_ptr<Texture> texture;
    int levels = 0;
    std::unique_ptr<uint8_t[]> pixels;
    PaintMap paint;
  };
  static constexpr size_t kMaxWaiting = 4;

  void Work(std::stop_token stop) {
    std::unique_lock lock(_mutex);
    while (_changed.wait(lock, stop, [this] { return !_files.empty() && _pictures.size() < kMaxWaiting; })) {
      File file = std::move(_files.front());
      _files.pop_front();
      lock.unlock();
      Picture picture;
      try {
        if (!file.texture.expired()) picture = Unpack(file.path);
      } catch (const std::exception& error) {
        Logger("Texture").Error(fmt::format("{}: {}", file.path.string(), error.what()));
      }
      picture.texture = std::move(file.texture);
      lock.lock();
      _pictures.push_back(std::move(picture));
      _changed.notify_all();
    }
  }

  std::optional<Picture> Take(bool wait) {
    std::unique_lock lock(_mutex);
    if (wait) _changed.wait(lock, [this] { return !_pictures.empty(); });
    if (_pictures.empty()) return std::nullopt;
    Picture picture = std::move(_pictures.front());
    _pictures.pop_front();
    --_open;
    _changed.notify_all();
    return picture;
  }

  static Picture Unpack(const std::filesystem::path& path) {
    std::ifstream file(path, std::ios::binary);
    Header header = ReadHeader(file);
    size_t total = 0;
    for (uint32_t i = 0; i < header.levels; i++) total += size_t(Level(header.width, i)) * Level(header.height, i) * 4;
    Picture picture{{}, int(header.levels), std::make_unique_for_overwrite<uint8_t[]>(total), {}};

    std::unique_ptr<char[]> packed;
    uint32_t room = 0;
    uint8_t* to = picture.pixels.get();
    for (uint32_t i = 0; i < header.levels; i++) {
      int width = Level(header.width, i), height = Level(header.height, i), size = width * height * 4;
      uint32_t packedSize = 0;
      file.read(reinterpret_cast<char*>(&packedSize), sizeof packedSize);
      if (!file || packedSize > uint32_t(LZ4_compressBound(size))) throw std::runtime_error("damaged picture");
      if (packedSize > room) packed = std::make_unique_for_overwrite<char[]>(room = packedSize);
      file.read(packed.get(), packedSize);
      if (!file || LZ4_decompress_safe(packed.get(), reinterpret_cast<char*>(to), int(packedSize), size) != size)
        throw std::runtime_error("damaged picture");
      if (i == 2) picture.paint = PaintMap(width, height, to);
      to += size;
    }
    return picture;
  }

  static void Upload(const Picture& picture) {
    auto texture = picture.texture.lock();
    if (!texture) return;
    texture->_id = MakeTexture(picture.levels > 1);
    if (!picture.pixels) return UploadLevel(0, 1, 1, kMagenta);
    const uint8_t* from = picture.pixels.get();
    for (int i = 0; i < picture.levels; i++) {
      int width = Level(texture->_width, i), height = Level(texture->_height, i);
      UploadLevel(i, width, height, from);
      from += size_t(width) * height * 4;
    }
    texture->_paint = picture.paint;
  }

  std::mutex _mutex;
  std::condition_variable_any _changed;
  std::deque<File> _files;
  std::deque<Picture> _pictures;
  size_t _open = 0;  // how many were added and not yet taken; only the main loop does either
  std::vector<std::jthread> _workers;
};

void Bitmap::Save(const std::filesystem::path& file) const {
  std::vector<uint8_t> straight = pixels;
  for (size_t i = 0; i < straight.size(); i += 4)
    if (int alpha = straight[i + 3]; alpha > 0 && alpha < 255)
      for (size_t c = i; c < i + 3; c++) straight[c] = uint8_t(std::min(255, (straight[c] * 255 + alpha / 2) / alpha));
  png_image png{};
  png.version = PNG_IMAGE_VERSION;
  png.width = width;
  png.height = height;
  png.format = PNG_FORMAT_RGBA;
  png.flags = PNG_IMAGE_FLAG_FAST;
  if (!png_image_write_to_file(&png, file.c_str(), 0, straight.data(), 0, nullptr))
    throw std::runtime_error(fmt::format("{}: {}", file.string(), png.message));
}

PaintMap::PaintMap(int width, int height, const uint8_t* pixels)
    : _width(width), _height(height), _bits(size_t(width) * height) {
  constexpr uint8_t kPaint = 32;
  for (size_t i = 0; i < _bits.size(); i++) _bits[i] = pixels[i * 4 + 3] >= kPaint;
}

bool PaintMap::HasPaint(Vec2 point, float radius, const Rect& box) const {
  Rect area{{std::max(box.min.x, point.x - radius), std::max(box.min.y, point.y - radius)},
            {std::min(box.max.x, point.x + radius), std::min(box.max.y, point.y + radius)}};
  if (area.min.x > area.max.x || area.min.y > area.max.y) return false;
  if (_bits.empty()) return true;

  auto cell = [](float pixel, int count) { return std::clamp(int(pixel / 4), 0, count - 1); };
  auto distance = [](int cell, float to) { return std::max({0.0f, cell * 4 - to, to - (cell * 4 + 4)}); };
  int right = cell(area.max.x, _width), bottom = cell(area.max.y, _height);
  for (int y = cell(area.min.y, _height); y <= bottom; y++)
    for (int x = cell(area.min.x, _width); x <= right; x++)
      if (_bits[size_t(y) * _width + x] &&
          Vec2{distance(x, point.x), distance(y, point.y)}.SquaredLength() <= radius * radius)
        return true;
  return false;
}

std::shared_ptr<Texture> Texture::Load(const std::filesystem::path& path) {
  Header header{.width = 1, .height = 1};
  try {
    std::ifstream file(path, std::ios::binary);
    header = ReadHeader(file);
  } catch (const std::exception&) {  // the worker finds the same, and says so
  }
  std::shared_ptr<Texture> texture(new Texture(int(header.width), int(header.height)));
  TextureLoader::Get().Add(texture, path);
  return texture;
}

std::shared_ptr<Texture> Texture::Make(const Bitmap& image) {
  std::shared_ptr<Texture> texture(new Texture(image.width, image.height));
  texture->_id = MakeTexture(false);
  UploadLevel(0, image.width, image.height, image.pixels.data());
  return texture;
}

void Texture::FinishLoading() { TextureLoader::Get().Upload(); }
bool Texture::IsLoading() { return TextureLoader::Get().IsBusy(); }
void Texture::WaitForAll() {
  while (IsLoading()) TextureLoader::Get().UploadNext();
}

void Texture::NoteChange() {
  static unsigned last = 0;
  _version = ++last;
}

Texture::~Texture() {
  if (_id) glDeleteTextures(1, &_id);
}

void Texture::Wait() const {
  while (!IsReady()) TextureLoader::Get().UploadNext();
}

RenderTarget::RenderTarget(int width, int height) : _texture(new Texture(width, height)) {
  _texture->_id = MakeTexture(false);
  UploadLevel(0, width, height, nullptr);
  glGenFramebuffers(1, &_id);
  glBindFramebuffer(GL_FRAMEBUFFER, _id);
  glFramebufferTexture2D(GL_FRAMEBUFFER, GL_COLOR_ATTACHMENT0, GL_TEXTURE_2D, _texture->_id, 0);
  glDisable(GL_SCISSOR_TEST);
  glClearColor(0, 0, 0, 0);
  glClear(GL_COLOR_BUFFER_BIT);
}

RenderTarget::~RenderTarget() { glDeleteFramebuffers(1, &_id); }

Bitmap RenderTarget::Capture() const {
  Bitmap image{_texture->GetWidth(), _texture->GetHeight(), {}};
  image.pixels.resize(size_t(image.width) * image.height * 4);
  glBindFramebuffer(GL_FRAMEBUFFER, _id);
  glReadPixels(0, 0, image.width, image.height, GL_RGBA, GL_UNSIGNED_BYTE, image.pixels.data());
  return image;
}

}  // namespace engine
