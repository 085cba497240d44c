// A guest of the ball.
#include "media/lobby/heroes/heroes.h"
#include "media/parts/Cheering.h"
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

// A ball gown from the throat to the floor: a narrow waist with a sash, and a skirt that ends on `skirt`.
static void ballGown(Figure& p, const Actor& her, const Hue& silk, const Line& skirt, Point swing) {
    clothe(p, her.torso(), matter::silk, her.covering(toTheThroat, 1.1, 1.04, skirt), silk.body, [&](cairo_t* c) {
        for (const Node& hem : skirt) {  // folds fan out from the waist
            const Point waist = her.at((hem.x - her.at(0, .7).x) / 90, .72), middle = between(waist, hem, .5) + swing;
            drawn(curve({waist, middle, hem}), alpha(silk.deep, .6), 7)(c);
            drawn(curve({waist + Point{4, 0}, middle + Point{8, 0}, hem + Point{10, 0}}), alpha(silk.light, .6), 4)(c);
        }
    });
    ruffle(p, {her.at(-1.1, .2), her.at(-.4, .2), her.at(0, .27), her.at(.4, .2), her.at(1.1, .2)}, 8, silk.light);
    p.add(matter::cast(metal::gold), strand({her.at(-1.04, .66), her.at(0, .72), her.at(1.04, .66)}, 6, 6));
}

// She whirls, her mask held aside.
void maskedLady(Figure& p) {
    constexpr Hue gown{0xffc8e0, 0xf0458c, 0x7a0c48}, enamel{0x8ad0ff, 0x1c5ad8, 0x0c1c6a};
    constexpr Colour glove = 0x3a58e0;
    const Actor who{.face = {.centre = {8, -344}, .size = 28, .skin = 0xffcfae, .lips = 0xe01c48, .iris = 0x2a8ae0, .lidColour = 0x4a5ad0, .eyeSize = .9,
                             .skull = Skull::slender, .nose = Nose::straight, .mood = Mood::sly, .turn = .25, .wing = 1.7},
                    .hair = {hairHue::blonde, Cut::bun, .3}, .tilt = .2, .hips = {-1.1, 4.1}, .shoulders = .4, .belly = -.4, .build = 1.08};
    const Line skirt{{46, -150}, {92, -104}, {126, -78, corner}, {104, -44}, {70, -52}, {36, -30}, {2, -42}, {-36, -26}, {-70, -46}, {-110, -60, corner}, {-92, -112}, {-76, -150}};
    shoe(p, {34, -16}, .2, 34, {0xb0c8ff, 0x3a58e0, 0x10145c});
    shoe(p, {-44, -14}, pi - .5, 34, {0xb0c8ff, 0x3a58e0, 0x10145c});
    ruffle(p, {{118, -76}, {100, -50}, {68, -58}, {36, -36}, {2, -48}, {-36, -32}, {-70, -52}, {-102, -60}}, 26, white);  // her petticoat
    for (const double side : {-1., 1.})  // the sash of her waist flies
        ribbon(p, {who.at(-.8, .7), who.at(-1, .7) + Point{-24, 8 + side * 9}, who.at(-1, .7) + Point{-44, -4 + side * 12}, who.at(-1, .7) + Point{-62, 12 + side * 14}}, 14, 0x3a58e0);
    body(p, who);
    ballGown(p, who, gown, skirt, {-14, 8});
    ribbon(p, {who.at(-1.03, .66), who.at(0, .74), who.at(1.03, .66)}, 14, 0x3a58e0);
    for (const Point at : placesAlong({who.at(-.44, -.04), who.at(0, .13), who.at(.44, -.04)}, 8)) pearl(p, at, 3.6);
    reach(p, who, {.side = 1, .hand = {3.1, .6}, .turn = -.4, .sleeve = .4, .cloth = gown, .thumb = -1, .glove = glove, .bones = 1.1});
    head(p, who, [&](cairo_t*) {
        const auto at = [&](double x, double y) { return onHead(who.face, x, y); };
        for (const double side : {-1., 1.}) bead(p, at(side * 1.06, .7), 5, 0x2a8aff);
        for (int i = -1; i <= 1; ++i) rose(p, at(-.7 + i * .3, -1.2 - (1 - i * i) * .16), 8, 0xff5a8a, i);
    });
    // One eye winks beside the mask.
    const Reach hold{.side = -1, .hand = {-2.4, -1}, .grasp = Grasp::closed, .sleeve = .4, .cloth = gown, .glove = glove};
    const Point grip = gripOf(who, hold), mask = grip + Point{8, -50};
    p.add(matter::cast(metal::gold), wire({grip + Point{0, 20}, mask + Point{-16, 6}}, 5));
    for (int i = 0; i < 5; ++i)
        feather(p, {mask + Point{-22, 0}, mask + Point{-26 - i * 10., -58 + i * 11.}, 6.4, enamel.deep, i % 2 ? white : enamel.light, -4});
    halfMask(p, mask, 27, -.3, enamel);
    reach(p, who, hold);
}

}  // namespace art::greeter
