/*
 * Paints a street festival in perspective, from the sky at the back to two parade leaders in
 * front. House fronts, windows, shops and the ends of the flag lines get their positions from one
 * mapping of depth and height to the picture, so they stay in line with each other. Far things are
 * painted first, because later paint covers earlier paint. The houses and the crowd are gathered
 * on canvases of their own before they join the picture. The scene matters only from the finishing
 * step on: it adds treasure and a hero for login and shifts or resizes the platforms and leaders.
 */
#include "media/lobby/heroes/Cast.h"
#include "media/lobby/heroes/critters.h"
#include "media/lobby/places/Treasure.h"
#include "media/lobby/places/Crowd.h"
#include "media/lobby/places/places.h"
#include "media/parts/Ground.h"
#include "media/parts/Masonry.h"
#include "media/parts/Scenery.h"

namespace art {

namespace {

const Point far{480, 420};  // the end of the street
const std::uint32_t paints[] = {0xe6188c, 0x12b8c8, 0xff7a1c, 0x6a3ae0, 0x3cc84a, 0xf0304a};

// A point on the fronts of the houses. `depth` is 0 beside the viewer and 1 at the street's end; `height` counts from
// the ground.
Point onFront(bool right, double depth, double height) {
    // On the right side, depth .5 and height 100 give x = 480 + 330 = 810 and y = 565 - 100 * .87
    // = 478. A depth below 0 is allowed and lands still farther out, beyond the picture's edge.
    const double near = 1 - depth;
    return {far.x + (right ? 1 : -1) * lerp(100, 560, near),
            lerp(far.y + 10, 700, near) - height * lerp(.24, 1.5, near)};
}

// Depth runs along the street and height runs up the front, so a rectangle on a house gets its
// slant from the four mapped corners. They go around in order: out along the low edge and back
// along the high one.
Shape wall(bool right, double from, double to, double low, double high) {
    return facet(
        {onFront(right, from, low), onFront(right, to, low), onFront(right, to, high), onFront(right, from, high)});
}

// A window: shutters, panes that mirror the sky, and flowers on the sill.
void window(Figure& p, bool right, double from, double to, double low, Colour front, Colour shutters) {
    // Across, 0 and 1 are the window's edges; upwards, heights count from `low`. Values outside 0
    // to 1 reach past the window, as the shutters, frame and sill do.
    const auto part = [&](double a, double b, double bottom, double top) {
        return wall(right, lerp(from, to, a), lerp(from, to, b), low + bottom, low + top);
    };
    const double near = 1 - (from + to) / 2;
    // One shutter spans -.34 to -.06 and the other 1.06 to 1.34, which leaves a gap of .06 beside
    // the window for the frame.
    for (const double side : {-.34, 1.06})
        p.add(matter::wood, part(side, side + .28, -2, 80), shutters, [&](cairo_t* c) {
            for (double slat = 4; slat < 80; slat += 7) painted(part(side, side + .28, slat, slat + 2), shutters * .5)(c);
        });
    p.add(matter::lacquer(2), part(-.04, 1.04, -4, 84), mix(front, white, .8));
    const double top = onFront(right, from, low + 76).y, sill = onFront(right, from, low).y;
    // The glass goes on after the frame and leaves its border uncovered. Inside it, the shade at
    // the top comes before the upright and the crossbar, so the bars stay bright.
    p.mark(painted(part(.08, .92, 2, 77), down(top, sill, {0x1c3c8a, 0x4a9ae0, 0xffe8b0}), [&](cairo_t* c) {
        painted(part(.08, .92, 60, 77), {0x0c0c3a, .5})(c);
        painted(part(.47, .53, 0, 80), mix(front, white, .7))(c);
        painted(part(.08, .92, 44, 48), mix(front, white, .7))(c);
    }));
    p.add(matter::lacquer(1.5), part(-.12, 1.12, -14, -4), mix(front, white, .5));
    // The seed comes from the window's own position, so its flowers stay the same each time it is
    // painted, whatever else is drawn before it.
    SeededRandom random(int(from * 100 + low));
    const Point left = onFront(right, lerp(from, to, -.06), low), end = onFront(right, lerp(from, to, 1.06), low);
    for (int i = 0; i < 26; ++i) {
        const Point at = between(left, end, random.between(0, 1)) + Point{0, random.between(-9, 4) * near};
        // Two of three discs are leaves. The others have an `i` that is a multiple of 3, so `i %
        // 6` is 0 or 3 and the blossoms use just two of the paints.
        p.mark(disc(at, random.between(2, 4.6) * near), i % 3 ? Colour(i % 2 ? 0x2c9a3c : 0x146a34) : Colour(paints[i % 6]));
    }
}

// `from` is the edge nearer to the viewer and `to` the farther one. Parts are added from the wall
// outwards, with the awning last so that it hangs over the shop.
void house(Figure& p, bool right, double from, double to, std::uint32_t paint, double height) {
    const Colour front = saturated(mix(paint, 0xffe0a8, .28), .72);
    const Point near = onFront(right, from, 0), far = onFront(right, to, 0);
    const Area reach{std::min(near.x, far.x), 0, std::abs(far.x - near.x), 640};
    p.mark(painted(wall(right, from, to, 0, height), along(near, far, {{0, front * .86}, {1, mix(front, 0xffd91a, .35)}}),
                   weathered(reach, 20, int(height) + right)));
    // The two upper bands overlap by 2, and the roof starts 2 below the top of the upper one, so
    // no gap shows between wall, trim and roof.
    for (const auto& [low, high] : {std::pair{height - 18, height - 6}, {height - 8, height + 12}, {166., 174.}})
        p.add(matter::lacquer(2.5), wall(right, from, to, low, high), mix(front, white, .55));
    const double nearby = 1 - (from + to) / 2;
    // Moves the roof's upper edge away from the street, so that the roof leans back. The shift
    // shrinks with distance.
    const Point back{(right ? 14 : -14) * nearby, 0};
    p.add(matter::lacquer(2),
          facet({onFront(right, from, height + 10), onFront(right, to, height + 10), onFront(right, to, height + 46) + back, onFront(right, from, height + 46) + back}),
          mix(0xe07038, front, .2), tiling(reach, 6 + 13 * nearby, int(height)));
    for (int column = 0; column < 2; ++column)
        for (double low = 196; low + 90 < height; low += 130)
            window(p, right, lerp(from, to, .2 + column * .42), lerp(from, to, .4 + column * .42), low, front, paints[(int(height) / 10 + 2) % 6]);

    // The shop on the ground floor is lit, under a zigzag awning.
    const double sill = onFront(right, from, 0).y, lintel = onFront(right, from, 120).y;
    p.mark(painted(wall(right, lerp(from, to, .08), lerp(from, to, .92), 0, 112),
                   down(lintel, sill, {0x7a1c2c, 0xffb84a, 0xc85a2c, 0x5a1430}), [&](cairo_t* c) {
        for (double shelf : {44., 70.}) painted(wall(right, from, to, shelf, shelf + 3), {0x4a0c2c, .8})(c);
        // Eleven goods stand on each shelf. They start at 47 and 73, exactly where the shelves at
        // 44 and 70 end, since a shelf is 3 thick.
        for (int i = 0; i < 22; ++i)
            painted(wall(right, lerp(from, to, .1 + i % 11 * .075), lerp(from, to, .15 + i % 11 * .075), i < 11 ? 47 : 73,
                         i < 11 ? 62 : 86), mix(paints[i % 6], 0xffc060, .35))(c);
    }));
    p.add(matter::wood, wall(right, lerp(from, to, .06), lerp(from, to, .94), 0, 36), front * .62);
    p.add(matter::cloth, [&](cairo_t* c) {
        for (int i = 0; i < 8; ++i) {
            const double a = lerp(from, to, i / 8.), b = lerp(from, to, (i + 1) / 8.);
            // Pushes the awning's lower edge towards the middle of the street and down, less so
            // farther away. The sign depends on the side of the street.
            const Point out{right ? -34. * (1 - a) - 6 : 34. * (1 - a) + 6, 16 * (1 - a)};
            const Point upperA = onFront(right, a, 150), upperB = onFront(right, b, 150),
                        lowerA = onFront(right, a, 112) + out, lowerB = onFront(right, b, 112) + out;
            // The extra point in the middle of the lower edge hangs below both corners, which
            // gives each strip its pointed end.
            painted(facet({upperA, upperB, lowerB, (lowerA + lowerB) * .5 + Point{0, 20 * (1 - a) + 4}, lowerA}),
                    i % 2 ? Paint(0xffffff) : Paint(0xf0304a))(c);
        }
    });
}

// Flags on a line that sags between two houses.
void bunting(cairo_t* c, Point from, Point to, double sag, double size) {
    // The cord and the flags use the same line, so the flags stay on the cord however far it sags.
    // A spacing of 1.15 times the flag's width leaves small gaps.
    const Line line{from, (from + to) * .5 + Point{0, sag}, to};
    drawn(curve(line), 0x5a0a3c, 1.6)(c);
    int i = 0;
    for (Point at : placesAlong(line, size * 1.15)) {
        const Colour colour = paints[i++ % 6];
        painted(facet({at + Point{-size / 2, 0}, at + Point{size / 2, 0}, at + Point{0, size * 1.1}}),
                down(at.y, at.y + size, {{0, mix(colour, white, .25)}, {1, colour}}))(c);
    }
}

// A platform for the leaders of the parade, above the crowd. Its front hangs below `foot`.
void platform(Layer& picture, double left, double right, double foot) {
    Figure p(picture, Area{left - 20, foot - 50, right - left + 40, 110});
    // The back edge is 22 shorter at each end than the front edge, so the boards look like a floor
    // seen from slightly above.
    p.add(matter::wood, facet({{left + 22, foot - 22}, {right - 22, foot - 22}, {right, foot + 9}, {left, foot + 9}}), down(foot - 22, foot + 9, {0xffd890, 0xd8843c}),
          [&](cairo_t* c) { for (const double y : {-13., -3.}) drawn(curve({{left, foot + y}, {right, foot + y}}), {0x7a3410, .5}, 1.6)(c); });
    p.add(matter::cloth, plate(left + 4, foot + 8, right - left - 8, 40), down(foot + 8, foot + 40, {0xf02a98, 0x7a0850}));
    p.add(matter::cast(metal::gold), plate(left, foot + 6, right - left, 8, 3));
    for (double x = left + 14; x < right - 6; x += 22) {
        p.lamp({x, foot + 21}, 13, {0xffd060, .6});
        p.mark(disc({x, foot + 21}, 4), 0xfff4c8);
    }
    p.outline({0x3a0a2c, .95}, 1.2);
    place(picture, p.canvas, 5);
}

void confetti(cairo_t* c) {
    SeededRandom random(6);
    for (int i = 0; i < 260; ++i) {
        const Point at{random.between(0, 960), random.between(0, 640)};
        // Pieces within 200 of the middle are only .6 as large, so they look farther away, towards
        // the street's end.
        const double size = random.between(3, 9) * (std::abs(at.x - 480) < 200 ? .6 : 1), turn = random.between(0, pi);
        painted(turned(plate(at.x - size / 2, at.y - size * .3, size, size * random.between(.25, .7), 1), at, turn),
                {paints[i % 6], .95})(c);
    }
}

}  // namespace

void carnival(Layer& picture, Scene scene) {
    sky(picture, {{0, 0xff9a0c}, {.35, 0xffd01a}, {.66, 0xfff6b0}, {1, 0xffe060}}, {{480, 330}, 0xfffff0, .6},
        {.colour = white, .amount = .25, .stretch = 3, .lowest = 300, .seed = 5});
    // Sixteen rays start every 22.5 degrees and are 11.25 wide, so light and gap alternate evenly.
    // A length of 900 puts their ends outside the picture, whose corners are at most about 583
    // from the centre.
    for (int i = 0; i < 16; ++i) {
        const double angle = i * pi / 8;
        painted(facet({{480, 330}, Point{480, 330} + dial(angle, 900), Point{480, 330} + dial(angle + pi / 16, 900)}),
                fading({480, 330}, 620, {0xffffff, .36}))(picture);
    }
    painted(facet({{far.x - 90, far.y}, {far.x + 90, far.y}, {1100, 660}, {-140, 660}}),
            down(far.y, 640, {0xffe9b0, 0xf0a05a, 0xb0486a}),
            cobbles({.horizon = far.y, .bottom = 640, .light = 0xfff0c0, .shade = 0x6a1c4a}))(picture);
    // Neighbouring entries bound one house, so five depths make four houses on each side. The last
    // is below 0 to carry the nearest house past the viewer.
    const double steps[] = {1, .86, .68, .44, -.06};
    const double heights[] = {380, 470, 400, 500};
    Figure houses(picture, {-100, -60, 1160, 800});
    // Goes from the street's end to the viewer, so nearer houses cover farther ones. `right`
    // shifts both indexes, so houses that face each other differ in paint and height: the first
    // pair is 380 and 470 high.
    for (int i = 0; i < 4; ++i)
        for (bool right : {false, true})
            house(houses, right, steps[i + 1], steps[i], paints[(i * 2 + right * 3) % 6], heights[(i + right) % 4]);
    place(picture, houses.canvas, 4);
    mist(picture, 330, 460, 0xfff0a0, .55);
    // Height 330 lies on the wall of even the lowest house, which is 380 high. Sag and flag size
    // grow towards the viewer.
    for (const auto& [depth, height, sag, size] :
         {std::tuple{.72, 330., 26., 11.}, {.5, 330., 40., 19.}, {.2, 330., 60., 32.}})
        bunting(picture, onFront(false, depth, height), onFront(true, depth, height), sag, size);
    // The crowd has its own layer so that the blur and the tint change the people without touching
    // the street behind them.
    Layer crowd = picture.blank();
    SeededRandom random(3);
    int who = 0;
    for (int row = 0; row < 5; ++row) {  // people who follow the parade to the street's end
        // Size grows from 6 to 16.4 over the rows, and the rows move down by growing steps, so
        // later, larger people overlap those behind. `who` keeps counting across rows, which keeps
        // the guests varied.
        const double size = 6 + row * 2.6;
        for (double x = 330 - row * 66; x < 640 + row * 66; x += size * 4.4)
            guest(crowd, {{x + random.between(-5, 5), 434. + row * row * 6.5 + row * 11 + random.between(-4, 4)}, size, who++},
                  mix(0xd87060, 0x5a0c4a, row / 4.), mix(0xfff0a0, 0xa83c68, row / 4.));
    }
    blur(crowd, .8);
    tint(crowd, painted(plate(0, 420, 960, 220), down(430, 590, {{0, {0x3a0830, 0}}, {1, {0x3a0830, .55}}})));
    crowd.put(picture);
    confetti(picture);
    finishPlace(picture, scene, 0x5a0a3c);
    if (scene == Scene::login) {
        treasure(picture, {{480, 598}, 220, 60, 5});
        putHero(picture, greeter::pinata, {474, 97}, .62, 0x3a0a2c, {0xffffff, .8});
    }
    // The platforms and the leaders share this height, so the leaders' feet stay on the boards.
    // They are drawn after the platforms for the same reason.
    const double foot = scene == Scene::login ? 612 : 632;
    platform(picture, -40, 238, foot);
    platform(picture, 732, 1000, foot);
    const bool loading = scene == Scene::loading;  // during loading, the leaders stand beside the loading board
    // The cast is placed with `Scene::login` whatever the scene is; only position and scale follow
    // the real one.
    putCast(picture, Scene::login, {{greeter::carnivalLlama, {loading ? 110. : 126., foot}, loading ? .72 : .92},
                                    {greeter::capybara, {loading ? 870. : 858., foot}, loading ? .74 : .92}, 0x3a0a2c, {0xfff0a0, .7}});
}

}  // namespace art
