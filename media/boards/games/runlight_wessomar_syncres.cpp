// A harbour in the evening. The game's second table has the same harbour in a storm.
#include "media/boards/Award.h"
#include "media/boards/lights/LightArt.h"
#include "media/lobby/tiles/GameTile.h"
#include "media/paint/Noise.h"
#include "media/parts/Scenery.h"
#include "media/parts/Smoke.h"
#include "media/parts/Water.h"
#include "media/tables/SharedTables.h"

namespace art::runlight_wessomar_syncres {

// Paints the art of one game with cairo: four lantern subjects, a harbour scene in calm or storm,
// an evening betting scene, the result pieces and a lobby tile. The gallery function builds a look
// for the calm table and one for the storm, picks one by index, and adds the beam, whale, award,
// flags and notices to the pictures that the look yields. The lighthouse and the leaping whale are
// drawn in fixed units and reused at several scales, so a change to either shows in several
// pictures. Within a picture, what is painted later covers what came before, so the order of calls
// matters. Random details use fixed seeds and come out the same on each drawing.
constexpr Colour lampLight = 0xffe9a0;

// ---------------------------------------------------------------- the lanterns

static void ship(Figure& figure) {
    // The mast goes in first and the hull last. The mast runs down to 74 while the hull starts at
    // 68, so the hull hides its foot.
    figure.add(matter::wood, wire("50,4 50,74", 4), 0x6a3a14);
    figure.add(matter::cloth, blob("54,10 | 80,34 90,64 | 54,64 |"), down(10, 64, {0xffffff, 0xe0d8c0}));
    figure.add(matter::cloth, blob("46,18 | 46,64 | 10,64 | 26,38"), down(18, 64, {0xffffff, 0xe0d8c0}));
    figure.mark(facet("51,1 68,6 51,11"), 0x1c68e0);
    figure.add(matter::lacquered, blob("2,68 | 98,68 | 86,86 74,93 | 26,93 | 12,84"), down(68, 93, {0x2c5cb0, 0x0e2454}),
               painted(plate(0, 73, 100, 4), 0xffd45c));
}

static void anchor(Figure& figure) {
    figure.add(matter::cast(metal::chrome),
               together({ring({50, 13}, 12, 6), wire("50,26 50,90", 10), wire("28,35 72,35", 9), wire("12,62 24,84 50,93 76,84 88,62", 10),
                                                      facet("8,46 27,68 1,70"), facet("92,46 99,70 73,68")}));
    figure.add(matter::cloth, wire("40,46 60,54 40,66 60,74", 4.4), 0xe8c078);
}

static void whale(Figure& figure) {
    // Each jet bends at a point only 30% of the way sideways to its tip. For the tip 16,12 that
    // point is 27.2,16, so the three jets rise close together and spread near the top.
    for (const Point tip : Line{"16,12 32,2 48,12"}) figure.add(matter::glass, strand({{32, 38}, {lerp(32, tip.x, .3), tip.y + 4}, tip}, 3, 8), 0xd8f8ff);
    // Tail and body share this one gradient, set by height in the figure, so their colours agree
    // where they join.
    const Paint hide = down(26, 90, {0x5ab0ff, 0x1c48b0});
    figure.add(matter::wax, together({leaf({84, 46}, {68, 24}, 8), leaf({84, 46}, {99, 26}, 8)}), hide);
    figure.add(matter::wax, blob("2,62 12,42 36,36 58,48 74,58 80,44 | 89,44 | 88,66 66,86 32,90 10,80"), hide, painted(oval({30, 94}, 46, 21), 0xf0faff));
    figure.add(matter::wax, leaf({46, 72}, {62, 92}, 7), 0x2458c0);
    figure.mark(drawn(curve("5,68 16,73 30,70"), 0x0c1c54, 2.2));
    figure.mark(disc({30, 58}, 4.2), 0x0c1430);
    figure.mark(disc({28.6, 56.6}, 1.5), white);
}

static void gull(Figure& figure) {
    // Paints a wing with a dark patch of radius 15 around the tip. The two calls stand on either
    // side of the body: the first wing ends up behind it and the second in front.
    const auto wing = [&](const Shape& shape, Point tip) {
        figure.add(matter::feather, shape, 0xe8f0ff, painted(disc(tip, 15), 0x2a3044));
    };
    wing(blob("58,58 | 60,34 74,14 98,4 | 88,26 74,58 |"), {98, 4});
    figure.add(matter::feather, together({oval({50, 66}, 28, 15, -.15), disc({77, 57}, 12), facet("30,62 2,74 8,84 34,78")}),
               down(46, 84, {0xffffff, 0xd0dcf0}));
    wing(blob("60,62 | 50,36 30,18 2,12 | 18,36 36,66 |"), {2, 12});
    figure.add(matter::horn, facet("86,53 100,60 86,63"), 0xff8a14);
    figure.mark(disc({80, 54}, 2.6), 0x10142c);
}

static void housing(Figure& figure) {
    figure.add(matter::cast(metal::brass), ring({50, 5}, 9, 5));
    figure.add(matter::forged(metal::copper, 3), together({facet("34,2 66,2 82,20 18,20"), plate(20, 84, 60, 15, 4)}));
    figure.add(matter::forged(metal::brass, 4), disc({50, 50}, 47));
    // The half step puts the rivets at 22.5, 67.5 degrees and so on, clear of the exact top,
    // bottom and sides. At radius 43 and size 1.8 they reach 44.8, inside the brass disc of 47.
    for (int i = 0; i < 8; ++i) figure.mark(disc(polar({50, 50}, (i + .5) * pi / 4, 43), 1.8), 0x4a2c08);
}

// ---------------------------------------------------------------- the harbour

// A lighthouse, 250 units high. Its lamp is at `top`.
static void lighthouse(Figure& figure, Point top, double size) {
    // Shapes are given relative to the lamp, with negative y above it. They are scaled first and
    // moved afterwards, so the position itself isn't scaled: with the lamp at y 100 and size .53,
    // the tower's foot at 216 lands at about 214.5.
    const auto at = [=](const Shape& shape) { return moved(scaled(shape, {}, size, size), top); };
    figure.stamp([&](cairo_t* c) {
        Layer rock(c);
        // The rock has a layer of its own, so the carving works on the rock alone before it joins
        // the figure. Gradient heights and carving widths don't pass through the helper above and
        // must be multiplied by the size here.
        painted(at(blob("-120,262 | -100,232 -78,226 -56,204 -20,200 30,204 56,202 80,222 104,236 124,262 |")),
                down(top.y + 200 * size, top.y + 262 * size, {0x8090b4, 0x3a4462, 0x181e34}))(rock);
        carve(rock, {.width = 46 * size, .ledge = 30 * size, .light = 0xb8c8e8, .shade = 0x0a1024, .strength = .85});
        rock.put(c);
    });
    // The slanted bands run from -50 to 50, past the tower's widest half of 42, so they cross it
    // from edge to edge.
    figure.add(matter::porcelain, at(facet("-26,26 26,26 42,216 -42,216")), 0xf4f0e8,
               painted(at(together({facet("-50,74 50,50 50,88 -50,112"), facet("-50,152 50,128 50,166 -50,190")})), 0xd8282c));
    figure.mark(at(plate(-9, 188, 18, 28, 7)), 0x2a1c14);
    figure.mark(at(plate(-20, -22, 40, 44)), around(top, 30 * size, {{0, white}, {1, 0xffc850}}));
    // The iron bars come after the bright lamp room because two of them stand at its sides and
    // must lie over the light.
    figure.add(matter::cast(metal::iron), at(together({plate(-36, 20, 72, 9, 3), plate(-22, -22, 4, 44), plate(18, -22, 4, 44), plate(-36, 8, 72, 3)})));
    figure.add(matter::lacquered, at(together({blob("-30,-20 | -16,-40 0,-48 16,-40 30,-20 |"), disc({0, -52}, 5)})), 0xc82028);
}

// A headland in the haze, with the lamps of a village at its foot.
static void headland(Layer& scene, double side, Colour haze) {
    // Distances count outwards from the middle at 480, and the sign of side mirrors them. At 500
    // the land ends at x -20 or 980, beyond both edges of a picture 960 wide.
    const auto at = [side](double out, double y) { return LinePoint{480 + side * out, y}; };
    painted(blob({{at(500, 300), corner}, at(420, 312), at(340, 346), at(280, 380), {at(220, 404), corner}, {at(500, 404), corner}}), down(300, 404, {{0,
        haze}, {1, mix(haze, 0x0c1c3c, .5)}}))(scene);
    // Each side has its own seed, otherwise the two villages would be mirror images.
    SeededRandom random(side > 0 ? 4 : 9);
    for (int lamp = 0; lamp < 9; ++lamp) {
        // The braces make the x draw happen before the y draw, and the glitter below draws from
        // the same generator. An added or removed draw therefore shifts the lamps that follow.
        const Point light{480 + side * random.between(300, 470), random.between(376, 398)};
        painted(disc(light, 2), 0xffe4a0)(scene), glowSpot(scene, light, 12, {0xffb050, .6});
        glitter(scene, random, light.x, 408, 440, 5, 0xffb050, 6);
    }
}

// Dark swells with light on their crests.
static void swells(Layer& scene, Colour sea) {
    // Each row holds base height, wave height, wave length and seed. The rows go from far to near,
    // growing in size, so nearer swells cover farther ones.
    for (const auto& [y, high, width, seed] : {std::tuple{446., 9., 130., 3}, {506., 14., 190., 5}, {580., 20., 260., 8}}) {
        Line crest;
        // The absolute sine gives round crests with sharp troughs, one per width, and noise
        // roughens them. Points run from x -20 to 968 in steps of 26.
        for (double x = -20; x <= 990; x += 26) crest.push_back({x, y - high * std::abs(std::sin(x / width * pi + seed)) - high * .5 * noise(x / 40, seed)});
        // The fill fades to nothing at y + 56, just before the shape ends at y + 60, so no hard
        // lower edge shows.
        painted(blob(joined({crest, {{990, y + 60}, {-20, y + 60}}})), down(y - high, y + 56, {{0, alpha(sea, .95)}, {1, alpha(sea, 0)}}))(scene);
        // Strokes take points 2 to 4, 7 to 9 and so on, which leaves gaps along the crest. The
        // bound keeps i + 2 inside the line, and adding to i avoids an unsigned subtraction.
        for (std::size_t i = 2; i + 3 < crest.size(); i += 5) drawn(curve({crest[i], crest[i + 1], crest[i + 2]}), {0xffe0b8, .5}, 1.4 + high * .05)(scene);
    }
}

// The whale leaps over the lighthouse, between the plates with the result. The picture has 540 x 340 units around (490,
// 210).
static void leapingWhale(cairo_t* c, const Wanted& wanted) {
    Layer trail(c);
    SeededRandom random(4);
    for (int i = 0; i < 90; ++i) {  // water that the whale has thrown up
        // The share runs from 0 at the tail to 1 at the head.
        const double share = random.between(0, 1);
        // The drops follow an arc and scatter downwards from it, by up to 143 units at the tail
        // but only 13 at the head, so the spray thins out forwards.
        const Point at{lerp(70, 400, share) + random.between(-24, 24), 214 - 60 * std::sin(share * 2.4) + random.between(0, 130) * (1.1 - share)};
        painted(leaf(at, at + Point{-3, random.between(7, 20)}, random.between(1.6, 4)), {0xe0f8ff, random.between(.5, 1)})(trail);
    }
    // The spray goes onto the target before the whale is placed, so the body covers it.
    trail.put(c);
    Figure whale(c, wanted.size);
    const Paint hide = down(40, 200, {0x9ad4ff, 0x3c88e0, 0x1c4cb0});
    const Shape body = blob({{96, 196}, {128, 150}, {184, 98}, {262, 62}, {344, 62}, {414, 94}, {452, 146}, {450, 180}, {410, 196}, {344, 186}, {276, 168},
        {206, 170}, {146, 196}, {108, 214}});
    const Shape belly = blob({{456, 150}, {430, 160}, {370, 152}, {300, 136}, {226, 146}, {160, 178}, {104, 220}, {180, 240}, {420, 230}});
    // The two tail flukes start at one point and take opposite bends: the tip at y 176 gets 12,
    // the one at 268 gets -12.
    for (const Point tip : Line{"30,176 62,268"}) whale.add(matter::wax, leaf({112, 204}, tip, 21, tip.y < 200 ? 12 : -12), hide);
    whale.add(matter::wax, body, hide, [&](cairo_t* c) {
        painted(belly, 0xffffff)(c);
    });
    // The belly shape reaches down to y 240, well below the body, so shading and folds are clipped
    // to the body. Each fold starts 6 units further left and 7 lower than the one before.
    whale.mark(clipped(body, [&](cairo_t* c) {
        painted(belly, down(130, 200, {{0, {0xffffff, .85}}, {1, {0xd0ecff, .75}}}))(c);
        for (int fold = 0; fold < 5; ++fold)
            drawn(curve({{436. - 6 * fold, 170. + 7 * fold}, {360, 160. + 8 * fold}, {290, 146. + 9 * fold}, {216, 160. + 9 * fold}}), {0x5a94cc, .8}, 2.2)(c);
    }));
    // This fin comes after the belly shading so that it lies on top of it.
    whale.add(matter::wax, leaf({356, 162}, {322, 228}, 18, -12), hide);
    whale.mark(drawn(curve("452,150 430,158 404,158 386,146"), 0x0c2454, 4));
    whale.mark(oval({386, 154}, 11, 7), {0xff8a90, .6});
    whale.add(matter::porcelain, disc({396, 122}, 13), white);
    whale.mark(disc({399, 123}, 8.6), 0x0c1a3c), whale.mark(disc({396, 119}, 3.4), white), whale.mark(disc({402, 127}, 1.8), white);
    whale.mark(drawn(arc({394, 122}, 18, pi + .5, 2 * pi - .7), 0x1c4488, 3.4));
    // The last sunlight on the whale's back.
    whale.mark(drawn(curve("140,142 186,100 262,65 342,64 406,90"), {0xffe8b0, .9}, 4));
    whale.outline({0x061a40, .9}, 1.6);
    place(c, whale.canvas, 4);
}

// Both tables share this composition. The flag changes the colours, leaves out the stars, and adds
// the breaking waves and the rain.
static void harbour(Layer& scene, bool storm) {
    const Point glow{720, 380};
    if (storm)
        sky(scene, {{0, 0x24408c}, {.3, 0x5a8ad0}, {.46, 0xb8a0d0}, {.56, 0xffa07c}, {.63, 0xffd890}}, {glow, 0xffb060, .9}, {0x3c5494, .5, 3.4, 330});
    else
        sky(scene, {0x0a2454, 0x176a9c, 0x58a8c8, 0xffb070}, {glow, 0xffa04a, .7}, {0x3a5c9c, .3});
    if (!storm) stars(scene, 110, 250);
    sea(scene, {400, 640, storm ? 0xa890b8u : 0x3c94c4u, storm ? 0x1c4c84u : 0x14487cu, glow, 0xffc080, storm ? 1.1 : .8});
    for (const double side : {-1., 1.}) headland(scene, side, storm ? 0x5a70a8 : 0x2c5a90);
    swells(scene, storm ? 0x184070 : 0x104470);
    Figure near(scene, Size{960, 640});
    // At size 1 the rock's foot lies at 270 + 262 = 532. The waves below are placed by hand along
    // that line, so moving the lighthouse means moving them and the glow too.
    lighthouse(near, {480, 270}, 1);
    place(scene, near.canvas, 3);
    for (const Point at : Line{"372,532 438,540 510,544 584,534"})  // waves break on the rock
        if (storm) vapour(scene, {.middle = at, .halfWidth = 72, .halfHeight = 27, .lit = white, .shaded = 0x86a0bc, .strength = .95, .seed = int(at.x)});
    // The glow comes after the tower has been placed, so that it also falls on the lamp room and
    // roof.
    glowSpot(scene, {480, 270}, 110, alpha(lampLight, .55));
    SeededRandom random(2);
    // In calm weather the condition fails at once and no rain is drawn.
    for (int i = 0; storm && i < 320; ++i) {
        const Point at{random.between(-20, 960), random.between(-20, 640)};
        drawn(curve({at, at + Point{16, 24}}), {0xd8e4f0, random.between(.06, .26)}, 1.1)(scene);
    }
}

// The ship's origin is the middle of the deck, with masts at negative y. The hull is added after
// the masts and hides their feet.
static void threeMaster(Figure& figure, Point at, double size) {
    const auto laid = [=](const Shape& shape) { return moved(scaled(shape, {}, size, size), at); };
    figure.add(matter::wood, laid(together({wire("-34,0 -34,-66", 2), wire("0,0 0,-84", 2.4), wire("32,0 32,-62", 2), wire("46,-4 78,-20", 2)})), 0x4a2a18);
    for (const auto& [x, top, half] : {std::tuple{-34., -62., 15.}, {0., -80., 20.}, {32., -58., 14.}})
        for (int sail = 0; sail < 3; ++sail) {
            // Three sails share each mast and widen downwards. For the main mast with top -80 they
            // start at -80, -56 and -32 and are 22 high, which leaves gaps of 2. On each mast the
            // lowest sail ends at -10, above the deck.
            const double y = top + sail * (-top - 8) / 3, wide = half * (.66 + .18 * sail), high = (-top - 14) / 3;
            // The right edge bulges to 1.16 of the half width and the left one is drawn in to .8,
            // so the sails look filled by wind.
            figure.add(matter::cloth, laid(blob({{x - wide, y, corner}, {x + wide, y, corner}, {x + wide * 1.16, y + high * .7}, {x + wide, y + high, corner},
                                                 {x, y + high * .82}, {x - wide, y + high, corner}, {x - wide * .8, y + high * .5}})),
                       along(at + Point{(x - wide) * size, 0}, at + Point{(x + wide) * size, 0}, {0xfff4d0, 0xf0b070, 0xa86058}));
        }
    figure.add(matter::cloth, laid(facet("40,-46 74,-18 44,-12")), 0xe8a870);
    figure.add(matter::wood, laid(blob("-56,-14 | -46,-6 50,-6 62,-10 | 50,12 -42,12 |")), down(at.y - 14 * size, at.y + 12 * size, {0x9a5430, 0x3a1810}),
               drawn(laid(curve("-50,-2 52,-2")), 0xffd070, 2 * size));
}

// The scene while players bet: a calm golden evening with the lighthouse lit.
static void evening(Layer& scene) {
    const Point sun{610, 166}, lamp{208, 100};
    sky(scene, {{0, 0x2c78d8}, {.16, 0x8aa8e8}, {.25, 0xffb090}, {.31, 0xffe6a0}}, {sun, 0xfff0b8, .6}, {0xffe0c8, .42, 4, 168});
    ridge(scene, {.y = 178, .height = 18, .width = 120, .crest = 0x8a5080, .foot = 0xc87878, .fade = 30});
    sea(scene, {184, 302, 0x68b8d0, 0x0c5490, sun, 0xfff0b0, .8});
    SeededRandom random(4);
    glitter(scene, random, sun.x, 186, 300, 60, 0xfff2b8, 90);
    // The beam is blurred on a blank layer, which keeps the sky and sea behind it sharp.
    Layer cone = scene.blank();
    painted(facet({lamp, {960, 62}, {960, 150}}), along(lamp, {960, 110}, {{0, {0xffffff, 1}}, {.5, {0xfffbe0, .7}}, {1, {0xfff8d0, .3}}}))(cone);
    blur(cone, 4);
    cone.put(scene);
    Figure near(scene, Area{0, 58, 960, 244});
    threeMaster(near, {752, 212}, .98);
    // The same ship at about a quarter of the size, and nearer the horizon at 184, reads as far
    // away.
    threeMaster(near, {300, 190}, .26);
    near.stamp([](cairo_t* c) {
        // The move comes before the scaling, so 330,90 stays in scene units. The whale's 540 x 340
        // picture then takes up about 302 x 190.
        cairo_translate(c, 330, 90);
        cairo_scale(c, .56, .56);
        leapingWhale(c, {.size = {540, 340}});
    });
    lighthouse(near, lamp, .53);
    for (const Point at : Line{"60,86 88,76 330,92 364,104 306,112"})
        near.mark(drawn(curve({at + Point{-11, -4}, {at, corner}, at + Point{11, -5}}), 0xfffaf0, 2.4));
    place(scene, near.canvas, 3);
    for (const Point at : Line{"140,230 176,226 240,227 280,231"})
        vapour(scene, {.middle = at, .halfWidth = 36, .halfHeight = 12, .lit = white, .shaded = 0xd89a9c, .strength = .95, .seed = int(at.x)});
    glowSpot(scene, lamp, 90, alpha(lampLight, .7));
}

// The lamp sits at the centre of the picture and the light fills only the upper half, so a turn
// about the centre leaves the lamp in place.
static void beam(cairo_t* c, const Wanted& wanted) {
    const Point lamp{wanted.size.w / 2, wanted.size.h / 2};
    Layer light(c);
    painted(facet({lamp + Point{-7, 0}, {10, 6}, {wanted.size.w - 10, 6}, lamp + Point{7, 0}}),
            down(6, lamp.y, {{0, alpha(lampLight, 0)}, {.12, alpha(lampLight, .36)}, {.6, alpha(lampLight, .6)}, {1, white}}))(light);
    blur(light, 3);
    // Drops are added after the blur, so they stay crisp.
    SeededRandom random(6);  // spray that drifts through the light
    for (int i = 0; i < 90; ++i) {
        // The sideways range grows with the beam. In a picture 400 wide, halfway along, the beam's
        // half width is 98.5 and drops stay within 78.8 of the middle.
        const double along = random.between(.05, .95), across = random.between(-.8, .8) * lerp(7, wanted.size.w / 2 - 10, along);
        painted(disc(lamp + Point{across, -along * (lamp.y - 10)}, random.between(.8, 2.2)), {0xffffff, .7 * (1 - along)})(light);
    }
    light.put(c);
    filled(fading(lamp, 34, white))(c);
}

// Each digit has a signal flag with its own pattern.
static void flag(cairo_t* c, int digit, Size size) {
    constexpr Colour red = 0xe0242c, blue = 0x1c50d0, yellow = 0xffd020;
    // The digit indexes this table directly, so it must be from 0 to 9. The five patterns repeat,
    // and colours tell the pairs apart: 0 and 5 share the stripe, but one is yellow and red, the
    // other yellow and blue.
    const std::pair<Colour, Colour> colours[] = {{yellow, red}, {white, red}, {blue, white}, {red, blue}, {red, white},
                                                 {yellow, blue}, {0x202430, white}, {yellow, red}, {white, red}, {blue, yellow}};
    const double w = size.w, h = size.h;
    const Shape patterns[] = {plate(w / 3, 0, w / 3, h), disc({w / 2, h * .45}, w * .4), facet({{0, 0}, {w, 0}, {0, h}}),
                              plate(0, h * .45, w, h), together({plate(w * .4, 0, w * .2, h), plate(0, h * .38, w, w * .2)})};
    Figure cloth(c, size);
    cloth.add(matter::cloth, facet({{2, 5}, {w - 2, 5}, {w - 2, h - 4}, {w / 2, h - 16}, {2, h - 4}}), colours[digit].first,
              painted(patterns[digit % 5], colours[digit].second));
    cloth.add(matter::cloth, wire({{0, 5}, {w, 5}}, 4), 0xe8c078);
    place(c, cloth.canvas, 2);
    // The dark outline keeps the digit readable on light and dark cloth alike. It sits a little
    // above the middle because the notch cuts into the lower edge.
    label(c, std::to_string(digit), {typeface::heavy, 46}, {w / 2, h * .45}, {.line = 0x0a1028, .lineWidth = 4});
}

static void addNotice(Gallery& gallery, std::string_view name, const TableLook& look, Texts words) {
    // The painter runs later and keeps a reference to the look, so the look must outlive the
    // gallery.
    gallery.add(name, [=, &look](cairo_t* c, const Wanted& wanted) {
        const auto [w, h] = wanted.size;
        panel(c, {40, 14, w - 80, h - 30}, 30, look.panelHue(), look.rim(5));
        for (const double x : {46., w - 46}) putSketch(c, anchor, {x, h / 2}, 80);
        const std::string text = in(words, wanted.language);
        // The text may take w - 200, starting 100 from each side. The anchors, 80 wide around 46,
        // end at 86 and stay clear of it.
        const Font font = fitted(text, look.face.at(50, 1, wanted.language), Size{w - 200, 62});
        metalLabel(c, text, font, centred(text, font, {w / 2, h / 2}));
    });
}

// Declared early because the award in the gallery needs the tile, which is defined at the end.
TileLook tile();

// The table must be 0 for calm or 1 for storm, as it indexes the looks unchecked. The spec must
// have a clock, since its keys name the flags and notices.
Gallery gallery(const boards::BoardSpec& spec, std::size_t table) {
    const auto lookOf = [](Colour cloth, Colour shade, bool storm) {
        // The storm flag is captured by value because the scene painter is called after this
        // helper has returned.
        return LightLook{{"runlight_wessomar_syncres", cloth, shade, 0xffa04a, &metal::brass, {}, {}, typeface::sport},
                         {ship, anchor, whale, gull}, housing, [storm](Layer& scene) { harbour(scene, storm); }, evening,
                         {{0x0c4a8a, 0x2c9cd0, 0xb8f0ff, 0xffffff}}};
    };
    // Static, so the looks are built on the first call and stay alive for the notice painters,
    // which refer to them.
    static const LightLook looks[] = {lookOf(0x176a9c, 0x0c3458, false), lookOf(0x3c4658, 0x242a38, true)};
    Gallery all = lightGallery(spec, looks[table]);
    all.add("beam", beam);
    all.add("whale", leapingWhale);
    addAward(all, {tile(), {ornament::wheel(0xc07030, metal::brass), signs::notched}, looks[table].scene, placed([](cairo_t* c) { leapingWhale(c, {.size = {540, 340}}); }, {-28, 110}, .56), cheering(ship, {100, 100}, 210), {anchor, ship, gull, whale}});
    // Each painter copies its digit, since the loop variable is gone by the time it draws.
    for (int digit = 0; digit <= 9; ++digit)
        all.add(numbered(spec.clock->digit.key, digit), [digit](cairo_t* c, const Wanted& wanted) { flag(c, digit, wanted.size); });
    addNotice(all, spec.clock->closed.key, looks[table].table, tableWords::noMoreBets);
    addNotice(all, spec.clock->waiting.key, looks[table].table, tableWords::waiting);
    return all;
}

// The beam starts at the same point as the lamp, 90,32. The lighthouse is drawn over that start,
// and the whale comes last, in front of the tower.
static void sweepingBeam(Figure& figure) {
    ringOfBulbs(figure, {90, 82}, 78, 38, 12, 8);
    figure.mark(facet("90,32 172,38 150,76"), along({90, 32}, {165, 58}, {{0, white}, {1, 0xffd060}}));
    lighthouse(figure, {90, 32}, .38);
    figure.lamp({90, 32}, 24, lampLight);
    figure.stamp([](cairo_t* c) {
        cairo_translate(c, -4, 38);
        cairo_scale(c, .36, .36);
        leapingWhale(c, {.size = {540, 340}});
    });
}

TileLook tile() { return {"runlight_wessomar_syncres", "Lanterns of Wessomar", 0x176a9c, 0xffa04a, metal::brass, sweepingBeam, typeface::sport, "灯塔之夜"}; }

}  // namespace art::runlight_wessomar_syncres
