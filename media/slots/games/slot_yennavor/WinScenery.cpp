// The scenery of the win celebrations: one tree with the blossoms, the green leaves, the red leaves and the snow of a
// whole year.
#include "media/paint/Noise.h"
#include "media/parts/Ground.h"
#include "media/parts/Motion.h"
#include "media/parts/Scenery.h"
#include "media/slots/games/slot_yennavor/Symbols.h"

namespace art::slot_yennavor {

// Paints the pieces of a win celebration, which winScenery() hands over as functions for the
// caller to run. Where a picture is as wide as the year, seasonAt() turns an x position into a
// season; the halo, the shower and the quilt count through the seasons by number instead. Random
// details come from generators with fixed seeds, so the scene and the ground look the same at each
// drawing. This point is where the sky's light, the glow behind the tree and the last gleam are
// all centred.
constexpr Point midyear{480, 336};

// Each season is 240 wide: x = 500 gives 2, autumn. The clamp matters from 960 on, where the
// division yields 4 and there is no such season.
static Season seasonAt(double x) { return Season(std::clamp(int(x / 240), 0, 3)); }

static void festiveScene(cairo_t* under) {
    Layer scene(under, {0, 0, 960, 640});
    sky(scene, {{0, 0x0c0c3c}, {.4, 0x28388c}, {.7, 0x7870c0}, {1, 0xf0b0a8}}, {midyear, 0xffe0a0, .95},
        {.colour = 0x5c60b8, .amount = .3, .stretch = 3, .lowest = 420, .seed = 9});
    stars(scene, 420, 460, 8);
    constexpr std::uint32_t grounds[][2] = {{0xa8e868, 0x2c8040}, {0x78d048, 0x147038}, {0xf0a838, 0x98441c}, {0xffffff, 0x88a8e0}};
    // The hill is the top of a huge disc whose centre lies far below the picture: 1130 - 690 puts
    // its summit at y = 440.
    constexpr Point globe{480, 1130};
    for (int i = 0; i < 4; i++) {
        Layer slope = scene.blank();
        painted(disc(globe, 690), around(globe, 690, {{0, grounds[i][1]}, {.9, grounds[i][1]}, {1, grounds[i][0]}}))(slope);
        // The seams lie at 330, 480 and 630, each 80 wide, and so closer together than the borders
        // that seasonAt() uses. The first slope is not faded and fills whatever the others leave
        // open.
        if (i > 0) fade(slope, filled(along({180. + 150 * i - 40, 0}, {180. + 150 * i + 40, 0}, {{0, {0xffffff, 0}}, {1, white}})));
        slope.put(scene);
    }
    // A radius 2 smaller than the hill's keeps the turf off the bright rim.
    clipped(disc(globe, 688), turf({.horizon = 424, .bottom = 660, .light = 0xfffff0, .shade = 0x203030}))(scene);
    painted(disc(midyear, 300), fading(midyear, 300, {0xfff0b0, .9}))(scene);
    Figure wood(scene);
    SeededRandom random(9);
    const Paint bark = along({430, 0}, {540, 0}, {0x7c4c38, 0x503038, 0x301c30});
    for (const char* bough : {"470,470 400,330 280,250 130,210", "490,470 570,330 690,250 830,210", "474,420 420,270 360,180 300,120",
                              "488,420 550,270 620,180 670,120", "480,430 480,260 490,120"})
        wood.add(matter::wood, strand(bough, 46, 8), bark);
    // The trunk is added last to hide the places where the boughs begin.
    wood.add(matter::wood, blob("448,360 | 512,360 | 516,430 560,480 | 400,480 | 444,430"), bark);
    place(scene, wood.canvas, 3);
    constexpr std::uint32_t crowns[][3] = {
            {0xb03c80, 0xff80bc, 0xffe8f4}, {0x0c5430, 0x3c9c38, 0xc8f068}, {0x98200c, 0xf06018, 0xffd048}, {0x6080c8, 0xb8d0ff, 0xffffff}};
    // The coat is the outermost loop, so a whole layer of foliage is finished before the next,
    // brighter one goes over it. With the loops swapped, dark leaves would cover their neighbours'
    // light ones.
    for (int coat = 0; coat < 3; coat++)
        for (double x = 60; x <= 900; x += 37)
            for (const double share : {1., .6, .24}) {
                // arch is 1 at x = 480 and falls towards both sides, which makes the crown a dome.
                // Before the random shift, share 1 lies at y = 262 - 230 = 32 in the middle, and
                // share .24 at about 207.
                const double arch = std::cos((x - 480) / 460 * pi / 2);
                const Point at{x + random.between(-16, 16), 262 - share * (60 + 170 * arch) + random.between(-12, 12)};
                // A second shift of up to 26 applies to the choice of colour alone, so that
                // neighbouring seasons mingle at their borders.
                const auto& tones = crowns[int(seasonAt(at.x + random.between(-26, 26)))];
                // Each coat sits 9 higher and is smaller than the last: 50 by 32, then 42 by 26,
                // then 34 by 20. Its tones run from the previous coat's to its own; max() keeps
                // the first coat from reading index -1.
                foliage(scene, random, at - Point{0, coat * 9.}, 50 - coat * 8, 32 - coat * 6, coat ? 46 : 80, coat ? 9 : 11, tones[std::max(0, coat - 1)],
                        tones[coat], {480, -260});
            }
    Figure sprays(scene);
    for (int i = 0; i < 70; i++) {
        // Two emblems in three hang in the crown, and the third is already falling below it.
        const double x = random.between(40, 920), fall = i % 3 ? random.between(40, 270) : random.between(270, 560);
        emblemOf(sprays, seasonAt(x), {x, fall}, random.between(7, 13), random.between(-1, 1));
    }
    place(scene, sprays.canvas, 2);
    glowSpot(scene, midyear, 260, {0xffd080, .3});
    grade(scene, .14, 1.1, .08);
    scene.put(under);
}

// Draws one sector around the origin, 45 degrees to either side of the positive x axis. The number
// selects the season and does not turn the sector. The small angles taken off at the sides leave a
// gap between neighbours.
static void quarterOfTheYear(cairo_t* c, int number) {
    const Hue hue = hueOf(Season(number));
    const auto at = [](double turn, double far) { return LinePoint(polar({0, 0}, turn, far)); };
    painted(blob({{10, 0, corner}, at(-pi / 4 + .06, 50), {at(-pi / 4 + .04, 94), corner}, at(0, 98), {at(pi / 4 - .04, 94), corner}, at(pi / 4 - .06, 50)}),
            around({0, 0}, 98, {{0, {0xffffff, 0}}, {.6, alpha(hue.light, .1)}, {1, alpha(hue.light, .2)}}))(c);
    Figure emblem(c, Area{36, -36, 66, 72});
    emblemOf(emblem, Season(number), {68, 0}, 25, pi / 2);
    emblem.canvas.put(c, .6);
}

// A falling emblem that turns over. Each time it is seen from its edge, it changes into the next season's emblem.
static void seasonFalls(Figure& figure, double phase) {
    // flat is 1 when the emblem faces the viewer and .24 when it is on edge. It must stay above 0,
    // since cairo cannot invert a matrix that is scaled to nothing.
    const double turn = 2 * fullTurn * phase, flat = .24 + .76 * std::abs(std::cos(turn));
    figure.mark([&](cairo_t* c) {
        cairo_save(c);
        cairo_translate(c, 24, 24);
        cairo_rotate(c, fullTurn * phase);
        cairo_scale(c, 1, flat);
        Figure thing(c, Area{-24, -24, 48, 48});
        // The index changes at phase .125, .375, .625 and .875, just where cos(turn) is 0 and the
        // emblem is thinnest. After .875 the remainder leads back to spring, so the end of the
        // cycle meets its start.
        emblemOf(thing, Season(int(phase * 4 + .5) % 4), {0, 0}, 17, 0);
        thing.outline({0x201028, .9}, 1.2);
        thing.canvas.put(c);
        cairo_restore(c);
    });
}

// The board for the amount won: a quilt of sewn patches.
static void quilt(cairo_t* c, const Area& at) {
    Figure board(c, at.grown(36));
    const Area box = at.grown(20);
    board.add(matter::cloth, plate(box, 12), 0xfff0d8);
    int number = 0;
    const auto patch = [&](const Area& cloth) {
        // Adding number / 4 moves the order on by one after every four patches: 0 1 2 3, then 1 2
        // 3 0. Without it, the colours would repeat in a rigid row.
        const Hue hue = hueOf(Season((number + number / 4) % 4));
        // number goes up here, after the season above has been read from it. Every fourth patch
        // gets a paler cloth.
        const Colour body = number++ % 4 == 3 ? mix(hue.body, white, .4) : hue.body;
        board.add(matter::cloth, plate(cloth.grown(-1), 5), down(cloth.y, cloth.y + cloth.h, {{0, mix(body, white, .3)}, {1, body * .85}}), [&](cairo_t* c) {
            const double dash[] = {5, 4};
            cairo_set_dash(c, dash, 2, 0);
            drawn(plate(cloth.grown(-4.6), 3), {0xffffff, .85}, 1.5)(c);
            // Back to a solid line, or whatever is drawn next on this context would be dashed too.
            cairo_set_dash(c, nullptr, 0, 0);
        });
    };
    constexpr double band = 24;
    // As many patches as fit at a width of 38; they are then stretched to close the row. A box 400
    // wide has 10 columns of 39.8 each. In a box too small for one patch the count is 0 and the
    // loop, with its division, does not run.
    const int columns = int(box.w / 38), rows = int((box.h - 2 * band) / 38);
    for (const double y : {box.y + 1, box.y + box.h - band - 1})
        for (int i = 0; i < columns; i++) patch({box.x + 1 + i * (box.w - 2) / columns, y, (box.w - 2) / columns, band});
    for (const double x : {box.x + 1, box.x + box.w - band - 1})
        for (int i = 0; i < rows; i++) patch({x, box.y + 1 + band + i * (box.h - 2 * band - 2) / rows, band, (box.h - 2 * band - 2) / rows});
    // The dark field for the amount comes after the patches and covers their inner edges.
    board.mark(plate(at.grown(-4), 7), around(at.middle(), at.w * .6, {0x303c88, 0x181c54, 0x0c0e30}));
    board.outline({0x180c28, .95}, 1.4);
    place(c, board.canvas, 6);
}

static void yearsGround(cairo_t* c) {
    Figure bank(c, Area{-20, -40, 480, 140});
    bank.add(matter::leaf, blob("-30,26 | 60,24 150,46 260,66 350,84 430,94 | 430,120 -30,120 |"), down(20, 96, {0xa0e058, 0x2c8838, 0x0c4c2c}));
    SeededRandom random(4);
    for (int i = 0; i < 260; i++) {
        // The bank falls to the right, and x * .16 lets the roots of the grass follow it.
        const double x = random.between(-20, 420), y = 28 + x * .16 + random.between(0, 50);
        bank.mark(leaf({x, y + 10}, {x + random.between(-7, 7), y - random.between(8, 20)}, 2.6), mix(0x1c7030, 0xd0ff78, random.between(0, 1)));
    }
    for (int i = 0; i < 24; i++) {
        const double x = random.between(0, 360);
        // i % 3 leaves out winter, whose part is taken by the snow that is laid over the grass and
        // the emblems next.
        emblemOf(bank, Season(i % 3), {x, 42 + x * .14 + random.between(0, 32)}, random.between(10, 17), random.between(-1, 1));
    }
    bank.add(matter::wax, blob("-30,62 | 20,56 70,72 120,70 170,86 230,94 | 230,120 -30,120 |"),
             down(56, 96, {0xffffff, 0xd8e8ff, 0x98b4f0}));  // the first snow
    bank.outline({0x0c200c, .9}, 1.2);
    place(c, bank.canvas, 3);
}

WinScenery winScenery() {
    return {.scene = festiveScene, .halo = wheelOf(4, quarterOfTheYear), .shower = seasonFalls, .board = quilt,
            .jackpotOrnament = {ornament::fan(17, ornament::broadLeaf({hue::pink, hue::green, {0xffc060, 0xe84818, 0x701008}, {white, 0xc0e0ff, 0x6088c0}})), signs::arched},
            .ground = yearsGround};
}

}  // namespace art::slot_yennavor
