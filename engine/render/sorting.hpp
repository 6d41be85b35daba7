#pragma once
#include <boost/describe.hpp>
#include <compare>

#include "engine/scene/component.hpp"

namespace engine {

/// The coarse order of everything that a camera draws, the lowest first.
enum class SortingLayer {
  Background,
  BackgroundUpper,
  Default,
  BoosterOnField,
  Location,
  Location_1,
  HUD,
  HUD_1,
  HUDTutor,
  MostTop,
};
BOOST_DESCRIBE_ENUM(SortingLayer, Background, BackgroundUpper, Default, BoosterOnField, Location, Location_1, HUD,
                    HUD_1, HUDTutor, MostTop)

/// What is greater is drawn on top; among equals, what comes later in the tree.
struct Sorting {
  SortingLayer layer = SortingLayer::Default;
  int order = 0;

  auto operator<=>(const Sorting&) const = default;
};

/// A component with a place of its own in that order.
class Sorted : public Component {
 public:
  virtual Sorting GetSorting() const { return {_layer, _order}; }
  void SetSorting(Sorting sorting);
  void SetLayer(SortingLayer layer) { SetSorting({layer, _order}); }
  void SetOrder(int order) { SetSorting({_layer, order}); }

 private:
  SortingLayer _layer = SortingLayer::Default;
  int _order = 0;
  BOOST_DESCRIBE_CLASS(Sorted, (), (), (), (_layer, _order))
};

/// Moves all active drawables on and below the object to the layer; those in a sorting group go with their group.
void MoveToLayer(Object& object, SortingLayer layer);

}  // namespace engine
