#include "media/lobby/heroes/critters.h"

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

void joins(Layer& picture, Hero& who, Point foot, double zoom, Colour line, Colour light) {
    contactShade(foot, 46 * std::abs(zoom), 9 * std::abs(zoom), {0x060412, .6})(picture);
    enter(picture, who, foot, zoom, line, light);
}

}  // namespace art::greeter
