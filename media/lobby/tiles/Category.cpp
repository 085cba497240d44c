/*
 * Draws a category in several forms: a full tile, a name plate, a title, and the motif alone. The
 * motif is drawn on one fixed field and fitted to the place, so tile, title and tabs share it. The
 * tile is built from back to front: the stage with the brand's scenery in the category's colour,
 * then light, ornaments and treasure, then the motif, and the name plate last. A Trim carries what
 * the brand adds, which is its metal, its ornament and its scenery.
 */
#include "media/lobby/tiles/Category.h"

#include "media/lobby/Ornaments.h"
#include "media/lobby/places/Treasure.h"
#include "media/lobby/tiles/Board.h"
#include "media/paint/Text.h"

#include <algorithm>

namespace art {

namespace {

const Size made{190, 270}, motifs{190, 200};  // `motifs` is the field that motifs are drawn on

void namePlate(cairo_t* c, const Words& words, const Hue& hue, const Tones& metal) {
    const double top = 211, bottom = 255;
    Figure p(c, made);
    p.add(matter::forged(metal, 3.2), blob("7,213 | 95,205 183,213 | 186.5,233 183,254 | 95,261 7,254 | 3.5,233"));
    // The enamel has a layer of its own so that the inner shadow follows the enamel's edge and
    // leaves the metal around it untouched.
    Layer enamel = p.canvas.blank();
    painted(blob("11.5,217 | 95,209.6 178.5,217 | 181.6,233 178.5,250 | 95,256.4 11.5,250 | 8.4,233"),
            down(top, bottom, {{0, mix(hue.body, hue.light, .4)}, {.45, hue.body * .84}, {1, hue.deep}}))(enamel);
    innerShadow(enamel, hue.deep * .3, {0, 1}, 2, 1.2);
    enamel.put(p.canvas);
    place(c, p.canvas, 3);  // the picture has no room for a larger shadow
    const Font font = fitted(words.text, {words.heavy, 27, .4}, {158, 31});
    label(
        c, words.text, font, words.place(font, {95, (top + bottom) / 2 + .5}),
        {.fill = {0xffffff, 0xfff8e0, 0xffd060}, .line = hue.deep * .3, .lineWidth = 2.2, .shade = {0, .6}, .drop = 1.8});
}

// The brand's ornaments in the upper two corners of a frame.
void crown(cairo_t* c, const Trim& trim, Point left, double axis, double zoom) {
    placed(trim.ornament, left, zoom)(c);
    // The second ornament is mirrored about `axis` by a negative zoom across. With left.x = 21 and
    // an axis of 95 it stands at 169.
    placed(trim.ornament, {2 * axis - left.x, left.y}, -zoom, zoom)(c);
}

}  // namespace

Drawing glimpse(const BrandLook& brand, const Area& area, const Area& seen, double sharpness) {
    return [&brand, area, seen, sharpness](cairo_t* c) {
        // The larger of the two ratios makes `seen` cover the whole area. For an area of 190 by
        // 250 and a view of 360 by 400 the ratios are .53 and .625; at .625 the view is 225 wide
        // and goes past both sides, so the caller has to clip it.
        const double zoom = std::max(area.w / seen.w, area.h / seen.h);
        // The scenery is painted whole on its own field of 960 by 640, but with no more pixels
        // than the final scale and `sharpness` call for.
        Layer place({0, 0, 960, 640}, zoom * scaleOf(c) * sharpness);
        brand.login(place);
        // Brings the middle of `seen` onto the middle of the area. In the example above the shift
        // is (95, 125) - (480, 320) * .625 = (-205, -75).
        placed([&](cairo_t* c) { place.put(c); }, area.middle() - seen.middle() * zoom, zoom)(c);
    };
}

// A part of the brand's scenery, in the colour of a category's card.
static Drawing view(const BrandLook& brand, const Area& area, const Hue& hue) {
    return [&brand, area, hue](cairo_t* c) {
        glimpse(brand, area, {300, 120, 360, 400}, 1)(c);  // the middle of the scenery, which has few details
        // Replaces the scenery's colours by the card's, since a mixture of both would be grey.
        cairo_set_operator(c, CAIRO_OPERATOR_HSL_COLOR);
        filled(alpha(saturated(hue.body, 1.3), .88))(c);
        // The operator belongs to the context and would otherwise apply to the fills that follow.
        cairo_set_operator(c, CAIRO_OPERATOR_OVER);
        filled(alpha(hue.body, .25))(c);
        filled(down(0, area.h, {{0, alpha(hue.deep, 0)}, {.5, alpha(hue.deep, .2)}, {1, alpha(hue.deep * .7, .8)}}))(c);
    };
}

Trim trimOf(const BrandLook& brand) { return {brand.metal, ornamentOf(brand), brand}; }

// Paints the card without its figure. The glow comes first, the ground is put together in a layer
// and cut to the board, and the frame covers the cut edge.
void stage(cairo_t* c, const Board& board, const Hue& hue, const Trim& trim) {
    const Area all{0, 0, board.size.w, board.size.h};
    Layer glow(c, all);
    painted(board.shape(0), white)(glow);
    shadow(c, glow, alpha(hue.light, .9), {0, 0}, 2.6, 1.5);

    const double reach = board.size.w * .42;  // how far the light behind the motif reaches
    Layer layer(c, all);
    board.ground({{0, hue.body}, {.5, hue.body * .74}, {1, hue.deep * .8}},
                 {.ray = alpha(hue.light, .34), .light = alpha(hue.light, .6), .reach = reach})(layer);
    clipped(board.shape(1), view(trim.brand, all, hue))(layer);
    // The scenery now lies over the ground, so the light and the rays around the heart are painted
    // once more on top of it.
    painted(disc(board.heart, reach), fading(board.heart, reach, alpha(mix(hue.light, white, .3), .6)))(layer);
    for (int i = 0; i < 14; ++i) {
        // Fourteen rays, each pi / 14 wide and pi / 7 from the next, fill the circle with equal
        // rays and gaps.
        const double from = (i + .3) * pi / 7;
        painted(facet({board.heart, board.heart + dial(from, 300), board.heart + dial(from + pi / 14, 300)}),
                fading(board.heart, reach * 2.6, alpha(mix(hue.light, white, .3), .45)))(layer);
    }
    const double floor = board.size.h * .7;
    placed(painted(disc({0, 0}, reach), fading({0, 0}, reach, alpha(mix(hue.light, white, .3), .7))), {board.heart.x, floor + 4}, 1, .3)(layer);
    // A round shadow pressed to .17 of its height looks like one lying on the floor: 70 to either
    // side, but about 12 up and down. The light above it is flattened in the same way.
    placed(painted(disc({0, 0}, 70), fading({0, 0}, 70, {0x040210, .8})), {board.heart.x, floor}, 1, .17)(layer);
    // The rays and discs reach past the board, so the layer is cut to its shape here. The inner
    // shadow must come afterwards, because it follows the edge that this leaves.
    fade(layer, painted(board.shape(1), white));
    innerShadow(layer, alpha(hue.deep * .5, .95), {0, 0}, 9, 1.4);
    place(c, layer, 2);

    board.frame(c, trim.metal, 6.4);
    // The frame ends 6.4 inside the board, so these two fine lines, at 7 and 8.4, run just within
    // it.
    drawn(board.shape(7), alpha(hue.deep * .25, .8), 1.6)(c);
    drawn(board.shape(8.4), alpha(mix(hue.light, white, .3), .75), 1.2)(c);
}

void categoryMotif(cairo_t* c, const Category& category, Point at, Size size, double drop, const Host& host) {
    placed(
        [&](cairo_t* c) {
            fit(c, motifs, size, [&](cairo_t* c) {
                Figure p(c, Area{-24, 0, motifs.w + 48, motifs.h});  // room for arms and hair at the sides
                category.motif(p, host);
                p.outline(alpha(category.hue.deep * .3, .9), 1);
                // The figure is drawn large and then reduced, so the shadow's drop is enlarged
                // beforehand. For a width of 47 and a drop of 1.5 it is 1.5 * 190 / 47, about 6.1,
                // which shrinks back to about 1.5.
                place(c, p.canvas, drop * motifs.w / size.w);
            });
        },
        at)(c);
}

void categoryTile(cairo_t* c, const Category& category, const Words& words, const Trim& trim, Size size) {
    constexpr double top = 20;
    // The board is 20 shorter than the tile and is moved down by as much, which leaves a strip
    // above the card for what rises over its edge.
    const Board board{.size = {made.w, made.h - top}, .edge = 9, .corner = 24, .heart = {95, 84}};
    fit(c, made, size, [&](cairo_t* c) {
        placed([&](cairo_t* c) { stage(c, board, category.hue, trim); }, {0, top})(c);
        // The jackpot above the card throws light on the card's upper rim.
        placed(added(drawn(board.shape(3), down(0, 90, {{0, {0xffdc90, .8}}, {1, {0xffb050, 0}}}), 6)), {0, top})(c);
        crown(c, trim, {21, top + 22}, 95, .78);
        // The treasure is clipped inside the frame, whereas the motif after it isn't clipped and
        // may overlap the frame.
        placed(clipped(board.shape(8), placed([](cairo_t* c) { treasure(c, {{0, 0}, 170, 110, 4}); }, {95, 130}, .62)), {0, top})(c);
        categoryMotif(c, category, {-1, 3}, {motifs.w * 1.01, motifs.h * 1.01}, 5, trim.brand.host);
        namePlate(c, words, category.hue, trim.metal);
    });
}

void categoryName(cairo_t* c, const Category& category, const Words& words, const Trim& trim) {
    // Uses the tile's own plate in another place. The plate's middle at (95, 233) comes to (110,
    // 135.7).
    placed([&](cairo_t* c) { namePlate(c, words, category.hue, trim.metal); }, {15, -88}, 1, .96)(c);
}

void categoryTitle(cairo_t* c, const Category& category, const Words& words, const Typeface& face, Size size) {
    const Size made{420, 72};
    fit(c, made, size, [&](cairo_t* c) {
        const Font font = fitted(words.text, words.in(face, 50, 2), {320, 58});
        // Motif and words are centred as one group, with 66 kept for the motif. Words 200 wide
        // give left = 210 - 133 = 77. As words are fitted to 320, `left` doesn't fall below 17.
        const double left = made.w / 2 - (widthOf(words.text, font) + 66) / 2;
        categoryMotif(c, category, {left, 3}, {62, 65}, 2);
        metalLabel(c, words.text, font, words.place(font, {left + 70, 37}),
                  // Narrow bevels for letters with marks, whose strokes are thin.
                   {.line = category.hue.deep * .4, .lineWidth = 3.4, .edge = words.marked ? 1.4 : 3.}, 0);
    });
}

}  // namespace art
