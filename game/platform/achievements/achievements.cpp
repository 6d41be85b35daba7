#include "game/platform/achievements/achievements.hpp"

#include "engine/async/waits.hpp"
#include "engine/log/logger.hpp"
#include "engine/scene/component_type.hpp"
#include "engine/scene/object.hpp"
#include "game/currencies/api/valuable_changed.hpp"
#include "game/ui/api/action_button.hpp"
#include "game/ui/api/common_windows.hpp"
#include "game/ui/api/window_service.hpp"

namespace game::platform {

void AchievementsBook::Initialization() {
  if (!IsEnabled()) return;
  // What was counted while nobody was signed in.
  scope.Add(_account.IsAuthenticated().Bind([this](bool isSignedIn) {
    if (!isSignedIn) return;
    for (auto& count : _counts.GetData().AchievementsProgress) _changed.insert(count.first);
    Report();
  }));
  scope.Start([this] { return ReportNowAndThen(); });
}

Task<> AchievementsBook::ReportNowAndThen() {
  for (;;) {
    co_await DelayReal(std::max(_setting.GetModel().SendingInterval, 1));
    Report();
  }
}

void AchievementsBook::OnReceive(const IAchievementMessage& message) {
  const AchievementType type = message.GetAchievementType();
  if (type == AchievementType::None) return;
  const auto* change = dynamic_cast<const currencies::IValuableChangedMessage*>(&message);
  const int count = _counts.GetData().AchievementsProgress[type] += change ? std::abs(change->GetDelta()) : 1;
  _changed.insert(type);
  const bool isReached = std::ranges::any_of(_table.GetSheetData(), [&](auto& row) {
    return row.second.AchievementType == type && row.second.Amount == count;
  });
  if (isReached && IsEnabled()) Report();
}

void AchievementsBook::Report() {
  if (!_account.IsAuthenticated().Get()) return;
  for (auto& [id, row] : _table.GetSheetData()) {
    if (!_changed.contains(row.AchievementType)) continue;
    const double count = _counts.GetData().AchievementsProgress[row.AchievementType];
    scope.Start([this, id = row.GetAchievementID(), percent = std::min(count / row.Amount * 100, 100.)]() -> Task<> {
      if (!co_await _achievements.Report(id, percent)) Logger("Social").Debug("Achievement {0} not reported", id);
    });
  }
  _changed.clear();
}

void AchievementsBook::Show() {
  if (_showing.IsIdle()) _showing.Start([this] { return SignInAndShow(); });
}

Task<> AchievementsBook::SignInAndShow() {
  constexpr double kPatienceSeconds = 8;
  TokenSource patience;
  patience.CancelAfter(kPatienceSeconds);
  if (!(co_await _account.Initialize().Quiet(patience.GetToken())).value_or(false)) {
    _windows.OpenInHigherLayer<ui::UIWindowWarning>(ui::WarningType::achievements_unauthorized);
    co_return;
  }
  Report();
  co_await NextFrame();  // what is reported now is in the list
  _account.ShowAchievementsUI();
}

namespace {

/// In a row of the settings, which goes where there are no achievements.
class ButtonAchievements final : public ui::ActionButton {
 public:
  void Inject(AchievementsBook& achievements) { _achievements = &achievements; }
  void OnCreated() override {
    if (_isInRow && !_achievements->IsEnabled()) GetObject().GetParent()->SetActive(false);
  }

 private:
  void Execute() override { _achievements->Show(); }

  bool _isInRow = false;
  BOOST_DESCRIBE_CLASS(ButtonAchievements, (), (), (), (_isInRow))

  AchievementsBook* _achievements = nullptr;
};
COMPONENT(ButtonAchievements);

}  // namespace
}  // namespace game::platform
