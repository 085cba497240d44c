/*
 * Builds cakes and pastry from shapes added to a Figure from back to front, with a material and a
 * paint for each layer, so the order of the calls decides what covers what. icing only returns a
 * shape, which the cakes and the gingerbread house add in their own colours, while cherry adds
 * itself to the figure. Nothing is kept between calls: the clock hands, wings, window glow and
 * peppermints follow from phase alone. The three full symbols finish with outline; clockCake,
 * which can be set at a chosen foot and size, does not call it.
 */
#include "media/parts/Gems.h"
#include "media/parts/Nameplate.h"
#include "media/parts/Motion.h"
#include "media/slots/games/slot_nistrell/Symbols.h"

namespace art::slot_nistrell {

// A rounded band with drops along it, joined into one shape so that they take one paint without
// seams. The drop lengths come from number * 2 % 5, which gives 0, 2, 4, 1, 3 and repeats. With
// drip = 18 they are 3.6, 9.36, 15.12, 6.48 and 12.24. The line of drops is inset by .3 * drip at
// both ends, so width must be more than .6 * drip.
Shape icing(Point from, double width, double drip) {
    std::vector<Shape> parts{plate(from.x, from.y, width, drip * .5, drip * .25)};
    int number = 0;
    for (const Point at : placesAlong({from + Point{drip * .3, drip * .3}, from + Point{width - drip * .3, drip * .3}}, drip * .66))
        parts.push_back(wire({at, at + Point{0, drip * (.2 + .16 * (number++ * 2 % 5))}}, drip * .5));
    return together(parts);
}

// The stalk starts at the centre and is added first, so the fruit covers its lower end. Its points
// and widths are multiples of radius and keep their proportions at other sizes.
void cherry(Figure& figure, Point centre, double radius) {
    figure.add(matter::leaf, strand({centre, centre + Point{.2, -1.5} * radius, centre + Point{1, -2.1} * radius}, radius * .22, radius * .16), 0x68b038);
    figure.add(matter::lacquered, disc(centre, radius), around(centre, radius, {0xff3850, 0xc00420}));
}

// The cake is designed with the middle of its foot at {0, 0} and upwards as negative y. laid
// scales about that point and then moves it to foot, so the cake stays on the ground whatever its
// size. With size .5 and foot {100, 200}, the cherry at y = -103 ends up at 148.5.
void clockCake(Figure& figure, Point foot, double size, double phase) {
    const auto laid = [&](const Shape& shape) { return moved(scaled(shape, {0, 0}, size, size), foot); };
    figure.add(matter::porcelain, laid(oval({0, -2}, 60, 6)), 0xd8f0ff);
    figure.add(matter::cloth, laid(plate(-50, -28, 100, 25, 5)), 0xf0b860, painted(laid(plate(-50, -12, 100, 4)), 0xe82850));
    figure.add(matter::wax, laid(icing({-52, -31}, 104, 13)), 0xff9ab8);
    figure.add(matter::lacquer(4), laid(plate(-28, -80, 56, 50, 3)), 0x985028);
    for (const double x : {-41., 41.}) {
        figure.add(matter::wax, laid(blob({{x - 9, -31, corner}, {x - 7, -41}, {x + 1, -52, corner}, {x + 7, -41}, {x + 9, -31, corner}})), 0xfffaf0);
        figure.add(matter::lacquered, laid(disc({x, -52}, 4.4)), 0xe81838);
    }
    figure.add(matter::wax, laid(blob("-33,-78 | -16,-88 0,-104 | 16,-88 33,-78 |")), 0xff78a8);
    figure.add(matter::wax, laid(icing({-34, -82}, 68, 9)), 0xfffaf0);
    figure.add(matter::lacquered, laid(disc({0, -103}, 6)), 0xe81838);
    const Point clock{0, -53};
    figure.add(matter::cast(metal::gold), laid(disc(clock, 21)));
    figure.add(matter::enamel, laid(disc(clock, 17)), 0xfffaf0, [&](cairo_t* c) {
        // Hours 0, 3, 6 and 9 leave no remainder and get the bigger dots.
        for (int hour = 0; hour < 12; hour++) painted(laid(disc(clock + dial(hour * pi / 6, 14), hour % 3 ? 1 : 1.8)), 0xe83868)(c);
    });
    // The long hand makes one full turn as phase goes from 0 to 1 and so ends where it began. The
    // short hand stands still, since it would otherwise jump back at the end of the loop.
    figure.mark(laid(together({wire({clock, clock + dial(1 + phase * fullTurn, 12)}, 2.2), wire({clock, clock + dial(-1, 8)}, 3)})), 0x401808);
}

// The upper floor of the clock tower: one great clock between chocolate and icing.
void towerCake(Figure& figure, double phase) {
    figure.add(matter::lacquer(6), plate(27, 50, 96, 70, 6), along({27, 0}, {123, 0}, {0xc87840, 0x8c4820, 0x50240c}));
    for (const double x : {27., 109.}) figure.add(matter::wax, plate(x, 52, 14, 70, 7), 0xffd8e4,
                                                  drawn(rungs({{x + 7, 50}, {x + 7, 122}}, 22, 22, 7, .5), 0xff4880, 4));
    figure.add(matter::wax, blob("12,54 | 34,36 56,24 75,3 | 94,24 116,36 138,54 |"), down(3, 54, {0xffb0d0, 0xff5c98, 0xd82c70}));
    // The band spans y from 45 to 54 and hides the lower edge of the roof at 54, with its drops
    // hanging over the chocolate. It must therefore come after the roof.
    figure.add(matter::wax, icing({10, 45}, 130, 18), 0xfffcf4);
    cherry(figure, {75, 10}, 10);
    const Point clock{75, 77};
    figure.add(matter::forged(metal::gold, 4), disc(clock, 39));
    figure.add(matter::enamel, disc(clock, 32), around(clock - Point{8, 10}, 46, {0xffffff, 0xfff4dc, 0xf0d0a0}), [&](cairo_t* c) {
        for (int hour = 0; hour < 12; hour++)
            painted(disc(clock + dial(hour * pi / 6, 25), hour % 3 ? 2 : 4), hour % 3 ? 0x9c5030 : 0xe82860)(c);
    });
    figure.add(matter::lacquered, strand({clock, clock + dial(-1, 17)}, 7, 5), 0x582010);
    figure.add(matter::lacquered, strand({clock, clock + dial(.9 + phase * fullTurn, 24)}, 5.4, 3.4), 0x582010);
    figure.add(matter::cast(metal::gold), disc(clock, 4.6));
    nameplate(figure, "WILD", wildGreen, metal::gold, {75, 120});
    figure.outline({0x240c04, .95});
}

void creamSwan(Figure& figure, double phase) {
    const Paint cream = down(12, 110, {0xffffff, 0xfff0d0});
    figure.add(matter::porcelain, oval({76, 116}, 64, 12), 0x58c8f0, drawn(oval({76, 116}, 58, 9), white, 2));
    // A wing of baked plumes, each in a line of icing.
    const auto wing = [&](Point root, double turn, Colour pastry) {
        for (int i = 4; i >= 0; i--) {
            const double angle = turn - .2 * pulse(phase, 2) - .78 + i * .27, reach = 72 - i * 7.;
            const Point tip = polar(root, angle, reach);
            const Shape plume = blob({{root, corner}, polar(root, angle - .34, reach * .62), polar(tip, angle - 1.7, 7), tip, polar(tip, angle + 1.7, 8),
                                      polar(root, angle + .3, reach * .6)});
            figure.add(matter::hide, plume, along(root, tip, {{0, pastry * .8}, {.6, pastry}, {1, mix(pastry, 0xfff0c0, .6)}}), drawn(plume, 0xfffcf0, 3));
        }
    };
    wing({62, 68}, -.4, 0xd08838);
    for (const Point at : Line("120,80 104,74 86,70 68,74 54,82"))
        figure.add(matter::wax, blob({at + Point{-13, 14}, at + Point{-10, -4}, {at + Point{8, -18}, corner}, at + Point{12, 0}, at + Point{10, 14}}), cream);
    // The head nods on the same pulse as the wings. nod goes into the beak, the eye, the head and
    // the upper two points of the neck, while its lower points stay put, so the neck bends and
    // remains joined to the body. A new part of the head needs nod as well.
    const double nod = 4 * pulse(phase, 2);
    figure.add(matter::lacquer(1.5), moved(facet("26,18 7,33 29,29"), {0, nod}), 0xff6890);
    figure.add(matter::wax, together({strand({{46, 98}, {32, 76}, {48, 46}, {52, 20 + nod}, {36, 16 + nod}}, 25, 12), oval({33, 21 + nod}, 11, 9, -.5)}), cream,
               drawn(curve({{44, 96}, {32, 76}, {48, 46}, {52, 24 + nod}}), {0xd8b888, .6}, 1.3));
    figure.mark(disc({32, 19 + nod}, 2.4), 0x401808);
    // Covers the lower end of the neck and the feet of the cream puffs.
    figure.add(matter::hide, blob("26,88 | 76,92 132,84 | 120,108 78,118 38,110"), down(86, 118, {0xf8c868, 0xb86c20}));
    wing({66, 92}, -.05, 0xf8c060);
    figure.outline({0x301408, .95});
}

void gingerbreadHouse(Figure& figure, double phase) {
    const Colour glow = mix(0xffc838, 0xfffce0, pulse(phase, 3));
    // The chimney comes first, so that the wall and the icing on the roof hide its lower end.
    figure.add(matter::cloth, plate(98, 22, 16, 36, 2), 0xb86828);
    figure.add(matter::wax, icing({95, 18}, 22, 9), white);
    figure.add(matter::stone, facet("28,122 28,68 75,22 122,68 122,122"), down(22, 122, {0xf0a850, 0xc06c24}));
    for (const double x : {36., 95.})
        figure.mark(painted(plate(x, 82, 19, 20, 3), glow,
                            drawn(together({plate(x, 82, 19, 20, 3), curve({{x + 9.5, 82}, {x + 9.5, 102}}), curve({{x, 92}, {x + 19, 92}})}), white, 3)));
    figure.add(matter::lacquer(2), plate(62, 84, 26, 44, 12), 0x602810, drawn(plate(62, 84, 26, 44, 12), 0xff9ab8, 5));
    figure.add(matter::wax, heart({75, 59}, 12 + 3 * pulse(phase, 2)), 0xf02850);
    figure.add(matter::wax, wire("14,74 75,16 | 136,74", 15), white);
    constexpr std::uint32_t drops[] = {0x38d060, 0xf03050, 0xffc820, 0x38a0ff};
    int number = 0;
    // Beads 10.8 across at steps of 16.3 leave gaps between them, and the colours repeat after
    // four.
    for (const Point at : placesAlong("16,70 75,14 | 134,70", 16.3)) bead(figure, at, 5.4, drops[number++ % 4]);
    // This snow lies over the foot of the door, which reaches below the wall, from y = 122 to 128.
    figure.add(matter::wax, wire("16,123 46,121 75,125 104,121 134,123", 11), white);
    for (const double x : {19., 131.}) peppermint(figure, {x, 111}, 12, phase * fullTurn);
    figure.outline({0x2c1004, .95});
}

}  // namespace art::slot_nistrell
