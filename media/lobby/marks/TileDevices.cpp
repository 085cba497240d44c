/*
 * Paints the ornaments of word marks: some lie behind the letters, some take the place of a
 * letter, and some sit on top of it. Those tied to a letter ask the word for its box and give
 * points as fractions of it, where values below 0 or above 1 reach outside the letter; the others
 * stand around x = 240. Each part covers the parts added before it, so the order of calls decides
 * what is in front. A device that asks for a single box needs its letter to be in the word.
 */
#include "media/lobby/marks/TileDevices.h"
#include "media/parts/Plants.h"

namespace art::device {

const Matter gold = matter::cast(metal::gold);

// ---------------------------------------------------------------- devices behind the letters

static void lotusPetal(Figure& p, double angle, double length, double width) {
    const Point foot{240, 138}, tip = foot + dial(angle, length), middle = (foot + tip) * .5;
    p.add(matter::petal, leaf(foot, tip, width), along(foot, tip, {0xb83070, 0xff9cc4, 0xfff0f6}), [&](cairo_t* c) {
        // The five veins share foot and tip, and only their middle points shift, so they spread in
        // the petal's belly and meet at both ends.
        for (double x : {-10., -5., 0., 5., 10.})
            drawn(curve({foot, middle + Point{x, 0}, tip}), {0xa01858, .25}, .9)(c);
    });
}

// On each side the petals go from the outermost, at 1.28, inwards, and the middle one comes last,
// so that it lies in front of both sides.
void lotus(Figure& p, const Word&) {
    for (double side : {-1., 1.}) {
        greenLeaf(p, {240, 138}, {240 + side * 118, 150}, 15, {0x06402c, 0x5fd68a}, side * 5);
        lotusPetal(p, side * 1.28, 112, 20);
        lotusPetal(p, side * .88, 120, 23);
        lotusPetal(p, side * .46, 126, 25);
    }
    lotusPetal(p, 0, 130, 27);
}

void palmFan(Figure& p, const Word&) {
    const Point foot{240, 150};
    const double fold = .165;
    const Tones light{0xa8682c, 0xe8b86a, 0xffe8b4}, dark{0x7a4418, 0xc88a44, 0xf4d08c};
    // Stretches the fan to 1.12 of its width. Folds and threads both use it, which keeps the
    // threads in line with the folds.
    auto at = [&](double angle, double length) {
        return foot + Point{1.12 * dial(angle, length).x, dial(angle, length).y};
    };
    p.add(matter::wood, together({strand({foot, {240, 158}}, 10, 8), disc({240, 159}, 5)}), down(148, 164, {0xc87a3a, 0x5a2c10}));
    // Seventeen folds, each .165 wide, start at -1.32. They shorten by 3.3 per step from the
    // middle, from 136 to 109.6, which rounds off the fan's outline.
    for (int i = -8; i <= 8; i++) {
        double a = i * fold, length = 136 - 3.3 * std::abs(i);
        // The middle of the rim reaches 4 beyond the length and its corners stay 5 short of it, so
        // every fold ends in a point and neighbours share a corner.
        Shape leaf = facet({foot, at(a, length - 5), at(a + fold / 2, length + 4), at(a + fold, length - 5)});
        // For negative odd numbers `i % 2` is -1, which still counts as true, so light and dark
        // alternate on both sides of the middle.
        p.add(matter::paper, leaf, along(foot, at(a, length), i % 2 ? dark : light));
    }
    for (double length : {64., 108.}) {  // two threads hold the folds
        Line thread;
        for (int i = -8; i <= 8; i++) thread.push_back(at(i * fold, length));
        p.mark([&](cairo_t* c) { drawn(curve(thread), {0x8a2c14, .9}, 3)(c); });
    }
}

void trails(Figure& p, const Word& word) {
    struct Trail {
        double y, length;
    };
    for (Trail trail : {Trail{.06, 46}, {.36, 30}, {.64, 44}, {.92, 26}}) {
        // Heads lower on the letter also lie further left: at .06 the x is about .40 of the width,
        // at .92 about .14. Each tail runs level to the left from its head.
        Point head = word.box('T').at(.42 - .3 * trail.y, trail.y), tail = head + Point{-trail.length, 0};
        p.add(matter::gem, strand({head, (head + tail) * .5, tail}, 7, .6),
              along(head, tail, {0xffffff, 0xc8f0ff, 0x5ab4ff}));
    }
}

// ---------------------------------------------------------------- devices in place of a letter

// A rock in the shape of an A, with a cave for its opening and a beacon on its peak.
void crag(Figure& p, const Word& word) {
    const Box a = word.box('A');
    const Point peak = a.at(.48, -.34);
    // The cave is painted first and the rocks close around it. Both rocks share the ridge from the
    // peak to .50,.54, so a change to one of these points must be made in both, or a gap opens.
    Shape cave = a.fit(facet(".34,1 .40,.66 .50,.54 .60,.66 .68,1"));
    Shape left = a.fit(facet(".48,-.34 .36,-.02 .24,.14 .20,.34 .04,.56 -.14,1 .34,1 .40,.68 .50,.54"));
    Shape right = a.fit(facet(".48,-.34 .50,.54 .60,.68 .68,1 1.16,1 .96,.62 .86,.40 .80,.16 .62,-.06"));
    Shape snow = a.fit(facet(".48,-.34 .38,-.08 .46,.02 .52,-.06 .60,.06 .62,-.06"));
    // The flame is in plain units and is only moved to the peak, so it doesn't scale with the
    // letter as the fitted rocks do.
    Shape fire = moved(blob("0,0 | -10,-8 -4,-18 1,-31 | 7,-16 10,-7"), peak);
    p.mark(cave, around(a.at(.5, .9), a.width() * .3, {0xffe08a, 0xff8a2a, 0x8a2a08}));
    p.add(matter::stone, left, along(a.at(0, -.2), a.at(.5, 1), {0xf0f4f8, 0x9fb0bc, 0x5c6e7a}));
    p.add(matter::stone, right, along(a.at(.4, -.2), a.at(1, 1), {0xa8b6c0, 0x5a6a76, 0x2c3842}));
    p.mark(snow, 0xffffff);
    // Each beam bends at the point halfway between the peak's .48 and its foot: x = .18 for the
    // left one and .81 for the right.
    for (const double x : {-.12, 1.14}) p.add(matter::cast(metal::gold), strand({a.at(.48, -.3), a.at(lerp(.48, x, .5), .36), a.at(x, .96)}, 7, 10));
    p.add(matter::cast(metal::gold), strand({a.at(.16, .66), a.at(.84, .66)}, 8, 8));
    p.add(matter::gem, fire, down(peak.y - 31, peak.y, {0xff4a10, 0xff9a2a, 0xfff6c0}));
    p.lamp(peak + Point{0, -12}, 26, {0xff9a3a, .5});
}

// The head of a dragon that looks left. Its neck leaves the ship at `at`.
static void dragonHead(Figure& p, Point at) {
    // Each string holds the foot and the tip of a spike, relative to `at`. The spikes come before
    // the neck, which covers their feet.
    for (const char* foot : {"1,4 16,-2", "4,-7 19,-12", "3,-17 18,-22"}) {
        Line spike(foot);
        p.add(gold, leaf(at + spike[0], at + spike[1], 3));
    }
    p.add(gold, moved(strand("-2,35 1,17 5,0 4,-15 -3,-22", 7, 13), at));
    p.add(gold, moved(blob("7,-19 | 2,-34 -9,-35 -28,-26 | -15,-22 -25,-13 | -10,-11"), at));
    p.add(gold, moved(strand("-1,-30 8,-34 11,-43", 6, 1), at));
    p.add(matter::gem, disc(at + Point{-8, -27}, 3), 0xff2a3a);
}

// A ship's bow in the shape of a V, drawn by its gold strakes.
void prow(Figure& p, const Word& word) {
    const Box v = word.box('V');
    // Both sides of the hull end in this point, a little below the letter, so they join without a
    // gap.
    const Point keel = v.at(.48, 1.08);
    struct Side {
        double edge, belly;
        Tones planks;
    };
    for (const Side& side :
         {Side{-.14, .16, {0xc8583c, 0x8a2c20, 0x3c1010}}, {1.10, .80, {0x8a3428, 0x4a1614, 0x1c0808}}}) {
        // `down` follows the outer edge to the keel and `rail` returns along the top to the same
        // start. Between them the outline goes up from the keel to the start of the rail, so the
        // three pieces form a closed ring.
        Line down{v.at(side.edge, -.04), v.at(side.belly, .46), keel};
        Line rail{v.at(.48, .12), v.at(side.belly, .08), v.at(side.edge, -.04)};
        p.add(matter::wood, blob(joined({down, {keel, rail.front()}, rail})), along(down.front(), keel, side.planks),
              [&](cairo_t* c) {
                  // The seams sink towards the middle of the ship: the one for .26 starts at .10
                  // on the outer edge, passes .26 at the belly and ends at .38.
                  for (double y : {.26, .46, .66})
                      drawn(curve({v.at(side.edge, y - .16), v.at(side.belly, y), v.at(.48, y + .12)}), {0x100404, .7},
                            1.4)(c);
              });
        p.add(gold, strand(down, 10, 6));
    }
    // Comes last, so that the neck lies over the planks and strakes of both sides.
    dragonHead(p, v.at(.54, -.10));
}

void lightning(Figure& p, const Word& word) {
    // Works on every Z, and a word without one simply gets no bolt.
    for (const Box& z : word.boxes('Z')) {
        Shape bolt = z.fit(facet("-.06,-.06 1.06,-.06 .50,.60 1.18,.60 .02,1.22 .36,.74 -.10,.74 .48,.20 .06,.20"));
        // The same bolt is drawn twice around one middle, at 1.12 in gold and then at .86 in
        // enamel, so the gold remains as a rim.
        p.add(matter::forged(metal::gold, 3), scaled(bolt, z.middle(), 1.12, 1.12));
        p.add(matter::enamel, scaled(bolt, z.middle(), .86, .86),
              along(z.at(0, 0), z.at(1, 1), {0xffb0dc, 0xf0288e, 0xa00a5c}));
    }
}

// A golden F with a bulrush behind it.
void reed(Figure& p, const Word& word) {
    const Box f = word.box('F');
    p.add(matter::hide, strand({f.at(.16, 1), f.at(-.1, .5), f.at(-.2, -.3)}, 7, 4), 0x9ac04a);
    p.add(matter::cloth, wire({f.at(-.17, .06), f.at(-.2, -.28)}, 14), along(f.at(-.34, 0), f.at(-.02, 0), {0xf09a58, 0xb4521e, 0x5a200a}));
    greenLeaf(p, f.at(.16, .98), f.at(-.46, .42), 8, {0x3a5a14, 0xd8f07a}, -4);
    // The three strokes are joined before gilding, so that the side of one doesn't show across the
    // face of another. The letter comes last and covers the lower end of the stem.
    gild(p, together({strand({f.at(.14, 1.02), f.at(.2, .5), f.at(.27, -.06)}, 17, 15), strand({f.at(.2, .02), f.at(.7, .04), f.at(1.26, -.1)}, 17, 11),
                      strand({f.at(.2, .52), f.at(.6, .5), f.at(.92, .42)}, 14, 9)}), metal::gold, 0x7a3a06);
}

void doorRing(Figure& p, const Word& word) {
    const Box o = word.box('O');
    const double size = o.height() / 2;
    // All parts are measured from half of the O's height. With an O 60 high, `size` is 30, the
    // hinge is 12.6 above the middle and the ring's centre 10.2 below it. The ring's band then
    // passes from 13.8 to 6.6 above the middle, within the hinge's disc, which is added later and
    // so seems to hold the ring.
    const Point middle = o.middle(), hinge = middle + Point{0, -.42} * size, ringAt = middle + Point{0, .34} * size;
    p.add(matter::forged(metal::gold, 3), disc(middle, size * 1.04));
    p.add(matter::enamel, disc(middle, size * .84),
          around(middle + Point{-6, -8}, size * 1.2, {0xc83a64, 0x6a0e30, 0x2a0614}));
    p.add(gold, ring(ringAt, size * .80, size * .56));
    p.add(matter::forged(metal::gold, 2.4), disc(hinge, size * .32));
    p.add(matter::gem, disc(hinge, size * .15), 0xffa898);
}

static void feather(Figure& p, Point foot, Point tip) {
    const Point direction = tip + foot * -1;
    const Tones macaw{0xffd03a, 0xff5a26, 0xe01c3a, 0x1ab8f0, 0x0a5ac8};
    p.add(matter::petal, leaf(foot, tip, 15, 4), along(foot, tip, macaw), [&](cairo_t* c) {
        // Gives 23 pairs of barbs, from 0 to .99 of the way. Their offsets are fixed and don't
        // turn with the feather, so they suit one that rises steeply to the right, as the caller's
        // does.
        for (double t = 0; t < 1; t += .045) {
            Point at = foot + direction * t;
            drawn(curve({at, at + Point{-5, -7}, at + Point{-9, -15}}), {0x3a0614, .35}, .8)(c);
            drawn(curve({at, at + Point{13, -7}, at + Point{21, -15}}), {0x3a0614, .35}, .8)(c);
        }
    });
    p.mark([&](cairo_t* c) { drawn(curve({foot, foot + direction * .5 + Point{3, 2}, tip}), 0xfff0c0, 1.6)(c); });
}

// Replaces the right arm of each V by a feather.
void feathers(Figure& p, const Word& word) {
    for (const Box& v : word.boxes('V')) {
        // Only the left arm and the foot of the V are drawn here; the feather starts just below
        // the foot and rises well above the letter.
        gild(p, v.fit(facet("-.06,0 .26,0 .34,.10 .62,1 .38,1 .08,.14")), metal::gold, 0x7a3a06);
        feather(p, v.at(.50, 1.04), v.at(1.12, -.62));
    }
}

// ---------------------------------------------------------------- devices on top of the letters

static void iris(cairo_t* c, Point middle, double size) {
    // The 28 lines go all the way round and start at .4 of the radius. The pupil, added later,
    // reaches to .50 and hides their inner ends.
    for (int i = 0; i < 28; i++)
        drawn(curve({middle + dial(i * pi / 14, size * .4), middle + dial(i * pi / 14, size)}), {0x0a4a10, .4}, .9)(c);
}

void owlEye(Figure& p, const Word& word) {
    const Box o = word.box('O');
    const Point middle = o.middle(), brow = o.at(.5, 0);
    const double size = o.height() * .36;
    for (double side : {-1., 1.})
        for (int i = 2; i >= 0; i--) {
            Point foot = brow + Point{side * (2 + i * 5), 10}, tip = brow + Point{side * (30 + i * 7), i * 9. - 17};
            p.add(matter::petal, leaf(foot, tip, 8, side * -3), along(foot, tip, {0x6a3c0c, 0xd89a30, 0xffe8a0}));
        }
    p.add(matter::enamel, disc(middle, size),
          around(middle + Point{0, 3}, size * 1.05, {0xffffc0, 0xb8ff5a, 0x3cc82a, 0x0a5a18}),
          [&](cairo_t* c) { iris(c, middle, size); });
    p.mark(disc(middle, size * .50), 0x041006);
    // The highlights must follow the pupil, or it would cover them; they are placed in units of
    // the eye's radius.
    p.mark(oval(middle + Point{-.30, -.34} * size, size * .22, size * .17, -.5), 0xffffff);
    p.mark(disc(middle + Point{.30, .32} * size, size * .09), {0xffffff, .8});
    p.add(gold, moved(facet("-5,-5 5,-5 0,10"), o.at(.5, 1)));  // a beak
}

void snowflake(Figure& p, const Word& word) {
    const Point middle = word.box('V').at(.52, -.06);
    // Six arms, pi / 3 apart, each with two pairs of forks that branch off .8 to both sides. The
    // disc added after the loop covers the spot where the arms meet.
    for (int arm = 0; arm < 6; arm++) {
        double a = arm * pi / 3;
        p.add(matter::gem, strand({middle, middle + dial(a, 25)}, 4.4, 2.2), 0xe4f6ff);
        for (double far : {10., 17.})
            for (double side : {-.8, .8}) {
                Point fork = middle + dial(a, far);
                p.add(matter::gem, strand({fork, fork + dial(a + side, 8.5)}, 2.8, 1.4), 0xc8ecff);
            }
    }
    p.add(matter::gem, disc(middle, 4.4), 0x8ad0ff);
}

// A slab of ice with snow on it, from which icicles hang.
void iceSlab(Figure& p, const Word& word) {
    const double left = word.box('I').left, right = word.box('N').right;
    // `in` draws the outline inwards: 0 gives the silver slab, and 7 the ice, which is 7 lower at
    // the top and 9.8 narrower at each side point, so that the silver shows as a rim.
    const auto slab = [&](double in) {
        return blob({{left - 46 + in * 1.4, 94, corner}, {left - 20 + in, 46 + in, corner}, {right + 20 - in, 46 + in, corner}, {right + 46 - in * 1.4, 94, corner},
                     {right + 20 - in, 140 - in, corner}, {left - 20 + in, 140 - in, corner}});
    };
    int icicle = 0;
    // The icicles start at 136, while the slab reaches down to 140 and is added later, so their
    // flat tops are hidden. Long and short ones alternate, with tips at 164 and 152.
    for (double x = left - 8; x < right + 14; x += 30, ++icicle)
        p.add(matter::glass, facet({{x - 8, 136}, {x + 8, 136}, {x, icicle % 2 ? 152. : 164.}}), down(136, 164, {0xffffff, 0x8ad0ff}));
    p.add(matter::forged(metal::silver, 4), slab(0), 0xd8f0ff);
    p.add(matter::glass, slab(7), down(50, 136, {0x3c80f0, 0x1c3cb0, 0x0e1c6c}));
    // The outline runs along the top from left to right and back along the bottom, so the points
    // form one ring in order. The sines make the edges uneven, yet the same on every drawing: the
    // top stays within 38 to 44, the bottom within 49 to 59.
    Line snow{{left - 26, 54, corner}};
    for (double x = left - 14; x < right + 20; x += 24) snow.push_back({x, 41 + 3 * std::sin(x)});
    snow.push_back({right + 26, 54, corner});
    for (double x = right + 10; x > left - 16; x -= 19) snow.push_back({x, 54 + 5 * std::sin(x * 1.7)});
    p.add(matter::porcelain, blob(snow), down(36, 60, {0xffffff, 0xd0e8ff}));
}

}  // namespace art::device
