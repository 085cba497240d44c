// The sea at night, seen from below the waves; in free games the glowing abyss.
#include "media/slots/SlotLook.h"
#include "media/parts/Reef.h"
#include "media/parts/Scenery.h"
#include "media/parts/Water.h"
#include "media/slots/quillomar/Palette.h"
#include "media/slots/quillomar/Symbols.h"

namespace art::quillomar {

// Carries the colours, the lamp and the strengths that tell the two seas apart. The helpers read
// them without knowing which sea they paint, except where they test abyss. Both records below fill
// these fields by position, so a field added or moved here must be matched in each.
struct Depth {
    Stops water;
    C light;      // of the moon, or of the abyss itself
    C far, near;  // rocks
    double rayStrength;
    Light lamp;  // on the rocks in front
    bool abyss;
};

static const Depth shallows{{{0, hex(0x2a8cb8)}, {.14, hex(0x0f5c94)}, {.45, hex(0x083a6c)}, {.8, hex(0x042048)}, {1, hex(0x03122e)}},
    hex(0x8aecff), hex(0x0c4474), hex(0x031228), .8,
    {.x = .5,
        .y = -.7,
        .z = .5,
        .rx = .9,
        .ry = -.3,
        .key = hex(0xc4f0ff),
        .sky = hex(0x5a94d8),
        .ground = hex(0x24346c),
        .rim = hex(0x8ff8ff)},
    false};

static const Depth abyss{{{0, hex(0x020818)}, {.4, hex(0x06123a)}, {.75, hex(0x0c2a5c)}, {1, hex(0x10566c)}}, hex(0x54f0e0), hex(0x0c2450),
    hex(0x030a20), .25,
    {.x = .4,
        .y = .2,
        .z = .7,
        .rx = .9,
        .ry = .4,
        .key = hex(0x9ad8f4),
        .sky = hex(0x3a4ca0),
        .ground = hex(0x1c7a84),
        .rim = hex(0x54f0e0)},
    true};

// Shared by the sky, the brightest stretch of the waves and the moon's disc, so the three stay in
// line. The disc is drawn in a layer covering x 300 to 660 and y 0 to 150, which must still hold
// it if this point moves.
static const P moonAbove{480, 54};

// The underside of the waves: bright veins that grow finer towards the horizon.
static void surface(Layer& scene, const Depth& depth) {
    Layer waves(0, 0, sceneWidth, 180);
    perPixel(
        waves,
        [&](double x, double y) {
            double nearness = 1 - y / 130;
            if (nearness <= 0) return C{0, 0, 0, 0};
            // Perspective: one step of u spans 190 pixels at the top but only about 40 near y 130,
            // while v climbs from about 3 to 40 and packs the ripples ever closer. The .08 keeps
            // the division finite at the horizon.
            double u = (x - 480) / (40 + 150 * nearness), v = 3.2 / (.08 + nearness);
            double ripple = std::abs(fbm(u * 2.2 + 7, v * 1.4, 4, 11) - .5) * 2;
            // ripple is 0 where the noise crosses .5, so the bright lines follow those crossings.
            // They are gone once ripple reaches 1 / 2.4, about .42, and the cube thins them: a
            // ripple of .1 leaves .44.
            double vein = std::pow(1 - std::min(1., ripple * 2.4), 3);
            double moon = std::exp(-std::pow((x - moonAbove.x) / 230, 2));
            return al(mix(depth.light, hex(0xffffff), moon * .8), std::clamp(vein * nearness * (.16 + moon) * .8, 0., 1.));
        },
        true);
    waves.put(scene.c, 1, CAIRO_OPERATOR_ADD);
    // The moon, broken by the waves.
    Layer moon(300, 0, 360, 150);
    perPixel(moon, [&](double x, double y) {
        // The noise changes over 9 pixels in height but over 40 in width, so the disc breaks into
        // level, shifted strips. Dividing by 62 and 40 makes it an ellipse whose rim lies where
        // away is 1.
        double shift = 15 * (fbm(x / 40, y / 9, 3, 5) - .5), dx = (x - moonAbove.x + shift) / 62, dy = (y - moonAbove.y + shift * .5) / 40;
        double away = std::hypot(dx, dy);
        double sea = smooth(.5, .68, fbm(dx * 2 + 4, dy * 2 + 7, 4, 9));
        return al(mix(hex(0xfffce4), hex(0xb8d8d8), sea * .7), smooth(1.06, .9, away));
    });
    moon.put(scene.c, .95);
}

static void rocks(Layer& scene, const Depth& depth) {
    for (int plane = 0; plane < 3; plane++) {
        // From the farthest plane to the nearest, t runs 0, .5, 1 and the rock darkens. Each plane
        // ends with its own mist, so the far rocks lie under three veils and the nearest under
        // one.
        const double t = plane / 2.;
        const C rock = mix(depth.far, depth.near, t * .7);
        ridge(scene,
            {.y = 410 + 44 * t,
                .height = 36,
                .width = 110 + 40 * t,
                .crest = mix(rock, depth.light, .18),
                .foot = mul(rock, .6),
                .fade = 130,
                .roughness = .25,
                .seed = 4 + plane});
        // The side rocks get a layer of their own so that carve works on them alone, and not on
        // the ridge or the water already in the scene.
        Layer crags(0, 0, sceneWidth, sceneHeight);
        sideRocks(crags,
            {.y = 430 + 40 * t,
                .rise = 270 - 70 * t,
                .free = 120 + 60 * t,
                .width = 60 + 30 * t,
                .crest = mix(rock, depth.light, .24),
                .foot = mul(rock, .55),
                .seed = 3 + plane * 5});
        carve(crags,
            {.width = 26 + 16 * t,
                .ledge = 46,
                .light = mix(rock, depth.light, .4),
                .shade = mul(rock, .45),
                .strength = .42,
                .seed = 12 + plane});
        crags.put(scene.c);
        mist(scene, 220 + 60 * t, 480, mix(depth.light, depth.far, .5), .34 - .1 * t, 40 + plane);
    }
}

static void glowingJelly(cairo_t* c, P at, double size, C colour) {
    glowSpot(c, at, size * 3, al(colour, .35));
    const double x = at.x, y = at.y, s = size;
    // Seven threads, longest in the middle: at size 40 the centre one hangs 76 units and the outer
    // two 40. They come before the bell, which is painted over their upper ends.
    for (int i = -3; i <= 3; i++)
        drawn(curve({{x + i * s * .24, y}, {x + i * s * .3 + s * .1, y + s * .8}, {x + i * s * .22, y + s * (1.9 - .1 * i * i)}}),
            al(mix(colour, hex(0xffffff), .3), .5), s * .05)(c);
    Shape bell = blob({{x - s, y + s * .1, corner}, {x - s * .82, y - s * .6}, {x, y - s}, {x + s * .82, y - s * .6},
        {x + s, y + s * .1, corner}, {x + s * .5, y + s * .02}, {x, y + s * .14}, {x - s * .5, y + s * .02}});
    painted(bell, around({x, y - s * .2}, s * 1.2, {{0, hex(0xffffff, .95)}, {.35, al(colour, .85)}, {1, al(mul(colour, .5), .75)}}))(c);
}

// Quillomar's sister, told only by her stars: the same constellation as on her own back.
static void starryManta(cairo_t* c, P centre, C light) {
    const P stars[] = {{0, -50}, {0, -18}, {-30, -30}, {30, -30}, {-66, -38}, {66, -38}, {-104, -26}, {104, -26}, {-144, -8}, {144, -8},
        {-22, 6}, {22, 6}, {0, 26}, {0, 58}};
    // Pairs of indices into stars, so reordering that list breaks the figure. Star 1 is on no
    // line. The loop below has the count of 14 written out and must change with the list.
    const int lines[][2] = {{0, 2}, {0, 3}, {2, 4}, {3, 5}, {4, 6}, {5, 7}, {6, 8}, {7, 9}, {2, 10}, {3, 11}, {10, 12}, {11, 12}, {12, 13}};
    auto place = [&](int star) { return P{centre.x + stars[star].x * 1.12, centre.y + stars[star].y}; };
    glowSpot(c, centre, 250, al(light, .16));
    painted(mantaShape(centre, 190, .3), down(100, 330, {{0, hex(0x14408c)}, {1, hex(0x081a4a)}}))(c);
    for (auto& line : lines) drawn(curve({place(line[0]), place(line[1])}), al(light, .6), 1.4)(c);
    for (int i = 0; i < 14; i++) {
        const bool small = i % 3;
        glowSpot(c, place(i), small ? 16 : 26, al(light, .75));
        painted(starShape(place(i), 4, small ? 6 : 9, 1.8), plain(hex(0xffffff)))(c);
    }
}

static void livingLights(cairo_t* c, const Depth& depth) {
    struct Jelly {
        P at;
        double size;
        uint32_t colour;
    };
    const Jelly jellies[] = {
        {{186, 236}, 34, 0xff6ab8}, {{262, 330}, 20, 0x8a6aff}, {{768, 218}, 40, 0x54f0e0}, {{694, 336}, 22, 0xffb45a}};
    starryManta(c, {480, 190}, depth.light);
    for (auto& jelly : jellies) glowingJelly(c, jelly.at, jelly.size, hex(jelly.colour));
}

static void school(cairo_t* c, C dark, C light) {
    Random random(17);
    for (int i = 0; i < 60; i++) {
        const double along = pick(random);
        // The picks stand in braces, so they are made from left to right, and the fixed seed
        // repeats the same school on each drawing. Halfway along, at .5, the middle of the school
        // is near {265, 216}, the low point of its arc.
        const P at{190 + 150 * along + pick(random, -12, 12), 170 + 46 * std::sin(along * 3) + pick(random, -16, 16)};
        Shape tail = facet({{at.x - 4, at.y + .8}, {at.x - 8, at.y - 1.4}, {at.x - 7.4, at.y + 3.4}});
        painted(together({oval(at, 5, 1.9, -.2), tail}), plain(mix(dark, light, pick(random, .1, .6))))(c);
    }
}

static void shadowsInMoonlight(cairo_t* c, const Depth& depth) {
    const C shade = mix(depth.far, depth.near, .35);
    painted(mantaShape({640, 196}, 86, .4), down(150, 260, {{0, shade}, {1, mix(shade, depth.light, .1)}}))(c);
    painted(mantaShape({330, 250}, 40, -.4), plain(mix(shade, depth.far, .5)))(c);
    school(c, shade, depth.light);
}

static void seaFloor(Layer& scene, const Depth& depth) {
    Layer sand(0, 440, sceneWidth, 130);
    ridge(sand,
        {.y = 500,
            .height = 12,
            .width = 300,
            .crest = mix(depth.far, depth.light, .45),
            .foot = depth.near,
            .fade = 100,
            .roughness = 0,
            .seed = 3});
    Layer caustics(0, 440, sceneWidth, 130);
    perPixel(
        caustics,
        [&](double x, double y) {
            // The layer starts at y 440, which keeps y - 420 at 20 or more; a layer reaching up to
            // 420 would divide by zero. The divisor of u grows with y, so the net of light widens
            // towards the viewer.
            double u = (x - 480) / (60 + (y - 440)), v = 90 / (y - 420);
            double vein = std::pow(1 - std::min(1., std::abs(fbm(u * 5 + 3, v * 5, 3, 23) - .5) * 6), 2.5);
            // The light is held back above y 490 and full from 520, because the caustics are added
            // to the whole layer and not just where there is sand.
            return al(depth.light, vein * .5 * std::exp(-std::pow((x - 480) / 300, 2)) * smooth(490, 520, y));
        },
        true);
    caustics.put(sand.c, depth.abyss ? .4 : 1, CAIRO_OPERATOR_ADD);
    sand.put(scene.c);
}

// Rock with everything that grows on it, drawn for the left edge.
static Layer nearReef(const Depth& depth, int seed) {
    Figure figure(260, sceneHeight);
    figure.li = depth.lamp;
    Random random(static_cast<unsigned>(seed));
    const double glow = depth.abyss ? 1 : .75;
    auto lively = [&](uint32_t colour) { return mul(hex(colour), glow); };
    kelp(figure, {70, 470}, 330, hex(0x0a3a44), hex(0x2fb890), seed);
    kelp(figure, {34, 440}, 400, hex(0x08303c), hex(0x249a88), seed + 2);
    Mat stone{.depth = .8, .amb = .55, .dif = .6, .spec = .06, .shin = 8, .rim = 1.2, .occ = .4, .bump = 5};
    // Each call goes on in the same random sequence, so the tower and the block get different
    // grain, while the same seed still repeats the whole reef.
    Draw grain = [&](cairo_t* c) {
        for (int i = 0; i < 420; i++) {
            P at{pick(random, -10, 240), pick(random, 60, 570)};
            double size = pick(random, 3, 16);
            painted(oval(at, size, size * .6, pick(random, 0, 3)),
                plain(i % 3 ? hex(0x020818, pick(random, .15, .4)) : hex(0x6a9ad8, pick(random, .08, .26))))(c);
        }
    };
    Shape tower =
        blob({{-30, 60, corner}, {18, 84}, {34, 150}, {26, 230}, {48, 300}, {44, 380}, {74, 450}, {90, 600, corner}, {-30, 600, corner}});
    Shape block = blob({{-20, 470}, {40, 440}, {88, 462}, {120, 496}, {170, 520}, {200, 560}, {204, 600, corner}, {-20, 600, corner}});
    const Tone rock = along({0, 0}, {160, 80}, {{0, mix(depth.near, depth.far, .5)}, {1, mix(depth.far, depth.light, .18)}});
    figure.part(stone, painted(tower, rock, grain));
    seaFan(figure, {30, 236}, 74, lively(0xd05cf0), seed);
    coral(figure, {40, 310}, 62, lively(0xff6a5a), seed + 1, .5);
    // The foot of this fan lies behind the block painted next, so it seems to grow from between
    // the rocks.
    seaFan(figure, {92, 484}, 110, lively(0xc850e8), seed + 5);
    figure.part(stone, painted(block, rock, grain));
    tubeSponge(figure, {34, 470}, 62, lively(0xf0b030));
    coral(figure, {118, 514}, 92, lively(0xff5c6a), seed + 3);
    anemone(figure, {72, 486}, 34, lively(0x5af0b0));
    anemone(figure, {160, 534}, 30, lively(0xff8ac8));
    coral(figure, {30, 540}, 66, lively(0xff9a3c), seed + 6);
    tubeSponge(figure, {92, 560}, 50, lively(0x6a8aff));
    scallop(figure, {186, 560}, 20, -1.2, lively(0xffb8a8));
    if (depth.abyss)
        for (P at : {P{118, 440}, {72, 460}, {160, 510}, {34, 430}, {40, 270}, {92, 400}}) shine(figure, at, 60, al(depth.light, .4));
    return std::move(figure.acc);
}

Layer scene(bool freeGames) {
    const Depth& depth = freeGames ? abyss : shallows;
    Layer scene(0, 0, sceneWidth, sceneHeight);
    cairo_t* c = scene.c;
    sky(scene, depth.water, {moonAbove, depth.light, depth.abyss ? 0. : .5}, {});
    if (!depth.abyss) surface(scene, depth);
    rocks(scene, depth);
    if (depth.abyss)
        livingLights(c, depth);
    else
        shadowsInMoonlight(c, depth);
    if (!depth.abyss) rays(scene, {480, -40}, depth.light, depth.rayStrength, 420, 61);
    seaFloor(scene, depth);
    nearReef(depth, 12).put(c);
    cairo_save(c);
    // Mirrors the second reef: x 0 of its layer lands on the right edge of the scene and x 260
    // lies 260 units inside it. The shift must come before the flip, and the restore keeps the
    // bubbles that follow unmirrored.
    cairo_translate(c, sceneWidth, 0);
    cairo_scale(c, -1, 1);
    nearReef(depth, 40).put(c);
    cairo_restore(c);

    Figure air(sceneWidth, sceneHeight);
    Random random(6);
    for (int column = 0; column < 5; column++) {
        double x = pick(random, 130, 830);
        // The lowest bubble of a column sits at y 520, and the ninth is 8 gaps higher, between y
        // 152 and 280.
        for (int i = 0; i < 9; i++)
            bubble(air, {x + pick(random, -12, 12), 520 - i * pick(random, 30, 46)}, pick(random, 1.6, 5), depth.light);
    }
    air.acc.put(c, .8);
    motes(scene, depth.abyss ? 160 : 90, {0, 60}, {960, 560}, {depth.light, hex(0xfff0b0), hex(0xff9ae0)}, depth.abyss ? 6 : 3.6);
    grade(scene, .28, 1.12, .4);
    return scene;
}

}  // namespace art::quillomar
