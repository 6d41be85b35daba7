#include "engine/container/container.hpp"

#include <gtest/gtest.h>

#include "engine/async/task.hpp"
#include "engine/async/waits.hpp"
#include "engine/container/installer.hpp"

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
struct FastClock final : Extends<Clock, ILog> {
  int Now() override { return 2; }
};
struct Log final : Implements<ILog> {};
struct OtherStage final : Implements<IStage> {};

struct Tenfold final : Implements<IClock> {
  explicit Tenfold(Inner<IClock> inner) : inner(inner) {}
  int Now() override { return inner->Now() * 10; }
  Inner<IClock> inner;
};
struct PlusOne final : Implements<IClock> {
  PlusOne(Inner<IClock> inner, ILog& log) : inner(inner) {}
  int Now() override { return inner->Now() + 1; }
  Inner<IClock> inner;
};

std::string ErrorOf(const std::function<void()>& call) {
  try {
    call();
  } catch (const std::logic_error& error) {
    return error.what();
  }
  return "none";
}

TEST(Container, DecoratorsStackAroundOneInterfaceWhateverTheOrder) {
  Container container;
  container.Decorate<IClock, Tenfold>();
  container.Bind<Clock>().Interfaces().Self();
  container.Decorate<IClock, PlusOne>();
  container.Bind<Log>().Interfaces();

  EXPECT_EQ(container.Get<IClock>().Now(), 11);
  EXPECT_EQ(container.GetAll<IClock>()[0].Now(), 11);
  EXPECT_EQ(&container.Get<IClock>(), &container.Get<IClock>());
  EXPECT_EQ(container.Get<Clock>().Now(), 1);
  EXPECT_EQ(&container.Get<IMarker>(), static_cast<IMarker*>(&container.Get<Clock>()));

  Container scene(&container);
  scene.Decorate<IClock, Tenfold>();
  EXPECT_EQ(scene.Get<IClock>().Now(), 110);
  EXPECT_EQ(container.Get<IClock>().Now(), 11);
}

TEST(Container, FindsAllInBindingOrderTheParentsFirst) {
  Container project;
  project.Bind<OtherStage>().Interfaces();
  project.Bind<Clock>().Interfaces();
  Container scene(&project);
  scene.Bind<FastClock>().Interfaces();

  All<IStage> all = scene.GetAll<IStage>();
  ASSERT_EQ(all.size(), 3);
  EXPECT_TRUE(dynamic_cast<OtherStage*>(&all[0]));
  EXPECT_TRUE(dynamic_cast<FastClock*>(&all[2]));
  EXPECT_EQ(scene.GetOwn<IStage>().size(), 1);
  EXPECT_TRUE(scene.GetAll<IInitializable>().empty());
  EXPECT_EQ(scene.Get<IClock>().Now(), 2);
  EXPECT_FALSE(project.TryGet<ILog>());
}

TEST(Container, MissesOnlyWhatCannotBeMade) {
  struct Orphan : Implements<IStage> {
    explicit Orphan(ILog& log) : log(log) {}
    ILog& log;
  };
  struct Owner {
    Owner(All<IStage> stages, Optional<Orphan> orphan) : stages(stages), orphan(orphan) {}
    All<IStage> stages;
    Optional<Orphan> orphan;
  };
  static int reports;
  reports = 0;
  auto* before = OnUnhandledError([](std::exception_ptr, std::string_view) { ++reports; });
  Container container;
  container.Bind<Clock>().Interfaces();
  container.Bind<Orphan>().Interfaces().Self();
  container.Bind<OtherStage>().Interfaces();
  container.Bind<Owner>().Self();
  EXPECT_EQ(container.Get<Owner>().stages.size(), 2);
  EXPECT_FALSE(container.Get<Owner>().orphan);
  EXPECT_EQ(reports, 2);
  OnUnhandledError(before);
  EXPECT_THROW(container.Get<Orphan>(), std::logic_error);
}

TEST(Container, BindsInstancesFunctionsIdsAndFreshOnes) {
  struct NeedsNamed {
    explicit NeedsNamed(Named<IClock, "fast"> clock, Optional<ILog> log) : clock(clock), log(log) {}
    Named<IClock, "fast"> clock;
    Optional<ILog> log;
  };
  Container container;
  FastClock fast;
  container.BindInstance(fast).As<IClock>().Id("fast");
  container.BindFunction([](IClock& clock) { return std::make_unique<std::string>(std::to_string(clock.Now())); })
      .Self()
      .Fresh();
  container.Bind<Clock>().As<IClock>();
  container.Bind<NeedsNamed>().Self();

  EXPECT_EQ(container.Get<IClock>().Now(), 1);
  EXPECT_EQ(container.Get<NeedsNamed>().clock->Now(), 2);
  EXPECT_FALSE(container.Get<NeedsNamed>().log);
  EXPECT_EQ(container.Get<std::string>(), "1");
  EXPECT_NE(&container.Get<std::string>(), &container.Get<std::string>());
  EXPECT_EQ(ErrorOf([&] { container.Get<IClock>("slow"); }).find("Nothing is bound under \"slow\""), 0);
}

