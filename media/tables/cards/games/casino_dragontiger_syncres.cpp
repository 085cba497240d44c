// A parade by night. The crowd carries dragon and tiger as paper lanterns.
#include "media/parts/Scales.h"
#include "media/parts/Scenery.h"
#include "media/tables/cards/Beasts.h"
#include "media/tables/cards/CardLook.h"
#include "media/tables/cards/CardScenery.h"
#include "media/tables/Felt.h"
#include "media/tables/SharedTables.h"

namespace art::casino_dragontiger_syncres {

namespace {

// The candle colours both the glow around the lanterns and the light on the crowd's edges. The
// crowd's own colours are mixed into the dark blue.
constexpr Colour candle = 0xff7a2a, darkBlue = 0x100c2c;
// The sky ends and the felt begins here. Bodies and beasts run on below this height and count on
// the felt to cover them, so the felt has to be painted after them.
constexpr double streetEnds = 298;
// These run from dark to light, because `lanternOf` lays them over the beast's shades and takes
// the ribs' colour at .1, near the dark end.
const Tones redPaper{0x3c0410, 0xc81828, 0xff6a3c, 0xffd890, 0xfffbe8}, yellowPaper{0x341004, 0xc85408, 0xffa020, 0xffe070, 0xfffdf0};

// A beast as a paper lantern, whose ribs are visible in its light.
Drawing lanternOf(Drawing beast, const Tones& paper) {
    // Beast and paper are captured by value, so the drawing can be kept and used after the
    // caller's arguments are gone.
    return [=](cairo_t* c) {
        Layer head(c, Area{-14, -12, 236, 224});  // the beast rears up beyond its usual size
        toned(beast, paper)(head);
        std::vector<Shape> ribs;
        // The ribs lie 13 apart from 8 to 190, fifteen in all. Their middle control point is 12
        // lower than their ends, which makes the paper look rounded.
        for (double y = 8; y < 200; y += 13) ribs.push_back(curve({{0, y}, {100, y + 12}, {200, y}}));
        tint(head, all({filled(fading({100, 100}, 80, {0xfff4c0, .35})), drawn(together(ribs), alpha(toneAt(paper, .1), .3), 1)}));
        head.put(c);
    };
}

// After a game the winner's lantern blazes and throws sparks, and the other one almost goes out.
void carried(cairo_t* c, const Drawing& lantern, Luck luck) {
    // Poles and lantern share one layer, so that a lost game darkens both and a single glow
    // surrounds them.
    Layer lit(c);
    // The poles come before the lantern, which then covers their upper ends. Each is drawn twice,
    // 7 wide in dark and 3 wide in light wood, which leaves a dark rim of 2 on either side.
    for (const char* pole : {"58,148 52,212", "112,140 124,212"}) {
        drawn(curve(pole), 0x3c1c0c, 7)(lit);
        drawn(curve(pole), 0xb07030, 3)(lit);
    }
    if (luck == Luck::glad) placed(lantern, {18, 28}, .83)(lit);  // smaller, to make room for the blaze
    else placed(lantern, {8, 4}, .98)(lit);
    if (luck == Luck::sorry) tint(lit, filled({0x101c5c, .68}));
    // The glow tells the three moods apart: a faint blue one after a loss, candlelight at .8 while
    // calm, and full candlelight, wider and stronger, after a win.
    shadow(c, lit, luck == Luck::sorry ? alpha(0x4070ff, .4) : alpha(candle, luck == Luck::glad ? 1 : .8), {}, luck == Luck::glad ? 6 : 5,
        luck == Luck::glad ? 2 : 1.2);
    lit.put(c);
    if (luck != Luck::glad) return;
    added(filled(fading({112, 104}, 96, {0xffc060, .45})))(c);
    // The seed is fixed, so the plume has the same sparks each time it is drawn instead of
    // flickering.
    SeededRandom chance(3);
    constexpr std::uint32_t paper[] = {0xffe060, 0xffb030, 0xfff4c0, 0xffffff, 0xff8a28};
    for (int i = 0; i < 70; i++) {  // a plume of gold sparks
        // Angles within .5 of zero send the plume to the right, away from the lantern. The
        // farthest spark starts 46 from (160, 112), at x = 206 when its angle is 0.
        const double angle = chance.between(-.5, .5), far = chance.between(4, 46);
        const Point at = polar({160, 112}, angle, far);
        painted(strand({at, polar(at, angle, chance.between(3, 9))}, chance.between(1.4, 3), .4), paper[i % 5])(c);
    }
}

void roundLantern(cairo_t* c, Point middle, double radius, Colour paper) {
    glowSpot(c, middle, radius * 3.4, alpha(paper, .4));
    painted(oval(middle, radius, radius * .86), around(middle, radius * 1.1, {{0, 0xfff4c0}, {.55, paper}, {1, paper * .6}}),
            drawn(together({oval(middle, radius * .35, radius), oval(middle, radius * .72, radius)}), {0x5a1008, .35}, .8))(c);
    // A gold cap closes the lantern above and below. With a radius of 8 the lower cap ends at 6.88
    // + 1.2 = 8.08, just where the tassel begins.
    for (const double side : {-1., 1.}) painted(plate(middle.x - radius * .4, middle.y + side * radius * .86 - 1.2, radius * .8, 2.4, 1), 0xe8b040)(c);
    drawn(curve({middle + Point{0, radius}, middle + Point{0, radius * 1.7}}), 0xe83828, 1.8)(c);
}

void rocket(cairo_t* c, Point middle, double radius, Colour colour) {
    glowSpot(c, middle, radius * 1.4, alpha(colour, .22));
    for (int i = 0; i < 26; i++) {
        // Long and short rays alternate. With a radius of 44 they reach 44 and about 29, and all
        // begin 15.4 from the middle, which stays open. Only the outer ends are lowered by 3, as
        // if the sparks were starting to fall.
        const double angle = i * 2 * pi / 26, reach = radius * (i % 2 ? 1 : .66);
        painted(strand({polar(middle, angle, reach) + Point{0, 3}, polar(middle, angle, reach * .35)}, 2.2, .3), alpha(colour, .8))(c);
    }
}

// People seen from behind, with the lanterns' light on hair and shoulders. All look different.
void crowd(Layer& stage, double y, double size, double light, int seed) {
    // The whole row follows from the seed, so a crowd looks the same at every drawing. Another
    // random call inside the loop would change everybody after it.
    SeededRandom chance(seed);
    Figure row(stage, Area{-30, 150, 1020, 180});
    constexpr std::uint32_t cloths[] = {0xb83040, 0x3458b8, 0xe0a030, 0x7a3ca0, 0x2c9478, 0xd8d0e0, 0xc85a28, 0x283070},
        hairs[] = {0x241820, 0x3c2018, 0x5c3418, 0x18141c, 0xb8a8a0};
    // A `light` of 0 would leave only dark blue and 1 the full colour. The far row uses .3 and the
    // near one .55, which sets them apart in depth.
    const auto dimmed = [&](std::uint32_t colour) { return mix(darkBlue, colour, light); };
    // Shoulders are 2.8 sizes wide and the steps 2.1 to 3.2, so some neighbours overlap and others
    // leave a gap.
    for (double x = -10; x < 980; x += size * chance.between(2.1, 3.2)) {
        const Point head{x, y + chance.between(-.7, .5) * size};
        // The upper bounds stay just under the number of entries: 7.99 cuts down to index 7 of
        // eight cloths, and 4.99 to index 4 of five hair colours. They must change along with the
        // lists.
        const Colour coat = dimmed(cloths[int(chance.between(0, 7.99))]), hair = dimmed(hairs[int(chance.between(0, 4.99))]), skin = dimmed(0xd8946c);
        // One number decides what a person has: a raised hand below .5, a hat from there to .64, a
        // knot of hair up to .74, and nothing above. The ranges don't overlap, so nobody gets two
        // of these.
        const double kind = chance.between(0, 1), side = chance.between(0, 1) < .5 ? -1 : 1;
        const auto at = [&](double dx, double dy) { return head + Point{dx, dy} * size; };
        if (kind < .5) {  // a raised hand; every third holds up a telephone
            // The same number sets the height of the hand, between 1.5 and 2 sizes above the
            // head's middle, so raised arms differ.
            const Point hand = at(side * 1.5, -1.5 - kind);
            row.add(matter::cloth, strand({at(side * 1, 1.5), at(side * 1.75, .5), hand + Point{0, size * .3}}, size * .62, size * .42), coat);
            row.add(matter::skin, disc(hand, size * .3), skin);
            if (kind < .16) row.add(matter::enamel, plate(hand.x - size * .32, hand.y - size * 1.05, size * .64, size, 1.5), 0xbfe8ff);
        }
        row.add(matter::cloth, blob({{at(-1.35, 5)}, at(-1.4, 2), at(-.8, 1.1), at(0, .95), at(.8, 1.1), at(1.4, 2), {at(1.35, 5)}}), coat);
        row.add(matter::skin, oval(head, size * .64, size * .74), skin);
        // The hair sits .14 of the size higher than the head and covers it except for a strip of
        // skin at the neck, which is why no face is needed.
        row.add(matter::fur, oval(head - Point{0, size * .14}, size * .72, size * .74), hair);
        if (kind > .5 && kind < .64) row.add(matter::wood, blob({at(-1.35, -.1), at(0, -1.25), at(1.35, -.1), at(0, .1)}), dimmed(0xe8c070));
        if (kind > .64 && kind < .74) row.add(matter::fur, disc(at(.1, -1), size * .34), hair);
    }
    row.outline({0x060418, .8}, .8);
    // An inner shadow in the candle's colour, moved downwards, works as light: it catches the
    // upper edges of hair, hats and shoulders.
    innerShadow(row.canvas, alpha(candle, .75), {0, size * .14}, size * .1);
    row.canvas.put(stage);
}

// One bend of the paper dragon's body: red silk with candles inside. Scales run from the tail to the neck, with pale
// plates below.
void coil(Layer& body, const Line& spine, double from, double to) {
    const Line rows = placesAlong(spine, 9);
    // The test comes before the decrement, so `i` runs from the last place but one down to 1 and
    // both neighbours exist for the angle. Going backwards lets the rows near the spine's start
    // overlap those behind them. The spine must yield at least one place.
    for (std::size_t i = rows.size() - 1; i-- > 1;) {
        const double angle = angleOf(rows[i - 1], rows[i + 1]), half = lerp(from, to, double(i) / double(rows.size())) / 2;
        // `across` goes from -1 to 1 over the body's width. Both spines run from left to right, so
        // on a level stretch negative values lie above, on the mane's side, and positive ones
        // below, on the belly.
        const auto at = [&](double across) { return polar(rows[i], angle + pi / 2, across * half); };
        if (i % 2 == 0) {  // the dragon's mane
            const Shape flame = leaf(at(-.8), polar(at(-1), angle - pi / 2 + .7, half * .8), half * .24, half * .1);
            painted(flame, along(at(-.8), polar(at(-1), angle - pi / 2 + .7, half * .8), {0xff5a18, 0xffd850}))(body);
            drawn(flame, {0x8a1408, .8}, 1.4)(body);
        }
        const Shape belly = oval(at(.66), 8, half * .36, angle);
        painted(belly, along(at(.3), at(1.05), {0xfff0b0, 0xffb848, 0xd8601c}))(body);
        drawn(belly, {0x8a2408, .7}, 1.3)(body);
        for (int k = 0; k < 5; k++) {
            // Odd rows are shifted by half a step, .145, so that their scales sit between those of
            // the even rows: -.84, -.55, -.26 in one and -.695, -.405, -.115 in the next.
            const double across = -.84 + (k + i % 2 * .5) * .29;
            const Point scale = at(across);
            // Scales are palest where `across` is -.2, slightly above the middle, as if the candle
            // were behind that spot. At -.84 only .36 of the pale tone is left.
            const Colour glow = mix(0xff9040, 0xffe498, 1 - std::abs(across + .2));
            painted(disc(scale, half * .23), around(polar(scale, angle, -3), half * .3, {{0, glow}, {.5, 0xff5a34}, {1, 0xc01c1c}}))(body);
            drawn(disc(scale, half * .23), {0x7a0410, .6}, 1.1)(body);
        }
    }
}

// Draws a lantern's body, darker than its head. After a game only the head changes.
void carriedBehind(Layer& stage, Layer& body) {
    // This is the blue that `carried` uses for a lost game, but at less than half the strength, so
    // the body recedes without looking put out.
    tint(body, filled({0x101c5c, .32}));
    place(stage, body, 3);
}

// The dragon's body behind the lantern head. The crowd carries it on poles: it sinks, rises twice, and ends in a tuft
// of flames.
void paperDragon(Layer& stage) {
    // The back ends and the tail begins at y = 350, well under the felt's edge at 298. The felt
    // hides that break, and the body seems to dive and come up again.
    const Line back{"56,246 92,288 152,300 214,280 254,226 298,172 360,148 424,186 460,262 476,350"}, tail{"504,350 522,262 564,196 612,186 644,172 654,134"};
    Layer glow = stage.blank(), body = stage.blank();
    painted(together({strand(back, 86, 74), strand(tail, 60, 16)}), {0xff6a20, .4})(glow);
    blur(glow, 18);
    // The blurred glow goes on the stage before poles and body, so it lights the sky around them
    // and not their surface.
    added([&](cairo_t* c) { glow.put(c); })(stage);
    for (const double x : {326., 394., 586.}) drawn(curve({{x, 170}, {x, 300}}), 0x3c1c0c, 6)(stage);
    // The flames are painted from the outer, short ones to the long one in the middle, which
    // points straight up. They precede the tail, whose scales then cover their roots.
    for (const auto& [turn, length] : {std::pair{-2.5, 34.}, {-.7, 34.}, {-2., 44.}, {-1.15, 44.}, {-1.57, 52.}}) {
        const Point root{654, 142}, tip = polar(root, turn, length);
        painted(leaf(root, tip, 9, 3), along(root, tip, {0xff4a18, 0xffb030, 0xfff0a0}))(body);
    }
    // The tail comes first, so the wider back lies over it wherever they meet.
    coil(body, tail, 62, 18);
    coil(body, back, 86, 76);
    carriedBehind(stage, body);
}

// The visible part of the tiger behind the lantern head: shoulders and back.
void paperTiger(Layer& stage) {
    Layer body = stage.blank();
    // The outline runs down to 320 and right to 990, past the felt's edge and the stage's border,
    // so the shape's straight closing sides stay out of sight.
    const Shape back = blob("800,320 | 806,268 842,236 884,204 930,192 990,200 | 990,320 |");
    std::vector<Shape> marks;
    for (const char* one : {"878,206 888,236 880,268", "904,198 916,232 908,272", "930,192 944,230 936,280", "956,194 968,232 962,284"}) marks.push_back(strand(one, 13, 2));
    painted(back, along({880, 196}, {900, 310}, {0xc07c40, 0x94501c, 0x542408}), painted(together(marks), 0x3c1404))(body);
    drawn(back, {0x5c2408, .9}, 2)(body);
    carriedBehind(stage, body);
}

std::function<void(Layer&)> parade(Colour cloth, Colour shade) {
    // The order is from far to near: sky, small dim crowd, beasts, large bright crowd. Then the
    // felt covers what hangs below the street, and the lacquer edge hides the seam.
    return [=](Layer& stage) {
        filled(down(70, streetEnds, {0x101c58, 0x24388c, 0x4c50b0}))(stage);
        stars(stage, 60, 180);
        rocket(stage, {438, 122}, 44, 0x9fe0ff);
        // Two cords of 480 meet at x = 480, both at height 74, and so span the stage as one
        // garland.
        for (const double x : {0., 480.}) {
            const Line cord{{x, 74}, {x + 240, 96}, {x + 480, 74}};
            drawn(curve(cord), {0x080618, .9}, 1.4)(stage);
            for (const Point hook : placesAlong(cord, 96)) roundLantern(stage, hook + Point{0, 10}, 8, 0xf04828);
        }
        crowd(stage, 236, 8, .3, 2);
        paperDragon(stage);
        paperTiger(stage);
        crowd(stage, 284, 16, .55, 9);
        felt(stage, {0, streetEnds, 960, 640 - streetEnds}, cloth, shade);
        Figure edge(stage, Area{0, streetEnds - 10, 960, 24});
        edge.add(matter::lacquer(3), plate(-5, streetEnds - 4, 970, 9), 0xb02024);
        place(stage, edge.canvas, 3);
    };
}

// A field: paper on a cane frame, with a candle behind it.
void surface(cairo_t* c, const Area& area, double corner, const Hue& hue) {
    // The cane is 8% of the height and reaches its limit of 4 at a height of 50. The paper shrinks
    // by half of it, so that the stroke's outer edge falls on the field's border.
    const double cane = std::min(4., area.h * .08);
    const Shape paper = plate(area.grown(-cane / 2), corner);
    std::vector<Shape> ribs;
    // Fields lower than 50 get no ribs, because the height is part of the loop's condition.
    for (double y = area.y + 14; area.h >= 50 && y < area.y + area.h; y += 16)
        ribs.push_back(curve({{area.x, y}, {area.middle().x, y + 5}, {area.x + area.w, y}}));
    painted(paper, around(area.middle(), std::max(area.w, area.h) * .62, {{0, mix(hue.light, hue.body, .4)}, {.6, hue.body}, {1, hue.deep}}),
            drawn(together(ribs), alpha(hue.deep, .28), 1.2))(c);
    // The cane is drawn in white on its own layer because it only gives the shape; the metal's
    // look is added to that layer as a whole.
    Layer frame(c, area.grown(2));
    drawn(paper, white, cane)(frame);
    illuminate(frame, matter::cast(metal::gold));
    frame.put(c);
}

// Pictures on the fields: painted scales and stripes, and the animals' heads as lanterns.
void hides(cairo_t* c, std::string_view bet, Size size) {
    const Area paper = Area{0, 0, size.w, size.h}.grown(-6);
    const Point middle = paper.middle();
    const bool tie = bet == "tie";
    Layer skin(c, paper);
    // The tests exclude the other beast instead of naming their own, so a tie passes both and gets
    // scales on the left and stripes on the right.
    if (bet != "tiger")
        scales({0, 0}, {tie ? middle.x : size.w, size.h}, 25, pi / 2, [=](Point at) {
            const double far = std::clamp(distance(at, middle) / size.w * 1.7, 0., 1.);
            return tie ? mix(0x8af0b0, 0x18804c, far) : mix(0xffa878, 0xb8182c, far);
        })(skin);
    if (bet != "dragon")
        for (const char* stripe : {"-6,26 40,38 66,60", "-6,70 34,74 58,86", "-6,122 36,112 62,118", "-6,170 44,158 78,164", "62,-6 78,16 104,30",
                                   "64,196 84,172 110,162"})
            for (const bool right : {false, true}) {
                // On a tie the left half belongs to the scales, so only the mirrored stripes
                // remain.
                if (tie && !right) continue;
                const Shape half = strand(stripe, 20, 2);
                painted(right ? mirrored(half, middle.x) : half, tie ? Colour(0x0c4a2c) : Colour(0x7c2c04))(skin);
            }
    fade(skin, painted(plate(paper, 12), white));
    // At .62 the hide lets the field's own colour through and stays behind the heads.
    skin.put(c, .62);
    const double zoom = (tie ? 64 : 128) / beastSize.h, lift = tie ? 12 : 0;  // sums lie beneath the picture
    const auto head = [&](const Drawing& lantern, double aside, double facing) {
        Layer paper(c);
        // The origin moves back by half a head in the direction it faces, so the head stays
        // centred on the same point whether it is mirrored or not.
        placed(lantern, middle + Point{aside - facing * beastSize.w / 2 * zoom, -beastSize.h / 2 * zoom - lift}, facing * zoom, zoom)(paper);
        shadow(c, paper, alpha(0xfff0a0, .7), {}, 5, 1.2);
        paper.put(c);
    };
    if (bet != "tiger") head(lanternOf(dragonBust, yellowPaper), tie ? -86 : 0, 1);
    if (bet != "dragon") head(lanternOf(tigerBust, {0x2c0c04, 0xd8600c, 0xffb430, 0xfff0b0, 0xffffff}), tie ? 86 : 0, -1);
}

// The tile's picture: the two lantern heads above raised hands.
void hero(Figure& figure) {
    for (const double x : {38., 142.}) figure.add(matter::wood, wire({{x, 70}, {x, 104}}, 4), 0x8a4a20);
    figure.mark(placed(lanternOf(dragonBust, redPaper), {3, 5}, .44));
    figure.mark(placed(lanternOf(tigerBust, yellowPaper), {177, 5}, -.44, .44));
    for (int player = 0; const double x : {16., 42., 74., 106., 138., 164.}) {
        // Neighbouring hands alternate between 78 and 82, and each leans 6% of the way towards the
        // middle: a hand at 16 has its top at 20.44.
        const double top = 78 + player % 2 * 4;
        playersHand(figure, {x, top + 27}, {x + (90 - x) * .06, top}, player++);
    }
}

// The light on a winner's field: sparks from the winner's lantern.
void winnersLight(cairo_t* c, Size size) {
    fallingLight(c, size, {0xfff0a0, .8}, {0xffa030, .4}, 18);
    SeededRandom chance(11);
    for (int i = 0; i < 130; i++) {
        // The spread grows with the distance from the top, so the sparks form a cone. On a field
        // 200 wide they stray at most 46 from the middle at half height.
        const double far = chance.between(.03, 1), half = size.w * .46 * far;
        const Point at{size.w / 2 + chance.between(-half, half), size.h * far};
        painted(strand({at, at + Point{(at.x - size.w / 2) * .08, chance.between(5, 17)}}, chance.between(1.4, 3.4), .4),
            mix(0xffb030, 0xfffbe0, chance.between(0, 1)))(c);
    }
}

}  // namespace

TileLook tile() { return {"casino_dragontiger_syncres", "Dragon Tiger Together", 0x2a3484, 0xff7a2a, metal::gold, hero, typeface::sport,
                          "多人龙虎", "Rồng Hổ Chung Bàn", "Dragon Tiger Bersama", "เสือมังกร ร่วมโต๊ะ"}; }

CardLook look() {
    CardLook first{.table = tableLookOf(tile(), polished({0xd83c30, 0x8c1420, 0x40060c}), 0x4a56b8, 0x222a74, 0xffd060),
                   .back = {0xf05838, 0xa81c20, 0x500a14}, .ground = {0x5a66c8, 0x242c78, 0x10143c},
                   .sides = {{0xff7a5c, 0xb81c2c, 0x5c0a1c}, {0xffc860, 0xd0700c, 0x6a2c04}}, .tie = {0x6ad890, 0x148050, 0x083c2c},
                   .scene = parade(0x3c4cb8, 0x1c2468), .surface = surface,
       .onlookers = {{"dragon", [](cairo_t* c, Luck luck) { carried(c, lanternOf(dragonIn(luck), redPaper), luck); }},
                     {"tiger", [](cairo_t* c, Luck luck) {
                          // The whole carried picture is mirrored, poles and sparks included, so
                          // the tiger's plume flies to the left.
                          placed([=](cairo_t* c) { carried(c, lanternOf(tigerIn(luck), yellowPaper), luck); }, {210, 0}, -1, 1)(c);
                      }}}, .beam = winnersLight, .blazon = hides};
    // The copy is made once all other parts are set, and while `otherTables` is still empty. The
    // second table therefore differs only in its scene and lists no further tables.
    first.otherTables = {copyWith(first, [](CardLook& second) { second.scene = parade(0xb02c50, 0x5c1024); })};
    return first;
}

}  // namespace art::casino_dragontiger_syncres
