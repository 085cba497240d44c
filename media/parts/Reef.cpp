/*
 * Draws sea-floor plants and animals in two ways: some functions add lit pieces to a figure,
 * upwards from a root or outwards from a hinge, and others return a plain shape for the caller to
 * paint. The shapes are written in units around (0, 0), then scaled and only then moved to their
 * centre. Pieces added later cover earlier ones, so the loops run from back to front. Where a seed
 * is taken, the same seed gives the same plant again, which lets it sway without changing its
 * form.
 */
#include "media/parts/Reef.h"
#include "media/parts/Scenery.h"

namespace art {

// One piece of a branch: its centre line from root to tip, with its width at the root and at the
// tip.
struct Twig {
    Line line;
    double from, to;
};

// Adds a twig and then, recursively, what grows from it, so parents stand before their children in
// the list and are drawn beneath them. `forks` must not be negative, or the recursion would miss
// its end at 0. With 3 forks the list gets 20 twigs: 1 for the trunk, 2 times 8 from its tip and 3
// from its middle.
static void grow(std::vector<Twig>& twigs, SeededRandom& random, Point root, double angle, double length, double width,
                 int forks) {
    Point middle = polar(root, angle + random.between(-.2, .2), length * .5),
          tip = polar(middle, angle + random.between(-.3, .3), length * .5);
    twigs.push_back({{root, middle, tip}, width, width * .72});
    if (forks == 0) return;
    // Children start at .74 of the parent's width, slightly more than the .72 at which it ends, so
    // the joint shows no step inwards.
    for (int side : {-1, 1})
        grow(twigs, random, tip, angle + side * random.between(.3, .62), length * random.between(.6, .82), width * .74,
             forks - 1);
    // This side twig uses up two forks, so it needs at least 2 left to stop at 0.
    if (forks > 1) grow(twigs, random, middle, angle + random.between(-.9, .9), length * .5, width * .6, forks - 2);
}

void coral(Figure& figure, Point root, double height, Colour colour, int seed, double lean) {
    SeededRandom random(seed);
    std::vector<Twig> twigs;
    // Angles are in radians and y grows downwards, so -pi / 2 points up and a positive `lean`
    // tilts the coral to the right.
    grow(twigs, random, root, -pi / 2 + lean, height * .36, height * .13, 3);
    for (auto& twig : twigs)
        figure.add(matter::wax, [&](cairo_t* c) {
            // The gradient spans the whole coral and not the single twig, so touching twigs have
            // the same colour at the same height.
            Paint tone =
                down(root.y - height, root.y, {{0, mix(colour, 0xffffff, .55)}, {.5, colour}, {1, colour * .4}});
            painted(strand(twig.line, twig.from, twig.to), tone)(c);
            // Rounds off the tip and fills the notch where the next twigs turn away.
            painted(disc(twig.line.back(), twig.to / 2), tone)(c);
        });
}

void seaFan(Figure& figure, Point root, double height, Colour colour, int seed) {
    SeededRandom random(seed);
    // The whole fan is one piece, unlike the coral, whose twigs are added one by one.
    figure.add(matter::wax, [&](cairo_t* c) {
        for (int i = 0; i < 15; i++) {
            // The 15 ribs spread about .8 radians to each side of the vertical; rib 7 is the
            // upright one, and the outermost have .79 of its length before the random factor.
            double angle = -pi / 2 + (i - 7) * .115,
                   length = height * (1 - .03 * std::abs(i - 7)) * random.between(.9, 1.05);
            // `angle * .9 - pi / 20` keeps nine tenths of the rib's tilt from the vertical, so the
            // middle rib stays straight and the others start steeper and bend outwards.
            Point tip = polar(root, angle, length), bend = polar(root, angle * .9 - pi / 20, length * .5);
            Colour tone = mix(colour, 0xffffff, random.between(0, .3));
            painted(strand({root, bend, tip}, height * .035, height * .012), tone)(c);
            for (double t = .3; t < .95; t += .11) {
                Point at = between(root, tip, t);
                for (int side : {-1, 1})
                    painted(strand({at, polar(at, angle + side * .8, height * .09)}, height * .016, height * .008),
                            tone)(c);
            }
        }
    });
}

void anemone(Figure& figure, Point root, double size, Colour colour, double sway) {
    figure.add(matter::wax,
               blob({{root.x - size * .5, root.y},
                     {root.x - size * .36, root.y - size * .5},
                     {root.x + size * .36, root.y - size * .5},
                     {root.x + size * .5, root.y}}),
               down(root.y - size * .5, root.y, {{0, colour}, {1, colour * .4}}));
    // Runs from the outer arms inwards, so that the middle one lies on top. `sway` turns the arms
    // by the same angle while their feet stay in place.
    for (int i : {0, 8, 1, 7, 2, 6, 3, 5, 4}) {
        double angle = -pi / 2 + (i - 4) * .3 + sway * .1;
        Point from{root.x + (i - 4) * size * .08, root.y - size * .46}, tip = polar(from, angle, size * .9);
        // The lower half is steeper than the whole arm, so the arms curl outwards: at `i` 8 it
        // tilts .96 radians from the vertical, the tip 1.2.
        Point middle = polar(from, angle - (i - 4) * .06, size * .45);
        figure.add(matter::wax, strand({from, middle, tip}, size * .17, size * .1),
                   along(from, tip, {{0, colour * .6}, {.6, colour}, {1, mix(colour, 0xffffff, .7)}}));
        figure.add(matter::wax, disc(tip, size * .085), mix(colour, 0xffffff, .75));
    }
}

void tubeSponge(Figure& figure, Point root, double height, Colour colour) {
    struct Tube {
        double off, height, width;
    };
    // Offsets, heights and widths are shares of the full height: at 100 the first tube is 70 high,
    // 20 wide and stands 26 to the left. The tallest comes last, to stand in front.
    for (Tube tube : {Tube{-.26, .7, .2}, Tube{.24, .82, .2}, Tube{0, 1, .24}}) {
        double x = root.x + tube.off * height, top = root.y - height * tube.height, w = height * tube.width;
        figure.add(matter::wax,
                   blob({{x - w * .36, root.y},
                         {x - w * .52, top + w * .2},
                         {x, top - w * .1},
                         {x + w * .52, top + w * .2},
                         {x + w * .36, root.y}}),
                   down(top, root.y, {{0, mix(colour, 0xffffff, .35)}, {.5, colour}, {1, colour * .35}}));
        figure.mark(oval({x, top + w * .14}, w * .34, w * .15), colour * .22);
    }
}

void scallop(Figure& figure, Point hingeAt, double radius, double turn, Colour colour) {
    const int ribs = 9;
    const double open = 1.9;
    for (int side : {-1, 1}) {
        Point ear = polar(hingeAt, turn + side * 1.25, radius * .3);
        figure.add(matter::pearl,
                   facet({polar(hingeAt, turn + pi, radius * .06), polar(ear, turn + pi, radius * .1),
                          polar(ear, turn, radius * .16), polar(hingeAt, turn, radius * .2)}),
                   mix(colour, 0xffffff, .5));
    }
    // Outer ribs come first, so that the middle one lies on top.
    for (int step = ribs - 1; step >= 0; step--) {
        // Maps the steps 8, 7, 6, 5 ... 0 to the ribs 0, 8, 1, 7 ... 4. This needs an odd number
        // of ribs: with 8 of them, step 7 would give rib 8, which is outside the fan.
        int rib = step & 1 ? ribs / 2 + (step + 1) / 2 : ribs / 2 - step / 2;
        // `t` runs from -.5 to .5, so the ribs fan out .95 radians to each side of `turn`, and the
        // outermost are 8 percent shorter than the middle one.
        double t = double(rib) / (ribs - 1) - .5, angle = turn + t * open;
        Point tip = polar(hingeAt, angle, radius * (1 - .32 * t * t));
        Point left = polar(tip, angle - pi / 2, radius * .13), right = polar(tip, angle + pi / 2, radius * .13);
        Shape shape = blob({{hingeAt.x, hingeAt.y, corner},
                            {left.x, left.y},
                            {polar(tip, angle, radius * .07).x, polar(tip, angle, radius * .07).y},
                            {right.x, right.y}});
        // A copy, so that the changed depth stays in this shell.
        Matter matter = matter::pearl;
        matter.depth = .7;
        // The gradient is centred on the hinge for every rib, so its colour bands join into arcs
        // across the shell.
        figure.add(matter, shape,
                   around(hingeAt, radius * 1.08,
                          {{0, 0xffffff},
                           {.4, mix(colour, 0xffffff, .55)},
                           {.75, colour},
                           {.86, mix(colour, 0xffffff, .5)},
                           {1, colour * .75}}));
    }
}

void kelp(Figure& figure, Point root, double height, Colour dark, Colour light, int seed, double sway) {
    SeededRandom random(seed);
    Line line;
    const int joints = 7;
    // `sway` is multiplied by the joint's index, so the foot stays still and the top moves 7 times
    // `sway`. That distance does not scale with `height`. The seed also shifts the stem's wave, so
    // neighbours with different seeds curve differently.
    for (int i = 0; i <= joints; i++)
        line.push_back({root.x + std::sin(i * .9 + seed) * height * .05 + sway * i, root.y - height * i / joints});
    for (int i = 1; i <= joints; i++)
        for (int side : {-1, 1}) {
            Point tip =
                polar(line[size_t(i)], -pi / 2 + side * random.between(.5, .95), height * random.between(.15, .24));
            figure.add(matter::leaf, leaf(line[size_t(i)], tip, height * .034, side * height * .02),
                       along(line[size_t(i)], tip, {{0, dark}, {1, light}}));
        }
    // The stem comes last and covers the bases of the leaves.
    figure.add(matter::leaf, strand(line, height * .03, height * .012),
               down(root.y - height, root.y, {{0, light}, {1, dark}}));
}

Shape octopusShape(Point centre, double size, double wave) {
    const Line arms[] = {{{.14, .06}, {.46, -.08}, {.74, -.32}, {.72, -.62}, {.5, -.62}, {.48, -.46}},
                         {{.2, .16}, {.6, .16}, {.95, 0}, {1.02, -.26}, {.84, -.32}, {.8, -.16}},
                         {{.18, .26}, {.52, .46}, {.86, .54}, {1.04, .36}, {.9, .2}, {.78, .3}},
                         {{.08, .3}, {.18, .66}, {.46, .94}, {.74, .88}, {.7, .68}, {.54, .72}}};
    std::vector<Shape> shapes{oval({0, -.36}, .29, .4), oval({0, .08}, .24, .26)};
    int index = 0;
    for (Line arm : arms) {
        // The first point stays fixed in the body and later ones move more. The sine gives each
        // pair its own amount: with `wave` 1 the last point of the second pair moves by about .24,
        // while the first pair does not move, since its index is 0.
        for (size_t i = 1; i < arm.size(); i++) arm[i].y += wave * .05 * double(i) * std::sin(index * 1.8);
        // The arms' outlines must run in the same direction as the ovals, or holes would appear where they overlap. A
        // negative width reverses the direction.
        shapes.push_back(strand(arm, -.2, -.05));
        // Mirrors the centre line and not the finished outline, which would reverse its direction;
        // so the same negative widths fit both sides.
        for (Point& at : arm) at.x = -at.x;
        shapes.push_back(strand(arm, -.2, -.05));
        index++;
    }
    return moved(scaled(together(shapes), {0, 0}, size, size), {centre.x, centre.y});
}

Shape dolphinShape(Point centre, double length, double turn) {
    Shape body = blob(
        ".5,.06 | .38,-.02 .3,-.12 .1,-.2 .06,-.34 | -.06,-.19 -.26,-.08 -.4,.06 -.52,.04 | -.46,.16 -.5,.3 | -.36,.18 "
        "-.14,.1 .06,.06 .04,.2 | .2,.07 .36,.08");
    // Turning comes before moving, so the dolphin turns about its own origin and not about the
    // canvas corner.
    return moved(turned(scaled(body, {0, 0}, length, length), {0, 0}, turn), {centre.x, centre.y});
}

// Describes the right half with x from 0 to 1, so that scaling by `halfWidth` puts the wing tip at
// that distance. The share of `beat` grows from .06 or .1 near the body to .34 at the tip, and a
// positive beat lifts the wings.
Shape mantaShape(Point centre, double halfWidth, double beat) {
    Shape half = blob({{0, -.34, corner},
                       {.1, -.38},
                       {.14, -.52},
                       {.2, -.5},
                       {.2, -.34},
                       {.45, -.3 - .1 * beat},
                       {.78, -.16 - .2 * beat},
                       {1, .12 - .34 * beat, corner},
                       {.7, .08 - .2 * beat},
                       {.4, .18 - .06 * beat},
                       {.16, .42},
                       {.03, .52, corner},
                       {.012, 1.1, corner},
                       {0, 1.1, corner}});
    // Both halves begin and end on x = 0, the mirror axis, so they meet there without a gap.
    Shape whole = together({half, mirrored(half, 0)});
    return moved(scaled(whole, {0, 0}, halfWidth, halfWidth), {centre.x, centre.y});
}

}  // namespace art
