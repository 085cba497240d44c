/*
 * Paints a round bronze shield with an octopus on it. shield sets the view and the light first,
 * then plateAndRim builds the metal in layers from the rim inwards, so that octopus can lay the
 * animal over a finished sea. The outline comes after both. Only the octopus gets values made from
 * phase, for its shape and its eyelids; the plate is the same in each frame.
 */
#include "media/parts/Eyes.h"
#include "media/parts/Fittings.h"
#include "media/parts/Motion.h"
#include "media/parts/Reef.h"
#include "media/parts/Water.h"
#include "media/slots/games/slot_gelvanor/Palette.h"
#include "media/slots/games/slot_gelvanor/Symbols.h"

namespace art::slot_gelvanor {

static const Point middle{75, 67};

static void plateAndRim(Figure& figure) {
    figure.add(matter::forged(metal::oldBronze, 5), disc(middle, 64));
    // The colours run from 12 to 122 because the disc itself reaches from 67 - 54.5 = 12.5 to
    // 121.5.
    figure.add(matter::enamel, disc(middle, 54.5), down(12, 122, {{0, 0xf07a40}, {.5, clay}, {1, 0x6a2010}}));
    // Waves run around the shield between two hoops.
    for (int i = 0; i < 20; i++) {
        double angle = i * pi / 10;
        Point at = polar(middle, angle, 48.5);
        // Twenty steps on radius 48.5 are 15.2 units apart, so scrolls 15.4 long just overlap. The
        // angle plus pi / 2 follows the ring, and .16 is about half a step (pi / 20), which aims
        // each scroll's base at the start of the next one.
        figure.mark(turned(moved(waveScroll(15.4, 7), {at.x, at.y}), at, angle + pi / 2 + .16), chalk);
    }
    // A stroke of 4 on radius 45 covers 43 to 47, so the sea of radius 43 below meets its inner
    // edge.
    figure.add(matter::forged(metal::oldBronze, 2), drawn(disc(middle, 45), white, 4));
    Tones sea{{0, 0x7aecff}, {.5, azure}, {1, deepSea}};
    figure.add({.depth = .5, .ambient = .8, .diffuse = .5, .gloss = .6, .focus = 16, .rim = .8}, disc(middle, 43),
               around({70, 56}, 56, sea));
    for (int i = 0; i < 12; i++) rivet(figure, polar(middle, i * pi / 6, 59.5), 2.6, metal::oldBronze);
}

static void octopus(Figure& figure, double wave, double closed) {
    Shape body = octopusShape({75, 69}, 38, wave);
    Matter relief = matter::cast(metal::oldBronze);
    relief.depth = .9;
    // The shadow goes in before the body, which then hides all of it but the shifted edge.
    figure.smudge(moved(body, {1.4, 2.4}), {0x062a5c, .7}, 1.2);
    figure.add(relief, body);
    for (double x : {67.6, 82.4})
        roundEye(figure, {.centre = {x, 62},
                          .radius = 5.4,
                          .bright = 0xffd23c,
                          .dark = 0xe0700c,
                          .lid = 0xc8905a,
                          .rim = 0x2a1008,
                          .rimWidth = 1.2,
                          .closed = closed});
}

void shield(Figure& figure, double phase) {
    figure.view({0, 0}, 150);
    figure.light = seaLight();
    plateAndRim(figure);
    octopus(figure, swing(phase, 2), moment(phase, .5, .2));
    figure.outline({0x1c0c10, .95}, 1.1);
}

}  // namespace art::slot_gelvanor
