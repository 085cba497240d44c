// The background of the reels: clouds over islands and, in free games, an airfield by night.
#include "media/parts/Cheering.h"
#include "media/parts/Ground.h"
#include "media/parts/Masonry.h"
#include "media/parts/Scenery.h"
#include "media/slots/games/slot_jurrevain/Symbols.h"

namespace art::slot_jurrevain {

// Builds a bank from 13 overlapping discs on a canvas of its own, so that the blur softens the
// cloud and not what is already in the scene.
void cloudBank(Layer& scene, Point middle, double size, Colour light, Colour shade) {
    // The seed comes from the place, so a cloud looks the same whenever the scene is drawn again.
    // Two banks whose x and y have the same sum get the same outline: {30, 132} gives 162.
    SeededRandom random(int(middle.x + middle.y));
    Figure cloud(scene, Area{middle.x, middle.y, 0, 0}.grown(size * 1.6));
    cloud.contact.strength = .12;
    for (int i = 0; i < 13; i++) {
        // Discs are largest in the middle, .42 of the size, and shrink to .22 at the ends, which
        // gives the bank its rounded outline.
        const double off = random.between(-1, 1), radius = size * (.42 - .2 * std::abs(off));
        // Later discs sit lower and cover the earlier ones, so the front of the cloud is at its
        // foot. At size 100 the last disc starts 31 below the first before its radius lifts it.
        const Point at = middle + Point{off * size, i * size * .026 - radius * .6};
        // The bright centre is shifted up and to the left, which leaves the shade on the lower
        // right of each puff.
        cloud.mark(disc(at, radius), around(at - Point{radius, radius} * .35, radius * 1.5, {{0, light}, {.55, light}, {1, shade}}));
    }
    blur(cloud.canvas, .7);
    cloud.canvas.put(scene);
}

// A house as it is seen from the air: a white wall under a red roof.
static void house(Figure& town, Point foot, double size) {
    const auto placed = [&](const Shape& shape) { return moved(scaled(shape, {0, 0}, size, size), foot); };
    // The shadow falls to the right, on the same side as the darker wall and gable below.
    town.mark(placed(facet("0,2 22,-4 22,2 4,8")), {0x0c3048, .4});
    town.add(matter::lacquer(1), placed(facet("-9,-9 7,-9 7,2 -9,2")), 0xfff8ec, painted(placed(together({plate(-6, -5, 3, 4), plate(1, -5, 3, 4)})), 0x3870a0));
    town.add(matter::lacquer(1), placed(facet("7,-9 13,-13 13,-2 7,2")), 0xc8b8b0);
    town.add(matter::lacquer(1), placed(facet("-11,-8 -4,-17 12,-17 8,-8")), 0xf05838);
    town.add(matter::lacquer(1), placed(facet("8,-8 12,-17 15,-12")), 0xa02c20);
}

// The boat is built around a point near its waterline; the wake goes down first so that the hull
// covers its middle.
static void sailingBoat(Figure& sea, Point at, double size) {
    const auto placed = [&](const Shape& shape) { return moved(scaled(shape, {0, 0}, size, size), at); };
    sea.mark(placed(blob("-12,3 | 14,0 40,8 | 12,7")), {0xffffff, .6});
    sea.add(matter::lacquer(1), placed(blob("-13,-2 | 12,-3 | 6,4 -9,4 |")), 0xc85828);
    sea.add(matter::cloth, placed(facet("-1,-4 -1,-28 13,-6")), white);
    sea.add(matter::cloth, placed(facet("-3,-4 -3,-24 -11,-5")), 0xffd868);
}

// Harbour towns on both coasts, with surf along the sand, and the shadows of clouds.
static void coast(Layer& scene) {
    Figure land(scene);
    for (const double side : {0., 1.}) {
        const auto placed = [&](const Shape& shape) { return side > 0 ? mirrored(shape, 480) : shape; };
        // The line begins and ends at x -20, outside the picture, so the closing edge of the land
        // is not seen.
        const Line shore = "-20,178 | 40,176 84,190 66,222 92,252 74,290 104,320 70,352 44,392 62,420 20,452 -20,460 |";
        // The two strokes lie under the land, which hides their inner halves: 17 of shallow water
        // and 6.5 of white surf remain outside the sand.
        land.mark(drawn(placed(blob(shore)), {0x90fff0, .55}, 34));
        land.mark(drawn(placed(blob(shore)), {0xffffff, .9}, 13));
        // The green runs across the whole width of the picture, from 0 to 960, so the two coasts
        // show different parts of the same change of tone.
        land.add(matter::paper, placed(blob(shore)), 0xffe8b0,
                 all({painted(placed(blob("-30,170 | 30,184 66,198 50,224 74,254 58,290 82,320 54,342 28,382 40,410 -30,440 |")),
                              along({0, 180}, {960, 440}, {0x98dc58, 0x48a848})),
                                                                  painted(placed(together({oval({14, 226}, 16, 8), oval({20, 372}, 14, 8)})), 0xe8e070)}));
        // Mirrors a point where placed mirrors a whole shape. Houses and boats go through this
        // one, so they keep their own direction, and the houses are shaded from the same side on
        // both coasts.
        const auto place = [&](double x, double y) { return Point{side > 0 ? 960 - x : x, y}; };
        const double lower = side * 26;  // keeps the two coasts from being mirror images
        // The houses go from far to near, growing from 1.5 to 2.7, so that a nearer one covers the
        // one behind it.
        for (const auto& [x, y, size] : {std::tuple{52., 216., 1.5}, {20., 262., 2.1}, {66., 330., 2.3}, {22., 392., 2.7}}) house(land, place(x, y + lower),
            size);
        for (const auto& [x, y, size] : {std::tuple{16., 214., 9.}, {60., 256., 11.}, {24., 312., 13.}, {50., 372., 13.}, {6., 340., 15.}})
            land.add(matter::leaf, together({disc(place(x, y + lower), size), disc(place(x + size * .8, y + lower + 3), size * .7)}), 0x2c8838);
        land.add(matter::wood, placed(wire("70,352 106,362", 6)), 0xb87c48);
        for (const auto& [x, y, size] : {std::tuple{88., 400., 1.}, {34., 478., 1.3}, {108., 232., .7}}) sailingBoat(land, place(x, y), size);
    }
    // The shadows come after both coasts, so they can darken land and water alike.
    for (const Point at : Line("40,300 922,230 30,470")) land.smudge(oval(at, 44, 15), {0x0c3868, .3}, 6);
    place(scene, land.canvas, 1);
}

static void runway(Layer& scene, double horizon) {
    // The vanishing point of the runway: the paving narrows to it, and the lamps are placed on
    // lines that start from it.
    const Point far{480, horizon};
    painted(facet({far, {1500, 570}, {-540, 570}}), down(horizon, 570, {0x383858, 0x1c1c38}),
            cobbles({.horizon = horizon, .bottom = 570, .light = {0x8088c0, .3}, .shade = {0x080818, .5}, .size = 2}))(scene);
    // A spread of 1020 follows the edges of the paving, which reach from -540 to 1500 around 480;
    // the two wider rows lie out on the field.
    for (const double spread : {1020., 2000., 4400.})
        for (double near = .05; near < 1; near *= 1.13)
            for (const double side : {-1., 1.}) {
                const Point at = between(far, {480 + side * spread, 570}, near);
                const Colour lamp = spread < 1100 ? 0xffc048 : spread < 2100 ? 0x48a8ff : 0x58ff98;
                // The glow and the lamp grow with nearness: the glow from about 12 at the far end
                // to nearly 60 at the near one.
                glowSpot(scene, at, 10 + 50 * near, alpha(lamp, .8));
                painted(disc(at, 1.4 + 7 * near), mix(lamp, white, .7))(scene);
            }
    // The two beams rise from x 40 and x 920 and lean inwards. They are added to the sky as light,
    // not painted over it.
    for (const double side : {-1., 1.}) {
        const Point foot{480 + side * 440, horizon + 6};
        added(painted(facet({foot, {480 + side * 250, -10}, {480 + side * 120, -10}}), fading(foot, 380, {0xd8ecff, .6})))(scene);
    }
}

// A lighthouse of hewn stone on one side; on the other the hangar stands open, and all its light lies on the wet field.
static void airfield(Layer& scene) {
    // The beam and the lamp share this point. The beam is drawn before the tower, so the lantern
    // covers the place where it starts.
    const Point lamp{40, 138};
    added(painted(facet({lamp, {760, -10}, {760, 90}}), along(lamp, {760, 40}, {{0, {0xfff0b0, .9}}, {1, {0xfff0b0, 0}}})))(scene);
    Figure field(scene);
    // The tower narrows from 64 at its foot to 40 at the top, and its red bands are laid over the
    // courses of stone.
    field.add(matter::stone, facet("8,470 20,176 60,176 72,470"), along({8, 0}, {72, 0}, {0xe8e4ff, 0x9098d0, 0x38407c}),
              all({ashlar({0, 170, 80, 300}, 24, 3), painted(together({plate(0, 226, 90, 44), plate(0, 330, 90, 50)}), {0xd82c40, .8})}));
    for (const double y : {196., 290., 400.}) field.mark(blob({{34, y + 22, corner}, {34, y + 6}, {40, y}, {46, y + 6}, {46, y + 22, corner}}), 0xffd060);
    field.add(matter::lacquer(3), together({plate(4, 166, 72, 11, 3), blob("14,118 | 40,92 66,118 |")}), 0x303c78);
    for (double x = 8; x <= 72; x += 9) field.add(matter::cast(metal::silver), wire({{x, 152}, {x, 168}}, 2));
    field.add(matter::cast(metal::silver), wire("6,152 74,152", 3));
    field.add(matter::glass, plate(20, 118, 40, 48, 3), down(118, 166, {0xffffff, 0xffd860}),
              drawn(together({curve("33,116 33,168"), curve("47,116 47,168")}), 0x303c78, 3));
    field.lamp(lamp, 62, {0xffe890, .9});
    field.add(matter::stone, blob("844,470 | 844,322 | 860,256 912,226 980,222 | 980,470 |"), down(222, 470, {0x98a8e8, 0x303c80}), [](cairo_t* c) {
        for (double x = 846; x < 980; x += 11) drawn(curve({{x, 220}, {x, 480}}), {0x141c50, .5}, 2)(c);
    });
    // The warm light is centred inside the doorway and darkens outwards, so the hangar seems lit
    // from within.
    field.mark(blob("862,470 | 862,330 | 876,280 920,250 980,248 | 980,470 |"), around({930, 340}, 170, {0xfff8d0, 0xffc068, 0xa85830}));
    for (const double x : {890., 938.}) {
        field.mark(wire({{x, 250}, {x, 276}}, 2), 0x301810);
        field.add(matter::lacquer(2), facet({{x - 13, 288}, {x - 5, 275}, {x + 5, 275}, {x + 13, 288}}), 0x208848);
        field.mark(oval({x, 290}, 8, 5), 0xffffff);
    }
    for (int i = 0; i < 4; i++) field.add(matter::cast(metal::silver),
                                          wire({{874. + i * 9, 308}, {874. + i * 9, 326. + i % 2 * 7}}, 3.4));  // tools on the wall
    field.outline({0x080c28, .95});
    place(scene, field.canvas, 4);
    // The plane has a figure of its own because its outline is set apart from that of the
    // buildings. It is placed after them, so it stands in front of the open hangar.
    Figure plane(scene);
    biplane(plane, {931, 420}, .4, 0, .2);
    plane.outline({0x141020, .95}, 1.3);
    place(scene, plane.canvas, 4);
    // Rocks at the lighthouse's foot, and the wet field before the hangar.
    Figure ground(scene);
    // The tower and the hangar are cut off at y 470. The rocks and the field begin a little higher
    // and are put down last, which hides those straight edges.
    ground.add(matter::stone, blob("-20,600 | -20,462 | 8,452 26,464 44,454 66,466 84,458 104,478 116,600 |"), down(452, 560, {0x98a0d8, 0x2c3068}));
    ground.mark(blob("830,600 | 838,468 | 980,464 | 980,600 |"), down(464, 560, {0x8c6870, 0x1c2050}));
    ground.canvas.put(scene);
    // Reflections under the hangar and the lighthouse, in the colours of their light. Seven flat
    // ovals step down by 7 and narrow from 40 to 22, while the sine pushes them sideways by up to
    // 8 as if on ripples.
    for (const auto& [x, colour] : {std::pair{920., 0xffc068u}, {40., 0xffe890u}})
        for (int i = 0; i < 7; i++) painted(oval({x + 8 * std::sin(i * 2.3), 478. + i * 7}, 40. - i * 3, 2.2), {colour, .55})(scene);
}

void scene(cairo_t* under, bool freeGames) {
    // The sky, the sea and the runway must share this height, or a seam would show where they
    // meet.
    const double horizon = 170;
    const SunOrMoon sun{{210, 34}, freeGames ? 0x88a8f0u : 0xfff8d0u, .7};
    // The picture is built on a layer and put down at the end, so that grade can work on the
    // finished background.
    Layer scene(under, {0, 0, sceneWidth, sceneHeight});
    sky(scene, freeGames ? Tones{0x080c30, 0x38306c, 0x38306c, 0x38306c} : Tones{0x2080e8, 0xc8ecff, 0xc8ecff, 0xc8ecff}, sun,
        {.colour = freeGames ? 0x303868u : 0xffffffu, .amount = .25, .lowest = horizon});
    if (freeGames) stars(scene, 130, 150), fullMoon(scene, sun.at, 22);
    // The place and the halo of the sun or moon are passed on, so that the light on the water
    // belongs to the one in the sky.
    sea(scene, {.horizon = horizon, .bottom = sceneHeight, .far = freeGames ? 0x101840u : 0x2070d0u,
                .near = freeGames ? 0x080c24u : 0x18b8d0u, .lamp = sun.at, .light = sun.halo});
    // The free games replace the coasts and clouds completely; the runway goes first because the
    // airfield stands on it.
    if (freeGames) runway(scene, horizon), airfield(scene);
    else {
        coast(scene);
        // Clouds lower in the sky are larger: y 84 gives 68.4 and y 136 gives 73.6.
        for (const Point at : Line("30,132 270,84 700,88 930,136")) cloudBank(scene, at, 60 + at.y / 10, white, 0xa8c4f0);
    }
    Figure air(scene);
    if (!freeGames) {  // a plane, and the letters that fall from its mailbag
        biplane(air, {872, 68}, .76, .2, 0);
        // The height is used as an angle only to give each letter a different tilt.
        for (const Point at : Line("30,296 20,252 36,208 930,326 942,282 926,238")) envelope(air, at, 15, at.y * .1);
        // The letters shrink from 20 to 11.6 along the list and turn by .7 more each time, as if
        // tumbling away from the plane.
        for (int i = 0; const Point at : Line("760,76 724,48 690,72 652,40 618,58 60,40 118,58")) envelope(air, at, 20 - i * 1.4, i * .7 - .4), i++;
    }
    air.outline({0x141830, .7}, .8);
    air.canvas.put(scene);
    // The grading comes before the two aviators, so their colours stay as they are in the win
    // pictures.
    grade(scene, .16, 1.06, .08);
    placed(cheering(pilotCheers, 0x241008), {-31, 276}, .66)(scene);
    placed(cheering(operatorCheers, 0x240c10), {815, 313}, .55)(scene);
    scene.put(under);
}

}  // namespace art::slot_jurrevain
