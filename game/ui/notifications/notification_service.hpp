#pragma once
#include <map>

#include "engine/container/implements.hpp"
#include "engine/records/ordered_map.hpp"
#include "game/ui/api/notifications.hpp"

namespace engine {
class Preferences;
class World;
}  // namespace engine

namespace game::ui {

struct NotificationData {
  OrderedMap<std::string, NotificationElement> NotificationGroups;
  BOOST_DESCRIBE_CLASS(NotificationData, (), (NotificationGroups), (), ())
};

/// Keeps what is new in the preferences, and takes the marks away with it.
class NotificationService final : public Implements<INotificationService> {
 public:
  NotificationService(Preferences& preferences, World& world);

  void RegistrationNotification(NotificationElement element) override;
  void RemoveNotification(const NotificationKey& key) override;
  void RemoveNotifications(std::string_view category) override;
  const Property<bool>& GetNotificationRequirementObserver(const NotificationKey& key) override;
  const Property<bool>& GetNotificationRequirementObserver(std::string_view category) override;
  Ref<Object> TryNotifyWith(std::string_view markTemplate, const NotificationKey& key, Object& parent) override;
  Ref<Object> TryNotifyWith(std::string_view markTemplate, std::string_view category, Object& parent) override;

 private:
  bool HasCategory(std::string_view category) const;
  Ref<Object> TryShow(std::string_view markTemplate, const Property<bool>& isNew, Object& parent);
  void SaveAndTell();

  Preferences& _preferences;
  World& _world;
  NotificationData _data;
  /// Only of the keys and categories that somebody has asked for.
  std::map<std::string, Property<bool>, std::less<>> _keys, _categories;
  struct Mark {
    Ref<Object> view;
    const Property<bool>* isNew;
  };
  std::vector<Mark> _marks;
};

}  // namespace game::ui
