#pragma once
#include "engine/draw/painter.hpp"
#include "engine/draw/sprite.hpp"
#include "engine/files/data_folder.hpp"
#include "engine/files/preferences.hpp"
#include "engine/input/back_key.hpp"
#include "engine/input/custom_cursor.hpp"
#include "engine/input/input.hpp"
#include "engine/input/text_input.hpp"
#include "engine/loop/application.hpp"
#include "engine/loop/main_queue.hpp"
#include "engine/sound/sound_device.hpp"
#include "engine/sound/vibrator.hpp"

namespace engine {

/// The window, the player's fingers and the player's store: what outlives a restart of the game.
class Host {
 public:
  struct Options {
    std::string title;
    int width = 0, height = 0;  ///< 0: what suits the display
    std::filesystem::path dataFolder;
    std::string firstAtlas;  ///< loads while the window opens
    std::string cursor;      ///< of the mouse; empty: the window system's
  };
  explicit Host(const Options& options);

  /// Passes on what the device has told since the last call.
  void PollEvents();

  DataFolder dataFolder;
  Preferences preferences;
  std::shared_ptr<const Atlas> firstAtlas;  ///< until the first frame
  Device device;
  Painter painter;
  SoundDevice sound;
  Vibrator vibrator;
  Application application;
  Input input;
  BackKey backKey;
  TextInput textInput;
  MainQueue queue;

 private:
  CustomCursor _cursor;
  Subscription _keyboard, _onPause;
};

}  // namespace engine
