#include "media/multiplayer/games/fishing_castrevel2_multiplayer/Flesh.h"
#include "media/multiplayer/games/fishing_castrevel2_multiplayer/Swimmers.h"
#include "media/parts/Carps.h"
#include "media/parts/Motion.h"

namespace art::fishing_castrevel2_multiplayer {

void eel(Figure& figure, double phase) {
    Sculpture eel;
    const double ripple = fullTurn * phase, gape = 3 * pulse(phase);
    Mass& crest = eel.mass(film, 3);
    for (int i = 0; i < 12; ++i) {
        const double x = 122 - 9.6 * i, high = 15 - .6 * i + 1.6 * std::sin(ripple + i * 1.4);
        crest.ball({x, 24. - high * .4 + i * .3, -1}, {4.6, high, 2}, i % 2 ? 0xffd838 : 0xff9c20, -.5);
    }
    Mass& body = eel.mass(sleek, 4).chain({{{5, 30, 0}, 1.6}, {{40, 28, 0}, 8}, {{84, 27, 0}, 12}, {{122, 26, 0}, 13}, {{142, 25, 0}, 13}}, 0x12b080);
    body.limb({142, 24, 0}, 11, {157, 25, 0}, 5.6, 0x12b080).limb({138, 34, 0}, 6, {154, 37 + gape, 0}, 3.6, 0xc8f098);
    body.dye({80, 42, 6}, {80, 13, 24}, 0xf4f8a8, .4).pattern([](Vec at, Colour before) {
        return at.x < 126 && at.y < 30 && std::sin(at.x * .42 + 1.4 * std::sin(at.y * .3)) > .45 ? Colour(0x0a5860) : before;
    });
    body.blend(1).hollow({152, 32 + gape * .4, 6}, {12, 2.4 + gape * .5, 14}, 0x7a1438, .1);
    fangs(eel, body, {144, 30}, {158, 30}, 4, 4.6);
    sideEye(eel, body, {{142, 19, 9}, 6, 0xffc020, 0x12a078, .3, 0, .5});
    eel.put(figure);
}

// The hall's fencing master: his sword has a hilt.
void swordfish(Figure& figure, double phase) {
    Sculpture fish;
    const double beat = swing(phase);
    constexpr Colour blue = 0x1850d8, deep = 0x1038a0;
    Mass& fins = fish.mass(film, 3);
    for (const double side : {-1., 1.}) fins.limb({24, 36, 0}, 4, {6 + 3 * beat, 36 + side * 30, 0}, 1.2, deep).limb({24, 36, 0}, 4, {14 + 2 * beat, 36 + side * 17, 0}, 2, deep);
    for (int i = 0; i < 6; ++i) fins.ball({100. - 8.4 * i, 20. + i * .8, 0}, {5, 17 - 1.9 * i, 2}, i % 2 ? 0x58a8ff : 0x2c68e8, -.42);
    fish.mass(finish::metal, 0).limb({126, 36, 0}, 3.6, {182, 36, 0}, .8, 0xe4ecf8);
    Mass& body = fish.mass(sleek, 5).ball({80, 36, 0}, {47, 16.5, 14}, blue).limb({24, 36, 0}, 3.4, {60, 36, 0}, 10, blue).limb({104, 36, 0}, 11, {126, 36, 0}, 3.4, blue);
    body.dye({74, 53, 8}, {64, 16, 30}, 0xf4f8ff, .3).dye({74, 37, 14}, {50, 1.8, 16}, 0xffc830, .2);
    Mass& hilt = fish.mass(finish::metal, 0);
    girdle(hilt, {129, 36, 0}, 9.5, 2.6, 0xffb01c);
    hilt.ball({129, 26, 0}, 3.4, 0xffb01c).ball({129, 46, 0}, 3.4, 0xffb01c);
    sideEye(fish, body, {{106, 31, 8}, 6.6, 0xffb818, blue, .35});
    paddle(fish.mass(sleek, 2), {94, 43, 14}, {68, 60 + 4 * swing(phase, 2), 16}, 5, 0x2c68e8);
    fish.put(figure);
}

// A carpet of the hall that has been under water for too long.
void ray(Figure& figure, double phase) {
    const double reach = 49 - 13 * pulse(phase);
    const auto edge = [&](double size) {
        const auto at = [&](double x, double y) { return Point{96 + (x - 96) * size, 52 + y * reach / 49 * size}; };
        return blob({at(154, 0), at(142, -13), at(122, -21), at(102, -36), {at(84, -49), corner}, at(70, -28), {at(44, -12), corner},
                     {at(44, 12), corner}, at(70, 28), {at(84, 49), corner}, at(102, 36), at(122, 21), at(142, 13)});
    };
    Sculpture ray;
    Mass& fringe = ray.mass(finish::silk, 0);
    for (const double side : {-1., 1.})
        for (double along = 0; along <= 1; along += .142) {
            const Vec from{lerp(82, 46, along), 52 + side * lerp(44, 12, std::pow(along, .8)) * reach / 49, 0};
            fringe.limb(from, 2, from + Vec{-12, side * 3, 0}, 2.2, 0xffc828);
        }
    Mass& body = ray.mass(finish::cloth, 7).plate(edge(1), 0, 9, 4, 0xb80828, {0, 8 * swing(phase)});
    body.ball({108, 52, 4}, {40, 15, 12}, 0xb80828).chain({{{50, 52, 0}, 5}, {{26, 52 + 4 * swing(phase), 0}, 3}, {{4, 52 - 5 * swing(phase), 0}, 1.4}}, 0xb01440);
    body.picture([&](cairo_t* c) {
        drawn(edge(.85), 0xffb010, 4)(c);
        painted(edge(.7), 0x0c5c78, drawn(edge(.7), 0x18c0b0, 5))(c);
        for (const double x : {72., 98.}) {
            painted(facet({{x - 11, 52}, {x, 40}, {x + 11, 52}, {x, 64}}), 0xffb818)(c);
            painted(facet({{x - 5, 52}, {x, 46.5}, {x + 5, 52}, {x, 57.5}}), 0xd01030)(c);
        }
    }, {0, 0, 160, 104});
    for (const double side : {-1., 1.}) {
        eye(ray, body, Joint({136, 52 + side * 11, 11}, {.turn = .3, .nod = side * .2}), {.at = {}, .radius = 6.4, .iris = 0xffc020, .lid = 0xb81440, .gaze = {.3, 0}, .open = .86, .lower = .8, .size = .74}, side);
        body.on({});
    }
    ray.put(figure);
}

// He brings his own candle.
void angler(Figure& figure, double phase) {
    Sculpture fish;
    const double jaw = 5 * pulse(phase), bob = 2.4 * swing(phase);
    constexpr Colour hide = 0x6a38c8;
    fin(fish, {{24, 58, 0}, -pi / 2 + .12 * swing(phase), 24, 6, 5, 1.5, 0xa078f0});
    fin(fish, {{58, 32, 0}, -.5, 24, 6, 4, 1, 0xa078f0});
    Mass& body = fish.mass(sleek, 7).ball({62, 59, 0}, {42, 36, 32}, hide).limb({78, 44, 0}, 22, {104, 48, 0}, 9, hide).limb({72, 78, 4}, 18, {108, 82 + jaw, 4}, 9, hide);
    body.dye({66, 96, 10}, {50, 20, 40}, 0xd8b8ff, .5);
    for (const Vec& spot : {Vec{36, 46, 24}, {46, 36, 22}, {34, 60, 28}, {56, 46, 30}}) body.dye(spot, {5, 4.4, 10}, 0x40189a, .2);
    body.blend(3).hollow(blob({{124, 54, corner}, {102, 55}, {78, 65}, {102, 75 + jaw}, {124, 76 + jaw, corner}}), 60, 2, 0x7a0c34);
    fangs(fish, body, {85, 59}, {109, 54}, 4, 12);
    fangs(fish, body, {89, 74 + jaw * .6}, {111, 76 + jaw}, 4, -11);
    sideEye(fish, body, {{84, 39, 17}, 11, 0x90d818, 0x5424a8, .35});
    fin(fish, {{50, 68, 31}, -2 + .4 * swing(phase, 2), 19, 5, 4, 1, 0xa078f0});
    fish.mass(sleek, 0).chain({{{76, 27, 0}, 3.2}, {{84, 10, 0}, 2.4}, {{104, 4, 0}, 2}, {{119, 13 + bob, 0}, 1.8}}, hide);
    fish.mass(finish::metal, 0).ball({119, 14 + bob, 0}, {8, 3.4, 8}, 0xffb01c).ball({119, 34 + bob, 0}, {8, 3.4, 8}, 0xffb01c);
    fish.mass({.gloss = .9, .focus = 40, .fuzz = .2, .glow = .7}, 0).ball({119, 24 + bob, 0}, {8, 10, 8}, 0xffc848);
    fish.put(figure);
    figure.lamp({119, 24 + bob}, 22, {0xffb838, .55});
}

}  // namespace art::fishing_castrevel2_multiplayer
