#pragma once
#include "engine/motion/tween.hpp"
#include "engine/render/wrappers.hpp"
#include "engine/texts/localized_text.hpp"
#include "engine/ui/button.hpp"
#include "engine/ui/progress_bar.hpp"
#include "game/collections/extended/extended_mode.hpp"
#include "game/collections/model/all_collections_model.hpp"
#include "game/player_data/api/mode_progress.hpp"
#include "game/tutorials/api/tutorials.hpp"
#include "game/ui/api/quiet_moment.hpp"
#include "game/ui/api/tooltip.hpp"
#include "game/ui/api/window_service.hpp"

namespace game::collections {

/// A collection on the lobby's tab. Its button says what the player can do next.
class CollectionPanelView final : public Component {
 public:
  void Inject(AllCollectionsModel& collections, const ICollectionsExtendedModeProvider& mode,
              player_data::IUserDataProvider<player_data::ClassicModeProgress>& classic,
              const data::ISeasonConfigsProvider& seasons, ui::IWindowsService& windows, ui::IUITooltip& tooltip,
              tutorials::IUnlockConditionTexts& conditions, const ui::IQuietMoment& quiet);
  void Setup(std::string collectionId);

 private:
  void Refresh();
  void ShowItems(const CollectionModel& collection);
  void ShowButton(const CollectionModel& collection);
  void OnClick();
  /// Why it is locked.
  void ExplainLock(const CollectionModel& collection);
  /// In the extended mode there are collections of seasons that aren't open yet.
  bool IsSeasonLocked(const CollectionModel& collection) const;
  void PlayUnlock();
  /// Once no window covers it.
  Task<> PlayClaim();

  Ref<Object> _badge, _figure, _lock, _checkMark, _alert, _burst, _items;
  Ref<ProgressBar> _progress;
  Ref<CanvasGroup> _progressGroup, _buttonGroup;
  Ref<Button> _button;
  Ref<LocalizedText> _text;
  /// Of the button and its text, by the place of the season among those that the player has opened.
  std::vector<std::string> _openStyles;
  BOOST_DESCRIBE_CLASS(CollectionPanelView, (), (), (),
                       (_badge, _figure, _lock, _checkMark, _alert, _burst, _items, _progress, _progressGroup,
                        _buttonGroup, _button, _text, _openStyles))

  AllCollectionsModel* _collections = nullptr;
  const ICollectionsExtendedModeProvider* _mode = nullptr;
  player_data::IUserDataProvider<player_data::ClassicModeProgress>* _classic = nullptr;
  const data::ISeasonConfigsProvider* _seasons = nullptr;
  ui::IWindowsService* _windows = nullptr;
  ui::IUITooltip* _tooltip = nullptr;
  tutorials::IUnlockConditionTexts* _conditions = nullptr;
  const ui::IQuietMoment* _quiet = nullptr;

  std::string _id;
  bool _isClaimShown = false;
};

}  // namespace game::collections
