#include "engine/async/timers.hpp"
#include "engine/motion/tweens.hpp"
#include "engine/render/camera.hpp"
#include "engine/render/screen.hpp"
#include "engine/render/wrappers.hpp"
#include "engine/scene/component_type.hpp"
#include "engine/scene/reference_fields.hpp"
#include "engine/texts/localized_text.hpp"
#include "game/journey/api/goals.hpp"
#include "game/journey/api/journey.hpp"
#include "game/journey/api/layout.hpp"
#include "game/journey/api/progress.hpp"
#include "game/player_data/api/user_data.hpp"
#include "game/ui/api/vfx_player.hpp"

namespace game::journey {
namespace {

/// The name of the region that the player looks at.
class JourneyRegionText final : public Component {
 public:
  void Inject(player_data::IUserDataProvider<JourneyModeProgress>& progress, IRegionContentConfigProvider& layouts,
              const Screen& screen) {
    _progress = &progress, _layouts = &layouts, _screen = &screen;
  }
  void OnUpdate() override {
    const auto* camera = _screen->GetMainCamera();
    if (!camera) return;
    const auto getDistance = [y = camera->GetTransform().GetPosition().y](const RegionContentConfig& region) {
      return std::abs(region.LocalPosition.y - y);
    };
    const RegionContentConfig* nearest = nullptr;
    for (auto& region : _progress->GetData().MapUserModel.RegionUserModels)
      if (const auto* layout = _layouts->GetRegionContentConfigByID(region.RegionID))
        if (!nearest || getDistance(*layout) < getDistance(*nearest)) nearest = layout;
    if (nearest && std::exchange(_shown, nearest) != nearest)
      GetObject().Need<LocalizedText>().SetLocalizationKey(nearest->RegionID + "_name");
  }

 private:
  player_data::IUserDataProvider<JourneyModeProgress>* _progress = nullptr;
  IRegionContentConfigProvider* _layouts = nullptr;
  const Screen* _screen = nullptr;
  const RegionContentConfig* _shown = nullptr;
};
COMPONENT(JourneyRegionText);

constexpr float kFadeSeconds = 0.25f, kStaySeconds = 2, kPatienceSeconds = 6;
constexpr Vec2 kEffectSize{0.5f, 0.5f};

/// Comes when the player gets a key, and goes again. A key that flies shows when it has arrived.
class KeysGoal final : public Extends<Component, IKeysIconProvider> {
 public:
  void Inject(IKeysProgressUserModelController& keys, ui::IVFXPlayer& effects) { _keys = &keys, _effects = &effects; }
  void OnCreated() override {
    ShowCount();
    _last = _keys->GetCurrentValue().Get();
    scope.Add(_keys->GetCurrentValue().Changed().Subscribe([this](int count) {
      if (count > std::exchange(_last, count)) {
        _timer = After(kPatienceSeconds, [this] { OnKeyArrived(); });
        Fade(*_group, 1, kFadeSeconds);
      } else {
        ShowCount();
      }
    }));
  }

  Object& GetIconTransform() const override { return *_icon; }
  const Property<int>& GetShownCount() const override { return _shown; }
  void OnKeyArrived() override {
    ShowCount();
    _effects->Play(ui::VFXEffect::KeysIncrease, _icon->transform.GetPosition(), kEffectSize);
    Sequence(*this).Append(Scale(*this, 0.9f, 0.1f)).Append(Scale(*this, 1, 0.15f));
    _timer = After(kStaySeconds, [this] { Fade(*_group, 0, kFadeSeconds); });
  }

 private:
  void ShowCount() {
    _shown.Set(_keys->GetCurrentValue().Get());
    _amount->SetText(fmt::format("{}/{}", _shown.Get(), _keys->GetCurrentRegionTarget()));
  }

  Ref<CanvasGroup> _group;
  Ref<Object> _icon;
  Ref<Text> _amount;
  BOOST_DESCRIBE_CLASS(KeysGoal, (), (), (), (_group, _icon, _amount))

  IKeysProgressUserModelController* _keys = nullptr;
  ui::IVFXPlayer* _effects = nullptr;
  int _last = 0;
  Property<int> _shown;
  Subscription _timer;
};
COMPONENT(KeysGoal);

}  // namespace
}  // namespace game::journey
