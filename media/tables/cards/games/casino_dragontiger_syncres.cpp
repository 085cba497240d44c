// A parade by night: the crowd carries both beasts as paper lanterns.
#include "media/parts/Scenery.h"
#include "media/tables/cards/Beasts.h"
#include "media/tables/cards/CardLook.h"
#include "media/tables/cards/Props.h"
#include "media/tables/Felt.h"
#include "media/tables/Together.h"

namespace art::casino_dragontiger_syncres {

namespace {

constexpr Colour candle = 0xff7a2a, night = 0x100c2c;
constexpr double streetEnds = 298;
const Tones redPaper{0x3c0410, 0xc81828, 0xff6a3c, 0xffd890, 0xfffbe8}, yellowPaper{0x341004, 0xc85408, 0xffa020, 0xffe070, 0xfffdf0};

// The beast in paper, lit from within, so that its ribs show.
Drawing lanternOf(Drawing beast, const Tones& paper) {
    return [=](cairo_t* c) {
        Layer head(c, Area{0, 0, beastSize.w, beastSize.h});
        toned(beast, paper)(head);
        std::vector<Shape> ribs;
        for (double y = 8; y < 200; y += 13) ribs.push_back(curve({{0, y}, {100, y + 12}, {200, y}}));
        tint(head, all({filled(fading({100, 100}, 80, {0xfff4c0, .35})), drawn(together(ribs), alpha(toneAt(paper, .1), .3), 1)}));
        head.put(c);
    };
}

Drawing carried(Drawing lantern) {
    return [=](cairo_t* c) {
        Layer lit(c);
        placed(lantern, {12, 10}, .92)(lit);
        drawn(together({curve("66,150 58,206"), curve("112,140 124,206")}), 0x5a2c14, 5)(c);
        shadow(c, lit, alpha(candle, .8), {}, 5, 1.2);
        lit.put(c);
    };
}

void roundLantern(cairo_t* c, Point middle, double radius, Colour paper) {
    glowSpot(c, middle, radius * 3.4, alpha(paper, .4));
    painted(oval(middle, radius, radius * .86), around(middle, radius * 1.1, {{0, 0xfff4c0}, {.55, paper}, {1, paper * .6}}),
            drawn(together({oval(middle, radius * .35, radius), oval(middle, radius * .72, radius)}), {0x5a1008, .35}, .8))(c);
    for (const double side : {-1., 1.}) painted(plate(middle.x - radius * .4, middle.y + side * radius * .86 - 1.2, radius * .8, 2.4, 1), 0xe8b040)(c);
    drawn(curve({middle + Point{0, radius}, middle + Point{0, radius * 1.7}}), 0xe83828, 1.8)(c);
}

void rocket(cairo_t* c, Point middle, double radius, Colour colour) {
    glowSpot(c, middle, radius * 1.4, alpha(colour, .22));
    for (int i = 0; i < 26; i++) {
        const double angle = i * 2 * pi / 26, reach = radius * (i % 2 ? 1 : .66);
        painted(strand({polar(middle, angle, reach) + Point{0, 3}, polar(middle, angle, reach * .35)}, 2.2, .3), alpha(colour, .8))(c);
    }
}

// Heads and raised arms against the light.
void crowd(Layer& stage, double y, double size, Colour colour, int seed) {
    Dice chance(seed);
    std::vector<Shape> people{plate(0, y + size * 1.6, 960, 80)};
    for (double x = 0; x < 980; x += size * chance.between(2.2, 3)) {
        const Point head{x, y + chance.between(-.5, .3) * size};
        people.insert(people.end(), {oval(head, size * .62, size * .72), oval(head + Point{0, size * 2.2}, size * 1.35, size * 1.5)});
        if (chance.between(0, 1) < .5) continue;
        const double side = chance.between(0, 1) < .5 ? -size : size;
        const Point hand = head + Point{side * 1.5, -size * 1.7};
        people.insert(people.end(), {wire({head + Point{side, size * 1.4}, head + Point{side * 1.6, 0}, hand}, size * .42), disc(hand, size * .33)});
    }
    Layer row = stage.blank();
    for (const Shape& part : people) painted(part, colour)(row);
    innerShadow(row, alpha(candle, .7), {0, 1.6}, 1);
    row.put(stage);
}

// The parade's goal: three roofs with lights under them, before the moon.
void temple(Layer& stage, Point foot) {
    const Point moon = foot - Point{0, 112};
    glowSpot(stage, moon, 190, {0xffb060, .5});
    painted(disc(moon, 66), around(moon - Point{18, 20}, 92, {0xfffbe4, 0xffe2a0, 0xffb45c}))(stage);
    Figure tower(stage, Area{foot.x - 120, 70, 240, 220});
    for (const auto& [top, half] : {std::pair{62., 84.}, {108., 62.}, {150., 42.}}) {
        const double y = foot.y - top, wall = half * .64;
        tower.add(matter::lacquer(2), plate(foot.x - wall, y, 2 * wall, 46), down(y, y + 46, {0xffc860, 0xd8482c, 0x6a1430}));
        for (double x = -wall; x <= wall + 1; x += wall / 2) tower.add(matter::lacquered, plate(foot.x + x - 2.5, y, 5, 46), 0x8a1c24);
        tower.add(matter::lacquer(3), moved(blob({{-half - 12, 0, corner}, {-half * .7, -7}, {-half * .42, -24, corner}, {half * .42, -24, corner},
                                                  {half * .7, -7}, {half + 12, 0, corner}, {half * .8, 8, corner}, {-half * .8, 8, corner}}), {foot.x, y}),
                  down(y - 24, y + 8, {0x3c5ac0, 0x1c2468}));
        tower.add(matter::cast(metal::gold), moved(wire({{-half - 12, 0}, {-half * .8, 8, corner}, {half * .8, 8, corner}, {half + 12, 0}}, 2.6), {foot.x, y}));
    }
    tower.add(matter::cast(metal::gold), strand({foot - Point{0, 172}, foot - Point{0, 192}}, 7, 2));
    tower.outline({0x140824, .8});
    tower.canvas.put(stage);
}

std::function<void(Layer&)> parade(Colour cloth, Colour shade) {
    return [=](Layer& stage) {
        filled(down(70, streetEnds, {0x0c1040, 0x2a3484, 0x8a3c78, 0xff8a3c}))(stage);
        stars(stage, 60, 180);
        rocket(stage, {318, 160}, 40, 0x9fe0ff);
        rocket(stage, {640, 156}, 46, 0xffb0dc);
        rocket(stage, {268, 212}, 22, 0xffe080);
        rocket(stage, {704, 206}, 24, 0x9fffc8);
        temple(stage, {480, 276});
        for (const double x : {0., 320., 640.}) {
            const Line cord{{x, 76}, {x + 160, 108}, {x + 320, 76}};
            drawn(curve(cord), {0x080618, .9}, 1.6)(stage);
            for (int i = 0; const Point hook : placesAlong(cord, 46)) roundLantern(stage, hook + Point{0, 12}, 11, i++ % 2 ? 0xffb030 : 0xf03828);
        }
        crowd(stage, 256, 9, 0x4a2050, 2);
        crowd(stage, 272, 13, night, 5);
        felt(stage, {0, streetEnds, 960, 640 - streetEnds}, cloth, shade);
        Figure edge(stage, Area{0, streetEnds - 10, 960, 24});
        edge.add(matter::lacquer(3), plate(-5, streetEnds - 4, 970, 9), 0xb02024);
        place(stage, edge.canvas, 3);
    };
}

// Paper on a frame of cane, with a candle behind it.
void surface(cairo_t* c, const Area& area, double corner, const Hue& hue) {
    const double cane = std::min(4., area.h * .08);
    const Shape paper = plate(area.grown(-cane / 2), corner);
    std::vector<Shape> ribs;
    for (double y = area.y + 14; area.h >= 50 && y < area.y + area.h; y += 16)
        ribs.push_back(curve({{area.x, y}, {area.middle().x, y + 5}, {area.x + area.w, y}}));
    painted(paper, around(area.middle(), std::max(area.w, area.h) * .62, {{0, mix(hue.light, hue.body, .4)}, {.6, hue.body}, {1, hue.deep}}),
            drawn(together(ribs), alpha(hue.deep, .28), 1.2))(c);
    Layer frame(c, area.grown(2));
    drawn(paper, white, cane)(frame);
    lit(frame, matter::cast(metal::gold));
    frame.put(c);
}

// The two lantern heads above raised hands.
void hero(Figure& figure) {
    for (const double x : {38., 142.}) figure.add(matter::wood, wire({{x, 70}, {x, 104}}, 4), 0x8a4a20);
    figure.mark(placed(lanternOf(dragonBust, redPaper), {3, 5}, .44));
    figure.mark(placed(lanternOf(tigerBust, yellowPaper), {177, 5}, -.44, .44));
    for (int player = 0; const double x : {16., 42., 74., 106., 138., 164.}) {
        const double top = 78 + player % 2 * 4;
        playersHand(figure, {x, top + 27}, {x + (90 - x) * .06, top}, player++);
    }
}

}  // namespace

GameLook tile() { return {"casino_dragontiger_syncres", "Dragon Tiger Together", 0x2a3484, 0xff7a2a, metal::gold, hero, typeface::sport,
                          "多人龙虎", "Rồng Hổ Chung Bàn", "Dragon Tiger Bersama", "เสือมังกร ร่วมโต๊ะ"}; }

CardLook look() {
    CardLook first{.table = tableLookOf(tile(), 0x4a56b8, 0x222a74, 0xffd060),
                   .back = {0xf05838, 0xa81c20, 0x500a14}, .ground = {0x5a66c8, 0x242c78, 0x10143c},
                   .sides = {{0xff7a5c, 0xb81c2c, 0x5c0a1c}, {0xffc860, 0xd0700c, 0x6a2c04}}, .tie = {0x6ad890, 0x148050, 0x083c2c},
                   .scene = parade(0x2a3484, 0x10143c), .surface = surface,
                   .emblems = {{"dragon", carried(lanternOf(dragonBust, redPaper))},
                               {"tiger", placed(carried(lanternOf(tigerBust, yellowPaper)), {210, 0}, -1, 1)}}};
    first.otherTables = {like(first, [](CardLook& second) { second.scene = parade(0x8a1c3c, 0x380818); })};
    return first;
}

}  // namespace art::casino_dragontiger_syncres
