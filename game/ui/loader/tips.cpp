#include "game/ui/loader/tips.hpp"

#include "engine/files/preferences.hpp"
#include "game/tutorials/api/tutorials.hpp"

namespace game::ui {
namespace {

constexpr std::string_view kPreloaderTipKey = "games.zelmor.preloader_tip";

/// Which tip of each mode was the last.
struct PreloaderTipsModelContainer {
  int ClassicTipPosition = 0, EventTipPosition = 0, JourneyTipPosition = 0;
  bool IsShownCollectionTip = false;
  BOOST_DESCRIBE_CLASS(PreloaderTipsModelContainer, (),
                       (ClassicTipPosition, EventTipPosition, JourneyTipPosition, IsShownCollectionTip), (), ())

  int& At(TipsGameMode mode) {
    return mode == TipsGameMode::Event     ? EventTipPosition
           : mode == TipsGameMode::Journey ? JourneyTipPosition
                                           : ClassicTipPosition;
  }
};

}  // namespace

const PreloaderTipConfig* SelectTipsProvider::Find(TipsGameMode mode, auto matches) const {
  for (auto& [id, tip] : _tips.GetSheetData())
    if (tip.TipsGameMode == mode && matches(tip)) return &tip;
  return nullptr;
}

const PreloaderTipConfig* SelectTipsProvider::SelectTipByGameMode(TipsGameMode mode) {
  auto saved = _preferences.GetRecord<PreloaderTipsModelContainer>(kPreloaderTipKey);
  int& position = saved.At(mode);
  auto* first = Find(mode, [](auto&) { return true; });
  auto* tip = position > 0 ? Find(mode, [&](auto& next) { return next.Position == position + 1; }) : first;
  if (!tip) tip = first;
  if (!tip) return nullptr;

  if (mode == TipsGameMode::Classic && position > 0) {
    auto* collections = Find(mode, [](auto& any) { return any.TipType == TipType::Collections; });
    bool isUnlocked = _features.IsUnlocked(tutorials::FeatureType::Collection);
    if (isUnlocked && collections && !std::exchange(saved.IsShownCollectionTip, true))
      tip = collections;
    else if (!isUnlocked && tip->TipType == TipType::Collections)
      tip = first;
  }
  position = tip->Position;
  _preferences.SetRecord(kPreloaderTipKey, saved);
  return tip;
}

}  // namespace game::ui
