#include "media/lobby/awards/Prizes.h"
#include "media/paint/Text.h"
#include "media/parts/Faces.h"
#include "media/parts/Gems.h"

namespace art {

namespace {

void bar(Figure& p, Point corner) {
    const auto at = [&](const char* line) { return moved(facet(line), corner); };
    p.add(matter::forged(metal::gold, 3), at("0,64 14,16 126,16 140,64"));
    p.add(matter::forged(metal::gold, 2), at("14,16 34,0 146,0 126,16"), 0xfff4c8);
    p.add(matter::forged(metal::gold, 2), at("126,16 146,0 162,44 140,64"), 0xd8a878);
    p.mark(moved(lettering("999.9", {typeface::heavy, 23, 1}, {70, 42}), corner), {0x6a3604, .85});
}

// ---------------------------------------------------------------- the hostess

const Face head{.centre = {210, 92},
                .size = 37,
                .skin = 0xffcfa6,
                .lips = 0xe0244c,
                .iris = 0x3a8ae0,
                .lashes = 0x2a0c1c,
                .eyeSize = 1.1,
                .smile = .9};

void hair(Figure& p) {
    const Tones brown{0xb05a2c, 0x5a2010, 0x2a0c0c};
    p.add(matter::fur, blob("210,16 258,30 272,84 284,150 270,196 236,180 184,180 150,196 136,150 148,84 162,30"),
          down(16, 196, brown));
}

void fringe(Figure& p) {
    const Shape parted =
        blob("162,104 | 158,62 180,34 214,30 250,36 264,66 258,104 | 252,76 236,58 222,50 | 204,72 180,80 |");
    p.add(matter::fur, parted, down(28, 104, {0xd0743a, 0x7a3418}), [](cairo_t* c) {
        for (int i = 0; i < 9; ++i)
            drawn(curve({{222, 44}, {200. - i * 4, 48. + i * 3}, {178. - i * 2, 70. + i * 4}}), {0xffb070, .35},
                  1.6)(c);
    });
    for (double side : {-1., 1.}) pearl(p, {210 + side * 39, 116}, 5);
}

void gown(Figure& p) {
    p.add(matter::skin, blob("150,206 170,176 250,176 270,206 | 262,262 158,262 |"),
          down(176, 262, {0xffd8b4, 0xf0b088}));
    const Shape dress =
        blob("156,214 | 180,236 210,226 240,236 264,214 | 262,262 254,284 270,320 | 150,320 | 166,284 158,262 |");
    p.add(matter::silk, dress, along({150, 200}, {270, 320}, {0xff5a9a, 0xd01c6a, 0x6a0a3c}), [](cairo_t* c) {
        for (int i = 0; i < 260; ++i) {  // sequins
            const Point at{150 + i % 20 * 6.2 + i / 20 % 2 * 3, 216 + i / 20 * 8.};
            painted(disc(at, 1.5), {i % 3 ? 0xffd0e8u : 0xffffffu, i % 7 ? .35 : .95})(c);
        }
    });
}

void note(Figure& p, Point foot, double turn) {
    const auto held = [&](const Shape& shape) { return turned(moved(shape, foot), foot, turn); };
    p.add(matter::paper, held(plate(-34, -150, 68, 138, 5)), along(foot, foot + dial(turn, 140), {0x3a9a5a, 0xb8f0b0}));
    for (double edge : {-144., -20.}) p.mark(held(plate(-28, edge, 56, 2)), {0x0a4a24, .8});
    p.add(matter::forged(metal::gold, 2), held(disc({0, -82}, 21)));
    p.mark(held(lettering("100", {typeface::heavy, 19}, {0, -82})), 0x5a3004);
}

void arms(Figure& p) {
    for (double side : {-1., 1.}) {
        const auto at = [&](double x, double y) { return Point{210 + side * x, y}; };
        p.add(matter::skin, strand({at(58, 214), at(82, 262), at(44, 288), at(12, 276)}, 25, 16),
              down(206, 300, {0xffd8b4, 0xeaa47c}));
        p.add(matter::forged(metal::gold, 2), turned(plate(at(36, 0).x - 4, 272, 8, 26, 3), at(36, 285), side * .3));
        p.add(matter::skin, blob({at(26, 268), at(8, 262), at(-2, 268), at(-1, 284), at(12, 292), at(28, 288)}),
              0xffcfa6, [&](cairo_t* c) {
                  for (double y : {269., 275., 281.}) drawn(curve({at(-3, y), at(9, y + 1)}), {0xb86a48, .8}, 1.3)(c);
              });
    }
}

void hostess(Figure& p, int notes) {
    hair(p);
    gown(p);
    neck(p, head, 190, 34);
    face(p, head);
    fringe(p);
    beadString(p, "178,186 194,202 210,207 226,202 242,186", 4, {0xfff2ea});
    for (int i = 0; i < notes; ++i) note(p, {210, 300}, (i - (notes - 1) / 2.) * .42);
    arms(p);
}

}  // namespace

void goldBars(Figure& p) {
    for (Point corner : {Point{50, 252}, {206, 252}, {128, 188}}) bar(p, corner);
    for (Point at : Line{"150,196 282,192 92,262 350,300"}) p.lamp(at, 16, {0xfff0b0, .9});
}

void oneNote(Figure& p) { hostess(p, 1); }
void threeNotes(Figure& p) { hostess(p, 3); }
void fiveNotes(Figure& p) { hostess(p, 5); }

}  // namespace art
