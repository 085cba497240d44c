// Plum silk embroidered in gold, before folding screens and paper lamps.
#include "media/paint/Noise.h"
#include "media/parts/Plants.h"
#include "media/parts/Scenery.h"
#include "media/tables/Cards.h"
#include "media/tables/cards/CardLook.h"
#include "media/tables/cards/Props.h"

namespace art::casino_baccaratb {

namespace {

constexpr Colour plum = 0x8c266c, deepPlum = 0x300a2c, thread = 0xffd880, pink = 0xffa0c4;
constexpr Hue plumSilk{0xc84a9c, 0x7c2060, 0x3c0c34};

// A ring of petals with ruffled edges, seen a little from above.
void petals(Figure& figure, Point heart, double radius, int count, double from, double to) {
    for (int i = 0; i < count; i++) {
        const double angle = lerp(from, to, (i + .5) / count);
        Line edge{{heart, corner}};
        for (int k = -3; k <= 3; k++) edge.push_back(polar(heart, angle + k * .17, radius * (1 - k * k * .022 - (k & 1) * .06)));
        const auto veins = [=](cairo_t* c) {
            for (int k = -3; k <= 3; k++) drawn(curve({heart, polar(heart, angle + k * .13, radius * .85)}), {0xa01858, .25}, .7)(c);
        };
        figure.add(matter::petal, scaled(blob(edge), heart, 1, .8), around(heart, radius, {0x8a0c48, 0xe8488c, 0xffa0c4, 0xffe8f0}), veins);
    }
}

void peony(Figure& figure, Point heart, double radius, const std::function<void()>& amongPetals = [] {}) {
    for (const double angle : {.35, .95, 2.2, 2.8, 3.5, -.35})
        greenLeaf(figure, heart, heart + Point{std::cos(angle) * 1.32, std::sin(angle) * 1.02} * radius, radius * .24);
    petals(figure, heart, radius, 9, 0, 2 * pi);
    amongPetals();
    petals(figure, heart, radius * .76, 7, .3, 2 * pi + .3);
    petals(figure, heart, radius * .52, 6, 0, 2 * pi);
    petals(figure, heart, radius * .32, 5, .5, 2 * pi + .5);
    for (int i = 0; i < 14; i++)
        figure.add(matter::wax, disc(polar(heart, i * 2.4, radius * .035 * std::sqrt(i)), radius * .04), 0xffd23c);
}

Shape plumBlossom(Point at, double radius) {
    std::vector<Shape> round;
    for (int i = 0; i < 5; i++) round.push_back(disc(polar(at, i * 2 * pi / 5 + at.x, radius * .58), radius * .44));
    return together(round);
}

// One old tree over all panels: trunk at the left, boughs to the right, blossoms in clouds.
void cherryTree(Layer& stage) {
    Layer tree(stage, Area{0, 60, 960, 220});
    Dice dice(11);
    const Line boughs[] = {{"52,300 74,220 66,160 104,112 168,92"}, {"66,160 40,120 10,100 -20,98"}, {"104,112 190,118 280,96 372,104 450,84"},
                           {"280,96 330,76 380,72"}, {"190,118 250,146 330,140 410,160"}, {"372,104 470,122 580,102 690,112 800,90"},
                           {"580,102 640,82 720,78"}, {"690,112 760,134 850,122 960,138"}, {"470,122 520,146 600,150"}};
    const double widths[] = {44, 18, 20, 7, 9, 11, 5, 7, 4};
    for (std::size_t i = 0; i < std::size(boughs); i++) {
        painted(strand(boughs[i], widths[i], 2), down(70, 260, {0x6a3430, 0x34141c}))(tree);
        drawn(moved(curve(boughs[i]), {-widths[i] * .18, -widths[i] * .14}), {0xf0a070, .3}, widths[i] * .1 + .6)(tree);
    }
    const auto flower = [&](Point at, double size, Colour colour) {
        painted(plumBlossom(at, size), colour)(tree);
        if (size > 4.6) painted(disc(at, size * .2), 0xc02c5c)(tree);
    };
    for (const double lit : {0., 1.})  // shaded ones behind, lit ones before
        for (std::size_t i = 1; i < std::size(boughs); i++)
            for (const Point along : placesAlong(boughs[i], lit > 0 ? 10 : 7)) {
                const double spread = 11 + widths[i] * .5;
                const Point at = along + Point{dice.between(-spread, spread), dice.between(-spread, spread * .8) - lit * 5};
                flower(at, dice.between(3, 7.4), lit > 0 ? mix(0xffb8d0, 0xfffafc, dice.between(0, 1)) : mix(0xb8366c, 0xf080a8, dice.between(0, 1)));
            }
    place(stage, tree, 3);
}

// Leaves of gold with worn edges, and the moon behind the boughs.
void foldingScreens(Layer& stage) {
    Layer gold(stage, Area{0, 60, 960, 220});
    perPixel(gold, [](double x, double y) {
        const double column = std::floor(x / 32), row = std::floor((y + 8) / 32), inX = x / 32 - column, inY = (y + 8) / 32 - row;
        const double seam = std::min({inX, inY, 1 - inX, 1 - inY}) + .05 * (fractalNoise(x / 9, y / 9, 3, 4) - .5);
        const Colour leaf = mix(0xd8983c, 0xf8d884, noise(column * 3.7, row * 5.3, 7) * .7 + fractalNoise(x / 60, y / 50, 4, 2) * .5);
        return seam < .035 ? mix(leaf, 0x9a4c28, .6) : leaf * (.92 + .16 * fractalNoise(x / 5, y / 5, 2, 9));
    });
    gold.put(stage);
    const Point moon{620, 112};
    glowSpot(stage, moon, 90, {0xfff4d0, .5});
    painted(disc(moon, 36), around(moon - Point{10, 12}, 50, {0xffffff, 0xfff6dc, 0xf0d8a8}))(stage);
    cherryTree(stage);
    Figure frames(stage, Area{0, 60, 960, 220});
    for (int i = 0; i < 6; i++) {
        const double x = i * 160;
        painted(plate(x, 60, 160, 220), along({x, 0}, {x + 160, 0}, {{0, {0x30081c, i % 2 ? .38 : .02}}, {1, {0x30081c, i % 2 ? .1 : .2}}}))(stage);
        frames.add(matter::lacquered, plate(x - 3, 60, 6, 220), 0x4a1024);
    }
    frames.add(matter::lacquered, plate(-10, 60, 980, 14), 0x4a1024);
    frames.add(matter::cast(metal::gold), plate(-10, 73, 980, 2.6));
    place(stage, frames.canvas, 2);
}

void paperLamp(Layer& stage, Point at, double radius) {
    glowSpot(stage, at, radius * 5, {0xffa070, .5});
    Figure lamp(stage, Area{at.x - radius * 2, 60, radius * 4, 200});
    lamp.mark(plate(at.x - 1, 60, 2, at.y - 60), deepPlum);
    lamp.add(matter::silk, strand({{at.x, at.y + radius * .8}, {at.x, at.y + radius * 1.7}}, radius * .1, radius * .3), 0xd02c4c);
    lamp.mark(painted(oval(at, radius, radius * .86), around(at + Point{0, radius * .2}, radius, {{0, white}, {.3, 0xfff4c0}, {.7, 0xffb070}, {1, 0xe8486c}}),
        [&](cairo_t* c) {
        for (const double wide : {.25, .55, .82}) drawn(oval(at, radius * wide, radius * .86), {0xb03058, .4}, 1)(c);
    }));
    for (const double side : {-.86, .86})
        lamp.add(matter::cast(metal::gold), plate(at.x - radius * .36, at.y + side * radius - 3, radius * .72, 6, 2));
    place(stage, lamp.canvas, 2);
}

void stitches(cairo_t* c, const Shape& line, Colour colour, double width) {
    const double dashes[] = {width * 2.4, width * 2};
    cairo_save(c);
    cairo_set_dash(c, dashes, 2, 0);
    drawn(line, colour, width)(c);
    cairo_restore(c);
}

void embroidery(cairo_t* c) {
    for (const double inwards : {22., 44.}) stitches(c, curve(farEdge(inwards)), alpha(thread, .8), 1.5);
    for (const Point at : placesAlong(farEdge(33), 30)) painted(plumBlossom(at, 6.5), alpha(pink, .7))(c);
    for (int row = 0; row < 7; row++)
        for (double x = row % 2 * 36; x < 980; x += 72) painted(plumBlossom({x, 300. + row * 44}, 11), alpha(pink, .08))(c);
}

void scene(Layer& stage) {
    foldingScreens(stage);
    const std::tuple<double, double, double> lamps[] = {{218, 106, 17}, {366, 98, 13}, {742, 104, 18}, {896, 118, 24}};
    for (const auto& [x, y, radius] : lamps) paperLamp(stage, {x, y}, radius);
    tableTop(stage, {plum, deepPlum, 0x40101c, &metal::roseGold, embroidery});
    for (const auto& [x, y, radius] : lamps) glowSpot(stage, {x, 246}, radius * 5, {0xff7a70, .2});
    Dice chance(6);
    for (int i = 0; i < 26; i++) {
        const Point at{chance.between(10, 950), chance.between(80, 320)};
        painted(leaf(at, polar(at, chance.between(0, 6), chance.between(5, 9)), 2.6, .2), mix(0xffa0c0, 0xfff4f8, chance.between(0, 1)))(stage);
    }
}

// In a plum kimono with a golden sash, one comb in her hair.
Croupier host() {
    return {.face = {.centre = {110, 41}, .size = 18, .skin = 0xffdcc0, .lips = 0xd02848, .iris = 0x38201c, .eyeSize = 1.05, .smile = .55,
        .skull = Skull::heart,
                     .nose = Nose::snub, .eyes = EyeCut::almond, .slant = .04, .turn = -.2, .gaze = {-.15, .3}},
            .hair = {hairHue::black, Cut::bun, -.1}, .coat = {0xd85cac, 0x8c266c, 0x3c0c34}, .rim = dealersRim, .cuff = 0xffa0c4,
            .dress = [](Figure& figure, const Croupier& who) {
                crossedRobe(figure, who, 0xfff0f4, 0xf0b83c);
                for (const auto& [x, y, size] : {std::tuple{-1.25, 2.4, 5.}, {1.3, 2.5, 5.5}, {0., 3.3, 4.5}}) figure.mark(plumBlossom(who.at(x, y), size),
                    pink);
            },
            .adorn = [](Figure& figure, const Croupier& who) {
                figure.add(matter::cast(metal::gold), crescent(who.at(-.5, -1.25), 7, -1.9, .5));
                for (int i = 0; i < 3; i++) figure.add(matter::pearl, disc(who.at(.95 + i * .06, -.75 + i * .28), 1.9), 0xff7aa8);
            }};
}

// A patch of silk, sewn on with gold cord.
void surface(cairo_t* c, const Area& area, double corner, const Hue& hue) {
    const double cord = std::min(4.5, area.h * .08);
    const Shape edge = plate(area.grown(-cord / 2), corner);
    const Tones sheen{{0, hue.body}, {.3, mix(hue.body, hue.light, .6)}, {.55, hue.body}, {1, hue.deep}};
    Figure patch(c, area.grown(2));
    patch.mark(edge, along({area.x, area.y}, {area.x + area.w * .6, area.y + area.h}, sheen));
    if (area.h >= 50) patch.mark([&](cairo_t* c) { stitches(c, plate(area.grown(-10), std::max(2., corner - 8)), thread, 1.4); });
    if (area.h >= 110 && corner * 2 < area.h) {  // words fill a smaller one
        const Point at{area.x + 29, area.y + 29};
        const Shape spray = together({plumBlossom(at, 11), plumBlossom(at + Point{21, -6}, 7), plumBlossom(at + Point{-5, 20}, 6)});
        for (const Shape& side : {spray, mirrored(spray, area.middle().x)}) patch.add(matter::silk, side, alpha(pink, .85));
    }
    patch.add(matter::cast(metal::gold), drawn(edge, white, cord));
    patch.canvas.put(c);
}

// Woven into the cloth.
void petalRing(cairo_t* c) {
    constexpr Point heart{85, 66};
    for (int i = 0; i < 12; i++)
        drawn(leaf(polar(heart, i * pi / 6, 16), polar(heart, i * pi / 6, i % 2 ? 40 : 56), 9), alpha(thread, .3), 1.6)(c);
    drawn(disc(heart, 12), alpha(thread, .3), 1.6)(c);
}

// Two cards among the petals of a peony.
void hero(Figure& figure) {
    peony(figure, {90, 78}, 62, [&] {
        figure.stamp([](cairo_t* c) { card(c, {66, 38}, 44, {8, Suit::spade}, -.36); });
        figure.stamp([](cairo_t* c) { card(c, {114, 38}, 44, {ace, Suit::heart}, .36); });
    });
}

}  // namespace

GameLook tile() { return {"casino_baccaratb", "Plum Silk Baccarat", 0x7c2060, 0xffa0c4, metal::roseGold, hero, typeface::romance, "梅锦百家乐",
                          "Baccarat Lụa Mận", {}, "บาคาร่า ไหมม่วง"}; }

CardLook look() {
    return {.table = tableLookOf(tile(), polished({0x9a3c80, 0x5c1848, 0x2c0820}), 0xc84a9c, 0x741a64, 0xffe0a0, &typeface::history),
            .back = plumSilk, .ground = plumSilk,
            .sides = {{0x7a78e8, 0x3c34a0, 0x1c1458}, {0xf05a78, 0xa81c44, 0x540a28}}, .tie = {0x48b8a0, 0x16706c, 0x0a3440},
            .scene = scene, .surface = surface, .emblems = {{"table_icon", petalRing}}, .onlookers = {{"dealer", dealer(host)}}};
}

}  // namespace art::casino_baccaratb
