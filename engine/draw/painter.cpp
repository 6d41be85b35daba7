#include "engine/draw/painter.hpp"

#include <GLES2/gl2.h>
#include <boost/container_hash/hash.hpp>

#include "engine/draw/changes.hpp"
#include "engine/draw/font.hpp"

namespace engine {
namespace {

struct Vertex {
  Vec2 place;  // from -1 to 1 across the picture
  Vec2 texel;
  std::array<uint8_t, 4> color;  // premultiplied
  // Only for letters, in halves: the ink rises between the first two, and falls between the others.
  std::array<uint16_t, 4> ink;
};

// How what is drawn meets what is there.
enum class Combine { Over, CutOut, Keep };

constexpr size_t kMaxVertices = 65536, kMaxIndices = kMaxVertices * 3;
constexpr Rect kNothing{{1, 1}, {-1, -1}}, kEverywhere[]{{{0, 0}, {1e6f, 1e6f}}}, kNoPixels{{1e6f, 1e6f}, {0, 0}};
constexpr int kMaxIdleFrames = 10;  // while somebody pulls at the window, each frame wants pictures of another size

constexpr const char* kVertexShader = R"(
attribute vec2 place, texel;
attribute vec4 color, ink;
uniform float up;
varying vec2 vTexel;
varying vec4 vColor, vInk;
void main() {
  vTexel = texel;
  vColor = color;
  vInk = ink * 2.0;
  gl_Position = vec4(place.x, place.y * up, 0, 1);
})";

constexpr const char* kPrecision = R"(
#ifdef GL_FRAGMENT_PRECISION_HIGH
precision highp float;
#else
precision mediump float;
#endif
varying vec2 vTexel;
varying vec4 vColor, vInk;
uniform sampler2D picture;
)";

// The bias keeps scaled down pictures crisp.
constexpr const char* kPictureShader = R"(
void main() { gl_FragColor = texture2D(picture, vTexel, -0.7) * vColor; })";

constexpr const char* kLetterShader = R"(
void main() {
  float depth = texture2D(picture, vTexel).a;
  float ink = clamp((depth - vInk.x) / (vInk.y - vInk.x), 0.0, 1.0);
  float hole = clamp((depth - vInk.z) / (vInk.w - vInk.z), 0.0, 1.0);
  gl_FragColor = vColor * ink * (1.0 - hole);
})";

struct Program {
  unsigned id = 0;
  int up = 0;
};

unsigned Compile(unsigned kind, std::initializer_list<const char*> parts) {
  unsigned shader = glCreateShader(kind);
  glShaderSource(shader, int(parts.size()), parts.begin(), nullptr);
  glCompileShader(shader);
  int done = 0;
  glGetShaderiv(shader, GL_COMPILE_STATUS, &done);
  if (done) return shader;
  char log[1000];
  glGetShaderInfoLog(shader, sizeof log, nullptr, log);
  throw std::runtime_error(fmt::format("shader: {}", log));
}

Program Link(const char* fragmentShader) {
  Program program{glCreateProgram()};
  for (unsigned shader :
       {Compile(GL_VERTEX_SHADER, {kVertexShader}), Compile(GL_FRAGMENT_SHADER, {kPrecision, fragmentShader})}) {
    glAttachShader(program.id, shader);
    glDeleteShader(shader);
  }
  for (int i = 0; const char* name : {"place", "texel", "color", "ink"}) glBindAttribLocation(program.id, i++, name);
  glLinkProgram(program.id);
  program.up = glGetUniformLocation(program.id, "up");
  return program;
}

std::array<uint8_t, 4> Premultiply(const Color& color, Blend blend) {
  auto byte = [](float share) { return uint8_t(std::clamp(share, 0.0f, 1.0f) * 255 + 0.5f); };
  // Without alpha of its own, premultiplied light only adds to what is there.
  return {byte(color.r * color.a), byte(color.g * color.a), byte(color.b * color.a),
          blend == Blend::Additive ? uint8_t(0) : byte(color.a)};
}

