#include "services/local/device_prompt.hpp"

#include "engine/async/waits.hpp"
#include "engine/motion/tweens.hpp"
#include "engine/texts/localized_text.hpp"
#include "engine/ui/button.hpp"
#include "engine/ui/rows.hpp"

namespace services {

using namespace engine;

namespace {

constexpr float kSlideSeconds = 0.25f, kMessageSeconds = 2;

/// Goes with the flow that shows it.
struct SheetGuard {
  ~SheetGuard() {
    if (sheet) sheet->Destroy();
  }
  Ref<Object> sheet;
};

}  // namespace

DevicePrompt::DevicePrompt(LocalWorld& outside, World& world, BackKey& backKey, Lazy<ILocalizationProvider> texts)
    : _outside(outside), _world(world), _backKey(backKey), _texts(texts) {
  outside.prompt = this;
}

Object& DevicePrompt::Open(std::string_view part) {
  Object& device = _world.templates.Instantiate("Device", _world.GetKept().GetRoot());
  device.FindChild(part)->SetActive(true);
  return device;
}

Task<int> DevicePrompt::Ask(Question question) {
  const SheetGuard guard{Open("sheet")};
  Object& panel = *guard.sheet->FindPath("sheet/panel");
  panel.FindChild("text")->Need<LocalizedText>().SetLocalizationKey(question.text, {}, question.arguments);
  Completion<int> answer;
  FillRow(*panel.FindChild("answers"), question.answers, [&](Object& button, const std::string& key) {
    button.SetName(key);
    button.FindChild("label")->Need<LocalizedText>().SetLocalizationKey(key);
    const int index = int(&key - question.answers.data());
    scope.Add(button.Need<Button>().Clicked().Subscribe([&answer, index] { answer.Set(index); }));
  });
  Object& list = *panel.FindChild("list");
  FillRow(list, question.list, [](Object& line, const std::pair<std::string, std::string>& entry) {
    line.FindChild("name")->Need<LocalizedText>().SetLocalizationKey(entry.first);
    line.FindChild("value")->Need<Text>().SetText(entry.second);
  });
  if (!question.list.empty()) {
    constexpr float kAround = 460, kLine = 92;
    const float height = kAround + kLine * float(question.list.size());
    panel.transform.SetSize({panel.transform.GetSize().x, height});
    panel.transform.SetAnchoredPosition({0, -height});
    panel.FindChild("text")->transform.SetAnchoredPosition({0, -120});
  }
  const auto back = _backKey.Take([&] { answer.Set(int(question.answers.size()) - 1); });
  MoveY(panel, 0, kSlideSeconds, Space::Anchored).Ease(Ease::OutCubic);
  const int chosen = co_await answer.GetTask();
  co_await MoveY(panel, -panel.transform.GetSize().y, kSlideSeconds, Space::Anchored).Ease(Ease::InCubic);
  co_return chosen;
}

void DevicePrompt::Say(const std::string& text) {
  _message.Cancel();  // the newest counts
  _message.Start([this, text]() -> Task<> {
    const SheetGuard guard{Open("message")};
    guard.sheet->FindPath("message/text")->Need<Text>().SetText(text);
    co_await Delay(kMessageSeconds);
  });
}

}  // namespace services
