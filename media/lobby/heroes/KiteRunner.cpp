#include "media/lobby/heroes/Props.h"
#include "media/lobby/heroes/heroes.h"

namespace art::greeter {

namespace dike {

constexpr Colour coat = 0xe85c10, skin = 0xb0683a, pale = 0xf0bc90, pad = 0x985438, batik = 0x1c50d0;
constexpr Finish shag{.gloss = .08, .focus = 8, .fuzz = .5, .flesh = .35, .relief = 2.4, .width = 3, .length = 20};

void head(Sculpture& s, const Joint& at, double u) {
    const auto on = [&](double x, double y, double z) { return Vec{x, y, z} * u; };
    Mass& hair = s.mass(shag, .16 * u).on(at).ball(on(0, -.1, -.26), on(1.16, 1.16, .8), coat);
    for (int i = 0; i < 7; i++) {  // and a beard
        const Point way = dial(pi + (i - 3) * .27, 1);
        hair.limb(on(way.x * .8, way.y * .7, .1), .26 * u, on(way.x * 1.2, way.y * 1.6, .16), .05 * u, i % 2 ? coat : Colour(0xf8802c));
    }
    Mass& face = beastHead(s, {.joint = at, .size = u * .92, .coat = skin, .mask = pale, .nose = 0x9a5a3c, .iris = 0x9a5418, .muzzle = .16, .broad = 1.5, .high = 1.2, .cheeks = 0, .ears = Ears::none,
                               .eye = 1.34, .gaze = {.1, -.05}, .closed = -.1, .laugh = .9, .jaw = .1, .fur = finish::hide});
    for (const double side : {-1., 1.}) {  // pads on his cheeks, as old ones have
        face.on(at).blend(.2 * u).ball(on(side * .92, .1, .36), on(.42, .7, .16), pad, side * -.1);
        face.dye(on(side * .36, -.1, .8), on(.34, .36, .5), pale, .5).dye(on(side * .36, -.5, .8), on(.24, .07, .5), coat * .7, .2, side * -.2);
    }
    paddyHat(s, at.at(on(0, -.68, -.06), {.nod = -.2, .tilt = -.05}), u * 1.64);
}

void clothed(Sculpture& s) {
    sitting(s, {.coat = coat, .belly = 0xf08038, .foot = skin, .pad = pale, .stout = 1.12, .fur = shag});
    // A batik cloth round its hips.
    s.mass(finish::cloth, 10).ball({0, -58, 12}, {98, 46, 66}, batik).pattern([](Vec at, Colour before) {
        const double x = at.x / 22 + (int(std::floor(at.y / 20 + 20)) % 2 ? .5 : 0), u = x - std::floor(x) - .5, v = at.y / 20 - std::floor(at.y / 20) - .5;
        return mix(0xffd060, before, smooth(.1, .14, std::sqrt(std::abs(u)) * std::sqrt(std::abs(v)) + .4 * std::hypot(u, v) - .06));
    }).dye({0, -104, 12}, {140, 9, 120}, 0xffb020, .1);
}

}  // namespace dike

// It sits at the edge of the field and lets its kite climb.
void kiteRunner(Figure& p) {
    using namespace dike;
    const Vec grip{92, -334, 30}, reel{70, -128, 108};
    Sculpture s;
    clothed(s);
    paw(s, {}, {.from = {54, -180, 0}, .elbow = {116, -224, 6}, .to = grip + Vec{4, 10, 0}, .width = 44, .coat = coat, .foot = skin, .way = {-1, -.3, .4}}, shag);
    for (int i = 0; i < 4; i++) s.mass(finish::hide, 3).chain({{grip + Vec{20, i * 11. - 20, 12}, 7}, {grip + Vec{16, i * 11. - 20, 30}, 7}, {grip + Vec{0, i * 11. - 18, 32}, 6}}, skin);
    s.mass(finish::wood, 0).limb(reel - Vec{0, 44, 0}, 5, reel + Vec{0, 46, 0}, 5, 0xb87838);
    s.mass(finish::cloth, 0).limb(reel - Vec{0, 26, 0}, 18, reel + Vec{0, 4, 0}, 18, 0xfff0d0).pattern([](Vec at, Colour before) { return mix(before, 0xb07a3c, .6 * smooth(.2, .9, std::sin(at.y * 1.3 + at.x * .2))); });
    s.mass(finish::cloth, 0).chain({{reel - Vec{-12, 14, -12}, 1.6}, {{96, -226, 76}, 1.6}, {grip + Vec{6, 0, 20}, 1.6}}, 0xfffaec);
    paw(s, {}, {.from = {-56, -180, 0}, .elbow = {-106, -112, 50}, .to = reel + Vec{-14, 30, 10}, .width = 44, .coat = coat, .foot = skin, .way = {1, -.2, .3}}, shag);
    head(s, Joint({-4, -246, 34}, {.turn = .2, .nod = .02, .tilt = .06}), 62);
    s.put(p);
}

// It rests after the ploughing, with its egret.
void waterBuffalo(Figure& p) {
    constexpr Colour hide = 0x5c6290, pale = 0xc0a0b0, horn = 0xe8c890, snow = 0xfffaf4;
    Sculpture s;
    Mass& body = s.mass(finish::hide, 20).ball({-24, -72, -30}, {100, 70, 60}, hide).ball({-80, -44, 0}, {44, 42, 48}, hide).ball({34, -84, -6}, {58, 60, 50}, hide);
    for (const double x : {10., 74.}) {
        body.blend(8).limb({x, -50, 30}, 26, {x + 4, -16, 66}, 17, hide);
        s.mass(finish::horn, 2).ball({x + 4, -12, 78}, {19, 12, 14}, 0x2c2430);
    }
    s.mass(finish::hide, 2).chain({{{-116, -70, -20}, 7}, {{-136, -50, 0}, 6}, {{-128, -20, 10}, 5}}, hide).ball({-126, -14, 10}, {9, 14, 9}, 0x2c2430);
    const double u = 44;
    const Joint head({44, -136, 56}, {.turn = .16, .nod = .02, .tilt = .07});
    const auto on = [&](double x, double y, double z) { return Vec{x, y, z} * u; };
    Mass& face = beastHead(s, {.joint = head, .size = u, .coat = hide, .mask = pale, .nose = 0x3a2434, .iris = 0x8a5020, .muzzle = .5, .broad = 1.5, .high = 1.15, .cheeks = 0, .ears = Ears::none, .eye = 1.25,
                               .gaze = {-.2, 0}, .closed = 0, .laugh = .6, .jaw = .06, .fur = finish::hide});
    for (const double side : {-1., 1.}) {
        face.on(head).blend(.1 * u).ball(on(side * 1.16, -.2, 0), on(.46, .2, .14), hide, side * .3).dye(on(side * 1.2, -.18, .2), on(.3, .11, .2), pale, .3, side * .3);
        s.mass(finish::horn, 0).on(head).chain({{on(side * .5, -.7, 0), .3 * u}, {on(side * 1.4, -.8, -.1), .25 * u}, {on(side * 1.9, -1.5, 0), .17 * u}, {on(side * 1.4, -2.2, .2), .04 * u}}, horn)
            .pattern([u](Vec at, Colour before) { return mix(before, 0x7a5030, .5 * smooth(.5, .9, std::sin(std::hypot(at.x, at.y) / u * 16))); });
    }
    face.on(head).blend(.06 * u).ball(on(0, -.8, .34), on(.4, .2, .3), 0x2c2430);
    Mass& egret = s.mass(finish::feather, 6).ball({-58, -164, -20}, {32, 20, 20}, snow, -.3).chain({{{-40, -172, -16}, 12}, {{-26, -192, -14}, 8}, {{-42, -214, -14}, 6}, {{-32, -232, -14}, 9}}, snow);
    egret.dye({-28, -234, -2}, {2.6, 2.6, 8}, 0x140c18, .1);
    s.mass(finish::horn, 0).limb({-26, -232, -12}, 4.6, {4, -224, -6}, 1, 0xffa014);
    s.put(p);
}

}  // namespace art::greeter
