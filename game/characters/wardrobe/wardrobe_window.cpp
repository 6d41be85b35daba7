#include "engine/container/message_broker.hpp"
#include "engine/log/logger.hpp"
#include "engine/motion/tweens.hpp"
#include "engine/scene/component_type.hpp"
#include "engine/texts/localized_text.hpp"
#include "engine/ui/recycling_list.hpp"
#include "engine/ui/tabs_group.hpp"
#include "engine/ui/toggle.hpp"
#include "game/characters/api/characters.hpp"
#include "game/characters/wardrobe/wardrobe_cell.hpp"
#include "game/characters/wardrobe/wardrobe_messages.hpp"
#include "game/characters/wardrobe/wardrobe_open_observer.hpp"
#include "game/shop/api/shop.hpp"
#include "game/ui/api/notifications.hpp"
#include "game/ui/api/window.hpp"

namespace game::characters {
namespace {

using journey::AbilityType;

/// Tabs are named after what lies behind them; `None` has whole costumes.
CharacterPart GetPart(std::string_view tab) { return *ParseEnum<CharacterPart>(tab); }

std::string_view GetDescription(AbilityType ability) {
  switch (ability) {
    case AbilityType::Staff:
      return "staff_ability_desc";
    case AbilityType::Fairy:
      return "fairy_ability_desc";
    case AbilityType::Butterfly:
      return "butterfly_ability_desc";
    case AbilityType::Crystal:
      return "magic_crystal_ability_desc";
    case AbilityType::Windhorn:
      return "windhorn_abbility_desc";
    case AbilityType::Magnet:
      return "magnet_ability_desc";
    default:
      return "no_ability";
  }
}

/// Dresses the player's character. What is tapped is tried on; the button puts it on for good, or buys it.
class WardrobeWindow final : public ui::Window {
 public:
  void Inject(const WardrobeStock& stock, const IWardrobeItemsFacade& items,
              player_data::IUserDataProvider<player_data::AvatarData>& avatar,
              player_data::ISaveTriggerProvider& saving, const currencies::IValuablesAssetsProvider& pictures,
              const IWardrobePurchaseHandler& purchases, WardrobeWindowOpenObserver& observer, MessageBroker& broker,
              ui::INotificationService& notices) {
    _stock = &stock, _items = &items, _avatar = &avatar, _saving = &saving, _pictures = &pictures;
    _purchases = &purchases, _observer = &observer, _broker = &broker, _notices = &notices;
  }

 private:
  void OnOpening() override {
    _observer->HandleWardrobeWindowOpen();
    for (auto& tab : _tabs->GetObject().GetChildren())
      scope.Add(tab->Need<Toggle>().Clicked().Subscribe(
          [this, part = GetPart(tab->GetName())] { _broker->Publish(MessageWardrobeTabInteracted(part)); }));
    scope.Add(_tabs->GetCurrent().Bind([this](const std::string& tab) { ShowTab(GetPart(tab)); }));
    _list->Setup([this] { return CountPlaces(); },
                 [this](int index, Object& cell, Bag& bag) {
                   if (index < int(_entries.size()))
                     Fill(_entries[std::size_t(index)], cell, bag);
                   else
                     ShowEmpty(cell);
                 });
    for (Button* button : {&*_wear, _buy->Get<Button>()})
      scope.Add(button->Clicked().Subscribe([this] { _broker->Publish(MessageWardrobeComplexButtonPressed()); }));
    scope.Add(_wear->Clicked().Subscribe([this] { Wear(); }));
    scope.Add(_purchases->OnPurchaseCompletedEvent().Subscribe([this](const std::string& costume) {
      ShowTab(_tab);
      const auto bought = std::ranges::find(_entries, costume, &WardrobeEntry::id);
      if (bought != _entries.end()) Choose(*bought);
    }));
  }
  void OnClosed() override { _notices->RemoveNotifications("Wardrobe"); }

  // ---- the list

  /// With what is worn chosen.
  void ShowTab(CharacterPart tab) {
    _tab = tab;
    _entries = _stock->GetEntries(tab);
    const std::string wornId = _stock->GetWorn(tab);
    const auto worn = std::ranges::find(_entries, wornId, &WardrobeEntry::id);
    if (worn == _entries.end() && !wornId.empty())
      Log(LogLevel::Error, fmt::format("No such item in wardrobe {}:{}", EnumName(tab), wornId));
    Choose(worn == _entries.end() ? WardrobeEntry{{}, _avatar->GetData().Avatar.Parts, WardrobeItemStatus::Equipped, {}}
                                  : *worn);
    _list->Refresh();
    _list->JumpTo(0);
  }

  /// All shelves in sight have places, and the last one has as many as the others.
  int CountPlaces() const {
    constexpr int kOnShelf = 3, kShelves = 3;
    return std::max((int(_entries.size()) + kOnShelf - 1) / kOnShelf, kShelves) * kOnShelf;
  }

