#include "media/lobby/places/places.h"
#include "media/parts/Scenery.h"

namespace art {

namespace {

// Seen from the side against the dawn, its bow to the right; `foot` is the middle of the keel.
Layer ship(const Layer& picture, Point foot, double length, double wide, double high, double haze) {
    const Colour wood = mix(0x5c2a1c, 0x7a1c20, haze), edge = mix(0xe0182c, 0xff6a4a, haze);
    const double unit = length / 200;
    Layer ship(picture, Area{foot.x, foot.y, 0, 0}.grown(length));
    const auto put = [&](const Drawing& part) { placed(part, foot, unit * wide, unit * high)(ship); };
    const Shape hull =
        blob("-104,-58 | -94,-30 -70,-8 0,2 70,-8 94,-32 102,-70 | 108,-64 98,-14 60,14 0,18 -60,14 -98,-12 |");
    const Shape stern = strand("-98,-28 -110,-54 -108,-80 -94,-88 -88,-78", 9, 2.4);
    const Shape neck = strand("97,-28 108,-58 108,-92 100,-108", 12, 8);
    const Shape head = blob("92,-100 | 88,-118 102,-131 | 118,-124 134,-123 149,-134 | 158,-122 150,-111 | 142,-115 | 138,-107 134,-114 | 127,-107 123,-113 | "
                            "117,-106 | 131,-101 150,-104 | 139,-92 112,-90 |");
    const Shape crest = together({strand("100,-126 84,-139 64,-143", 9, 1), strand("94,-116 80,-124 62,-125", 8, 1),
                                  facet("98,-100 84,-104 103,-88"), facet("104,-84 90,-85 106,-71"), facet("104,-66 91,-64 102,-53")});
    const Shape sail = blob("-62,-150 | 0,-142 62,-150 | 74,-100 58,-52 | 0,-40 -52,-52 | -44,-100 |");
    put(painted(strand("0,0 2,-80 0,-168", 5, 3), wood));
    put(painted(sail, down(-150, -40, {{0, mix(0x8a1420, edge, haze * .6)}, {1, mix(0x4c0c16, edge, haze * .4)}}),
                [&](cairo_t* c) {
                    for (int i = -3; i < 4; i += 2)
                        painted(blob({{i * 18. - 9, -152, true},
                                      {i * 18. + 9, -152, true},
                                      {i * 19. + 13, -100},
                                      {i * 16. + 8, -38, true},
                                      {i * 16. - 8, -38, true},
                                      {i * 19. - 7, -100}}),
                                alpha(edge, .5))(c);
                }));
    put(painted(together({hull, stern, neck, head, crest}), wood, [&](cairo_t* c) {
        for (double plank = -18; plank < 16; plank += 6)
            drawn(curve({{-104, plank - 36}, {-70, plank - 8}, {0, plank}, {70, plank - 8}, {104, plank - 42}}), alpha(edge, .3), 1)(c);
    }));
    put(painted(facet("104,-116 117,-120 111,-112"), 0xffb060));
    for (int i = 0; i < 9; ++i) {
        const Point shield{-68. + i * 17, -14 - std::pow(i - 4., 2) * .9};
        put(painted(disc(shield, 8.6),
                    i % 2 ? Paint(mix(0xd82430, edge, haze)) : Paint(mix(0xe8b048, edge, haze * .6))));
        put(painted(disc(shield, 2.2), mix(0xd8a060, edge, haze)));
        put(drawn(curve({shield + Point{0, 10}, shield + Point{-14, 42}}), wood, 2.4));
    }
    lit(ship, {.depth = .5, .ambient = .85, .diffuse = .5, .gloss = .1, .rim = .2, .bump = .6});
    innerShadow(ship, alpha(edge, .9), {0, 1.4 * unit}, 1.2 * unit, 1.3);  // the dawn on everything that looks up
    return ship;
}

void longship(Layer& picture, Point foot, double length, bool toLeft, double haze) {
    const double wide = toLeft ? -1 : 1, water = foot.y + length * .05;
    Layer image = ship(picture, {foot.x, water + length * .03}, length, wide, -.7, haze);
    blur(image, length * .006);
    fade(image, filled(down(water, water + length * .55, {{0, {0xffffff, .75}}, {1, {0xffffff, 0}}})));
    for (double y = water; y < water + length * .6; y += 2 + (y - water) * .06)  // broken by the waves
        if (noise(y, foot.x) > .35) painted(oval({foot.x + length * (noise(y, 3) - .5), y}, length * .5, .9 + (y - water) * .012), {0x5a0c14, .5})(image);
    clipped(plate(0, water, 960, 640), [&](cairo_t* c) { image.put(c, .8); })(picture);
    ship(picture, foot, length, wide, 1, haze).put(picture);
}

}  // namespace

void longships(Layer& picture, Scene scene) {
    const double horizon = 398;
    sky(picture, {{0, 0x070406}, {.3, 0x1c0a10}, {.5, 0x5a0c16}, {.6, 0xe02a2c}, {.635, 0xffa05a}, {1, 0x2a0a10}},
        {{480, 396}, 0xff4a2a, .5}, {.colour = 0x140a10, .amount = .6, .stretch = 6, .lowest = 430, .seed = 17});
    ridge(picture, {.y = 392, .height = 26, .width = 90, .crest = 0x3c0a12, .foot = 0x6a1018, .seed = 5});
    sea(picture, {.horizon = horizon,
                  .bottom = 640,
                  .far = 0xa01c24,
                  .near = 0x5c141c,
                  .lamp = {480, 396},
                  .light = 0xff8a5a,
                  .strength = .9,
                  .seed = 12});
    longship(picture, {372, 408}, 70, false, .5);
    longship(picture, {604, 406}, 60, true, .55);
    mist(picture, 350, 440, 0xb02a2c, .4);
    longship(picture, {114, 500}, 214, false, 0);
    longship(picture, {848, 520}, 214, true, 0);
    mist(picture, 520, 620, 0x4a1018, .5, 7);
    motes(picture, 60, {0, 200}, {960, 620}, {0xff5a3a, 0xffa060}, 3.4);
    settle(picture, scene, 0x1c090d);
}

}  // namespace art
