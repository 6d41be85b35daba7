#include "engine/assets/assets.hpp"

#include <fstream>
#include <set>

#include "engine/async/waits.hpp"
#include "engine/files/content.hpp"
#include "engine/log/logger.hpp"
#include "engine/scene/component_type.hpp"
#include "engine/scene/world.hpp"

namespace engine {

namespace {

const Logger kLogger("Assets");

std::string Join(const std::vector<std::string>& keys) { return fmt::format("{}", fmt::join(keys, ",")); }

/// Lets a frame be drawn when the work since the last one has taken long enough.
class Pace {
 public:
  bool IsLate() const { return std::chrono::steady_clock::now() - _start > std::chrono::milliseconds(8); }
  void Restart() { _start = std::chrono::steady_clock::now(); }

 private:
  std::chrono::steady_clock::time_point _start = std::chrono::steady_clock::now();
};

}  // namespace

// ---- loading

std::vector<const AssetEntry*> Assets::Find(const AssetRequest& request) const {
  auto found = _catalogue.Find(request.keys, request.kind, request.merge);
  if (found.empty() && !_catalogue.IsAwaited(request.keys))
    kLogger.Error("No resource locations found {0}", Join(request.keys));
  return found;
}

Task<> Assets::Preload(const void* holder, std::vector<AssetRequest> requests, Token token) {
  auto preload = _preloads.insert(_preloads.end(), {holder, std::move(requests)});
  struct Guard {
    ~Guard() { list.erase(preload); }
    std::list<Preloading>& list;
    std::list<Preloading>::iterator preload;
  } guard{_preloads, preload};

  std::vector<std::string_view> claimed;  // their ids
  Pace pace;
  auto pause = [&]() -> Task<> {
    co_await NextFrame().With(token);
    if (preload->isCancelled) throw Cancelled{};
    pace.Restart();
  };
  for (std::size_t i = 0; i < preload->requests.size(); ++i) {
    const AssetRequest request = preload->requests[i];
    auto entries = Find(request);
    for (std::size_t n = 0; n < entries.size(); ++n) {
      if (!_loaded.contains(entries[n]->id) && pace.IsLate()) co_await pause();
      if (preload->requests[i].kind == AssetKind::None) break;  // released meanwhile
      if (Claim(holder, *entries[n], request)) claimed.push_back(entries[n]->id);
      if (request.progress) request.progress(float(n + 1) / float(entries.size()));
    }
  }
  auto isReady = [this](std::string_view id) {
    auto asset = _loaded.find(id);
    return asset == _loaded.end() || IsReady(asset->second);  // released meanwhile
  };
  while (!std::ranges::all_of(claimed, isReady)) co_await pause();
}

void Assets::Load(const void* holder, const AssetRequest& request) {
  for (auto* entry : Find(request)) Claim(holder, *entry, request);
  Texture::WaitForAll();
}

Assets::Loaded* Assets::Claim(const void* holder, const AssetEntry& entry, const AssetRequest& request) {
  auto [found, isNew] = _loaded.try_emplace(entry.id);
  Loaded& asset = found->second;
  if (isNew) {
    asset.entry = &entry;
    try {
      Read(asset);
    } catch (const std::exception& error) {
      _loaded.erase(found);
      AssetError problem(fmt::format("{} can't be loaded: {}", entry.id, error.what()));
      kLogger.Error("{0}", problem.what());
      failed.Emit(problem);
      return nullptr;
    }
  }
  AddNames(asset, entry.kind == AssetKind::Sheet ? request.keys.front() : "");
  if (std::ranges::count(asset.holders, holder) == 0) asset.holders.push_back(holder);
  return &asset;
}

void Assets::Read(Loaded& asset) const {
  const AssetEntry& entry = *asset.entry;
  auto require = [](bool isThere) {
    if (!isThere) throw AssetError("it is missing");
  };
  if (entry.kind == AssetKind::Template) {
    asset.pictures.first = Texture::CountLoads();
    require(asset.tree = _world.templates.Get(entry.name));
    asset.pictures.second = Texture::CountLoads();
  } else if (entry.kind == AssetKind::Sound) {
    require((asset.sound = Sound::Load(entry.name)) != nullptr);
  } else if (entry.kind == AssetKind::Text) {
    std::ifstream file(FindContent(entry.id), std::ios::binary);
    require(bool(file));
    asset.text.assign(std::istreambuf_iterator<char>(file), {});
  } else {
    asset.sheet = entry.kind == AssetKind::Sprite ? Atlas::LoadWith(entry.id)
                                                  : Atlas::Load(std::filesystem::path(entry.id).stem());
    require(entry.kind == AssetKind::Sprite ? bool(asset.sheet->Find(entry.name)) : !asset.sheet->GetSprites().empty());
  }
}

bool Assets::IsReady(const Loaded& asset) {
  return asset.sheet ? asset.sheet->IsReady() : Texture::HaveArrived(asset.pictures.first, asset.pictures.second);
}

void Assets::AddNames(Loaded& asset, const std::string& prefix) {
  const AssetEntry& entry = *asset.entry;
  if (entry.kind == AssetKind::Sheet) {
    for (auto& sprite : asset.sheet->GetSprites())
      AddName({AssetKind::Sprite, prefix + sprite.GetName()}, asset, asset.sheet->Find(sprite.GetName()));
  } else {
    AddName({entry.kind, entry.name}, asset,
            entry.kind == AssetKind::Sprite ? asset.sheet->Find(entry.name) : Sprite());
  }
}

void Assets::AddName(Name name, Loaded& asset, Sprite sprite) {
  auto [first, last] = _names.equal_range(name);
  if (std::any_of(first, last, [&](auto& known) { return known.second.source == &asset; })) return;
  _names.emplace_hint(last, std::move(name), Named{&asset, std::move(sprite)});
}

// ---- handing out

void* Assets::GetValue(AssetClass type, Named& named) {
  Loaded& asset = *named.source;
  if (type.kind == AssetKind::Sprite) return named.sprite ? &named.sprite : nullptr;
  if (type.kind == AssetKind::Sound) return asset.sound ? &asset.sound : nullptr;
  if (type.kind == AssetKind::Text) return asset.entry->kind == AssetKind::Text ? &asset.text : nullptr;
  return asset.tree ? type.findIn(*asset.tree) : nullptr;
}

void* Assets::Get(AssetClass type, std::string_view name) {
  auto [found, last] = _names.equal_range({type.kind, std::string(name)});
  void* value = found == last ? nullptr : GetValue(type, found->second);
  if (value)
    ++found->second.uses;
  else
    kLogger.Error("\"{0}\" isn't loaded", std::string(name));
  return value;
}

bool Assets::Has(AssetClass type, std::string_view name) {
  auto [found, last] = _names.equal_range({type.kind, std::string(name)});
  return found != last && GetValue(type, found->second);
}

bool Assets::IsHeld(const AssetRequest& request) const {
  return std::ranges::all_of(_catalogue.Find(request.keys, request.kind, request.merge), [this](auto* entry) {
    auto found = _loaded.find(entry->id);
    return found != _loaded.end() && !found->second.holders.empty();
  });
}

// ---- releasing

std::vector<Assets::Loaded*> Assets::GetHeld(const void* holder) {
  std::vector<Loaded*> held;
  for (auto& [id, asset] : _loaded)
    if (std::ranges::count(asset.holders, holder) > 0) held.push_back(&asset);
  return held;
}

std::vector<Assets::Loaded*> Assets::GetHeld(const void* holder, const AssetRequest& request) {
  auto held = GetHeld(holder);
  auto wanted = _catalogue.Find(request.keys, request.kind, request.merge);
  std::erase_if(held, [&](Loaded* asset) { return std::ranges::count(wanted, asset->entry) == 0; });
  return held;
}

void Assets::Release(const void* holder, const AssetRequest& request) {
  for (auto& preload : _preloads)
    for (auto& waiting : preload.requests)
      if (preload.holder == holder && waiting.keys == request.keys && waiting.kind == request.kind)
        waiting.kind = AssetKind::None;
  Drop(holder, GetHeld(holder, request));
}

void Assets::ReleaseAll(const void* holder) {
  for (auto& preload : _preloads) preload.isCancelled |= preload.holder == holder;
  Drop(holder, GetHeld(holder));
}

void Assets::Drop(const void* holder, const std::vector<Loaded*>& assets) {
  for (Loaded* asset : assets) std::erase(asset->holders, holder);
  if (!assets.empty() && !std::exchange(_isSweeping, true)) scope.Start([this] { return Sweep(); });
}

bool Assets::TryRelease(const void* holder, const AssetRequest& request) {
  return TryDrop(holder, GetHeld(holder, request));
}

bool Assets::TryReleaseAll(const void* holder) { return TryDrop(holder, GetHeld(holder)); }

bool Assets::TryDrop(const void* holder, std::vector<Loaded*> assets) {
  std::set<Loaded*> used;
  for (auto& [name, named] : _names)
    if (std::ranges::count(assets, named.source) > 0 && (named.uses = std::max(named.uses - 1, 0)) > 0)
      used.insert(named.source);
  std::erase_if(assets, [&](Loaded* asset) { return used.contains(asset); });
  Drop(holder, assets);
  return used.empty();
}

Task<> Assets::Sweep() {
  auto isUnclaimed = [](auto& loaded) { return loaded.second.holders.empty(); };
  for (;;) {
    co_await NextFrame();
    if (!_preloads.empty()) continue;
    auto asset = std::ranges::find_if(_loaded, isUnclaimed);
    if (asset == _loaded.end()) break;
    for (Pace pace; asset != _loaded.end() && !pace.IsLate(); asset = std::ranges::find_if(_loaded, isUnclaimed)) {
      std::erase_if(_names, [&](auto& named) { return named.second.source == &asset->second; });
      if (asset->second.tree) _world.templates.Drop(asset->second.entry->name);
      _loaded.erase(asset);
    }
  }
  _isSweeping = false;
}

// ---- without a holder

AssetHandle Assets::Finish(int id) {
  auto fetched = _fetched.find(id);
  if (fetched == _fetched.end()) return {};  // released meanwhile
  if (!GetHeld(&fetched->second).empty()) return {id};
  _fetched.erase(fetched);
  return {};
}

Task<AssetHandle> Assets::Fetch(AssetRequest request) {
  int id = ++_lastHandle;
  const void* holder = &_fetched.emplace(id, request.keys.front()).first->second;
  struct Guard {
    ~Guard() { assets.Release(handle); }
    Assets& assets;
    AssetHandle handle;
  } guard{*this, {id}};
  co_await Preload(holder, {std::move(request)});
  co_return std::exchange(guard.handle, {}).id ? Finish(id) : AssetHandle();
}

AssetHandle Assets::FetchNow(const AssetRequest& request) {
  int id = ++_lastHandle;
  Load(&_fetched.emplace(id, request.keys.front()).first->second, request);
  return Finish(id);
}

void* Assets::Get(AssetClass type, AssetHandle handle) {
  auto fetched = _fetched.find(handle.id);
  if (fetched == _fetched.end()) return nullptr;
  for (Loaded* asset : GetHeld(&fetched->second))
    for (auto& [name, named] : _names)
      if (named.source == asset)
        if (void* value = GetValue(type, named)) return value;
  return nullptr;
}

void Assets::Release(AssetHandle handle) {
  auto fetched = _fetched.find(handle.id);
  if (fetched == _fetched.end()) return;
  ReleaseAll(&fetched->second);
  _fetched.erase(fetched);
}

void Assets::Release(std::string_view address) {
  std::vector<int> ids;
  for (auto& [id, from] : _fetched)
    if (from == address) ids.push_back(id);
  for (int id : ids) Release(AssetHandle{id});
}

}  // namespace engine
