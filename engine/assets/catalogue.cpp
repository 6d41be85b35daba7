#include "engine/assets/catalogue.hpp"

#include <fnmatch.h>

#include "engine/assets/bundles.hpp"
#include "engine/files/disk.hpp"
#include "engine/log/logger.hpp"
#include "engine/records/json.hpp"

namespace engine {

namespace {

struct SheetSprite {
  std::string name;
};
BOOST_DESCRIBE_STRUCT(SheetSprite, (), (name))
struct Sheet {
  std::vector<SheetSprite> sprites;
};
BOOST_DESCRIBE_STRUCT(Sheet, (), (sprites))

/// For each label the addresses or ids of its assets, in which * stands for anything.
using Labels = std::map<std::string, std::vector<std::string>>;

/// Nearly all differ in the first letter.
bool Fits(const std::string& text, const std::string& pattern) {
  return (pattern[0] == text[0] || pattern[0] == '*') && fnmatch(pattern.c_str(), text.c_str(), 0) == 0;
}

std::vector<std::string> GetLabels(const Labels& all, const std::string& address, const std::string& id) {
  auto fits = [&](const std::string& pattern) { return Fits(address, pattern) || Fits(id, pattern); };
  std::vector<std::string> labels;
  for (auto& [label, assets] : all)
    if (std::ranges::any_of(assets, fits)) labels.push_back(label);
  return labels;
}

/// An empty one where the file is missing or damaged: the game then does without what only that one knows.
template <class Record>
Record ReadRecord(const std::filesystem::path& file) {
  try {
    if (const auto text = Disk::Real().Read(file)) return FromJson<Record>(*text);
  } catch (const std::exception& error) {
    Logger("Catalogue").Error(fmt::format("{}: {}", file.filename().string(), error.what()));
  }
  return {};
}

AssetKind GetKind(const std::filesystem::path& file) {
  if (*file.begin() == "server") return AssetKind::None;  // where the content server's stand-in finds its bundles
  auto extension = file.extension();
  if (extension == ".atlas") return AssetKind::Sheet;
  if (extension == ".tex" && file.has_parent_path()) return AssetKind::Sprite;  // the others belong to sheets
  if (extension == ".flac" || extension == ".ogg") return AssetKind::Sound;
  if (extension == ".xml" && (*file.begin() == "templates" || *file.begin() == "levels")) return AssetKind::Template;
  if (*file.begin() == "texts") return AssetKind::None;  // translations are read as a whole
  if (extension == ".json" || extension == ".csv" || extension == ".txt") return AssetKind::Text;
  return AssetKind::None;
}

}  // namespace

Catalogue Catalogue::Read(const std::filesystem::path& folder) {
  Catalogue catalogue;
  const auto labels = ReadRecord<Labels>(folder / "labels.json");
  for (auto& [label, assets] : labels)
    if (assets.empty()) catalogue._awaited.insert(label);

  auto add = [&](std::string name, std::string id, AssetKind kind, std::string bundle = {}) {
    if (kind != AssetKind::None) catalogue.Add({name, id, kind, GetLabels(labels, name, id), name, std::move(bundle)});
  };
  std::set<std::filesystem::path> files;  // in an order that is the same on every device
  constexpr auto kLinksToo = std::filesystem::directory_options::follow_directory_symlink;
  for (auto& entry : std::filesystem::recursive_directory_iterator(folder, kLinksToo))
    files.insert(entry.path().lexically_relative(folder));
  const auto getId = [](const std::filesystem::path& file) {
    return GetKind(file) == AssetKind::Sprite ? file.parent_path() / file.stem() : file;
  };
  for (auto& file : files) {
    AssetKind kind = GetKind(file);
    add(file.stem(), getId(file), kind);
    if (kind == AssetKind::Sheet)
      for (auto& sprite : ReadRecord<Sheet>(folder / file).sprites)
        add(sprite.name, file.stem() / sprite.name, AssetKind::Sprite);
  }
  for (auto& bundle : ReadBundles(folder))
    for (auto& [path, size, hash] : bundle.files)
      add(std::filesystem::path(path).stem(), getId(path), GetKind(path), bundle.name);
  return catalogue;
}

std::vector<const AssetEntry*> Catalogue::Find(std::span<const std::string> keys, AssetKind kind, Merge merge) const {
  auto has = [](const AssetEntry& entry, const std::string& key) {
    return entry.address == key || entry.id == key || std::ranges::count(entry.labels, key) > 0;
  };
  auto fits = [&](const AssetEntry& entry) {
    return kind == AssetKind::Any || kind == entry.kind ||
           (kind == AssetKind::Data && entry.kind == AssetKind::Template);
  };
  std::vector<const AssetEntry*> found;
  for (std::size_t first = 0; first < keys.size() && found.empty(); ++first) {
    auto wanted = merge == Merge::First ? keys.subspan(first, 1) : keys;
    for (auto& entry : _entries) {
      auto count = std::ranges::count_if(wanted, [&](auto& key) { return has(entry, key); });
      bool isFound = merge == Merge::Intersection ? count == std::ssize(wanted) : count > 0;
      if (isFound && fits(entry)) found.push_back(&entry);
    }
    if (merge != Merge::First) break;
  }
  return found;
}

bool Catalogue::IsAwaited(std::span<const std::string> keys) const {
  return std::ranges::any_of(keys, [this](auto& key) { return _awaited.contains(key); });
}

}  // namespace engine
