#pragma once
#include "engine/container/implements.hpp"
#include "game/player_data/api/feature_models.hpp"
#include "game/player_data/api/user_data.hpp"

namespace game::player_data {

struct DateTimeUserModel {
  OrderedMap<std::string, DateTime> DateTimeDictionary;
  BOOST_DESCRIBE_CLASS(DateTimeUserModel, (), (DateTimeDictionary), (), ())
};

class UserDateTimeProvider final : public Implements<IUserDateTimeProvider> {
 public:
  UserDateTimeProvider(IUserDataProvider<DateTimeUserModel>& data, ISaveTriggerProvider& saving)
      : _data(data), _saving(saving) {}

  std::optional<DateTime> TryGet(std::string_view name) const override;
  void Set(std::string_view name, DateTime date) override;
  void Remove(std::string_view name) override;

 private:
  IUserDataProvider<DateTimeUserModel>& _data;
  ISaveTriggerProvider& _saving;
};

}  // namespace game::player_data
