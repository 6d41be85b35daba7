#include "engine/records/pattern.hpp"

#include <charconv>

namespace engine {
namespace {

std::string DatePart(char letter, std::size_t length, const DateParts& parts) {
  auto number = [&](int value) { return fmt::format("{:0{}}", value, length); };
  switch (letter) {
    case 'y':
      return number(length <= 2 ? parts.year % 100 : parts.year);
    case 'M':
      return number(parts.month);
    case 'd':
      return number(parts.day);
    case 'H':
      return number(parts.hour);
    case 'm':
      return number(parts.minute);
    case 's':
      return number(parts.second);
    case 'f':
      return fmt::format("{:07}", parts.ticks).substr(0, length);
    case 't':
      return std::string(parts.hour < 12 ? "AM" : "PM").substr(0, length);
    default:
      return std::string(length, letter);
  }
}

/// With at most `most` and at least `least` places behind the point.
std::string Rounded(double value, std::size_t least, std::size_t most) {
  std::string text = fmt::format("{:.{}f}", value, most);
  if (most == 0) return text;
  while (most > least && text.back() == '0') {
    text.pop_back();
    --most;
  }
  if (text.back() == '.') text.pop_back();
  return text;
}

}  // namespace

std::string FillDatePattern(std::string_view pattern, const DateParts& parts) {
  std::string text;
  // A clock of twelve hours is one that tells morning from evening.
  bool isTwelve = pattern.find('t') != pattern.npos;
  for (std::size_t i = 0; i < pattern.size();) {
    char letter = pattern[i];
    if (letter == '\\' && i + 1 < pattern.size()) {
      text += pattern[i + 1];
      i += 2;
      continue;
    }
    std::size_t end = std::min(pattern.find_first_not_of(letter, i), pattern.size());
    if (letter == 'h')
      text += fmt::format("{:0{}}", isTwelve ? (parts.hour + 11) % 12 + 1 : parts.hour, end - i);
    else
      text += DatePart(letter, end - i, parts);
    i = end;
  }
  return text;
}

std::string FillNumberPattern(std::string_view pattern, double value) {
  char kind = pattern.empty() ? 0 : pattern[0];
  if (kind == 'D' || kind == 'F' || kind == 'N') {
    std::size_t digits = kind == 'D' ? 1 : 2;
    std::from_chars(pattern.data() + 1, pattern.data() + pattern.size(), digits);
    std::string text = fmt::format("{:.{}f}", std::abs(value), kind == 'D' ? 0 : digits);
    if (kind == 'D' && text.size() < digits) text.insert(0, digits - text.size(), '0');
    bool isZero = text.find_first_not_of("0.") == text.npos;
    return value < 0 && !isZero ? "-" + text : text;
  }
  auto point = std::min(pattern.find('.'), pattern.size());
  auto decimals = pattern.substr(std::min(point + 1, pattern.size()));
  std::string text = Rounded(std::abs(value), std::size_t(std::ranges::count(decimals, '0')), decimals.size());
  auto whole = std::min(text.find('.'), text.size());
  auto least = std::size_t(std::ranges::count(pattern.substr(0, point), '0'));
  if (least == 0 && text.starts_with('0'))
    text.erase(0, 1);
  else if (whole < least)
    text.insert(0, least - whole, '0');
  bool isZero = text.find_first_not_of("0.") == text.npos;
  return value < 0 && !isZero ? "-" + text : text;
}

}  // namespace engine