TEST(Container, CreatesUnboundClassesFromExtrasAndItself) {
  struct Payload {
    std::string text;
  };
  struct Window {
    Window(const Payload& payload, IClock& clock, IMarker& marker, int count, Container& container,
           std::unique_ptr<Log> log)
        : payload(payload), clock(clock), marker(marker), count(count), container(container), log(std::move(log)) {}
    const Payload& payload;
    IClock& clock;
    IMarker& marker;
    int count;
    Container& container;
    std::unique_ptr<Log> log;
  };
  struct Opener {
    using Open = Factory<Window, const Payload&, int, std::unique_ptr<Log>>;
    explicit Opener(Open open) : open(open) {}
    Open open;
  };
  Container container;
  container.Bind<Clock>().Interfaces();
  container.Bind<Opener>().Self();

  const Payload payload{"hello"};
  FastClock mine;
  auto window = container.Create<Window>(payload, mine, 5, std::make_unique<Log>());
  EXPECT_EQ(&window->payload, &payload);
  EXPECT_EQ(&window->clock, &mine);
  EXPECT_EQ(&window->marker, static_cast<IMarker*>(&mine));
  EXPECT_EQ(window->count, 5);
  EXPECT_EQ(&window->container, &container);

  window = container.Get<Opener>().open(payload, 6, std::make_unique<Log>());
  EXPECT_EQ(window->count, 6);
  EXPECT_TRUE(window->log);
  EXPECT_EQ(&window->clock, &container.Get<IClock>());
}

struct Second;
struct First {
  explicit First(Lazy<Second> second) : second(second) {}
  Lazy<Second> second;
};
struct Second {
  explicit Second(First& first) : first(first) {}
  First& first;
};
struct Chicken;
struct Egg {
  explicit Egg(Chicken&) {}
};
struct Chicken {
  explicit Chicken(Egg&) {}
};

TEST(Container, ErrorsPrintThePathAndLazyBreaksCycles) {
  Container container;
  container.Bind<First>().Self();
  container.Bind<Second>().Self();
  First& first = container.Get<First>();
  EXPECT_EQ(&first.second->first, &first);

  container.Bind<Egg>().Self();
  container.Bind<Chicken>().Self();
  container.Bind<Clock>().Interfaces();
  container.Bind<PlusOne>().Self();
  std::string scope = "engine::(anonymous namespace)::";
  EXPECT_EQ(ErrorOf([&] { container.Get<Egg>(); }), fmt::format("Cycle: {0}Egg -> {0}Chicken -> {0}Egg", scope));
  EXPECT_EQ(ErrorOf([&] { container.Get<PlusOne>(); }), fmt::format("Nothing is bound: {0}PlusOne -> {0}ILog", scope));
  container.Get<IClock>();
  EXPECT_NE(ErrorOf([&] { container.Decorate<IClock, Tenfold>(); }).find("Tenfold comes too late"), std::string::npos);
}

/// Notes what happens to it.
struct Diary {
  std::string text;
};
template <int N>
struct Service : Implements<IInitializable, ITickable, ILateTickable, IDisposable> {
  explicit Service(Diary& diary) : diary(diary) { Note("made"); }
  ~Service() override { Note("deleted"); }
  void Initialize() override { Note("initialised"); }
  void Tick() override { Note("ticked"); }
  void LateTick() override { Note("late"); }
  void Dispose() override { Note("disposed"); }
  void Note(std::string_view what) { diary.text += fmt::format("{} {}, ", N, what); }
  Diary& diary;
};
struct Flowing final : Service<3> {
  using Service::Service;
  void Initialize() override {
    scope.Start([this] { return Wait(); });
  }
  Task<void> Wait() {
    try {
      while (true) co_await NextFrame();
    } catch (const Cancelled&) {
      Note("cancelled");
    }
  }
  Scope scope;
};

