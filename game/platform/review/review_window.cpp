/*
 * Runs the review window from opening to answer. Everything starts hidden; once the opening
 * animation ends, the prompt is reported as shown and the stars appear, and only then can the
 * button be pressed. A press launches the store's prompt through the payload, publishes a message
 * and closes the window.
 */
#include "engine/async/waits.hpp"
#include "engine/motion/tweens.hpp"
#include "engine/records/random.hpp"
#include "engine/scene/component_type.hpp"
#include "engine/scene/reference_fields.hpp"
#include "engine/ui/button.hpp"
#include "game/characters/api/character_view.hpp"
#include "game/platform/review/review_prompt.hpp"
#include "game/ui/api/window.hpp"

namespace game::platform {
namespace {

/// Five stars pop up one after the other, and then the button.
class ReviewWindow final : public ui::PayloadWindow<UIWindowReviewPrompt::Payload> {
 public:
  void Inject(MessageBroker& messages) { _messages = &messages; }

 private:
  void OnOpening(const Payload& payload) override {
    static constexpr std::string_view kPeople[]{"avatar_1", "grannyLegacy", "femaleFanLegacy"};
    // Copied, because both callbacks are called after this method has returned.
    _payload = payload;
    _person->Change(std::string(Random::Shared().Pick(kPeople)));
    for (auto& star : _stars->GetChildren()) star->transform.SetLocalScale(0.f);
    _launch->GetObject().SetActive(false);
    scope.Add(_launch->Clicked().Subscribe([this] {
      // A second press while the window closes would count another visit to the store.
      if (std::exchange(_isAnswered, true)) return;
      _payload.LaunchNativeReviewPrompt();
      _messages->Publish(core::MessagePlacement("msg_native_review_prompt_request"));
      Close();
    }));
  }
  void OnOpenAnimFinished() override {
    // Reported here and not in OnOpening, so a window that never finishes opening isn't counted as
    // a prompt.
    _payload.OnShown();
    scope.Start([this] { return ShowStars(); });
  }

  Task<> ShowStars() {
    constexpr float kStep = 0.167f;
    for (auto& star : _stars->GetChildren()) {
      // Only the growth is awaited. The shrinking back to 1 overlaps with the next star, so five
      // stars take about 5 × 0.167 = 0.84 seconds until the button appears.
      co_await Scale(*star, 1.2f, kStep);
      Scale(*star, 1, kStep);
    }
    _launch->GetObject().SetActive(true);
  }

  Ref<characters::ICharacterView> _person;
  Ref<Object> _stars;
  Ref<Button> _launch;
  BOOST_DESCRIBE_CLASS(ReviewWindow, (PayloadWindow<Payload>), (), (), (_person, _stars, _launch))

  MessageBroker* _messages = nullptr;
  Payload _payload;
  bool _isAnswered = false;
};
COMPONENT(ReviewWindow);

}  // namespace
}  // namespace game::platform
