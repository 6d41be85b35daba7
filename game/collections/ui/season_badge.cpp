#include "game/collections/ui/season_badge.hpp"

#include "engine/scene/component_type.hpp"
#include "engine/scene/reference_fields.hpp"
#include "engine/texts/localized_text.hpp"
#include "engine/ui/button.hpp"
#include "game/collections/content/collection_assets.hpp"
#include "game/collections/extended/ext_groups.hpp"
#include "game/collections/extended/extended_mode.hpp"
#include "game/collections/ui/portrait.hpp"
#include "game/lobby/api/seasons.hpp"
#include "game/ui/api/tooltip.hpp"

namespace game::collections {

constexpr int kMostTimes = 9, kBackgrounds = 7;

Sprite GetBadgeSprite(std::string_view seasonId) {
  const auto number = data::TryGetSeasonNumber(seasonId);
  return FindSprite(
      fmt::format("collections/circle-back-{}", number ? std::to_string(*number) : std::string(seasonId)));
}

Sprite GetRewardBackground(std::string_view seasonId) {
  const auto number = data::TryGetSeasonNumber(seasonId);
  return FindSprite(number ? fmt::format("collections/rw-bg-{:02}", (*number - 1) % kBackgrounds + 1)
                           : fmt::format("collections/rw-bg-{}", seasonId));
}

namespace {

/// The badge on a season's preview: how far its collection is, and who came with it once it is complete. A tap lists
/// the items, those first that were found.
class AchievementView final : public Extends<Component, lobby::ISeasonBadge> {
 public:
  void Inject(AllCollectionsModel& collections, const CollectionsUnlockService& unlock,
              const ICollectionsExtendedModeProvider& mode, const CollectionExtGroups& groups,
              const data::ISeasonConfigsProvider& seasons, ui::IUITooltip& tooltip) {
    _collections = &collections, _unlock = &unlock, _mode = &mode, _groups = &groups;
    _seasons = &seasons, _tooltip = &tooltip;
  }

  void OnEnabled() override {
    activeScope.Add(_collections->AnyValueChanged().Subscribe([this] { Refresh(); }));
    activeScope.Add(_button->Clicked().Subscribe([this] { Explain(); }));
    Refresh();
  }

  void SetSeason(std::string seasonId) override {
    _season = std::move(seasonId);
    Refresh();
  }

 private:
  void Refresh() {
    const auto collection = _collections->TryGetBySeason(_season);
    const int times = _mode->IsExtendedMode() ? _groups->GetCompletedTimesForSeason(_season) : 0;
    const bool isThere = _unlock->CanAccessAnyCollection() && ((collection && collection->IsUnlocked()) || times > 0);
    _content->SetActive(isThere);
    if (!isThere) return;

    const bool isClaimed = !collection || collection->IsClaimed();
    _notCompletedMarker->SetActive(!isClaimed);
    _circle->GetObject().SetActive(isClaimed);
    if (isClaimed) _circle->SetSprite(GetBadgeSprite(_season));
    if (isClaimed)
      ShowPortrait(collection ? collection->GetConfig().AvatarID : _groups->FindGroupOfSeason(_season)->AvatarID,
                   *_figure);
    _figure->SetActive(isClaimed);
    _completedMarker->SetActive(isClaimed && (times == 0 || times > kMostTimes));
    _times->GetObject().SetActive(times > 0 && times <= kMostTimes);
    _times->SetText(std::to_string(times));
  }

  void Explain() {
    const auto collection = _collections->TryGetBySeason(_season);
    if (!collection || collection->IsClaimed()) return;
    ui::TooltipModel model;
    model.Parent = GetObject();
    model.Position = GetTransform().ToWorld({0, GetTransform().GetSize().y / 2});
    model.Header.Key = {"collection_lobby_tooltip", {_seasons->GetSeasonConfig(_season).GetLocalizationKey()}};
    model.Header.IsLocalizedKey = true;
    for (const bool isFound : {true, false})
      for (auto& rule : collection->GetConfig().ItemSpawnConfig)
        if (collection->IsFound(rule.Item) == isFound)
          model.Collections.push_back(isFound ? CollectionAssets::GetSpriteField(rule.Item)
                                              : CollectionAssets::GetSpriteShadow(rule.Item));
    model.IsActiveStar = collection->IsCharged() || collection->CanBeCharged();
    _tooltip->Show(std::move(model));
  }

  std::string _season;
  Ref<Object> _content, _notCompletedMarker, _figure, _completedMarker;
  Ref<Image> _circle;
  Ref<Text> _times;
  Ref<Button> _button;
  BOOST_DESCRIBE_CLASS(AchievementView, (), (), (),
                       (_content, _notCompletedMarker, _figure, _completedMarker, _circle, _times, _button))

  AllCollectionsModel* _collections = nullptr;
  const CollectionsUnlockService* _unlock = nullptr;
  const ICollectionsExtendedModeProvider* _mode = nullptr;
  const CollectionExtGroups* _groups = nullptr;
  const data::ISeasonConfigsProvider* _seasons = nullptr;
  ui::IUITooltip* _tooltip = nullptr;
};
COMPONENT(AchievementView);

}  // namespace
}  // namespace game::collections
