#include "engine/geometry.h"

#include <cmath>
#include <numbers>

Matrix Matrix::inverse() const {
    const float area = a * d - b * c;
    if (area == 0) return {0, 0, 0, 0, 0, 0};
    return {d / area, -b / area, -c / area, a / area, (c * ty - d * tx) / area, (b * tx - a * ty) / area};
}

// Thousands of pictures turn in every tick, so both are found at once, by polynomials over the square of the angle.
Angle::Angle(double radians) {
    using Pair = float __attribute__((vector_size(8)));
    constexpr Pair parts[] = {{.0003906274f, .0015941652f}, {-.0072601943f, -.0253597405f}, {.0820629884f, .2350306528f},
                              {-.599230969f, -1.335158865f}, {2.55015705f, 4.058694943f},   {-5.167712138f, -4.934801134f},
                              {3.141592637f, .9999999892f}};
    double halves = radians / std::numbers::pi;
    halves -= 2. * double(std::int64_t(halves / 2 + std::copysign(.4999999999, halves)));
    const float x = float(halves);
    Pair sum{};
    for (const Pair& part : parts) sum = sum * (x * x) + part;
    this->radians = float(halves * std::numbers::pi);
    sine = sum[0] * x;
    cosine = sum[1];
}
