#include "game/assets/bundles/addressable_exception_handler.hpp"

#include "game/assets/bundles/addressable_error.hpp"

namespace game::assets {

AddressableExceptionHandler::AddressableExceptionHandler(IAddressablesWrapper& wrapper)
    : _wrapper(wrapper), _subscription(wrapper.ExceptionEvent().Subscribe([this](const std::exception_ptr& exception) {
        if (auto error = AddressableError::TryGetDownloadError(exception)) _onError.Emit(*error);
      })) {}

}  // namespace game::assets
