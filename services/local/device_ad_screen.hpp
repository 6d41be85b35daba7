#pragma once
#include "engine/container/implements.hpp"
#include "engine/input/back_key.hpp"
#include "engine/input/input.hpp"
#include "engine/input/touch_lock.hpp"
#include "engine/render/screen.hpp"
#include "engine/scene/world.hpp"
#include "engine/sound/sound_device.hpp"
#include "services/local/ad_screen.hpp"
#include "services/local/world.hpp"

namespace services {

/// Nobody takes it for the game, nor for a real ad: a poster of the village baker.
class DeviceAdScreen final : public engine::Implements<IAdScreen> {
 public:
  DeviceAdScreen(LocalWorld& outside, engine::World& world, engine::Screen& screen, engine::Input& input,
                 engine::TouchLock& touches, engine::BackKey& backKey, engine::SoundDevice& sound)
      : _outside(outside),
        _world(world),
        _screen(screen),
        _input(input),
        _touches(touches),
        _backKey(backKey),
        _sound(sound) {
    outside.adScreen = this;
  }
  ~DeviceAdScreen() { _outside.adScreen = nullptr; }

  engine::Task<bool> Play(LocalSettings::Ad ad, bool isVideo) override;
  void ShowBanner(float height) override;

 private:
  engine::Object& Open(const std::string& name);
  /// Whatever the game has locked.
  bool IsTouched(const engine::Object& object) const;

  LocalWorld& _outside;
  engine::World& _world;
  engine::Screen& _screen;
  engine::Input& _input;
  engine::TouchLock& _touches;
  engine::BackKey& _backKey;
  engine::SoundDevice& _sound;
  engine::Ref<engine::Object> _banner;

 public:
  engine::Scope scope;
};

}  // namespace services
