#include "engine/assets/pool.hpp"

#include <gtest/gtest.h>

#include "engine/container/container.hpp"
#include "engine/scene/component_type.hpp"
#include "engine/scene/world.hpp"
#include "tests/engine/async/frames.hpp"
#include "tests/support/captured_log.hpp"

namespace engine {
namespace {

std::string calls;

class Coin final : public Component {
 public:
  void OnCreated() override { calls += "created "; }
  void OnTaken(int value) { calls += fmt::format("taken({},{}) ", value, GetObject().IsActiveInTree()); }
  void OnReturned() { calls += "returned "; }
  void OnDestroyed() override { calls += "destroyed "; }
};
COMPONENT(Coin);

class PoolTest : public testing::Test {
 protected:
  PoolTest() { calls.clear(); }

  Container project;
  World world{project, World::Hooks{}};
  Object& root = world.GetKept().AddObject("root");
  Object& sample = world.GetKept().AddObject("sample");
};

TEST_F(PoolTest, CopiesWakeWhenTheyAreTaken) {
  sample.Add<Coin>();
  sample.SetActive(false);
  calls.clear();
  ObjectPool<Coin> pool(PoolSource(sample, root), 1);
  auto preparing = pool.Prepare(3, 2);
  EXPECT_EQ(pool.GetFreeCount(), 2u);
  StepFrame();
  EXPECT_EQ(pool.GetFreeCount(), 3u);
  EXPECT_EQ(calls, "");

  Coin& coin = pool.Take(5);
  EXPECT_EQ(calls, "created taken(5,true) ");
  Object& elsewhere = world.GetKept().AddObject("elsewhere");
  coin.GetObject().SetParent(&elsewhere);
  calls.clear();
  coin.GetObject().Need<Pooled>().Return();
  EXPECT_EQ(calls, "returned ");
  EXPECT_EQ(coin.GetObject().GetParent(), &root);
  EXPECT_FALSE(coin.GetObject().IsActive());
}

TEST_F(PoolTest, ReturningTwiceIsLogged) {
  sample.Add<Coin>();
  ObjectPool<Coin> pool(PoolSource(sample, root));
  Coin& coin = pool.Take(1);
  EXPECT_TRUE(pool.Return(coin));
  CapturedLog log;
  EXPECT_FALSE(pool.Return(coin));
  EXPECT_EQ(log.entries.size(), 1u);
  EXPECT_EQ(pool.GetFreeCount(), 1u);
}

TEST_F(PoolTest, TheSurplusAndTheDeadGo) {
  sample.Add<Coin>();
  ObjectPool<Coin> pool(PoolSource(sample, root), 1);
  Coin &first = pool.Take(1), &second = pool.Take(2), &third = pool.Take(3);
  third.GetObject().DestroyNow();
  calls.clear();
  pool.ReturnAll();
  world.EndFrame();
  EXPECT_EQ(pool.GetFreeCount(), 1u);
  EXPECT_EQ(calls, "returned returned destroyed ");
  (void)first, (void)second;
  root.DestroyChildrenNow();
  EXPECT_EQ(pool.Take(4).GetObject().GetParent(), &root) << "grows where its copies were destroyed by others";
}

TEST_F(PoolTest, ATemplateHasToBePrepared) {
  ObjectPool<Coin> pool(PoolSource("Coin", root));
  EXPECT_TRUE(root.FindChild("Pool-Coin"));
  try {
    pool.Take(1);
    FAIL();
  } catch (const std::logic_error& error) {
    EXPECT_STREQ(error.what(), "Asset must be preloaded! Use Preload method on start");
  }
}

TEST_F(PoolTest, PlainThings) {
  struct Plain {
    int uses = 0;
    void OnTaken() { ++uses; }
  };
  int destroyed = 0;
  {
    Pool<std::shared_ptr<Plain>> pool(
        {.make = [] { return std::make_shared<Plain>(); }, .destroyed = [&](auto&) { ++destroyed; }});
    auto thing = pool.Take();
    pool.Return(thing);
    EXPECT_EQ(pool.Take(), thing);
    EXPECT_EQ(thing->uses, 2);
    pool.Take();
  }
  EXPECT_EQ(destroyed, 2);
}

}  // namespace
}  // namespace engine
