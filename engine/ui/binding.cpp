#include "engine/ui/binding.hpp"

#include "engine/container/container.hpp"
#include "engine/log/logger.hpp"
#include "engine/scene/component_type.hpp"
#include "engine/scene/reference_fields.hpp"

namespace engine {

COMPONENT(ViewModelSource);
COMPONENT(BindText);
COMPONENT(BindSprite);
COMPONENT(BindActive);
COMPONENT(BindInteractable);
COMPONENT(BindCommand);

IViewModel* ViewModelSource::Get() const { return _viewModel ? _viewModel.Get() : _container->TryGet<IViewModel>(_id); }

void ViewModelSource::Set(IViewModel* viewModel) {
  _viewModel = viewModel;
  for (auto* binding : GetObject().FindAll<Binding>())
    if (binding->IsRunning()) {
      binding->activeScope.Cancel();
      binding->OnEnabled();
    }
}

void* Binding::Find(TypeKey type) {
  auto* source = GetObject().FindAbove<ViewModelSource>();
  auto* viewModel = source ? source->Get() : nullptr;
  if (!viewModel) return nullptr;
  auto* member = viewModel->GetMembers().Find(_member);
  if (member && member->type->type == type) return member->In(viewModel->GetSelf());
  Logger("Binding").Error(fmt::format("{} finds no {} \"{}\"", GetObject().GetPath(), type->name, _member));
  return nullptr;
}

void BindText::Bind() {
  Follow<std::string>([this](const std::string& text) { GetObject().Need<Text>().SetText(text); });
}

void BindSprite::Bind() {
  Follow<Sprite>([this](const Sprite& sprite) { GetObject().Need<Image>().SetSprite(sprite); });
}

void BindActive::Bind() {
  Follow<bool>([this](bool isActive) { _target->SetActive(isActive); });
}

void BindInteractable::Bind() {
  Follow<bool>([this](bool isInteractable) { GetObject().Need<Button>().SetInteractable(isInteractable); });
}

void BindCommand::Bind() {
  if (auto* command = Find<Command>()) activeScope.Add(GetObject().Need<Button>().Clicked().Subscribe(*command));
}

}  // namespace engine
