#include "media/lobby/awards/Prizes.h"
#include "media/paint/Text.h"
#include "media/parts/Gems.h"
#include "media/tables/Croupier.h"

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

Croupier cashier() {
    return {.face = {.centre = {210, 90}, .size = 50, .skin = 0xffd4ac, .lips = 0xe0244c, .iris = 0x3a8ae0, .lidColour = 0x88a8e0, .eyeSize = .7,
                     .smile = .78, .skull = Skull::slender, .nose = Nose::straight, .chin = .14, .turn = -.26, .wing = 1.3},
            .hair = {hairHue::auburn, Cut::waves, .35}, .coat = {0xff9ac8, 0xe8408c, 0x8a1450}, .rim = 300, .cuff = 0xffd040,
            .dress = [](Figure& p, const Croupier& who) {
                Line beads;
                for (int i = 0; i <= 6; ++i) beads.push_back(who.chest(i * .2 - .6, 1.92 - .09 * std::abs(i - 3)));
                beadString(p, beads, 5, {0xfff2ea});
            },
            .adorn = [](Figure& p, const Croupier& who) { p.add(matter::chased(metal::gold, 3), star(onHead(who.face, .86, -.86), 5, 15, 6.6)); },
            .handsFree = false};
}

void note(Figure& p, Point foot, double turn, double zoom, const char* worth) {
    const auto held = [&](const Shape& shape) { return turned(moved(scaled(shape, {0, 0}, zoom, zoom), foot), foot, turn); };
    p.add(matter::paper, held(plate(-34, -150, 68, 138, 5)), along(foot, foot + dial(turn, 140), {0x3a9a5a, 0xb8f0b0}));
    for (double edge : {-144., -20.}) p.mark(held(plate(-28, edge, 56, 2)), {0x0a4a24, .8});
    p.add(matter::forged(metal::gold, 2), held(disc({0, -115}, 20)));
    p.mark(held(lettering(worth, {typeface::heavy, 18}, {0, -115})), 0x5a3004);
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

// Her fingers lie behind the fan of notes, her thumbs before it.
void hostess(Figure& p, int notes, const char* worth) {
    const Croupier lady = cashier();
    croupier(p, lady);
    counter(p);
    for (const double side : {-1., 1.}) armOf(p, lady, side, {2.15, 4.1}, {1.5, 4.42}, Hold::grips);
    for (int i = 0; i < notes; ++i) note(p, {210, 306}, (i - (notes - 1) / 2.) * 1.5 / (notes - 1), .86, worth);  // beneath her chin
    for (const double side : {-1., 1.}) {
        const Point joint = lady.chest(side * 1.22, 4.62), bend = lady.chest(side * 1.08, 4.3), tip = lady.chest(side * .74, 4.14);
        p.add(matter::skin, wire({joint, bend, tip}, 13), lady.face.skin);
        p.add(matter::enamel, oval(between(bend, tip, .97), 4.6, 3.4, side * .35), lady.face.lips);
    }
}

}  // namespace

void goldBars(Figure& p) {
    for (Point corner : {Point{50, 252}, {206, 252}, {128, 188}}) bar(p, corner);
    for (Point at : Line{"150,196 282,192 92,262 350,300"}) p.lamp(at, 16, {0xfff0b0, .9});
}

void cash100(Figure& p) { hostess(p, 5, "20"); }
void cash300(Figure& p) { hostess(p, 3, "100"); }
void cash500(Figure& p) { hostess(p, 5, "100"); }

}  // namespace art
