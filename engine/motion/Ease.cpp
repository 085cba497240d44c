/*
 * Computes each easing curve from t alone by a closed formula; the sine and elastic ones first
 * scale t by quarter turns in radians.
 */
#include "engine/motion/Ease.h"

#include <cmath>
#include <numbers>

namespace {
constexpr double quarter = std::numbers::pi / 2;
constexpr double overshoot = 1.70158;  // makes the motion pass its end by a tenth
}  // namespace

double linear(double t) { return t; }
double quadOut(double t) { return t * (2 - t); }
double sineIn(double t) { return 1 - std::cos(t * quarter); }
double sineOut(double t) { return std::sin(t * quarter); }
double sineInOut(double t) { return (1 - std::cos(t * 2 * quarter)) / 2; }
double cubicInOut(double t) { return t < 0.5 ? 4 * t * t * t : 1 - 4 * std::pow(1 - t, 3); }
double expoInOut(double t) {
    // The halves meet at 2^-1 = 0.5, but at t = 0 the first would give 2^-11, so the ends are
    // returned as they are.
    if (t <= 0 || t >= 1) return t;
    return t < 0.5 ? std::exp2(20 * t - 11) : 1 - std::exp2(9 - 20 * t);
}
double backIn(double t) { return t * t * ((overshoot + 1) * t - overshoot); }
double backOut(double t) { return 1 - backIn(1 - t); }

double elasticOut(double t) {
    constexpr double period = 0.3;
    // At t = 1 the formula would give about 1.0005.
    if (t <= 0 || t >= 1) return t;
    return 1 - std::exp2(-10 * t) * std::cos(t * 4 * quarter / period);
}
