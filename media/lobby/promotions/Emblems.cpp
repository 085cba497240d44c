/*
 * Draws the moving emblems of the promotions and the round icon that carries one. An emblem
 * function takes a Figure and a phase that runs from 0 towards 1 over a loop, and adds its parts
 * from back to front, so the order of calls decides what covers what. emblem() turns the frame
 * number into that phase, calls the function held by the Look, then outlines and places the
 * finished figure; icon() sets the result on a badge. Movement comes from the phase alone and
 * scattered parts use fixed seeds, so a frame number repeats the same picture.
 */
#include "media/lobby/promotions/pieces.h"
#include "media/paint/Noise.h"
#include "media/parts/Coins.h"
#include "media/parts/Gems.h"
#include "media/parts/Motion.h"

namespace art::promo {

namespace {

const Matter wireGold = matter::cast(metal::gold);

// Draws a wheel of 12 slices that take their colours in turn from the list, which must not be
// empty because its size is used as a divisor. One loop turns the wheel by 2 * pi / 3, which is
// four slices of pi / 6. With four colours the pattern then falls on itself and the loop closes; a
// list of five would jump at the end.
void smallWheel(Figure& p, Point hub, double radius, double phase, std::initializer_list<Colour> colours) {
    p.add(matter::forged(metal::gold, radius * .07), disc(hub, radius));
    const double face = radius * .8, turn = phase * 2 * pi / 3;
    p.add(matter::lacquer(5), disc(hub, face), white, [&](cairo_t* c) {
        for (int i = 0; i < 12; ++i) {
            const double from = turn + i * pi / 6;
            const Colour colour = colours.begin()[std::size_t(i) % colours.size()];
            // The slices are triangles, so their outer edge is straight. Drawn to the full radius,
            // that edge comes no nearer to the hub than about .97 of it, well beyond the face at
            // .8. The extra .01 radians lets neighbours overlap, so no gap shows between them.
            painted(facet({hub, hub + dial(from, radius), hub + dial(from + pi / 6 + .01, radius)}),
                    around(hub, face, {{0, colour * .6}, {.7, colour}, {1, mix(colour, white, .25)}}))(c);
        }
    });
    for (int i = 0; i < 12; ++i) {
        // The bulbs alternate and swap four times a loop. At phase .3 the step is int(1.2) = 1, so
        // the even bulbs are bright; at phase 0 the odd ones are. An even number of swaps brings
        // the loop back to its start.
        const bool bright = (i + int(phase * 4)) % 2;
        p.add(matter::gem, disc(hub + dial(i * pi / 6, radius * .9), radius * .06), bright ? 0xfffbe0 : 0xe8482a);
    }
    p.add(wireGold, disc(hub, radius * .22));
}

void banknote(Figure& p, Point at, double turn) {
    // The shape is turned about its own origin before it is moved. In the other order the turn
    // would swing the note around the corner of the picture.
    const auto laid = [&](const Shape& shape) { return moved(turned(shape, {0, 0}, turn), at); };
    p.add(matter::paper, laid(plate(-78, -38, 156, 76, 5)), along(at - Point{60, 40}, at + Point{60, 40}, {0xc8ffb0, 0x3cb85a}),
          all({drawn(laid(plate(-68, -29, 136, 58, 4)), 0x0c6a34, 4), painted(laid(disc({0, 0}, 23)), 0x0c6a34),
               painted(laid(star({0, 0}, 5, 17, 8)), 0xeaffd8), painted(laid(disc({-48, 0}, 7)), 0x0c6a34),
               painted(laid(disc({48, 0}, 7)), 0x0c6a34)}));
}

void nugget(Figure& p, SeededRandom& random, Point at, double size) {
    Line edge;
    for (int i = 0; i < 7; ++i) {
        // Seven points stand 2 * pi / 7, about .9, apart, and each strays by at most .25, so
        // neighbours stay at least .39 apart and the outline never folds back. Each point also
        // draws from the caller's generator, so adding a nugget changes the shape of those after
        // it.
        const Point direction = dial(i * 2 * pi / 7 + random.between(-.25, .25), size * random.between(.75, 1.1));
        edge.push_back({at + Point{direction.x, direction.y * .82}, i % 2 == 0});
    }
    p.add(matter::chased(metal::gold, size * .6), blob(edge));
}

void lotteryTicket(Figure& p, Point at, double turn, Colour colour) {
    const auto laid = [&](const Shape& shape) { return moved(turned(shape, {0, 0}, turn), at); };
    p.add(matter::paper, laid(facet("-34,-18 34,-18 34,-6 28,0 34,6 34,18 -34,18 -34,6 -28,0 -34,-6")), colour,
          all({drawn(laid(plate(-23, -12, 46, 24, 2)), {0xffffff, .8}, 1.8), painted(laid(star({0, 0}, 5, 9, 4)), white)}));
}

}  // namespace

void starWheel(Figure& p, double phase) {
    // The stand goes first because the wheel must hide its top: the wheel reaches down to 196 +
    // 148 = 344, which leaves only the strip from there to 362 in view.
    p.add(matter::forged(metal::gold, 8), facet("170,250 230,250 280,362 120,362"));
    smallWheel(p, {200, 196}, 148, phase, {0xe8283c, 0xffd83a, 0x1f7ae0, 0x2fc84a});
    p.add(matter::chased(metal::gold, 22), star({200, 52}, 5, 52, 25, pi + swing(phase, 2) * .14));
    p.add(matter::gem, disc({200, 52}, 12), 0xe8283c);
}

void cashWheel(Figure& p, double phase) {
    smallWheel(p, {200, 168}, 152, phase, {0x14a858, 0xfff0b0, 0x0c8ac0, 0xffc82a});
    p.add(matter::lacquer(6), facet("174,6 226,6 200,72"), 0xe8283c);
    for (int i = 0; i < 5; ++i) {
        // The integer division i / 2 pairs the notes from the outside in: side is -1, 1, -.5, .5
        // and 0. The middle note therefore comes last and lies on top, at height 316, while the
        // outer two sit at 278 before the swing is added.
        const double side = (i % 2 ? 1 : -1) * (2 - i / 2) * .5;
        banknote(p, {200 + side * 108, 316 - std::abs(side) * 38 + 5 * swing(phase + i * .2)}, -side * .55);
    }
}

void crownWheel(Figure& p, double phase) {
    smallWheel(p, {200, 222}, 142, phase, {0x8438e0, 0xfff0b0, 0xd8285a, 0x2a3ab8});
    // The crown, its band, pearls and stones all add this same lift; a part without it would come
    // loose from the crown as it moves.
    const double lift = -5 * pulse(phase);
    p.add(matter::forged(metal::gold, 9), moved(facet("118,128 92,36 152,76 200,18 248,76 308,36 282,128"), {0, lift}));
    p.add(matter::forged(metal::gold, 6), plate(110, 112 + lift, 180, 28, 12));
    for (Point tip : {Point{92, 36}, {200, 20}, {308, 36}}) pearl(p, tip + Point{0, lift}, 14);
    cutGem(p, {{200, 62 + lift}, {218, 86 + lift}, {200, 110 + lift}, {182, 86 + lift}}, 0xe8203c);
    for (double x : {146., 254.}) p.add(matter::gem, disc({x, 98 + lift}, 9), 0x2a9af0);
}

void goldPan(Figure& p, double phase) {
    const Point crossing{200, 230};
    // Tools are described relative to the crossing point, moved there and then turned about it, so
    // a handle and its head given the same turn stay joined.
    const auto tool = [&](double turn, const Matter& of, const Shape& shape, const Paint& paint, const Drawing& details = {}) {
        p.add(of, turned(moved(shape, crossing), crossing, turn), paint, details);
    };
    const Paint ash = along({100, 100}, {300, 300}, {0xe8ae68, 0x8a4e20});
    const auto steel = [](double top, double bottom) { return down(top, bottom, {0xffffff, 0xa8b4cc}); };
    tool(-.72, matter::wood, strand({{0, 60}, {0, -190}}, 22, 18), ash);
    tool(-.72, matter::forged(metal::steel, 9), blob("-118,-150 | -70,-190 0,-206 70,-190 118,-150 | 64,-166 22,-172 | -22,-172 | -64,-166"), steel(20, 200));
    tool(-.72, matter::forged(metal::iron, 4), plate(-19, -212, 38, 48, 7), white);
    tool(.72, matter::wood, strand({{0, 60}, {0, -110}}, 22, 18), ash);
    const Shape blade = blob("-50,-118 | -54,-170 -34,-214 0,-240 | 34,-214 54,-170 50,-118 | 20,-112 | 0,-88 -20,-112 |");
    tool(.72, matter::chased(metal::steel, 60), blade, steel(10, 190));
    const Shape bowl = blob("14,238 | 386,238 | 350,318 282,362 200,366 118,362 50,318");
    const Paint polished = along({14, 240}, {386, 300}, {{0, 0x7a3012}, {.16, 0xf0a060}, {.26, 0xffe0b8}, {.38, 0xd07a3c}, {.62, 0x9a4a1e},
                                                         {.8, 0xe89a58}, {1, 0x6a280e}});
    p.add(matter::lacquer(12), bowl, polished, filled(down(250, 372, {{0, {0x3a1004, .1}}, {1, {0x3a1004, .6}}})));
    p.add(matter::forged(metal::gold, 8), oval({200, 238}, 190, 74));
    p.mark(oval({200, 240}, 172, 60), down(178, 300, {0x2a1008, 0x1c5a78, 0x5ad0e8}));
    // A fresh generator with the same seed on every call keeps the heap still. The number of draws
    // does not depend on the phase, so the nuggets look alike in each frame and only the one on
    // top moves.
    SeededRandom random(4);
    // Rows run from the back to the front, so lower nuggets cover the ones behind. A row is
    // centred on 200: three nuggets of size 36 stand 57.6 apart, at 142.4, 200 and 257.6.
    for (const auto& [y, count, size] : {std::tuple{176., 3, 36.}, {206., 5, 33.}, {236., 6, 29.}, {266., 5, 23.}})
        for (int i = 0; i < count; ++i)
            nugget(p, random, {200 + (i - (count - 1) / 2.) * size * 1.6, y + random.between(-7, 7)}, size);
    nugget(p, random, {200, 140 - 8 * pulse(phase)}, 50);
    p.lamp({200, 150}, 130, {0xffc84a, .2 + .25 * pulse(phase)});
    p.mark([&](cairo_t* c) {
        glint(c, {192, 132}, 6 + 22 * pulse(phase));
        glint(c, {282, 204}, 18 * pulse(phase + .5));
    });
}

void redPacket(Figure& p, double phase) {
    const auto envelope = [&](Point at, double turn, double zoom) {
        // Zoom and turn both act about the envelope's own origin, and the move comes last. Line
        // widths and relief heights are not part of a shape, so those that should shrink with the
        // envelope are multiplied by zoom by hand below.
        const auto laid = [&](const Shape& shape) { return moved(turned(scaled(shape, {0, 0}, zoom, zoom), {0, 0}, turn), at); };
        // This drawing holds laid by reference, so it must not be kept beyond the current call of
        // envelope.
        Drawing scales = [&](cairo_t* c) {
            // Odd rows start 20 further right, half of the step of 40, so the arcs interlock like
            // scales.
            for (int row = 0; row < 4; ++row)
                for (double x = -120 + row % 2 * 20; x < 130; x += 40)
                    drawn(laid(arc({x, 104. + row * 17}, 19, pi, 2 * pi)), {0xffc84a, .6}, 2)(c);
            drawn(laid(plate(-88, -126, 176, 252, 8)), {0xffd86a, .9}, 2.6)(c);
        };
        p.add(matter::lacquer(7), laid(plate(-100, -138, 200, 276, 16)), down(at.y - 140, at.y + 140, {0xff4a3a, 0xd8141e, 0x960a1c}), scales);
        const Shape flap = laid(blob("-100,-122 | -86,-138 | 86,-138 | 100,-122 | 100,-62 | 0,-18 -100,-62 |"));
        p.add(matter::lacquer(5), flap, down(at.y - 140, at.y, {0xff7a5a, 0xe81c28}));
        p.add(wireGold, drawn(laid(curve("-98,-62 0,-18 98,-62")), white, 5 * zoom));
        p.add(matter::forged(metal::gold, 6 * zoom), laid(disc({0, -16}, 44)));
        p.mark(drawn(laid(disc({0, -16}, 33)), {0x8a4a08, .8}, 2.4));
        p.add(matter::lacquer(2), laid(turned(plate(-14, -30, 28, 28, 3), {0, -16}, pi / 4)), 0xc8101c);
    };
    // The two small envelopes come first, then the coins, and the large envelope last, so that the
    // coins seem to leap out from behind it.
    envelope({116, 232}, -.36, .74);
    envelope({284, 232}, .36, .74);
    for (int i = 0; i < 5; ++i) {
        const double hop = pulse(phase + i * .37);
        p.stamp([&](cairo_t* c) {
            starCoin(c, {200 + (i - 2) * 56., 64 + std::abs(i - 2) * 17. - 28 * hop}, 30, {.2 + hop * .8, i * 1.1});
        });
    }
    envelope({200, 220}, .04 * swing(phase), 1);
}

void ticketDrum(Figure& p, double phase) {
    const Point middle{192, 166};
    constexpr std::uint32_t colours[] = {0xff4a6a, 0xffc82a, 0x2ab8f0, 0x4ad85a, 0xc060f0};
    for (double side : {-1., 1.})
        p.add(wireGold, strand({{middle.x + side * 156, middle.y}, {middle.x + side * 150, 270}, {middle.x + side * 90, 338}}, 14, 20));
    p.add(matter::forged(metal::gold, 7), plate(middle.x - 140, 326, 280, 34, 14));
    p.add(matter::enamel, plate(middle.x - 126, 335, 252, 16, 8), glazed(335, 351, hue::red));
    p.mark(disc(middle, 144), around(middle, 144, {{0, {0x3a6ad8, .55}}, {.8, {0x1c2c8a, .8}}, {1, {0x9ae0ff, .95}}}));
    SeededRandom random(3);
    for (int i = 0; i < 26; ++i) {
        const bool flying = i < 8;
        // The first eight tickets fly in a ring with one every pi / 4; the others lie at the
        // bottom, within 1.05 radians of straight down. Their centres stay inside the drum of 144:
        // a flying one is at most 76 + 22 + 12 = 110 from the middle, a resting one 104 + 3 = 107.
        const Point rest = middle + (flying ? dial(i * pi / 4, random.between(30, 76)) - Point{0, 22}
                                            : dial(pi + random.between(-1.05, 1.05), random.between(62, 104)));
        // Each ticket gets its own offset into the loop, so they do not move in step. Its small
        // circle is completed once per loop, which brings it back to where it began.
        const double beat = phase + random.between(0, 1);
        lotteryTicket(p, rest + dial(beat * 2 * pi, flying ? 12 : 3), random.between(-1.2, 1.2) + swing(beat) * (flying ? .5 : .1), colours[i % 5]);
    }
    p.smudge(crescent(middle, 132, pi * 1.27, .16), {0xffffff, .55}, 3);
    p.smudge(oval(middle + Point{-62, -86}, 30, 13, -.6), {0xffffff, .8}, 2);
    p.add(wireGold, drawn(disc(middle, 144), white, 9));
    for (double side : {-1., 1.}) p.add(matter::forged(metal::gold, 6), plate(middle.x + side * 152 - 13, middle.y - 30, 26, 60, 10));
    const Point handle{376, middle.y + 52 * swing(phase + .2)};
    p.add(wireGold, wire({{356, middle.y}, {376, middle.y, corner}, handle}, 10));
    p.add(matter::lacquered, disc(handle, 17), 0xe8283c);
    p.add(matter::chased(metal::gold, 10), star({middle.x, 26}, 5, 25, 12));
}

void emblem(cairo_t* c, const Look& look, int frame, Size size) {
    fit(c, emblemField, size, [&](cairo_t* c) {
        Figure p(c, emblemField);
        look.emblem(p, double(frame) / emblemFrames);
        // The line is measured in field units and shrinks with the picture, so small sizes get a
        // thicker one. The icon asks for a width of 74 and thus gets 5.
        p.outline(alpha(look.hue.deep * .35, .95), size.w < 200 ? 5 : 1.8);
        place(c, p.canvas, 4);
    });
}

void icon(cairo_t* c, const Look& look, int frame, Size size) {
    const Size made{84, 84};
    fit(c, made, size, [&](cairo_t* c) {
        const Point middle{42, 43};
        Figure p(c, made);
        // Sixteen points are pi / 8 apart, and a loop turns the star by exactly that, so the last
        // frame leads into the first.
        p.add(matter::forged(metal::gold, 2), star(middle, 16, 40, 35, frame * pi / 8 / emblemFrames));
        p.add(matter::enamel, disc(middle, 32.5), around(middle, 33, {{0, look.hue.light}, {.6, look.hue.body}, {1, look.hue.deep}}));
        p.outline(alpha(look.hue.deep * .35, .9), .9);
        place(c, p.canvas, 1.5);
        placed([&](cairo_t* c) { emblem(c, look, frame, {74, 70}); }, {5, 4})(c);
    });
}

}  // namespace art::promo
