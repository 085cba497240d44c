// The background of the reels: the sea at night, seen from below the waves. In free games, a glowing abyss.
#include "media/paint/Noise.h"
#include "media/parts/Reef.h"
#include "media/parts/Scenery.h"
#include "media/parts/Water.h"
#include "media/slots/games/slot_quillomar/Palette.h"
#include "media/slots/games/slot_quillomar/Symbols.h"
#include "media/slots/SlotLook.h"

namespace art::slot_quillomar {

// What differs between the normal game and the free games. scene chooses one of the two constants
// below and hands it to the painters, which take their colours from it; abyss also decides which
// parts are drawn.
struct Depth {
    Tones water;
    Colour light;      // light of the moon or, in the abyss, of the water itself
    Colour far, near;  // colours of the rocks
    double rayStrength;
    Light lamp;  // light on the rocks in front
    bool abyss;
};

// The water is brightest at the top and darkens downwards, and the lamp's y is negative, so the
// light comes from above.
static const Depth shallows{{{0, 0x2a8cb8}, {.14, 0x0f5c94}, {.45, 0x083a6c}, {.8, 0x042048}, {1, 0x03122e}},
                            0x8aecff,
                            0x0c4474,
                            0x031228,
                            .8,
                            {.x = .5,
                             .y = -.7,
                             .z = .5,
                             .backX = .9,
                             .backY = -.3,
                             .key = 0xc4f0ff,
                             .sky = 0x5a94d8,
                             .ground = 0x24346c,
                             .rim = 0x8ff8ff},
                            false};

// Here the water grows brighter towards the bottom and the lamp's y is positive, which lights the
// rocks from below.
static const Depth abyss{{{0, 0x020818}, {.4, 0x06123a}, {.75, 0x0c2a5c}, {1, 0x10566c}},
                         0x54f0e0,
                         0x0c2450,
                         0x030a20,
                         .25,
                         {.x = .4,
                          .y = .2,
                          .z = .7,
                          .backX = .9,
                          .backY = .4,
                          .key = 0x9ad8f4,
                          .sky = 0x3a4ca0,
                          .ground = 0x1c7a84,
                          .rim = 0x54f0e0},
                         true};

// The sky's glow, the waves, the moon's disc and the rays take their place from here, so they move
// together. The disc is painted on a layer of 320 by 150, which would cut it off if this point
// moved far.
static const Point moonAbove{132, 50};  // the moon's place, where the game's title doesn't cover it

// The underside of the waves: bright veins that grow finer towards the horizon.
static void surface(Layer& scene, const Depth& depth) {
    Layer waves(scene, {0, 0, sceneWidth, 180});
    perPixel(
        waves,
        [&](double x, double y) {
            // Falls from 1 at the top edge to 0 at a height of 130, the horizon. The return below
            // it is needed because the layer reaches down to 180, and near 140 the divisor of v
            // would pass through zero.
            double nearness = 1 - y / 130;
            if (nearness <= 0) return Colour{0, 0, 0, 0};
            // Perspective: one unit of u covers 190 pixels at the top but only 40 at the horizon,
            // while v rises from about 3 to 40. The noise is thus squeezed more and more towards
            // the horizon.
            double u = (x - 480) / (40 + 150 * nearness), v = 3.2 / (.08 + nearness);
            // The distance of the noise from its middle value. The veins lie where the noise
            // crosses .5: a ripple of 0 gives full brightness, .1 gives about .44, and from about
            // .42 on there is nothing.
            double ripple = std::abs(fractalNoise(u * 2.2 + 7, v * 1.4, 4, 11) - .5) * 2;
            double vein = std::pow(1 - std::min(1., ripple * 2.4), 3);
            // Fades to both sides of the moon. Right above it the veins are almost white and their
            // strength is 1.16 * .8, about .93; far away it is .16 * .8, about .13.
            double moon = std::exp(-std::pow((x - moonAbove.x) / 230, 2));
            return alpha(mix(depth.light, 0xffffff, moon * .8),
                         std::clamp(vein * nearness * (.16 + moon) * .8, 0., 1.));
        },
        true);
    waves.put(scene, 1, CAIRO_OPERATOR_ADD);
    // The moon, broken by the waves.
    Layer moon(scene, {0, 0, 320, 150});
    perPixel(moon, [&](double x, double y) {
        // Noise that is stretched sideways shifts each pixel, so the rim breaks up into flat
        // ripples. The shift reaches about 7 pixels across and half as much in height, on an
        // ellipse of 62 by 40.
        double shift = 15 * (fractalNoise(x / 40, y / 9, 3, 5) - .5), dx = (x - moonAbove.x + shift) / 62,
               dy = (y - moonAbove.y + shift * .5) / 40;
        double away = std::hypot(dx, dy);
        // Samples the shifted dx and dy, so the dark patches ripple together with the rim.
        double sea = smooth(.5, .68, fractalNoise(dx * 2 + 4, dy * 2 + 7, 4, 9));
        // The limits are given in falling order: the disc is solid up to .9 of its radius and has
        // faded out at 1.06.
        return alpha(mix(0xfffce4, 0xb8d8d8, sea * .7), smooth(1.06, .9, away));
    });
    moon.put(scene, .95);
}

// Three planes from the farthest to the nearest, each with a ridge, rocks at the sides and mist
// over both. The mist of a later plane also covers the earlier ones, so the farthest rocks lie
// under three veils and the nearest under one, which gives the depth.
static void rocks(Layer& scene, const Depth& depth) {
    for (int plane = 0; plane < 3; plane++) {
        const double t = plane / 2.;
        // Stops at .7 of the way to the near colour, which leaves the darkest tone to the reef in
        // front.
        const Colour rock = mix(depth.far, depth.near, t * .7);
        ridge(scene, {.y = 410 + 44 * t,
                      .height = 36,
                      .width = 110 + 40 * t,
                      .crest = mix(rock, depth.light, .18),
                      .foot = rock * .6,
                      .fade = 130,
                      .roughness = .25,
                      .seed = 4 + plane});
        // The side rocks get a layer of their own, so that carve cuts its ledges into them and not
        // into the ridge and the water already in the scene.
        Layer crags(scene, {0, 0, sceneWidth, sceneHeight});
        sideRocks(crags, {.y = 430 + 40 * t,
                          .rise = 270 - 70 * t,
                          .free = 120 + 60 * t,
                          .width = 60 + 30 * t,
                          .crest = mix(rock, depth.light, .24),
                          .foot = rock * .55,
                          .seed = 3 + plane * 5});
        carve(crags, {.width = 26 + 16 * t,
                      .ledge = 46,
                      .light = mix(rock, depth.light, .4),
                      .shade = rock * .45,
                      .strength = .42,
                      .seed = 12 + plane});
        crags.put(scene);
        mist(scene, 220 + 60 * t, 480, mix(depth.light, depth.far, .5), .34 - .1 * t, 40 + plane);
    }
}

static void glowingJelly(cairo_t* c, Point at, double size, Colour colour) {
    glowSpot(c, at, size * 3, alpha(colour, .35));
    const double x = at.x, y = at.y, s = size;
    for (int i = -3; i <= 3; i++)
        drawn(curve({{x + i * s * .24, y},
                     {x + i * s * .3 + s * .1, y + s * .8},
                     {x + i * s * .22, y + s * (1.9 - .1 * i * i)}}),
              alpha(mix(colour, 0xffffff, .3), .5), s * .05)(c);
    Shape bell = blob({{x - s, y + s * .1, corner},
                       {x - s * .82, y - s * .6},
                       {x, y - s},
                       {x + s * .82, y - s * .6},
                       {x + s, y + s * .1, corner},
                       {x + s * .5, y + s * .02},
                       {x, y + s * .14},
                       {x - s * .5, y + s * .02}});
    painted(bell, around({x, y - s * .2}, s * 1.2,
                         {{0, {0xffffff, .95}}, {.35, alpha(colour, .85)}, {1, alpha(colour * .5, .75)}}))(c);
}

// The dark outline of a manta with stars on her back.
static void starryManta(cairo_t* c, Point centre, Colour light) {
    // Offsets from the manta's centre. The pairs in lines are indices into this table, and the
    // loop below draws 14 stars, so a change to the table means a change to both.
    const Point stars[] = {{0, -50},   {0, -18},   {-30, -30}, {30, -30}, {-66, -38}, {66, -38}, {-104, -26},
                           {104, -26}, {-144, -8}, {144, -8},  {-22, 6},  {22, 6},    {0, 26},   {0, 58}};
    const int lines[][2] = {{0, 2}, {0, 3},  {2, 4},  {3, 5},   {4, 6},   {5, 7},  {6, 8},
                            {7, 9}, {2, 10}, {3, 11}, {10, 12}, {11, 12}, {12, 13}};
    // Spreads the stars sideways by 1.12, so -144 becomes about -161. Lines and stars both go
    // through here, which keeps the lines' ends on the stars.
    auto place = [&](int star) { return Point{centre.x + stars[star].x * 1.12, centre.y + stars[star].y}; };
    glowSpot(c, centre, 250, alpha(light, .16));
    painted(mantaShape(centre, 190, .3), down(100, 330, {{0, 0x14408c}, {1, 0x081a4a}}))(c);
    for (auto& line : lines) drawn(curve({place(line[0]), place(line[1])}), alpha(light, .6), 1.4)(c);
    for (int i = 0; i < 14; i++) {
        // True unless i is a multiple of 3, so stars 0, 3, 6, 9 and 12 are the large ones.
        const bool small = i % 3;
        glowSpot(c, place(i), small ? 16 : 26, alpha(light, .75));
        painted(star(place(i), 4, small ? 6 : 9, 1.8), 0xffffff)(c);
    }
}

static void livingLights(cairo_t* c, const Depth& depth) {
    struct Jelly {
        Point at;
        double size;
        uint32_t colour;
    };
    const Jelly jellies[] = {
        {{186, 236}, 34, 0xff6ab8}, {{262, 330}, 20, 0x8a6aff}, {{768, 218}, 40, 0x54f0e0}, {{694, 336}, 22, 0xffb45a}};
    // The manta is painted before the jellyfish, so they float in front of her.
    starryManta(c, {480, 190}, depth.light);
    for (auto& jelly : jellies) glowingJelly(c, jelly.at, jelly.size, jelly.colour);
}

// Turtles and a shoal of fish, which swim up to the moonlight.
static void visitors(Layer& scene, Colour light) {
    Figure company(scene);
    for (const auto& [at, size, turn] : {std::tuple{Point{926, 128}, 1., -.5}, {{40, 226}, .74, .5}}) {
        // The shapes are drawn around {0, 0}, so they must be scaled and turned before they are
        // moved; turning them afterwards would swing them around the corner of the scene. The
        // captures copy at, size and turn because C++17 lambdas can't capture structured bindings
        // directly.
        const auto placed = [&, at = at, size = size, turn = turn](const Shape& shape) { return moved(turned(scaled(shape, {0, 0}, size, size), {0, 0}, turn),
                at); };
        // The flippers and the head go in before the shell, which covers their inner ends.
        for (const Line& flipper : {Line("-12,-10 -30,-30"), Line("-10,10 -26,30"), Line("16,-10 28,-20"), Line("16,10 28,20")}) company.add(matter::hide,
                placed(leaf(flipper[0], flipper[1], 8)), 0x48b880);
        company.add(matter::hide, placed(oval({-30, 0}, 11, 8)), 0x68d898);
        company.mark(placed(disc({-33, -3}, 2)), 0x081820);
        // The paint doesn't pass through placed, so its centre and radius are worked out in scene
        // coordinates, with size applied by hand.
        company.add(matter::lacquered, placed(oval({0, 0}, 25, 19)), around(at - Point{6, 8} * size, 30 * size, {0xd8f0a0, 0x48a058, 0x104838}),
                    drawn(placed(together({star({0, 0}, 6, 13, 13), curve("0,-13 0,-20"), curve("0,13 0,20"), curve("13,0 24,0"), curve("-13,0 -24,0")})),
                          {0x0c3830, .7}, 1.8));
    }
    // The fixed seed gives the same 26 fish each time. They keep to x from 870 to 956 and y from
    // 190 to 310, below the turtle on the right.
    SeededRandom random(21);
    for (int i = 0; i < 26; i++) {
        const Point at{random.between(870, 956), 250 + random.between(-60, 60)};
        company.add(matter::lacquered, together({leaf(at - Point{8, 0}, at + Point{8, 0}, 4),
                                                 facet({at + Point{6, 0}, at + Point{13, -5}, at + Point{13, 5}})}), i % 3 ? 0xffc838 : 0xff7848);
    }
    place(scene, company.canvas, 2);
    glowSpot(scene, {926, 128}, 90, alpha(light, .25));
}

static void school(cairo_t* c, Colour dark, Colour light) {
    SeededRandom random(17);
    for (int i = 0; i < 60; i++) {
        // One random number sets both x and the height on the arc, so the fish form a curved band
        // and not a cloud. A value of .5 gives about {265, 216}, before the scatter of 12 across
        // and 16 in height.
        const double along = random.between(0, 1);
        const Point at{190 + 150 * along + random.between(-12, 12),
                       170 + 46 * std::sin(along * 3) + random.between(-16, 16)};
        Shape tail = facet({{at.x - 4, at.y + .8}, {at.x - 8, at.y - 1.4}, {at.x - 7.4, at.y + 3.4}});
        painted(together({oval(at, 5, 1.9, -.2), tail}), mix(dark, light, random.between(.1, .6)))(c);
    }
}

static void shadowsInMoonlight(cairo_t* c, const Depth& depth) {
    const Colour shade = mix(depth.far, depth.near, .35);
    painted(mantaShape({640, 196}, 86, .4), down(150, 260, {{0, shade}, {1, mix(shade, depth.light, .1)}}))(c);
    // The smaller manta is mixed halfway back to the far colour, so she looks more distant than
    // the large one.
    painted(mantaShape({330, 250}, 40, -.4), mix(shade, depth.far, .5))(c);
    school(c, shade, depth.light);
}

static void seaFloor(Layer& scene, const Depth& depth) {
    // Sand and caustics are joined on a layer of their own, and only the result goes onto the
    // scene.
    Layer sand(scene, {0, 440, sceneWidth, 130});
    ridge(sand, {.y = 500,
                 .height = 12,
                 .width = 300,
                 .crest = mix(depth.far, depth.light, .45),
                 .foot = depth.near,
                 .fade = 100,
                 .roughness = 0,
                 .seed = 3});
    Layer caustics(scene, {0, 440, sceneWidth, 130});
    perPixel(
        caustics,
        [&](double x, double y) {
            // The same kind of perspective as in surface, but for a floor: v falls from 4.5 at the
            // layer's top to .6 at its foot. The layer starts at 440, so y - 420 is at least about
            // 20 and can't be zero.
            double u = (x - 480) / (60 + (y - 440)), v = 90 / (y - 420);
            // min keeps the base from going below zero, where pow with the exponent 2.5 would give
            // NaN. A vein ends where the noise is a sixth away from .5.
            double vein = std::pow(1 - std::min(1., std::abs(fractalNoise(u * 5 + 3, v * 5, 3, 23) - .5) * 6), 2.5);
            // Light gathers around the middle of the picture and fades in between the heights of
            // 490 and 520, so it has no hard upper edge.
            return alpha(depth.light, vein * .5 * std::exp(-std::pow((x - 480) / 300, 2)) * smooth(490, 520, y));
        },
        true);
    caustics.put(sand, depth.abyss ? .4 : 1, CAIRO_OPERATOR_ADD);
    sand.put(scene);
}

// Rock with plants and animals on it, drawn for the left edge of the picture.
static Layer nearReef(Layer& scene, const Depth& depth, int seed) {
    // The figure is only 260 wide, so whatever grows beyond that is cut off. scene calls this
    // twice with different seeds and mirrors the second reef to the right edge.
    Figure figure(scene, {0, 0, 260, sceneHeight});
    figure.light = depth.lamp;
    SeededRandom random(seed);
    constexpr double glow = 1;
    auto lively = [&](uint32_t colour) { return colour * glow; };
    kelp(figure, {70, 470}, depth.abyss ? 330 : 210, 0x0a3a44, 0x2fb890, seed);
    kelp(figure, {34, 440}, depth.abyss ? 400 : 170, 0x08303c, 0x249a88, seed + 2);
    Matter stone{
        .depth = .8, .ambient = .55, .diffuse = .6, .gloss = .06, .focus = 8, .rim = 1.2, .shade = .4, .bump = 5};
    // Holds random by reference, so a further run goes on in the sequence and speckles the next
    // stone differently.
    Drawing grain = [&](cairo_t* c) {
        for (int i = 0; i < 420; i++) {
            Point at{random.between(-10, 240), random.between(60, 570)};
            double size = random.between(3, 16);
            painted(oval(at, size, size * .6, random.between(0, 3)),
                    i % 3 ? Colour(0x020818, random.between(.15, .4)) : Colour(0x6a9ad8, random.between(.08, .26)))(c);
        }
    };
    Shape tower = blob("-30,60 | 18,84 34,150 26,230 48,300 44,380 74,450 90,600 | -30,600 |");
    Shape block = blob("-20,470 40,440 88,462 120,496 170,520 200,560 204,600 | -20,600 |");
    const Paint rock =
        along({0, 0}, {160, 80}, {{0, mix(depth.near, depth.far, .5)}, {1, mix(depth.far, depth.light, .18)}});
    // The order sets what hides what: first the tower with its own growth, then the block, which
    // covers the tower's foot and that of the large sea fan, and last the animals that sit on the
    // block.
    figure.add(stone, tower, rock, grain);
    seaFan(figure, {30, 236}, 74, lively(0xd05cf0), seed);
    coral(figure, {40, 310}, 62, lively(0xff6a5a), seed + 1, .5);
    seaFan(figure, {92, 484}, 110, lively(0xc850e8), seed + 5);
    figure.add(stone, block, rock, grain);
    tubeSponge(figure, {34, 470}, 62, lively(0xf0b030));
    coral(figure, {118, 514}, 92, lively(0xff5c6a), seed + 3);
    anemone(figure, {72, 486}, 34, lively(0x5af0b0));
    anemone(figure, {160, 534}, 30, lively(0xff8ac8));
    coral(figure, {30, 540}, 66, lively(0xff9a3c), seed + 6);
    tubeSponge(figure, {92, 560}, 50, lively(0x6a8aff));
    scallop(figure, {186, 560}, 20, -1.2, lively(0xffb8a8));
    if (depth.abyss)
        for (Point at : {Point{118, 440}, {72, 460}, {160, 510}, {34, 430}, {40, 270}, {92, 400}})
            figure.shine(at, 60, alpha(depth.light, .4));
    // A member isn't moved by itself on return, so the canvas needs std::move here. The figure
    // isn't used afterwards.
    return std::move(figure.canvas);
}

// Paints from back to front on one layer and puts that onto under at the end. The order matters:
// rocks cover the sky, the reefs cover the sea floor, and the bubbles and motes float before them.
void scene(cairo_t* under, bool freeGames) {
    const Depth& depth = freeGames ? abyss : shallows;
    Layer scene(under, {0, 0, sceneWidth, sceneHeight});
    cairo_t* c = scene;
    sky(scene, depth.water, {moonAbove, depth.light, depth.abyss ? 0. : .5}, {});
    if (!depth.abyss) surface(scene, depth);
    rocks(scene, depth);
    if (depth.abyss)
        livingLights(c, depth);
    else
        shadowsInMoonlight(c, depth);
    // The rays start 60 above the moon, at {132, -10}, outside the picture. They come after the
    // mantas and the shoal, so the beams pass over these shadows.
    if (!depth.abyss) rays(scene, moonAbove - Point{0, 60}, depth.light, depth.rayStrength * 1.3, 620, 61);
    seaFloor(scene, depth);
    nearReef(scene, depth, 12).put(scene);
    // The closure keeps the second reef alive in side until the mirrored shape is drawn. Its other
    // seed makes the right edge differ from the left one.
    mirrored(Shape{[&, side = nearReef(scene, depth, 40)](cairo_t* c) { side.put(c); }}, sceneWidth / 2)(scene);

    if (!depth.abyss) visitors(scene, depth.light);
    Figure air(scene, {0, 0, sceneWidth, sceneHeight});
    SeededRandom random(6);
    // Each bubble draws its own step and multiplies it by i, so the spacing grows more uneven on
    // the way up: the first sits at 520, the ninth anywhere from 152 to 280.
    for (int column = 0; column < 5; column++) {
        double x = random.between(130, 830);
        for (int i = 0; i < 9; i++)
            bubble(air, {x + random.between(-12, 12), 520 - i * random.between(30, 46)}, random.between(1.6, 5),
                   depth.light);
    }
    air.canvas.put(c, .8);
    motes(scene, depth.abyss ? 160 : 90, {0, 60}, {960, 560}, {depth.light, 0xfff0b0, 0xff9ae0}, depth.abyss ? 6 : 3.6);
    grade(scene, .28, 1.12, .08);
    // These come after grade, so they keep the colours of their symbols.
    if (!depth.abyss) {  // the nautilus and the lantern fish, in the lower corners
        placed([](cairo_t* c) { drawnSymbol(c, nautilus).put(c); }, {2, 416}, .46)(scene);
        placed([](cairo_t* c) { drawnSymbol(c, lanternFish).put(c); }, {890, 416}, .46)(scene);
    }
    scene.put(under);
}

}  // namespace art::slot_quillomar
