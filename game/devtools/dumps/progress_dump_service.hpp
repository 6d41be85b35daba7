#pragma once
#include "engine/async/task.hpp"
#include "engine/container/lifecycle.hpp"
#include "game/core/api/clocks.hpp"
#include "game/core/api/game_state_machine.hpp"
#include "game/devtools/api/dev_menu.hpp"
#include "game/devtools/developers.hpp"
#include "game/platform/api/encryptor.hpp"
#include "game/player_data/api/bind_user_data.hpp"

namespace engine {
class Device;
class MainLoop;
class Painter;
}  // namespace engine
namespace services {
class IDevice;
}

namespace game::devtools {

/// Keeps what the game saves, with a small picture of the moment, and goes back to it.
class ProgressDumpService final : public Implements<engine::IInitializable> {
 public:
  ProgressDumpService(Developers& developers, player_data::IUserDataSerializationService& serialization,
                      player_data::ISaveTriggerProvider& saving, player_data::IUserDataContainerBinder& binder,
                      player_data::IDataContainersProvider& progress, core::IGameStateMachine& states,
                      core::ILocalTimeProvider& clock, IDevMenuService& menu, IDevice& device, Device& window,
                      Painter& painter, MainLoop& loop, platform::IEncryptor& encryptor)
      : _developers(developers),
        _serialization(serialization),
        _saving(saving),
        _binder(binder),
        _progress(progress),
        _states(states),
        _clock(clock),
        _menu(menu),
        _device(device),
        _window(window),
        _painter(painter),
        _loop(loop),
        _encryptor(encryptor) {}

  void Initialize() override;

  // Each returns what to tell about it.

  /// What is saved now is chosen, and the menu opens again.
  std::string ForceSave();
  std::string CopyToClipboard();
  std::string Paste();
  /// The game begins anew with the chosen progress. One that can't be read changes nothing.
  std::string Load();

 private:
  /// Throws if the text is no progress, or only a part of it can be read.
  player_data::SavedProgress Read(std::string_view text) const;
  Task<> Keep(std::string text);
  void Add(std::string text, Sprite preview);
  Sprite TakePicture();

  Developers& _developers;
  player_data::IUserDataSerializationService& _serialization;
  player_data::ISaveTriggerProvider& _saving;
  player_data::IUserDataContainerBinder& _binder;
  player_data::IDataContainersProvider& _progress;
  core::IGameStateMachine& _states;
  core::ILocalTimeProvider& _clock;
  IDevMenuService& _menu;
  IDevice& _device;
  Device& _window;
  Painter& _painter;
  MainLoop& _loop;
  platform::IEncryptor& _encryptor;
  bool _forceSave = false;
  Subscription _onSerialized;

 public:
  Scope scope;
};

}  // namespace game::devtools