/// The lines that divide a stretched sprite along one axis: two, or four when its borders keep their size.
struct Lines {
  std::array<float, 4> at, texel;
  int count = 2;

  /// `first` and `last` are the borders as shares of the sprite, `scale` is its unstretched length.
  Lines(float from, float to, float texelFrom, float texelTo, float first, float last, float scale)
      : at{from, to}, texel{texelFrom, texelTo} {
    float borders = (first + last) * scale;
    if (borders <= 0) return;
    float fit = scale * std::min(1.0f, (to - from) / borders);
    at = {from, from + first * fit, to - last * fit, to};
    texel = {texelFrom, Lerp(texelFrom, texelTo, first), Lerp(texelTo, texelFrom, last), texelTo};
    count = 4;
  }

  /// Leaves only what lies between the two places.
  void Cut(float low, float high) {
    Lines whole = *this;
    for (int i = 0; i < count; i++) {
      at[i] = std::clamp(at[i], low, high);
      texel[i] = whole.TexelAt(at[i]);
    }
  }

 private:
  float TexelAt(float place) const {
    int i = 1;
    while (i < count - 1 && at[i] < place) i++;
    float length = at[i] - at[i - 1];
    return length > 0 ? Lerp(texel[i - 1], texel[i], (place - at[i - 1]) / length) : texel[i];
  }
};

}  // namespace

struct Painter::State {
  struct Layer {
    unsigned frame = 0;    // 0 is the window's
    Rect area;             // the frame's pixels that hold the picture
    bool topFirst = true;  // textures keep their top row first, the window doesn't
    Affine toPixels, toClip;
    Rect clip;  // in the picture's pixels
    Combine combine = Combine::Over;
    RenderTarget* group = nullptr;
    float alpha = 1;
    Rect touched = kNothing;  // where a group has paint
    bool isMask = false;
    bool isSketch = false;                      // only noted in the changes
    std::span<const Rect> parts = kEverywhere;  // where it is painted

    /// What can be seen of a box.
    std::optional<Rect> Cut(const Rect& box) const {
      auto into = [this](Vec2 p) {
        return Vec2{std::clamp(p.x, clip.min.x, clip.max.x), std::clamp(p.y, clip.min.y, clip.max.y)};
      };
      Rect cut{into(box.min), into(box.max)};
      return cut.Width() > 0 && cut.Height() > 0 ? std::optional(cut) : std::nullopt;
    }
  };
  struct Spare {
    std::unique_ptr<RenderTarget> target;
    bool used = false;
    int idle = 0;
  };

  const Device& device;
  Program pictures = Link(kPictureShader), letters = Link(kLetterShader);
  std::array<unsigned, 2> buffers{};

  std::unique_ptr<Vertex[]> vertices = std::make_unique_for_overwrite<Vertex[]>(kMaxVertices);
  std::unique_ptr<uint16_t[]> indices = std::make_unique_for_overwrite<uint16_t[]>(kMaxIndices);
  size_t vertexCount = 0, indexCount = 0;
  Rect waiting = kNoPixels;  // where these triangles lie
  std::shared_ptr<const Texture> texture;
  bool isText = false;

  std::vector<Layer> layers;
  std::vector<Rect> clips;
  std::vector<Spare> spares;
  Changes changes;

  explicit State(const Device& device) : device(device) { glGenBuffers(2, buffers.data()); }
  ~State() {
    glDeleteBuffers(2, buffers.data());
    glDeleteProgram(pictures.id);
    glDeleteProgram(letters.id);
  }

  Layer& Top() { return layers.back(); }

  void Push(const Layer& layer, const Color& background) {
    Flush();
    layers.push_back(layer);
    SetView({});
    Top().clip = {{}, layer.area.Size()};
    if (layer.isSketch) return;
    glClearColor(background.r * background.a, background.g * background.a, background.b * background.a, background.a);
    Paint(kEverywhere[0], [] { glClear(GL_COLOR_BUFFER_BIT); });
  }

