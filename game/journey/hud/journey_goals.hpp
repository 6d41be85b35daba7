#pragma once
#include "engine/container/container.hpp"
#include "engine/scene/reference_fields.hpp"
#include "engine/ui/scroll_view.hpp"
#include "game/core/api/build_settings.hpp"
#include "game/journey/api/goals.hpp"
#include "game/journey/api/journey.hpp"
#include "game/journey/items/lost_things.hpp"
#include "game/ui/api/finds.hpp"
#include "game/ui/api/vfx_player.hpp"
#include "game/ui/api/window_service.hpp"

namespace game::journey {

/// The strip of goals: the junk first, then what quests ask for.
class JourneyGoals final : public Extends<Component, IGoalsFacade> {
 public:
  void Inject(IGarbageProgressUserModelController& garbage, ui::IWindowsService& windows, ui::IVFXPlayer& effects,
              MessageBroker& broker, const core::BuildSettings& settings);
  void OnCreated() override;
  void OnRectChanged() override { Arrange(); }

  void Add(JourneyGoal goal) override;
  void Remove(std::string_view questId) override;
  void Refresh() override;

  /// Null for an unknown one.
  ui::GoalCard* FindCard(std::string_view questId) const;
  void ScrollTo(const ui::GoalCard& card);

  /// A card that waits for a found thing, with what it has to show then.
  struct Arrival {
    Ref<ui::GoalCard> card;
    int progress, target;
  };
  /// Those of all who want it, or that of the junk. The thing flies to the first one.
  std::vector<Arrival> Await(const ItemDataFacade& thing) const;
  void Arrive(const std::vector<Arrival>& arrivals);

 private:
  struct Entry {
    JourneyGoal goal;
    Ref<ui::GoalCard> card;
  };
  void Listen(const Entry& entry);
  void Show(const Entry& entry, int progress);
  void ShowTotal();
  void ShowName(const Entry& entry);
  void HideName();
  float GetScrolled() const { return _scroll->GetContent().transform.GetLocalPosition().x; }
  void Arrange();

  Ref<ScrollView> _scroll;
  Ref<ui::GoalCard> _garbage;
  Ref<Object> _total, _hint, _bubbles;
  float _spacing = 230;
  BOOST_DESCRIBE_CLASS(JourneyGoals, (), (), (), (_scroll, _garbage, _total, _hint, _bubbles, _spacing))

  IGarbageProgressUserModelController* _junk = nullptr;
  ui::IWindowsService* _windows = nullptr;
  ui::IVFXPlayer* _effects = nullptr;
  MessageBroker* _broker = nullptr;
  const core::BuildSettings* _settings = nullptr;
  std::list<Entry> _goals;  // the junk's first
  Ref<Object> _bubble, _named;
  float _namedAt = 0;
};

/// Lets found things fly from the map to their goals.
class FoundThings final : public Component {
 public:
  void Inject(Screen& screen, MessageBroker& broker) { _screen = &screen, _broker = &broker; }
  void OnCreated() override;

 private:
  void Show(const LostThing& thing, const ItemDataFacade& data);
  void ShowName(const ItemDataFacade& thing, const JourneyGoals::Arrival& goal);

  Ref<LostThings> _things;
  Ref<JourneyGoals> _goals;
  BOOST_DESCRIBE_CLASS(FoundThings, (), (), (), (_things, _goals))
  Screen* _screen = nullptr;
  MessageBroker* _broker = nullptr;
};

}  // namespace game::journey