  void ShowEmpty(Object& object) {
    object.SetName("empty");
    object.Need<WardrobeCell>().ShowEmpty(_tab);
  }

  void Fill(const WardrobeEntry& entry, Object& object, Bag& bag) {
    auto& cell = object.Need<WardrobeCell>();
    object.SetName(entry.id);
    cell.Show(entry, _stock->GetOutfit(entry), _tab);
    if (entry.status == WardrobeItemStatus::Equipped) _notices->RemoveNotification({entry.id});
    bag.Add(_chosen.Bind([&cell, id = entry.id](const std::string& chosen) { cell.SetChosen(chosen == id); }));
    bag.Add(cell.Clicked().Subscribe([this, entry] {
      _notices->RemoveNotification({entry.id});
      Choose(entry);
      Punch(*_figure, {0.05f, -0.04f}, 0.35f);
      _broker->Publish(MessageCharacterItemInteracted(entry.id));
    }));
    bag.Add(_notices->GetNotificationRequirementObserver(ui::NotificationKey{entry.id}).Bind([&cell](bool isNew) {
      cell.SetNew(isNew);
    }));
  }

  // ---- what is tried on

  void Choose(const WardrobeEntry& entry) {
    _entry = entry;
    const auto outfit = _stock->GetOutfit(entry);
    _figure->Get<ICharacterView>()->ChangeConcretes(outfit);
    _chosen.Set(entry.id);
    _name->SetLocalizationKey(entry.id.empty() ? "wardrobe_own_look" : entry.id);

    AbilityType ability = AbilityType::None;
    for (auto& id : outfit)
      if (_items->GetCharacterPart(id) == CharacterPart::Item) ability = _items->GetAbilityType(id);
    Object& icon = *_ability->FindChild("icon");
    icon.SetActive(ability != AbilityType::None);
    if (ability != AbilityType::None) icon.Need<Image>().SetSprite(_pictures->GetAmountSprite(ability));
    _ability->FindChild("text")->Need<LocalizedText>().SetLocalizationKey(std::string(GetDescription(ability)));
    ShowButton();
  }

  /// What can be done about it: put it on, buy it, or get it somewhere else.
  void ShowButton() {
    using enum WardrobeItemStatus;
    const auto status = _entry.status;
    const std::string product = status == Purchasable ? _stock->GetProduct(_entry.id) : "";
    const bool isForSale = !product.empty();
    _wear->GetObject().SetActive(status == Available);
    _buy->SetActive(isForSale);
    if (isForSale) _buy->Find<shop::IPurchaseItem>()->SetProductID(product);

    const std::string_view way = status == BundleOnly                  ? "bundle_only_desc"
                                 : status == QuestReward               ? "quest_reward_desc"
                                 : status == EventReward               ? "event_reward_desc"
                                 : status == Purchasable && !isForSale ? "market_costume_desc"
                                                                       : "";
    _way->SetActive(!way.empty());
    if (way.empty()) return;
    _way->FindChild("title")->Need<LocalizedText>().SetLocalizationKey(std::string(way));
    _way->FindChild("text")->Need<LocalizedText>().SetLocalizationKey(fmt::format("{}_1", way));
  }

  void Wear() {
    _avatar->GetData().Avatar.Change(_entry.items);
    _saving->RequestSave();
    _figure->Get<ICharacterView>()->Play(CharacterClip::Happiness);
    _entry.status = WardrobeItemStatus::Equipped;
    ShowButton();
    _entries = _stock->GetEntries(_tab);
    _list->Refresh();
  }

  Ref<Object> _figure, _way, _ability, _buy;
  Ref<TabsGroup> _tabs;
  Ref<RecyclingList> _list;
  Ref<LocalizedText> _name;
  Ref<Button> _wear;
  BOOST_DESCRIBE_CLASS(WardrobeWindow, (Window), (), (), (_figure, _tabs, _way, _list, _name, _ability, _buy, _wear))

  const WardrobeStock* _stock = nullptr;
  const IWardrobeItemsFacade* _items = nullptr;
  player_data::IUserDataProvider<player_data::AvatarData>* _avatar = nullptr;
  player_data::ISaveTriggerProvider* _saving = nullptr;
  const currencies::IValuablesAssetsProvider* _pictures = nullptr;
  const IWardrobePurchaseHandler* _purchases = nullptr;
  WardrobeWindowOpenObserver* _observer = nullptr;
  MessageBroker* _broker = nullptr;
  ui::INotificationService* _notices = nullptr;

  CharacterPart _tab = CharacterPart::None;
  std::vector<WardrobeEntry> _entries;
  WardrobeEntry _entry;  ///< what the figure shows
  Property<std::string> _chosen;
};
COMPONENT(WardrobeWindow);

}  // namespace
}  // namespace game::characters
