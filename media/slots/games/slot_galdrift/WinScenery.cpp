// The scenery of the win celebrations: a lighthouse whose beam falls on a ghost ship in the fog.
#include "media/parts/Fittings.h"
#include "media/parts/CelebrationParts.h"
#include "media/parts/Scenery.h"
#include "media/parts/Smoke.h"
#include "media/slots/games/slot_galdrift/Symbols.h"
#include "media/slots/games/slot_jorrelin/Symbols.h"

namespace art::slot_galdrift {

// The glow, the lamp and the beam all start here. The tower is drawn without any offset, so its
// own units are those of the scene; if it is ever moved, the beam has to move too.
constexpr Point lampAt{112, 150};  // in the lighthouse

static void ghostShip(cairo_t* c) {
    Figure ship(c, Size{150, 124});
    slot_jorrelin::shipUnderSail(ship, 1);
    Layer holes = ship.canvas.blank();
    // The holes are torn from the sails' lower edges upwards.
    for (const Point at : Line("52,84 70,82 96,82 112,78 60,44 104,42"))
        painted(facet({at + Point{-5, 4}, at + Point{-2, -6}, at + Point{-1, -1}, at + Point{2, -13}, at + Point{3, -4}, at + Point{6, -7},
                       at + Point{6, 4}}), white)(holes);
    // This operator removes the ship wherever the layer is painted, so only the coverage of the
    // white shapes counts, not their colour. It has to come before the ship is put on the canvas.
    ship.canvas.merge(holes, CAIRO_OPERATOR_DEST_OUT);
    ship.canvas.put(c);
}

static void lighthouse(cairo_t* c) {
    Figure tower(c, Area{0, 0, 260, 640});
    tower.add(matter::stone, facet("76,204 148,204 182,640 42,640"), along({50, 0}, {178, 0}, {0x0c3444, 0x6c9c98, 0xfff0cc}), [](cairo_t* c) {
        // The bands use the same gradient line as the stone, from 50 to 178, so both are lit from
        // the same side.
        for (const double y : {262., 404., 546.}) painted(plate(20, y, 190, 70), along({50, 0}, {178, 0}, {0x30141c, 0xa83c28, 0xff9058}))(c);
    });
    tower.add(matter::cast(metal::copper), together({plate(56, 190, 112, 16, 5), wire("60,166 164,166", 4), wire("62,166 62,192", 4),
        wire("162,166 162,192", 4)}));
    tower.add(matter::glass, plate(82, 116, 60, 74, 5), around(lampAt, 46, {0xffffff, 0xfff4b8, 0xffc860}));
    tower.add(matter::cast(metal::copper), together({blob("72,118 | 88,92 112,80 136,92 152,118 |"), wire("112,84 112,58", 5)}));
    tower.lamp(lampAt, 130, {0xfff0b0, .95});
    tower.outline({0x02141c, .9});
    tower.canvas.put(c);
}

static void festiveScene(cairo_t* under) {
    Layer scene(under, {0, 0, 960, 640});
    sky(scene, {{0, 0x1c3c90}, {.3, 0x2c80c0}, {.6, 0x88d0d8}, {1, 0xfff0c8}}, {{480, 336}, 0xffe9b8, .8},
        {.colour = 0x7098d0});
    // The lamp is at the sun's place in the sky above, so that the light on the water falls
    // beneath it. The two points must change together.
    sea(scene, {.horizon = 404, .bottom = 640, .far = 0x80d8d8, .near = 0x0c5c94, .lamp = {480, 336}, .light = 0xffe9b8});
    // The beam has a layer of its own so that the blur softens nothing else. Screen can only
    // lighten, so the sky shows through. Its far end is at 1010, outside the picture.
    Layer beam = scene.blank();
    painted(facet({lampAt, {1010, -20}, {1010, 350}}),
        along(lampAt, {960, 170}, {{0, {0xffe890, 1}}, {.35, {0xffd878, .6}}, {1, {0xffc860, .3}}}))(beam);
    blur(beam, 4);
    scene.merge(beam, CAIRO_OPERATOR_SCREEN);
    // At 2.6 times its size the ship reaches down to about 434, below the horizon at 404. The
    // vapour and the mist come after it and veil the hull where it meets the water.
    backlit(scene, placed(ghostShip, {552, 112}, 2.6), {0x2c5c98, .7}, {0xf4ffe0, .95}, {-1.8, -.8});
    vapour(scene, {.middle = {740, 428}, .halfWidth = 260, .halfHeight = 34, .lit = 0xf4fff0, .shaded = 0x98c8e0, .strength = .95});
    mist(scene, 320, 460, 0xf0fff4, .5, 8);
    mist(scene, 430, 700, 0xb0e0f0, .6, 21);
    // The tower comes after the beam and the mist, and so covers the point from which the beam
    // spreads.
    lighthouse(scene);

    grade(scene, .08, 1.08, .08);
    scene.put(under);
}

static void compassPoint(cairo_t* c, int number) {
    // Every fourth point is the longest, the ones midway between them are shorter, and odd numbers
    // are short and thin. Number 6, for example, leaves 2 when divided by 4, so it is 74 long with
    // a half width of 8.
    const double far = number % 4 == 0 ? 97 : number % 4 == 2 ? 74 : 46, half = number % 2 ? 3.4 : 8;
    // The two halves differ only in strength, .62 against .3, which makes the point look folded
    // along its middle.
    for (const double side : {-1., 1.})
        painted(facet({{0, 0}, {24, side * half}, {far, 0}}), along({0, 0}, {far, 0}, {{0, {0xfff4cc, side > 0 ? .62 : .3}}, {1, {0xffe9b8, .1}}}))(c);
}

static void gullFeather(cairo_t* c) {
    painted(leaf({-20, 3}, {20, -3}, 8, 3), along({-20, 0}, {20, 0}, {0x8cb4c0, 0xffffff, 0xffffff}))(c);
    drawn(curve({{-21, 3.4}, {0, 2}, {16, -2}}), 0x5c8c9c, 1.2)(c);
}

// A board with rounded notches for corners, like those that bear ships' names.
static Shape nameBoard(const Area& at, double notch) {
    // The drawing holds copies of the area and the notch, because callers pass a temporary area
    // that is gone by the time the path is made.
    return {[=](cairo_t* c) {
        const double right = at.x + at.w, foot = at.y + at.h;
        // Without a new sub-path, cairo would join the first arc to whatever point was current.
        // The arcs run backwards about the corners themselves and so cut inwards; cairo adds the
        // straight sides between them. The notch must stay below half the shorter side, or the
        // arcs would meet.
        cairo_new_sub_path(c);
        cairo_arc_negative(c, at.x, at.y, notch, pi / 2, 0);
        cairo_arc_negative(c, right, at.y, notch, pi, pi / 2);
        cairo_arc_negative(c, right, foot, notch, 1.5 * pi, pi);
        cairo_arc_negative(c, at.x, foot, notch, 2 * pi, 1.5 * pi);
        cairo_close_path(c);
    }};
}

static void brassBoard(cairo_t* c, const Area& field) {
    // The margin of 34 leaves room for the brass, which reaches 18 beyond the field, and for its
    // outline. The wood reaches 6, so a rim of 12 shows.
    Figure board(c, field.grown(34));
    board.add(matter::forged(metal::brass, 6), nameBoard(field.grown(18), 26));
    board.add(matter::wood, nameBoard(field.grown(6), 24), around(field.middle(), field.w * .6, {0x147088, 0x0c4860, 0x062838}), [&](cairo_t* c) {
        for (int plank = 1; plank < 6; plank++) {
            const double y = field.y + plank * field.h / 6;
            drawn(curve({{field.x - 20, y}, {field.x + field.w + 20, y}}), {0x010c12, .5}, 3)(c);
        }
    });
    // The rivets sit in the notches of the brass: about 18.4 units from its corner and 8 in
    // radius, they just reach the arc at 26.
    for (const double x : {field.x - 5, field.x + field.w + 5})
        for (const double y : {field.y - 5, field.y + field.h + 5}) rivet(board, {x, y}, 8, metal::copper);
    board.outline({0x02141c, .95}, 1.4);
    place(c, board.canvas, 6);
}

static void coilOfRope(Figure& quay, Point foot, double half) {
    // Each turn lies a fifth of `half` higher than the one below, and the rope is .24 of it thick,
    // so no gap shows. For a half width of 30 that is 6 against 7.2.
    for (int turn = 0; turn < 3; turn++) {
        Line round;
        for (int i = 0; i <= 16; i++) round.push_back(foot + Point{half * std::cos(i * pi / 8), half * .32 * std::sin(i * pi / 8) - turn * half * .2});
        slot_jorrelin::rope(quay, round, half * .24);
    }
}

static void quayside(cairo_t* c) {
    Figure quay(c, Area{-20, -40, 460, 140});
    slot_jorrelin::keg(quay, {30, 84}, 1.1);
    slot_jorrelin::keg(quay, {104, 92}, .94);
    coilOfRope(quay, {290, 82}, 30);
    quay.outline({0x1c0c08, .95}, 1.2);
    place(c, quay.canvas, 3);
}

WinScenery winScenery() {
    // The count of 16 is a multiple of four, which spaces the long points of the halo evenly.
    return {.scene = festiveScene, .halo = wheelOf(16, compassPoint), .shower = tumbling(gullFeather), .board = brassBoard,
            .jackpotOrnament = {ornament::wheel(0xb06a30, metal::brass), signs::notched},
            .ground = quayside};
}

}  // namespace art::slot_galdrift
