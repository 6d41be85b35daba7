#pragma once
#include "engine/async/property.hpp"
#include "engine/records/fields.hpp"
#include "engine/ui/button.hpp"
#include "engine/ui/text.hpp"

namespace engine {

/// What a view model lets a button do.
using Command = std::function<void()>;

/// The described members of a view model, found by name.
struct IViewModel {
  virtual ~IViewModel() = default;
  virtual const Fields& GetMembers() const = 0;
  virtual void* GetSelf() = 0;
};

/// Base of a view model T: a class with described `Property` and `Command` members.
template <class T>
class ViewModel : public Extends<Trackable, IViewModel> {
 public:
  const Fields& GetMembers() const override { return FieldsOf<T>(); }
  void* GetSelf() override { return static_cast<T*>(this); }
};

/// Gives everything below its object a view model: the one that the container has under this id, or one set by code.
class ViewModelSource final : public Component {
 public:
  void Inject(Container& container) { _container = &container; }

  /// Null when there is none.
  IViewModel* Get() const;
  /// Whatever is bound below shows it at once.
  void Set(IViewModel* viewModel);

 private:
  std::string _id;
  BOOST_DESCRIBE_CLASS(ViewModelSource, (), (), (), (_id))

  Container* _container = nullptr;
  Ref<IViewModel> _viewModel;
};

/// Ties its object to one member of the view model above it, while it is enabled.
class Binding : public Component {
 public:
  void OnEnabled() override { Bind(); }

 protected:
  /// Null, and a line in the log, when the view model has no member of this name and type.
  template <class T>
  T* Find() {
    return static_cast<T*>(Find(KeyOf<T>()));
  }
  /// The newest value at once, then each change until it is disabled.
  template <class T, class F>
  void Follow(F apply) {
    if (auto* property = Find<Property<T>>()) activeScope.Add(property->Bind(apply));
  }
  virtual void Bind() = 0;

 private:
  void* Find(TypeKey type);

  std::string _member;
  BOOST_DESCRIBE_CLASS(Binding, (), (), (), (_member))
};

/// `Property<std::string>` into the object's Text.
class BindText final : public Binding {
  void Bind() override;
  BOOST_DESCRIBE_CLASS(BindText, (Binding), (), (), ())
};

/// `Property<Sprite>` into the object's Image.
class BindSprite final : public Binding {
  void Bind() override;
  BOOST_DESCRIBE_CLASS(BindSprite, (Binding), (), (), ())
};

/// `Property<bool>` into the activity of another object: a hidden one can't listen for its own return.
class BindActive final : public Binding {
  void Bind() override;
  Ref<Object> _target;
  BOOST_DESCRIBE_CLASS(BindActive, (Binding), (), (), (_target))
};

/// `Property<bool>` into the object's Button.
class BindInteractable final : public Binding {
  void Bind() override;
  BOOST_DESCRIBE_CLASS(BindInteractable, (Binding), (), (), ())
};

/// The object's Button runs a `Command`.
class BindCommand final : public Binding {
  void Bind() override;
  BOOST_DESCRIBE_CLASS(BindCommand, (Binding), (), (), ())
};

}  // namespace engine
