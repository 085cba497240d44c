// The scenery of the win celebrations: a night market, between two rows of lamps.
#include "media/parts/Ground.h"
#include "media/parts/Masonry.h"
#include "media/parts/Scenery.h"
#include "media/parts/Treasure.h"
#include "media/slots/WinSceneryParts.h"
#include "media/slots/games/slot_orvissant/Symbols.h"

namespace art::slot_orvissant {

// A point of the shop fronts, `up` above the street; `near` is 0 at the street's far end, and grows towards the viewer.
static Point onStreet(double side, double near, double up) {
    // The square makes things grow faster as they come closer: size is .16 at near 0 and 1.16 at
    // near 1, which moves the foot of a wall from about y 402 to 592. A height of 190 gives y 372
    // at any distance, so that is the level of the viewer's eye.
    const double size = .16 + near * near;
    return {480 + side * (60 + 440 * size), 372 + size * (190 - up)};
}

// Plastered shop fronts with galleries. Light from their paper windows falls on the street.
static void shopFronts(Figure& street, double side) {
    // Fixed seeds keep the same windows lit each time the street is drawn, and make its two sides
    // differ.
    SeededRandom random(side > 0 ? 5 : 8);
    for (int i = 0; i < 5; i++) {
        // Shops are .215 deep in steps of .22, which leaves a thin crack between them. They are
        // drawn from the far end forwards, so that nearer roofs cover the ones behind. size is
        // taken at the near end, where the front is largest.
        const double from = i * .22, to = from + .215, height = i % 2 ? 520 : 440, size = .16 + to * to;
        const auto quad = [&](double a, double b, double low, double high) {
            return facet({onStreet(side, a, low), onStreet(side, a, high), onStreet(side, b, high), onStreet(side, b, low)});
        };
        // The near upper corner and the far foot give the area for the wear. Minimum and absolute
        // value are needed because the near end lies further left on one side of the street and
        // further right on the other.
        const Point outer = onStreet(side, to, height), inner = onStreet(side, from, 0);
        const Area front{std::min(outer.x, inner.x), outer.y, std::abs(outer.x - inner.x), 190 * size + height * size};
        street.add(matter::paper, quad(from, to, 0, height), around(winLight, 560, {{0, 0xffa860}, {.35, 0xc85038}, {.7, 0x8c2c38}, {1, 0x501838}}),
                   all({weathered(front, 26 * size, i + 3), painted(quad(from, to, height - 110, height), {0x280828, .45})}));
        // The lower windows end at 166 and the upper ones start at 262; the small roof from 184 to
        // 226 fits between them.
        for (const double floor : {30., 262.}) {
            const double high = floor > 100 ? 118 : 136;
            for (const double pane : {.014, .114}) {
                // About seven in ten windows are lit. One number is drawn for each window, so
                // another draw in this loop would change all the windows after it.
                const bool open = random.between(0, 1) > .3;
                street.mark(quad(from + pane - .006, from + pane + .092, floor - 8, floor + high + 8), 0x541420);
                street.mark(quad(from + pane, from + pane + .086, floor, floor + high),
                            open ? around(onStreet(side, from + pane + .05, floor + 40), 150 * size, {0xfff8c8, 0xffc058, 0xc85828}) : Paint(0x8c3428));
                for (const double bar : {.028, .056}) street.mark(quad(from + pane + bar, from + pane + bar + .004, floor, floor + high), {0x6c1c20, .9});
                street.mark(quad(from + pane, from + pane + .086, floor + high * .68, floor + high * .68 + 6), {0x6c1c20, .9});
            }
        }
        const Area eaves{front.x - 20, front.y - 20, front.w + 40, 90 * size + 40};
        // The shadow reaches lower than the roof, which covers its upper edge in the next step.
        street.mark(quad(from - .004, to + .004, height - 58, height - 30), {0x1c0820, .7});
        street.add(matter::lacquer(2), quad(from - .008, to + .008, height - 34, height + 22), 0x2c7c70, tiling(eaves, 13 * size, i));
        street.mark(quad(from, to, 164, 188), {0x1c0820, .55});
        street.add(matter::lacquer(2), quad(from - .006, to + .024, 184, 226), 0xc83028, tiling({eaves.x, 0, eaves.w, 640}, 13 * size, i + 9));
        // The banner hangs over the narrow strip between the two windows, which lies from .1 to
        // .114. The ends of its gradient go through onStreet as well, so the colours shrink with
        // the distance.
        street.add(matter::silk, quad(from + .098, from + .116, 60, 176),
                   down(onStreet(side, from + .1, 176).y, onStreet(side, from + .1, 60).y, {0xff5838, 0xa81828}));
    }
}

static void festiveScene(cairo_t* under) {
    Layer scene(under, winStage);
    sky(scene, {{0, 0x160828}, {.35, 0x601838}, {.56, 0xff8838}, {1, 0x501828}}, {winLight, 0xffd070, 1.1}, {});
    // The far edge of the road, from 344 to 616, is slightly wider than the gap between the
    // farthest walls, about 350 to 610. The fronts are placed later and hide the surplus.
    painted(facet("344,398 616,398 1190,660 -230,660"), down(396, 640, {{0, 0xffd080}, {.3, 0xa83c30}, {1, 0x280c28}}),
            cobbles({.horizon = 380, .bottom = 640, .light = 0xffb060, .shade = 0x180818, .size = 1.2}))(scene);
    Figure street(scene);
    for (const double side : {-1., 1.}) shopFronts(street, side);
    place(scene, street.canvas, 0);
    Figure lamps(scene);
    for (int i = 0; i < 7; i++)
        for (const double side : {-1., 1.}) {
            // Lamps grow with the same square as the street, from a radius of 4.3 to 28.8. The
            // factor .62 below brings them in from the walls, and going from far to near lets the
            // closer ones cover the others.
            const double near = .1 + i * .13, radius = 4 + 32 * near * near;
            const Point at = onStreet(side * .62, near, 300);
            // The glow goes straight onto the scene and the lamp onto its own canvas, so every
            // lamp lies above all the glows.
            glowSpot(scene, at, radius * 3.4, {0xff7028, .7});
            lantern(lamps, at, radius);
        }
    place(scene, lamps.canvas, 2);
    motes(scene, 130, {20, 70}, {940, 560}, {0xffd060, 0xff9040}, 5, 3);
    grade(scene, .12, 1.1, .08);
    scene.put(under);
}

// A piece of the halo: tufts of a lion's mane, all blown the same way.
static void maneTuft(cairo_t* c, int number) {
    // Long and short tufts alternate, as do their colours. The wheel needs an even count, as the
    // 16 below, or two of a kind would meet where it closes.
    const double far = number % 2 ? 80 : 98;
    painted(blob({{0, 0, corner}, dial(-.2, far * .4), dial(-.14, far * .72), {dial(.24, far), corner}, dial(.2, far * .7), dial(.2, far * .4)}),
            around({0, 0}, far, {{0, {0xfffce0, .36}}, {.5, number % 2 ? Colour(0xffc040, .26) : Colour(0xff6838, .26)}, {1, {0xff4028, .02}}}))(c);
}

static void fortuneSlip(cairo_t* c) {
    painted(plate(-19, -8, 38, 16, 2), along({-19, -8}, {19, 8}, {0xff5040, 0xc81020}))(c);
    drawn(plate(-16, -5.4, 32, 10.8, 1), 0xffd860, 1.5)(c);
    for (const double x : {-9., 0., 9.}) painted(star({x, 0}, 4, 4, 1.8), 0xffe890)(c);
}

static void cane(Figure& board, Point from, Point to) {
    // The two heights are compared exactly, which works because callers pass the same value twice
    // for a lying cane. Any other cane is shaded and jointed as an upright one.
    const bool lying = from.y == to.y;
    board.add(matter::wood, wire({from, to}, 15), lying ? down(from.y - 8, from.y + 8, {0xfff0a0, 0xd89c38, 0x7c4810}) : along({from.x - 8, 0},
            {from.x + 8, 0}, {0xfff0a0, 0xd89c38, 0x7c4810}));
    const Line joints = placesAlong({from, to}, 74);
    // The first and last places are left out, so no joint sits on an end. Writing i + 1 on the
    // left avoids taking 1 from an unsigned size, which would wrap round if the list were empty.
    for (std::size_t i = 1; i + 1 < joints.size(); i++)
        board.add(matter::wood, lying ? plate(joints[i].x - 2.6, from.y - 9, 5.2, 18, 2) : plate(from.x - 9, joints[i].y - 2.6, 18, 5.2, 2), 0xe8b450);
}

// The board for the amount won: a sign like those over a kitchen's door.
static void kitchenSign(Figure& board, const Area& field) {
    // The canes run 10 outside the field and are 15 thick, so they cover from 2.5 to 17.5 beyond
    // it. That hides the edge of the panel at 8 and leaves the field itself free.
    const double left = field.x - 10, right = field.x + field.w + 10, top = field.y - 10, foot = field.y + field.h + 10;
    board.add(matter::lacquer(4), plate(field.grown(8), 4), darkerAtEdges(field, 0x8c1420));
    board.mark(drawn(plate(field.grown(-7), 6), {0xffc850, .55}, 2));
    for (const double y : {top, foot}) cane(board, {left - 8, y}, {right + 8, y});
    for (const double x : {left, right}) cane(board, {x, top - 6}, {x, foot + 6});
    // The bindings come after all four canes, because they have to lie over the crossings. The
    // coin then covers the middle of the knot.
    for (const double x : {left, right})
        for (const double y : {top, foot}) {
            board.add(matter::cloth, together({wire({{x - 9, y - 9}, {x + 9, y + 9}}, 6), wire({{x + 9, y - 9}, {x - 9, y + 9}}, 6)}), 0xd82028);
            holedCoin(board, {x, y}, 9, metal::gold);
        }
}

static void noodleBowl(Figure& heap, Point middle, int number) {
    const auto placed = [&](const Shape& shape) { return moved(shape, middle); };
    // White is listed twice, so two bowls in five are white. These get a blue band and the others
    // a pale gold one. The number must not be negative, since the remainder is used as an index.
    constexpr std::uint32_t glazes[] = {0xffffff, 0xe82830, 0x2878c8, 0xffffff, 0x18a070};
    heap.add(matter::porcelain, placed(blob("-36,-14 | 36,-14 | 30,10 16,24 | -16,24 | -30,10")), glazes[number % 5],
             drawn(placed(curve("-35,-6 35,-6")), glazes[number % 5] == 0xffffff ? 0x2860c0 : 0xffe090, 4));
    // Rim, broth, noodles, egg and leaf follow one another from the bottom up; each would be
    // hidden if it came before the one it lies on.
    heap.add(matter::porcelain, placed(oval({0, -14}, 36, 9)), 0xfff8e8);
    heap.mark(placed(oval({0, -14}, 31, 6.6)), 0xe89838);
    for (int i = 0; i < 4; i++) heap.add(matter::wax, placed(wire({{-24. + i * 5, -13}, {-8. + i * 6, -21. - i % 2 * 3}, {14. + i * 4, -14}}, 4)),
                                         i % 2 ? 0xfff0a8 : 0xffd868);
    heap.add(matter::wax, placed(disc({8, -18}, 6)), 0xfffaf0, painted(placed(disc({8, -18}, 3)), 0xffa020));
    heap.add(matter::leaf, placed(leaf({-14, -16}, {-2, -24}, 4)), 0x48b838);
}

// Hands over the pieces as functions: the scene draws itself whole, while the tuft, the slip, the
// sign and the bowl are single parts that the helpers here repeat or fit to a place.
WinScenery winScenery() {
    return {.scene = festiveScene, .halo = wheelOf(16, maneTuft), .shower = tumbling(fortuneSlip), .board = boardOf(kitchenSign),
            .jackpotOrnament = {ornament::eaves(0xc83020, 0xff5030), signs::cut},
            .ground = heapOf(66, 84, noodleBowl)};
}

}  // namespace art::slot_orvissant
