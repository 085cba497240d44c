#include "engine/sound/Leveller.h"

#include "engine/sound/Mixer.h"

#include <cmath>

double Leveller::LoudnessFilter::filter(double x) {
    auto& [a, b, c, d] = kept;
    const double bright = 1.530841 * x + a;  // the head amplifies tones above 1.5 kHz
    a = -2.65098 * x + 1.663655 * bright + b;
    b = 1.169079 * x - .712595 * bright;
    const double heard = bright + c;  // the ear hears the lowest tones less
    c = -2 * bright + 1.98916967 * heard + d;
    d = bright - .98919904 * heard;
    return heard;
}

void Leveller::level(std::span<float> mix) {
    // -12.6 LUFS: a little below the limit, since the leveller needs a moment to follow.
    constexpr double most = .0644;
    constexpr double step = 1 / (.06 * Mixer::rate);  // slower than the deepest tone, faster than a drumbeat
    for (std::size_t i = 0; i + 1 < mix.size(); i += 2) {
        const double l = left.filter(mix[i]), r = right.filter(mix[i + 1]);
        power += (l * l + r * r - power) * step;
        if (power <= most) continue;
        const auto gain = float(std::sqrt(most / power));
        mix[i] *= gain;
        mix[i + 1] *= gain;
    }
}
