#include "engine/scene/component_type.hpp"
#include "game/ui/api/notifications.hpp"

namespace game::ui {

/// Its object wears a mark as long as something new waits under the key, or in the category.
class Marked final : public Component {
 public:
  void Inject(INotificationService& notifications) { _notifications = &notifications; }

  void OnEnabled() override {
    auto& isNew = _key.empty() ? _notifications->GetNotificationRequirementObserver(_category)
                               : _notifications->GetNotificationRequirementObserver(NotificationKey{_key});
    activeScope.Add(isNew.Bind([this](bool) {
      if (_key.empty())
        _notifications->TryNotifyWith(_mark, _category, GetObject());
      else
        _notifications->TryNotifyWith(_mark, NotificationKey{_key}, GetObject());
    }));
  }

 private:
  std::string _key, _category, _mark{kNotificationMark};
  BOOST_DESCRIBE_CLASS(Marked, (), (), (), (_key, _category, _mark))

  INotificationService* _notifications = nullptr;
};
COMPONENT(Marked);

}  // namespace game::ui
