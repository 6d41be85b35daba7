#include "engine/async/waits.hpp"

namespace engine {
namespace {

Link frameWaits, endOfFrameWaits;

/// co_await FrameWait(condition): sleeps until the condition holds at the beginning of a later frame.
class FrameWait : public Link {
 public:
  explicit FrameWait(std::function<bool()> isOver) : _isOver(std::move(isOver)) {}

  bool await_ready() const { return false; }
  template <class P>
  bool await_suspend(std::coroutine_handle<P> handle) {
    _waiter = &handle.promise();
    frameWaits.PushBack(*this);
    return _waiter->WaitIn(_waiting);
  }
  void await_resume() const {
    _waiter->CheckCancelled();
    if (_error) std::rethrow_exception(_error);
  }

  void Test() {
    bool isOver = true;
    {
      Coroutine::Busy busy(*_waiter);
      try {
        isOver = _isOver();
      } catch (...) {
        _error = std::current_exception();
      }
    }
    if (!isOver) return;
    Unlink();
    Coroutine::WakeAll(_waiting);
  }

 private:
  std::function<bool()> _isOver;
  Coroutine* _waiter = nullptr;
  Link _waiting;
  std::exception_ptr _error;
};

struct EndOfFrameWait {
  bool await_ready() const { return false; }
  template <class P>
  bool await_suspend(std::coroutine_handle<P> handle) {
    waiter = &handle.promise();
    return waiter->WaitIn(endOfFrameWaits);
  }
  void await_resume() const { waiter->CheckCancelled(); }

  Coroutine* waiter = nullptr;
};

}  // namespace

Task<> NextFrame() {
  co_await FrameWait([] { return true; });
}

Task<> Frames(int count) {
  co_await FrameWait([count]() mutable { return --count <= 0; });
}

Task<> Delay(double seconds) {
  co_await FrameWait([end = Now().game + seconds] { return Now().game >= end; });
}

Task<> DelayReal(double seconds) {
  co_await FrameWait([end = Now().real + seconds] { return Now().real >= end; });
}

Task<> EndOfFrame() { co_await EndOfFrameWait(); }

Task<> Until(std::function<bool()> condition) { co_await FrameWait(std::move(condition)); }
Task<> While(std::function<bool()> condition) { co_await FrameWait(std::not_fn(std::move(condition))); }

void ResumeWaits() {
  Link due, kept;
  due.Append(frameWaits);
  while (!due.IsAlone()) {
    auto* wait = static_cast<FrameWait*>(due.Next());
    kept.PushBack(*wait);
    wait->Test();
    Pump();
  }
  kept.Append(frameWaits);  // those that began meanwhile
  frameWaits.Append(kept);
}

void ResumeEndOfFrameWaits() {
  Coroutine::WakeAll(endOfFrameWaits);
  Pump();
}

}  // namespace engine
