#include "game/player_data/cloud/progress_windows.hpp"

#include "engine/container/message_broker.hpp"
#include "engine/scene/component_type.hpp"
#include "engine/scene/reference_fields.hpp"
#include "engine/texts/localized_text.hpp"
#include "engine/ui/button.hpp"
#include "game/data/api/seasons.hpp"
#include "game/lobby/api/seasons.hpp"
#include "game/ui/api/action_button.hpp"
#include "game/ui/api/window.hpp"
#include "game/ui/api/window_service.hpp"

namespace game::player_data {

ProgressViewModel ProgressViewModel::From(const ClassicModeProgress& progress, int inGameSeconds) {
  return {progress.GetTotalCompletedEpisodes(), progress.GetMostRecentSeasonID(), inGameSeconds};
}

std::string ProgressViewModel::GetInGameTimeFormatted() const {
  const auto time = TimeSpan::FromSeconds(InGameSeconds);
  return fmt::format("{:02}:{:02}:{:02}:{:02}", time.Days(), time.Hours(), time.Minutes(), time.Seconds());
}

DataSource CloudProgressChoice::GetBestProgressSource() const {
  const auto rank = [](const ProgressViewModel& progress) {
    return std::pair(progress.EpisodesAmount, progress.InGameSeconds);
  };
  return rank(Remote) >= rank(Local) ? DataSource::Remote : DataSource::Local;
}

namespace {

/// One of the two, with a button to keep it.
class ProgressCard final : public Component {
 public:
  void Inject(data::ISeasonConfigsProvider& seasons, lobby::ISeasonPreviewSpriteProvider& pictures) {
    _seasons = &seasons, _pictures = &pictures;
  }

  DataSource GetSource() const { return _source; }
  const Signal<>& GetKept() const { return _keep->Clicked(); }

  void Show(const ProgressViewModel& progress, bool isBest) {
    _picture->SetSprite(_pictures->GetSprite({progress.LocationID, lobby::Placement::Circular, true}));
    _season->SetLocalizationKey(_seasons->GetSeasonConfig(progress.LocationID).GetLocalizationKey());
    _episodes->SetText(std::to_string(progress.EpisodesAmount));
    _time->SetText(progress.GetInGameTimeFormatted());
    _best->SetActive(isBest);
    _keep->GetPicture()->SetSprite(FindSprite(isBest ? "ui/button-green" : "ui/button-sand"));
    _keepText->SetStyle(isBest ? "button" : "button-plain");
  }

 private:
  DataSource _source = DataSource::Local;
  Ref<Image> _picture;
  Ref<LocalizedText> _season;
  Ref<Text> _episodes, _time, _keepText;
  Ref<Button> _keep;
  Ref<Object> _best;
  BOOST_DESCRIBE_CLASS(ProgressCard, (), (), (),
                       (_source, _picture, _season, _episodes, _time, _keep, _keepText, _best))

  data::ISeasonConfigsProvider* _seasons = nullptr;
  lobby::ISeasonPreviewSpriteProvider* _pictures = nullptr;
};
COMPONENT(ProgressCard);

/// Both, side by side. The better one is kept at once, the other one after another question.
class CloudProgressWindow final : public ui::PayloadWindow<UIWindowCloudProgress::Payload> {
 public:
  void Inject(ui::IWindowsService& windows, MessageBroker& broker) { _windows = &windows, _broker = &broker; }

 private:
  void OnOpening(const UIWindowCloudProgress::Payload& choice) override {
    const DataSource best = choice->GetBestProgressSource();
    for (auto* card : GetObject().FindAll<ProgressCard>()) {
      const DataSource source = card->GetSource();
      card->Show(choice->Get(source), source == best);
      _clicks.Add(card->GetKept().Subscribe([=, this] { Choose(source, choice); }));
    }
  }

  void Choose(DataSource source, const UIWindowCloudProgress::Payload& choice) {
    _clicks.Clear();
    _broker->Publish(ui::MessageActionButton(std::string(UIWindowCloudProgress::kName)));
    if (source != choice->GetBestProgressSource()) {
      _windows->OpenInCurrentLayer<UIWindowCloudProgressOverwriting>({source, choice});
      return;
    }
    Close();
    choice->Keep(source);
  }

  BOOST_DESCRIBE_CLASS(CloudProgressWindow, (ui::PayloadWindow<UIWindowCloudProgress::Payload>), (), (), ())

  ui::IWindowsService* _windows = nullptr;
  MessageBroker* _broker = nullptr;
  Bag _clicks;
};
COMPONENT(CloudProgressWindow);

/// What would be lost, and what for.
class CloudProgressOverwritingWindow final : public ui::PayloadWindow<UIWindowCloudProgressOverwriting::Payload> {
 public:
  void Inject(ui::IWindowsService& windows, MessageBroker& broker) { _windows = &windows, _broker = &broker; }

 private:
  void OnOpening(const UIWindowCloudProgressOverwriting::Payload& payload) override {
    const auto& [source, choice] = payload;
    const auto& kept = choice->Get(source);
    const auto& lost = choice->Get(source == DataSource::Local ? DataSource::Remote : DataSource::Local);
    _keptEpisodes->SetText(std::to_string(kept.EpisodesAmount));
    _keptTime->SetText(kept.GetInGameTimeFormatted());
    _lostEpisodes->SetText(std::to_string(lost.EpisodesAmount));
    _lostTime->SetText(lost.GetInGameTimeFormatted());
    _clicks.Add(_confirm->Clicked().Subscribe([=, this] {
      End([=, this] {
        Close();
        choice->Keep(source);
      });
    }));
    _clicks.Add(_cancel->Clicked().Subscribe(
        [=, this] { End([=, windows = _windows] { windows->OpenInCurrentLayer<UIWindowCloudProgress>(choice); }); }));
  }

  void End(std::function<void()> action) {
    _clicks.Clear();
    _broker->Publish(ui::MessageActionButton(std::string(UIWindowCloudProgressOverwriting::kName)));
    action();
  }

  Ref<Text> _keptEpisodes, _keptTime, _lostEpisodes, _lostTime;
  Ref<Button> _confirm, _cancel;
  BOOST_DESCRIBE_CLASS(CloudProgressOverwritingWindow, (ui::PayloadWindow<UIWindowCloudProgressOverwriting::Payload>),
                       (), (), (_keptEpisodes, _keptTime, _lostEpisodes, _lostTime, _confirm, _cancel))

  ui::IWindowsService* _windows = nullptr;
  MessageBroker* _broker = nullptr;
  Bag _clicks;
};
COMPONENT(CloudProgressOverwritingWindow);

}  // namespace
}  // namespace game::player_data
