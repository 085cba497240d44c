// A bell loft above the roofs of a town at evening.
#include "media/lobby/tiles/GameTile.h"
#include "media/paint/Words.h"
#include "media/paint/Noise.h"
#include "media/parts/Coins.h"
#include "media/parts/Fittings.h"
#include "media/parts/Masonry.h"
#include "media/parts/Scenery.h"
#include "media/parts/Wings.h"
#include "media/poker/PokerArt.h"
#include "media/tables/Cards.h"
#include "media/tables/TablePerson.h"
#include "media/tables/PrizeHall.h"
#include "media/tables/cards/CardScenery.h"

namespace art::poker_bellorvan {

namespace {

// Serves the cards' backs, the winning rows, the hold ribbon and the prize hall, so a change here
// recolours all four.
constexpr Hue ribbonRed{0xd8482c, 0x9c2014, 0x4c0c08};
constexpr Colour candle = 0xffdc90, soot = 0x1e0c04;

// ---------------------------------------------------------------- bells

void bell(Figure& figure, const Tones& metal) {  // drawn on a field of 100 x 110 units
    const Matter cast = matter::cast(metal);
    figure.add(cast, ring({50, 12}, 10, 4.5));
    // The dark mouth and the clapper go in before the body. The body's lower edge is near y 85, so
    // it hides the clapper's upper end and leaves a dark strip of the mouth in sight.
    figure.mark(oval({50, 91}, 44, 9), 0x2a1204);
    figure.add(cast, together({wire("50,80 53,97", 5), disc({53.5, 100}, 8)}));
    figure.add(cast, blob("50,17 68,22 75,38 78,60 85,77 96,89 | 75,86 50,85 25,86 4,89 | 15,77 22,60 25,38 32,22"));
    for (const char* band : {"25.5,37 50,33.5 74.5,37", "18.5,71 50,66.5 81.5,71"}) figure.add(cast, wire(band, 3));
    figure.add(cast, wire("5,89 25,85 50,84 75,85 95,89", 6));
    figure.add(matter::forged(metal, 1.4), suitShape(Suit::spade, {50, 51}, 19));
    figure.shine({36, 36}, 26, {0xfff4d0, .45});
}

// A bell that hangs from `hook`.
Drawing bellAt(Point hook, double zoom, double swing, const Tones& metal = metal::bronze) {
    // The metal is held by reference, not copied, so the tones passed in must live as long as the
    // drawing, as the metal:: ones used here do.
    return [=, &metal](cairo_t* c) {
        // The bell is drawn upright on a layer of its own and turned afterwards as a whole. The
        // layer's scale is twice the final one, so that edges stay sharp when it is turned.
        Layer flat(Area{0, 0, 100, 110}, 2 * zoom * scaleOf(c));
        figureOf({100, 110}, [&](Figure& figure) { bell(figure, metal); }, soot)(flat);
        cairo_save(c);
        cairo_translate(c, hook.x, hook.y);
        cairo_rotate(c, swing);
        cairo_scale(c, zoom, zoom);
        // Moves the bell's point 50, 5 to the origin, so that it scales and swings about the hook.
        // With a zoom of .84 and no swing, the ring's middle at y 12 comes 5.88 below the hook.
        cairo_translate(c, -50, -5);
        flat.put(c);
        cairo_restore(c);
    };
}

// ---------------------------------------------------------------- the town

void roofs(Layer& stage, double eaves, double size, Colour wall, Colour tiles, int seed) {
    // The seed fixes the town. One more or one fewer random call anywhere in the loop changes all
    // the houses after it.
    SeededRandom random(seed);
    // The step is at the loop's end, since the next house begins where this one's own width ends.
    for (double x = -20; x < 980;) {
        const double width = size * random.between(.8, 1.4), top = eaves + size * random.between(-.3, .3);
        const bool tower = random.between(0, 1) < .16;
        // A tower is half a size wide, and its walls rise .8 of a size higher. For size 30 that is
        // 15 wide and 24 higher, with a roof of 30 instead of 15.
        const double w = tower ? size * .5 : width, y = tower ? top - size * .8 : top, ridgeY = y - size * (tower ? 1 : .5);
        // The extra unit of width closes the seam to the next house, and the wall runs down to y
        // 640, so lower rows can cover its foot.
        painted(plate(x, y, w + 1, 640 - y), wall * random.between(.85, 1.1))(stage);
        // The chimney comes before the roof, which then hides its foot.
        if (!tower) painted(plate(x + w * .68, ridgeY + size * .04, size * .11, size * .4), wall)(stage);
        painted(facet({{x - 3, y + 1}, {x + w / 2, ridgeY}, {x + w + 3, y + 1}}), along({x, y}, {x + w, y}, {{0, tiles * 1.25}, {1, tiles * .7}}))(stage);
        // Each place in two rows of windows has an even chance of being lit; the others stay plain
        // wall.
        for (double across = x + size * .17; across < x + w - size * .2; across += size * .3)
            for (const double below : {.16, .5})
                if (random.between(0, 1) < .5) painted(plate(across, y + size * below, size * .11, size * .18, 1), 0xffcc60)(stage);
        x += w;
    }
}

// Paints from far to near. The three rows of roofs grow from size 30 to 52 to 80 and get darker,
// with mist laid between them, so that the order alone gives the depth.
void evening(Layer& stage) {
    const Point sun{480, 312};
    sky(stage, {{0, 0x3c3c94}, {.26, 0xb05a94}, {.42, 0xff8a5a}, {.54, 0xffe090}, {1, 0xffd070}}, {sun, 0xfff0b8, 1}, {0xffb890, .4, 3.6, 330});
    painted(disc(sun, 64), around(sun, 64, {{0, white}, {.8, 0xfff0a8}, {1, 0xffd860}}))(stage);
    rays(stage, sun, 0xffe8a0, .6, 560);
    ridge(stage, {.y = 352, .height = 30, .crest = 0xb8687c, .foot = 0xe89880});
    roofs(stage, 396, 30, 0xa8606c, 0xc8685c, 3);
    mist(stage, 380, 460, 0xffc080, .4);
    roofs(stage, 452, 52, 0x6c3848, 0xa84434, 7);
    mist(stage, 450, 540, 0xff9a60, .25);
    roofs(stage, 528, 80, 0x341828, 0x7c2c20, 12);
    // Each point of the line becomes one small V, whose arms meet in a sharp corner at that point.
    for (const Point at : Line{"250,300 290,286 330,306 640,290 690,310 716,280"}) drawn(curve({at + Point{-10, -5}, {at, corner}, at + Point{10, -6}}),
        0x3a1c30, 2.4)(stage);
}

// ---------------------------------------------------------------- the loft

void oak(Figure& figure, const Area& area, Colour colour, int seed) {
    figure.add(matter::lacquer(2.5), plate(area, 3), colour, [=](cairo_t* c) {
        // Seeding inside the drawing gives the same grain however often it is drawn.
        SeededRandom random(seed);
        const bool upright = area.h > area.w;
        const double length = upright ? area.h : area.w, breadth = upright ? area.w : area.h;
        for (double across = 1; across < breadth; across += random.between(1.5, 4.5)) {
            Line grain;
            // The grain starts before the plank's near end and runs past its far end. For a length
            // of 100 the points lie at -20, 20, 60, 100 and 140.
            for (double run = -20; run < length + 60; run += 40) {
                // Neighbouring lines read the noise at nearby places, so they bend together
                // instead of crossing at random.
                const double side = across + 7 * (noise(run / 110, across / 14, seed) - .5);
                grain.push_back(upright ? Point{area.x + side, area.y + run} : Point{area.x + run, area.y + side});
            }
            drawn(curve(grain), alpha(soot, random.between(.06, .24)), random.between(.5, 1.3))(c);
        }
    });
}

void payBoards(Figure& loft, const poker::PayTableSpec& table) {
    // The chains begin at y 250, behind the board that is added next and ends at 270, so only
    // their lower ends show.
    for (const double x : {230., 730.}) chain(loft, {{x, 250}, {x, 280}}, 9, metal::iron);
    oak(loft, {126, 74, 708, 196}, 0x2c9484, 1);
    loft.add(matter::cast(metal::gold), drawn(plate(132, 80, 696, 184, 6), white, 3));
    for (const Point at : Line{"130,78 830,78 130,266 830,266"}) loft.add(matter::forged(metal::gold, 2.5), star(at, 8, 15, 10));
    int seed = 10;
    for (const ::Area& row : table.rows)
        loft.add(matter::stone, plate(areaOf(row).grown(-.5), 4), 0x123c4c, [&row, &seed](cairo_t* c) {
            // All rows share one seed that rises with each call, so their chalky streaks differ.
            SeededRandom random(++seed);
            for (int i = 0; i < 12; ++i) {
                const Point at{row.x + random.between(0, row.width), row.y + random.between(2, row.height)};
                drawn(curve({at, at + Point{random.between(20, 70), random.between(-2, 2)}}), {0xd8e8f0, .07}, 3)(c);
            }
        });
    // The table's figures are read without a test, so the spec must supply them.
    for (const ::Area& figure : {table.figures->total, table.figures->win}) {
        loft.add(matter::stone, plate(areaOf(figure), 4), 0x182028);
        loft.add(matter::cast(metal::brass), drawn(plate(areaOf(figure), 4), white, 2.6));
    }
    // The two ornaments mirror each other about x 480, with a spade on the left and a heart on the
    // right.
    for (const double x : {235., 725.}) {
        loft.add(matter::cast(metal::brass),
                 together({wire({{x - 74, 107}, {x - 40, 102}, {x - 16, 109}}, 3), wire({{x + 74, 107}, {x + 40, 102}, {x + 16, 109}}, 3)}));
        loft.add(matter::forged(metal::brass, 1.6), suitShape(x < 480 ? Suit::spade : Suit::heart, {x, 106}, 24));
    }
}

// A stone pillar covered with old ivy.
void pier(Layer& stage, const Area& area, double side) {
    // The tones run in opposite directions on the two pillars, so that each is lightest on the
    // side towards the sun.
    painted(plate(area), along({area.x, 0}, {area.x + area.w, 0}, side < 0 ? Tones{0x8a7080, 0xd8b098, 0xf0c8a0} : Tones{0xf0c8a0, 0xd8b098, 0x8a7080}),
        ashlar(area, 30, int(area.x)))(stage);
    // Seeding from the position gives the two pillars different ivy.
    SeededRandom random(int(area.x) + 5);
    for (int leaf = 0; leaf < 150; ++leaf) {
        // std::abs folds the offset to one side, so each leaf's middle lies on the pillar, within
        // 26 units of its inner edge.
        const double y = random.between(area.y, area.y + area.h), x = side < 0 ? area.x + area.w - std::abs(random.between(-26,
            26)) : area.x + std::abs(random.between(-26, 26));
        painted(heart({x, y}, random.between(4, 7)), mix(0x1c5a30, 0x9ad05a, random.between(0, 1)))(stage);
    }
}

// Bastien, the bell ringer, holds the rope. He has a large red nose.
void ringer(Figure& figure) {
    const TablePerson bastien{.face = {.centre = {58, 264}, .size = 29, .skin = 0xffc49c, .iris = 0x3a6a9c, .lashes = 0x7a6860, .smile = .8, .man = true,
                                       .skull = Skull::round, .turn = .3, .frown = -.3},
                              .hair = {{white, 0xdcd8d8, 0x8c8890}, Haircut::cropped}, .coat = {0x9ad8bc, 0x3c8c78, 0x184c40}, .rim = 320,
                              .adorn = [](Figure& figure, const TablePerson& who) {
                                  // Places are given relative to the head and go through onHead,
                                  // so nose, moustache and cap follow when the face is moved,
                                  // resized or turned.
                                  const auto at = [&](double x, double y, bool sharp = false) { return LinePoint(onHead(who.face, x, y), sharp); };
                                  figure.add(matter::skin, disc(at(.06, .3), 6.4), 0xf87060);
                                  for (const double side : {-1., 1.})
                                      figure.add(matter::fur, strand({at(0, .54), at(side * .46, .54), at(side * .84, .36)}, 7, 2), white);
                                  figure.add(matter::cloth, blob({at(-1.14, -.5, true), at(-.9, -1.3), at(.1, -1.56), at(1.3, -1.6, true), at(1, -.9),
                                      at(1.1, -.5, true),
                                      at(0, -.78)}), 0xd0402c);
                                  figure.add(matter::wax, disc(at(1.32, -1.56), 6), white);
                              },
                              .handsFree = false};
    tablePerson(figure, bastien);
    // Rope and rail come after the body and before the arms, so that the hands lie over them.
    figure.add(matter::cloth, wire({{76, 150}, {86, 200}, {118, 238}, {122, 268}, {122, 344}}, 5), 0xe8c890);
    figure.add(matter::wood, plate(8, 316, 116, 13, 4), 0x8a5028);
    armOf(figure, bastien, -1, {1.6, 2.15}, {.8, 2.2}, Hold::rests);
    armOf(figure, bastien, 1, {2, 2.3}, {2.16, 1}, Hold::grips);
}

// An owl who watches the cards.
void owl(Figure& figure) {
    const Point at{888, 262};
    const auto laid = [at](const Shape& shape) { return moved(shape, at); };
    // Shapes are mirrored about x 0 first and moved to the owl's place afterwards; the other order
    // would mirror them about the picture's edge. A disc at 13 thus lands at x 901 and 875.
    const auto both = [&](const Shape& shape) { return laid(together({shape, mirrored(shape, 0)})); };
    figure.add(matter::wood, plate(836, 300, 110, 12, 4), 0x6a3c1c);
    for (const double side : {-1., 1.})  // its spread wings
        for (int i = 5; i >= 0; --i) {
            // Feather 0 is the highest and longest, 44 against 29 for feather 5. It is added last
            // on each side and so lies on top. The left angles are pi minus the right ones, which
            // mirrors the wing.
            const Point root = at + Point{side * 22, 2. + 4 * i}, tip = polar(root, side > 0 ? -.95 + .3 * i : pi + .95 - .3 * i, 44 - 3. * i);
            feather(figure, {root, tip, 7, 0x5c3014, i % 2 ? 0xd8a468 : 0xf0cc90});
        }
    // The plumage starts at the owl's middle, so the scales cover the breast and leave the head
    // plain. With rows 8 apart from y 306 up to 258 there are seven.
    figure.add(matter::feather, laid(blob("-30,-14 | -26,-36 0,-40 26,-36 30,-14 | 32,18 22,38 0,42 -22,38 -32,18")),
        down(at.y - 40, at.y + 42, {0xd8a468, 0x8a5428, 0x4a2410}), plumage(at - Point{34, 0}, at + Point{34, 44}, 10, 8,
        [](Point p) { return mix(0xb87a40, 0xffe4b0, noise(p.x / 5, p.y / 5)); }));
    figure.add(matter::feather, both(facet("10,-34 32,-52 29,-24")), 0x8a5428);
    figure.add(matter::feather, both(disc({13, -14}, 16)), 0xfff0d0);
    figure.add(matter::porcelain, both(disc({13, -14}, 10)), 0xffc830, painted(both(disc({11, -13}, 5.6)), 0x180c08));
    // Added after the pupils, which would otherwise cover these glints.
    figure.mark(both(disc({9, -16}, 1.8)), white);
    figure.add(matter::cast(metal::gold), both(ring({13, -14}, 14.5, 12)));
    figure.mark(drawn(laid(curve("-2,-15 2,-15")), 0xffd45c, 2.6));
    figure.add(matter::horn, laid(facet("-5,-6 5,-6 0,7")), 0xf09020);
    figure.add(matter::horn, both(together({wire("6,40 4,47", 4), wire("12,40 13,47", 4)})), 0xf09020);
}

// Layers the picture from back to front: town, pillars, the loft's woodwork and boards, then the
// ringer and the owl, and last a darkening of the corners. Loft and folk are separate figures, so
// each gets its own shadow or outline before it joins the stage.
void scene(cairo_t* c, const poker::PokerSpec& spec) {
    Layer stage(c);
    evening(stage);
    pier(stage, {-10, 60, 44, 520}, -1), pier(stage, {926, 60, 44, 520}, 1);
    Figure loft(stage);
    oak(loft, {-10, 60, 980, 36}, 0x7a4420, 3);
    for (const double x : {34., 226., 714., 906.}) loft.add(matter::forged(metal::iron, 2.5), plate(x, 58, 22, 40, 2));
    oak(loft, {-10, 532, 980, 120}, 0x6a3818, 4);
    // Drawn before the pay boards, so that these cover the chains where they meet. The bells are
    // not part of this picture; addOwn supplies one under a key of its own.
    for (const poker::Hanging& bell : spec.hanging) chain(loft, {{bell.hook.x, 94}, {bell.hook.x, bell.hook.y + 8}}, 9, metal::iron);
    payBoards(loft, spec.payTable);
    // The shadow is taken from the finished loft and must reach the stage before the loft does, or
    // it would lie over the wood.
    shadow(stage, loft.canvas, {0x100408, .6}, {0, 4}, 6);
    loft.canvas.put(stage);
    // This figure spans y 180 to 340 only, and its outline goes around the folk without touching
    // the boards.
    Figure folk(stage, Area{0, 180, 960, 160});
    ringer(folk), owl(folk);
    folk.outline({0x200c08, .9}, 1.3);
    place(stage, folk.canvas, 4);
    // Stays clear up to .65 of the radius, 416 units from the middle, and then darkens to .3.
    filled(around({480, 320}, 640, {{0, {0x000000, 0}}, {.65, {0x000000, 0}}, {1, {0x100408, .3}}}))(stage);
    stage.put(c);
}

void holdRibbon(cairo_t* c, const Wanted& wanted) {
    panel(c, {22, 12, wanted.size.w - 26, 31}, 9, ribbonRed, {&metal::gold, 2.4});
    const Words words = wordsOf("hold", wanted.language);
    // The word's length depends on the language, so the font is fitted to a box of 76 by 22.
    // Centred on x 91, the box begins at 53, to the right of the bell, which is 40 wide at this
    // zoom.
    const Font font = fitted(words.text, {words.heavy, 22}, Size{76, 22});
    label(c, words.text, font, centred(words.text, font, {91, 27.5}), {});
    bellAt({29, 6}, .4, .18, metal::gold)(c);
}

// The tile's picture: five cards swing from the bell's rope.
void hero(Figure& figure) {
    figure.stamp(bellAt({90, 8}, .84, -.12));
    figure.add(matter::cloth, wire("12,72 48,92 90,98 132,92 168,72", 4), 0xe8c080);
    for (int i = 0; const int rank : {10, jack, queen, king, ace}) {
        // Runs from -2 to 2. The outer cards hang 18.4 higher than the middle one and lean by .4
        // radians, in keeping with the sagging rope.
        const double side = i++ - 2;
        figure.stamp([=](cairo_t* c) { card(c, {90 + side * 33, 112 - side * side * 4.6}, 31, {rank, Suit::heart}, -side * .2); });
    }
    figure.halo({90, 66}, 68, {{0, {0xfff4c8, .9}}, {.55, alpha(candle, .45)}, {1, alpha(candle, 0)}});
}

}  // namespace

TileLook tile() { return {"poker_bellorvan", "Belfry Draw", 0x8a4522, 0xffdc90, metal::gold, hero, typeface::history, "钟楼扑克"}; }

// At zoom .7 the bell reaches from about -39 to 35, so dividing by 38 brings it close to the range
// from -1 to 1 that an emblem needs.
PokerLook look() { return {ribbonRed, ribbonRed, candle, placed(bellAt({0, -37}, .7, 0, metal::gold), {0, 0}, 1 / 38.)}; }

// The sign for a win. Light bursts from it, and gold lies between its name and the amount.
static void wonSign(cairo_t* c, Size size) {
    // Leaves 20 units on each side for the glow, which spreads beyond the sign.
    const Area sign = Area{0, 0, size.w, size.h}.grown(-20);
    Layer light(c);
    painted(plate(sign.grown(3), 12), 0xfff0a0)(light);
    shadow(c, light, 0xffa020, {0, 0}, 8, 2.2);
    shadow(c, light, 0xffe860, {0, 0}, 3, 2);
    const Point heart{sign.x + 152, sign.middle().y};
    painted(plate(sign, 9), down(sign.y, sign.y + sign.h, {0xf05a34, 0xb81c1c, 0x7c0c14}), [&](cairo_t* c) {
        // Eighteen rays, pi / 9 apart, fill the circle. Each is .14 radians wide, so the gaps are
        // wider than the rays.
        for (int ray = 0; ray < 18; ++ray)
            painted(facet({heart, polar(heart, ray * pi / 9 - .07, 260), polar(heart, ray * pi / 9 + .07, 260)}), fading(heart, 250, {0xffd860, .6}))(c);
    })(c);
    glowSpot(c, heart, 54, {0xfff0a0, .9});
    // The outer coins come first and the large middle one last, so that the pile overlaps towards
    // its middle.
    for (const auto& [x, y, radius, turn] : {std::tuple{-34., 9., 12., .4}, {34., 9., 12., 2.}, {-17., 3., 14., 1.2}, {18., 4., 14., .2}, {0., -1., 18., 0.}})
        starCoin(c, heart + Point{x, y}, radius, {.35, pi / 2, turn});
    Figure rim(c, size);
    rim.add(matter::cast(metal::gold), drawn(plate(sign, 9), white, 5));
    rim.canvas.put(c);
}

void addOwn(Gallery& gallery, const poker::PokerSpec& spec) {
    gallery.add(poker::winBoard.key, [](cairo_t* c, const Wanted& wanted) { wonSign(c, wanted.size); });
    addPrizeHall(gallery, ribbonRed.body, cardProps);
    // The spec is held by reference and read when the picture is drawn, so it must outlive the
    // gallery.
    addBelowHeader(gallery, spec.background.key, [&spec](cairo_t* c, std::string_view) { scene(c, spec); });
    gallery.add("bell", [](cairo_t* c, const Wanted& wanted) { bellAt({wanted.size.w / 2, 5}, .84, 0)(c); });
    gallery.add(poker::holdMark.key, holdRibbon);
    gallery.add(poker::pickMark.key, [](cairo_t* c, const Wanted&) {
        // A corner radius of 26 on a panel of 52 by 52 makes it a circle.
        panel(c, {2, 2, 52, 52}, 26, hue::green, {&metal::gold, 2.6});
        bellAt({28, 10}, .35, .15, metal::gold)(c);
    });
}

}  // namespace art::poker_bellorvan
