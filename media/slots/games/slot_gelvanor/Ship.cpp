/*
 * Paints an oared ship that rocks on a sea which itself stays level. ship makes one Rocking from
 * phase and hands it to sail, hull and oars, which lay out their parts for an upright ship and
 * pass them through it, so that they tilt as one. The order is from back to front: the hull hides
 * the foot of the mast, the oars cross the hull, and the water covers the oar tips and the bottom
 * of the hull. The outline follows when all parts are in place.
 */
#include "media/parts/Motion.h"
#include "media/parts/Reef.h"
#include "media/parts/Water.h"
#include "media/slots/games/slot_gelvanor/Palette.h"
#include "media/slots/games/slot_gelvanor/Symbols.h"

namespace art::slot_gelvanor {

// The point that stays still while the ship rocks; both forms of Rocking turn about it.
static const Point keel{72, 100};

struct Rocking {
    double angle;
    Shape operator()(const Shape& shape) const { return turned(shape, keel, angle); }
    // Gives a single point the same turn that a shape gets, by keeping its distance from keel and
    // adding to its direction. Parts placed by a point, such as oars and round shields, would
    // otherwise drift off the hull: with an angle of .045, a point 40 units away moves 1.8 units.
    Point operator()(Point at) const { return polar(keel, angleOf(keel, at) + angle, distance(keel, at)); }
};

static void sail(Figure& figure, const Rocking& rock, double wind) {
    figure.add(matter::wood, rock(strand("70,96 70,50 70,3", 5, 3.4)), 0x9a5a34);
    // Both side edges move by b, so the cloth billows to the right without growing wider. The
    // emblem moves by b too and stays in the middle of the billow.
    const double b = 3 * wind;
    Shape cloth = blob({{28, 13, corner},
                        {112, 13, corner},
                        {120 + b, 40},
                        {113, 68, corner},
                        {71, 72 + b * .5},
                        {29, 68, corner},
                        {36 + b, 40}});
    Drawing stripes = [&](cairo_t* c) {
        // Each band is 7 high in steps of 16, which leaves 9 of chalk between them: 15 to 22, 31
        // to 38 and so on. They end at 126, beyond the cloth's edge of 120 + b, so that no bare
        // strip shows when b is 3.
        for (int i = 0; i < 4; i++)
            painted(rock(blob({{20, 15. + i * 16, corner},
                               {72, 18. + i * 16},
                               {126, 15. + i * 16, corner},
                               {126, 22. + i * 16, corner},
                               {72, 25. + i * 16},
                               {20, 22. + i * 16, corner}})),
                    i & 1 ? azure : mix(azure, deepSea, .45))(c);
        painted(rock(disc({74 + b, 41}, 22)), chalk)(c);
        painted(rock(octopusShape({74 + b, 42}, 17, wind)), clay)(c);
        painted(rock(together({disc({71 + b, 39}, 1.6), disc({77 + b, 39}, 1.6)})), chalk)(c);
    };
    figure.add({.depth = .42, .ambient = .76, .diffuse = .54, .gloss = .05, .rim = .6}, rock(cloth), chalk, stripes);
    figure.add(matter::wood, rock(strand("22,13 70,11 118,13", 5, 5)), 0xb8743c);
    // The middle points and the tip move in opposite directions, which makes the pennant flutter
    // while its end at the mast stays put.
    Shape pennant = blob({{70, 2, corner}, {86, 1 + wind}, {100, 5 - wind, corner}, {86, 8 + wind}, {70, 9, corner}});
    figure.add(matter::cloth, rock(pennant), 0xe83c28);
}

static void oars(Figure& figure, const Rocking& rock, double stroke) {
    for (int i = 0; i < 7; i++) {
        // Only the lock rocks with the ship; the oar's own angle is free of it. pi / 2 points
        // straight down and .55 leans the oar towards the stern. With a stroke of 0 the tip lies
        // 16.2 to the left of the lock and 26.4 below it.
        Point lock = rock({32. + i * 12.4, 95}), tip = polar(lock, pi / 2 + .55 + .32 * stroke, 31);
        figure.add(matter::wood, strand({lock, between(lock, tip, .5), tip}, 2.4, 2.2), 0xd89a58);
        figure.add(matter::forged(metal::oldBronze, 1.4),
                   leaf(between(lock, tip, .66), polar(tip, angleOf(lock, tip), 4), 4));
    }
}

static void hull(Figure& figure, const Rocking& rock) {
    Shape body = blob(
        "4,50 | 14,66 28,80 56,87 98,86 124,77 136,58 140,42 | 143,62 141,82 149,96 | 133,103 108,112 70,115 34,110 "
        "15,94 6,70");
    // The planks and stripes are drawn in the figure's units, not the hull's, so each needs its
    // own turn by rock to stay on the body.
    Drawing planks = [&](cairo_t* c) {
        painted(rock(blob("0,84 | 30,98 70,103 112,101 150,88 | 150,130 | 0,130 |")), 0x2c1c2c)(c);
        drawn(rock(curve("2,80 30,96 70,101 112,99 148,86")), chalk, 2.2)(c);
        drawn(rock(curve("4,68 26,86 58,93 100,92 130,80 142,62")), azure, 3.4)(c);
    };
    figure.add({.depth = .7, .ambient = .66, .diffuse = .62, .gloss = .2, .focus = 14, .rim = .9, .bump = .4},
               rock(body), down(42, 116, {{0, 0xf09048}, {.5, clay}, {1, 0x5a1c14}}), planks);
    // The stern curls over like a shell; the ram is bronze.
    figure.add(matter::cast(metal::oldBronze), rock(strand("8,60 4,42 9,27 22,24 27,34 20,39", 7, 2.4)));
    figure.add(matter::forged(metal::oldBronze, 2.4), rock(facet("128,88 149.5,95 130,104")));
    figure.add(matter::cast(metal::oldBronze), rock(strand("139,62 141,44 136,32 126,34", 5, 2)));
    for (int i = 0; i < 6; i++) {
        // The squared term lifts the ends of the row so that it follows the hull's sag, and the
        // last term lowers it slightly towards the bow. The first shield is at 83.8, the fourth at
        // 85.9 and the last at 84.7.
        Point at = rock({34. + i * 13.4, 85.4 - .25 * (i - 2.5) * (i - 2.5) + .9 * i * .2});
        figure.add(matter::forged(metal::oldBronze, 1.6), disc(at, 6.2));
        figure.add(matter::enamel, disc(at, 4), i & 1 ? azure : 0xf04a30);
    }
    paintedEye(figure, rock({124, 92}), 8.6);
}

void ship(Figure& figure, double phase) {
    figure.view({-5, -4}, 159);
    figure.light = seaLight();
    const Rocking rock{.045 * swing(phase, 2)};
    // The wind takes the same swing as the rocking, so sail and ship move in step, while the oars
    // keep a beat of their own.
    sail(figure, rock, swing(phase, 2));
    hull(figure, rock);
    oars(figure, rock, swing(phase, 3));
    Shape sea = blob("4,122 | 18,112 34,118 50,111 68,118 86,111 104,118 122,110 146,118 | 128,130 74,133 22,130");
    figure.add(matter::glass, sea, down(110, 133, {{0, 0x8ff0ff}, {.4, azure}, {1, deepSea}}));
    foam(figure, {{8, 120}, {18, 113}, {34, 118}, {50, 112}, {68, 118}, {86, 112}, {104, 118}, {122, 111}, {142, 117}},
         2.8, 4);
    figure.outline({0x100c24, .95}, 1.1);
}

}  // namespace art::slot_gelvanor
