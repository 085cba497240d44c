/*
 * Paints a moonlit Halloween scene: woods, a castle with an open, lit gate, mist, a cobbled path
 * from that gate, three glowing pumpkins and a few creatures. pumpkinPath hands scenes for which
 * beforeLobby holds to ruinedAbbey, then lays the picture down from far to near, so the ground
 * hides the castle's foot and the pumpkins stand on the grass. castle and pumpkin gather their
 * solid parts in a Figure and place it when done; pumpkin puts its light on the picture first,
 * under the body.
 */
#include "media/lobby/halls/halls.h"
#include "media/lobby/halls/HallLight.h"
#include "media/lobby/heroes/Cast.h"
#include "media/lobby/heroes/critters.h"
#include "media/lobby/places/places.h"
#include "media/parts/Ground.h"
#include "media/parts/Masonry.h"
#include "media/parts/Plants.h"
#include "media/parts/Shades.h"
#include "media/parts/Scenery.h"

namespace art::hall {

namespace pumpkins {

// A castle of violet stone, with candles in its windows. The moon shines on it from the left.
void castle(Layer& picture) {
    Figure p(picture, {0, 60, 960, 520});
    const Drawing stones = ashlar({60, 130, 840, 430}, 34, 5);
    // The point at is where the arch begins to curve: with size 7 the tip lies 9.8 above it and
    // the sill 16.8 below.
    const auto window = [&](Point at, double size) {
        const Shape arch = blob({{at + Point{-size, size * 2.4}, corner}, at + Point{-size, 0}, {at + Point{0, -size * 1.4}, corner},
                                 at + Point{size, 0}, {at + Point{size, size * 2.4}, corner}});
        p.lamp(at + Point{0, size}, size * 4.4, {0xffb040, .6});
        p.mark(arch, down(at.y - size, at.y + size * 2.6, {0xfffbd0, 0xffd04a, 0xff9a28}));
        p.mark(drawn(arch, 0x1c1048, 2.4));
    };
    // x is the tower's middle, top the upper end of its wall and roof the height of the roof above
    // that. The wall runs down to 560 whatever top is.
    const auto tower = [&](double x, double wide, double top, double roof) {
        p.add(matter::stone, plate(x - wide / 2, top, wide, 560 - top), across({x - wide / 2, 0}, {x + wide / 2, 0}, {0x7c74c8, 0x443c8c, 0x1c1a50}), stones);
        p.add(matter::stone, plate(x - wide * .58, top - 4, wide * 1.16, 16, 3), 0x6a60b0);
        p.add(matter::lacquer(4), facet({{x - wide * .7, top}, {x, top - roof}, {x + wide * .7, top}}),
              across({x - wide * .6, 0}, {x + wide * .6, 0}, {0xe070b8, 0x8c2a7c, 0x3a0c48}),
              tiling({x - wide * .7, top - roof, wide * 1.4, roof}, wide * .13, int(x)));
        // The windows follow at steps of 62 while above 500: the tower with top 216 gets four, at
        // 252, 314, 376 and 438, as 500 itself is out.
        for (double y = top + 36; y < 500; y += 62) window({x, y}, 7);
    };
    for (double x = 176; x < 850; x += 40) p.add(matter::stone, plate(x, 226, 24, 26, 2), 0x5850a0);
    p.add(matter::stone, plate(150, 244, 700, 316), down(244, 540, {0x544c9c, 0x2e2c70, 0x161e4c}), stones);
    for (double x = 250; x < 720; x += 76.6) window({x, 300}, 8);
    // The castle's gate stands open, under a portcullis.
    const auto arch = [](double grown) {
        // grown widens the arch at the sides and the top but leaves its foot at 540. So arch(20)
        // around arch(0) shows as a stone frame 20 wide with no sill.
        return blob({{590 - 92 - grown, 540, corner}, {590 - 92 - grown, 430}, {590, 336 - grown}, {590 + 92 + grown, 430}, {590 + 92 + grown, 540, corner}});
    };
    p.lamp({590, 450}, 230, {0xff9a30, .5});
    p.add(matter::stone, arch(20), down(320, 540, {0x9a90d8, 0x4a4490}), [](cairo_t* c) {
        for (int i = -7; i <= 7; ++i) drawn(curve({{590, 450}, Point{590, 450} + dial(i * .21, 170)}), {0x140c3c, .7}, 2)(c);
    });
    p.mark(painted(arch(0), around({590, 500}, 170, {0xfff0a0, 0xffa830, 0x8a3414}), [](cairo_t* c) {
        // The comma makes the bar and its spike one loop body. The bars end at 416, far above the
        // gate's foot at 540, so the portcullis looks raised.
        for (double x = 514; x < 680; x += 25) drawn(curve({{x, 320}, {x, 416}}), 0x1c1030, 5)(c),
              painted(facet({{x - 5, 414}, {x + 5, 414}, {x, 430}}), 0x1c1030)(c);
        for (const double y : {366., 396.}) drawn(curve({{490, y}, {690, y}}), 0x1c1030, 4)(c);
    }));
    SeededRandom random(4);
    for (const auto& [x, y, wide, high] : {std::tuple{330., 300., 60., 50.}, {368., 380., 44., 60.}, {716., 470., 40., 60.}, {240., 470., 46., 54.}})
        foliage(p.canvas, random, {x, y}, wide, high, 90, 9, 0x0c3428, 0x3c8a4c, {88, 176});  // ivy
    tower(850, 66, 178, 84);
    tower(176, 52, 216, 58);
    tower(748, 58, 196, 70);
    p.outline({0x140c3c, .9}, 1.4);
    place(picture, p.canvas, 3);
}

struct Pumpkin {
    Point foot;
    double size;
    // 1 winks and 2 has a rounded, open mouth; values other than 2 get the jagged grin.
    int face;
};

void pumpkin(Layer& picture, const Pumpkin& of) {
    const auto [foot, size, face] = of;
    // Shapes are given in units of size, with the foot as origin and y negative upwards: for size
    // 66, y = -.45 is 29.7 above the foot.
    const auto at = [&](double x, double y) { return foot + Point{x, y} * size; };
    const auto laid = [&](const Shape& shape) { return moved(scaled(shape, {0, 0}, size, size), foot); };
    glowSpot(picture, at(0, -.45), size * 2.3, {0xff7a14, .75});
    // The light that shines from the pumpkin's face onto the ground.
    Layer light = picture.blank();
    for (const double x : {-.26, 0., .26})
        painted(laid(facet({{x - .1, -.04}, {x + .1, -.04}, {x * 2.6 + .2, .8}, {x * 2.6 - .2, .8}})), down(foot.y, foot.y + size * .8, {{0, {0xffa020, .8}},
                {1, {0xff6a10, 0}}}))(light);
    blur(light, size * .05);
    light.put(picture, 1, CAIRO_OPERATOR_ADD);
    Figure p(picture, Area{foot.x, foot.y, 0, 0}.grown(size * 1.5));
    // The ribs go from the outside in, so the middle one, last and tallest, lies over its
    // neighbours.
    for (const double x : {-.5, .5, -.34, .34, 0.})
        p.add(matter::wax, laid(oval({x, -.42}, x == 0 ? .26 : .24, x == 0 ? .44 : .41 - std::abs(x) * .1)), down(foot.y - size * .9, foot.y, {0x8a3408,
                0xf07814, 0xffa838}));
    p.add(matter::wood, laid(strand({{0, -.8}, {.03, -.98}, {.16, -1.06}}, .14, .08)), 0x5a7a2c);
    const Paint blaze = around(at(0, -.36), size * .6, {0xffffff, 0xfff080, 0xffb81c});
    // The dark stroke goes first and the blaze covers its inner half, leaving a rim half the
    // stroke's width, about 1.65 for size 66.
    const auto cut = [&](const Shape& hole) { p.mark(drawn(laid(hole), 0x7a2404, size * .05)), p.mark(laid(hole), blaze); };
    // For a wink the left eye peaks at -.46 - .144 = -.604 instead of -.7; the right eye is fixed
    // at -.7.
    const double wink = face == 1 ? .6 : 1;
    cut(facet({{-.4, -.46}, {-.26, -.46 - .24 * wink}, {-.12, -.44}}));
    cut(facet({{.4, -.46}, {.26, -.7}, {.12, -.44}}));
    cut(facet("-.06,-.34 0,-.44 .06,-.34"));
    cut(face == 2 ? blob("-.2,-.26 | 0,-.3 .2,-.26 | .17,-.08 0,-.03 -.17,-.08")
                  : facet("-.48,-.3 -.3,-.22 -.22,-.26 -.14,-.2 0,-.19 .1,-.2 .16,-.26 .26,-.21 .48,-.3 "
                          ".34,-.1 .14,-.03 .08,-.1 -.02,-.02 -.16,-.04 -.34,-.1"));
    p.outline({0x2a0c04, .95}, 1.2);
    place(picture, p.canvas, 5);
}

}  // namespace pumpkins

void pumpkinPath(Layer& picture, Scene scene) {
    using namespace pumpkins;
    if (beforeLobby(scene)) return ruinedAbbey(picture, scene);
    // castle repeats this point as {88, 176} for its ivy, so a moved moon needs the same change
    // there.
    const Point moon{88, 176};
    sky(picture, {{0, 0x140e4c}, {.26, 0x1c3c84}, {.56, 0x2c9c80}, {1, 0x0c3c28}}, {moon, 0xc8ffd8, .3}, {.colour = 0x2c5068, .amount = .5, .stretch = 4,
            .lowest = 320, .seed = 5});
    // Woods behind the castle.
    ridge(picture, {.y = 440, .height = 70, .width = 150, .crest = 0x1c6a6c, .foot = 0x2c9c80, .seed = 9});
    ridge(picture, {.y = 486, .height = 44, .width = 70, .crest = 0x10484c, .foot = 0x1c6a58, .roughness = .4, .seed = 4});
    castle(picture);
    mist(picture, 440, 560, 0x7affa0, .5, 12);
    jackpotLight(picture, 0x020806, .4);
    motes(picture, 70, {0, 240}, {960, 560}, {0xa0ff6a, 0xfff08a}, 4);
    glowSpot(picture, moon, 190, {0xb0ffd0, .45});
    fullMoon(picture, moon, 82, 0xfbffe8, 0xb0d8b8);
    // The owl flies above the first card or, in a list, at the left of the tiles.
    putHero(picture, greeter::witchOwl, {72, 242}, .385, 0x0c0818, {0xc8ffd0, .5});
    painted(blob("-10,528 | 200,518 480,524 760,516 970,528 | 970,660 | -10,660 |"),
            down(516, 640, {{0, 0x6ab04a}, {.16, 0x2c6a34}, {1, 0x0c2818}}))(picture);
    painted(blob("520,518 | 590,514 664,518 | 640,548 560,580 | 640,660 | 330,660 | 430,580 510,548"), down(516, 640, {0xffc070, 0x8a7a68, 0x2c3a38}),
            cobbles({.horizon = 500, .bottom = 640, .light = {0xffe0b0, .5}, .shade = {0x14102c, .6}}))(picture);  // a path from the gate
    grass(picture, {.blades = 900, .y = 540, .rise = 0, .shortest = 7, .longest = 18, .tip = 0x7ac85a, .foot = 0x1c5230});
    // The big pumpkin comes last, since its foot at 606 is nearer than the one at 582 beside it,
    // and their bodies overlap.
    for (const Pumpkin& of : {Pumpkin{{212, 614}, 38, 1}, {{914, 582}, 40, 2}, {{840, 606}, 66, 0}}) pumpkin(picture, of);
    // The kitten sits above the last card or, in a list, below the tiles.
    greeter::putCritter(picture, greeter::blackKitten, {738, 632}, .54, 0x0c0818, {0xc8ffd0, .6});
    greeter::putCritter(picture, greeter::ghost, {880, 274}, .62, 0x0c0818, {0xc8ffd0, .6});
    grade(picture, .06, 1.1, 0);
}

}  // namespace art::hall
