#pragma once
#include "game/data/api/for_platform.hpp"
#include "game/data/api/remote_models.hpp"
#include "game/data/api/sheets.hpp"
#include "services/attribution/attribution.hpp"

namespace game::analytics {

/// The name by which the attribution service knows an event.
struct AttributionTokensData {
  static constexpr data::Sheet kSheet{"AttributionTokensData", "AttributionTokens"};
  std::string EventKey, AndroidToken, IOSToken;

  const std::string& GetToken(bool isIOS = data::kIsIOS) const {
    return data::ForPlatform(AndroidToken, IOSToken, isIOS);
  }

  BOOST_DESCRIBE_CLASS(AttributionTokensData, (), (EventKey, AndroidToken, IOSToken), (), ())
};

/// Tells the attribution service of those events that have a token: in the table, or from afar.
class AttributionEvents final {
 public:
  AttributionEvents(IAttribution& attribution, const data::ISheetDataProvider<AttributionTokensData>& tokens,
                    const data::IRemoteModelProvider<data::ItemsProgressEventsRemoteModel>& remote)
      : _attribution(attribution), _tokens(tokens), _remote(remote) {}

  void Track(std::string_view key, AttributionEvent event = {}) const;
  /// So many things found are worth an event.
  bool IsMilestone(int foundCount) const;

 private:
  std::string FindToken(std::string_view key) const;

  IAttribution& _attribution;
  const data::ISheetDataProvider<AttributionTokensData>& _tokens;
  const data::IRemoteModelProvider<data::ItemsProgressEventsRemoteModel>& _remote;
};

}  // namespace game::analytics
