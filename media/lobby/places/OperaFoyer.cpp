#include "media/lobby/heroes/Cast.h"
#include "media/lobby/places/places.h"
#include "media/parts/Architecture.h"
#include "media/parts/Cloth.h"
#include "media/parts/Scenery.h"

namespace art {

namespace {

// The front of their box: velvet under a gilded rail, as wide as the stage's side.
void boxFront(Figure& p, Point rail, double half, double foot) {
    const auto at = [&](double x, double y) { return Point{rail.x + x * half, rail.y + y}; };
    const double bow = half * .14, high = foot - rail.y;
    const auto across = [&](double y) { return Line{at(-1, y), at(-.5, y + bow * .75), at(0, y + bow), at(.5, y + bow * .75), at(1, y)}; };
    Line front = across(0);
    front.front().corner = front.back().corner = true;
    front.push_back({at(.94, high), corner});
    front.push_back({at(0, high + bow * .6)});
    front.push_back({at(-.94, high), corner});
    p.add(matter::lacquer(4), blob(front), down(rail.y, foot + bow, {0xf8e4d0, 0xd8a890, 0x8a4a4c}));
    const double step = half / 3;
    for (int i = -2; i <= 2; ++i) {
        const Point heart = at(i * step / half, high * .5 + bow * (1 - i * i * .12));
        p.add(matter::forged(metal::gold, 2.4), oval(heart, step * .4, high * .27));
        p.add(matter::silk, oval(heart, step * .3, high * .2), 0xc0183c);
        p.add(matter::cast(metal::gold), star(heart, 4, high * .14, high * .05));
    }
    p.add(matter::cast(metal::gold), strand(across(high - 3), 8, 8));
    p.add(matter::silk, strand(across(1), 17, 17), 0xc81840);
    p.add(matter::cast(metal::gold), strand(across(11), 5, 5));
}

void bringOn(Layer& picture, greeter::Hero& guest, Point rail, double zoom) {
    enter(picture, guest, rail + Point{0, 26 * zoom}, zoom, 0x1c0410, {0xffc880, .75});
    Figure p(picture, {-120, -60, 1200, 820});
    boxFront(p, rail, 118 * zoom, rail.y + 112 * zoom);
    standInLight(p.canvas, rail.x < 480 ? 1 : -1, {0xffd080, .8}, {0x14020a, .6});
    place(picture, p.canvas, 7);
}

}  // namespace

// The stage is the only lamp in the house.
void operaFoyer(Layer& picture, Scene scene) {
    filled(along({0, 0}, {960, 0}, {0x4a1026, 0x5a142a, 0x5a1024, 0x5a142a, 0x4a1026}))(picture);
    painted(plate(250, 0, 460, 640), down(0, 640, {0x8a3a14, 0xffb048, 0xfff0b8, 0xffd070, 0x8a3a18}))(picture);
    glowSpot(picture, {480, 380}, 460, {0xffa040, .5});
    for (const double side : {-1., 1.}) {
        Figure p(picture, {-60, -60, 1080, 760});
        if (side < 0) curtain(p, 96, 300, -30, 660, 0x90102c, false);
        else curtain(p, 660, 864, -30, 660, 0x90102c, true);
        standInLight(p.canvas, -side, 0xffd890, {0x14020a, .85}, 6);
        place(picture, p.canvas, 9);
    }
    // A pelmet, the calm ground of the word mark.
    Figure p(picture, {-60, -60, 1080, 760});
    Line pelmet{{90, -40, corner}, {870, -40, corner}, {870, 150, corner}};
    for (int i = 4; i >= 0; --i) {
        const double x = 90 + i * 156.;
        pelmet.insert(pelmet.end(), {{x + 118, 208}, {x + 78, 222}, {x + 38, 208}, {x, i ? 186. : 150., corner}});
    }
    p.add(matter::silk, blob(pelmet), down(-40, 238, {0x24040e, 0x7a1230, 0xb01c3c}), folds({480, -900}, .76, 1100, 26, {0x2a0410, .5}, {0xff6a6a, .25}));
    p.add(matter::cast(metal::gold), drawn(curve(Line(pelmet.begin() + 2, pelmet.end())), white, 7));
    innerShadow(p.canvas, {0xffc070, .55}, {0, -7}, 9);  // lit from below
    place(picture, p.canvas, 8);
    motes(picture, 50, {250, 220}, {710, 600}, {0xffe0a0, 0xffb890}, 3.6);
    Layer row = picture.blank();  // the front one
    for (const auto& [x, size] : {std::pair{300., 50.}, {496., 58.}, {676., 48.}})
        painted(together({oval({x, 626}, size * .8, size), oval({x, 704}, size * 1.9, size), disc({x, 626 - size * .9}, size * (x < 600 ? .36 : .1))}),
                0x10030a)(row);
    innerShadow(row, {0xffb050, .8}, {0, 4}, 3);
    blur(row, 2.4);
    row.put(picture);
    settle(picture, scene, 0x1c040e);
    bringOn(picture, greeter::operaLady, {164, 556}, .94);
    bringOn(picture, greeter::operaGentleman, {824, 556}, .96);
}

}  // namespace art
