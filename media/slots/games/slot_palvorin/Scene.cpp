// The background of the reels: the shelves of a toyshop. In free games the shop is closed, and tin soldiers march.
#include "media/parts/Bulbs.h"
#include "media/parts/Scenery.h"
#include "media/slots/games/slot_palvorin/Symbols.h"

namespace art::slot_palvorin {

// A tin soldier. `role` selects the thing that he carries and the colour of his coat.
static void soldier(Figure& shop, Point foot, int role, double stride) {
    // Roles 0 and 4 share a coat colour. Only the coat is taken modulo 6; the switch below
    // compares the role itself, so callers should pass 0 to 5.
    constexpr std::uint32_t coats[] = {0xe82838, 0x2868d8, 0x28a050, 0x8838c8, 0xe82838, 0xe88818};
    // Gives the roles slightly different heights without a table: role 0 has size 1, role 1 about
    // 1.10 and role 2 about .90.
    const double size = 1 + .12 * std::sin(role * 2.1);
    // The parts are drawn around a foot at the origin, and scaling comes before moving, so the
    // soldier grows upwards from where he stands. Role 3 is raised by 18 to sit on the horse.
    const auto placed = [&](const Shape& shape) { return moved(scaled(shape, {0, 0}, size, size), foot - Point{0, role == 3 ? 18. : 0.}); };
    const Colour coat = coats[role % 6];
    if (role == 3) {  // the officer has a horse
        // The horse has its own helper, because it must stay on the shelf and keep its size while
        // the rider is lifted and scaled.
        const auto horse = [&](const Shape& shape) { return moved(shape, foot); };
        shop.add(matter::lacquered, horse(together({oval({0, -26}, 22, 11), strand("16,-30 26,-48", 12, 9), oval({31, -49}, 10, 6, .3),
                                                    strand("-12,-20 -14,-4", 7, 5), strand("12,-20 14,-4", 7, 5)})), 0xfff4e8);
        shop.add(matter::lacquered, horse(wire("-28,-8 0,0 28,-8", 5)), 0x28a8f0);
        shop.add(matter::silk, horse(wire("12,-38 22,-56", 6)), 0xe89010);
    }
    // The stride moves the feet apart from 4 units on either side: a stride of 6 puts them at -10
    // and 10, a stride of 1 at -5 and 5.
    shop.add(matter::lacquered, placed(together({wire({{-4, -22}, {-4 - stride, -3}}, 7), wire({{4, -22}, {4 + stride, -3}}, 7)})), 0x283070);
    shop.add(matter::lacquered, placed(plate(-10, -44, 20, 25, 5)), coat, drawn(placed(together({curve("-9,-43 9,-24"), curve("9,-43 -9,-24")})), white, 2));
    shop.add(matter::porcelain, placed(disc({0, -50}, 8.4)), 0xffd0a8,
             painted(placed(together({disc({-3, -50}, 1.3), disc({3, -50}, 1.3)})), 0x201020));
    // Odd roles wear a straight box hat in one dark colour, even roles a rounded one in a darker
    // shade of their own coat.
    shop.add(matter::lacquered, placed(role % 2 ? plate(-8, -74, 16, 21, 4) : blob("-9,-55 | -10,-70 0,-76 10,-70 9,-55 |")), role % 2 ? 0x282848 : coat * .7,
             painted(placed(disc({0, -63}, 3.4)), 0xffd040));
    switch (role) {
        case 0:
            shop.add(matter::lacquer(2), placed(plate(1, -32, 20, 15, 3)), 0xffd040, drawn(placed(curve("1,-30 | 8,-19 | 14,-30 | 21,-19 |")), 0xe82838, 1.4));
            return shop.add(matter::wood, placed(together({wire("10,-42 16,-31", 2.4), wire("24,-44 14,-32", 2.4)})), 0xfff0d0);
        case 1:  // a trumpeter
            shop.add(matter::cast(metal::gold), placed(together({strand("4,-47 28,-54", 3, 4), facet("26,-60 40,-64 40,-46 26,-50")})));
            return shop.add(matter::lacquered, placed(wire("8,-38 16,-46", 5)), coat);
        case 2:  // a standard-bearer
            shop.add(matter::wood, placed(wire("14,-8 14,-84", 3)), 0xe8c080);
            return shop.add(matter::silk, placed(blob("14,-84 | 30,-88 46,-80 | 44,-62 30,-66 14,-62 |")), 0xffd040,
                            painted(placed(star({29, -75}, 5, 8, 3.6)), 0xe82838));
        case 5: return shop.add(matter::cast(metal::gold), placed(together({ring({14, -34}, 10, 6), wire("4,-40 14,-34", 3)})));  // a horn
        default: return shop.add(matter::chased(metal::silver, 1), placed(strand("10,-36 30,-64", 4, 2)));  // his sabre
    }
}

// The foot is the middle of the toy's lower edge, so heights are negative and a caller only passes
// a point on the shelf. Kinds repeat after eight: 8 draws the bear again.
void toyOnShelf(Figure& shop, Point foot, int kind) {
    const auto placed = [&](const Shape& shape) { return moved(shape, foot); };
    switch (kind % 8) {
        // At size .72 the head reaches about 21.6 below its middle, so raising it by 22 lets it
        // rest on the shelf.
        case 0: return bearsHead(shop, foot - Point{0, 22}, .72);
        case 1:
            return shop.add(matter::lacquered, placed(disc({0, -25}, 25)), 0xfff4e0, painted(star(foot - Point{4, 29}, 5, 34, 10), 0xf84050));
        case 2:
            // The side is 26, so middles at -13 stand on the shelf, and the third block at -39
            // stands exactly on top of the other two.
            block(shop, foot + Point{-14, -13}, 26, 0xf84050);
            block(shop, foot + Point{15, -13}, 26, 0x28a8f0);
            return block(shop, foot + Point{0, -39}, 26, 0x38b848, .08);
        case 3:  // a rocket
            // The fins come first so that the body covers their inner edges.
            for (const double side : {-1., 1.}) shop.add(matter::lacquered, placed(facet({{side * 9, -26}, {side * 24, 0}, {side * 8, -6}})), 0xf83848);
            shop.add(matter::lacquered, placed(blob("-13,-8 | -16,-34 0,-68 16,-34 13,-8 |")), 0xfff8f0, painted(placed(plate(-20, -24, 40, 9)), 0x28a8f0));
            return shop.add(matter::gem, placed(disc({0, -39}, 6.4)), 0x38c8ff);
        case 4:  // an engine
            shop.add(matter::lacquered, placed(together({plate(-28, -38, 24, 32, 4), plate(-8, -28, 34, 22, 8), plate(12, -44, 9, 18, 2)})), 0x28a858);
            shop.add(matter::lacquer(2), placed(plate(-32, -43, 32, 7, 3)), 0xffc828);
            for (const double x : {-18., 2., 20.}) shop.add(matter::lacquered, placed(disc({x, -8}, 8)), 0xf84050);
            return;
        case 5:  // a duck on wheels
            shop.add(matter::lacquered, placed(together({oval({-4, -20}, 24, 14), disc({14, -40}, 12)})), 0xffd830);
            shop.add(matter::lacquered, placed(facet("24,-43 37,-37 24,-34")), 0xff7820);
            shop.mark(placed(disc({17, -43}, 2.2)), 0x201020);
            for (const double x : {-16., 10.}) shop.add(matter::lacquered, placed(disc({x, -5}, 6)), 0x28a8f0);
            return;
        case 6:  // a drum
            shop.add(matter::lacquered, placed(plate(-25, -38, 50, 36, 5)), 0xe82c58,
                     drawn(placed(curve("-25,-36 | -12,-4 | 0,-36 | 12,-4 | 25,-36")), 0xffe070, 2.6));
            return shop.add(matter::porcelain, placed(oval({0, -38}, 26, 8)), 0xfffaf0);
        default:  // a robot
            shop.add(matter::forged(metal::steel, 3), placed(together({plate(-17, -36, 34, 28, 4), plate(-12, -60, 24, 21, 4), plate(-12, -8, 9, 8),
                                                                       plate(3, -8, 9, 8)})));
            shop.add(matter::gem, placed(together({disc({-5, -50}, 3.6), disc({5, -50}, 3.6)})), 0xffd030);
            shop.add(matter::lacquered, placed(disc({0, -22}, 6)), 0xf84050);
    }
}

// Everything is composed in a layer, so that the final grading acts on the whole picture before it
// is put on the caller's canvas. The order is wall, shade, shelves with figures, awning, lights,
// then motes or rays.
void scene(cairo_t* under, bool closed) {
    Layer scene(under, {0, 0, sceneWidth, sceneHeight});
    filled(down(0, sceneHeight, closed ? Tones{0x302878, 0x181440} : Tones{0xa8f4e0, 0x58c8b8}))(scene);
    for (double x = 0; x < 960; x += 48) painted(plate(x, 0, 24, sceneHeight), {0xffffff, closed ? .05 : .25})(scene);
    for (const double y : {94., 214., 334., 454.})  // shade beneath each shelf
        painted(plate(0, y + 10, sceneWidth, 70), down(y + 10, y + 80, {{0, {0x0c3040, .55}}, {1, {0x0c3040, 0}}}))(scene);
    Figure shop(scene);
    int kind = 0;
    for (const double y : {94., 214., 334., 454.}) {
        for (double x = 34; x < 960; x += 81) {
            // Since 5 and 6 have no common factor, six neighbouring places take six different
            // roles. On the first shelf they run 1, 0, 5, 4, 3, 2 and then start again. The height
            // of the shelf shifts the start, so that the shelves differ.
            const int role = (kind * 5 + int(y) / 50) % 6;
            // Where the role is 4 the toy stays even when the shop is closed. With twelve places
            // on a shelf, that leaves two toys among ten soldiers. Odd and even kinds get a wide
            // and a narrow step, so the row seems to march.
            closed && role != 4 ? soldier(shop, {x, y}, role, kind % 2 ? 6 : 1) : toyOnShelf(shop, {x, y}, kind);
            kind++;
        }
        // Twelve places advance the toys by 12, and with eight kinds the third shelf would then
        // repeat the first. The extra step makes the shelves begin with kinds 0, 5, 2 and 7.
        kind++;
        // The top of the board is at y, the height of the feet. The board starts 10 units left of
        // the picture, which keeps its end out of sight.
        shop.add(matter::lacquer(3), plate(-10, y, 980, 12), closed ? 0x7a5060 : 0xfff4e4);
    }
    // Twenty stripes of 48 cover 960 units. They begin at y -30, so their rounded tops are outside
    // the picture and only the scalloped lower edge shows.
    for (int stripe = 0; stripe < 20; stripe++)
        shop.add(matter::cloth, plate(stripe * 48., -30, 48, 52, 22), Colour(stripe % 2 ? 0xfff4f0 : 0xf04888) * (closed ? .55 : 1));
    shop.outline({0x281030, .5}, .9);
    place(scene, shop.canvas, 4);
    // The lights are a separate figure because the shop already has its outline and is already
    // placed; bulbs added here stay free of the outline and lie over the shelves. In the open shop
    // the figure remains empty.
    Figure lights(scene);
    if (closed) bulbString(lights, "-10,14 120,34 240,16 480,24 720,16 840,34 970,14", 40, 6, {0xffd860, 0x7ff0d0, 0xff80b8});
    lights.canvas.put(scene);
    closed ? motes(scene, 110, {0, 0}, {960, 500}, {0xffe890, 0x7ff0d0}, 4) : rays(scene, {40, -60}, 0xfff4d0, .25, 700);
    // Comes after the motes or rays so that they are graded along with the rest.
    grade(scene, .12, 1.05, .08);
    scene.put(under);
}

}  // namespace art::slot_palvorin
