// The court with its fountains and, in free games, with a thousand oil lamps.
#include "media/paint/Noise.h"
#include "media/parts/Flames.h"
#include "media/parts/Masonry.h"
#include "media/parts/Scenery.h"
#include "media/parts/Water.h"
#include "media/slots/games/slot_pavrenole/Symbols.h"

namespace art::slot_pavrenole {

void oilLamp(Figure& figure, Point rim, double size) {
    figure.add(matter::cast(metal::gold), moved(scaled(blob("-1,0 | 1,0 | .6,.55 -.6,.55"), {0, 0}, size, size), rim));
    flame(figure, rim, size * 1.5);
}

// Deep in the wall, behind a screen of carved marble; a curtain glows in the room.
static void window(cairo_t* c, const Shape& arch, Point middle, double half, bool night) {
    const double top = middle.y - half * .8, foot = middle.y + half * .8, mesh = half * .2;
    drawn(arch, night ? 0xa05c68 : 0xd89c80, half * .13)(c);
    painted(arch, down(top, foot, night ? Tones{0xa83c18, 0xff9830, 0xffe080} : Tones{0x0c2c48, 0x1c6c80, 0xf0b070}), [&](cairo_t* c) {
        for (double x = -4; x <= 4; x++)
            for (const double lean : {-1., 1.})
                drawn(curve({{middle.x + x * mesh - lean * half, top}, {middle.x + x * mesh + lean * half, foot}}),
                      night ? Colour(0x6c2830, .8) : Colour(0xf8e4d0, .75),
                      half * .035)(c);
        drawn(moved(arch, Point{half, half} * -.05), {0x180c28, .55}, half * .16)(c);  // the wall's shade
    })(c);
    painted(plate(middle.x - half * .68, foot, half * 1.36, half * .13, 2), night ? 0xc07868 : 0xfff4e4)(c);
}

static void pavilion(Figure& court, Point eaves, double half, bool night) {
    const auto put = [&](const Shape& shape) { return moved(scaled(shape, {0, 0}, half, half), eaves); };
    const Paint marble = along(eaves - Point{half, 0}, eaves + Point{half, 0}, {0xfffaf0, 0xe8c8b8});
    court.add(matter::cast(metal::gold), put(facet("0,-2.1 .08,-1.4 -.08,-1.4")));
    court.add(matter::porcelain, put(blob("0,-1.6 | .4,-1.25 .95,-.7 .76,0 | -.76,0 | -.95,-.7 -.4,-1.25")), marble);
    court.add(matter::paper, put(plate(-.95, 0, 1.9, 13)), marble, [&](cairo_t* c) {
        plaster({eaves.x - half, eaves.y, 2 * half, half * 13}, half * .25, int(eaves.x))(c);
        for (double y = .4; y < 12; y += 2.2) window(c, put(moved(blob("0,0 | .3,.25 .55,.6 .55,1.6 | -.55,1.6 | -.55,.6 -.3,.25"), {0, y})),
                                                     eaves + Point{0, y + .8} * half, half, night);
    });
    court.add(matter::paper, put(plate(-1.15, -.05, 2.3, .18)), 0xe89868);
}

void scene(cairo_t* under, bool night) {
    Layer scene(under, {0, 0, sceneWidth, sceneHeight});
    sky(scene, night ? Tones{0x0c0838, 0x302078, 0x782878} : Tones{0x241c70, 0x9c3c90, 0xff9868},
        {{300, 30}, night ? 0x8070ffu : 0xffb070u, .5}, {.colour = 0xc860a0, .amount = night ? 0 : .3});
    stars(scene, night ? 150 : 70, night ? 250 : 120);
    Figure court(scene);
    const Area arcade{-10, 250, 980, 200};
    court.add(matter::paper, plate(arcade), down(250, 440, {0xfff4ec, 0xe0b8b0}), [&](cairo_t* c) {
        plaster(arcade, 16, 5)(c);
        for (double x = 20; x < 960; x += 58) {
            const Shape arch = moved(scaled(blob("0,0 | .45,.3 1,.7 1,1.2 | 1,3.6 | -1,3.6 | -1,1.2 | -1,.7 -.45,.3"), {0, 0}, 20, 42), {x, 290});
            painted(arch, down(290, 440, Tones{0x6c2858, 0xff9838, 0xffd878}))(c);
            drawn(arch, {0xa86858, .6}, 2.4)(c);
        }
    });
    court.add(matter::paper, plate(-10, 244, 980, 14), 0xf0a888);
    for (const Point at : Line("290,62 670,62 130,90 830,90")) pavilion(court, at, 30, true);
    for (const double x : {32., 928.}) pavilion(court, {x, 108}, 42, true);
    court.add(matter::paper, plate(-10, 440, 980, 140), 0xf8e4d4);
    tint(court.canvas, filled(night ? Colour(0x301868, .5) : Colour(0x7030a0, .16)));
    for (const double y : {102., 196., 288., 384., 480.})  // a thousand of them, on every ledge
        for (const double x : {10., 32., 54., 906., 928., 950.})
            if (night || int(x + y) % 4 < 3) oilLamp(court, {x, y}, 9);
    place(scene, court.canvas, 3);
    reflect(scene, 440, .4, 0);  // in polished marble
    Figure fountains(scene);
    for (const double x : {30., 930.}) {
        for (const double side : {-1., -.5, .5, 1.})
            fountains.add(matter::glass, strand({{x, 420}, {x + side * 10, 372}, {x + side * 26, 384}, {x + side * 34, 446}}, 2, 4), 0xa0ecff);
        fountains.add(matter::porcelain, together({plate(x - 6, 414, 12, 40), oval({x, 416}, 20, 6), oval({x, 462}, 54, 18)}), 0xfffaf0,
                      painted(oval({x, 458}, 46, 10), 0x28b8d8));
    }
    tint(fountains.canvas, filled({0x481c70, .35}));
    place(scene, fountains.canvas, 3);
    for (const double y : {102., 196., 288., 384., 480.})
        for (const double x : {32., 928.}) glowSpot(scene, {x, y - 14}, 72, {0xff9c38, .42});
    Dice random(11);
    for (int i = 0; i < 16; i++) {  // some have been let go
        const Point at{i % 2 ? random.between(4, 84) : random.between(876, 956), random.between(6, 200)};
        const double size = random.between(5, 9);
        glowSpot(scene, at, size * 4, {0xffb040, .8});
        painted(blob({at + Point{-size * .8, -size}, at + Point{size * .8, -size}, at + Point{size * .6, size}, at + Point{-size * .6, size}}),
                down(at.y - size, at.y + size, {0xff9838, 0xfff0a0}))(scene);
    }
    if (night) motes(scene, 260, {0, 0}, {960, 500}, {0xffc040, 0xff9030}, 6);
    grade(scene, .12, 1.06, .22);
    for (const double x : {31., 929.}) {  // the court's cubs watch over it
        painted(disc({x, 462}, 58), fading({x, 462}, 58, {0x38104c, .9}))(scene);
        placed(x < 480 ? Drawing([](cairo_t* c) { drawnSymbol(c, tigerCub).put(c); }) : mirrored([](cairo_t* c) { drawnSymbol(c, tigerCub).put(c); }),
               {x - 31, 432}, .42)(scene);
    }
    scene.put(under);
}

}  // namespace art::slot_pavrenole
