// The scenery of the win celebrations: a golden dragon in the smoke of fireworks, over a palace yard.
#include "media/parts/Dragons.h"
#include "media/parts/Eaves.h"
#include "media/parts/Fittings.h"
#include "media/parts/Scenery.h"
#include "media/parts/Smoke.h"
#include "media/slots/games/cslot_tarquessel/Symbols.h"
#include "media/slots/WinSceneryParts.h"

namespace art::cslot_tarquessel {

// Paints the storeys from the top down, so that a lower roof covers the foot of the wall above it.
// The first wall starts 8 above its eaves and is 130 tall, which takes it to y 418, past the next
// eaves at 410.
static void palace(cairo_t* c) {
    Figure halls(c, winStage);
    for (const auto& [eaves, half] : {std::pair{296., 190.}, {410., 350.}, {540., 560.}}) {
        halls.add(matter::wood, plate(480 - half * .74, eaves - 8, half * 1.48, 130), 0x8c2028, [&](cairo_t* c) {
            if (eaves > 500) return;  // no lights on the ground floor, which lies in the dark
            // Windows are 20 wide and start 34 apart, which leaves gaps of 14. For the top storey,
            // with half at 190, they start at x 347 and the last one at 585, inside the wall that
            // ends near 620.
            for (double x = 480 - half * .7; x < 480 + half * .7; x += 34) painted(plate(x, eaves + 16, 20, 60, 2), 0xffc050)(c);
        });
        tiledRoof(halls, {480, eaves}, half, 70, 0x903828);
    }
    halls.canvas.put(c);
}

// Builds the picture from back to front on a layer of its own: sky, stars, smoke, palace, dragon,
// sparks. The grading comes last, just before the layer goes to the caller's canvas, so that it
// changes all of them together.
static void festiveScene(cairo_t* under) {
    Layer scene(under, winStage);
    sky(scene, {{0, 0x20148c}, {.35, 0x8c28a0}, {.58, 0xf06850}, {1, 0x782048}}, {winLight - Point{0, 60}, 0xffb868, .9}, {});
    stars(scene, 140, 240);
    for (const auto& [at, half, lit] : {std::tuple{Point{110, 170}, 270., 0xff7088u}, {{870, 190}, 280., 0xffa850u}, {{500, 60}, 250., 0xb068e8u}}) {
        // The half width also sets the height, 270 giving 162, and serves as the seed. The three
        // widths differ, so the three clouds get different seeds; two clouds of equal width would
        // share one.
        vapour(scene, {.middle = at, .halfWidth = half, .halfHeight = half * .6, .lit = lit, .shaded = mix(lit, 0x301050, .75), .strength = .8,
                       .seed = int(half)});
        glowSpot(scene, at, half * .7, alpha(lit, .4));
    }
    // The halls get a blank layer so that the tint darkens them and not the sky behind. The bright
    // shadow, shifted 2 upwards, must be laid on the scene before the halls: they then cover it
    // except for a rim of light along their upper edges.
    Layer halls = scene.blank();
    palace(halls);
    tint(halls, filled(down(200, 600, {{0, {0x601838, .12}}, {1, {0x300c38, .5}}})));
    shadow(scene, halls, {0xffd088, .9}, {0, -2}, 2);
    halls.put(scene);
    Figure dragon(scene);
    skyDragon(dragon, {.hide = {0xfff4a0, 0xffb820, 0xa85808}, .flame = 0xd81c1c, .tip = 0xff9040, .belly = 0xfff0c0},
              "104,206 62,166 22,226 62,346 210,416 410,392 580,280 720,160 850,130 910,226 850,320 730,300", 58, 1.15);
    dragon.outline({0x400c10, .95}, 1.6);
    place(scene, dragon.canvas, 9);
    motes(scene, 90, {0, 20}, {960, 560}, {0xffe8a0, 0xff9050}, 5);
    grade(scene, .14, 1.14, .08);
    scene.put(under);
}

// Draws one flame around the origin, from the hub outwards. Odd numbers are shorter and narrower,
// 48 long against 66, so an even count on the wheel lets long and short ones alternate all the way
// round.
static void curledFlame(cairo_t* c, int number) {
    const double far = number % 2 ? 48 : 66, half = number % 2 ? .14 : .24;
    const auto at = [&](double angle, double away, bool sharp = false) { return LinePoint(dial(angle, far * away), sharp); };
    // The angles drift to one side as the distance grows, which bends the flame. For an even
    // number the left flank lies at -.24 and -.14, the sharp tip at .42 and the right flank at .48
    // and .31. The colour thins from .6 at the hub to .04 at the tip.
    painted(blob({at(0, .08, true), at(-half, .35), at(.1 - half, .62), at(.42, 1, true), at(.24 + half, .7), at(half * 1.3, .4)}),
            around({0, 0}, far, {{0, {0xfff0a8, .6}}, {.5, {0xffa038, .46}}, {1, {0xf03018, .04}}}))(c);
}

static void crackerPaper(cairo_t* c) {
    painted(facet("-17,-8 -6,-10 15,-7 18,4 10,9 -2,7 -15,10 -18,1"), along({-18, -8}, {18, 8}, {0xff7058, 0xe81c28, 0x8c0c18}))(c);
    drawn(curve("-13,-3 0,-4 13,-2"), 0xffd860, 2.4)(c);
}

// The frame reaches 17 beyond the field and the dark panel 1, so the rivets at 9 run along the
// middle of the border. The roof comes last and extends 21 to either side, 4 more than the frame,
// so that it overhangs.
static void studdedGate(Figure& board, const Area& field) {
    board.add(matter::lacquer(6), plate(field.grown(17), 8), down(field.y - 17, field.y + field.h + 17, {0xf04030, 0xb01820, 0x680c14}));
    board.add(matter::lacquer(3), plate(field.grown(1), 6), darkerAtEdges(field, 0x64141c));
    for (const Point at : placesAlong(edgeOf(field.grown(9)), 30)) rivet(board, at, 5.4, metal::gold);
    tiledRoof(board, {field.middle().x, field.y - 9}, field.w / 2 + 21, 22, 0x1c8870);
}

// Banks of cloud whose tops curl up like scrolls.
static void scrolledClouds(cairo_t* c) {
    Figure sky(c, Area{-20, -50, 460, 150});
    // The far bank is painted first. Its heads sit 1.16 of their size above the base at y 92, and
    // the near ones .7, so the far tops show over the near bank.
    for (const double near : {0., 1.}) {
        std::vector<Shape> heads, curls;
        double x = near > 0 ? -14 : 24;
        // Heads shrink by .82 until they are 9 or smaller, which gives nine in the far bank and
        // eight in the near one. The factor must stay below 1, or the loop would not end.
        for (double size = near > 0 ? 42 : 50; size > 9; size *= .82) {
            const Point middle{x, 92 - size * (near > 0 ? .7 : 1.16)};
            Line curl;
            // The scroll line winds inwards through 14 points: its distance from the middle falls
            // from .8 to about .12 of the head's size while the angle runs through 7.28 radians, a
            // little over one turn.
            for (int i = 0; i < 14; i++) curl.push_back(middle + dial(2.4 - i * .56, size * (.8 - i * .052)));
            heads.push_back(disc(middle, size));
            curls.push_back(curve(curl));
            x += size * 1.36;
        }
        // At the end of the loop x holds the full run of the heads, so this strip joins their feet
        // along the whole bank.
        heads.push_back(plate(-20, 84, x, 12));
        sky.add(matter::wax, together(heads), down(0, 92, near > 0 ? Tones{0xfff8e0, 0xffc868, 0xe07838} : Tones{0xffd0a0, 0xf08858, 0x9c3048}),
                drawn(together(curls), near > 0 ? Colour(0xb04c18, .75) : Colour(0x801c30, .6), 3));
    }
    sky.outline({0x48101c, .9}, 1.2);
    place(c, sky.canvas, 3);
}

WinScenery winScenery() {
    return {.scene = festiveScene, .halo = wheelOf(10, curledFlame), .shower = tumbling(crackerPaper), .board = boardOf(studdedGate, 0x280408),
            .jackpotOrnament = {ornament::eaves(0xe8a020, 0xff4030), signs::notched},
            .ground = scrolledClouds};
}

}  // namespace art::cslot_tarquessel
