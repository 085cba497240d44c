/*
 * Paints horses by layering shapes from back to front, since later shapes cover the roots and
 * joints of earlier ones. A `Placement` turns unplaced coordinates into figure coordinates, and
 * lengths that don't pass through it are multiplied by `put.size`. The head alone, the head with
 * its neck, and the rearing horse all end in the same face routine. The rearing horse gives it a
 * smaller, tilted placement derived from its own.
 */
#include "media/parts/Horses.h"

#include "media/paint/Clay.h"
#include "media/parts/Eyes.h"
#include "media/parts/Fur.h"

namespace art {

// Mirrors and scales first, then turns around the origin, then moves to `at`. With `at` = (100,
// 50), size 2, no turn and mirrored, (10, 5) becomes (-20, 10) and lands on (80, 60). The turn
// changes sign when mirrored, so that the result is a true mirror image.
Point Placement::operator()(double x, double y) const {
    const double side = mirrored ? -1 : 1;
    const Point flat = Point{x * side, y} * size;
    return polar(at, angleOf({0, 0}, flat) + turn * side, distance({0, 0}, flat));
}

// Has to apply the same steps in the same order as the overload for points. Drawings mix the two,
// and their parts would come apart if one changed alone.
Shape Placement::operator()(const Shape& shape) const {
    const double side = mirrored ? -1 : 1;
    return moved(turned(scaled(shape, {0, 0}, side * size, size), {0, 0}, turn * side), at);
}

// Runs from the last root back to the first, so that locks near the start of `crest` lie on top.
// Roots stand .9 of a width apart, which makes neighbours overlap. The sines of the index vary
// length (by up to 18 %) and direction without random numbers, so a lock keeps its look from one
// frame to the next.
static void flyingMane(Figure& figure, const Horse& horse, const Placement& put, const Line& crest, double length, double width) {
    const Line roots = placesAlong(crest, width * .9);
    for (std::size_t i = roots.size(); i-- > 0;) {
        const double reach = length * (1 + .18 * std::sin(double(i) * 2.4)), lift = -.32 + .2 * std::sin(double(i) * 1.7) - .25 * horse.wind;
        const Point root = roots[i], tip = polar(root, pi - lift, reach);
        const Colour dark = i % 2 ? horse.mane.deep : mix(horse.mane.deep, horse.mane.body, .5);
        lock(figure, {put(root.x, root.y), put(tip.x, tip.y), width * put.size, (put.mirrored ? -1 : 1) * (5 + 4 * horse.wind) * put.size * width / 9, dark,
                      i % 2 ? horse.mane.body : horse.mane.light});
    }
}

// The gradient is fixed to the placement and not to a shape, so neck and face, painted separately
// with the same `put`, blend without a seam.
static Paint coatOf(const Horse& horse, const Placement& put) {
    return along(put(10, -20), put(-10, 100), {{0, horse.coat.light}, {.45, horse.coat.body}, {1, horse.coat.deep}});
}

void horsesFace(Figure& figure, const Horse& horse, const Placement& put) {
    const auto& [light, body, deep] = horse.coat;
    const Paint coat = coatOf(horse, put);
    // The far ear is drawn first.
    for (const auto& [root, tip] : {std::pair{Point{10, -2}, Point{16, -30}}, {{-2, 0}, {-4, -32}}}) {
        const bool far = root.x > 5;
        figure.add(matter::hide, leaf(put(root.x, root.y + 4), put(tip.x, tip.y), 7.4 * put.size), far ? deep : body,
                   painted(leaf(put(root.x + 1, root.y - 2), put(tip.x, tip.y + 5), 3.4 * put.size), mix(deep, 0xc07880, .45)));
    }
    const double gape = .26 * horse.gape;
    // Cavity, tongue, teeth and lower jaw are painted before the skull, which then covers the
    // hinge at (14, 62). The jaw and tongue turn around that hinge by `gape`, at most .26 for an
    // input of 1, while the teeth stay with the upper jaw.
    if (gape > 0) {
        // Turns a single point around the hinge, because the cavity joins two fixed corners to two
        // that drop with the jaw.
        const auto dropped = [&](double x, double y) { return polar({14, 62}, angleOf({14, 62}, {x, y}) + gape, distance({14, 62}, {x, y})); };
        figure.mark(put(facet({{36, 66}, {72, 78}, dropped(64, 84), dropped(40, 84)})), 0x7a1824);
        figure.mark(put(turned(oval({50, 82}, 12, 4.4, .34), {14, 62}, gape)), 0xe86878);
        for (const double x : {60., 66.}) figure.mark(put(turned(plate(x, 73, 5.4, 8, 2), {x, 73}, .4)), 0xfff4dc);
        figure.add(matter::hide, put(turned(blob("10,56 34,76 50,84 62,83 | 67,88 60,95 46,94 28,87 6,74"), {14, 62}, gape)), mix(body, horse.muzzle, .45));
    }
    const Shape skull = put(blob("-8,4 2,-6 16,-2 28,14 42,32 58,48 72,62 77,73 72,82 62,82 50,77 38,76 24,76 6,68 -8,50 -12,26"));
    Clay(figure).mass(skull, .5).swell(put(oval({6, 46}, 19, 20)), 5 * put.size).swell(put(oval({22, 14}, 9, 6, .9)), 3 * put.size)
        .swell(put(oval({66, 68}, 10, 9)), 3 * put.size)
        .crease(drawn(put(together({curve("20,62 34,56 48,62"), curve("26,34 42,50 56,60")})), white, 2.4 * put.size), 2 * put.size, 1)
        .finish(matter::hide, all({filled(coat), painted(put(oval({72, 76}, 26, 21)), around(put(72, 76), 25 * put.size, {{0, horse.muzzle},
                                                                                                                          {.5, alpha(horse.muzzle, .8)},
                                                                                                                          {1, alpha(horse.muzzle, 0)}}))}));
    figure.mark(put(oval({69, 65}, 3.6, 5.4, .5)), mix(horse.muzzle, black, .75));
    figure.mark(drawn(put(curve("63,62 68,57 74,62")), alpha(light, .6), 1.6 * put.size));
    // The line of the closed lips would cross the open cavity, so it is left out as soon as the
    // mouth opens.
    if (gape == 0) figure.mark(drawn(put(curve("72,78 62,77 54,72")), mix(horse.muzzle, black, .6), 1.8 * put.size));
    eyeIn(figure, {.centre = put(19.5, 22.5), .radius = 5.2 * put.size, .bright = 0xc87828, .dark = 0x2a1008, .lid = body, .rim = 0x180c10, .pupil = .6,
                   .rimWidth = 1.6 * put.size}, put(almond({28, 27}, {11, 21}, 6.4, 4.4)));
    figure.mark(drawn(put(curve("9,17 18,12.5 28,20")), alpha(deep * .6, .8), 2.4 * put.size));
    for (int i = 0; i < 4; i++)  // the forelock
        lock(figure, {put(2 + i * 2, -6), put(-18 + i * 13, 14 + i * 3 - 8 * horse.wind), 4.6 * put.size, 3 * put.size, horse.mane.deep,
                      i % 2 ? horse.mane.light : horse.mane.body});
}

// The mane goes first so that the neck hides its roots, and the face last so that it covers the
// upper end of the neck.
void horseHead(Figure& figure, const Horse& horse, const Placement& put) {
    const Shape neck = put(blob("2,-2 -22,-2 -50,18 -72,54 -86,100 -92,150 | 26,150 | 22,112 6,80 2,50"));
    flyingMane(figure, horse, put, "-8,-4 -34,6 -58,30 -76,66 -86,104", 46, 10);
    Clay(figure).mass(neck, .45).crease(drawn(put(together({curve("-6,58 -22,92 -26,140"), curve("-30,30 -46,74 -54,130")})), white, 5 * put.size), 3, 2)
        .finish(matter::hide, filled(coatOf(horse, put)));
    horsesFace(figure, horse, put);
}

// Uses the coordinates of `horsesFace`, so it needs the same placement, and has to be called after
// the face to lie on top of it.
void bridle(Figure& figure, const Placement& put, Colour leather, const Tones& metal) {
    figure.add(matter::lacquer(1.2 * put.size), put(together({strand("-6,14 8,40 46,76", 5.4, 5.4), strand("44,34 42,54 46,77", 5.4, 5.4),
                                                              strand("-8,12 10,10 26,12", 5, 5)})), leather);
    figure.add(matter::cast(metal), put(together({disc({46, 76}, 5.4), disc({7, 39}, 4.6), disc({-6, 13}, 4.2)})));
}

void rearingHorse(Figure& figure, const Horse& horse, const Placement& put, const Drawing& markings) {
    const auto& [light, body, deep] = horse.coat;
    const Paint coat = along(put(40, 30), put(90, 130), {{0, light}, {.45, body}, {1, mix(body, deep, .7)}}), far = mix(body, deep, .8);
    // `b` holds four joints from the body down to the foot, and `widths` the thickness at each.
    // The discs fill the wedges that would open where two straight strands meet at an angle.
    const auto leg = [&](const Line& b, const std::array<double, 4>& widths) {
        return put(together({disc(b[0], widths[0] * .5), strand({b[0], between(b[0], b[1], .5), b[1]}, widths[0], widths[1]), disc(b[1], widths[1] * .5),
                             strand({b[1], b[2]}, widths[1], widths[2]), disc(b[2], widths[2] * .54), strand({b[2], b[3]}, widths[2] * .9, widths[3]),
                             disc(b[3], widths[3] * .5)}));
    };
    // Both points repeat the last two joints of a leg, so a change to a leg must be made in its
    // `hoof` call too. The hoof is laid out along the line between them: `out` goes on past the
    // foot, `aside` across it.
    const auto hoof = [&](Point fetlock, Point foot) {
        const double angle = angleOf(fetlock, foot);
        const auto at = [&](double out, double aside) { return polar(polar(foot, angle, out), angle + pi / 2, aside); };
        figure.add(matter::horn, put(blob({{at(0, -3.4), corner}, {at(0, 3.4), corner}, {at(7, 5), corner}, {at(7.6, 0)}, {at(7, -5), corner}})), 0x44363e);
    };
    for (int i = 0; i < 6; i++)  // the tail
        lock(figure, {put(24, 78), put(-2 + i * 3., 96 + i * 6. - 5 * horse.wind), 5.4 * put.size, (put.mirrored ? 1 : -1) * 7 * put.size, horse.mane.deep,
                      i % 2 ? horse.mane.light : horse.mane.body});
    figure.add(matter::hide, leg({{48, 92}, {64, 101}, {50, 114}, {57, 123}}, {24, 12, 7, 6}), far);
    figure.add(matter::hide, leg({{88, 66}, {112, 56}, {122, 70}, {115, 79}}, {17, 9, 6.4, 5.4}), far);
    hoof({50, 114}, {57, 123});
    hoof({122, 70}, {115, 79});
    flyingMane(figure, horse, put, "80,13 70,24 63,38 58,50", 24, 5.4);
    const Shape trunk = put(blob("84,12 72,26 62,46 44,64 27,73 18,87 22,103 38,109 54,101 66,91 82,84 95,72 100,56 98,42 94,32"));
    // The near legs join the trunk in one piece of clay, so that they share its shading, while the
    // far legs were added earlier as flat, darker shapes. An empty `markings` is replaced by a
    // drawing that does nothing.
    Clay(figure).mass(trunk, .55).mass(leg({{36, 90}, {52, 102}, {34, 114}, {42, 124}}, {30, 13, 7.6, 6.4}), .8)
        .mass(leg({{88, 68}, {114, 74}, {111, 91}, {102, 95}}, {19, 10, 7, 6}), .8).swell(put(oval({36, 90}, 17, 15)), 5 * put.size).swell(put(oval({84, 66},
                                                                                                              13, 15)), 4 * put.size)
        .crease(drawn(put(together({curve("70,56 74,70 68,84"), curve("54,74 52,88 56,98"), curve("84,32 82,46 88,58")})), white, 2 * put.size), 2 * put.size,
                1.2)
        .finish(matter::hide, all({filled(coat), markings ? markings : Drawing([](cairo_t*) {})}));
    hoof({34, 114}, {42, 124});
    hoof({111, 91}, {102, 95});
    // The tilt of -.12 needs no sign for the mirrored case, as `Placement` flips the whole turn
    // itself.
    horsesFace(figure, horse, {put(85, 16), put.size * .44, put.turn - .12, put.mirrored});
}

}  // namespace art
