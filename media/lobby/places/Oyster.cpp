#include "media/lobby/places/Motifs.h"
#include "media/lobby/places/places.h"
#include "media/parts/Folk.h"
#include "media/parts/Gems.h"
#include "media/parts/Scenery.h"
#include "media/parts/Water.h"
#include "media/parts/Wings.h"

namespace art {

namespace oyster {

constexpr Point hinge{480, 470}, lamp{166, 476};

// Mother of pearl in ribs that fan out from the hinge; `up` is negative for the lower half.
void valve(Layer& picture, double across, double up, int ribs) {
    const Tones nacre{0xffe4ee, 0xf0b8d8, 0xd0c0f4, 0xa8ece4, 0xfff4dc, 0xffe4ee};
    Layer shell = picture.blank();
    perPixel(shell, [&](double x, double y) {
        const double dx = (x - hinge.x) / across, dy = (hinge.y - y) / up;
        if (dy < -.01) return Colour(0, 0.);
        const double way = std::atan2(dx, std::max(dy, 0.)), turn = way * ribs + pi / 2, rib = std::abs(std::sin(turn));
        const double out = std::hypot(dx, dy) / (.93 + .07 * std::sqrt(rib));
        const double sheen = std::fmod(out * .9 + way * .35 + rib * .1 + 1, 1);
        const double light = (.86 + .14 * std::sqrt(rib) + .07 * std::sin(2 * turn) * out + .012 * std::sin(out * 130)) * lerp(.72, 1, smooth(0, .55, out));
        Colour colour = mix(0x8a4a8a, toneAt(nacre, sheen), std::min(1., light * light));
        colour = mix(colour, mix(0xc8689a, 0xfff0f4, std::sqrt(rib) * smooth(1, .955, out)), smooth(.92, .935, out));
        return alpha(colour, smooth(1, .996, out));
    });
    shadow(picture, shell, {0x0c2c4a, .6}, {0, 6}, 14);
    shell.put(picture);
}

// Light glides around a pearl in bands of rose, gold and green.
void largePearl(Figure& p, Point at, double radius) {
    p.add({.depth = .5, .ambient = .95, .diffuse = .3, .gloss = .3, .focus = 30, .rim = .5}, disc(at, radius),
          around(at - Point{radius * .3, radius * .36}, at, radius, {{0, white}, {.34, 0xfff8ec}, {.55, 0xffd8e4}, {.72, 0xd8c8fa}, {.86, 0xa8f0e4},
                                                                     {1, 0xffc0d8}}));
    p.smudge(oval(at - Point{radius * .36, radius * .44}, radius * .26, radius * .17, -.7), white, radius * .03);
    p.mark(disc(at - Point{radius * .02, radius * .62}, radius * .06), white);
    p.smudge(drawn(arc(at, radius * .8, .5, 1.7), {0xffffff, .85}, radius * .07), radius * .04);
}

// She rests on her tail, and shows what she has found.
void mermaid(Figure& p) {
    constexpr Face look{.centre = {0, 42}, .size = 17, .skin = 0xffd4b4, .lips = 0xf0405a, .iris = 0x12a89a, .lidColour = 0x48b8c8, .eyeSize = 1.2,
                        .smile = .8, .turn = .3, .wing = 1.3};
    constexpr Hue violet{0xe8c0ff, 0x9a5ae8, 0x3c1a80};
    const Hair hair{violet, Cut::waves, -.3};
    const Colour skin = look.skin;
    tail(p, "-8,30 -30,60 -34,100 -26,140 -40,172", 22, 5, violet);
    tail(p, "6,30 24,62 30,96 24,126 34,150", 18, 4, violet);
    hairBehind(p, look, hair);
    neck(p, look, 78, 13);
    p.add(matter::skin, motif::bust(skin, all({arm({{-21, 88}, {-36, 116}, {-24, 146}}, 11, skin), openHand({{-24, 144}, 1.1, 15, skin, -1, .1}),
                                               arm({{21, 88}, {44, 112}, {62, 88}}, 11, skin), openHand({{61, 90}, -1.1, 17, skin, -1, .2})})));
    const Tones fin{0xff8a6a, 0xff5a9a, 0xffe08a};
    for (const double way : {-.75, -.3, .15, .6})
        p.add(matter::petal, leaf({-66, 214}, Point{-66, 214} + dial(way - .35, 56 - std::abs(way) * 14), 12), along({-66, 214}, {-80, 150}, fin));
    p.add(matter::silk, strand("0,152 14,180 4,214 -28,232 -58,222 -66,206", 54, 11), along({20, 150}, {-66, 220}, {0xffc06a, 0xff6a6a, 0xd8408a}),
          plumage({-90, 130}, {50, 260}, 11, 9, [](Point on) { return mix(0xffc87a, 0xe8508a, smooth(150, 240, on.y)); }));
    for (const double side : {-1., 1.})
        p.add(matter::pearl, scaled(blob("1,108 | 2,96 11,90 21,95 | 24,104 14,116 |"), {0, 0}, side, 1), 0xffd070, [side](cairo_t* c) {
            for (double x = 3; x < 24; x += 4) drawn(curve({{side * x, 92}, {side * 12, 116}}), {0xa85a14, .7}, 1)(c);
        });
    beadString(p, "-15,80 -8,87 0,90 8,87 15,80", 2, {0xfff4f0, 0xffdce8});
    for (const double x : {-20., -12., -4., 4., 12., 20.}) p.add(matter::petal, leaf({x, 146}, {x * 1.2, 168}, 6), 0xffe8a0);
    largePearl(p, {72, 70}, 15);
    p.lamp({72, 70}, 30, {0xfff0d0, .7});
    face(p, look);
    hairBefore(p, look, hair);
    p.add(matter::petal, star({15, 24}, 5, 9, 4.4, .3), 0xffa02a);
}

void coral(Figure& p, Dice& dice, Point foot, double way, double length, Colour colour) {
    const Point tip = foot + dial(way, length);
    p.add(matter::wax, wire({foot, between(foot, tip, .5) + Point{dice.between(-5, 5), 0}, tip}, length * .2 + 3), colour);
    if (length < 26) return;
    for (double side : {-1., 1.}) coral(p, dice, tip, way + side * dice.between(.3, .6), length * .7, mix(colour, white, .14));
}

}  // namespace oyster

void oysterRoom(Layer& picture, Scene scene) {
    using oyster::lamp;
    filled(down(0, 640, {0x58cfc6, 0x2c8aa8, 0x24406a}))(picture);
    rays(picture, {480, -160}, 0xe8fff8, .6, 700);
    oyster::valve(picture, 520, 470, 15);
    oyster::valve(picture, 540, -176, 13);

    Figure p(picture, {-40, -40, 1040, 720});
    const Drawing pleats = [](cairo_t* c) {
        for (double x = -400; x < 1400; x += 56)
            painted(leaf({lerp(480, x, .45), 446}, {x, 620}, 5, (480 - x) * .03), {0x0c5a78, .3})(c);
    };
    p.add(matter::cloth, blob("50,490 200,452 480,446 760,452 910,490 790,556 480,588 170,556"),
          around({240, 470}, 700, {0x8af0e0, 0x38b8bc, 0x2478a0}), pleats);
    p.smudge(oval(lamp + Point{14, 66}, 70, 15), {0x0c3c5a, .6}, 6);
    for (const auto& [from, to, sag] : {std::tuple<Point, Point, double>{{30, 250}, {236, 70}, 78}, {{724, 70}, {930, 250}, 78},
                                        {{236, 70}, {480, 14}, 44}, {{480, 14}, {724, 70}, 44}})
        beadString(p, motif::sagging(from, to, sag), 7, {0xfff4f0, 0xffdce8});
    for (const Point at : {Point{236, 70}, {724, 70}, {30, 250}, {930, 250}}) {
        beadString(p, {at, at + Point{0, 40}, at + Point{0, 84}}, 5.5, {0xd0fff8, 0xfff4f0});
        pearl(p, at, 15);
        pearl(p, at + Point{0, 98}, 11, 0xffc8dc);
    }
    Dice dice(3);
    oyster::coral(p, dice, {930, 650}, -.2, 84, 0xff6a7a);
    oyster::coral(p, dice, {820, 670}, -.1, 54, 0x38c8b8);
    oyster::coral(p, dice, {20, 670}, .25, 58, 0xff8a6a);
    for (const auto& [x, y, size] : {std::tuple{742., 500., 30.}, {790., 520., 20.}, {706., 532., 16.}, {290., 540., 18.}})
        oyster::largePearl(p, {x, y}, size);
    place(picture, p.canvas, 4);

    glowSpot(picture, lamp, 230, {0xfff0e0, .16});
    Figure light(picture, {0, 0, 960, 640});
    if (scene == Scene::login)  // elsewhere buttons or a board would hide her
        light.stamp(placed([](cairo_t* c) {
            Figure woman(c, Area{-120, -20, 240, 300});
            oyster::mermaid(woman);
            woman.outline({0x3a1c4a, .9}, .8);
            place(c, woman.canvas, 0);
        }, {138, 168}, 1.66));
    else
        oyster::largePearl(light, lamp, 76);
    for (int i = 0; i < 22; ++i) bubble(light, {i % 2 ? dice.between(10, 190) : dice.between(770, 950), dice.between(10, 400)}, dice.between(3, 12));
    shadow(picture, light.canvas, {0xfffbe8, .9}, {0, 0}, 14);
    light.canvas.put(picture);
    motes(picture, 60, {0, 0}, {960, 600}, {0xffffff, 0xfff0c8}, 4);
    if (scene == Scene::home) filled({0x2418a0, .24})(picture);  // white signs stand on the pale shell
    settle(picture, scene, 0x3b4a66);
}

}  // namespace art
