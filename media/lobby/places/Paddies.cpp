/*
 * Paints rice terraces, a volcano and a hut on stilts, each placed and sized by its arguments. The
 * terraces are drawn from the farthest to the nearest, and each field fills everything below its
 * rim, so the next one covers its lower part. One depth value from 0 to 1 drives the spacing, rim
 * height, haze and plant size of a field. Grass, glints and seedlings draw from one random
 * sequence, so a change in how many numbers an early step takes alters all that follow.
 */
#include "media/lobby/places/Paddies.h"

#include "media/parts/Shades.h"
#include "media/parts/Scenery.h"

namespace art {

namespace {

// The blades go from the most slanted to the most upright, so the upright ones lie in front. Each
// bends further in the direction it leans.
void seedling(Layer& picture, SeededRandom& random, Point root, double size, const Hue& green) {
    for (const double angle : {-.7, .64, -.4, .38, -.16, .1}) {
        const Point tip = root + dial(angle + random.between(-.1, .1), size * random.between(1.1, 1.5));
        painted(leaf(root, tip, size * .085, angle * size * .16), along(root, tip, {{0, green.deep}, {.5, green.body}, {1, green.light}}))(picture);
    }
    // The rice's reflection in the water.
    painted(oval(root + Point{0, size * .18}, size * .34, size * .1), alpha(green.deep, .45))(picture);
}

}  // namespace

void paddies(Layer& picture, const Paddies& look) {
    constexpr int steps = 6;
    SeededRandom random(4);
    for (int i = 0; i < steps; ++i) {
        // The power crowds the distant fields together: step 1 of 5 gives a depth of about .12
        // rather than .2. The bank grows from 7 to 27.
        const double depth = std::pow(i / (steps - 1.), 1.3), top = lerp(look.top, look.bottom, depth), bank = 7 + 20 * depth;
        // The farthest field keeps 45% of its own colour, the nearest all of it.
        const auto far = [&](Colour colour) { return mix(look.haze, colour, .45 + .55 * std::sqrt(depth)); };
        // The step number shifts both waves, so neighbouring rims don't run parallel.
        const auto edge = [&](double x) { return top + (10 + 24 * depth) * std::sin(x / (190 + 120 * depth) + i * 1.9) + 8 * depth * std::sin(x / 60 + i); };
        // Gives the area below the rim, moved down by `by`, or up when it is negative. It runs
        // past the picture's sides and bottom, so its straight edges stay out of sight.
        const auto below = [&](double by) {
            Line area;
            for (double x = -30; x <= 990; x += 30) area.push_back({x, edge(x) + by});
            area.push_back({990, 700, corner});
            area.push_back({-30, 700, corner});
            return blob(area);
        };
        // The rim starts one bank above the edge and the water .4 below it, which leaves 1.4 banks
        // of green: about 10 at the back and 38 in front.
        painted(below(-bank), down(top - bank, top + bank, {{0, far(look.rim.light)}, {.45, far(look.rim.body)}, {1, far(look.rim.deep)}}))(picture);
        for (double x = -10; x < 970; x += 4 + 5 * depth)  // grass on the field's rim
            painted(leaf({x, edge(x) - bank * .5}, {x + random.between(-4, 4), edge(x) - bank * random.between(1.1, 1.5)}, 1.2 + 1.6 * depth),
                    far(mix(look.rim.body, look.rim.light, random.between(0, 1))))(picture);
        Tones water;
        for (const Tone& tone : look.water) water.push_back({tone.at, far(tone.colour)});
        painted(below(bank * .4), down(top, top + 80 + 60 * depth, water))(picture);
        // The rim's reflection.
        painted(below(bank * .4), down(top, top + bank * 1.5, {{0, alpha(look.rim.deep, .5)}, {1, alpha(look.rim.deep, 0)}}))(picture);
        const double size = 7 + 19 * depth;
        glitter(picture, random, look.sun.x, top + bank, top + 30 + 34 * depth, 50 + 90 * depth, look.glint, 10);
        // The second row starts half a gap further along, so its plants stand between those of the
        // first. The first row leaves an opening below the sun, where the glints lie.
        for (int row = 0; row < 2; ++row)
            for (double x = row % 2 * size * 1.3; x < 970; x += size * 2.6)
                if (const double y = edge(x) + bank * .4 + size * (1.4 + row * 1.1); std::abs(x - look.sun.x) > 60 + 60 * depth || row == 1)
                    seedling(picture, random, {x + random.between(-.2, .2) * size, y}, size, {far(look.rim.light), far(look.rim.body), far(look.rim.deep)});
    }
}

void volcano(Layer& picture, const Volcano& look) {
    const double size = look.size;
    // The cone gets its own layer, so that carve works on the mountain alone and not on what is
    // already painted.
    Layer cone = picture.blank();
    painted(moved(scaled(blob("-285,0 | -115,-94 -23,-190 | -5,-184 17,-194 | 115,-100 285,0 |"), {0, 0}, size, size), look.foot),
            down(look.foot.y - 194 * size, look.foot.y - 20 * size, look.slope))(cone);
    carve(cone, {.width = 26 * size, .ledge = 200 * size, .light = look.light, .shade = look.shade, .strength = .3});
    cone.put(picture);
}

void stiltHut(Figure& p, Point foot, double size) {
    // This moves shapes only. Gradients take picture coordinates, so they repeat the foot and size
    // themselves.
    const auto laid = [&](const Shape& shape) { return moved(scaled(shape, {0, 0}, size, size), foot); };
    for (const double x : {-38., -13., 13., 38.}) p.add(matter::wood, laid(strand({{x, -34}, {x, 2}}, 6, 6)), 0x6a4020);
    p.add(matter::wood, laid(facet("-46,-78 46,-78 46,-32 -46,-32")), across(foot + Point{-46, -78} * size, foot + Point{46, -32} * size, {0xe0a860, 0xa86c34, 0x5a3414}),
          [&](cairo_t* c) { for (double x = -40; x < 46; x += 9) drawn(laid(curve({{x, -78}, {x, -32}})), {0x4a2810, .5}, size)(c); });
    p.mark(laid(plate(-12, -68, 24, 36, 2)), 0x3a1c10);
    // The light is 3 narrower on both sides and 3 lower at the top, which leaves the dark plate as
    // a frame. Both end at -32, the wall's lower edge.
    p.mark(laid(plate(-9, -65, 18, 33, 2)), 0xffc860);
    p.add(matter::wood, laid(plate(-54, -36, 108, 7, 2)), 0x8a5828);
    p.add(matter::cloth, laid(blob("-66,-70 | -34,-104 -12,-128 | 12,-128 | 34,-104 66,-70 | 0,-64")), down(foot.y - 128 * size, foot.y - 66 * size,
            {0xf0cc78, 0xc08c40, 0x7a5020}), [&](cairo_t* c) {
        // Each straw starts at a fifth of its distance from the middle, so the thatch fans out
        // from the ridge to the eaves.
        for (double x = -62; x < 64; x += 6) drawn(laid(curve({{x * .2, -128}, {x, -64}})), {0x6a4418, .5}, size)(c);
    });
}

}  // namespace art
