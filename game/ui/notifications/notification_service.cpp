#include "game/ui/notifications/notification_service.hpp"

#include "engine/files/preferences.hpp"
#include "engine/scene/world.hpp"

namespace game::ui {

constexpr std::string_view kPreferenceKey = "games.zelmor.notification_data";

NotificationService::NotificationService(Preferences& preferences, World& world)
    : _preferences(preferences), _world(world), _data(preferences.GetRecord<NotificationData>(kPreferenceKey)) {}

void NotificationService::RegistrationNotification(NotificationElement element) {
  if (element.Categories.empty()) element.Categories.emplace_back("None");
  const std::string key = element.NotificationKey.Key;
  if (_data.NotificationGroups.try_emplace(key, std::move(element)).second) SaveAndTell();
}

void NotificationService::RemoveNotification(const NotificationKey& key) {
  if (_data.NotificationGroups.erase(key.Key)) SaveAndTell();
}

void NotificationService::RemoveNotifications(std::string_view category) {
  std::vector<std::string> keys;
  for (auto& [key, element] : _data.NotificationGroups)
    if (element.HasCategory(category)) keys.push_back(key);
  for (auto& key : keys) _data.NotificationGroups.erase(key);
  if (!keys.empty()) SaveAndTell();
}

const Property<bool>& NotificationService::GetNotificationRequirementObserver(const NotificationKey& key) {
  return _keys.try_emplace(key.Key, _data.NotificationGroups.contains(key.Key)).first->second;
}

const Property<bool>& NotificationService::GetNotificationRequirementObserver(std::string_view category) {
  return _categories.try_emplace(std::string(category), HasCategory(category)).first->second;
}

bool NotificationService::HasCategory(std::string_view category) const {
  return std::ranges::any_of(_data.NotificationGroups, [&](auto& item) { return item.second.HasCategory(category); });
}

void NotificationService::SaveAndTell() {
  _preferences.SetRecord(kPreferenceKey, _data);
  for (auto& [key, isNew] : _keys) isNew.Set(_data.NotificationGroups.contains(key));
  for (auto& [category, isNew] : _categories) isNew.Set(HasCategory(category));

  const auto seen =
      std::ranges::stable_partition(_marks, [](const Mark& mark) { return mark.view && mark.isNew->Get(); });
  const std::vector<Mark> gone(seen.begin(), seen.end());
  _marks.erase(seen.begin(), seen.end());
  for (auto& mark : gone)
    if (mark.view) mark.view->DestroyNow();
}

// ---- marks

Ref<Object> NotificationService::TryNotifyWith(std::string_view markTemplate, const NotificationKey& key,
                                               Object& parent) {
  return TryShow(markTemplate, GetNotificationRequirementObserver(key), parent);
}

Ref<Object> NotificationService::TryNotifyWith(std::string_view markTemplate, std::string_view category,
                                               Object& parent) {
  return TryShow(markTemplate, GetNotificationRequirementObserver(category), parent);
}

Ref<Object> NotificationService::TryShow(std::string_view markTemplate, const Property<bool>& isNew, Object& parent) {
  if (!isNew.Get()) return {};
  for (auto& mark : _marks)
    if (mark.isNew == &isNew && mark.view && mark.view->GetParent() == &parent) return mark.view;
  Ref<Object> view;
  CallGuarded([&] { view = _world.templates.Instantiate(std::string(markTemplate), parent); });
  if (view) _marks.push_back({view, &isNew});
  return view;
}

}  // namespace game::ui
