#include "media/tables/roulette/Companions.h"

namespace art::roulette {

constexpr Finish softFur{.gloss = .06, .focus = 8, .fuzz = .5, .flesh = .3, .relief = .4, .width = .9, .length = 3};

void attendant(Sculpture& sculpture, const Attendant& who) {
    const Joint trunk({5, 10, 0}, {.turn = .18});
    Mass& body = sculpture.mass(softFur, 8).on(trunk).ball({0, 10, 0}, {23, 19, 20}, who.coat).ball({0, -10, 0}, {18, 16, 15}, who.coat);
    body.on({});
    for (const auto& [foot, side] : {std::pair{who.leftFoot, -1.}, {who.rightFoot, 1.}})
        body.blend(5).limb({5 + side * 11, 26, 2}, 10, foot - Vec{0, 7, 6}, 7.5, who.coat).blend(3).ball(foot, {11.5, 6.5, 14}, who.coat);

    Mass& cloth = sculpture.mass(finish::cloth, 8).on(trunk).ball({0, 9, 0}, {24.6, 20, 21.6}, who.waistcoat).ball({0, -9, 0}, {19.6, 17, 16.6}, who.waistcoat);
    cloth.blend(1).hollow({0, 44, 0}, {48, 24, 48}, who.waistcoat * .5).hollow({0, -38, 0}, {40, 16, 40}, who.waistcoat * .5);
    cloth.pattern([shirt = who.apron.a > 0 ? who.waistcoat : Colour(0xfff8f0)](Vec p, Colour before) { return p.z > 0 && std::abs(p.x) < 9 - (p.y + 16) * .55 ? shirt : before; });
    if (who.apron.a > 0) {
        const Shape sheet = blob("-13,-12 | 0,-10 13,-12 | 17,2 19,26 | 0,30 -19,26 | -17,2");
        sculpture.mass(finish::cloth, 1).on(trunk).plate(sheet, 25, 2.4, 1.2, who.apron, {-11, -5});
    }
    Mass& gold = sculpture.mass(finish::metal, 0).on(trunk);
    for (const double y : {2., 11.}) gold.ball(cloth.front({0, y}), 2.5, 0xffc030);

    Mass& bow = sculpture.mass(finish::silk, 1).on(trunk);
    const Vec knot{0, -17, 21};
    for (const double side : {-1., 1.}) bow.limb(knot + Vec{side * 2, 0, 0}, 2, knot + Vec{side * 10, 0, -2}, 5.6, who.tie);
    bow.ball(knot + Vec{0, 0, 2}, 3.6, mix(who.tie, white, .25));

    for (const auto& [to, side] : {std::pair{who.left, -1.}, {who.right, 1.}}) {
        const Vec from{5 + side * 17, 1, 2};
        const Vec elbow = to.y < from.y ? Vec{between(from, to, .4).x + side * 8, from.y - 2, 12} : Vec{from.x + side * 18, to.y - 2, 10};
        Mass& arm = sculpture.mass(softFur, 4).chain({{from, 7.2}, {between(from, elbow, .6), 7}, {elbow, 6.4}, {to, 5.8}}, who.coat);
        toes(arm, to, to.y < from.y ? Vec{0, -1, 0} : Vec{-side, .1, .2}, 8, who.coat);
    }
}

void croupierCat(Sculpture& sculpture, const CroupierCat& cat) {
    attendant(sculpture, {.coat = cat.coat, .waistcoat = cat.waistcoat, .tie = cat.tie});
    sculpture.mass(softFur, 4).chain({{{14, 34, -14}, 6}, {{34, 42, -14}, 5.6}, {{46, 28, -12}, 5}, {{41, 10, -10}, 4.6}, {{48, 0, -8}, 3.4}}, cat.coat).dye({48, 0, -8}, {10, 10, 20}, cat.mask, .3);
    const double size = 30;
    const Joint joint(companionsHead, {.turn = .2, .nod = .02, .tilt = .06});
    Mass& fur = beastHead(sculpture, {.joint = joint, .size = size, .coat = cat.coat, .mask = cat.mask, .nose = 0xf87090, .iris = cat.iris, .muzzle = .16, .broad = .94, .cheeks = .16,
                                      .ears = Ears::pointed, .ear = .62, .within = 0xff98b0, .eye = 1.16, .gaze = {-.15, 0}, .wink = cat.wink, .laugh = .9, .fur = softFur}).on(joint);
    if (cat.markings) fur.picture([&](cairo_t* c) { cairo_scale(c, size, size), cat.markings(c); }, {-size * 1.3, -size * 1.3, size * 2.6, size * 2.6});
    Mass& whiskers = sculpture.mass(finish::horn, 0).on(joint);
    for (const double side : {-1., 1.})
        for (const double fall : {-.04, .16}) whiskers.limb(Vec{side * .5, .4 + fall * .4, .82} * size, .6, Vec{side * 1.3, .36 + fall * 2, .5} * size, .3, 0xfff8f0);
}

void standing(cairo_t* c, const Sculpture& companion, Colour outline) {
    Figure figure(c, Area{-64, -120, 128, 180});
    companion.put(figure);
    figure.outline(outline, 1.3);
    figure.canvas.put(c);
}

}  // namespace art::roulette
