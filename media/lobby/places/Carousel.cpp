/*
 * Draws a lit carousel in three steps that rely on their order: back wall, mirrors and floor
 * first, then the horses, then the roof with its bulbs. The roof covers the upper ends of what
 * stands below it. All measures derive from `foot` and `half`, so the carousel scales as a whole.
 */
#include "media/lobby/places/Carousel.h"

#include "media/lobby/heroes/Cast.h"
#include "media/parts/Scenery.h"

namespace art {

void carousel(Layer& picture, Point foot, double half) {
    // With `foot.y` 500 and `half` 100, the floor is at 486, the eaves at 408 and the peak at 364.
    const double floor = foot.y - 14, eaves = foot.y - half * .92, peak = eaves - half * .44;
    glowSpot(picture, foot - Point{0, half * .6}, half * 1.7, {0xff9a30, .6});
    Figure back(picture, Area{foot.x - half * 1.3, peak - 60, half * 2.6, foot.y - peak + 80});
    back.add(matter::wood, plate(foot.x - half * .86, eaves, half * 1.72, floor - eaves), along({foot.x - half, 0}, {foot.x + half, 0},
            {0x5a1c50, 0xc0502c, 0xffc060, 0xc0502c, 0x5a1c50}));
    for (int i = -3; i <= 3; ++i) {  // mirrors around the middle of the carousel
        // Sine for the place and cosine for the width make the mirrors crowd together and narrow
        // towards the sides, as on a round pillar. `i * .4` stays below a quarter turn, so the
        // width stays positive.
        const double x = foot.x + std::sin(i * .42) * half * .9, wide = half * .13 * std::cos(i * .4);
        back.add(matter::cast(metal::gold), oval({x, (eaves + floor) / 2}, wide + 4, half * .34));
        back.add(matter::glass, oval({x, (eaves + floor) / 2}, wide, half * .31), down(eaves, floor, {0xfff4c0, 0xffa850, 0x8a3c70}));
    }
    back.add(matter::lacquered, blob({{foot.x - half, floor - 6, corner}, {foot.x, floor + 4}, {foot.x + half, floor - 6, corner},
          {foot.x + half * .98, foot.y + 4, corner},
            {foot.x, foot.y + 16}, {foot.x - half * .98, foot.y + 4, corner}}),
             along({foot.x - half, 0}, {foot.x + half, 0}, {0x9a1838, 0xff5a50, 0x6a0c30}));
    back.canvas.put(picture);
    // The horses' poles end in the roof and the floor.
    clipped(plate(foot.x - half * 1.1, eaves, half * 2.2, foot.y - eaves - 2), [&](cairo_t* c) {
        Layer herd(c);
        // The middle horse comes last and stands 10 lower, so it is in front of the other two.
        for (const auto& [x, low] : {std::pair{-.6, 2.}, {.6, 2.}, {0., 12.}})
            putHero(herd, greeter::carouselHorse, foot + Point{x * half, low}, half * .0033, 0x180818, {0xffd080, .7});
        herd.put(c);
    })(picture);
    Figure roof(picture, Area{foot.x - half * 1.3, peak - 60, half * 2.6, half * 1.2});
    constexpr int panels = 12;
    // Follows the front half of a flat ellipse from the left end at 0 to the right end at 12. At 6
    // it is in the middle and lowest, `half * .1` below the eaves.
    const auto rim = [&](double i) { return Point{foot.x - std::cos(i * pi / panels) * half * 1.1, eaves + std::sin(i * pi / panels) * half * .1}; };
    for (int i = 0; i < panels; ++i)
        roof.add(matter::silk, blob({{{foot.x, peak}, corner}, between({foot.x, peak}, rim(i + 1), .5) + Point{0, half * .07}, {rim(i + 1), corner},
                rim(i + .5) + Point{0, half * .1}, {rim(i), corner}, between({foot.x, peak}, rim(i), .5) + Point{0, half * .07}}),
                 i % 2 ? 0xffe0b0 : 0xe02848);
    roof.add(matter::cast(metal::gold), together({disc({foot.x, peak - 4}, 8), strand({{foot.x, peak}, {foot.x, peak - 20}}, 5, 2)}));
    roof.outline({0x140828, .9}, 1.1);
    place(picture, roof.canvas, 4);
    // Half steps put a bulb at each seam and one between, 25 in all with both ends.
    for (int i = 0; i <= 2 * panels; ++i) {
        const Point at = rim(i / 2.);
        glowSpot(picture, at, 10, {0xffb040, .45});
        painted(disc(at, 3.4), 0xfffbd8)(picture);
    }
}

}  // namespace art
