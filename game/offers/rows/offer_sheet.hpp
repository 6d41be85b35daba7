#pragma once
#include "game/offers/rows/offer.hpp"
#include "game/offers/stages/stages.hpp"

namespace game::offers {

/// All offers of the tables, in their order. What can't be offered is left out, with a line in the log.
class OfferSheet {
 public:
  OfferSheet(const data::ISheetDataProvider<OfferConfigData>& offers,
             const data::ISheetDataProvider<OneTimeOfferData>& oneTime,
             const data::ISheetDataProvider<OfferChestGrouped>& chests,
             const data::ISheetDataProvider<OfferStageData>& stages)
      : _rows(offers), _oneTime(oneTime), _chests(chests), _stages(stages) {}

  /// Read when they are first asked for.
  const std::vector<Offer>& GetOffers() const;
  /// Null if there is none.
  const Offer* Find(std::string_view id) const;

 private:
  /// Empty if all is well with it, otherwise what is wrong.
  std::string_view Read(const OfferConfigData& row, Offer& offer) const;
  std::string_view ReadStages(Offer& offer) const;

  const data::ISheetDataProvider<OfferConfigData>& _rows;
  const data::ISheetDataProvider<OneTimeOfferData>& _oneTime;
  const data::ISheetDataProvider<OfferChestGrouped>& _chests;
  const data::ISheetDataProvider<OfferStageData>& _stages;
  mutable std::optional<std::vector<Offer>> _offers;
};

}  // namespace game::offers
