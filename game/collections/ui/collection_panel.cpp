#include "game/collections/ui/collection_panel.hpp"

#include "engine/async/waits.hpp"
#include "engine/motion/tweens.hpp"
#include "engine/scene/component_type.hpp"
#include "engine/scene/reference_fields.hpp"
#include "engine/scene/world.hpp"
#include "game/collections/content/collection_assets.hpp"
#include "game/collections/ui/portrait.hpp"
#include "game/collections/ui/season_badge.hpp"
#include "game/collections/ui/windows.hpp"

namespace game::collections {

COMPONENT(CollectionPanelView);

void CollectionPanelView::Inject(AllCollectionsModel& collections, const ICollectionsExtendedModeProvider& mode,
                                 player_data::IUserDataProvider<player_data::ClassicModeProgress>& classic,
                                 const data::ISeasonConfigsProvider& seasons, ui::IWindowsService& windows,
                                 ui::IUITooltip& tooltip, tutorials::IUnlockConditionTexts& conditions,
                                 const ui::IQuietMoment& quiet) {
  _collections = &collections, _mode = &mode, _classic = &classic, _seasons = &seasons;
  _windows = &windows, _tooltip = &tooltip, _conditions = &conditions, _quiet = &quiet;
}

void CollectionPanelView::Setup(std::string collectionId) {
  _id = std::move(collectionId);
  const auto collection = _collections->TryGet(_id);
  if (!collection) return;
  ShowPortrait(collection->GetConfig().AvatarID, *_figure);
  _badge->Find<Image>()->SetSprite(GetBadgeSprite(collection->GetConfig().SeasonID));
  _checkMark->Find<LocalizedText>(Search::All)->SetLocalizationKey(collection->GetConfig().CollectionName);
  _isClaimShown = collection->IsClaimed();
  _badge->SetActive(_isClaimShown);
  _checkMark->SetActive(_isClaimShown);
  scope.Add(_button->Clicked().Subscribe([this] { OnClick(); }));
  scope.Add(_collections->AnyValueChanged().Subscribe([this] { Refresh(); }));
  Refresh();
  if (collection->IsUnlocked() && !std::exchange(collection->GetSaved()->IsUnlockAnimShown, true)) PlayUnlock();
}

// ---- what it shows

void CollectionPanelView::Refresh() {
  const auto collection = _collections->TryGet(_id);
  if (!collection) return;  // the next set is about to take its place
  _progress->SetCount(collection->GetFoundCount(), collection->GetTargetCount());
  _alert->SetActive(collection->WithAlert());
  ShowItems(*collection);
  if (collection->IsClaimed() && !_isClaimShown) {
    _isClaimShown = true;
    return scope.Start([this] { return PlayClaim(); });
  }
  _lock->SetActive(!collection->IsUnlocked());
  _progress->GetObject().SetActive(!_isClaimShown);
  _button->GetObject().SetActive(!_isClaimShown);
  ShowButton(*collection);
}

/// Copies of the first one, which is never seen itself.
void CollectionPanelView::ShowItems(const CollectionModel& collection) {
  while (_items->GetChildCount() > 1) _items->GetChildren().back()->DestroyNow();
  for (auto& rule : collection.GetConfig().ItemSpawnConfig) {
    Object& item = GetWorld().templates.Copy(_items->GetChild(0), *_items);
    item.Need<Image>().SetSprite(collection.IsFound(rule.Item) ? CollectionAssets::GetSpriteBig(rule.Item)
                                                               : CollectionAssets::GetSpriteShadow(rule.Item));
    item.SetActive(true);
  }
}

void CollectionPanelView::ShowButton(const CollectionModel& collection) {
  const CollectionConfig& config = collection.GetConfig();
  const bool isLocked = !collection.IsUnlocked() || IsSeasonLocked(collection);
  const int season = _classic->GetData().SeasonsProgress.GetSeasonIndex(config.GetCompleteToUnlockNew().SeasonID);
  std::string style = isLocked ? "button-grey" : "button-green";
  if (!isLocked && !collection.AllFound() && season >= 0 && !_openStyles.empty())
    style = _openStyles[std::size_t(season) % _openStyles.size()];
  _button->GetPicture()->SetSprite(FindSprite("ui/" + style));
  _text->GetObject().Need<Text>().SetStyle(style);

  if (isLocked || !collection.AllFound())
    _text->SetLocalizationKey(config.CollectionName);
  else
    _text->SetLocalizationKey(collection.IsCharged() ? "collection_list_claim" : "collection_list_charge");
}

bool CollectionPanelView::IsSeasonLocked(const CollectionModel& collection) const {
  return _mode->IsExtendedMode() && !_classic->GetData().IsSeasonWithIDUnlocked(collection.GetConfig().SeasonID);
}

// ---- what it does

void CollectionPanelView::OnClick() {
  const auto collection = _collections->TryGet(_id);
  if (!collection || collection->IsClaimed()) return;
  if (!collection->IsUnlocked() || IsSeasonLocked(*collection))
    ExplainLock(*collection);
  else if (collection->IsCharged())
    _windows->OpenInCurrentLayer<UIWindowCollectionReward>(_id);
  else
    _windows->OpenInCurrentLayer<UIWindowCollection>(_id);
}

void CollectionPanelView::ExplainLock(const CollectionModel& collection) {
  data::SeasonEpisode condition = collection.GetConfig().GetCompleteToUnlockNew();
  if (collection.IsUnlocked()) {  // the season itself opens first
    const auto before = _seasons->TryGetPreviousSeasonID(level::GameModeType::Classic, condition.SeasonID);
    if (!before) return;
    const auto& season = _seasons->GetSeasonConfig<data::IClassicSeasonConfig>(condition.SeasonID);
    condition = {*before, season.GetCompleteEpisodeToUnlock()};
  }
  ui::TooltipModel model;
  model.Parent = GetObject();
  model.Position = _button->GetTransform().GetPosition();
  model.Content.Key = {"collection_locked_hint", {_conditions->GetText(condition)}};
  _tooltip->Show(std::move(model));
}

// ---- how it changes

void CollectionPanelView::PlayUnlock() {
  _lock->SetActive(true);
  _progressGroup->SetAlpha(0);
  Sequence(*_lock)
      .Interval(0.4f)
      .Append(PunchRotation(*_lock, 18, 0.5f, 6))
      .Append(Scale(*_lock, 1.3f, 0.167f))
      .Append(Scale(*_lock, 0, 0.25f).Ease(Ease::InBack))
      .Call([this] {
        _lock->SetActive(false);
        Fade(*_progressGroup, 1, 0.333f);
      });
}

Task<> CollectionPanelView::PlayClaim() {
  _button->SetInteractable(false);
  co_await Until([this] { return _quiet->IsFree(); });
  co_await Sequence(*this)
      .Append(Scale(*_button, 0.9f, 0.167f))
      .Append(Scale(*_button, 1.1f, 0.167f))
      .Join(Fade(*_buttonGroup, 0, 0.167f));
  _button->GetObject().SetActive(false);
  _burst->SetActive(true);
  _checkMark->SetActive(true);
  _checkMark->transform.SetLocalScale(0);
  _badge->SetActive(true);
  _badge->transform.SetLocalScale(0);
  Scale(*_progress, 0, 0.25f).Ease(Ease::InBack);
  Scale(*_badge, 1, 0.5f).Ease(Ease::OutBack);
  Scale(*_checkMark, 1, 0.4f).Ease(Ease::OutBack).Delay(0.25f);
}

}  // namespace game::collections
