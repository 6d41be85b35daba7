#pragma once
#include "engine/async/token.hpp"
#include "game/core/api/network_status.hpp"

namespace game::assets {

/// Ends downloads with the connection: its token fires when that is lost, and there is a new one when it is back.
class CancellationTokenProvider final {
 public:
  explicit CancellationTokenProvider(const core::INetworkStatusProvider& network)
      : _onChange(network.IsConnected().Bind([this](bool isConnected) {
          if (isConnected)
            _source = TokenSource();
          else
            _source.Cancel();
        })) {}
  ~CancellationTokenProvider() { _source.Cancel(); }

  const Token& GetCancellationToken() const { return _source.GetToken(); }

 private:
  TokenSource _source;
  Subscription _onChange;
};

}  // namespace game::assets
