/*
 * Draws the honey and garden symbols, and the honeycomb and honey shapes that the rest of the game
 * shares. combCell and honeyRun return bare shapes, and honey fills a given shape with the amber
 * gradient, so callers can combine them freely. The symbols build up from back to front and draw
 * their outline last, around the finished picture. bearFeasts puts two of these symbols together
 * at fixed phases and pours honey over them.
 */
#include "media/parts/Cheering.h"
#include "media/parts/Cloth.h"
#include "media/parts/Eyes.h"
#include "media/parts/Fur.h"
#include "media/parts/Motion.h"
#include "media/parts/Plants.h"
#include "media/slots/games/slot_hollomere/Symbols.h"

namespace art::slot_hollomere {

// The points lie at the radius and the notches at .866 of it, the cosine of 30 degrees. That is
// just where the sides of a regular hexagon have their middles, so the star's edges become
// straight.
Shape combCell(Point middle, double radius) { return star(middle, 6, radius, radius * .866); }

Shape honeyRun(const Line& edge, double width) {
    std::vector<Shape> run{wire(edge, width)};
    for (int i = 0; const Point at : placesAlong(edge, width * 1.7)) {
        // The remainder is taken before the factor .34, so the drops run through 2, 4, 1, 3, 0 and
        // then repeat. At width 10 they are 12.8, 19.6, 9.4, 16.2 and 6 long: uneven, but the same
        // at each drawing.
        const Point end = at + Point{0, width * (.6 + ++i * 2 % 5 * .34)};
        run.push_back(together({wire({at, end}, width * .56), disc(end, width * .38)}));
    }
    return together(run);
}

// Top and bottom place the gradient and do not cut the shape.
void honey(Figure& figure, const Shape& shape, double top, double bottom) { figure.add(matter::gem, shape, down(top, bottom, {0xffe860, 0xffa810, 0xe87804})); }

void bearCub(Figure& figure, double phase) {
    // Coat and pelt are laid out for the whole bear and shared by its parts, so light and hair run
    // on from body to head.
    const Paint coat = around({66, 40}, 86, {0xe8a060, 0xb86830, 0x743818});
    const Drawing pelt = hairs(420, {10, 4}, {140, 132}, {.colours = {0xffc888, 0x58280c}, .direction = awayFrom({75, 66})});
    figure.add(matter::fur, blob("26,130 | 34,98 75,84 116,98 124,130 |"), coat, pelt);
    figure.addPair(matter::fur, disc({37, 24 - 2 * pulse(phase, 2)}, 18), coat, painted(disc({39, 27}, 10), 0xffc0a0));
    figure.add(matter::fur, blob("75,14 108,25 123,60 110,90 75,101 40,90 27,60 42,25"), coat, pelt);
    // The tongue comes before the muzzle, which hides its upper end.
    figure.add(matter::wax, oval({82, 90}, 8, 9 + 3 * pulse(phase, 2), -.3), 0xff6888);
    figure.add(matter::fur, blob("75,52 92,60 97,77 86,86 75,83 64,86 53,77 58,60"), 0xffe8c0);
    figure.add(matter::lacquered, blob("64,62 75,58 86,62 75,73"), 0x30181c);
    figure.mark(drawn(together({curve("75,72 75,79"), curve("60,77 67,83 75,79 | 83,83 90,77")}), 0x30181c, 1.9));
    for (const double x : {54., 96.})
        roundEye(figure, {.centre = {x, 51}, .radius = 7.4, .bright = 0x985018, .dark = 0x180804, .lid = 0xc07838, .pupil = .66,
                          .closed = moment(phase, .5, .3)});
    figure.add(matter::lacquer(3), turned(plate(44, 103, 62, 26, 7), {75, 116}, -.06), 0xffe890, [](cairo_t* c) {
        for (int i = 0; i < 12; i++) painted(combCell({47 + i * 5.8, i % 2 ? 121. : 111.}, 5.4), 0xf09008)(c);
    });
    // The paws come after the honeycomb, so that they hold it.
    figure.addPair(matter::fur, oval({39, 114}, 14, 12, .3), coat, drawn(together({curve("45,109 52,110"), curve("44,117 52,118")}), 0x481c08, 1.6));
    figure.outline({0x280c04, .95});
}

void honeyJar(Figure& figure, double phase) {
    // Cloth, checks, ribbon and bow all subtract this lift. One without it would stay behind when
    // the lid rises.
    const double lift = 5 * pulse(phase, 2);
    figure.add(matter::glass, blob("48,34 | 102,34 | 104,46 121,64 122,104 106,128 | 44,128 | 28,104 29,64 46,46"),
               around({68, 88}, 62, {0xffe858, 0xffa010, 0xc05404}),
               drawn(curve("41,62 36,82 39,106"), {0xffffff, .75}, 4.4));
    figure.add(matter::paper, combCell({77, 92}, 27), 0xfff8e4, drawn(combCell({77, 92}, 23), 0xe02840, 1.8));
    workerBee(figure, {77, 96}, 1.45, -.2);
    figure.add(matter::cloth, moved(blob("46,14 75,7 104,14 107,32 | 120,50 | 102,48 90,57 75,50 60,57 48,48 30,50 | 43,32 |"), {0, -lift}),
               white, [&](cairo_t* c) {
        for (double offset = 4; offset < 130; offset += 14)
            all({painted(plate(offset, 0, 7, 70), {0xe01830, .6}), painted(plate(0, offset - lift, 150, 7), {0xe01830, .6})})(c);
    });
    figure.add(matter::silk, moved(wire("43,32 75,36 107,32", 4.4), {0, -lift}), 0x28a858);
    bow(figure, {92, 35 - lift}, 13, 0x30b860);
    figure.outline({0x381004, .95});
}

// The bear cub beside a honey jar that has tipped over.
void bearFeasts(Figure& figure) {
    zoomed(figure, {75, 66}, {212, 168}, 1.6, [](Figure& figure) { bearCub(figure, .25); });
    figure.stamp([](cairo_t* c) {
        // The calls act on the jar from the last to the first: its middle, 75,70, goes to the
        // origin, is shrunk and tipped to the left, and then set at 158,274. The middle of the
        // jar's mouth lands near 135,256, beside the start of the spilt honey.
        cairo_translate(c, 158, 274);
        cairo_rotate(c, -.9);
        cairo_scale(c, .82, .82);
        cairo_translate(c, -75, -70);
        Figure jar(c, Area{-10, -10, 170, 150});
        honeyJar(jar, 0);
        jar.canvas.put(c);
    });
    honey(figure, blob("98,262 112,252 122,268 118,290 128,312 100,330 64,322 70,304 92,296"), 250, 330);
}

void sunflower(Figure& figure, double phase) {
    const Point heart{75, 62};
    for (const double side : {-1., 1.}) greenLeaf(figure, {75, 112}, {75 + side * 66, 116}, 14, summerGreen, side * 4);
    // The back row is half a step round, so its petals show in the gaps of the front row.
    for (const double row : {.5, 0.})
        for (int i = 0; i < 13; i++) {
            const Point tip = polar(heart, (i + row + .5 * swing(phase)) * fullTurn / 13, row > 0 ? 58 : 55);
            figure.add(matter::petal, leaf(between(heart, tip, .25), tip, 9),
                       around(heart, 60, row > 0 ? Tones{0xb84804, 0xffb414} : Tones{0xe87808, 0xffd020, 0xfff060}));
        }
    figure.add(matter::fur, disc(heart, 27), around(heart, 27, {0x2c1004, 0x70340c}), [&](cairo_t* c) {
        // Each seed turns by the golden angle, and its distance grows with the root of its number,
        // which spreads the seeds evenly. Seed 109 is 26.1 from the middle, just inside the disc
        // of 27.
        for (int seed = 4; seed < 110; seed++) painted(disc(polar(heart, seed * 2.39996, 2.5 * std::sqrt(seed)), 1.5), seed > 70 ? 0xf0a830 : 0xa86020)(c);
    });
    figure.outline({0x381802, .95});
}

void honeyDipper(Figure& figure, double phase) {
    const auto laid = [](const Shape& shape) { return turned(shape, {56, 62}, -.6); };
    const Paint beech = down(10, 96, {0xfff0d0, 0xe0b078});
    for (const Point at : Line("98,112 122,112 110,91")) {
        figure.add(matter::lacquer(3), combCell(at, 15), 0xfff0a8);
        honey(figure, combCell(at, 10.5), at.y - 10, at.y + 10);
    }
    figure.add(matter::wood, laid(together({strand("30,62 140,62", 9, 12), disc({144, 62}, 8.4)})), beech);
    // The outer rings come first and are shorter: 20.8 long at 24 from the middle, against 40 at
    // the middle itself.
    for (const double x : {-24., 24., -12., 12., 0.}) figure.add(matter::wood, laid(wire({{54 + x, 42 + x * x / 60}, {54 + x, 82 - x * x / 60}}, 9.4)), beech);
    // Not turned with the dipper, because honey hangs straight down.
    honey(figure, together({blob("26,74 44,72 66,70 84,60 82,76 64,90 54,102 44,92 30,86"),
                            strand("54,94 53,108 54,122", 11, 6 + 3 * pulse(phase, 2)), oval({52, 123}, 30 + 3 * pulse(phase), 7)}), 60, 132);
    figure.outline({0x381802, .95});
}

}  // namespace art::slot_hollomere
