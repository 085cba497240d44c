// The scenery of the win celebrations: telegraph poles that lead out of a canyon into the sunset.
#include "media/parts/Fittings.h"
#include "media/parts/Ground.h"
#include "media/parts/CelebrationParts.h"
#include "media/parts/Scales.h"
#include "media/parts/Scenery.h"
#include "media/slots/games/slot_fravoskel/Symbols.h"
#include "media/slots/WinSceneryParts.h"

namespace art::slot_fravoskel {

// The wood and glass of a pole are measured as shares of its height, so one formula draws them all
// and the table of poles alone makes the perspective.
struct Pole {
    Point foot;
    double high;

    // side is 0 at the mast and 1 or -1 at the outer insulators. The nearest pole, with its foot
    // at 872,700 and a height of 610, has its point for side 1 at 963.5,151.
    Point cross(double side) const { return foot + Point{side * high * .15, -high * .9}; }
};
// The telegraph poles, from the nearest to the one at the horizon.
constexpr Pole poles[] = {{{872, 700}, 610}, {{716, 560}, 330}, {{632, 494}, 190}, {{582, 458}, 112}, {{552, 438}, 66}, {{534, 428}, 40}, {{522, 421}, 24}};

static void telegraphLine(cairo_t* c) {
    Figure line(c, winStage);
    // Runs from the farthest pole to the nearest, so that near ones cover far ones. The test comes
    // before the decrement, so the unsigned i still serves 0 and the loop then ends.
    for (std::size_t i = std::size(poles); i-- > 0;) {
        const Pole& pole = poles[i];
        line.add(matter::wood, together({wire({pole.foot, pole.foot - Point{0, pole.high}}, pole.high * .038),
                                         wire({pole.cross(-1.15), pole.cross(1.15)}, pole.high * .026),
                                         wire({pole.cross(-.8) + Point{0, pole.high * .1}, pole.cross(.8) + Point{0, pole.high * .1}}, pole.high * .022)}),
                                             0x8c5430);
        // festiveScene hangs its wires at these same four sides, so a change here has to be made
        // there too.
        for (const double side : {-1., -.55, .55, 1.}) line.add(matter::glass,
                oval(pole.cross(side) - Point{0, pole.high * .03}, pole.high * .013, pole.high * .024), 0x58f0d0);
    }
    line.canvas.put(c);
}

static void festiveScene(cairo_t* under) {
    constexpr Point sun{480, 350};
    Layer scene(under, winStage);
    sky(scene, {{0, 0x2c1858}, {.26, 0xa83460}, {.48, 0xff7838}, {.64, 0xffd478}, {1, 0xffd478}}, {sun, 0xffd070, 1},
        {.colour = 0xe85848, .amount = .42, .stretch = 6, .lowest = 380, .seed = 8});
    painted(disc(sun, 84), around(sun, 84, {{0, 0xfffff0}, {.9, 0xfff0a0}, {1, 0xffc850}}))(scene);
    Layer far = scene.blank();
    // Each mesa is scaled first and moved afterwards, so top is the height of its highest point.
    // The feet end at 480 and 496, below the upper edge of the sand that is painted over them
    // later.
    for (const auto& [x, top, zoom] : {std::tuple{330., 330., .5}, {652., 316., .6}})
        painted(moved(scaled(facet("-130,300 -74,70 -60,8 -44,0 38,0 50,14 60,66 140,300"), {0, 0}, zoom, zoom), {x, top}),
                down(top, 440, {0xc85048, 0xf09858}))(far);
    // The mesas have a layer of their own, so that the carving leaves the painted sky alone.
    carve(far, {.width = 12, .ledge = 20, .light = 0xffb070, .shade = 0x903040});
    far.put(scene);
    ridge(scene, {.y = 424, .height = 5, .width = 300, .crest = 0xf8a050, .foot = 0x7c2c28, .fade = 220, .roughness = 0});
    clipped(plate(0, 426, 960, 220), art::sand({.horizon = 412, .bottom = 640, .light = 0xffd088, .shade = 0x4c1420}))(scene);
    SeededRandom random(4);
    glitter(scene, random, 480, 428, 640, 90, {0xfff0b0, .5}, 50);
    canyonWalls(scene, {0x4c1838, 0xa83c38, 0xf07840}, 0xffa860, 0x38102c);
    for (std::size_t i = 0; i < std::size(poles); i++)
        for (const double side : {-1., -.55, .55, 1.}) {
            // The last pole has no successor, so its four wires run together at 500,404, the
            // vanishing point of the line.
            const Point from = poles[i].cross(side), to = i + 1 < std::size(poles) ? poles[i + 1].cross(side) : Point{500, 404};
            // Lowering the middle by a twentieth of the pole's height makes the wire sag, 30.5
            // units at the nearest pole and 1.2 at the farthest. The added .6 keeps the far wires
            // from thinning to almost nothing.
            drawn(curve({from, between(from, to, .5) + Point{0, poles[i].high * .05}, to}), 0x40141c, poles[i].high * .005 + .6)(scene);
            if (i == 0) drawn(curve({from, {980, from.y + 30}}), 0x40141c, 3.4)(scene);
        }
    // The poles come after the wires, so that wood and glass cover the points where the wires are
    // tied.
    backlit(scene, telegraphLine, {0x300c20, .7}, {0xffd890, .95}, {-1.8, -.6});
    for (const auto& [x, y] : {std::pair{770., 210.}, {672., 296.}, {922., 164.}}) {
        glowSpot(scene, {x, y}, 54, {0x70e8ff, .9});
        painted(star({x, y}, 4, 15, 2.6), white)(scene);
    }
    grade(scene, .14, 1.14, .08);
    scene.put(under);
}

static void wheelOfLight(cairo_t* c, int number) {
    const Paint light = around({0, 0}, 54, {{0, {0xfff0c0, .5}}, {1, {0xffd080, .5}}});
    painted(plate(9, -1.5, 33, 3), light)(c);
    // Each arc covers 30 degrees, so the twelve copies that winScenery asks for close into a full
    // rim. Another number of copies needs another angle.
    for (const double far : {44., 51.}) drawn(arc({0, 0}, far, -pi / 12, pi / 12), light, far > 50 ? 2.2 : 5)(c);
    // One hub serves the whole wheel. The paint is half transparent, so a hub with every spoke
    // would pile up twelve times.
    if (number == 0) painted(ring({0, 0}, 11, 4), light)(c);
}

static void telegram(cairo_t* c) {
    painted(facet("-19,-12 18,-13 19,12 -18,13"), along({-18, -12}, {18, 12}, {0xfffcea, 0xf0dcb0}))(c);
    painted(plate(-15, -9.6, 22, 4), 0x8c3c1c)(c);
    for (const double y : {-1., 3., 7.}) drawn(curve({{-14, y}, {y > 5 ? 2. : 13., y}}), 0x605448, 1.5)(c);
    painted(star({12, -6}, 5, 5, 2.2), 0xd82820)(c);
}

static void brandedPlanks(Figure& board, const Area& field) {
    constexpr int planks = 6;
    // The planks reach 10 units beyond the field above and below. A field 200 high gives 220 / 6,
    // about 36.7 for each plank, of which 1.6 stays open as a gap.
    const double high = (field.h + 20) / planks;
    SeededRandom random(5);
    for (int i = 0; i < planks; i++) {
        // The width stays 0 because the right end is drawn by lot on its own below. The fixed seed
        // gives the same ragged ends each time.
        const Area plank{field.x - random.between(9, 21), field.y - 10 + i * high, 0, high - 1.6};
        const double right = field.x + field.w + random.between(9, 21);
        board.add(matter::lacquer(2.5), plate(plank.x, plank.y, right - plank.x, plank.h, 3), darkerAtEdges(field, 0x744024), [&](cairo_t* c) {
            Layer grain(c, {plank.x, plank.y, right - plank.x, plank.h});
            // Dividing x by 110 and y by 5 stretches the noise into long fibres, and i * 9 takes a
            // different piece of it for each plank.
            perPixel(grain, [&](double x, double y) { return alpha(0x140402, .5 * fractalNoise(x / 110, y / 5 + i * 9, 3)); });
            grain.put(c);
        });
        for (const double x : {field.x + 3, field.x + field.w - 3}) rivet(board, {x, plank.y + high / 2}, 4, metal::steel);
    }
    const Point middle = field.middle();
    for (const Point at : edgeOf(field.grown(-4))) {
        const Point in = at + Point{at.x < middle.x ? 22. : -22., at.y < middle.y ? 16. : -16.};
        // The wider, blurred star beneath, 20 against 15, leaves a scorched rim around the brand.
        board.smudge(star(in, 5, 20, 9), {0x100402, .75}, 1.6);
        board.mark(star(in, 5, 15, 6.4), {0x301008, .9});
    }
}

static void sandAndCactus(cairo_t* c) {
    Figure desert(c, Area{-20, -60, 460, 160});
    // The cacti go in before the sand, so that the slope hides their feet wherever it reaches over
    // them.
    for (const auto& [x, foot, size] : {std::tuple{258., 84., .82}, {322., 88., .5}}) saguaro(desert, {x, foot}, size, 0x48a048);
    desert.add(matter::hide, slope(60), down(24, 92, {0xffdc90, 0xc06830}), art::sand({.horizon = -30, .bottom = 120, .light = 0xfff4c8, .shade = 0x7c3014}));
    desert.stamp(standing(horseshoe, {128, 92}, .42));
    // Prickly pears, in flower.
    for (const auto& [x, y, half, turn] : {std::tuple{206., 66., 15., -.3}, {190., 46., 12., -.7}, {216., 42., 13., .3}, {40., 66., 17., .2},
                                           {26., 42., 13., -.4}, {56., 40., 13., .5}}) {
        desert.add(matter::leaf, oval({x, y}, half * .74, half, turn), 0x58b050, spots(9, {x - half, y - half}, {x + half, y + half}, .8, 1.4, 0xf4ffc8));
        // The upper pads, those with y below 50, bear a flower. It sits on the pad's rim, at the
        // distance half from the centre along the pad's own tilt.
        if (y < 50) desert.add(matter::petal, disc(Point{x, y} + dial(turn, half), 4.6), 0xff4880);
    }
    desert.outline({0x280c08, .9}, 1.1);
    place(c, desert.canvas, 3);
}

WinScenery winScenery() {
    // Nothing is painted here: the scenery is handed over as functions for the celebration to
    // call.
    return {.scene = festiveScene, .halo = wheelOf(12, wheelOfLight), .shower = tumbling(telegram), .board = boardOf(brandedPlanks, 0x140604),
            .jackpotOrnament = {ornament::wheel(0xa8602c, metal::iron), signs::notched},
            .ground = sandAndCactus};
}

}  // namespace art::slot_fravoskel
