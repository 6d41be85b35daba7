#include "engine/draw/texture.hpp"

#include <GLES2/gl2.h>
#include <condition_variable>
#include <deque>
#include <map>
#include <mutex>
#include <png.h>
#include <thread>

#include "engine/draw/baked_picture.hpp"
#include "engine/log/logger.hpp"

namespace engine {
namespace {

constexpr uint8_t kMagenta[] = {255, 0, 255, 255};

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

/// Unpacks pictures on all cores, in the order in which they were asked for.
class TextureLoader {
 public:
  static TextureLoader& Get() {
    static TextureLoader loader;
    return loader;
  }

  void Add(const std::shared_ptr<Texture>& texture, std::filesystem::path file) {
    std::lock_guard lock(_mutex);
    _open.emplace(_added, texture);
    const auto size = size_t(texture->GetWidth()) * texture->GetHeight();
    _files.push_back(std::make_shared<Picture>(_added++, size, false, texture, std::move(file)));
    if (_workers.size() < std::max(std::thread::hardware_concurrency(), 1u))
      _workers.emplace_back([this](std::stop_token stop) { Work(stop); });
    _changed.notify_all();
  }

  void SetScreenHeight(int height) {
    std::lock_guard lock(_mutex);
    _screenHeight = height;
    _changed.notify_all();
  }

  void Hurry(const Texture& texture) {
    std::lock_guard lock(_mutex);
    auto found = std::ranges::find_if(_files, IsOf(texture));
    if (found == _files.end()) return;
    (*found)->isUrgent = true;
    std::rotate(_files.begin(), found, found + 1);
    _changed.notify_all();
  }

  void Upload() {
    const auto begin = std::chrono::steady_clock::now();
    while (auto picture = Take(false)) {
      Fill(*picture);
      if (std::chrono::steady_clock::now() - begin > kLongestUpload) break;
    }
  }
  void UploadNext() { Fill(*Take(true)); }
  /// The others have to wait.
  void Upload(const Texture& texture) {
    if (std::ranges::none_of(_open, [&](auto& open) { return open.second.lock().get() == &texture; }))
      throw std::logic_error("a picture that isn't on its way can't be waited for: is there a window?");
    Hurry(texture);
    Fill(*Take(true, IsOf(texture)));
  }

  unsigned CountLoads() const { return _added; }
  bool HaveArrived(unsigned from, unsigned to) const { return _open.lower_bound(from) == _open.lower_bound(to); }

 private:
  struct Picture {
    unsigned number;
    size_t size;  // in pixels
    bool isUrgent = false;
    std::weak_ptr<Texture> texture;
    std::filesystem::path path;
    std::unique_ptr<BakedPicture> baked = {};  // null when it can't be read
    PaintMap paint = {};
  };
  using PicturePtr = std::shared_ptr<Picture>;
  using Lock = std::unique_lock<std::mutex>;
  using Matches = std::function<bool(const PicturePtr&)>;
  /// So many pixels are in memory at a time, unless one picture is larger or urgent.
  static constexpr size_t kMostPixels = 16'000'000;
  /// The frame goes on then, and the rest comes with the next one.
  static constexpr std::chrono::milliseconds kLongestUpload{6};

  void Work(std::stop_token stop) {
    Lock lock(_mutex);
    auto hasRoom = [this] {
      return _begun == 0 || _files.front()->isUrgent || _begun + _files.front()->size <= kMostPixels;
    };
    auto hasWork = [&] { return !_strips.empty() || (_screenHeight > 0 && !_files.empty() && hasRoom()); };
    while (_changed.wait(lock, stop, hasWork)) _strips.empty() ? Open(lock) : Unpack(lock);
  }

  void Open(Lock& lock) {
    PicturePtr picture = Pop(_files);
    _begun += picture->size;
    lock.unlock();
    Try(*picture, [&] {
      if (!picture->texture.expired()) picture->baked = std::make_unique<BakedPicture>(picture->path, _screenHeight);
    });
    lock.lock();
    if (!picture->baked) _pictures.push_back(picture);
    for (int i = 0; picture->baked && i < picture->baked->CountStrips(); i++)
      _strips.emplace(picture->isUrgent ? _strips.begin() : _strips.end(), picture, i);
    _changed.notify_all();
  }

  void Unpack(Lock& lock) {
    auto [picture, strip] = Pop(_strips);
    lock.unlock();
    bool isLast = true;
    Try(*picture, [&] {
      isLast = picture->baked->UnpackStrip(strip);
      if (isLast) picture->paint = picture->baked->GetPaint();
    });
    lock.lock();
    if (isLast) _pictures.push_back(picture);
    _changed.notify_all();
  }

  static Matches IsOf(const Texture& texture) {
    return [&texture](const PicturePtr& picture) { return picture->texture.lock().get() == &texture; };
  }

  static void Try(Picture& picture, const std::function<void()>& work) {
    try {
      work();
    } catch (const std::exception& error) {
      Logger("Texture").Error(fmt::format("{}: {}", picture.path.string(), error.what()));
      picture.baked.reset();
    }
  }

