// The backgrounds: a coral reef at noon and, in free games, glowing by night. In the bonus, the reef has a ledge for
// each shell.
#include "media/parts/Cheering.h"
#include "media/parts/Ground.h"
#include "media/parts/Reef.h"
#include "media/parts/Rock.h"
#include "media/parts/Scales.h"
#include "media/parts/Scenery.h"
#include "media/parts/Water.h"
#include "media/slots/games/slot_dormelin/Symbols.h"
#include "media/slots/SlotLook.h"

#include <tuple>

namespace art::slot_dormelin {

// Paints the reef in layers from the far water to the near corals, and this palette is what turns
// one set of drawing functions into day or night. scene() and bonusScene() both start with
// seaFloor() and later call coralWalls(), which sets ledges at the sides and lets growth() choose
// what lives on them. growth() picks the form and the colour from a running number, so neighbours
// differ without any randomness. It needs four entries in corals. The bonus uses the daylight
// palette and places its own rows of ledges in between.
struct Water {
    Tones depth;
    Colour light, far, sand;
    std::vector<Colour> corals;
    double glow;  // glow of the corals
};

// A glow of 0 means that the blurred copy of light in coralWalls() adds nothing by day.
static const Water sunlit{{0x9af4f0, 0x1cb8d8, 0x0a78b8, 0x0a5c98}, 0xf0fff0, 0x0c6ca8, 0xf8e4b0, {0xff6a58, 0xffb838, 0xf058b0, 0xa868f0}, 0};
static const Water dark{{0x142c78, 0x0c1454, 0x080a34, 0x040420}, 0x4c78e0, 0x0c1c58, 0x28306c, {0xff48c8, 0x38ffd0, 0xb8ff48, 0x58a8ff}, .9};

// The net of light that waves throw.
static void caustics(Layer& scene, double top, double bottom, Colour light) {
    // Only this strip is computed pixel by pixel, as wide as the scene.
    Layer net(scene, {0, top, sceneWidth, bottom - top});
    perPixel(net, [&](double x, double y) {
        // The ridge is 1 where the noise is .5 and drops on both sides of it. The ninth power
        // leaves only thin bright lines: .9 becomes .39, but .5 only .002. The larger divisor for
        // x stretches the net sideways. A strip that starts at 0 is the surface and fades
        // downwards; one further down lies on the sand and gets stronger towards the viewer.
        const double ridge = 1 - std::abs(2 * noise(x / 46, y / 13, 4) - 1), t = (y - top) / (bottom - top);
        return alpha(light, std::pow(ridge, 9) * .4 * (top > 0 ? t : 1 - t));
    });
    net.put(scene);
}

static void school(Layer& scene, Point middle, Colour colour) {
    // The position serves as the seed, so the two schools differ from each other but look the same
    // in each drawing.
    SeededRandom random(int(middle.x));
    for (int i = 0; i < 22; i++)
        placed(painted(together({oval({0, 0}, 6, 2.6), facet("4,0 10,-3 10,3")}), colour), middle + Point{random.between(-80, 80), random.between(-26, 26)},
               random.between(.7, 1.3))(scene);
}

static void seaFloor(Layer& scene, const Water& water, double floor) {
    sky(scene, water.depth, {{420, -20}, water.light, .6}, {.colour = black});
    caustics(scene, 0, 130, water.light);
    sideRocks(scene, {.y = floor + 30, .rise = 240, .free = 60, .crest = mix(water.far, toneAt(water.depth, .3), .5), .foot = water.far, .seed = 8});
    school(scene, {300, floor - 190}, alpha(water.light, .35));
    school(scene, {690, floor - 110}, {0xffe070, .55});
    // The fade reaches down to 570 for any floor: 130 units from a floor at 440, 30 from one at
    // 540.
    ridge(scene, {.y = floor, .height = 16, .width = 260, .crest = mix(water.sand, water.far, .65), .foot = water.sand, .fade = 570 - floor, .roughness = 0});
    // Has to follow the ridge, or the sand would cover the light that falls on it.
    caustics(scene, floor + 10, sceneHeight, water.light);
    rays(scene, {420, -60}, water.light, .35, 520);
}

// A coral with thick soft fingers, open with white polyps.
static void fingerCoral(Figure& figure, Point root, double height, Colour colour) {
    const Paint tone = down(root.y - height, root.y, {{0, mix(colour, white, .6)}, {.45, colour}, {1, colour * .6}});
    // The outer fingers come first and the middle ones last, so the middle stands in front. The
    // last one is short and leaves the fingers behind it visible.
    for (const auto& [lean, reach] : {std::pair{-.86, .6}, {.9, .62}, {-.56, .84}, {.6, .8}, {-.24, .97}, {.3, .93}, {.02, .74}}) {
        const Point tip = root + dial(lean, height * reach);
        // The middle point leans 1.3 times as far as the tip, so a finger first spreads outwards
        // and then bends up.
        const Line finger{root, root + dial(lean * 1.3, height * reach * .46), tip};
        figure.add(matter::hide, together({strand(finger, height * .17, height * .14), disc(tip, height * .086)}), tone,
                   spots(180, root - Point{height, height * 1.1}, root + Point{height, 0}, height * .012, height * .024, {0xffffff, .8},
                         int(root.x + reach * 9)));
    }
}

static void brainCoral(Figure& figure, Point root, double half, Colour colour) {
    // The shapes below are drawn with a half width of 1 around the origin. Scaling has to come
    // before moving, or the distance to the origin would be scaled as well.
    const auto laid = [&](const Shape& shape) { return moved(scaled(shape, {0, 0}, half, half), root); };
    std::vector<Shape> grooves;
    for (double ring = .2; ring < 1.2; ring += .19) {
        Line groove;
        // The sine bends a ring by up to .05, and its shift with the ring keeps neighbouring
        // grooves from running parallel. The limit 1.71 lets the last point at 1.7 survive
        // rounding errors.
        for (double angle = -1.7; angle < 1.71; angle += .17) groove.push_back(dial(angle, ring + .05 * std::sin(angle * 11 + ring * 20)) + Point{0, -.1});
        grooves.push_back(curve(groove));
    }
    figure.add(matter::hide, laid(blob("-1,.1 | -1,-.4 -.64,-.88 0,-1.04 .64,-.88 1,-.4 1,.1 |")), around(root - Point{half * .4, half * .8}, half * 1.7,
              {{0, mix(colour, white, .6)}, {.5, colour}, {1, colour * .55}}), all({drawn(laid(together(grooves)), alpha(colour * .4, .6), half * .08),
                                                                    drawn(laid(moved(together(grooves), {.03, .05})), {0xffffff, .3}, half * .04)}));
}

static void clownfish(Figure& figure, Point middle, double size, double side) {
    // The fish is designed facing right; a side of -1 flips it. The eye below is placed in scene
    // coordinates and must therefore apply side and size itself.
    const auto laid = [&](const Shape& shape) { return moved(scaled(shape, {0, 0}, side * size, size), middle); };
    const Shape body = blob("1,0 .7,-.5 0,-.7 -.7,-.4 -1,0 -.7,.4 0,.7 .7,.5");
    figure.add(matter::wax, laid(together({blob("-.8,0 | -1.5,-.55 -1.4,0 -1.5,.55 |"), blob("-.4,-.5 | -.1,-1.05 .4,-.6 |")})), 0xff8a18);
    figure.add(matter::wax, laid(body), down(middle.y - size, middle.y + size, {0xffa830, 0xff6810}),
               all({painted(laid(together({oval({.22, 0}, .16, .9), oval({-.55, 0}, .13, .9)})), white),
                    drawn(laid(together({oval({.22, 0}, .19, .9), oval({-.55, 0}, .16, .9)})), 0x301010, size * .06)}));
    livelyEye(figure, middle + Point{side * size * .62, -size * .14}, size * .25, 0x203858, 0xff8a18);
    figure.mark(drawn(laid(curve(".64,.26 .78,.3 .9,.2")), 0x681808, size * .08));
}

// A sea anemone with many thin arms, and the clownfish that lives among them.
static void fishAtHome(Figure& figure, Point root, double size, Colour colour, double side) {
    const auto arms = [&](int count, double reach) {
        for (int i = 0; i < count; i++) {
            // The decimal point in 1. forces a division with fractions. The leans run evenly from
            // -1.25 to 1.25, so count must be at least 2. The sway makes them irregular in a
            // repeatable way.
            const double lean = (i / (count - 1.) - .5) * 2.5, sway = .22 * std::sin(i * 2.3);
            const Point foot = root + Point{lean * size * .2, -size * .16}, tip = foot + dial(lean + sway, size * reach * (1 - .1 * (i % 3)));
            figure.add(matter::hide, strand({foot, foot + dial(lean * .6, size * reach * .5), tip}, size * .11, size * .08),
                       along(foot, tip, {{0, colour * .7}, {.5, colour}, {1, mix(colour, white, .5)}}));
            figure.add(matter::hide, disc(tip, size * .062), mix(colour, white, .8));
        }
    };
    // The long arms stand behind the fish and the short ones in front, so it seems to nestle among
    // them.
    arms(13, .86);
    clownfish(figure, root + Point{0, -size * .62}, size * .28, side);
    arms(9, .42);
}

static void growth(Figure& figure, Point root, double size, const Water& water, int kind) {
    // Four numbers in a row get four different colours: 0 to 3 give 0, 3, 2, 1. The term kind / 4
    // shifts the next round, so that form 0 has colour 0 at kind 0 but colour 1 at kind 4.
    const Colour colour = water.corals[std::size_t(kind * 3 + kind / 4) % 4];
    switch (kind % 4) {
        case 0: return fingerCoral(figure, root, size, colour);
        case 1: return brainCoral(figure, root, size * .42, colour);
        case 2: return seaFan(figure, root, size, colour, kind);
        // The fish faces the middle of the scene from either side.
        default: return fishAtHome(figure, root, size * .86, colour, root.x < 480 ? 1 : -1);
    }
}

// A ledge of the reef, pink where the light falls on it and violet below.
static void reefLedge(Figure& rocks, Point at, double size, const Water& water) {
    // The point `at` lies on the top surface, where things grow and shells rest; the rock hangs
    // down 130 units from it at size 1.
    rocks.add(matter::hide, moved(scaled(blob("-80,0 -40,-10 10,-6 60,-9 84,14 66,70 70,130 -70,130 -62,60"), {0, 0}, size, size), at),
              down(at.y - 14 * size, at.y + 110 * size,
                   {{0, mix(water.sand, 0xff90c0, .5)}, {.4, mix(water.far, 0xb060c8, .66)}, {1, mix(water.far, 0x6040a0, .5)}}),
              brokenRock({at.x - 90 * size, at.y - 20 * size, 180 * size, 160 * size}, 26, .16, int(at.y)));
}

// Ledges on both sides, from `top` down. Everything that grows on them is visible beside the reels.
static void coralWalls(Layer& scene, const Water& water, double top) {
    // Rocks and life are kept apart so that the glow can be put between them.
    Figure rocks(scene), life(scene);
    int kind = 0;
    // A top of 250 gives five levels, from 250 to 602; a top of 520 gives two, at 520 and 608.
    for (double y = top; y < 640; y += 88)
        for (double side : {-1., 1.}) {
            const Point ledge{480 + side * 450, y};
            reefLedge(rocks, ledge, 1, water);
            // Puts the fish where no line's number hides them.
            growth(life, ledge - Point{side * 54, -6}, 66, water, (kind + 2) % 4 == 3 ? kind + 1 : kind + 2);
            // The larger growth stands at the outer end of the ledge and is drawn over the inner
            // one. Only here can the fish appear.
            growth(life, ledge, 82, water, kind);
            // The number rises by 5 per level, which shifts the form by one. On the left the kinds
            // 0, 5, 10, 15 give the forms 0, 1, 2, 3; on the right 3, 8, 13, 18 give 3, 0, 1, 2.
            kind += side > 0 ? 2 : 3;
        }
    place(scene, rocks.canvas);
    Layer glow = life.canvas;
    blur(glow, 14);
    // Adding the blurred light brightens the rocks beneath it. The sharp corals follow on top at
    // the end.
    glow.put(scene, water.glow, CAIRO_OPERATOR_ADD);
    SeededRandom random(2);
    // The bubbles join the figure only after the glow has been put, so they do not shine. They
    // alternate between the sides and keep at least 250 units from the middle.
    for (int i = 0; i < 26; i++) bubble(life, {480 + (i % 2 ? 1 : -1) * random.between(250, 470), random.between(60, 420)}, random.between(3, 9));
    place(scene, life.canvas, 2);
}

void scene(cairo_t* under, bool freeGames) {
    const Water& water = freeGames ? dark : sunlit;
    Layer scene(under, {0, 0, sceneWidth, sceneHeight});
    seaFloor(scene, water, 440);
    coralWalls(scene, water, 250);
    if (!freeGames) {  // spectators of the parade
        Figure guests(scene);
        // A fixed phase of 0 holds the guests still, as they are part of the background.
        pasted(guests, {150, 134}, {28, 150}, .5, [](Figure& guest) { seahorse(guest, 0); });
        pasted(guests, {150, 134}, {933, 156}, -.33, [](Figure& guest) { angelfish(guest, 0); });
        place(scene, guests.canvas, 4);
    }
    // The drifting lights take the corals' colours and lie over the finished reef, but the final
    // grading still applies to them.
    if (freeGames) motes(scene, 160, {0, 40}, {960, 560}, water.corals, 3.6);
    grade(scene, .2, 1.2, .08);
    scene.put(under);
}

// The background of the bonus: corals grow around the ledges on which the shells lie.
void bonusScene(cairo_t* under) {
    Layer scene(under, {0, 0, sceneWidth, sceneHeight});
    seaFloor(scene, sunlit, 540);
    // Deepens the water behind the ledges towards the bottom. It comes before the rows, which
    // therefore keep their full brightness.
    painted(plate(0, 240, sceneWidth, 330), down(240, 570, {{0, {0x0050a8, 0}}, {1, {0x002c80, .8}}}))(scene);
    int kind = 1;
    // Captures kind by reference, so the second row goes on counting where the first one stopped.
    const auto row = [&](const Line& shells, double size, double haze) {
        Figure behind(scene), reef(scene), life(scene);
        for (const Point shell : shells) {
            // Steps of 3 pass through all four forms: from 1 the numbers 4, 7, 10, 13 give the
            // forms 0, 3, 2, 1.
            for (const double side : {-1., 1.}) growth(behind, shell + Point{side * 78, 6} * size, 80 * size, sunlit, kind += 3);
            reefLedge(reef, shell, 1.16 * size, sunlit);
            contactShade(shell + Point{0, 2}, 66 * size, 9, {0x401050, .7})(reef.canvas);
            // These two grow on the front face of the ledge, below the shell's place, and leave
            // the top free.
            growth(life, shell + Point{-66, 64} * size, 46 * size, sunlit, kind + 2);
            growth(life, shell + Point{58, 78} * size, 54 * size, sunlit, kind + 1);
        }
        for (Figure* part : {&behind, &reef, &life}) {
            // A little of the far water's colour pushes the back row into the distance.
            if (haze > 0) tint(part->canvas, filled(alpha(sunlit.far, haze)));
            place(scene, part->canvas, 3);
        }
    };
    // The back row must come first, because the corals and ledges of the front row may overlap it.
    row("150,326 372,292 592,300 812,332", .96, .12);
    row("250,506 482,496 712,512", 1.1, 0);
    Figure finds(scene);
    // A crab waits to see which shell the player picks.
    const auto crab = [](const Shape& shape) { return moved(scaled(shape, {0, 0}, .8, .8), {598, 470}); };
    // The gradient is given in scene coordinates, unlike the shapes, and is shared by the whole
    // shell, so that one light seems to fall on all its parts.
    const Paint shell = around({588, 444}, 50, {0xffc078, 0xff6828, 0xb82808});
    for (const double side : {-1., 1.}) {
        // Flips about the crab's own middle before crab() moves it into place. With side -1 the
        // point 24,6 becomes -24,6 and lands at 578.8,474.8.
        const auto half = [&](const Shape& shape) { return crab(scaled(shape, {0, 0}, side, 1)); };
        for (const char* leg : {"24,6 44,2 | 52,18", "22,12 40,14 | 46,28", "16,16 30,24 | 32,34"}) finds.add(matter::lacquered, half(strand(leg, 8, 3)),
                                                                                                              shell);
        finds.add(matter::lacquered, half(together({wire("26,-6 44,-16", 8), blob("38,-14 | 36,-36 50,-46 | 48,-32 60,-38 | 62,-20 50,-10")})), shell);
        finds.add(matter::lacquered, half(wire("9,-14 10,-26", 5)), shell);
    }
    // Comes after the legs and claws and hides their roots.
    finds.add(matter::lacquered, crab(blob("0,-18 24,-13 34,2 | 22,17 0,21 -22,17 -34,2 | -24,-13")), shell);
    for (const double x : {-10., 10.}) {
        finds.add(matter::porcelain, crab(disc({x, -29}, 8.4)), white);
        // The pupils are shifted the same way in both eyes, up and to the right, so the crab looks
        // in one direction.
        finds.mark(crab(disc({x + 1, -31}, 4.4)), 0x181020);
    }
    finds.mark(crab(blob("-9,3 | 0,6 9,3 | 5,11 -5,11")), 0x600c10);
    place(scene, finds.canvas, 3);
    // Painted last before the grading, so these corals frame the lower corners in front of the
    // rows.
    coralWalls(scene, sunlit, 520);
    grade(scene, .2, 1.14, .1);
    scene.put(under);
}

}  // namespace art::slot_dormelin