  void SetView(const Affine& toPixels) {
    Vec2 size = Top().area.Size();
    Top().toPixels = toPixels;
    Top().toClip = Affine{{2 / size.x, 0}, {0, 2 / size.y}, {-1, -1}} * toPixels;
  }

  /// Calls `paint` for each part of the picture that is to be painted and lies in the area.
  void Paint(const Rect& area, const std::function<void()>& paint) {
    const Layer& layer = Top();
    Vec2 corner = layer.area.min, size = layer.area.Size();
    glBindFramebuffer(GL_FRAMEBUFFER, layer.frame);
    glViewport(int(corner.x), int(corner.y), int(size.x), int(size.y));
    glEnable(GL_SCISSOR_TEST);
    for (const Rect& part : layer.parts)
      if (auto box = layer.Cut(part); box && box->Overlaps(area)) {
        float row = layer.topFirst ? size.y - box->max.y : box->min.y;
        glScissor(int(corner.x + box->min.x), int(corner.y + row), int(box->Width()), int(box->Height()));
        paint();
      }
  }

  /// Room for triangles; the caller fills in the vertices, and indices that start at `first`, and calls `Take`.
  struct Room {
    Vertex* vertices;
    uint16_t* indices;
    uint16_t first;
  };
  Room Add(const std::shared_ptr<Texture>& from, bool text, size_t vertexNeed, size_t indexNeed) {
    if (texture != from || isText != text || vertexCount + vertexNeed > kMaxVertices ||
        indexCount + indexNeed > kMaxIndices) {
      Flush();
      texture = from;
      isText = text;
    }
    return {&vertices[vertexCount], &indices[indexCount], uint16_t(vertexCount)};
  }

  /// The triangles are drawn unless nothing of them is to be painted.
  void Take(size_t vertexNeed, size_t indexNeed) {
    Layer& layer = Top();
    Rect bounds = kNothing;
    for (size_t i = 0; i < vertexNeed; i++) bounds = bounds.With(vertices[vertexCount + i].place);
    if (layer.group && layer.combine == Combine::Over) layer.touched = layer.touched.With(bounds);

    Vec2 middle = layer.area.Size() / 2;
    auto box = layer.Cut({middle + bounds.min * middle, middle + bounds.max * middle});
    if (!box) return;
    if (layer.isSketch) {
      auto bytes = [](const auto* from, size_t count) {
        return std::string_view(reinterpret_cast<const char*>(from), count * sizeof *from);
      };
      changes.Add(*box, boost::hash_value(std::tuple(bytes(&vertices[vertexCount], vertexNeed),
                                                     bytes(&indices[indexCount], indexNeed), *box,
                                                     texture->GetVersion(), layer.combine, layers.size())));
    } else if (std::ranges::any_of(layer.parts, [&](const Rect& part) { return part.Overlaps(*box); })) {
      vertexCount += vertexNeed;
      indexCount += indexNeed;
      waiting = waiting.With(*box);
    }
  }

  /// The corners are mapped by `place`, texels go from one corner of the box to the other.
  void AddQuad(const std::shared_ptr<Texture>& from, const Affine& place, const Rect& box, const Rect& texels,
               std::array<uint8_t, 4> color, bool text = false, std::array<uint16_t, 4> ink = {}) {
    Room room = Add(from, text, 4, 6);
    Vec2 corner = place(box.min), right = place.x * box.Width(), up = place.y * box.Height();
    room.vertices[0] = {corner, texels.min, color, ink};
    room.vertices[1] = {corner + right, {texels.max.x, texels.min.y}, color, ink};
    room.vertices[2] = {corner + right + up, texels.max, color, ink};
    room.vertices[3] = {corner + up, {texels.min.x, texels.max.y}, color, ink};
    for (int i : {0, 1, 2, 0, 2, 3}) *room.indices++ = uint16_t(room.first + i);
    Take(4, 6);
  }

