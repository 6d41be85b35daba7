#pragma once
#include "engine/container/container.hpp"
#include "game/data/api/sheets.hpp"
#include "game/ui/api/loader.hpp"

namespace engine {
class Preferences;
}
namespace game::tutorials {
struct IFeatureUnlockProvider;
}

namespace game::ui {

enum class TipType { Classic, Event, Journey, Collections };
BOOST_DESCRIBE_ENUM(TipType, Classic, Event, Journey, Collections)

/// A tip of the loading screen. Its texts are "tooltip_title_" and "tooltip_text_" with its id, in "PreloaderTips".
struct PreloaderTipConfig final : data::SheetData {
  static constexpr data::Sheet kSheet{"PreloaderTipConfig", "PreloaderTipsConfig"};
  std::string TipID;
  ui::TipType TipType = ui::TipType::Classic;
  ui::TipsGameMode TipsGameMode = ui::TipsGameMode::None;
  /// Those of a mode are numbered from 1.
  int Position = 0;
  bool HasIcon = false;
  std::string IconName;
  /// The template of a picture that moves.
  std::string PrefabName;
  BOOST_DESCRIBE_CLASS(PreloaderTipConfig, (data::SheetData),
                       (TipID, TipType, TipsGameMode, Position, HasIcon, IconName, PrefabName), (), ())
};

/// Chooses the tips of each mode in turn, and goes on with them after a restart.
class SelectTipsProvider final {
 public:
  SelectTipsProvider(data::ISheetDataProvider<PreloaderTipConfig>& tips, Preferences& preferences,
                     tutorials::IFeatureUnlockProvider& features)
      : _tips(tips), _preferences(preferences), _features(features) {}

  /// Null if the mode has no tips.
  const PreloaderTipConfig* SelectTipByGameMode(TipsGameMode mode);

 private:
  const PreloaderTipConfig* Find(TipsGameMode mode, auto matches) const;

  data::ISheetDataProvider<PreloaderTipConfig>& _tips;
  Preferences& _preferences;
  tutorials::IFeatureUnlockProvider& _features;
};

}  // namespace game::ui
