#include "game/player_data/api/avatar.hpp"
#include "game/player_data/api/user_data.hpp"
#include "tests/tour/player.hpp"

namespace tour {

using namespace game;

/// One player with several devices, who is asked which progress to keep, and in the end deletes the account.
TOUR(cloud) {
  Player player(tour);
  const auto phone = tour.GetProfile();
  const auto setUp = [&](std::string device, bool signsIn) {
    const auto folder = phone.parent_path() / device;
    std::filesystem::create_directories(folder);
    std::ofstream(folder / "services.json") << fmt::format(R"({{"savedGames": {{"folder": "{}", "signsIn": {}}}}})",
                                                           (phone / "services/saved_games").string(), signsIn);
  };
  const auto seeWindow = [&](std::string name, std::string picture) -> Task<> {
    co_await tour.See(name);
    co_await Delay(0.6);
    co_await tour.Picture(picture);
  };
  const auto seeLobbyAnew = [&](std::string picture) -> Task<> {
    co_await tour.See("LoaderView");
    co_await tour.SeeNoMore("LoaderView");
    co_await seeWindow("HomeScreen", picture);
  };

  const auto getAvatar = [&]() -> player_data::AvatarModel& {
    return tour.GetGame().GetProject().Get<player_data::IUserDataProvider<player_data::AvatarData>>().GetData().Avatar;
  };
  co_await player.SeeLevel("countryside_1");
  co_await player.Complete();
  co_await player.SeeLevel("countryside_2");
  getAvatar().Change("face_LollipopGuy", characters::CharacterPart::Face);
  co_await player.Complete();
  co_await Delay(1);

  setUp("tablet", false);
  co_await tour.TakeDevice("tablet");
  co_await player.SeeLevel("countryside_1");
  co_await player.Complete();
  co_await player.SeeLevel("countryside_2");

  setUp("tablet", true);
  co_await tour.Restart();
  co_await seeWindow("UIWindowCloudProgress", "which progress");
  co_await tour.Tap("local/keep");
  co_await seeWindow("UIWindowCloudProgressOverwriting", "sure");
  co_await tour.Tap("UIWindowCloudProgressOverwriting/buttons/cancel");
  co_await tour.Tap("remote/keep");
  co_await seeLobbyAnew("the phone's progress");
  tour.Expect(getAvatar().Parts[0].Id == "face_LollipopGuy", "the progress brings its look along");
  co_await player.OpenWardrobe();
  co_await seeWindow("UIWindowWardrobe", "and its look");

  setUp("new phone", true);
  co_await tour.TakeDevice("new phone");
  co_await seeWindow("UIWindowCloudProgress", "a new phone");
  co_await tour.Tap("remote/keep");
  co_await seeLobbyAnew("the same progress");

  co_await tour.Tap("safeArea/settings");
  co_await seeWindow("UIWindowSettings", "settings");
  co_await tour.Tap("tabs/account");
  co_await tour.Tap("account/progress/button");
  co_await seeWindow("UIWindowWarning", "up to date");
  co_await tour.Tap("UIWindowWarning/close");
  co_await tour.SeeNoMore("UIWindowWarning");
  co_await tour.Tap("account/delete/button");
  co_await tour.See("UIWindowAccountDeletion");
  co_await Delay(3.2);
  co_await tour.Picture("delete");
  co_await tour.Tap("UIWindowAccountDeletion/accept");
  co_await player.SeeLevel("countryside_1");
  co_await tour.Picture("afresh");
}

/// The account answers when the first level is won. Whoever keeps this device's progress goes on from there.
TOUR(slow_account) {
  Player player(tour);
  co_await player.SeeLevel("countryside_1");
  co_await player.Complete();
  co_await player.SeeLevel("countryside_2");
  co_await Delay(2);

  const auto phone = tour.GetProfile(), tablet = phone.parent_path() / "tablet";
  std::filesystem::create_directories(tablet);
  std::ofstream(tablet / "services.json")
      << fmt::format(R"({{"savedGames": {{"folder": "{}", "delay": 15}}}})", (phone / "services/saved_games").string());
  co_await tour.TakeDevice("tablet");
  co_await player.SeeLevel("countryside_1");
  co_await player.TakeFirstLesson();
  co_await player.Win();
  co_await tour.Wait("the question", [&] { return tour.Find("UIWindowCloudProgress"); }, 60);
  co_await Delay(0.6);
  co_await tour.Picture("which progress");
  co_await tour.Tap("local/keep");
  co_await Delay(1);
  co_await tour.Picture("the won level is still there");
  co_await player.GoOn("countryside_2");
}

}  // namespace tour
