#pragma once
#include "engine/container/parameters.hpp"
#include "game/core/api/build_settings.hpp"
#include "game/core/api/initialization.hpp"
#include "game/data/api/remote_models.hpp"

namespace game::data {

/// Makes a product what another one is. Its price stays, unless the other one has one that really differs.
void Override(GameProduct& product, const GameProduct& other);

/// Puts the catalogue together from all tables that list products, and from what the server changes in it.
class PurchaseConfigs final
    : public Implements<IIAPProductProvider, core::IInitializable<core::LoadProgressInitializeState>> {
 public:
  PurchaseConfigs(All<IProductSheet> sheets, IRemoteModelProvider<ShopBundleContentRemoteModel>& contents,
                  const core::BuildSettings& settings)
      : _sheets(std::move(sheets)), _contents(contents), _settings(settings) {}

  /// Reads the tables.
  void Initialization() override;
  const std::vector<GameProduct>& GetAllProductsList() const override { return _products; }
  GameProduct GetProduct(std::string_view storeId) const override;

 private:
  void Add(const IAPSheetData& row);
  void ReplaceContents();

  All<IProductSheet> _sheets;
  IRemoteModelProvider<ShopBundleContentRemoteModel>& _contents;
  const core::BuildSettings& _settings;
  std::vector<GameProduct> _products;
  /// What the game gives for nothing or for a video.
  std::vector<GameProduct> _nonPurchasable;
};

}  // namespace game::data
