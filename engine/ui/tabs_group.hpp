#pragma once
#include "engine/async/property.hpp"
#include "engine/motion/tween.hpp"
#include "engine/scene/object.hpp"

namespace engine {

/// Shows one page at a time. Its children that are toggles are the tabs, and each has the name of its page:
///
///     <object name="tabs"><TabsGroup pages="../pages" current="coins"/>
///       <use template="Tab" name="coins" text="…"/><use template="Tab" name="hats" text="…"/>
///     </object>
///     <object name="pages"><object name="coins">…</object><object name="hats">…</object></object>
class TabsGroup final : public Component {
 public:
  void OnCreated() override;

  /// A key without a tab leaves all of them off. Everybody is told, even if it was selected already; a press on the
  /// selected tab changes nothing.
  void Select(std::string key);
  const Property<std::string>& GetCurrent() const { return _selected; }

 private:
  /// The parent of the pages; they may also be missing.
  Ref<Object> _pages;
  std::string _current;
  BOOST_DESCRIBE_CLASS(TabsGroup, (), (), (), (_pages, _current))

  Property<std::string> _selected;
};

/// Lets a tab's picture rise while it is the selected one: `<TabView graphic="picture" moveUpDelta="30"/>`.
class TabView final : public Component {
 public:
  void OnCreated() override { _rest = _graphic->transform.GetAnchoredPosition().y; }
  void OnEnabled() override { PlaceAt(GetHeight()); }
  void OnDisabled() override { PlaceAt(_rest); }

  void SetSelected(bool isSelected);

 private:
  float GetHeight() const { return _isSelected ? _rest + _moveUpDelta : _rest; }
  /// At once.
  void PlaceAt(float height);

  Ref<Object> _graphic;
  float _moveUpDelta = 0;
  BOOST_DESCRIBE_CLASS(TabView, (), (), (), (_graphic, _moveUpDelta))

  float _rest = 0;
  bool _isSelected = false;
  Tween _move;
};

}  // namespace engine
