/*
 * Gives the sea-themed symbols one common light and one way to paint an eye, so that colour and
 * shape stay alike wherever they are used.
 */
#include "media/slots/gelvanor/Palette.h"

namespace art::gelvanor {

Light seaLight() {
    Light light = sun;
    light.rim = hex(0x7ad8ff);
    return light;
}

void paintedEye(Figure& figure, P centre, double halfWidth, double open) {
    const double x = centre.x, y = centre.y, w = halfWidth;
    auto lens = [&](double grow) {
        // With halfWidth 10 and open 1 this is 6.2. At open 0 it is 0, so the four curved points
        // fall onto the centre line and a thin slit remains.
        double h = w * .62 * open;
        return blob({{x - w * grow, y + w * .06, corner}, {x - w * .4, y - h * grow}, {x + w * .3, y - h * grow},
            {x + w * (grow + .16), y - w * .02, corner}, {x + w * .3, y + h * grow}, {x - w * .4, y + h * grow}});
    };
    figure.flat(painted(lens(1.16), plain(ink)));
    figure.part({.depth = .5, .amb = .86, .dif = .42, .spec = .5, .shin = 18, .rim = 0}, painted(lens(1), plain(chalk), [&](cairo_t* c) {
        painted(disc({x, y}, w * .5), around({x, y + w * .12}, w * .52, {{0, hex(0x8ff0ff)}, {.6, azure}, {1, deepSea}}))(c);
        painted(disc({x, y}, w * .22), plain(ink))(c);
        painted(disc({x - w * .16, y - w * .2}, w * .12), plain(white))(c);
    }));
}

}  // namespace art::gelvanor
