// Those who live in the manor.
#include "media/parts/Architecture.h"
#include "media/parts/BeastHead.h"
#include "media/parts/Cheering.h"
#include "media/parts/DragonHead.h"
#include "media/parts/Fowl.h"
#include "media/parts/Labels.h"
#include "media/parts/Motion.h"
#include "media/slots/games/slot_harrowel/Symbols.h"

namespace art::slot_harrowel {

static constexpr Colour night = 0x383868, violet = 0xa070e8, catsCoat = 0x4850a0, ravens = 0x4468e8;

Shape batShape(Point centre, double halfWidth) {
    const Shape half = blob("-.02,-.14 | .08,-.16 | .15,-.34 | .19,-.08 | .4,-.2 .56,-.42 | .84,-.26 1,.08 | .82,0 .68,.18 | .52,.1 .38,.28 | .18,.22 -.02,.42 |");
    return moved(scaled(together({half, mirrored(half, 0)}), {0, 0}, halfWidth, halfWidth), centre);
}

static void bowTie(Sculpture& sculpture, Vec knot, double size) {
    Mass& silk = sculpture.mass(finish::silk, size).ball(knot, 4 * size, 0xff8818);
    for (const double side : {-1., 1.}) silk.limb(knot + Vec{side * 3 * size, 0, 0}, 2.4 * size, knot + Vec{side * 13 * size, 0, -2 * size}, 6 * size, 0xff9828);
}

// `neck` is where his bow sits; his head is 60 units wide at size 1.
static void bat(Sculpture& sculpture, Vec neck, double size, double phase, double laugh) {
    const double u = 30 * size;
    const auto at = [&](double x, double y, double z) { return neck + Vec{x, y, z} * size; };
    for (const double side : {-1., 1.})
        dragonWing(sculpture, {.shoulder = Joint(at(side * 16, 12, -16), {.turn = side * .1, .tilt = side * (.5 + .14 * swing(phase, 2))}), .length = 55 * size, .side = side, .skin = 0xe048a8, .bones = 0x70409c});
    sculpture.mass(finish::cloth, 6 * size).ball(at(0, 30, -6), Vec{26, 32, 20} * size, night).pattern([neck, size](Vec p, Colour before) {
        const Vec off = (p - neck) * (1 / size);
        return off.z > 0 && std::abs(off.x) < 12 - off.y * .34 ? white : before;
    });
    bowTie(sculpture, at(0, 7, 17), size);
    const Joint head(at(0, -24, 6), {.turn = .2, .nod = -.03, .tilt = -.05 + .04 * swing(phase)});
    Mass& fur = beastHead(sculpture, {.joint = head, .size = u, .coat = violet, .mask = 0xf8dcec, .nose = 0xe85888, .iris = 0xffa010, .muzzle = .2, .broad = 1, .cheeks = .1, .ears = Ears::pointed, .ear = 1.1, .within = 0xff98c0,
                                      .eye = 1.2, .closed = moment(phase, .5, .25), .laugh = laugh, .fangs = .8}).on(head);
    fur.dye(Vec{0, -.9, .3} * u, Vec{.66, .34, .8} * u, 0x382c70, .12).dye(Vec{0, -.62, .7} * u, Vec{.16, .26, .5} * u, 0x382c70, .12);
    sculpture.mass(finish::metal, 0).on(head).ring(Vec{.4, -.08, 1} * u, .33 * u, .045 * u, 0xffc838).chain({{Vec{.7, .1, .9} * u, .02 * u}, {Vec{.86, .6, .7} * u, .02 * u}, {Vec{.7, 1, .5} * u, .02 * u}}, 0xffc838);
}

void batWithCandles(Figure& figure, double phase) {
    Sculpture sculpture;
    bat(sculpture, {64, 84, 0}, 1, phase, .6);
    sculpture.put(figure);
    candelabra(figure, {121, 108}, 74, metal::gold, swing(phase, 3));
    Sculpture arm;
    arm.mass(finish::cloth, 3).chain({{{86, 96, 10}, 8}, {{101, 108, 20}, 7}, {{114, 96, 24}, 6}}, night);
    arm.mass(finish::cloth, 3).ball({119, 92, 26}, {7.4, 6.4, 7}, white);
    arm.put(figure);
}

void butler(Figure& figure, double phase) {
    batWithCandles(figure, phase);
    nameplate(figure, "WILD", wildGreen, metal::silver, {75, 119});
    figure.outline({0x140624, .95});
}

static void catsHead(Sculpture& sculpture, const Joint& head, double u, double phase, double laugh) {
    const Joint neck = head.at(Vec{0, .8, -.1} * u);
    Mass& lace = sculpture.mass(finish::cloth, .04 * u).on(neck);
    for (int i = 0; i < 16; i++) {
        const double angle = 2 * pi * i / 16;
        lace.ball(Vec{std::sin(angle) * 1.04, .12 + .2 * std::cos(angle), std::cos(angle) * .86} * u, Vec{.26, .2, .26} * u, i % 2 ? 0xffffff : 0xf0e4f8);
    }
    sculpture.mass(finish::metal, 0).on(neck).ball(Vec{.1, .42, 1.06} * u, Vec{.2, .24, .12} * u, 0xffc030);
    sculpture.mass(finish::lacquer, 0).on(neck).ball(Vec{.1, .42, 1.14} * u, Vec{.14, .18, .12} * u, 0xff7010);
    beastHead(sculpture, {.joint = head, .size = u, .coat = catsCoat, .mask = 0x7080d0, .nose = 0xff88a8, .iris = 0x98e020, .muzzle = .18, .broad = .9, .cheeks = .3, .ears = Ears::pointed, .ear = .86, .within = 0xf088b0,
                          .eye = 1.24, .closed = moment(phase, .5, .4), .stern = .14, .laugh = laugh, .fangs = .5});
    Mass& whiskers = sculpture.mass(finish::horn, 0).on(head);
    for (const double side : {-1., 1.})
        for (const double low : {0., 1.}) whiskers.limb(Vec{side * .36, .42 + low * .08, .96} * u, .022 * u, Vec{side * 1.3, .3 + low * .22, .9} * u, .01 * u, white);
}

void blackCat(Figure& figure, double phase) {
    Sculpture sculpture;
    sculpture.mass(finish::fur, 8).ball({75, 122, -12}, {34, 30, 24}, catsCoat).chain({{{98, 124, -10}, 8}, {{124, 118, -6}, 7}, {{130, 92, -4}, 6.4}, {{138 + 5 * swing(phase, 2), 66, -2}, 5}}, catsCoat);
    catsHead(sculpture, Joint({75, 58, 8}, {.turn = -.22, .tilt = .06 + .05 * swing(phase)}), 37, phase, .35);
    sculpture.put(figure);
    figure.outline({0xb898ff, .9});
}

static void keyBearer(Sculpture& sculpture, const Joint& place, double size, double phase) {
    const double flap = pulse(phase, 2);
    const auto at = [&](double x, double y, double z) { return Vec{x - 80, y - 70, z} * size; };
    Mass& feet = sculpture.mass(finish::horn, size).on(place);
    for (const double x : {74., 92.}) {
        feet.limb(at(x, 100, 0), 3 * size, at(x - 2, 120, 4), 2.6 * size, 0xf0a838);
        for (const double toe : {-9., 0., 9.}) feet.limb(at(x - 2, 121, 4), 2.8 * size, at(x - 4 + toe, 125, 16), 2 * size, 0xf0a838);
    }
    Mass& body = sculpture.mass(finish::feather, 8 * size).on(place);
    body.ball(at(84, 76, -4), Vec{30, 31, 26} * size, ravens, -.4);
    for (int i = 0; i < 3; i++) body.blend(2 * size).limb(at(102, 92, -14), 9 * size, at(138 - i * 8., 110 + i * 8., -18), 5 * size, i % 2 ? 0x7090ff : 0x3048b8);
    fowlWing(sculpture, place, {.shoulder = at(90, 62, 12), .length = 56 * size, .side = 1, .angle = -.5 + 1.2 * flap, .spread = .7, .near = 0x5880f8, .middle = 0x7048d0, .far = 0x3848c0, .feathers = 5});
    const Joint head = place.at(at(64, 38, 14), {.turn = -.62, .tilt = .04 + .06 * swing(phase)});
    Mass& plumes = fowlHead(sculpture, {.joint = head, .size = 24 * size, .plumage = ravens, .beak = 0xffb828, .length = 1.4, .deep = .36, .hook = .16, .open = .1, .iris = 0xff9020, .eye = 1.24, .closed = moment(phase, .7, .2), .stern = .16});
    for (int i = 0; i < 3; i++) plumes.blend(size).limb(Vec{0, -14, -4. - i * 4} * size, 6 * size, Vec{0, -30. + i * 5, -14. - i * 7} * size, size, 0x5880f8);
    const Joint key = place.at(at(27, 50, 34), {.tilt = .25 * swing(phase, 2)});  // it hangs from his beak
    Mass& gold = sculpture.mass(finish::metal, size).on(key).ring(Vec{0, 9, 0} * size, 8.6 * size, 3 * size, 0xffc838).limb(Vec{0, 18, 0} * size, 3.2 * size, Vec{0, 56, 0} * size, 3 * size, 0xffc838);
    for (const double y : {44., 54.}) gold.limb(Vec{0, y, 0} * size, 2.8 * size, Vec{-11, y, 0} * size, 2.8 * size, 0xffc838);
}

void raven(Figure& figure, double phase) {
    Sculpture sculpture;
    keyBearer(sculpture, Joint({76, 70, 0}), 1, phase);
    sculpture.put(figure);
    figure.outline({0xa8b8ff, .85});
}

// The butler forgets himself and dances on his lord's chair.
void butlerCheers(Figure& figure) {
    zoomed(figure, {75, 66}, {90, 250}, 1.34, [](Figure& figure) { armchair(figure, 0); });
    Sculpture sculpture;
    for (const auto& [hip, knee, ankle] : {std::tuple{Vec{80, 188, 10}, Vec{70, 218, 24}, Vec{76, 250, 20}}, {{104, 188, 10}, {138, 200, 26}, {124, 234, 26}}}) {
        sculpture.mass(finish::cloth, 6).chain({{hip, 14}, {knee, 12}, {ankle, 9}}, night);
        sculpture.mass(finish::lacquer, 3).ball(ankle + Vec{4, 9, 10}, {13, 9, 18}, 0x302a50);
    }
    bat(sculpture, {90, 132, 16}, 1.4, .25, 1);
    sculpture.put(figure);
}

// The raven brings his key to the cat, like a falcon.
void catCheers(Figure& figure) {
    Sculpture sculpture;
    Mass& body = sculpture.mass(finish::fur, 14).ball({200, 290, -16}, {58, 70, 46}, catsCoat).ball({200, 232, -10}, {46, 44, 38}, catsCoat).dye({200, 280, 30}, {34, 56, 40}, 0x7080d0, .5);
    body.chain({{{236, 322, -20}, 14}, {{284, 318, -16}, 12}, {{288, 280, -14}, 11}, {{276, 256, -12}, 9}}, catsCoat);
    paw(sculpture, {}, {.from = {236, 230, 10}, .elbow = {270, 226, 24}, .to = {268, 180, 36}, .width = 30, .coat = catsCoat, .foot = catsCoat});
    paw(sculpture, {}, {.from = {164, 230, 10}, .elbow = {130, 262, 24}, .to = {158, 276, 46}, .width = 30, .coat = catsCoat, .foot = catsCoat, .way = {.9, -.3, .2}});
    catsHead(sculpture, Joint({194, 148, 20}, {.turn = -.24, .nod = -.04, .tilt = -.1}), 46, 0, .8);
    keyBearer(sculpture, Joint({262, 108, 40}), .8, .25);
    sculpture.put(figure);
}

}  // namespace art::slot_harrowel
