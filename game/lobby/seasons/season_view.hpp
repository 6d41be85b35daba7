#pragma once
#include "engine/container/message_broker.hpp"
#include "engine/motion/tween.hpp"
#include "engine/render/wrappers.hpp"
#include "engine/scene/reference_fields.hpp"
#include "engine/texts/localized_text.hpp"
#include "engine/ui/button.hpp"
#include "game/assets/api/content_loaders.hpp"
#include "game/daily/api/daily_reset.hpp"
#include "game/data/api/seasons.hpp"
#include "game/lobby/api/seasons.hpp"

namespace game::lobby {

/// What a season's card shows in one state: a component of the state's template. Its animator may have states named
/// "Enter" and "Exit".
struct ISeasonStateView {
  virtual ~ISeasonStateView() = default;
  virtual void Show(const data::ISeasonConfig& season) = 0;
};

/// A season's card. It follows whatever happens to the season while the lobby is open. In the middle of the list it
/// says what the player can do; beside it, it is a picture.
class SeasonView final : public Extends<Component, daily::IRewardsTimeResetter> {
 public:
  void Inject(ISeasonPreviewState& states, assets::ISeasonLoader& loader, ISeasonPurchaseService& purchases,
              ISeasonPreviewSpriteProvider& pictures, daily::IRewardsTimerService& days, MessageBroker& messages);
  void OnDestroyed() override { _changing.Close(); }
  void OnRewardsTimerReset() override { Follow(false); }

  void Initialize(const data::ISeasonConfig& season);
  const data::ISeasonConfig& GetSeason() const { return *_season; }
  const Signal<>& PictureClicked() const { return _cover->GetObject().Need<Button>().Clicked(); }

  /// From 0 beside the middle of the list to 1 in it.
  void SetFocus(float share);
  /// Shows what was true before, whatever happens, until the next `Reveal`.
  void Pretend(SeasonState state);
  /// Changes to what is true now.
  Task<> Reveal();

 private:
  void Follow(bool isAnimated);
  /// A change that still runs ends where it is.
  void Enter(SeasonState state, bool isAnimated);
  Task<> Change(SeasonState state);
  Task<> Play(std::string_view animation) const;
  Object& MakeView(SeasonState state);

  Ref<LocalizedText> _title;
  Ref<Image> _picture;
  Ref<CanvasGroup> _heading, _cover;
  Ref<Object> _lock, _content;
  BOOST_DESCRIBE_CLASS(SeasonView, (), (), (), (_title, _picture, _heading, _cover, _lock, _content))

  ISeasonPreviewState* _states = nullptr;
  assets::ISeasonLoader* _loader = nullptr;
  ISeasonPurchaseService* _purchases = nullptr;
  ISeasonPreviewSpriteProvider* _pictures = nullptr;
  daily::IRewardsTimerService* _days = nullptr;
  MessageBroker* _messages = nullptr;

  const data::ISeasonConfig* _season = nullptr;
  std::optional<SeasonState> _state;
  Ref<Object> _stateView;
  bool _pretends = false;
  Scope _changing;
};

}  // namespace game::lobby
