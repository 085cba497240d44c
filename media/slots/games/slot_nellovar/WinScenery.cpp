// The scenery of the win celebrations: after the storm, the sun shines on ripe corn.
#include "media/paint/Noise.h"
#include "media/parts/Ground.h"
#include "media/parts/CelebrationParts.h"
#include "media/parts/Scenery.h"
#include "media/slots/WinSceneryParts.h"
#include "media/slots/games/slot_nellovar/Symbols.h"

namespace art::slot_nellovar {

// The sky's glow and the beams both start from this point, so moving it moves them together.
constexpr Point tear{600, 70};

// The sail is laid out upright with the hub at (0, 0), turned there and only then moved; the other
// order would swing it round the wrong point. For length 142 the cloth is 28.4 wide and starts
// 28.4 from the hub, to one side of the spar.
static void sail(Figure& mill, Point hub, double angle, double length) {
    const auto placed = [&](const Shape& shape) { return moved(turned(shape, {0, 0}, angle), hub); };
    mill.add(matter::cloth, placed(plate(3, -length, length * .2, length * .8, 2)), 0xfff0d8,
             drawn(placed(rungs({{length * .1, -length}, {length * .1, -length * .2}}, length * .22, length * .22, 9, 0)), 0x8c6c58, 2));
    mill.add(matter::wood, placed(wire({{0, 0}, {0, -length - 6}}, 6)), 0x7c4c28);
}

static void oldMill(cairo_t* c) {
    Figure mill(c);
    constexpr Point hub{104, 232};
    mill.add(matter::stone, blob("58,460 | 74,236 | 134,236 | 150,460 |"), 0xe8d8c8);
    mill.add(matter::lacquer(3), blob("66,240 | 72,212 104,196 136,212 142,240 |"), 0xc83828);
    for (const double y : {290., 350.}) mill.mark(plate(94, y, 20, 28, 10), 0xffc850);
    // The four sails stand a quarter turn apart, and the brass disc added after them covers the
    // spars where they meet.
    for (int i = 0; i < 4; i++) sail(mill, hub, .42 + i * pi / 2, 142);
    mill.add(matter::cast(metal::brass), disc(hub, 9));
    mill.canvas.put(c);
}

static void festiveScene(cairo_t* under) {
    // The beams get a separate layer, so they can be blurred without softening the sky.
    Layer scene(under, winStage), ray = scene.blank();
    sky(scene, {{0, 0x2450b8}, {.34, 0x60a8f0}, {.56, 0xffd0a0}, {.66, 0xffe498}, {1, 0xffe498}}, {tear, 0xfff0b8, 1.1},
        {.colour = 0xffffff, .amount = .45, .stretch = 3.4, .lowest = 420, .seed = 5});
    // Three beams lie inside one another, the narrower the stronger, so the light is brightest in
    // the middle. At y 460 the widest spans 190 to 690 and the narrowest 365 to 515. Each fades to
    // half its strength on the way down.
    for (const auto& [half, strength] : {std::pair{1., .34}, {.62, .4}, {.3, .5}})
        painted(facet({tear + Point{-26 * half, -20}, tear + Point{30 * half, -20}, Point{440 + 250 * half, 460}, Point{440 - 250 * half, 460}}),
                down(40, 470, {{0, {0xfffce0, strength}}, {1, {0xffd070, strength * .5}}}))(ray);
    blur(ray, 7);
    // Screen can only brighten, so the beams never darken the sky under them.
    ray.put(scene, 1, CAIRO_OPERATOR_SCREEN);
    // The field comes after the beams and covers their lower ends, which reach down to 460.
    painted(blob("-20,424 | 240,414 480,410 720,416 980,426 | 980,660 | -20,660 |"),
            around({460, 440}, 560, {{0, 0xfff088}, {.3, 0xf0b030}, {.7, 0xd89030}, {1, 0x9c6428}}),
            all({turf({.horizon = 400, .bottom = 640, .light = 0xfff8b0, .shade = 0x8c4808, .size = 1.6}), [](cairo_t* c) {
                     // The furrows are 9 units apart at the horizon and 92 at the bottom, and
                     // widen from 3 to 24, so they seem to run together far behind x 460.
                     for (int i = -14; i <= 14; i++)  // furrows
                         painted(facet({{460 + i * 9., 408}, {460 + i * 9. + 3, 408}, {460 + i * 92. + 24, 660}, {460 + i * 92., 660}}), {0x60300c, .4})(c);
                 }}))(scene);
    const Paint dusk{0x583c78, .22};
    backlit(scene, oldMill, dusk, 0xffd080, {1.4, -.6});
    const Drawing barn = [](cairo_t* c) {
        // The area leaves a margin around the barn, whose shapes run from about -68 to 68 across
        // and up to about -118.
        Figure farm(c, Area{-80, -124, 170, 140});
        barnAt(farm, {0, 0}, 6);
        farm.canvas.put(c);
    };
    // The sun stands between the mill and the barn, so the sideways offset here has the opposite
    // sign to the mill's.
    backlit(scene, placed(barn, {880, 446}, 1.7), dusk, 0xffd080, {-1.4, -.6});
    grade(scene, .1, 1.1, .08);
    scene.put(under);
}

// A piece of the halo: a windmill's sail, with cloth between its laths.
static void millSail(cairo_t* c, int) {
    painted(facet({dial(-.1, 16), dial(-.03, 98), dial(.27, 98), dial(.7, 22)}), around({0, 0}, 98,
            {{0, {0xfff8d0, .35}}, {.6, {0xffd880, .23}}, {1, {0xffb040, .03}}}))(c);
    // The laths reach to .3, a little beyond the cloth's edge at .27.
    for (double far = 24; far < 98; far += 9) drawn(curve({dial(-.03, far), dial(.3, far)}), {0xffffe8, .16}, 1.6)(c);
}

static void straw(cairo_t* c) {
    for (const auto& [turn, colour] : {std::pair{-.5, 0xc88820u}, {.5, 0xffe078u}, {0., 0xf0b838u}})
        painted(turned(plate(-18, -1.7, 36, 3.4, 1.5), {0, 0}, turn), colour)(c);
}

// The board for the amount won: a barn door of red planks in a white frame.
static void barnDoor(Figure& board, const Area& field) {
    board.add(matter::wood, plate(field.grown(8), 3), darkerAtEdges(field, 0x8c2418), [&](cairo_t* c) {
        // The joints run 9 units past the field, but the white frame covers their ends: it is
        // centred 11 units out and 18 wide, so it spans 2 to 20.
        for (double x = field.x + field.w / 12; x < field.x + field.w; x += field.w / 12) drawn(curve({{x, field.y - 9}, {x, field.y + field.h + 9}}),
                {0x180404, .55}, 2.4)(c);
    });
    board.add(matter::lacquer(3), drawn(curve(edgeOf(field.grown(11))), 0xfff4e4, 18));
    for (const double y : {field.y + field.h * .2, field.y + field.h * .8})
        for (const double side : {-1., 1.}) {
            // Each hinge starts 20 units outside the field, at the outer edge of the frame, and
            // tapers inwards over 62 units, so it ends 42 inside. Its bolts are measured from the
            // outer end.
            const double x = field.middle().x + side * (field.w / 2 + 20);
            board.add(matter::forged(metal::iron, 2), strand({{x, y}, {x - side * 62, y}}, 17, 9));
            for (const double in : {8., 28., 46.}) board.add(matter::cast(metal::steel), disc({x - side * in, y}, 2.8));
        }
}

WinScenery winScenery() {
    return {.scene = festiveScene, .halo = wheelOf(4, millSail), .shower = tumbling(straw), .board = boardOf(barnDoor),
            .jackpotOrnament = {ornament::fan(17, ornament::ear(hue::amber)), signs::rounded},
            .ground = heapOf(58, 86, [](Figure& heap, Point middle, int number) { baleAt(heap, middle, 29, number); })};
}

}  // namespace art::slot_nellovar
