// A lake in the jungle, with six rafts under red silk. A buffalo bathes between them.
#include "media/multiplayer/MultiplayerLook.h"
#include "media/multiplayer/bullRibbons.h"
#include "media/multiplayer/characters.h"
#include "media/paint/Clay.h"
#include "media/parts/Coins.h"
#include "media/parts/Fur.h"
#include "media/parts/Ground.h"
#include "media/parts/Plants.h"
#include "media/parts/Scenery.h"
#include "media/parts/Treasure.h"
#include "media/tables/Cards.h"
#include "media/tables/Felt.h"
#include "records/Assets.h"
#include "records/multiplayer/MultiplayerSpec.h"

namespace art::p2p_thebull_multiplayer {

// Where the mats of the other players lie.
constexpr Point shore[] = {{280, 208}, {280, 390}, {680, 208}, {680, 390}, {480, 130}};

// The colour of the water: it mirrors the forest at its edges and the sky in the middle.
static Colour waterAt(double x, double y) {
    const double out = std::hypot((x - 480) / 470, (y - 330) / 330), ripple = fractalNoise(x * .008, y * .05, 4, 3) - .5;
    // The ripple shifts the distance before the two colours are blended, so the border between
    // bright and dark water wavers instead of following a clean ellipse.
    const Colour deep = mix(0x30d0c4, 0x0c7a88, smooth(.1, 1.05, out + .16 * ripple));
    // The net of sunlight on the ground.
    const double net = 1 - smooth(0, .055, std::abs(fractalNoise(x * .013, y * .022, 3, 8) - .5));
    // Three amounts of light add up to one blend weight: the bright middle, the crests of the
    // ripples and the net. In the centre with no ripple, on a line of the net, that is .62 + .3 =
    // .92.
    return mix(deep, 0xe0fff0, .62 * (1 - smooth(0, .5, out + .5 * ripple)) + .14 * smooth(.12, .3, ripple) + .3 * net);
}

// The rings and the dark reflection of a raft in the water.
static void floats(cairo_t* c, const Area& raft) {
    // The middle of the raft's lower edge. The rings and the glint below are measured from here,
    // not from the raft's centre.
    const Point at = raft.middle() + Point{0, raft.h * .5};
    Layer mirror(c, raft.grown(40));
    // The reflection starts halfway down the raft and is .66 of its height, so a strip of .16
    // shows below the edge. silkMat draws the raft over the rest afterwards.
    painted(plate(raft.x + 4, raft.y + raft.h * .5, raft.w - 8, raft.h * .66, 12), {0x041c16, .7})(mirror);
    blur(mirror, 5);
    mirror.put(c);
    // Two arcs on either side bulge outwards: their ends lie at .4 of the distance, their middle
    // at the full distance. The farther arc is fainter: .4 - 12 * .011 = .268 against .158 at 22.
    for (const double side : {-1., 1.})
        for (const double away : {12., 22.})
            drawn(curve({{at.x + side * (raft.w * .5 + away * .4), at.y - raft.h * .7}, {at.x + side * (raft.w * .5 + away), at.y - raft.h * .4},
                         {at.x + side * (raft.w * .5 + away * .4), at.y - raft.h * .1}}), {0xe8fff0, .4 - away * .011}, 2)(c);
    // The -8 is subtracted and the 8 is added, so both tips of the glint lie 8 below the raft's
    // edge.
    painted(leaf(at - Point{raft.w * .42, -8}, at + Point{raft.w * .42, 8}, 2), {0xe8fff0, .45})(c);
}

// A golden buffalo in front of the rising sun, woven into the silk.
static void wovenBuffalo(cairo_t* c, Point middle, double zoom) {
    // Shapes are written around the origin. They have to be scaled first and moved second, or the
    // zoom would also stretch the distance to middle. Line widths and gradients do not pass
    // through here, so they are given in final units.
    const auto at = [=](const Shape& shape) { return moved(scaled(shape, {}, zoom, zoom), middle); };
    painted(at(star({}, 20, 46, 34)), {0xffb040, .3})(c);
    drawn(at(disc({}, 31)), {0xffc85a, .55}, 2)(c);
    // The horn and the ear are written for the right side and mirrored at x = 0. Joining them with
    // the head into one shape gives a single outline without seams inside.
    const Shape horn = strand("9,-8 30,-9 37,-26", 9, 2), ear = leaf({11, -3}, {29, 4}, 4);
    const Shape head = at(together({horn, ear, mirrored(horn, 0), mirrored(ear, 0), blob("0,-16 14,-12 13,6 8,22 0,26 -8,22 -13,6 -14,-12")}));
    // The dark stroke goes down before the gold fill. The fill then hides its inner half, and
    // about 2 units remain visible as a rim.
    drawn(head, {0x50040c, .8}, 4)(c);
    painted(head, down(middle.y - 26 * zoom, middle.y + 26 * zoom, {0xfff4b0, 0xffc040, 0xc87818}))(c);
    painted(at(together({disc({-5, 18}, 1.9), disc({5, 18}, 1.9), disc({-7, -1}, 2.4), disc({7, -1}, 2.4)})), 0x6a0c18)(c);
}

// Red silk on a raft of bamboo: a player's cards lie on it.
static void silkMat(cairo_t* c, Point middle, Size size) {
    const Area area{middle.x - size.w / 2, middle.y - size.h / 2, size.w, size.h};
    // The fringe sticks out 7 units on the left and right, so the layer needs a margin beyond the
    // silk itself.
    Layer mat(c, area.grown(14));
    // Fringe threads, 10 long and 6 apart. Their inner 3 units lie under the silk, which is
    // painted next, so no gap shows at the edge.
    for (double y = area.y + 4; y < area.y + area.h - 3; y += 6)
        for (const double x : {area.x - 7, area.x + area.w - 3}) painted(plate(x, y, 10, 3, 1), 0xf0b840)(mat);
    // The callback's c hides the function's c: the pattern goes to the canvas that the callback
    // receives, not straight to the scene.
    painted(plate(area, 5), around(middle, size.w * .62, {0xf04458, 0xc01c38, 0x78102c}), [&](cairo_t* c) {
        // Odd rows start 10 further right, half of the spacing of 20, so the stars are staggered
        // like bricks.
        for (int row = 0; row * 13 < area.h; ++row)
            for (double x = area.x + row % 2 * 10; x < area.x + area.w; x += 20) painted(star({x, area.y + row * 13.}, 4, 4, 1.3), {0xffb850, .4})(c);
        // The green band is centred 9 inside the edge and is 11 wide, so it covers 3.5 to 14.5.
        // The gold lines at 3 and 15 are drawn over its two borders and hide the joins.
        drawn(plate(area.grown(-9), 3), 0x0c7468, 11)(c);
        for (const double in : {3., 15.}) drawn(plate(area.grown(-in), 3), 0xffc850, 2.4)(c);
        const Area band = area.grown(-9);
        // i is raised before the test, so the first place gets a dot, the second a star, and so on
        // in turn.
        for (int i = 0; const Point at : placesAlong(edgeOf(band), 11))
            ++i % 2 ? painted(disc(at, 1.8), 0xff9a70)(c) : painted(star(at, 4, 5, 2.2), 0xffe088)(c);
        // The buffalo was drawn for a mat 116 high: the small mats give zoom 1, the one 156 high
        // gives about 1.34.
        wovenBuffalo(c, middle, size.h / 116);
    })(mat);
    // The texture comes after the pattern and the fringe, so it runs over both.
    weave(mat);
    // This goes straight to the scene before the raft is placed. Called after place, the
    // reflection and the rings would lie on top of the raft.
    floats(c, area.grown(9));
    // The poles reach 13 past the silk and their gold ends add a radius of 8, which makes 21. The
    // margin of 28 must stay larger than that.
    Figure raft(c, area.grown(28));
    // The poles lie 4 outside the silk and are 13 thick, so their inner 2.5 units reach under the
    // mat that is laid afterwards.
    for (const double side : {-1., 1.}) {  // bamboo poles along the raft's edges, with cords round their ends
        const double y = area.middle().y + side * (area.h / 2 + 4);
        const Line pole{{area.x - 13, y}, {area.x + area.w + 13, y}};
        // The number derived from the width follows the length of the pole: 190 / 46 gives 4, 350
        // / 46 gives 7, both cut down to whole numbers.
        raft.add(matter::wood, wire(pole, 13), down(y - 7, y + 7, {0xfff0a0, 0xd8a83c, 0x7a5218}),
                 drawn(rungs(pole, 13, 13, int(area.w / 46), 0), {0x5a3c10, .7}, 2));
        for (const LinePoint& end : pole) raft.add(matter::cast(metal::gold), disc(end, 8));
    }
    raft.lay(mat);
    // Three cords side by side at the four corners, crossing the middle of the pole. They are
    // added after the mat so that they seem to tie it to the bamboo.
    for (const double x : {area.x + 6, area.x + area.w - 6})
        for (const double y : {area.y - 4, area.y + area.h + 4})
            for (const double by : {-4., 0., 4.}) raft.add(matter::cloth, wire({{x + by, y - 8}, {x + by + 1, y + 8}}, 3.4), 0xe83848);
    place(c, raft.canvas, 3);
}

// A carp just below the surface, seen from above.
static void koi(cairo_t* c, Point at, double angle, double size, Colour patches) {
    // The carp is written with its nose at x = 32 and its tail at about -52. Scaling and turning
    // happen around the origin, so they must come before the move to at.
    const auto on = [=](const Shape& shape) { return moved(turned(scaled(shape, {}, size, size), {}, angle), at); };
    const Shape body = on(strand("32,0 12,3 -10,-2 -28,4", 19, 4)), fins = on(together({leaf({14, 6}, {0, 20}, 5), leaf({14, -4}, {0, -19}, 5),
        leaf({-26, 4}, {-52, -7}, 6), leaf({-26, 4}, {-50, 14}, 6)}));
    // The tail tips are 52 from the origin, so 70 times the size holds the fish at whatever angle
    // it is turned to.
    Layer shade(c, Area{at.x, at.y, 0, 0}.grown(70 * size));
    // The shadow is offset by a fixed (7, 14) after the turn, so it falls the same way for carps
    // that swim in different directions.
    painted(moved(together({body, fins}), {7, 14}), {0x043c40, .5})(shade);
    blur(shade, 3);
    shade.put(c);
    Figure fish(c, Area{at.x, at.y, 0, 0}.grown(70 * size));
    // The fins come before the body, which covers their roots. They are slightly transparent and
    // take a paler tone of the patches.
    fish.add(matter::petal, fins, alpha(mix(patches, white, .6), .85));
    fish.add(matter::porcelain, body, 0xfff8f0, painted(on(together({oval({22, 0}, 9, 9), oval({2, 4}, 9, 8), oval({-16, -1}, 7, 7)})), patches));
    fish.mark(on(together({disc({29, 6}, 1.7), disc({29, -6}, 1.7)})), 0x1c1418);
    fish.canvas.put(c);
}

// A lantern of red silk that hangs in the trees.
static void lantern(cairo_t* c, Point hook, double cord, double radius) {
    // The centre lies one radius below the end of the cord, so cord measures from the hook to the
    // top of the lamp.
    const Point middle = hook + Point{0, cord + radius};
    // The area is centred on the lamp but must also reach the hook, which is cord + radius higher.
    Figure lamp(c, Area{middle.x, middle.y, 0, 0}.grown(radius * 2 + cord));
    // The cord runs on to the centre of the lamp; the silk added next hides its lower part, so the
    // two meet without a gap.
    lamp.add(matter::cloth, wire({hook, middle}, 2), 0x7a4c18);
    lamp.add(matter::silk, oval(middle, radius * 1.15, radius), around(middle, radius * 1.15, {0xfff0a0, 0xff8038, 0xd01c28}), [=](cairo_t* c) {
        // The ribs are ovals of full height but .3 and .75 of the width, which makes the flat oval
        // look like a round, ribbed body.
        for (const double rib : {.3, .75}) drawn(oval(middle, radius * 1.15 * rib, radius), {0x8a0c18, .55}, 1.4)(c);
    });
    for (const double side : {-1., 1.}) lamp.add(matter::cast(metal::gold), plate(middle.x - radius * .5, middle.y + side * radius - 3, radius, 6, 2));
    silkTassel(lamp, middle + Point{0, radius + 3}, radius * 1.3, 0xffb830);
    lamp.outline({0x400810, .8});
    place(c, lamp.canvas, 2);
    // The glow is laid on the scene after the lamp, so it brightens the silk as well as the leaves
    // around it.
    glowSpot(c, middle, radius * 4, {0xff9a40, .5});
}

// One outline serves both banks: for the right one, x is mirrored in a picture 960 wide, so 70
// becomes 890. The seed differs, so the bark is not a mirror image. With fixed seeds the grooves
// stay the same at each drawing.
static void trunk(cairo_t* c, bool right) {
    Figure tree(c);
    const auto at = [right](double x, double y) { return Point{right ? 960 - x : x, y}; };
    SeededRandom random(right ? 7 : 3);
    tree.add(matter::wood, blob({at(-30, -10), at(70, -10), at(52, 90), at(58, 250), at(84, 330), {at(132, 366), corner}, at(60, 356),
                                 {at(50, 392), corner}, at(20, 366), at(-30, 380)}),
             along(at(0, 0), at(110, 0), {0x4a3220, 0x9a6c40}), [&](cairo_t* c) {
                 for (int i = 0; i < 26; ++i) {
                     // The grooves take their numbers from one random sequence. An additional draw
                     // here would move the grooves that follow.
                     const double x = random.between(-10, 66), y = random.between(-10, 280);
                     // Where i is divisible by 3 the groove is light, otherwise dark: 9 light ones
                     // among 26.
                     drawn(curve({at(x, y), at(x + random.between(-5, 5), y + 50), at(x + random.between(0, 16), y + 110)}),
                           {i % 3 ? 0x0c0806u : 0x8a6a44u, .45}, random.between(1, 3))(c);
                 }
             });
    tree.canvas.put(c);
}

// Two rows of leaves, the dark one first and 20 lower, so it shows as shade beneath the bright
// one. Both rows share one random sequence and therefore differ. Sixteen boughs, 66 apart, run
// from x = -10 to 980, beyond both sides of the picture.
static void canopy(cairo_t* c) {
    SeededRandom random(5);
    for (const auto& [lower, dark, light] : {std::tuple{12., 0x1c5a28u, 0x4a9c3cu}, {-8., 0x2c7a2cu, 0xa0dc58u}})
        for (int bough = 0; bough < 16; ++bough)
            foliage(c, random, {bough * 66. - 10, lower + 16 * std::abs(std::cos(bough * .42))}, 60, 30, 150, 8, dark, light, {380, -120});
}

// The face is symmetrical around x = 92; paired features are written for the left side only.
// bather uses it with a mood, while the picture on the tile relies on the default, calm.
static void buffaloHead(Figure& figure, tables::Onlooker::Mood mood = tables::Onlooker::calm) {
    const bool glad = mood == tables::Onlooker::glad, sorry = mood == tables::Onlooker::sorry;
    // Horns and ears are added before the head, which covers the places where they grow out.
    const Shape horn = strand("74,96 48,99 29,84 24,56 37,30", 21, 2);
    if (glad) figure.addPair(matter::cast(metal::gold), horn);
    else figure.addPair(matter::horn, horn, down(30, 106, {0xe8e0d0, 0x6a6058, 0x38302c}));
    figure.addPair(matter::hide, leaf({62, 104}, {18, 122}, 11), 0x56606e);
    figure.add(matter::hide, blob("92,80 122,88 130,112 122,146 112,170 92,178 72,170 62,146 54,112 62,88"), down(80, 178, {0x8a96a8, 0x4c5464}));
    figure.add(matter::fur, blob("70,90 | 92,74 114,90 104,102 | 96,96 | 86,104 |"), 0x302c30);
    // A glad face has closed eyes, drawn as arches: y grows downwards, so angles from pi to 2 pi
    // bend upwards. Otherwise a lid lies over the eye, whose top is at 111. It ends at 119 for
    // sorry, nearly halfway down, and at 112 for calm.
    if (glad) figure.markPair(drawn(arc({72, 124}, 8, pi + .3, 2 * pi - .3), 0x1c1418, 3.6));
    else figure.addPair(matter::porcelain, oval({72, 120}, 8, 9), white, all({painted(disc({74, 121}, 6), 0x2c1810), painted(disc({71.6, 118.4}, 2), white),
                                                                              painted(plate(60, 108, 24, sorry ? 11 : 4), 0x5c6674)}));
    figure.markPair(drawn(curve(sorry ? "62,107 72,108 82,114" : "62,112 72,107 82,110"), 0x2c2c34, 3));
    figure.add(matter::skin, oval({92, 158}, 27, 19), 0xb0a4b0);
    figure.markPair(painted(oval({82, 154}, 4, 5.4, -.4), 0x3a2c38));
    // The open mouth belongs to glad. Otherwise one arc serves both moods: its upper half around y
    // = 176 is a frown, its lower half around 158 a smile.
    if (glad) figure.mark(painted(blob("76,164 | 92,168 108,164 | 102,177 92,180 82,177"), 0x6a1828, painted(oval({92, 180}, 8, 6), 0xff7a8c)));
    else figure.mark(drawn(arc({92, sorry ? 176. : 158.}, 12, sorry ? pi + .5 : .5, sorry ? 2 * pi - .5 : pi - .5), 0x3a2c38, 2.4));
    // The flower is added once, not as a pair, so it sits behind one horn only.
    blossom(figure, {126, 92}, 13, 0xff8ac0, 7);
}

// Water splashes up on both sides, in clear tongues that bend outwards, each with drops.
static void splash(Figure& figure, Point middle) {
    for (const double side : {-1., 1.})
        for (const auto& [from, reach, height] : {std::tuple{86., 16., 66.}, {100., 26., 30.}, {94., 24., 50.}}) {
            // Turns a distance outwards and a height into a point: side mirrors it and the height
            // is subtracted, because y grows downwards. The numbers in the list therefore serve
            // both sides.
            const auto at = [&](double out, double up) { return middle + Point{side * (from + out), -up}; };
            const Line arc{at(-6, -5), at(reach * .2, height * .5), at(reach * .9, height)};
            // The disc rounds off the end of the strand into a heavy tip.
            const Shape tongue = together({strand(arc, 22, 7), disc(arc.back(), 4.6)});
            figure.mark(tongue, along(arc.front(), arc.back(), {{0, {0xf4fffc, .95}}, {.5, {0x9aeee4, .8}}, {1, {0xe8fffc, .95}}}));
            figure.mark(drawn(curve({arc[0] + Point{side * 5, 0}, arc[1] + Point{side * 4, 0}, arc[2]}), {0xffffff, .95}, 2));
            for (const auto& [further, size] : {std::pair{1.2, 4.4}, {1.46, 2.8}}) {
                // The farther drop hangs lower, as on a falling path. With a height of 66 the near
                // one is at 66 * 1.22 = 80.5 and the far one at about 75.4, both above the tip at
                // 66.
                const Point drop = at(reach * further, height * (1.22 - .3 * (further - 1.2)));
                figure.mark(disc(drop, size), around(drop, size, {{0, {0xa8f4ec, .8}}, {1, {0xffffff, .95}}}));
            }
        }
    // Drawn after the tongues, so the foam covers their lower ends.
    for (const double side : {-1., 1.})  // foam where the tongues of water leave the lake
        for (const auto& [x, size] : {std::pair{82., 8.}, {93., 10.}, {106., 11.}, {119., 8.}}) figure.mark(oval(middle + Point{side * x, 3}, size, size * .62), {0xf4fffc, .95});
}

// The buffalo lies in the lake, with a heron on his back. He bellows when the player wins, and sinks to the eyes when
// the player loses.
static void bather(Figure& figure, tables::Onlooker::Mood mood) {
    constexpr Point middle{480, 330};
    // Read from the last call to the first, these enlarge the drawing around middle, which itself
    // stays in place: x = 580 lands on 480 + 1.14 * 100 = 594. It applies to everything below, so
    // the coordinates there are before enlargement.
    cairo_translate(figure.canvas, middle.x, middle.y);
    cairo_scale(figure.canvas, 1.14, 1.14);
    cairo_translate(figure.canvas, -middle.x, -middle.y);
    const bool glad = mood == tables::Onlooker::glad;
    // low is added to y: 26 sinks the animal, -8 lifts it. The waterline stays at 346 in each
    // mood, and so do the rings and the splash, which do not use low.
    const double low = mood == tables::Onlooker::sorry ? 26 : glad ? -8 : 0, water = 346;
    // The tail comes first so that the back covers its root.
    figure.add(matter::hide, strand({{574, 318 + low}, {592, 304 + low}, {590, 278 + low}}, 7, 4), 0x4c5464);
    const auto sunk = [low](const Shape& shape) { return moved(shape, {0, low}); };
    figure.stamp([&](cairo_t* c) {
    // The bottom edge, 250 + 116 + low, is exactly that of the body at 366 + low. If the outline
    // of the body grows downwards, this area must grow too.
    Figure back(c, Area{380, 250, 224, 116 + low});
    const Coat fur{{0xc4d0e0, 0x6a7890, 0x2c3648}, 6, .45, .3, [](Point at) { return .5 + (at.x - 430) / 150; }};
    // sunk moves the shapes, but the gradient and the area of the hairs add low themselves. A new
    // part needs one or the other, or it stays behind when the mood changes.
    Clay(back).mass(sunk(blob("404,366 404,326 420,292 446,272 476,268 510,278 546,274 572,288 586,318 590,366")), .6)
        .mass(sunk(strand("434,296 466,302 496,318", 84, 74)), .55)
        .swell(sunk(oval({484, 304}, 30, 40, -.2)), 7).swell(sunk(oval({556, 312}, 30, 38)), 6)
        .crease(drawn(sunk(together({curve("508,290 516,320 506,356"), curve("534,290 528,320 536,356")})), white, 5), 2, 3.4)
        .finish({.depth = .7, .ambient = .68, .diffuse = .5, .gloss = .2, .focus = 9, .rim = .5},
                all({filled(down(262 + low, 356 + low, {0x9aa6ba, 0x66728a, 0x343e52})), hairs(1500, {396, 262 + low}, {594, 360 + low}, fur)}));
    back.canvas.put(c);
    });
    // The heron, low enough to stay below the cards.
    const auto bird = [&](const Shape& shape) { return moved(scaled(shape, {540, 274}, .72, .72), {0, low}); };
    // The bird is shrunk to .72 around (540, 274), close to its feet, so it keeps standing on the
    // back, and is then moved by low with the buffalo. Legs come first, so that the body covers
    // their upper ends.
    figure.add(matter::horn, bird(together({wire("536,274 536,252", 2.4), wire("545,276 545,252", 2.4)})), 0x3a3430);
    figure.add(matter::feather, bird(blob("520,240 | 538,226 558,234 | 572,250 | 548,258 530,254")), down(226 + low, 258 + low, {0xffffff, 0xd0dcec}));
    figure.add(matter::feather, bird(strand("528,240 516,232 522,218 514,208", 7, 5)), 0xffffff);
    figure.add(matter::horn, bird(facet("512,204 | 492,212 512,212")), 0xf0a020);
    figure.mark(bird(disc({513, 207}, 1.4)), 0x101418);
    // The head comes after the back and the heron and therefore lies in front of them. Its corner
    // also takes low, so it rises and sinks with the body.
    figure.stamp(portrait([=](Figure& head) { buffaloHead(head, mood); }, {362, 190 + low}, 148));
    // Keeps what lies above the waterline, with an oval for a curved lower edge, and removes the
    // rest. It has to follow the parts of the animal and precede the splash and the rings, which
    // partly lie below that line and would be cut off.
    fade(figure.canvas, painted(together({plate(310, 180, 340, water - 180), oval({486, water}, 100, 16)}), white));
    // After the cut, so the dark line follows the visible shape; before the splash, so the water
    // gets no dark edge.
    figure.outline({0x141c28, .85}, 1.4);
    if (glad) splash(figure, {486, water});
    // The lower half of a circle, a little extended, pressed to a fifth of its height: a ring
    // around the front of the body. The radii are about 100, 110 and 121 when glad, else 100, 106
    // and 113, and the outer rings are fainter.
    for (const double ring : {0., 9., 19.})
        figure.mark(drawn(scaled(arc({486, water}, 100 + ring * (glad ? 1.1 : .7), -.1, pi + .1), {486, water}, 1, .2), {0xf4fff4, .95 - ring * .035}, 2.4));
}

// Paints from back to front, so the order of the calls decides what covers what: the carps lie
// under the leaves and rafts, the treetops over the rays of light.
static void lake(cairo_t* c) {
    Layer water(c);
    perPixel(water, waterAt);
    water.put(c);
    for (const auto& [at, angle, size, patches] : {std::tuple{Point{228, 500}, -.5, .95, 0xff6a1cu}, {{132, 532}, .4, .7, 0xe82c24u},
             {{752, 506}, -2.5, 1., 0xff5a20u}, {{806, 574}, 2.9, .8, 0xffa020u}, {{130, 150}, .9, .75, 0xff6a1cu},
             {{818, 286}, 1.9, .7, 0xe82c24u}, {{134, 262}, -1.2, .65, 0xffa020u}, {{440, 420}, .2, .8, 0xff5a20u}})
        koi(c, at, angle, size, patches);
    trunk(c, false), trunk(c, true);
    SeededRandom random(9);
    for (const double side : {-1., 1.})  // ferns along both banks
        for (int frond = 0; frond < 9; ++frond) {
            // The ferns grow from x = -16 and 976, just outside the picture, so their cut ends are
            // not seen. The tips lean inwards and up.
            const Point foot{480 + side * 496, 400 + 32. * frond}, tip = foot + Point{-side * random.between(46, 92), random.between(-70, -10)};
            // The middle of the stem is raised by 14 to bend it. Leaflets stand in pairs along it,
            // .9 radians to either side of the direction from foot to tip.
            for (const LinePoint& at : placesAlong({foot, between(foot, tip, .5) + Point{0, -14}, tip}, 8))
                for (const double out : {-.9, .9}) painted(leaf(at, polar(at, angleOf(foot, tip) + out, 20), 3.4), mix(0x2c7a30, 0x8ad050, random.between(0,
                    1)))(c);
        }
    // One figure collects the leaves and flowers, so they are placed on the water together in a
    // single step.
    Figure lotus(c);
    for (const auto& [x, y, size] : {std::tuple{52., 300., 30.}, {116., 352., 22.}, {908., 300., 28.}, {846., 344., 21.}, {120., 470., 26.},
        {850., 470., 30.}, {372., 296., 18.},
                                     {598., 300., 18.}, {758., 96., 24.}, {206., 96., 24.}, {760., 604., 28.}, {200., 610., 24.}}) {
        // The leaf lies .3 of the size below the given point, where the petals also start. The
        // callback copies x, y and size under their own names, because structured bindings cannot
        // be captured directly in every C++ standard.
        lotus.add(matter::lacquer(2), oval({x, y + size * .3}, size * 1.3, size * .55), around({x, y}, size * 1.3, {0xa8e868, 0x3c9c48}),
            [x = x, y = y, size = size](cairo_t* c) {
            // Ten veins, pi / 5 apart, make a full turn. Their reach of 1.2 and .5 stays just
            // inside the leaf's 1.3 and .55.
            for (int vein = 0; vein < 10; ++vein)
                drawn(curve({{x, y + size * .3}, {x + std::cos(vein * pi / 5) * size * 1.2, y + size * .3 + std::sin(vein * pi / 5) * size * .5}}),
                    {0xe8ffb8, .5}, 1.2)(c);
        });
        // Petals go from the most tilted to the upright one, which ends up in front. Tilted ones
        // are shorter: at size 30 the outermost measures 26.4, the middle one 33.
        for (const double lean : {-1.1, 1.1, -.75, .75, -.35, .35, 0.})
            lotus.add(matter::petal, leaf({x, y + size * .3}, Point{x, y + size * .3} + dial(lean, size * (1.1 - .2 * std::abs(lean))), size * .22),
                along({x, y - size * .7}, {x, y + size * .3}, {0xff6ab0, 0xffe8f4}));
    }
    place(c, lotus.canvas, 3);
    for (const Point at : shore) silkMat(c, at, {190, 116});
    // The near mat is larger than the five on the shore and reaches from x = 305 to 655 and from y
    // = 462 to 618.
    silkMat(c, {480, 540}, {350, 156});
    // The light comes after the rafts, so it falls on them, and before the treetops, which hide
    // where it enters.
    Layer air(c);
    rays(air, {480, -80}, 0xfff8c0, .5, 620);
    motes(air, 30, {200, 70}, {760, 460}, {0xfff8b0, 0xffffff}, 3);
    air.put(c);
    canopy(c);
    // The lanterns follow the treetops, or the leaves would cover their cords. The first one hangs
    // with its centre at 10 + 74 + 18 = 102.
    for (const auto& [x, cord, radius] : {std::tuple{112., 74., 18.}, {334., 34., 16.}, {646., 46., 16.}, {800., 66., 18.}}) lantern(c, {x, 10}, cord, radius);
    Figure garden(c);  // hibiscus in the ferns
    for (const auto& [x, y, size, colour] : {std::tuple{18., 372., 19., 0xff3c5cu}, {44., 486., 15., 0xffc030u},
             {14., 530., 20., 0xff5ab0u}, {944., 350., 17., 0xffc030u}, {940., 484., 20., 0xff3c5cu}, {916., 560., 16., 0xff5ab0u}, {946., 612., 19., 0xffc030u}})
        blossom(garden, {x, y}, size, colour, 5, x);
    place(c, garden.canvas, 2);
}

static void buffalo(Figure& figure) {
    figure.view({-28, 14}, 240);
    // By the rules below this is a double bull: king, queen and 10 make 30, and 7 + 3 = 10 ends in
    // 0.
    constexpr art::Card fan[] = {{king, Suit::spade}, {queen, Suit::heart}, {10, Suit::club}, {7, Suit::diamond}, {3, Suit::spade}};
    for (int i = 0; i < 5; ++i) {
        // The turns run from -.6 to .6. The same angle places the card 66 from the centre and
        // tilts it, so the five open like a fan held at one point.
        const double turn = (i - 2) * .3;
        figure.stamp([=](cairo_t* c) { card(c, Point{92, 112} + dial(turn, 66), 38, fan[i], turn); });
    }
    // Drawn after the cards, so the head covers the lower part of the fan.
    buffaloHead(figure);
    figure.view();
}

TileLook tile() { return {"p2p_thebull_multiplayer", "Niu Niu", 0x86a63a, 0xffd060, metal::gold, buffalo, typeface::brush, "牛牛", "Ngầu Hầm", {}, "ไพ่วัววัว"}; }

static void cowBell(cairo_t* c, const Wanted& wanted) {
    Figure bell(c, wanted.size);
    bell.add(matter::silk, wire("14,22 14,6 38,6 38,22", 7), 0xd8301c);
    // The clapper comes before the bell. Its disc spans 38 to 48, and the bell and the rim hide it
    // down to 43, so the lower half hangs out.
    bell.add(matter::cast(metal::brass), disc({26, 43}, 5));
    bell.add(matter::forged(metal::gold, 3), blob("17,14 | 35,14 | 39,28 45,42 | 7,42 | 13,28"));
    bell.add(matter::cast(metal::brass), wire("8,41 44,41", 4));
    bell.outline({0x3a1808, .9});
    place(c, bell.canvas, 1.5);
}

void dress(MultiplayerLook& look) {
    look.scene = lake;
    look.companion = bather;
    look.panelHue = {0xc8a070, 0x4a3420, 0x1e140c};
    look.more = [](Gallery& gallery) {
        addBullRibbons(gallery);
        gallery.add("banker", cowBell);
        // The stakes run from 1 to 5, as in the rules. The picture's function copies stakes, since
        // the loop variable is gone when it is called later.
        for (int stakes = 1; stakes <= 5; ++stakes)
            gallery.add(numbered("bet/#", stakes), [stakes](cairo_t* c, const Wanted&) {
                // The coins are stacked from the bottom up, 6 apart and shifted left and right in
                // turn: the first at (26.5, 40), the second at (29.5, 34).
                for (int i = 0; i < stakes; ++i) starCoin(c, {28. + (i % 2 ? 1.5 : -1.5), 40. - 6 * i}, 17, {.tilt = 1, .towards = pi / 2});
            });
    };
    // The texts stand in one order of languages: English, Chinese, Vietnamese, Indonesian, Thai.
    // Neighbouring string pieces join into one text, so a comma may stand only where a language
    // ends. The limit of a third follows from the highest odds: with 90 at the table, a bet of 30
    // can lose 3 * 30 = 90. Whoever changes the odds must change the limit in all five texts.
    look.words = {{"place_bet", {"Place your bet", "请投注", "Mời đặt cược", "Pasang taruhan", "วางเดิมพัน"}},
                  {"rules",
                   {"The bank goes round the table, hand by hand. The others bet one to five stakes; then all get five cards, and each meets the banker alone.\n"
                    "An ace counts 1, a court 10. If three cards make a multiple of ten, the last figure of the other two is the bull; 0 is the double bull. "
                    "The higher bull wins, then the highest card, king first, then ♠ ♥ ♣ ♦.\n"
                    "The winning hand sets the odds, won or lost: × 1, bull 7 to 9 × 2, double bull × 3. So you can bet a third of what you have at the table, "
                    "and your share of a third of what the banker has; one stake is always allowed. Whoever lets the time run out sits out the hand.",
                    "每局轮流坐庄。其余玩家下一至五倍底注，然后各发五张牌，分别与庄家比牌。\n"
                    "A算1点，JQK算10点。三张牌之和为十的倍数时，另两张之和的个位数即为牛几，0为牛牛。先比牛数，再比最大单牌（K最大），再比花色♠♥♣♦。\n"
                    "输赢倍数由胜方牌型决定：1倍，牛七至牛九2倍，牛牛3倍。因此投注不超过您桌上金额的三分之一，也不超过庄家金额三分之一中您的一份；一倍底注总是可以下。超时者本局不下注。",
                    "Người chơi lần lượt làm cái, mỗi ván một người. Những người khác cược một đến năm mức; rồi ai cũng nhận năm lá và so riêng với nhà cái.\n"
                    "A tính 1, lá hình tính 10. Nếu ba lá có tổng chia hết cho mười, hàng đơn vị của hai lá còn lại là số bò; 0 là bò đôi. "
                    "Bò cao hơn thắng, rồi đến lá cao nhất (K lớn nhất), rồi ♠ ♥ ♣ ♦.\n"
                    "Bài thắng quyết định hệ số, cả thắng lẫn thua: × 1, bò 7 đến 9 × 2, bò đôi × 3. Vì thế bạn được cược một phần ba số tiền trên bàn "
                    "và phần của bạn trong một phần ba số tiền nhà cái; luôn được cược một mức. Ai hết giờ thì không cược ván đó.",
                    "Bandar berganti setiap ronde. Pemain lain memasang satu sampai lima taruhan; lalu semua mendapat lima kartu dan masing-masing melawan bandar.\n"
                    "As bernilai 1, kartu gambar 10. Jika tiga kartu berjumlah kelipatan sepuluh, angka terakhir dua kartu lain adalah bantengnya; 0 adalah banteng ganda. "
                    "Banteng lebih tinggi menang, lalu kartu tertinggi (K), lalu ♠ ♥ ♣ ♦.\n"
                    "Kartu pemenang menentukan kelipatan, menang atau kalah: × 1, banteng 7 sampai 9 × 2, banteng ganda × 3. Karena itu Anda boleh memasang sepertiga uang Anda di meja, "
                    "dan bagian Anda dari sepertiga uang bandar; satu taruhan selalu boleh. Yang kehabisan waktu tidak ikut ronde itu.",
                    "ผู้เล่นผลัดกันเป็นเจ้ามือตาละคน คนอื่นวางหนึ่งถึงห้าเท่าของเดิมพัน แล้วทุกคนได้ไพ่ห้าใบและวัดกับเจ้ามือทีละคน\n"
                    "A นับ 1 ไพ่หน้าคนนับ 10 ถ้าสามใบรวมกันหารสิบลงตัว หลักหน่วยของอีกสองใบคือแต้มวัว 0 คือวัวคู่ วัวสูงกว่าชนะ ถัดไปดูไพ่ใบสูงสุด (K สูงสุด) แล้วดูดอก ♠ ♥ ♣ ♦\n"
                    "ไพ่ฝ่ายชนะกำหนดตัวคูณทั้งได้และเสีย: × 1 วัว 7 ถึง 9 × 2 วัวคู่ × 3 จึงวางได้หนึ่งในสามของเงินที่โต๊ะ และไม่เกินส่วนของคุณในหนึ่งในสามของเงินเจ้ามือ วางหนึ่งเท่าได้เสมอ ผู้ที่หมดเวลาจะไม่ได้เล่นตานั้น"}}};
}

}  // namespace art::p2p_thebull_multiplayer
