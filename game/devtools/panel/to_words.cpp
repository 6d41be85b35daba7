#include "game/devtools/api/pages.hpp"

namespace game::devtools {

std::string ToWords(std::string_view name) {
  std::string words;
  for (const char c : name) {
    const bool isCapital = c >= 'A' && c <= 'Z';
    if (isCapital && !words.empty()) words += ' ';
    words += isCapital && !words.empty() ? char(c - 'A' + 'a') : c;
  }
  return words;
}

}  // namespace game::devtools
