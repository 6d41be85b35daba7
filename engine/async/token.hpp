#pragma once
#include <memory>

#include "engine/async/signal.hpp"

namespace engine {

/// "Please stop", asked by a TokenSource. An empty token never fires.
class Token {
 public:
  bool IsEmpty() const { return !_core; }
  bool IsFired() const { return _core && _core->fired; }
  /// Calls `handler` when the token fires, at once if it has fired already.
  template <class F>
  [[nodiscard]] Subscription Subscribe(F handler) const {
    if (!IsFired()) return _core ? _core->signal.Subscribe(std::move(handler)) : Subscription();
    CallGuarded(handler);
    return {};
  }

  /// Ends the subscription when the token fires; with an empty token it lasts as long as the program.
  void Add(Subscription subscription) const;

 private:
  friend class TokenSource;
  struct Core : std::enable_shared_from_this<Core> {
    void Fire();

    bool fired = false;
    Signal<> signal;
    Bag subscriptions;
    std::vector<Subscription> parents;
    Subscription timeout;
  };
  std::shared_ptr<Core> _core;
};

/// Fires its token, at most once; also when one of the tokens it was made from fires.
class TokenSource {
 public:
  template <class... P>
  explicit TokenSource(const P&... parents) {
    _token._core = std::make_shared<Token::Core>();
    (LinkTo(parents), ...);
  }

  void Cancel() { _token._core->Fire(); }
  /// In real time, never inside the call. A later call replaces an earlier one.
  void CancelAfter(double seconds);
  const Token& GetToken() const { return _token; }

 private:
  void LinkTo(const Token& parent) {
    _token._core->parents.push_back(parent.Subscribe([core = _token._core.get()] { core->Fire(); }));
  }

  Token _token;
};

}  // namespace engine
