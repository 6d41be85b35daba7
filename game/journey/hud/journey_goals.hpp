#pragma once
#include "engine/container/container.hpp"
#include "engine/scene/reference_fields.hpp"
#include "engine/ui/scroll_view.hpp"
#include "game/core/api/build_settings.hpp"
#include "game/journey/api/goals.hpp"
#include "game/journey/api/journey.hpp"
#include "game/journey/items/lost_things.hpp"
#include "game/ui/api/finds.hpp"
#include "game/ui/api/window_service.hpp"

namespace game::journey {

/// The strip of goals: the junk first, then what quests ask for.
class JourneyGoals final : public Extends<Component, IGoalsFacade> {
 public:
  void Inject(IGarbageProgressUserModelController& garbage, ui::IWindowsService& windows, MessageBroker& broker,
              const core::BuildSettings& settings);
  void OnCreated() override;
  void OnRectChanged() override { Arrange(); }

  void Add(JourneyGoal goal) override;
  void Remove(std::string_view itemId) override;
  void Refresh() override;

  /// Brings the goal of a found thing into view, and returns its card.
  Object* ScrollToTarget(const ItemDataFacade& thing);
  /// What its card has to show once the thing has arrived.
  int GetProgress(const ItemDataFacade& thing) const { return FindGoal(thing).goal.GetProgress(); }
  void Arrive(const ItemDataFacade& thing, int progress);

 private:
  struct Entry {
    JourneyGoal goal;
    Ref<ui::GoalCard> card;
  };
  /// That of the junk where no other wants the thing.
  const Entry& FindGoal(const ItemDataFacade& thing) const;
  void Listen(const Entry& entry);
  void Show(const Entry& entry, int progress);
  void ShowTotal();
  void ShowName(const Entry& entry);
  void HideName();
  void Arrange();

  Ref<ScrollView> _scroll;
  Ref<ui::GoalCard> _garbage;
  Ref<Object> _total, _bubbles;
  float _spacing = 230;
  BOOST_DESCRIBE_CLASS(JourneyGoals, (), (), (), (_scroll, _garbage, _total, _bubbles, _spacing))

  IGarbageProgressUserModelController* _junk = nullptr;
  ui::IWindowsService* _windows = nullptr;
  MessageBroker* _broker = nullptr;
  const core::BuildSettings* _settings = nullptr;
  std::list<Entry> _goals;  // the junk's first
  Ref<Object> _bubble, _named;
};

/// Lets found things fly from the map to their goals.
class FoundThings final : public Component {
 public:
  void Inject(Screen& screen, MessageBroker& broker) { _screen = &screen, _broker = &broker; }
  void OnCreated() override;

 private:
  void Show(const LostThing& thing, const ItemDataFacade& data);

  Ref<LostThings> _things;
  Ref<JourneyGoals> _goals;
  BOOST_DESCRIBE_CLASS(FoundThings, (), (), (), (_things, _goals))
  Screen* _screen = nullptr;
  MessageBroker* _broker = nullptr;
};

}  // namespace game::journey
