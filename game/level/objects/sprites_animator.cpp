#include "game/level/objects/sprites_animator.hpp"

#include <boost/algorithm/string.hpp>

#include "engine/async/waits.hpp"
#include "engine/records/random.hpp"
#include "engine/scene/component_type.hpp"

namespace game::level {

COMPONENT(SpritesAnimator);

void SpritesAnimator::OnEnabled() {
  if (_frames.empty()) return;
  ShowFrame(0);
  if (_fps > 0) activeScope.Start([this] { return Play(ReadSequence()); });
}

std::vector<SpritesAnimator::Item> SpritesAnimator::ReadSequence() const {
  if (_sequenceCode.empty()) return {{.end = int(_frames.size()) - 1}};
  std::vector<std::string> parts;
  boost::split(parts, _sequenceCode, boost::is_any_of(","));
  std::vector<Item> items;
  for (auto& part : parts) {
    Item& item = items.emplace_back();
    if (auto at = part.find('('); at != part.npos) item.chance = std::strtof(part.c_str() + at + 1, nullptr);
    item.start = item.end = std::atoi(part.c_str());
    if (auto at = part.find('-'); at != part.npos) item.end = std::atoi(part.c_str() + at + 1);
    if (auto at = part.find(':'); at != part.npos)
      item.duration = part.find("forever") != part.npos ? std::numeric_limits<double>::infinity()
                                                        : std::strtod(part.c_str() + at + 1, nullptr);
  }
  return items;
}

void SpritesAnimator::ShowFrame(int frame) {
  GetObject().Need<SpriteRenderer>().SetSprite(_frames[std::size_t(std::clamp(frame, 0, int(_frames.size()) - 1))]);
}

Task<> SpritesAnimator::Play(std::vector<Item> items) {
  // Counted from the picture before, so that frames of the game don't slow them down.
  double due = Now().game;
  for (;;) {
    bool isAllPassed = true;
    for (auto& item : items) {
      if (Random::Shared().Share() > item.chance) continue;
      isAllPassed = false;
      const double end = due + item.duration;
      int frame = item.start;
      do {
        ShowFrame(frame);
        due = std::max(due, Now().game - 1 / double(_fps)) + 1 / double(_fps);
        co_await Delay(std::max(0., due - Now().game));
        frame = frame < item.end ? frame + 1 : item.start;
      } while (item.duration > 0 ? due < end : frame != item.start);
    }
    if (isAllPassed) co_await NextFrame();
  }
}

}  // namespace game::level
