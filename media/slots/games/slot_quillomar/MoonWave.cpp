/*
 * Draws the scatter symbol from back to front: the moon, the breaking wave, its foam and a low
 * swell before it. Only the moon and the foam claws follow phase; the bodies of water stand still,
 * so the claws must stay near the edge of the wave that they grow from.
 */
#include "media/parts/Nameplate.h"
#include "media/parts/Motion.h"
#include "media/parts/Scenery.h"
#include "media/parts/Water.h"
#include "media/slots/games/slot_quillomar/Palette.h"
#include "media/slots/games/slot_quillomar/Symbols.h"

namespace art::slot_quillomar {

// The moon's place at rest, which is also the centre of the halo. A bob of 1 lifts the moon by 3
// units, while the halo stays where it is.
static const Point moonCentre{86, 53};

static void moon(Figure& figure, double bob) {
    const Point centre{moonCentre.x, moonCentre.y - 3 * bob};
    Layer disc = figure.canvas.blank();
    fullMoon(disc, centre, 35, 0xfff6c8, 0xe8b860);
    disc.put(figure.canvas);
    figure.shine({centre.x - 10, centre.y - 12}, 30, {0xffffff, .5});
}

// A big wave that rises on the left and breaks over the moon.
static void breaker(Figure& figure) {
    Shape body = blob(
        "18,112 | 7,98 4,78 8,54 20,30 42,12 70,6 98,9 122,22 133,40 | 116,30 96,24 76,25 60,34 52,50 52,70 60,86 "
        "78,96 98,100 | 98,112 |");
    // Seven lines that follow the wave. The offset in counts fully at the foot and fades out
    // towards the lip: the last line starts about 38 units to the right of the first, yet both end
    // at {130, 36}.
    Drawing streaks = [&](cairo_t* c) {
        for (int i = 0; i < 7; i++) {
            double in = i * 6.6;
            Colour tone = i & 1 ? Colour(0xbff6ff, .75) : Colour(0x0a3a8a, .6);
            drawn(curve({{8 + in * .95, 116},
                         {8 + in * .92, 78},
                         {16 + in * .78, 46 + in * .1},
                         {38 + in * .5, 20 + in * .22},
                         {72 + in * .1, 9 + in * .34},
                         {104, 13 + in * .3},
                         {130, 36}}),
                  tone, i & 1 ? 2.2 : 1.4)(c);
        }
    };
    figure.add({.depth = .6, .ambient = .74, .diffuse = .55, .gloss = .5, .focus = 14, .rim = 1.1, .bump = .7}, body,
               down(6, 112, {{0, 0x6ff0f4}, {.35, 0x1f9ce0}, {.75, 0x1450b4}, {1, 0x0c2878}}), streaks);
}

// The claws follow the upper edge to the tip of the wave and then come back under the lip. A roll
// of 1 turns each of them by .25 radians, about 14 degrees. The line of foam comes last, over the
// roots on the upper edge.
static void crest(Figure& figure, double roll) {
    struct Claw {
        Point root;
        double angle, length;
    };
    const Claw claws[] = {{{40, 14}, -1.9, 13}, {{54, 9}, -1.5, 13},  {{70, 6}, -1.2, 14}, {{86, 7}, -.9, 14},
                          {{102, 11}, -.6, 15}, {{116, 19}, -.2, 15}, {{127, 30}, .3, 15}, {{131, 40}, .9, 14},
                          {{118, 32}, 1.2, 12}, {{104, 27}, 1.4, 11}, {{90, 25}, 1.6, 9}};
    for (auto& claw : claws) foamClaw(figure, claw.root, claw.angle + .25 * roll, claw.length);
    foam(figure, {{30, 20}, {52, 9}, {78, 6}, {104, 12}, {126, 28}, {133, 40}}, 4.6, 3);
}

// Comes after the breaker, whose foot at the height of 112 it hides.
static void swell(Figure& figure) {
    Shape sea = blob("40,112 | 52,94 74,88 96,94 118,88 138,94 143,103 134,112 |");
    figure.add({.depth = .6, .ambient = .74, .diffuse = .55, .gloss = .5, .focus = 14, .rim = 1.1}, sea,
               down(86, 112, {{0, 0x5fe4f4}, {.4, 0x1c84d4}, {1, 0x0c2878}}));
    foam(figure, {{50, 95}, {74, 88.5}, {96, 94}, {118, 88.5}, {139, 95}}, 3.3, 8);
}

void moonWave(Figure& figure, double phase) {
    figure.view({-2, -6}, 155);
    figure.light = moonLight();
    moon(figure, pulse(phase, 2));
    breaker(figure);
    crest(figure, swing(phase, 2));
    swell(figure);
    for (Point at : {Point{141, 20}, {136, 9}, {146, 34}, {24, 10}}) drop(figure, {at.x, at.y - 2}, 6, 0x8ff0ff);
    // Ends the view set at the top before the nameplate is drawn, so that the plate isn't scaled
    // and moved along with the sea.
    figure.view();
    nameplate(figure, "SCATTER", scatterViolet, metal::seaSilver);
    figure.outline({0x04103a, .95}, 1.1);
    figure.halo(moonCentre, 64, {{0, {0xfff0b0, .9}}, {.6, {0xa0f0ff, .4}}, {1, {0x54f0e0, 0}}});
}

}  // namespace art::slot_quillomar
