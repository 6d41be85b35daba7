#pragma once
#include "engine/draw/sprite.hpp"
#include "engine/scene/component.hpp"
#include "engine/scene/reference_fields.hpp"
#include "game/platform/api/audio.hpp"
#include "game/ui/api/window_service.hpp"

namespace game::journey {

/// Where spells are seen. All that they move stands still while a window is open.
class SpellStage final : public Component {
 public:
  void Inject(const ui::IWindowsService& windows, platform::IAudioEvents& audio) {
    _windows = &windows, _audio = &audio;
  }
  void OnUpdate() override;

  bool IsPaused() const { return _windows->GetTopmostWindow(); }
  /// How far spells have moved on in this frame.
  float GetStep() const;
  /// Shows the share of the time that has passed, in every frame and at last with 1.
  Task<> Play(float seconds, std::function<void(float share)> show = {});

  /// Something that a spell shows. When it goes, what it has strewn about fades behind it.
  class [[nodiscard]] Prop {
   public:
    explicit Prop(Object& object) : _object(object) {}
    Prop(Prop&& other) noexcept : _object(std::exchange(other._object, nullptr)) {}
    Prop& operator=(Prop&& other) noexcept {
      std::swap(_object, other._object);
      return *this;
    }
    ~Prop();
    Object* operator->() const { return &*_object; }
    Object& operator*() const { return *_object; }

   private:
    Ref<Object> _object;
  };
  Prop Put(const std::string& name, Vec2 place);
  /// Something that is over by itself.
  void Flash(const std::string& name, Vec2 place);
  void Sound(std::string_view clip) { _audio->PlayOneShot(clip); }

  /// Where the next flight begins, and to which side of the figure there is room: 1 or -1.
  Vec2 start;
  float side = 1;
  /// The being that goes on from round to round.
  std::optional<Prop> companion;

 private:
  BOOST_DESCRIBE_CLASS(SpellStage, (), (), (), ())

  const ui::IWindowsService* _windows = nullptr;
  platform::IAudioEvents* _audio = nullptr;
  std::shared_ptr<const Atlas> _pictures = Atlas::Load("spells");
  bool _wasPaused = false;
};

}  // namespace game::journey
