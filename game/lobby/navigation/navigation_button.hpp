#pragma once
#include "engine/container/message_broker.hpp"
#include "engine/scene/reference_fields.hpp"
#include "engine/texts/localized_text.hpp"
#include "engine/ui/progress_bar.hpp"
#include "game/lobby/api/tabs.hpp"
#include "game/lobby/navigation/alert_mark.hpp"
#include "game/ui/api/action_button.hpp"
#include "game/ui/api/notifications.hpp"
#include "game/ui/api/tooltip.hpp"

namespace game::lobby {

class UILobbyModel;

/// Opens a tab, or a list on the home tab; or says why it can't be opened yet.
class UINavigationButtonView final : public ui::ActionButton {
 public:
  void Inject(UILobbyModel& model, MessageBroker& messages, ui::IUITooltip& tooltip,
              ui::INotificationService& notifications);

  /// `name` is what others know the entry by. Something new under this key marks it, until it is pressed.
  void Initialize(IScreenEntry& entry, std::string_view name, Sprite icon, std::function<void()> open);
  void SetSelected(bool isSelected);

 private:
  void Execute() override;
  void Press();
  /// Has the entry another lock or mark?
  void Refresh();
  void Explain(const std::string& reason);
  void Show(const assets::AssetLoadStatus& download);

  Ref<Object> _selected, _lock, _waiting;
  Ref<ProgressBar> _download;
  Ref<Image> _icon;
  Ref<LocalizedText> _title;
  Ref<UINavigationButtonAlertView> _mark;
  BOOST_DESCRIBE_CLASS(UINavigationButtonView, (), (), (),
                       (_selected, _lock, _waiting, _download, _icon, _title, _mark))

  UILobbyModel* _model = nullptr;
  MessageBroker* _messages = nullptr;
  ui::IUITooltip* _tooltip = nullptr;
  ui::INotificationService* _notifications = nullptr;

  IScreenEntry* _entry = nullptr;
  std::string _name;
  std::function<void()> _open;
  Subscription _refresh;
};

}  // namespace game::lobby
