// The scenery of the win celebrations: northern lights over igloos, with a fire in each of them.
#include "media/parts/Scenery.h"
#include "media/slots/games/slot_jastrevin/Symbols.h"

namespace art::slot_jastrevin {

// Curtains of light that hang in folds over the whole sky.
static void lightCurtains(Layer& scene) {
    // The veil is opaque black wherever no light falls. Adding it to the scene leaves those pixels
    // unchanged and brightens the others, so the stars shine through.
    Layer veil = scene.blank();
    perPixel(veil, [](double x, double y) {
        Colour sum{0, 0, 0, 0};
        for (int i = 0; i < 3; i++) {
            // Shifting x by a wave in y bends the streaks sideways, and each curtain gets its own
            // offset.
            const double fold = x + 50 * std::sin(y / 90 + i * 2);
            // The three hems hang around y 380, 284 and 188, each with its own long wave and a
            // short ripple. A positive above means the pixel is over the hem.
            const double hem = 380 - i * 96 + (44 + 14 * i) * std::sin(fold / (150 + i * 34) + i * 2.1) + 20 * std::sin(fold / 47 + i), above = hem - y;
            // The light starts sharply at the hem and dies away upwards: in the first curtain it
            // is down to about .37 at 120 above. The max stops the exponential from growing below
            // the hem. Later curtains are weaker, with weights .95, .77 and .59.
            const double glow = smooth(-34, 14, above) * std::exp(-std::max(0., above) / (120 + i * 24)) * (.4 + .6 * noise(fold / 9, i)) * (.95 - i * .18);
            const Colour light = toneAt({0xb0ffd0, 0x38f0a0, 0x38b0f0, 0xc048f0}, std::clamp(above / 260, 0., 1.));
            sum = {sum.r + light.r * glow, sum.g + light.g * glow, sum.b + light.b * glow, 1};
        }
        // Overlapping curtains can add up to more than 1, so each channel is capped here.
        return Colour{std::min(1., sum.r), std::min(1., sum.g), std::min(1., sum.b), 1};
    }, true);
    veil.put(scene, 1, CAIRO_OPERATOR_ADD);
}

// An igloo, with the light of a fire shining through its blocks.
static void igloo(Layer& scene, Point foot, double half, double door) {
    // The point foot is the middle of the base, half is half the width, and door is 1 or -1 for an
    // entrance on the right or left. The glow goes straight into the scene before the house is
    // placed, so it stays behind the walls.
    glowSpot(scene, foot - Point{0, half * .4}, half * 2.2, {0xff9030, .45});
    Figure house(scene);
    const double high = half * 1.02;
    const auto dome = [&](double size) { return blob({{foot.x - half * size, foot.y, corner}, {foot.x - half * size * .86, foot.y - high * size * .55},
        {foot.x, foot.y - high * size},
                                                      {foot.x + half * size * .86, foot.y - high * size * .55}, {foot.x + half * size, foot.y, corner}}); };
    // The warm centre is shifted towards the entrance: with half 132 and door 1 it lies about 26
    // to the right and 32 up.
    house.add(matter::wax, dome(1), around(foot - Point{-door * half * .2, half * .24}, half * 1.2,
        {{0, 0xfff0a8}, {.42, 0xffb050}, {.72, 0xb888c8}, {1, 0x5878d0}}), [&](cairo_t* c) {
        for (int row = 1; row < 5; row++) {
            // The rows narrow like an ellipse: for half 132 the lowest is about 129 to each side
            // and the fourth about 82.
            const double up = row / 5., wide = half * std::sqrt(1 - up * up * .96), y = foot.y - high * up;
            drawn(curve({{foot.x - wide * 1.05, y - half * .02}, {foot.x, y + half * .09}, {foot.x + wide * 1.05, y - half * .02}}), {0x7c3c58, .5},
                half * .028)(c);
            for (int i = -3; i <= 3; i++) {
                // Odd rows are shifted by half a block, as in brickwork, and the spacing shrinks
                // with the row.
                const double x = foot.x + (i + row % 2 * .5) * wide * .36;
                // The top of each seam leans a tenth of the way to the middle, following the curve
                // of the dome.
                drawn(curve({{x, y + half * .08}, {lerp(x, foot.x, .1), y - half * .14}}), {0x7c3c58, .45}, half * .024)(c);
            }
        }
    });
    house.add(matter::petal, blob({{foot.x - half * .66, foot.y - high * .76}, {foot.x - half * .3, foot.y - high * .99}, {foot.x, foot.y - high * 1.05},
        {foot.x + half * .34, foot.y - high * .98},
                                   {foot.x + half * .6, foot.y - high * .8}, {foot.x + half * .3, foot.y - high * .84},
                                   {foot.x + half * .1, foot.y - high * .78}, {foot.x - half * .2, foot.y - high * .87}}), 0xe8f8ff);
    // Slightly lower than the foot of the dome, so the porch appears to stand in front of it.
    const Point entrance = foot + Point{door * half * .74, half * .06};
    const auto arch = [&](double size) { return blob({{entrance.x - half * .36 * size, entrance.y, corner}, {entrance.x - half * .33 * size, entrance.y - half * .42 * size},
        {entrance.x, entrance.y - half * .64 * size},
                                                      {entrance.x + half * .33 * size, entrance.y - half * .42 * size}, {entrance.x + half * .36 * size, entrance.y, corner}}); };
    house.add(matter::lacquer(4), arch(1), 0x98b8f0);
    // The same arch at .72 keeps its base on the entrance point, leaving a rim of ice around the
    // firelit opening.
    house.mark(arch(.72), around(entrance, half * .5, {0xffffd8, 0xffc048, 0xe87020}));
    house.outline({0x142450, .6});
    place(scene, house.canvas, 4);
    // The light on the snow is painted after the house is placed, so it falls over the threshold,
    // on the side the door faces.
    painted(oval(entrance + Point{door * half * .3, half * .1}, half * .7, half * .12),
        fading({entrance.x + door * half * .3, entrance.y + half * .1}, half * .7, {0xffb048, .8}))(scene);
}

// Paints from far to near: sky, stars, lights, two ridges, the igloos, then the front ridge and
// falling snow. The grade comes last so that it affects everything together.
static void festiveScene(cairo_t* under) {
    Layer scene(under, {0, 0, 960, 640});
    filled(down(0, 460, {0x04061c, 0x0c2050, 0x146878}))(scene);
    stars(scene, 260, 360);
    lightCurtains(scene);
    ridge(scene, {.y = 400, .height = 50, .width = 130, .crest = 0x2c6c90, .foot = 0x143460, .fade = 60, .roughness = .5, .seed = 6});
    ridge(scene, {.y = 436, .height = 12, .width = 320, .crest = 0xa0f0e0, .foot = 0x2c60a8, .fade = 220, .roughness = 0, .seed = 3});
    igloo(scene, {612, 446}, 42, -1);
    igloo(scene, {138, 434}, 132, 1);
    igloo(scene, {846, 442}, 106, -1);
    ridge(scene, {.y = 520, .height = 16, .width = 280, .crest = 0xc8f0f8, .foot = 0x2c50a0, .fade = 180, .roughness = 0, .seed = 8});
    motes(scene, 80, {0, 0}, {960, 560}, {0xffffff}, 3.6);
    grade(scene, .12, 1.08, .08);
    scene.put(under);
}

// One arm along the x axis, which wheelOf repeats six times. Its side twigs shorten outwards, from
// a spread of about 33 at 34 to about 18 at 78.
static void crystalArm(cairo_t* c, int) {
    const Paint ice = along({0, 0}, {97, 0}, {{0, {0xf0ffff, .7}}, {1, {0x90e8ff, .3}}});
    painted(facet({{4, 0}, {50, -6}, {97, 0}, {50, 6}}), ice)(c);
    for (const double at : {34., 58., 78.})
        for (const double side : {-1., 1.}) painted(leaf({at, 0}, {at + 20 * (1.4 - at / 100), side * 34 * (1.3 - at / 100)}, 3.4), ice)(c);
}

static void flake(cairo_t* c) {
    for (int i = 0; i < 6; i++) {
        const auto at = [&](double far, double off) { return dial(i * pi / 3 + off, far); };
        drawn(together({curve({{0, 0}, at(20, 0)}), curve({at(15, -.42), at(10, 0), at(15, .42)})}), 0x58b0f0, 5)(c);
        drawn(together({curve({{0, 0}, at(20, 0)}), curve({at(15, -.42), {at(10, 0), corner}, at(15, .42)})}), 0xffffff, 2.6)(c);
    }
}

static void blockOfIce(cairo_t* c, const Area& field) {
    // The margin of 34 is the rim's 15 plus 19 for the longest icicle.
    Figure board(c, field.grown(34));
    const Area rim = field.grown(15);
    // The fixed seed gives the same board on each call. Icicles and cracks share one sequence, so
    // another draw in the first loop also changes the cracks.
    SeededRandom random(8);
    // Icicles begin 8 above the lower edge and are added before the plate, which hides their
    // roots.
    for (double x = rim.x + 12; x < rim.x + rim.w - 12; x += random.between(16, 30))
        board.add(matter::gem, leaf({x, rim.y + rim.h - 8}, {x + 1, rim.y + rim.h + random.between(4, 19)}, 6), 0x9ce8ff);
    board.add(matter::gem, plate(rim, 16), along({rim.x, rim.y}, {rim.x + rim.w, rim.y + rim.h}, {0xd8faff, 0x58b8f0, 0xa8ecff, 0x3080d8}), [&](cairo_t* c) {
        for (int i = 0; i < 16; i++) {  // cracks of light
            // Odd cracks start at the top edge and run down, even ones start at the bottom and run
            // up.
            const Point at{random.between(rim.x, rim.x + rim.w), i % 2 ? rim.y : rim.y + rim.h};
            drawn(curve({at - Point{20, 0}, at + Point{random.between(-30, 30), i % 2 ? 20. : -20.}}), {0xffffff, .7}, 2)(c);
        }
    });
    // Cracks reach 20 inwards but the rim shows only 14, so this panel covers their inner ends.
    board.add(matter::lacquer(4), plate(field.grown(1), 10), around(field.middle(), field.w * .6, {0x1c4888, 0x102c60, 0x08143c}));
    std::vector<Shape> snow;
    // The mounds are 38 wide and 21 apart, so they overlap into an unbroken row.
    for (double x = rim.x + 8; x < rim.x + rim.w - 4; x += 21) snow.push_back(oval({x, rim.y - 2}, 19, 7 + 5 * noise(x / 40, 3)));
    board.add(matter::petal, together(snow), 0xf4fcff);
    board.outline({0x0c1c44, .95}, 1.4);
    place(c, board.canvas, 6);
}

static void snowDrift(cairo_t* c) {
    // The canvas ends at y 100 while the drifts reach 120, which keeps their lower edge out of the
    // picture.
    Figure drift(c, Area{-20, -40, 460, 140});
    drift.add(matter::petal, blob("-20,4 | 50,14 110,44 190,50 280,72 430,91 | 430,120 -20,120 |"), down(4, 98, {0xffffff, 0xa8ccf4}));
    drift.add(matter::petal, blob("-20,54 | 60,52 150,74 260,80 380,93 | 380,120 -20,120 |"), down(52, 98, {0xffffff, 0xc0dcff}));
    // Using x as the angle in radians tilts each flake differently: after whole sixths of a turn,
    // about .11, .24 and .37 remain.
    for (const auto& [at, size] : {std::pair{Point{42, 42}, 24.}, {{128, 68}, 18.}, {{214, 76}, 13.}}) snowflake(drift, at, size, at.x);
    drift.outline({0x203868, .8}, 1.2);
    place(c, drift.canvas, 3);
}

WinScenery winScenery() {
    return {.scene = festiveScene, .halo = wheelOf(6, crystalArm), .shower = tumbling(flake), .board = blockOfIce,
            .jackpotOrnament = {ornament::fan(19, ornament::crystal({0x88e0ff, 0x2898f0, 0x58c8ff, 0xb0f0ff})), signs::cut},
            .ground = snowDrift};
}

}  // namespace art::slot_jastrevin
