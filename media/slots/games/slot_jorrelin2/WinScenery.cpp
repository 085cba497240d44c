// The scenery of the win celebrations: a cove by night, with golden light from a cave full of treasure.
#include "media/parts/Gems.h"
#include "media/parts/Reef.h"
#include "media/parts/Scenery.h"
#include "media/slots/games/slot_jorrelin2/Symbols.h"

namespace art::slot_jorrelin2 {

// Works from the sky forward on a layer of its own, which reaches the given surface in the last
// line. The mouth of the cave is one shape used for the hole, the light on its rim, the inner
// walls and the clipping of the gold, so these always fit each other.
static void festiveScene(cairo_t* under) {
    constexpr Point hoardAt{480, 350}, moon{92, 112};
    constexpr double shore = 470;
    Layer scene(under, {0, 0, 960, 640});
    sky(scene, {{0, 0x060c38}, {.5, 0x1c3c90}, {1, 0x4878c8}}, {moon, 0xa8d0ff, .7}, {.colour = 0x3858a8, .amount = .2, .stretch = 4, .lowest = 300});
    stars(scene, 160, 330);
    fullMoon(scene, moon, 50);
    // The cliff, and the light that shines out of its cave.
    const Shape mouth = blob("96,480 | 104,380 134,300 128,236 180,170 214,112 300,76 372,44 470,30 566,46 640,60 "
                             "726,104 774,160 822,220 826,300 858,376 864,480 |");
    // The hole is a stencil. DEST_OUT removes the cliff wherever the stencil is opaque, so its
    // white colour does not matter, and the sky and the cave can show through.
    Layer cliff = scene.blank(), hole = scene.blank();
    painted(facet("-10,640 -10,236 30,214 52,226 96,196 130,170 158,134 196,110 214,72 262,40 300,-10 970,-10 970,640"),
        down(0, shore, {0x3c5cb0, 0x182458}))(cliff);
    carve(cliff, {.width = 54, .ledge = 70, .light = 0x98c0ff, .shade = 0x080c30, .strength = .42});
    painted(mouth, white)(hole);
    cliff.merge(hole, CAIRO_OPERATOR_DEST_OUT);
    Layer shine = scene.blank();  // golden light on the rock around the cave's mouth
    // Half of this line, 35 units, falls on the rock and half into the opening. ATOP keeps the
    // cliff's own transparency, so the blurred light lands on rock and does not fill the hole
    // again. It therefore has to come after the cut.
    drawn(mouth, {0xffa038, .9}, 70)(shine);
    blur(shine, 14);
    cliff.merge(shine, CAIRO_OPERATOR_ATOP);
    tint(cliff, drawn(mouth, {0xffe8a0, .9}, 5));
    Layer inside = scene.blank();
    painted(mouth, around(hoardAt, 420, {{0, 0xfffbd0}, {.3, 0xffd050}, {.65, 0xd87820}, {1, 0x602030}}))(inside);
    Layer walls = inside;
    carve(walls, {.width = 60, .ledge = 90, .light = 0xffe8a0, .shade = 0x90380c, .strength = .24});
    inside.put(scene);
    walls.put(scene);
    glowSpot(scene, hoardAt, 330, {0xffe070, .7});
    // Hills of gold on both sides of the light.
    Figure gold(scene);
    for (const double side : {-1., 1.}) {
        // Measures outwards from the middle, so one list of points gives both hills. They begin 60
        // units out, at x 420 and 540, which leaves the light between them free.
        const auto at = [&](double out, double y) { return Point{480 + side * out, y}; };
        gold.add(matter::cast(metal::gold), blob({{at(60, 480), corner}, at(150, 440), at(240, 366), at(330, 270), {at(420, 250), corner},
            {at(420, 480), corner}}));
    }
    // The fixed seed gives the same heap at every call. Both sides draw from one sequence, so they
    // are not mirror images, and an extra draw anywhere would move all the coins after it.
    SeededRandom random(5);
    for (const double side : {-1., 1.})
        for (int i = 0; i < 420; i++) {
            // The first coins lie highest and later ones lower, so that nearer coins overlap those
            // behind. Far out, at 340, the first lies at y 260, the one halfway at 368 and the
            // last near 476; close to the middle they all stay near the shore. Every fourth coin
            // is tinted darker.
            const double share = i / 420., out = random.between(90, 360), y = shore + 6 - (1 - share) * 216 * smooth(90, 340, out);
            gold.add(matter::forged(metal::gold, 2), oval({480 + side * out, y + 8}, 14, 8, random.between(-.6, .6)), i % 4 ? 0xffffff : 0xffc080);
        }
    // The hills reach from x 60 to 900, wider than the cave, and are cut to its mouth. The cliff
    // goes on afterwards and frames the cut edge.
    clipped(mouth, [&](cairo_t* c) { gold.canvas.put(c); })(scene);
    place(scene, cliff, 6);
    rays(scene, hoardAt, 0xffd870, .4, 560);
    // The sea follows the gold and the rock because it has to cover their feet below the shore. It
    // takes its light from the same point as the glow and the rays.
    sea(scene, {.horizon = shore, .bottom = 640, .far = 0xd89040, .near = 0x0c1850, .lamp = hoardAt, .light = 0xffe080, .strength = 1});
    grade(scene, .14, 1.1, .08);
    scene.put(under);
}

// Moonlight on moving water. It is made of pieces of rings, each turned a little further than the one inside it.
static void ripple(cairo_t* c, int number) {
    // The radii are 26, 48, 70 and 92, and the lines thin from 9 to 6. Each piece spans .76 but
    // the next starts .7 further on, so they overlap by .06 and read as one spiral.
    for (int ring = 0; ring < 4; ring++)
        drawn(arc({0, 0}, 26 + ring * 22, ring * .7, ring * .7 + .76), ring % 2 ? Colour(0xffe0a0, .5) : Colour(0xc8e8ff, .5), 9 - ring)(c);
    // Only one number paints the centre. The disc is half transparent, and five coats of it in the
    // same spot would be almost solid, about .97.
    if (number == 0) painted(disc({0, 0}, 14), {0xfff8e0, .5})(c);
}

static void flyingShell(cairo_t* c) {
    const Point hinge{0, 17};
    // Goes from the outer ribs inwards, so the middle one lies on top. It is also the longest, 35
    // against 29.4 for the outermost.
    for (const int rib : {-4, 4, -3, 3, -2, 2, -1, 1, 0}) {
        const Point tip = hinge + dial(rib * .24, 35 - std::abs(rib) * 1.4);
        painted(leaf(hinge, tip, 6.4), along(hinge, tip, {0xfff4ec, 0xff9cb0, 0xffd8d0}))(c);
        drawn(leaf(hinge, tip, 6.4), {0xa84468, .4}, 1)(c);
    }
}

// The lid of a chest that stands wide open, lined with velvet.
static void chestLid(cairo_t* c, const Area& field) {
    // The margin of 34 has to hold the widest part: the wood stands out 18 at the sides and foot,
    // and rises 7.2 + 20 = 27.2 above the field.
    Figure board(c, field.grown(34));
    // Gives the same outline at different distances from the field, so wood, gold rim and lining
    // lie evenly inside each other at 18, 6 and 3.
    const auto lid = [&](double out, double rise) {
        const double left = field.x - out, right = field.x + field.w + out, top = field.y - out * .4, foot = field.y + field.h + out;
        return blob({{left, foot, corner}, {left, top + 22, corner}, {left + field.w * .06, top - rise * .3}, {left + field.w * .25, top - rise * .86},
            {field.middle().x, top - rise},
                     {right - field.w * .25, top - rise * .86}, {right - field.w * .06, top - rise * .3}, {right, top + 22, corner}, {right, foot, corner}});
    };
    board.add(matter::wood, lid(18, 20), down(field.y - 26, field.y + field.h, {0xb87038, 0x5c2c14}));
    for (const double share : {.09, .5, .91}) {
        const double x = field.x + field.w * share;
        board.add(matter::forged(metal::gold, 3), clipped(lid(18, 20), painted(plate(x - 15, field.y - 34, 30, field.h + 68), white)));
    }
    board.add(matter::cast(metal::gold), drawn(lid(6, 16), white, 7));
    board.add(matter::cloth, lid(3, 14), around(field.middle(), field.w * .6, {0x34246c, 0x20164c, 0x0e0828}), [&](cairo_t* c) {
        // The lines of the quilting lean sideways by the height of the field. They start that far
        // to the left, or the lower left corner would stay empty.
        for (double x = field.x - field.h; x < field.x + field.w; x += 54)
            for (const double lean : {0., 1.}) drawn(curve({{x + lean * field.h, field.y - 20}, {x + (1 - lean) * field.h, field.y + field.h + 4}}),
                {0x8c78e0, .07}, 3)(c);
    });
    for (const double x : {field.x - 8, field.x + field.w + 8}) board.add(matter::cast(metal::gold), plate(x - 11, field.y + field.h - 8, 22, 26, 5));
    board.outline({0x100820, .95}, 1.4);
    place(c, board.canvas, 6);
}

static void pearlBeach(cairo_t* c) {
    Figure beach(c, Area{-20, -40, 460, 140});
    // The sand goes down to y 120, past the end of the drawing area at 100, so its lower edge does
    // not show.
    beach.add(matter::hide, blob("-20,18 | 70,26 170,54 290,68 430,91 | 430,120 -20,120 |"), down(14, 98, {0xf0d8b8, 0x8c6c98}));
    scallop(beach, {44, 66}, 46, -1.75, 0xff98b0);
    scallop(beach, {146, 84}, 32, -1.3, 0x88c8f0);
    scallop(beach, {262, 92}, 24, -1.8, 0xffc890);
    // The first entry names its type in full because the compiler takes the type of the whole list
    // from it; the others can then be bare braces.
    for (const auto& [at, size] : {std::pair{Point{92, 60}, 12.}, {{104, 76}, 9.}, {{186, 74}, 10.}, {{208, 84}, 7.}, {{12, 84}, 11.}, {{304, 84}, 8.},
        {{330, 90}, 5.}}) pearl(beach, at, size);
    beach.outline({0x201434, .9}, 1.2);
    place(c, beach.canvas, 3);
}

WinScenery winScenery() {
    // The ripple and the shell are single pieces drawn around the origin, which the wrappers here
    // repeat or set in motion. The other drawings are handed over as they are.
    return {.scene = festiveScene, .halo = wheelOf(5, ripple), .shower = tumbling(flyingShell), .board = chestLid,
            .jackpotOrnament = {ornament::fan(19, ornament::crystal({0xff3050, 0x30d870, 0x3890ff, 0xffb020})), signs::cut},
            .ground = pearlBeach};
}

}  // namespace art::slot_jorrelin2
