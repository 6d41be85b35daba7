#pragma once
#include "engine/container/message_broker.hpp"
#include "engine/input/pointer.hpp"
#include "engine/render/screen.hpp"
#include "game/core/api/messages.hpp"
#include "game/core/api/placements.hpp"
#include "game/level/api/level_mediator.hpp"

namespace game::boosters {

/// The player tapped where there is nothing to find.
struct MessageMisclick final : Implements<core::IMessagePlacement> {
  std::string GetPlacement() const override { return std::string(core::placements::kInteractionMissclick); }
};

/// Which taps count: those on the picture, or those inside a close-up.
enum class WrongTapContext { Field, Puzzles };
BOOST_DESCRIBE_ENUM(WrongTapContext, Field, Puzzles)

/// Answers taps that find nothing: a circle grows where the finger was, and fades.
class WrongTap final : public Extends<Component, IClickHandler, level::ILevelStartListener,
                                      level::IInternalLocationOpenedListener, level::IInternalLocationClosedListener> {
 public:
  void Inject(Screen& screen, MessageBroker& broker);
  void OnClick(PointerEvent& event) override;
  void OnDisabled() override;

  void OnLevelStarted() override { _isInternalOpened = false; }
  void OnInternalLocationOpened(level::IInternalLocation&) override { _isInternalOpened = true; }
  void OnInternalLocationClosed(level::IInternalLocation&) override { _isInternalOpened = false; }

 private:
  WrongTapContext _wrongTapContext = WrongTapContext::Field;
  BOOST_DESCRIBE_CLASS(WrongTap, (), (), (), (_wrongTapContext))

  Screen* _screen = nullptr;
  MessageBroker* _broker = nullptr;
  std::vector<Ref<Object>> _markers;
  int _layerOrder = 0;
  bool _isInternalOpened = false;
};

}  // namespace game::boosters
