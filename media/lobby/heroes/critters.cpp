#include "media/lobby/heroes/critters.h"

#include "media/lobby/heroes/Beast.h"
#include "media/lobby/heroes/Cast.h"
#include "media/parts/Faces.h"
#include "media/parts/Eyeballs.h"
#include "media/parts/Ground.h"
#include "media/parts/Water.h"

namespace art::greeter {

void butterfly(Figure& p, Point at, double size, Colour colour) {
    for (const double side : {-1., 1.}) {
        p.add(matter::petal, leaf(at, at + Point{side * size, -size * .9}, size * .42), colour);
        p.add(matter::petal, leaf(at, at + Point{side * size * .8, size * .6}, size * .3), mix(colour, white, .5));
    }
    p.mark(strand({at - Point{0, size * .5}, at + Point{0, size * .5}}, 3, 2), 0x2a1418);
}

void gull(Figure& p, Point breast, double span, double lean) {
    const double size = std::abs(span) / 2;
    const auto laid = [&](const Shape& shape) { return moved(turned(scaled(shape, {0, 0}, span / 2, size), {0, 0}, lean), breast); };
    const Paint plumes = down(breast.y - size * .6, breast.y + size * .3, {0xffffff, 0xf0f4ff, 0xa8b4d0});
    p.add(matter::feather, laid(blob(".1,0 | .3,-.36 .62,-.5 | 1,-.36 | .66,-.26 .4,.06 .16,.14 |")), plumes,
            painted(laid(blob(".74,-.6 | 1.1,-.4 | .76,-.2 |")), 0x3a4058));
    p.add(matter::feather, laid(blob(".34,.06 | .56,.02 .52,.16 | .3,.16 |")), plumes);
    p.add(matter::feather, laid(blob("-.4,-.04 -.3,-.14 -.16,-.1 .1,-.08 .38,.08 .1,.18 -.2,.12")), plumes);
    p.add(matter::feather, laid(blob("-.12,-.02 | -.1,-.4 -.34,-.7 | -.66,-.74 | -.42,-.5 -.3,-.1 |")), plumes,
            painted(laid(blob("-.5,-.9 | -.8,-.8 | -.48,-.56 |")), 0x3a4058));
    p.mark(laid(facet("-.38,-.08 -.52,-.01 -.37,0")), 0xff9a1c);
    p.mark(laid(disc({-.3, -.05}, .03)), 0x14101c);
}

void joins(Layer& picture, Hero& who, Point foot, double zoom, Colour line, Colour light) {
    contactShade(foot, 46 * std::abs(zoom), 9 * std::abs(zoom), {0x060412, .6})(picture);
    enter(picture, who, foot, zoom, line, light);
}

}  // namespace art::greeter
