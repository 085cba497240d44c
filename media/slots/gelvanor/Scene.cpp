// White cliffs above a bright sea; in free games beacon fires under the stars.
#include "media/slots/SlotLook.h"
#include "media/parts/Architecture.h"
#include "media/parts/Flames.h"
#include "media/parts/Plants.h"
#include "media/parts/Scenery.h"
#include "media/slots/gelvanor/Palette.h"
#include "media/slots/gelvanor/Symbols.h"

namespace art::gelvanor {

// Two fixed sets of these values, day and night, drive the whole picture. scene() picks one and
// hands it down by const reference, so the helpers share its colours. Small differences that have
// no field here are chosen on the spot by testing `night`.
struct Hour {
    P lampAt;
    Stops sky;
    C lamp, cloud;
    C seaFar, seaNear;
    C rockLight, rockShade, haze;
    C green;
    bool night;
    Light nearLight;
};

static const Hour day{{480, 96}, {{0, hex(0x1468c0)}, {.3, hex(0x3aa4e4)}, {.58, hex(0xb8ecfa)}, {1, hex(0xd8f4f8)}}, hex(0xfff6d0),
    hex(0xffffff), hex(0x4ac4e4), hex(0x0a5aa4), hex(0xfffaf0), hex(0x9ab4d8), hex(0xc0ecfa), hex(0x6aa83c), false,
    {.x = .3,
        .y = -.7,
        .z = .6,
        .rx = .8,
        .ry = -.2,
        .key = hex(0xfff6e2),
        .sky = hex(0xd0e8ff),
        .ground = hex(0x8ab0d0),
        .rim = hex(0xffffff)}};

static const Hour night{{480, 130}, {{0, hex(0x050a28)}, {.35, hex(0x101c54)}, {.58, hex(0x4a3a78)}, {1, hex(0x2a2050)}}, hex(0xffc890),
    hex(0x3a3470), hex(0x2c3a80), hex(0x06103a), hex(0x8a88c0), hex(0x24264e), hex(0x4a4484), hex(0x2a4a48), true,
    {.x = .4,
        .y = -.6,
        .z = .5,
        .rx = .9,
        .ry = -.4,
        .key = hex(0xffc48a),
        .sky = hex(0x6a70b8),
        .ground = hex(0x3a3468),
        .rim = hex(0xffa050)}};

static const double horizon = 322;

// A chalk wall that falls into the sea. `inner` is the edge towards the middle of the picture.
struct Cliff {
    // -1 builds the wall to the left of x 480, 1 to the right. `inner` is a distance from that
    // middle line, not an x: side -1 with inner 92 puts the upper edge at x 388, and growing
    // offsets lead outwards from there.
    int side;
    double inner, top, foot, haze;
};

// No random generator goes in, because cliff() asks for the same offsets more than once: first for
// the outline, then for the roots of the foliage. Both must get the same height, or the green
// would float above the rock or sink into it.
static double cliffTop(const Cliff& k, double off) { return k.top + 16 * fbm(off / 60 + k.top, k.inner, 3, 7) - 30 * smooth(0, 200, off); }

// Builds the wall in a layer of its own, since carve() is given a whole layer and must not work on
// the sky, sea and cliffs already in the scene. The greenery follows the carving so that it stays
// uncut, and the pale line at the foot goes straight onto the scene, over the finished wall.
static void cliff(Layer& scene, Random& random, const Cliff& k, const Hour& hour) {
    Layer layer(0, 0, sceneWidth, sceneHeight);
    cairo_t* c = layer.c;
    auto x = [&](double off) { return 480 + k.side * (k.inner + off); };
    // Distance is shown by blending the rock towards the haze colour. A cliff with haze 0 keeps
    // the pure rock colours, one with .72 is mostly haze.
    const C light = mix(hour.rockLight, hour.haze, k.haze), shade = mix(hour.rockShade, hour.haze, k.haze);
    // The outline starts far out at the foot, comes in to 14 units past the upper edge, climbs the
    // face and then follows the top outwards in steps of 4. For side 1 and inner 60 the foot
    // reaches in to x 526 while the upper edge is at x 540.
    cairo_move_to(c, x(620), k.foot);
    cairo_line_to(c, x(-14), k.foot);
    cairo_curve_to(c, x(-6), lerp(k.top, k.foot, .6), x(4), lerp(k.top, k.foot, .3), x(0), cliffTop(k, 0) + 6);
    for (double off = 4; off < 620; off += 4) cairo_line_to(c, x(off), cliffTop(k, off));
    cairo_close_path(c);
    lin(c, 0, k.top, 0, k.foot, {{0, light}, {.7, mix(light, shade, .45)}, {1, shade}});
    cairo_fill(c);
    // Far walls get narrower and fainter cuts. By day, haze .72 gives a width of 27.6 and a
    // strength of about .40, while haze 0 gives 42 and .62. The seed comes from `inner`, so two
    // cliffs with the same `inner` would share a seed.
    carve(layer,
        {.width = 22 + 20 * (1 - k.haze),
            .ledge = 44,
            .light = mix(light, white, .5),
            .shade = shade,
            .strength = (hour.night ? .4 : .62) - .3 * k.haze,
            .seed = int(k.inner)});
    // The generator is shared by the whole row of cliffs and runs on from one to the next. Adding
    // or reordering cliffs therefore changes the foliage of those that come later.
    for (double off = 2; off < 620; off += 5)
        foliage(c, random, {x(off), cliffTop(k, off)}, 7, 4, 9, 2.2, mix(mul(hour.green, .5), hour.haze, k.haze),
            mix(hour.green, hour.haze, k.haze), hour.lampAt);
    layer.put(scene.c);
    painted(oval({x(170), k.foot}, 200, 3), plain(al(hex(0xffffff), .5)))(scene.c);
}

// `foot` is the middle of the base, and the other measures follow from the width. The pieces go on
// from back to front: inner wall, columns, step, beam, gable and its coloured field. Changing that
// order would bury the columns behind the wall.
static void temple(Figure& figure, P foot, double width, const Hour& hour) {
    const double h = width * .46, x = foot.x, y = foot.y;
    const Mat marble{.body = Body::Bevel, .width = 1.6, .depth = .6, .amb = .8, .dif = .45, .spec = .05, .rim = .6};
    const Tone stone = down(y - h * 1.5, y, {{0, hour.rockLight}, {1, mix(hour.rockLight, hour.rockShade, .5)}});
    figure.part(marble,
        painted(
            plate(x - width * .46, y - h, width * .92, h, 1), plain(mix(hour.rockShade, hour.night ? hex(0xff9a40) : hex(0x3a5a8a), .5))));
    // Left edges start at -.45 of the width and advance by .167, so the sixth lies at .385 and its
    // right side at .45. That keeps the row centred. If the number of columns changes, the spacing
    // has to change with it.
    for (int i = 0; i < 6; i++) figure.part(marble, painted(plate(x - width * .45 + i * width * .167, y - h, width * .065, h, 1), stone));
    figure.part(marble, painted(plate(x - width * .52, y - h * .12, width * 1.04, h * .14, 1), stone));
    figure.part(marble, painted(plate(x - width * .5, y - h * 1.12, width, h * .16, 1), stone));
    figure.part(marble, painted(facet({{x - width * .53, y - h * 1.1}, {x, y - h * 1.56}, {x + width * .53, y - h * 1.1}}), stone));
    figure.part(marble,
        painted(facet({{x - width * .36, y - h * 1.16}, {x, y - h * 1.44}, {x + width * .36, y - h * 1.16}}),
            plain(hour.night ? hex(0xa0502c) : clay)));
}

static void beacon(Figure& figure, P foot, double height, const Hour& hour) {
    const double w = height * .3, x = foot.x, top = foot.y - height;
    const Mat stone{.body = Body::Bevel, .width = 3, .depth = .6, .amb = .72, .dif = .5, .spec = .05, .rim = .8, .bump = .6};
    // Cuts the tower into nine courses. Odd courses move their joints by half a stone: for a
    // height of 50, w is 15, the joints are 6 apart and the shift is 3. The lambda holds
    // references to locals, so it must not outlive this call.
    Draw courses = [&](cairo_t* c) {
        for (int i = 0; i < 9; i++) {
            double y = top + height * i / 9;
            drawn(curve({{x - w, y}, {x + w, y}}), al(hour.rockShade, .7), 1)(c);
            for (int k = -2; k <= 2; k++)
                drawn(curve({{x + (k + (i & 1) * .5) * w * .4, y}, {x + (k + (i & 1) * .5) * w * .4, y + height / 9}}),
                    al(hour.rockShade, .5), .8)(c);
        }
    };
    figure.part(stone,
        painted(facet({{x - w * .5, foot.y}, {x - w * .38, top}, {x + w * .38, top}, {x + w * .5, foot.y}}),
            down(top, foot.y, {{0, hour.rockLight}, {1, mix(hour.rockLight, hour.rockShade, .6)}}), courses));
    figure.part(stone, painted(plate(x - w * .52, top - 3, w * 1.04, 7, 1.5), plain(hour.rockLight)));
    // The fire comes before the bronze bowl, so that the bowl's front covers the foot of the
    // flames. By day the bowl stands there empty.
    if (hour.night) bonfire(figure, {x, top - 5}, w * .9, height * .55, .4);
    figure.part(matter::metal(BRONZE_OAR),
        painted(blob({{x - w * .5, top - 12, corner}, {x + w * .5, top - 12, corner}, {x + w * .22, top - 2}, {x - w * .22, top - 2}}),
            plain(white)));
}

// Composes the town in a separate figure with the near light, then lays it on the scene. The glows
// are painted afterwards straight onto the scene, so that they spill over both the towers and the
// cliffs behind.
static void buildings(Layer& scene, const Hour& hour) {
    Figure town(sceneWidth, sceneHeight);
    town.li = hour.nearLight;
    temple(town, {246, 196}, 84, hour);
    beacon(town, {322, 214}, 50, hour);
    beacon(town, {690, 222}, 54, hour);
    beacon(town, {604, 292}, 28, hour);
    const Mat wall{.body = Body::Bevel, .width = 2, .depth = .6, .amb = .8, .dif = .45, .spec = .05, .rim = .6};
    struct House {
        double x, y, w, h;
        bool dome;
    };
    // `y` is the ground line and the house grows upwards from it. The first house has y 206 and h
    // 26, so its roof is at 180. The first element names its type, which lets the bare braces
    // after it form the list.
    for (House k : {House{752, 206, 34, 26, true}, {786, 204, 26, 36, false}, {812, 200, 36, 24, false}, {736, 214, 22, 20, false},
             {848, 196, 28, 34, true}}) {
        // The dome is an oval centred on the roof line. The wall painted next hides its lower
        // half.
        if (k.dome)
            town.part(matter::enamel(),
                painted(oval({k.x + k.w / 2, k.y - k.h}, k.w * .36, k.w * .34), plain(hour.night ? hex(0x2a4a9a) : hex(0x2a84dc))));
        town.part(wall,
            painted(plate(k.x, k.y - k.h, k.w, k.h, 2),
                down(k.y - k.h, k.y, {{0, hour.rockLight}, {1, mix(hour.rockLight, hour.rockShade, .5)}})));
        for (int i = 0; i < 2; i++)
            town.flat(painted(plate(k.x + k.w * (.2 + i * .4), k.y - k.h * .66, k.w * .17, k.h * .3, 1.4),
                plain(hour.night ? hex(0xffb84a) : hex(0x2a5a9a))));
    }
    town.acc.put(scene.c);
    // These points belong to the three beacons above but are written out by hand. The first has
    // its foot at 214 and a height of 50, so its top is at 164 and the glow sits 12 higher. Move a
    // beacon and its glow must move too; the x of 604 also picks the smaller glow.
    if (hour.night)
        for (P at : {P{322, 152}, {690, 156}, {604, 258}}) glowSpot(scene.c, at, at.x == 604 ? 50 : 96, hex(0xff9a40, .7));
}

// The game's own ship, small on the water.
static void shipAtSea(Layer& scene, const Hour& hour) {
    struct Place {
        P at;
        double size;
    };
    for (Place place : {Place{{436, 318}, .62}, Place{{572, 318}, .26}}) {
        Layer vessel = ship(K * place.size, 0);
        if (hour.night) {
            // ATOP paints just where the ship already has pixels, so the night tint follows its
            // outline and leaves the clear area around it clear.
            cairo_set_operator(vessel.c, CAIRO_OPERATOR_ATOP);
            src(vessel.c, hex(0x141a4a, .55));
            cairo_paint(vessel.c);
        }
        cairo_save(scene.c);
        // Puts the point 75, 60 of the ship's drawing on `at`. For size .62 the origin lands at
        // 389.5, 280.8.
        cairo_translate(scene.c, place.at.x - 75 * place.size, place.at.y - 60 * place.size);
        cairo_scale(scene.c, place.size, place.size);
        vessel.put(scene.c);
        cairo_restore(scene.c);
    }
}

// A column with a bronze bowl: flowers by day, fire by night.
static Layer nearSide(const Hour& hour, int seed) {
    Figure figure(250, sceneHeight);
    figure.li = hour.nearLight;
    Random random(static_cast<unsigned>(seed));
    const Mat chalkRock{.depth = .8, .amb = .62, .dif = .6, .spec = .05, .rim = 1, .occ = .35, .bump = 3};
    Draw cracks = [&](cairo_t* c) {
        facets(figure.acc,
            {.width = 34, .ledge = 62, .light = mix(hour.rockLight, white, .4), .shade = hour.rockShade, .strength = .5, .seed = seed})
            .put(c);
    };
    // The left and upper edges lie outside the figure, so that no outline shows along the border
    // of the picture.
    Shape wall = blob({{-30, -20, corner}, {34, -20, corner}, {24, 60}, {40, 130}, {30, 220}, {46, 300}, {36, 390}, {60, 460}, {110, 500},
        {170, 530}, {206, 600, corner}, {-30, 600, corner}});
    figure.part(chalkRock, painted(wall, along({0, 0}, {150, 60}, {{0, hour.rockShade}, {1, hour.rockLight}}), cracks));

    column(figure, {{112, 540}, 300, 40, hour.rockLight, mix(hour.rockShade, hour.rockLight, .3), &BRONZE_OAR});
    // Fire and leaves take their place from this point. The column, the blossoms, the bronze
    // outline and the night shine repeat x 112 or numbers around it, so a new position has to be
    // carried over to them by hand.
    const P bowl{112, 232};
    if (hour.night) {
        bonfire(figure, {bowl.x, bowl.y - 12}, 52, 96, .3);
    } else {
        // Thirteen leaves fan out over the top of the bowl, from angle -PI - .3 to about .28,
        // which is slightly below level on both sides.
        for (int i = 0; i < 13; i++) greenLeaf(figure, {bowl.x, bowl.y - 8}, polar({bowl.x, bowl.y - 8}, -PI - .3 + i * .31, 46), 8);
        for (P at : {P{88, 206}, {136, 206}, {112, 194}, {98, 218}, {126, 218}}) blossom(figure, at, 14, hex(0xff4a9c), 5, at.x);
    }
    // Comes after the flames or flowers because it must hide their lower ends: the leaves start at
    // y 224, below the bowl's upper edge at 218.
    figure.part(
        matter::metal(BRONZE_OAR), painted(blob({{78, 218, corner}, {146, 218, corner}, {134, 236}, {112, 242}, {90, 236}}), plain(white)));

    // Flowers climb down from above, jars stand below.
    const LeafColours leaves = hour.night ? LeafColours{hex(0x0c2430), hex(0x2c6a60)} : summerGreen;
    const C petals = hour.night ? hex(0x9a2c70) : hex(0xff4a9c);
    // Vines nearer the middle of the picture hang lower. The one starting at 66 ends at y 194, the
    // one at 8 ends at 136. They begin at y -8, out of sight.
    for (double start : {66., 46., 26., 8.}) {
        const std::vector<Node> vine{{start, -8}, {start - 8, 44}, {start - 2, 90 + start * .5}, {start - 14, 128 + start}};
        sprig(figure, vine, 22, leaves);
        int index = 0;
        for (P at : placesAlong(vine, 34)) blossom(figure, {at.x + (index & 1 ? 7 : -5), at.y + 4}, 9, petals, 5, index++);
    }
    figure.li = hour.nearLight;
    for (auto [x, y, size] : {std::tuple{-6., 430., .9}, std::tuple{128., 470., .72}}) {
        Layer vessel = jar(K * size, 0);
        if (hour.night) {
            cairo_set_operator(vessel.c, CAIRO_OPERATOR_ATOP);
            src(vessel.c, hex(0x1c1a4a, .45));
            cairo_paint(vessel.c);
        }
        cairo_save(figure.acc.c);
        cairo_translate(figure.acc.c, x, y);
        cairo_scale(figure.acc.c, size, size);
        shadow(figure.acc.c, vessel, hex(0x0a0a20, .6), 3, 4, 4);
        vessel.put(figure.acc.c);
        cairo_restore(figure.acc.c);
    }
    if (hour.night) shine(figure, {112, 180}, 170, hex(0xff9a40, .55));
    // A member of a local object is not moved by itself on return, so the explicit move is what
    // avoids a copy of the layer.
    return std::move(figure.acc);
}

// Paints from back to front, each step covering what came before: sky, stars at night, sea,
// cliffs, buildings, ships, mist, the two near sides, and last the motes and the grading. The mist
// must stay between the ships and the near sides, so that it veils the distance and leaves the
// foreground clear.
Layer scene(bool freeGames) {
    const Hour& hour = freeGames ? night : day;
    Layer scene(0, 0, sceneWidth, sceneHeight);
    cairo_t* c = scene.c;
    sky(scene, hour.sky, {hour.lampAt, hour.lamp, hour.night ? .25 : .75},
        {.colour = hour.cloud, .amount = hour.night ? .3 : .52, .stretch = 3.4, .lowest = 320, .seed = 27});
    if (hour.night) stars(scene, 420, 330, 6);
    sea(scene,
        {.horizon = horizon,
            .bottom = sceneHeight,
            .far = hour.seaFar,
            .near = hour.seaNear,
            .lamp = hour.lampAt,
            .light = hour.night ? hex(0xffb070) : white,
            .strength = hour.night ? .55 : .9});
    Random random(14);
    // Sorted from far to near: haze falls from .72 to 0 while the foot sinks from 326 to 410. Keep
    // that order, because each wall paints over the ones before it.
    for (Cliff k : {Cliff{-1, 92, 276, 326, .72}, Cliff{1, 60, 286, 327, .66}, Cliff{1, 110, 282, 336, .4}, Cliff{-1, 140, 206, 346, .32},
             Cliff{1, 190, 214, 356, .2}, Cliff{-1, 250, 236, 398, .05}, Cliff{1, 290, 250, 410, 0}})
        cliff(scene, random, k, hour);
    // The town has fixed coordinates that fit these cliffs. The beacon at x 690 stands 20 units in
    // from the edge at 480 + 190, with its foot at 222 near the cliff's top of 214. Moving a cliff
    // leaves its buildings hanging.
    buildings(scene, hour);
    shipAtSea(scene, hour);
    mist(scene, 290, 350, hour.haze, .3, 36);
    nearSide(hour, 5).put(c);
    cairo_save(c);
    // Maps x to sceneWidth - x, so the same drawing closes the right side with its column 112 from
    // that edge. The seed differs from the left side's, and the restore keeps the mirroring away
    // from later drawing.
    cairo_translate(c, sceneWidth, 0);
    cairo_scale(c, -1, 1);
    nearSide(hour, 9).put(c);
    cairo_restore(c);
    motes(scene, hour.night ? 110 : 40, {0, 100}, {960, 560}, {hour.lamp, hex(0xffffff)}, hour.night ? 4 : 3);
    grade(scene, .22, 1.1, hour.night ? .4 : .22);
    return scene;
}

}  // namespace art::gelvanor
