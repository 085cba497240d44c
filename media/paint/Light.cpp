/*
 * Lights a flat picture as if it had a surface. The outline gives a height for each pixel, the
 * heights are blurred, scaled and roughened with the picture's own brightness, and the differences
 * between neighbours become slopes. A shader built once for each material and lamp turns the paint
 * and the two slopes into a lit colour. Alpha stays as it was, so the outline doesn't change.
 */
#include "media/paint/Light.h"

#include "media/paint/Shading.h"

#include <array>

namespace art {

namespace {

// A function that is slow to compute. Its values are computed in advance, at even steps from 0 to `end`.
class Curve {
public:
    // Computes one value beyond `end`, so that a lookup at `end` itself, which reads entries 1024
    // and 1025, stays in the array. The function must therefore accept slightly more than `end`.
    template <class Function>
    Curve(float end, Function function) : perUnit(steps / end) {
        for (int i = 0; i <= steps + 1; i++) values[std::size_t(i)] = float(function(double(i) / perUnit));
    }
    float operator()(float x) const {
        const float place = std::clamp(x * perUnit, 0.f, float(steps));
        const int before = int(place);
        const float low = values[std::size_t(before)], high = values[std::size_t(before + 1)];
        return low + (high - low) * (place - float(before));
    }

private:
    static constexpr int steps = 1024;
    float perUnit;
    std::array<float, steps + 2> values;
};

// Brightness above .8 approaches 1 more and more slowly, so that it is never cut off.
const Curve shoulder(4, [](double value) { return value <= .8 ? value : .8 + .2 * (1 - std::exp((.8 - value) / .2)); });

// Is 0 where the surface faces the viewer and 1 where it is seen edge-on. Without `std::min`, the
// entry beyond 1 would raise a negative number to 2.2, which gives no number.
const Curve grazing(1, [](double facing) { return std::pow(1 - std::min(1., facing), 2.2); });

// Computes the colour of a lit surface, one slope at a time.
class Shader {
public:
    // Mixes material and lamp once, since the call operator runs for each covered pixel. `dull`
    // falls as gloss rises: a gloss of .1 gives 1, .25 gives .7 and .6 gives 0.
    Shader(const Matter& m, const Light& l)
        : lamp(l.x, l.y, l.z),
          half(lamp.x, lamp.y, lamp.z + 1),
          backX(float(l.backX)),
          backY(float(l.backY)),
          highlight(1, [&](double facing) { return std::pow(facing, m.focus) * m.gloss; }),
          rimLight(float(m.rim)),
          shade(float(m.shade)),
          flesh(float(m.flesh * .5)),
          dull(float(std::clamp(1.2 - 2 * m.gloss, 0., 1.))),
          tint(float(m.tint)),
          isMetal(m.metal),
          key(rgb(l.key)),
          rim(rgb(mix(l.rim, 0xffc08a, m.flesh))),
          keyDiffuse(rgb(mix(l.key, 0xffe4dc, m.flesh), m.diffuse * (1.16 + .2 * m.flesh))),
          sky(rgb(mix(l.sky, 0xffe8e2, m.flesh), m.ambient * 1.18)),
          ground(rgb(mix(l.ground, 0xe88468, m.flesh), m.ambient * 1.18)) {
        // The tones are copied into a table, so `m.metal` is needed only during construction.
        if (!isMetal) return;
        for (std::size_t i = 0; i < reflections.size(); i++)
            reflections[i] = rgb(toneAt(*m.metal, double(i) / double(reflections.size() - 1)));
    }

