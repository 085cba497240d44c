// The scenery of the win celebrations: a camp fire among dunes, under the milky way.
#include "media/parts/Flames.h"
#include "media/parts/Ground.h"
#include "media/parts/CelebrationParts.h"
#include "media/parts/Scenery.h"
#include "media/slots/WinSceneryParts.h"
#include "media/slots/games/slot_pastrevo/Symbols.h"

namespace art::slot_pastrevo {

// Paints the band of light from noise and scatters stars along it. The band's layer has half the
// scene's scale, which leaves about a quarter of the pixels to compute, while the stars go
// straight to the scene and stay sharp.
static void milkyWay(Layer& scene) {
    Layer band(winStage, scene.scale() / 2);
    perPixel(band, [](double x, double y) {
        // The distance from the band's middle line, in units of 105. Without the noise that line
        // runs through y 250 at x 480 and climbs to the right, reaching about y 48 at x 960.
        const double off = (y - 250 + (x - 480) * .42 + 50 * (noise(x / 130, y / 130, 4) - .5)) / 105, cloud = fractalNoise(x / 110, y / 70, 5, 12);
        // The factor 5 keeps the dust to the core: at a distance of 1 it has fallen to about .007,
        // while the band itself is still at .37.
        const double dust = smooth(.5, .72, fractalNoise(x / 150 + 7, y / 60, 5, 31)) * std::exp(-off * off * 5);
        // For clouds below about .13 the bracket is negative, so the clamp is needed to keep the
        // opacity from dropping under 0. Dust takes away at most four fifths of the light.
        return alpha(mix(0x98a8ff, 0xffc8e8, smooth(.35, .65, cloud)), std::clamp(std::exp(-off * off) * (cloud * 1.5 - .2) * (1 - .8 * dust), 0., .85));
    }, true);
    band.put(scene, 1, CAIRO_OPERATOR_ADD);
    SeededRandom random(5);
    for (int i = 0; i < 900; i++) {
        // The slope must match the one in the band above, or the stars leave it. Adding two random
        // numbers and multiplying by a third crowds them towards the middle line, with 180 as the
        // greatest distance.
        const double x = random.between(0, 960), y = 250 - (x - 480) * .42 + 90 * (random.between(-1, 1) + random.between(-1, 1)) * random.between(0, 1);
        painted(disc({x, y}, random.between(.4, 1.3)), {0xffffff, random.between(.3, 1)})(scene);
    }
}

// A tent that glows, since a lamp burns inside.
static void stripedTent(Figure& camp, Point foot, double half, Colour cloth) {
    // Tent coordinates count in half widths from the middle of the foot, with negative y upwards,
    // so one drawing fits both sizes. For a half width of 96 and a foot at y 500, the peak at -1.5
    // is at y 356.
    const auto at = [&](double x, double y, bool sharp = true) { return LinePoint(foot + Point{x, y} * half, sharp); };
    camp.add(matter::cloth, blob({at(-1, 0), at(-.78, -.62), at(-.3, -1.04, false), at(0, -1.5), at(.3, -1.04, false), at(.78, -.62), at(1, 0)}),
             around(foot - Point{0, half * .4}, half * 1.2, {{0, 0xfff0b0}, {.5, mix(cloth, 0xffa040, .5)}, {1, cloth * .5}}), [&](cairo_t* c) {
                 for (const double x : {-.72, -.24, .24, .72}) drawn(curve({at(0, -1.5), at(x * .8, -.62, false), at(x * 1.05, 0)}),
                                                                     alpha(cloth * .7, .7), half * .12)(c);
                 painted(blob({at(-.2, 0), at(0, -.9), at(.2, 0)}), 0xfffadc)(c);
             });
    camp.add(matter::cast(metal::gold), together({wire({at(0, -1.5), at(0, -1.74)}, 3), disc(at(0, -1.76), 4.4)}));
}

// Builds the scene from the sky forwards. The second ridge and the sand follow the caravan, so
// they can cover what reaches down to them.
static void festiveScene(cairo_t* under) {
    Layer scene(under, winStage);
    sky(scene, {{0, 0x141c68}, {.3, 0x503cb0}, {.56, 0xff8c70}, {1, 0xff8c70}}, {{480, 400}, 0xff9848, .9}, {});
    stars(scene, 380, 380);
    milkyWay(scene);
    ridge(scene, {.y = 330, .height = 56, .width = 300, .crest = 0xd87890, .foot = 0x6c3c80, .fade = 130, .roughness = 0, .seed = 9});
    backlit(scene, [](cairo_t* c) {  // a caravan on the crest
        for (const auto& [x, y, zoom] : {std::tuple{40., 336., -.46}, {112., 332., -.46}, {852., 330., .46}, {922., 330., .46}}) standing(camel,
                {x, y}, zoom)(c);
    }, {0x582c68, .4}, 0xffd098, {0, 1});
    ridge(scene, {.y = 404, .height = 30, .width = 330, .crest = 0xffb868, .foot = 0xa85060, .fade = 130, .roughness = 0, .seed = 4});
    painted(blob("-20,440 | 240,428 480,424 720,428 980,440 | 980,660 | -20,660 |"), around({480, 440}, 520, {{0, 0xffe090}, {.35, 0xf0a058}, {1, 0x985060}}),
            sand({.horizon = 400, .bottom = 640, .light = 0xffd890, .shade = 0x481c30}))(scene);
    Figure camp(scene);
    stripedTent(camp, {82, 500}, 96, 0xc83848);
    stripedTent(camp, {878, 500}, 96, 0x2888b0);
    stripedTent(camp, {236, 462}, 52, 0x28a088);
    stripedTent(camp, {730, 462}, 52, 0xe0a030);
    bonfire(camp, {480, 470}, 190, 250);
    place(scene, camp.canvas, 3);
    // The glow comes after the camp has been placed, so the firelight also falls on the tents.
    glowSpot(scene, {480, 380}, 420, {0xff9838, .65});
    motes(scene, 110, {180, 80}, {780, 440}, {0xffc060, 0xff8030}, 5, 3);  // sparks
    grade(scene, .1, 1.1, .08);
    scene.put(under);
}

// A piece of the halo: a ray of a star of glazed tiles.
static void tilePoint(cairo_t* c, int number) {
    const Tones glaze{{0, {0xfff8d0, .35}}, {.5, number % 2 ? Colour(0x48e0c0, .21) : Colour(0xffc060, .26)}, {1, {0xff9040, .03}}};
    // The corners at plus and minus pi / 16 make a piece one sixteenth of a circle wide, so
    // neighbours meet at radius 60. This has to agree with the 16 in winScenery. Even numbers give
    // the long amber rays, odd ones the shorter green ones, and an even count keeps them
    // alternating all the way round.
    painted(facet({dial(0, 14), dial(-pi / 16, 60), dial(0, number % 2 ? 84. : 98.), dial(pi / 16, 60)}), around({0, 0}, 98, glaze))(c);
    drawn(curve({dial(-pi / 16, 60), {dial(0, 44), corner}, dial(pi / 16, 60)}), {0xfff4d0, .17}, 2)(c);
}

static void ripeDate(cairo_t* c) {
    painted(oval({0, 0}, 18, 10), around({-5, -5}, 24, {0xffb868, 0x9c4818, 0x481808}))(c);
    drawn(together({curve("-12,-3 0,-6 12,-3"), curve("-12,3 0,6 12,3")}), {0x381008, .4}, 1.3)(c);
    painted(oval({-17, 0}, 4, 5), 0xe8c060)(c);
}

// The board for the amount won: a woven rug with a fringe at both ends.
static void wovenRug(Figure& board, const Area& field) {
    const double left = field.x - 11, right = field.x + field.w + 11, top = field.y - 16, foot = field.y + field.h + 16;
    // The fringe precedes the rug, which covers the inner ends of the threads.
    for (double y = top + 5; y < foot; y += 8)
        for (const double side : {-1., 1.}) {
            const double x = side < 0 ? left : right;
            board.add(matter::cloth, wire({{x, y}, {x + side * 11, y + 2}}, 4), 0xfff0d0);
        }
    board.add(matter::cloth, plate(left, top, right - left, foot - top, 2), 0xa82430, [&](cairo_t* c) {
        const auto knot = [&](Point at, int number) {
            painted(facet({at + Point{-9, 0}, at + Point{0, -7}, at + Point{9, 0}, at + Point{0, 7}}), number % 2 ? 0x18a898 : 0xffc850)(c);
            painted(facet({at + Point{-4, 0}, at + Point{0, -3}, at + Point{4, 0}, at + Point{0, 3}}), 0xfff0d0)(c);
        };
        int number = 0;
        // The number goes up once for each pair and the comma fixes the order, so knots that face
        // each other share a colour. The count carries on from the rows into the columns.
        for (double x = left + 14; x < right; x += 22) knot({x, top + 10}, ++number), knot({x, foot - 10}, number);
        for (double y = top + 30; y < foot - 20; y += 20) knot({left + 8, y}, ++number), knot({right - 8, y}, number);
    });
    // The blue cloth begins 3 units inside the field, and it hides the inner tips of the knots at
    // the sides, which reach 6 units in.
    board.add(matter::cloth, plate(field.grown(-3), 2), darkerAtEdges(field, 0x203c80));
    board.mark(drawn(plate(field.grown(-4), 2), 0xffd890, 3));
}

static void duneWithJars(cairo_t* c) {
    Figure dune(c, Area{-20, -50, 460, 140});
    const auto jar = [&](Point foot, double size, Colour clay) {
        // Scales about the origin, where the jar stands, and only then moves it, so the foot lands
        // on the given point at any size. Inside this lambda the name hides the library's function
        // placed.
        const auto placed = [&](const Shape& shape) { return moved(scaled(shape, {0, 0}, size, size), foot); };
        dune.add(matter::wax, placed(blob("-9,-52 | 9,-52 | 7,-42 22,-28 20,-8 10,0 | -10,0 | -20,-8 -22,-28 -7,-42")), clay,
                 drawn(placed(curve("-22,-24 -11,-17 0,-24 11,-17 22,-24")), 0xfff0d0, size * 4));
        dune.add(matter::wax, placed(oval({0, -52}, 12, 4)), clay * .6);
    };
    // The jars come before the sand, which buries their feet.
    jar({46, 54}, 1.5, 0xd86838);
    jar({110, 62}, 1.1, 0x18a090);
    dune.add(matter::fur, blob("-20,26 | 70,34 160,52 260,74 430,89 | 430,112 | -20,112 |"), along({0, 20}, {360, 100}, {0xffe098, 0xe89048, 0x9c4c38}),
             sand({.horizon = -10, .bottom = 100, .light = 0xfff0c0, .shade = 0x8c4020, .size = .8}));
    dune.add(matter::fur, blob("-20,66 | 60,60 170,74 300,89 | 300,112 | -20,112 |"), along({0, 50}, {260, 100}, {0xffe8a8, 0xd87c40}));
    place(c, dune.canvas, 3);
}

WinScenery winScenery() {
    // Designated initialisers must keep the order in which the struct declares its members.
    return {.scene = festiveScene, .halo = wheelOf(16, tilePoint), .shower = tumbling(ripeDate), .board = boardOf(wovenRug),
            .jackpotOrnament = {ornament::fan(17, ornament::fold({{0xffc890, 0xe87828, 0x803010}, {0xfffae8, 0xf4dcb0, 0xa88058}}, matter::cloth, 0x18a0a0)), signs::notched},
            .ground = duneWithJars};
}

}  // namespace art::slot_pastrevo
