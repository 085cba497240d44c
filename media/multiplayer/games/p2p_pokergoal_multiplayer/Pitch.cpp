// A football match at night. Cards are the goalposts, and a dragon sleeps behind the goal until somebody scores.
#include "media/multiplayer/MultiplayerLook.h"
#include "media/parts/Cloth.h"
#include "media/parts/Coins.h"
#include "media/parts/Dragons.h"
#include "media/parts/Eaves.h"
#include "media/parts/Garments.h"
#include "media/parts/Ground.h"
#include "media/parts/Jaws.h"
#include "media/parts/Scenery.h"
#include "media/parts/Strides.h"
#include "media/tables/Cards.h"
#include "media/tables/TablePerson.h"
#include "records/multiplayer/MultiplayerSpec.h"

namespace art::p2p_pokergoal_multiplayer {

// Screen height of the goal line, where `onPitch` starts at depth 0. The net, the posts and the
// boards before the crowd are measured from it, but the roof, the sign and the coils have fixed
// heights and would not move along.
constexpr double goalLine = 352;
constexpr std::uint32_t chalk = 0xf6f2e4;

// The same three shades colour the coils, the mown portrait and the heads, so that they read as
// one dragon.
constexpr Hue goldHide{0xffd858, 0xe08a14, 0x7a3a08};

// The night sky, and two masts with floodlights, whose beams meet at the goal.
static void floodlitSky(Layer& scene) {
    filled(down(0, 360, {0x050a24, 0x0c2454, 0x1c4a84}))(scene);
    stars(scene, 70, 200);
    filled(fading({480, 250}, 330, {0x4a8ad8, .45}))(scene);
    // The beams get a layer of their own because the blur would otherwise soften the stars too.
    // The masts follow after it and stay sharp.
    Layer beams(scene);
    for (const double side : {-1., 1.}) {
        const Point lamps{480 + side * 440, 101};
        painted(facet({lamps + Point{0, -16}, lamps + Point{0, 26}, {480 - side * 60, 400}, {480 - side * 190, 170}}),
                along(lamps, {480, 280}, {{0, {0xf0f8ff, .75}}, {.6, {0xb0d4ff, .2}}, {1, {0xa0c8ff, .04}}}))(beams);
    }
    blur(beams, 5);
    beams.put(scene);
    for (const double side : {-1., 1.}) {
        const Point lamps{480 + side * 446, 101};
        painted(plate(lamps.x - 3, 110, 6, 250), 0x0a1430)(scene);
        painted(plate(lamps.x - 30, 77, 60, 46, 4), 0x14204a)(scene);
        for (int lamp = 0; lamp < 6; ++lamp) {
            // `lamp % 3` gives the column and the integer `lamp / 3` the row, so lamps 0 to 5
            // stand at -19, 0 and 19 from the mast in rows at 89 and 110.
            const Point at{lamps.x - 19 + 19. * (lamp % 3), 89 + 21. * (lamp / 3)};
            painted(disc(at, 7.6), 0xfffff4)(scene), glowSpot(scene, at, 30, {0xd0e8ff, .6});
        }
    }
}

// Projects a point of the pitch onto the screen. `x` counts from the middle; `depth` is 0 at the goal line and 1 at the
// viewer.
static Point onPitch(double x, double depth) {
    // Widths shrink to .42 at the goal line, and the second factor crowds the distances there:
    // depth .5 lands at 352 + 288 * .5 * .775 = 463.6, well above the halfway height of 496. Depth
    // 1 gives 640 exactly.
    const double near = .42 + .58 * depth;
    return {480 + x * near, goalLine + (640 - goalLine) * depth * (.55 + .45 * depth)};
}

static void pitch(cairo_t* c) {
    // A stripe reaches .01 past its end, and the next one covers that overlap, so no background
    // shines through a seam. The 1400 is wide enough even at the goal line, where it becomes 588
    // to either side of 480, past both edges of the picture.
    for (int stripe = 0; stripe < 8; ++stripe) {
        const double from = stripe / 8., to = (stripe + 1) / 8.;
        painted(facet({onPitch(-1400, from), onPitch(1400, from), onPitch(1400, to + .01), onPitch(-1400, to + .01)}),
                Colour(stripe % 2 ? 0x34b860 : 0x249a50) * (1.06 - .2 * from))(c);
    }
    const auto chalked = [&](const Line& line, double width) { drawn(curve(line), {chalk, .9}, width)(c); };
    chalked({onPitch(-1400, 0), onPitch(1400, 0)}, 4);
    chalked({onPitch(-520, 0), {onPitch(-520, .3), corner}, {onPitch(520, .3), corner}, onPitch(520, 0)}, 4);
    // At the goal line these sides stand at 480 - 378 = 102 and at 858, but they leave the 960
    // wide picture on their way to depth .72, where 900 becomes about 754 on the screen.
    chalked({onPitch(-900, 0), {onPitch(-900, .72), corner}, {onPitch(900, .72), corner}, onPitch(900, 0)}, 5);
    chalked({onPitch(-220, .72), onPitch(-120, .82), onPitch(0, .86), onPitch(120, .82), onPitch(220, .72)}, 5);
}

// A portrait of the dragon, mown into the grass.
static void mownDragon(cairo_t* c) {
    Layer grass(c);
    cairo_save(grass);
    // The transforms put the point {100, 100} of the head at {530, 462} and press it to .74 of its
    // height while widening it to 1.7, so that it lies flat on the grass. They are undone before
    // the layer is tinted and laid on the pitch.
    cairo_translate(grass, 530, 462);
    cairo_scale(grass, 1.7, .74);
    cairo_translate(grass, -100, -100);
    Figure head(grass, Area{-10, -14, 230, 210});
    dragonHead(head, goldHide);
    head.canvas.put(grass);
    cairo_restore(grass);
    // `blades` is taken before the tint. The head then goes down twice, first from the tinted
    // layer at .3 and then from `blades` in soft light at .2, so the mown stripes still show
    // through.
    Layer blades = grass;
    tint(grass, filled(0xd0ffa8));
    grass.put(c, .3);
    blades.put(c, .2, CAIRO_OPERATOR_SOFT_LIGHT);
}

static void dragonGate(cairo_t* c) {
    // The net reaches from 380 to 580, and the posts, added later, cover 359 to 385 and 575 to
    // 601. The overlap of 5 on both sides keeps a gap from opening between net and post.
    painted(plate(380, 182, 200, goalLine - 182), down(182, goalLine, {0x041c1c, 0x0c3c2c}), [](cairo_t* c) {
        for (double x = 384; x <= 580; x += 13) drawn(curve({{x, 182}, {480 + (x - 480) * .9, goalLine}}), {0xf0fff8, .6}, 1.5)(c);
        for (double y = 190; y < goalLine; y += 13) drawn(curve({{380, y}, {480, y + 6}, {580, y}}), {0xf0fff8, .6}, 1.5)(c);
    })(c);
    Figure gate(c);
    for (const double x : {372., 588.}) {
        gate.add(matter::lacquered, plate(x - 13, 180, 26, goalLine - 178, 4), 0xc8342a,
                 all({painted(plate(x - 13, 214, 26, 6), 0xffcc50), painted(plate(x - 13, 318, 26, 6), 0xffcc50)}));
        gate.add(matter::stone, plate(x - 20, goalLine - 14, 40, 18, 4), 0xc8c8c0);
    }
    // The crossbar spans 168 to 186 and comes after the posts, so it hides their tops at 180 and
    // the upper edge of the net at 182.
    gate.add(matter::lacquer(3), plate(296, 168, 368, 18, 4), 0xb82c20, drawn(curve("296,177 664,177"), 0xffcc50, 2));
    tiledRoof(gate, {480, 170}, 214, 44, 0x1c7a70);
    for (const double x : {322., 638.}) {
        gate.add(matter::cast(metal::gold), plate(x - 5, 184, 10, 34, 2));
        gate.add(matter::lacquered, oval({x, 202}, 14, 12), 0xf04a30);
    }
    gate.add(matter::forged(metal::gold, 2), plate(436, 146, 88, 34, 5));
    gate.add(matter::lacquer(2), plate(441, 151, 78, 24, 3), 0x8a1c1c);
    gate.outline({0x1c1008, .8});
    place(c, gate.canvas, 3);
    metalLabel(c, "龙门", {typeface::heavy, 21}, {480, 163}, {.lineWidth = 1});
    glowSpot(c, {480, 190}, 260, {0xff7a30, .3});
}

// The spectators wear red and gold.
static void spectators(cairo_t* c) {
    Layer crowd(c, Area{0, 190, 960, 170});
    painted(plate(0, 214, 960, 140), down(210, 350, {0x1c2c64, 0x2c4488}))(crowd);
    // The fixed seed gives the same crowd at each painting. The calls share one sequence, so an
    // added, removed or moved one changes the spectators after it.
    SeededRandom random(6);
    // Red is listed twice, so it comes up about twice as often. The flags draw from the first
    // three colours, so the order matters.
    constexpr std::uint32_t shirts[] = {0xe8342c, 0xffc838, 0xf4f0e4, 0xe8342c, 0x3a8ae8, 0xf08a2c};
    // Rows run from back to front with growing heads, so nearer people overlap those behind.
    // Brightness follows the height: (y - 228) / 84 is 0 for the back row, hence .7 for the
    // shirts, and 1 for the front row at 312.
    for (const auto& [y, head] : {std::pair{228., 6.}, {246., 6.8}, {266., 7.6}, {288., 8.4}, {312., 9.4}})
        for (double x = random.between(-8, 0); x < 970; x += head * random.between(2.7, 3.3)) {
            const Point at{x, y + random.between(-2, 3)};
            const Colour shirt = Colour(shirts[int(random.between(0, 6))]) * lerp(.7, 1, (y - 228) / 84),
                skin = Colour(random.between(0, 1) < .6 ? 0xf0c090 : 0xc08050) * lerp(.75, 1, (y - 228) / 84);
            painted(oval(at + Point{0, head * 2.1}, head * 1.4, head * 1.5), shirt)(crowd);
            if (random.between(0, 1) < .35)
                for (const double side : {-1., 1.}) drawn(curve({at + Point{side * 1.2, 1.5} * head, at + Point{side * 1.5, -.9} * head}),
                    skin, head * .42)(crowd);
            painted(disc(at, head), skin, painted(disc(at - Point{0, head * 1.36}, head), 0x2c1810))(crowd);
            painted(together({disc(at + Point{-head * .36, 0}, head * .15), disc(at + Point{head * .36, 0}, head * .15)}), 0x201018)(crowd);
            painted(blob({{at + Point{-.36, .32} * head, corner}, {at + Point{.36, .32} * head, corner}, at + Point{0, .78} * head}), 0x9a1c28)(crowd);
            if (random.between(0, 1) < .06) {
                drawn(curve({at + Point{head, head}, at + Point{head * 1.5, -head * 3}}), 0xf0e0c0, 1.6)(crowd);
                painted(facet({at + Point{1.5, -3} * head, at + Point{4, -2.5} * head, at + Point{1.4, -1.5} * head}), shirts[int(random.between(0, 3))])(crowd);
            }
        }
    filled(down(200, 300, {{0, {0x101c4c, .5}}, {1, {0x101c4c, 0}}}))(crowd);
    // The mask keeps the crowd to two stands, up to 342 and from 618, and leaves the night sky
    // open behind the gate.
    fade(crowd, painted(together({plate(0, 206, 342, 150), plate(618, 206, 342, 150)}), white));
    crowd.put(c);
    for (const double left : {-4., 634.}) {
        painted(plate(left, goalLine - 20, 336, 22, 2), down(goalLine - 20, goalLine + 2, {0xe8402c, 0x9a1820}))(c);
        drawn(curve({{left, goalLine - 18}, {left + 336, goalLine - 18}}), 0xffc850, 2.4)(c);
    }
}

// ---- the dragon of the gate

static void coils(cairo_t* c) {
    Figure body(c, Area{150, 70, 660, 300});
    for (const double side : {-1., 1.}) {
        // `out` counts away from the middle, so one list of points serves both sides: {104, 330}
        // becomes x 376 on the left and 584 on the right.
        const auto at = [side](double out, double y) { return LinePoint{480 + side * out, y}; };
        skyDragon(body, {goldHide, 0xd8401c, 0xffd860, 0xf8d080, 0, false}, {at(104, 330), at(176, 344), at(262, 318), at(270, 240), at(206, 206), at(150,
            240), at(120, 300)}, 44, 0);
    }
    body.outline({0x1c0c08, .85}, 1.3);
    place(c, body.canvas, 3);
}

// `dress` ties these to the pictures: asleep, roaring for a goal, yawning for a shot that goes
// wide. `watcher` chooses neck, size, turn and head from them.
enum class Dragon { asleep, roaring, yawning };

// The head of the sleeping dragon. It has the same layout as `dragonHead`, but closed jaws.
static void sleepingHead(cairo_t* c) {
    // The jaw goes first, the clipped upper head over it, and the whisker last, so that it runs
    // across the line where the two meet.
    Figure jaw(c, Area{60, 60, 150, 130});
    jaw.add(matter::hide, blob("92,92 120,88 152,88 186,86 | 188,98 172,110 140,117 110,117 88,112"), glazed(80, 124, goldHide));
    for (const Point tip : Line{"112,146 128,152 146,144"})
        jaw.add(matter::horn, leaf({tip.x + 6, 110}, tip, 7, -4), along({0, 108}, {0, 150}, {0xe8541c, 0xffd45c}));
    jaw.canvas.put(c);
    // The polygon cuts off `dragonHead` along the lips: its lower edge climbs from 112 at x 92 to
    // 88 at x 230 and thus leaves out what that function draws below the mouth. The jaw painted
    // before shows there instead, so both have to follow the same curve.
    clipped(facet("-10,-14 230,-14 230,88 188,89 178,96 152,93 130,97 113,95 108,108 92,112 88,124 88,210 -10,210"), [](cairo_t* c) {
        Figure head(c, Area{-10, -14, 240, 224});
        dragonHead(head, goldHide, 1);
        head.canvas.put(c);
    })(c);
    Figure whisker(c, Area{60, 60, 150, 130});
    whisker.add(matter::cast(metal::gold), strand("170,90 158,106 160,130 178,146 190,136", 3.8, 1.4));
    whisker.canvas.put(c);
}

// The dragon's head over the right end of the roof.
static void watcher(Figure& figure, Dragon mood) {
    const bool roars = mood == Dragon::roaring;
    // The neck starts by the right coil of `coils`, and its last point carries the head. Roaring
    // lifts that end to y 122, while the other two moods share a neck that stops at 184.
    const Line neck = roars ? Line{{700, 250}, {742, 206}, {728, 150}, {690, 122}} : Line{{744, 246}, {760, 216}, {742, 192}, {716, 184}};
    figure.add(matter::enamel, strand(neck, 54, 42), along({680, 0}, {770, 0}, {{0, goldHide.light}, {.5, goldHide.body}, {1, goldHide.deep}}),
        drawn(rungs(neck, 52, 40, 12, .4), {0x7a3a08, .6}, 2));
    for (const LinePoint& at : placesAlong(neck, 13)) figure.add(matter::horn, leaf(at + Point{12, -4}, at + Point{42, -16}, 5), along(at, at + Point{42, -16},
        {0xd8401c, 0xffd860}));
    for (int tuft = -4; tuft <= 4; ++tuft) {  // a collar of tufts, where the dragon's neck leaves the coils
        const Point tip = polar(neck.front(), pi / 2 + .3 + tuft * .42, 44 - 4. * std::abs(tuft));
        figure.add(matter::horn, leaf(neck.front() - Point{0, 8}, tip, 9, tuft), along(neck.front(), tip, {0xd8401c, 0xffd860}));
    }
    const double size = roars ? .98 : mood == Dragon::yawning ? .82 : .7, turn = roars ? -.2 : mood == Dragon::yawning ? .34 : -.1;
    // Read from the last transform up: the head's point {80, 106} moves to the origin, the
    // negative x scale turns the face to the left, towards the goal, and the rotated result is set
    // on the end of the neck. Swapping these steps would swing the head off the neck.
    figure.stamp([=](cairo_t* c) {
        cairo_translate(c, neck.back().x, neck.back().y);
        cairo_rotate(c, turn);
        cairo_scale(c, -size, size);
        cairo_translate(c, -80, -106);
        if (mood == Dragon::asleep) return sleepingHead(c);
        Figure head(c, Area{-10, -14, 230, 210});
        dragonHead(head, goldHide, roars ? 0 : 1);
        head.canvas.put(c);
    });
    if (roars) figure.lamp({600, 150}, 70, {0xff8a20, .7});
    if (mood == Dragon::asleep)
        for (int i = 0; i < 3; ++i) figure.mark(lettering("z", {typeface::heavy, 20. + 8 * i}, {612. - 8 * i, 150. - 28 * i}), {0xfff2c0, .85});
    figure.outline({0x1c0c08, .9}, 1.4);
}

static void football(cairo_t* c, Point at, double radius) {
    contactShade(at + Point{4, radius * .92}, radius * 1.3, radius * .3, {0x04200c, .7})(c);
    Figure ball(c, Area{at.x - radius - 4, at.y - radius - 4, 2 * radius + 8, 2 * radius + 8});
    ball.add(matter::lacquered, disc(at, radius), white, [=](cairo_t* c) {
        painted(star(at, 5, radius * .4, radius * .33, .3), 0x1c2028)(c);
        for (int i = 0; i < 5; ++i) {
            const double angle = .3 - pi / 2 + i * 2 * pi / 5;
            drawn(curve({polar(at, angle, radius * .38), polar(at, angle, radius * .74)}), 0x3a4450, 1.6)(c);
            painted(disc(polar(at, angle, radius * .98), radius * .3), 0x1c2028)(c);
        }
    });
    ball.outline({0x101418, .7});
    ball.canvas.put(c);
}

// The striker before his shot, after a goal, and after a miss.
static void striker(Figure& figure, tables::Onlooker::Mood mood) {
    constexpr Hue shirt{0xff7a68, 0xe8303c, 0x9a1424}, leg{0xf4c090, 0xd8945c, 0x8a5030}, boots{0x787c90, 0x282c3c, 0x0c1018};
    const bool glad = mood == Luck::glad, sorry = mood == Luck::sorry;
    const double u = 15.4, tilt = glad ? -.08 : sorry ? .16 : .1;
    figure.mark(contactShade({242, 594}, glad ? 30 : 46, 8, {0x04200c, .7}));
    Actor nine{.face = {.centre = {glad ? 228. : 246., glad ? 372. : 358.}, .size = u, .skin = 0xe0a470, .iris = 0x3a2414, .eyeSize = .8, .smile = glad ? 1. : sorry ? .1 : .6, .man = true,
                        .skull = Skull::square, .nose = Nose::broad, .chin = .16, .mood = glad ? Mood::shouting : Mood::plain, .turn = glad ? .1 : .42,
                        .frown = sorry ? -1. : glad ? 0 : .4},
               .hair = {hairHue::black, Haircut::cropped, .3}, .tilt = tilt, .hips = {glad ? .3 : sorry ? -.2 : -1.2, 4.5}, .spineBow = glad ? .3 : -.4, .build = 1.06};
    body(figure, nine);
    // The point in each stride is in body units, and its height tells which foot stands. Before
    // the shot that is 12.6 for `planted` against 9.9 for the leg swung back; after a goal 12.4
    // for `back` against 9.6 for the lifted `planted`; after a miss both are down. The names thus
    // fit the pose before the shot.
    const Stride back = glad ? Stride{-1, {-1.5, 12.4}, 2.5, -1, 1.9} : sorry ? Stride{-1, {-1.3, 12.5}, 2.9, -1, 1.9} : Stride{-1, {-2.6, 9.9}, 1.9, 1, 1.9};
    const Stride planted = glad ? Stride{1, {.5, 9.6}, .9, 1, 1.9} : sorry ? Stride{1, {1.2, 12.6}, .3, 1, 1.9} : Stride{1, {.9, 12.6}, .2, 1, 1.9};
    const Point middle = nine.at(0, 1.06);
    for (const Stride& one : {back, planted}) {
        stride(figure, nine, one, leg, boots);
        const auto [hip, knee, ankle] = jointsOf(nine, one);
        const Line sock{between(knee, ankle, .2), between(knee, ankle, .6), ankle};
        figure.add(matter::cloth, strand(sock, u * 1.34, u * .86), shirt.body, drawn(rungs(sock, u * 1.5, u, 4, 0), white, 2.6));
    }
    // The legs of the shorts meet in one seam.
    const auto innerHem = [&](const Stride& one) {
        const auto [hip, knee, ankle] = jointsOf(nine, one);
        return LinePoint(polar(between(hip, knee, .6), angleOf(hip, knee) - pi / 2 * one.side, u), corner);
    };
    // This darker shape fills the inside of the shorts. It has to come before the two white legs,
    // which then leave it visible just between them.
    figure.mark(blob({{nine.at(-.8, .9), corner}, {nine.at(.8, .9), corner}, innerHem(planted), {middle + Point{0, u * .8}, corner}, innerHem(back)}), 0xb4bed6);
    for (const Stride& one : {back, planted}) {
        const auto [hip, knee, ankle] = jointsOf(nine, one);
        const Point hem = between(hip, knee, .66);
        const double angle = angleOf(hip, knee);
        figure.add(matter::cloth, blob({{nine.at(one.side * 1.08, .8), corner}, {middle + Point{0, -u * .8}, corner}, {polar(hem, angle + pi / 2 * one.side, u * 1.15), corner}, hem + Point{0, u * .2},
                                        {polar(hem, angle - pi / 2 * one.side, u * 1.25), corner}}),
                   across(hip - Point{u, u}, hem + Point{u, u}, {0xffffff, 0xe4e8f4, 0x98a4c0}));
    }
    figure.mark(blob({{nine.at(-.8, .9), corner}, {nine.at(.8, .9), corner}, {middle + Point{u * .6, 0}, corner}, {middle + Point{-u * .6, 0}, corner}}), 0xe4e8f4);
    const Sleeves sleeves{.covered = .44, .cloth = shirt, .cuff = 0xffd040, .flare = 1.15};
    const auto arm = [&](double side) {
        const Point hand = glad ? side > 0 ? Point{2.3, -3} : Point{-1.6, -4} : sorry ? Point{side * 1.25, -2.3} : side > 0 ? Point{2.5, .9} : Point{-2.2, 3.5};
        sleevedArm(figure, nine, {.side = side, .hand = hand, .turn = sorry ? -side * .5 : 0, .grasp = glad ? Grasp::closed : Grasp::open}, sleeves);
    };
    // Before the shot the far arm belongs behind the body, so it is drawn ahead of the shirt, and
    // the loop at the end leaves it out. In the other two moods both arms wait for that loop,
    // which puts the raised hands in front of the head. Each arm is thus drawn once.
    if (!glad && !sorry) arm(-1);
    figure.add(matter::cloth, nine.covering(toTheThroat, 1.04, 1.06), across(nine.at(-1.2, 0), nine.at(1.6, 1), shirt),
               all({drawn(curve({nine.at(-.5, -.07), nine.at(0, .05), nine.at(.5, -.07)}), 0xffd040, 4),
                    folds(nine.at(1, 1), 1.6, u * 4, 6, alpha(shirt.deep, .4), alpha(shirt.light, .3))}));
    figure.mark(lettering("9", {typeface::heavy, 34}, nine.at(0, .52)), white);
    head(figure, nine);
    {
        // The block ends the life of `leaning` before the arms and the outline follow, so the lean
        // is held for the headband and nothing after it.
        const Leaning leaning(figure, nine.face, nine.tilt);
        const auto at = [&](double x, double y) { return nine.face.centre + Point{x, y} * u; };
        figure.add(matter::cloth, strand({at(-1.04, -.6), at(0, -.84), at(1.04, -.6)}, 4.6, 4.6), 0xffd040);
    }
    for (const double side : {-1., 1.})
        if (glad || sorry || side > 0) arm(side);
    figure.outline({0x0c1418, .8}, 1);
}

// Paints back to front. The coils come before the pitch, whose grass hides whatever of them passes
// the goal line, and the gate stands before both. The striker and the dragon's head are not part
// of it, since they change with the game and `dress` hands them over separately.
static void ground(cairo_t* c) {
    Layer scene(c);
    floodlitSky(scene);
    scene.put(c);
    spectators(c);
    coils(c);
    pitch(c);
    mownDragon(c);
    dragonGate(c);
    filled(around({480, 380}, 250, 640, {{0, {0x041024, 0}}, {1, {0x041024, .4}}}))(c);
}

// ---- a flying card's fire, and the tile

// The trail of fire below a card that flies up.
static void fireTrail(cairo_t* c, Point from, double width, double length) {
    for (const auto& [share, tones] : {std::pair{1., Tones{0xffa020, 0xf05010, 0xc82008}}, {.6, {0xfffbd0, 0xffd040, 0xff8a18}}})
        for (int tongue = -3; tongue <= 3; ++tongue) {
            // The middle tongue has full reach and the pairs beside it .78, .8 and .58, so the
            // fringe is ragged. `tongue & 1` is 1 for negative odd numbers too, but `tongue % 2`
            // is -1 for them, which bends odd tongues on the left to the left and those on the
            // right to the right.
            const double reach = length * share * (1 - .1 * std::abs(tongue) - (tongue & 1) * .12), x = tongue * width * .11 * share;
            painted(strand({from + Point{x, 0}, from + Point{x * 1.2 + 3 * (tongue % 2), reach * .5}, from + Point{x * .8, reach}},
                           width * .2 * share, 1), down(from.y, from.y + reach, tones))(c);
        }
}

// A football flies out of the goal towards the viewer. The dragon looks out between the posts.
static void dragonInGoal(Figure& figure) {
    figure.stamp([](cairo_t* c) { card(c, {34, 62}, 56, {6, Suit::club}, -.16), card(c, {150, 62}, 56, {queen, Suit::heart}, .16); });
    figure.stamp([](cairo_t* c) {
        cairo_translate(c, 2, -6);
        cairo_scale(c, .74, .74);
        Figure head(c, Area{-10, -14, 240, 224});
        dragonHead(head, goldHide);
        head.canvas.put(c);
    });
    figure.stamp([](cairo_t* c) { football(c, {148, 94}, 23); });
}

TileLook tile() { return {"p2p_pokergoal_multiplayer", "Shoot the Dragon Gate", 0x2aa050, chalk, metal::gold, dragonInGoal, typeface::sport,
                          "射龙门", "Bắn Long Môn", "Gerbang Naga", "ประตูมังกร"}; }

// ---- results

static void addResult(Gallery& gallery, const char* name, Texts texts, Hue hue) {
    // The language is looked up when the picture is painted, so the lambda keeps all the texts.
    // `name` is used up at once for the key.
    gallery.add(std::string("result/") + name, [=](cairo_t* c, const Wanted& wanted) {
        const auto [width, height] = wanted.size;
        Figure banner(c, wanted.size);
        banner.addPair(matter::silk, facet({{4, 22}, {70, 22}, {70, height - 6}, {4, height - 6}, {24, height / 2 + 8}}), hue.deep);
        banner.add(matter::lacquer(3), plate(36, 6, width - 72, height - 20, 10), glazed(-10, height, hue),
                   drawn(plate(41, 11, width - 82, height - 30, 7), chalk, 3));
        place(c, banner.canvas, 2);
        const std::string text = in(texts, wanted.language);
        label(c, text, fitted(text, typeface::sport.at(44, 1, wanted.language), Size{width - 110, height - 34}),
              {width / 2, height / 2 - 4}, {.fill = {0xffffff, 0xfff0c0}, .line = hue.deep * .5, .lineWidth = 5});
    });
}

void dress(MultiplayerLook& look) {
    look.scene = ground;
    look.companion = striker;
    look.panelHue = {0x8ad0a8, 0x14583c, 0x062418};
    look.more = [](Gallery& gallery) {
        addResult(gallery, "goal", {"GOAL!", "进球！", "VÀO!", "GOL!", "เข้าประตู!"}, hue::green);
        addResult(gallery, "wide", {"WIDE", "射偏", "RA NGOÀI", "MELESET", "หลุดกรอบ"}, hue::blue);
        addResult(gallery, "post", {"OFF THE POST", "撞柱", "TRÚNG CỘT", "KENA TIANG", "ชนเสา"}, hue::red);
        addResult(gallery, "none", {"NO GAP", "无门", "KHÔNG CÓ KHE", "TANPA CELAH", "ไม่มีช่อง"}, hue::steel);
        for (const auto& [name, mood] : {std::pair{"dragon/asleep", Dragon::asleep}, {"dragon/goal", Dragon::roaring}, {"dragon/wide", Dragon::yawning}})
            gallery.add(name, [mood = mood](cairo_t* c, const Wanted& wanted) {
                // `watcher` works in the coordinates of the whole scene, so the shift brings {530,
                // 20} to the corner of this smaller picture. To join the coils it has to be shown
                // at the same place in the scene.
                cairo_translate(c, -530, -20);
                Figure figure(c, Area{530, 20, wanted.size.w, wanted.size.h});
                watcher(figure, mood);
                place(c, figure.canvas, 3);
            });
        gallery.add("fire", [](cairo_t* c, const Wanted& wanted) { fireTrail(c, {wanted.size.w / 2, 4}, wanted.size.w, wanted.size.h - 6); });
        gallery.add("ball", [](cairo_t* c, const Wanted&) { football(c, {30, 28}, 24); });
        gallery.add("pot", [](cairo_t* c, const Wanted&) {
            // Three coins, then two, then one: later ones lie on those before, which builds the
            // pile from the bottom.
            for (const Point at : {Point{22, 42}, {74, 42}, {48, 46}, {34, 32}, {62, 32}, {48, 20}}) starCoin(c, at, 17, {.tilt = 1, .towards = pi / 2});
        });
    };
    // This assigns the whole table, so words that `look` held before are dropped. Adjacent
    // literals form one text, and commas part the languages: English, Chinese, Vietnamese,
    // Indonesian, Thai.
    look.words = {{"place_bet", {"Shoot between the posts?", "要射门吗？", "Sút vào giữa hai cột?", "Tembak di antara tiang?", "จะยิงระหว่างเสาไหม"}},
                  {"pass", {"PASS", "不射", "BỎ QUA", "LEWAT", "ผ่าน"}},
                  {"rules",
                   {"Everybody puts a stake into the pot. Then each in turn gets two open cards as goalposts, and passes or bets on a third one; an ace is low.\n"
                    "If it falls between them, it is a goal and you take your bet from the pot. Outside it is wide, and your bet goes into the pot. If it equals a post, you pay double.\n"
                    "You can bet as much as the pot holds, but no more than half of what you have left. Equal or neighbouring posts leave no gap.\n"
                    "The hand ends when everybody has had his turn or the pot is empty. What remains in it is shared equally.",
                    "每人先向底池放一倍底注，然后轮流得到两张明牌作门柱，可选择不射，或为第三张牌投注。A最小。\n"
                    "第三张落在两张之间即进球，从底池赢得所投注额；落在外面为射偏，注额归底池；与门柱同点为撞柱，赔双倍。\n"
                    "投注不超过底池，也不超过您剩余金额的一半。两柱同点或相邻则无门可射。\n"
                    "每人轮过一次或底池已空时本局结束，底池余额平分。",
                    "Mỗi người góp một mức cược vào pot. Rồi lần lượt từng người nhận hai lá ngửa làm cột, bỏ qua hoặc cược cho lá thứ ba; A nhỏ nhất.\n"
                    "Lá đó rơi vào giữa là bàn thắng, bạn lấy tiền cược từ pot. Ra ngoài thì tiền cược vào pot. Bằng một cột thì trả gấp đôi.\n"
                    "Bạn được cược tối đa bằng pot và không quá một nửa số tiền còn lại. Hai cột bằng nhau hoặc liền nhau thì không có khe để sút.\n"
                    "Ván kết thúc khi mọi người đã qua lượt hoặc pot hết. Phần còn lại được chia đều.",
                    "Semua menaruh satu taruhan ke pot. Lalu tiap pemain bergiliran mendapat dua kartu terbuka sebagai tiang, dan melewatkan atau bertaruh pada kartu ketiga; As terendah.\n"
                    "Jika jatuh di antaranya, itu gol dan Anda mengambil taruhan dari pot. Di luar, taruhan masuk pot. Jika sama dengan tiang, Anda membayar dua kali.\n"
                    "Taruhan paling banyak sebesar pot dan setengah uang Anda yang tersisa. Tiang yang sama atau bersebelahan tidak punya celah.\n"
                    "Ronde berakhir setelah semua mendapat giliran atau pot kosong. Sisanya dibagi rata.",
                    "ทุกคนลงกองกลางหนึ่งเท่าของเดิมพัน แล้วผลัดกันรับไพ่หงายสองใบเป็นเสา จะผ่านหรือวางเดิมพันกับใบที่สามก็ได้ A ต่ำสุด\n"
                    "ถ้าอยู่ระหว่างเสาคือเข้าประตู ได้เงินเท่าที่วางจากกองกลาง ถ้าอยู่นอกเสา เงินเข้ากองกลาง ถ้าเท่ากับเสา จ่ายสองเท่า\n"
                    "วางได้ไม่เกินกองกลางและไม่เกินครึ่งของเงินที่เหลือ เสาเท่ากันหรือติดกันไม่มีช่องให้ยิง\n"
                    "จบตาเมื่อทุกคนเล่นครบหรือกองกลางหมด เงินที่เหลือแบ่งเท่ากัน"}}};
}

}  // namespace art::p2p_pokergoal_multiplayer
