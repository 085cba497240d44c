/*
 * Draws the harbour pieces: a trawler riding a swell, a red and white beacon, a lighthouse with
 * turning light, and a net that is lowered over a given area. The functions boat and beacon are
 * building blocks placed by a point and a size, without an outline; trawler and lighthouse are
 * finished symbols driven by phase. In contrast, net draws straight to a cairo context and takes
 * its shape from the size and how far it has been lowered.
 */
#include "media/parts/Motion.h"
#include "media/parts/Scales.h"
#include "media/parts/Water.h"
#include "media/slots/games/slot_delvarosk/Symbols.h"

namespace art::slot_delvarosk {

// The origin of the shapes is the point on the water, so the boat is scaled and rolled about it
// before being moved there. Moving earlier would swing the boat around the picture's corner.
void boat(Figure& figure, Point waterline, double size, double roll) {
    const auto laid = [&](const Shape& shape) { return moved(turned(scaled(shape, {0, 0}, size, size), {0, 0}, roll), waterline); };
    // Line widths given to drawn are not touched by laid and need their own factor of size. The
    // thickness of a wire is part of the shape and is scaled with it.
    figure.mark(drawn(laid(together({curve("-60,-40 -22,-94"), curve("-22,-94 58,-62")})), 0xd8e0e8, 1.2 * size));
    figure.add(matter::wood, laid(together({wire("-22,-30 -22,-96", 4.4), wire("-34,-78 -10,-78", 3), wire("30,-28 58,-64", 3.6)})), 0xe0a050);
    figure.add(matter::cloth, laid(blob("57,-62 | 66,-42 58,-32 49,-42")), 0x38b888);
    figure.add(matter::lacquer(2), laid(facet("14,-50 16,-78 29,-78 29,-50")), 0xffc020, painted(laid(plate(10, -80, 24, 8)), 0x202838));
    figure.add(matter::lacquer(2), laid(facet("-14,-26 -12,-60 34,-56 34,-22")), white, [&](cairo_t* c) {
        // The slope of .08 sets the windows nearly parallel to the roof, which drops 4 over a
        // length of 54.
        for (const double x : {-7., 6., 19.}) painted(laid(plate(x, -51 + x * .08, 10, 11, 2)), 0x40b8f0)(c);
    });
    figure.add(matter::lacquer(2), laid(wire("-17,-61 37,-57", 5)), 0x2858b0);
    // The hull comes after the mast and cabin, whose lower ends it covers.
    figure.add(matter::lacquered, laid(blob("-66,-44 | -20,-29 58,-26 | 54,4 | -44,4 | -58,-16")), 0xf02828,
               all({drawn(laid(curve("-66,-43 -20,-28 58,-25")), white, 8 * size), painted(laid(plate(-70, -6, 140, 12)), 0x202838)}));
    for (const double x : {-34., -12., 10., 32.}) figure.add(matter::cast(metal::gold), laid(ring({x, -16}, 4.6, 2.6)));
}

static void swell(Figure& figure, double y, double phase) {
    Line crest;
    // Nine points run from 8 to exactly 142, since 8 * 16.75 = 134. One wave is 10.7 * 2 * pi = 67
    // long, so about two fit across.
    for (double x = 8; x <= 142; x += 16.75) crest.emplace_back(x, y + 4 * std::sin(x / 10.7 + phase * fullTurn));
    // The lower points run from right to left, so the outline goes round the water without
    // crossing itself.
    figure.add(matter::glass, blob(joined({crest, "140,122 75,130 10,122"})), down(y, 130, {0x58e0f0, 0x1468c0}), drawn(curve(crest), white, 6));
}

void trawler(Figure& figure, double phase) {
    boat(figure, {76, 106}, 1.02, .05 + .09 * swing(phase, 2));
    // The swell is drawn over the boat and its crest moves around y 108, close to the waterline at
    // 106, so the bottom of the hull sinks into it.
    swell(figure, 108, phase);
    figure.outline({0x140c20, .95});
}

// The origin is the foot of the tower. The scene aims its sunbeam at the lantern by fixed numbers:
// with the foot at y 168 and size 1.36, the lantern's middle is 168 - 86 * 1.36 = 51, next to the
// glow at 50. Changing the shape here means checking those.
void beacon(Figure& figure, Point foot, double size) {
    const auto laid = [&](const Shape& shape) { return moved(scaled(shape, {0, 0}, size, size), foot); };
    figure.add(matter::enamel, laid(facet("-13,-74 13,-74 22,0 -22,0")), white, [&](cairo_t* c) {
        for (const double y : {-66., -34.}) painted(laid(facet({{-24, y + 8}, {24, y - 2}, {24, y + 14}, {-24, y + 24}})), 0xe82030)(c);
        painted(laid(together({plate(-5, -14, 10, 16, 4), plate(-3, -48, 6, 9, 3)})), 0x203050)(c);
    });
    figure.mark(laid(plate(-10, -96, 20, 20)), 0xfff4a0);
    figure.add(matter::lacquer(1.5), laid(together({plate(-19, -78, 38, 6, 2), plate(-11, -96, 2.4, 20), plate(8.6, -96, 2.4, 20),
                                                    wire("-18,-76 -18,-85 | 18,-85 | 18,-76", 1.6)})), 0x384868);
    figure.add(matter::lacquered, laid(together({blob("-15,-95 | -8,-104 0,-108 | 8,-104 15,-95 |"), disc({0, -110}, 2.6)})), 0xe82030);
}

// A lighthouse on its rock, with a wave breaking at its foot.
void lighthouse(Figure& figure, double phase) {
    // The tower leans about a point at its base, so the rock and the sea, drawn without leant,
    // stay level.
    const auto leant = [](const Shape& shape) { return turned(shape, {70, 118}, .1); };
    figure.add(matter::stone, blob("22,124 | 30,108 46,100 | 60,106 76,98 | 100,104 112,116 | 126,124 |"), down(98, 130, {0xb0a8b8, 0x484460}),
               leather({20, 96}, {130, 132}, 13, 0x181428, .8));
    figure.add(matter::enamel, leant(facet("58,42 84,42 92,110 50,110")), along({50, 0}, {92, 0}, {0xffffff, 0xf0f0f8, 0x9098b8}), [&](cairo_t* c) {
        for (const double y : {46., 70., 94.}) painted(leant(facet({{40, y + 7}, {100, y - 4}, {100, y + 8}, {40, y + 19}})), along({50, 0}, {92, 0},
                                                                                                              {0xff5050, 0xe01c2c, 0x901020}))(c);
        painted(leant(together({plate(64, 96, 12, 18, 6), plate(67, 62, 8, 11, 4)})), 0xffd060)(c);
    });
    figure.add(matter::lacquer(2), leant(together({plate(50, 38, 42, 7, 3), wire("52,38 52,28 | 90,28 | 90,38", 2)})), 0x384868);
    figure.mark(leant(plate(58, 16, 26, 23)), around({78, 28}, 18, {0xffffff, 0xfff090, 0xffb830}));
    figure.add(matter::lacquer(1), leant(together({plate(57, 16, 3, 23), plate(70, 16, 2.4, 23), plate(83, 16, 3, 23)})), 0x384868);
    figure.add(matter::lacquered, leant(together({blob("52,17 | 60,6 71,1 82,6 90,17 |"), disc({71, -1}, 3.4)})), 0xe82030);
    // One value lifts both the crests of the wave and the foam on them; separate values would let
    // the foam drift off the water.
    const double spray = 4 * pulse(phase, 2);
    figure.add(matter::glass, blob({{4, 124}, {12, 116 - spray}, {26, 112}, {36, 119}, {54, 121}, {74, 117 - spray * .5}, {92, 121}, {108, 117},
                                    {128, 114 - spray}, {145, 123}, {126, 131}, {102, 127}, {76, 133}, {48, 127}, {24, 131}}),
               down(108, 134, {0x78f0ff, 0x1878c8}));
    foam(figure, {{12, 114 - spray}, {26, 110 - spray}, {38, 120}, {56, 125}}, 7, 2);
    foam(figure, {{72, 119 - spray * .5}, {94, 125}, {112, 116 - spray}, {130, 112 - spray}}, 7, 5);
    // The outline is drawn before the light, so the soft beams get no dark edge.
    figure.outline({0x0c1028, .95});
    // The lamp is given where the lean has already put it: the upright lantern's middle at (71,
    // 27.5) comes to about (80, 28).
    const Point lamp{82, 28};
    for (const double side : {-1., 1.})
        figure.smudge(turned(facet({lamp + Point{side * 10, -5}, lamp + Point{side * 78, -22}, lamp + Point{side * 78, 20}, lamp + Point{side * 10, 5}}),
                             lamp, .12 * swing(phase, 2) - .06),
                      around(lamp, 78, {{0, {0xfffce0, .95}}, {.35, {0xffec90, .7}}, {1, {0xffe060, 0}}}), 1.6);
    figure.mark(disc(lamp, 9 + 2 * pulse(phase, 2)), around(lamp, 11, {{0, white}, {.5, {0xfff8c0, .9}}, {1, {0xffe880, 0}}}));
}

// The floats hang along the lower edge of the net, since its upper edge is out of sight.
void net(cairo_t* c, Size size, double lowered) {
    constexpr double mesh = 44;
    // The hem goes from 30 above the area at lowered 0 to 16 short of its bottom at lowered 1.
    const double hem = lerp(-30, size.h - 16, lowered);
    // Every knot comes from this function, measured upwards from the hem, so cords of neighbouring
    // cells meet. The middle hangs 12 lower than the sides, and the sway shifts with lowered. The
    // width must not be zero, as it divides x.
    const auto knot = [&](double x, double up) { return Point{x + 5 * std::sin(up / 50 + lowered * 7), hem - up + 12 * std::sin(pi * x / size.w) - 12}; };
    Line edge;
    // Running to size.w + mesh puts a knot at or beyond the right edge: a width of 100 gives 0,
    // 44, 88 and 132.
    for (double x = 0; x < size.w + mesh; x += mesh) edge.push_back(knot(x, 0));
    painted(facet(joined({edge, {{size.w + mesh, -60}, {0, -60}}})), {0x082838, .72})(c);
    std::vector<Shape> cords, knots;
    for (double up = 0; up < hem + mesh; up += mesh)
        for (double x = 0; x < size.w + mesh; x += mesh) {
            const Point middle = knot(x + mesh / 2, up + mesh / 2);
            // Joining the middle of a cell to its four corners gives the diagonal mesh.
            for (const Point to : {knot(x, up), knot(x + mesh, up), knot(x, up + mesh), knot(x + mesh, up + mesh)}) cords.push_back(curve({middle, to}));
            knots.push_back(together({disc(middle, 3.4), disc(knot(x, up), 3.4)}));
        }
    // The wide dark stroke goes under the narrow light one and leaves an edge of 1 on either side.
    drawn(together(cords), 0x382410, 4.6)(c);
    drawn(together(cords), 0xd8b878, 2.6)(c);
    painted(together(knots), 0xf0d8a0)(c);
    // The figure covers just a band from hem - 40 to hem + 50, so the rope, floats and drops must
    // stay within it.
    Figure figure(c, Area{0, hem - 40, size.w, 90});
    rope(figure, edge, 8);
    // Floats hang on odd knots, orange at 1, 5, 9 and pale at 3, 7. Drops fall from the even knots
    // between them.
    for (std::size_t i = 1; i < edge.size(); i += 2) {
        figure.add(matter::lacquered, oval(edge[i], 15, 11), i % 4 == 1 ? 0xff8a1e : 0xf4f4f8);
        // The remainder makes a drop start again after falling 22: for i = 1 the offset is 15 at
        // lowered 0 and 23 at lowered .5.
        drop(figure, edge[i - 1] + Point{0, 8 + std::fmod(double(i) * 7 + lowered * 60, 22)}, 13, 0x9feaff);
    }
    figure.canvas.put(c);
}

}  // namespace art::slot_delvarosk
