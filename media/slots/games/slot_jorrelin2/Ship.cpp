/*
 * Paints a sailing ship, an anchor and a ship's wheel from simple shapes, laid down from back to
 * front, so the order of the calls decides what covers what. Shapes that tilt together pass
 * through a local placing function, while water and weed are given in the picture's own
 * coordinates and stay put. The ship and the weed are parts for other drawings and leave the
 * outline out; the finished symbols add it last, so that it runs round everything before it.
 */
#include "media/parts/Fittings.h"
#include "media/parts/Gems.h"
#include "media/parts/Nameplate.h"
#include "media/parts/Motion.h"
#include "media/parts/Water.h"
#include "media/slots/games/slot_jorrelin2/Symbols.h"

namespace art::slot_jorrelin2 {

// The ship under full sail, with the wind from the left.
void ship(Figure& figure, double phase) {
    const double roll = .06 * swing(phase) - .04, wind = 3 * pulse(phase, 2);
    // Scaling comes first, about a point at the keel, then the roll about a point a little higher.
    // A masthead at y 12 thus comes to 112 - .95 * 100 = 17 before it is turned.
    const auto placed = [&](const Shape& shape) { return turned(scaled(shape, {75, 112}, .95, .95), {75, 104}, roll); };
    const auto sail = [&](double x, double top, double wide, double high) {
        // The wind is added to the points halfway down and to the middle of the foot, but not to
        // the four corners, so the cloth swells while it stays tied to its yards. The colours run
        // between points that are not placed, so they do not roll with the ship.
        figure.add(matter::silk, placed(blob({{x - wide * .42, top, corner}, {x + wide * .46, top + 1, corner}, {x + wide * .8 + wind, top + high * .5},
                                              {x + wide * .56, top + high, corner}, {x + wide * .16 + wind, top + high * .84}, {x - wide * .5, top + high, corner},
                                              {x - wide * .24 + wind, top + high * .5}})),
                   along({x - wide * .5, top}, {x + wide * .8, top + high}, {0xc87408, 0xffd850, 0xfff8c0, 0xffb420}),
                   drawn(placed(together({curve({{x - wide * .12, top}, {x + wide * .16 + wind, top + high * .5}, {x - wide * .16, top + high}}),
                                          curve({{x + wide * .2, top}, {x + wide * .5 + wind, top + high * .5}, {x + wide * .24, top + high}})})),
                         {0xa85808, .5}, 1.5));
        // The yard comes after its sail to cover the upper edge of the cloth.
        figure.add(matter::wood, placed(wire({{x - wide * .48, top}, {x + wide * .52, top + 1}}, 3.4)), 0x6a3418);
    };
    // The masts reach down to y 88, below the deck, and the hull added later hides their feet.
    for (const Point top : Line("38,16 76,-2 110,16")) figure.add(matter::wood, placed(wire({top, {top.x, 88}}, 4.6)), 0x6a3418);
    figure.add(matter::wood, placed(wire("124,78 149,54", 4.4)), 0x6a3418);
    figure.add(matter::silk, placed(blob("117,24 | 134,44 146,56 | 128,68 112,72 |")), 0xffe890);
    // The middle mast comes last because its sails overlap their neighbours: its lower sail starts
    // at 74 - 23 = 51, while the left one bulges to 36 + 28.8 = 64.8 even without wind.
    sail(36, 24, 30, 22), sail(36, 47, 36, 28);
    sail(108, 24, 26, 22), sail(108, 47, 32, 28);
    sail(74, 8, 36, 26), sail(74, 36, 46, 38);
    // Both middle points take the same wind, so the flag waves up and down but keeps its thickness
    // of 11 there.
    figure.add(matter::silk, placed(blob({{76, -3, corner}, {60, -5 + wind}, {46, -1, corner}, {52, 4}, {46, 10, corner}, {62, 6 + wind}, {76, 9, corner}})),
               0xf02840);
    const Shape hull = placed(blob("8,62 | 30,64 | 34,78 | 70,84 108,82 | 138,68 | 132,88 116,110 | 34,112 | 18,96 |"));
    figure.add(matter::lacquered, hull, down(64, 112, {0xd87838, 0x8c3c18, 0x4a1c0c}),
               all({drawn(placed(curve("12,72 32,76 36,90 70,95 110,92 136,78")), 0xffd058, 4),
                    drawn(placed(curve("20,100 60,105 122,102")), {0x2c0c04, .6}, 2)}));
    // The ports follow the slight curve of the hull: those at 70 and 90 lie at y 95.5, those at 50
    // and 110 at 94.5.
    for (const double x : {50., 70., 90., 110.}) figure.mark(placed(plate(x - 4, 96 - std::abs(x - 80) * .05, 9, 8, 2)), 0x1c0a08);
    figure.add(matter::gem, placed(plate(13, 76, 12, 11, 3)), 0xffe870);
    // The foam is not placed, so the waterline stays level while the hull rolls behind it.
    foam(figure, "12,110 44,113 78,110 110,113 136,106", 6 + wind * .3);
}

void goldenSails(Figure& figure, double phase) {
    ship(figure, phase);
    nameplate(figure, "WILD", wildGreen, metal::silver, {75, 119});
    figure.outline({0x0c1030, .95});
}

void seaweed(Figure& figure, const Line& stem, double width) {
    std::vector<Shape> blades{strand(stem, width, width * .4)};
    const Line places = placesAlong(stem, width * 1.7);
    // Starts at 1 because each leaf needs the place before it, both as its root and for the
    // direction of the stem. Odd leaves turn one radian to one side and even ones to the other,
    // with the bend reversed to match. With fewer than two places the stem stays bare.
    for (std::size_t i = 1; i < places.size(); i++)
        blades.push_back(leaf(places[i - 1], polar(places[i], angleOf(places[i - 1], places[i]) + (i % 2 ? 1 : -1), width * 2), width * .8, i % 2 ? 2 : -2));
    figure.add(matter::leaf, together(blades), along(stem.front(), stem.back(), {0x189858, 0x98e858}));
}

void anchor(Figure& figure, double) {
    const auto placed = [](const Shape& shape) { return turned(shape, {75, 70}, .16); };
    const Matter iron = matter::forged(metal::silver, 5);
    const Shape fluke = facet("20,66 42,88 31,88 26,98 14,96");
    figure.add(matter::cast(metal::gold), placed(ring({75, 17}, 13, 7)));
    figure.add(iron, placed(together({strand("75,26 75,116", 12, 17), strand("75,117 44,110 24,84", 17, 9),
                                      strand("75,117 106,110 126,84", 17, 9), fluke, mirrored(fluke), facet("62,118 88,118 75,131")})), 0xa8d0e0);
    figure.add(matter::wood, placed(wire("42,40 108,40", 12)), 0xc87c38);
    for (const double x : {46., 72., 98.}) figure.add(matter::cast(metal::gold), placed(plate(x, 33, 6, 14, 2)));
    // The x of each tuft also serves as its turn, so neighbours look different yet come out the
    // same at every drawing.
    for (const Point at : Line("38,100 46,106 55,111 72,84 74,92 106,115 113,110")) figure.add(matter::fur, star(at, 9, 8, 5.6, at.x), 0x58b838);
    seaweed(figure, "104,46 110,60 102,74 106,86", 4.4);
    seaweed(figure, "84,52 70,62 80,74 64,86", 4.4);
    figure.add(matter::hide, star({68, 113}, 5, 12, 5, .4), 0xff7848);
    figure.outline({0x081820, .95});
}

void shipsWheel(Figure& figure, double) {
    const Point hub{75, 67};
    // One gradient spans the whole wheel, so a spoke at the top is lighter than one at the bottom.
    const Paint mahogany = down(4, 130, {0xf09050, 0xb04820});
    for (int i = 0; i < 8; i++) {
        const double angle = i * pi / 4 + pi / 8;
        figure.add(matter::lacquered, together({wire({hub, polar(hub, angle, 58)}, 5.6), oval(polar(hub, angle, 25), 7, 5, angle),
                                                oval(polar(hub, angle, 59), 9, 5.6, angle)}), mahogany);
    }
    figure.add(matter::lacquer(4), ring(hub, 49, 35), mahogany);
    figure.add(matter::cast(metal::gold), ring(hub, 44, 40));
    // The rivets use the same angles as the spokes, and 42 is the middle both of the rim, 35 to
    // 49, and of its gold band, 40 to 44. Change these together.
    for (int i = 0; i < 8; i++) rivet(figure, polar(hub, i * pi / 4 + pi / 8, 42), 3.8, metal::gold);
    figure.add(matter::forged(metal::gold, 3), disc(hub, 17));
    figure.add(matter::enamel, disc(hub, 12), 0x203890);
    figure.add(matter::cast(metal::silver), crescent(hub, 9, -.4, .4));
    figure.outline({0x240c04, .95});
}

}  // namespace art::slot_jorrelin2
