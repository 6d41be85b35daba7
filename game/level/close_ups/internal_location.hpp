#pragma once
#include "engine/container/container.hpp"
#include "engine/container/message_broker.hpp"
#include "engine/input/back_key.hpp"
#include "engine/input/touch_lock.hpp"
#include "engine/render/screen.hpp"
#include "engine/scene/reference_fields.hpp"
#include "engine/ui/button.hpp"
#include "game/level/api/internal_location.hpp"
#include "game/level/close_ups/found_puzzle_markers.hpp"
#include "game/level/objects/level_all_hidden_objects.hpp"
#include "game/level/puzzles/all_location_puzzles.hpp"
#include "game/ui/api/window_service.hpp"

namespace game::level {

/// A close-up. It lies over the level's picture while it is open, and always fills the same part of the screen.
class InternalLocation final
    : public Extends<Component, IInternalLocation, IHiddenObjectsHolder, ILevelPart, ICorrectItemFoundListener> {
 public:
  void Inject(Screen& screen, MessageBroker& broker, TouchLock& touchLock, BackKey& backKey,
              ui::IWindowsService& windows);
  void OnEnabled() override;
  void OnStarted() override;
  void OnDisabled() override { _isOpened = false; }
  void OnLateUpdate() override { StayInView(); }

  void SetLevelMediator(ILevelMediator& mediator) override;
  void SetupObjectsInside() override;
  void OnHiddenObjectsInitialized(LevelAllHiddenObjects& level) override;
  void OnCorrectFound(IHiddenObject& hiddenObject) override;

  void Open();
  void Close() override;
  /// The marker to which an item that was found in here flies; null if it has none.
  Object* FindMarkerView(const IHiddenObject& item) const { return _markers->FindMarkerView(item); }

  void SetLocationName(std::string name) { _name = std::move(name); }
  const std::string& GetLocationName() const override { return _name; }
  bool AllItemsFoundInThisLocation() const override;
  int GetTotalItemsToFind() const override { return int(_hiddenObjects.size()); }
  int GetTotalItemsFound() const override;
  IHiddenObject* FindMarkedProducedObject() const override { return FindUnfound(true); }
  IHiddenObject* FindNotMarkedProducedObject() const override { return FindUnfound(false); }
  Vec2 GetFoundMarkersGroupPosition() const override;
  Object& GetContentPoint() const override { return *_contentPoint; }
  void SetCloseIsActive(bool isActive) override { _close->GetObject().SetActive(isActive); }
  Task<> ForceCompleteAsync() override;

  bool HasPuzzles() const override { return _puzzles->IsInit(); }
  bool CanUseHint() const override { return _puzzles->CanUseHint(); }
  void Hint() override { _puzzles->Hint(); }
  Task<> HintInteractableAll(Token token) override { return _puzzles->HintInteractableAll(token); }

 private:
  IHiddenObject* FindUnfound(bool isMarked) const;
  void StayInView();
  /// Closes what lies on top.
  void OnBack();
  Task<> Celebrate();
  /// Nothing is left to do in it.
  void ShowCompleted();

  Ref<Object> _picture, _contentPoint, _box, _allTasksDoneMessage;
  Ref<Button> _close;
  Ref<FoundPuzzleMarkersController> _markers;
  Ref<AllLocationPuzzles> _puzzles;
  BOOST_DESCRIBE_CLASS(InternalLocation, (), (), (),
                       (_picture, _contentPoint, _box, _allTasksDoneMessage, _close, _markers, _puzzles))

  Screen* _screen = nullptr;
  MessageBroker* _broker = nullptr;
  TouchLock* _touchLock = nullptr;
  BackKey* _backKey = nullptr;
  ui::IWindowsService* _windows = nullptr;
  Ref<LevelMediator> _mediator;
  std::vector<HiddenObject*> _hiddenObjects;
  std::string _name;
  bool _isOpened = false;
};

}  // namespace game::level
