/*
 * Paints each fruit from a centre and a radius, with all measures as shares of that radius. Apple,
 * cherries and plum are shaped in Clay: a mass first, then a dent or crease, then the finish that
 * colours it. The others add their outlines straight to the figure. The helpers at the top give
 * them a common skin, shading and highlight; where gloss is used, it comes after the body so that
 * it lies on top.
 */
#include "media/parts/Fruit.h"
#include "media/paint/Clay.h"
#include "media/parts/Plants.h"
#include "media/parts/Scales.h"

namespace art {

// Returns a fresh value, so a fruit can change `bump` or `depth` without touching the skin of the
// others.
static Matter peel() { return {.depth = .85, .ambient = .74, .diffuse = .55, .gloss = .85, .focus = 24, .rim = .9}; }

// `top` and `bottom` are heights in the picture. The colour is lightest at the top, pure at 45
// percent of the way and half as bright at the bottom.
static Paint flesh(Colour colour, double top, double bottom) {
    return down(top, bottom, {{0, mix(colour, white, .35)}, {.45, colour}, {1, colour * .5}});
}

// Places the highlight up and to the left: for radius 100 it lies 38 left of the centre and 42
// above it. Callers pass a smaller radius to draw it inwards on narrow fruit.
static void gloss(Figure& figure, Point centre, double radius) {
    figure.smudge(oval({centre.x - radius * .38, centre.y - radius * .42}, radius * .26, radius * .15, -.7),
                  {0xffffff, .88}, radius * .02);
}

static void stalk(Figure& figure, Point from, Point to, double width) {
    figure.add(matter::wood, strand({from, between(from, to, .5), to}, width * .8, width * 1.2), 0x7a5a2c);
}

void apple(Figure& figure, Point centre, double radius, Colour colour) {
    const double x = centre.x, y = centre.y, r = radius;
    // The outline dips at the top and the bottom, where the middle point lies nearer to the centre
    // than its neighbours: .72 against .92 above, .8 against .92 below.
    Shape body = blob({{x, y - r * .72},
                       {x + r * .42, y - r * .92},
                       {x + r * .94, y - r * .5},
                       {x + r * .9, y + r * .3},
                       {x + r * .44, y + r * .92},
                       {x, y + r * .8},
                       {x - r * .44, y + r * .92},
                       {x - r * .9, y + r * .3},
                       {x - r * .94, y - r * .5},
                       {x - r * .42, y - r * .92}});
    Clay clay(figure);
    // The negative height presses a hollow into the dip where the stalk will stand.
    clay.mass(body, .9).swell(oval({x, y - r * .72}, r * .4, r * .24), -r * .2);
    // Layers from below: the flesh, pale specks, then a green patch that fades out before it
    // reaches its own edge.
    clay.finish(peel(),
                all({filled(flesh(colour, y - r, y + r)),
                     spots(40, {x - r, y - r}, {x + r, y + r}, r * .012, r * .03, alpha(mix(colour, white, .7), .6)),
                     painted(oval({x, y - r * .7}, r * .42, r * .2),
                             around({x, y - r * .7}, r * .42, {{0, {0xc8d83c, .9}}, {1, {0xc8d83c, 0}}}))}));
    // Starts at .66, inside the body whose dip is at .72, so that no gap shows under the stalk.
    stalk(figure, {x, y - r * .66}, {x + r * .12, y - r * 1.14}, r * .1);
    greenLeaf(figure, {x + r * .06, y - r * .9}, {x + r * .7, y - r * 1.2}, r * .18);
    gloss(figure, centre, r);
}

void cherries(Figure& figure, Point centre, double radius, Colour colour) {
    const double x = centre.x, y = centre.y, r = radius;
    const Point joint{x + r * .16, y - r}, fruits[] = {{x - r * .46, y + r * .34}, {x + r * .5, y + r * .5}};
    // Both stems come before the fruits, which cover their lower ends. For radius 50 a stem ends
    // 18 above the middle of its cherry, whose edge is at 24.
    for (Point at : fruits)
        figure.add(matter::leaf,
                   drawn(curve({joint, {lerp(joint.x, at.x, .62), lerp(joint.y, at.y, .4)}, {at.x, at.y - r * .36}}),
                         0x6aa83c, r * .07));
    greenLeaf(figure, joint, {x - r * .86, y - r * .78}, r * .2);
    for (Point at : fruits) {
        // Each cherry gets its own Clay, so it is shaped and finished before the next one begins.
        Clay clay(figure);
        clay.mass(disc(at, r * .48), .95).swell(oval({at.x, at.y - r * .4}, r * .16, r * .1), -r * .1);
        clay.finish(peel(), filled(flesh(colour, at.y - r * .48, at.y + r * .48)));
        gloss(figure, at, r * .48);
    }
}

void citrus(Figure& figure, Point centre, double radius, Colour colour) {
    Matter pores = peel();
    pores.bump = .5;
    figure.add(pores, disc(centre, radius), flesh(colour, centre.y - radius, centre.y + radius),
               leather({centre.x - radius, centre.y - radius}, {centre.x + radius, centre.y + radius}, radius * .13,
                       colour * .7, .22));
    greenLeaf(figure, {centre.x, centre.y - radius * .86}, {centre.x + radius * .66, centre.y - radius * 1.1},
              radius * .18);
    // Sits on the point where the leaf starts, and comes later to cover the leaf's root.
    figure.add(matter::leaf, star({centre.x, centre.y - radius * .86}, 5, radius * .15, radius * .07), 0x5a9a2c);
    gloss(figure, centre, radius);
}

void lemon(Figure& figure, Point centre, double radius, double turn) {
    const double x = centre.x, y = centre.y, r = radius;
    // `turn` rotates the outline alone. The shading and the highlight keep their direction, so the
    // light still comes from above.
    Shape body = turned(blob({{x - r * 1.12, y},
                              {x - r * .92, y - r * .16},
                              {x - r * .56, y - r * .64},
                              {x, y - r * .8},
                              {x + r * .58, y - r * .62},
                              {x + r * .92, y - r * .18},
                              {x + r * 1.16, y},
                              {x + r * .92, y + r * .18},
                              {x + r * .58, y + r * .62},
                              {x, y + r * .8},
                              {x - r * .56, y + r * .64},
                              {x - r * .92, y + r * .16}}),
                        centre, turn);
    Matter pores = peel();
    pores.bump = .5;
    const Colour yellow = 0xffdc28;
    figure.add(pores, body, flesh(yellow, y - r, y + r),
               leather({x - r * 1.2, y - r}, {x + r * 1.2, y + r}, r * .13, 0xc89a10, .22));
    // Adding `turn` keeps the leaf at the left end of the lemon. It starts at 1.05, just inside
    // the tip at 1.12.
    greenLeaf(figure, polar(centre, turn + pi, r * 1.05), polar(centre, turn + pi + .7, r * 1.5), r * .2);
    gloss(figure, centre, r * .9);
}

void grapes(Figure& figure, Point centre, double radius, Colour colour) {
    const double x = centre.x, y = centre.y, r = radius;
    stalk(figure, {x, y - r * .6}, {x + r * .1, y - r * 1.1}, r * .09);
    greenLeaf(figure, {x, y - r * .8}, {x - r * .8, y - r * 1.05}, r * .26);
    greenLeaf(figure, {x, y - r * .8}, {x + r * .86, y - r * .96}, r * .26);
    const int row[] = {5, 4, 4, 3, 2, 1};
    // Goes from the bottom row up, so that the upper grapes lie over the lower ones.
    for (int i = 5; i >= 0; i--)
        for (int k = 0; k < row[i]; k++) {
            // Centres each row on the bunch. For radius 100 the top row lies at -80, -40, 0, 40
            // and 80. Rows 1 and 2 both hold four grapes, so the small shift keeps them from
            // standing in straight columns.
            Point at{x + (k - (row[i] - 1) / 2.) * r * .4 + (i == 2 ? r * .06 : 0), y - r * .56 + i * r * .3};
            // Grapes are wider than their spacing, .5 against .4, so neighbours overlap; the dark
            // rim keeps them apart to the eye.
            figure.add(peel(), disc(at, r * .25),
                       around({at.x + r * .04, at.y + r * .08}, r * .3,
                              {{0, mix(colour, white, .45)}, {.55, colour}, {1, colour * .45}}));
            gloss(figure, at, r * .25);
        }
}

void strawberry(Figure& figure, Point centre, double radius) {
    const double x = centre.x, y = centre.y, r = radius;
    Shape body = blob({{x, y - r * .7},
                       {x + r * .6, y - r * .74},
                       {x + r * .86, y - r * .2},
                       {x + r * .5, y + r * .56},
                       {x, y + r},
                       {x - r * .5, y + r * .56},
                       {x - r * .86, y - r * .2},
                       {x - r * .6, y - r * .74}});
    // Holds references to the locals of this function, so it must not be kept after the function
    // returns.
    Drawing seeds = [&](cairo_t* c) {
        for (int i = 0; i < 6; i++)
            for (int k = -3; k <= 3; k++) {
                // Odd rows move by half a step, which staggers the seeds.
                Point at{x + (k + (i & 1) * .5) * r * .3, y - r * .5 + i * r * .24};
                // The dark oval is larger and lies slightly higher than the yellow one, so a
                // shadow shows above each seed as if it sat in a pit.
                painted(oval(at, r * .045, r * .07), {0x8a0c18, .8})(c);
                painted(oval({at.x, at.y + r * .02}, r * .034, r * .055), 0xffe070)(c);
            }
    };
    Matter juicy = peel();
    juicy.bump = .6;
    figure.add(juicy, body, flesh(0xf42c34, y - r * .7, y + r), seeds);
    // The leaves fan out around straight down, .62 radians apart, and the middle one is shorter.
    for (int i = -2; i <= 2; i++)
        greenLeaf(figure, {x, y - r * .76}, polar({x, y - r * .76}, pi / 2 + i * .62, r * (i ? .56 : .42)), r * .12);
    stalk(figure, {x, y - r * .76}, {x + r * .08, y - r * 1.08}, r * .09);
    gloss(figure, {x, y}, r * .9);
}

void plum(Figure& figure, Point centre, double radius, Colour colour) {
    const double x = centre.x, y = centre.y, r = radius;
    Clay clay(figure);
    clay.mass(oval(centre, r * .8, r), .9)
        .crease(drawn(curve({{x + r * .1, y - r * .9}, {x + r * .34, y}, {x + r * .1, y + r * .9}}), white, r * .08),
                r * .09, r * .05);
    // The pale bloom lies at the lower right, opposite the highlight. Its gradient ends at the
    // oval's edge with no colour left, so no rim shows.
    clay.finish(peel(),
                all({filled(flesh(colour, y - r, y + r)),
                     painted(oval({x + r * .2, y + r * .3}, r * .5, r * .5),
                             around({x + r * .2, y + r * .3}, r * .5, {{0, {0xd0c0ff, .4}}, {1, {0xd0c0ff, 0}}}))}));
    stalk(figure, {x, y - r * .9}, {x + r * .08, y - r * 1.2}, r * .09);
    greenLeaf(figure, {x, y - r}, {x + r * .7, y - r * 1.14}, r * .18);
    gloss(figure, centre, r * .9);
}

void melonSlice(Figure& figure, Point centre, double radius) {
    // Moves the middle of the circle up, so that the half disc lies around `centre`: from about
    // .31 of the radius above it to .66 below.
    const double x = centre.x, y = centre.y - radius * .42, r = radius;
    auto half = [=](double size) {
        return Shape{[=](cairo_t* c) {
            cairo_new_sub_path(c);
            // In cairo, angles grow from the right downwards here, so this is the lower half, cut
            // .1 radians short at both ends. Closing the path draws the flat side.
            cairo_arc(c, x, y, r * size, .1, pi - .1);
            cairo_close_path(c);
        }};
    };
    Matter rind = peel();
    rind.depth = .5;
    // Three half discs of falling size leave bands of rind and pale flesh around the red.
    figure.add(rind, half(1.08), 0x2c9a3c, [=](cairo_t* c) {
        for (int i = 0; i < 9; i++)
            painted(leaf(polar({x, y}, .2 + i * .34, r * .9), polar({x, y}, .2 + i * .34, r * 1.12), r * .06),
                    0x0c5a28)(c);
    });
    figure.add(rind, half(.95), 0xe8ffc0);
    figure.add(rind, half(.88), around({x, y}, r * .9, {{0, 0xff4a50}, {.8, 0xff5a5c}, {1, 0xffa090}}));
    for (int i = 0; i < 7; i++) {
        Point at = polar({x, y}, .42 + i * .38, r * (i & 1 ? .42 : .66));
        // Turns the seed's long axis towards the middle of the circle. Straight below it the angle
        // is pi / 2, so the seed stays upright.
        figure.add(peel(), turned(oval(at, r * .045, r * .08), at, .42 + i * .38 - pi / 2), 0x2a1010);
    }
}

}  // namespace art
