#pragma once
#include "engine/container/message_broker.hpp"
#include "engine/container/parameters.hpp"
#include "engine/input/input.hpp"
#include "engine/input/touch_lock.hpp"
#include "game/journey/api/journey.hpp"
#include "game/level/api/game_factory.hpp"
#include "game/level/api/messages.hpp"
#include "game/tutorials/api/tutorials.hpp"
#include "game/ui/api/common_windows.hpp"
#include "game/ui/api/loader.hpp"
#include "game/ui/api/quiet_moment.hpp"
#include "game/ui/api/tooltip.hpp"
#include "game/ui/api/window_service.hpp"

namespace game::ui {

class QuietMoment final : public Extends<MessageReceiver<level::IMessageEpisodeStarted, level::MessageItemFound,
                                                         journey::MessageJourneyItemFound, core::MessagePlacement>,
                                         IQuietMoment, ITickable> {
 public:
  QuietMoment(MessageBroker& broker, const Input& input, const TouchLock& touches, const IWindowsService& windows,
              const ILoaderService& loader, const IWaitingScreenService& waitingScreen,
              const tutorials::ITutorialEvents& tutorials, const IUITooltip& tooltip, Lazy<level::IGameFactory> levels)
      : Extends(broker),
        _input(input),
        _touches(touches),
        _windows(windows),
        _loader(loader),
        _waitingScreen(waitingScreen),
        _tutorials(tutorials),
        _tooltip(tooltip),
        _levels(levels) {}

  bool IsFree() const override;
  bool IsQuiet() const override;
  Task<std::shared_ptr<void>> Wait() override { return TakeTurn({}); }
  Task<std::shared_ptr<void>> WaitToSell(Sale sale) override { return TakeTurn(sale); }
  std::shared_ptr<void> KeepAway() override;
  void Tick() override;

 private:
  /// Whoever lets go has left.
  struct Turn {
    std::weak_ptr<void> holder;
    std::optional<Sale> sale;
  };

  Task<std::shared_ptr<void>> TakeTurn(std::optional<Sale> sale);
  bool IsNext(const std::shared_ptr<void>& turn);
  bool CanSell(Sale sale) const;

  void OnReceive(const level::IMessageEpisodeStarted&) override { Arrive(true); }
  void OnReceive(const core::MessagePlacement& message) override;
  void OnReceive(const level::MessageItemFound&) override { _isNew = false; }
  void OnReceive(const journey::MessageJourneyItemFound&) override { _isNew = false; }
  /// Somewhere else, where there may be something to find.
  void Arrive(bool hasFinds);

  const Input& _input;
  const TouchLock& _touches;
  const IWindowsService& _windows;
  const ILoaderService& _loader;
  const IWaitingScreenService& _waitingScreen;
  const tutorials::ITutorialEvents& _tutorials;
  const IUITooltip& _tooltip;
  Lazy<level::IGameFactory> _levels;

  std::vector<Turn> _waiting;
  std::vector<std::weak_ptr<void>> _keepingAway;
  /// The last one that was taken.
  Turn _turn;
  double _untouchedSeconds = 0;

  /// Nothing was found here yet.
  bool _isNew = false;
  /// What was sold here.
  std::optional<Sale> _sold;
  /// When something was shown or taught last, in game time.
  double _lastWord = -std::numeric_limits<double>::infinity();

 public:
  Scope scope;
};

}  // namespace game::ui
