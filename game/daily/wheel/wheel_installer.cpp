#include "game/daily/api/windows.hpp"
#include "game/daily/installers.hpp"
#include "game/daily/wheel/wheel_of_fortune.hpp"
#include "game/data/api/bind_sheet.hpp"
#include "game/devtools/api/window_samples.hpp"
#include "game/lobby/api/feature_entry.hpp"
#include "game/player_data/api/bind_user_data.hpp"

namespace game::daily {
namespace {

class WheelEntry final : public Extends<lobby::FeatureEntryTo<WindowPickerWheel>, lobby::ILevelButton> {
 public:
  WheelEntry(const Services& services, WheelOfFortune& wheel) : Extends(services), _wheel(wheel) {}

  tutorials::FeatureType GetFeature() const override { return tutorials::FeatureType::WheelOfFortune; }
  std::string_view GetTemplate() const override { return "WheelOpenButtonView"; }
  std::string_view GetPlacement() const override { return "msg_wheel_open_request"; }
  bool IsActive() const override { return FeatureEntry::IsActive(); }
  const Property<bool>& IsMarked() const override { return _wheel.CanSpin(); }
  bool& IsUnfolded() override { return _wheel.GetModel().IsOpened; }

 private:
  WheelOfFortune& _wheel;
};

}  // namespace

void WheelInstaller::Install(Container& container) {
  data::BindSheet<WofRewardsData>(container);
  data::BindSheet<WofFakeRewardsData>(container);
  data::BindSheet<WofSpinPriceData>(container);
  player_data::BindUserData<WheelOfFortuneUserModel>(container, "WheelOfFortuneUserData");
  container.Bind<WheelOfFortune>().Self().Interfaces();
  container.Bind<WheelEntry>().As<lobby::FeatureEntry>().Interfaces();
  devtools::BindWindowSample<WindowPickerWheel>(container);
}

}  // namespace game::daily
