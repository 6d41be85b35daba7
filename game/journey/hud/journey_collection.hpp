#pragma once
#include "engine/container/container.hpp"
#include "engine/scene/reference_fields.hpp"
#include "engine/texts/localized_text.hpp"
#include "engine/ui/recycling_list.hpp"
#include "game/characters/api/character_view.hpp"
#include "game/journey/api/journey.hpp"
#include "game/journey/api/progress.hpp"
#include "game/player_data/api/user_data.hpp"
#include "game/ui/api/window.hpp"

namespace game::journey {

/// Every kind of junk that the player has found, and an empty cell for each one still to be found.
class UIWindowJourneyCollection final : public ui::Window {
 public:
  static constexpr std::string_view kName = "UIWindowJourneyCollection";
  void Inject(player_data::IUserDataProvider<JourneyModeProgress>& progress,
              data::ISheetDataProvider<JourneyItemSheetData>& items) {
    _progress = &progress, _items = &items;
  }

 private:
  /// A found kind has a picture and a name.
  struct Cell {
    std::string picture, nameKey;
  };
  std::vector<Cell> GetCells() const;
  void OnOpening() override;

  Ref<RecyclingList> _list;
  Ref<characters::ICharacterView> _collector;
  Ref<LocalizedText> _count;
  Ref<Object> _confetti;
  BOOST_DESCRIBE_CLASS(UIWindowJourneyCollection, (ui::Window), (), (), (_list, _collector, _count, _confetti))

  player_data::IUserDataProvider<JourneyModeProgress>* _progress = nullptr;
  data::ISheetDataProvider<JourneyItemSheetData>* _items = nullptr;
};

}  // namespace game::journey
