#include "engine/async/progress.hpp"
#include "engine/container/container.hpp"
#include "engine/log/logger.hpp"
#include "engine/motion/tweens.hpp"
#include "engine/scene/component_type.hpp"
#include "engine/scene/reference_fields.hpp"
#include "engine/scene/world.hpp"
#include "engine/texts/localized_text.hpp"
#include "engine/ui/button.hpp"
#include "engine/ui/progress_bar.hpp"
#include "game/assets/api/content_loaders.hpp"
#include "game/characters/api/character_view.hpp"
#include "game/characters/api/characters.hpp"
#include "game/core/api/game_state_machine.hpp"
#include "game/journey/api/journey.hpp"
#include "game/journey/tab/gate_picture.hpp"
#include "game/player_data/api/avatar.hpp"
#include "game/player_data/api/user_data.hpp"
#include "game/ui/api/loader.hpp"

namespace game::journey {
namespace {

using Status = assets::AssetLoadStatus::Status;

/// The light on somebody who isn't chosen.
constexpr float kFaded = 0.75f;

/// Before the gates: a new player chooses who goes on the journey, everybody else sets off. What is missing is
/// downloaded first.
class JourneyScreen final : public Component {
 public:
  void Inject(player_data::IUserDataProvider<player_data::AvatarData>& avatar, player_data::ISaveTriggerProvider& save,
              assets::IJourneyContentLoader& content, INextRegionProvider& regions, core::IGameStateMachine& states,
              ui::ILoaderService& loader, characters::IWardrobeItemsFacade& wardrobe) {
    _avatar = &avatar, _save = &save, _content = &content, _regions = &regions, _states = &states, _loader = &loader;
    _wardrobe = &wardrobe;
  }

  void OnCreated() override {
    for (int i = 0; i < std::ssize(_choices); ++i)
      scope.Add(_choices[i]->Clicked().Subscribe([this, i] { Choose(i); }));
    scope.Add(_select->Clicked().Subscribe([this] { TakeChosen(); }));
    scope.Add(_continue->Clicked().Subscribe([this] { Run(); }));
    scope.Add(
        _download->Clicked().Subscribe([this] { scope.Start([this] { return _content->LoadJourneyMode(true); }); }));
  }

  void OnEnabled() override {
    _picture->SetSprite(FindSprite(GetGatePicture(_regions->GetLastOpenedRegionID())));
    _region->SetLocalizationKey(_regions->GetLastOpenedRegionID() + "_name");
    auto& status = _content->GetJourneyLoadStatus();
    activeScope.Add(status.LoadStatus.Bind([this](Status) { Refresh(); }));
    activeScope.Add(status.Progress.Bind([this](float progress) { _progress->SetProgress(progress); }));
    Choose(0);
  }

 private:
  bool HasChosen() const { return _avatar->GetData().Avatar.WasSelected; }
  Status GetStatus() const { return _content->GetJourneyLoadStatus().LoadStatus.Get(); }

  void Refresh() {
    _choosing->SetActive(!HasChosen());
    _resuming->SetActive(HasChosen());
    _continue->GetObject().SetActive(GetStatus() == Status::Loaded);
    _download->GetObject().SetActive(GetStatus() == Status::NotLoaded);
    _progress->GetObject().SetActive(GetStatus() == Status::Loading);
  }

  void Choose(int index) {
    _chosen = index;
    for (int i = 0; i < std::ssize(_choices); ++i) {
      const bool isChosen = i == index;
      Object& choice = _choices[i]->GetObject();
      choice.FindChild("mark")->SetActive(isChosen);
      choice.Find<characters::ICharacterView>()->SetColor(isChosen ? Color() : Color(kFaded, kFaded, kFaded));
      Scale(choice, isChosen ? 1 : 0.88f, 0.3f).Ease(Ease::OutBack);
    }
  }

  void TakeChosen() {
    const std::string& id = _characters.at(std::size_t(_chosen));
    std::vector<player_data::WardrobeItem> items;
    for (auto& item : _wardrobe->GetItems(id)) items.push_back({item, _wardrobe->GetCharacterPart(item)});
    if (items.empty()) return Log(LogLevel::Error, "Character not found " + id);
    auto& avatar = _avatar->GetData().Avatar;
    avatar.WasSelected = true;
    avatar.Change(items);
    _save->RequestSave();
    _resuming->Find<characters::ICharacterView>(Search::All)->Restore();
    if (GetStatus() == Status::Loaded)
      Run();
    else
      Refresh();
  }

  void Run() {
    ProgramScope().Start([loader = _loader] { return loader->RunAsync({}, ui::TipsGameMode::None, false); });
    _states->Enter<core::ILoadJourneySceneState>();
  }

  Ref<Image> _picture;
  Ref<LocalizedText> _region;
  Ref<Object> _choosing, _resuming;
  std::vector<Ref<Button>> _choices;
  std::vector<std::string> _characters;
  Ref<Button> _select, _continue, _download;
  Ref<ProgressBar> _progress;
  BOOST_DESCRIBE_CLASS(JourneyScreen, (), (), (),
                       (_picture, _region, _choosing, _resuming, _choices, _characters, _select, _continue, _download,
                        _progress))

  player_data::IUserDataProvider<player_data::AvatarData>* _avatar = nullptr;
  player_data::ISaveTriggerProvider* _save = nullptr;
  assets::IJourneyContentLoader* _content = nullptr;
  INextRegionProvider* _regions = nullptr;
  core::IGameStateMachine* _states = nullptr;
  ui::ILoaderService* _loader = nullptr;
  characters::IWardrobeItemsFacade* _wardrobe = nullptr;
  int _chosen = 0;
};
COMPONENT(JourneyScreen);

}  // namespace
}  // namespace game::journey
