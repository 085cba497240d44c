// The background of the reels: a castle before a smoking volcano. In free games it is night, and more lava flows.
#include "media/paint/Noise.h"
#include "media/parts/Scales.h"
#include "media/parts/Scenery.h"
#include "media/parts/Smoke.h"
#include "media/slots/games/slot_sarvenith/Symbols.h"
#include "media/slots/SlotLook.h"

namespace art::slot_sarvenith {

// A stream of lava between crusts, which varies in width.
static Shape flow(const Line& path, double width, int seed) {
    // The path is cut into even steps and a bank is set off on either side of each place. The left
    // bank is stored forwards and the right one backwards, as L0 L1 L2 R2 R1 R0, so that the
    // joined line runs once around the stream without crossing itself at the ends.
    const Line places = placesAlong(path, 10);
    Line left, right;
    for (std::size_t i = 0; i < places.size(); i++) {
        // The direction is taken from the neighbours on both sides; the first and last places
        // stand in for the neighbour they lack.
        const Point along = places[std::min(i + 1, places.size() - 1)] - places[i ? i - 1 : 0];
        // The lower limit of 1 prevents a division by zero where neighbours fall on the same
        // point.
        const Point across = Point{-along.y, along.x} * (1 / std::max(1., std::hypot(along.x, along.y)));
        // The two sides read the noise at 9 and 18, so the banks vary apart from each other. Where
        // the noise is 0 a bank still keeps .15 of the width.
        const auto reach = [&](int side) { return width * (.15 + 1.1 * noise(double(i) * .7, side * 9., seed)); };
        left.push_back(places[i] + across * reach(1));
        right.insert(right.begin(), places[i] - across * reach(2));
    }
    left.insert(left.end(), right.begin(), right.end());
    return blob(left);
}

static void fireMountain(Layer& scene, bool night) {
    // Smoke that the wind blows away.
    for (const auto& [x, y, wide] : {std::tuple{600., 30., 190.}, {730., 34., 170.}, {850., 46., 110.}})
        vapour(scene, {.middle = {x, y}, .halfWidth = wide, .halfHeight = wide * .4, .lit = night ? 0xe05828 : 0xfcd8c0,
                       .shaded = night ? 0x280810 : 0x604860, .strength = .95, .seed = int(x)});
    // The rock has a layer to itself, so that the carving works on the mountain before it is put
    // over the sky and the smoke.
    Layer rock = scene.blank();
    painted(blob("842,78 | 868,86 896,76 | 960,210 1080,400 | 1080,570 | 520,570 | 560,400 | 760,220"),
            down(70, 420, night ? Tones{0x381820, 0x100408} : Tones{0x5c4450, 0x28181c}))(rock);
    carve(rock, {.width = 26, .ledge = 44, .light = night ? 0xc04820u : 0xe88c60u, .shade = 0x100410, .strength = .8});
    rock.put(scene);
    Figure lava(scene);
    int number = 0;
    for (const Line& path : {Line("846,80 868,87 894,79"), Line("884,84 900,130 926,170 922,240 950,320 936,420"), Line("856,84 846,120 816,160"),
                             Line("900,130 890,190 904,260"), Line("922,240 904,300 912,350")}) {
        // Only the second path has the full width, 9 by day and 14 by night. The fourth and fifth
        // begin on points of that path, {900, 130} and {922, 240}, and so branch off from it.
        const double wide = (night ? 14 : 9) * (number == 1 ? 1 : .6);
        number++;
        // Three streams lie on one another: a dark crust, the lava and a bright core. On the main
        // path at night their widths are 23.8, 14 and 7. Crust and lava share a seed and so vary
        // alike; the core has another.
        lava.smudge(flow(path, wide * 1.7, number), {0x780c04, .8}, 3);
        lava.smudge(flow(path, wide, number), down(70, 420, {0xffa830, 0xff5c10, 0xd02408}), .6);
        lava.smudge(flow(path, wide * .5, number + 7), down(70, 420, {0xfff8c0, 0xffc040, 0xff7018}), 1);
    }
    // With the ADD operator this shadow brightens what is under it and becomes a glow. It must
    // come before the lava is put, so that the streams lie on top.
    shadow(scene, lava.canvas, 0xff6010, {0, 0}, 9, 2, CAIRO_OPERATOR_ADD);
    lava.canvas.put(scene);
    glowSpot(scene, {868, 72}, night ? 220 : 150, {0xff7820, .8});
}

// A dragon that lies around the whole castle. His head is at the left, his tail hangs over the lava.
static void embracingDragon(Layer& scene, bool night) {
    Figure body(scene);
    const auto skin = [](Point at) { return mix(0xf89040, 0x701c10, .5 + .5 * std::sin(at.y * .016 + at.x * .05)); };
    // Side points outwards, -1 for the left coil and 1 for the right. The thickness at a place is
    // reckoned from its height in the picture: halfway down, the left coil is 54 thick, and its
    // spikes reach from 16.2 to 40 off the spine. The hide follows and covers their roots.
    const auto coil = [&](const Line& spine, double from, double to, double side) {
        for (const Point at : placesAlong(spine, 26))
            body.add(matter::horn, leaf(at + Point{side * lerp(to, from, at.y / 570) * .3, 6}, at + Point{side * (lerp(to, from, at.y / 570) * .5 + 13), -12},
                    7), 0x20b8a0);
        body.add(matter::hide, strand(spine, from, to), 0xe87428, [&](cairo_t* c) {
            scales({-40, 0}, {1000, 570}, 9, 1.6, skin)(c);
            Line belly = spine;
            // The belly is moved towards the middle of the picture, away from the spikes.
            for (LinePoint& node : belly) node.x -= side * lerp(to, from, node.y / 570) * .3;
            painted(strand(belly, from * .34, to * .34), {0xffd890, .9})(c);
            drawn(rungs(belly, from * .34, to * .34, 34), {0xb05818, .8}, 1.6)(c);
        });
    };
    coil("10,600 42,470 8,350 40,230 12,130 34,60", 74, 34, -1);
    coil("1000,600 936,500 950,400 916,300 946,210 922,130 940,84", 62, 9, 1);
    body.add(matter::horn, blob("940,90 | 926,66 942,34 | 958,62 |"), 0x20d0b0);
    // The head is made looking left at x = 72 and mirrored about x = 59, which brings it to 46,
    // above the end of the left coil, looking right. It has its own figure and outline, so its
    // edge shows against the neck.
    body.stamp(mirrored([](cairo_t* c) {
        Figure head(c, Area{-20, -40, 200, 180});
        dragonHead(head, {72, 42}, .84, .12);
        head.outline({0x240604, .9});
        head.canvas.put(c);
    }, 59));
    body.outline({0x240604, .9});
    // The night tint must come before place, while the dragon is still alone on his canvas; later
    // it would colour the castle too.
    if (night) tint(body.canvas, filled({0x681008, .3}));
    place(scene, body.canvas, 5);
    // The breath hangs just before the nostril, which the mirroring brings to about {84, 35}. Move
    // it along with the head.
    vapour(scene, {.middle = {104, 20}, .halfWidth = 40, .halfHeight = 17, .lit = 0xfff0e8, .shaded = 0x806078, .strength = .8, .seed = 4});
    glowSpot(scene, {944, 330}, 160, {0xff5010, .35});
}

void scene(cairo_t* under, bool lavaNight) {
    // The picture is built on this layer from far to near and reaches the canvas under it only
    // with the last put, so that mist, sparks and grading work on the finished view. The dragon
    // follows the castle, since his coils pass in front of it.
    Layer scene(under, {0, 0, sceneWidth, sceneHeight});
    sky(scene, lavaNight ? Tones{0x100418, 0x580c14, 0xd03c10} : Tones{0x583c90, 0xf08858, 0xffd890}, {{260, 130}, lavaNight ? 0xa01810u : 0xffe0a0u, .7},
        {.colour = lavaNight ? 0x280810u : 0xffc0a0u, .amount = .45, .lowest = 260});
    if (lavaNight) stars(scene, 50, 90);
    ridge(scene, {.y = 200, .height = 70, .crest = lavaNight ? 0x401020u : 0xa86878u, .foot = lavaNight ? 0x901c10u : 0xe09878u, .fade = 200,
                  .roughness = .5});
    fireMountain(scene, lavaNight);
    ridge(scene, {.y = 410, .height = 26, .crest = lavaNight ? 0x280c10u : 0x587038u, .foot = 0x140c0c, .fade = 150, .seed = 4});
    Figure castle(scene);
    const Colour stone = lavaNight ? 0x40283c : 0x504860;
    tower(castle, {128, 440}, 44, 340, stone * .9, 0xffb428);
    tower(castle, {56, 440}, 66, 350, stone, 0xffb428);
    castle.add(matter::cloth, together({wire("56,76 56,26", 3), blob("56,26 | 78,24 106,36 | 78,44 56,46 |")}), 0xffb428);
    tower(castle, {10, 480}, 56, 240, stone * .85, 0xffb428);
    castle.add(matter::stone, facet("-10,450 40,430 110,446 190,570 -10,570"), stone * .6);
    place(scene, castle.canvas, 3);
    embracingDragon(scene, lavaNight);
    mist(scene, 440, 570, lavaNight ? 0xff5010 : 0xf0a070, lavaNight ? .6 : .25);
    motes(scene, lavaNight ? 160 : 40, {0, 0}, {960, 500}, {0xff8020, 0xffd060}, 3);
    grade(scene, .15, 1.06, .08);
    scene.put(under);
}

}  // namespace art::slot_sarvenith
