#pragma once
#include "engine/container/implements.hpp"
#include "engine/draw/sprite.hpp"
#include "engine/scene/object.hpp"

namespace engine {

/// Gives every running group and size fitter its final sizes and places. The loop calls it before drawing; what has not
/// changed costs nothing but the look.
void LayOut();
/// The same at once, for one object and all below it, also for children that were moved by hand.
void LayOut(Object& root);

enum class Axis { X, Y };

/// Something with a size of its own: a text, a picture, a group.
struct IContent {
  virtual ~IContent() = default;
  /// The height may depend on the width that it has by then.
  virtual float GetContentSize(Axis axis) const = 0;
};

/// What an object asks of the group it lies in. -1 leaves it to the group.
class LayoutElement final : public Component {
 public:
  float minWidth = -1, minHeight = -1, preferredWidth = -1, preferredHeight = -1;
  /// The group takes no notice of it.
  bool ignored = false;
  BOOST_DESCRIBE_CLASS(LayoutElement, (), (minWidth, minHeight, preferredWidth, preferredHeight, ignored), (), ())
};

/// Something that sizes or places rectangles. Switched off, it leaves them as they are.
class LayoutComponent : public Component {
 public:
  void OnEnabled() override;

  /// Widths and places along x are settled everywhere before heights are asked for.
  virtual void LayOutAlong(Axis axis) = 0;
  /// The next pass places everything again, even if nothing has changed.
  virtual void Forget() {}

 private:
  friend std::vector<LayoutComponent*> GetLayoutComponents();
  bool _isListed = false;
};

/// Makes its object as large as what is in it.
class SizeFitter final : public LayoutComponent {
 public:
  void LayOutAlong(Axis axis) override;

  bool width = true, height = true;
  BOOST_DESCRIBE_CLASS(SizeFitter, (), (width, height), (), ())
};

enum class Alignment { TopLeft, Top, TopRight, Left, Center, Right, BottomLeft, Bottom, BottomRight };
BOOST_DESCRIBE_ENUM(Alignment, TopLeft, Top, TopRight, Left, Center, Right, BottomLeft, Bottom, BottomRight)

/// Places the active children of its object. All fields may change at any time.
class LayoutGroup : public Extends<LayoutComponent, IContent> {
 public:
  void OnEnabled() override;
  void LayOutAlong(Axis axis) final;
  void Forget() final;

  Border padding;
  Alignment alignment = Alignment::Center;
  BOOST_DESCRIBE_CLASS(LayoutGroup, (), (padding, alignment), (), ())

 protected:
  /// A child's place along one axis, from the left or from the top of the room inside the padding.
  struct Slot {
    Ref<Object> child;
    float start = 0, size = 0;
    bool operator==(const Slot&) const = default;
  };
  std::vector<Object*> GetElements() const;
  float GetPadding(Axis axis) const;
  /// The share of the free room that comes first.
  float GetShare(Axis axis) const;

  virtual std::vector<Slot> Arrange(Axis axis, float room) const = 0;

 private:
  void Place(Axis axis, const Slot& slot) const;

  std::array<std::vector<Slot>, 2> _placed;
};

/// A row or a column. Children keep their own size, unless a LayoutElement says another or the group fills its room.
class LineGroup : public LayoutGroup {
 public:
  float GetContentSize(Axis axis) const final;

  float spacing = 0;
  /// Children without a preferred size share the group's width or height.
  bool fillWidth = false, fillHeight = false;
  BOOST_DESCRIBE_CLASS(LineGroup, (LayoutGroup), (spacing, fillWidth, fillHeight), (), ())

 protected:
  explicit LineGroup(Axis main) : _main(main) {}
  std::vector<Slot> Arrange(Axis axis, float room) const final;

 private:
  bool Fills(Axis axis) const { return axis == Axis::X ? fillWidth : fillHeight; }

  Axis _main;
};

/// Children side by side, the first one on the left.
class HorizontalGroup final : public LineGroup {
 public:
  HorizontalGroup() : LineGroup(Axis::X) {}
  BOOST_DESCRIBE_CLASS(HorizontalGroup, (LineGroup), (), (), ())
};

/// Children below each other, the first one on top.
class VerticalGroup final : public LineGroup {
 public:
  VerticalGroup() : LineGroup(Axis::Y) {}
  BOOST_DESCRIBE_CLASS(VerticalGroup, (LineGroup), (), (), ())
};

/// Children in equal cells, row by row. A last row with fewer is aligned on its own.
class GridGroup final : public LayoutGroup {
 public:
  float GetContentSize(Axis axis) const override;

  Vec2 cellSize{100, 100}, spacing;
  /// 0: as many as the width has room for.
  int columns = 0;
  BOOST_DESCRIBE_CLASS(GridGroup, (LayoutGroup), (cellSize, spacing, columns), (), ())

 protected:
  std::vector<Slot> Arrange(Axis axis, float room) const override;

 private:
  int CountColumns(int children) const;
};

}  // namespace engine
