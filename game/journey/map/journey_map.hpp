#pragma once
#include "engine/container/container.hpp"
#include "engine/input/pointer.hpp"
#include "engine/input/touch_lock.hpp"
#include "engine/scene/reference_fields.hpp"
#include "engine/ui/pan_and_zoom.hpp"
#include "game/core/api/messages.hpp"
#include "game/journey/api/avatar.hpp"
#include "game/journey/items/lost_things.hpp"
#include "game/journey/map/map_region.hpp"
#include "game/level/api/hud.hpp"
#include "game/lobby/api/lobby.hpp"
#include "game/ui/api/tooltip.hpp"

namespace game::journey {

class MapGates;

/// The column of open regions. Only the one that the player looks at and its neighbours are there.
class JourneyMap final : public Extends<Component, IJourneyMap, IClickHandler> {
 public:
  void Inject(player_data::IUserDataProvider<JourneyModeProgress>& progress, IRegionContentConfigProvider& layouts,
              IRegionUnlockProcessor& unlock, INextRegionProvider& regions, IKeysProgressUserModelController& keys,
              Screen& screen, TouchLock& touches, MessageBroker& broker, ui::IUITooltip& tooltip,
              lobby::IModeSettingsProvider& settings, Optional<IAvatarFacade> avatar);

  /// Ends when the newest region can be seen. Throws when there is none to show.
  Task<> Open();
  void OnUpdate() override;
  void OnClick(PointerEvent& event) override;

  PanAndZoom& GetCamera() const override { return *_camera; }
  Object* FindRegion(std::string_view regionId) const override;
  const Signal<Object&, const RegionContentConfig&>& RegionBuilt() const override { return _regionBuilt; }
  bool IsInView(Vec2 position, float margin) const override;

 private:
  /// An open region that has a layout.
  struct Place {
    int index;  ///< among the saved ones
    const RegionContentConfig* layout;
    Ref<MapRegion> view;
  };
  void AddPlace(int index);
  void SetBounds();
  void MakeRoomForHud();
  std::size_t FindNearest() const;
  /// Builds what the player is about to see, and lets go of what is far away.
  void KeepNeighbours();
  Task<> Build(std::size_t place);
  void AddGates(Place& place);

  void KnockAtGates(MapGates& gates);
  /// From the tap on the gates to the first look at what lies behind them.
  Task<> ShowNewRegion();

  Ref<PanAndZoom> _camera;
  Ref<LostThings> _things;
  Ref<Object> _effects;
  /// Gets the taps that meet nothing.
  Ref<IClickHandler> _misses;
  BOOST_DESCRIBE_CLASS(JourneyMap, (), (), (), (_camera, _things, _effects, _misses))

  player_data::IUserDataProvider<JourneyModeProgress>* _progress = nullptr;
  IRegionContentConfigProvider* _layouts = nullptr;
  IRegionUnlockProcessor* _unlock = nullptr;
  INextRegionProvider* _regions = nullptr;
  IKeysProgressUserModelController* _keys = nullptr;
  Screen* _screen = nullptr;
  TouchLock* _touches = nullptr;
  MessageBroker* _broker = nullptr;
  ui::IUITooltip* _tooltip = nullptr;
  lobby::IModeSettingsProvider* _settings = nullptr;
  Optional<IAvatarFacade> _avatar;

  std::vector<Place> _places;
  std::shared_ptr<const Atlas> _pictures;  // that all regions share
  std::pair<float, float> _covered;
  float _sinceRefresh = 0;
  /// That nothing lies behind the last gates yet.
  bool _isHintShown = false;
  double _hintGone = -1;
  Signal<Object&, const RegionContentConfig&> _regionBuilt;
};

}  // namespace game::journey
