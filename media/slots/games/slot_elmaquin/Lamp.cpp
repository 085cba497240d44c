/*
 * Draws an oil lamp and a cloud of smoke, each usable alone, and joins them in the animated
 * scatter symbol. There the smoke comes first, so that the lamp covers whatever it overlaps, and
 * the phase bends the smoke and lifts the lid.
 */
#include "media/parts/Gems.h"
#include "media/parts/Nameplate.h"
#include "media/parts/Motion.h"
#include "media/slots/games/slot_elmaquin/Symbols.h"

#include <utility>

namespace art::slot_elmaquin {

void oilLamp(Figure& figure, const Tones& metal, Colour stone, double lid) {
    const Matter cast = matter::cast(metal);
    // Handle and foot precede the body, which covers their joins.
    figure.add(cast, wire("112,70 126,56 140,62 138,80 122,90 108,90", 6));
    figure.add(cast, blob("72,94 | 92,94 | 94,103 106,109 | 58,109 | 70,103"));
    figure.add(cast, blob("8,58 | 20,58 | 34,70 50,69 64,61 100,61 118,74 110,92 82,100 52,93 28,80"));
    figure.add(matter::enamel, strand("48,77 66,82 84,83 102,81 117,76", 7, 7), stone * .8);
    // A positive lid lifts the cover, as y grows downwards; 0 leaves it shut.
    figure.add(cast, moved(together({blob("62,63 | 68,52 82,46 96,52 102,63 |"), disc({82, 42}, 5.4)}), {0, -lid}));
    cabochon(figure, {82, 83}, 7, 8, stone, metal);
    for (const double x : {62., 102.}) pearl(figure, {x, 81}, 2.8);
}

// Smoke as one cloud that grows along `path`. Some of its puffs stand out.
void smoke(Figure& figure, const Line& path, double width, Colour colour) {
    struct Puff {
        double at, aside, radius;  // `at` runs along `path` from 0 to 1; the others are multiples of `width`
        bool round = false;
    };
    // No puff lies before the middle of the path, so the smoke starts thin and billows towards its
    // end. At width 90 the third puff has a radius of 24.3 and sits 14.4 above the path.
    constexpr Puff puffs[] = {{.5, -.08, .2}, {.6, .12, .2}, {.68, -.16, .27, true}, {.8, .18, .26}, {.87, -.16, .33, true},
                              {.95, .22, .28, true}, {1, .02, .3}};
    const Matter vapour{.depth = .5, .ambient = .84, .diffuse = .46, .gloss = .06, .rim = .6, .soft = 1.8};
    const Line spine = placesAlong(path, 1);
    std::vector<Shape> cloud{strand(path, 3, width * .5)};
    std::vector<Drawing> shades;
    for (const auto& [at, aside, share, round] : puffs) {
        const double radius = share * width;
        // A share of 1 gives the last point, not one past it. The path must yield at least one
        // point, since the size less 1 would wrap around on an empty line.
        const Point puff = spine[std::size_t(at * double(spine.size() - 1))] + Point{0, aside * width};
        cloud.push_back(disc(puff, radius));
        if (!round) continue;
        shades.push_back(painted(disc(puff, radius), around(puff - Point{.3, .4} * radius, radius * 1.3,
                                                            {{0, {0xffffff, .5}}, {.5, alpha(colour, 0)}, {.9, alpha(colour * .55, .5)}, {1, alpha(colour * .5, 0)}})));
    }
    // Keeps the figure's own strength while the cloud is added with a weaker one. It must be put
    // back afterwards, or later shapes would get .18 too.
    const double shadows = std::exchange(figure.contact.strength, .18);
    // Strand and puffs are joined into one shape, so the cloud is shaded as a whole; the shades
    // then bring out the round puffs.
    figure.add(vapour, together(cloud), along(path.front(), path.back(), {{0, colour * .8}, {.5, colour}, {1, mix(colour, white, .4)}}), all(std::move(shades)));
    figure.contact.strength = shadows;
}

void magicLamp(Figure& figure, double phase) {
    const double drift = 4 * swing(phase, 2);
    smoke(figure, {{14, 60}, {12 + drift, 42}, {30, 26}, {56 - drift, 20}, {84, 18 + drift / 2}}, 24, 0xb058f8);
    oilLamp(figure, metal::gold, 0x18c8d8, 5 * pulse(phase, 4));
    figure.mark(star({116, 28}, 4, 9 + 4 * pulse(phase, 2), 2), 0xffd848);
    nameplate(figure, "SCATTER", scatterViolet, metal::gold, {75, 118});
    figure.outline({0x301008, .95});
}

}  // namespace art::slot_elmaquin
