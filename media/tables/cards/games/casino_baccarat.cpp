// A terrace by the sea at sunset, with pillars, palms and macaws, and a coral cloth.
#include "media/paint/Text.h"
#include "media/parts/Architecture.h"
#include "media/parts/Cheering.h"
#include "media/parts/Limbs.h"
#include "media/parts/Scenery.h"
#include "media/tables/Cards.h"
#include "media/tables/cards/CardLook.h"
#include "media/tables/Hosts.h"
#include "media/tables/cards/CardScenery.h"

namespace art::casino_baccarat {

namespace {

constexpr Colour cream = 0xfff0d2;
// Shared by the card backs, the tile's picture and the dealer's fan, so that they show one deck.
constexpr Hue seaGreen{0x2fb8a0, 0x0e6e66, 0x06343c};

// A palm leaf that arches from its root. Leaflets hang from both sides.
Shape frond(Point root, double angle, double length) {
    // Y grows downwards, so the tip sags by .3 of the length while the middle point below stays on
    // the straight line. That bends the rib.
    const Point tip = polar(root, angle, length) + Point{0, length * .3};
    const Line rib = placesAlong({root, polar(root, angle, length * .55), tip}, length / 15);
    std::vector<Shape> parts{strand(rib, length * .025, .5)};
    // The first two places stay bare as a stalk. The last one is left out because the direction of
    // a leaflet needs the next place.
    for (std::size_t i = 2; i + 1 < rib.size(); i++)
        for (const double side : {-.85, .85}) {
            // The sine makes leaflets longest in the middle. With 18 places the factor is .56 at i
            // = 2, nearly 1 at i = 8 and .43 at i = 16.
            const double reach = length * .3 * std::sin(pi * (double(i) + 2) / double(rib.size() + 3));
            const Point end = polar(rib[i], angleOf(rib[i], rib[i + 1]) + side, reach) + Point{0, reach * .3};
            parts.push_back(leaf(rib[i], end, length * .022));
        }
    return together(parts);
}

// Sky, shores, sea and glitter all meet at this height, so move it here and check the shapes with
// fixed numbers, which end at 152.
constexpr double horizon = 150;
constexpr Point sun{480, 125};

// The sun on the sea, behind the dealer's head.
void sunset(Layer& stage) {
    filled(down(70, horizon, {0x6a2c88, 0xd84880, 0xff8040, 0xffc860}))(stage);
    glowSpot(stage, sun, 460, {0xff6a20, .7});
    // The disc reaches down to 240. The sea, painted later, covers what lies below the horizon and
    // leaves a setting sun.
    painted(disc(sun, 115), around(sun, 115, {0xffffff, 0xfffdf0, 0xfff0b0, 0xffc858}))(stage);
    for (const char* cloud : {"300,112 400,106 520,110 640,104", "250,132 380,130 470,134 590,130", "430,92 540,90 660,94"})
        painted(strand(cloud, 1, 7), {0xffe0a0, .45})(stage);
    // The shores end 2 below the horizon, so that the sea overlaps their feet and no strip of sky
    // shows through.
    for (const char* shore : {"-10,152 | -10,118 60,112 130,124 220,136 330,152 |", "650,152 | 730,136 820,128 890,112 970,118 970,152 |"})
        painted(blob(shore), down(110, horizon, {0x8a3478, 0xd86068}))(stage);
    sea(stage, {horizon, 290, 0xe8785c, 0x5c2458, sun, 0xffe8b0, 1.2});
    // A fixed seed gives the same glitter each time the scene is drawn.
    SeededRandom chance(4);
    glitter(stage, chance, sun.x, horizon + 1, 200, 58, 0xfff4c8, 220);
    painted(blob("236,158 | 288,158 | 278,167 246,167 |"), 0x14061c)(stage);  // a distant boat
    painted(together({blob("262,157 | 262,112 | 238,154 |"), blob("265,157 | 265,118 | 280,154 |")}), 0x1c0820)(stage);
}

// Dark pillars and palms with sunlit edges. Paper lanterns hang between them.
void terrace(Layer& stage) {
    for (const bool right : {false, true}) {
        // The dark shapes get a layer of their own, so that the inner shadow finds their edges and
        // not those of the view behind.
        Layer near(stage, Area{0, 60, 960, 260});
        std::vector<Shape> dark{plate(14, 60, 26, 240), plate(6, 62, 42, 12, 3), plate(10, 78, 34, 6, 3), plate(174, 60, 14, 240), plate(168, 62, 26, 9, 3)};
        // Six leaves fan out from a root beyond the left edge, from almost upright (-1.5) to
        // almost level (-.1), while their length falls from 150 to 105.
        for (int i = 0; i < 6; i++) dark.push_back(frond({-16, 190}, -1.5 + i * .28, 150 - i * 9));
        const Shape all = right ? mirrored(together(dark), 480) : together(dark);
        painted(all, down(60, 280, {0x6a2c5c, 0x401848}))(near);
        // Used here as light, not shade. The sideways offset changes sign with the mirrored half,
        // because the sun stands between the two.
        innerShadow(near, {0xffa040, .95}, {right ? 1.6 : -1.6, 1}, .8, 1.4);
        near.put(stage);
    }
    Figure lanterns(stage, Area{0, 60, 960, 90});
    // The places mirror each other around 480, such as 82 and 878, but the colours don't.
    for (const auto& [x, y, paper] : {std::tuple{82., 98., Colour(0xff8a50)}, {134., 108., Colour(0xffd860)}, {284., 92., Colour(0xffc050)},
                                      {676., 92., Colour(0xff8a50)},
                                      {826., 108., Colour(0xff7aa0)}, {878., 98., Colour(0xffc050)}}) {
        // Goes straight onto the stage, while the lanterns wait in their own figure until the loop
        // is over. So no glow covers a lantern.
        glowSpot(stage, {x, y}, 44, alpha(paper, .6));
        // The string ends inside the paper, which is added afterwards and hides its end.
        lanterns.mark(drawn(curve({{x, 60}, {x, y - 12}}), 0x40183c, 1.4));
        lanterns.add(matter::paper, oval({x, y}, 12, 14), around({x, y + 2}, 15, {{0, white}, {.45, mix(paper, white, .4)}, {1, paper}}));
        lanterns.add(matter::cast(metal::gold), together({plate(x - 5, y - 15, 10, 3, 1), plate(x - 5, y + 12, 10, 3, 1)}));
    }
    lanterns.canvas.put(stage);
}

// Macaws on brass hoops above the cards.
void macaws(Layer& stage) {
    Figure birds(stage, Area{180, 60, 600, 100});
    // A facing of 1 looks right and -1 looks left, so both pairs look towards the middle.
    for (const auto& [x, facing, hue] : {std::tuple{228., 1., hue::red}, {346., 1., Hue{0x8ae0ff, 0x1c84e0, 0x0c3c90}}, {614., -1., hue::amber}, {732., -1., hue::red}}) {
        // Places are measured from the bird's own middle at height 100, and facing mirrors them.
        // One set of numbers draws all four birds.
        const auto at = [x = x, facing = facing](double across, double down, bool sharp = false) { return LinePoint(x + facing * across, 100 + down, sharp); };
        birds.add(matter::cast(metal::gold), together({ring({x, 99}, 29, 26.4), plate(x - 1, 58, 2, 14)}));
        // Tail, body, wing and head follow from back to front. The tail has to come before the
        // body that hides its root.
        birds.add(matter::feather, strand({at(-3, 10), at(-8, 26), at(-15, 44)}, 9, 2), along(at(-3, 10), at(-15, 44), {{0, hue.body}, {.6, 0x2c6ae0}, {1, 0x1c3c90}}));
        birds.add(matter::feather, blob({at(2, -14), at(11, -5), at(9, 12), at(0, 22), at(-8, 14), at(-8, -4)}), around(at(-2, -6), 30, {{0, hue.light}, {.4, hue.body}, {1, hue.deep}}));
        // The bend of the leaf isn't a place, so at() can't mirror it and it takes the sign of
        // facing itself.
        birds.add(matter::feather, leaf(at(-3, -9), at(-11, 25), 7, facing * 3), along(at(-3, -9), at(-11, 25), {0xffe060, 0x38b060, 0x2458d0}));
        birds.add(matter::feather, disc(at(4, -16), 10), around(at(1, -20), 15, {{0, hue.light}, {.5, hue.body}, {1, hue.deep}}));
        birds.add(matter::skin, oval(at(9, -15), 5, 6), 0xfffaf0);
        birds.mark(disc(at(8.4, -17), 2), 0x140c10);
        birds.add(matter::horn, blob({at(11, -20, true), at(19, -17), at(19, -7, true), at(14, -9), at(10, -11, true)}), 0x2c2430);
        // The claws lie at 123, just above the inner edge of the hoop, which is at about 125.
        birds.add(matter::horn, wire({at(-4, 23), at(6, 23)}, 4), 0x5c5460);
    }
    birds.outline({0x240c28, .85}, 1);
    place(stage, birds.canvas, 3);
}

// The sun's reflection, from the rail to the fields.
void sunPath(cairo_t* c) {
    // The blur works on a whole layer. In a layer of its own the light softens without smearing
    // the cloth beneath.
    Layer path(c);
    // Widens from 112 to 440 around x = 480, where the sun stands, and fades from .9 to .25 on its
    // way down.
    painted(facet("424,170 536,170 700,600 260,600"), down(176, 560, {{0, {0xffd888, .9}}, {.4, {0xffb060, .55}}, {1, {0xff9850, .25}}}))(path);
    blur(path, 20);
    path.put(c);
    // Drawn after the blur and directly on the cloth, so these lines stay sharp.
    for (const double inwards : {26., 32.}) drawn(curve(farEdge(inwards)), alpha(cream, .3), 1.4)(c);
}

// Painted from back to front. The table comes last and covers what hangs below its far edge.
void scene(Layer& stage) {
    sunset(stage);
    terrace(stage);
    macaws(stage);
    tableTop(stage, {0xd06c48, 0x8c3030, 0x8c4024, &metal::gold, sunPath});
}

// The dealer: a toucan, whose beak is wider than the rest of its head.
void toucan(Figure& figure, Luck luck) {
    const auto [x, y] = hostsHead;
    const auto at = [=](double dx, double dy, bool sharp = false) { return LinePoint(x + dx, y + dy, sharp); };
    const bool glad = luck == Luck::glad;
    figure.add(matter::feather, blob({at(8, -38), at(30, -28), at(38, -4), at(34, 22), at(26, 42), at(-14, 42), at(-20, 22), at(-24, -2), at(-16, -28)}),
        around({x - 4, y - 20}, 64, {0x5a5478, 0x2a2640, 0x100c1c}));
    for (const double lift : {0., 7.})
        figure.add(matter::feather, leaf(at(12 + lift, -32), at(32 + lift, -46 + lift), 4), 0x3a3454);
    figure.add(matter::feather, blob({at(-16, 12), at(6, 4), at(26, 10), at(28, 28), at(18, 42), at(-8, 42), at(-16, 28)}), around({x, y + 18}, 34, {0xffffff, 0xfff4c0, 0xffd048}));
    figure.add(matter::skin, oval(at(6, -8), 18, 16), around({x + 2, y - 12}, 22, {0x8af0ff, 0x28a8e8, 0x1460b0}));
    if (glad) figure.mark(drawn(curve({at(-3, -6), at(6, -15), at(16, -6)}), 0x081c3c, 3.4));
    else livelyEye(figure, at(6, -9), 10.5, 0x7a3c10, 0x28a8e8, luck == Luck::sorry ? Point{-.1, .5} : Point{-.3, .15}, luck == Luck::sorry ? .4 : .1);
    // Lowers the lower beak by 11 at its tip, from 34 to 45, while the upper corner at its root
    // stays put like a hinge.
    const double open = glad ? 11 : 0;
    figure.add(matter::horn, blob({at(-10, 6, true), at(-34, 14 + open), at(-58, 24 + open), at(-70, 34 + open, true), at(-46, 28 + open * 1.2), at(-12, 20 + open, true)}),
        along(at(-10, 0), at(-70, 0), {{0, 0xffc030}, {.66, 0xf0601c}, {.7, 0x2a1410}, {1, 0x1c0c0c}}));
    if (glad) figure.mark(blob({at(-12, 7, true), at(-36, 12), at(-48, 19), at(-32, 20), at(-12, 17, true)}), 0xc02838);
    // The upper beak comes after the lower one and the tongue, so that it overlaps both. The two
    // gradient stops only .04 apart make the hard edge of the black tip.
    figure.add(matter::horn, blob({at(-8, -18, true), at(-30, -22), at(-56, -12), at(-74, 12), at(-76, 32, true), at(-62, 20), at(-36, 10), at(-8, 10, true)}),
        along(at(-8, -20), at(-76, 20), {{0, 0xfff08a}, {.35, 0xffb020}, {.72, 0xf0501c}, {.76, 0x301410}, {1, 0x180a0a}}),
        drawn(curve({at(-14, -12), at(-40, -11), at(-62, 4)}), {0xffffff, .6}, 3));
}

// A white dinner jacket.
void dinnerDress(Figure& figure) {
    figure.add(matter::silk, facet("88,76 132,76 122,116 98,116"), 0xfffdf8);
    // Both halves come from one set of numbers, mirrored around x = 110. The halves of the bow tie
    // meet there.
    for (const double side : {-1., 1.}) {
        figure.add(matter::silk, facet({{110 + side * 20, 76}, {110 + side * 38, 84}, {110 + side * 12, 116}, {110 + side * 9, 104}}), 0xf0e4dc);
        figure.add(matter::silk, blob({{110, 92}, {110 + side * 16, 85, corner}, {110 + side * 16, 99, corner}}), 0xd81c34);
    }
}

// A field: printed on the cloth, with two cream lines around it.
void surface(cairo_t* c, const Area& area, double corner, const Hue& hue) {
    // Low fields get a thinner line: 2.4 at a height of 40, and the full 3 from 50 upwards. The
    // plate shrinks by half the line, which keeps the stroke inside the area.
    const double line = std::min(3., area.h * .06);
    // The gradient spans 2.5 heights and the field shows only the stretch from 40% to 80% of it,
    // which keeps the colour calm.
    painted(plate(area.grown(-line / 2), corner), glazed(area.y - area.h, area.y + area.h * 1.5, hue))(c);
    drawn(plate(area.grown(-line / 2), corner), cream, line)(c);
    // Lower fields have no room for the second line and the leaves.
    if (area.h < 50) return;
    drawn(plate(area.grown(-8), std::max(2., corner - 7)), alpha(cream, .6), 1.2)(c);
    // Here the ends are fully round, so there are no corners for the leaves to grow from.
    if (corner * 2 >= area.h) return;
    const Shape leaves = together({frond({area.x + 12, area.y + area.h - 12}, -1.25, area.h * .42),
                                   frond({area.x + 12, area.y + area.h - 12}, -.55, area.h * .4)});
    for (const Shape& side : {leaves, mirrored(leaves, area.middle().x)}) painted(side, alpha(cream, .16))(c);
}

void wreath(cairo_t* c) {
    const Point middle{85, 62};
    std::vector<Shape> branch{strand(placesAlong("96,118 62,112 38,86 36,50 56,18", 6), 2.6, 1)};
    for (int i = 0; i < 9; i++) {
        // Runs from 1.85 to 4.05, up the left side from near the bottom, as y grows downwards. The
        // leaves shrink from 21 to 16.2 on the way, and the right half is a mirror image.
        const double angle = 1.85 + i * .275;
        const Point stalk = polar(middle, angle, 51);
        for (const double side : {-.55, .5}) branch.push_back(leaf(stalk, polar(stalk, angle + pi / 2 + side, 21 - i * .6), 4.4));
    }
    const Shape half = together(branch);
    for (const Shape& part : {half, mirrored(half, middle.x), suitShape(Suit::spade, middle, 50)}) painted(part, alpha(cream, .26))(c);  // woven into the cloth
}

// A hand from the lower right, with thumb and forefinger.
void hand(Figure& figure) {
    constexpr Colour skin = 0xf0b88c;
    const Point wrist{164, 106};
    // Arm and fingers meet at the wrist and are added as one part. The angle points left and
    // slightly up, towards the lifted corner.
    figure.add(matter::skin, all({arm({{206, 150}, {190, 130}, wrist}, 34, skin), pinch({wrist, pi + .42, 74, skin, -1})}));
    // Crosses the arm at the wrist, so it has to move along with that point.
    figure.add(matter::cast(metal::gold), strand({{155, 116}, {172, 98}}, 7, 7));
}

// The tile's picture: two fingers peel up the corner of a nine.
void hero(Figure& figure) {
    // Lets a drawing use the plain coordinates of an upright card and lays it down tilted. Points
    // are scaled, turned, then shifted: (88, 50) lands near (110, 49). Save and restore keep the
    // change from later drawings.
    const auto lying = [](Drawing drawing) {
        return [=](cairo_t* c) {
            cairo_save(c);
            cairo_translate(c, 26, 22);
            cairo_rotate(c, -.2);
            cairo_scale(c, .87, .87);
            drawing(c);
            cairo_restore(c);
        };
    };
    // Both shapes share the fold from (88, 50) to (16, 122). Change it in both, or a gap opens
    // between the card and its lifted corner.
    const Shape rest = facet("0,0 88,0 88,50 16,122 0,122"), flap = blob("88,50 | 56,47 23,48 17,54 15,88 16,122 | 56,92");
    figure.stamp([](cairo_t* c) { cardBack(c, {112, 58}, 66, seaGreen, .28); });
    figure.add(matter::paper, lying(clipped(rest, [](cairo_t* c) { dealtBack(c, 86, seaGreen); })));
    figure.add(matter::paper,
               lying(painted(flap, along({20, 52}, {58, 90}, {0xffffff, 0xfff8ee, 0xc8b8b0}),
                             all({painted(lettering("9", {typeface::card, 38}, {32, 69}), 0xd81838),
                                  painted(suitShape(Suit::diamond, {54, 64}, 21), 0xd81838),
                                  painted(suitShape(Suit::diamond, {30, 97}, 17), 0xd81838)}))));
    // Comes last, so that the fingers lie over the flap they hold.
    hand(figure);
}

// The sun's reflection on the winner's field.
void winnersLight(cairo_t* c, Size size) { fallingLight(c, size, {0xfff4d0, .95}, {0xffb048, .62}, 16); }

}  // namespace

TileLook tile() { return {"casino_baccarat", "Baccarat", 0xdc6a58, 0xfff0d2, metal::gold, hero, typeface::history, "百家乐", {}, {}, "บาคาร่า"}; }

CardLook look() {
    const AnimalHost host{{0xffffff, 0xf4ece4, 0xa894a8}, {0x4a4468, 0x241f38, 0x0c0a18}, 0xffc040, toucan, dinnerDress, fanOfCards(seaGreen)};
    return {.table = tableLookOf(tile(), wooden({0x8a3c1c, 0x5c2410, 0x341006}), 0xe88a78, 0x8c2838, 0xfff0b0),
            .back = seaGreen, .ground = {0xe07a5c, 0xa83c38, 0x6a1c28},
            .sides = {{0x5a9ae8, 0x2458b0, 0x142c70}, {0xe0485a, 0xa01830, 0x5c0c20}}, .tie = {0x4cc088, 0x14805a, 0x0a4838},
            .scene = scene, .surface = surface, .emblems = {{"table_icon", wreath}}, .onlookers = {{"dealer", animalDealer(host)}}, .beam = winnersLight};
}

}  // namespace art::casino_baccarat
