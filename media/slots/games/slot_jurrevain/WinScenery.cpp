// The scenery of the win celebrations: mail planes that loop above the clouds at sunset.
#include "media/parts/Scenery.h"
#include "media/slots/games/slot_jurrevain/Symbols.h"

namespace art::slot_jurrevain {

// Paints from far to near: sky, sea of cloud, sun, smoke, cloud towers and planes. The grading
// comes last, over the whole layer, before it is put down.
static void festiveScene(cairo_t* under) {
    // The sky's light, the disc and its glow share this point, and the trails of smoke start close
    // to it.
    constexpr Point sun{480, 346};
    Layer scene(under, {0, 0, 960, 640});
    sky(scene, {{0, 0x1c2c8c}, {.28, 0x8c50b0}, {.48, 0xff8868}, {.6, 0xffd080}, {1, 0xffd080}}, {sun, 0xffe8a0, 1},
        {.colour = 0xff9080, .amount = .2, .stretch = 7, .lowest = 300});
    painted(plate(0, 430, 960, 210), down(430, 640, {0xffb890, 0x8c5098}))(scene);
    // The disc reaches down to y 450, past the edge of the cloud at y 430, and fades to nothing at
    // its rim.
    painted(disc(sun, 104), around(sun, 104, {{0, 0xfffff0}, {.9, 0xffe890}, {1, {0xffe080, 0}}}))(scene);
    // Trails of coloured smoke behind the planes, from the sun towards the player.
    Layer smoke = scene.blank();
    // Each path ends near the nose of one of the planes drawn further down, so a plane that is
    // moved needs its trail moved too.
    for (const auto& [path, wide, colour] : {std::tuple{Line{{470, 330}, {330, 300}, {220, 150}, {330, 60}, {210, 30}, {78, 118}}, 34., 0xff4038u},
                                             {Line{{490, 330}, {620, 290}, {740, 190}, {680, 80}, {780, 30}, {884, 112}}, 32., 0x3c80ffu},
                                             {Line{{480, 320}, {540, 220}, {500, 120}, {572, 78}}, 20., 0xfff8f0u}}) {
        // The trail widens from 3 to its full width and grows denser on the way, so it seems to
        // come closer. A pale core goes over it.
        painted(strand(path, 3, wide), along(path.front(), path.back(), {{0, {colour, .5}}, {1, {colour, .95}}}))(smoke);
        painted(strand(path, 1, wide * .4), {0xffffff, .3})(smoke);
    }
    // The smoke has its own layer, so the blur leaves the sky and the sun sharp.
    blur(smoke, 2.4);
    smoke.put(scene, .85);
    // A fixed seed gives the same clouds each time. The rows are 66 apart, and their spacing grows
    // from 120 to 252 while 40 is added to the size for each row.
    SeededRandom random(5);
    // Towers of cloud, larger towards the player; each row a little further from the sun.
    for (int row = 0; row < 4; row++)
        for (double x = -40; x < 1020; x += 120 + row * 44)
            cloudBank(scene, {x + random.between(-30, 30), 452 + row * 66 + random.between(-14, 14)}, random.between(84, 116) + row * 40,
                      mix(0xfff4d4, 0xffd0c4, row / 4.), mix(0xffb088, 0xa8609c, row / 4.));
    Figure planes(scene);
    biplane(planes, {572, 62}, .42, -.12, 0);
    biplane(planes, {894, 116}, .8, -.24, .3);  // this plane is in full view beside the amount won
    biplane(planes, {68, 124}, .86, .2, .1);
    planes.outline({0x200c28, .9}, 1.4);
    place(scene, planes.canvas, 4);
    grade(scene, .12, 1.1, .08);
    scene.put(under);
}

// Draws one blade that points to the right from the origin; wheelOf is asked for three of them.
static void blade(cairo_t* c, int) {
    // Each slice is .12 wide but only .11 from the next, so they overlap without gaps. The opacity
    // falls from .3 to about .03 over one radian.
    for (int i = 0; i < 9; i++)  // the blur behind a propeller's turning blade
        painted(facet({{0, 0}, polar({0, 0}, -i * .11, 95), polar({0, 0}, -i * .11 - .12, 95)}), {0xffe8b0, .3 * (1 - i / 9.)})(c);
    painted(leaf({2, 0}, {97, 0}, 11), along({0, 0}, {97, 0}, {{0, {0xfffbe8, .8}}, {1, {0xffd070, .5}}}))(c);
}

// The letter is centred on the origin. The inner sheet leaves a striped border about 4 wide.
static void letter(cairo_t* c) {
    const Area paper{-19, -13, 38, 26};
    painted(plate(paper, 2), 0xfffaf0, airmailStripes(paper, 5))(c);
    painted(plate(-15, -9.4, 30, 18.8), 0xfffaf0)(c);
    drawn(curve({{-15, -9}, {0, 3, corner}, {15, -9}}), 0x9890a0, 1.5)(c);
    painted(disc({0, 3}, 3.6), 0xe82030)(c);
}

static void airmailParcel(cairo_t* c, const Area& field) {
    // The margin of 34 leaves room for the corner badges, which stick out 27 beyond the field.
    Figure board(c, field.grown(34));
    // The striped rim goes 16 beyond the field and the dark panel 3, so 13 of the stripes stay in
    // view.
    const Area rim = field.grown(16);
    board.add(matter::paper, plate(rim, 9), 0xfffaf0, airmailStripes(rim, 26));
    board.add(matter::paper, plate(field.grown(3), 4), around(field.middle(), field.w * .6, {0x20508c, 0x123464, 0x081c3c}));
    const Point mark{field.x + field.w - 58, field.y + 52};  // the middle of a postmark
    board.mark(drawn(together({disc(mark, 34), disc(mark, 24)}), {0xa8d0ff, .14}, 3));
    // The waves of the postmark stop 40 from its middle, just outside the ring of 34.
    for (int i = 0; i < 3; i++) board.mark(drawn(curve({mark + Point{-150, i * 16. - 16}, mark + Point{-116, i * 16. - 22}, mark + Point{-76, i * 16. - 10},
        mark + Point{-40, i * 16. - 16}}), {0xa8d0ff, .14}, 3));
    for (const double x : {rim.x + 8, rim.x + rim.w - 8})
        for (const double y : {rim.y + 8, rim.y + rim.h - 8}) {
            board.add(matter::forged(metal::silver, 3), disc({x, y}, 19));
            board.add(matter::enamel, disc({x, y}, 14), 0xe82030, painted(star({x, y}, 5, 12, 5), white));
        }
    board.outline({0x101c38, .95}, 1.4);
    place(c, board.canvas, 6);
}

static void cloudTops(cairo_t* c) {
    Layer clouds(c, Area{-60, -60, 520, 180});
    // The clouds shrink from 74 to 32 and sink towards the right, so the bank tapers off to that
    // side.
    for (const auto& [at, size] : {std::pair{Point{30, 78}, 74.}, {{130, 96}, 60.}, {{220, 104}, 50.}, {{300, 110}, 42.},
        {{372, 114}, 32.}}) cloudBank(clouds, at, size, 0xffffff, 0xe898a8);
    place(c, clouds, 2);
}

WinScenery winScenery() {
    // Hands the drawings above over as functions, so nothing is painted here.
    return {.scene = festiveScene, .halo = wheelOf(3, blade), .shower = tumbling(letter), .board = airmailParcel,
            .jackpotOrnament = {ornament::gears({&metal::steel, &metal::brass, &metal::copper}), signs::notched},
            .ground = cloudTops};
}

}  // namespace art::slot_jurrevain
