/*
 * Draws a lobby's frame: bars with a metal edge, boxes, a meter with running lights, and small
 * signs. Each bar function only describes its metal line from left to right and says on which side
 * the bar leaves the stage; one shared routine then adds filling, shadow, braid and metal. Steps
 * in the line make room for other things. Several of the smaller pictures are drawn at a fixed
 * size of their own and fitted to the size that is wanted, so their coordinates don't depend on
 * it.
 */
#include "media/lobby/Bars.h"

#include "media/lobby/Ornaments.h"
#include "media/lobby/tiles/Board.h"
#include "media/lobby/tiles/CloseUp.h"
#include "media/parts/Coins.h"
#include "media/parts/Panels.h"

namespace art {

// Moves a line down. All its points become corners, since a curve would make bulges between the line's steps.
static Line shifted(Line line, double down) {
    for (LinePoint& node : line) node = {node + Point{0, down}, corner};
    return line;
}

// A braid in the brand's second colour along a bar's metal line. Studs and stones lie on the braid, unless the client
// stretches the bar.
static void braid(Layer& body, const BrandLook& brand, const Line& line, double inwards, bool studded) {
    const Colour silk = brand.secondColour();
    const auto lace = [&](double at, const Paint& paint, double width) {
        // `inwards` is 1 or -1 and points from the metal line into the bar. The path needs no move
        // first, since cairo_line_to acts as cairo_move_to when there is no current point.
        drawn({[&, at](cairo_t* c) { for (const LinePoint& node : line) cairo_line_to(c, node.x, node.y + at * inwards); }}, paint, width)(body);
    };
    // The dark lace is 8.6 wide and the silk on it 6, which leaves a dark edge of 1.3 on both
    // sides. The thin light lace lies nearer to the metal line as a sheen.
    lace(5, silk * .5, 8.6);
    lace(5, silk, 6);
    lace(3.6, alpha(mix(silk, white, .6), .6), 1.4);
    Figure metalwork(body);
    // Without studs the path is empty and the loop does nothing. Otherwise studs and stones take
    // turns every 13 units, starting with a stud.
    const Line path = studded ? placesAlong(shifted(line, 5 * inwards), 13) : Line{};
    for (std::size_t i = 0; i < path.size(); ++i)
        i % 2 ? metalwork.add(matter::gem, disc(path[i], 2.2), mix(brand.accent, white, .2))
              : metalwork.add(matter::cast(brand.metal), disc(path[i], 2.6));
    // This wire covers 8.8 to 10.4 from the line and so hides the lace's outer edge at 9.3.
    metalwork.add(matter::cast(brand.metal), drawn(curve(shifted(line, 9.6 * inwards)), white, 1.6));
    place(body, metalwork.canvas, .8);
}

// A bar that reaches from beyond the stage's edge to its metal line. The line runs from left to right.
static void bar(cairo_t* c, const BrandLook& brand, Size size, const Line& line, double outside, const Drawing& woven = {}) {
    const Hue panelHue = brand.panelHue();
    // Also tells the two kinds of bar apart: with `outside` at -20 the bar hangs from the top and
    // this is 4, with `outside` below the line it is -4. `line` must have at least one point.
    const double away = outside < line[0].y ? 4 : -4;  // from the bar's edge towards the stage
    // The outline is closed by way of the right outer corner and then the left one. As the line
    // runs from left to right, the other order would make the outline cross itself.
    Line border = line;
    border.push_back({size.w + 20, outside});
    border.push_back({-20, outside});

    // The metal line has its own layer because the lighting below treats a whole layer as metal.
    Layer body(c, {-20, -20, size.w + 40, size.h + 40}), gold = body.blank();
    // The gradient ends at the height of the line's first point, also where the line steps up or
    // down later.
    painted(facet(border), down(outside, line[0].y,
                                {{0, panelHue.deep}, {.45, panelHue.body}, {1, mix(panelHue.body, brand.panelTint(), .35)}}), woven)(body);
    // The shadow goes to `c` before the body, so that the body covers all but its edge.
    shadow(c, body, {0x01020a, .8}, {0, away}, 5);
    // The braid runs on the side opposite to `away`, within the bar. Bars without a woven pattern
    // get no studs either, as both would be distorted by stretching.
    braid(body, brand, line, away < 0 ? 1 : -1, bool(woven));
    innerShadow(body, alpha(panelHue.light, .30), {0, -away}, 5);
    body.put(c);
    drawn({[&](cairo_t* c) {
              for (const LinePoint& node : line) cairo_line_to(c, node.x, node.y);
          }},
          white, 3.8)(gold);
    illuminate(gold, matter::cast(brand.metal));
    gold.put(c);
}

static Drawing brocade(const BrandLook& brand, Size size) { return damask({-20, 6, size.w + 40, size.h}, ornamentOf(brand), 46, .2); }

// Lets a bar's metal line rise or fall softly at `x`.
static void step(Line& line, double x, double from, double to) {
    // 17 points at a spacing of 2 make a step 32 wide that begins at `x`. Callers must add points
    // from left to right and leave these 32 units free.
    const int points = 16;
    for (int i = 0; i <= points; i++) line.push_back({x + i * 2., lerp(from, to, smooth(0, points, i))});
}

void headerBar(cairo_t* c, const BrandLook& brand, Size size) {
    // y grows downwards, so `low` is the larger number. At a height of 80 the bar reaches down to
    // 72 left of the step and to 58 right of it.
    const double low = size.h - 8, high = size.h - 22;
    // The line begins and ends 10 beyond the picture, so its ends are out of sight.
    Line line{{-10, low}};
    step(line, size.w * .31, low, high);  // the word mark stands left of the step
    line.push_back({size.w + 10, high});
    bar(c, brand, size, line, -20, brocade(brand, size));
}

void footerBar(cairo_t* c, const BrandLook& brand, const Words& podium, Size size) {
    const double high = 6, low = 18;
    Line line{{-10, low}};
    // The first step must end before the second begins. At a width of 960 they cover about 562 to
    // 594 and 811 to 843.
    step(line, size.w * .585, low, high);  // the podium stands between the two steps
    step(line, size.w * .845, high, low);
    line.push_back({size.w + 10, low});
    bar(c, brand, size, line, size.h + 20, brocade(brand, size));
    // The title's place is fixed at 700 with at most 200 of width, so it covers 600 to 800. That
    // fits between the steps at a width of 960, but doesn't follow other widths.
    const Font font = fitted(podium.text, {podium.heavy, 17, .6}, {200, 20});
    label(c, podium.text, font, podium.place(font, {700, size.h - 13}),
          {.fill = {{0, white}, {1, 0xffe08a}}, .line = Colour(brand.panel) * .6, .lineWidth = 2});
}

static Line steppedInTheMiddle(Size size, double sides, double middle, double halfWidth) {
    Line line{{-10, sides}};
    // The left step starts 32 earlier so that it ends exactly where the flat middle begins. With a
    // width of 960 and a `halfWidth` of 150, the middle runs from 330 to 630.
    step(line, size.w / 2 - halfWidth - 32, sides, middle);
    step(line, size.w / 2 + halfWidth, middle, sides);
    line.push_back({size.w + 10, sides});
    return line;
}

void lowerBar(cairo_t* c, const BrandLook& brand, Size size) {
    bar(c, brand, size, steppedInTheMiddle(size, 20, 6, 150), size.h + 20, brocade(brand, size));
}

void upperBar(cairo_t* c, const BrandLook& brand, Size size) {
    // The bar is 24 thinner in its middle than at its sides.
    bar(c, brand, size, steppedInTheMiddle(size, size.h - 10, size.h - 34, 144), -20, brocade(brand, size));
}

// The client stretches a bar that is narrower than the stage, so such a bar has no woven pattern.
static Drawing brocadeOfWide(const BrandLook& brand, Size size) { return size.w > 800 ? brocade(brand, size) : Drawing{}; }

void gameBar(cairo_t* c, const BrandLook& brand, Size size) {
    const double low = size.h - 4;
    bar(c, brand, size, {{-10, low}, {size.w + 10, low}}, -20, brocadeOfWide(brand, size));
}

void tableBar(cairo_t* c, const BrandLook& brand, Size size) {
    // The metal line is 3.8 wide, so at 1.7 its upper edge lies just beyond the picture and no gap
    // shows above it.
    bar(c, brand, size, {{-10, 1.7}, {size.w + 10, 1.7}}, size.h + 20, brocadeOfWide(brand, size));
}

void separator(cairo_t* c, const BrandLook& brand, Size size) {
    const Colour light = brand.panelHue().light;
    const double middle = size.w / 2;
    // A dark line and a light one side by side, each 1.5 wide, look like a groove.
    painted(plate(middle - 1.5, 2, 1.5, size.h - 4), {0x000008, .7})(c);
    painted(plate(middle, 2, 1.5, size.h - 4), alpha(light, .6))(c);
}

void valueBox(cairo_t* c, const BrandLook& brand, double corner, Size size) {
    field(c, {1, 1, size.w - 2, size.h - 2}, corner, brand.fieldHue());
    drawn(plate(1.5, 1.5, size.w - 3, size.h - 3, corner), alpha(brand.panelHue().light, .55), 1.2)(c);
}

void meterTitle(cairo_t* c, const Words& title, const Area& at) {
    panel(c, at, at.h / 2, {0xffe88a, 0xe0203a, 0x7a0a24}, {.width = 2.2});
    // The ends are half circles, so the text may use the width less one height. A plate of 180 x
    // 28 leaves 152 x 23.
    const Font font = fitted(title.text, {title.heavy, at.h * .74, 1.5}, Size{at.w - at.h, at.h - 5});
    label(c, title.text, font, title.place(font, at.middle()), {.fill = {0xffffff, 0xffe070}, .line = 0x3a0412, .lineWidth = 1.6});
}

void showBulb(cairo_t* c, Point at, double radius, bool bright) {
    painted(disc(at, radius * 1.45), 0x3a0408)(c);
    if (!bright) return painted(disc(at, radius), around(at - Point{0, radius * .3}, radius, {0xe89a4a, 0x8a3a10}))(c);
    // The glow comes before the bulb so that it doesn't wash out the bulb's own colours. It
    // reaches 3.6 times the radius, so lit neighbours overlap.
    added(painted(disc(at, radius * 3.6), fading(at, radius * 3.6, {0xffb040, .75})))(c);
    painted(disc(at, radius * 1.15), around(at, radius * 1.15, {{0, white}, {.6, 0xfffbe0}, {1, 0xffe070}}))(c);
}

void jackpotMeter(cairo_t* c, const BrandLook& brand, const Words& title, Size size, int step) {
    const Size made{440, 91.6};
    fit(c, made, size, [&](cairo_t* c) {
        const Area board{5, 3, 430, 74}, inner = board.grown(-13);
        panel(c, board, 32, {0xff9a6a, 0xb80e26, 0x5a0418}, {&brand.metal, 3.6});
        panel(c, inner, 22, {0xffc0a0, 0xe8203a, 0x8a0a28}, {&brand.metal, 2.4});
        field(c, {58, 18, 324, 46}, 14, {0xffb0a0, 0x2a0a3c, 0x0c0218});
        for (const double side : {-1., 1.}) starCoin(c, {220 + side * 183, 40}, 15, {.tilt = .35, .towards = 1.57 - side});
        // Two of every four bulbs are lit. From step 0 to 1 the lit pair above moves from bulbs 0
        // and 1 to 1 and 2, while below it moves left, so the light runs around the board.
        // `bulbSteps` is added because `i - step` can be negative, and so would be its remainder.
        // Lower bulbs within 96 of the middle are left out, as the title reaches 90 to either
        // side.
        for (int i = 0; i < 24; ++i)
            for (const double y : {10., 70.})
                if (const Point at{34 + i * 372. / 23, y}; y < 40 || std::abs(at.x - 220) > 96)  // not on the title
                    showBulb(c, at, 2.9, ((y < 40 ? i + bulbSteps - step : i + step) % bulbSteps) < 2);
        // Comes last because the title hangs over the board's lower edge, from 61 to 89 where the
        // board ends at 77.
        meterTitle(c, title, {130, 61, 180, 28});
    });
}

void playerFigure(cairo_t* c, const Hue& hue, Size size) {
    const Size made{60, 74};
    fit(c, made, size, [&](cairo_t* c) {
        // One gradient spans the whole figure, so head and shoulders are shaded as one body.
        const Paint shaded = glazed(2, 72, hue);
        Figure p(c, made);
        p.add(matter::lacquered, blob("3,72 | 5,48 18,38 30,37 42,38 55,48 57,72 |"), shaded);
        p.add(matter::lacquered, disc({30, 20}, 17), shaded);
        p.outline(hue.deep * .35, 1);
        p.canvas.put(c);
    });
}

// A medal in a laurel wreath, behind a cup.
void winnersMedal(cairo_t* c, Size size) {
    const Size made{84, 86};
    fit(c, made, size, [&](cairo_t* c) {
        const Point middle{42, 45};
        Figure p(c, made);
        for (const double side : {-1., 1.})
            for (int i = 0; i < 8; ++i) {
                // The leaves of each half start on the medal's rim, at 31 from the middle, and
                // climb in steps of .33 from 2.85 to .54. `side` mirrors the angles for the other
                // half. The medal is added afterwards and covers the leaves' feet.
                const Point foot = middle + dial(side * (2.85 - i * .33), 31);
                for (const double turn : {.95, .1}) {
                    const double angle = side * (2.85 - i * .33 - pi / 2 * 1.1 + turn);
                    p.add(matter::forged(metal::gold, 1.6), leaf(foot, foot + dial(angle, 13), 5), i % 2 ? 0xfff0c0 : white);
                }
            }
        p.add(matter::forged(metal::gold, 2.4), disc(middle, 31));
        p.mark(disc(middle, 27.5), around(middle - Point{0, 8}, 36, {{0, 0x8ab4ff}, {.5, 0x2a4cc8}, {1, 0x101a5c}}));
        p.add(matter::chased(metal::gold, 4), star({42, 9}, 5, 9, 4));
        p.outline({0x1a0a14, .9}, 1.1);
        place(c, p.canvas, 1.5);
    });
}

void prizeCup(cairo_t* c, const Tones& metal, Size size) {
    const Size made{44, 44};
    fit(c, made, size, [&](cairo_t* c) {
        const Matter cast = matter::cast(metal);
        Figure p(c, made);
        // The handles come first, so that the bowl covers the ends where they join it.
        p.addPair(cast, strand("11,9 2,12 5,21 16,24", 3.4, 2.6));
        p.add(cast, blob("20,26 | 24,26 | 26,34 34,41 | 10,41 | 18,34"));
        p.add(cast, blob("8,4 | 36,4 | 33,19 22,29 11,19"));
        p.add(matter::chased(metal::gold, 2.4), star({22, 14}, 5, 8, 3.4));
        p.outline({0x1a0a14, .9}, 1);
        p.canvas.put(c);
    });
}

void portrait(cairo_t* c, const BrandLook& brand, Size size) {
    const Size made{72, 72};
    fit(c, made, size, [&](cairo_t* c) {
        const Point middle{36, 35};
        constexpr Matter pale{.depth = .7, .ambient = .84, .diffuse = .46, .gloss = .5, .focus = 20, .rim = .6};
        Figure p(c, made);
        p.add(matter::forged(brand.metal, 4), disc(middle, 32));
        p.mark(disc(middle, 27), glazed(8, 64, brand.ribbonHue()));
        // A brand may have no hero. Then the function goes on to the pale bust below instead of
        // returning here.
        if (brand.host.hero) {
            // The clip has the radius of the coloured disc, so hair or shoulders can't cover the
            // metal ring, which is 5 wide.
            p.mark(clipped(disc(middle, 27), closeUp(*brand.host.hero, {36, 36}, 18, false)));
            return place(c, p.canvas, 2);
        }
        p.add(pale, blob("15,53 | 20,44 36,40 52,44 57,53 | 48,60 36,62 24,60"), down(40, 62, {0xffffff, 0xb8a8e0}));
        p.add(pale, disc({36, 28}, 10.5), down(16, 40, {0xffffff, 0xd0c4f0}));
        place(c, p.canvas, 2);
    });
}

}  // namespace art
