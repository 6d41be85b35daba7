#include "engine/draw/baked_picture.hpp"

#include <bit>
#include <fstream>
#include <webp/decode.h>

namespace engine {
namespace {

constexpr uint32_t kMaxSide = 16383;
constexpr int kStrip = 256;  // rows that are packed together

struct Header {
  char mark[4];
  uint32_t width, height;
  uint32_t screenHeight;  // from which on a screen can show all pixels
};

Header ReadHeader(std::istream& file) {
  Header header{};
  file.read(reinterpret_cast<char*>(&header), sizeof header);
  if (!file || std::string_view(header.mark, 4) != "TEX3") throw std::runtime_error("not a baked picture");
  if (header.width - 1u >= kMaxSide || header.height - 1u >= kMaxSide || header.screenHeight == 0)
    throw std::runtime_error("a baked picture of impossible size");
  return header;
}

/// The mean of four pixels, two colours at a time.
uint32_t Mix(uint32_t a, uint32_t b, uint32_t c, uint32_t d) {
  constexpr uint32_t kTwo = 0x00ff00ff, kHalf = 0x00020002;
  uint32_t even = (a & kTwo) + (b & kTwo) + (c & kTwo) + (d & kTwo) + kHalf;
  uint32_t odd = (a >> 8 & kTwo) + (b >> 8 & kTwo) + (c >> 8 & kTwo) + (d >> 8 & kTwo) + kHalf;
  return (even >> 2 & kTwo) | (odd >> 2 & kTwo) << 8;
}

}  // namespace

BakedPicture::Size BakedPicture::ReadSize(const std::filesystem::path& path) {
  std::ifstream file(path, std::ios::binary);
  const Header header = ReadHeader(file);
  return {int(header.width), int(header.height)};
}

BakedPicture::BakedPicture(const std::filesystem::path& path, int screenHeight) {
  std::ifstream file(path, std::ios::binary);
  const Header header = ReadHeader(file);
  _packedSize = {int(header.width), int(header.height)};
  // In eighths, so that strips keep whole rows on the first levels.
  const int eighths = std::clamp((screenHeight * 8 - 1) / int(header.screenHeight) + 1, 1, 8);
  auto scale = [=](int side) { return (side * eighths + 7) / 8; };
  _stripRows = scale(kStrip);
  _size = {scale(_packedSize.width), _packedSize.height / kStrip * _stripRows + scale(_packedSize.height % kStrip)};
  const auto fileSize = std::filesystem::file_size(path);
  for (int top = 0; top < _packedSize.height; top += kStrip) {
    uint32_t size = 0;
    file.read(reinterpret_cast<char*>(&size), sizeof size);
    if (!file || size > fileSize) throw std::runtime_error("damaged picture");
    file.read(_strips.emplace_back(size, '\0').data(), size);
  }
  _stripsLeft = CountStrips();
  _pixels = std::make_unique_for_overwrite<uint32_t[]>(GetStart(CountLevels()));
}

int BakedPicture::CountLevels() const { return std::bit_width(unsigned(std::max(_size.width, _size.height))); }

BakedPicture::Size BakedPicture::GetSize(int level) const {
  return {std::max(1, _size.width >> level), std::max(1, _size.height >> level)};
}

size_t BakedPicture::GetStart(int level) const {
  size_t start = 0;
  for (int i = 0; i < level; i++) start += size_t(GetSize(i).width) * GetSize(i).height;
  return start;
}

uint32_t* BakedPicture::GetRow(int level, int y) const {
  return _pixels.get() + GetStart(level) + size_t(GetSize(level).width) * y;
}

PaintMap BakedPicture::GetPaint() const {
  if (CountLevels() <= 2) return {};
  return PaintMap(GetSize(2).width, GetSize(2).height, GetPixels(2), 4.0f * kStrip / _stripRows);
}

bool BakedPicture::UnpackStrip(int index) {
  const int stripLevels = std::countr_zero(unsigned(_stripRows)) + 1;
  if (Decode(index))
    for (int level = 1; level < std::min(stripLevels, CountLevels()); level++)
      MakeRows(level, index * _stripRows >> level, (index + 1) * _stripRows >> level);
  else
    _isDamaged = true;
  if (--_stripsLeft > 0) return false;
  if (_isDamaged) throw std::runtime_error("damaged picture");
  for (int level = stripLevels; level < CountLevels(); level++) MakeRows(level, 0, GetSize(level).height);
  return true;
}

bool BakedPicture::Decode(int index) {
  const std::string packed = std::move(_strips[index]);
  const auto* data = reinterpret_cast<const uint8_t*>(packed.data());
  const int top = index * _stripRows, rows = std::min(_stripRows, _size.height - top);
  WebPDecoderConfig config;
  if (!WebPInitDecoderConfig(&config) || WebPGetFeatures(data, packed.size(), &config.input) != VP8_STATUS_OK ||
      config.input.width != _packedSize.width ||
      config.input.height != std::min(kStrip, _packedSize.height - index * kStrip))
    return false;
  config.options.use_scaling = _stripRows < kStrip;
  config.options.scaled_width = _size.width;
  config.options.scaled_height = rows;
  config.output.colorspace = MODE_rgbA;  // premultiplied
  config.output.is_external_memory = 1;
  config.output.u.RGBA = {reinterpret_cast<uint8_t*>(GetRow(0, top)), _size.width * 4, size_t(_size.width) * rows * 4};
  return WebPDecode(data, packed.size(), &config) == VP8_STATUS_OK;
}

void BakedPicture::MakeRows(int level, int first, int last) {
  const auto [fromWidth, fromHeight] = GetSize(level - 1);
  const auto [width, height] = GetSize(level);
  const int right = fromWidth > 1, below = fromHeight > 1 ? fromWidth : 0;
  for (int y = first; y < std::min(last, height); y++) {
    const uint32_t* from = GetRow(level - 1, 2 * y);
    uint32_t* to = GetRow(level, y);
    for (int x = 0; x < width; x++, from += 2) to[x] = Mix(from[0], from[right], from[below], from[below + right]);
  }
}

}  // namespace engine
