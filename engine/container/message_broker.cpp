#include "engine/container/message_broker.hpp"

namespace engine {

void MessageBroker::Publish(const void* message, TypeKey type, std::span<const InterfaceCast> interfaces) {
  for (auto& offer : interfaces)
    if (!Emit(offer.type, offer.cast(const_cast<void*>(message)))) return;
  Emit(type, message);
}

bool MessageBroker::Emit(TypeKey type, const void* message) {
  auto found = _channels.find(type);
  return found == _channels.end() || found->second->Emit(message);
}

}  // namespace engine
