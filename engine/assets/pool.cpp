#include "engine/assets/pool.hpp"

#include "engine/log/logger.hpp"
#include "engine/scene/component_type.hpp"
#include "engine/scene/world.hpp"

namespace engine {

bool LogWrongReturn() {
  Logger("Pool").Error("What is returned to the pool isn't in use");
  return false;
}

PoolSource::PoolSource(std::string templateName, Object& parent)
    : _templateName(std::move(templateName)), _parent(parent.AddChild("Pool-" + _templateName)) {}

PoolSource::PoolSource(Object& sample, Object& parent) : _sample(sample), _parent(parent) {}

void PoolSource::Load() {
  if (_sample) return;
  _sample = _parent->GetWorld().templates.Get(_templateName);
  if (!_sample) throw std::runtime_error(fmt::format("there is no template {}", _templateName));
}

Object& PoolSource::MakeCopy(std::function<void()> giveBack) const {
  if (!_sample) throw std::logic_error("Asset must be preloaded! Use Preload method on start");
  // Begun below an inactive object, so that no hook runs before it is taken.
  Object& nursery = _parent->AddChild("nursery");
  nursery.SetActive(false);
  Object& copy = _parent->GetWorld().templates.Copy(*_sample, nursery);
  copy.SetActive(false);
  copy.SetParent(_parent.Get());
  copy.GetOrAdd<Pooled>().giveBack = std::move(giveBack);
  nursery.DestroyNow();
  return copy;
}

void PoolSource::TakeBack(Object& copy) const {
  copy.SetActive(false);
  copy.SetParent(_parent.Get());
}

}  // namespace engine