  template <class T>
  static T Pop(std::deque<T>& queue) {
    T first = std::move(queue.front());
    queue.pop_front();
    return first;
  }

  /// The first that is unpacked, and matches; null when there is none and nobody waits for it.
  PicturePtr Take(bool wait, const Matches& matches = [](auto&) { return true; }) {
    Lock lock(_mutex);
    auto found = _pictures.end();
    auto isThere = [&] { return (found = std::ranges::find_if(_pictures, matches)) != _pictures.end(); };
    if (wait) _changed.wait(lock, isThere);
    if (!isThere()) return nullptr;
    PicturePtr picture = std::move(*found);
    _pictures.erase(found);
    _open.erase(picture->number);
    _begun -= picture->size;
    _changed.notify_all();
    return picture;
  }

  static void Fill(const Picture& picture) {
    auto texture = picture.texture.lock();
    if (!texture) return;
    texture->_id = MakeTexture(picture.baked != nullptr);
    texture->_isDamaged = !picture.baked;
    if (!picture.baked) return UploadLevel(0, 1, 1, kMagenta);
    for (int i = 0; i < picture.baked->CountLevels(); i++) {
      auto [width, height] = picture.baked->GetSize(i);
      UploadLevel(i, width, height, picture.baked->GetPixels(i));
    }
    texture->_paint = picture.paint;
  }

  std::mutex _mutex;
  std::condition_variable_any _changed;
  std::atomic<int> _screenHeight = 0;
  std::deque<PicturePtr> _files;                   // not begun
  std::deque<std::pair<PicturePtr, int>> _strips;  // to be unpacked
  std::deque<PicturePtr> _pictures;                // to be uploaded
  // How many were added, and which of them are not yet taken: only the main loop does either.
  unsigned _added = 0;
  std::map<unsigned, std::weak_ptr<Texture>> _open;
  size_t _begun = 0;  // how many pixels of them are in memory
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

PaintMap::PaintMap(int width, int height, const uint8_t* pixels, float cell)
    : _width(width), _height(height), _cell(cell), _bits(size_t(width) * height) {
  constexpr uint8_t kPaint = 32;
  for (size_t i = 0; i < _bits.size(); i++) _bits[i] = pixels[i * 4 + 3] >= kPaint;
}

bool PaintMap::HasPaint(Vec2 point, float radius, const Rect& box) const {
  Rect area{{std::max(box.min.x, point.x - radius), std::max(box.min.y, point.y - radius)},
            {std::min(box.max.x, point.x + radius), std::min(box.max.y, point.y + radius)}};
  if (area.min.x > area.max.x || area.min.y > area.max.y) return false;
  if (_bits.empty()) return true;

  auto cell = [this](float pixel, int count) { return std::clamp(int(pixel / _cell), 0, count - 1); };
  auto distance = [this](int cell, float to) {
    return std::max({0.0f, float(cell) * _cell - to, to - float(cell + 1) * _cell});
  };
  int right = cell(area.max.x, _width), bottom = cell(area.max.y, _height);
  for (int y = cell(area.min.y, _height); y <= bottom; y++)
    for (int x = cell(area.min.x, _width); x <= right; x++)
      if (_bits[size_t(y) * _width + x] &&
          Vec2{distance(x, point.x), distance(y, point.y)}.SquaredLength() <= radius * radius)
        return true;
  return false;
}

std::shared_ptr<Texture> Texture::Load(const std::filesystem::path& path) {
  BakedPicture::Size size;
  try {
    size = BakedPicture::ReadSize(path);
  } catch (const std::exception&) {  // the worker finds the same, and says so
  }
  std::shared_ptr<Texture> texture(new Texture(size.width, size.height));
  TextureLoader::Get().Add(texture, path);
  return texture;
}

std::shared_ptr<Texture> Texture::Make(const Bitmap& image) {
  std::shared_ptr<Texture> texture(new Texture(image.width, image.height));
  texture->_id = MakeTexture(false);
  UploadLevel(0, image.width, image.height, image.pixels.data());
  return texture;
}

std::shared_ptr<Texture> Texture::CopyWindow(const Rect& box) {
  std::shared_ptr<Texture> texture(new Texture(int(box.Width()), int(box.Height())));
  texture->_id = MakeTexture(false);
  glBindFramebuffer(GL_FRAMEBUFFER, 0);
  glCopyTexImage2D(GL_TEXTURE_2D, 0, GL_RGB, int(box.min.x), int(box.min.y), texture->_width, texture->_height, 0);
  return texture;
}

void Texture::SetScreenHeight(int height) { TextureLoader::Get().SetScreenHeight(height); }
void Texture::FinishLoading() { TextureLoader::Get().Upload(); }
unsigned Texture::CountLoads() { return TextureLoader::Get().CountLoads(); }
bool Texture::HaveArrived(unsigned from, unsigned to) { return TextureLoader::Get().HaveArrived(from, to); }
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

void Texture::Hurry() const {
  if (!IsReady()) TextureLoader::Get().Hurry(*this);
}

void Texture::Wait() const {
  if (!IsReady()) TextureLoader::Get().Upload(*this);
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
