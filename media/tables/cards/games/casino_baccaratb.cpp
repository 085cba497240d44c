// A room whose sliding doors open to a moonlit garden, and a table of plum-coloured silk embroidered in gold.
#include "media/parts/Plants.h"
#include "media/parts/Scenery.h"
#include "media/tables/Cards.h"
#include "media/tables/cards/CardLook.h"
#include "media/tables/Hosts.h"
#include "media/tables/cards/CardScenery.h"

namespace art::casino_baccaratb {

namespace {

// Draws a baccarat room open to a night garden, with a silk table and a rabbit as dealer, and
// hands them over through tile() and look(). scene() layers from far to near: garden, cranes,
// doors that cover the garden's sides, table, moonlight, and last a branch in front. petals()
// builds the peony of the tile picture, while plumBlossom() gives branch, cloth and fields their
// flowers. Random scatter uses seeds fixed inside the functions, so repaints match.
constexpr Colour plum = 0xb03c8c, deepPlum = 0x5c1850, thread = 0xffd880, pink = 0xffa0c4;
constexpr Hue plumSilk{0xc84a9c, 0x7c2060, 0x3c0c34};

// A ring of petals with ruffled edges, seen a little from above.
void petals(Figure& figure, Point heart, double radius, int count, double from, double to) {
    for (int i = 0; i < count; i++) {
        // Aims at the middle of each petal's share: with 9 petals over a full circle the first
        // stands at 20 degrees, not at 0.
        const double angle = lerp(from, to, (i + .5) / count);
        Line edge{{heart, corner}};
        // The factor runs 1, .918, .912, .742 as k goes from 0 to 3: the square rounds the petal
        // off and the odd points dip by .06 for the ruffle. `k & 1` is 1 for negative odd k too,
        // where `k % 2` would give -1 and raise one side.
        for (int k = -3; k <= 3; k++) edge.push_back(polar(heart, angle + k * .17, radius * (1 - k * k * .022 - (k & 1) * .06)));
        const auto veins = [=](cairo_t* c) {
            for (int k = -3; k <= 3; k++) drawn(curve({heart, polar(heart, angle + k * .13, radius * .85)}), {0xa01858, .25}, .7)(c);
        };
        figure.add(matter::petal, scaled(blob(edge), heart, 1, .8), around(heart, radius, {0x8a0c48, 0xe8488c, 0xffa0c4, 0xffe8f0}), veins);
    }
}

// Builds from back to front: leaves, four rings from wide to narrow, then stamens. `amongPetals`
// runs after the widest ring, so what it adds stands before those petals and behind the inner
// ones. It is called without a check, so pass a real function or leave the default; an empty
// std::function would throw.
void peony(Figure& figure, Point heart, double radius, const std::function<void()>& amongPetals = [] {}) {
    for (const double angle : {.35, .95, 2.2, 2.8, 3.5, -.35})
        greenLeaf(figure, heart, heart + Point{std::cos(angle) * 1.32, std::sin(angle) * 1.02} * radius, radius * .24);
    petals(figure, heart, radius, 9, 0, 2 * pi);
    amongPetals();
    // Both ends shift by the same .3, which turns this ring against the one behind it and still
    // closes the circle.
    petals(figure, heart, radius * .76, 7, .3, 2 * pi + .3);
    petals(figure, heart, radius * .52, 6, 0, 2 * pi);
    petals(figure, heart, radius * .32, 5, .5, 2 * pi + .5);
    // Steps of 2.4 radians are close to the golden angle, and the square root spreads the dots
    // evenly, from the centre out to about .126 of the radius.
    for (int i = 0; i < 14; i++)
        figure.add(matter::wax, disc(polar(heart, i * 2.4, radius * .035 * std::sqrt(i)), radius * .04), 0xffd23c);
}

Shape plumBlossom(Point at, double radius) {
    std::vector<Shape> round;
    // Adding at.x as radians turns a flower by its own place, which varies them without a random
    // source. nearBranch() repeats this angle for its stamens, so the two must change together.
    for (int i = 0; i < 5; i++) round.push_back(disc(polar(at, i * 2 * pi / 5 + at.x, radius * .58), radius * .44));
    return together(round);
}

// The moon over a pond, and a distant tree in blossom, lit from below.
void garden(Layer& stage) {
    // Sky, moon and sea share this point, so glow and reflection line up. scene() repeats its x of
    // 640 for the light on the cloth.
    const Point moon{640, 120};
    sky(stage, {{0, 0x0c1444}, {.1, 0x24408c}, {.2, 0x6a94d0}, {1, 0x6a94d0}}, {moon, 0xd0e4ff, .9}, {0x1c2c68, .3, 3.6, 130, 5});
    stars(stage, 50, 120);
    fullMoon(stage, moon, 62);
    ridge(stage, {.y = 150, .height = 34, .width = 150, .crest = {0x2c4c90, .9}, .foot = 0x5c80b8, .fade = 50, .roughness = .3, .seed = 4});
    sea(stage, {172, 300, 0x4c74b4, 0x0a1440, moon, 0xeaf4ff, 1.4});
    mist(stage, 140, 190, 0xbcd4f4, .55);
    const Point foot{268, 176};
    glowSpot(stage, foot - Point{0, 20}, 120, {0xff9a70, .75});
    painted(together({strand("268,178 264,150 276,120", 13, 4), strand("266,150 240,130 224,118", 6, 2), strand("272,140 298,124 316,116", 6, 2)}),
        0x2c1424)(stage);
    SeededRandom chance(5);
    for (const auto& [x, y, wide] : {std::tuple{228., 112., 34.}, {314., 110., 36.}, {270., 96., 48.}, {270., 116., 42.}})
        foliage(stage, chance, {x, y}, wide, wide * .52, 240, 5, 0xa83468, 0xffdce8, {x, y + 60});
}

// Sliding doors of gold paper.
void slidingDoors(Layer& stage) {
    Figure doors(stage, Area{0, 60, 960, 240});
    for (const bool right : {false, true}) {
        const auto inPlace = [&](const Shape& shape) { return right ? mirrored(shape, 480) : shape; };
        // Mirroring moves the shape but not the gradient, so the right door gets its own ends: 960
        // to 810 matches 0 to 150 on the left.
        doors.add(matter::paper, inPlace(plate(-6, 74, 150, 220)), along({right ? 960. : 0, 0}, {right ? 810. : 150, 0}, {0x8a4a1c, 0xd88c3c, 0xffd488}));
        std::vector<Shape> laths;
        for (const double x : {-4., 34., 71., 108.}) laths.push_back(plate(x, 74, 3.4, 220));
        for (const double y : {116., 158., 200., 242.}) laths.push_back(plate(-6, y, 150, 3.4));
        doors.add(matter::wood, inPlace(together(laths)), 0x4c1c1c);
        doors.add(matter::lacquered, inPlace(plate(141, 70, 11, 230, 2)), 0x3c0c1c);
    }
    // Added after the doors so that the beam, from 60 to 75, hides their tops at 70 and 74.
    doors.add(matter::lacquered, plate(-10, 60, 980, 15), 0x3c0c1c);
    doors.add(matter::cast(metal::gold), plate(-10, 74, 980, 2.4));
    place(stage, doors.canvas, 4);
}

// A branch in blossom close to the viewer, with visible stamens.
void nearBranch(Layer& stage) {
    Figure branch(stage, Area{0, 60, 420, 160});
    branch.add(matter::wood, strand("-20,96 70,84 150,104 236,82", 13, 3), 0x6a3828);
    SeededRandom chance(8);
    for (const Point along : placesAlong("-4,92 70,84 150,104 236,82", 24)) {
        const Point at = along + Point{chance.between(-9, 9), chance.between(-9, 15)};
        const double radius = chance.between(12, 18);
        branch.add(matter::petal, plumBlossom(at, radius), around(at, radius, {0xe83c80, 0xff9cc0, 0xffe4ee}));
        for (int i = 0; i < 5; i++) {
            const double angle = i * 2 * pi / 5 + at.x;
            branch.mark(drawn(curve({at, polar(at, angle, radius * .42)}), 0xa81c50, 1.1));
            branch.mark(disc(polar(at, angle, radius * .45), 1.7), 0xffe070);
        }
    }
    branch.outline({0x5c1038, .7}, .9);
    place(stage, branch.canvas, 4);
}

void stitches(cairo_t* c, const Shape& line, Colour colour, double width) {
    // Dashes scale with the thread: at width 1.5 they are 3.6 long with gaps of 3. Save and
    // restore keep the pattern from reaching later strokes on the same context.
    const double dashes[] = {width * 2.4, width * 2};
    cairo_save(c);
    cairo_set_dash(c, dashes, 2, 0);
    drawn(line, colour, width)(c);
    cairo_restore(c);
}

void embroidery(cairo_t* c) {
    for (const double inwards : {22., 44.}) stitches(c, curve(farEdge(inwards)), alpha(thread, .8), 1.5);
    for (const Point at : placesAlong(farEdge(33), 30)) painted(plumBlossom(at, 6.5), alpha(pink, .7))(c);
    // Odd rows start 36 further in, half the spacing of 72, so their blossoms fall between those
    // of the row above.
    for (int row = 0; row < 7; row++)
        for (double x = row % 2 * 36; x < 980; x += 72) painted(plumBlossom({x, 300. + row * 44}, 11), alpha(pink, .08))(c);
}

// Cranes that fly past the moon, above the cards.
void cranes(Layer& stage) {
    Figure flight(stage, Area{330, 60, 420, 90});
    for (const auto& [x, y, size] : {std::tuple{392., 112., .85}, {462., 106., .7}, {604., 112., 1.}, {690., 106., .85}}) {
        // Structured bindings could not be captured by plain name before C++20; copying them under
        // the same names works either way. Positions are scaled here, but widths passed to leaf()
        // and oval() need `size` by hand.
        const auto at = [x = x, y = y, size = size](double across, double down, bool sharp = false) { return LinePoint(x + across * size, y + down * size, sharp); };
        const Tones wing{{0, white}, {.62, 0xe8ecff}, {.7, 0x241c3c}, {1, 0x100c20}};
        flight.add(matter::feather, leaf(at(4, 0), at(-9, -31), 8.5 * size, 3), along(at(4, 0), at(-9, -31), wing));
        flight.add(matter::horn, strand({at(12, 2), at(40, 7)}, 2.4, 1.4), 0x30243c);
        flight.add(matter::feather, blob({at(-48, -7), at(-36, -10), at(-22, -6), at(-6, -6), at(10, -4), at(20, 3, true), at(8, 7), at(-8, 5), at(-22, -1), at(-35, -5)}), white);
        flight.add(matter::feather, leaf(at(4, 0), at(19, -34), 10 * size, -3), along(at(4, 0), at(19, -34), wing));
        flight.add(matter::horn, strand({at(-44, -7), at(-58, -4)}, 3, 1), 0x4c3a30);
        flight.mark(oval(at(-44, -9.5), 3.4 * size, 2 * size), 0xe82838);
    }
    flight.outline({0x140c30, .8}, 1);
    place(stage, flight.canvas, 0);
}

void scene(Layer& stage) {
    garden(stage);
    cranes(stage);
    slidingDoors(stage);
    tableTop(stage, {plum, deepPlum, 0x40101c, &metal::roseGold, embroidery});
    glowSpot(stage, {640, 240}, 260, {0x8ab0ff, .22});  // moonlight on silk
    nearBranch(stage);
}

// The dealer: a white rabbit with a blossom behind her ear.
void moonRabbit(Figure& figure, Luck luck) {
    const Point middle = hostsHead + Point{0, 2};
    const Tones coat{0xffffff, 0xfff4f8, 0xd0a8c8};
    for (const double side : {-1., 1.}) {
        const auto at = [&](double x, double y, bool sharp = false) { return LinePoint(middle + Point{side * x, y}, sharp); };
        // The share of `lift` grows towards the tip: the root at 14,-30 stays put, the next point
        // moves by 5.2 and the tip by the full 26. So the ear swings up instead of sliding off the
        // head.
        const double lift = luck == Luck::glad ? -26 : 0;  // the ears fly up when she is glad
        figure.add(matter::fur, blob({at(14, -30), at(32, -40 + lift * .2), at(50, -26 + lift * .6), at(60, 6 + lift), at(54, 30 + lift), at(42, 26 + lift), at(36, -2 + lift * .4), at(24, -16)}), coat[0].colour,
            painted(blob({at(36, -28), at(46, -18 + lift * .6), at(53, 6 + lift), at(50, 22 + lift), at(44, 14 + lift), at(40, -6 + lift * .4)}), 0xff9cc0));
    }
    furryFace(figure, {.middle = middle, .size = 35, .coat = coat, .iris = 0x9c3cc0, .nose = 0xf0608c}, luck);
    if (luck != Luck::sorry) figure.add(matter::porcelain, plate(middle.x - 4, middle.y + 18, 8, 7, 1.6), white);
    for (const auto& [x, y, size] : {std::tuple{24., -28., 11.}, {38., -20., 7.}}) blossom(figure, middle + Point{x, y}, size, 0xff6aa8);
}

void kimono(Figure& figure) {
    figure.add(matter::silk, strand("128,74 112,92 90,112", 10, 11), 0xfff0f4);
    figure.add(matter::silk, strand("92,74 108,92 132,112", 10, 11), 0xfff0f4);
    for (const double side : {-1., 1.}) blossom(figure, {110 + side * 42, 93}, 7, 0xffa8cc);
}

// A field: a patch of silk, sewn on with gold cord.
void surface(cairo_t* c, const Area& area, double corner, const Hue& hue) {
    const double cord = std::min(4.5, area.h * .08);
    // Drawn in by half a cord because a stroke lies half on either side of its line; the cord then
    // ends at the area's edge.
    const Shape edge = plate(area.grown(-cord / 2), corner);
    const Tones sheen{{0, hue.body}, {.3, mix(hue.body, hue.light, .6)}, {.55, hue.body}, {1, hue.deep}};
    Figure patch(c, area.grown(2));
    patch.mark(edge, along({area.x, area.y}, {area.x + area.w * .6, area.y + area.h}, sheen));
    if (area.h >= 50) patch.mark([&](cairo_t* c) { stitches(c, plate(area.grown(-10), std::max(2., corner - 8)), thread, 1.4); });
    if (area.h >= 110 && corner * 2 < area.h) {  // words fill a smaller field
        const Point at{area.x + 29, area.y + 29};
        const Shape spray = together({plumBlossom(at, 11), plumBlossom(at + Point{21, -6}, 7), plumBlossom(at + Point{-5, 20}, 6),
            plumBlossom(at + Point{38, 3}, 5)});
        // The spray stays left when the body colour has more blue than red and is mirrored to the
        // right otherwise. Of the two sides in look(), 0x3c34a0 has blue a0 over red 3c and keeps
        // it left, while 0xa81c44 sends it right.
        patch.add(matter::silk, hue.body.b > hue.body.r ? spray : mirrored(spray, area.middle().x), alpha(pink, .85));
    }
    patch.add(matter::cast(metal::gold), drawn(edge, white, cord));
    patch.canvas.put(c);
}

// A ring of petals, woven into the cloth.
void petalRing(cairo_t* c) {
    constexpr Point heart{85, 66};
    for (int i = 0; i < 12; i++)
        drawn(leaf(polar(heart, i * pi / 6, 16), polar(heart, i * pi / 6, i % 2 ? 40 : 56), 9), alpha(thread, .3), 1.6)(c);
    drawn(disc(heart, 12), alpha(thread, .3), 1.6)(c);
}

// The tile's picture: two cards among the petals of a peony.
void hero(Figure& figure) {
    // The cards go in through the callback, so the inner rings are added over them and they seem
    // stuck in the flower.
    peony(figure, {90, 78}, 62, [&] {
        figure.stamp([](cairo_t* c) { card(c, {66, 38}, 44, {8, Suit::spade}, -.36); });
        figure.stamp([](cairo_t* c) { card(c, {114, 38}, 44, {ace, Suit::heart}, .36); });
    });
}

// The light on a winner's field: petals in the wind.
void winnersLight(cairo_t* c, Size size) {
    fallingLight(c, size, {0xd8e8ff, .6}, {0xffb0d0, .22}, 20);
    SeededRandom chance(9);
    for (int i = 0; i < 34; i++) {
        // The petals fill a cone that widens downwards, and the square root keeps its density even
        // by sending more of them low. A draw of .25 gives a `far` of .5, a half width of .225 of
        // the field and a place .47 of the way down. `half` and `length` depend on `far`, so it
        // must come first.
        const double far = std::sqrt(chance.between(.02, 1)), half = size.w * .45 * far, angle = chance.between(0, 6),
            length = 6 + 24 * far * chance.between(.4, 1);
        const Point at{size.w / 2 + chance.between(-half, half), size.h * far * .94};
        const Shape petal = leaf(at, polar(at, angle, length), length * .34, .3);
        painted(moved(petal, {1.4, 2.4}), {0x30082c, .4})(c);
        painted(petal, along(at, polar(at, angle, length), {0xf0709c, 0xffd0e0, 0xfff8fa}))(c);
    }
}

}  // namespace

TileLook tile() { return {"casino_baccaratb", "Plum Silk Baccarat", 0x7c2060, 0xffa0c4, metal::roseGold, hero, typeface::romance, "梅锦百家乐",
                          "Baccarat Lụa Mận", {}, "บาคาร่า ไหมม่วง"}; }

CardLook look() {
    const AnimalHost host{{0xd85cac, 0x8c266c, 0x3c0c34}, {0xffffff, 0xfff4f8, 0xd0a8c8}, 0xffa0c4, moonRabbit, kimono, fanOfCards(plumSilk)};
    // plumSilk serves as card back, as ground and in the dealer's fan, so a change to it recolours
    // the three together.
    return {.table = tableLookOf(tile(), polished({0x9a3c80, 0x5c1848, 0x2c0820}), 0xc84a9c, 0x741a64, 0xffe0a0, &typeface::history),
            .back = plumSilk, .ground = plumSilk,
            .sides = {{0x7a78e8, 0x3c34a0, 0x1c1458}, {0xf05a78, 0xa81c44, 0x540a28}}, .tie = {0x48b8a0, 0x16706c, 0x0a3440},
            .scene = scene, .surface = surface, .emblems = {{"table_icon", petalRing}}, .onlookers = {{"dealer", animalDealer(host)}}, .beam = winnersLight};
}

}  // namespace art::casino_baccaratb
