// A guest of the ball.
#include "media/lobby/heroes/Poise.h"
#include "media/lobby/heroes/heroes.h"
#include "media/parts/Cloth.h"
#include "media/parts/Gems.h"
#include "media/parts/Plants.h"
#include "media/parts/Strides.h"
#include "media/parts/Wings.h"

namespace art::greeter {

// A half mask around `at`.
static void halfMask(Figure& p, Point at, double size, double lean, const Hue& enamel) {
    const auto laid = [&](const Shape& shape) { return moved(turned(scaled(shape, {0, 0}, size, size), {0, 0}, lean), at); };
    const auto on = [&](double x, double y) { return at + polar({0, 0}, lean, x * size) + polar({0, 0}, lean + pi / 2, y * size); };
    p.add(matter::enamel, laid(blob("-1.2,-.5 | -.6,-.5 0,-.24 .6,-.5 1.2,-.5 | 1.1,.2 .6,.48 .2,.3 0,.1 -.2,.3 -.6,.48 -1.1,.2")),
          across(on(-1, -.5), on(1, .5), enamel));
    p.add(matter::cast(metal::gold), drawn(laid(blob("-1.2,-.5 | -.6,-.5 0,-.24 .6,-.5 1.2,-.5 | 1.1,.2 .6,.48 .2,.3 0,.1 -.2,.3 -.6,.48 -1.1,.2")), white,
                                           size * .12));
    for (const double side : {-1., 1.}) p.mark(laid(oval({side * .56, -.02}, .28, .15, side * .2)), 0x180a28);
    p.add(matter::gem, laid(facet("0,-.5 .12,-.3 0,-.08 -.12,-.3")), 0xff3a6a);
}

// She has taken her mask off, and one eye winks beside it.
void maskedLady(Figure& p) {
    constexpr Hue gown{0xffa8d0, 0xf0307c, 0x7a0c48}, enamel{0x8ad0ff, 0x1c5ad8, 0x0c1c6a};
    constexpr Colour glove = 0x3a58e0, lace = 0xfff4fa;
    const Actor who{.face = {.centre = {6, -300}, .size = 38, .skin = 0xffcfae, .lips = 0xe01c48, .iris = 0x2a8ae0, .lidColour = 0x4a5ad0, .eyeSize = .9,
                             .skull = Skull::slender, .nose = Nose::straight, .mood = Mood::sly, .turn = .26, .wing = 1.7},
                    .hair = {hairHue::blonde, Cut::bun, .3}, .tilt = .13, .hips = {0, 3.9}, .build = 1.08};
    body(p, who);
    Sculpture skirt;
    Mass& silk = bell(skirt, {.waist = {who.at(0, .66).x, who.at(0, .64).y}, .girth = 33, .hem = 122, .silk = gown.body, .trim = lace});
    silk.dye({0, -28, 0}, {200, 6, 200}, 0xffc83a, .1);
    skirt.put(p);
    clothe(p, who.torso(), matter::silk, who.covering(toTheThroat, .72, 1.04), gown.body);
    ruffle(p, {who.at(-1.1, .2), who.at(-.4, .2), who.at(0, .27), who.at(.4, .2), who.at(1.1, .2)}, 13, lace);
    ribbon(p, {who.at(-1.06, .66), who.at(0, .75), who.at(1.06, .66)}, 19, glove);
    bow(p, who.at(0, .76), 24, glove);
    for (const Point at : placesAlong({who.at(-.44, -.04), who.at(0, .13), who.at(.44, -.04)}, 9)) pearl(p, at, 5);
    reach(p, who, {.side = 1, .hand = {2., 3.1}, .grasp = Grasp::closed, .sleeve = .4, .cloth = gown, .glove = glove, .bones = .94});
    head(p, who, [&](cairo_t*) {
        const auto at = [&](double x, double y) { return onHead(who.face, x, y); };
        for (const double side : {-1., 1.}) bead(p, at(side * 1.06, .7), 7, 0x2a8aff);
        for (int i = -1; i <= 1; ++i) rose(p, at(-.7 + i * .3, -1.2 - (1 - i * i) * .16), 11, 0xff5a8a, i);
    });
    const Reach hold{.side = -1, .hand = {-2., .6}, .grasp = Grasp::closed, .sleeve = .4, .cloth = gown, .glove = glove, .bones = .94};
    const Point grip = gripOf(who, hold), mask = grip + Point{-6, -74};
    p.add(matter::cast(metal::gold), wire({grip + Point{2, 30}, mask + Point{-4, 6}}, 7));
    for (int i = 0; i < 6; ++i)
        feather(p, {mask + Point{-26, 0}, mask + Point{-56 + i * 13., -62 - i * 5.}, 9, enamel.deep, i % 2 ? white : enamel.light, -4});
    halfMask(p, mask, 38, -.16, enamel);
    reach(p, who, hold);
}

}  // namespace art::greeter
