#include "media/parts/Gems.h"
#include "media/parts/Goldsmith.h"
#include "media/parts/Labels.h"
#include "media/parts/Motion.h"
#include "media/slots/games/slot_elmaquin/Symbols.h"

#include <utility>

namespace art::slot_elmaquin {

void oilLamp(Figure& figure, const Tones& metal, Colour stone, double lid) {
    const Colour gold = toneAt(metal, .4);
    const Joint middle({80, 80, 0}, {.nod = .16});
    Sculpture lamp;
    Mass& body = lamp.mass(finish::metal, 7).on(middle).ball({0, 0, 0}, {37, 19, 24}, gold);
    body.chain({{{-26, 2, 2}, 12}, {{-44, -4, 4}, 8}, {{-60, -17, 6}, 5}, {{-68, -21, 6}, 5.4}}, gold);
    body.pattern(burnished);
    body.blend(1).hollow({-69, -26, 6}, {5, 4, 4}, 0x301408);
    lamp.mass(finish::metal, 1).on(middle).chain({{{30, -8, 0}, 3.4}, {{46, -24, 0}, 3.6}, {{59, -16, 0}, 3.8}, {{56, 2, 0}, 3.6}, {{42, 11, 0}, 3}, {{30, 9, 0}, 2.6}}, gold);
    lamp.mass(finish::metal, 1).on(middle).turnery(blob("0,14 | 11,14 | 9,20 22,28 | 0,28 |"), {}, gold).pattern(burnished);
    lamp.mass(finish::lacquer, 0).on(middle).ball({0, 2, 0}, {37.6, 6, 24.8}, stone * .8);
    const Joint cover = middle.at({2, -16 - lid, 0});
    lamp.mass(finish::metal, 1).on(cover).turnery(blob("0,-15 | 7,-14 17,-7 20,2 | 0,2 |"), {}, gold).limb({0, -14, 0}, 2.4, {0, -19, 0}, 2, gold).ball({0, -22, 0}, 5, gold).pattern(burnished);
    jewel(lamp, middle, {2, 2, 25}, 8, stone, gold);
    for (const double x : {-18., 22.}) lamp.mass(finish::lacquer).on(middle).ball({x, 2, 22}, 3, 0xfff6f0);
    lamp.put(figure);
}

// One cloud that grows along its way. Some of its puffs stand out.
void smoke(Figure& figure, const Line& way, double width, Colour colour) {
    struct Puff {
        double at, aside, radius;  // along the way from 0 to 1; the others in widths
        bool round = false;
    };
    constexpr Puff puffs[] = {{.5, -.08, .2}, {.6, .12, .2}, {.68, -.16, .27, true}, {.8, .18, .26}, {.87, -.16, .33, true},
                              {.95, .22, .28, true}, {1, .02, .3}};
    const Matter vapour{.depth = .5, .ambient = .84, .diffuse = .46, .gloss = .06, .rim = .6, .soft = 1.8};
    const Line spine = placesAlong(way, 1);
    std::vector<Shape> cloud{strand(way, 3, width * .5)};
    std::vector<Drawing> shades;
    for (const auto& [at, aside, share, round] : puffs) {
        const double radius = share * width;
        const Point puff = spine[std::size_t(at * double(spine.size() - 1))] + Point{0, aside * width};
        cloud.push_back(disc(puff, radius));
        if (!round) continue;
        shades.push_back(painted(disc(puff, radius), around(puff - Point{.3, .4} * radius, radius * 1.3,
                                                           {{0, {0xffffff, .5}}, {.5, alpha(colour, 0)}, {.9, alpha(colour * .55, .5)}, {1, alpha(colour * .5, 0)}})));
    }
    const double shadows = std::exchange(figure.contact.strength, .18);
    figure.add(vapour, together(cloud), along(way.front(), way.back(), {{0, colour * .8}, {.5, colour}, {1, mix(colour, white, .4)}}), all(std::move(shades)));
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
