#include "engine/geometry.h"

#include "engine/Four.h"

#include <numbers>

Matrix Matrix::inverse() const {
    const float area = a * d - b * c;
    if (area == 0) return {0, 0, 0, 0, 0, 0};
    return {d / area, -b / area, -c / area, a / area, (c * ty - d * tx) / area, (b * tx - a * ty) / area};
}

// Thousands of pictures turn in every tick, so this calculates sine and cosine together, by polynomials over the
// angle's square.
HOT void Direction::turnTo(Angle angle) {
    constexpr Four parts[] = {{.0003906274f, .0015941652f}, {-.0072601943f, -.0253597405f},
                              {.0820629884f, .2350306528f}, {-.599230969f, -1.335158865f},
                              {2.55015705f, 4.058694943f},  {-5.167712138f, -4.934801134f},
                              {3.141592637f, .9999999892f}};
    constexpr double wholes = 0x1.8p52;  // adding and subtracting this number rounds to whole turns
    // Slightly more than a turn, so that pi stays pi instead of becoming -pi.
    constexpr double turn = 2 * std::numbers::pi * (1 + 1e-12);
    const double turns = angle.radians() * (1 / turn), part = turns - (turns + wholes - wholes);
    const float halves = float(2 * part), square = halves * halves;
    Four sum = parts[0];
    for (int i = 1; i < 7; ++i) sum = sum * square + parts[i];
    radians = float(part * turn);
    sine = sum[0] * halves;
    cosine = sum[1];
}
