#pragma once
#include "engine/async/token.hpp"
#include "game/core/api/network_status.hpp"

namespace game::assets {

/// Ends downloads with the connection: its token fires when that is lost, and once more when it is back, so that
/// whatever still hangs begins anew.
class CancellationTokenProvider final {
 public:
  explicit CancellationTokenProvider(const core::INetworkStatusProvider& network)
      : _onChange(network.IsConnected().Bind([this](bool isConnected) {
          _source.Cancel();
          if (isConnected) _source = TokenSource();
        })) {}
  ~CancellationTokenProvider() { _source.Cancel(); }

  const Token& GetCancellationToken() const { return _source.GetToken(); }

 private:
  TokenSource _source;
  Subscription _onChange;
};

}  // namespace game::assets
