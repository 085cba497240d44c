// The figures that cheer beside the amount won: the bandmaster, a frog with a tuba, and the diva, a heron.
#include "media/paint/Clay.h"
#include "media/parts/Cheering.h"
#include "media/parts/Cloth.h"
#include "media/parts/Gems.h"
#include "media/parts/Herons.h"
#include "media/parts/Water.h"
#include "media/slots/games/slot_fennoric/Symbols.h"

namespace art::slot_fennoric {

// Draws two large still figures, which take no phase, and the musical notes that float around
// them. The frog wears the head from frogsHead and the bird comes from the shared heron, so both
// keep the faces of their reel symbols. Parts are added from back to front. Neither figure draws
// an outline itself; Look.cpp passes functions of these names to cheering together with a dark
// colour.
static void note(Figure& figure, Point at, double size, Colour colour) {
    figure.add(matter::enamel, moved(scaled(together({oval({0, 8}, 7.4, 5.6, -.4), wire("6,7 6,-16", 3.4), leaf({6, -17}, {20, -4}, 4)}), {0, 0}, size, size),
                                     at), colour);
}

// The order runs from the bell through the raised arm, coat and head to the tubing, valves and the
// fingers on them. The mouthpiece tube starts at 88,172, beside the mouth at 92,168, so head and
// tube must be moved together.
void bandmaster(Figure& figure) {
    const Matter brass = matter::cast(metal::gold);
    const Paint frogSkin = along({30, 100}, {160, 320}, {0xc0f858, 0x58b828, 0x1c7420});
    // The bell of the tuba rises behind the bandmaster.
    figure.add(brass, strand("150,300 170,250 158,200 150,160", 34, 46));
    figure.add(brass, blob("122,170 | 120,144 104,112 | 194,118 | 182,146 178,172 |"));
    figure.add(brass, oval({149, 114}, 47, 16, .06));
    figure.mark(oval({149, 114}, 38, 11, .06), down(102, 126, {0x3c1c04, 0xc8842c}));
    // The bandmaster's tailcoat, his shirt, and a fist that beats time.
    const Paint handSkin = along({6, 70}, {40, 150}, {0xa0ec50, 0x2c8c28});
    figure.add(matter::wax, together({strand("14,160 16,130 20,104", 26, 21), disc({20, 103}, 11.5)}), handSkin);
    figure.add(matter::silk, together({strand("42,234 12,194 16,140", 42, 34), disc({42, 234}, 21)}), 0xb82060);
    // The fingers spread from one point in the palm and come after the sleeve, which would
    // otherwise cover part of the fist.
    for (const Point finger : Line("4,76 18,66 34,72")) figure.add(matter::wax, together({wire({{20, 102}, finger}, 9), disc(finger, 7)}), handSkin);
    // The two dark lines run along the long sides of the white shirt front and share its corners,
    // 56,200 with 112,200 above; shift one and the other must follow.
    Clay(figure).mass(blob("30,226 84,196 140,226 152,280 146,346 | 22,346 | 16,280"), .6)
        .finish(matter::silk, all({filled(along({20, 210}, {150, 340}, {0xff5890, 0xb01c58, 0x580828})), painted(facet("56,200 112,200 88,320"), white),
                                   drawn(together({curve("56,200 84,320"), curve("112,200 88,320")}), 0x580828, 3)}));
    for (const double y : {268., 290.}) figure.mark(disc({85, y}, 3.4), 0x301828);
    // Puff is held at 1, which gives cheeks of 13 * 1.6 = 20.8, and the blink left at its default
    // keeps the eyes open.
    frogsHead(figure, {92, 168}, 1.6, 1);
    bow(figure, {84, 214}, 22, 0x302040);
    figure.add(brass, strand("88,172 122,196 136,232 122,270", 9, 12));
    figure.add(matter::silk, together({disc({140, 238}, 18), strand("140,238 178,276 150,282", 37, 27)}), along({130, 220}, {150, 320}, {0xff6898, 0x90184c}));
    for (int valve = 0; valve < 3; valve++)
        figure.add(matter::cast(metal::silver), together({wire({{120. + valve * 13, 236}, {120. + valve * 13, 286}}, 9), oval({120. + valve * 13, 232}, 6.4,
                                                                                                              4)}));
    figure.add(matter::silk, wire("152,270 156,294", 9), white);
    // The fingertips lie 2 units left of the valves at x 120, 133 and 146, and each finger bends
    // through a knuckle at x + 8.
    for (const double x : {118., 131., 144.}) figure.add(matter::wax, together({wire({{148, 280}, {x + 8, 262}, {x, 242}}, 9), disc({x, 240}, 6.6)}), handSkin);
    note(figure, {118, 66}, 1.3, 0xff70b0);
    note(figure, {88, 34}, 1, 0x68e0ff);
    for (const Point at : Line("140,50 60,62 128,22")) bubble(figure, at, 8);
}

void diva(Figure& figure) {
    heron(figure, {.plumes = {0xffffff, 0xc8d8ff, 0x6888d8}, .wing = {0xd0e8ff, 0x5888f0, 0x203890}, .beak = 0xffb828, .crest = 0x4868e0, .lift = 1,
                   .call = 1},
          {{306, 96}, 1.38, 0, true});
    // The diva's pearls and her feather boa.
    for (const char* row : {"146,196 160,206 176,202", "140,212 160,224 184,216"}) beadString(figure, row, 5, {0xffe0f0});
    // The tufts are set 13 apart with an outer radius of 19, so neighbours overlap and the boa has
    // no gaps. The position again decides turn and tint, as in singingHeron.
    for (const Point at : placesAlong("136,232 160,250 194,246 226,262 262,258", 13)) figure.add(matter::fur, star(at, 23, 19, 14, at.x), mix(0xff58a8,
                                                                                                              0xffb0d8, std::fmod(at.x, 7) / 7));
    note(figure, {128, 92}, 1.3, 0xc8f04a);
    note(figure, {158, 70}, 1, 0xff90c8);
}

}  // namespace art::slot_fennoric
