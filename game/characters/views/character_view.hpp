#pragma once
#include "engine/render/drawable.hpp"
#include "game/characters/views/character_pieces.hpp"

namespace game::characters {

/// A figure of up to thirteen layers, each a picture that bends with the body below it.
class CharacterView final : public Extends<Drawable, ICharacterView> {
 public:
  void Inject(const CharacterPieces& pieces) { _pieces = &pieces; }
  void OnCreated() override;
  void OnUpdate() override;
  void Draw(Painter& painter) override;
  Rect GetWorldBounds() const override;

  Object& GetSceneObject() override { return GetObject(); }
  void Change(std::string_view characterId, const std::vector<std::string>& partIds) override;
  void ChangeConcretes(const std::vector<std::string>& partIds) override;
  void Restore() override;
  void TakeOff(CharacterPart part) override;
  void Hold(std::string_view thing) override;
  Sprite GetHeld() const override { return GetPicture(CharacterDetail::item); }
  Vec2 GetHand() const override { return GetPlace()(_hand); }
  void SetColor(const Color& color) override { _color = color; }
  void SetFrame(CharacterFrame frame) override { _frame = frame; }
  void Play(CharacterClip clip) override;

  /// None where a layer is empty or hidden.
  Sprite GetPicture(CharacterDetail detail) const;
  /// How many triangles it is drawn with.
  std::size_t CountTriangles() const;

 private:
  enum class Expression { Any, Awake, Blinking, Happy };
  struct Layer {
    CharacterDetail detail;
    Expression expression;
    Sprite picture;
    Rect box;                  ///< in the picture's own frame
    std::vector<Vec2> points;  ///< there, too
    std::vector<MeshVertex> corners;
    std::vector<std::uint16_t> triangles;
  };

  void Put(const std::vector<std::string>& partIds);
  /// Makes the layers of what is worn.
  void Dress();
  void AddLayer(CharacterDetail detail, Sprite picture, Expression expression = Expression::Any);
  /// Bends all layers as the body is now.
  void Bend();
  Pose GetCurrentPose() const;
  Expression GetExpression() const;
  /// From the units of a figure to the world.
  Affine GetPlace() const;
  void DrawItem(Painter& painter) const;
  void DrawLayers(Painter& painter, const Affine& place) const;

  /// Who it is: a costume's id, or single pieces.
  std::string _character;
  std::vector<std::string> _parts;
  CharacterClip _clip = CharacterClip::Idle;
  CharacterFrame _frame = CharacterFrame::Figure;
  Color _color;
  /// Lies on the ground below the feet.
  Sprite _shadow;
  BOOST_DESCRIBE_CLASS(CharacterView, (Drawable), (), (), (_character, _parts, _clip, _frame, _color, _shadow))

  const CharacterPieces* _pieces = nullptr;
  std::map<CharacterPart, PieceLook> _worn;
  Sprite _held;  ///< in place of what is worn in the hand
  std::vector<Layer> _layers;
  Build _build;
  Manner _manner;
  Pose _pose, _before;
  Vec2 _face;  ///< the middle of its head, as it stands at ease
  Vec2 _hand;
  float _seconds = 0, _awake = 0;
};

}  // namespace game::characters
