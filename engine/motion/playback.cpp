#include "engine/motion/playback.hpp"

#include "engine/log/logger.hpp"
#include "engine/scene/component_type.hpp"
#include "engine/scene/world.hpp"

namespace engine {

namespace {

using Values = Clip::Values;
using Get = std::function<Values()>;
using Set = std::function<void(const Values&)>;
using Access = std::pair<Get, Set>;

Vec2 ToVec2(const Values& v) { return {v[0], v[1]}; }
Values FromVec2(Vec2 v) { return {v.x, v.y}; }

Access BindPlace(Object& object) {
  Transform& transform = object.transform;
  if (transform.IsRect())
    return {[&] { return FromVec2(transform.GetAnchoredPosition()); },
            [&](const Values& v) { transform.SetAnchoredPosition(ToVec2(v)); }};
  return {[&] { return FromVec2(transform.GetLocalPosition()); },
          [&](const Values& v) { transform.SetLocalPosition({ToVec2(v), transform.GetLocalPosition().z}); }};
}

Access BindAxis(Object& object, std::size_t axis) {
  auto [get, set] = BindPlace(object);
  return {[=] { return Values{get()[axis]}; },
          [=](const Values& v) {
            Values place = get();
            place[axis] = v[0];
            set(place);
          }};
}

/// What templates write beside an object's name. Nothing for anything else.
Access BindObject(Object& object, std::string_view what) {
  Transform& transform = object.transform;
  if (what == "at") return BindPlace(object);
  if (what == "x" || what == "y") return BindAxis(object, what == "y");
  if (what == "rotation")
    return {[&] { return Values{transform.GetLocalRotation()}; },
            [&](const Values& v) { transform.SetLocalRotation(v[0]); }};
  if (what == "scale")
    return {[&] { return FromVec2(transform.GetLocalScale()); },
            [&](const Values& v) { transform.SetLocalScale({ToVec2(v), transform.GetLocalScale().z}); }};
  if (what == "size")
    return {[&] { return FromVec2(transform.GetSize()); }, [&](const Values& v) { transform.SetSize(ToVec2(v)); }};
  if (what == "active")
    return {[&] { return Values{float(object.IsActive())}; }, [&](const Values& v) { object.SetActive(v[0] >= 1); }};
  return {};
}

template <class T>
Access BindNumber(Component& component, T& value) {
  return {[&] { return Values{float(value)}; },
          [&](const Values& v) {
            if constexpr (std::is_floating_point_v<T>) {
              value = v[0];
            } else if (T next = T(std::floor(v[0])); next != value) {
              value = next;
              component.GetWorld().NoteTreeChange();  // it may be a place in the order of drawing
            }
          }};
}

Access BindField(Component& component, std::string_view name) {
  if (name == "enabled")
    return {[&] { return Values{float(component.IsEnabled())}; },
            [&](const Values& v) { component.SetEnabled(v[0] >= 1); }};
  auto& type = component.GetType();
  auto* field = type.fields ? type.fields->Find(name) : nullptr;
  if (!field) return {};
  void* value = field->In(type.self(component));
  TypeKey kind = field->type->type;
  if (kind == KeyOf<float>()) return BindNumber(component, *static_cast<float*>(value));
  if (kind == KeyOf<int>()) return BindNumber(component, *static_cast<int*>(value));
  if (kind == KeyOf<bool>()) return BindNumber(component, *static_cast<bool*>(value));
  if (kind == KeyOf<Vec2>()) {
    auto& vec = *static_cast<Vec2*>(value);
    return {[&] { return FromVec2(vec); }, [&](const Values& v) { vec = ToVec2(v); }};
  }
  if (kind == KeyOf<Color>()) {
    auto& color = *static_cast<Color*>(value);
    return {[&] { return Values{color.r, color.g, color.b, color.a}; },
            [&](const Values& v) { color = {v[0], v[1], v[2], v[3]}; }};
  }
  return {};
}

}  // namespace

Playback::Playback(std::shared_ptr<const Clip> clip, Object& object, float time) : _clip(std::move(clip)), _time(time) {
  if (!_clip) return;
  _isFresh = time <= 0;
  for (auto& track : _clip->tracks) {
    Binding binding = Bind(track, object);
    if (binding.set)
      _bindings->push_back(std::move(binding));
    else
      Logger("Clip").Warning("{0}: {1} has no \"{2}\" with \"{3}\"", _clip->name, object.GetPath(), track.object,
                             track.what);
  }
}

Playback::Binding Playback::Bind(const Clip::Track& track, Object& object) {
  Object* target = object.FindPath(track.object);
  if (!target) return {};
  std::string_view what = track.what;
  auto dot = what.find('.');
  if (dot == what.npos) {
    auto [get, set] = BindObject(*target, what);
    return {&track, *target, get, set};
  }
  auto* type = ComponentType::Find(what.substr(0, dot));
  for (auto& component : target->GetComponents())
    if (&component->GetType() == type) {
      auto [get, set] = BindField(*component, what.substr(dot + 1));
      return {&track, *component, get, set};
    }
  return {};
}

std::vector<const Clip::Event*> Playback::Advance(float seconds) {
  std::vector<const Clip::Event*> events;
  if (!_clip) return events;
  auto pass = [&](float to) {
    for (auto& event : _clip->events)
      if ((_time < event.time || (_isFresh && event.time <= 0)) && event.time <= to) events.push_back(&event);
    _time = to;
    _isFresh = false;
  };
  float to = _time + seconds;
  if (_clip->loop && _clip->length > 0) {
    while (to >= _clip->length) {
      pass(_clip->length);
      to -= _clip->length;
      _time = 0;
      _isFresh = true;
    }
  }
  pass(std::min(to, _clip->length));
  return events;
}

void Playback::Show(float weight) const {
  for (auto bindings = _bindings; auto& binding : *bindings) {
    if (_bindings != bindings) return;  // what was shown has played another clip
    if (!binding.target) continue;
    Clip::Values values = binding.track->GetValues(_time);
    if (weight < 1) {
      Clip::Values now = binding.get();
      for (std::size_t i = 0; i < values.size(); ++i) values[i] = Lerp(now[i], values[i], weight);
    }
    binding.set(values);
  }
}

void CallClipEvents(const Component& component, const Clip& clip, const std::vector<const Clip::Event*>& events) {
  Ref<const Component> owner(component);
  const Object& object = component.GetObject();
  for (auto* event : events)
    for (std::size_t i = 0; owner && i < object.GetComponents().size(); ++i)
      if (auto* handler = dynamic_cast<IClipEvents*>(object.GetComponents()[i].get()))
        CallGuarded([&] { handler->OnClipEvent(event->call, event->value); });
}

}  // namespace engine
