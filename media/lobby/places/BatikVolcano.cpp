/*
 * Paints a volcano at sunset behind stairs with a batik carpet, a carved shadow-play mountain and
 * a dancer. `batikVolcano` works from back to front: sky, smoke, cone, lava, mist and hills, then
 * the stairs, then the carved mountain, each of these last two collected in its own `Figure`
 * before it is placed. The crater's position is the anchor for smoke, cone and lava, so they move
 * together when the scene changes, while the login's coin paths are fixed points that match its
 * crater. Patterns and scattered things use fixed seeds or formulas, which keeps the picture the
 * same on each run.
 */
#include "media/lobby/heroes/Cast.h"
#include "media/lobby/places/Treasure.h"
#include "media/lobby/places/places.h"
#include "media/parts/Flames.h"
#include "media/parts/Masonry.h"
#include "media/parts/Plants.h"
#include "media/parts/Scenery.h"
#include "media/parts/Smoke.h"

namespace art {

namespace {

// Batik: cloth with rosettes of four petals, which wax kept free of the dye.
void batik(cairo_t* c, const Area& area, Colour ground, Colour line) {
    painted(plate(area), ground)(c);
    const double step = 46;
    // Rows are half a step apart and odd rows start half a step to the left, which sets the
    // rosettes in a diagonal grid. An area 130 high gets 8 rows, at 0 to 161. Rosettes run over
    // the area's edges, so a caller that needs an exact border has to clip, as the carpet in
    // `batikVolcano` does.
    for (int row = 0; row * step / 2 < area.h + step; ++row)
        for (double x = area.x - (row % 2 ? step / 2 : 0); x < area.x + area.w + step; x += step) {
            const Point at{x, area.y + row * step / 2};
            for (int i = 0; i < 4; ++i) {
                const double angle = pi / 4 + i * pi / 2;
                const Shape petal = leaf(at + dial(angle, 3), at + dial(angle, step * .46), step * .13);
                painted(petal, alpha(line, .5))(c);
                drawn(petal, alpha(line, .95), 1.3)(c);
                painted(disc(at + dial(angle, step * .24), 1.8), ground)(c);
            }
            painted(disc(at, 2.6), line)(c);
        }
}

// The guardian's face in the middle of `shadowMountain`.
void guardian(Figure& p, Point at, double size) {
    // The face is described around 0,0 with a half width of about 1. It has to be scaled before it
    // is moved, or its position would be scaled as well.
    const auto laid = [&](const Shape& shape) { return moved(scaled(shape, {0, 0}, size, size), at); };
    const Matter gilt = matter::forged(metal::gold, size * .12);
    for (const double side : {-1., 1.})
        for (const double angle : {.5, 1., 1.5}) p.add(gilt, laid(leaf(dial(side * angle, .6), dial(side * angle, 1.9), .3, side * -.16)));
    p.add(gilt, laid(blob("-.95,-.5 0,-1.1 .95,-.5 1.05,.2 .7,.85 0,1.05 -.7,.85 -1.05,.2")));
    p.add(matter::enamel, laid(blob("-.66,.3 | 0,.2 .66,.3 | .46,.84 0,.96 -.46,.84")), 0x9a1020);
    // The outer teeth reach down to .76 and the inner ones to .5, so the outer pair become fangs.
    for (const double x : {-.5, -.2, .2, .5})
        p.add(matter::porcelain, laid(facet({{x - .14, .25}, {x + .14, .25}, {x, std::abs(x) > .4 ? .76 : .5}})), 0xfffae8);
    for (const double side : {-1., 1.}) {
        p.add(matter::porcelain, laid(leaf({side * .1, -.06}, {side * .76, -.34}, .12)), 0xfff0b0);
        p.add(matter::gem, laid(disc({side * .4, -.2}, .09)), 0x8a0c10);
        p.add(gilt, laid(strand({{side * .06, -.42}, {side * .4, -.7}, {side * .92, -.5}}, .3, .12)));
    }
    p.add(gilt, laid(disc({0, .08}, .2)));
}

// The mountain that opens a shadow play: a pointed piece of hide on a stick, with a tree carved on it.
void shadowMountain(Figure& p, Point foot, double height) {
    // Coordinates are shares of the height, with y counted upwards from the foot: for a foot at
    // 124,572 and a height of 366, `at(0, .5)` is 124,389. `sharp` gives the same place but marks
    // it as a corner of the outline.
    const auto at = [&](double x, double y) { return LinePoint{foot.x + x * height, foot.y - y * height}; };
    const auto sharp = [&](double x, double y) { return LinePoint{foot.x + x * height, foot.y - y * height, true}; };
    const Shape edge = blob({sharp(-.2, .02), at(-.33, .2), at(-.27, .42), at(-.13, .62), at(-.07, .8), sharp(0, 1),
                             at(.07, .8), at(.13, .62), at(.27, .42), at(.33, .2), sharp(.2, .02)});
    // A table of the mountain's half width at each height, kept in the red channel so that
    // `toneAt` can interpolate it. It follows the points of `edge`, slightly inside them where the
    // mountain is wide, and has to change with them or leaves will leave the hide.
    const Tones halfWidths{{0, {.2, 0, 0}}, {.2, {.32, 0, 0}}, {.42, {.26, 0, 0}}, {.62, {.13, 0, 0}}, {.8, {.07, 0, 0}}, {1, {0, 0, 0}}};
    p.add(matter::wood, strand({at(0, .1), at(0, -.2)}, height * .025, height * .015), 0x5a2c10);
    p.add(matter::forged(metal::gold, height * .02), edge);
    p.add(matter::enamel, scaled(edge, {foot.x, foot.y - height * .34}, .9, .93),
          down(foot.y - height, foot.y, {0xff5a2a, 0xc01c2c, 0x4a0c2c}));
    const Matter gilt = matter::forged(metal::gold, height * .007);
    // The tree's leaves, in rows that curve upwards and outwards from the trunk, with jewels between them.
    for (int row = 0; row < 16; ++row) {
        // Row 0 looks up the half width at .25, about .31, and keeps .03 free for the rim: leaves
        // stand at x .034, .08 and so on up to .264. Near the top `half` drops below the first x,
        // so the last rows stay empty.
        const double y = .22 + row * .046, half = toneAt(halfWidths, y + .03).r - .03;
        for (double x = .034 + row % 2 * .022; x < half; x += .046)
            for (const double side : {-1., 1.}) {
                // An angle of -pi / 2 points straight up. The lean grows with the distance from
                // the trunk, from about .47 at x .034 to 1.3 at x .264, where a leaf lies almost
                // flat.
                const Point root = at(side * x, y), tip = polar(root, -pi / 2 + side * (.35 + x * 3.6), height * .068);
                p.add(matter::cast(metal::gold), leaf(root, tip, height * .017, side * height * .012), 0xfff0c0);
                // A fixed rule spreads the jewels: row 0 with x .034 gives 0 + 3, which 3 divides,
                // so there is one; row 2 with the same x gives 5, so there is none.
                if ((row + int(x * 100)) % 3 == 0) p.add(matter::gem, disc(at(side * (x + .028), y + .004), height * .01), row % 2 ? 0x3af0d0 : 0xfff0c0);
            }
    }
    p.add(matter::cast(metal::gold), strand({at(0, .18), at(0, .5), at(0, .95)}, height * .05, height * .012));
    guardian(p, at(0, .46), height * .088);
    // Stairs lead to the gate at the mountain's foot, between two wings.
    for (const double side : {-1., 1.})
        for (int i = 0; i < 6; ++i)
            p.add(gilt, leaf(at(side * .07, .06), at(side * (.27 - i * .028), .07 + i * .036), height * .017, side * height * -.012));
    for (int step = 0; step < 3; ++step)
        p.add(gilt, plate(foot.x - height * (.12 - step * .015), foot.y - height * (.05 + step * .016), height * (.24 - step * .03), height * .018, 1));
    p.add(gilt, facet({at(-.095, .09), at(-.095, .18), at(-.12, .185), at(0, .28), at(.12, .185), at(.095, .18), at(.095, .09)}));
    p.add(matter::enamel, facet({at(-.06, .09), at(-.06, .17), at(0, .215), at(.06, .17), at(.06, .09)}), down(foot.y - height * .2, foot.y - height * .08,
            {0x3af0d0, 0x0a7a8a}));
    p.add(gilt, strand({at(0, .09), at(0, .21)}, height * .01, height * .01));
}

// Lava wells out of the crater and runs down in streams that branch.
void lava(Layer& picture, Point crater) {
    const auto stream = [&](const Line& path, double width) {
        Line moved;
        for (const LinePoint& node : path) moved.push_back({crater + node, node.corner});
        // The stream is first painted alone on an empty layer, because its glow is made from that
        // layer's shape. The glow goes into the picture before the coloured stream, so that it
        // surrounds the lava and does not veil it.
        Layer fire = picture.blank();
        painted(strand(moved, width, width * .3), white)(fire);
        shadow(picture, fire, {0xff4a0c, .8}, {0, 0}, width * .5, 1.4);
        painted(strand(moved, width, width * .3), down(crater.y, crater.y + 190, {0xfff8c0, 0xffb02a, 0xf0501c}))(picture);
    };
    stream("-6,6 -26,44 -20,84 -62,130 -70,196", 15);
    // This branch starts at 20 left and 84 below the crater, a node of the stream above, and the
    // branch at 76,72 does the same with the third stream. If a main stream moves, its branch has
    // to follow.
    stream("-20,84 14,120 8,172", 9);
    stream("20,8 40,40 76,72 88,120 140,170", 13);
    stream("76,72 66,112 84,150", 7);
    glowSpot(picture, crater, 150, {0xff7a1c, .95});
    SeededRandom random(5);
    for (int i = 0; i < 26; ++i) {  // sparks that the crater throws up, and that fall in arcs
        const double angle = random.between(-.62, .62), reach = random.between(40, 118);
        const Point top = crater + dial(angle, reach);
        // The middle point lies at .6 of the way and 8 units higher than the straight line, which
        // bends the spark's path into an arc. The trail is transparent at the crater and brightest
        // at its end.
        added(painted(strand({crater, between(crater, top, .6) - Point{0, 8}, top}, 1, 3.4),
                      along(crater, top, {{0, {0xffb040, 0}}, {1, {0xffe890, .95}}})))(picture);
        glowSpot(picture, top, 9, {0xffa030, .9});
    }
    // The glowing pool comes last and covers the ends of streams and sparks in the crater.
    painted(oval(crater + Point{0, 8}, 33, 8), around(crater + Point{0, 8}, 33, {0xffffe0, 0xffd040, 0xff7a1c}))(picture);
}

}  // namespace

void batikVolcano(Layer& picture, Scene scene) {
    const bool loading = scene == Scene::loading;
    const Point crater{loading ? 862. : 722., 204};  // far enough from the brand's name and from the dancer's crown
    sky(picture, {{0, 0x2a1440}, {.2, 0x7a2444}, {.4, 0xe0602c}, {.58, 0xffb04a}, {.72, 0xffe0a0}, {1, 0xb86a2c}},
        {crater, 0xffc070, .55}, {.colour = 0xc87a3a, .amount = .42, .stretch = 4, .lowest = 330, .seed = 6});
    // The smoke is painted before the cone, so its foot, 12 units below the crater's point,
    // disappears behind the rim.
    plume(picture, {.foot = crater + Point{0, 12}, .height = 230, .width = 260, .drift = 190, .lit = 0xffc890, .shaded = 0x6a3c38});
    // The outline is drawn for a crater at 480,214 and then shifted to the real one: by 242,-10
    // for a crater at 722 and by 382,-10 when loading.
    const Shape cone = moved(blob({{-20, 470, true},
                                   {200, 400},
                                   {360, 296},
                                   {446, 214, true},
                                   {464, 222},
                                   {496, 220},
                                   {514, 214, true},
                                   {600, 296},
                                   {760, 400},
                                   {980, 470, true},
                                   {980, 650, true},
                                   {-20, 650, true}}), crater - Point{480, 214});
    Layer mountain(picture, {0, 0, 960, 640});
    painted(cone, down(200, 470, {0x5a1c24, 0x7a3430, 0xc87a4a}))(mountain);
    // The cone has a layer of its own, so that the carving touches the rock and not the sky behind
    // it.
    carve(mountain, {.width = 80, .ledge = 300, .light = 0xc87a5a, .shade = 0x3c1420, .strength = .5, .seed = 3});
    mountain.put(picture);
    lava(picture, crater);
    mist(picture, 350, 460, 0xffe0b0, .6);
    ridge(picture, {.y = 450, .height = 46, .width = 120, .crest = 0x7a5a20, .foot = 0x3c2c10, .seed = 9});
    ridge(picture, {.y = 500, .height = 40, .width = 90, .crest = 0x4a3a14, .foot = 0x1c1208, .seed = 15});

    Figure stairs(picture, {-20, 480, 1000, 180});
    for (int step = 0; step < 4; ++step) {
        const double y = 522 + step * 31.;
        // The steps are 31 apart but 33 high, so each next one overlaps the one above by 2 and no
        // gap opens between them.
        stairs.add(matter::stone, plate(-14, y, 988, 33, 3), down(y, y + 33, {0xd8a880, 0x8a5a44, 0x4a2c28}), ashlar({0, y, 960, 33}, 74, step + 3));
    }
    // The carpet widens from 152 at the top to 280 at the bottom, as if it came towards the
    // viewer. The pattern itself stays flat and is cut to this shape.
    stairs.mark(clipped(facet("404,522 556,522 620,650 340,650"), [](cairo_t* c) { batik(c, {330, 520, 300, 130}, 0x7a1c14, 0xf8d890); }));
    for (int step = 0; step < 4; ++step) {  // light on the steps of the stairs, and on their carpet
        stairs.mark(plate(-14, 522 + step * 31., 988, 10), {0xffe0b0, .34});
        stairs.mark(plate(-14, 532 + step * 31., 988, 5), {0x1c0808, .5});
    }
    for (const double x : {268., 690.}) {
        stairs.add(matter::cast(metal::gold), blob({{x - 24, 548, corner}, {x, 556}, {x + 24, 548, corner}, {x + 9, 570}, {x + 18, 584, corner},
                                                    {x - 18, 584, corner}, {x - 9, 570}}));
        flame(stairs, {x, 552}, 30);
        stairs.lamp({x, 536}, 60, {0xffa040, .6});
    }
    for (int i = 0; i < 26; ++i) blossom(stairs, {std::fmod(i * 167.3, 950), 540. + i % 4 * 30}, 7, 0xfffaf0);
    place(picture, stairs.canvas, 6);
    Figure p(picture, {0, 0, 960, 640});
    shadowMountain(p, {loading ? 88. : 124., 572}, loading ? 270 : 366);
    place(picture, p.canvas, 8);
    motes(picture, 60, {0, 120}, {960, 600}, {0xffc060, 0xff7a2a}, 4);
    finishPlace(picture, scene, 0x2a1408);
    if (scene == Scene::login)  // the mountain throws gold coins
        for (const Line& path : {Line{{716, 184}, {706, 96}, {704, 24}}, {{722, 182}, {734, 96}, {760, 20}}, {{726, 186}, {770, 108}, {824, 50}},
                                 {{730, 190}, {800, 124}, {870, 100}, {922, 118}}})
            shower(picture, {.path = path, .spacing = 25, .from = 7, .to = 19, .stray = 20, .seed = int(path.back().x)});
    if (loading) treasure(picture, {{480, 560}, 170, 90, 7});
    putHero(picture, greeter::courtDancer, loading ? Point{876, 632} : Point{826, 630}, loading ? .66 : 1.06, 0x2a0c08, {0xffb060, .7});
}

}  // namespace art