  void Flush() {
    if (indexCount == 0) return;
    const Layer& layer = Top();
    const Program& program = isText ? letters : pictures;
    glUseProgram(program.id);
    glUniform1f(program.up, layer.topFirst ? -1 : 1);
    glActiveTexture(GL_TEXTURE0);
    glBindTexture(GL_TEXTURE_2D, texture->GetId());
    glEnable(GL_BLEND);
    switch (layer.combine) {
      case Combine::Over:
        glBlendFunc(GL_ONE, GL_ONE_MINUS_SRC_ALPHA);
        break;
      case Combine::CutOut:
        glBlendFunc(GL_ZERO, GL_ONE_MINUS_SRC_ALPHA);
        break;
      case Combine::Keep:
        glBlendFunc(GL_ZERO, GL_SRC_ALPHA);
        break;
    }

    glBindBuffer(GL_ARRAY_BUFFER, buffers[0]);
    glBufferData(GL_ARRAY_BUFFER, vertexCount * sizeof(Vertex), vertices.get(), GL_STREAM_DRAW);
    auto attribute = [](int index, int count, unsigned type, size_t offset) {
      glEnableVertexAttribArray(index);
      glVertexAttribPointer(index, count, type, type != GL_FLOAT, sizeof(Vertex), reinterpret_cast<void*>(offset));
    };
    attribute(0, 2, GL_FLOAT, offsetof(Vertex, place));
    attribute(1, 2, GL_FLOAT, offsetof(Vertex, texel));
    attribute(2, 4, GL_UNSIGNED_BYTE, offsetof(Vertex, color));
    attribute(3, 4, GL_UNSIGNED_SHORT, offsetof(Vertex, ink));
    glBindBuffer(GL_ELEMENT_ARRAY_BUFFER, buffers[1]);
    glBufferData(GL_ELEMENT_ARRAY_BUFFER, indexCount * sizeof(uint16_t), indices.get(), GL_STREAM_DRAW);
    Paint(waiting, [this] { glDrawElements(GL_TRIANGLES, int(indexCount), GL_UNSIGNED_SHORT, nullptr); });
    vertexCount = indexCount = 0;
    waiting = kNoPixels;
  }

  /// A layer as large as the one on top, transparent, whose pixels lie on the same places.
  void PushGroup(float alpha) {
    Layer layer = Top();
    Vec2 size = layer.area.Size();
    layer.group = TakeTarget(size);
    layer.frame = layer.group->GetId();
    layer.area = {{}, size};
    layer.topFirst = true;
    layer.combine = Combine::Over;
    layer.alpha = alpha;
    layer.touched = kNothing;
    Affine view = layer.toPixels;
    Rect clip = layer.clip;
    Push(layer, {0, 0, 0, 0});
    SetView(view);
    Top().clip = clip;
  }

  /// Ends the layer on top and draws it over an area of the one below.
  void PopLayer(const Rect* area = nullptr) {
    Flush();
    Layer group = Top();
    layers.pop_back();
    Vec2 half = group.area.Size() / 2;
    const Rect& wanted = area ? *area : group.touched;
    // Whole pixels, so that each lands on its own place.
    auto snap = [](float place, float half, float (*round)(float)) {
      return std::clamp(round((place + 1) * half) / half - 1, -1.0f, 1.0f);
    };
    Rect box{{snap(wanted.min.x, half.x, std::floor), snap(wanted.min.y, half.y, std::floor)},
             {snap(wanted.max.x, half.x, std::ceil), snap(wanted.max.y, half.y, std::ceil)}};
    if (box.min.x < box.max.x && box.min.y < box.max.y) {
      auto texel = [](Vec2 p) { return Vec2{(1 + p.x) / 2, (1 - p.y) / 2}; };
      AddQuad(group.group->GetTexture(), {}, box, {texel(box.min), texel(box.max)},
              Premultiply({1, 1, 1, group.alpha}, Blend::Normal));
      Flush();
    }
    for (Spare& spare : spares)
      if (spare.target.get() == group.group) spare.used = false;
  }

