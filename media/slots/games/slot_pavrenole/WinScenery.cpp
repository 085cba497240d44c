// The scenery of the win celebrations: the palace on the night of a feast, with a row of lamps on every ledge.
#include "media/parts/Bulbs.h"
#include "media/parts/Flames.h"
#include "media/parts/Gems.h"
#include "media/parts/Masonry.h"
#include "media/parts/Scenery.h"
#include "media/parts/Water.h"
#include "media/slots/WinSceneryParts.h"
#include "media/slots/games/slot_pavrenole/Symbols.h"

namespace art::slot_pavrenole {

// The palace walls end here, the water begins here, and the reflection is mirrored here, so all
// three have to use this value.
constexpr double shoreLine = 500;

static Line onionDome(Point foot, double half) {
    // Heights and widths are in units of half the dome's width, measured from the middle of its
    // foot. The path runs from the left foot over the tip to the right one and stays open below,
    // so lamps set along it leave the base free.
    const auto at = [&](double x, double y, bool sharp = false) { return LinePoint(foot + Point{x, y} * half, sharp); };
    return {at(-.82, 0, true), at(-1, -.5), at(-.72, -1.05), at(-.24, -1.46), at(0, -1.86, true), at(.24, -1.46), at(.72, -1.05), at(1, -.5), at(.82, 0, true)};
}

static void festiveScene(cairo_t* under) {
    // The small lamps of the palace go on a layer of their own. Walls and domes added later cannot
    // cover them, and they can be made to shine as a whole.
    Layer scene(under, winStage), lamps = scene.blank();
    sky(scene, {{0, 0x0a0830}, {.35, 0x38186c}, {.7, 0xb83c70}, {1, 0x601c50}}, {winLight, 0xffa860, .9}, {});
    stars(scene, 180, 260);
    // The fixed seed keeps the floating lamps in the same places each time. They are painted
    // before the palace, which hides those behind it.
    SeededRandom random(8);
    for (int i = 0; i < 34; i++) {  // floating lamps
        const Point at{random.between(0, 960), random.between(72, 250)};
        const double size = random.between(3, 8);
        glowSpot(scene, at, size * 4.4, {0xffa040, .8});
        painted(blob({at + Point{-size * .8, -size}, at + Point{size * .8, -size}, at + Point{size * .6, size}, at + Point{-size * .6, size}}),
                down(at.y - size, at.y + size, {0xff9838, 0xfff4b0}))(scene);
    }
    // The count runs on through all rows of lamps, so one in five has the deeper colour across the
    // whole palace and the pattern does not start again on each ledge.
    int number = 0;
    const auto lit = [&](const Line& path, double spacing) {
        for (const Point at : placesAlong(path, spacing)) painted(disc(at, 2.9), number++ % 5 ? 0xffe8a0 : 0xffb050)(lamps);
    };
    const auto wall = [&](Figure& palace, double x, double top, double half, double doors) {
        // The front reaches from the given top down to the water, so a higher tower needs only a
        // smaller top.
        const Area front{x - half, top, half * 2, shoreLine - top};
        palace.add(matter::paper, plate(front), down(top, shoreLine, {{0, 0x7c3c80}, {.4, 0x8c3c78}, {1, 0xd0605c}}), [&](cairo_t* c) {
            ashlar(front, 58, int(x))(c);
            filled(along({x - half, 0}, {x + half, 0}, {{0, {0xffb878, .3}}, {.3, {0xffb878, 0}}, {.7, {0x200848, 0}}, {1, {0x200848, .45}}}))(c);
            // Ledges repeat every 92 units, and the light fades out halfway to the next. The
            // central wall starts at 262 and gets them at 262, 354 and 446. The rows of doors
            // below use the same distance.
            for (double ledge = top; ledge < shoreLine; ledge += 92)  // the lamps on each ledge shine down the wall
                painted(plate(front.x, ledge, front.w, 46), down(ledge, ledge + 46, {{0, {0xffc070, .55}}, {1, {0xffa050, 0}}}))(c);
            // The value doors sets both the margin and the spacing. The central wall has half =
            // 262 and doors = 30, which gives nine doors from x 248 to 704. On the towers it
            // equals half, so the only door is in the middle.
            for (double door = x - half + doors; door < x + half - doors * .5; door += doors * 1.9)
                for (double y = top + 30; y < shoreLine - 40; y += 92) {
                    const Shape arch = moved(blob("0,0 | 12,14 17,32 | 17,66 | -17,66 | -17,32 -12,14"), {door, y});
                    drawn(arch, {0x3c1450, .7}, 7)(c);
                    drawn(moved(arch, {-.8, -1}), 0xe8a070, 3)(c);
                    painted(arch, around({door, y + 52}, 60, {0xfff8c8, 0xffb048, 0xb8442c}), all({
                        // A curtain that is drawn aside.
                        painted(plate(door - 17, y, 9, 66), along({door - 17, 0}, {door - 8, 0}, {0xd83878, 0x801858})),
                        drawn(together({curve({{door - 17, y + 52}, {door + 17, y + 52}}), curve({{door + 6, y + 52}, {door + 6, y + 66}}),
                                        curve({{door - 2, y + 52}, {door - 2, y + 66}}), curve({{door + 13, y + 52}, {door + 13, y + 66}})}), 0x6c2038,
                                                2.4)}))(c);
                }
        });
        lit({{x - half, top}, {x + half, top}}, 13);
        lit({{x - half, top + 92}, {x + half, top + 92}}, 13);
        // The side rows start 8 units lower and leave the corners to the row along the top.
        lit({{x - half, top + 8}, {x - half, shoreLine}}, 15);
        lit({{x + half, top + 8}, {x + half, shoreLine}}, 15);
    };
    const auto dome = [&](Figure& palace, Point foot, double half) {
        palace.add(matter::enamel, blob(onionDome(foot, half)), around(foot - Point{half * .4, half * .9}, half * 2, {0xb87cc8, 0x6c3890, 0x30185c}));
        lit(onionDome(foot, half), 12);
        palace.add(matter::cast(metal::gold), star(foot - Point{0, half * 1.9 + 6}, 4, 12, 4));
    };
    Figure palace(scene);
    // The foot of each dome has to be at the top of the wall it stands on: 262 for the central
    // wall, and 226 and 176 for the towers.
    dome(palace, {480, 262}, 104);
    for (const double side : {-1., 1.}) {
        dome(palace, {480 + side * 206, 262}, 56);
        dome(palace, {480 + side * 326, 226}, 42);
    }
    wall(palace, 480, 262, 262, 30);
    for (const double side : {-1., 1.}) {
        wall(palace, 480 + side * 326, 226, 44, 44);
        dome(palace, {480 + side * 428, 176}, 28);
        wall(palace, 480 + side * 428, 176, 27, 27);
    }
    place(scene, palace.canvas, 0);
    // The lamps are added after the palace, to lie over it, and before the water and the
    // reflection, so that they appear in the water too.
    shineOut(scene, lamps, 3);
    // The dark plate covers everything below the shore first, and the reflection is then laid on
    // it.
    painted(plate(-10, shoreLine, 980, 200), 0x200c40)(scene);
    reflect(scene, shoreLine, .85, 4);
    grade(scene, .08, 1.1, .08);
    scene.put(under);
}

// A piece of the halo: an eye of the peacock's tail.
static void peacocksEye(cairo_t* c, int number) {
    // Odd and even pieces have their eyes at two distances. The wheel has 14 pieces; with an odd
    // number, two of the same kind would meet.
    const double far = number % 2 ? 62 : 84;
    painted(leaf(dial(0, 10), dial(0, far + 14), 15), around({0, 0}, 98, {{0, {0xf0ffc0, .32}}, {.6, {0x48e0a0, .21}}, {1, {0x20b0b0, .07}}}))(c);
    painted(oval(dial(0, far - 10), 10, 14), {0xffc848, .29})(c);
    painted(oval(dial(0, far - 8), 7, 9.4), {0x20b8d8, .35})(c);
    painted(oval(dial(0, far - 5), 4, 5), {0x2030a8, .41})(c);
}

static void peacockFeather(cairo_t* c) {
    // The feather lies along the x axis around (0, 0), so it can tumble around its middle. The
    // ovals of the eye move from x 9 to 11, towards the tip.
    painted(blob("-19,3 | -8,-5 6,-10 18,-5 20,1 16,7 4,10 -8,6"), along({-18, 0}, {18, 0}, {0x108868, 0x38d890, 0xb0f080}))(c);
    drawn(curve("-22,4 0,1 8,0"), 0xfff0a0, 1.6)(c);
    painted(oval({9, 0}, 8, 6.6), 0xffb838)(c);
    painted(oval({10, 0}, 5.6, 4.6), 0x18b0e0)(c);
    painted(oval({11, 0}, 3, 2.6), 0x202088)(c);
}

// The board for the amount won: marble with openings carved along its edge.
static void marbleScreen(Figure& board, const Area& field) {
    board.add(matter::lacquer(5), plate(field.grown(21), 10), 0xfff0e0, [&](cairo_t* c) {
        const auto hole = [&](Point at) { painted(star(at, 8, 6.6, 4), 0x9c4858)(c); };
        // The marble reaches 21 units beyond the field, so holes at 10.5 lie in the middle of the
        // border. Each step cuts two, on opposite sides.
        for (double x = field.x + 8; x < field.x + field.w; x += 18) hole({x, field.y - 10.5}), hole({x, field.y + field.h + 10.5});
        for (double y = field.y + 8; y < field.y + field.h; y += 18) hole({field.x - 10.5, y}), hole({field.x + field.w + 10.5, y});
    });
    board.add(matter::lacquer(4), plate(field.grown(2), 6), darkerAtEdges(field, 0x0e6c74));
    board.mark(drawn(plate(field.grown(2), 6), 0xffc850, 3));
    // The four stones come last and cover the corners, where the rows of holes meet.
    for (const double x : {field.x - 10, field.x + field.w + 10})
        for (const double y : {field.y - 10, field.y + field.h + 10}) cabochon(board, {x, y}, 11, 11, 0x18a868, metal::gold);
}

static void clayLamp(Figure& heap, Point middle, int number) {
    // The number alone decides the clay, the height of the flame (34, 39 or 44) and its lean, so a
    // lamp looks the same at every drawing. It must not be negative, as its remainder picks an
    // entry here.
    constexpr std::uint32_t clays[] = {0xe87840, 0xd84858, 0x18a898, 0xe8a030};
    const auto placed = [&](const Shape& shape) { return moved(shape, middle); };
    heap.add(matter::wax, placed(blob("-30,-4 | 20,-6 36,-12 | 28,8 12,18 | -12,18 | -26,8")), clays[number % 4],
             drawn(placed(curve("-27,4 -14,10 0,4 14,10 27,2")), 0xfff0c0, 2.6));
    heap.mark(placed(oval({0, -5}, 27, 5)), 0x702810);
    // Flame and glow sit at the spout, on the right of the bowl. If the outline changes, their
    // offsets must follow.
    flame(heap, middle + Point{27, -8}, 34 + number % 3 * 5, .3 * std::sin(number));
    heap.lamp(middle + Point{27, -20}, 26, {0xffa838, .7});
}

WinScenery winScenery() {
    return {.scene = festiveScene, .halo = wheelOf(14, peacocksEye), .shower = tumbling(peacockFeather), .board = boardOf(marbleScreen),
            .jackpotOrnament = {ornament::fan(19, ornament::plume({hue::blue, hue::green}, true)), signs::pointed},
            .ground = heapOf(62, 78, clayLamp)};
}

}  // namespace art::slot_pavrenole
