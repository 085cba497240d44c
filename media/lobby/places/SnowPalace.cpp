/*
 * Paints a palace in the snow from back to front: sky, sun, peaks, towers and walls, snowfield,
 * firs, and at last the sleigh, the blizzard and the heroes. What hides what follows from this
 * order, so a step that moves changes the picture. Towers, firs and the sleigh are built part by
 * part in a Figure, which is placed on the picture once it is complete. A tower's roof and
 * trimmings are measured in widths of its wall, so that they grow with it. Random details start
 * from fixed seeds or from a position, and come out the same at each painting.
 */
#include "media/lobby/heroes/Beast.h"
#include "media/lobby/heroes/Cast.h"
#include "media/lobby/heroes/critters.h"
#include "media/lobby/places/SnowPalace.h"
#include "media/lobby/places/places.h"
#include "media/parts/Cloth.h"
#include "media/parts/Ground.h"
#include "media/parts/Scenery.h"

namespace art {

namespace {

const Matter ice{.relief = Relief::bevelled,
                 .edge = 4,
                 .depth = .7,
                 .ambient = .8,
                 .diffuse = .45,
                 .gloss = .5,
                 .focus = 20,
                 .rim = 1};

// A spire takes the place of the battlements. A crown is battlements with a flag, and a dome is
// painted over battlements.
enum class Top { spire, crown, dome };

// `foot` is the middle of the wall's lower edge, and `height` is the wall's alone, with the roof
// on top of it. The spire at 124 has its foot at 452, a height of 270 and a width of 62, so its
// wall ends at 182 and its roof at 182 - 2.2 * 62, about 46.
struct Tower {
    Point foot;
    double width, height, haze;
    Top top = Top::spire;

