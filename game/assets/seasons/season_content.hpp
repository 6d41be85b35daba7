#pragma once
#include "engine/container/container.hpp"
#include "game/assets/api/content.hpp"
#include "game/collections/api/collections.hpp"
#include "game/data/api/seasons.hpp"

namespace game::assets {

/// Knows what belongs to each season.
struct IClassicSeasonContentProvider {
  virtual ~IClassicSeasonContentProvider() = default;
  virtual const std::vector<ContentEntity>& AllSeasonContent() const = 0;
  /// Once; seasons that come into the game later wait for the next start.
  virtual void CreateSeasonContent() = 0;
  /// Null for a season that isn't in the game.
  virtual const ContentEntity* TryGetSeasonContent(std::string_view seasonId) const = 0;
  bool HasContent(std::string_view seasonId) const { return TryGetSeasonContent(seasonId); }
};

class ClassicSeasonContentProvider final : public Implements<IClassicSeasonContentProvider> {
 public:
  ClassicSeasonContentProvider(data::ISeasonConfigsProvider& seasons,
                               data::ISheetDataProvider<collections::CollectionConfig>& collections)
      : _seasons(seasons), _collections(collections) {}

  const std::vector<ContentEntity>& AllSeasonContent() const override { return _content; }
  void CreateSeasonContent() override;
  const ContentEntity* TryGetSeasonContent(std::string_view seasonId) const override;

 private:
  /// The season's own assets, the stock of things that most seasons share, and its collections.
  ContentEntity MakeContent(const data::ISeasonConfig& season) const;

  data::ISeasonConfigsProvider& _seasons;
  data::ISheetDataProvider<collections::CollectionConfig>& _collections;
  std::vector<ContentEntity> _content;
};

}  // namespace game::assets
