/*
 * Imitates yarn, felt and thread in two ways. Stitches and fuzz return a Drawing to lay over a
 * shape as its details, while the others add their parts straight to a figure. Where chance is
 * used, a seeded generator is started anew for each drawing, so a picture that is drawn again
 * keeps its hairs in place.
 */
#include "media/parts/Wool.h"

#include "media/paint/Noise.h"

namespace art {

Drawing stitches(const Area& over, double size, Colour shade, double bow) {
    return [=](cairo_t* c) {
        const double height = size * .8, half = over.w / 2;
        // The sag is 0 in the middle and `bow` at both ends. With a width of 100 and a bow of 6, a
        // point 75 from the left sinks by 1.5.
        const auto sag = [&](double x) { return bow * std::pow((x - over.x - half) / half, 2); };
        // The group keeps the clearing below to the shade alone; without it the stroke would also
        // erase the painted shape.
        cairo_push_group(c);
        filled(shade)(c);
        // Starts higher by the bow, since the sag would otherwise leave the upper corners without
        // stitches.
        for (double y = over.y - bow - height; y < over.y + over.h + height; y += height)
            for (double x = over.x; x < over.x + over.w; x += size)
                for (const double side : {-1., 1.}) {
                    const double foot = x + size / 2, top = foot + side * size * .36;
                    cairo_move_to(c, top, y + sag(top));
                    cairo_line_to(c, foot + side * size * .1, y + height * .95 + sag(foot));
                }
        cairo_set_line_cap(c, CAIRO_LINE_CAP_ROUND);
        cairo_set_line_width(c, size * .42);
        cairo_set_operator(c, CAIRO_OPERATOR_CLEAR);  // clears the places of the yarn, so that only the gaps are dark
        cairo_stroke(c);
        cairo_pop_group_to_source(c);
        cairo_paint_with_alpha(c, .5);
    };
}

Drawing fuzz(const Area& over, Colour light, int seed) {
    return [=](cairo_t* c) {
        SeededRandom random(seed);
        // The count follows the area: 140 by 100 gives 1000 hairs.
        for (int i = 0; i < int(over.w * over.h / 14); i++) {
            const Point at{random.between(over.x, over.x + over.w), random.between(over.y, over.y + over.h)};
            drawn(curve({at, polar(at, random.between(0, 2 * pi), 3.4)}), alpha(i % 2 ? light : black, .1), .9)(c);
        }
    };
}

void seam(Figure& figure, const Line& line, Colour thread, double length) {
    const Line ends = placesAlong(line, length);
    // Points are used in pairs, so the stretch from the second to the third stays open as the gap
    // between stitches. An odd last point is left out, and an empty list adds nothing.
    for (std::size_t i = 0; i + 1 < ends.size(); i += 2) figure.add(matter::wax, wire({ends[i], ends[i + 1]}, 2.2), thread);
}

void sewnButton(Figure& figure, Point centre, double radius, Colour colour, Colour thread, double turn) {
    figure.add(matter::lacquered, disc(centre, radius),
               around(centre - Point{radius * .3, radius * .4}, radius * 1.6, {{0, mix(colour, white, .3)}, {.5, colour}, {1, colour * .5}}),
               drawn(disc(centre, radius * .7), alpha(colour * .3, .7), radius * .14));
    std::vector<Point> holes;
    // The holes are a quarter turn apart, so holes i and i + 2 face each other and the two threads
    // below form a cross.
    for (int i = 0; i < 4; i++) holes.push_back(polar(centre, turn + pi / 4 + i * pi / 2, radius * .36));
    for (const Point hole : holes) figure.mark(disc(hole, radius * .15), colour * .2);
    for (int i = 0; i < 2; i++) figure.mark(wire({holes[i], holes[i + 2]}, radius * .12), thread);
    figure.mark(oval(centre + Point{-radius * .4, -radius * .52}, radius * .26, radius * .16, -.6), {0xffffff, .85});
}

void pompom(Figure& figure, Point centre, double radius, const Hue& wool, int seed) {
    SeededRandom random(seed);
    figure.add(matter::fur, disc(centre, radius * .86), wool.deep);
    for (int i = 0; i < 150; i++) {
        // The square root spreads the tips evenly over the disc instead of crowding them in the
        // middle, and 2.4 radians is close to the golden angle, so no spokes appear. Going inwards
        // lets the middle strands cover the roots of the outer ones.
        const double far = std::sqrt((149 - i) / 150.) * radius, angle = i * 2.4;  // from the rim inwards
        const Point tip = polar(centre, angle, far);
        // Strands towards the upper left are lighter: a tip straight up at the rim gets about .9,
        // one straight down about .1, before chance changes it.
        const double light = std::clamp(.5 - ((tip.x - centre.x) * .42 + (tip.y - centre.y) * .66) / radius * .6, 0., 1.) * random.between(.75, 1.1);
        drawn(curve({polar(centre, angle, far * .6), tip}),
              light < .5 ? mix(wool.deep, wool.body, 2 * light) : mix(wool.body, wool.light, 2 * light - 1), radius * .13)(figure.canvas);
    }
}

void yarnBall(Figure& figure, Point centre, double radius, const Hue& wool, double turn) {
    const Paint round = around(centre - Point{radius * .35, radius * .45}, radius * 1.5, {{0, wool.light}, {.5, wool.body}, {1, wool.deep}});
    const double thread = radius * .13;
    const auto wound = [&](double angle, double from, double to) {
        return [=](cairo_t* c) {
            for (double at = from; at <= to; at += thread * 1.15) {
                const Shape strand = turned(curve({centre + Point{-radius * 1.1, at + radius * .1}, centre + Point{0, at * 1.25},
                                                   centre + Point{radius * 1.1, at + radius * .1}}), centre, angle);
                // The dark stroke is about twice as wide as the bright one on it, which leaves a
                // shadow on both sides of the thread.
                drawn(strand, alpha(wool.deep, .85), thread * 1.2)(c);
                drawn(strand, mix(wool.body, wool.light, .55), thread * .62)(c);
            }
        };
    };
    figure.add(matter::knitted, disc(centre, radius), round, wound(turn + .5, -radius, radius));
    for (const auto& [angle, lean] : {std::pair{-.7, .0}, {1.4, .25}}) {
        const Shape band = turned(oval(centre + Point{0, radius * lean}, radius * .99, radius * .44), centre, turn + angle);
        // The band's oval can reach past the ball, so it is clipped to the ball's disc.
        figure.add(matter::knitted, clipped(disc(centre, radius), painted(band, round, wound(turn + angle, -radius * .6, radius * .8))));
    }
}

}  // namespace art
