#include "engine/ui/binder.hpp"

#include <gtest/gtest.h>

#include "engine/ui/button.hpp"
#include "engine/ui/text.hpp"
#include "tests/engine/ui/ui_stage.hpp"
#include "tests/support/captured_log.hpp"

namespace engine {
namespace {

TEST(Binder, ConnectsWhatHasTheSameId) {
  UiStage stage;
  Object& view = stage.Build(R"(<object><object name="name"><Text/></object><object name="old"><Text/></object>
    <use template="PrimaryButton" name="buy"/></object>)");
  auto& name = view.FindChild("name")->Need<Text>();
  auto& old = view.FindChild("old")->Need<Text>();
  auto& buy = view.FindChild("buy")->Need<Button>();
  Property<std::string> hat("hat");
  Property<bool> isNew(true);
  bool isMarked = false;
  int bought = 0;

  const CapturedLog log;
  const auto create = [&](const BinderFactory& binders) {
    return binders.CreateComposite(Bindables()
                                       .Data("Name", old)
                                       .Data("Name", name)
                                       .Data("Buy", buy)
                                       .Setter<bool>("IsNew", [&](bool value) { isMarked = value; })
                                       .Method<>("Look", [] { FAIL(); })
                                       .Data("Alone", old)
                                       .Data("Price", old),
                                   Bindables()
                                       .Data("IsNew", isNew)
                                       .Data("Name", std::as_const(hat))
                                       .Method<>("Buy", [&] { ++bought; })
                                       .Method<>("Look", [] { FAIL(); })
                                       .Data("Price", isNew));
  };
  BinderComposite all = create(BinderFactory::WithUsualBinders());
  EXPECT_EQ(log.entries.size(), 1u) << "a price that is no text";
  all.Unbind();
  EXPECT_EQ(name.GetText(), "");

  for (int i = 0; i < 2; ++i) all.Bind();
  EXPECT_EQ(name.GetText(), "hat");
  EXPECT_EQ(old.GetText(), "") << "the later one of that id counts";
  EXPECT_TRUE(isMarked);
  hat.Set("scarf");
  EXPECT_EQ(name.GetText(), "scarf");
  buy.Click();
  EXPECT_EQ(bought, 1) << "once, however often it was bound";

  all.Unbind();
  hat.Set("glove");
  buy.Click();
  EXPECT_EQ(name.GetText() + std::to_string(bought), "scarf1");
  all.Bind();
  EXPECT_EQ(name.GetText(), "glove");
}

TEST(Binder, TakesTheFirstThatFitsWhicheverSideComesFirst) {
  static std::string told;
  BinderFactory binders;
  binders.RegisterBinder(
      +[](int* number, std::string* text) { return told += *text + std::to_string(*number), Subscription(); });
  for (int i = 0; i < 2; ++i)
    binders.RegisterBinder(+[](std::string*, int*) { return told += "second ", Subscription(); });
  std::string text = "a";
  int number = 1;
  binders.CreateComposite(Bindables().Data("x", text), Bindables().Data("x", number)).Bind();
  binders.CreateComposite(Bindables().Data("x", number), Bindables().Data("x", text)).Bind();
  EXPECT_EQ(told, "a1a1");
}

}  // namespace
}  // namespace engine
