// The bear, the wolf and the owl.
#include "media/paint/Clay.h"
#include "media/parts/Faces.h"
#include "media/parts/Folk.h"
#include "media/parts/Fur.h"
#include "media/parts/Motion.h"
#include "media/parts/Scales.h"
#include "media/slots/games/slot_jastrevin/Symbols.h"

namespace art::slot_jastrevin {

// It dances on a block of ice, a salmon in its paw.
void whiteBear(Figure& figure, double phase) {
    const double step = swing(phase);
    figure.view({8, 3}, 135);
    const Paint pelt = along({20, 20}, {140, 300}, {0xffffff, 0xf4f4ec, 0xc0d4e8});
    const Drawing coat = hairs(900, {10, 10}, {140, 370}, {.colours = {0xffffff, 0x88a8c8}, .length = 8, .direction = awayFrom({75, 40})});
    for (const auto& [corners, colour] : {std::pair{"10,402 4,322 34,298 58,402", 0x58b8f0}, {"146,402 148,316 120,296 92,402", 0x3898e0},
                                          {"34,402 26,312 62,292 112,296 128,316 116,402", 0x98e0ff}, {"62,402 54,330 84,312 98,402", 0xc8f4ff}})
        figure.add(matter::gem, facet(corners), colour);
    for (const double side : {-1., 1.}) {  // one foot stamps after the other
        const Point sole{75 + side * 27, 298 - 16 * std::max(0., side * step)};
        figure.add(matter::fur, together({wire({{75 + side * 25, 248}, sole - Point{0, 10}}, 44), oval(sole, 28, 14)}), pelt,
                   all({coat, drawn(rungs({sole + Point{-12, 6}, sole + Point{12, 6}}, 9, 9, 3, 0), 0x384860, 2)}));
    }
    const Leaning body(figure, {.centre = {75, 280}, .size = 0}, .045 * step);
    figure.add(matter::fur, blob("42,86 108,86 122,132 141,208 124,266 75,280 26,266 9,208 28,132"), pelt,
               all({painted(oval({75, 210}, 54, 66), around({75, 206}, 62, {{0, {0xffeccc, 1}}, {.6, {0xffeccc, .7}}, {1, {0xffeccc, 0}}})), coat}));
    for (int i = -3; i <= 3; i++) lock(figure, {{75. + i * 9, 126}, {75. + i * 12, 160. - std::abs(i) * 5}, 7, i * 1.4, 0xe8f0fa, 0xffffff});
    const Point held{30, 184 - 12 * step}, raised{124, 74 + 22 * step};
    const auto salmon = [&](const Shape& shape) { return turned(moved(shape, held), held, -.25 + .2 * step); };
    figure.add(matter::fur, wire({{36, 124}, {13, 156}, held}, 32), pelt, coat);
    figure.add(matter::hide, salmon(together({blob("-22,0 | 8,-15 44,-12 66,2 | 40,15 6,13 |"), facet("-16,0 -34,-15 -27,0 -34,15"), facet("14,-12 30,-23 36,-11")})),
               down(held.y - 16, held.y + 16, {0xff7868, 0xffa890, 0xfff0e8}), all({spots(9, held - Point{0, 12}, held + Point{50, 0}, 1.4, 2.4, 0x903040),
               painted(salmon(disc({54, -2}, 3.6)), 0x281018)}));
    figure.add(matter::fur, disc(held, 18), pelt, coat);
    figure.add(matter::fur, together({wire({{112, 126}, {131, 116 + 8 * step}, raised}, 30), disc(raised, 17)}), pelt, coat);
    figure.add(matter::hide, together({oval(raised + Point{0, 4}, 8, 6.4), disc(raised + Point{-9, -5}, 3), disc(raised + Point{-3, -9}, 3),
                                       disc(raised + Point{4, -9}, 3), disc(raised + Point{10, -4}, 3)}), 0x485068);
    figure.add(matter::cloth, strand({{92, 110}, {108, 136}, {104 - 8 * step, 172}}, 20, 26), 0xe02840, drawn(rungs({{92, 110}, {108, 136}, {104 - 8 * step, 172}}, 22, 28, 4, 0), white, 4));
    figure.add(matter::cloth, wire("42,98 75,116 106,98", 19), 0xf03850, drawn(rungs("46,100 75,115 102,100", 22, 22, 5, .3), white, 4));

    const Leaning head(figure, {.centre = {73, 84}, .size = 0}, -.16 * step);
    for (const double side : {-1., 1.}) figure.add(matter::fur, disc({73 + side * 33, 22}, 13), white, painted(disc({73 + side * 31, 24}, 7), 0xa8b8d0));
    Clay(figure).mass(blob("72,14 102,22 115,56 106,86 72,102 40,86 31,56 44,22"), .75).swell(oval({73, 72}, 20, 20), 7).finish(matter::fur,
        all({filled(pelt), coat}));
    eyePair(figure, {.centre = {73, 49}, .radius = 5.4, .bright = 0x584838, .dark = 0x100c10, .lid = 0xf0f4f8, .closed = moment(phase, .75, .4)}, 36);
    figure.mark(oval({73, 85}, 10, 6 + 4 * pulse(phase)), 0xc84860);
    figure.add(matter::fur, blob("73,56 88,62 93,77 83,84 73,81 | 63,84 53,77 58,62"), 0xfffcf0);
    figure.mark(drawn(curve("73,70 73,81"), 0x303848, 1.6));
    figure.add(matter::gem, blob("62,63 73,60 84,63 80,71 73,74 66,71"), 0x202430);
}

void silverWolf(Figure& figure, double phase) {
    const Drawing coat = hairs(420, {14, 4}, {136, 130}, {.colours = {0xffffff, 0x384058}, .length = 7, .direction = awayFrom({75, 76})});
    figure.twins(matter::fur, turned(blob("34,52 | 30,24 36,3 | 54,16 66,36 |"), {50, 44}, -.2 * pulse(phase, 2)), 0x586480,
                 painted(turned(blob("40,46 | 39,15 | 57,36 |"), {50, 44}, -.2 * pulse(phase, 2)), 0xe8c8d0));
    figure.twins(matter::fur, facet("76,34 40,38 22,56 28,60 10,78 24,80 16,98 34,98 34,114 52,112 60,126 76,131"),
                 down(34, 130, {0x7884a0, 0xc8d0e0, 0xffffff}), coat);
    figure.add(matter::fur, blob("75,24 104,34 116,64 102,92 75,108 48,92 34,64 46,34"), down(24, 90, {0x505c78, 0xa8b4c8}),
               all({painted(together({blob("34,70 56,70 68,62 70,104 46,94"), blob("116,70 94,70 82,62 80,104 104,94"),
                                      oval({59, 48}, 8, 4, .4), oval({91, 48}, 8, 4, -.4)}), 0xf8faff), coat}));
    slantedEyes(figure, {.centre = {75, 61}, .radius = 5.4, .bright = 0xffd840, .dark = 0xc87808, .lid = 0x8894b0, .rimWidth = 2,
                         .closed = pulse(phase)}, 36, .8);
    figure.mark(oval({75, 106}, 9, 5 + 7 * pulse(phase)), 0x481828);
    figure.add(matter::fur, blob("68,62 | 82,62 | 92,94 86,106 75,104 | 64,106 58,94"), down(62, 100, {0x8894b0, 0xffffff}));
    figure.add(matter::gem, blob("65,88 75,85 85,88 81,97 75,100 69,97"), 0x181c28);
    figure.outline({0x101428, .95});
}

void snowyOwl(Figure& figure, double phase) {
    const auto bars = [](Point from, Point to) -> Drawing {
        return [=](cairo_t* c) {
            for (double y = from.y; y < to.y; y += 10)
                for (double x = from.x + std::fmod(y, 7); x < to.x; x += 13) painted(leaf({x, y}, {x + 7, y}, 1.2, 2), 0x485068)(c);
        };
    };
    figure.twins(matter::feather, turned(blob("44,54 22,66 14,96 26,122 | 46,104"), {44, 58}, .5 * pulse(phase, 2)), 0xe8f0f8, bars({4, 62}, {50, 120}));
    figure.add(matter::feather, blob("75,6 108,16 118,52 116,92 98,120 52,120 34,92 32,52 42,16"), down(6, 120, {0xffffff, 0xd0dcf0}),
               all({bars({42, 80}, {106, 116}), bars({52, 14}, {96, 20})}));
    figure.twins(matter::feather, oval({57, 46}, 20, 21), white);
    eyePair(figure, {.centre = {75, 46}, .radius = 11, .bright = 0xffe838, .dark = 0xe89808, .lid = 0xf0f4ff, .pupil = .55, .rimWidth = 2,
                     .closed = .1 + .9 * moment(phase, .5, .35)}, 35);
    figure.add(matter::horn, blob("69,56 75,52 81,56 75,71 |"), 0x303040);
    figure.add(matter::wood, strand("14,126 75,122 136,126", 9, 7), 0x785038);
    figure.twins(matter::fur, oval({61, 120}, 10, 6), white, drawn(rungs("53,124 69,124", 7, 7, 3, 0), 0x303040, 1.8));
    figure.outline({0x141c38, .95});
}

}  // namespace art::slot_jastrevin
