#pragma once
#include "game/assets/api/content_label.hpp"
#include "game/assets/api/load_request.hpp"

// Short forms for lists of requests. Most assets are templates.
namespace game::assets {

using Label = ContentLabel;

inline LoadRequest At(std::string address, AssetType type = AssetType::SceneObject) {
  return LoadRequest::CreateSingle(std::move(address), type);
}
/// Those that have all these labels.
inline LoadRequest With(std::vector<std::string> labels, AssetType type = AssetType::SceneObject) {
  return LoadRequest::CreateMultiple(std::move(labels), type);
}

}  // namespace game::assets
