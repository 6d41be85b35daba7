#include "game/data/api/bind_remote_model.hpp"
#include "game/data/api/bind_sheet.hpp"
#include "game/lobby/api/tabs.hpp"
#include "game/platform/achievements/achievements.hpp"
#include "game/platform/installers.hpp"

namespace game::platform {
namespace {

class AchievementsEntry final : public Implements<lobby::IHomeButton> {
 public:
  explicit AchievementsEntry(const AchievementsBook& achievements) : _achievements(achievements) {}
  std::string_view GetTemplate() const override { return "AchievementsButton"; }
  bool IsActive() const override { return _achievements.IsEnabled(); }
  int GetOrder() const override { return 300; }

 private:
  const AchievementsBook& _achievements;
};

}  // namespace

void AchievementsInstaller::Install(Container& container) {
  data::BindSheet<AchievementsData>(container);
  data::BindRemoteModel<AchievementsRemoteModel>(container);
  container.Bind<AchievementsBook>().Self().Interfaces();
  container.Bind<AchievementsEntry>().Interfaces();
}

}  // namespace game::platform
