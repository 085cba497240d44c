// The tiger of the arena.
#include "media/paint/Clay.h"
#include "media/parts/Folk.h"
#include "media/parts/Gems.h"
#include "media/parts/Nameplate.h"
#include "media/parts/Motion.h"
#include "media/parts/Scales.h"
#include "media/slots/games/slot_farvessa/Symbols.h"

namespace art::slot_farvessa {

void tigerHead(Figure& figure, double phase) {
    const double roar = 7 * pulse(phase);
    figure.addPair(matter::fur, oval({39, 20}, 14, 15, -.4), 0x30140c, painted(oval({41, 23}, 8, 9), 0xffe0c0));
    figure.addPair(matter::fur, facet("44,36 22,44 28,50 10,60 22,64 12,78 27,78 24,92 40,88 46,102 75,96 75,50"),
                   down(36, 100, {0xffb040, 0xfff8ec, 0xffffff}),
                   painted(together({leaf({18, 58}, {42, 72}, 2.6, 3), leaf({22, 78}, {46, 84}, 2.4, 2)}), 0x20100c));
    // Holds the marks of the left half alone; finish lays them down once as they are and once
    // mirrored, so a new stripe appears on both sides.
    const Drawing stripes = all({painted(together({oval({56, 44}, 13, 11), oval({48, 72}, 15, 13)}), {0xfff8ec, .9}),
                                 painted(together({leaf({76, 20}, {56, 15}, 2.6, 2), leaf({76, 28}, {52, 24}, 2.8, 2),
                                                   leaf({76, 36}, {62, 33}, 2), leaf({32, 36}, {46, 28}, 2.6),
                                                   leaf({28, 46}, {44, 60}, 3, 3), leaf({28, 60}, {48, 72}, 2.8, 3)}), 0x20100c)});
    Clay(figure).mass(blob("75,10 106,18 120,48 114,78 96,96 75,100 54,96 36,78 30,48 44,18"), .7).swell(oval({75, 56}, 10, 22), 4)
        .finish(matter::fur, all({filled(down(10, 90, {0xffb030, 0xf07010})), stripes, mirrored(stripes)}));
    slantedEyes(figure, {.centre = {75, 47}, .radius = 5.6, .bright = 0xd8f040, .dark = 0x488810, .lid = 0xf08820, .pupil = .4, .rimWidth = 1.8}, 37, .7);
    figure.markPair(painted(leaf({68, 47}, {44, 35}, 2.6), 0x20100c));
    // Centre and radius grow by the same amount, so the top of the chin stays at y 73 while its
    // lower edge drops from 107 to 115.4 at roar 7. The dark mouth keeps its top at 72 in the same
    // way.
    figure.add(matter::fur, oval({75, 90 + roar * .6}, 21, 17 + roar * .6), 0xfff8ec);
    figure.mark(oval({75, 86 + roar * .5}, 16, 14 + roar * .5), 0x500818);
    figure.add(matter::wax, oval({75, 93 + roar}, 9, 6), 0xf86078);
    // The upper fangs stay where they are and the lower ones move by the full roar, as the tongue
    // does, so the jaw opens.
    figure.addPair(matter::porcelain, together({facet("59,76 67,76 63,92"), moved(facet("62,97 68,99 66,89"), {0, roar})}));
    // The whisker pads come after the fangs so that they cover the roots at y 76.
    figure.addPair(matter::fur, oval({63, 72}, 14, 9, -.2), 0xfffaf0, spots(7, {54, 68}, {68, 77}, .7, .9, 0x40201c));
    figure.add(matter::wax, blob("65,59 | 85,59 | 80,66 75,70 | 70,66"), 0xe86878);
    whiskers(figure, {75, 66}, 52);
}

void roaringTiger(Figure& figure, double phase) {
    tigerHead(figure, phase);
    // The nameplate goes on before the outline, which then takes it in with the head; the halo
    // comes after, so the glow gets no dark rim.
    nameplate(figure, "SCATTER", scatterViolet, metal::gold, {75, 120});
    figure.outline({0x280c04, .95});
    figure.halo({75, 62}, 72, {{0, {0xffe070, .9}}, {1, {0xffb020, 0}}});
}

}  // namespace art::slot_farvessa
