#pragma once
#include "engine/files/content.hpp"
#include "tests/tour/tour.hpp"

namespace tour {

/// While it lives, the game reads another table in place of one of its own, once it has been started again.
class OtherTable {
 public:
  OtherTable(const Tour& tour, const std::filesystem::path& table, std::string_view text);
  ~OtherTable() { SetContentFolder(_content); }
  OtherTable(const OtherTable&) = delete;
  OtherTable& operator=(const OtherTable&) = delete;

 private:
  const std::filesystem::path _content = GetContentFolder();
};

/// Of two levels, after which the second season opens.
class ShortFirstSeason : public OtherTable {
 public:
  explicit ShortFirstSeason(const Tour& tour);
};

/// Up to the lobby, with the tables as they are now.
Task<> StartAgain(Tour* tour);

}  // namespace tour
