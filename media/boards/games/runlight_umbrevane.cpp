// Slate roofs under racing clouds, and a golden weathercock.
#include "media/boards/Award.h"
#include "media/boards/lights/LightArt.h"
#include "media/lobby/tiles/GameTile.h"
#include "media/paint/Noise.h"
#include "media/parts/Scenery.h"
#include "media/parts/Wings.h"

namespace art::runlight_umbrevane {

// The cloud is built around {0, 0}, then scaled and only then moved, so size does not shift its
// position. At size 1 it reaches from 47 units left of the point to 48 right of it, and its flat
// underside lies 27 below.
static Shape cloudAt(Point at, double size) {
    return moved(scaled(together({disc({-28, 8}, 19), disc({-6, -10}, 25), disc({22, 0}, 19), disc({34, 12}, 14),
                                  plate(-30, 8, 64, 19, 8)}), {}, size, size), at);
}

static void sleepyFace(Figure& figure, Point at, Colour line) {
    // Angles run clockwise from the right, as y points down, so an arc from .3 to pi - .3 is the
    // lower part of a circle. That gives closed lids here and a smile below.
    for (const double side : {-9., 9.}) figure.mark(drawn(arc(at + Point{side, -4}, 4.4, .3, pi - .3), line, 2.2));
    figure.mark(drawn(arc(at + Point{0, 4}, 8, .5, pi - .5), line, 2.2));
}

static void sun(Figure& figure) {
    figure.add(matter::lacquer(3), star({50, 50}, 12, 50, 30), around({50, 50}, 50, {0xffd040, 0xff7a14, 0xe8400c}));
    figure.add(matter::wax, disc({50, 50}, 28), around({42, 40}, 42, {0xfffff0, 0xffe060, 0xffa020}));
    sleepyFace(figure, {50, 51}, 0x9a3c06);
}

static void moon(Figure& figure) {
    figure.add(matter::pearl, blob("60,3 | 24,14 6,50 26,88 62,97 92,76 | 62,76 42,56 42,26"), down(0, 100, {0xffffff, 0xc8dcff, 0x7a94e0}));
    figure.mark(drawn(arc({27, 46}, 5, .3, pi - .3), 0x2a3478, 2.2));
    for (const auto& [at, size] : {std::pair{Point{64, 30}, 8.}, {{84, 44}, 10.}, {{66, 58}, 6.}})
        figure.add(matter::lacquer(2), star(at, 4, size, size * .36), 0xffffff);
}

static void cloud(Figure& figure) {
    // The drops start at 68 and the cloud's underside lies at about 69.5, so the cloud, added
    // afterwards, hides their upper ends.
    for (const double x : {30., 52., 74.}) figure.add(matter::glass, leaf({x + 3, 68}, {x - 5, 96}, 4.6), 0x3aa0ff);
    figure.add(matter::wax, cloudAt({50, 42}, 1.02), down(8, 70, {0xffffff, 0xe0e8ff, 0x98a8d8}));
    sleepyFace(figure, {50, 47}, 0x3a4478);
}

static void thunderbolt(Figure& figure) {
    figure.add(matter::wax, cloudAt({50, 30}, .88), down(0, 56, {0x8a90d0, 0x44488c, 0x242654}));
    // Added after the cloud, because the bolt starts at 30, in the middle of it, and has to strike
    // out in front.
    figure.add(matter::lacquer(3), facet("46,30 70,30 58,54 76,54 34,100 45,67 29,67"), down(30, 100, {0xffffff, 0xc8f4ff, 0x6ad0ff}));
}

static void housing(Figure& figure) {
    // The ring's outer edge at 43 covers the star's inner corners at 42, so only the eight points
    // stick out.
    figure.add(matter::chased(metal::silver, 5), star({50, 50}, 8, 52, 42));
    figure.add(matter::cast(metal::brass), ring({50, 50}, 43, 38));
}

// ---------------------------------------------------------------- the town

// Many kinds of roofs, as in a town that has grown for centuries: gables, hips, mansards and some spires.
static Shape roofOf(int kind, double x, double top, double eaves, double half) {
    // Measures from the roof's middle: across runs from -1 to 1 over its width, down from 0 at top
    // to 1 at the eaves. Negative values of down go above top: with top 100 and eaves 150, the
    // spire's -.7 is at 65.
    const auto at = [=](double across, double down) { return LinePoint(x + across * half, top + down * (eaves - top)); };
    if (kind == 1) return facet({at(-.4, .12), at(.4, .12), at(1, 1), at(-1, 1)});
    if (kind == 2) return facet({at(-.5, .1), at(.5, .1), at(.82, .45), at(1, 1), at(-1, 1), at(-.82, .45)});
    if (kind == 3) return facet({at(0, -.7), at(.16, .1), at(.52, .62), at(1, 1), at(-1, 1), at(-.52, .62), at(-.16, .1)});
    // Kind 0 and any other value get a plain gable.
    return facet({at(0, 0), at(1, 1), at(-1, 1)});
}

static void house(Layer& scene, double x, double top, double width, double haze) {
    const Colour air = 0x6a84c0;
    // The kind comes from the house's place and width, not from a random draw, so a street looks
    // the same each time it is painted. A noise of .7 gives int(5.53), which is 5, and 5 % 4 picks
    // kind 1. A house without haze always gets the plain gable.
    const int kind = haze > 0 ? int(noise(x * .37, width, 5) * 7.9) % 4 : 0;
    // A house of width 100 with its top at 200 has its eaves at 262. The roof reaches 54 to each
    // side and the wall only 45, so the roof hangs over by 9.
    const double eaves = top + width * .62, half = width / 2 + 4;
    // Plaster between dark timbers. The timbers lean, as in old houses.
    const Colour plasters[] = {0xd8b890, 0xd09a8c, 0x9ac0c4};
    // The plaster changes every 13 units along the street. std::abs is needed because streets may
    // begin left of 0, and a negative double must not be converted to std::size_t.
    const Colour wall = plasters[std::size_t(std::abs(x) / 13) % std::size(plasters)];
    // The wall starts 2 units above the eaves so that no gap opens under the roof, which is
    // painted later. Its fixed height of 640 takes it past the bottom of the scene.
    painted(plate(x - width / 2 + 5, eaves - 2, width - 10, 640),
            down(eaves, eaves + width * 1.1, {{0, mix(wall * .45, air, haze)}, {.3, mix(wall, air, haze)}, {1, mix(wall * .4, air, haze)}}), [=](cairo_t* c) {
        const Colour timber = mix(0x241820, air, haze);
        const double bay = width * .2, storey = width * .36;
        for (double beam = x - width * .4; beam < x + width * .5; beam += bay) painted(plate(beam - 2.5, eaves, 5, 200), timber)(c);
        // The cross beams are twice as wide as the house and count on painted to keep them inside
        // the wall.
        for (double y = eaves + width * .34; y < 640; y += storey) {
            painted(plate(x - width, y, 2 * width, 5), timber)(c);
            for (const double side : {-1., 1.}) drawn(curve({{x + side * width * .4, y}, {x + side * width * .2, y + storey}}), timber, 4)(c);
        }
    })(scene);
    // The chimney comes before the roof, so the slates hide its foot. A spire gets none, as its
    // narrow roof would leave the chimney standing in the air.
    if (kind != 3) {
        painted(plate(x + width * .2, top + 8, width * .1, width * .4), mix(0x4a3440, air, haze))(scene);
        painted(plate(x + width * .18, top + 4, width * .14, 6, 1), mix(0x6a5060, air, haze))(scene);
    }
    const Colour slate = kind == 1 ? 0xc46a74u : kind == 2 ? 0x5aa8a8u : 0x7c90d8u;
    painted(roofOf(kind, x, top, eaves, half),
            along({x - width / 2, 0}, {x + width / 2, 0}, {{0, mix(slate, air, haze)}, {1, mix(slate * .3, air, haze)}}), [=](cairo_t* c) {
                // Rows start 54 units above top, because a spire rises higher than top. Odd rows
                // shift by 6, half a slate, and row & 1 also works for the negative rows. The
                // lines fade with the haze.
                for (int row = -6; row * 9 < eaves - top; ++row)
                    for (double at = x - width / 2 + (row & 1) * 6; at < x + width / 2 + 6; at += 12)
                        drawn(arc({at, top + row * 9.}, 6, 0, pi), {0x0a0e20, .45 * (1 - haze)}, 1.2)(c);
            })(scene);
    if (kind == 2)
        for (const double side : {-.22, .22}) {
            // Two dormers sit .68 of the way down the roof, where the lower slopes of kind 2 are
            // wide enough to carry them.
            const Point at{x + side * width, lerp(top, eaves, .68)};
            painted(facet({at + Point{0, -width * .12}, at + Point{width * .09, -width * .03}, at - Point{width * .09, width * .03}}),
                    mix(slate * 1.2, air, haze))(scene);
            painted(plate(at.x - width * .06, at.y - width * .04, width * .12, width * .12, 1), mix(0xffd060, air, haze))(scene);
        }
    // The star sits at .76 of the roof's height above top, a little over the spire's tip at .7.
    if (kind == 3) painted(star({x, top - (eaves - top) * .76}, 4, width * .06, width * .03), mix(0xffd880, air, haze))(scene);
    for (const double side : {-.2, .2}) {
        const Point at{x + side * width, eaves + width * .2};
        // Some windows are left out. The choice depends on the place alone, so the same ones are
        // missing at each painting.
        if (noise(at.x, top) < .35) continue;
        const Area pane{at.x - width * .07, at.y - width * .1, width * .14, width * .2};
        painted(plate(pane.grown(2), 2), mix(0x241820, air, haze))(scene);
        painted(plate(pane, 2), down(pane.y, pane.y + pane.h, {{0, mix(0xfff0a0, air, haze)}, {1, mix(0xff9a30, air, haze)}}))(scene);
        drawn(together({curve({{at.x, pane.y}, {at.x, pane.y + pane.h}}), curve({{pane.x, at.y}, {pane.x + pane.w, at.y}})}), mix(0x4a2818, air, haze), 1.6)(scene);
        glowSpot(scene, at, width * .4, {0xffa030, .4});
    }
}

static void storm(Layer& scene) {
    sky(scene, {0x24408c, 0x5a80d0, 0xc0d4f8}, {{700, 210}, 0xfff0c8, .9}, {0x34447c, .6, 3.4, 520});
    rays(scene, {700, 60}, 0xffe8a0, .6, 620, 12);
    // The bow has a layer of its own so that the blur softens the bow alone, and the sky behind it
    // stays sharp. It has to be blurred before it is put on the scene.
    Layer bow(scene);  // a rainbow where the sun breaks through
    constexpr std::uint32_t colours[] = {0xff5a5a, 0xffa03c, 0xffe850, 0x60e070, 0x50a8ff, 0xa070f0};
    // The radii go down from 372 to 317 in steps of 11, while the bands are 12 wide, so neighbours
    // overlap by 1 and no sky shows between them.
    for (int i = 0; i < 6; ++i) drawn(arc({480, 520}, 372 - 11. * i, pi, 2 * pi), colours[i], 12)(bow);
    blur(bow, 4);
    bow.put(scene, .5);
    // The fixed seed gives the same street and rain every time. All draws come from one sequence,
    // so adding or removing one changes everything after it.
    SeededRandom random(8);
    // Rows go from far to near: houses grow from 70 to 138 wide and the haze falls from .6 to 0.
    // At 0 the function house makes only plain gables, so the front row has no other roofs.
    for (int row = 0; row < 3; ++row)
        for (double x = random.between(0, 40); x < 1000; x += 74 + 36 * row)
            house(scene, x, 380 + row * 56 + random.between(-24, 24), 70 + 34 * row, .6 - .3 * row);
    house(scene, 480, 392, 210, 0);
    for (int i = 0; i < 260; ++i) {
        const Point at{random.between(0, 1000), random.between(-20, 640)};
        drawn(curve({at, at + Point{-9, 26}}), {0xc8d8ff, random.between(.06, .24)}, 1.1)(scene);
    }
    Figure rose(scene, Area{320, 210, 320, 320});
    rose.add(matter::cast(metal::iron), together({ring({480, 370}, 118, 113), plate(476, 370, 8, 50)}));
    // Eight points, where the even ones reach 144 and the odd ones 130, as on a compass rose.
    for (int i = 0; i < 8; ++i)
        rose.add(matter::chased(metal::silver, 4), leaf(polar({480, 370}, i * pi / 4, 104), polar({480, 370}, i * pi / 4, i % 2 ? 130 : 144), 7));
    place(scene, rose.canvas, 4);
}

// The weathercock, of copper and gold leaf, on 190 x 190 units. Its foot stands in the middle of the lower edge.
static void cock(Figure& figure) {
    const Matter leafGold = matter::forged(metal::gold, 2), sheet = matter::forged(metal::copper, 2);
    // Takes the same spine and widths as the strand it decorates. If the two calls differ, the
    // engraved barbs no longer fit the feather.
    const auto engraved = [](const char* spine, double root, double tip) { return drawn(rungs(spine, root, tip, 15, -.7), {0x4a1c08, .6}, 1); };
    for (const char* sickle : {"78,122 50,116 28,130 20,158", "76,118 42,100 12,110 3,142", "78,112 42,76 8,82 1,116", "80,106 48,60 16,50 3,74",
                               "86,100 60,44 32,24 13,38", "92,96 74,40 54,10 33,9"}) {
        figure.add(sheet, strand(sickle, 21, 5), white, engraved(sickle, 21, 5));
        figure.add(leafGold, strand(sickle, 5, 1.4));
    }
    // The legs come before the body, which hides their upper ends.
    for (const double x : {84., 108.}) {
        figure.add(matter::cast(metal::gold), together({strand({{x + 6, 132}, {x + 2, 152}, {x + 2, 176}}, 17, 6.5),
            wire({{x - 12, 184}, {x + 2, 176}, {x + 17, 184}}, 5.5),
                                                        wire({{x + 2, 176}, {x + 4, 186}}, 5.5), strand({{x + 2, 164}, {x - 9, 160}}, 5, 1)}));
    }
    figure.add(matter::enamel, together({blob("113,26 | 112,10 121,13 124,2 134,9 140,0 148,9 157,5 156,18 | 150,27"), oval({151, 62}, 7, 13),
        oval({143, 59}, 5.6, 10)}),
               down(0, 74, {0xff6a50, 0xe01c24, 0x8a0a18}));
    figure.add(matter::cast(metal::gold), blob("60,104 | 82,98 104,78 112,48 118,28 134,20 150,26 155,40 150,58 158,84 154,112 134,134 104,146 74,134"), white,
               plumage({56, 44}, {160, 148}, 13, 10, [](Point at) { return mix(0xffb848, 0xfff6c8, noise(at.x / 9, at.y / 9)); }));
    // The hackles fall from the neck over the breast.
    for (int row = 0; row < 3; ++row)
        for (int i = 0; i < 6; ++i) {
            // Each row starts 15 lower than the last and its feathers hang 29 down, so a row
            // covers the tips of the one above it.
            const Point root{114. + 7 * i - 3 * row, 44. + 15 * row + i * 1.5};
            figure.add(row % 2 ? sheet : leafGold, leaf(root, root + Point{-12 + 4.6 * i - 3. * row, 29}, 4.6));
        }
    for (int row = 2; row >= 0; --row)  // the wing: long quills beneath, small feathers at the shoulder
        for (int i = 5; i >= 0; --i) {
            const Point root{126. - 7 * i, 84. + 4. * i}, tip = root + Point{-50. + 15 * row + 2 * i, 34. - 9 * row - 5 * i};
            figure.add(row == 1 ? leafGold : sheet, leaf(root, tip, 6.5, 3));
        }
    figure.add(matter::horn, facet("150,30 | 178,40 151,42"), 0xffd050);
    figure.add(matter::horn, facet("151,43 170,46 150,49"), 0xd88a20);
    // A dark rim, a pale iris and a pupil, which is moved 1.4 towards the beak so that the cock
    // looks ahead.
    figure.mark(disc({140, 35}, 5.6), 0x3a0c04);
    figure.mark(disc({140, 35}, 4), 0xfff2b0);
    figure.mark(disc({141.4, 35}, 2.3), 0x1c0804);
    figure.mark(strand("131,29 140,27 149,32", 2, 3.4), 0x5a1c08);
    figure.shine({132, 60}, 40, {0xfff4d0, .35});
}

// The storm breaks open over the roofs, and the weathercock stands in the first light.
static void daybreak(Layer& scene) {
    // Both the light in the sky and the rays start from this point, so they move together.
    const Point gap{330, 96};
    sky(scene, {{0, 0x141a3a}, {.2, 0x34407c}, {.36, 0xa888a8}, {.47, 0xffc070}}, {gap, 0xffe0a0, 1}, {0x222a54, .62, 3.2, 300});
    rays(scene, gap, 0xffd890, .8, 520, 12);
    SeededRandom random(5);
    // In the front row no house stands between 20 and 250, where the near roof with the
    // weathercock is painted. Skipped houses draw no random height, so moving these limits also
    // changes the heights of the houses that follow. The haze of this row ends at .02 rather than
    // 0, which keeps its mixed roofs.
    for (int row = 0; row < 3; ++row)
        for (double x = random.between(-10, 30); x < 1000; x += 66 + 34 * row)
            if (row < 2 || x < 20 || x > 250) house(scene, x, 176 + row * 32 + random.between(-14, 14), 62 + 34 * row, .62 - .3 * row);
    Figure near(scene, Area{0, 58, 420, 244});
    near.add(matter::forged(metal::copper, 4), blob("40,304 | 92,262 118,236 | 132,236 | 158,262 212,304 |"), white, [](cairo_t* c) {
        for (double y = 244; y < 304; y += 11) drawn(curve({{30, y}, {125, y + 7}, {220, y}}), {0x1c5a50, .75}, 3)(c);
    });
    near.add(matter::cast(metal::brass), together({wire("125,214 125,246", 6), disc({125, 236}, 8), plate(48, 219, 160, 6, 3)}));
    near.add(matter::forged(metal::copper, 2), together({facet("206,212 226,222 206,232"), facet("56,222 36,211 42,222 36,233")}));
    // The sketch is 148 high around 147, so its lower edge, where the foot stands, is at 221: on
    // the brass bar, which lies between 219 and 225.
    near.stamp([](cairo_t* c) { putSketch(c, cock, {128, 147}, 148, 0, {190, 190}); });
    place(scene, near.canvas, 4);
    glowSpot(scene, {190, 120}, 120, {0xffc860, .35});
}

static void vane(Figure& figure) {
    figure.add(matter::chased(metal::gold, 5), together({facet("150,5 174,56 150,45 126,56"), plate(145.5, 40, 9, 200)}));
    for (const double y : {214., 232., 250.})
        figure.add(matter::forged(metal::copper, 2), facet({{150, y}, {172, y + 20}, {172, y + 33}, {150, y + 14}, {128, y + 33}, {128, y + 20}}));
    figure.add(matter::cast(metal::gold), disc({150, 150}, 15));
}

TileLook tile();

Gallery gallery(const boards::BoardSpec& spec, std::size_t) {
    // Nothing in the look depends on spec, so it is built once and serves every later call.
    static const LightLook look{{"runlight_umbrevane", 0x44558c, 0x222a50, 0xffe14a, &metal::silver, {}, {}, typeface::saloon},
                                {sun, moon, cloud, thunderbolt}, housing, storm, daybreak, {{0x1c2a8a, 0x4a7cf0, 0xb8dcff, 0xffffff}, 16}};
    Gallery all = lightGallery(spec, look);
    addSketch(all, "weathercock", cock);
    addSketch(all, "vane", vane);
    addAward(all, {tile(), {ornament::fan(15, ornament::bolt({white, 0xfff080, 0xff9a10})), signs::cut}, storm, cheering(cock, {190, 190}), cheering(sun, {100, 100}, 190), {cloud, moon, thunderbolt, sun}});
    all.add("bolt", [](cairo_t* c, const Wanted&) {  // lightning strikes the cock's comb
        // Both strokes go onto one layer first, so that the glows can be made from their joint
        // outline. The wide violet glow comes first, then the narrow pale one, and the strokes
        // themselves lie on top.
        Layer light(c);
        bolt(light, {90, -6}, {126, 226}, 17, 5);
        bolt(light, {150, -6}, {124, 150}, 7, 8);
        shadow(c, light, 0x8a6cff, {0, 0}, 11, 3);
        shadow(c, light, 0xd8ccff, {0, 0}, 3, 3);
        light.put(c);
    });
    return all;
}

static void cockAndShadow(Figure& figure) {
    figure.add(matter::wax, cloudAt({92, 76}, 1.75), down(14, 124, {0xe8ecff, 0xa0acdc, 0x5a64a0}));
    // The shadow that the cock casts on the cloud. The cock is drawn larger on a layer of its own,
    // tinted to one flat colour and then cut to the cloud's outline, so no shadow falls on the
    // empty sky. The arguments of cloudAt have to stay equal to those of the cloud above.
    figure.mark([](cairo_t* c) {
        Layer giant(c);
        putSketch(giant, cock, {104, 96}, 130, 0, {190, 190});
        tint(giant, filled(0x1c2050));
        fade(giant, painted(cloudAt({92, 76}, 1.75), white));
        giant.put(c, .7);
    });
    // The real cock comes last and smaller, 100 against the shadow's 130, so that it stands in
    // front.
    figure.stamp([](cairo_t* c) { putSketch(c, cock, {52, 66}, 100, 0, {190, 190}); });
}

TileLook tile() { return {"runlight_umbrevane", "Storm over Umbrevane", 0xa8482c, 0xffe14a, metal::silver, cockAndShadow, typeface::saloon, "风暴之城"}; }

}  // namespace art::runlight_umbrevane
