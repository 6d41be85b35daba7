#include "game/lobby/seasons/season_purchase_service.hpp"

#include "engine/scene/world.hpp"
#include "engine/ui/image.hpp"

namespace game::lobby {

std::string SeasonPurchaseService::GetProductID(std::string_view seasonId) const {
  const auto* season = dynamic_cast<const data::IPremiumSeasonConfig*>(&_seasons.GetSeasonConfig(seasonId));
  const auto& products = _products.GetSheetData();
  const auto product = season ? products.find(season->GetProductID()) : products.end();
  return product == products.end() ? "" : product->second.GetStoreProductId();
}

void SeasonPurchaseService::UnlockSeason(std::string_view seasonId) {
  if (IsSeasonUnlocked(seasonId)) return;
  _owned.GetData().AddSeason(std::string(seasonId));
  _unlocked.Emit(std::string(seasonId));
}

bool SeasonPurchaseService::TryDraw(const data::IReward& reward, Object& place) const {
  if (!CanReceive(reward)) return false;
  Object& season = place.GetWorld().templates.Instantiate("RewardedSeason", place);
  season.FindChild("picture")->Need<Image>().SetSprite(GetSprite(reward));
  return true;
}

}  // namespace game::lobby
