#include "media/parts/BeastHead.h"
#include "media/parts/Cheering.h"
#include "media/parts/Cloth.h"
#include "media/parts/Motion.h"
#include "media/parts/Plants.h"
#include "media/slots/games/slot_hollomere/Symbols.h"

namespace art::slot_hollomere {

Shape combCell(Point middle, double radius) { return star(middle, 6, radius, radius * .866); }

Shape honeyRun(const Line& edge, double width) {
    std::vector<Shape> run{wire(edge, width)};
    for (int i = 0; const Point at : placesAlong(edge, width * 1.7)) {
        const Point end = at + Point{0, width * (.6 + ++i * 2 % 5 * .34)};
        run.push_back(together({wire({at, end}, width * .56), disc(end, width * .38)}));
    }
    return together(run);
}

void honey(Figure& figure, const Shape& shape, double top, double bottom) { figure.add(matter::gem, shape, down(top, bottom, {0xffe860, 0xffa810, 0xe87804})); }

void bearCub(Figure& figure, double phase) {
    const Colour coat = 0xc06c30;
    const double munch = pulse(phase, 2);
    Sculpture sculpture;
    sculpture.mass(finish::fur, 10).ball({75, 120, -8}, {44, 32, 28}, coat);
    const Joint comb({75, 112, 34}, {.turn = .12, .nod = -.16, .tilt = -.06});
    Mass& wax = sculpture.mass(finish::lacquer, 1).on(comb).plate(plate(-33, -14, 66, 29, 7), 0, 13, 3, 0xffd858);
    for (int i = 0; i < 12; i++) wax.hollow(combCell({-27.5 + i * 5, i % 2 ? 6.5 : -4.}, 5), 12, 3.4, 0xf08808);
    for (const double side : {-1., 1.})
        paw(sculpture, {}, {.from = {75 + side * 38, 108, 4}, .elbow = {75 + side * 48, 124, 20}, .to = {75 + side * 35, 115, 42}, .width = 20, .coat = coat, .foot = coat, .way = {-side, -.1, .1}});
    beastHead(sculpture, {.joint = Joint({75, 54 + 2 * munch, 14}, {.turn = -.2, .nod = .02, .tilt = .05 + .04 * swing(phase)}), .size = 45, .coat = coat, .mask = 0xffdca0, .nose = 0x30181c, .iris = 0x8a4818, .muzzle = .34, .broad = 1.15,
                          .cheeks = 0, .ears = Ears::round, .within = 0xffb088, .eye = 1.12, .closed = moment(phase, .5, .3), .laugh = .5 + .4 * munch});
    sculpture.put(figure);
    figure.outline({0x280c04, .95});
}

void honeyJar(Figure& figure, double phase) {
    const double lift = 5 * pulse(phase, 2);
    figure.add(matter::glass, blob("48,34 | 102,34 | 104,46 121,64 122,104 106,128 | 44,128 | 28,104 29,64 46,46"),
               around({68, 88}, 62, {0xffe858, 0xffa010, 0xc05404}),
               drawn(curve("41,62 36,82 39,106"), {0xffffff, .75}, 4.4));
    figure.add(matter::paper, combCell({77, 92}, 27), 0xfff8e4, drawn(combCell({77, 92}, 23), 0xe02840, 1.8));
    workerBee(figure, {77, 96}, 1.45, -.2);
    figure.add(matter::cloth, moved(blob("46,14 75,7 104,14 107,32 | 120,50 | 102,48 90,57 75,50 60,57 48,48 30,50 | 43,32 |"), {0, -lift}),
               white, [&](cairo_t* c) {
        for (double way = 4; way < 130; way += 14)
            all({painted(plate(way, 0, 7, 70), {0xe01830, .6}), painted(plate(0, way - lift, 150, 7), {0xe01830, .6})})(c);
    });
    figure.add(matter::silk, moved(wire("43,32 75,36 107,32", 4.4), {0, -lift}), 0x28a858);
    bow(figure, {92, 35 - lift}, 13, 0x30b860);
    figure.outline({0x381004, .95});
}

// The jar has tipped, and he doesn't mind.
void bearFeasts(Figure& figure) {
    zoomed(figure, {75, 66}, {212, 168}, 1.6, [](Figure& figure) { bearCub(figure, .25); });
    figure.stamp([](cairo_t* c) {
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
    for (const double row : {.5, 0.})
        for (int i = 0; i < 13; i++) {
            const Point tip = polar(heart, (i + row + .5 * swing(phase)) * fullTurn / 13, row > 0 ? 58 : 55);
            figure.add(matter::petal, leaf(between(heart, tip, .25), tip, 9),
                       around(heart, 60, row > 0 ? Tones{0xb84804, 0xffb414} : Tones{0xe87808, 0xffd020, 0xfff060}));
        }
    figure.add(matter::fur, disc(heart, 27), around(heart, 27, {0x2c1004, 0x70340c}), [&](cairo_t* c) {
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
    for (const double x : {-24., 24., -12., 12., 0.}) figure.add(matter::wood, laid(wire({{54 + x, 42 + x * x / 60}, {54 + x, 82 - x * x / 60}}, 9.4)), beech);
    honey(figure, together({blob("26,74 44,72 66,70 84,60 82,76 64,90 54,102 44,92 30,86"),
                            strand("54,94 53,108 54,122", 11, 6 + 3 * pulse(phase, 2)), oval({52, 123}, 30 + 3 * pulse(phase), 7)}), 60, 132);
    figure.outline({0x381802, .95});
}

}  // namespace art::slot_hollomere
