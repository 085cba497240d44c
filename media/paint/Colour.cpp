/*
 * Calculates with colours, reads blended colours out of lists of tones, and defines the metals as
 * such lists. Some metals are written out tone by tone; the others come from metalCurve(), which
 * spreads three colours over a fixed pattern of reflections.
 */
#include "media/paint/Colour.h"

#include "media/paint/Geometry.h"

namespace art {

Colour operator*(Colour c, double brightness) {
    auto channel = [=](double value) { return std::min(1., value * brightness); };
    return {channel(c.r), channel(c.g), channel(c.b), c.a};
}

Colour mix(Colour a, Colour b, double t) {
    return {lerp(a.r, b.r, t), lerp(a.g, b.g, t), lerp(a.b, b.b, t), lerp(a.a, b.a, t)};
}

Colour alpha(Colour colour, double alpha) {
    colour.a = alpha;
    return colour;
}

// The grey weighs the channels by how bright they look. A `by` above 1 moves them further from
// that grey, so the result has to be clamped.
Colour saturated(Colour c, double by) {
    const double grey = .3 * c.r + .59 * c.g + .11 * c.b;
    auto channel = [=](double value) { return std::clamp(lerp(grey, value, by), 0., 1.); };
    return {channel(c.r), channel(c.g), channel(c.b), c.a};
}

Tones::Tones(std::initializer_list<std::uint32_t> colours) {
    // Three colours land at 0, .5 and 1. The lower limit of 1 avoids dividing by 0 for a single
    // colour, which lands at 0.
    const double steps = std::max<double>(1, double(colours.size()) - 1);
    for (std::uint32_t colour : colours) push_back({double(size()) / steps, colour});
}

// Needs at least one tone, in ascending order of places. Places outside the list get the first or
// last colour.
Colour toneAt(const Tones& tones, double place) {
    if (place <= tones.front().at) return tones.front().colour;
    for (std::size_t i = 1; i < tones.size(); i++) {
        const Tone &before = tones[i - 1], &after = tones[i];
        // Here `place` lies above `before.at`, or an earlier step would have returned, so the
        // divisor isn't 0 even if two tones share a place.
        if (place <= after.at) return mix(before.colour, after.colour, (place - before.at) / (after.at - before.at));
    }
    return tones.back().colour;
}

Tones metalCurve(Colour shadow, Colour body, Colour light) {
    struct Step {
        double at, level;  // level: 0 shadow, .5 body, 1 light
    };
    // The levels don't simply rise: they reach .60, fall back to .37 and climb again, which gives
    // the band of shade in the middle of polished metal.
    constexpr Step steps[] = {{0, 0},     {.16, .13}, {.34, .36}, {.47, .60}, {.56, .37},
                              {.66, .48}, {.78, .67}, {.89, .94}, {1, 1}};
    Tones curve;
    // Each half of the levels is stretched to a full blend: .36 is 72 % of the way from shadow to
    // body, and .60 is 20 % of the way from body to light.
    for (const Step& step : steps)
        curve.push_back(
            {step.at, step.level < .5 ? mix(shadow, body, step.level * 2) : mix(body, light, step.level * 2 - 1)});
    return curve;
}

namespace metal {

const Tones gold{{0, 0x2a0f02},   {.16, 0x5e2c05}, {.34, 0xa8630d}, {.47, 0xe09a22}, {.56, 0xb8751a},
                 {.66, 0xeaa832}, {.78, 0xffd45c}, {.90, 0xfff3b8}, {1, 0xffffff}};
const Tones silver{{0, 0x0c1020},   {.18, 0x303a54}, {.36, 0x6d7c9c}, {.48, 0xaab9d4},
                   {.57, 0x7f8fb0}, {.68, 0xc5d3ea}, {.82, 0xeef5ff}, {1, 0xffffff}};
const Tones steel{{0, 0x05070f},   {.2, 0x171d33}, {.4, 0x333e62},  {.5, 0x4d5c88},
                  {.58, 0x3a4770}, {.7, 0x6c7eae}, {.85, 0xa9bbe4}, {1, 0xe8f0ff}};
const Tones bronze{{0, 0x170703},   {.2, 0x4a1f0c}, {.4, 0x8a4a20},  {.5, 0xb87436},
                   {.58, 0x8f5426}, {.7, 0xcf9250}, {.85, 0xf3cb92}, {1, 0xfff2d8}};
// The jump from .49 to .5 is nearly a hard edge, unlike the gentler blends of the other metals.
const Tones chrome{{0, 0x0a0e18},   {.3, 0x3a4458}, {.49, 0x8a98b0}, {.5, 0x10141e},
                   {.62, 0x5a6880}, {.8, 0xd8e4f4}, {1, 0xffffff}};
const Tones copper = metalCurve(0x34100a, 0xc8643a, 0xffd4b8);
const Tones roseGold = metalCurve(0x4a1810, 0xd88a78, 0xffe9dc);
const Tones oldBronze = metalCurve(0x2a1408, 0xa8703a, 0xffdca8);
const Tones seaSilver = metalCurve(0x1c2230, 0x98a4b8, 0xffffff);
const Tones brass = metalCurve(0x2e2206, 0xb8983a, 0xfff2b0);
const Tones iron = metalCurve(0x0c0c10, 0x4a4a54, 0xb8c0cc);

}  // namespace metal

}  // namespace art
