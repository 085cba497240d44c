/*
 * Each function only builds a painter, which holds its own copies of the colours and draws nothing
 * until it is called with a layer. Grain and veins come from noise, pixel by pixel. Planks are the
 * same wood with joints painted over it, and lacquer is a gradient under a pale reflection.
 */
#include "media/tables/TableLook.h"

#include "media/paint/Noise.h"

namespace art {

Rail wooden(Tones tones) {
    return [tones](Layer& plank) {
        const Area area = extentOf(plank);
        perPixel(plank, [&](double x, double y) {
            const double bent = fractalNoise(x / 240, y / 46, 4, 5), rings = .5 + .5 * std::sin(y / 3.4 + bent * 34);
            const double pores = noise(x / 34, y * 1.3, 9);
            return toneAt(tones, std::clamp((y - area.y) / area.h, 0., 1.)) * (.74 + .3 * rings * (.4 + .6 * noise(x / 150, y / 20, 2)) + .16 * pores);
        });
    };
}

Rail planked(Tones tones, double width, Colour joint) {
    return [=](Layer& plank) {
        wooden(tones)(plank);
        const Area area = extentOf(plank);
        // Rows start at a multiple of `width` at or above the strip, so a cut first row keeps its
        // upright joints: with area.y 500 and width 46, y starts at 460. There, fmod(3358, 190)
        // shifts the joints by 128, so they differ from row to row.
        for (double y = std::floor(area.y / width) * width; y < area.y + area.h; y += width) {
            painted(plate(area.x, y, area.w, 1.4), joint)(plank);
            for (double x = area.x + std::fmod(y * 7.3, 190.); x < area.x + area.w; x += 230) painted(plate(x, y, 1.4, width), joint)(plank);
        }
    };
}

Rail marble(Colour stone, Colour vein) {
    return [stone, vein](Layer& plank) {
        perPixel(plank, [&](double x, double y) {
            const double bent = fractalNoise(x / 90, y / 50, 5, 3) * 9 + x / 130 + y / 60;
            // A vein runs wherever `bent` is a whole number. The power keeps it thin: .02 away the
            // line still has .4 of its strength, .1 away less than .01.
            const double line = std::pow(1 - std::abs(std::sin(bent * pi)), 14);
            const Colour clouds = mix(stone, vein, fractalNoise(x / 60, y / 40, 4, 8) * .34);
            return mix(clouds, vein, line * .75);
        });
    };
}

Rail polished(const Hue& hue) {
    return [hue](Layer& plank) {
        const auto [x, y, w, h] = extentOf(plank);
        filled(down(y, y + h, {{0, hue.light}, {.16, hue.body}, {.7, hue.deep}, {1, hue.deep * .7}}))(plank);
        painted(blob({{x, y + h * .2, corner}, {x + w * .4, y + h * .26}, {x + w, y + h * .14, corner}, {x + w, y + h * .3, corner},
                      {x + w * .4, y + h * .46}, {x, y + h * .4, corner}}),
                along({x, 0}, {x + w, 0}, {{0, {0xffffff, .3}}, {.5, {0xffffff, .12}}, {1, {0xffffff, .02}}}))(plank);
    };
}

}  // namespace art
