#include "media/parts/Cats.h"

#include "media/parts/BeastHead.h"

namespace art {

void laughingCat(Figure& figure, const Cat& cat) {
    const double u = cat.size;
    Sculpture sculpture;
    const Joint joint({cat.middle.x, cat.middle.y, 0}, {.turn = .2, .nod = .02, .tilt = .04});
    Mass& fur = beastHead(sculpture, {.joint = joint, .size = u * .96, .coat = toneAt(cat.coat, .3), .mask = 0xfffaf4, .nose = 0xf87090, .iris = cat.iris, .muzzle = .18, .broad = .94,
                                      .cheeks = .26, .ears = Ears::pointed, .ear = .62, .within = 0xff98b0, .eye = 1.12, .gaze = {-.15, 0}, .closed = cat.blissful ? 1. : 0,
                                      .wink = cat.winks, .laugh = .9});
    for (const auto& [side, colour] : {std::pair{-1., cat.leftEar}, {1., cat.rightEar}}) fur.dye(Vec{side * .82, -1.2, -.1} * u, Vec{.36, .5, .5} * u, colour, .4);
    if (cat.markings) fur.picture([&](cairo_t* c) { cat.markings({0, 0}, u, c); }, {-u * 1.3, -u * 1.6, u * 2.6, u * 2.8});
    Mass& whiskers = sculpture.mass(finish::horn, 0).on(joint);
    for (const double side : {-1., 1.})
        for (const double fall : {-.1, .06, .22})
            whiskers.chain({{Vec{side * .34, .42 + fall * .3, .9} * u, u * .014}, {Vec{side * .8, .36 + fall * .9, .7} * u, u * .013}, {Vec{side * 1.3, .44 + fall * 1.6, .4} * u, u * .004}}, 0xfff4ec);
    sculpture.put(figure);
}

}  // namespace art
