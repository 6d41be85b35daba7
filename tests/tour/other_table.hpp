#pragma once
#include "engine/files/content.hpp"
#include "tests/tour/tour.hpp"

namespace tour {

/// While it lives, the game reads another table in place of one of its own. It has to be started again for that.
class OtherTable {
 public:
  OtherTable(const Tour& tour, const std::filesystem::path& table, std::string_view text);
  ~OtherTable() { SetContentFolder(_content); }
  OtherTable(const OtherTable&) = delete;
  OtherTable& operator=(const OtherTable&) = delete;

 private:
  const std::filesystem::path _content = GetContentFolder();
};

}  // namespace tour
