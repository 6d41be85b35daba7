#pragma once
#include "game/game.hpp"

namespace game::ui {

enum class WarningType {
  error_no_internet,
  error_no_video,
  purchase_failed,
  cloud_progress_up_to_date,
  cloud_progress_unauthorized,
  none,
  season_loading_internet_error,
  not_enough_space,
  general_error,
  nothing_to_restore,
  cant_connect_to_server,
  progress_not_saved,
  progress_saved_again,
  event_level_failed,
  achievements_unauthorized,
  level_failed
};

/// Tells the player what went wrong.
struct UIWindowWarning {
  static constexpr std::string_view kName = "UIWindowWarning";
  using Payload = WarningType;
};

struct ModalWindowPayload {
  /// The key of the question.
  std::string ContentKey;
  std::function<void()> OnAccept;
  /// How long the player has to think about it.
  float AcceptDelaySeconds = 2.7f;
  /// Without it, accepting only shows a warning.
  bool OnAcceptInternetRequired = true;
  bool HideCloseButton = false;
  /// What the button says, if not "Yes".
  std::string AcceptKey = {};
};

/// Asks the player to confirm something.
struct UIWindowModal {
  static constexpr std::string_view kName = "UIWindowModal";
  using Payload = ModalWindowPayload;
};

/// Opens warnings about failures of the outside world. With a callback, it is what going back does first.
struct IErrorWindowOpenerService {
  virtual ~IErrorWindowOpenerService() = default;
  /// Only if the trusted clock is not in step, unless `force` is set. Returns whether it was opened.
  virtual bool TryOpenNoInternetWindow(bool force = false) = 0;
  virtual void OpenGeneralErrorWindow(std::function<void()> onBack = {}) = 0;
  virtual void OpenServersConnectionErrorWindow(std::function<void()> onBack = {}) = 0;
};

struct WaitingScreenConfiguration {
  float AutoCloseDelay = 10;
  std::function<void()> OnAutoClose;
  /// Without it there is no close button. Counts from the opening.
  std::optional<float> CloseButtonShowingDelay;
  std::function<void()> OnUserClosed;
};

/// Covers everything while something is waited for.
struct IWaitingScreenService {
  virtual ~IWaitingScreenService() = default;
  virtual bool IsOpen() const = 0;
  /// Does nothing when it is open.
  virtual void Open(WaitingScreenConfiguration configuration = {}) = 0;
  virtual void Close() = 0;
};

/// Shows it as long as a flow waits. One that somebody else has opened stays theirs.
class [[nodiscard]] WaitingScreenGuard {
 public:
  explicit WaitingScreenGuard(IWaitingScreenService& screen, WaitingScreenConfiguration configuration = {})
      : _screen(screen), _isOurs(!screen.IsOpen()) {
    // When it goes by itself or by the player, the next one belongs to somebody else.
    for (auto* onEnd : {&configuration.OnAutoClose, &configuration.OnUserClosed})
      *onEnd = [this, then = std::move(*onEnd)] {
        _isOurs = false;
        if (then) then();
      };
    screen.Open(std::move(configuration));
  }
  ~WaitingScreenGuard() {
    if (_isOurs) _screen.Close();
  }
  WaitingScreenGuard(const WaitingScreenGuard&) = delete;
  WaitingScreenGuard& operator=(const WaitingScreenGuard&) = delete;

 private:
  IWaitingScreenService& _screen;
  bool _isOurs;
};

}  // namespace game::ui
