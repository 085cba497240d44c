// A draw studio: a blue curtain, spotlights, and two glass drums full of numbered balls.
#include "media/fourd/FourDLook.h"
#include "media/parts/Folk.h"
#include "media/parts/Scenery.h"

namespace art {

static void studioCurtain(cairo_t* c) {
    Layer cloth(c);
    perPixel(cloth, [](double x, double y) {
        const double fold = std::sin(x / 9.5 + 3 * noise(x / 70, y / 500, 3));
        const double lamp = std::exp(-std::pow((x - 480) / 520, 2)) * (.55 + y / 1000);
        return mix(0x061548, 0x2f74f0, std::clamp(lamp * (.62 + .38 * fold), 0., 1.));
    });
    cloth.put(c);
}

constexpr std::uint32_t ballColours[] = {0xffd23c, 0xf0324a, 0x20b85a, 0xff7a1a, 0x9a5cf8, 0xf4f6ff};

static void numberedBall(Figure& figure, Point at, double radius, int number) {
    figure.add(matter::lacquered, disc(at, radius), ballColours[std::size_t(number) % std::size(ballColours)],
               all({painted(disc(at, radius * .6), white), painted(lettering(std::to_string(number % 10), {typeface::heavy, radius * .96}, at), 0x141c44)}));
}

// A slender machine, 80 wide, in which the balls fly; one leaves it at the top.
static void blower(Figure& figure, double x, double top, int seed) {
    figure.add(matter::forged(metal::gold, 4), blob({{x - 36, top + 330, corner}, {x - 22, top + 268}, {x + 22, top + 268}, {x + 36, top + 330, corner}}));
    figure.add(matter::forged(metal::gold, 3), plate(x - 40, top + 326, 80, 16, 6));
    figure.mark(plate(x - 35, top + 66, 70, 206, 35), along({x - 35, 0}, {x + 35, 0},
        {{0, {0xe8f8ff, .75}}, {.25, {0x9fd0ff, .2}}, {.8, {0x9fd0ff, .3}}, {1, {0xe8f6ff, .8}}}));
    Dice dice(seed);
    for (int i = 0; i < 13; ++i) {
        const double y = i < 8 ? top + 250 - 19 * (i / 3) : dice.between(top + 92, top + 180);
        numberedBall(figure, {x + (i < 8 ? 19. * (i % 3 - 1) : dice.between(-18, 18)), y}, 11, i * 7 + seed);
    }
    figure.add(matter::cast(metal::gold), drawn(plate(x - 35, top + 66, 70, 206, 35), white, 5));
    figure.mark(drawn(curve({{x - 23, top + 106}, {x - 25, top + 210}}), {0xffffff, .8}, 5));
    figure.add(matter::cast(metal::gold), plate(x - 13, top + 50, 26, 20, 5));
    numberedBall(figure, {x, top + 28}, 19, seed);
}

// The host holds up a golden ticket, and the great drum spits out what has won.
static void gala(Layer& stage, const Area& area) {
    const double middle = area.x + area.w / 2, foot = area.y + area.h;
    for (const double x : {-330., -120., 120., 330.})
        added(painted(facet({{middle + x - 8, area.y - 60}, {middle + x + 8, area.y - 60}, {middle + x * .4 + 90, foot}, {middle + x * .4 - 90, foot}}),
                      down(area.y - 60, foot, {{0, {0xfff0b0, .5}}, {1, {0xbfe0ff, .05}}})))(stage);
    painted(oval({middle, foot - 8}, area.w * .42, 26), down(foot - 34, foot + 18, {0xffd860, 0xa05c10}))(stage);
    painted(oval({middle, foot - 14}, area.w * .41, 22), down(foot - 36, foot + 8, {0x4a78f0, 0x142c88}))(stage);
    Figure show(stage, area.grown(30));
    const Point drum{middle - 130, area.y + 130};
    show.add(matter::forged(metal::gold, 5), facet({drum + Point{-24, 84}, drum + Point{24, 84}, {drum.x + 52, foot - 14}, {drum.x - 52, foot - 14}}));
    show.mark(disc(drum, 92), around(drum, 92, {{0, {0x9fd0ff, .12}}, {.85, {0x9fd0ff, .3}}, {1, {0xe8f6ff, .8}}}));
    Dice dice(5);
    for (int i = 0; i < 22; ++i) numberedBall(show, drum + dial(i < 15 ? dice.between(1.9, 4.4) : dice.between(-1.2, 1.2), dice.between(.25, .78) * 92), 14, i);
    show.add(matter::cast(metal::gold), ring(drum, 96, 89));
    show.mark(drawn(arc(drum, 78, -2.7, -1.8), {0xffffff, .6}, 7));
    for (int i = 0; i < 5; ++i) numberedBall(show, drum + Point{-118. - 42 * i + 8 * i * i, -70. + 46 * i - 20 * (i % 2)}, 20 - i, i + 2);
    const Face host{.centre = {middle + 112, area.y + 74}, .size = 31, .skin = 0xf4c094, .iris = 0x2a6ac0, .eyeSize = 1.1, .smile = 1, .man = true, .turn = -.3,
        .wry = .5};
    halfLength(show, host, {hairHue::black, Cut::cropped, .5}, foot - 22, {0xff9ae0, 0xc828a0, 0x5a0c50});
    for (int glint = 0; glint < 40; ++glint) {
        const Point at{host.centre.x + dice.between(-56, 56), dice.between(area.y + 146, foot - 34)};
        show.mark(star(at, 4, dice.between(2, 5), 1), {0xffffff, .9});
    }
    for (const double side : {-1., 1.}) show.add(matter::silk, leaf({host.centre.x, area.y + 136}, {host.centre.x + side * 21, area.y + 130 + 6 * side}, 8),
        0xffd23c);
    const Point hand{middle + 214, area.y + 44};
    show.add(matter::paper, turned(plate(hand.x - 16, hand.y - 62, 110, 58, 6), hand, -.14), down(hand.y - 66, hand.y, {0xfffbe0, 0xffd860, 0xf0a828}));
    show.mark(turned(star({hand.x + 38, hand.y - 33}, 5, 17, 7.4), hand, -.14), 0xd8283c);
    holdingArm(show, {host.centre.x + 50, area.y + 160}, {middle + 206, area.y + 130}, hand, 30, host.skin, {0xc828a0});
    holdingArm(show, {host.centre.x - 52, area.y + 164}, {host.centre.x - 88, area.y + 206}, {host.centre.x - 52, area.y + 226}, 30, host.skin, {0x8a1870});
    show.add(matter::forged(metal::gold, 4), blob({{middle + 30, foot - 62, corner}, {middle + 194, foot - 62, corner}, {middle + 178, foot - 6, corner},
        {middle + 46, foot - 6, corner}}));
    show.add(matter::lacquer(3), facet({{middle + 42, foot - 54}, {middle + 182, foot - 54}, {middle + 170, foot - 14}, {middle + 54, foot - 14}}), 0x1c3ca8);
    show.add(matter::forged(metal::gold, 2), star({middle + 112, foot - 34}, 5, 16, 7));
    place(stage, show.canvas, 4);
    for (int i = 0; i < 90; ++i) {
        const Point at{area.x + dice.between(0, area.w), area.y + dice.between(-20, area.h - 20)};
        painted(turned(plate(at.x - 4, at.y - 2, 9, 5, 1), at, dice.between(0, pi)), ballColours[i % 5])(stage);
    }
}

static void studio(cairo_t* c) {
    studioCurtain(c);
    for (const double x : {120., 840.})
        added(painted(facet({{x - 14, 60}, {x + 14, 60}, {x < 480 ? 800. : 540., 600}, {x < 480 ? 420. : 160., 600}}),
                      down(60, 600, {{0, {0xbfe0ff, .3}}, {1, {0xbfe0ff, .02}}})))(c);
    painted(plate(0, 520, 960, 120), down(520, 640, {0x1a3a94, 0x050c30}))(c);
    painted(plate(0, 518, 960, 4), 0xffd23c)(c);
}

static void studioLamps(cairo_t* c, const Line& way) {
    for (const Point at : placesAlong(way, 30)) {
        glowSpot(c, at, 11, {0xffd23c, .6});
        painted(disc(at, 3.2), 0xfffbe0)(c);
    }
}

FourDLook studioLook() {
    return {.glass = {0x8fb4ff, 0x14358c, 0x071545},
            .button = {0x9ad0ff, 0x2a6ae0, 0x0c2f86},
            .accent = {0xffa8ec, 0xd428a4, 0x660a54},
            .metal = &metal::gold,
            .scene = studio,
            .band = [](cairo_t* c, const Area& a) { studioLamps(c, {{a.x + 15, a.middle().y}, {a.x + a.w - 15, a.middle().y}}); },
            .border = [](cairo_t* c, const Area& a) {
                const double right = a.x + a.w, bottom = a.y + a.h;
                studioLamps(c, {{a.x + 16, a.y, corner}, {right - 16, a.y, corner}});
                studioLamps(c, {{a.x + 16, bottom, corner}, {right - 16, bottom, corner}});
                for (const double x : {a.x, right}) studioLamps(c, {{x, a.y + 22, corner}, {x, bottom - 22, corner}});
            },
            .paper = {0xffffff, 0xfff2d4, 0xb89a64},
            .sides = [](cairo_t* c, const Area& a) {
                Figure machines(c, a);
                blower(machines, a.x + 37, a.y + 40, 1);
                blower(machines, a.x + a.w - 37, a.y + 40, 4);
                machines.outline({0x060c30, .9}, 1.4);
                place(c, machines.canvas, 4);
            },
            .show = gala};
}

}  // namespace art
