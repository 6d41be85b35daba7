#pragma once
#include <deque>
#include <set>

namespace engine {

/// What an asset can be wanted as. A data object is a component that lies in a template and never runs.
enum class AssetKind { None, Any, Sprite, Template, Sound, Data, Text, Sheet };
BOOST_DESCRIBE_ENUM(AssetKind, None, Any, Sprite, Template, Sound, Data, Text, Sheet)

/// How the assets found by several keys are combined: those of the first key that has any, all, or the common ones.
enum class Merge { First, Union, Intersection };

struct AssetEntry {
  std::string address;  ///< what code asks for
  std::string id;       ///< where it comes from; no two assets share one
  AssetKind kind = AssetKind::None;
  std::vector<std::string> labels;
  std::string name;    ///< its own
  std::string bundle;  ///< that brings it; empty if it is in the build
};

/// Knows which assets there are.
class Catalogue {
 public:
  /// Everything in a folder of baked content and in the bundles that it knows. Its `labels.json` lists the assets of
  /// each label by address or id, where * stands for anything. A name without any assets is one that code asks for, but
  /// that has yet to be made.
  static Catalogue Read(const std::filesystem::path& folder);

  void Add(AssetEntry entry) { _entries.push_back(std::move(entry)); }
  /// Keys are addresses, labels, and ids where an address isn't enough.
  std::vector<const AssetEntry*> Find(std::span<const std::string> keys, AssetKind kind, Merge merge) const;
  /// Is it known that there is nothing yet for these keys?
  bool IsAwaited(std::span<const std::string> keys) const;

 private:
  std::set<std::string> _awaited;
  std::deque<AssetEntry> _entries;
};

}  // namespace engine
