/*
 * Draws the snowflake, the scatter crystal and three sea animals, and a still of the penguin for
 * the win display. Parts are added from back to front, so the order of the calls decides what
 * hides what. Movement comes from phase alone, with no state kept between frames. The snowflake
 * calls no outline, which leaves that to the figure it decorates.
 */
#include "media/parts/Cheering.h"
#include "media/parts/Cloth.h"
#include "media/parts/Eyes.h"
#include "media/parts/Folk.h"
#include "media/parts/Gems.h"
#include "media/parts/Nameplate.h"
#include "media/parts/Motion.h"
#include "media/parts/Scales.h"
#include "media/parts/Water.h"
#include "media/slots/games/slot_jastrevin/Symbols.h"

namespace art::slot_jastrevin {

// One arm, drawn upwards from the origin with length 1, is scaled, turned in steps of 60 degrees
// and only then moved; moving it first would swing it around the origin instead of the middle. The
// gem at the heart adds the same turn, so it rotates with the arms.
void snowflake(Figure& figure, Point middle, double radius, double turn) {
    const Shape arm = together({facet("0,0 -.09,-.5 0,-1 .09,-.5"), facet("0,-.42 -.3,-.68 0,-.56 .3,-.68"), facet("0,-.66 -.18,-.86 0,-.77 .18,-.86")});
    for (int i = 0; i < 6; i++)
        figure.add(matter::chased(metal::silver, radius * .05),
                   moved(turned(scaled(arm, {0, 0}, radius * 1.2, radius), {0, 0}, turn + i * pi / 3), middle), 0xc8f4ff);
    Line heart;
    for (int i = 0; i < 6; i++) heart.push_back(polar(middle, turn + (i + .5) * pi / 3, radius * .36));
    cutGem(figure, heart, 0x50c8ff);
}

// The flake rocks to and fro by half a radian times swing. An arm pointing down ends at y 114, so
// the nameplate at 119 is added later to lie over it.
void snowCrystal(Figure& figure, double phase) {
    figure.add(matter::gem, star({75, 58}, 6, 46, 26, pi / 6), around({75, 58}, 46, {0xb070ff, 0x5030d0}));
    snowflake(figure, {75, 58}, 56, .5 * swing(phase));
    figure.lamp({75, 58}, 18 + 16 * pulse(phase), {0xffffff, .6});
    nameplate(figure, "SCATTER", scatterViolet, metal::silver, {75, 119});
    figure.outline({0x101858, .95});
    figure.halo({75, 58}, 72, {{0, {0xe0fbff, .9}}, {1, {0x80e0ff, 0}}});
}

void seaLion(Figure& figure, double phase) {
    const Paint sleek = along({50, 10}, {100, 126}, {0xd09860, 0x784828});
    figure.add(matter::gem, facet("6,118 26,108 130,108 146,120 130,131 20,131"), 0xb8ecff);
    // The hind flippers go in before the body, which covers where they join.
    figure.add(matter::wax, together({leaf({32, 106}, {6, 76 + 6 * swing(phase, 2)}, 8), leaf({32, 106}, {26, 72 + 6 * swing(phase, 2)}, 7)}), 0x684028);
    figure.add(matter::wax, blob("88,8 110,16 116,44 120,84 106,116 56,118 24,108 44,92 62,68 64,28"), sleek, painted(oval({100, 94}, 14, 24), {0xf8d8a8, .7}));
    // Only the second front flipper waves: its tip rises from y 108 to 74 as pulse goes from 0 to
    // 1.
    figure.add(matter::wax, together({leaf({80, 88}, {62, 124}, 9, 4), leaf({114, 84}, {142, 108 - 34 * pulse(phase, 2)}, 8, -4)}), 0x684028);
    const Line scarf = "62,58 88,68 118,58", end{{68, 62}, {50, 58}, {30, 46 + 6 * swing(phase)}};
    // The hanging end comes first, so the band around the neck covers its start.
    for (const Line& wool : {end, scarf}) figure.add(matter::cloth, strand(wool, 14, 14), 0xe82838, drawn(rungs(wool, 18, 18, 4), white, 3.4));
    eyePair(figure, {.centre = {92, 29}, .radius = 5.6, .bright = 0x503020, .dark = 0x100808, .lid = 0xb88050}, 24);
    for (const double x : {87., 101.}) figure.add(matter::fur, oval({x, 45}, 9, 7), 0xf8e0b8);
    figure.add(matter::gem, oval({94, 38}, 5.6, 4), 0x201418);
    whiskers(figure, {94, 41}, 32);
    figure.outline({0x201008, .95});
}

void blueWhale(Figure& figure, double phase) {
    const Paint back = down(40, 118, {0x68b8ff, 0x2058d0});
    const double spout = 1 + .2 * swing(phase, 2);
    // The middle jet rises 38 and the outer two 30 while leaning out by 24, all stretched by
    // spout. They start at y 50, below the top of the back at 46, so the body added later hides
    // their roots.
    for (const double side : {-1., 0., 1.})
        figure.add(matter::glass, strand({{52, 50}, {52 + side * 6, 50 - 26 * spout}, {52 + side * 24, 50 - (side == 0 ? 38 : 30) * spout}}, 3, 10), 0xd0f8ff);
    // The tail turns about its own base, which keeps it joined to the body while it wags.
    figure.add(matter::wax, turned(blob("124,62 | 108,50 102,30 | 118,36 126,44 | 134,34 147,30 | 144,50 134,62 |"), {128, 62}, .2 * swing(phase)), 0x3878e8);
    figure.add(matter::wax, blob("6,84 18,56 52,46 88,60 112,76 123,56 | 135,56 | 130,92 100,116 54,120 18,108"), back,
               all({painted(blob("2,88 | 36,96 70,94 110,110 | 60,128 10,116"), 0xe8f8ff,
                            drawn(rungs("50,98 50,120", 110, 110, 4, .05), 0x78a8d8, 1.3)), spots(12, {50, 54}, {104, 82}, 1.2, 2.6, {0xd8f0ff, .7})}));
    figure.mark(drawn(curve("7,88 30,95 52,94 60,88"), 0x102868, 2));
    roundEye(figure, {.centre = {56, 77}, .radius = 5.4, .bright = 0x3060a0, .dark = 0x081028, .lid = 0x4890f0, .closed = moment(phase, .5, .3)});
    figure.add(matter::wax, leaf({72, 98}, {98, 124}, 8, 4), 0x2860d8);
    foam(figure, "10,120 44,126 76,124", 7);
    figure.outline({0x081848, .95});
}

void penguin(Figure& figure, double phase) {
    // The feet are added before the view changes, so they stay put while the rest of the bird
    // bobs.
    figure.addPair(matter::wax, oval({57, 125}, 16, 6.4), 0xff9018);
    figure.view({0, 3 * pulse(phase, 2)}, 150);
    figure.addPair(matter::feather, leaf({46, 54}, polar({46, 54}, 2.2 + .8 * pulse(phase, 2), 48), 10, 4), 0x303858);
    // The gradient spans y 24 to 120, which puts the yellow stop at .42 near y 64, on the throat,
    // with white again from about y 87.
    figure.add(matter::feather, blob("75,7 100,16 106,50 116,92 102,121 48,121 34,92 44,50 50,16"), down(7, 120, {0x485078, 0x181c30}),
               painted(together({oval({75, 90}, 31, 34), oval({63, 39}, 13, 16), oval({87, 39}, 13, 16), oval({75, 54}, 22, 14)}),
                       down(24, 120, {{0, white}, {.32, white}, {.42, 0xffd050}, {.66, white}, {1, 0xe0ecf8}})));
    figure.addPair(matter::feather, together({leaf({66, 24}, {34, 12}, 3), leaf({62, 24}, {32, 24}, 2.6)}), 0xffd828);
    eyePair(figure, {.centre = {75, 37}, .radius = 5.4, .bright = 0x805030, .dark = 0x180c08, .lid = white}, 23);
    figure.add(matter::horn, blob("64,47 | 75,42 86,47 | 75,58 |"), 0xff8818);
    bow(figure, {75, 66}, 14, 0x20b8a0);
    figure.outline({0x0c1028, .95});
}

void penguinCheers(Figure& figure) {
    zoomed(figure, {75, 100}, {198, 236}, 1.44, [](Figure& figure) { penguin(figure, .25); });
    // Added outside zoomed, so its place and radius are in the units of the large figure.
    snowflake(figure, {112, 160}, 19, .3);
}

}  // namespace art::slot_jastrevin
