#pragma once
#include "game/game.hpp"

namespace game::assets {

/// What an asset is wanted as. The sprites of a sheet are found by the request's first key directly followed by their
/// own names.
enum class AssetType { None, Object, Sprite, SceneObject, AudioClip, DataAsset, TextAsset, SpriteSheet };

/// How the results of several keys are combined.
enum class MergeMode { UseFirst, Union, Intersection };

/// Says which assets to load: the one at an address, or all that have certain labels.
struct LoadRequest {
  std::vector<std::string> Keys;
  AssetType Type = AssetType::Object;
  assets::MergeMode MergeMode = assets::MergeMode::UseFirst;
  /// Hears how far it has come, from 0 to 1.
  std::function<void(float)> Progress;

  static LoadRequest CreateSingle(std::string address, AssetType type, std::function<void(float)> progress = {}) {
    return {{std::move(address)}, type, assets::MergeMode::UseFirst, std::move(progress)};
  }
  static LoadRequest CreateMultiple(std::vector<std::string> labels, AssetType type,
                                    std::function<void(float)> progress = {},
                                    assets::MergeMode mergeMode = assets::MergeMode::Intersection) {
    return {std::move(labels), type, mergeMode, std::move(progress)};
  }

  /// The progress doesn't count.
  bool operator==(const LoadRequest& other) const {
    return Keys == other.Keys && Type == other.Type && MergeMode == other.MergeMode;
  }
};

}  // namespace game::assets
