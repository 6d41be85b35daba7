#pragma once
#include "engine/async/property.hpp"
#include "engine/container/container.hpp"
#include "engine/draw/sprite.hpp"
#include "engine/records/codec_collections.hpp"
#include "game/game.hpp"

namespace game::devtools {

class Developers;

/// One line of a page: something to read, to change or to press. What it shows is asked for all the time, so that it
/// follows every change.
struct Row {
  std::string name;
  /// What stands beside the name.
  std::function<std::string()> get = {};
  /// False if the text is no such value: the old one comes back.
  std::function<bool(const std::string&)> set = {};
  /// All that it can be set to; any text if there are none.
  std::vector<std::string> choices = {};
  /// What a button does. The text that it returns stands on the button for a moment.
  std::function<std::string()> press = {};
  /// The menu folds first, so as not to hide what the button does.
  bool folds = false;
  Sprite picture = {};
};

/// A page of the developer menu.
struct IPage {
  virtual ~IPage() = default;
  virtual std::string_view GetName() const = 0;
  /// Asked for now and then while the page is open.
  virtual std::vector<Row> GetRows() const = 0;
};

/// Adds a page to the menu; `getRows` returns its rows. The released game has no menu, and binds nothing.
///
///     BindPage(container, "Hats", [&container] { return MakeRows(container.Get<HatSettings>()); });
template <class F>
void BindPage(Container& container, std::string name, F getRows) {
  struct Page final : Implements<IPage> {
    Page(std::string name, F getRows) : name(std::move(name)), getRows(std::move(getRows)) {}
    std::string_view GetName() const override { return name; }
    std::vector<Row> GetRows() const override { return getRows(); }
    std::string name;
    F getRows;
  };
  if (container.TryGet<Developers>())
    container.BindInstance(std::make_unique<Page>(std::move(name), std::move(getRows))).Interfaces();
}

/// "Daily levels without cooldown" for "DailyLevelsWithoutCooldown".
std::string ToWords(std::string_view name);

namespace detail {

template <class T>
  requires(std::is_arithmetic_v<T> || std::is_same_v<T, std::string>)
std::string ToText(const T& value) {
  return fmt::format("{}", value);
}
template <DescribedEnum T>
std::string ToText(T value) {
  return std::string(EnumName(value));
}
template <class T>
  requires requires(T value) { ToText(value); }
std::string ToText(const std::optional<T>& value) {
  return value ? ToText(*value) : "";
}

template <class T>
bool FromText(T& value, std::string_view text) {
  return Codec<T>::SetText(value, text);
}
/// Nothing typed is no value.
template <class T>
bool FromText(std::optional<T>& value, std::string_view text) {
  return text.empty() || FromText(value.emplace(), text);
}

template <class T>
std::vector<std::string> GetChoices() {
  std::vector<std::string> choices;
  if constexpr (std::is_same_v<T, bool>) choices = {"false", "true"};
  if constexpr (DescribedEnum<T>)
    for (auto& entry : EnumEntries<T>()) choices.emplace_back(entry.name);
  return choices;
}

}  // namespace detail

/// A value that `get` returns and `set` takes, which may return false to refuse it.
template <class Get, class Set>
Row MakeRow(std::string name, Get get, Set set) {
  using T = std::decay_t<decltype(get())>;
  if constexpr (!requires(T value) { detail::ToText(value); })
    return {std::move(name), [] { return "Unsupported type"; }};
  else
    return {.name = std::move(name),
            .get = [get] { return detail::ToText(get()); },
            .set =
                [set](const std::string& text) {
                  T value{};
                  if (!detail::FromText(value, text)) return false;
                  if constexpr (std::is_same_v<decltype(set(value)), bool>)
                    return set(value);
                  else
                    return set(value), true;
                },
            .choices = detail::GetChoices<T>()};
}

template <class T>
Row MakeRow(std::string name, T& value) {
  return MakeRow(std::move(name), [&value] { return value; }, [&value](const T& next) { value = next; });
}
template <class T>
Row MakeRow(std::string name, Property<T>& value) {
  return MakeRow(std::move(name), [&value] { return value.Get(); }, [&value](const T& next) { value.Set(next); });
}

/// A row for each described member of a record, which must last as long as they are shown.
template <Record R>
std::vector<Row> MakeRows(R& record) {
  std::vector<Row> rows;
  using Members = boost::describe::describe_members<R, boost::describe::mod_public | boost::describe::mod_inherited>;
  boost::mp11::mp_for_each<Members>(
      [&](auto member) { rows.push_back(MakeRow(ToWords(member.name), record.*member.pointer)); });
  return rows;
}

}  // namespace game::devtools