    // Distance is shown by colour: a haze of 0 keeps the colour, and .5 takes it halfway to the
    // pale blue of the air.
    Colour pale(std::uint32_t colour) const { return mix(colour, 0xdcecf8, haze); }
    // A point of the tower's top: `x` is in widths from its middle, `y` in widths above the upper edge of its wall.
    LinePoint at(double x, double y, bool sharp = false) const { return {foot.x + x * width, foot.y - height - y * width, sharp}; }
    // The gradient is tied to the wall's left and right edges, so that roof, ledge and merlons are
    // lit from the same side as the wall.
    Paint lit(std::uint32_t light, std::uint32_t body, std::uint32_t dark) const {
        return along(at(-.5, 0), at(.5, 0), {{0, pale(light)}, {.5, pale(body)}, {1, pale(dark)}});
    }
};

// Snow that lies on a ledge, and hangs over its edge here and there.
void snowOn(Figure& p, Point left, Point right, double thick) {
    const double wide = right.x - left.x;
    // The outline goes over the top from left to right, and the drips below bring it back from
    // right to left. The ledge has to be level, because the heights in between are taken from
    // `left.y`.
    Line edge{{left.x, left.y, corner}, {left.x + wide * .1, left.y - thick * .8}, {left.x + wide * .5, left.y - thick},
              {right.x - wide * .1, left.y - thick * .8}, {right.x, right.y, corner}};
    const int drips = 5;
    // Drips at even `i` hang down by .55 of `thick` and some noise that depends on the ledge's
    // place; the odd ones stay near the ledge. Five steps make three tongues, at .1, .5 and .9 of
    // the width from the right.
    for (int i = 0; i < drips; ++i) edge.push_back({right.x - wide * (i + .5) / drips, left.y + thick * (i % 2 ? .1 : .55 + .3 * noise(i, left.x))});
    p.add(matter::porcelain, blob(edge), down(left.y - thick, left.y + thick, {0xffffff, 0xcfe4fa}));
}

void spire(Figure& p, const Tower& t) {
    p.add(matter::lacquered, blob({t.at(-.66, 0, corner), t.at(-.24, .8), t.at(0, 2.2, corner), t.at(.24, .8), t.at(.66, 0, corner)}),
          t.lit(0x7ac8ff, 0x2a78e0, 0x14388c));
    // The snow reaches up to 2.22, a little past the roof's own tip at 2.2, so that no blue shows
    // above it.
    p.add(matter::porcelain, blob({t.at(-.25, .84, corner), t.at(-.1, 1.4), t.at(0, 2.22, corner), t.at(.1, 1.4), t.at(.25, .84, corner), t.at(.12, .66),
                                   t.at(0, .92), t.at(-.14, .62)}), t.pale(0xffffff));
    // The rod starts at 2.1, inside the roof, which leaves no gap below it.
    p.add(matter::cast(metal::gold), strand({t.at(0, 2.1), t.at(0, 2.6)}, t.width * .08, 1));
    p.add(matter::cast(metal::gold), disc(t.at(0, 2.3), t.width * .07));
}

void battlements(Figure& p, const Tower& t) {
    // `x` is the left edge of a merlon: -.62, -.31, 0 and .31. The limit of .54 lies well below
    // the next step, .62, so rounding can't add a fifth.
    for (double x = -.62; x < .54; x += .31) {
        // A merlon is .3 widths high but starts .26 above the wall, so it overlaps the wall by
        // .04.
        p.add(matter::porcelain, plate(t.at(x, 0).x, t.at(0, .26).y, t.width * .2, t.width * .3, 1.5), t.lit(0xffffff, 0xc4dcf4, 0x8ab0dc));
        snowOn(p, t.at(x - .02, .24), t.at(x + .22, .24), t.width * .07);
    }
}

void flag(Figure& p, const Tower& t) {
    p.add(matter::cast(metal::gold), strand({t.at(0, 0), t.at(0, 1.5)}, t.width * .06, 1.4));
    p.add(matter::silk, blob({t.at(0, 1.46, corner), t.at(.5, 1.5), t.at(.95, 1.24, corner), t.at(.45, 1.12), t.at(0, .98, corner)}), t.pale(0xe8305a));
}

void dome(Figure& p, const Tower& t) {
    const Shape onion = blob({t.at(-.48, 0, corner), t.at(-.62, .42), t.at(-.34, .9), t.at(0, 1.5, corner), t.at(.34, .9), t.at(.62, .42),
                              t.at(.48, 0, corner)});
    p.add(matter::lacquered, onion, t.lit(0xfff8c8, 0xf2c63c, 0x9a6a14), [&](cairo_t* c) {
        // The ribs swell to .5 at most, where the onion reaches .62 to each side, and meet at
        // 1.44, just under its tip at 1.5.
        for (int rib = -2; rib <= 2; ++rib) drawn(curve({t.at(rib * .2, 0), t.at(rib * .25, .44), t.at(0, 1.44)}), {0x8a5a10, .5}, t.width * .025)(c);
    });
    p.add(matter::porcelain, blob({t.at(-.42, .78, corner), t.at(-.22, 1.06), t.at(0, 1.52, corner), t.at(.22, 1.06), t.at(.42, .78, corner), t.at(.26, .62),
                                   t.at(.12, .84), t.at(-.06, .58), t.at(-.24, .8)}), t.pale(0xffffff));
    p.add(matter::cast(metal::gold), strand({t.at(0, 1.44), t.at(0, 1.86)}, t.width * .07, 1));
}

void tower(Figure& p, const Tower& t) {
    const double left = t.at(-.5, 0).x, top = t.at(0, 0).y, width = t.width;
    const Area wall{left, top, width, t.height};
    p.add(matter::porcelain, plate(wall, 2), along(t.at(-.5, 0), t.at(.5, 0), {{0, t.pale(0xe8f4ff)}, {.25, t.pale(0xffffff)}, {.6, t.pale(0xa8ccf0)},
                                                                               {1, t.pale(0x4a78b8)}}), [&](cairo_t* c) {
        // Seeded by the tower's `x`, so that a tower keeps its pattern of stones however often it
        // is painted.
        SeededRandom random(int(t.foot.x));
        // The number of stones follows the wall's area: 270 * 62 / 320 gives 53. `floor` puts them
        // in courses 9 apart, and as a stone is 7 high, a joint of 2 stays between the courses.
        for (int i = 0; i < t.height * width / 320; ++i)  // a few stones of the wall show through the rime
            painted(plate(random.between(left, left + width), top + 9 * std::floor(random.between(2, t.height / 9)), width * random.between(.12, .24), 7, 2),
                    {0x5a88c0, .28})(c);
    });
    p.add(matter::porcelain, plate(left - width * .1, top - width * .04, width * 1.2, width * .18, 2), t.lit(0xffffff, 0xc4dcf4, 0x7aa0d0));
    if (t.top == Top::spire) spire(p, t);
    else battlements(p, t);
    if (t.top == Top::crown) flag(p, t);
    if (t.top == Top::dome) dome(p, t);
    if (t.top != Top::crown) snowOn(p, {left - width * .13, top + width * .02}, {left + width * 1.13, top + width * .02}, width * .13);
    // Windows go down the wall in steps of 1.2 widths while there is room above the foot. In a
    // wall from 182 to 452 with a width of 62, they start at 208, 282 and 357; the next, at 431,
    // would pass the limit of 415.
    for (double y = top + width * .42; y < t.foot.y - width * .6; y += width * 1.2) {
        const Point middle{t.foot.x, y};
        // A rectangle with a disc at the middle of its upper edge makes a round arch. The frame
        // and the narrower glass share this form, so the frame shows at the sides and around the
        // arch.
        const auto pane = [&](double half) { return together({plate(middle.x - half, y, half * 2, width * .42), disc(middle, half)}); };
        p.add(matter::porcelain, pane(width * .2), t.pale(0xf4faff));
        // The glass takes half of the tower's haze, so that far windows still look warm in a wall
        // that has paled.
        p.mark(pane(width * .145), down(y - width * .14, y + width * .42, {{0, mix(0xff8a2a, 0xdcecf8, t.haze * .5)},
                                                                           {1, mix(0xfff4b0, 0xdcecf8, t.haze * .5)}}));
        p.mark(plate(middle.x - width * .016, y - width * .14, width * .032, width * .56), 0x8a4a1c);
        snowOn(p, middle + Point{-width * .24, width * .46}, middle + Point{width * .24, width * .46}, width * .07);
        p.lamp(middle + Point{0, width * .16}, width * .62, {0xffb04a, .6 * (1 - t.haze)});
    }
}

// A wall with battlements under snow, from the picture's edge to a turret beside the way in.
void wall(Figure& p, double side) {
    // `off` is the distance from the picture's middle, and a `side` of -1 or 1 mirrors the wall.
    // It starts at 490, which is 10 beyond the picture's edge, so that its outer end isn't seen.
    const auto x = [side](double off) { return 480 + side * off; };
    Line edge{{x(490), 492, corner}};
    // A round makes a merlon 14 wide and a gap of 10. The last round starts at 154 and its gap
    // ends at 130, behind the turret, which spans 124 to 168 and is added after the wall to hide
    // its end.
    for (double off = 490; off > 150; off -= 24)
        for (const auto& [by, y] : {std::pair{0., 392.}, {14., 392.}, {14., 404.}, {24., 404.}}) edge.push_back({x(off - by), y, corner});
    edge.push_back({x(140), 492, corner});
    p.add(ice, facet(edge), down(392, 470, {0xffffff, 0xb4d4f4, 0x7aa4d8}));
    tower(p, {{x(146), 470}, 44, 92, 0});
}

// A fir whose boughs bend under their snow, the lower ones behind.
void fir(Figure& p, Point foot, double height) {
    SeededRandom random(int(foot.x));
    p.add(matter::wood, strand({foot, foot - Point{0, height * .2}}, height * .06, height * .05), 0x5a3c34);
    for (int tier = 0; tier < 9; ++tier) {
        // From the lowest tier to the top one, `root` climbs from .2 to .904 of the height, and
        // `reach` shrinks from .3 to .052. A fir of 240 has its lowest boughs 48 above the foot,
        // with a reach of 72.
        const double root = foot.y - height * (.2 + tier * .088), reach = height * (.3 - tier * .031);
        const auto boughs = [&](double length, double lift, double thick, Colour light, Colour dark) {
            // The drawing copies what it needs, because the parameters of `boughs` end with its
            // call, before the drawing is used.
            return [=](cairo_t* c) {
                // From the outside to the middle, so that the bough that points at the viewer lies
                // on top.
                for (const int i : {-4, 4, -3, 3, -2, 2, -1, 1, 0}) {
                    // The sag is .1 of the height in the middle and .05 at the sides, which rounds
                    // the hem of the tier.
                    const double across = i / 4., sag = height * (.1 - .05 * across * across);
                    const Point from{foot.x, root - lift - height * .035}, tip{foot.x + across * reach * length, root - lift + sag * length};
                    painted(leaf(from, tip, reach * thick, across * height * -.03), mix(light, dark, .5 + .5 * across))(c);
                }
            };
        };
        p.add(matter::leaf, boughs(1, 0, .17, 0x2c9a8a, 0x0c4a5c));
        // The same boughs once more as snow: shorter, thinner and raised, so that green shows at
        // their tips and beneath.
        p.add(matter::porcelain, boughs(.8, height * .016, .12, 0xffffff, 0xb8d4f4));
    }
}

// The queen's sleigh waits by the palace, and its reindeer breathe clouds.
void sleigh(Layer& picture) {
    Figure p(picture, Area{-20, 400, 330, 240});
    constexpr Hue hide{0xffdcb0, 0xc88850, 0x6a3820}, red{0xff9a8a, 0xd81c34, 0x6a0820};
    // The farther reindeer comes first, so that the nearer one is painted over it.
    for (const auto& [x, y, size] : {std::tuple{208., 562., .86}, {152., 590., 1.}}) {
        // Places are given for a reindeer of size 1 around its own origin. `at` scales places but
        // not widths, which are multiplied by `size` where they are used. The capture names the
        // bindings again because C++17 lambdas can't capture them directly.
        const auto at = [&, x = x, y = y, size = size](double dx, double dy) { return LinePoint(x + dx * size, y + dy * size); };
        for (const double leg : {-30., 34., -38., 24.}) {
            const double back = leg < 0 ? -6 : 3;
            const bool paws = leg == 34 && size == 1;  // the nearer reindeer paws at the snow
            const Point knee = paws ? at(56, -30) : at(leg + back, -14), hoof = paws ? at(52, -6) : at(leg, 12);
            p.add(matter::fur, strand({at(leg, -36), knee, hoof}, 16 * size, 6 * size), lit(at(leg, -30), 40 * size, hide));
            p.add(matter::horn, oval(hoof + Point{2, 2} * size, 6 * size, 4.6 * size), 0x3a2420);
        }
        // Trunk, neck and head are gathered in one Clay and finished together, so that one
        // gradient lights the three of them.
        Clay(p).mass(blob({at(-46, -60), at(0, -66), at(40, -62), at(44, -34), at(0, -24), at(-44, -30)}),
                     .8).mass(strand({at(34, -50), at(50, -80), at(56, -100)}, 28 * size, 18 * size), .8)
            .mass(strand({at(54, -104), at(72, -94), at(84, -84)}, 25 * size, 15 * size), .8).finish(matter::fur, filled(lit(at(0, -60), 70 * size, hide)));
        for (const double side : {-1., 1.}) {
            p.add(matter::horn, strand({at(52, -112), at(46 + side * 12, -140), at(50 + side * 26, -164)}, 6 * size, 3), 0xf0dcb8);
            p.add(matter::horn, strand({at(47 + side * 12, -138), at(46 + side * 28, -140)}, 5 * size, 3), 0xf0dcb8);
        }
        p.add(matter::fur, leaf(at(50, -108), at(24, -116), 6.5 * size, 2), lit(at(40, -114), 20 * size, hide));
        p.mark(drawn(curve({at(70, -82), at(77, -77), at(84, -77)}), 0x4a1c18, 2));
        merryEye(p, {.at = at(64, -104), .size = 7.6 * size, .iris = 0x5a3014, .lid = hide.body, .gaze = {.1, 0}, .hooded = .04});
        p.add(matter::lacquered, disc(at(89, -86), 7 * size), 0xff3a3a);
        p.add(matter::silk, strand({at(26, -62), at(38, -46), at(48, -42)}, 9 * size, 9 * size), red.body);
        for (const Point bell : {Point(at(28, -52)), Point(at(40, -42))}) p.add(matter::cast(metal::gold), disc(bell, 4.4 * size));
        p.lamp(at(108, -82), 26 * size, {0xffffff, .6});
    }
    // The middle of a rein is lowered by 12, so that it hangs slack between sleigh and harness.
    for (const Point harness : {Point{176, 560}, {236, 536}})  // reins
        p.add(matter::silk, wire({{96, 552}, between({96, 552}, harness, .5) + Point{0, 12}, harness - Point{0, 8}}, 3), 0x9a1428);
    p.add(matter::cast(metal::gold), strand({{-10, 630}, {90, 632}, {132, 620}, {136, 598}}, 7, 5));
    // The parcels come before the sleigh's body, whose side then stands in front of them.
    for (const auto& [x, y, wide, high, paper, band] : {std::tuple{6., 474., 40., 60., 0x2a9ae0u, 0xffffffu}, {44., 508., 44., 54., 0xffc82au, 0xe0243cu},
                                                        {78., 528., 30., 34., 0x2cb45au, 0xffe04au}}) {
        p.add(matter::lacquer(2), plate(x, y, wide, high, 2), Colour(paper));
        p.add(matter::silk, together({plate(x + wide * .4, y, wide * .2, high), plate(x, y + high * .3, wide, wide * .18)}), Colour(band));
        bow(p, {x + wide / 2, y - 2}, wide * .34, band);
    }
    p.add(matter::lacquer(5), blob("-14,520 | 20,514 34,560 70,566 104,548 | 112,586 86,614 -14,614 |"), across({-10, 520}, {110, 610}, red));
    // The rim repeats the points of the body's upper edge, so the two have to be changed together.
    p.add(matter::cast(metal::gold), strand("-14,520 20,514 34,560 70,566 104,548", 8, 8));
    p.add(matter::chased(metal::gold, 5), star({42, 590}, 6, 15, 6));
    p.outline({0x14204c, .9}, 1);
    place(picture, p.canvas, 6);
}

}  // namespace

void blizzard(Layer& picture, const Line& path) {
    // `path` needs at least one point, as its ends are read before anything else. Its direction
    // matters: the breath is narrow and bright at the front, wide and faint at the back.
    const Point hand = path.front(), end = path.back();
    Layer breath = picture.blank();
    painted(strand(path, 8, 40), along(hand, end, {{0, {0xffffff, .6}}, {.6, {0xb8e8ff, .3}}, {1, {0x8ad0ff, 0}}}))(breath);
    blur(breath, 11);
    breath.put(picture, 1, CAIRO_OPERATOR_ADD);
    SeededRandom random(9);
    const Line places = placesAlong(path, 5);
    for (std::size_t i = 0; i < places.size(); ++i) {
        const double t = double(i) / double(places.size()), size = random.between(2, 5) + 4 * t * random.between(0, 1);
        // Flakes stray up or down by at most 6 at the hand and by nearly 40 at the far end, since
        // `t` stays just below 1. Sideways the limit is 8 all along.
        const Point at = places[i] + Point{random.between(-8, 8), random.between(-1, 1) * (6 + 34 * t)};
        painted(disc(at, size * 1.8), fading(at, size * 1.8, {0xd0f0ff, .6}))(picture);
        painted(star(at, 6, size, size * .3, t * 9), {0xffffff, 1 - .55 * t})(picture);
    }
}

void snowPalace(Layer& picture, Scene scene) {
    const Point sun{480, 300};
    sky(picture, {{0, 0x12387c}, {.2, 0x2c64b0}, {.42, 0x8ab8e8}, {.56, 0xffe8e0}, {1, 0xdfe9f4}}, {sun, 0xfffaf0, .5},
        {.colour = 0xb8d4f8, .amount = .25, .stretch = 4.5, .lowest = 330, .seed = 10});
    painted(disc(sun, 46), around(sun, 46, {{0, white}, {.85, 0xfffaf0}, {1, {0xffffff, 0}}}))(picture);
    // The peaks get a layer of their own, so that `carve` works on the rock and leaves the sky
    // alone.
    Layer peaks(picture, {0, 0, 960, 640});
    painted(facet("-20,500 -20,250 70,180 130,240 220,140 300,270 360,250 440,330 540,336 620,240 670,262 760,130 "
                  "850,250 910,190 980,270 980,500"),
            down(130, 460, {0xf0f8ff, 0xa8c8e6}))(peaks);
    carve(peaks, {.width = 110, .ledge = 260, .light = white, .shade = 0x5a88c8, .strength = .62, .seed = 5});
    peaks.put(picture);
    mist(picture, 330, 470, white, .7);

    Figure palace(picture, {0, 0, 960, 640});
    // The list is the order of painting, with the haziest towers first. Their feet at 452 vanish
    // behind the walls, which are added next and reach from 392 to 492. The middle stays free from
    // about 350 to 607, where the sun at 480 is seen.
    for (const auto& [x, width, height, haze, top] : {std::tuple{330., 30., 130., .5, Top::spire},
                                                      {630., 36., 116., .5, Top::dome},
                                                      {268., 44., 170., .3, Top::dome},
                                                      {694., 34., 206., .3, Top::spire},
                                                      {124., 62., 270., .05, Top::spire},
                                                      {846., 84., 232., .05, Top::dome},
                                                      {200., 44., 150., .1, Top::crown},
                                                      {766., 50., 170., .1, Top::crown},
                                                      {44., 66., 190., .1, Top::dome},
                                                      {922., 40., 250., .1, Top::spire}})
        tower(palace, {{x, 452}, width, height, haze, top});
    for (const double side : {-1., 1.}) wall(palace, side);
    place(picture, palace.canvas, 4);
    ridge(picture,
          {.y = 462, .height = 26, .width = 150, .crest = 0xffffff, .foot = 0xc4dcf2, .fade = 160, .roughness = 0, .seed = 11});
    // Covers the lower edge of the walls, which end at 492.
    clipped(plate(0, 470, 960, 170), sand({.horizon = 446, .bottom = 640, .light = white, .shade = 0x5c88c4}))(picture);
    Figure firs(picture, {0, 0, 960, 640});
    // The two small firs are farther off and come first. A shadow goes straight onto the picture
    // while its fir waits in the figure, so the shadows lie beneath all the trees.
    for (const auto& [x, y, height] : {std::tuple{238., 520., 120.},
                                       {728., 522., 126.},
                                       {40., 600., 240.},
                                       {146., 596., 170.},
                                       {920., 604., 246.},
                                       {812., 594., 166.}})
        contactShade({x + height * .12, y + 2}, height * .42, height * .07, {0x3c68a8, .7})(picture), fir(firs, {x, y}, height);
    place(picture, firs.canvas, 5);
    motes(picture, 190, {0, 0}, {960, 640}, {0xffffff, 0xe0f4ff}, 4.6);
    finishPlace(picture, scene, 0x24344f);
    sleigh(picture);
    // Comes before the queen, who then stands in front of it. The path has its own coordinates, so
    // it has to be adjusted by hand when she is moved or resized.
    blizzard(picture, {{776, 272}, {734, 136}, {620, 60}, {440, 46}, {310, 88}, {262, 176}});  // around the word mark
    contactShade({834, 632}, 60, 10, {0x3c68a8, .8})(picture);
    putHero(picture, greeter::snowQueen, {846, 636}, .85, 0x14204c, {0xe8f8ff, .8});
    greeter::putCritter(picture, greeter::bearCub, {712, 632}, 1, 0x14204c, {0xe8f8ff, .8});
}

}  // namespace art
