#pragma once
#include "engine/container/implements.hpp"
#include "game/currencies/api/valuables.hpp"
#include "game/events/api/events.hpp"

namespace game::currencies {

/// Finds the pictures of valuables in their catalogue, and those of tickets in the table of these.
class ValuablesAssetsProvider final : public Implements<IValuablesAssetsProvider, ITextSpriteProvider> {
 public:
  explicit ValuablesAssetsProvider(const events::IEventTicketsProvider& tickets) : _tickets(tickets) {}

  Sprite GetAmountSprite(const Valuable& type) const override;
  Sprite GetFieldViewSprite(const Valuable& type) const override;
  Sprite GetFlyEffectSprite(const Valuable& type) const override;
  float GetFlyEffectSpriteScaleFactor(const Valuable& type) const override;

  std::string GetTextSprite(const data::IReward& reward) const override;
  std::string GetAdTextSprite() const override;

 private:
  using TicketImage = std::string events::EventTicketsSheetData::*;
  static constexpr TicketImage kTicket = &events::EventTicketsSheetData::TicketImageName;

  /// Empty where there is none.
  std::string_view FindName(const Valuable& type, std::string_view what, TicketImage image = kTicket) const;
  Sprite FindPicture(const Valuable& type, std::string_view what, TicketImage image = kTicket) const;

  const events::IEventTicketsProvider& _tickets;
};

}  // namespace game::currencies
