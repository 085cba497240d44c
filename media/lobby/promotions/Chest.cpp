/*
 * Draws the treasure chests of a bonus game: goldChest() gives one frame of the opening, and
 * leadChest() a still, shaded one. Both build the chest from back to front in one Figure: lid()
 * with its lining, then hoard(), then coffer(), whose front hides the lower ends of the other two.
 * `open` runs from 0 to 1 and drives the lid, the heap and the light together. The random
 * sequences start from fixed seeds on every call, so coins keep their places from frame to frame.
 */
#include "media/lobby/promotions/pieces.h"
#include "media/paint/Noise.h"
#include "media/parts/Coins.h"
#include "media/parts/Gems.h"

namespace art::promo {

namespace {

// planks() and quilted() have the width 252 written out, so a wider field must be changed there
// too. The chest's axis is at 130, not at the field's middle, 126.
constexpr Size chestField{252, 232};
constexpr double chestAxis = 130, mouthY = 150;

struct ChestLook {
    // The metal is held by reference, so the tones must outlive the look. Wood, lining and jewel
    // are copies.
    const Tones& metal;
    Tones wood, lining;
    Colour jewel;
};

const ChestLook rich{metal::gold, {0xf0584a, 0xb01828, 0x5a0a1c}, {0x4a1080, 0xa03ad8, 0xffd8a0}, 0x1fc8a0};

Shape across(double half, double top, double height, double round) { return plate(chestAxis - half, top, 2 * half, height, round); }

Drawing planks(double top, double bottom, int count) {
    // The values are captured by copy, because the drawing runs after this function has returned.
    // `count` planks have count - 1 seams, each a dark line with a light one just below, like a
    // groove.
    return [=](cairo_t* c) {
        for (int i = 1; i < count; ++i) {
            const double y = lerp(top, bottom, double(i) / count);
            drawn(curve({{0, y}, {252, y}}), {0x1a0408, .55}, 1.6)(c);
            drawn(curve({{0, y + 1.6}, {252, y + 1.6}}), {0xffffff, .14}, 1)(c);
        }
    };
}

void strap(Figure& p, const ChestLook& of, double x, double top, double bottom) {
    p.add(matter::forged(of.metal, 2.6), plate(x - 8, top, 16, bottom - top, 4));
    // Rivets stop 6 before the end. On the coffer, from 150 to 206, they sit at 160, 175 and 190.
    for (double y = top + 10; y < bottom - 6; y += 15) p.add(matter::cast(of.metal), disc({x, y}, 2.8));
}

// The lid's lining: buttoned silk, in the shade.
Drawing quilted(double top, double bottom) {
    return [=](cairo_t* c) {
        constexpr double step = 24;
        // Seams lean as far sideways as they go down, so they must start outside the field to fill
        // its corners. In leadChest() they lean by 112, which the start at -120 still covers.
        for (double x = -120; x < 380; x += step)
            for (const double lean : {-1., 1.}) {
                const Shape seam = curve({{x, top}, {x + lean * (bottom - top), bottom}});
                placed(drawn(seam, {0xffffff, .16}, 1.2), {1.2, 1.2})(c);
                drawn(seam, {0x12041e, .42}, 1.6)(c);
            }
        // Seams 24 apart cross every 12 units down, shifted by 12 in each second row. The buttons
        // use the same steps and so sit on the crossings.
        for (int row = 0; top + row * step / 2 < bottom; ++row)
            for (double x = -120 + row % 2 * step / 2; x < 380; x += step) painted(disc({x, top + row * step / 2}, 2.2), {0xffe08a, .8})(c);
        painted(plate(0, top, 252, 34), down(top, top + 34, {{0, {0x08020e, .75}}, {1, {0x08020e, 0}}}))(c);
    };
}

// The lid opens backwards. So its outside looks flatter and flatter, and more and more of its lining is visible. The
// client writes an amount in front of the lining.
void lid(Figure& p, const ChestLook& of, double open, double high = 78) {
    // `edge` is the lid's lower rim and rises by high * open, while the outside shrinks from 56 to
    // 13. With the usual `high`, the rim goes from 150 to 72 and the top from 94 to 59.
    const double edge = mouthY - high * open, top = edge - lerp(56, 13, open), half = 82 + 3 * open;
    if (open > 0) {
        // The opening between rim and coffer, drawn smaller by `in`. It ends 4 below the mouth,
        // where the coffer's metal rim covers it, so no gap shows.
        const auto inside = [&](double in) {
            return facet({{chestAxis - half + in, edge + in}, {chestAxis + half - in, edge + in}, {chestAxis + 72 - in, mouthY + 4},
                          {chestAxis - 72 + in, mouthY + 4}});
        };
        p.add(matter::forged(of.metal, 2.6), inside(0));
        // Up to .25 the opening is at most 23.5 high with the usual `high`, and metal alone fills
        // it.
        if (open > .25) p.add(matter::cloth, inside(7), down(edge, mouthY, of.lining), quilted(edge + 7, mouthY + 4));
    }
    const Shape dome = blob({{chestAxis - half, edge, corner}, {chestAxis - half + 3, lerp(edge, top, .62)}, {chestAxis - half + 24, top, corner},
                             {chestAxis + half - 24, top, corner}, {chestAxis + half - 3, lerp(edge, top, .62)}, {chestAxis + half, edge, corner}});
    p.add(matter::lacquer(12), dome, down(top, edge + 20, of.wood), planks(top, edge, 4));
    p.add(matter::cast(of.metal), drawn(dome, white, 6));
    for (double side : {-1., 1.}) strap(p, of, chestAxis + side * 46, top - 4, edge);
    p.add(matter::forged(of.metal, 2.6), across(half + 4, edge - 9, 12, 4));
    cabochon(p, {chestAxis, lerp(edge, top, .56)}, lerp(12, 9, open), lerp(12, 5, open), of.jewel, of.metal);
}

void coffer(Figure& p, const ChestLook& of) {
    const Shape body = facet({{chestAxis - 82, mouthY}, {chestAxis + 82, mouthY}, {chestAxis + 76, 204}, {chestAxis - 76, 204}});
    for (double side : {-1., 1.}) p.add(matter::cast(of.metal), oval({chestAxis + side * 66, 207}, 14, 7));
    p.add(matter::lacquer(6), body, down(mouthY - 20, 208, of.wood), planks(mouthY, 204, 3));
    p.add(matter::cast(of.metal), drawn(body, white, 6));
    for (double side : {-1., 1.}) strap(p, of, chestAxis + side * 46, mouthY, 206);
    p.add(matter::forged(of.metal, 2.6), across(86, mouthY, 12, 4));
    p.add(matter::forged(of.metal, 2.6), across(79, 197, 10, 4));
    p.add(matter::forged(of.metal, 4), moved(blob("-19,-10 | 19,-10 | 19,16 0,38 | -19,16"), {chestAxis, mouthY + 4}));
    p.mark(together({disc({chestAxis, mouthY + 12}, 5.4), moved(facet("-2,0 2,0 4.4,15 -4.4,15"), {chestAxis, mouthY + 12})}), 0x1a0608);
}

void hoard(Figure& p, double open) {
    SeededRandom random(5);
    p.stamp([&](cairo_t* c) {
        // Row 0 is the furthest back, the shortest and the highest: 20, 11 and 2 above the mouth
        // when fully open. Each later row covers the one behind it. The heights scale with `open`,
        // so the heap rises with the lid.
        for (int row = 0; row < 3; ++row)
            for (double x = -28. - row * 18; x <= 28 + row * 18; x += 15)
                starCoin(c, {chestAxis + x, mouthY + (row * 9 - 20) * open + random.between(-2, 2)}, 13, {random.between(.5, 1.1), pi / 2 + random.between(-.6, .6)});
    });
    // The gems have fixed places that don't follow `open`, so they wait until the heap is up.
    // leadChest() passes .5 and gets none.
    if (open < .6) return;
    cutGem(p, "88,132 100,128 108,138 98,152 86,144", 0x1fc86a);
    cutGem(p, "156,130 168,130 174,140 162,152 151,140", 0x2a8af0);
}

void burstOfLight(cairo_t* c, double strength, double turn) {
    const Point lamp{chestAxis, 118};
    // Fourteen rays stand pi / 7 apart, and each is .22 wide, about half of that. They fade out at
    // 118, before their ends at 130. goldChest() turns them by .4 in all, a little less than one
    // step.
    for (int i = 0; i < 14; ++i) {
        const double angle = i * pi / 7 + turn;
        painted(facet({lamp, lamp + dial(angle - .11, 130), lamp + dial(angle + .11, 130)}),
                around(lamp, 118, {{.5, {0xfff0a0, strength}}, {1, {0xffc84a, 0}}}))(c);
    }
    painted(disc(lamp, 116), around(lamp, 116, {{.4, {0xffd860, strength}}, {1, {0xff9a1c, 0}}}))(c);
}

void flyingCoins(cairo_t* c, double flight) {
    SeededRandom random(9);
    for (int i = 0; i < 10; ++i) {
        // Coins start fast and slow down: at flight .5 they have gone .75 of the way. The angles
        // run from -1.35 to 1.35. Each frame draws the same numbers in the same order, so a coin
        // keeps its reach and size.
        const double angle = (i - 4.5) * .3, far = random.between(92, 112) * (1 - (1 - flight) * (1 - flight));
        const Point at = Point{chestAxis - 4, 128} + dial(angle, far);
        starCoin(c, at, random.between(8, 12), {flight * 2 + i, angle});
        if (i % 2) glint(c, at + Point{10, -8}, 8 * flight);
    }
}

}  // namespace

// Makes a chest larger or smaller, but lets it stand on the same ground.
static Drawing grown(double zoom, const Drawing& chest) { return placed(chest, Point{chestAxis, 214} * (1 - zoom), zoom); }

// The chest that the player chose. It grows as it opens, so that it stands out among the others.
void goldChest(cairo_t* c, int frame) {
    // Frames run from 0 to chestFrames - 1, and there must be at least two because of the
    // division. The lid is fully open at .45 of the time, and the rest belongs to light and coins.
    const double time = double(frame) / (chestFrames - 1), open = smooth(0, .45, time);
    burstOfLight(c, lerp(.12, .95, open), time * .4);
    grown(lerp(.84, 1.06, open), [&](cairo_t* c) {
        painted(oval({chestAxis, 209}, 100, 10), {0x000000, .4})(c);
        Figure p(c, chestField);
        lid(p, rich, open);
        if (open > .2) hoard(p, open);
        coffer(p, rich);
        if (open > .6)  // gold spills over the chest's front
            for (const auto& [x, y] : {std::pair{-58., 160.}, {-36., 172.}, {44., 164.}, {62., 178.}, {-70., 186.}, {26., 176.}, {74., 204.}, {-50., 206.}})
                p.stamp([x = x, y = y](cairo_t* c) { starCoin(c, {chestAxis + x, y}, 12, {.6, x, y}); });
        p.shine({chestAxis, mouthY - 20}, 80, {0xffe9a0, .4 * open});
        p.outline({0x2a0808, .95}, 1.3);
        place(c, p.canvas, 2);
        glint(c, {chestAxis - 46, lerp(94, 40, open)}, 9);
    })(c);
    // The flight begins at a quarter of the time and ends with the last frame: time .625 gives .5.
    // It is drawn outside grown(), so the chest's zoom doesn't change it.
    if (time > .25) flyingCoins(c, (time - .25) / .75);
}

// A chest that the player didn't choose, in the shade. The client writes its amount in front of the lining, below the
// lid's rim.
void leadChest(cairo_t* c) {
    grown(.8, [&](cairo_t* c) {
        painted(oval({chestAxis, 209}, 100, 10), {0x000000, .4})(c);
        Figure p(c, chestField);
        // A `high` of 140 lifts the rim to 150 - 140 * .82 = 35, which leaves more lining for the
        // amount than the gold chest's 72.
        lid(p, rich, .82, 140);
        hoard(p, .5);
        coffer(p, rich);
        // ATOP paints only where the figure already has paint, so the shade keeps to the chest.
        // The operator must go back to OVER before outline(), or a line outside the chest's shape
        // would be lost.
        cairo_set_operator(p.canvas, CAIRO_OPERATOR_ATOP);
        filled(down(20, 210, {{0, {0x0c0620, .5}}, {1, {0x0c0620, .62}}}))(p.canvas);
        cairo_set_operator(p.canvas, CAIRO_OPERATOR_OVER);
        p.outline({0x100408, .95}, 1.3);
        place(c, p.canvas, 2);
    })(c);
}

}  // namespace art::promo
