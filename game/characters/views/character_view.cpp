#include "game/characters/views/character_view.hpp"

#include "engine/async/time.hpp"
#include "engine/log/logger.hpp"
#include "engine/motion/ease.hpp"
#include "engine/records/random.hpp"
#include "engine/scene/component_type.hpp"
#include "engine/scene/object.hpp"
#include "game/characters/views/gestures.hpp"

namespace game::characters {

COMPONENT(CharacterView);

namespace {

/// Sheets are baked smaller than figures are painted.
constexpr float kPixels = 0.45f;
/// How long one clip takes over from the other.
constexpr float kFadeSeconds = 0.28f;
constexpr float kBlinkSeconds = 0.13f;
/// How much of a figure a portrait shows, and where its middle is above the throat.
constexpr float kPortraitHeight = 920, kPortraitMiddle = 260;

constexpr CharacterDetail kFromBackToFront[]{
    CharacterDetail::hair2,     CharacterDetail::item,      CharacterDetail::arm_far, CharacterDetail::body2,
    CharacterDetail::leg_far,   CharacterDetail::leg_close, CharacterDetail::pelvis,  CharacterDetail::head,
    CharacterDetail::body,      CharacterDetail::arm_close, CharacterDetail::body3,   CharacterDetail::hair1,
    CharacterDetail::headdress1};

/// Light falls unevenly on these, from left to right.
int GetColumns(CharacterDetail detail) {
  return detail == CharacterDetail::body || detail == CharacterDetail::pelvis ? 4 : 1;
}

}  // namespace

void CharacterView::OnCreated() {
  // Not everybody breathes at once.
  _seconds = Random::Shared().Between(0.f, 60.f);
  _awake = Random::Shared().Between(1.f, 4.f);
  if (!_worn.empty()) return;
  if (!_character.empty()) Put(_pieces->GetCostume(_character));
  Put(_parts);
  _worn.empty() ? Restore() : Dress();
}

// ---- dressing

void CharacterView::Change(std::string_view characterId, const std::vector<std::string>& partIds) {
  _worn.clear();
  Put(_pieces->GetCostume(characterId));
  Put(partIds);
  Dress();
}

void CharacterView::ChangeConcretes(const std::vector<std::string>& partIds) {
  if (_worn.empty()) Put(_pieces->GetWorn());
  Put(partIds);
  Dress();
}

void CharacterView::Restore() {
  _worn.clear();
  ChangeConcretes({});
}

void CharacterView::TakeOff(CharacterPart part) {
  _worn[part] = {};
  Dress();
}

void CharacterView::Hold(std::string_view thing) {
  _held = {};
  const auto* piece = _pieces->Find(thing);
  if (piece && piece->characterPart == CharacterPart::Item) {
    for (auto& [detail, picture] : _pieces->GetLook(*piece).pictures) _held = picture;
  } else if (!thing.empty()) {
    _held = FindSprite(piece ? "rewards/gift" : fmt::format("rewards/{}", thing));
  }
  Dress();
}

void CharacterView::Put(const std::vector<std::string>& partIds) {
  for (auto& id : partIds) {
    if (const auto* item = _pieces->Find(id))
      _worn[item->characterPart] = _pieces->GetLook(*item);
    else
      Log(LogLevel::Error, "[Characters] No wardrobe item found " + id);
  }
}

void CharacterView::Dress() {
  // Nobody goes without a face or naked; and without tables there is still the mascot.
  _worn.erase(CharacterPart::None);
  auto isMissing = [&](CharacterPart part) { return part != CharacterPart::Item && !_worn.contains(part); };
  if (isMissing(CharacterPart::Face) || isMissing(CharacterPart::Costume))
    for (auto& id : _pieces->GetWorn())
      if (const auto* item = _pieces->Find(id); isMissing(item->characterPart))
        _worn[item->characterPart] = _pieces->GetLook(*item);
  if (isMissing(CharacterPart::Face) || isMissing(CharacterPart::Costume))
    _worn.emplace(CharacterPart::None, _pieces->GetMascot());
  const PieceLook& face = _worn.contains(CharacterPart::Face) ? _worn[CharacterPart::Face] : _worn[CharacterPart::None];
  _build = face.build;
  _manner = {face.stance, 1, false};

  std::map<CharacterDetail, Sprite> pictures;
  for (auto& [part, look] : _worn) {
    for (auto& [detail, picture] : look.pictures) pictures[detail] = picture;
    _manner.stride = std::min(_manner.stride, look.stride);
  }
  for (auto& [part, look] : _worn)
    for (auto detail : look.hidden) pictures.erase(detail);
  if (_held) pictures[CharacterDetail::item] = _held;
  _manner.holdsItem = pictures.contains(CharacterDetail::item);

  _layers.clear();
  for (auto detail : kFromBackToFront) {
    const auto picture = pictures.find(detail);
    if (picture == pictures.end()) continue;
    const bool isFace = detail == CharacterDetail::head && face.blinking && face.happy;
    AddLayer(detail, picture->second, isFace ? Expression::Awake : Expression::Any);
    if (!isFace) continue;
    AddLayer(detail, face.blinking, Expression::Blinking);
    AddLayer(detail, face.happy, Expression::Happy);
  }
  _face = Rig(_build, GetPose(CharacterClip::Idle, 0, _manner)).Place(CharacterDetail::head, {0, kPortraitMiddle});
  _pose = GetCurrentPose();
  Bend();
}

void CharacterView::AddLayer(CharacterDetail detail, Sprite picture, Expression expression) {
  const Vec2 size = picture.GetSize() / kPixels;
  const Rect box = Rect::At(-picture.GetPivot() * size, size);
  Layer layer{detail, expression, picture, box, {}, {}, {}};
  std::vector<float> rows{box.max.y};
  for (float cut : Rig::GetCuts(detail))
    if (cut < box.max.y && cut > box.min.y) rows.push_back(cut);
  rows.push_back(box.min.y);

  const int columns = GetColumns(detail);
  for (float y : rows)
    for (int column = 0; column <= columns; ++column) {
      const float x = float(column) / float(columns);
      layer.points.push_back({std::lerp(box.min.x, box.max.x, x), y});
      layer.corners.push_back({{}, {x, (y - box.min.y) / size.y}, {}});
    }
  for (int row = 0; row + 1 < std::ssize(rows); ++row)
    for (int column = 0; column < columns; ++column) {
      const int first = row * (columns + 1) + column, below = first + columns + 1;
      for (int corner : {first, first + 1, below, first + 1, below + 1, below})
        layer.triangles.push_back(std::uint16_t(corner));
    }
  _layers.push_back(std::move(layer));
}

// ---- moving

void CharacterView::Play(CharacterClip clip) {
  if (clip == _clip && GetLength(clip) == 0) return;
  _before = _pose;
  _clip = clip;
  _seconds = 0;
}

void CharacterView::OnUpdate() {
  const float seconds = float(Now().frame);
  _seconds += seconds;
  _awake -= seconds;
  if (_awake < -kBlinkSeconds) _awake = Random::Shared().Between(1.6f, 5.f);
  if (_clip != CharacterClip::TransmitStart && GetLength(_clip) > 0 && _seconds > GetLength(_clip))
    Play(CharacterClip::Idle);
  _pose = GetCurrentPose();
  if (_seconds < kFadeSeconds)
    _pose = characters::Lerp(_before, _pose, ApplyEase(Ease::InOutSine, _seconds / kFadeSeconds));
  Bend();
}

Pose CharacterView::GetCurrentPose() const {
  // Arms would leave a portrait, so there only the face tells what somebody does.
  return GetPose(_frame == CharacterFrame::Portrait ? CharacterClip::Idle : _clip, _seconds, _manner);
}

CharacterView::Expression CharacterView::GetExpression() const {
  if (_clip == CharacterClip::Happiness && _seconds > 0.15f && _seconds < 0.85f * GetLength(_clip))
    return Expression::Happy;
  return _awake < 0 ? Expression::Blinking : Expression::Awake;
}

void CharacterView::Bend() {
  const Rig rig(_build, _pose);
  _hand = rig.Place(CharacterDetail::item, {});
  for (auto& layer : _layers)
    for (std::size_t i = 0; i < layer.points.size(); ++i) {
      auto& corner = layer.corners[i];
      const Vec2 point = rig.Trim(layer.detail, layer.points[i]);
      corner.texel.x = (point.x - layer.box.min.x) / layer.box.Width();
      corner.position = rig.Place(layer.detail, point);
      const float light = rig.GetLight(layer.detail, corner.position);
      corner.color = Color{light, light, light, 1} * _color;
    }
}

// ---- drawing

void CharacterView::Draw(Painter& painter) {
  const auto isReady = [](const Layer& layer) { return layer.picture.GetTexture()->IsReady(); };
  if (!std::ranges::all_of(_layers, isReady)) return;  // nobody comes in parts
  const Rect rect = GetTransform().GetRect();
  const Affine& world = GetTransform().GetWorld();
  if (_frame == CharacterFrame::Item) return DrawItem(painter);
  if (_frame == CharacterFrame::Portrait) {
    const float scale = rect.Height() / (kPortraitHeight * _build.head * _build.tall);
    painter.PushClip(world, {rect.min, rect.max + Vec2{0, 0.12f * rect.Height()}});  // high hair may rise above it
    DrawLayers(painter, world * Affine::Make(rect.Center() - _face * scale, 0, {scale, scale}));
    return painter.PopClip();
  }
  const Affine place = GetPlace();
  if (_shadow) {
    const float near = 1 - _pose.hop / 200;
    painter.Draw(_shadow, place, Rect::Around({20, 4}, Vec2{460, 92} * (_build.tall * near)),
                 {.color = Color{0.1f, 0.06f, 0.1f, 0.6f * near * _color.a}});
  }
  DrawLayers(painter, place);
}

Affine CharacterView::GetPlace() const {
  const Rect rect = GetTransform().GetRect();
  const float scale = rect.Height() / Rig::kHeight;
  return GetTransform().GetWorld() * Affine::Make({rect.Center().x, rect.min.y}, 0, {scale, scale});
}

void CharacterView::DrawLayers(Painter& painter, const Affine& place) const {
  const auto expression = GetExpression();
  const bool showsItem = _frame == CharacterFrame::Figure && HoldsItem(_clip, _seconds);
  // Only the fingers of the hand that holds it would peep into a portrait.
  const auto isHidden = [&](CharacterDetail detail) {
    return detail == CharacterDetail::item ? !showsItem
                                           : detail == CharacterDetail::arm_far && _frame == CharacterFrame::Portrait;
  };
  // A horn is blown in front of the face.
  const auto isInFront = [&](CharacterDetail detail) {
    return _clip == CharacterClip::Windhorn &&
           (detail == CharacterDetail::item || detail == CharacterDetail::arm_far || detail == CharacterDetail::body2);
  };
  for (const bool inFront : {false, true})
    for (auto& layer : _layers)
      if (isInFront(layer.detail) == inFront &&
          (layer.expression == Expression::Any || layer.expression == expression) && !isHidden(layer.detail))
        painter.DrawMesh(layer.picture, place, layer.corners, layer.triangles);
}

/// As large as it fits.
void CharacterView::DrawItem(Painter& painter) const {
  const Sprite item = GetPicture(CharacterDetail::item);
  if (!item) return;
  const Rect rect = GetTransform().GetRect();
  const Vec2 size = item.GetSize();
  const float scale = std::min(rect.Width() / size.x, rect.Height() / size.y);
  painter.Draw(item, GetTransform().GetWorld(), Rect::Around(rect.Center(), size * scale), {.color = _color});
}

Sprite CharacterView::GetPicture(CharacterDetail detail) const {
  const auto found = std::ranges::find(_layers, detail, &Layer::detail);
  return found == _layers.end() ? Sprite() : found->picture;
}

Rect CharacterView::GetWorldBounds() const {
  const Rect& rect = GetTransform().GetRect();
  return GetTransform().GetWorld().Bounds(
      Rect::At({rect.Center().x - rect.Height() / 2, rect.min.y - rect.Height() / 10}, Vec2{1, 1.3f} * rect.Height()));
}

std::size_t CharacterView::CountTriangles() const {
  std::size_t count = 0;
  for (auto& layer : _layers)
    if (layer.expression <= Expression::Awake) count += layer.triangles.size() / 3;
  return count;
}

}  // namespace game::characters