TEST(Container, RunsTheLifeOfItsServicesInOrder) {
  Diary diary;
  auto take = [&] { return std::exchange(diary.text, {}); };
  Container container;
  container.BindInstance(diary).Self();
  container.Bind<Service<1>>().Interfaces();
  container.Bind<Service<2>>().Interfaces().Order(-999);
  container.Bind<Flowing>().Self();
  container.Get<Flowing>();
  EXPECT_EQ(take(), "3 made, ");
  container.Start();
  EXPECT_EQ(take(), "1 made, 2 made, 2 initialised, 1 initialised, ");
  container.Tick();
  container.LateTick();
  EXPECT_EQ(take(), "1 ticked, 2 ticked, 3 ticked, 1 late, 2 late, 3 late, ");
  container.End();
  EXPECT_EQ(take(), "3 cancelled, 2 disposed, 1 disposed, 3 disposed, 2 deleted, 1 deleted, 3 deleted, ");
}

TEST(Container, DecoratorsHaveNoLifeOfTheirOwn) {
  struct IThing {
    virtual ~IThing() = default;
  };
  struct Thing final : Service<1>, IThing {
    using Service::Service;
  };
  struct Around final : Service<2>, IThing {
    Around(Inner<IThing>, Diary& diary) : Service(diary) {}
  };
  Diary diary;
  {
    Container container;
    container.BindInstance(diary).Self();
    container.Bind<Thing>().As<IThing>();
    container.Decorate<IThing, Around>();
    container.Get<IThing>();
    container.Start();
  }
  EXPECT_EQ(diary.text, "1 made, 2 made, 1 initialised, 1 disposed, 2 deleted, 1 deleted, ");
}

TEST(Container, CopiesMarkedBindingsIntoEveryChild) {
  Diary diary;
  Container project;
  project.BindInstance(diary).Self();
  project.Bind<Service<1>>().Self().InChildren();
  project.Start();
  Container scene(&project);
  EXPECT_NE(&scene.Get<Service<1>>(), &project.Get<Service<1>>());
  scene.Start();
  scene.Tick();
  EXPECT_EQ(diary.text, "1 made, 1 initialised, 1 made, 1 initialised, 1 ticked, ");
}

TEST(Container, OneFailingServiceDoesNotStopTheOthers) {
  struct Broken final : Implements<IInitializable, IDisposable> {
    void Initialize() override { throw std::runtime_error("no"); }
    void Dispose() override { throw std::runtime_error("no"); }
  };
  static std::string errors;
  errors.clear();
  auto before = OnUnhandledError([](std::exception_ptr, std::string_view where) { errors += where; });
  Diary diary;
  {
    Container container;
    container.BindInstance(diary).Self();
    container.Bind<PlusOne>().Self().Eager();
    container.Bind<Broken>().Interfaces();
    container.Bind<Service<1>>().Interfaces();
    container.Start();
  }
  OnUnhandledError(before);
  EXPECT_EQ(diary.text, "1 made, 1 initialised, 1 disposed, 1 deleted, ");
  EXPECT_NE(errors.find("PlusOne"), std::string::npos);
  EXPECT_NE(errors.find("Broken"), std::string::npos);
}

struct View {
  void Inject(IClock& clock) { this->clock = &clock; }
  IClock* clock = nullptr;
  BOOST_DESCRIBE_CLASS(View, (), (), (), ())
};
struct Button : View {
  void Inject(Optional<ILog> log, Diary& diary) { this->diary = &diary; }
  Diary* diary = nullptr;
  BOOST_DESCRIBE_CLASS(Button, (View), (), (), ())
};
struct RoundButton final : Button {
  BOOST_DESCRIBE_CLASS(RoundButton, (Button), (), (), ())
};

TEST(Container, InjectsComponentsWithTheirBasesThroughAnErasedPointer) {
  Container container;
  Diary diary;
  container.BindInstance(diary).Self();
  container.Bind<Clock>().Interfaces();
  RoundButton button;
  Injector inject = InjectorOf<RoundButton>();
  inject(&button, container);
  inject(&button, container);
  EXPECT_EQ(button.diary, &diary);
  EXPECT_EQ(button.clock, &container.Get<IClock>());
}

struct TimeInstaller final : Installer {
  TimeInstaller(Diary& diary, bool isFast) : diary(diary), isFast(isFast) {}
  void Install(Container& container) override {
    diary.text = "installed";
    if (isFast)
      container.Bind<FastClock>().As<IClock>();
    else
      container.Bind<Clock>().As<IClock>();
  }
  Diary& diary;
  bool isFast;
};
struct AppInstaller final : Installer {
  void Install(Container& container) override { container.Install<TimeInstaller>(true); }
};

TEST(Container, InstallersTakeArgumentsAndWhatIsBoundAlready) {
  Diary diary;
  Container container;
  container.BindInstance(diary).Self();
  container.Install<AppInstaller>();
  EXPECT_EQ(container.Get<IClock>().Now(), 2);
  EXPECT_EQ(diary.text, "installed");
}

}  // namespace
}  // namespace engine
