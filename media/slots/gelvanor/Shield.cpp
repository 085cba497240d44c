/*
 * Paints a round bronze shield with a band of waves and an octopus whose arms and eyelids follow
 * the phase. The light is set first, since the parts painted afterwards are meant to share it.
 * Plate and rim then form the ground for the octopus, and the outline goes round the finished
 * figure before it returns to cell coordinates.
 */
#include "media/parts/Eyes.h"
#include "media/parts/Fittings.h"
#include "media/parts/Motion.h"
#include "media/parts/Reef.h"
#include "media/parts/Water.h"
#include "media/slots/gelvanor/Palette.h"
#include "media/slots/gelvanor/Symbols.h"

namespace art::gelvanor {

// The plate, hoops, waves and rivets follow this point. The octopus, its eyes and the highlight of
// the sea field have coordinates of their own and would stay behind if it moved.
static const P middle{75, 67};

static void plateAndRim(Figure& figure) {
    figure.part(matter::metal(BRONZE_OAR, 5), painted(disc(middle, 64), plain(white)));
    figure.part(matter::enamel(), painted(disc(middle, 54.5), down(12, 122, {{0, hex(0xf07a40)}, {.5, clay}, {1, hex(0x6a2010)}})));
    // Waves run around between two hoops.
    for (int i = 0; i < 20; i++) {
        // Twenty steps of 18 degrees at radius 48.5 are about 15.24 apart along the ring. The 15.4
        // given to each scroll is slightly more, so the waves join up. Changing the count or the
        // radius means refitting that number.
        double angle = i * PI / 10;
        P at = polar(middle, angle, 48.5);
        figure.flat(painted(turned(moved(waveScroll(15.4, 7), at.x, at.y), at, angle + PI / 2 + .16), plain(chalk)));
    }
    figure.part(matter::metal(BRONZE_OAR, 2), drawn(disc(middle, 45), white, 4));
    Stops sea{{0, hex(0x7aecff)}, {.5, azure}, {1, deepSea}};
    figure.part(
        {.depth = .5, .amb = .8, .dif = .5, .spec = .6, .shin = 16, .rim = .8}, painted(disc(middle, 43), around({70, 56}, 56, sea)));
    for (int i = 0; i < 12; i++) rivet(figure, polar(middle, i * PI / 6, 59.5), 2.6, BRONZE_OAR);
}

static void octopus(Figure& figure, double wave, double closed) {
    Shape body = octopusShape({75, 69}, 38, wave);
    Mat relief = matter::metal(BRONZE_OAR);
    relief.depth = .9;
    figure.flat(painted(moved(body, 1.4, 2.4), plain(hex(0x062a5c, .7))), 1.2);
    figure.part(relief, painted(body, plain(white)));
    for (double x : {67.6, 82.4})
        roundEye(figure,
            {.centre = {x, 62},
                .radius = 5.4,
                .bright = hex(0xffd23c),
                .dark = hex(0xe0700c),
                .lid = hex(0xc8905a),
                .rim = hex(0x2a1008),
                .rimWidth = 1.2,
                .closed = closed});
}

Layer shield(double scale, double phase) {
    Figure figure = cellFigure(scale, {0, 0, 150});
    figure.li = seaLight();
    plateAndRim(figure);
    octopus(figure, swing(phase, 2), moment(phase, .5, .2));
    figure.outline(hex(0x1c0c10, .95), 1.1);
    backToCell(figure);
    return std::move(figure.acc);
}

}  // namespace art::gelvanor
