#include "media/boards/games/runlight_tarquessel/Cast.h"
#include "media/parts/Beards.h"
#include "media/parts/BeastHead.h"
#include "media/parts/Fur.h"
#include "media/parts/Gems.h"
#include "media/parts/GrazerHead.h"
#include "media/parts/RiverDragon.h"

namespace art::runlight_tarquessel {

namespace {

constexpr Colour ink = 0x24100c;

Shape both(const Shape& left) { return together({left, mirrored(left, 50)}); }

double closed(Mood mood) { return mood == Mood::hurt || mood == Mood::glad ? 1 : 0; }
double stern(Mood mood) { return mood == Mood::fierce ? .34 : 0; }

// Of a foe in human shape.
void grownFace(Figure& figure, Mood mood, Face who) {
    who.turn = .1;
    who.smile = mood == Mood::glad ? 1 : mood == Mood::hurt ? 0 : .3;
    who.closed = mood == Mood::hurt;
    who.frown = mood == Mood::fierce ? 1.4 : mood == Mood::hurt ? -1 : .3;
    if (mood == Mood::fierce) who.mood = art::Mood::shouting;
    face(figure, who);
}

}  // namespace

void monkey(Figure& figure, Mood mood) {
    constexpr double u = 33;
    const Colour gold = 0xffb818, skin = 0xffdcc0;
    const Joint head({50, 55, 0}, {.turn = .14, .nod = .02});
    Sculpture beast;
    Mass& tufts = beast.mass(finish::fur, 1).on(head);
    for (const double side : {-1., 1.}) {
        for (int i = 0; i < 5; ++i) tufts.limb(Vec{side * .7, .1 + .14 * i, 0} * u, .26 * u, Vec{side * (1.24 - .07 * i), .34 + .2 * i, -.1} * u, .04 * u, i % 2 ? 0xffd850 : 0xf09810);
        tufts.limb(Vec{side * .1, -.7, .1} * u, .22 * u, Vec{side * .3, -1.22, -.1} * u, .04 * u, 0xffd850);
        beast.mass(finish::skin, 1).on(head).ball(Vec{side * 1.16, -.16, -.1} * u, Vec{.36, .4, .16} * u, skin).hollow(Vec{side * 1.2, -.16, .1} * u, Vec{.21, .25, .16} * u, 0xf08868);
    }
    Mass& fur = beastHead(beast, {.joint = head, .size = u, .coat = gold, .mask = skin, .nose = 0xd87858, .iris = 0xc87010, .muzzle = .3, .broad = 1.4, .cheeks = 0, .ears = Ears::none, .eye = 1.24, .closed = closed(mood),
                                  .stern = stern(mood), .laugh = mood == Mood::calm ? .5 : 1, .jaw = .04}).on(head);
    for (const double side : {-1., 1.}) fur.dye(Vec{side * .36, -.04, .7} * u, Vec{.42, .44, .5} * u, skin, .12).dye(Vec{side * .62, .26, .7} * u, Vec{.2, .15, .5} * u, {0xff5040, .6}, .6);
    Mass& circlet = beast.mass(finish::metal, 0).on(head);
    for (const double side : {-1., 1.})
        circlet.chain({{Vec{side * .9, -.46, .2} * u, .1 * u}, {Vec{side * .5, -.66, .62} * u, .1 * u}, {Vec{side * .14, -.6, .78} * u, .1 * u}, {Vec{side * .1, -.84, .74} * u, .09 * u}, {Vec{side * .26, -.9, .66} * u, .08 * u}}, 0xffd040);
    beast.put(figure);
}

// His hair, brows and beard burn.
void fireLord(Figure& figure, Mood mood) {
    mane(figure, {.centre = {50, 50}, .width = 53, .top = 52, .bottom = 46, .inner = .4, .count = 15, .halfWidth = 15, .rootColour = 0xc01018, .tipColour = 0xff7a1c});
    const Face his{.centre = {50, 52}, .size = 30, .skin = 0xf8b890, .iris = 0xf06010, .man = true, .jaw = 1.1, .chin = .1};
    grownFace(figure, mood, his);
    beard(figure, his, {0xff9a30, 0xf0381c, 0x9c0c14}, .5);
    for (const Point tip : Line{"22,42 78,42 36,32 64,32"}) lock(figure, {{50, 12}, tip, 9, 0, 0xff8a2c, 0xd01c14});
}

void riverMonk(Figure& figure, Mood mood) {
    figure.add(matter::fur, both(blob("22,28 6,40 2,64 12,82 28,76")), 0x2c48a0);
    const Face his{.centre = {50, 48}, .size = 31, .skin = 0xe0a878, .iris = 0x6a3c14, .man = true, .nose = Nose::broad, .jaw = 1.12, .chin = .1};
    grownFace(figure, mood, his);
    beard(figure, his, {0x6a90f0, 0x2c48a0, 0x101c4c}, .6);
    figure.add(matter::cast(metal::silver), together({wire("19,29 50,23 81,29", 4.6), crescent({50, 15}, 9, pi / 2, .5)}));
    beadString(figure, "12,84 28,95 50,99 72,95 88,84", 5, {0xf4ead0});
}

void bullKing(Figure& figure, Mood mood) {
    constexpr double u = 31;
    const Colour hide = 0x7c5cb8;
    const Joint head({50, 49, 0}, {.turn = .14, .nod = .04});
    Sculpture beast;
    Mass& coat = grazerHead(beast, {.joint = head, .size = u, .coat = hide, .muzzle = 0xf0b0b8, .length = .78, .broad = 1.2, .ear = .8, .iris = 0xf83018, .eye = 1.16, .closed = closed(mood), .laugh = mood == Mood::calm ? .5 : 1});
    Mass& horns = beast.mass(finish::horn, 1).on(head);
    for (const double side : {-1., 1.}) {
        horns.chain({{Vec{side * .5, -.6, -.1} * u, .26 * u}, {Vec{side * 1.2, -.74, -.1} * u, .23 * u}, {Vec{side * 1.5, -1.1, 0} * u, .15 * u}, {Vec{side * 1.34, -1.44, .1} * u, .03 * u}}, 0xfff0c8);
        coat.blend(2).limb(Vec{side * .2, -.3 + .1 * stern(mood), .86} * u, .13 * u, Vec{side * .8, -.5, .66} * u, .1 * u, hide * .5);
    }
    Mass& locks = beast.mass(finish::hair, 1).on(head);
    for (const double side : {-.5, 0., .5}) locks.chain({{Vec{side * .6, -.8, .3} * u, .22 * u}, {Vec{side, -1.06, .6} * u, .2 * u}, {Vec{side * 1.3, -.8 + std::abs(side) * .3, .96} * u, .04 * u}}, side == 0 ? 0xffa020 : 0xf03c18);
    beast.mass(finish::metal, 0).on(head.at(Vec{0, 1.02, 1.16} * u)).ring({}, .24 * u, .07 * u, 0xffc830);
    beast.put(figure);
}

void seaDragon(Figure& figure, Mood mood) {
    const RiverDragon look{.hide = 0x2498f8, .edge = 0x9ae4ff, .belly = 0xc8f4ff, .flame = 0xffffff, .ember = 0x8ad8ff};
    const Joint head({50, 52, 0}, {.turn = .16, .nod = .04});
    Sculpture beast;
    riverHead(beast, look, head, 26, mood == Mood::calm ? .16 : .4, closed(mood));
    Mass& crown = beast.mass(finish::metal, 1).on(head).limb({-11, -20, 8}, 3, {11, -20, 8}, 3, 0xffc830);
    for (const double x : {-10., 0., 10.}) crown.limb({x, -20, 8}, 3.4, {x * 1.2, x == 0 ? -35. : -30., 8}, 1, 0xffc830);
    beast.mass(finish::wet, 0).on(head).ball({0, -22, 13}, 4.4, 0xfff4f8);
    beast.put(figure);
}

void spider(Figure& figure, Mood mood) {
    figure.add(matter::silk, together({blob("50,8 82,18 92,56 96,94 | 50,80 4,94 | 8,56 18,18"), both(disc({22, 14}, 13))}), down(0, 94, {0x7a3cc0, 0x240c48}));
    grownFace(figure, mood, {.centre = {50, 54}, .size = 30, .skin = 0xecd8fa, .blush = 0xc060c0, .lips = 0x8a148c, .iris = 0x3cc020,
                             .lashes = 0x34145c, .lidColour = 0x7a3cc0, .eyeSize = .82, .skull = Skull::slender, .slant = .2});
    figure.add(matter::silk, both(blob("50,36 | 40,38 24,44 15,66 | 13,34 30,16 50,14 |")), down(14, 66, {0x8a4cd0, 0x34145c}));
    for (const Point at : Line{"38,28 62,28 45,22 55,22"}) bead(figure, at, 3.4, 0xff2c4c);
}

void fanPrincess(Figure& figure, Mood mood) {
    figure.add(matter::cast(metal::gold), together({wire("12,8 88,24", 3), wire("88,8 12,24", 3)}));
    figure.add(matter::silk, together({oval({50, 52}, 39, 38), oval({50, 13}, 20, 13)}), down(0, 90, {0x44506c, 0x0e1020}));
    grownFace(figure, mood, {.centre = {50, 54}, .size = 30, .skin = 0xffe4d0, .lips = 0xe01c3c, .iris = 0x189870,
                             .lidColour = 0x28b890, .eyeSize = .82, .skull = Skull::slender, .slant = .1});
    figure.add(matter::silk, both(blob("50,26 | 38,38 22,46 16,62 | 14,34 30,18 50,16 |")), down(16, 62, {0x44506c, 0x14182c}));
    cabochon(figure, {50, 23}, 5, 6, 0x18c878, metal::gold);
    for (const double x : {11., 89.}) beadString(figure, {{x, 26}, {x, 46}}, 3, {0xff4a6a, 0xfff0d0});
}

void general(Figure& figure, Mood mood) {
    for (const Point tip : Line{"30,0 70,0 50,-4"}) lock(figure, {{50, 20}, tip, 7, 3, 0xa0101c, 0xff5a3c});
    figure.add(matter::forged(metal::silver, 3), both(blob("24,40 | 6,30 0,14 | 2,44 10,80 26,88 |")));
    const Face his{.centre = {50, 54}, .size = 29, .skin = 0xe8b888, .iris = 0x3a6ad8, .eyeSize = .76, .man = true, .skull = Skull::slender,
                   .nose = Nose::straight, .eyes = EyeCut::narrow, .jaw = 1.06, .chin = .14, .turn = .1};
    grownFace(figure, mood, his);
    trimmedBeard(figure, his, hairHue::black);
    figure.add(matter::cast(metal::silver), blob("14,52 | 20,22 50,10 80,22 86,52 | 74,34 50,27 26,34"));
    figure.add(matter::cast(metal::gold), wire("15,50 26,33 50,26 74,33 85,50", 3.6));
    figure.mark(painted(leaf({50, 50}, {50, 30}, 5), 0xb0141c, all({painted(leaf({50, 48}, {50, 32}, 3.4), 0xfff6c0), painted(disc({50, 40}, 2.4), ink)})));
}

}  // namespace art::runlight_tarquessel
