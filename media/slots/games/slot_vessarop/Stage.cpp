// The bonus stage: six fruits on shelves. If the player picks a fruit, it is cut in two.
#include "media/parts/Motion.h"
#include "media/parts/Plants.h"
#include "media/parts/Scales.h"
#include "media/slots/games/slot_vessarop/Fruit.h"
#include "media/slots/games/slot_vessarop/Symbols.h"

namespace art::slot_vessarop {

using Top = std::function<void(Figure&)>;

// A whole fruit around (0, 0), about 100 units high.
struct WholeFruit {
    Shape outline;
    Tones peel;
    Drawing skin;  // stripes, pores, scales
    Tones flesh;   // colours from the fruit's middle outwards
    Drawing heart;
    Top top = {};  // stalk and leaves
};

static Drawing pores(Colour colour, double size) { return spots(300, {-64, -56}, {64, 56}, size * .5, size, colour); }

// Lays the pips in a ring, each turned around its own middle so that its x side points outwards.
// The half step sets nine pips at 20, 60, 100 degrees and so on.
static Drawing pips(int count, double away, Point size, Colour colour) {
    std::vector<Shape> all;
    for (int i = 0; i < count; i++) {
        const double angle = (i + .5) * fullTurn / count;
        all.push_back(turned(oval(polar({}, angle, away), size.x, size.y), polar({}, angle, away), angle));
    }
    return painted(together(all), colour);
}

static Drawing segments(Colour juice) {
    return [=](cairo_t* c) {
        for (int i = 0; i < 9; i++)
            painted(leaf({}, polar({}, i * fullTurn / 9, 44), 14), around({}, 46, {{0, mix(juice, white, .4)}, {.5, juice}, {1, juice * .92}}))(c);
    };
}

// `height` is how far the fruit's top lies above its middle. With 48 the stalk runs from -38,
// which is inside the peel, up to -64.
static Top stalk(double height, bool leafy) {
    return [=](Figure& figure) {
        figure.add(matter::wood, strand({{0, -height + 10}, {2, -height - 4}, {9, -height - 16}}, 5, 7), 0x7a4a20);
        if (leafy) greenLeaf(figure, {3, -height - 4}, {46, -height - 14}, 11, summerGreen, -6);
    };
}

static Drawing melonStripes() {
    return [](cairo_t* c) {
        for (int i = -3; i <= 3; i++) {
            Line stripe;
            // The cosine draws the stripes together towards the ends, as on a ball: they are 17
            // apart at y = 0 but only about 3.5 at y = 60. Steps of 3 to either side make them
            // jagged; for negative y the remainder can be -1, which counts as true as well.
            for (double y = -60; y <= 60; y += 8) stripe.push_back({i * 17 * std::cos(y / 44) + (int(y) / 8 % 2 ? 3. : -3.), y});
            drawn(curve(stripe), 0x0c4a20, 8)(c);
            drawn(curve(stripe), {0x1c6a2c, .8}, 3)(c);
        }
    };
}

static Drawing flames(Colour body, Colour tip) {  // the scales of a dragon fruit
    return [=](cairo_t* c) {
        for (int row = 0; row < 5; row++)
            for (int i = -3; i <= 3; i++) {
                // Odd rows are shifted by half a step of 24, and the -6 shares this shift between
                // both sides. A scale is 24 high while the rows are 22 apart, so its tip covers
                // the feet of the row above.
                const Point foot{i * 24. + row % 2 * 12 - 6, -34. + row * 22};
                painted(leaf(foot, foot + Point{foot.x * .12, -24}, 9), along(foot, foot - Point{0, 24}, {{0, body}, {.5, body}, {1, tip}}))(c);
            }
    };
}

// The list is built at the first call and then stays unchanged. dressStage relies on this, as its
// drawings keep references to the entries.
static const std::vector<WholeFruit>& fruits() {
    static const std::vector<WholeFruit> six{
        {disc({}, 50), {0xffc04a, 0xff8a14, 0xb84a04}, pores({0xa83c00, .4}, 1.1), {0xfff0c0, 0xffb028}, segments(0xff9a1c), stalk(48, true)},
        {oval({}, 62, 49), {0x8ad060, 0x3c9a40, 0x0c5428}, melonStripes(), {0xff6a5a, 0xf83048, 0xe82440, 0xe8ffd0},
         all({pips(9, 26, {4.6, 2.4}, 0x2c0c10), pips(5, 12, {4, 2}, 0x2c0c10)})},
        {blob("0,-38 16,-49 42,-42 52,-12 42,28 20,50 0,45 -20,50 -42,28 -52,-12 -42,-42 -16,-49"), {0xff8a5a, 0xe81c2c, 0x7a0418},
         all({spots(90, {-50, -50}, {50, 50}, .8, 1.6, {0xffe09a, .6}), painted(oval({0, -42}, 20, 8), {0x5a1408, .5})}), {0xfffbe0, 0xfff4cc, 0xf8e8a8},
         all({drawn(oval({0, 0}, 15, 21), {0xc8b070, .7}, 1.6), pips(5, 9, {5, 2.6}, 0x5a2810)}), stalk(40, true)},
        {blob("0,-52 15,-46 21,-24 38,4 40,30 22,50 0,52 -22,50 -40,30 -38,4 -21,-24 -15,-46"), {0xf4f08a, 0xb8cc30, 0x5c7a10},
         all({spots(160, {-44, -50}, {44, 52}, .6, 1.3, {0x6a5a10, .5}),
              painted(oval({26, 20}, 22, 34), fading({26, 20}, 30, {0xe0602c, .55}))}), {0xfffef0, 0xfcf6d8, 0xe8e8a0},
         placed(all({drawn(oval({}, 12, 18), {0xc0b870, .7}, 1.6), pips(4, 7, {5, 2.4}, 0x4a2410)}), {0, 18}), stalk(52, true)},
        {blob("-66,0 | -52,-16 -34,-38 0,-44 34,-38 52,-16 66,0 | 52,16 34,38 0,44 -34,38 -52,16"), {0xfffbb0, 0xffdc20, 0xc88a04},
         pores({0xa87400, .35}, 1.1),
         {0xffffe8, 0xfff070}, segments(0xffe23a)},
        {blob("0,-50 26,-42 44,-14 42,22 22,46 0,50 -22,46 -42,22 -44,-14 -26,-42"), {0xff9ac8, 0xf0307c, 0x8a0c4a},
         flames(0xe82870, 0xa8e050), {0xffffff, 0xffffff, 0xfff4fa},
         spots(190, {-38, -44}, {38, 44}, 1, 1.7, 0x1c1420), [](Figure& figure) {
             // The middle leaf comes last, so it lies over the outer ones.
             for (const double angle : {-.7, .7, -.3, .3, 0.}) greenLeaf(figure, {angle * 14, -44}, Point{angle * 14, -44} + dial(angle, 26), 7);
         }}};
    return six;
}

static void wholeFruit(Figure& figure, const WholeFruit& fruit, double hop) {
    const Point middle{75, 78 - 5 * hop};
    figure.add(rind, placed(painted(fruit.outline, around({-16, -20}, 84, fruit.peel), fruit.skin), middle));
    figure.shine(middle + Point{-20, -24}, 20, {0xffffff, .4});
    if (fruit.top) {
        // The top draws into a Figure, so `placed` can't move it as it moves the peel. Instead the
        // view is shifted until (0, 0) falls on the fruit's middle, and it is set back before the
        // outline.
        const Area whole = extentOf(figure.canvas);
        figure.view(Point{whole.x, whole.y} - middle, whole.w);
        fruit.top(figure);
        figure.view();
    }
    figure.outline(alpha(fruit.peel.back().colour * .35, .95));
}

static void cutFruit(Figure& figure, const WholeFruit& fruit, double t) {
    const double apart = smooth(.2, .8, t);
    // Up to t = .3 the fruit stays whole while the blade passes; after that only the halves and
    // the drops are drawn.
    if (t < .3) {
        wholeFruit(figure, fruit, 0);
        return figure.mark(crescent({66, 70}, 66, 2.4 + t * 3, .16), white);  // the blade
    }
    for (int i = -5; i <= 5; i++)
        flyingDrop(figure, Point{75, 76} + dial(i * .27, 44 + (i % 2 ? 26 : 16) * t), i * .27 - pi / 2, 1 + (i % 2 ? 5 : 8) * pulse(t), toneAt(fruit.flesh, .5));
    for (const double side : {-1., 1.}) {
        // When fully apart, the halves lie at (37, 54) and (113, 62).
        const Point at{75 + side * 38 * apart, 82 - 24 * apart + side * 4};
        // The inner lambda refers to `drawing`, a temporary of the call, so the result has to be
        // used within the same statement.
        const auto half = [&](double size, const Drawing& drawing) { return placed([&,
            side](cairo_t* c) { cairo_rotate(c, side * .22 * apart), drawing(c); }, at, size); };
        // Peel at .72 and flesh at .63 leave a rim, 4.5 units wide for a radius of 50.
        figure.add(rind, half(.72, painted(fruit.outline, around({}, 60, fruit.peel))));
        figure.add(pulp, half(.63, painted(fruit.outline, around({}, 54, fruit.flesh), fruit.heart)));
    }
    figure.outline(alpha(fruit.peel.back().colour * .35, .95));
}

void dressStage(SlotLook& look) {
    look.bonusScene = bonusScene;
    // `fruit` refers to the entry in the list itself, so the captured references stay valid after
    // the loop.
    for (const WholeFruit& fruit : fruits())
        look.covers.push_back({[&fruit](Figure& figure, double phase) { wholeFruit(figure, fruit, pulse(phase)); },
                               [&fruit](Figure& figure, double t) { cutFruit(figure, fruit, t); }});
}

}  // namespace art::slot_vessarop
