/*
 * Provides the slot's light and an eye built from one outline at two sizes, with iris, pupil and
 * glint painted on the inner one.
 */
#include "media/slots/games/slot_gelvanor/Palette.h"

namespace art::slot_gelvanor {

Light seaLight() {
    Light light;
    light.rim = 0x7ad8ff;
    return light;
}

void paintedEye(Figure& figure, Point centre, double halfWidth, double open) {
    const double x = centre.x, y = centre.y, w = halfWidth;
    // Drawn at 1.16 in ink and then at 1 in chalk, the outline leaves a dark rim. `open` scales
    // only the height: at half-width 16 it is 9.92 each way when open, and 0 when closed.
    auto lens = [&](double grow) {
        double h = w * .62 * open;
        return blob({{x - w * grow, y + w * .06, corner},
                     {x - w * .4, y - h * grow},
                     {x + w * .3, y - h * grow},
                     {x + w * (grow + .16), y - w * .02, corner},
                     {x + w * .3, y + h * grow},
                     {x - w * .4, y + h * grow}});
    };
    figure.mark(lens(1.16), ink);
    figure.add({.depth = .5, .ambient = .86, .diffuse = .42, .gloss = .5, .focus = 18, .rim = 0}, lens(1), chalk,
               [&](cairo_t* c) {
                   painted(disc({x, y}, w * .5),
                           around({x, y + w * .12}, w * .52, {{0, 0x8ff0ff}, {.6, azure}, {1, deepSea}}))(c);
                   painted(disc({x, y}, w * .22), ink)(c);
                   painted(disc({x - w * .16, y - w * .2}, w * .12), white)(c);
               });
}

}  // namespace art::slot_gelvanor
