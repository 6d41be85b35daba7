#pragma once
#include "engine/container/implements.hpp"
#include "game/assets/api/addressables_wrapper.hpp"

namespace game::assets {

/// Tells what goes wrong with downloads, whoever started them.
struct IAddressableExceptionHandler {
  virtual ~IAddressableExceptionHandler() = default;
  /// The kind of each failed download.
  virtual const Signal<AddressableErrorType>& OnError() const = 0;
  /// Every failure.
  virtual const Signal<std::exception_ptr>& OnExceptionEvent() const = 0;
  /// As if a download had failed.
  virtual void ManualExceptionInvoke(AddressableErrorType errorType) = 0;
};

class AddressableExceptionHandler final : public Implements<IAddressableExceptionHandler> {
 public:
  explicit AddressableExceptionHandler(IAddressablesWrapper& wrapper);

  const Signal<AddressableErrorType>& OnError() const override { return _onError; }
  const Signal<std::exception_ptr>& OnExceptionEvent() const override { return _wrapper.ExceptionEvent(); }
  void ManualExceptionInvoke(AddressableErrorType errorType) override { _onError.Emit(errorType); }

 private:
  IAddressablesWrapper& _wrapper;
  Signal<AddressableErrorType> _onError;
  Subscription _subscription;
};

}  // namespace game::assets
