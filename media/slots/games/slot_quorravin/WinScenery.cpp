// The scenery of the win celebrations: junks in a harbour at sunrise, under a compass that fills the sky.
#include "media/parts/Masonry.h"
#include "media/parts/CelebrationParts.h"
#include "media/parts/Scenery.h"
#include "media/parts/Treasure.h"
#include "media/parts/Water.h"
#include "media/slots/WinSceneryParts.h"
#include "media/slots/games/slot_quorravin/Ornaments.h"
#include "media/slots/games/slot_quorravin/Symbols.h"

namespace art::slot_quorravin {

// A junk on 240 x 240 units, which sails to the right. The sun shines through its sails of woven mats.
static void sailingJunk(cairo_t* c) {
    // The margin of ten units on each side leaves room for outlines and for parts that come close
    // to the edge of the 240 units.
    Figure ship(c, Area{-10, -10, 260, 260});
    // Each row gives a mast's x, the top of its sail, the width that scales the sail and the
    // sail's foot. The mast begins 12 above the sail and is 210 - top high, so all three end at y
    // 198: the middle one runs from 4 over 194 units. The hull, drawn later, hides these ends.
    for (const auto& [x, top, wide, foot] : {std::tuple{54., 74., 44., 168.}, {118., 16., 66., 172.}, {190., 66., 40., 168.}}) {
        ship.add(matter::wood, plate(x - 3, top - 12, 6, 210 - top, 2), 0x8c5428);
        ship.add(matter::silk, blob({{x + 2, top - 12, corner}, {x + 14, top - 15}, {x + 26, top - 10, corner}, {x + 13, top - 7}, {x + 2, top - 3, corner}}),
                 0xffd050);
        // Turns sail coordinates into points: `across` counts widths from the mast, `down` runs
        // from 0 at the top to 1 at the foot. On the first sail at(.5, 0) is x 76, y 74. The
        // captures with `=` are there because structured bindings can't be captured directly
        // before C++20.
        const auto at = [&, x = x, top = top, wide = wide, foot = foot](double across, double down, bool sharp = true) {
                return LinePoint(x + across * wide, lerp(top, foot, down), sharp); };
        const Area mat{x - wide, top, 2 * wide, foot - top};
        ship.add(matter::cloth, blob({at(-.1, -.04), at(.5, .02), at(.74, .5, false), at(.66, 1), at(-.52, 1), at(-.5, .5, false), at(-.34, .14)}),
                 along(at(-.5, 0), at(.74, .2), {0xc84828, 0xff8c48, 0xffd080}), [&](cairo_t* c) {
            plaster(mat, 9, int(mat.x))(c);
            for (double batten = .1; batten < 1; batten += .15) {
                // The dark stroke is wider and lies .01 lower than the light one, so it reads as
                // the batten's shadow. Both run from -.7 to .8, past the side edges of the sail,
                // and so cross the whole cloth.
                drawn(curve({at(-.7, batten + .06), at(.8, batten + .01)}), {0x4c1814, .4}, 5)(c);
                drawn(curve({at(-.7, batten + .05), at(.8, batten)}), 0xa85830, 2.4)(c);
            }
        });
        // Three ropes run from the left edge of the sail to one shared point near the deck, for
        // the first mast at x 14.4.
        for (const double down : {.2, .5, .8}) ship.mark(drawn(curve({at(-.5, down), {x - wide * .9, 172}}), {0x4c2018, .7}, .9));
    }
    // The captain's cabin.
    ship.add(matter::wood, plate(12, 132, 46, 34, 3), 0xb86838, drawn(curve("12,142 58,142"), 0xe8b060, 3));
    ship.add(matter::wood, blob("4,128 | 62,128 66,134 | 2,134 |"), 0x7c3020);
    for (const double x : {20., 35., 48.}) ship.mark(plate(x, 147, 8, 12, 1), 0xffe8a0);
    // The hull comes after the masts and the cabin because it must cover their lower ends.
    ship.add(matter::wood, blob("4,150 | 22,176 | 196,178 | 236,138 | 226,190 200,214 | 44,214 | 20,196"), down(150, 214, {0xd08048, 0x9c5028, 0x5c2820}),
             [](cairo_t* c) {
        // The seams follow the sheer of the hull: the left end lies 4 and the right end 22 above
        // the flat middle, so the seam at 186 ends at 164.
        for (const double y : {186., 196., 205.}) drawn(curve({{14, y - 4}, {40, y}, {196, y}, {232, y - 22}}), {0x3c1410, .55}, 1.2)(c);
        drawn(curve("14,172 30,188 190,190 232,160"), 0xe0a050, 5)(c);
    });
    // An eye that is painted on the bow.
    ship.add(matter::porcelain, disc({214, 176}, 6), 0xfff8e8, painted(disc({215.4, 176}, 3), 0x201018));
    ship.canvas.put(c);
}

// Paints from far to near, as each step covers the ones before: sky and sun, compass, coast, sea,
// two distant junks, two near ones, foam and mist. The colour grading comes last so that it
// reaches all of them.
static void festiveScene(cairo_t* under) {
    Layer scene(under, winStage);
    sky(scene, {{0, 0x4c1c50}, {.28, 0xd04848}, {.56, 0xffb050}, {1, 0xffd080}}, {winLight, 0xfff0b0, 1},
        {.colour = 0xff8060, .amount = .35, .stretch = 5, .lowest = 320, .seed = 4});
    painted(disc(winLight, 128), around(winLight, 128, {{0, 0xfffce8}, {.88, 0xffeca0}, {1, {0xffd070, 0}}}))(scene);
    // A compass as large as the sky.
    Layer dialPlate = scene.blank();
    for (const auto& [radius, wide] : {std::pair{252., 5.}, {232., 2.}, {300., 2.}}) drawn(disc(winLight, radius), {0xfff0b0, .8}, wide)(dialPlate);
    // The 72 marks are 5 degrees apart. Every ninth one is thick and reaches 296, just inside the
    // ring of 300, which gives eight long marks at steps of 45 degrees.
    for (int mark = 0; mark < 72; mark++)
        drawn(curve({winLight + dial(mark * pi / 36, 254), winLight + dial(mark * pi / 36, mark % 9 ? 264. : 296.)}), {0xfff0b0, .8},
              mark % 9 ? 2. : 5.)(dialPlate);
    constexpr double angle = .82;
    for (const double side : {-1., 1.}) {
        // One half of a needle arm, split along its length: the tip, a point 21 from the centre at
        // a right angle to the arm, and the centre itself.
        const auto half = [&](double turn, double far) {
            return facet({winLight + dial(turn, far), winLight + dial(turn + side * pi / 2, 21), winLight});
        };
        painted(half(angle, 400), side < 0 ? 0xff5038 : 0xb81c28)(dialPlate);
        // The other arm points the opposite way. As `side` turns along with it, the light halves
        // of the two arms lie on opposite sides of the needle, as on cut metal.
        painted(half(angle + pi, 400), side < 0 ? 0xfff0c8 : 0xc89860)(dialPlate);
    }
    // With a radius of 26 the hub hides the joint of the arms, whose side points are only 21 from
    // the centre.
    painted(disc(winLight, 26), around(winLight - Point{8, 8}, 36, {0xfff8d0, 0xf0b040, 0x9c5818}))(dialPlate);
    // A pale shadow without any offset becomes a glow around the dial. It goes into the scene
    // before the dial does, so that it stays behind the lines.
    shadow(scene, dialPlate, {0xfff4c0, .8}, {0, 0}, 7);
    dialPlate.put(scene, .92);
    ridge(scene, {.y = 396, .height = 44, .width = 170, .crest = 0xb85850, .foot = 0xf09860, .roughness = .1, .seed = 7});
    sea(scene, {.horizon = 404, .bottom = 640, .far = 0xf09850, .near = 0x401c48, .lamp = winLight, .light = 0xffe8a0, .strength = 1});
    // Colour of a near ship against the light: dense at `outer`, the side away from the sun, and
    // thin at `inner`. The left ship passes -60 and 290, the right one 1020 and 710, so the
    // gradient runs the other way there.
    const auto towardsSun = [](double outer, double inner) { return along({outer, 0}, {inner, 0}, {{0, {0x401448, .6}}, {1, {0xa83c40, .16}}}); };
    for (const auto& [x, y, zoom] : {std::tuple{262., 262., .66}, {560., 282., .58}})
        backlit(scene, placed(sailingJunk, {x, y}, zoom), {0xc85848, .5}, {0xffd890, .8}, {0, -1});
    backlit(scene, placed(sailingJunk, {-66, 150}, 1.5), towardsSun(-60, 290), 0xffd080, {1.8, -.6});
    // The axis 120 is the middle of the 240 wide drawing, so the mirrored junk keeps its place but
    // sails to the left.
    backlit(scene, placed(mirrored(sailingJunk, 120), {714, 190}, 1.28), towardsSun(1020, 710), 0xffd080, {-1.8, -.6});
    // The foam has a figure of its own, so the tint below colours the foam and not the sea.
    Figure wake(scene);
    for (const Line& line : {Line{{-20, 468}, {110, 472}, {240, 466}}, {{718, 462}, {840, 466}, {980, 462}}}) foam(wake, line, 6);
    tint(wake.canvas, filled({0xffa070, .45}));
    wake.canvas.put(scene);
    mist(scene, 380, 450, 0xffd0a0, .3, 5);
    grade(scene, .08, 1.1, .08);
    scene.put(under);
}

static void compassPoint(cairo_t* c, int number) {
    // Points 0, 4, 8 and 12 reach 98, the other even ones 74 and the odd ones 50. The half widths
    // of two neighbours add up to pi / 16 * (.8 + 1.2), which is pi / 8, the step between 16
    // points, so their bases meet without overlapping.
    const double far = number % 4 == 0 ? 98 : number % 2 ? 50 : 74, half = pi / 16 * (number % 2 ? .8 : 1.2);
    for (const double side : {-1., 1.})
        painted(facet({dial(0, far), dial(side * half, 24), {0, 0}}), around({0, 0}, 98,
                {{0, {0xfffce0, .35}}, {1, side < 0 ? Colour(0xffe090, .17) : Colour(0xff7050, .17)}}))(c);
}

// Lies along the x axis around the origin: ring, bead, then the silk with its ragged end at the
// right.
static void redTassel(cairo_t* c) {
    painted(ring({-13, 0}, 6, 2.6), 0x38d890)(c);
    painted(oval({-5, 0}, 5, 6), 0xffc848)(c);
    painted(blob("-2,-5 | 20,-8 18,-4 21,0 18,4 20,8 | -2,5 |"), along({-2, 0}, {20, 0}, {0xa00c18, 0xff4838}))(c);
}

static void rosewoodBox(Figure& board, const Area& field) {
    board.add(matter::wood, plate(field.grown(21), 8), along({field.x, field.y}, {field.x + field.w, field.y + field.h},
                                                             {0xb85838, 0x6c2818, 0x3c100c}), [&](cairo_t* c) {
        // The fixed seed gives the same grain each time the board is drawn.
        SeededRandom random(4);
        for (int i = 0; i < 60; i++) {
            // A line may begin 60 left of the field and is 190 long, so the grain also crosses the
            // left side of the frame.
            const double y = random.between(field.y - 22, field.y + field.h + 22), x = random.between(field.x - 60, field.x + field.w);
            drawn(curve({{x, y}, {x + 90, y + 2}, {x + 190, y - 1}}), {0x280804, .4}, 1.3)(c);
        }
    });
    board.add(matter::lacquer(4), plate(field.grown(3), 5), darkerAtEdges(field, 0x14604c));
    board.mark(drawn(plate(field.grown(3), 5), 0xe0a848, 2.6));
    for (const double side : {-1., 1.})
        for (const double end : {-1., 1.}) {
            const Point tip = field.middle() + Point{side * (field.w / 2 + 20), end * (field.h / 2 + 20)};
            // Measures inwards from the tip of a corner. `side` and `end` flip the axes, so one
            // outline serves all four corners; at(-1, -1) falls on the edge of the frame, 21
            // outside the field.
            const auto at = [&](double x, double y, bool sharp = true) { return LinePoint(tip - Point{side * x, end * y}, sharp); };
            board.add(matter::forged(metal::brass, 3), blob({at(-1, -1), at(62, -1), at(50, 17), at(26, 18, false), at(18, 26, false), at(17, 50),
                                                             at(-1, 62)}));
            for (const Point pin : {at(9, 9), at(42, 8), at(8, 42)}) board.add(matter::cast(metal::gold), disc(pin, 3));
        }
}

static void mapOrBook(Figure& heap, Point middle, int number) {
    // Turns an item about its own origin before moving it into the heap. The factor runs from -3
    // to 3 and repeats after seven items: number 0 gives -.27, number 1 gives .18.
    const auto placed = [&](const Shape& shape) { return moved(turned(shape, {0, 0}, (number * 5 % 7 - 3) * .09), middle); };
    if (number % 3 == 1) {  // a rolled map
        heap.add(matter::paper, placed(plate(-42, -11, 84, 23, 11)), down(middle.y - 12, middle.y + 12, {0xfff4d0, 0xe8c080, 0xa87840}));
        heap.add(matter::silk, placed(plate(-6, -12, 12, 25, 2)), cinnabar);
        return heap.add(matter::paper, placed(oval({40, 0}, 6, 11)), 0xc89860);
    }
    constexpr std::uint32_t covers[] = {0x2c5c98, 0x8c2820, 0x187058, 0x6c3878};
    // The pages come first, so that the two covers and the spine lie over their edges.
    heap.add(matter::paper, placed(plate(-36, -12, 74, 26, 2)), 0xfff0d0, drawn(placed(together({curve("-36,-4 40,-4"), curve("-36,2 40,2"),
            curve("-36,8 40,8")})), 0xc0a078, 1.4));
    heap.add(matter::cloth, placed(together({plate(-40, -16, 80, 7, 2), plate(-40, 11, 80, 7, 2), plate(-42, -16, 11, 34, 4)})), covers[number % 4]);
}

// Hands the drawings over as functions. The 16 of the wheel must agree with the pi / 16 in
// compassPoint, or the bases of the points gap or overlap.
WinScenery winScenery() {
    return {.scene = festiveScene, .halo = wheelOf(16, compassPoint), .shower = tumbling(redTassel), .board = boardOf(rosewoodBox),
            .jackpotOrnament = {ornament::fan(17, ornament::fold({{0xff9a60, 0xd84820, 0x6e1408}}, matter::cloth, 0x5a2410)), signs::notched},
            .ground = heapOf(58, 84, mapOrBook)};
}

}  // namespace art::slot_quorravin
