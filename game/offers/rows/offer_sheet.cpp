#include "game/offers/rows/offer_sheet.hpp"

#include "engine/log/logger.hpp"

namespace game::offers {
namespace {

const Logger kLogger("Offers");

template <class Row>
bool TakeProduct(const data::ISheetDataProvider<Row>& sheet, Offer& offer) {
  const auto& rows = sheet.GetSheetData();
  const auto row = rows.find(offer.OfferIds.front());
  if (row == rows.end()) return false;
  offer.ProductId = row->second.ProductId;
  offer.IsLasting = row->second.ProductType == data::ProductType::NonConsumable;
  offer.PriceUsd = row->second.GetProductPrice();
  offer.Discount = float(row->second.discount);
  return data::IsPurchasableProduct(offer.ProductId);
}

bool ReadDuration(const OfferConfigData& row, Offer& offer) {
  return !row.AdditionalValues.empty() && Codec<int>::SetText(offer.DurationSeconds, row.AdditionalValues.front()) &&
         offer.DurationSeconds > 0;
}

}  // namespace

const std::vector<Offer>& OfferSheet::GetOffers() const {
  if (_offers) return *_offers;
  _offers.emplace();
  for (auto& [id, row] : _rows.GetSheetData()) {
    Offer offer;
    if (const auto fault = Read(row, offer); fault.empty())
      _offers->push_back(std::move(offer));
    else
      kLogger.Warning("{0} is left out: {1}", id, fault);
  }
  return *_offers;
}

const Offer* OfferSheet::Find(std::string_view id) const {
  const auto found = std::ranges::find(GetOffers(), id, &Offer::Id);
  return found == GetOffers().end() ? nullptr : &*found;
}

std::string_view OfferSheet::Read(const OfferConfigData& row, Offer& offer) const {
  offer = {.Id = row.ID,
           .Type = row.Type,
           .Access = row.Access,
           .OfferIds = row.OfferIds,
           .CancellationIds = row.CancellationIds};
  const auto condition = ParseCondition(row.Reason, row.Value);
  if (!condition) return "it can't wait for that value";
  offer.Condition = *condition;
  using enum OfferType;
  if (offer.Type == None || offer.OfferIds.empty()) return "it offers nothing";
  const bool hasStages = offer.Type == Finite || offer.Type == Chain;
  if ((hasStages || offer.Type == LimitedTime) && !ReadDuration(row, offer)) return "it has no end";
  if (hasStages) return ReadStages(offer);
  const bool isSold = (offer.Type != Chest && TakeProduct(_oneTime, offer)) || TakeProduct(_chests, offer);
  return isSold ? "" : "it sells nothing";
}

std::string_view OfferSheet::ReadStages(Offer& offer) const {
  const StageRows rows = GetStageRows(_stages, offer.OfferIds);
  if (rows.empty()) return "it has no stages";
  if (std::ranges::any_of(rows, [](auto* row) { return row->ItemsCount < 0; }))
    return "a stage asks for less than nothing";
  const bool isLastFree = std::ranges::all_of(
      rows, [&](auto* row) { return row->ProgressiveOfferID != offer.OfferIds.back() || row->IsFree(); });
  // It begins anew with everything found already.
  if (offer.Type == OfferType::Chain && isLastFree) return "its last list would be free for ever";
  const auto sold = std::ranges::find_if(rows, &OfferStageData::IsPurchasable);
  if (sold != rows.end()) offer.ProductId = (*sold)->ProductId;
  return {};
}

}  // namespace game::offers
