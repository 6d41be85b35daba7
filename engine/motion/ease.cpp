#include "engine/motion/ease.hpp"

#include <tweeny/easing.h>

namespace engine {

float ApplyEase(Ease ease, float time) {
  using E = tweeny::easing;
  static constexpr float (*kCurves[])(float, float, float) = {
      E::linearEasing::run<float>,           E::sinusoidalInEasing::run<float>,  E::sinusoidalOutEasing::run<float>,
      E::sinusoidalInOutEasing::run<float>,  E::quadraticInEasing::run<float>,   E::quadraticOutEasing::run<float>,
      E::quadraticInOutEasing::run<float>,   E::cubicInEasing::run<float>,       E::cubicOutEasing::run<float>,
      E::cubicInOutEasing::run<float>,       E::quarticInEasing::run<float>,     E::quarticOutEasing::run<float>,
      E::quarticInOutEasing::run<float>,     E::exponentialInEasing::run<float>, E::exponentialOutEasing::run<float>,
      E::exponentialInOutEasing::run<float>, E::circularInEasing::run<float>,    E::circularOutEasing::run<float>,
      E::circularInOutEasing::run<float>,    E::backInEasing::run<float>,        E::backOutEasing::run<float>,
      E::backInOutEasing::run<float>,        E::bounceInEasing::run<float>,      E::bounceOutEasing::run<float>,
      E::bounceInOutEasing::run<float>,
  };
  if (time <= 0) return 0;
  if (time >= 1) return 1;
  return kCurves[int(ease)](time, 0, 1);
}

}  // namespace engine
