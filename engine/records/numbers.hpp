#pragma once

namespace engine {

namespace detail {

template <std::signed_integral T>
T Whole(double value) {
  constexpr double kLimit = -double(std::numeric_limits<T>::min());
  return value >= -kLimit && value < kLimit ? T(value) : std::numeric_limits<T>::min();
}

}  // namespace detail

/// The whole part. What has none, such as a quotient by 0, gives the most negative number.
inline int ToInt(double value) { return detail::Whole<int>(std::trunc(value)); }
inline std::int64_t ToLong(double value) { return detail::Whole<std::int64_t>(std::trunc(value)); }

/// The nearest whole number, halves to the even one.
inline int RoundToInt(double value) { return detail::Whole<int>(std::nearbyint(value)); }

}  // namespace engine
