/*
 * Paints the table of a domino game against a banker, and the banker himself as a separate
 * picture. `scene` works from back to front on one layer: felt, woven gold pattern, racks where
 * the game's spec puts them, drawers, desk, the things that stand on it and the dish of undealt
 * tiles. Later steps cover earlier ones, so their order matters. `dealer` hands the badger, his
 * clothes and his domino to the shared drawing of animal hosts, and sets him behind the same desk
 * edge.
 */
#include "media/banker/games/casino_domino/CountingHouse.h"
#include "media/dominoes/Tiles.h"
#include "media/parts/Coins.h"
#include "media/parts/Scenery.h"
#include "media/tables/Felt.h"
#include "media/tables/Hosts.h"

namespace art::casino_domino {

namespace {

// The height at which the drawers end and the felt begins. The ledgers, the desk and the banker
// are measured from it, but the abacus (down to 136) and the lamp (foot at 135) have fixed heights
// and must be moved by hand.
constexpr double deskEdge = 140;

// Adds a piece of teak with a round edge.
void addTeak(Figure& figure, const Shape& shape, double edge) {
    // The pieces of `shape` are cut from one plank, so the grain runs on from one piece to the
    // next instead of starting anew.
    figure.add({.relief = Relief::bevelled, .edge = edge, .depth = .8, .ambient = .72, .gloss = .3, .focus = 16, .rim = .4},
               [&](cairo_t* c) {
                   // The grain covers x 0 to 960 and y 60 to 650. The desk's parts reach a little
                   // further, but there they lie outside the picture.
                   Layer plank(c, Area{0, 60, 960, 590});
                   wooden({0x9a5a28, 0x7c421c, 0x8a4c20, 0x64321a})(plank);
                   fade(plank, painted(shape, white));
                   plank.put(c);
               });
}

void drawers(Layer& stage) {
    // This dark back shows through as the gaps between the drawers, 4 units across and 3 down.
    painted(plate(0, 60, 960, deskEdge - 60), 0x200e06)(stage);
    Figure chest(stage, Area{0, 60, 960, deskEdge - 56});
    std::vector<Shape> fronts, cards, pulls;
    // Two rows of 15 drawers: 960 / 64 = 15, and the rows cover y 71 to 100 and 103 to 132.
    for (int row = 0; row < 2; row++)
        for (double x = 0; x < 960; x += 64) {
            const double y = 71 + row * 32;
            fronts.push_back(plate(x + 2, y, 60, 29, 2));
            cards.push_back(plate(x + 22, y + 5, 20, 8, 1));
            pulls.push_back(blob({{x + 23, y + 23, corner}, {x + 32, y + 16.5}, {x + 41, y + 23, corner}}));
        }
    addTeak(chest, together(fronts), 2.6);
    chest.add(matter::paper, together(cards), 0xd8c498);
    chest.add(matter::cast(metal::gold), together(pulls));
    chest.canvas.put(stage);
    // The veil comes after the drawers and before the two lights, so it dims the wood but not the
    // glow.
    painted(plate(0, 60, 960, deskEdge - 60), {0x14040c, .2})(stage);
    // The same centre as the light in `deskLamp`; move both together.
    glowSpot(stage, {668, 108}, 150, {0xffc060, .4});
    glowSpot(stage, {200, 100}, 170, {0xffa050, .2});
}

void abacus(Figure& figure) {
    // Rods stand from x 166 to 302 in steps of 17, which makes nine.
    const Area frame{150, 78, 168, 58};
    figure.mark(plate(frame), {0x14060a, .75});
    // The fixed seed gives the same beads at each painting. One more call of `random` would shift
    // the beads that follow it.
    SeededRandom random(4);
    std::vector<Shape> rods, beads;
    for (double x = frame.x + 16; x < frame.x + frame.w - 8; x += 17) {
        rods.push_back(plate(x - .9, frame.y, 1.8, frame.h));
        beads.push_back(oval({x, frame.y + (random.between(0, 1) < .5 ? 7 : 12)}, 7, 3.2));
        // Gives 0 to 4 beads pushed up towards the bar; the others lie 8 lower. With 2 raised, the
        // beads stand 24, 30.4, 44.8 and 51.2 below the frame's top.
        const int raised = int(random.between(0, 4.9));
        for (int bead = 0; bead < 4; bead++) beads.push_back(oval({x, frame.y + 24 + bead * 6.4 + (bead < raised ? 0 : 8)}, 7, 3.1));
    }
    figure.add(matter::cast(metal::gold), together(rods));
    figure.add(matter::lacquered, together(beads), 0xd83828);
    // The frame and its bar come after the rods and beads, so that they cover the rods' ends.
    figure.add(matter::lacquer(2), all({drawn(plate(frame, 2), 0x2a1418, 6), painted(plate(frame.x, frame.y + 16, frame.w, 4), 0x2a1418)}));
    for (const Point at : Line{"150,78 318,78 150,136 318,136"}) figure.add(matter::forged(metal::gold, 1.4), plate(at.x - 4.5, at.y - 4.5, 9, 9, 2));
}

void ledgers(Figure& figure) {
    const Colour leather[] = {0x1c6a54, 0x8a1c28, 0x28407c, 0x1c6a54, 0x7a2050};
    for (int i = 0; i < 5; i++) {
        // The tops step through 82, 87 and 92 and then start again, while the feet all stand on
        // the desk's edge.
        const double x = 24 + i * 19, top = 82 + i % 3 * 5;
        figure.add(matter::lacquer(5), plate(x, top, 18, deskEdge - top, 3), leather[i]);
        figure.mark(together({plate(x, top + 7, 18, 2), plate(x + 5, top + 16, 8, 13, 1), plate(x, deskEdge - 14, 18, 2)}), 0xe8c060);
    }
}

void deskLamp(Figure& figure) {
    const Matter brass = matter::cast(metal::gold);
    figure.add(brass, together({oval({668, 135}, 22, 5.5), plate(665, 100, 6, 34), disc({668, 120}, 5.5)}));
    // The light is set before the glass, so the green shade lies over it.
    figure.lamp({668, 108}, 34, {0xffe8a0, .8});
    figure.add(matter::glass, blob("628,104 | 634,86 646,80 690,80 702,86 708,104 |"), down(80, 104, {0x58e098, 0x14884c, 0x0c5c38}));
    figure.add(brass, wire("628,104 708,104", 3.2));
}

// A pattern of linked coins with square holes, as on a folding screen.
void coinPattern(cairo_t* c) {
    // Odd rows are shifted by half a step. The nearest coins are then 40 across and 40 down from
    // each other, a distance of 56.6, which is twice the radius of 28.3: the circles just touch.
    for (int row = 0; row < 13; row++)
        for (double x = row % 2 ? 40 : 0; x <= 960; x += 80) {
            const Point at{x, 150. + row * 40};
            drawn(together({disc(at, 28.3), turned(plate(at.x - 6, at.y - 6, 12, 12), at, pi / 4)}), {0xffe8b0, .07}, 1.6)(c);
        }
}

// The places where the player's sets of tiles will lie.
void racks(cairo_t* c, const banker::DominoSpec& game) {
    // Each place holds two racks, 113 wide and 121 apart, which leaves a gap of 8. The place's y
    // is the middle line of the tiles.
    for (const banker::TilePlace& place : game.boxes)
        for (const double x : {place.tiles.x, place.tiles.x + 121}) {
            const Shape rack = plate(x - 30, place.tiles.y - 54, 113, 107, 10);
            // The rim gets a layer of its own, so that `illuminate` gives relief to the gold line
            // and not to the hollow. Both layers reach 4 units beyond the rack.
            Layer hollow(c, Area{x - 34, place.tiles.y - 58, 121, 115}), line = hollow.blank();
            painted(rack, down(place.tiles.y - 54, place.tiles.y + 53, {0x3c0a1c, 0x6a1830, 0x50102a}))(hollow);
            innerShadow(hollow, {0, .85}, {0, 5}, 6);
            hollow.put(c);
            // Two tiles of 49 fill a rack with margins of 5: 5 + 49 + 5 + 49 + 5 = 113.
            for (const double tile : {x - 25, x + 29}) {
                const Area outline{tile, place.tiles.y - 49, 49, 97};
                drawn(plate(outline, 7), {0xf4c850, .28}, 1.4)(c);
                drawn(curve({{tile + 7, place.tiles.y}, {tile + 42, place.tiles.y}}), {0xf4c850, .28}, 1.4)(c);
                for (const double half : {-24., 24.}) painted(disc({tile + 24.5, place.tiles.y + half}, 4.5), {0xf4c850, .2})(c);
            }
            drawn(rack, white, 2.6)(line);
            shadow(c, line, {0, .5}, {0, 1}, 1.2);
            illuminate(line, matter::cast(metal::gold));
            line.put(c);
        }
}

// The keeper of the counting house: a badger in half-moon glasses and a green eyeshade.
void badger(Figure& figure, Luck luck) {
    const Point middle = hostsHead + Point{0, 4};
    constexpr double size = 38;
    // Counts in head radii from the middle of the face, so `size` scales the features. The line
    // widths further down are fixed and do not follow it.
    const auto at = [=](double x, double y, bool sharp = false) { return LinePoint(middle + Point{x, y} * size, sharp); };
    // The ears go first, so that the face covers their inner halves.
    for (const double side : {-1., 1.}) figure.add(matter::fur, disc(at(side * .82, -.62), size * .22), 0x241e2c, painted(disc(at(side * .84, -.6), size * .11), 0xf0e8f0));
    furryFace(figure, {.middle = middle, .size = size, .coat = {0xffffff, 0xf8f4f8, 0xb0a8b8}, .iris = 0x6a4020, .nose = 0x1c1620, .markings = [=](cairo_t* c) {
        // The dark stripe is painted before the pale patch, which leaves the eyes on a light
        // ground.
        for (const double side : {-1., 1.}) {
            painted(blob({at(side * .2, -1), at(side * .7, -.9), at(side * .86, -.1), at(side * .7, .3), at(side * .36, .24), at(side * .16, -.2)}), 0x2c2634)(c);
            painted(oval(at(side * .46, -.12), size * .31, size * .29), 0xf8f4f8)(c);
        }
    }}, luck);
    for (const double side : {-1., 1.})
        figure.add(matter::cast(metal::gold), drawn(blob({at(side * .12, .1, true), at(side * .76, .1, true), at(side * .7, .34), at(side * .44, .42), at(side * .18, .34)}), white, 2));
    figure.add(matter::cast(metal::gold), wire({at(-.12, .13), at(.12, .13)}, 2));
    // The eyeshade and its band come last, over the forehead.
    figure.add(matter::glass, blob({at(-.92, -.62, true), at(0, -.84), at(.92, -.62, true), at(1.12, -.3), at(0, -.5), at(-1.12, -.3)}), {0x28c068, .9});
    figure.add(matter::lacquered, strand({at(-.92, -.64), at(0, -.88), at(.92, -.64)}, 5, 5), 0x14603c);
}

void shirtAndBow(Figure& figure) {
    for (const double side : {-1., 1.}) {
        figure.add(matter::cloth, facet({{110 + side * 12, 76}, {110 + side * 36, 78}, {110 + side * 44, 116}, {110 + side * 4, 116}}), 0xb02838);
        figure.add(matter::silk, blob({{110, 92}, {110 + side * 16, 85, corner}, {110 + side * 16, 99, corner}}), 0xffc840);
    }
}

// The tiles that are still to be dealt, on a brass dish, and some coins beside them.
void boneyard(Layer& stage, Point middle) {
    // The figure covers x 0 to 340 and y 140 to 340. A dish of 92 x 46 fits in it while its middle
    // lies within x 92 to 248 and y 186 to 294.
    Figure dish(stage, Area{0, deskEdge, 340, 200});
    dish.add(matter::forged(metal::brass, 5), oval(middle, 92, 46));
    dish.mark(oval(middle, 82, 38), down(middle.y - 38, middle.y + 38, {0x2a1404, 0x7a4c14}));
    place(stage, dish.canvas, 3);
    // The tiles and the coins draw from the same sequence, so a tile more or less also shifts the
    // coins.
    SeededRandom random(11);
    for (const Point by : Line{"-52,-6 48,-10 -20,-14 14,-14 56,6 -40,10 24,12 -6,10 0,-4"})
        dominoBack(stage, middle + by, 30, backOfTiles, random.between(.7, 2.4));
    // The stacks run from the rear one to the front one, and each is built upwards by 4.6 a coin,
    // so nearer coins cover those behind.
    for (const auto& [foot, count] : {std::pair{Point{34, 280}, 6}, {{68, 290}, 3}, {{38, 312}, 1}})
        for (int i = 0; i < count; i++) starCoin(stage, foot + Point{random.between(-1, 1), -4.6 * i}, 16, {.95, pi / 2, double(i)});
}

// The desk's far edge, where the banker sits, and a ledge for buttons at each side of the player.
void desk(Layer& stage) {
    // Wider than the picture on both sides, so that the ends of the rim and the bevel fall outside
    // it.
    Figure wood(stage, Area{-20, deskEdge - 20, 1000, 540});
    const Shape left = blob("-20,566 | 290,566 | 322,578 336,610 338,660 | -20,660 |");
    const Shape parts = together({plate(-20, deskEdge - 6, 1000, 14), left, mirrored(left, 478.5), plate(940, 566, 40, 90)});
    // The stroke of 6 lies half inside the outline. The teak then covers that half, and a gold rim
    // of 3 remains.
    wood.add(matter::cast(metal::gold), drawn(parts, white, 6));
    addTeak(wood, parts, 9);
    shadow(stage, wood.canvas, {0x0a0214, .9}, {0, 3}, 13, 1.4);
    wood.canvas.put(stage);
}

}  // namespace

void scene(cairo_t* c, const banker::DominoSpec& game) {
    // The pattern is gathered on `ink`, so that `weave` can work on it alone before it goes onto
    // the felt.
    Layer stage(c), ink = stage.blank();
    felt(stage, {0, deskEdge, 960, 500}, look().cloth, look().shade);
    filled(around({480, 340}, 580, {{0, alpha(look().cloth, .6)}, {1, alpha(look().shade, .6)}}))(stage);
    coinPattern(ink);
    const Point middle{478, 150};
    for (const auto& [reach, width] : {std::pair{190., 1.6}, {197., 4.}, {256., 4.}, {263., 1.6}})
        drawn(oval(middle, reach * 1.75, reach * .86), alpha(0xf4c850, .5), width)(ink);
    for (int i = 0; i < 34; i++) {  // coins between the lines
        const double angle = pi * (i + .5) / 34;
        // The coins' ellipse, 396 x 195, runs midway between the two thick lines, about 345 x 169
        // and 448 x 220. The angles cover the lower half, and the half step keeps both ends alike.
        const Point at = middle + Point{std::cos(angle) * 396, std::sin(angle) * 195};
        drawn(together({disc(at, 8.5), turned(plate(at.x - 2.4, at.y - 2.4, 4.8, 4.8), at, pi / 4)}), alpha(0xf4c850, .5), 1.5)(ink);
    }
    weave(ink);
    ink.put(stage);
    lamplight(stage);
    racks(stage, game);
    drawers(stage);
    desk(stage);
    // The ledgers, abacus and lamp share one figure, so they get one outline and one shadow
    // together.
    Figure things(stage, Area{0, 60, 760, 90});
    ledgers(things);
    abacus(things);
    deskLamp(things);
    things.outline({0x140604, .4}, .8);
    place(stage, things.canvas, 2);
    boneyard(stage, {game.boneyard.x, game.boneyard.y});
    glowSpot(stage, {600, 250}, 260, {0xffe090, .16});  // the lamp's light
    stage.put(c);
}

void dealer(cairo_t* c, Luck luck) {
    const AnimalHost keeper{{0xd0e8ff, 0x7cb0f0, 0x3c64a8}, {0x645c70, 0x38303f, 0x141018}, white, badger, shirtAndBow, [](Figure& figure, Point grip) {
        figure.stamp([=](cairo_t* c) { domino(c, grip - Point{0, 16}, 26, {6, 6}, .2); });
    }};
    constexpr double zoom = .82;
    // The offset takes away the scaled position of the host's rim, so that this point lands at x
    // 478, 7 below the desk's edge, whatever the zoom.
    placed([&](cairo_t* c) { animalDealer(keeper)(c, luck); }, Point{478, deskEdge + 7} - Point{hostsHead.x, hostsRim} * zoom, zoom)(c);
}

}  // namespace art::casino_domino
