// A white room and a white cloth, and everything painted in cobalt; only bets are also glazed in copper red and celadon.
#include "media/paint/Text.h"
#include "media/parts/Scenery.h"
#include "media/tables/Cards.h"
#include "media/tables/cards/CardLook.h"
#include "media/tables/cards/Props.h"

namespace art::casino_baccarata {

namespace {

constexpr Colour cobalt = 0x2450b0, wash = 0x8aa8e4, glaze = 0xf8fbff;
constexpr Hue cobaltGlaze{0x5a88e0, 0x2450b0, 0x10246c};

Shape paintedFlower(Point at, double radius) {
    std::vector<Shape> petals{disc(at, radius * .16)};
    for (int i = 0; i < 8; i++) petals.push_back(leaf(polar(at, i * pi / 4, radius * .26), polar(at, i * pi / 4, radius), radius * .22));
    return together(petals);
}

Shape scroll(Point at, double radius, double way) {
    Line coil;
    for (int i = 0; i <= 10; i++) coil.push_back(polar(at, way * i * .9, radius * (1 - i / 12.)));
    return strand(coil, radius * .3, radius * .12);
}

// 60 wide and 90 high, its mouth at 0, 0.
void vase(Figure& figure, Point mouth, double zoom) {
    const Line side{"0,0 | 17,0 | 11,10 13,20 28,34 30,52 21,76 16,85 | 20,90 | 0,90"};
    Line back = mirrored(side, 0);
    std::ranges::reverse(back);
    const Drawing pattern = all({
        painted(together({plate(-30, 1, 60, 3), plate(-30, 20, 60, 2), plate(-30, 78, 60, 12), paintedFlower({0, 50}, 16)}), cobalt),
        [](cairo_t* c) {
            for (int i = -3; i <= 3; i++) painted(leaf({i * 5., 22}, {i * 8.5, 34}, 3), cobalt)(c);
            for (const double way : {-1., 1.})
                for (const Point at : Line{"23,46 17,67"}) painted(scroll({at.x * way, at.y}, 7, way), mix(cobalt, wash, .3))(c);
        },
        painted(plate(-34, 0, 68, 92), along({-32, 0}, {32, 0}, {{0, {0x2c4890, .35}}, {.3, {0x2c4890, 0}}, {.55, {0x2c4890, .06}}, {1, {0x14286c, .62}}})),
        painted(strand("-13,34 -17,46 -13,62", 6, 2), {0xffffff, .85})});
    figure.add(matter::porcelain, placed(painted(blob(joined({side, back})), glaze, pattern), mouth, zoom));
}

// Seen from above, its wings spread over the whole table.
void greatCrane(cairo_t* c) {
    const auto wing = [&](bool right) {
        const auto at = [&](double x, double y) { return Point{480 + (right ? x : -x), y}; };
        const Line bone{at(24, 262), at(120, 226), at(236, 214), at(344, 238)};
        const Line roots = placesAlong(bone, 15);
        const int count = int(roots.size());
        for (int i = count - 1; i >= 0; i--) {
            const double out = double(i) / count, way = lerp(1.75, .62, out), length = 88 + 52 * std::sin(out * pi) + 30 * out;
            const Point tip = polar(roots[std::size_t(i)], right ? way : pi - way, length);
            const Shape feather = leaf(roots[std::size_t(i)], tip, 12.5);
            painted(feather, along(roots[std::size_t(i)], tip, {{0, mix(wash, cobalt, out * .7)}, {1, mix(mix(cobalt, wash, .45), cobalt * .7, out)}}))(c);
            drawn(feather, white, 2)(c);
        }
        for (int i = 0; i < count; i += 2) {
            const Point root = roots[std::size_t(i)];
            const Shape covert = leaf(root, polar(root, right ? 1.35 : pi - 1.35, 48), 11);
            painted(covert, mix(wash, white, .45))(c);
            drawn(covert, white, 1.8)(c);
        }
        drawn(curve(bone), cobalt, 7)(c);
    };
    wing(false);
    wing(true);
    for (int i = -3; i <= 3; i++) {
        const Shape tail = leaf({480, 300}, {480. + i * 17, 392. - std::abs(i) * 7}, 9);
        painted(tail, i % 2 ? cobalt : wash)(c);
        drawn(tail, cobalt, 1.4)(c);
    }
    painted(blob("480,226 503,248 507,282 480,318 453,282 457,248"), down(226, 318, {0xdce8ff, 0x8aa8e4}))(c);
    painted(together({strand("482,250 464,232 470,210 494,206", 19, 8), disc({497, 207}, 9)}), cobalt)(c);
    painted(leaf({502, 207}, {536, 215}, 3.6), cobalt * .7)(c);
    painted(oval({494, 200}, 6.4, 4), 0xd8303c)(c);
}

// One piece of white porcelain, before a wall that the lamp hardly reaches.
void scene(Layer& stage) {
    filled(around({480, 150}, 560, {0x2c4490, 0x121f54, 0x060b28}))(stage);
    for (int i = 0; i < 13; i++) painted(scroll({i * 80., 84}, 10, 1), {0x8aa8e4, .16})(stage);
    const Shape top = blob(joined({farEdge(0), "1000,660 | -40,660"}));
    Layer table(stage, Area{0, 150, 960, 490}), painting = table.blank();
    painted(top, around({430, 250}, 620, {0xffffff, 0xfafcff, 0xdce6f8, 0x98aed8}))(table);
    greatCrane(painting);
    drawn(curve(farEdge(26)), cobalt, 3)(painting);
    drawn(curve(farEdge(33)), cobalt, 1.2)(painting);
    painting.put(table, .82);
    fade(table, painted(top, white));
    table.put(stage);
    Figure rail(stage, Area{0, 150, 960, 140});
    rail.add(matter::cast(metal::gold), wire(farEdge(10), 3));
    rail.add(matter::porcelain, wire(farEdge(0), 18), 0xf4f8ff);
    shadow(stage, rail.canvas, {0x10205c, .5}, {0, 5}, 6);
    rail.canvas.put(stage);
    Figure vessel(stage, Area{0, 70, 140, 220});
    vase(vessel, {52, 82}, 1.36);
    vessel.outline({0x0a1440, .8});
    place(stage, vessel.canvas, 4);
}

// Grey-haired, in white silk with a high collar and blue flowers; her eyes rest on the cards.
Croupier host() {
    return {.face = {.centre = {110, 41}, .size = 18, .skin = 0xf4cca8, .lips = 0xb83848, .iris = 0x3a2a20, .smile = .35, .skull = Skull::slender,
                     .nose = Nose::straight, .eyes = EyeCut::narrow, .chin = .05, .turn = .15, .gaze = {0, .5}},
            .hair = {{0xf4f6ff, 0xa8b0c4, 0x5c6480}, Cut::bun, .1}, .coat = {0xffffff, 0xf2f4fc, 0x8c9cc8}, .rim = dealersRim, .cuff = cobalt,
            .dress = [](Figure& figure, const Croupier& who) {
                const double size = who.face.size;
                figure.add(matter::silk, blob({who.at(-.56, 1.25, true), who.at(0, 1.42), who.at(.56, 1.25, true), who.at(.62, 1.85), who.at(0, 2.1),
                    who.at(-.62, 1.85)}),
                           0xfafcff, drawn(curve({who.at(-.6, 1.34), who.at(0, 1.5), who.at(.6, 1.34)}), cobalt, size * .1));
                figure.mark(drawn(curve({who.at(0, 2.05), who.at(.5, 2.3), who.at(1.15, 2.5), who.at(1.3, 3.4)}), cobalt, size * .09));
                for (const auto& [x, y, radius] : {std::tuple{-.9, 2.7, .5}, {.35, 3., .4}, {1.3, 2.5, .32}})
                    figure.mark(paintedFlower(who.at(x, y), size * radius), cobalt);
                figure.add(matter::pearl, disc(who.at(0, 2.02), size * .1), 0xf0b838);
            },
            .adorn = [](Figure& figure, const Croupier& who) {
                figure.add(matter::cast(metal::gold), wire({who.at(.3, -1.35), who.at(1.25, -1.75)}, 2));
                figure.add(matter::gem, disc(who.at(1.3, -1.78), 3), cobalt);
            }};
}

// A glazed plate with a white rim.
void surface(cairo_t* c, const Area& area, double corner, const Hue& hue) {
    const double rim = std::min(9., area.h * .07);
    Figure dish(c, area.grown(2));
    dish.add(matter::lacquer(rim * .6), plate(area, corner), glaze, [&](cairo_t* c) {
        drawn(plate(area, corner), hue.body, rim * .45)(c);
        painted(plate(area.grown(-rim), std::max(2., corner - rim)), glazed(area.y - area.h * .6, area.y + area.h * 1.4, hue))(c);
        if (area.h < 50 || corner * 2 >= area.h) return;
        drawn(plate(area.grown(-rim - 4), corner - rim), alpha(glaze, .7), 1.2)(c);
        if (area.h < 110) return;  // words fill it
        const Point at{area.x + rim + 22, area.y + rim + 22};
        const Shape sprig = together({paintedFlower(at, 14), scroll(at + Point{25, -5}, 8, -1), scroll(at + Point{-4, 25}, 8, 1)});
        for (const Shape& side : {sprig, mirrored(sprig, area.middle().x)}) painted(side, alpha(glaze, .4))(c);
    });
    dish.canvas.put(c);
}

// It flies to the left, its wings raised.
void crane(cairo_t* c) {
    const auto inked = [&](const Shape& shape, Colour fill) {
        painted(shape, fill)(c);
        drawn(shape, cobalt, 1.3)(c);
    };
    drawn(together({curve("104,86 130,98 156,102"), curve("102,90 126,106 150,114")}), cobalt, 1.8)(c);
    for (int i = 0; i < 7; i++) inked(leaf({78, 76}, polar({78, 76}, -2.05 + i * .13, 60 - i * 3), 5), i < 3 ? cobalt : glaze);
    for (int i = 0; i < 4; i++) inked(leaf({98, 82}, polar({98, 82}, -.15 + i * .2, 32), 5), cobalt);
    inked(oval({84, 82}, 25, 11, .15), glaze);
    for (int i = 0; i < 9; i++) inked(leaf({82, 80}, polar({82, 80}, -1.25 + i * .125, 72 - i * 3.6), 5.5), i % 2 ? cobalt : wash);
    for (int i = 0; i < 6; i++) inked(leaf({80, 82}, polar({80, 82}, -1.25 + i * .2, 40 - i * 2), 5), glaze);
    painted(together({strand("66,80 52,78 44,66 32,62", 10, 5), oval({30, 62}, 6.5, 4.6), strand("26,62 6,66", 3.6, .6)}), cobalt)(c);
    painted(oval({30, 58.5}, 3.6, 2), 0xd8303c)(c);
}

void wovenCrane(cairo_t* c) {
    Layer thread(c);
    crane(thread);
    thread.put(c, .3);
}

// A painted vase holds a fan of cards.
void hero(Figure& figure) {
    const Card hand[] = {{ace, Suit::spade}, {8, Suit::heart}, {king, Suit::club}, {9, Suit::diamond}};
    for (int i = 0; i < 4; i++) {
        const double turn = (i - 1.5) * .42;
        figure.stamp([&](cairo_t* c) { card(c, Point{90, 104} + dial(turn, 66), 46, hand[i], turn); });
    }
    vase(figure, {90, 50}, .84);
}

// Where luck strikes, the porcelain breaks open in gold.
void winnersLight(cairo_t* c, Size size) {
    const double x = size.w / 2;
    const auto at = [&](double across, double down) { return Node{x + across * size.w * .5, down * size.h, corner}; };
    Layer veins(c);
    for (const Line& vein : {Line{at(0, 0), at(.1, .16), at(-.04, .3), at(.12, .48), at(0, .66), at(.1, .84), at(-.02, 1)},
                             Line{at(-.04, .3), at(-.3, .42), at(-.26, .58), at(-.56, .74), at(-.5, .88), at(-.74, 1)},
                             Line{at(.12, .48), at(.38, .56), at(.36, .7), at(.64, .82), at(.7, 1)}, Line{at(-.26, .58), at(-.2, .76), at(-.34, 1)},
                             Line{at(.36, .7), at(.3, .86), at(.4, 1)}, Line{at(.1, .16), at(.28, .24), at(.34, .38)}})
        for (std::size_t i = 1; i < vein.size(); i++) drawn(curve({vein[i - 1], vein[i]}), white, 7. - double(i) * .7)(veins);
    shadow(c, veins, 0xffb820, {}, 8, 2);
    lit(veins, matter::cast(metal::gold));
    veins.put(c);
}

}  // namespace

GameLook tile() { return {"casino_baccarata", "Porcelain Baccarat", 0x9ab4e8, 0x2450b0, metal::silver, hero, typeface::myth, "青花百家乐",
                          "Baccarat Sứ Lam", {}, "บาคาร่า ลายคราม"}; }

CardLook look() {
    return {.table = tableLookOf(tile(), polished({0x6a98f0, 0x1c409c, 0x0c2060}), 0x5a88e0, 0x2448c0, 0xffe060, &typeface::history),
            .back = {white, 0xf4f8ff, cobalt}, .ground = cobaltGlaze,
            .sides = {{0x3c80e8, 0x1440a8, 0x081c60}, {0xd8503c, 0x90141c, 0x480408}}, .tie = {0x6cc8a0, 0x187858, 0x083c30},
            .scene = scene, .surface = surface, .emblems = {{"table_icon", wovenCrane}}, .onlookers = {{"dealer", dealer(host)}}, .beam = winnersLight};
}

}  // namespace art::casino_baccarata
