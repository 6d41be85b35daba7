#include "engine/async/waits.hpp"
#include "engine/scene/component_type.hpp"
#include "engine/scene/reference_fields.hpp"
#include "engine/scene/world.hpp"
#include "engine/ui/image.hpp"
#include "game/collections/content/collection_assets.hpp"
#include "game/collections/extended/extended_mode.hpp"
#include "game/collections/ui/collection_panel.hpp"
#include "game/collections/ui/meta_reward_view.hpp"
#include "game/collections/ui/windows.hpp"
#include "game/ui/api/common_windows.hpp"

namespace game::collections {
namespace {

/// All collections, made anew at each visit, and whenever another set takes their place.
class CollectionsScreenView final : public Component {
 public:
  void Inject(AllCollectionsModel& collections, const ICollectionsExtendedModeProvider& mode,
              player_data::IUserDataProvider<CollectionsUserModel>& saved,
              player_data::IUserDataProvider<CollectionsExtUserModelFacade>& savedExt,
              player_data::ISaveTriggerProvider& saves, ui::IWindowsService& windows, ui::IQuietMoment& quiet) {
    _collections = &collections, _mode = &mode, _saved = &saved, _savedExt = &savedExt, _saves = &saves;
    _windows = &windows, _quiet = &quiet;
  }

  void OnEnabled() override {
    Build();
    activeScope.Start([this] { return Introduce(); });
    activeScope.Add(_collections->AnyValueChanged().Subscribe([this] {
      if (GetIds() == _shownIds || _isRebuilding) return;
      _isRebuilding = true;
      activeScope.Start([this] { return Rebuild(); });
    }));
  }
  void OnDisabled() override { _isRebuilding = false; }

 private:
  /// With the number of the set, since one may come again.
  std::vector<std::string> GetIds() const {
    std::vector<std::string> ids{std::to_string(_mode->IsExtendedMode() ? _savedExt->GetData().CurrentSpawn : 0)};
    for (auto& collection : _collections->GetModels()) ids.push_back(collection.GetConfig().ID);
    return ids;
  }

  /// Open ones come first, and among them those that wait for the player.
  void Build() {
    _shownIds = GetIds();
    auto collections = _collections->GetModels();
    std::ranges::stable_sort(collections, {}, [](const CollectionModel& collection) {
      return !collection.IsUnlocked() ? 2 : collection.IsClaimed() ? 1 : 0;
    });
    const char* panel = _mode->IsExtendedMode() ? "CollectionPanelViewExt" : "CollectionPanelView";
    _panels->DestroyChildrenNow();
    for (auto& collection : collections)
      GetWorld().templates.Instantiate<CollectionPanelView>(panel, *_panels).Setup(collection.GetConfig().ID);
    _empty->SetActive(collections.empty());
    FillShelves(collections);

    _metaReward->DestroyChildrenNow();
    GetWorld().templates.Instantiate<CollectionsMetaRewardsView>("CollectionsMetaRewardsView", *_metaReward).Setup();
  }

  /// What was found stands on a board for each collection that has any of it.
  void FillShelves(const std::vector<CollectionModel>& collections) {
    _shelves->DestroyChildrenNow();
    for (auto& collection : collections) {
      if (!collection.IsUnlocked() || collection.GetFoundCount() == 0) continue;
      Object& items = *GetWorld().templates.Instantiate("CollectionShelf", *_shelves).FindChild("items");
      for (auto& rule : collection.GetConfig().ItemSpawnConfig)
        if (collection.IsFound(rule.Item))
          GetWorld()
              .templates.Instantiate("CollectionShelfItem", items)
              .Need<Image>()
              .SetSprite(CollectionAssets::GetSpriteBig(rule.Item));
    }
  }

  /// After the player has seen what they got for the set before.
  Task<> Rebuild() {
    co_await NextFrame();
    co_await Until([this] {
      auto* reward = _metaReward->Find<CollectionsMetaRewardsView>();
      return _quiet->IsFree() && !(reward && reward->IsLeaving());
    });
    Build();
    _isRebuilding = false;
    co_await Introduce();
  }

  /// Each explanation comes once.
  Task<> Introduce() {
    bool& knowsExtended = _savedExt->GetData().IsIntroductionWindowShown;
    bool& knowsCollections = _saved->GetData().CollectionsCommonProgress.IsCollectionsLobbyScreenOpened;
    const bool isModeNew = _mode->IsExtendedMode() && !knowsExtended;
    if (!isModeNew && knowsCollections) co_return;
    const auto turn = co_await _quiet->Wait();
    const bool isSeen = isModeNew ? co_await _windows->Show<ui::UIWindowModal>(
                                        {.ContentKey = "collection_extended_popup",
                                         .OnAccept = [windows = _windows] { windows->CloseTopmostWindow(); },
                                         .AcceptDelaySeconds = 0,
                                         .OnAcceptInternetRequired = false,
                                         .HideCloseButton = true,
                                         .AcceptKey = "ok_btn"})
                                  : co_await _windows->Show<UIWindowCollectionsTips>();
    if (!isSeen) co_return;
    (isModeNew ? knowsExtended : knowsCollections) = true;
    _saves->RequestSave();
  }

  Ref<Object> _panels, _metaReward, _shelves, _empty;
  BOOST_DESCRIBE_CLASS(CollectionsScreenView, (), (), (), (_panels, _metaReward, _shelves, _empty))

  AllCollectionsModel* _collections = nullptr;
  const ICollectionsExtendedModeProvider* _mode = nullptr;
  player_data::IUserDataProvider<CollectionsUserModel>* _saved = nullptr;
  player_data::IUserDataProvider<CollectionsExtUserModelFacade>* _savedExt = nullptr;
  player_data::ISaveTriggerProvider* _saves = nullptr;
  ui::IWindowsService* _windows = nullptr;
  ui::IQuietMoment* _quiet = nullptr;
  std::vector<std::string> _shownIds;
  bool _isRebuilding = false;
};
COMPONENT(CollectionsScreenView);

}  // namespace
}  // namespace game::collections
