#pragma once
#include "game/level/api/internal_location.hpp"
#include "tests/tour/tour.hpp"

namespace tour {

/// Plays the level that is open.
class Player {
 public:
  explicit Player(Tour& tour) : _tour(tour) {}

  /// Until it can be played; its name is "countryside_2". If it presents a booster, the player accepts that.
  Task<> SeeLevel(std::string name);
  Task<> SeeLobby();
  /// From the lobby to the journey's map, whose pictures are there already.
  Task<> EnterMap();
  /// From the lobby to a live event, which is downloaded if need be.
  Task<> ComeToEvent(std::string name);
  /// As its button on the journey's map does.
  Task<> OpenWardrobe();
  /// Pushes the list that it is in until it lies before the player's eyes.
  Task<> PushTo(std::string name);
  /// To the next season in the lobby, or with -1 to the one before.
  Task<> LeafSeasons(int way);
  /// Leafs to its card, from the seasons before it, or with -1 from those after it.
  Task<> SeeSeason(std::string id, int way = 1);
  /// What a lesson says now, by the key of the text.
  bool IsTold(std::string_view key) const;
  Task<> Hear(std::string key);
  bool HasNotice() const;
  /// They slide in over everything, and a tap only sends them away.
  Task<> SeeNoNotice();
  /// Tours do without ads that come by themselves. From the next start on, they come by the game's own rules; and the
  /// store does what its settings say.
  void AllowAds(std::string_view store = "{}") const;
  /// Whoever sells unasked keeps quiet for a minute first.
  Task<> SeeSale(std::string window);
  /// From the next start on, what has opened is shown to them at home, where they have to obey.
  void ExpectLessonsAtHome() const;
  /// What the very first level begins with.
  Task<> TakeFirstLesson();
  /// Of a level's buttons at the edge, which lie over things.
  Task<> SeeButtonsFolded();
  int CountMissing() const;
  /// Finds so many items, in the order in which they are wanted.
  Task<> FindItems(int count);
  /// What opens with this level isn't shown to them, so that the next one can follow.
  void HearOfNothing();
  /// Finds all of them, and goes on.
  Task<> Complete();
  /// The level ends, whatever is missing.
  Task<> Win();
  /// On to the next one, from the window at the end.
  Task<> GoOn(std::string name);

  /// From its window.
  Task<> AcceptBooster();

  /// Solves and finds all that is in it, or in the next one.
  Task<> EmptyCloseUp(game::level::IInternalLocation* location = nullptr);
  /// The first that isn't done yet.
  Task<game::level::IInternalLocation*> OpenCloseUp();
  /// On the screen.
  Vec2 GetPoint(const game::level::ITransformPoint& thing) const;
  Task<> Tap(game::level::IHiddenObject& item);
  /// Moves the picture until that place of it can be touched.
  Task<> Reach(std::string name, std::function<Vec2()> getPoint);
  /// Anything else that lies in the level.
  Task<> TapThing(Object& thing);

 private:
  /// Brings it into the free part of the screen.
  Task<> Reach(const game::level::ITransformPoint& thing, std::string name);
  /// It comes with the first find in a close-up.
  Task<> TakeWand();

  Tour& _tour;

 public:
  Scope scope;
};

}  // namespace tour
