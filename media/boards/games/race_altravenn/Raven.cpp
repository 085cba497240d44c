// Six ravens, each with a character and a wardrobe.
#include "media/boards/games/race_altravenn/Parts.h"
#include "media/parts/Wings.h"

namespace art::race_altravenn {

static Hue plumageOf(int racer, Gait gait) {
    if (gait == Gait::golden) return {0xfffbd0, 0xffc828, 0xb8680a};
    if (gait == Gait::winged) return {0xffffff, 0xe8e4ff, 0xa090d8};
    if (gait == Gait::joker || racer == 0) return {0xff9ac8, 0xc8287c, 0x5a0c48};
    const Hue& silk = silksOf(racer);
    return {mix(silk.light, white, .1), silk.body, mix(silk.deep, silk.body, .35)};
}

// `lift` is 1 at the top of the wing's stroke. At the bottom it is -1, and the wing is seen from above.
static void wing(Figure& figure, const Hue& hue, double lift, double sweep, double size = 1) {
    const Point root{118, 70};
    // `out` runs from 0 at the shoulder to 46 at the wing's tip, and only it is multiplied by
    // `lift`, so at lift 0 the arm lies level. `sweep` grows with `out` and reaches its full value
    // at the tip; a negative one pushes the tip forwards.
    const auto at = [&](double back, double out) { return root + Point{-back - sweep * out / 46, -out * lift} * size; };
    const Line arm{at(0, 0), at(-9, 17), at(1, 34), at(18, 46)};
    const auto onArm = [&](double along) {
        // The arm has four points and so three parts. Without the limit of 2, along = 1 would give
        // part 3 and read a fifth point; with it, the result is the end of the last part.
        const int part = std::min(2, int(along * 3));
        return between(arm[std::size_t(part)], arm[std::size_t(part) + 1], along * 3 - part);
    };
    // Three rows of feathers: the long flight feathers, the coverts, and small ones along the arm.
    for (const auto& [count, reach, half, pale] : {std::tuple{12, 1., 5.4, 0.}, {9, .56, 5., .3}, {8, .28, 4.2, .62}})
        for (int i = count - 1; i >= 0; --i) {
            // Counting down paints the tip first, so each feather overlaps its outer neighbour.
            // Before `reach`, the length is 40 at both ends of the arm and 50 in the middle; the
            // coverts, at .56, get 28 there.
            const double along = i / (count - 1.), length = (40 + 10 * std::sin(along * pi)) * reach;
            const double up = (.1 + .72 * along * along) * lift;
            feather(figure, {onArm(along), onArm(along) + Point{-length * (1 - .22 * along), -length * up} * size, half * size,
                             mix(hue.deep, hue.body, pale), mix(hue.body, hue.light, pale + .25 * along)});
        }
    // Comes last to cover the roots of all three rows.
    figure.add(matter::feather, strand(arm, 7 * size, 3 * size), mix(hue.body, hue.light, .42));
}

// The features in which the six ravens differ: build, beak, eyelids and colours.
struct Raven {
    double belly, head;       // half the belly's height; the head's radius
    double beak, hook;        // the beak's length, and how far its tip bends down
    double lid;               // how much of the eye the lid covers
    Colour iris, horn;
};
// Racer n is at index n - 1, so the order of the rows is the order of the racers. Racer 3, for
// example, has the deepest belly, 26, and the heaviest lid, .46.
constexpr Raven ravens[] = {{17, 23, 31, 10, .3, 0xffc81c, 0x4c4658}, {16, 21, 32, 4, 0, 0x3ab0ff, 0xf0a030}, {26, 24, 27, 7, .46, 0x8a5a20, 0xf4c850},
                            {12, 18, 37, 0, 0, 0x3cd860, 0xff9a30}, {15, 21, 28, 6, .2, 0xc050e8, 0xff8a98}, {17, 22, 32, 5, .1, 0x30a890, 0x8a7c70}};

// Runs before the body and head are painted, so they cover the near ends of these things. Offsets
// from `head` are in plain units here, not in head radii as in wear().
static void wearBehind(Figure& f, int racer, Point head) {
    if (racer == 1)
        for (const Point tip : Line{"-42,4 -46,-12 -36,-27 -20,-36 -2,-38"}) feather(f, {head + Point{2, -6}, head + tip, 6, 0x9c1420, 0xffc040, 3});
    if (racer == 2) {
        f.add(matter::silk, strand({head + Point{-9, 17}, head + Point{-34, 10}, head + Point{-58, 20}, head + Point{-88, 8}}, 13, 8), 0xffffff);
        f.add(matter::silk, strand({head + Point{-9, 19}, head + Point{-32, 24}, head + Point{-60, 32}}, 11, 6), 0xdce8ff);
    }
    if (racer == 4) {
        // The silk and its stripes share this line, so they stay together when its points are
        // moved.
        const Line tail{head + Point{-8, 16}, head + Point{-32, 6}, head + Point{-56, 18}, head + Point{-82, 6}};
        f.add(matter::silk, strand(tail, 14, 9), 0xff7a1c, drawn(rungs(tail, 16, 12, 6), white, 4));
    }
    if (racer == 6) {
        f.add(matter::hide, wire({{128, 76}, {112, 104}}, 4), 0x6a3c1c);
        f.add(matter::hide, plate(92, 98, 30, 22, 5), 0xa8642c, drawn(curve("92,106 107,112 122,106"), 0x5a2c10, 2));
    }
}

static void wear(Figure& f, int racer, Point head, double r) {
    // Places are given in head radii, so clothes follow the size of the head. For racer 3, with
    // radius 24, the crown's middle point at -2.1 is 50.4 units above the head's centre.
    const auto at = [=](double x, double y) { return head + Point{x * r, y * r}; };
    if (racer == 1) {  // a scar of an old fight
        f.mark(drawn(curve({at(.66, -.86), at(.5, -.3), at(.62, .5)}), 0xffc8a8, 2));
    } else if (racer == 2) {
        f.add(matter::hide, blob({{at(-.9, 1), corner}, at(-1.12, 0), at(-.7, -.96), at(.1, -1.16), {at(.92, -.62), corner}, at(.3, -.5),
            {at(-.26, .1), corner}, {at(-.34, 1.1), corner}}), 0x8a5428);
        f.add(matter::hide, wire({at(-1, -.36), at(.1, -.52), at(1, -.42)}, 4), 0x4a2810);
        f.add(matter::silk, wire({at(-.8, 1.02), at(0, 1.22), at(.7, 1)}, 9), 0xffffff);
    } else if (racer == 3) {
        f.add(matter::fur, wire({at(-1, .96), at(-.2, 1.36), at(.8, 1.1)}, 12), 0xffffff, [=](cairo_t* c) {
            for (const Point spot : {at(-.8, 1.1), at(-.3, 1.4), at(.3, 1.24), at(.7, 1.1)}) painted(disc(spot, 1.9), 0x201828)(c);
        });
        // Only the crown is turned. The gems below have places of their own, so a new angle here
        // needs new places there.
        f.add(matter::chased(metal::gold, 2), turned(facet({at(-.72, -.7), at(-.94, -1.9), at(-.36, -1.36), at(0, -2.1), at(.36, -1.36), at(.94, -1.9),
            at(.72, -.7)}), head, -.12));
        for (const Point gem : {at(-.5, -.98), at(.06, -1.06), at(.56, -1)}) f.add(matter::gem, disc(gem, 2.6), 0xe8283c);
    } else if (racer == 4) {
        f.add(matter::silk, wire({at(-.9, 1.04), at(0, 1.34), at(.84, 1)}, 9), 0xff7a1c,
            drawn(together({wire({at(-.5, .8), at(-.6, 1.6)}, 1), wire({at(.2, .9), at(.2, 1.8)}, 1)}), white, 4));
        for (const Point tuft : {at(-.6, -1.7), at(-.1, -1.9), at(.4, -1.6)}) feather(f, {at(-.1, -.7), tuft, 2.6, 0x0c4a20, 0x8af060});
    } else if (racer == 5) {
        for (int leaf = 0; leaf < 5; ++leaf) f.add(matter::petal, art::leaf(at(-.7, -.7), polar(at(-.7, -.7), leaf * 2 * pi / 5 - .4, r * .84), r * .3),
            0xfff0a0);
        // Hides the point where the five petals meet.
        f.add(matter::wax, disc(at(-.7, -.7), r * .2), 0xff7a1c);
        f.add(matter::pearl, together({disc(at(-.7, 1.1), 3), disc(at(-.2, 1.3), 3), disc(at(.3, 1.3), 3), disc(at(.74, 1.1), 3)}), white);
    } else if (racer == 6) {
        // The ring has to go round the eye that ravensHead() puts at (.3, -.14) with radius .43.
        // Move or resize both together.
        f.add(matter::cast(metal::gold), ring(at(.36, -.1), r * .64, r * .46));
        f.mark(drawn(curve({at(.36, .5), at(.1, 1.2), at(-.3, 1.6)}), 0xffd45c, 1.3));
        f.add(matter::cloth, facet({at(-1, -.66), at(-.1, -1.36), at(1, -.98), at(.1, -.5)}), 0x2c2440);
        f.mark(drawn(curve({at(.1, -.92), at(-.7, -.7), at(-.9, .1)}), 0xffd45c, 1.6));
    }
}

static void ravensHead(Figure& f, int racer, const Hue& hue, Point head) {
    // A guest, racer 0, takes the measures of racer 1, but not its open beak or stern brow, since
    // those tests look at the number itself.
    const Raven& who = ravens[std::max(0, racer - 1)];
    const double r = who.head;
    const auto at = [=](double x, double y) { return head + Point{x * r, y * r}; };
    for (int tuft = 0; tuft < 5; ++tuft)  // a beard of feathers
        feather(f, {at(.5 - .3 * tuft, .5), at(.55 - .42 * tuft, 1.5 - .05 * tuft), r * .22, hue.deep, mix(hue.body, hue.light, .3)});
    // For racer 1 the tip is at x = 134 + .6 * 23 + 31 = 178.8 and y = 52 + .16 * 23 + 10 = 65.7.
    // A longer beak soon reaches the edge of the 190 units.
    const Point tip{at(.6, .2).x + who.beak, at(0, .16).y + who.hook}, root = at(.55, .1);
    const Paint horn = down(head.y - 8, head.y + 12, {{0, mix(who.horn, white, .45)}, {.5, who.horn}, {1, who.horn * .45}});
    const double gape = racer == 4 ? 8 : racer == 1 ? 6 : 2;
    // The tongue goes in before both halves of the beak, so its root is hidden. Only racer 4 opens
    // the beak wide enough for it.
    if (racer == 4) f.add(matter::wax, strand({root, between(root, tip, .5) + Point{0, 7}, between(root, tip, .66) + Point{0, 15}}, 7, 5), 0xff5a78);
    f.add(matter::horn, blob({{at(.5, .34), corner}, between(root, tip, .5) + Point{0, 5 + gape}, {between(root, tip, .8) + Point{0, 4 + gape}, corner},
        {at(.4, .76), corner}}), horn);
    // The skull lies over the root of the lower beak and under that of the upper one, which
    // follows.
    f.add(matter::feather, blob({at(-1, .1), at(-.72, -.72), at(0, -1), at(.74, -.62), at(1, .1), at(.6, .76), at(-.1, 1), at(-.8, .76)}),
        around(at(-.3, -.5), r * 1.9, {{0, hue.light}, {.5, hue.body}, {1, hue.deep}}));
    f.add(matter::horn, blob({{at(.66, -.46), corner}, between(root, tip, .5) + Point{0, -r * .3 - 1}, {tip, corner}, between(root, tip, .6) + Point{0, 3},
        {at(.6, .42), corner}}), horn,
          drawn(curve({at(1, -.1), at(1.3, -.14)}), 0x14101c, 1.8));
    const Point eye = at(.3, -.14);
    const double e = r * .43;
    // The lid is painted after iris, pupil and glint, to cover them from above. Its height is a
    // share of the eye's: racer 3 has e = 24 * .43 = 10.3, so the lid takes .46 of 20.6, about
    // 9.5. A lid of 0 leaves the eye fully open.
    f.add(matter::porcelain, disc(eye, e), white, all({painted(disc(eye + Point{e * .3, e * .06}, e * .66), who.iris),
        painted(disc(eye + Point{e * .38, e * .06}, e * .36), 0x140810),
                                                       painted(disc(eye + Point{e * .1, -e * .24}, e * .18), white),
                                                       painted(plate(eye.x - e, eye.y - e, 2 * e, 2 * e * who.lid), hue.deep)}));
    f.mark(drawn(disc(eye, e), 0x140810, 1.5));
    if (racer == 5)
        for (const double lash : {-2.5, -2., -1.5}) f.mark(drawn(curve({polar(eye, lash, e), polar(eye, lash - .2, e * 1.7)}), 0x140810, 1.8));
    // Raises the rear end of the brow and lowers the end by the beak by the same amount, for a
    // frown. A negative value tilts it the other way, as on racers 3 and 4.
    const double stern = racer == 1 ? 5 : racer == 3 ? -3 : racer == 4 ? -2 : 1;
    f.mark(strand({eye + Point{-e * 1.1, -e * 1.1 - stern}, eye + Point{0, -e * 1.4}, eye + Point{e * 1.2, -e * 1.1 + stern}}, 3, racer == 5 ? 1.4 : 4),
        racer == 6 ? 0xe8e0e8 : hue.deep * .6);
}

static void hood(Figure& figure, const Hue& hue, bool joker, Point head) {
    // Plain units are enough here, because each hooded guest has the same head, of radius 23.
    const auto at = [head](double x, double y) { return head + Point{x, y}; };
    figure.add(matter::silk, blob({{at(-14, 16), corner}, at(-17, -2), at(-9, -15), {at(12, -11), corner}, at(0, -5), {at(-4, 16), corner}}),
        glazed(head.y - 16, head.y + 18, hue));
    for (const Point tip : joker ? Line{"-24,-26 -4,-33 18,-25"} : Line{}) {
        // The middle point of the joker's hood is recognised by its x of -4. If that tip is moved,
        // this test must change too, or the leaf loses its own colour.
        figure.add(matter::silk, leaf(head + Point{-3, -10}, head + tip, 5), tip.x == -4 ? 0xffd040 : hue.light);
        figure.add(matter::cast(metal::gold), disc(head + tip, 3.4));
    }
}

// A transparent funnel of dusty air. Each of its turns is bright where it comes to the front.
void whirlwind(cairo_t* c) {
    Figure figure(c, Size{190, 140});
    const auto across = [](double strength) {
        return along({20, 0}, {172, 0}, {{0, {0xf0e0ff, 0}}, {.22, {0xffffff, strength}}, {.6, {0xe8d4ff, strength * .45}}, {1, {0xc8a8e8, 0}}});
    };
    figure.smudge(painted(blob("20,8 | 96,18 172,8 | 140,70 112,132 | 96,138 80,132 | 52,70 |"), across(.5)), 3);
    figure.smudge(painted(oval({96, 131}, 44, 8), {0xf8d8c0, .6}), 4);
    for (int i = 0; i < 7; ++i) {
        // The arc bulges downwards, as y grows down the canvas, and so shows the near side of each
        // turn. The half width shrinks from 60 * 1.25 = 75 at the top to 60 * .29 = 17.4 at the
        // bottom, while the sine shifts the turns sideways by up to 7.
        const Shape turn = moved(scaled(arc({}, 60, -.5, pi + .5), {}, 1.25 - .16 * i, .22), {96 + 7 * std::sin(i), 13. + 17 * i});
        figure.smudge(drawn(turn, across(.8), 9 - .8 * i), 1.6);
        figure.mark(drawn(turn, across(1), 2.4 - .15 * i));
    }
    figure.canvas.put(c);
}

void raven(Figure& figure, int racer, Gait gait, double phase) {
    const Hue hue = plumageOf(racer, gait);
    const bool winged = gait == Gait::winged, fallen = gait == Gait::fallen;
    // One beat takes a phase of 1, so phases 0 and 1 give the same picture and the motion can
    // loop. It starts almost level, at .07, and goes down first.
    const double lift = std::cos(2 * pi * phase + 1.5), sweep = gait == Gait::running ? 0 : 18;
    // The body sinks by up to 3 units as the wings rise, and comes up as they beat down. The
    // winged bird is moved in from the edges, for its wings are larger.
    cairo_translate(figure.canvas, winged ? 66 : 0, (winged ? 36 : 0) + 3 * lift);
    if (fallen) {
        // Cairo applies these to the points in reverse: shrink, turn, then move. The head at (134,
        // 52) lands near (126, 93), with the beak pointing down.
        cairo_translate(figure.canvas, 126, 4);
        cairo_rotate(figure.canvas, 1.2);
        cairo_scale(figure.canvas, .62, .62);
    }
    // A racer's wings have the colour of its silk, paler at the tips. A guest's wings have one hue.
    const Hue& silk = silksOf(std::max(1, racer));
    // Taken from the silk and not from `hue`, so a numbered raven keeps its own colour on the
    // wings even when its body is golden.
    const Hue flight = racer > 0 ? Hue{mix(silk.light, white, .5), silk.body, mix(silk.deep, 0x181228, .3)} : hue;
    // The far wing is smaller, one shade darker and 22 units further forward at the tip, so that
    // it shows beside the near one.
    wing(figure, {flight.body, flight.deep, flight.deep * .7}, lift * .8 + .15, sweep - 22, winged ? 1.4 : .92);
    // The outer feathers come first and the inner ones over them. Adding the spread to x makes the
    // inner ones longer: they end at 25, the outer ones at 33.
    for (const double spread : {-13., 13., -5., 5.})
        feather(figure, {{76, 76}, {(winged ? -30 : 20) + std::abs(spread), 80 + spread * (winged ? 2 : 1)}, 7, hue.deep, mix(hue.body, hue.light, .3)});
    const double belly = racer > 0 ? ravens[racer - 1].belly : 15;
    const Point head{134, 52};
    if (racer > 0) wearBehind(figure, racer, head);
    figure.add(matter::horn, together({wire("96,88 84,98 72,98", 3.4), wire("104,88 94,102 82,104", 3.4)}), lanternLight);
    figure.add(matter::feather, blob({{62, 76}, {90, 74 - belly * .6}, {122, 70 - belly * .7}, {146, 56}, {152, 70}, {134, 74 + belly * .8}, {108, 76 + belly},
        {82, 76 + belly * .7}}), glazed(48, 98, hue),
               painted(blob({{84, 90}, {112, 80}, {140, 66}, {156, 70}, {140, 112}, {90, 112}}), along({104, 74}, {112, 100}, {{0, mix(hue.light, white, .35)}, {1, mix(hue.light, white, .75)}})));
    ravensHead(figure, racer, hue, head);
    if (racer > 0) wear(figure, racer, head, ravens[racer - 1].head);
    else hood(figure, gait == Gait::joker ? hue::green : winged ? hue::amber : hue::red, gait == Gait::joker, head);
    wing(figure, flight, lift, sweep, winged ? 1.45 : 1);
    // The lantern reaches down to y = 147, which fits only the larger canvas of the winged gait.
    if (winged) {
        figure.add(matter::cast(metal::gold), together({wire("168,70 166,108", 2), facet("166,104 180,116 152,116"), plate(154, 142, 24, 5, 2)}));
        figure.add(matter::glass, plate(154, 116, 24, 26, 5), around({166, 130}, 20, {0xffffff, 0xffc850, 0xf07a14}));
    }
    if (gait == Gait::golden) goldenSparks(figure, phase);
}

}  // namespace art::race_altravenn
