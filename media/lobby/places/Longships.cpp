/*
 * Paints a fjord under a low sun with a raiders' ship, and offers the shield and the ship as
 * drawings of their own. The scene goes onto one shared Layer from back to front, from the sky to
 * the hero on his jetty, so moving a call changes what covers what. The ship is built in a Figure
 * in its own units, with 0,0 at the bow's waterline and y negative upwards, and small local
 * functions carry its shapes and paints into the picture. The loading scene takes the same path
 * with other places and sizes.
 */
#include "media/lobby/heroes/Cast.h"
#include "media/lobby/heroes/critters.h"
#include "media/lobby/places/Longship.h"
#include "media/lobby/places/places.h"
#include "media/parts/Ground.h"
#include "media/parts/Scenery.h"
#include "media/parts/Water.h"

namespace art {

namespace {

const Matter gilt = matter::cast(metal::gold);

// The carved dragon's head on the bow. It looks to the right, and its neck ends at 0,0.
void dragonHead(Figure& p, const std::function<Shape(const Shape&)>& laid, const Paint& scales) {
    // The horns go in first so that the skull covers their roots. `laid` carries the shapes into
    // the picture, but `scales` does not pass through it and must already be in picture
    // coordinates.
    for (const char* horn : {"2,-40 -18,-58 -44,-56 -52,-70", "-4,-28 -26,-38 -46,-32 -56,-40"}) p.add(gilt, laid(strand(horn, 13, 2)));
    p.add(matter::lacquer(4), laid(blob("-15,10 | -20,-14 -16,-38 6,-54 28,-50 | 42,-48 58,-44 76,-52 86,-44 84,-32 74,-26 | 48,-24 24,-18 | 18,-2 16,10 |")),
          scales);
    p.add(matter::lacquer(3), laid(blob("12,-14 | 34,-14 54,-12 72,-18 | 68,-6 50,2 24,4 12,10 |")), scales);
    p.add(matter::enamel, laid(blob("22,-16 | 48,-20 70,-22 | 56,-12 34,-12 |")), 0x7a0c1c);
    for (const double x : {34., 46., 58., 69.}) p.add(matter::porcelain, laid(facet({{x - 4, -26}, {x + 4, -26}, {x, -15}})), 0xfff8e0);
    p.add(gilt, laid(strand("20,-46 32,-56 46,-50", 7, 3)));
    p.add(matter::gem, laid(oval({34, -41}, 6.4, 5)), 0xffd81a);
    p.mark(laid(oval({36, -41}, 1.8, 4.4)), 0x2a0808);
    p.add(gilt, laid(disc({78, -43}, 4)));
}

}  // namespace

void roundShield(Figure& p, Point at, double radius, int kind) {
    constexpr std::uint32_t fields[][2] = {{0xd8242c, 0xf8e0b0}, {0x1c5cb8, 0xf8e0b0}, {0xf0a820, 0x8a1820}};
    const auto& [ground, sign] = fields[kind % 3];
    p.add(matter::forged(metal::iron, 3), disc(at, radius));
    p.add(matter::wood, disc(at, radius * .86), around(at - Point{radius * .3, radius * .5}, radius * 1.7, {{0, mix(ground, white, .3)}, {.5, ground}, {1,
            Colour(ground) * .3}}),
          [&](cairo_t* c) {
        // Kind 0 gets quarters in alternating colours, the others four leaves in a cross. A
        // quarter needs its far corner at 1.4 radii: a straight edge between its two neighbours
        // would pass at about .71 of the radius, inside the wood's .86, and leave a strip
        // uncovered.
        for (int i = 0; i < 4; ++i)
            if (const double angle = i * pi / 2 + kind * .4; kind % 3 == 0)
                painted(facet({at, at + dial(angle, radius), at + dial(angle + pi / 4, radius * 1.4), at + dial(angle + pi / 2, radius)}),
                        i % 2 ? Colour(sign) : Colour(ground))(c);
            else
                painted(leaf(at + dial(angle, radius * .2), at + dial(angle, radius * .84), radius * .2, radius * .16), sign)(c);
        for (int i = -3; i <= 3; ++i) drawn(curve({at + Point{i * radius * .27, -radius}, at + Point{i * radius * .27, radius}}), {0x1c0c08, .35}, 1.4)(c);
    });
    // The band at .88 hides the edge of the wood at .86, and the rivets at .93 sit on the iron
    // left outside it.
    p.add(matter::cast(metal::oldBronze), drawn(disc(at, radius * .88), white, 4));
    for (int i = 0; i < 12; ++i) p.add(matter::cast(metal::brass), disc(at + dial(i * pi / 6, radius * .93), 2.6));
    p.add(matter::cast(metal::brass), disc(at, radius * .24));
}

// The canvas is centred 170 * size above `foot` and reaches 260 * size from there, so its top at
// 430 clears the pennant at 378. Taller parts need a larger area.
void longship(Layer& picture, Point foot, double size, bool toLeft, const Hue& stripe) {
    Figure p(picture, Area{foot.x, foot.y - 170 * size, 0, 0}.grown(260 * size));
    // Scales around the bow and then moves to `foot`; a negative x scale mirrors the shape. Lines
    // drawn after `laid` keep their width, which is why those widths are multiplied by `size`
    // themselves.
    const auto laid = [&](const Shape& shape) { return moved(scaled(shape, {0, 0}, toLeft ? -size : size, size), foot); };
    const auto fromTop = [&](double top, double bottom, const Tones& tones) { return down(foot.y + top * size, foot.y + bottom * size, tones); };
    const auto both = [&](const Matter& matter, const Shape& shape, const Paint& paint) {
        for (const double side : {-1., 1.}) p.add(matter, laid(scaled(shape, {0, 0}, side, 1)), paint);
    };
    const Tones oak{0xe09a54, 0xa85a2c, 0x5a2818};

    p.add(matter::wood, laid(strand("0,-60 0,-372", 11, 7)), 0x8a4a24);
    p.add(matter::silk, laid(blob("0,-370 | 24,-378 44,-362 70,-368 | 52,-354 44,-346 22,-352 0,-350 |")), 0xffc83a);
    const Shape sail = blob("-112,-326 | -60,-318 0,-316 60,-318 112,-326 | 128,-250 118,-190 100,-146 | 50,-128 0,-122 "
                            "-50,-128 -100,-146 | -118,-190 -128,-250");
    p.add(matter::silk, laid(sail), fromTop(-330, -120, {0xffffff, 0xfff0d8, 0xd8a088}), [&](cairo_t* c) {
        // `i` is -3, -1, 1 and 3. A stripe is 18 wide at the top, 22 in the middle and 16 at the
        // bottom, which makes the sail look full of wind. The stripes run past the sail's upper
        // and lower edges so that no gap shows there.
        for (int i = -3; i <= 3; i += 2)
            painted(laid(blob({{i * 17. - 9, -330, true}, {i * 17. + 9, -330, true}, {i * 20. + 11, -230}, {i * 15. + 8, -116, true},
                               {i * 15. - 8, -116, true}, {i * 20. - 11, -230}})),
                    fromTop(-330, -120, {{0, stripe.light}, {.4, stripe.body}, {1, stripe.deep}}))(c);
        for (const double side : {-1., 1.})
            painted(laid(blob({{side * 130, -330, true}, {side * 84, -330, true}, {side * 98, -230}, {side * 72, -116, true}, {side * 130, -116, true}})),
                    fromTop(-330, -120, {{0, stripe.body}, {.5, stripe.deep}, {1, stripe.deep * .6}}))(c);
        painted(laid(plate(-140, -336, 280, 26)), {0x3a0818, .3})(c);
    });
    p.add(matter::forged(metal::gold, 3 * size), laid(ring({0, -264}, 42, 34)));  // the sun's wheel on the sail
    // The spokes end at 37, beyond the ring's inner edge at 34, and start at 6, where the gem of
    // radius 10 covers them.
    for (int i = 0; i < 8; ++i) p.add(gilt, laid(leaf(Point{0, -264} + dial(i * pi / 4, 6), Point{0, -264} + dial(i * pi / 4, 37), 6)));
    p.add(matter::gem, laid(disc({0, -264}, 10)), 0xff4a2a);
    p.add(matter::wood, laid(wire("-122,-326 0,-330 122,-326", 11)), 0xa8602c);
    for (const char* rope : {"-118,-322 -100,-90", "118,-322 100,-90", "0,-366 -112,-326", "0,-366 112,-326"})
        p.mark(drawn(laid(curve(rope)), 0x4a2a1c, 1.6 * size));

    // `at` is in ship units but does not pass through `laid`, so `toLeft` neither flips the crew
    // nor swaps their places. They are stamped before the hull, which then covers whatever of them
    // lies inside its outline.
    const auto aboard = [&](greeter::DrawHero& who, Point at, double zoom) { p.stamp(heroDrawing(who, foot + at * size, zoom * size, 0x1c0810)); };
    aboard(greeter::raiderAtOar, {-38, -92}, .4);
    aboard(greeter::raiderWithHorn, {-94, -78}, .44);
    aboard(greeter::raiderWithAxe, {47, -66}, .5);
    // The oars start inside the hull's outline and are drawn before it, so they seem to come out
    // from behind its side.
    both(matter::wood, strand("74,-50 112,-16 146,18", 5, 4), 0xc88a4a);
    both(matter::wood, strand("54,-40 84,-4 108,26", 5, 4), 0xc88a4a);
    both(matter::wood, blob("0,-78 | 40,-84 84,-96 122,-112 | 112,-64 82,-22 40,4 0,18 |"), fromTop(-110, 16, oak));
    // The lines get shorter as they go down, from 116 to 80 on each side, because the hull draws
    // in towards the water.
    for (int plank = 0; plank < 5; ++plank) {
        const double drop = plank * 17.;
        for (const double side : {-1., 1.})
            p.mark(drawn(laid(curve({{0, -64 + drop}, {side * 44, -70 + drop * .9}, {side * (116 - plank * 9), -98 + drop * .95}})), {0x3a1410, .75},
                         2.2 * size));
    }
    both(gilt, strand("0,-80 42,-86 86,-98 124,-115", 6, 5), white);
    for (const double side : {-1., 1.})
        for (int i = 0; i < 3; ++i) {
            // From the outside in, the shields stand at 99, 68 and 37 with radii of 15, 17.5 and
            // 20. They overlap, and the largest, nearest to the bow, is drawn last and lies on
            // top.
            const Point at{side * (99 - i * 31), -84 + i * 9.};
            const double round = 15 + i * 2.5;
            p.add(matter::enamel, laid(disc(at, round)), i % 2 ? Paint(0xffc23a) : Paint(stripe.body));
            for (const double angle : {0., pi / 2})
                p.mark(drawn(laid(curve({at + dial(angle + .6, round), at - dial(angle + .6, round)})), i % 2 ? stripe.body : Colour(white), 4 * size));
            p.add(matter::forged(metal::gold, 2 * size), laid(ring(at, round + 1, round - 3)));
            p.add(gilt, laid(disc(at, 5)));
        }
    // The stem comes after both halves of the hull because it covers their seam at x 0. The head's
    // neck then lands at -6,-192, just inside the stem's upper end.
    p.add(matter::wood, laid(strand("0,22 0,-40 -8,-110 -18,-160 -6,-196", 26, 18)), fromTop(-200, 20, oak), [&](cairo_t* c) {
        for (double y = -170; y < 14; y += 30) drawn(laid(curve({{-26, y}, {-4, y + 8}, {18, y}})), {0xffd060, .85}, 4 * size)(c);
    });
    dragonHead(p, [&](const Shape& shape) { return laid(moved(scaled(shape, {0, 0}, .72, .72), {-6, -192})); }, fromTop(-235, -180, {0xfff0a0, 0xf8b830, 0xa85a18}));
    // These steps need the finished ship. The shadow has no offset and a warm colour, so it works
    // as a glow, and it must reach the picture before the ship does.
    p.outline({0x1c0810, .95}, 1.5);
    shadow(picture, p.canvas, {0xff9a4a, .6}, {0, 0}, 7);
    place(picture, p.canvas, 5);

    // The foam has its own canvas, so it gets no dark outline, and it comes after the ship to lie
    // over the waterline.
    Figure wake(picture, Area{foot.x, foot.y, 0, 0}.grown(190 * size));
    for (const double side : {-1., 1.})
        foam(wake, {foot + Point{side * 4 * size, 14 * size}, foot + Point{side * 62 * size, 10 * size}, foot + Point{side * 128 * size, 32 * size}},
             9 * size, int(side) + 4);
    wake.canvas.put(picture, .95);
}

// The jetty where the bear has come ashore.
static void jetty(Layer& picture) {
    Figure p(picture, {-20, 560, 340, 90});
    for (const double x : {40., 150., 246.}) p.add(matter::wood, plate(x, 610, 20, 60, 4), 0x4a2418);
    // Each row starts 13 lower and ends 12 further right than the one behind it. A board is 12
    // high, which leaves a gap of 1.
    for (int i = 0; i < 3; ++i)
        p.add(matter::wood, facet({{-10, 594. + i * 13}, {244. + i * 12, 594. + i * 13}, {255. + i * 12, 606. + i * 13}, {-10, 606. + i * 13}}),
              along({0, 0}, {270, 0}, {0x8a4a2c, 0xc87840, 0xe09a58}), [i](cairo_t* c) {
            for (int k = 0; k < 7; ++k) drawn(curve({{k * 44. + i * 13, 598. + i * 13}, {k * 44. + 34, 599. + i * 13}}), {0x3a140a, .6}, 1.2)(c);
        });
    p.add(matter::wood, plate(-10, 632, 290, 16), 0x5a2c1c);
    p.outline({0x1c0810, .95}, 1.2);
    place(picture, p.canvas, 5);
}

void longships(Layer& picture, Scene scene) {
    constexpr double horizon = 398;
    constexpr Point sun{480, horizon - 136};
    // The divisors must fall from stop to stop to keep the stops rising: here they give about .34,
    // .50 and .60.
    sky(picture, {{0, 0x1c1040}, {.16, 0x54144c}, {horizon / 1180, 0xc0203c}, {horizon / 800, 0xff6a2a}, {horizon / 660, 0xffd070}, {1, 0xffd070}},
        {sun, 0xffc060, .7},
        {.colour = 0x6a1438, .amount = .5, .stretch = 5, .lowest = horizon, .seed = 17});
    painted(disc(sun, 96), around(sun, 96, {{0, 0xfffbe0}, {.8, 0xfff0a8}, {.97, 0xffd868}, {1, {0xffd060, 0}}}))(picture);
    ridge(picture, {.y = horizon - 18, .height = 60, .width = 130, .crest = 0xa83448, .foot = 0xff9a5a, .seed = 5});
    sideRocks(picture, {.y = horizon + 6, .rise = 210, .free = 190, .width = 80, .crest = 0x7a2450, .foot = 0xc84a4a, .seed = 4});
    // A village in the fjord.
    for (const auto& [x, y, size] : {std::tuple{786., -6., 15.}, {812., -10., 18.}, {842., -5., 14.}, {868., -12., 17.}, {896., -4., 13.}}) {
        // `at` is the middle of the house's foot. With a size of 15 the walls are 9 high and the
        // ridge stands at 21.
        const Point at{x, horizon + y};
        painted(facet({at + Point{-size, 0}, at + Point{-size, -size * .6}, at + Point{0, -size * 1.4}, at + Point{size, -size * .6},
                       at + Point{size, 0}}), 0x3a1028)(picture);
        painted(plate(at.x - size * .3, at.y - size * .62, size * .5, size * .4), 0xffe08a)(picture);
        glowSpot(picture, at - Point{0, size * .4}, size * 1.6, {0xffb040, .5});
    }
    sea(picture, {.horizon = horizon, .bottom = 640, .far = 0xff9a5a, .near = 0x143a6a, .lamp = {480, horizon}, .light = 0xffe0a0, .strength = 1, .seed = 12});
    mist(picture, horizon - 48, horizon + 42, 0xffc080, .5);
    // The smaller ship stands further right: at about 290 * .56 it is 162 wide and begins near x
    // 783, instead of 693 at login.
    const bool loading = scene == Scene::loading;  // the loading board is wider than the login's form
    longship(picture, {loading ? 864. : 826., 580}, loading ? .56 : .92, true, hue::red);
    motes(picture, 70, {0, 200}, {960, 620}, {0xffb060, 0xffe0a0}, 3.4);
    // The gulls, serpent, jetty and hero come after this call, so they lie over whatever it adds
    // to the picture.
    finishPlace(picture, scene, 0x1c090d);
    Figure gulls(picture, {0, 0, 960, 640});
    for (const auto& [x, y, span, lean] : {std::tuple{250., 84., 62., .1}, {716., 96., -54., -.1}, {748., 134., 40., .1}, {52., 90., -46., 0.}})
        greeter::gull(gulls, {x, y}, span, lean);
    gulls.outline({0x2a1028, .8}, .9);
    place(picture, gulls.canvas, 4);
    if (loading) greeter::putCritter(picture, greeter::seaSerpent, {474, 628}, .72, 0x0c1830, {0xffc080, .7});
    jetty(picture);
    const Point foot{loading ? 98. : 150., 610};
    contactShade(foot, 110, 11, {0x14040c, .8})(picture);
    putHero(picture, greeter::seaKing, foot, loading ? .67 : 1.02, 0x1c0810, {0xffb060, .7});
}

}  // namespace art
