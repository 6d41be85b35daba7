#pragma once
#include <boost/describe.hpp>
#include <boost/mp11.hpp>

#include "game/game.hpp"

namespace game::currencies {

/// How a price that was just paid rises from its button: lengths in the units of canvases, times in seconds.
struct ItemSpendAnimationSettings {
  float FontSize = 0, ShowHideDuration = 0, StayDuration = 0, Distance = 0;
  int SortingOrder = 10000;
  BOOST_DESCRIBE_CLASS(ItemSpendAnimationSettings, (),
                       (FontSize, ShowHideDuration, StayDuration, Distance, SortingOrder), (), ())
};

/// Whose value counts: the base's, the other's, or the other's only where the base has none.
enum class MergeConflictResolveStrategy { UseBase, UseIncome, UseIncomeIfDefault };

inline ItemSpendAnimationSettings Merge(const ItemSpendAnimationSettings& base,
                                        const ItemSpendAnimationSettings& income,
                                        MergeConflictResolveStrategy strategy) {
  using enum MergeConflictResolveStrategy;
  ItemSpendAnimationSettings merged;
  boost::mp11::mp_for_each<boost::describe::describe_members<ItemSpendAnimationSettings, boost::describe::mod_public>>(
      [&, unset = merged](auto member) {
        constexpr auto field = decltype(member)::pointer;
        const bool isUnset = base.*field == unset.*field;
        merged.*field =
            strategy == UseIncome || (strategy == UseIncomeIfDefault && isUnset) ? income.*field : base.*field;
      });
  return merged;
}

}  // namespace game::currencies