  void PopGroup() {
    if (Top().isMask) {
      Flush();
      Layer& content = layers[layers.size() - 2];
      content.combine = Combine::Keep;
      Rect area = content.touched;
      PopLayer(&area);
    }
    PopLayer();
  }

  RenderTarget* TakeTarget(Vec2 size) {
    auto fits = [&](const Spare& spare) {
      const Texture& texture = *spare.target->GetTexture();
      return !spare.used && texture.GetWidth() == int(size.x) && texture.GetHeight() == int(size.y);
    };
    auto spare = std::find_if(spares.begin(), spares.end(), fits);
    if (spare == spares.end())
      spare = spares.insert(spares.end(), {std::make_unique<RenderTarget>(int(size.x), int(size.y))});
    spare->used = true;
    spare->idle = 0;
    return spare->target.get();
  }

  void DropIdleTargets() {
    std::erase_if(spares, [](Spare& spare) { return spare.idle++ > kMaxIdleFrames; });
  }
};

Painter::Painter(const Device& device) : _state(std::make_unique<State>(device)) {}
Painter::~Painter() = default;

void Painter::Show(const Color& background, const std::function<void()>& draw) {
  Rect view = _state->device.GetView();
  _state->changes.Begin(view, boost::hash<Color>()(background));
  _state->Push({.area = view, .topFirst = false, .isSketch = true}, background);
  draw();
  _state->layers.pop_back();

  auto parts = _state->changes.Since(_state->device.GetAge());
  if (!parts) {
    glBindFramebuffer(GL_FRAMEBUFFER, 0);
    glDisable(GL_SCISSOR_TEST);
    glClearColor(0, 0, 0, 1);
    glClear(GL_COLOR_BUFFER_BIT);
  }
  _state->Push({.area = view, .topFirst = false, .parts = parts ? std::span<const Rect>(*parts) : kEverywhere},
               background);
  draw();
  End();
}

void Painter::Begin(const RenderTarget& target, const Color& background) {
  Texture& texture = *target.GetTexture();
  texture.NoteChange();
  Vec2 size{float(texture.GetWidth()), float(texture.GetHeight())};
  _state->Push({.frame = target.GetId(), .area = {{}, size}}, background);
}

void Painter::End() {
  _state->Flush();
  _state->layers.pop_back();
  _state->texture = nullptr;
  if (_state->layers.empty()) _state->DropIdleTargets();
}

void Painter::SetView(const Affine& toPixels) { _state->SetView(toPixels); }

void Painter::Draw(const Sprite& sprite, const Affine& place, const Color& color, Blend blend) {
  if (!sprite || !sprite.GetTexture()->IsReady()) return;
  _state->AddQuad(sprite.GetTexture(), _state->Top().toClip * place, sprite.GetBounds(), sprite.GetTexels(),
                  Premultiply(color, blend));
}

void Painter::Draw(const Sprite& sprite, const Affine& place, const Rect& box, const SpriteStyle& style) {
  if (!sprite || !sprite.GetTexture()->IsReady()) return;
  Affine toClip = _state->Top().toClip * place;
  auto color = Premultiply(style.color, style.blend);
  const Rect& texels = sprite.GetTexels();
  if (style.borderScale <= 0 && style.filled >= 1)
    return _state->AddQuad(sprite.GetTexture(), toClip, box, texels, color);

  Vec2 size = sprite.GetSize();
  const Border& border = sprite.GetBorder();
  Lines x(box.min.x, box.max.x, texels.min.x, texels.max.x, border.left / size.x, border.right / size.x,
          size.x * style.borderScale);
  Lines y(box.min.y, box.max.y, texels.min.y, texels.max.y, border.bottom / size.y, border.top / size.y,
          size.y * style.borderScale);
  float filled = std::clamp(style.filled, 0.0f, 1.0f);
  if (filled == 0) return;
  switch (style.fill) {
    case Fill::Right:
      x.Cut(box.min.x, Lerp(box.min.x, box.max.x, filled));
      break;
    case Fill::Left:
      x.Cut(Lerp(box.max.x, box.min.x, filled), box.max.x);
      break;
    case Fill::Up:
      y.Cut(box.min.y, Lerp(box.min.y, box.max.y, filled));
      break;
    case Fill::Down:
      y.Cut(Lerp(box.max.y, box.min.y, filled), box.max.y);
      break;
  }
  for (int j = 1; j < y.count; j++)
    for (int i = 1; i < x.count; i++)
      _state->AddQuad(sprite.GetTexture(), toClip, {{x.at[i - 1], y.at[j - 1]}, {x.at[i], y.at[j]}},
                      {{x.texel[i - 1], y.texel[j - 1]}, {x.texel[i], y.texel[j]}}, color);
}

