#pragma once
#include "engine/async/property.hpp"
#include "engine/async/task.hpp"
#include "game/core/api/lobby_screen_type.hpp"
#include "game/core/api/messages.hpp"

namespace game::assets {
struct AssetLoadStatus;
}

namespace game::lobby {

/// What opens a screen of the lobby. The lobby asks again after each message that is an `IMessageAlertUpdate`.
///
/// Screens fill the whole canvas, behind the counters and the footer. What is to be read and pressed lies in an object
/// with the component `LobbyRoom`, which fits it between them; a picture or a colour behind it goes to the edges.
struct IScreenEntry {
  virtual ~IScreenEntry() = default;
  /// The key of its name.
  virtual std::string_view GetTitle() const = 0;
  /// The template of its screen, made when it is first opened and kept until the lobby is left.
  virtual std::string_view GetScreen() const = 0;
  /// Why it can't be opened yet, in the player's language; empty when it can.
  virtual std::string GetLock() const { return {}; }
  /// Whether something new waits there.
  virtual bool IsMarked() const { return false; }
  /// Of what it needs, also in the background: its button shows how far that is. Null where nothing is downloaded.
  virtual const assets::AssetLoadStatus* GetDownload() const { return nullptr; }
  /// Comes before its screen: may load, download or ask. With false the player stays where they are.
  virtual Task<bool> Prepare(Token = {}) {
    return []() -> Task<bool> { co_return true; }();
  }
};

/// A tab in the lobby's footer. Features bind theirs; the remote setting "lobby_footer_navigation" says in which order.
struct ILobbyTab : IScreenEntry {
  virtual LobbyScreenType GetType() const = 0;
  /// A sprite for its button.
  virtual std::string_view GetIcon() const = 0;
};

/// A list on the home tab, such as the seasons or the daily levels. "home_screen_navigation" says which there are.
struct IHomeList : IScreenEntry {
  virtual HomeScreenType GetType() const = 0;
};

/// A button at the edge of the home screen, such as the calendar's.
struct IHomeButton {
  virtual ~IHomeButton() = default;
  /// What the button does and shows is up to its template.
  virtual std::string_view GetTemplate() const = 0;
  /// It is there while this is true. The screen asks again each second.
  virtual bool IsActive() const = 0;
  /// Small numbers stand above large ones.
  virtual int GetOrder() const = 0;
};

/// A button at the right edge of levels, into which it folds. Where nothing waits behind it, it leaves the picture
/// alone.
struct ILevelButton {
  virtual ~ILevelButton() = default;
  virtual std::string_view GetTemplate() const = 0;
  /// Asked when a level begins.
  virtual bool IsActive() const = 0;
  /// Something waits there: it is there, and begins unfolded.
  virtual const Property<bool>& IsMarked() const = 0;
  /// Whether the player keeps it unfolded.
  virtual bool& IsUnfolded() = 0;
  /// Some are there in any case.
  virtual bool IsAlwaysThere() const { return false; }
};

/// A message after which tabs and lists may have another lock or mark.
struct IMessageAlertUpdate {
  virtual ~IMessageAlertUpdate() = default;
};

/// A task leads to a tab that may still be locked: as if its button had been pressed, which says what opens it.
struct MessageTaskFeatureUnlockConditional final : Implements<core::IMessagePlacement> {
  explicit MessageTaskFeatureUnlockConditional(LobbyScreenType type) : Type(type) {}
  std::string GetPlacement() const override {
    return fmt::format("msg_task_feature_unlock_conditional_{}", EnumName(Type));
  }
  LobbyScreenType Type;
};

}  // namespace game::lobby
