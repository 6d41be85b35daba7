#pragma once
#include <list>

#include "engine/assets/asset_class.hpp"
#include "engine/async/task.hpp"
#include "engine/container/implements.hpp"
#include "engine/draw/sprite.hpp"
#include "engine/sound/sound.hpp"

namespace engine {

/// Which assets are wanted. The sprites of a sheet are then found by the first key directly followed by their names.
struct AssetRequest {
  std::vector<std::string> keys;
  AssetKind kind = AssetKind::Any;
  Merge merge = Merge::First;
  std::function<void(float)> progress = {};  ///< from 0 to 1
};

/// What was loaded together, without a holder; invalid where that failed.
struct AssetHandle {
  int id = 0;
  explicit operator bool() const { return id != 0; }
};

class World;

struct AssetError : std::runtime_error {
  using runtime_error::runtime_error;
};

/// Keeps assets in memory for those who hold them.
///
/// Releasing gives up a claim, never what is still to be seen or heard. What nobody claims any more goes one by one,
/// from the next frame on, and never while something is being loaded.
class Assets {
 public:
  Assets(World& world, const Catalogue& catalogue) : _world(world), _catalogue(catalogue) {}
  ~Assets() { scope.Close(); }

  // ---- for a holder: any object, which is told by its place in memory
  /// Ends when everything can be shown; what is there already costs nothing. Releasing it meanwhile cancels it.
  Task<> Preload(const void* holder, std::vector<AssetRequest> requests, Token token = {});
  /// The same before it returns.
  void Load(const void* holder, const AssetRequest& request);
  void Release(const void* holder, const AssetRequest& request);
  void ReleaseAll(const void* holder);
  /// These give back one use of each asset, and its claim only when no use is left. False if any stays.
  bool TryRelease(const void* holder, const AssetRequest& request);
  bool TryReleaseAll(const void* holder);

  /// A loaded asset, by its name, which counts as one use. T is Sprite, SoundClip, std::string for a text, Object for a
  /// template, or a class or interface that one of its components has. Never loads: null, and logged, when it isn't
  /// there.
  template <class T>
  T* Get(std::string_view name) {
    return static_cast<T*>(Get(AssetClassOf<T>(), name));
  }
  template <class T>
  bool Has(std::string_view name) {
    return Has(AssetClassOf<T>(), name);
  }
  void* Get(AssetClass type, std::string_view name);
  bool Has(AssetClass type, std::string_view name);
  /// Does somebody hold everything that the request finds?
  bool IsHeld(const AssetRequest& request) const;

  // ---- without a holder
  /// What is there already comes at once. The handle is invalid if nothing could be loaded.
  Task<AssetHandle> Fetch(AssetRequest request);
  /// Before it returns.
  AssetHandle FetchNow(const AssetRequest& request);
  /// The first asset of this type among those that were fetched together.
  template <class T>
  T* Get(AssetHandle handle) {
    return static_cast<T*>(Get(AssetClassOf<T>(), handle));
  }
  void* Get(AssetClass type, AssetHandle handle);
  void Release(AssetHandle handle);
  /// All that was fetched from there.
  void Release(std::string_view address);

  /// Every asset that can't be loaded.
  Signal<const AssetError&> failed;

  Scope scope;

 private:
  struct Loaded {
    const AssetEntry* entry;
    std::vector<const void*> holders;
    std::shared_ptr<const Atlas> sheet;
    SoundClip sound;
    std::string text;
    Object* tree = nullptr;
    std::pair<unsigned, unsigned> pictures;  ///< that the template has asked for, as counts of `Texture`
  };
  /// One of the assets with a name, and how often it was handed out.
  struct Named {
    Loaded* source;
    Sprite sprite;
    int uses = 0;
  };
  using Name = std::pair<AssetKind, std::string>;
  struct Preloading {
    const void* holder;
    std::vector<AssetRequest> requests;
    bool isCancelled = false;
  };

  std::vector<const AssetEntry*> Find(const AssetRequest& request) const;
  /// Loads it if need be; its pictures may still be on their way. Null if that failed.
  Loaded* Claim(const void* holder, const AssetEntry& entry, const AssetRequest& request);
  void Read(Loaded& asset) const;
  static bool IsReady(const Loaded& asset);
  void AddNames(Loaded& asset, const std::string& prefix);
  void AddName(Name name, Loaded& asset, Sprite sprite = {});
  static void* GetValue(AssetClass type, Named& named);

  void Drop(const void* holder, const std::vector<Loaded*>& assets);
  bool TryDrop(const void* holder, std::vector<Loaded*> assets);
  AssetHandle Finish(int id);
  std::vector<Loaded*> GetHeld(const void* holder);
  std::vector<Loaded*> GetHeld(const void* holder, const AssetRequest& request);
  /// Unloads what nobody claims, until nothing is left of it.
  Task<> Sweep();

  World& _world;
  const Catalogue& _catalogue;
  std::map<std::string, Loaded, std::less<>> _loaded;
  std::multimap<Name, Named> _names;  // a name stands for the first that bears it
  std::list<Preloading> _preloads;
  std::map<int, std::string> _fetched;  // the addresses of handles, which are holders too
  int _lastHandle = 0;
  bool _isSweeping = false;
};

}  // namespace engine
