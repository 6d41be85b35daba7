#pragma once
#include <any>

#include "engine/async/property.hpp"
#include "engine/records/ordered_map.hpp"

namespace engine {

/// What a view or its model offers to be bound, by ids. The same id on both sides connects two of them:
///
///     Bindables().Data("Name", *_name).Setter<bool>("IsNew", [this](bool isNew) { … })
///     Bindables().Data("Name", model.GetName()).Data("IsNew", model.IsNew())
class Bindables {
 public:
  struct Item {
    /// A pointer to the thing, or a `std::function`.
    std::any value;
    bool isData;
  };

  /// A text, an image, a button. It must live as long as what is bound, as must a property.
  template <class T>
  Bindables&& Data(std::string id, T& thing) {
    return Add(std::move(id), {&thing, true});
  }
  template <class T>
  Bindables&& Data(std::string id, const Property<T>& value) {
    return Add(std::move(id), {&value, true});
  }
  template <class T>
  Bindables&& Data(std::string id, Property<T>& value) {
    return Data(std::move(id), std::as_const(value));
  }
  template <class... A, class F>
  Bindables&& Method(std::string id, F f) {
    return Add(std::move(id), {std::function<void(A...)>(std::move(f)), false});
  }
  /// Takes each value of a property.
  template <class T, class F>
  Bindables&& Setter(std::string id, F f) {
    return Method<T>(std::move(id), std::move(f));
  }
  const OrderedMap<std::string, Item>& GetItems() const { return _items; }

 private:
  /// A later one takes the place of another with its id.
  Bindables&& Add(std::string id, Item item) {
    _items[id] = std::move(item);
    return std::move(*this);
  }
  OrderedMap<std::string, Item> _items;
};

/// The connections between a view and its model, made and ended together.
class BinderComposite {
 public:
  using Connect = std::function<Subscription()>;
  explicit BinderComposite(std::vector<Connect> children) : _children(std::move(children)) {}

  void Bind() {
    Unbind();
    for (auto& connect : _children) _bound.Add(connect());
  }
  void Unbind() { _bound.Clear(); }

 private:
  std::vector<Connect> _children;
  Bag _bound;
};

/// Knows how to connect which kinds of things.
class BinderFactory {
 public:
  /// Those that everybody needs: texts, images and buttons, and setters of simple values.
  static BinderFactory WithUsualBinders();

  /// `bind(a, b)` connects them as long as what it returns lives; either may be the view's. Of several that fit, the
  /// first is taken.
  template <class A, class B>
  void RegisterBinder(Subscription (*bind)(A, B)) {
    _binders.push_back([bind](const std::any& first, const std::any& second) -> BinderComposite::Connect {
      const auto* a = std::any_cast<A>(&first);
      const auto* b = std::any_cast<B>(&second);
      if (!a || !b) return {};
      return [bind, a = *a, b = *b] { return bind(a, b); };
    });
  }

  /// It isn't bound yet. An id that only one side has is passed over, and so are two callables. Things that no binder
  /// fits are logged.
  BinderComposite CreateComposite(const Bindables& view, const Bindables& model) const;

 private:
  using Binder = std::function<BinderComposite::Connect(const std::any&, const std::any&)>;
  BinderComposite::Connect TryCreateConcrete(const std::any& view, const std::any& model) const;

  std::vector<Binder> _binders;
};

}  // namespace engine
