#include "game/lobby/navigation/navigation_button.hpp"

#include "engine/async/timers.hpp"
#include "engine/motion/tweens.hpp"
#include "engine/scene/component_type.hpp"
#include "engine/ui/tabs_group.hpp"
#include "game/assets/api/content.hpp"
#include "game/lobby/navigation/lobby_model.hpp"

namespace game::lobby {

COMPONENT(UINavigationButtonView);

/// Of the icon, while what lies behind it is downloaded.
constexpr float kLoadingScale = 0.8f;

void UINavigationButtonView::Inject(UILobbyModel& model, MessageBroker& messages, ui::IUITooltip& tooltip,
                                    ui::INotificationService& notifications) {
  _model = &model, _messages = &messages, _tooltip = &tooltip, _notifications = &notifications;
}

void UINavigationButtonView::Initialize(IScreenEntry& entry, std::string_view name, Sprite icon,
                                        std::function<void()> open) {
  _entry = &entry, _name = name, _open = std::move(open);
  _title->SetLocalizationKey(std::string(entry.GetTitle()));
  if (_icon) _icon->SetSprite(std::move(icon));
  // What the message is about has often only begun to change.
  scope.Add(_messages->Receive<IMessageAlertUpdate>().Subscribe(
      [this](const IMessageAlertUpdate&) { _refresh = AfterFrames(3, [this] { Refresh(); }); }));
  scope.Add(
      _notifications->GetNotificationRequirementObserver(ui::NotificationKey{_name}).Changed().Subscribe([this](bool) {
        Refresh();
      }));
  scope.Add(_messages->Receive<MessageTaskFeatureUnlockConditional>().Subscribe(
      [this](const MessageTaskFeatureUnlockConditional& message) {
        if (EnumName(message.Type) == _name) Press();
      }));
  scope.Add(_model->GetPreparing().Bind([this](const IScreenEntry* preparing) {
    const bool isMeasured = _entry->GetDownload() && _download;
    if (_waiting) _waiting->SetActive(preparing == _entry && !isMeasured);
  }));
  if (const auto* download = entry.GetDownload(); download && _download) Show(*download);
  Refresh();
}

void UINavigationButtonView::Show(const assets::AssetLoadStatus& download) {
  scope.Add(download.LoadStatus.Bind([this](assets::AssetLoadStatus::Status status) {
    const bool isLoading = status == assets::AssetLoadStatus::Status::Loading;
    _download->GetObject().SetActive(isLoading);
    Scale(*_icon, isLoading ? kLoadingScale : 1, 0.3f);
  }));
  scope.Add(download.Progress.Bind([this](float progress) { _download->SetProgress(progress, 0.3f); }));
}

void UINavigationButtonView::SetSelected(bool isSelected) {
  _selected->SetActive(isSelected);
  if (auto* tab = GetObject().Get<TabView>()) tab->SetSelected(isSelected);
  Refresh();
}

void UINavigationButtonView::Execute() {
  _messages->Publish(core::MessagePlacement(fmt::format("msg_navigation_button_pressed_{}", _name)));
  _notifications->RemoveNotification({_name});
  Press();
}

void UINavigationButtonView::Press() {
  if (const std::string reason = _entry->GetLock(); !reason.empty()) return Explain(reason);
  _model->Enter(*_entry, _open);
}

void UINavigationButtonView::Refresh() {
  const bool isLocked = !_entry->GetLock().empty();
  _lock->SetActive(isLocked);
  if (_icon) _icon->SetColor(isLocked ? Color(1, 1, 1, 0.55f) : Color(1, 1, 1));
  const bool isNew = _notifications->GetNotificationRequirementObserver(ui::NotificationKey{_name}).Get();
  _mark->SetActive(!isLocked && (isNew || _entry->IsMarked()));
}

void UINavigationButtonView::Explain(const std::string& reason) {
  PunchRotation(*_lock, 20, 0.4f, 8);
  _tooltip->Show(ui::TooltipAbove(GetObject(), {"lobby_reason", {reason}}));
}

}  // namespace game::lobby
