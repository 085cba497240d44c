/*
 * Draws the prizes of gold and cash. The gold is a small pile of bars, while a cash prize is a
 * Cash value given to hostess, which paints the woman, her counter, the bundles on it and the
 * notes in her hands. Later parts cover earlier ones, so the order of the calls decides what lies
 * in front. Notes and bundles are described at a larger size around their own origin and shrunk
 * when they are placed.
 */
#include "media/lobby/awards/Prizes.h"
#include "media/paint/Text.h"
#include "media/paint/Typeface.h"
#include "media/parts/Gems.h"
#include "media/tables/TablePerson.h"

namespace art {

namespace {

// The three faces share their corners, such as 126,16, so no gap opens between front, top and
// side. The corner is the upper left of a box 162 wide and 64 high: a bar at y = 252 ends at 316,
// the top of the podium.
void bar(Figure& p, Point corner) {
    const auto at = [&](const char* line) { return moved(facet(line), corner); };
    p.add(matter::forged(metal::gold, 3), at("0,64 14,16 126,16 140,64"));
    p.add(matter::forged(metal::gold, 2), at("14,16 34,0 146,0 126,16"), 0xfff4c8);
    p.add(matter::forged(metal::gold, 2), at("126,16 146,0 162,44 140,64"), 0xd8a878);
    p.mark(moved(lettering("999.9", {typeface::heavy, 23, 1}, {70, 42}), corner), {0x6a3604, .85});
}

// ---------------------------------------------------------------- money

struct Cash {
    const char* worth;  // the number printed on the note
    Hue ink;
    // The notes are fanned out in her hands, the bundles lie on the counter. There may be at most
    // six bundles, because hostess has six places for them.
    int notes, bundles;
};

// A bank note: its worth at the top, a wreath of fine lines and a seal.
void note(Figure& p, const Cash& money, Point foot, double turn) {
    constexpr double size = .66;
    // The note is laid out upright above its foot at the origin, so its y values are negative. It
    // is shrunk first, then moved, and turned last, because the turn is about the foot's final
    // position.
    const auto held = [&](const Shape& shape) { return turned(moved(scaled(shape, {0, 0}, size, size), foot), foot, turn); };
    const Hue& ink = money.ink;
    constexpr double left = -47, top = -226;
    const Point seal{4, -136};
    const Paint tinted = along(foot, foot + dial(turn, 226 * size), {{0, mix(ink.light, ink.body, .45)}, {1, mix(ink.light, white, .2)}});
    p.add(matter::paper, held(plate(left, top, 94, 216, 6)), tinted, [&](cairo_t* c) {
        // Sixteen stars nest around the seal, with radii from 84 down to 9.
        for (double r = 84; r > 8; r -= 5) drawn(held(star(seal, 16, r, r * .86, r * .03)), alpha(ink.body, .6), 1.4)(c);
        drawn(held(plate(left + 6, top + 6, 82, 204, 4)), ink.body, 2.6)(c);
        painted(held(plate(left + 6, top + 6, 82, 30, 4)), ink.body)(c);
        painted(held(lettering(money.worth, {typeface::heavy, 25, 1}, {left + 29, top + 21})), white)(c);
    });
    p.add(matter::forged(metal::gold, 3), held(disc(seal, 23)));
    p.add(matter::chased(metal::gold, 4), held(star(seal, 5, 17, 7.4)), 0xfff0b0);
}

// A hundred bank notes in their band, seen from the front and a little from above.
void bundle(Figure& p, const Hue& ink, Point corner) {
    constexpr double size = .8;
    const auto at = [&](const char* line) { return moved(scaled(facet(line), {0, 0}, size, size), corner); };
    // These y values are not scaled, only the length is. The lines from y = 22 to 46 still fall on
    // the front face, which the scale puts between 17.6 and 49.6.
    const Drawing edges = [&](cairo_t* c) {
        for (double y = 22; y < 48; y += 4) drawn(moved(curve({{0, y}, {116 * size, y + 1}}), corner), alpha(ink.deep, .4), 1.2)(c);
    };
    p.add(matter::paper, at("0,22 20,0 136,0 116,22"), mix(ink.light, ink.body, .35), drawn(at("14,18 28,5 120,5 108,18"), ink.body, 2.2));
    p.add(matter::paper, at("116,22 136,0 136,38 116,62"), mix(ink.body, ink.deep, .4));
    p.add(matter::paper, at("0,22 116,22 116,62 0,62"), ink.light, edges);
    p.add(matter::silk, at("42,22 62,0 94,0 74,22 74,62 42,62"), down(corner.y, corner.y + 62 * size, {0xffffff, 0xfff0c8, 0xe0b868}));
    p.add(matter::chased(metal::gold, 3), star(corner + Point{58, 42} * size, 5, 11, 4.8));
}

// ---------------------------------------------------------------- the hostess

TablePerson cashier() {
    return {.face = {.centre = {210, 90}, .size = 50, .skin = 0xffd4ac, .lips = 0xe0244c, .iris = 0x3a8ae0, .lidColour = 0x88a8e0, .eyeSize = .7,
                     .smile = .78, .skull = Skull::slender, .nose = Nose::straight, .chin = .14, .turn = -.26, .wing = 1.3},
            .hair = {hairHue::auburn, Haircut::waves, .35}, .coat = {0xff9ac8, 0xe8408c, 0x8a1450}, .rim = 300, .cuff = 0xffd040,
            .dress = [](Figure& p, const TablePerson& who) {
                // Seven beads hang in a curve: the outer ones are at a height of 1.65, the middle
                // one lowest at 1.92.
                Line beads;
                for (int i = 0; i <= 6; ++i) beads.push_back(who.chest(i * .2 - .6, 1.92 - .09 * std::abs(i - 3)));
                beadString(p, beads, 5, {0xfff2ea});
            },
            .adorn = [](Figure& p, const TablePerson& who) { p.add(matter::chased(metal::gold, 3), star(onHead(who.face, .86, -.86), 5, 15, 6.6)); },
            .handsFree = false};
}

// The hostess stands behind the counter; the money lies on it.
void counter(Figure& p) {
    p.add(matter::cloth, plate(44, 298, 332, 78, 10),
          along({50, 0}, {370, 0}, {0x5a0618, 0xe02848, 0xb81434, 0x4a0414}), [](cairo_t* c) {
              for (int fold = 1; fold < 13; ++fold)
                  painted(plate(42 + 25. * fold, 298, 9, 78), along({42 + 25. * fold, 0}, {51 + 25. * fold, 0}, {{0, {0x2a0010, .35}}, {1, {0x2a0010, 0}}}))(c);
          });
    p.add(matter::chased(metal::gold, 6), star({210, 342}, 5, 27, 11.5));
    // The boards come last to hide the edges of the cloth: the upper one spans 284 to 304 over its
    // top at 298, the lower one 368 to 378 over its hem at 376.
    p.add(matter::forged(metal::gold, 5), together({plate(40, 284, 340, 20, 9), plate(48, 368, 324, 10, 5)}));
}

// The hostess holds a fan of notes, with her fingers behind the notes and her thumbs in front. The rest of the money
// stands on both sides.
void hostess(Figure& p, const Cash& money) {
    // Five notes are turned by -.72, -.36, 0, .36 and .72; three use the wider step of .5, so that
    // a small fan still spreads.
    const TablePerson lady = cashier();
    tablePerson(p, lady);
    counter(p);
    // Left and right alternate from the lowest row up, so an even number gives equal piles. Each
    // row is 35 higher, which sets a bundle's foot on the top face of the one below, already
    // painted.
    const Point places[] = {{36, 246}, {274, 246}, {44, 211}, {266, 211}, {36, 176}, {274, 176}};
    for (int i = 0; i < money.bundles; ++i) bundle(p, money.ink, places[i]);
    for (const double side : {-1., 1.}) armOf(p, lady, side, {2.15, 4.1}, {1.5, 4.42}, Hold::grips);
    // The notes fan out beneath her chin.
    for (int i = 0; i < money.notes; ++i) note(p, money, {210, 322}, (i - (money.notes - 1) / 2.) * (money.notes > 3 ? .36 : .5));
    // The thumbs follow the notes so that they lie on top. The side mirrors them, and the nail
    // sits just short of the tip.
    for (const double side : {-1., 1.}) {
        const Point joint = lady.chest(side * 1.22, 4.62), bend = lady.chest(side * 1.08, 4.3), tip = lady.chest(side * .74, 4.14);
        p.add(matter::skin, wire({joint, bend, tip}, 13), lady.face.skin);
        p.add(matter::enamel, oval(between(bend, tip, .97), 4.6, 3.4, side * .35), lady.face.lips);
    }
}

}  // namespace

void goldBars(Figure& p) {
    // The third bar rests on the other two, and its foot at 252 meets the back edge of their tops.
    for (Point corner : {Point{50, 252}, {206, 252}, {128, 188}}) bar(p, corner);
    for (Point at : Line{"150,196 282,192 92,262 350,300"}) p.lamp(at, 16, {0xfff0b0, .9});
}

// The notes in her hands add up to the prize: five of 20 make 100 here, three and five of 100 make
// the next two.
void cash100(Figure& p) { hostess(p, {"20", {0xc8ecff, 0x2c78c8, 0x0c2c68}, 5, 2}); }
void cash300(Figure& p) { hostess(p, {"100", {0xc0f4c8, 0x1c9858, 0x08442c}, 3, 4}); }
void cash500(Figure& p) { hostess(p, {"100", {0xc0f4c8, 0x1c9858, 0x08442c}, 5, 6}); }

}  // namespace art
