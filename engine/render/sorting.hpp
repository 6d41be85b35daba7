#pragma once
#include <boost/describe.hpp>
#include <compare>

namespace engine {

class Object;

/// The coarse order of everything that a camera draws, the lowest first.
enum class SortingLayer {
  Background,
  BackgroundUpper,
  Default,
  Location,
  Location_1,
  BoosterOnField,
  HUD,
  HUD_1,
  HUDTutor,
  MostTop,
};
BOOST_DESCRIBE_ENUM(SortingLayer, Background, BackgroundUpper, Default, Location, Location_1, BoosterOnField, HUD,
                    HUD_1, HUDTutor, MostTop)

/// What is greater is drawn on top; among equals, what comes later in the tree.
struct Sorting {
  SortingLayer layer = SortingLayer::Default;
  int order = 0;

  auto operator<=>(const Sorting&) const = default;
};

/// Moves all active drawables on and below the object to the layer; those in a sorting group go with their group.
void MoveToLayer(Object& object, SortingLayer layer);

}  // namespace engine
