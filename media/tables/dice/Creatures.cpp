#include "media/tables/dice/Creatures.h"

#include "media/parts/BeastHead.h"
#include "media/parts/Carps.h"
#include "media/parts/Creatures.h"
#include "media/parts/Fowl.h"

namespace art::dice {

constexpr Finish shell{.gloss = .7, .focus = 30, .fuzz = .2, .flesh = .25};

void fish(Figure& figure) {
    const Colour blue = 0x1c84ff, pale = 0xe8f8ff;
    Sculpture sculpture;
    fin(sculpture, {.root = {70, 54, 0}, .angle = pi / 2, .length = 30, .width = 5, .rays = 7, .spread = 1.7, .colour = 0x58ccff});
    fin(sculpture, {.root = {46, 36, 0}, .angle = .3, .length = 26, .width = 5, .rays = 6, .spread = 1.2, .colour = 0x58ccff});
    fin(sculpture, {.root = {50, 70, 0}, .angle = 2.7, .length = 22, .width = 4.4, .rays = 4, .spread = .8, .colour = 0x58ccff});
    Mass& body = sculpture.mass(shell, 4).ball({38, 53, 0}, {34, 24, 17}, blue).limb({54, 53, 0}, 15, {76, 54, 0}, 6, blue);
    body.dye({34, 70, 8}, {40, 14, 20}, pale, .4).pattern([](Vec p, Colour before) {
        const double row = std::floor(p.x / 7), low = std::fmod(p.y + 100 + (std::fmod(row, 2) < .5 ? 4 : 0), 8) / 4 - 1, rim = p.x / 7 - row - .3 * low * low;
        return p.x > 36 && std::abs(rim - .2) < .12 ? mix(before, white, .5) : before;
    });
    fin(sculpture, {.root = {44, 60, 18}, .angle = 2, .length = 20, .width = 4, .rays = 5, .spread = .9, .colour = 0xffb030});
    const Joint face({22, 52, 6}, {.turn = -.6});
    grin(sculpture, body, face, {.at = {0, 7}, .half = 6, .open = .7});
    eyes(sculpture, body, face, {.at = {9, -5, 8}, .radius = 8, .iris = 0x101828, .lid = blue, .open = .95, .lower = .9, .size = .7});
    sculpture.put(figure);
}

void prawn(Figure& figure) {
    const Colour coral = 0xff5c30, pale = 0xffb890;
    Sculpture sculpture;
    Mass& thin = sculpture.mass(shell, 0);
    for (const double far : {0., 9.}) thin.chain({{{20, 30, 8}, 2}, {{8 + far, 46, 10}, 2}, {{6 + far, 68, 10}, 1.8}, {{18 + far, 90 - far, 10}, 1}}, coral);
    for (const double x : {34., 43., 52., 61.}) thin.chain({{{x, 40, 6}, 2.6}, {{x - 2, 52, 10}, 2.4}, {{x - 8, 62, 10}, 1.2}}, pale);
    for (const double turn : {2.9, 2.5, 2.1}) sculpture.mass(shell, 0).ball({56 + std::cos(turn) * 14, 84 + std::sin(turn) * 14, 0}, {15, 6, 4}, coral, turn);
    const std::vector<Mass::Bead> tail{{{50, 27, 0}, 17}, {{66, 32, 0}, 16}, {{78, 46, 0}, 14.5}, {{80, 62, 0}, 13}, {{72, 76, 0}, 11}, {{58, 83, 0}, 8}};
    std::vector<Vec> line;
    for (const Mass::Bead& bead : tail) line.push_back(bead.at);
    sculpture.mass(shell, 1).chain(tail, coral).pattern(ringed(line, 12, 30, 0xffe8d0, .9));
    Mass& head = sculpture.mass(shell, 4).ball({38, 27, 2}, {22, 17, 16}, coral).limb({30, 24, 2}, 10, {4, 16, 2}, 1.4, coral);
    const Joint face({28, 28, 6}, {.turn = -.5});
    grin(sculpture, head, face, {.at = {0, 8}, .half = 5, .open = .6});
    eyes(sculpture, head, face, {.at = {8, -4, 9}, .radius = 7, .iris = 0x201018, .lid = coral, .open = .95, .lower = .9, .size = .7});
    sculpture.put(figure);
}

void gourd(Figure& figure) {
    const Colour skin = 0x7cd040;
    Sculpture sculpture;
    sculpture.mass(finish::wood, 0).chain({{{50, 20, 0}, 3.4}, {{51, 10, 0}, 3}, {{59, 4, 0}, 2.6}}, 0x8a5c28);
    sculpture.mass(finish::hide, 1).ball({34, 10, 4}, {16, 6, 3}, 0x38b048, .4);
    sculpture.mass(shell, 9).ball({50, 33, 0}, {17, 17, 17}, skin).ball({50, 70, 0}, {30, 25, 27}, skin);
    const Joint waist({50, 48, 0}, {.nod = pi / 2 - .2});
    sculpture.mass(finish::silk, 1).on(waist).ring({}, 15, 4, 0xf02838);
    Mass& sash = sculpture.mass(finish::silk, 1);
    for (const double side : {-1., 1.}) sash.ball({50 + side * 9, 50, 20}, {9, 5, 4}, 0xf02838, side * -.3).chain({{{50 + side * 3, 53, 21}, 3.4}, {{50 + side * 10, 64, 30}, 4}, {{50 + side * 15, 76, 30}, 4.6}}, 0xf02838);
    sculpture.mass(finish::metal, 0).ball({50, 51, 24}, 4.6, 0xffc838);
    sculpture.put(figure);
}

void cashCoin(Figure& figure) {
    const Colour gold = 0xffbe28;
    Sculpture sculpture;
    Mass& coin = sculpture.mass({.gloss = .9, .focus = 36, .fuzz = 0, .flesh = .4, .glow = .12}, 1).on(Joint({50, 50, 0})).plate(disc({}, 43), 0, 8, 2, 0xf09c14).ring({0, 0, 3}, 41, 5, gold);
    for (int side = 0; side < 4; ++side) {
        const double turn = side * pi / 2, c = std::cos(turn), s = std::sin(turn);
        for (const double aside : {-9., 0., 9.}) coin.ball({c * (aside == 0 ? 30 : 25) - s * aside, s * (aside == 0 ? 30 : 25) + c * aside, 4}, {5, 5, 4}, gold);
        coin.limb({c * 14 - s * 14, s * 14 + c * 14, 4}, 3, {c * 14 + s * 14, s * 14 - c * 14, 4}, 3, gold);
    }
    coin.blend(0).hollow(plate(-11.5, -11.5, 23, 23, 1), 30, -30, 0x7a4408);
    figure.mark(plate(36, 36, 28, 28), 0x5c0c14);
    sculpture.put(figure);
}

void crab(Figure& figure) {
    const Colour red = 0xf83420;
    Sculpture sculpture;
    Mass& limbs = sculpture.mass(shell, 1);
    for (const double side : {-1., 1.}) {
        const auto at = [side](double x, double y, double z) { return Vec{50 + side * x, y, z}; };
        for (const auto& [y, out] : {std::pair{60., 0.}, {68., -4.}, {76., -12.}}) limbs.chain({{at(24, y, 0), 5}, {at(38 + out, y + 3, 4), 4.4}, {at(44 + out, y + 15, 4), 1.4}}, red * .9);
        limbs.chain({{at(24, 56, 2), 5.6}, {at(38, 50, 8), 6}, {at(36, 36, 10), 6}}, red);
        limbs.ball(at(34, 24, 10), {12, 15, 9}, red, side * .3).blend(.6).hollow(at(29, 12, 10), {4, 12, 20}, 0x7a0c14, side * -.12);
        limbs.limb(at(9, 46, 8), 3.4, at(10, 36, 10), 3.4, red);
    }
    Mass& body = sculpture.mass(shell, 4).ball({50, 62, 4}, {33, 20, 20}, red);
    for (const Point spot : Line{"34,52 50,48 66,52 28,60 72,60"}) body.dye({spot.x, spot.y, 20}, {3.4, 2.6, 20}, 0xffb080, .2);
    grin(sculpture, body, Joint({50, 62, 4}), {.at = {0, 3}, .half = 12, .open = .66});
    eyes(sculpture, body, Joint({50, 34, 8}), {.at = {10, 0, 4}, .radius = 9, .iris = 0x201018, .lid = red, .open = .95, .lower = .9, .size = .7});
    sculpture.put(figure);
}

void rooster(Figure& figure) {
    const Colour flame = 0xf0581c, honey = 0xffc030, red = 0xf01c2c;
    Sculpture sculpture;
    constexpr Colour plumes[] = {0x10b884, 0x2c70f8, 0x10a070, 0x9048f0};
    for (int i = 0; i < 4; ++i) {
        const double low = i * 13;
        sculpture.mass(finish::feather, 0).chain({{{62, 62, -6. + i * 2}, 6}, {{72. + i * 2, 32 + low * .9, -6. + i * 2}, 7}, {{88, 20 + low, -6. + i * 2}, 6}, {{96. - i * 2, 34 + low, -6. + i * 2}, 1.4}}, plumes[i]);
    }
    Mass& feet = sculpture.mass(finish::horn, 0);
    for (const double x : {40., 56.}) {
        feet.limb({x, 78, 4}, 3, {x, 92, 6}, 2.6, honey);
        for (const double toe : {-8., 0., 8.}) feet.limb({x, 92, 6}, 2.6, {x + toe, 95, 12}, 2, honey);
    }
    sculpture.mass(finish::feather, 6).ball({47, 62, 0}, {26, 21, 18}, flame, -.15).limb({38, 56, 2}, 15, {32, 34, 4}, 13, honey);
    sculpture.mass(finish::feather, 1).ball({56, 62, 17}, {17, 10, 6}, 0xb83014, -.3).ball({58, 67, 18}, {14, 6, 5}, honey, -.3);
    const Joint head({32, 27, 6}, {.turn = -.7});
    fowlHead(sculpture, {.joint = head, .size = 17, .plumage = honey, .beak = 0xff9418, .length = .8, .deep = .36, .hook = .2, .open = .5, .iris = 0x201018, .eye = 1.34});
    Mass& comb = sculpture.mass(finish::lacquer, 1).on(head);
    for (const double back : {10., 0., -10.}) comb.ball({0, -18 - (back == 0 ? 3. : 0.), back}, 6, red);
    for (const double side : {-1., 1.}) comb.ball({side * 4, 16, 15}, {4, 7, 4}, red);
    sculpture.put(figure);
}

void tiger(Figure& figure) {
    constexpr double size = 39;
    Sculpture sculpture;
    const Joint head({50, 55, 0}, {.turn = .12, .tilt = .03});
    Mass& fur = beastHead(sculpture, {.joint = head, .size = size, .coat = 0xff9c20, .mask = 0xfffaf0, .nose = 0xf07080, .iris = 0xb8d820, .muzzle = .26, .broad = 1.15, .cheeks = .14, .ears = Ears::round, .ear = .9,
                                      .within = 0xffd8c0, .eye = 1.16, .laugh = .9, .fangs = 1, .fur = shell});
    fur.on(head).picture([](cairo_t* c) {
        const Colour stripe = 0x38140c;
        for (const double side : {-1., 1.}) {
            const auto at = [side](double x, double y) { return Point{side * x, y} * size; };
            for (const double y : {-.3, .02, .34}) painted(strand({at(1.1, y), at(.82, y + .04), at(.62, y + .14)}, size * .17, 1), stripe)(c);
            for (const double y : {-.88, -.7, -.52}) drawn(curve({at(0, y), at(.24, y - .03)}), stripe, size * .09)(c);
        }
        drawn(curve({Point{0, -.9} * size, Point{0, -.46} * size}), stripe, size * .09)(c);
    }, {-size * 1.2, -size * 1.2, size * 2.4, size * 2.4});
    sculpture.put(figure);
}

void horseshoeCrab(Figure& figure) {
    const Colour bronze = 0xd89030, umber = 0x8a5018;
    Sculpture sculpture;
    sculpture.mass(shell, 0).limb({50, 74, 0}, 5, {56, 99, 0}, 1.2, umber);
    Mass& rear = sculpture.mass(shell, 2).ball({50, 62, 4}, {25, 20, 16}, umber * 1.25);
    for (const double side : {-1., 1.})
        for (const double low : {0., 8., 16.}) rear.limb({50 + side * (22 - low * .3), 62 + low, 4}, 4, {50 + side * (35 - low * .7), 69 + low, 4}, .8, bronze);
    Mass& dome = sculpture.mass(shell, 3).ball({50, 36, 8}, {43, 31, 28}, bronze);
    for (const double side : {-1., 1.}) dome.limb({50 + side * 36, 44, 6}, 8, {50 + side * 38, 66, 4}, 1.6, bronze);  // its shield ends in horns
    for (const double side : {-1., 0., 1.}) dome.dye({50 + side * 15, 13, 20}, {2.4, 9, 30}, umber, .3, side * .4);
    const Joint face({50, 36, 8});
    grin(sculpture, dome, face, {.at = {0, 8}, .half = 11, .open = .6});
    eyes(sculpture, dome, face, {.at = {17, -3, 20}, .radius = 8.4, .iris = 0x201018, .lid = bronze, .open = .95, .lower = .9, .size = .7});
    sculpture.put(figure);
}

void hibiscus(Figure& figure) {
    Sculpture sculpture;
    for (const double side : {-1., 1.}) sculpture.mass(finish::hide, 0).ball({50 + side * 30, 74, -12}, {26, 10, 4}, 0x38b048, side * .7);
    for (int i = 0; i < 5; ++i) {
        const double turn = i * 2 * pi / 5 - pi / 2;
        sculpture.mass(finish::silk, 1).on(Joint({50, 48, 0}, {.tilt = turn})).ball({24, 0, i % 2 ? 2. : 0.}, {22, 18, 5}, 0xff3c84).dye({4, 0, 4}, {20, 9, 14}, 0xa00c48, .7).dye({46, 0, 4}, {12, 26, 14}, 0xffa8c8, .7);
    }
    Mass& pistil = sculpture.mass(finish::wet, 0).chain({{{50, 48, 6}, 3}, {{58, 38, 16}, 2.8}, {{68, 30, 24}, 2.4}}, 0xfff0c8);
    for (const Point at : Line{"72,26 65,27 73,34 62,33 67,38"}) pistil.ball({at.x, at.y, 24}, 3.4, 0xffc820);
    sculpture.put(figure);
}

Layer drawnOnce(Creature creature, double pixelsPerUnit) {
    Layer sheet(Area{-2, -2, 104, 104}, pixelsPerUnit);
    Figure figure(sheet);
    figure.contact = {1.4, .5, {.8, 1.4}};
    creature(figure);
    figure.outline({0x24100c, .95}, 1.5);
    figure.canvas.put(sheet);
    return sheet;
}

void stamp(cairo_t* c, const Layer& creature, Point middle, double size) {
    placed([&](cairo_t* c) { creature.put(c); }, middle - Point{size, size} * .5, size / 100)(c);
}

}  // namespace art::dice
