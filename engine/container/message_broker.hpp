#pragma once
#include "engine/async/signal.hpp"
#include "engine/container/implements.hpp"
#include "engine/container/lifecycle.hpp"

namespace engine {

/// Carries messages from those who publish them to those who react. A message is any class; it reaches the subscribers
/// of each interface that it lists, then those of the class itself.
class MessageBroker {
 public:
  template <class M>
  void Publish(const M& message) {
    Publish(&message, KeyOf<M>(), InterfacesOf<M>());
  }

  /// Every later message of the class, or with the interface. Throws once the broker is disposed.
  template <class M>
  const Signal<M>& Receive() {
    if (_isDisposed) throw std::logic_error("MessageBroker is disposed");
    auto& channel = _channels[KeyOf<M>()];
    if (!channel) channel = std::make_unique<ChannelOf<M>>();
    return static_cast<ChannelOf<M>&>(*channel).signal;
  }

  /// Nobody hears anything any more.
  void Dispose() {
    _isDisposed = true;
    const auto ended = std::exchange(_channels, {});  // whoever is told of the end may still publish
  }

 private:
  struct Channel {
    virtual ~Channel() = default;
    virtual bool Emit(const void* message) = 0;
  };
  template <class M>
  struct ChannelOf final : Channel {
    bool Emit(const void* message) override { return signal.Emit(*static_cast<const M*>(message)); }
    Signal<M> signal;
  };

  void Publish(const void* message, TypeKey type, std::span<const InterfaceCast> interfaces);
  /// False if a subscriber destroyed or disposed the broker.
  bool Emit(TypeKey type, const void* message);

  std::unordered_map<TypeKey, std::unique_ptr<Channel>> _channels;
  bool _isDisposed = false;
};

namespace detail {

template <class M>
class ReceiverOf {
 protected:
  ~ReceiverOf() = default;
  virtual void OnReceive(const M& message) = 0;
  Subscription Listen(MessageBroker& broker) {
    return broker.Receive<M>().Subscribe([this](const M& message) { OnReceive(message); });
  }
};

}  // namespace detail

/// Base of a service that hears messages from its container's start to its end. It overrides `OnReceive` for each class
/// or interface of messages.
template <class... M>
class MessageReceiver : public Implements<IInitializable, IDisposable>, protected detail::ReceiverOf<M>... {
 public:
  explicit MessageReceiver(MessageBroker& broker) : _broker(broker) {}

  void Initialize() override { (_subscriptions.Add(detail::ReceiverOf<M>::Listen(_broker)), ...); }
  void Dispose() override { _subscriptions.Dispose(); }

 private:
  MessageBroker& _broker;
  Bag _subscriptions;
};

}  // namespace engine
