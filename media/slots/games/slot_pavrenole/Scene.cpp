// The background of the reels: a palace court between two towers. In free games, many lamps float through the air.
#include "media/paint/Noise.h"
#include "media/parts/Cheering.h"
#include "media/parts/Flames.h"
#include "media/parts/Masonry.h"
#include "media/parts/Plants.h"
#include "media/parts/Scenery.h"
#include "media/parts/Water.h"
#include "media/slots/games/slot_pavrenole/Symbols.h"

namespace art::slot_pavrenole {

// The point is the middle of the bowl's upper edge, where the flame also starts, and size is half
// the width. With 15 the bowl is 30 wide and 8.25 deep.
void oilLamp(Figure& figure, Point rim, double size) {
    figure.add(matter::cast(metal::gold), moved(scaled(blob("-1,0 | 1,0 | .6,.55 -.6,.55"), {0, 0}, size, size), rim));
    flame(figure, rim, size * 1.5);
}

// The point is the middle of the dome's foot, and all shapes are in units of half the width. For
// the towers, with 92 and 37, the gold tip reaches y 10.6. The tip goes in first so that the
// enamel hides its lower end, and the band last to cover the bottom edge.
static void dome(Figure& court, Point eaves, double half) {
    const auto placed = [&](const Shape& shape) { return moved(scaled(shape, {0, 0}, half, half), eaves); };
    court.add(matter::cast(metal::gold), placed(together({facet("0,-2.2 .1,-1.4 -.1,-1.4"), disc({0, -1.62}, .13)})));
    court.add(matter::enamel, placed(blob("0,-1.6 | .4,-1.25 .95,-.7 .76,0 | -.76,0 | -.95,-.7 -.4,-1.25")),
              around(eaves - Point{half * .4, half}, half * 1.7, {0x98fff0, 0x18b0b8, 0x0c4c88}),
              drawn(placed(together({curve("0,-1.6 .5,-.8 .3,0"), curve("0,-1.6 -.5,-.8 -.3,0"), curve("0,-1.6 0,0")})), 0xffe080, half * .07));
    court.add(matter::cast(metal::gold), placed(plate(-.92, -.1, 1.84, .2, .1)));
}

// The lamp hangs down from hook: the glass runs from .8 to 2.9 times half, and the gold point ends
// at 3.7. A lamp of 10 hung at y 112 therefore ends at 149.
static void glassLamp(Figure& tower, Point hook, double half, Colour glass) {
    const auto placed = [&](const Shape& shape) { return moved(scaled(shape, {0, 0}, half, half), hook); };
    tower.add(matter::cast(metal::gold), placed(together({wire("0,-1 0,.4", .16), facet("0,.1 .7,.8 -.7,.8"), facet("-.5,2.9 .5,2.9 0,3.7")})));
    tower.add(matter::glass, placed(blob("-.6,.8 | .6,.8 | 1.05,1.7 .55,2.9 | -.55,2.9 | -1.05,1.7")), around(hook + Point{0, half * 1.9}, half * 1.5,
              {{0, 0xfffff0}, {.4, mix(glass, white, .4)}, {1, glass}}),
              drawn(placed(together({curve("-.2,.8 -.4,1.7 -.2,2.9"), curve(".2,.8 .4,1.7 .2,2.9")})), 0xffe080, half * .1));
}

// A tower beside the reels, with a balcony under its dome, flowers over the rail, and lamps of coloured glass in the
// niche below.
static void tower(Figure& court, double x) {
    // This shifts sideways only. Heights are those of the whole scene, while x is counted from the
    // middle of the tower. Gradients and lamps do not pass through it and need x added.
    const auto placed = [&](const Shape& shape) { return moved(shape, {x, 0}); };
    const Paint stone = along({x - 38, 0}, {x + 38, 0}, {0xffdca0, 0xff9c80, 0xc84880});
    court.add(matter::paper, placed(plate(-37, 196, 74, 310)), stone, plaster({x - 37, 196, 74, 310}, 16, int(x)));
    court.mark(placed(plate(-30, 96, 60, 104)), down(96, 200, {0xd84820, 0xffa838, 0xfff0a0}));
    for (const double side : {-1., 1.}) {
        court.add(matter::silk, placed(blob({{side * 30, 96, corner}, {side * 4, 96, corner}, {side * 12, 130}, {side * 22, 152, corner},
                                             {side * 18, 196, corner}, {side * 30, 196, corner}})),
                  along({x, 0}, {x + side * 30, 0}, {0xff60b0, 0xb01070}));
        court.add(matter::porcelain, placed(plate(side * 31 - 4, 96, 8, 102, 2)), 0xfff0d8);
    }
    court.add(matter::forged(metal::gold, 2), placed(blob("-37,90 | 37,90 | 37,112 | 28,108 22,116 | 12,104 0,98 -12,104 | -22,116 | -28,108 -37,112 |")));
    dome(court, {x, 92}, 37);
    glassLamp(court, {x, 112}, 10, 0xff4838);
    // Inside this drawing the loop variable hides the function along, so no such gradient can be
    // made there. The loop sets six stars, from -30 to 30.
    court.add(matter::porcelain, placed(plate(-38, 186, 76, 26, 3)), 0x18b0a8, [&](cairo_t* c) {
        for (double along = -30; along < 34; along += 12) painted(placed(star({along, 200}, 4, 6.4, 2.6)), 0xfff0c0)(c);
    });
    for (const double y : {183., 211.}) court.add(matter::cast(metal::gold), placed(plate(-40, y, 80, 6, 3)));
    // One shape serves as the dark opening and as its gold rim, so both keep the same edge.
    const Shape niche = placed(blob("0,240 | 12,252 25,262 27,280 | 27,350 | -27,350 | -27,280 | -25,262 -12,252"));
    court.add(matter::paper, niche, down(240, 350, {0x5c1878, 0xb02c80, 0xff8840}));
    court.add(matter::cast(metal::gold), drawn(niche, white, 5));
    // The glows that scene adds later lie near the middle of the glass of these two lamps, for
    // example 268 + 19 against 288. Move them together.
    glassLamp(court, {x - 12, 268}, 10, 0x18b8e8);
    glassLamp(court, {x + 11, 292}, 12, 0xffb018);
    // A spring runs from the wall into a bowl of blue tiles.
    court.add(matter::forged(metal::gold, 3), star({x, 372}, 8, 15, 11));
    // The water ends at y 412, below the surface at 406, and the bowl added next hides its end.
    court.add(matter::glass, placed(strand({{0, 374}, {0, 392}, {0, 412}}, 7, 13)), 0xb8f8ff);
    court.add(matter::porcelain, placed(blob("-34,406 | 34,406 | 28,424 12,434 -12,434 -28,424")), down(406, 434, {0x58e8f0, 0x1888c0}));
    court.add(matter::cast(metal::gold), placed(oval({0, 406}, 36, 7)));
    court.add(matter::glass, placed(oval({0, 406}, 31, 4.6)), 0x88f0ff);
    foam(court, {{x - 12, 405}, {x, 403}, {x + 12, 405}}, 4);
    // The fixed seed gives the same flowers at every drawing, and as each call starts anew, both
    // towers get the same arrangement. An extra random number in the loop would change all the
    // flowers after it.
    SeededRandom random(3);
    for (int i = 0; i < 22; i++) {  // leaves and blossoms, which hang down further at both sides
        const double aside = random.between(-36, 36), fall = random.between(0, 1);
        // In the middle of the tower a leaf hangs at most 8 units below y 212, at the very side up
        // to 40.4.
        const Point at{x + aside, 212 + fall * (8 + std::abs(aside) * .9)};
        greenLeaf(court, at, at + dial(random.between(1.6, 4.6), 13), 4, {0x187030, 0x90e048});
        if (i % 4) blossom(court, at, random.between(6, 8.6), i % 3 ? 0xff2c90 : 0xffa020, 5, i);
    }
}

void scene(cairo_t* under, bool night) {
    // Everything is drawn on this layer, and the caller's canvas changes only with the put at the
    // end.
    Layer scene(under, {0, 0, sceneWidth, sceneHeight});
    sky(scene, night ? Tones{0x0c0838, 0x302078, 0x782878} : Tones{0x241c70, 0x9c3c90, 0xff9868},
        {{300, 30}, night ? 0x8070ffu : 0xffb070u, .5}, {.colour = 0xc860a0, .amount = night ? 0 : .3});
    stars(scene, night ? 150 : 70, night ? 250 : 120);
    Figure court(scene);
    const Area arcade{-10, 250, 980, 200};
    // The arches are details of the wall. Each is 40 wide and runs from y 290 to 441, where the
    // floor drawn later covers its lower edge.
    court.add(matter::paper, plate(arcade), down(250, 440, {0xfff4ec, 0xe0b8b0}), [&](cairo_t* c) {
        plaster(arcade, 16, 5)(c);
        for (double x = 20; x < 960; x += 58) {
            const Shape arch = moved(scaled(blob("0,0 | .45,.3 1,.7 1,1.2 | 1,3.6 | -1,3.6 | -1,1.2 | -1,.7 -.45,.3"), {0, 0}, 20, 42), {x, 290});
            painted(arch, down(290, 440, Tones{0x6c2858, 0xff9838, 0xffd878}))(c);
            drawn(arch, {0xa86858, .6}, 2.4)(c);
        }
    });
    court.add(matter::paper, plate(-10, 244, 980, 14), 0xf0a888);
    for (const Point at : Line("290,62 670,62 130,90 830,90")) {
        court.add(matter::paper, plate(at.x - 28, at.y, 56, 360), 0xffc8a8);
        dome(court, at, 30);
    }
    for (const double x : {31., 929.}) tower(court, x);
    // The floor has to come after the towers, because their walls run down to y 506 and it cuts
    // them off at 440.
    court.add(matter::paper, plate(-10, 440, 980, 140), down(440, 570, {0xc0608c, 0x581c58}));
    court.add(matter::cast(metal::gold), plate(-10, 436, 980, 7));
    // The court is still on a canvas of its own here, so the tint leaves the sky and the stars as
    // they are. At night it is much stronger, .4 against .06.
    tint(court.canvas, filled(night ? Colour(0x301868, .4) : Colour(0x7030a0, .06)));
    place(scene, court.canvas, 3);
    // The court must be placed before this, or there would be nothing of it to reflect. The glows,
    // lamps and figures that follow get no reflection.
    reflect(scene, 440, .4, 0);  // polished marble reflects the court
    for (const double x : {31., 929.}) {
        glowSpot(scene, {x, 140}, 60, {0xffa040, .4});
        for (const Point lamp : Line("-12,288 11,316")) glowSpot(scene, Point{x, 0} + lamp, 34, {0xffa040, .25});
    }
    SeededRandom random(11);
    for (int i = 0; i < 16; i++) {  // a few floating lamps
        // Lamps take turns between the left and right edge, which keeps them clear of the middle.
        // Braces evaluate their values from left to right, so x always gets its random number
        // before y; a plain function call would not promise that.
        const Point at{i % 2 ? random.between(4, 84) : random.between(876, 956), random.between(4, 90)};
        const double size = random.between(5, 9);
        glowSpot(scene, at, size * 4, {0xffb040, .8});
        painted(blob({at + Point{-size * .8, -size}, at + Point{size * .8, -size}, at + Point{size * .6, size}, at + Point{-size * .6, size}}),
                down(at.y - size, at.y + size, {0xff9838, 0xfff0a0}))(scene);
    }
    if (night) motes(scene, 260, {0, 0}, {960, 500}, {0xffc040, 0xff9030}, 6);
    // This works on what has been painted so far. The glow at the towers' feet, the cub and the
    // woman come later and keep their own colours.
    grade(scene, .12, 1.1, .05);
    for (const double x : {31., 929.}) glowSpot(scene, {x, 456}, 62, {0xff8850, .7});
    placed([](cairo_t* c) { drawnSymbol(c, tigerCub).put(c); }, {-3, 428}, .46)(scene);
    Figure visitor(scene);  // a woman who carries one more lamp
    // The size has to match the 300 x 480 units in which lampBearer draws.
    pasted(visitor, {300, 480}, {857, 309}, .85, lampBearer);
    place(scene, visitor.canvas, 3);
    scene.put(under);
}

}  // namespace art::slot_pavrenole