void Painter::DrawMesh(const Sprite& sprite, const Affine& place, std::span<const MeshVertex> corners,
                       std::span<const uint16_t> triangles, Blend blend) {
  if (!sprite || !sprite.GetTexture()->IsReady()) return;
  if (corners.size() > kMaxVertices || triangles.size() > kMaxIndices) throw std::length_error("mesh too large");
  auto room = _state->Add(sprite.GetTexture(), false, corners.size(), triangles.size());
  Affine toClip = _state->Top().toClip * place;
  for (const MeshVertex& corner : corners)
    *room.vertices++ = {toClip(corner.position), sprite.GetTexels().Inner(corner.texel),
                        Premultiply(corner.color, blend)};
  for (uint16_t corner : triangles) *room.indices++ = uint16_t(room.first + corner);
  _state->Take(corners.size(), triangles.size());
}

void Painter::DrawGlyphs(const std::shared_ptr<Texture>& letters, const Affine& place, std::span<const GlyphBox> glyphs,
                         const Ink& ink) {
  Affine toClip = _state->Top().toClip * place;
  float pixelsPerUnit = std::sqrt(std::abs((_state->Top().toPixels * place).Determinant()));
  Vec2 texel{1.0f / letters->GetWidth(), 1.0f / letters->GetHeight()};
  auto half = [](float depth) { return uint16_t(std::clamp(depth / 2, 0.0f, 1.0f) * 65535); };
  for (const GlyphBox& glyph : glyphs) {
    // How much the field rises across half a pixel of the picture.
    float pixels = glyph.box.Width() * pixelsPerUnit;
    if (pixels <= 0) continue;
    float blur = glyph.pixels.Width() / pixels / (4 * Font::kSpread), soft = blur + ink.softness;
    std::array<uint16_t, 4> range{half(std::max(ink.edge - soft, 0.01f)), half(ink.edge + soft), half(ink.hole + blur),
                                  half(ink.hole + 3 * blur)};
    Rect texels{{glyph.pixels.min.x * texel.x, glyph.pixels.max.y * texel.y},
                {glyph.pixels.max.x * texel.x, glyph.pixels.min.y * texel.y}};
    _state->AddQuad(letters, toClip, glyph.box, texels, Premultiply(ink.color.value_or(glyph.color), Blend::Normal),
                    true, range);
  }
}

void Painter::PushClip(const Affine& place, const Rect& box) {
  _state->Flush();
  Rect& clip = _state->Top().clip;
  _state->clips.push_back(clip);
  Rect pixels = (_state->Top().toPixels * place).Bounds(box);
  auto into = [&](Vec2 p) {
    return Vec2{std::clamp(std::round(p.x), clip.min.x, clip.max.x),
                std::clamp(std::round(p.y), clip.min.y, clip.max.y)};
  };
  clip = {into(pixels.min), into(pixels.max)};
}

void Painter::PopClip() {
  _state->Flush();
  _state->Top().clip = _state->clips.back();
  _state->clips.pop_back();
}

void Painter::PushGroup(float alpha) { _state->PushGroup(alpha); }

void Painter::MaskGroup(bool inside) {
  _state->Flush();
  if (!inside) {
    _state->Top().combine = Combine::CutOut;
    return;
  }
  _state->PushGroup(1);
  _state->Top().isMask = true;
}

void Painter::PopGroup() { _state->PopGroup(); }

}  // namespace engine
