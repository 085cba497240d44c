#include "media/lobby/awards/Prizes.h"
#include "media/paint/Text.h"
#include "media/parts/Gems.h"
#include "media/parts/Hair.h"
#include "media/parts/Limbs.h"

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
                .lidColour = 0x4878c8,
                .eyeSize = 1.1,
                .smile = .9,
                .turn = -.28,
                .wing = 1.3};

constexpr Hair hair{hairHue::auburn, Cut::waves, .35};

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

void note(Figure& p, Point foot, double turn, double zoom) {
    const auto held = [&](const Shape& shape) { return turned(moved(scaled(shape, {0, 0}, zoom, zoom), foot), foot, turn); };
    p.add(matter::paper, held(plate(-34, -150, 68, 138, 5)), along(foot, foot + dial(turn, 140), {0x3a9a5a, 0xb8f0b0}));
    for (double edge : {-144., -20.}) p.mark(held(plate(-28, edge, 56, 2)), {0x0a4a24, .8});
    p.add(matter::forged(metal::gold, 2), held(disc({0, -82}, 21)));
    p.mark(held(lettering("100", {typeface::heavy, 19}, {0, -82})), 0x5a3004);
}

Point wrist(double side) { return {210 + side * 38, 286}; }

void arms(Figure& p) {
    for (const double side : {-1., 1.}) p.add(matter::skin, arm({{210 + side * 52, 210}, {210 + side * 80, 280}, wrist(side)}, 26, head.skin));
}

void hands(Figure& p) {
    for (const double side : {-1., 1.}) {
        p.add(matter::skin, fist({wrist(side), side > 0 ? pi + .35 : -.35, 38, head.skin, side}));
        p.add(matter::forged(metal::gold, 2), turned(plate(wrist(side).x - 4, wrist(side).y - 10, 8, 20, 3), wrist(side), side * -.35));
    }
}

// She stands behind it, with the money before her.
void counter(Figure& p) {
    p.add(matter::cloth, plate(44, 298, 332, 78, 10),
          along({50, 0}, {370, 0}, {0x5a0618, 0xe02848, 0xb81434, 0x4a0414}), [](cairo_t* c) {
              for (int fold = 1; fold < 13; ++fold)
                  painted(plate(42 + 25. * fold, 298, 9, 78), along({42 + 25. * fold, 0}, {51 + 25. * fold, 0}, {{0, {0x2a0010, .35}}, {1, {0x2a0010, 0}}}))(c);
          });
    p.add(matter::chased(metal::gold, 6), star({210, 342}, 5, 27, 11.5));
    p.add(matter::forged(metal::gold, 5), together({plate(40, 284, 340, 20, 9), plate(48, 368, 324, 10, 5)}));
}

void hostess(Figure& p, int notes) {
    hairBehind(p, head, hair);
    arms(p);
    gown(p);
    neck(p, head, 190, 34);
    face(p, head);
    hairBefore(p, head, hair);
    for (const double side : {-1., 1.}) pearl(p, {210 + side * 38, 122}, 5);
    beadString(p, "178,186 194,202 210,207 226,202 242,186", 4, {0xfff2ea});
    counter(p);
    const double zoom = notes > 3 ? .76 : 1;  // a wide fan would hide her shoulders
    for (int i = 0; i < notes; ++i) note(p, {210, 300}, (i - (notes - 1) / 2.) * .42, zoom);
    hands(p);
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
