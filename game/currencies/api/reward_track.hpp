#pragma once
#include "engine/async/signal.hpp"
#include "engine/async/task.hpp"
#include "engine/math/color.hpp"
#include "engine/records/date_time.hpp"
#include "game/currencies/api/new_gifts.hpp"
#include "game/data/api/localization_key.hpp"
#include "game/data/api/rewards.hpp"

namespace game::currencies {

/// A stage of a track of rewards: what everybody gets for it, and what a pass adds.
struct RewardStage {
  /// From 1.
  int Number = 0;
  /// How many points reach it, counted from the beginning of the track, and from the stage before.
  int Points = 0, Size = 0;
  data::Rewards Silver, Platinum;
  /// What counters leave out until it is unwrapped, if somebody wants that.
  std::shared_ptr<NewGifts> Unseen;

  /// Everybody's rewards were paid before the pass.
  bool IsPremium() const { return Silver.empty() && !Platinum.empty(); }
  /// All of it.
  data::Rewards GetRewards() const {
    data::Rewards all = Silver;
    all.insert(all.end(), Platinum.begin(), Platinum.end());
    return all;
  }
};

/// Counters leave out what these stages pay, each until it is unwrapped.
void HoldBack(std::vector<RewardStage>& paid, IValuableFlights& flights);

/// Stages to be reached one after the other.
class RewardTrack {
 public:
  /// Each one must ask for more points than the one before; the track ends where it doesn't.
  bool TryAdd(int points, data::Rewards silver, data::Rewards platinum);

  const std::vector<RewardStage>& GetStages() const { return _stages; }
  /// The highest stage that so many points reach; 0 is none.
  int GetReached(int points) const;
  bool IsComplete(int points) const { return GetReached(points) == int(_stages.size()); }
  /// The stage that the player is in: the next one to reach, or the last. The track has one.
  const RewardStage& GetCurrent(int points) const;

  /// What is to be paid to somebody who has reached a stage: the rewards of those above the ones paid, in their stages.
  /// Without a pass, say that all platinum is.
  std::vector<RewardStage> GetUnpaid(int reached, int paidSilver, int paidPlatinum) const;

 private:
  std::vector<RewardStage> _stages;
};

/// A track to scroll through: `<use template="RewardTrack"/>`.
struct IRewardTrackView {
  virtual ~IRewardTrackView() = default;
  virtual void Show(const RewardTrack& track, int points, bool hasPass) = 0;
  virtual void SetGround(const Color& color) = 0;
};

/// How far somebody is: the stage that comes next, the way to it, and a crown for who has the pass:
/// `<use template="RewardProgress"/>`. The track has a stage.
struct IRewardProgressView {
  virtual ~IRewardProgressView() = default;
  virtual void Show(const RewardTrack& track, int points, bool hasPass) = 0;
};

/// A track in a window, with the offer to buy its pass. Features name the window: its template is made from
/// "RewardTrackWindow".
struct ShownTrack {
  RewardTrack Track;
  /// Those that the player has, and has seen.
  int Points = 0, SeenPoints = 0;
  DateTime End;
  /// In the store, and what it offers; empty if the pass isn't sold.
  std::string ProductID;
  data::LocalizationKey Offer;
  std::function<bool()> HasPass;
  /// When it is bought.
  const Signal<>* Bought = nullptr;
  std::function<void()> OnClosed;
  /// The picture of the place that it leads away from, and the colour of the ground there.
  std::string Podium;
  Color Ground = Color::From("#74a548");
};

/// The way to one stage, and then its gifts: `<use template="RewardStageView"/>`.
struct IRewardStageView {
  virtual ~IRewardStageView() = default;
  /// With so many of its points, and without any gifts.
  virtual void Prepare(const RewardStage& stage, int progress) = 0;
  virtual Task<> FillTo(int progress) = 0;
  /// It was reached: what it pays is unwrapped.
  virtual Task<> Unwrap() = 0;
};

/// Stages that the player has been paid, to be revealed one by one in a window. Features name it: its template is made
/// from "RewardStagesWindow".
struct RevealedStages {
  /// With what was paid.
  std::vector<RewardStage> Stages;
  /// Of the first one, before it was reached.
  int Progress = 0;
  bool HasPass = false;
  /// The picture of where the player is cheered.
  std::string Podium;
};

}  // namespace game::currencies
