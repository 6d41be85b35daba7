#pragma once
#include <cstdint>
#include <string>
#include <string_view>

namespace services {

/// "USD 1.99", or "USD 1,99" where the language of that code writes numbers so. All prices are written by this.
std::string WritePrice(std::string_view currencyCode, std::int64_t cents, std::string_view language);

/// What something costs without a discount of so many percent: a little less than a whole amount. One that leaves
/// nothing, or adds to the price, is none.
std::int64_t GetPriceWithoutDiscount(std::int64_t cents, double discount);

}  // namespace services
