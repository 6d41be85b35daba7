#include "engine/ui/binder.hpp"

#include "engine/log/logger.hpp"
#include "engine/ui/button.hpp"
#include "engine/ui/image.hpp"
#include "engine/ui/text.hpp"

namespace engine {
namespace {

template <class T>
Subscription BindSetter(std::function<void(T)> set, const Property<T>* property) {
  return property->Bind(std::move(set));
}

}  // namespace

BinderFactory BinderFactory::WithUsualBinders() {
  BinderFactory factory;
  factory.RegisterBinder(+[](Text* text, const Property<std::string>* property) {
    return property->Bind([text](const std::string& value) { text->SetText(value); });
  });
  factory.RegisterBinder(+[](Image* image, const Property<Sprite>* property) {
    return property->Bind([image](const Sprite& value) { image->SetSprite(value); });
  });
  factory.RegisterBinder(+[](Button* button, std::function<void()> act) { return button->Clicked().Subscribe(act); });
  factory.RegisterBinder(BindSetter<bool>);
  factory.RegisterBinder(BindSetter<std::string>);
  factory.RegisterBinder(BindSetter<float>);
  factory.RegisterBinder(BindSetter<Vec3>);
  return factory;
}

BinderComposite::Connect BinderFactory::TryCreateConcrete(const std::any& view, const std::any& model) const {
  for (auto& binder : _binders)
    for (auto& connect : {binder(view, model), binder(model, view)})
      if (connect) return connect;
  return {};
}

BinderComposite BinderFactory::CreateComposite(const Bindables& view, const Bindables& model) const {
  std::vector<BinderComposite::Connect> children;
  for (auto& [id, shown] : view.GetItems()) {
    const auto found = model.GetItems().find(id);
    if (found == model.GetItems().end() || !(shown.isData || found->second.isData)) continue;
    if (auto connect = TryCreateConcrete(shown.value, found->second.value))
      children.push_back(std::move(connect));
    else
      Logger("BinderFactory").Error("Can't create binder for {0}", id);
  }
  return BinderComposite(std::move(children));
}

}  // namespace engine