    Rgb operator()(const Rgb& paint, float slopeX, float slopeY) const {
        // The normal is (-slopeX, -slopeY, 1) made one long, so a flat place gives (0, 0, 1). As y
        // grows downwards, a negative y faces up.
        const float z = 1 / std::sqrt(slopeX * slopeX + slopeY * slopeY + 1), x = -slopeX * z, y = -slopeY * z;
        const float facing = lamp.dot(x, y, z), bright = highlight(half.dot(x, y, z)), edge = grazing(z);
        const float behind = edge * std::max(0.f, x * backX + y * backY + .15f) * rimLight * .7f;
        const float above = edge * std::max(0.f, -y) * rimLight * .3f;
        const float shaded = 1 - shade * edge * std::clamp(.5f + y, 0.f, 1.f);
        // Light reaches a little round the edge of the shade: a `facing` of -.25 gives 0, 0 gives
        // .2 and 1 gives 1.
        const float direct = std::max(0.f, (facing + .25f) / 1.25f), upward = .5f - .5f * y;
        const Rgb& reflected =
            reflections[std::size_t(int(std::clamp(.5f + .5f * (facing * 1.25f - .30f), 0.f, 1.f) * 1023 + .5f))];
        Rgb result;
        for (std::size_t i = 0; i < 3; i++) {
            const float body = isMetal
                                   ? reflected[i] * (1 + (paint[i] - 1) * tint)
                                   : paint[i] * (ground[i] + (sky[i] - ground[i]) * upward + direct * keyDiffuse[i]);
            result[i] = body * shaded + bright * key[i] * (dull * paint[i] + 1 - dull) +
                        (behind + above) * rim[i] * (.35f + .65f * paint[i]);
        }
        // Very bright places fade towards white, but flesh keeps its hue.
        const float peak = flesh > 0 ? std::max({result[0], result[1], result[2], .01f}) : 1;
        // Scales all three channels by one factor, which keeps their ratio. The floor of .01 in
        // `peak` prevents a division by zero for black.
        const float dimmed = flesh * shoulder(peak) / peak;
        for (float& value : result) value = shoulder(value) * (1 - flesh) + value * dimmed;
        return result;
    }

private:
    Direction lamp, half;  // `half` is the direction half way between lamp and viewer
    float backX, backY;
    Curve highlight;
    float rimLight, shade, flesh;
    float dull;  // how matt the surface is: matt surfaces reflect light in their own colour
    float tint;
    bool isMetal;
    Rgb key, rim, keyDiffuse, sky, ground;
    std::array<Rgb, 1024> reflections{};
};

// Turns the picture's own brightness into heights: bright places stand out.
Plane grainOf(const Layer& layer) {
    Plane grain(layer.columns(), layer.rows());
    for (int y = 0; y < grain.rows; y++) {
        const std::uint32_t* pixels = layer.row(y);
        for (int x = 0; x < grain.columns; x++) {
            // Dividing by alpha undoes the premultiplication, so white at half alpha still counts
            // as 1. Transparent pixels are left out, as they would divide by zero.
            const std::uint32_t p = pixels[x], covered = p >> 24;
            if (covered)
                grain.row(y)[x] =
                    (.3f * float(p >> 16 & 255) + .59f * float(p >> 8 & 255) + .11f * float(p & 255)) / float(covered);
        }
    }
    blur(grain, .35 * layer.scale());
    return grain;
}

Plane bevel(const Layer& layer, const Matter& matter) {
    Plane heights = distanceInside(layer.coverage());
    const float width = float(matter.edge * layer.scale());
    // Below `start`, and outside the shape, the slope stays the same, so that there is no kink at the edge.
    constexpr float start = .12f;
    // The profile is a quarter circle, which would be endlessly steep at 0. At `start` its height
    // is .475 and its slope .88 / .475 = 1.85, and the straight part below goes on with just that
    // slope.
    const float startHeight = std::sqrt(1 - (1 - start) * (1 - start));
    for (float& value : heights.values) {
        const float t = std::clamp(value / width, -1.f, 1.f);
        if (matter.relief == Relief::chiselled)
            value = width * t;
        else if (t > start)
            value = width * std::sqrt(std::max(0.f, 1 - (1 - t) * (1 - t)));
        else
            value = width * (startHeight + (t - start) * (1 - start) / startHeight);
    }
    return heights;
}

}  // namespace

Plane reliefOf(const Layer& layer, const Matter& matter) {
    switch (matter.relief) {
        case Relief::puffed:
            return inflated(layer.coverage());
        case Relief::flat:
            return Plane(layer.columns(), layer.rows());
        case Relief::bevelled:
        case Relief::chiselled:
            return bevel(layer, matter);
    }
    return {};
}

void illuminate(Layer& layer, const Matter& matter, const Light& light) {
    illuminateRelief(layer, reliefOf(layer, matter), matter, light);
}

void illuminateRelief(Layer& layer, Plane heights, const Matter& matter, const Light& light) {
    blur(heights, matter.soft * layer.scale());
    // The slopes below span two pixels, from left to right neighbour, so half the height gives the
    // rise for one pixel: at depth 1, a ramp of 1 for each pixel yields a slope of 1.
    for (float& value : heights.values) value *= float(matter.depth * .5);
    if (matter.bump != 0) {
        // Read before the loop below overwrites the pixels. The factor `scale` keeps the grain
        // equally steep at any size, since a larger picture spreads it over more pixels.
        const Plane grain = grainOf(layer);
        for (std::size_t i = 0; i < heights.values.size(); i++)
            heights.values[i] += grain.values[i] * float(matter.bump * layer.scale());
    }
    const Shader shader(matter, light);
    for (int y = 0; y < heights.rows; y++) {
        std::uint32_t* pixels = layer.row(y);
        const float *here = heights.row(y), *above = heights.row(std::max(0, y - 1)),
                    *below = heights.row(std::min(heights.rows - 1, y + 1));
        for (int x = 0; x < heights.columns; x++) {
            const std::uint32_t pixel = pixels[x], covered = pixel >> 24;
            if (!covered) continue;
            const float opaque = float(covered), left = here[std::max(0, x - 1)],
                        right = here[std::min(heights.columns - 1, x + 1)];
            const Rgb paint{float(pixel >> 16 & 255) / opaque, float(pixel >> 8 & 255) / opaque,
                            float(pixel & 255) / opaque};
            const Rgb seen = shader(paint, right - left, below[x] - above[x]);
            auto byte = [=](float value) { return std::uint32_t(value * opaque + .5f); };
            // Premultiplies again with the old alpha: .5 at an alpha of 128 gives 64.
            pixels[x] = covered << 24 | byte(seen[0]) << 16 | byte(seen[1]) << 8 | byte(seen[2]);
        }
    }
    layer.changed();
}

}  // namespace art
