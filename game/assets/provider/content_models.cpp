#include "game/assets/provider/content_models.hpp"

#include "engine/async/progress.hpp"

namespace game::assets {
namespace {

using Status = AssetLoadStatus::Status;

Status Combine(Status remote, Status local) {
  if (remote == local) return remote;
  return remote == Status::Loading || local == Status::Loading ? Status::Loading : Status::NotLoaded;
}

/// Follows its parts.
struct LiveContentModel final : ContentModel {
  LiveContentModel(std::string id, std::vector<ContentKeys> keys, const AssetLoadStatus& remote) {
    ID = std::move(id);
    Keys = std::move(keys);
    Remote = &remote;
    for (const AssetLoadStatus* part : {&remote, &std::as_const(Local)}) {
      watches.Add(part->LoadStatus.Bind([this](Status) { Follow(); }));
      watches.Add(part->Progress.Bind([this](float) { Follow(); }));
    }
  }
  void Follow() {
    General.LoadStatus.Set(Combine(Remote->LoadStatus.Get(), Local.LoadStatus.Get()));
    General.Progress.Set(std::clamp(Remote->Progress.Get() + 0.5f * Local.Progress.Get(), 0.0f, 1.0f));
  }
  Bag watches;
};

AssetRequest ToEngine(const ContentKeys& keys) {
  return {keys.Keys, keys.IsSpriteSheet ? AssetKind::Sheet : AssetKind::Any, Merge(keys.MergeMode)};
}

}  // namespace

Task<std::shared_ptr<ContentModel>> ContentModels::Create(std::string contentId, std::vector<ContentKeys> keys) {
  co_await _downloader->UpdateLoadStatuses({{contentId, keys}});
  auto& remote = _downloader->GetLoadStatus(contentId);
  std::shared_ptr<ContentModel> model = std::make_shared<LiveContentModel>(contentId, std::move(keys), remote);
  if (remote.LoadStatus.Get() != Status::NotLoaded) UpdateLocal(*model);
  _models.push_back(model);
  co_return model;
}

Task<> ContentModels::Load(const void* holder, std::shared_ptr<ContentModel> model, ContentLoadType type,
                           OnError onError, Token token) {
  if (type != ContentLoadType::Local)
    co_await _downloader->LoadContentAssets({{model->ID, model->Keys}}, std::move(onError), token);
  if (type != ContentLoadType::Remote && model->Remote->LoadStatus.Get() == Status::Loaded)
    co_await LoadLocal(holder, model, token);
}

Task<> ContentModels::LoadLocal(const void* holder, std::shared_ptr<ContentModel> model, Token token) {
  struct Guard {
    ~Guard() { models.UpdateLocal(model); }
    ContentModels& models;
    ContentModel& model;
  } guard{*this, *model};
  model->Local.LoadStatus.Set(Status::Loading);

  CompositeProgress progress;
  auto watch = progress.GetValue().Bind([&](float value) { model->Local.Progress.Set(value); });
  std::vector<AssetRequest> requests;
  for (auto& keys : model->Keys) {
    requests.push_back(ToEngine(keys));
    requests.back().progress = progress.AddPart();
  }
  co_await _assets.Preload(holder, std::move(requests), token);
}

void ContentModels::UpdateLocal(ContentModel& model) const {
  bool isLoaded = std::ranges::all_of(model.Keys, [this](auto& keys) { return _assets.IsHeld(ToEngine(keys)); });
  model.Local.LoadStatus.Set(isLoaded ? Status::Loaded : Status::NotLoaded);
  model.Local.Progress.Set(isLoaded ? 1 : 0);
}

void ContentModels::Update() {
  std::erase_if(_models, [](auto& model) { return model.expired(); });
  for (auto& known : std::vector(_models))
    if (auto model = known.lock(); model && model->Local.LoadStatus.Get() == Status::Loaded) UpdateLocal(*model);
}

}  // namespace game::assets
