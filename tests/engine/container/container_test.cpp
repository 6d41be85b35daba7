#include "engine/container/container.hpp"

#include <gtest/gtest.h>

namespace engine {
namespace {

struct IMarker {
  virtual ~IMarker() = default;
};
struct IClock : Implements<IMarker> {
  virtual int Now() = 0;
};
struct IStage {
  virtual ~IStage() = default;
};
struct ILog {
  virtual ~ILog() = default;
};
struct Clock : Implements<IClock, IStage> {
  int Now() override { return 1; }
};
struct FastClock : Extends<Clock, ILog> {};

struct Tenfold final : Implements<IClock> {
  explicit Tenfold(Inner<IClock> inner) : inner(inner) {}
  int Now() override { return inner->Now() * 10; }
  Inner<IClock> inner;
};
struct PlusOne final : Implements<IClock> {
  explicit PlusOne(IClock& inner, ILog& log) : inner(inner) {}
  int Now() override { return inner.Now() + 1; }
  IClock& inner;
};
struct Log final : Implements<ILog> {};

TEST(Container, DecoratorsStackAroundOneInterfaceWhateverTheOrder) {
  Container container;
  container.Decorate<IClock, Tenfold>();
  container.Bind<Clock>().Interfaces().Self();
  container.Decorate<IClock, PlusOne>();
  container.Bind<Log>().Interfaces();

  EXPECT_EQ(container.Get<IClock>().Now(), 11);
  EXPECT_EQ(container.Get<Clock>().Now(), 1);
  EXPECT_EQ(container.GetAll<IClock>()[0].Now(), 11);
  EXPECT_EQ(&container.Get<IMarker>(), static_cast<IMarker*>(&container.Get<Clock>()));
}

}  // namespace
}  // namespace engine
