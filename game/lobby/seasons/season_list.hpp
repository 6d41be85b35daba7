#pragma once
#include "engine/ui/scroll_view.hpp"
#include "game/data/api/seasons.hpp"
#include "game/lobby/seasons/season_view.hpp"

namespace game::lobby {

class UILobbyModel;

/// The seasons of one mode side by side. One rests in the middle, and its living picture behind the list: whoever comes
/// home finds the next level there.
class SeasonList final : public Extends<Component, IDragHandler> {
 public:
  void Inject(data::ISeasonConfigsProvider& seasons, const IClassicSeasonCompletionProvider& completion,
              UILobbyModel& lobby, MessageBroker& messages) {
    _configs = &seasons, _completion = &completion, _lobby = &lobby, _messages = &messages;
  }
  void OnCreated() override;
  void OnEnabled() override;
  void OnDisabled() override { _wasLeft = true; }
  void OnRectChanged() override;
  void OnDragBegin(PointerEvent&) override { _pressed = _middle; }
  void OnDrag(PointerEvent&) override {}
  void OnDragEnd(PointerEvent& event) override;

  /// Null for a season that the list doesn't show.
  SeasonView* Find(std::string_view seasonId) const;
  Tween ScrollTo(const SeasonView& season);

 private:
  const SeasonView* FindFirst() const;
  void Arrange();
  void Follow();
  void ShowPicture();

  Ref<ScrollView> _scroll;
  level::GameModeType _mode = level::GameModeType::Classic;
  BOOST_DESCRIBE_CLASS(SeasonList, (), (), (), (_scroll, _mode))

  data::ISeasonConfigsProvider* _configs = nullptr;
  const IClassicSeasonCompletionProvider* _completion = nullptr;
  UILobbyModel* _lobby = nullptr;
  MessageBroker* _messages = nullptr;
  std::vector<Ref<SeasonView>> _seasons;
  /// The width that it is arranged for.
  float _room = 0;
  std::size_t _middle = 0, _pressed = 0;
  bool _wasLeft = false;
  Subscription _pictureChange;
};

}  // namespace game::lobby
