/*
 * Draws the boards, fields, rows, tables and bars on which the client lays its controls. A board
 * is built from back to front: its side, a panel with a metal frame, light, enamel, thin lines,
 * then ornaments or fittings in the corners. The helpers at the top do one such layer each and
 * take insets from the picture's edge, so the insets and corner radii in a function must fit
 * together. Colours, metal and ornament come from the brand, except for a few gold or neutral
 * pieces and the tables coloured by rank.
 */
#include "media/lobby/Frames.h"

#include "media/lobby/Ornaments.h"
#include "media/lobby/tiles/Board.h"
#include "media/parts/Panels.h"
#include "media/tables/Chips.h"

#include <algorithm>

namespace art {

// The login and loading boards measure their sides, enamel and lines from this inset too, so a
// change moves them together. Pop-ups use a smaller edge of their own.
constexpr double room = 7;  // for the frame's shadow

// The same margin on all four sides: an edge of 7 turns 300 x 200 into 286 x 186 at 7,7.
static Area within(Size size, double edge) { return {edge, edge, size.w - 2 * edge, size.h - 2 * edge}; }

// A thin metal line inside a frame. It goes around an ornament in each corner.
static void innerLine(cairo_t* c, const BrandLook& brand, Size size, double inset, double step) {
    const double right = size.w - inset, bottom = size.h - inset;
    // The arcs are centred on the corners of the inset rectangle and run backwards, so they bulge
    // into the board. Cairo joins the end of one arc to the start of the next with a straight
    // line, which gives the four sides.
    const Shape line{[=](cairo_t* c) {
        cairo_arc_negative(c, inset, inset, step, pi / 2, 0);
        cairo_arc_negative(c, right, inset, step, pi, pi / 2);
        cairo_arc_negative(c, right, bottom, step, -pi / 2, -pi);
        cairo_arc_negative(c, inset, bottom, step, 0, -pi / 2);
        cairo_close_path(c);
    }};
    Figure figure(c, size);
    figure.add(matter::cast(brand.metal), drawn(line, white, 1.8));
    place(c, figure.canvas, .8);
}

// A band of enamel in the brand's second colour, just inside a frame.
static void inlay(cairo_t* c, const BrandLook& brand, Size size, double inset, double corner, double width) {
    // Three strokes on one path. At a width of 5, the dark one is 7 wide and shows 1 unit on
    // either side, the enamel is 5, and a light line of 1.25 lies 1 unit above the middle as a
    // gloss.
    const Shape band = plate(within(size, inset), corner);
    const Colour enamel = brand.secondColour();
    drawn(band, enamel * .4, width + 2)(c);
    drawn(band, enamel * .85, width)(c);
    drawn(moved(band, {0, -width * .2}), alpha(mix(enamel, white, .6), .5), width * .25)(c);
}

static void castRim(cairo_t* c, const Area& area, double corner, double width, const Tones& metal, double drop = 0) {
    // Half of the stroke lies outside `area`. The 2 units added here hold it for widths up to 4; a
    // wider rim would be cut off.
    Layer rim(c, area.grown(2));
    drawn(plate(area, corner), white, width)(rim);
    illuminate(rim, matter::cast(metal));
    place(c, rim, drop);
}

// The brand's ornament in each corner of a frame.
static void corners(cairo_t* c, Size size, double inset, const BrandLook& brand) {
    Figure p(c, size);
    // The ornament is drawn for the upper left corner. A factor of -1 mirrors it about its own 0,0
    // before it is moved, so the other corners need no shapes of their own.
    for (double right : {1., -1.})
        for (double down : {1., -1.}) {
            const Point at{right > 0 ? inset : size.w - inset, down > 0 ? inset : size.h - inset};
            for (const OrnamentPart& part : brand.ornament)
                p.add(part.of, moved(scaled(part.shape, {0, 0}, right, down), at), part.paint);
        }
    place(c, p.canvas, 1.2);
}

// Light that falls on a board from above and leaves its corners dark. The brand's ornament is woven into the lit part.
// On small boards the light ends before the middle: the client stretches the middle, and uneven light would break into
// bands there.
static void sheen(cairo_t* c, Size size, double edge, const BrandLook& brand) {
    const Shape face = plate(within(size, edge + 4), 18);
    const Hue panelHue = brand.panelHue();
    const Colour light = mix(panelHue.light, white, .2), dark = panelHue.deep * .35;
    if (size.w < 250) {
        // Boards up to 300 high get light that ends at 50 from the top; one of 400 gets it down to
        // 180. The dark from below ends equally far from the lower edge, so the middle keeps the
        // panel's plain colour.
        const double high = size.h > 300 ? size.h * .45 : 50;
        painted(face, down(edge, high, {{0, alpha(light, .55)}, {.4, alpha(light, .22)}, {1, alpha(light, 0)}}))(c);
        painted(face, down(size.h - edge, size.h - high, {{0, alpha(dark, .6)}, {1, alpha(dark, 0)}}))(c);
        return;
    }
    // Clear around a point above the middle, 12% dark halfway out and 85% at the end, so mainly
    // the corners darken.
    painted(face, around({size.w / 2, size.h * .38}, std::hypot(size.w, size.h) * .56, {{0, alpha(dark, 0)}, {.5, alpha(dark, .12)}, {1, alpha(dark, .85)}}))(c);
    const Point lamp{size.w / 2, 0};
    const double reach = size.w * .62;
    // The ornament has a layer of its own, so that `fade` thins only the ornament and not the
    // board below. It is full at the lamp, 60% halfway and 12% far out.
    Layer woven(c, {0, 0, size.w, size.h});
    damask(within(size, edge + 8), ornamentOf(brand), 52, .22)(woven);
    fade(woven, painted(plate(0, 0, size.w, size.h), around(lamp, reach * 1.2, {{0, white}, {.5, {0xffffff, .6}}, {1, {0xffffff, .12}}})));
    woven.put(c);
    // Comes after the ornament, so the light lies over it. It starts from the same lamp, which
    // ties the two together.
    painted(face, around(lamp, reach, {{0, alpha(light, .7)}, {.45, alpha(light, .26)}, {1, alpha(light, 0)}}))(c);
}

// Metal fittings in each corner of a frame: a plate that is `side` wide and has the brand's ornament, and arms along
// the frame.
static void fittings(cairo_t* c, Size size, double edge, double side, double reach, double round, const BrandLook& brand) {
    // The shapes are laid out for a plate 30 wide and scaled to `side`.
    const double k = side / 30;
    // `round` must be the panel's corner radius and isn't scaled by `k`, since these points follow
    // the frame's own curve. On the diagonal, an arc of radius r passes about .29 r from the
    // corner, hence the point at .3.
    const Shape shield = blob({{round, .4, corner}, {28 * k, .4, corner}, {31 * k, 8 * k, corner}, {25 * k, 15 * k}, {22 * k, 22 * k}, {15 * k, 25 * k},
                               {8 * k, 31 * k, corner}, {.4, 28 * k, corner}, {.4, round, corner}, {round * .3, round * .3}});
    const double zoom = side / 32;
    Figure p(c, size);
    for (const double right : {1., -1.})
        for (const double below : {1., -1.}) {
            const Point at{right > 0 ? edge : size.w - edge, below > 0 ? edge : size.h - edge};
            // Mirrors a whole fitting and moves it to its corner, so what follows is written for
            // the upper left only.
            const auto laid = [&](const Shape& shape) { return moved(scaled(shape, {0, 0}, right, below), at); };
            // The arms go in before the shield, which covers their beginnings. A small disc rounds
            // off the far end of each.
            p.add(matter::cast(brand.metal), laid(together({strand({{20 * k, 5.4 * k}, {reach, 5 * k}}, 8.6 * k, 3 * k), disc({reach, 5 * k}, 3 * k),
                                                            strand({{5.4 * k, 20 * k}, {5 * k, reach}}, 8.6 * k, 3 * k), disc({5 * k, reach}, 3 * k)})));
            p.add(matter::forged(brand.metal, 2.6 * k), laid(shield));
            // The background of the ornament.
            p.mark(laid(scaled(shield, {15 * k, 15 * k}, .74, .74)), brand.secondColour() * .5);
            // Scaled and centred on the plate first; `laid` then mirrors it along with the plate.
            for (const OrnamentPart& part : brand.ornament)
                p.add(part.of, laid(moved(scaled(part.shape, {0, 0}, zoom, zoom), {side * .5, side * .5})), part.paint);
        }
    p.outline({0x0a0414, .8}, .9);
    place(c, p.canvas, 1.6);
}

// ---------------------------------------------------------------- login

constexpr double hidden = 3;  // the part of a board's side that lies behind its face

// The side of a thick board below its face, made of the same material as the brand's machines. Its upper edge is lit.
static void side(cairo_t* c, const BrandLook& brand, Size size, double edge, double corner) {
    // Without a figure the host's colour has no meaning for the brand, so the panel's colour is
    // used.
    const Hue hue = brand.host.hero ? brand.host.colour : brand.panelHue();
    Figure p(c, size);
    // Fills the lower half of the picture, but the shading covers only the last 14 units, since
    // the face hides the rest. It must therefore be drawn before the face.
    p.add(brand.host.shell, plate(edge + 1, size.h * .5, size.w - 2 * edge - 2, size.h * .5 - 1.5, corner),
          down(size.h - 14, size.h - 1, {{0, hue.body}, {.5, hue.body * .8}, {1, hue.deep}}));
    p.outline({0x05040f, .8}, 1);
    p.canvas.put(c);
}

static void lightAbove(cairo_t* c, const BrandLook& brand, Size size, double edge, double corner) {
    const Colour light = mix(brand.panelHue().light, white, .7);
    // Starts and ends where the rounded corners do, so that the straight line doesn't stick out
    // beyond the curve.
    drawn(curve({{edge + corner, edge + 1.4}, {size.w - edge - corner, edge + 1.4}}), alpha(light, .85), 1.8)(c);
}

static void boardFace(cairo_t* c, const BrandLook& brand, Size size) {
    // From the outside in: the frame at 7, enamel at 15, the thin line at 21 and the ornaments'
    // middles at 22. The enamel's corner radius is smaller than the frame's because it lies
    // further in.
    panel(c, within(size, room), 26, brand.panelHue(), {&brand.metal, 5.4}, .94);
    sheen(c, size, room, brand);
    inlay(c, brand, size, room + 8, 20, 5);
    innerLine(c, brand, size, room + 14, 15);
    corners(c, size, room + 15, brand);
}

void loginBoard(cairo_t* c, const BrandLook& brand, Size size) {
    side(c, brand, size, room, 26);
    // The face is 3 units shorter than the picture and ends 10 above its lower edge. The side ends
    // at 1.5, so 8.5 units of it show.
    boardFace(c, brand, {size.w, size.h - hidden});
    lightAbove(c, brand, size, room, 26);
}

void rimmedField(cairo_t* c, const BrandLook& brand, double corner, Size size) {
    const Area area = within(size, 2.4);
    const Hue panelHue = brand.panelHue();
    // Mixed with the panel's deep colour and darkened, so the field looks sunk into the board
    // around it.
    field(c, area, corner, {panelHue.light, mix(brand.fieldHue().body, panelHue.deep, .6) * .8, mix(brand.fieldHue().deep, panelHue.deep, .3) * .6});
    castRim(c, area, corner, 2.4, brand.metal, .8);
}

void textField(cairo_t* c, const BrandLook& brand, bool focused, double corner, Size size) {
    const Area area = within(size, 3);
    const Shape box = plate(area, corner);
    if (!focused) {
        // Without focus the field and its rim come from `rimmedField`; the ornament may follow.
        rimmedField(c, brand, corner, size);
        // A page has the ornament woven into its background. A single line of text, or a field that will be stretched,
        // has none.
        if (std::min(size.w, size.h) > 90)
            clipped(box, damask(area, ornamentOf(brand), 60, .14))(c);
        return;
    }
    // A white box serves only as the outline for a shadow in the accent colour. With no offset the
    // shadow becomes a glow on all sides, and the field then covers its middle.
    Layer light(c, area);
    painted(box, white)(light);
    shadow(c, light, {brand.accent, .9}, {0, 0}, 1.6, 1.4);
    field(c, area, corner, brand.fieldHue());
    painted(box, down(0, size.h, {{0, {brand.ground, .10}}, {1, mix(brand.ground, brand.accent, .30)}}))(c);
    // Drawn last, so that the tint doesn't colour the metal.
    castRim(c, area, corner, 2.2, brand.metal);
}

void titleLine(cairo_t* c, const BrandLook& brand, Size size) {
    const double middle = size.w / 2, y = size.h / 2;
    Figure p(c, size);
    // Two strands run from the middle to 2 units before the ends and grow thinner on the way: at a
    // height of 10, from 8 to 3.
    for (const double side : {-1., 1.}) p.add(matter::cast(brand.metal), strand({{middle, y}, {middle + side * (middle - 2), y}}, size.h * .8, size.h * .3));
    p.canvas.put(c);
}

// ---------------------------------------------------------------- languages

void pickerBoard(cairo_t* c, const BrandLook& brand, Size size) {
    panel(c, within(size, room), 18, brand.panelHue(), {&brand.metal, 3.6}, .97);
}

void pickerRow(cairo_t* c, const BrandLook& brand, Size size) {
    painted(plate(8, 3, size.w - 16, size.h - 6, 10), alpha(brand.fieldHue().deep, .18))(c);
}

void rowLine(cairo_t* c, const BrandLook& brand, Size size) {
    // Only the lower half of the picture is painted, so a picture 2 high gives a line of 1.
    painted(plate(0, size.h / 2, size.w, size.h / 2), alpha(brand.panelHue().light, .4))(c);
}

void chosenRow(cairo_t* c, const BrandLook& brand, Size size) {
    // The same area and corner as in `pickerRow`, so that the highlight covers a row exactly.
    const Area area{8, 3, size.w - 16, size.h - 6};
    const Colour accent = brand.accent;
    painted(plate(area, 10), down(0, size.h, {{0, alpha(accent, .36)}, {1, alpha(accent, .14)}}))(c);
    drawn(plate(area, 10), alpha(accent, .9), 1.4)(c);
}

void choiceBox(cairo_t* c, const BrandLook& brand, bool pressed, Size size) {
    const Area area = within(size, 1.5);
    field(c, area, 8, brand.fieldHue());
    if (pressed) painted(plate(area, 8), mix(brand.accent, white, .3))(c);  // dark words stand on a pressed row
    castRim(c, area, 8, 1.8, brand.metal);
}

void pageDot(cairo_t* c, bool selected, Size size) {
    const Point middle{size.w / 2, size.h / 2};
    // The dark disc is larger than the dot and leaves a ring around it, which sets it off from
    // bright scenery: 2.4 units at a width of 20.
    painted(disc(middle, size.w * .48), {0x02020c, .7})(c);
    painted(disc(middle, size.w * .36), selected ? white : Colour{0xb8bccc, .6})(c);
}

void listHead(cairo_t* c, const BrandLook& brand, Size size) {
    const Hue panelHue = brand.panelHue();
    // Some of the ground colour is mixed in, so the head stands out from the plain panel.
    panel(c, within(size, 1), 8, {panelHue.light, mix(panelHue.body, brand.ground, .3), panelHue.body}, {&brand.metal, 1.6});
}

void chosenListRow(cairo_t* c, const BrandLook& brand, Size size) {
    painted(plate(within(size, 1), 9), alpha(brand.accent, .55))(c);
    // Moved in by .4 more than the filling, with a radius smaller by as much, so the curves stay
    // parallel and the stroke of 2 stays inside the picture.
    drawn(plate(within(size, 1.4), 8.6), mix(brand.accent, white, .5), 2)(c);
}

void scrollThumb(cairo_t* c, const BrandLook& brand, Size size) {
    // The radius is half of the thumb's own width, which makes its ends round: a picture 20 wide
    // gives a thumb of 12 with a radius of 6.
    const Shape thumb = plate(4, 1, size.w - 8, size.h - 2, size.w / 2 - 4);
    painted(thumb,
            along({4, 0}, {size.w - 4, 0}, {{0, mix(brand.accent, white, .5)}, {1, Colour(brand.accent) * .7}}))(c);
}

// ---------------------------------------------------------------- pop-ups

void panelBoard(cairo_t* c, const BrandLook& brand, Size size) {
    constexpr double edge = 3;
    // 6 units of height are given up for the side, which shows below the face. `side` needs the
    // full size, the layers on the face the smaller one.
    const Size face{size.w, size.h - 6};
    side(c, brand, size, edge, 22);
    panel(c, within(face, edge), 22, brand.panelHue(), {&brand.metal, 5}, .97);
    sheen(c, face, edge, brand);
    inlay(c, brand, face, edge + 6.5, 17, 4);
    drawn(plate(within(face, edge + 10.4), 13), toneAt(brand.metal, .72), 1.6)(c);
    // Goes over the enamel and the thin line, whose corners it covers. 22 repeats the panel's
    // corner radius.
    fittings(c, face, edge, 27, 84, 22, brand);
    lightAbove(c, brand, face, edge, 22);
}

void popupFrame(cairo_t* c, const BrandLook& brand, Size size) {
    // Leaves little room for a shadow, which would hardly be visible on the dark below a pop-up.
    constexpr double edge = 3;
    panel(c, within(size, edge), 26, brand.panelHue(), {&brand.metal, 6}, .97);
    sheen(c, size, edge, brand);
    inlay(c, brand, size, edge + 7, 20, 4);
    drawn(plate(within(size, edge + 11.4), 16), toneAt(brand.metal, .72), 1.8)(c);
    // An arm of 96 ends about 99 units from the picture's edge, so on frames less than 200 wide
    // the arms of two corners would meet. Those get arms of 44.
    fittings(c, size, edge, 38, size.w < 200 ? 44 : 96, 26, brand);
}

void amountBox(cairo_t* c, const BrandLook& brand, Size size) {
    const Area area = within(size, 1.5);
    field(c, area, 7, brand.panelHue());
    // Gold for any brand, unlike the other fields, which take the brand's metal.
    castRim(c, area, 7, 1.8, metal::gold);
}

void volumeTrack(cairo_t* c, const BrandLook& brand, Size size) {
    field(c, within(size, 1), size.h / 2, brand.fieldHue());
    drawn(plate(within(size, 1), size.h / 2), alpha(brand.panelHue().light, .6), 1.2)(c);
}

void sliderTrack(cairo_t* c, const BrandLook& brand, bool filled, Size size) {
    constexpr double thick = 16;
    // `progressFill` and `volumeTrack` share their parameters, so either can be chosen here. The
    // bar stays 16 thick and is centred: in a picture 40 high it starts at 12. The picture should
    // be at least 16 high.
    placed([&](cairo_t* c) { (filled ? progressFill : volumeTrack)(c, brand, {size.w, thick}); }, {0, (size.h - thick) / 2})(c);
}

void volumeKnob(cairo_t* c, Size size) {
    const Size made{46, 46};
    // Drawn in units of 46 x 46 and fitted to `size`. The knob's radius of 18 leaves 5 units
    // around it for the shadow.
    fit(c, made, size, [&](cairo_t* c) {
        Figure p(c, made);
        p.add(matter::forged(metal::gold, 5), disc({23, 23}, 18));
        p.add(matter::gem, disc({23, 23}, 11), around({20, 19}, 14, {0xfff4c0, 0xffb82a, 0xa85a08}));
        p.outline({0x1a0a02, .8}, .8);
        place(c, p.canvas, 2);
    });
}

// ---------------------------------------------------------------- room chooser

void roomCard(cairo_t* c, const BrandLook& brand, Size size) {
    const Hue panelHue = brand.panelHue();
    panel(c, {4, 3, size.w - 8, size.h - 9}, 15, {panelHue.light, mix(panelHue.body, brand.ground, .45), panelHue.deep},
          {&brand.metal, 2.4});
    // At a height of 200 the felt runs from 37 to 162, which leaves 38 below for the limits.
    const Area felt{12, 37, size.w - 24, size.h - 75};  // the felt lies between the room's number and its limits
    painted(plate(felt, 9), around(felt.middle(), felt.w * .6, {0x3ab064, 0x167a40, 0x0a3c24}), damask(felt, ornamentOf(brand), 40, .12))(c);
    drawn(plate(felt, 9), toneAt(brand.metal, .7), 1.6)(c);
}

// A table of felt with the brand's ornament woven into it.
void stakesTable(cairo_t* c, const BrandLook& brand, Size size) {
    boardFace(c, brand, size);
    // Begins at 26, so the enamel at 15 and the straight parts of the thin line at 21 stay visible
    // around the felt.
    const Area felt{26, 26, size.w - 52, size.h - 52};
    painted(plate(felt, 10), around(felt.middle(), felt.w * .6, {0x3ab064, 0x167a40, 0x0a3c24}),
            all({damask(felt, ornamentOf(brand), 64, .12), drawn(plate(felt.grown(-12), 8), {0xffe8a0, .7}, 2)}))(c);
}

// `rank` must be from 0 to 5, as there are six colours and no check. The same holds for `roomChip`
// and `roomTable`, which hand their rank on.
static ChipColour chipOf(int rank) {
    using enum ChipColour;
    constexpr ChipColour byStake[] = {white, green, blue, violet, red, black};
    return byStake[rank];
}

void roomChip(cairo_t* c, int rank, Size size) {
    const Area whole{0, 0, size.w, size.h};
    Layer stack(c, whole);
    // Runs from the lowest chip up, so that higher ones cover it. The top chip stays at .455 of
    // the height for any rank, and the stack grows downwards: with rank 5 and a height of 100, the
    // lowest is at 52.
    for (int below = rank; below >= 0; --below)  // the higher the stake, the higher the stack
        chip(stack, {size.w / 2, size.h * (.455 + below * .013)}, size.w * .4, "", chipOf(rank));
    // The middle lies so high that the chips' shadow ends inside the picture.
    const Point middle{size.w / 2, size.h * .49};
    // Keeps everything up to 92% of the radius and then fades to nothing, so no shadow ends in a
    // hard edge.
    fade(stack, painted(plate(whole), around(middle, size.w * .5, {{.92, 0xffffff}, {1, {0xffffff, 0}}})));
    stack.put(c);
}

// A table of felt under a lamp, in a colour for the height of its stakes. The higher the stakes, the more chips lie at
// the sides.
void roomTable(cairo_t* c, int rank, Size size) {
    constexpr Hue felts[] = {{0xa8dcf0, 0x3a84a8, 0x123c58}, {0x9af0a0, 0x1c9a48, 0x084a24}, {0x9ac4ff, 0x2458d0, 0x0c2470},
                             {0xdcb0ff, 0x7c34d0, 0x341070}, {0xffb0a0, 0xd0283c, 0x640a20}, {0xffe08a, 0x5a4418, 0x14100c}};
    const Hue& hue = felts[rank];
    const Area all{0, 0, size.w, size.h};
    const Point middle{size.w / 2, size.h * .44};
    // The rays and the stacks at the sides may reach past the edge, so they are clipped to the
    // rounded table.
    clipped(plate(all, 9), [&](cairo_t* c) {
        filled(around({middle.x, 0}, size.w * .72, {{0, mix(hue.light, hue.body, .35)}, {.5, hue.body}, {1, hue.deep}}))(c);
        // Seven rays, .34 apart and .18 wide in radians, spread around straight down. They start
        // 14 units above the picture, so the point where they meet is out of sight.
        for (int ray = -3; ray <= 3; ++ray)
            painted(facet({{middle.x, -14}, polar({middle.x, -14}, pi / 2 + ray * .34 - .09, 160), polar({middle.x, -14}, pi / 2 + ray * .34 + .09, 160)}),
                    alpha(hue.light, .2))(c);
        drawn(oval({middle.x, size.h * .56}, size.w * .44, size.h * .36), alpha(hue.light, .7), 1.6)(c);
        for (const double side : {-1., 1.}) {
            // From rank 3 on, a second stack stands further in, in the colour two ranks lower:
            // beside red chips at rank 4 it is blue. It is drawn first, so the outer stack, which
            // stands nearer, overlaps it. These distances are fixed units and don't grow with the
            // picture.
            if (rank > 2) chipStack(c, {middle.x + side * 39, size.h - 17}, 12, "", chipOf(rank - 2), rank);
            chipStack(c, {middle.x + side * 54, size.h - 11}, 13, "", chipOf(rank), 1 + rank);
        }
    })(c);
    // Outside the clipping and on top. The middle of the 80 x 80 chip picture is at 49% of its
    // height, about 39, so this offset puts it on `middle`.
    placed([&](cairo_t* c) { roomChip(c, rank, {80, 80}); }, middle - Point{40, 39})(c);
}

// ---------------------------------------------------------------- loading

void loadingBoard(cairo_t* c, const BrandLook& brand, Size size) {
    const Size face{size.w, size.h - hidden};
    // The same build as the login's board, side first and light last, but without the sheen and
    // with smaller insets.
    side(c, brand, size, room, 24);
    panel(c, within(face, room), 24, brand.panelHue(), {&brand.metal, 4});
    inlay(c, brand, face, room + 6, 18, 4);
    innerLine(c, brand, face, room + 10, 9);
    // Makes the ornaments smaller without moving them off the corners: the size is divided by .85
    // before all is scaled by .85. The inset of 20 becomes 17, the same as that of the thin line.
    placed([&](cairo_t* c) { corners(c, {face.w / .85, face.h / .85}, 20, brand); }, {}, .85)(c);
    lightAbove(c, brand, size, room, 24);
}

void loadingPlate(cairo_t* c, const BrandLook& brand, Size size) {
    const Colour dark = Colour(brand.panel) * .3;  // the client shows this half transparent, even on bright pictures
    panel(c, within(size, 3), 18, {brand.panelHue().light * .6, dark, dark * .4}, {&brand.metal, 4.4});
    drawn(plate(within(size, 9.5), 12), toneAt(brand.metal, .6), 1.2)(c);
    // One ornament 30 units from each end; the negative factor mirrors the right one.
    for (const double x : {30., size.w - 30}) placed(ornamentOf(brand), {x, size.h / 2}, x < size.w / 2 ? .8 : -.8, .8)(c);
}

void fadingBar(cairo_t* c, const BrandLook& brand, Size size) {
    // A dark bar, since white words stand on it in front of bright scenery.
    const Colour dark = Colour(brand.panel) * .5, line = brand.accent;
    // Full strength between 16% and 84% of the width, and clear at both ends: a bar of 500 is full
    // from 80 to 420.
    const auto fade = [&](Colour colour, double strength) {
        return along({0, 0}, {size.w, 0},
                     {{0, alpha(colour, 0)},
                      {.16, alpha(colour, strength)},
                      {.84, alpha(colour, strength)},
                      {1, alpha(colour, 0)}});
    };
    painted(plate(0, 0, size.w, size.h), fade(dark, .9))(c);
    for (double y : {0., size.h - 1.4}) painted(plate(0, y, size.w, 1.4), fade(line, .9))(c);
}

void progressTrack(cairo_t* c, const BrandLook& brand, Size size) {
    panel(c, within(size, 1), size.h / 2, brand.panelHue(), {&brand.metal, 2.2});
    // Lies 2 units further in than the panel, so that the panel's metal remains as a rim around
    // it.
    field(c, within(size, 3), size.h / 2, brand.fieldHue());
}

void progressFill(cairo_t* c, const BrandLook& brand, Size size) {
    const Colour accent = brand.accent;
    // A layer of its own confines the inner shadow to the bar's shape; drawn directly, it would
    // have the whole picture to work on.
    Layer bar(c, {0, 0, size.w, size.h});
    painted(plate(0, 0, size.w, size.h, size.h / 2),
            down(0, size.h, {{0, mix(accent, white, .65)}, {.4, accent}, {1, accent * .62}}))(bar);
    // A gloss on the upper part, with half its own height as radius so that its ends are round.
    painted(plate(2, 1.4, size.w - 4, size.h * .36, size.h * .18), {0xffffff, .45})(bar);
    innerShadow(bar, accent * .3, {0, 0}, 1.2, .9);
    bar.put(c);
}

void progressStripe(cairo_t* c, Size size) {
    // Leans by its own height, so at 45 degrees. A picture of 40 x 20 gives a stripe 20 wide; the
    // width must exceed the height, or nothing is left of it.
    painted(facet({{0, size.h}, {size.h, 0}, {size.w, 0}, {size.w - size.h, size.h}}), {0xffffff, .28})(c);
}

}  // namespace art
