#pragma once
#include "engine/async/property.hpp"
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

  /// A key without a tab leaves all of them off.
  void Select(std::string key);
  const Property<std::string>& GetCurrent() const { return _selected; }

 private:
  /// The parent of the pages; they may also be missing.
  Ref<Object> _pages;
  std::string _current;
  BOOST_DESCRIBE_CLASS(TabsGroup, (), (), (), (_pages, _current))

  Property<std::string> _selected;
};

}  // namespace engine
