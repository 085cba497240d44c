// The scenery of the win celebrations: an enemy ship that blows up by night.
#include "media/paint/Noise.h"
#include "media/parts/CelebrationParts.h"
#include "media/parts/Scenery.h"
#include "media/slots/games/slot_jorrelin/Symbols.h"

namespace art::slot_jorrelin {

// Billows that are white in the heart, then yellow, red, and smoke.
static void explosion(Layer& scene, Point heart, double reach) {
    // The fire gets a blank layer of its own, so its clear edges let the sky through when it is
    // put on the scene.
    Layer fire = scene.blank();
    const Tones heat{{0, 0xffffff}, {.2, 0xfff4b0}, {.38, 0xffc040}, {.54, 0xff7418}, {.7, 0xe04018}, {.84, 0xa83048}, {1, 0x6c2c68}};
    perPixel(fire, [&](double x, double y) {
        double billows = 0, share = .55, size = 120;
        // Each layer is turned, so that the grid of the noise doesn't show.
        for (int i = 0; i < 4; i++, share *= .5, size *= .52) {
            const double turn = .5 + i * .8, u = (x * std::cos(turn) + y * std::sin(turn)) / size, v = (y * std::cos(turn) - x * std::sin(turn)) / size;
            const double bent = fractalNoise(u * .8, v * .8, 2, 30 + i);
            // Folding the noise about .5 turns its smooth slopes into creases, which read as the
            // seams between billows. The lookup is shifted by a second noise, so the creases curl.
            billows += share * std::abs(2 * noise(u + 1.4 * bent, v - 1.2 * bent, 20 + i) - 1);
        }
        // cool runs from 0 in the heart to 1 in the smoke. The smooth step keeps the noise out of
        // the heart, which stays white. Halfway out, billows of .42 give .5, a deep yellow to
        // orange, and billows of .82 give .2, a pale yellow.
        const double away = std::hypot(x - heart.x, (y - heart.y) * 1.12) / reach, cool = away + .75 * (.42 - billows) * smooth(0, .5, away);
        // The colour needs cool held between 0 and 1, but the fade uses the raw value, as it runs
        // from full at .92 to nothing at 1.12.
        return alpha(toneAt(heat, std::clamp(cool, 0., 1.)), smooth(1.12, .92, cool));
    });
    fire.put(scene);
}

static void festiveScene(cairo_t* under) {
    constexpr Point heart{480, 300};
    Layer scene(under, {0, 0, 960, 640});
    filled(around(heart, 640, {{0, 0xffb048}, {.5, 0xf85848}, {.8, 0xa03490}, {1, 0x58288c}}))(scene);
    explosion(scene, heart, 350);
    // The sea comes after the explosion, because the fire reaches below the horizon at 430 and the
    // water has to cut it off.
    sea(scene, {.horizon = 430, .bottom = 640, .far = 0xff8848, .near = 0x2c2c88, .lamp = heart, .light = 0xffd060, .strength = 1});
    SeededRandom random(11);
    for (int i = 0; i < 22; i++) {  // sparks, each on its own arc
        const double angle = random.between(-1.75, 1.75), far = random.between(250, 430);
        // A spark's tail starts at .6 of its way and at a slightly smaller angle, so the streak
        // bends. It widens and brightens from there to its end.
        const Point end = heart + dial(angle, far), bend = heart + dial(angle * .9, far * .6) - Point{0, 20};
        painted(strand({bend, between(bend, end, .6) - Point{0, 6}, end}, .6, 4.4), along(bend, end, {{0, {0xff8020, 0}}, {1, {0xfff0a0, .95}}}))(scene);
    }
    // A faces of -1 mirrors the ship, so her x is then the right edge: she spans 628 to 958, the
    // other one -4 to 293, which leaves the middle free for the fire.
    for (const auto& [at, size, faces] : {std::tuple{Point{-4, 196}, 1.98, 1.}, {{958, 166}, 2.2, -1.}})
        backlit(scene, [&](cairo_t* c) {
            cairo_translate(c, at.x, at.y);
            cairo_scale(c, size * faces, size);
            Figure ship(c, Area{0, -4, 150, 128});
            shipUnderSail(ship, 0);
            ship.canvas.put(c);
        }, {0x48185c, .7}, {0xffd070, 1}, {faces * 2, -.6});
    // Dark bands on the water below each ship, from 130 down to 46 in half width, each shifted a
    // little by the sine so that they look like ripples.
    for (const double x : {120., 820.})
        for (int i = 0; i < 7; i++) painted(oval({x + 14 * std::sin(i * 2.1 + x), 436. + i * 8}, 130. - i * 14, 3), {0x48185c, .5})(scene);
    grade(scene, .08, 1.08, .08);
    scene.put(under);
}

// One eighth of the wheel. Its arcs span 45 degrees, so they close into full rims just when
// wheelOf is given 8; change both together.
static void wheelSpoke(cairo_t* c, int) {
    const Colour wood{0xffb428, .5};
    painted(together({strand({{10, 0}, {66, 0}}, 6, 9), oval({84, 0}, 13, 5.4)}), wood)(c);
    for (const double far : {64., 72.}) drawn(arc({0, 0}, far, -pi / 8, pi / 8), wood, 4)(c);
    drawn(arc({0, 0}, 16, -pi / 8, pi / 8), wood, 6)(c);
}

static void macawFeather(cairo_t* c) {
    painted(leaf({-21, 3}, {21, -3}, 8, 3), along({-21, 0}, {21, 0}, {0xffe040, 0xff7020, 0xe02838, 0x2060f0, 0x18b0ff}))(c);
    drawn(curve({{-22, 3.4}, {0, 2}, {17, -2}}), {0xfff4d0, .9}, 1.4)(c);
}

// The rest of the enemy's topsail, which still glows at its edges.
static void scorchedSail(cairo_t* c, const Area& field) {
    // The extra 34 on each side leaves room for the torn edge, the yard and its end caps, which
    // stick out past the field.
    Figure board(c, field.grown(34));
    // Walks round the sail once, down the right side, along the bottom to the left and up the left
    // side. Every other point is a corner, which makes the edge ragged, and the different seeds
    // keep the sides from matching.
    const auto torn = [&](double out, double rough, int seed) {
        const Area at = field.grown(out);
        Line edge{{at.x + 4, at.y, corner}, {at.x + at.w - 4, at.y, corner}};
        for (int i = 1; i < 12; i++) edge.push_back({at.x + at.w + rough * (noise(i * .9, seed) - .7), at.y + at.h * i / 12, i % 2 == 0});
        for (int i = 0; i <= 26; i++) edge.push_back({at.x + at.w * (1 - i / 26.), at.y + at.h + rough * (noise(i * .9, seed + 3) - .6), i % 2 == 0});
        for (int i = 11; i > 0; i--) edge.push_back({at.x - rough * (noise(i * .9, seed + 6) - .7), at.y + at.h * i / 12, i % 2 == 0});
        return blob(edge);
    };
    board.add(matter::cloth, torn(13, 11, 2), down(field.y, field.y + field.h, {0xffecc8, 0xd89858}));
    // The burnt cloth reaches 5 past the field and the pale one 13, so a rim stays visible. The
    // soot and the glowing line are drawn first, and the cloth then covers their inner half.
    const Shape burnt = torn(5, 12, 5);
    board.smudge(drawn(burnt, {0x1c0804, .9}, 13), 3);
    board.mark(drawn(burnt, 0xff7818, 4.4));
    board.add(matter::cloth, burnt, around(field.middle(), field.w * .6, {0x9c302c, 0x64181c, 0x300a14}), [&](cairo_t* c) {
        for (int fold = 1; fold < 6; fold++) drawn(curve({{field.x + fold * field.w / 6, field.y - 8},
            {field.x + fold * field.w / 6 + (fold - 3) * 3, field.y + field.h + 8}}), {0x0c0204, .3}, 7)(c);
    });
    board.add(matter::wood, wire({{field.x - 8, field.y - 13}, {field.x + field.w + 8, field.y - 13}}, 17), 0x9c5828);
    // Ten lashings, from 6 inside one edge to 6 inside the other: a field 372 wide puts them 40
    // apart.
    for (double x = field.x + 6; x < field.x + field.w; x += (field.w - 12) / 9) rope(board, {{x - 5, field.y - 23}, {x + 5, field.y - 2}}, 6);
    for (const double x : {field.x - 9, field.x + field.w + 9}) board.add(matter::cast(metal::gold), disc({x, field.y - 13}, 11));
    board.outline({0x1c0808, .95}, 1.4);
    place(c, board.canvas, 6);
}

static void powderAndShot(cairo_t* c) {
    Figure deck(c, Area{-20, -40, 460, 140});
    const auto ball = [&](Point at, double radius) { deck.add(matter::lacquered, disc(at, radius),
        around(at - Point{5, 6}, radius * 1.5, {0x9098b0, 0x343848, 0x14141c})); };
    keg(deck, {28, 78}, 1.06);
    keg(deck, {94, 92}, .98);
    // The pile's upper balls go first and the bottom row after them, so the front balls overlap
    // those behind. The two that lie to the right of 240 are smaller.
    for (const Point at : Line("150,62 186,62 168,34")) ball(at, 19);
    for (const Point at : Line("136,80 172,80 208,80 246,82 298,86")) ball(at, at.x > 240 ? 15 : 19);
    deck.outline({0x1c0808, .95}, 1.2);
    place(c, deck.canvas, 3);
}

WinScenery winScenery() {
    return {.scene = festiveScene, .halo = wheelOf(8, wheelSpoke), .shower = tumbling(macawFeather), .board = scorchedSail,
            .jackpotOrnament = {ornament::fan(19, ornament::plume({hue::red, hue::amber, hue::blue})), signs::notched},
            .ground = powderAndShot};
}

}  // namespace art::slot_jorrelin
