#include "services/store/prices.hpp"

#include <algorithm>
#include <cmath>
#include <fmt/format.h>

namespace services {

std::string WritePrice(std::string_view currencyCode, std::int64_t cents, std::string_view language) {
  static constexpr std::string_view kWithPoint[]{"en", "ja", "ko", "es-MX"};
  const char point = std::ranges::find(kWithPoint, language) == std::end(kWithPoint) ? ',' : '.';
  return fmt::format("{} {}{}{:02}", currencyCode, cents / 100, point, cents % 100);
}

std::int64_t GetPriceWithoutDiscount(std::int64_t cents, double discount) {
  const double left = discount > 0 && discount < 100 ? 100 - discount : 100;
  // The tiny amount keeps a whole price whole.
  return std::int64_t(std::ceil(double(cents) / left - 1e-6)) * 100 - 1;
}

}  // namespace services
