// The background of the bonus: a pagoda before the rising moon. Its storeys are lit from within.
#include "media/parts/Eaves.h"
#include "media/parts/Scenery.h"
#include "media/slots/games/slot_emberlund/Symbols.h"

namespace art::slot_emberlund {

// Sky, disc and glow share this point, so the light stays centred on the moon.
constexpr Point moon{480, 128};

static void valley(Layer& scene) {
    // The last two stops have the same colour, so the sky is even below .42, where ridges and mist
    // cover much of it.
    sky(scene, {{0, 0x0c0c38}, {.18, 0x38185c}, {.32, 0xa83058}, {.42, 0xff8848}, {1, 0xff8848}}, {moon, 0xff9040, .9},
        {.colour = 0x602058, .amount = .4, .stretch = 6, .lowest = 220});
    stars(scene, 140, 130);
    fullMoon(scene, moon, 122, 0xffc880, 0xe87838);
    glowSpot(scene, moon, 300, {0xff8030, .22});
    // Three ridges from far to near, lower, wider and darker each time: the height goes from 40 to
    // 24 and the width from 120 to 180. The count goes up in the mist call, the last to use it, so
    // both calls see the same i.
    for (int i = 0; const double y : {176., 200., 222.}) {
        ridge(scene, {.y = y, .height = 40. - 8 * i, .width = 120. + 30 * i, .crest = mix(0x8c3460, 0x241448, i / 2.), .foot = mix(0xd86050, 0x4c2058, i / 2.), .seed = 5 + i});
        mist(scene, y, y + 40, 0xff9060, .3, 30 + i++);
    }
    Figure far(scene);
    for (const auto& [x, foot, size] : {std::tuple{112., 250., 1.}, {206., 252., .6}, {846., 250., 1.}, {748., 252., .66}})
        for (int storey = 0; storey < 4; storey++) {
            const Point eaves{x, foot - storey * 32 * size};
            const double half = (44 - storey * 7) * size;
            far.mark(plate(eaves.x - half * .6, eaves.y, half * 1.2, 20 * size), 0xffa848);
            // Five bars, from -.6 to .6. The limit of .7 leaves room for rounding in the steps.
            for (double bar = -.6; bar < .7; bar += .3) far.mark(plate(eaves.x + bar * half - 1, eaves.y, 2, 20 * size), 0x28103c);
            tiledRoof(far, eaves, half, 13 * size, 0x382458);
        }
    far.canvas.put(scene);
    mist(scene, 215, 262, 0xff8858, .4);
}

// A wall of paper that glows between its posts, so that people in front of it stand out.
static void litWall(Figure& figure, const Area& wall) {
    constexpr int panels = 8;
    const double wide = wall.w / panels;
    figure.mark(plate(wall), 0x401018);
    for (int i = 0; i < panels; i++) {
        // The paper stops 7 short of each panel border and a post covers 5, which leaves a dark
        // line of 2 on both sides.
        const Area paper{wall.x + i * wide + 7, wall.y + 12, wide - 14, wall.h - 12};
        const Point lamp{paper.middle().x, paper.y + paper.h * .55};
        figure.mark(painted(plate(paper), around(lamp, wide * .62, {{0, 0xe89048}, {.5, 0xa84c2c}, {1, 0x501c2c}}), [&](cairo_t* c) {
            for (int bar = 1; bar < 4; bar++) painted(plate(paper.x + bar * paper.w / 4 - 1, paper.y, 2, paper.h), {0x581418, .75})(c);
            for (double y = paper.y + 22; y < paper.y + paper.h; y += 24) painted(plate(paper.x, y, paper.w, 2), {0x581418, .75})(c);
        }));
    }
    // There is one post more than there are panels, so that both ends of the wall are closed.
    for (int i = 0; i <= panels; i++) figure.add(matter::lacquer(3), plate(wall.x + i * wide - 5, wall.y, 10, wall.h), 0x8c2028);
    // A shade that fades out over 34 units, as if cast by the eaves above.
    figure.mark(plate(wall.x, wall.y, wall.w, 34), down(wall.y, wall.y + 34, {{0, {0x180820, .85}}, {1, {0x180820, 0}}}));
}

static void moonlitRoof(Figure& figure, double half, double top, double eaves) {
    const double high = eaves - top;
    // Roof coordinates: x runs from -1 to 1 across the half width around 480, and `down` from 0 at
    // the ridge to 1 at the eaves. Values a little beyond these make the flared corners.
    const auto at = [&](double x, double down, bool sharp = false) { return LinePoint(480 + x * half, top + down * high, sharp); };
    figure.add(matter::lacquer(2), blob({at(-.93, 0, true), at(.93, 0, true), at(.965, .5), at(1.05, .62, true), at(1.01, 1, true), at(.9, .98),
                                         at(-.9, .98), at(-1.01, 1, true), at(-1.05, .62, true), at(-.965, .5)}),
               down(top, eaves, {{0, 0x7c94d8}, {.3, 0x3c5498}, {1, 0x181f54}}), [&](cairo_t* c) {
                   // Dividing by `half` keeps the tiles 17 units wide on a roof of any width. The
                   // factor .94 draws the lines together toward the ridge.
                   for (double x = -1.06; x < 1.08; x += 17 / half) {
                       drawn(curve({at(x * .94, 0), at(x, 1)}), {0x0c1450, .75}, 3.4)(c);
                       drawn(curve({at(x * .94 + 6 / half, 0), at(x + 6 / half, 1)}), {0xc0d8ff, .26}, 2.6)(c);
                   }
                   for (const double row : {.3, .58, .84}) drawn(curve({at(-1.1, row), at(1.1, row)}), {0x0c1450, .45}, 1.8)(c);
               });
    for (double x = -.99; x < 1; x += 17 / half) figure.add(matter::cast(metal::gold), disc(at(x, .99), 5));
    figure.add(matter::lacquer(3), wire({at(-.97, -.1), at(-.93, .02), at(.93, .02), at(.97, -.1)}, 11), 0xb02828);
    for (const double side : {-1., 1.}) {
        figure.add(matter::cast(metal::gold), disc(at(side * .97, -.1), 9));
        figure.add(matter::cast(metal::gold), leaf(at(side * 1.02, .84), at(side * 1.075, .4), 5, side * 4));
    }
}

void bonusScene(cairo_t* under) {
    Layer scene(under, {0, 0, sceneWidth, sceneHeight});
    valley(scene);
    Figure pagoda(scene);
    // The walls go in before any roof. Each is 104 high and starts 6 above its eaves: the top one
    // runs from 282 to 386, and the next roof starts at 380. So the roofs hide both the head and
    // the foot of a wall.
    for (int row = 2; row >= 0; row--) {
        const double top = 232 + row * 148, half = 428 + row * 26, eaves = top + 56;
        litWall(pagoda, {480 - half + 22, eaves - 6, 2 * half - 44, 104});
    }
    for (int row = 0; row < 3; row++) moonlitRoof(pagoda, 428 + row * 26, 232 + row * 148, 288 + row * 148);
    for (int row = 0; row < 2; row++)
        for (const double side : {-1., 1.}) paperLamp(pagoda, {480 + side * (436 + row * 26), 318. + row * 148}, 14, 0xf03020, true);
    place(scene, pagoda.canvas, 4);
    // These are the places of the lamps above and must change with them. The glow waits until the
    // pagoda is in the scene, so that it falls on roofs and walls too.
    for (int row = 0; row < 2; row++)
        for (const double side : {-1., 1.}) glowSpot(scene, {480 + side * (436 + row * 26), 318. + row * 148}, 80, {0xff6028, .5});
    mapleBoughs(scene, false);
    motes(scene, 70, {0, 20}, {960, 540}, {0xff8030, 0xffc860}, 3);
    grade(scene, .2, 1.12, .1);
    scene.put(under);
}

}  // namespace art::slot_emberlund
