// The background of the reels: white cliffs above a bright sea and, in free games, beacon fires under the stars.
#include "media/parts/Cheering.h"
#include "media/parts/Flames.h"
#include "media/parts/Plants.h"
#include "media/parts/Scenery.h"
#include "media/parts/Water.h"
#include "media/slots/games/slot_gelvanor/Palette.h"
#include "media/slots/games/slot_gelvanor/Symbols.h"
#include "media/slots/SlotLook.h"

namespace art::slot_gelvanor {

// Everything that differs between day and night. `scene` picks one of the two constants below and
// hands it to its helpers by reference. Both constants are filled in by position, so a field added
// or moved here must be added or moved in both of them as well.
struct TimeOfDay {
    Point lampAt;
    Tones sky;
    Colour lamp, cloud;
    Colour seaFar, seaNear;
    Colour rockLight, rockShade, haze;
    Colour green;
    // Switches more than colours: it also lights the beacons, brings out the stars and tints the
    // ships.
    bool night;
    Light nearLight;
};

static const TimeOfDay day{{480, 96},
                           {{0, 0x1468c0}, {.3, 0x3aa4e4}, {.58, 0xb8ecfa}, {1, 0xd8f4f8}},
                           0xfff6d0,
                           0xffffff,
                           0x4ac4e4,
                           0x0a5aa4,
                           0xfff0d8,
                           0x5c7cb0,
                           0xc0ecfa,
                           0x6aa83c,
                           false,
                           {.x = .3,
                            .y = -.7,
                            .z = .6,
                            .backX = .8,
                            .backY = -.2,
                            .key = 0xfff6e2,
                            .sky = 0xd0e8ff,
                            .ground = 0x8ab0d0,
                            .rim = 0xffffff}};

static const TimeOfDay night{{480, 130},
                             {{0, 0x050a28}, {.35, 0x101c54}, {.58, 0x4a3a78}, {1, 0x2a2050}},
                             0xffc890,
                             0x3a3470,
                             0x2c3a80,
                             0x06103a,
                             0x8a88c0,
                             0x24264e,
                             0x4a4484,
                             0x2a4a48,
                             true,
                             {.x = .4,
                              .y = -.6,
                              .z = .5,
                              .backX = .9,
                              .backY = -.4,
                              .key = 0xffc48a,
                              .sky = 0x6a70b8,
                              .ground = 0x3a3468,
                              .rim = 0xffa050}};

// The cliffs' feet lie below this line, from 326 to 410, so that they stand in the water and not
// on its far edge.
static const double horizon = 322;

// A chalk wall that falls into the sea. `inner` is the edge towards the middle of the picture.
struct Cliff {
    // `side` is -1 for left and 1 for right, and `inner` counts from the middle at x 480, so a
    // left cliff with `inner` 92 begins at 388. `haze` 0 keeps the rock's own colours, and higher
    // values blend them towards the air's.
    int side;
    double inner, top, foot, haze;
};

// Height of the edge at `off` outwards from the inner side. The noise takes `top` and `inner` too,
// which gives each cliff its own profile. Subtracting lifts the land away from the middle, as y
// grows downwards. The same `off` gives the same height again, so the plants sit on the drawn
// edge.
static double cliffTop(const Cliff& k, double off) {
    return k.top + 16 * fractalNoise(off / 60 + k.top, k.inner, 3, 7) - 30 * smooth(0, 200, off);
}

static void cliff(Layer& scene, SeededRandom& random, const Cliff& k, const TimeOfDay& hour) {
    // The cliff gets a layer of its own, so that the carving works on this rock and not on what is
    // already in the scene.
    Layer layer(scene, {0, 0, sceneWidth, sceneHeight});
    cairo_t* c = layer;
    // Mirrors by `side`, so one outline serves both halves. With `off` 620 even the cliff nearest
    // the middle runs out past the picture's edge.
    auto x = [&](double off) { return 480 + k.side * (k.inner + off); };
    const Colour light = mix(hour.rockLight, hour.haze, k.haze), shade = mix(hour.rockShade, hour.haze, k.haze);
    cairo_move_to(c, x(620), k.foot);
    cairo_line_to(c, x(-14), k.foot);
    // The foot reaches 14 further in than the top, and the curve ends 6 below the edge, which
    // rounds the lip before the steps of 4 begin.
    cairo_curve_to(c, x(-6), lerp(k.top, k.foot, .6), x(4), lerp(k.top, k.foot, .3), x(0), cliffTop(k, 0) + 6);
    for (double off = 4; off < 620; off += 4) cairo_line_to(c, x(off), cliffTop(k, off));
    cairo_close_path(c);
    down(k.top, k.foot, {{0, light}, {.7, mix(light, shade, .45)}, {1, shade}})(c);
    cairo_fill(c);
    // Distance makes the rock finer and fainter: haze 0 gives a width of 42, haze .72 one of 27.6.
    // The seed comes from `inner`, which differs for each cliff in the list, so two cliffs don't
    // share a pattern.
    carve(layer, {.width = 22 + 20 * (1 - k.haze),
                  .ledge = 44,
                  .light = mix(light, white, .5),
                  .shade = shade,
                  .strength = (hour.night ? .4 : .62) - .3 * k.haze,
                  .seed = int(k.inner)});
    // The generator is shared by all cliffs, so changing their order or this step also changes the
    // plants on the cliffs that follow.
    for (double off = 2; off < 620; off += 5)
        foliage(c, random, {x(off), cliffTop(k, off)}, 7, 4, 9, 2.2, mix(hour.green * .5, hour.haze, k.haze),
                mix(hour.green, hour.haze, k.haze), hour.lampAt);
    layer.put(scene);
    // Painted on the scene after the layer has been put there, so the pale line of surf lies over
    // the foot of the rock.
    painted(oval({x(170), k.foot}, 200, 3), Colour(0xffffff, .5))(scene);
}

// `foot` is the middle of the base, and all measures follow from `width`. At 84 the columns' zone
// is 38.6 high and the gable's tip is about 60 above the foot.
static void temple(Figure& figure, Point foot, double width, const TimeOfDay& hour) {
    const double h = width * .46, x = foot.x, y = foot.y;
    const Matter marble{
        .relief = Relief::bevelled, .edge = 1.6, .depth = .6, .ambient = .8, .diffuse = .45, .gloss = .05, .rim = .6};
    const Paint stone = down(y - h * 1.5, y, {{0, hour.rockLight}, {1, mix(hour.rockLight, hour.rockShade, .5)}});
    // The dark inner wall goes in first, so that the gaps between the columns show shadow.
    figure.add(marble, plate(x - width * .46, y - h, width * .92, h, 1),
               mix(hour.rockShade, hour.night ? 0xff9a40 : 0x3a5a8a, .5));
    // The first column starts at -.45 of the width and the last ends at .45, so the row is
    // centred.
    for (int i = 0; i < 6; i++)
        figure.add(marble, plate(x - width * .45 + i * width * .167, y - h, width * .065, h, 1), stone);
    figure.add(marble, plate(x - width * .52, y - h * .12, width * 1.04, h * .14, 1), stone);
    figure.add(marble, plate(x - width * .5, y - h * 1.12, width, h * .16, 1), stone);
    figure.add(marble, facet({{x - width * .53, y - h * 1.1}, {x, y - h * 1.56}, {x + width * .53, y - h * 1.1}}),
               stone);
    figure.add(marble, facet({{x - width * .36, y - h * 1.16}, {x, y - h * 1.44}, {x + width * .36, y - h * 1.16}}),
               hour.night ? 0xa0502c : clay);
}

static void beacon(Figure& figure, Point foot, double height, const TimeOfDay& hour) {
    const double w = height * .3, x = foot.x, top = foot.y - height;
    const Matter stone{.relief = Relief::bevelled,
                       .edge = 3,
                       .depth = .6,
                       .ambient = .72,
                       .diffuse = .5,
                       .gloss = .05,
                       .rim = .8,
                       .bump = .6};
    // Nine courses of stone, with the joints of every odd one shifted by half a stone. At height
    // 50 a course is about 5.6 high and a stone 6 wide, so the shift is 3.
    Drawing courses = [&](cairo_t* c) {
        for (int i = 0; i < 9; i++) {
            double y = top + height * i / 9;
            drawn(curve({{x - w, y}, {x + w, y}}), alpha(hour.rockShade, .7), 1)(c);
            for (int k = -2; k <= 2; k++)
                drawn(curve({{x + (k + (i & 1) * .5) * w * .4, y}, {x + (k + (i & 1) * .5) * w * .4, y + height / 9}}),
                      alpha(hour.rockShade, .5), .8)(c);
        }
    };
    figure.add(stone, facet({{x - w * .5, foot.y}, {x - w * .38, top}, {x + w * .38, top}, {x + w * .5, foot.y}}),
               down(top, foot.y, {{0, hour.rockLight}, {1, mix(hour.rockLight, hour.rockShade, .6)}}), courses);
    figure.add(stone, plate(x - w * .52, top - 3, w * 1.04, 7, 1.5), hour.rockLight);
    // The fire comes before the bronze bowl, which then covers its base.
    if (hour.night) bonfire(figure, {x, top - 5}, w * .9, height * .55, .4);
    figure.add(matter::cast(metal::oldBronze), blob({{x - w * .5, top - 12, corner},
                                                     {x + w * .5, top - 12, corner},
                                                     {x + w * .22, top - 2},
                                                     {x - w * .22, top - 2}}));
}

static void buildings(Layer& scene, const TimeOfDay& hour) {
    // The town is drawn on its own canvas and reaches the scene only with the `put` below.
    Figure town(scene, {0, 0, sceneWidth, sceneHeight});
    town.light = hour.nearLight;
    temple(town, {246, 196}, 84, hour);
    beacon(town, {322, 214}, 50, hour);
    beacon(town, {690, 222}, 54, hour);
    beacon(town, {604, 292}, 28, hour);
    const Matter wall{
        .relief = Relief::bevelled, .edge = 2, .depth = .6, .ambient = .8, .diffuse = .45, .gloss = .05, .rim = .6};
    // `x` is the left edge and `y` the foot, so a house grows upwards from `y`.
    struct House {
        double x, y, w, h;
        bool dome;
    };
    for (House k : {House{752, 206, 34, 26, true},
                    {786, 204, 26, 36, false},
                    {812, 200, 36, 24, false},
                    {736, 214, 22, 20, false},
                    {848, 196, 28, 34, true}}) {
        // The dome is centred on the top of the wall and added before it, so the wall hides its
        // lower half.
        if (k.dome)
            town.add(matter::enamel, oval({k.x + k.w / 2, k.y - k.h}, k.w * .36, k.w * .34),
                     hour.night ? 0x2a4a9a : 0x2a84dc);
        town.add(wall, plate(k.x, k.y - k.h, k.w, k.h, 2),
                 down(k.y - k.h, k.y, {{0, hour.rockLight}, {1, mix(hour.rockLight, hour.rockShade, .5)}}));
        for (int i = 0; i < 2; i++)
            town.mark(plate(k.x + k.w * (.2 + i * .4), k.y - k.h * .66, k.w * .17, k.h * .3, 1.4),
                      hour.night ? 0xffb84a : 0x2a5a9a);
    }
    town.canvas.put(scene);
    // The glow follows the `put`, so that it falls over the finished buildings. Its places are
    // written out by hand to match the beacons: the one at {322, 214} is 50 high, so its glow at
    // 152 is 12 above its top. Move a beacon and its glow must move too. The x of 604 also selects
    // the smaller radius.
    if (hour.night)
        for (Point at : {Point{322, 152}, {690, 156}, {604, 258}})
            glowSpot(scene, at, at.x == 604 ? 50 : 96, {0xff9a40, .7});
}

// The game's own ship, small on the water.
static void shipAtSea(Layer& scene, const TimeOfDay& hour) {
    // `at` is where the point {75, 60} of the ship's picture lands. For size .62 the picture's
    // origin therefore goes to {389.5, 280.8}.
    struct Place {
        Point at;
        double size;
    };
    for (Place place : {Place{{436, 318}, .62}, Place{{572, 318}, .26}}) {
        placed(
            [&](cairo_t* c) {
                // The vessel has its own layer, so the night tint darkens only the ship and not
                // the sea behind it.
                Layer vessel = drawnSymbol(c, ship);
                if (hour.night) tint(vessel, filled({0x141a4a, .55}));
                vessel.put(c);
            },
            place.at - Point{75, 60} * place.size, place.size)(scene);
    }
}

// A white village on its cape, in three steps of limestone above the surf.
static Layer nearSide(Layer& scene, const TimeOfDay& hour) {
    // Only a strip 250 wide is drawn. `scene` uses it for the left side and mirrored for the
    // right.
    Figure figure(scene, {0, 0, 250, sceneHeight});
    figure.light = hour.nearLight;
    const Colour lit = hour.night ? 0xc8b8e8 : 0xfffaf0, warm = hour.night ? 0xffb070 : 0xffe4a8, shade = hour.night ? 0x4c4890 : 0xa8b8d8;
    const Colour window = hour.night ? 0xffc050 : 0x2468b8, dome = hour.night ? 0x4468d0 : 0x2080e8;
    const Matter wall{.relief = Relief::bevelled, .edge = 2, .depth = .6, .ambient = .82, .diffuse = .42, .gloss = .04, .rim = .6};
    // `x` is the left edge and `foot` the ground line. The light runs from left to right across
    // the wall. A house with `w` 46 and `h` 42 on 197 has its wall top at 155, and its dome
    // reaches about 26 higher.
    const auto house = [&](double x, double foot, double w, double h, bool domed) {
        if (domed) figure.add(matter::enamel, blob({{x + 3, foot - h, corner}, {x + w * .2, foot - h - w * .42}, {x + w / 2, foot - h - w * .56},
                                                    {x + w * .8, foot - h - w * .42},
                                                    {x + w - 3, foot - h, corner}}),
                                                        along({x, 0}, {x + w, 0}, {{0, mix(dome, white, .5)}, {.5, dome}, {1, dome * .5}}));
        figure.add(wall, plate(x, foot - h, w, h, 3), along({x, 0}, {x + w, 0}, {{0, lit}, {.7, mix(lit, shade, .35)}, {1, shade}}));
        figure.mark(plate(x, foot - h, w, 3.4, 1.6), warm);
        figure.mark(blob({{x + w * .2, foot, corner}, {x + w * .2, foot - h * .44}, {x + w * .33, foot - h * .54}, {x + w * .46, foot - h * .44},
                          {x + w * .46, foot, corner}}), window);
        figure.mark(plate(x + w * .62, foot - h * .66, w * .2, h * .24, 2), window);
        if (hour.night) figure.shine({x + w * .5, foot - h * .4}, w * .6, {0xffb050, .5});
    };
    // The steps of the cape, from the highest to the lowest.
    for (const auto& [edge, top, foot] : {std::tuple{56., 196., 340.}, {76., 314., 440.}, {100., 416., 590.}}) {
        // Each step begins above the foot of the one before, 314 against 340 and 416 against 440.
        // As they are added from the highest down, the lower step covers that seam.
        figure.add(matter::stone, blob({{-30, top, corner}, {edge - 12, top, corner}, {edge, top + 10}, {edge - 6, lerp(top, foot, .5)},
                                        {edge + 8, foot, corner}, {-30, foot, corner}}),
                   along({0, top}, {edge, foot}, {{0, mix(lit, warm, .3)}, {.6, mix(lit, shade, .4)}, {1, shade}}),
                   [&](cairo_t* c) {  // broken in upright planes, every other one in the sun
            for (int i = 0; i < 8; i++) {
                // `i * 3 % 4` runs 0, 3, 2, 1 and repeats, so the planes bend at .3, .66, .54 and
                // .42 of the height and neighbours don't break in one line.
                const double x = -24 + i * 17, high = foot - top, bend = top + high * (.3 + .12 * (i * 3 % 4));
                const auto plane = [&](double from, double to) {
                    return facet({{x + from, top}, {x + to, top}, {x + to + 7, bend}, {x + to + 1, foot}, {x + from - 3, foot}, {x + from + 5, bend}});
                };
                // Of every 17 across the top, 9 are lit and 5 shaded, and the last 3 keep the bare
                // stone.
                painted(plane(0, 9), down(top, foot, {{0, {0xffffff, .7}}, {1, {0xffffff, .15}}}))(c);
                painted(plane(9, 14), alpha(shade * .8, .5))(c);
                painted(facet({{x + 5, bend}, {x + 14, bend - 5}, {x + 18, bend + 9}, {x + 7, bend + 14}}), alpha(shade, .55))(c);
            }
        });
        figure.mark(plate(-30, top - 1, edge + 20, 6, 3), warm);
        for (double x = 4; x < edge; x += 17) greenLeaf(figure, {x, top + 4}, {x + 5, top + 20}, 5, hour.night ? LeafColours{0x0c2430, 0x2c6a60} : summerGreen);
    }
    // The houses' feet at 197, 315 and 417 lie 1 below the tops of the steps, so no gap shows.
    // They come after all steps, or the rock would cover them.
    house(2, 197, 46, 42, true);
    house(-8, 315, 36, 46, false), house(30, 315, 34, 32, true);
    house(4, 417, 50, 40, false);
    // Surf at the foot.
    figure.add(matter::glass, blob("-20,470 | 30,462 80,474 130,466 200,480 | 200,600 | -20,600 |"),
               down(462, 570, hour.night ? Tones{0x2c88b8, 0x0c2c68} : Tones{0x58f0e8, 0x0c88c8}));
    // The foam follows the water, so that it lies on its surface, with the first line close to the
    // water's upper edge.
    foam(figure, "-10,470 20,463 52,471 84,474 118,468", 9, 4);
    foam(figure, "-10,498 30,492 70,500 120,496", 6, 7);
    const Colour petals = hour.night ? 0x9a2c70 : 0xff4a9c;
    for (double start : {46., 20.}) {
        // The vines start at -8, above the picture, so their cut ends don't show. The second ends
        // higher, at 98 instead of 108.4.
        const Line vine{{start, -8}, {start - 8, 44}, {start - 2, 90 + start * .4}};
        sprig(figure, vine, 20, hour.night ? LeafColours{0x0c2430, 0x2c6a60} : summerGreen);
        int index = 0;
        for (Point at : placesAlong(vine, 30)) {
            // Blossoms alternate, 7 to the right for even places and 5 to the left for odd ones.
            // The index also goes to `blossom`.
            blossom(figure, {at.x + (index & 1 ? -5 : 7), at.y + 4}, 10, petals, 5, index);
            ++index;
        }
    }
    // A member of a local object isn't moved by a plain return, so the move is spelled out.
    // `figure` isn't used after it.
    return std::move(figure.canvas);
}

// Paints from far to near, and each step relies on the ones before it: sky, sea, cliffs,
// buildings, ships, mist, then the villages in front. `freeGames` selects night.
void scene(cairo_t* under, bool freeGames) {
    const TimeOfDay& hour = freeGames ? night : day;
    // The whole picture is built on this layer and reaches `under` only at the end, so mist and
    // grading don't touch what was there before.
    Layer scene(under, {0, 0, sceneWidth, sceneHeight});
    sky(scene, hour.sky, {hour.lampAt, hour.lamp, hour.night ? .25 : .75},
        {.colour = hour.cloud, .amount = hour.night ? .3 : .52, .stretch = 3.4, .lowest = 320, .seed = 27});
    if (hour.night) stars(scene, 420, 330, 6);
    sea(scene, {.horizon = horizon,
                .bottom = sceneHeight,
                .far = hour.seaFar,
                .near = hour.seaNear,
                .lamp = hour.lampAt,
                .light = hour.night ? 0xffb070 : white,
                .strength = hour.night ? .55 : .9});
    // A fixed seed gives the same plants on every call.
    SeededRandom random(14);
    // Listed from the haziest to the clearest, with the feet moving down from 326 to 410, so
    // nearer cliffs cover farther ones. A new cliff belongs at the place its haze gives it.
    for (Cliff k : {Cliff{-1, 92, 276, 326, .72}, Cliff{1, 60, 286, 327, .66}, Cliff{1, 110, 282, 336, .4},
                    Cliff{-1, 140, 206, 346, .32}, Cliff{1, 190, 214, 356, .2}, Cliff{-1, 250, 236, 398, .05},
                    Cliff{1, 290, 250, 410, 0}})
        cliff(scene, random, k, hour);
    buildings(scene, hour);
    shipAtSea(scene, hour);
    // Lies over cliffs, town and ships but under the near villages, which stay clear and so look
    // closer.
    mist(scene, 290, 350, hour.haze, .3, 36);
    nearSide(scene, hour).put(scene);
    // The capture draws the village once, when the lambda is made, and keeps that layer for as
    // long as the shape lives.
    mirrored(Shape{[&, side = nearSide(scene, hour)](cairo_t* c) { side.put(c); }}, sceneWidth / 2)(scene);
    motes(scene, hour.night ? 110 : 40, {0, 100}, {960, 560}, {hour.lamp, 0xffffff}, hour.night ? 4 : 3);
    grade(scene, .22, 1.1, hour.night ? .4 : .22);
    // Comes after the grading, so the helmswoman keeps her own colours and stands in front of
    // everything else.
    placed(cheering(helmswomanCheers, 0x1c0c10), {-39, 276}, .66)(scene);
    scene.put(under);
}

}  // namespace art::slot_gelvanor
