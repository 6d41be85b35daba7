#include <random>

#include "engine/async/timers.hpp"
#include "tests/engine/async/async_test.hpp"

// Flows, scopes, tasks, tokens, signals and timers that start, feed and kill each other at random. No code of a flow
// may run once its owner is dead, and nothing may be left over.
namespace engine {
namespace {

constexpr int kRuns = 150;

std::mt19937 random;
int Random(int below) { return int(random() % unsigned(below)); }

int alive, faults;

struct Owner;
std::unique_ptr<Owner> owners[8];
Owner& AnyOwner();

struct Owner {
  ~Owner() {
    scope.Close();
    *exists = false;
  }
  Task<int> Act(int depth);
  Task<> Start(int depth) { co_await Act(depth); }

  std::shared_ptr<bool> exists = std::make_shared<bool>(true);
  Signal<int> signal;
  Property<int> property;
  TokenSource token;
  std::vector<Task<int>> tasks;
  Bag bag;
  Scope scope;
};

Owner& AnyOwner() {
  auto& owner = owners[Random(8)];
  if (!owner) owner = std::make_unique<Owner>();
  return *owner;
}

/// Lives in a flow and notices when it outlives the flow's owner.
class Witness {
 public:
  explicit Witness(std::shared_ptr<bool> exists) : _exists(std::move(exists)) { ++alive; }
  Witness(const Witness& other) : Witness(other._exists) {}
  ~Witness() {
    --alive;
    Check();
  }
  void Check() const { faults += !*_exists; }

 private:
  std::shared_ptr<bool> _exists;
};

/// What a handler may do.
void Disturb(int depth) {
  Owner& owner = AnyOwner();
  switch (Random(10)) {
    case 0:
      if (depth < 3) owner.signal.Emit(depth + 1);
      break;
    case 1:
      if (depth < 3) owner.property.Set(Random(3));
      break;
    case 2:
      owner.bag.Clear();
      break;
    case 3:
      owner.bag.Add(owner.signal.Subscribe([depth](int more) {
        if (more < 4) Disturb(depth + more);
      }));
      break;
    case 4:
      owner.bag.Add(owner.property.Changed().Subscribe([&owner](int value) {
        if (value < 5) owner.property.Set(value + 1);
      }));
      break;
    case 5:
      owner.token.Cancel();
      break;
    case 6:
      if (alive < 500) owner.scope.Start([&owner] { return owner.Start(2); });
      break;
    case 7:
      owner.scope.Add(Every(0.1, 0.2, [] { Disturb(2); }));
      break;
    case 8:
      owner.bag.Add(AfterFrames(Random(3), [] { Disturb(2); }));
      break;
    case 9:
      owner.token.CancelAfter(Random(3) * 0.1);
      break;
  }
}

Task<int> Owner::Act(int depth) {
  Witness witness(exists);
  for (int left = Random(5); left > 0; --left) {
    witness.Check();
    bool mayNest = depth < 4 && alive < 1500;
    try {
      switch (Random(18)) {
        case 0:
          co_await NextFrame();
          break;
        case 1:
          co_await EndOfFrame();
          break;
        case 2:
          co_await Delay(Random(30) * 0.1);
          break;
        case 3:
          if (mayNest) co_await AnyOwner().Act(depth + 1);
          break;
        case 4:
          if (mayNest) AnyOwner().scope.Start([&owner = AnyOwner(), depth] { return owner.Start(depth + 1); });
          break;
        case 5:
          if (mayNest) co_await WhenAll(AnyOwner().Act(depth + 1), AnyOwner().Act(depth + 1), Frames(Random(3)));
          break;
        case 6:
          if (mayNest) co_await FirstOf(AnyOwner().Act(depth + 1), Frames(Random(4)), AnyOwner().Act(depth + 1));
          break;
        case 7:
          if (mayNest && tasks.size() < 9) {
            Task<int> task = Act(depth + 1);
            tasks.push_back(std::move(task));
          }
          break;
        case 8:
          if (Owner& other = AnyOwner(); !other.tasks.empty()) {
            Task<int> task = other.tasks[std::size_t(Random(int(other.tasks.size())))];
            co_await task.Quiet(token.GetToken());
          }
          break;
        case 9:
          if (!tasks.empty()) {
            Task<int> dropped = std::move(tasks.back());
            tasks.pop_back();
          }
          break;
        case 10:
          AnyOwner().signal.Emit(Random(3));
          break;
        case 11:
          co_await Next(AnyOwner().signal).Quiet(AnyOwner().token.GetToken());
          break;
        case 12:
          throw std::runtime_error("random");
        case 13:
          co_await Frames(Random(3)).With(AnyOwner().token.GetToken());
          break;
        case 14:
          AnyOwner().scope.Cancel();
          break;  // may be its own
        case 15:
          Disturb(1);
          break;
        case 16:
          if (mayNest) {
            auto lambda = [captured = Witness(exists)](Owner& owner) -> Task<int> {
              co_await NextFrame();
              co_return owner.property.Get();
            };
            co_await lambda(AnyOwner());
          }
          break;
        case 17:
          co_await Until([] {
            if (Random(5) == 0) Disturb(2);
            if (Random(20) == 0) AnyOwner().scope.Cancel();
            return Random(3) == 0;
          });
          break;
      }
    } catch (const std::exception&) {
      witness.Check();
      if (Random(2)) throw;
    } catch (const Cancelled&) {
      witness.Check();
      if (Random(4)) throw;
    }
  }
  witness.Check();
  co_return Random(9);
}

Task<> KillOwners() {
  for (;;) {
    co_await NextFrame();
    if (Random(3) == 0) auto killed = std::move(owners[Random(8)]);
  }
}

TEST_F(AsyncTest, NothingOutlivesItsOwner) {
  for (int run = 0; run < kRuns; ++run) {
    random.seed(unsigned(run));
    {
      Scope program;
      program.Start(KillOwners);
      for (int frame = 0; frame < 60; ++frame) {
        Owner& owner = AnyOwner();
        owner.scope.Start([&owner] { return owner.Start(0); });
        StepFrame();
        Disturb(0);
        Pump();
        if (Random(4) == 0) owners[Random(8)].reset();
      }
      while (std::ranges::any_of(owners, [](auto& owner) { return owner != nullptr; })) {
        for (auto& owner : owners) owner.reset();  // an ending flow may make new ones
      }
    }
    Pump();
    ASSERT_EQ(alive, 0) << "run " << run;
    ASSERT_EQ(faults, 0) << "run " << run;
  }
}

}  // namespace
}  // namespace engine
