// Six ravens above the roofs of an old town at dusk.
#include "media/boards/races/RaceArt.h"
#include "media/paint/Noise.h"
#include "media/parts/OldTown.h"
#include "media/parts/Scenery.h"
#include "media/parts/Smoke.h"
#include "media/parts/Wings.h"

namespace art::race_altravenn {

// The ravens' feet, the tower's light, the perch's ribbon and the table's accent share this
// colour. `tile` repeats it as a number.
constexpr Colour lanternLight = 0xffb03a;

// ---------------------------------------------------------------- a raven

static Hue plumageOf(int racer, Gait gait) {
    // The special gaits are tested before the racer's number, so a golden raven gets the gold hue
    // whichever racer he is.
    if (gait == Gait::golden) return {0xfffbd0, 0xffc828, 0xb8680a};
    if (gait == Gait::winged) return {0xffffff, 0xe8e4ff, 0xa090d8};
    // Racer 0 ends here in every gait that is left, so `silksOf` below is asked for racers with a
    // number.
    if (gait == Gait::joker || racer == 0) return {0xff9ac8, 0xc8287c, 0x5a0c48};
    const Hue& silk = silksOf(racer);
    return {mix(silk.light, white, .1), silk.body, mix(silk.deep, silk.body, .35)};
}

// `lift` is 1 at the top of the stroke, -1 at its bottom, where the wing is seen from above.
static void wing(Figure& figure, const Hue& hue, double lift, double sweep, double size = 1) {
    // The shoulder, to which both wings are fixed.
    const Point root{118, 70};
    // `out` runs along the wing and `back` towards the tail. The height is multiplied by `lift`:
    // the tip at 46 stands 46 above the shoulder at lift 1, level with it at 0 and 46 below at -1.
    // `sweep` moves the tip back by its full amount and points nearer the shoulder by less.
    const auto at = [&](double back, double out) { return root + Point{-back - sweep * out / 46, -out * lift} * size; };
    const Line arm{at(0, 0), at(-9, 17), at(1, 34), at(18, 46)};
    const auto onArm = [&](double along) {
        // The arm has three parts. Without the limit, `along` = 1 would give part 3 and read past
        // the last point; with it, the result is the tip itself. At .5 the point lies halfway
        // along the middle part.
        const int part = std::min(2, int(along * 3));
        return between(arm[std::size_t(part)], arm[std::size_t(part) + 1], along * 3 - part);
    };
    // Three rows: the long flight feathers, the coverts, and small ones along the arm.
    for (const auto& [count, reach, half, pale] : {std::tuple{12, 1., 5.4, 0.}, {9, .56, 5., .3}, {8, .28, 4.2, .62}})
        for (int i = count - 1; i >= 0; --i) {
            // `along` runs from 0 at the shoulder to 1 at the tip. In the long row a feather
            // measures 40 at both ends and 50 in the middle. The loop runs from the tip inwards,
            // so the inner feathers lie over the outer ones.
            const double along = i / (count - 1.), length = (40 + 10 * std::sin(along * pi)) * reach;
            // Feathers near the shoulder stay almost level, while those at the tip rise or fall by
            // up to .82 of their length.
            const double up = (.1 + .72 * along * along) * lift;
            feather(figure, {onArm(along), onArm(along) + Point{-length * (1 - .22 * along), -length * up} * size, half * size,
                             mix(hue.deep, hue.body, pale), mix(hue.body, hue.light, pale + .25 * along)});
        }
    // Comes last, to cover the roots of the feathers.
    figure.add(matter::feather, strand(arm, 7 * size, 3 * size), mix(hue.body, hue.light, .42));
}

// Six ravens of their own: how broad, how old, how proud each is, and what he wears.
struct Raven {
    // The fixed lengths here are in units of the drawing, while the head's features are counted in
    // head radii.
    double belly, head;       // half the belly's height; the head's radius
    double beak, hook;        // its length, and how far its tip bends down
    double lid;               // how far it covers the eye
    Colour iris, horn;
};
// Racers 1 to 6 in order, so racer n is entry n - 1. `wearBehind`, `wear` and the special cases in
// `ravensHead` go by the same numbers: whoever reorders this table must change them too.
constexpr Raven ravens[] = {{17, 23, 31, 10, .3, 0xffc81c, 0x4c4658}, {16, 21, 32, 4, 0, 0x3ab0ff, 0xf0a030}, {26, 24, 27, 7, .46, 0x8a5a20, 0xf4c850},
                            {12, 18, 37, 0, 0, 0x3cd860, 0xff9a30}, {15, 21, 28, 6, .2, 0xc050e8, 0xff8a98}, {17, 22, 32, 5, .1, 0x30a890, 0x8a7c70}};

// Runs before the body is drawn, so that what hangs behind the raven comes out from under him.
// Racers 2 and 4 have the loose ends of their scarves here and the part around the neck in `wear`,
// in matching colours. Racers 3 and 5 have nothing behind them.
static void wearBehind(Figure& f, int racer, Point head) {
    if (racer == 1)
        for (const Point tip : Line{"-42,4 -46,-12 -36,-27 -20,-36 -2,-38"}) feather(f, {head + Point{2, -6}, head + tip, 6, 0x9c1420, 0xffc040, 3});
    if (racer == 2) {
        f.add(matter::silk, strand({head + Point{-9, 17}, head + Point{-34, 10}, head + Point{-58, 20}, head + Point{-88, 8}}, 13, 8), 0xffffff);
        f.add(matter::silk, strand({head + Point{-9, 19}, head + Point{-32, 24}, head + Point{-60, 32}}, 11, 6), 0xdce8ff);
    }
    if (racer == 4) {
        const Line tail{head + Point{-8, 16}, head + Point{-32, 6}, head + Point{-56, 18}, head + Point{-82, 6}};
        f.add(matter::silk, strand(tail, 14, 9), 0xff7a1c, drawn(rungs(tail, 16, 12, 6), white, 4));
    }
    if (racer == 6) {
        f.add(matter::hide, wire({{128, 76}, {112, 104}}, 4), 0x6a3c1c);
        f.add(matter::hide, plate(92, 98, 30, 22, 5), 0xa8642c, drawn(curve("92,106 107,112 122,106"), 0x5a2c10, 2));
    }
}

static void wear(Figure& f, int racer, Point head, double r) {
    // Counts in head radii, so that hats and collars fit heads from 18 to 24 in radius.
    const auto at = [=](double x, double y) { return head + Point{x * r, y * r}; };
    if (racer == 1) {  // an old fight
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
        f.add(matter::chased(metal::gold, 2), turned(facet({at(-.72, -.7), at(-.94, -1.9), at(-.36, -1.36), at(0, -2.1), at(.36, -1.36), at(.94, -1.9),
            at(.72, -.7)}), head, -.12));
        for (const Point gem : {at(-.5, -.98), at(.06, -1.06), at(.56, -1)}) f.add(matter::gem, disc(gem, 2.6), 0xe8283c);
    } else if (racer == 4) {
        f.add(matter::silk, wire({at(-.9, 1.04), at(0, 1.34), at(.84, 1)}, 9), 0xff7a1c,
            drawn(together({wire({at(-.5, .8), at(-.6, 1.6)}, 1), wire({at(.2, .9), at(.2, 1.8)}, 1)}), white, 4));
        for (const Point tuft : {at(-.6, -1.7), at(-.1, -1.9), at(.4, -1.6)}) feather(f, {at(-.1, -.7), tuft, 2.6, 0x0c4a20, 0x8af060});
    } else if (racer == 5) {
        // Five petals, a fifth of a turn apart; the wax disc then covers the point where they
        // meet.
        for (int leaf = 0; leaf < 5; ++leaf) f.add(matter::petal, art::leaf(at(-.7, -.7), polar(at(-.7, -.7), leaf * 2 * pi / 5 - .4, r * .84), r * .3),
            0xfff0a0);
        f.add(matter::wax, disc(at(-.7, -.7), r * .2), 0xff7a1c);
        f.add(matter::pearl, together({disc(at(-.7, 1.1), 3), disc(at(-.2, 1.3), 3), disc(at(.3, 1.3), 3), disc(at(.74, 1.1), 3)}), white);
    } else if (racer == 6) {
        // The ring's opening of .46 head radii goes around the eye of .43 that `ravensHead` draws
        // close by. If the eye moves or grows, this must follow.
        f.add(matter::cast(metal::gold), ring(at(.36, -.1), r * .64, r * .46));
        f.mark(drawn(curve({at(.36, .5), at(.1, 1.2), at(-.3, 1.6)}), 0xffd45c, 1.3));
        f.add(matter::cloth, facet({at(-1, -.66), at(-.1, -1.36), at(1, -.98), at(.1, -.5)}), 0x2c2440);
        f.mark(drawn(curve({at(.1, -.92), at(-.7, -.7), at(-.9, .1)}), 0xffd45c, 1.6));
    }
}

static void ravensHead(Figure& f, int racer, const Hue& hue, Point head) {
    // Racer 0 has no entry of his own and borrows the first one.
    const Raven& who = ravens[std::max(0, racer - 1)];
    const double r = who.head;
    const auto at = [=](double x, double y) { return head + Point{x * r, y * r}; };
    for (int tuft = 0; tuft < 5; ++tuft)  // his beard of feathers
        feather(f, {at(.5 - .3 * tuft, .5), at(.55 - .42 * tuft, 1.5 - .05 * tuft), r * .22, hue.deep, mix(hue.body, hue.light, .3)});
    // The beak's length counts from .6 of the head's radius. With radius 23, length 31 and hook
    // 10, the tip lies 44.8 to the right of the head's middle and 13.7 below it.
    const Point tip{at(.6, .2).x + who.beak, at(0, .16).y + who.hook}, root = at(.55, .1);
    const Paint horn = down(head.y - 8, head.y + 12, {{0, mix(who.horn, white, .45)}, {.5, who.horn}, {1, who.horn * .45}});
    // How far the lower beak hangs open: wide for racers 4 and 1, a slit for the others.
    const double gape = racer == 4 ? 8 : racer == 1 ? 6 : 2;
    if (racer == 4) f.add(matter::wax, strand({root, between(root, tip, .5) + Point{0, 7}, between(root, tip, .66) + Point{0, 15}}, 7, 5), 0xff5a78);
    // The order makes the beak grow out of the head: the lower half goes under the feathers of the
    // face, and the upper half goes over them.
    f.add(matter::horn, blob({{at(.5, .34), corner}, between(root, tip, .5) + Point{0, 5 + gape}, {between(root, tip, .8) + Point{0, 4 + gape}, corner},
        {at(.4, .76), corner}}), horn);
    f.add(matter::feather, blob({at(-1, .1), at(-.72, -.72), at(0, -1), at(.74, -.62), at(1, .1), at(.6, .76), at(-.1, 1), at(-.8, .76)}),
        around(at(-.3, -.5), r * 1.9, {{0, hue.light}, {.5, hue.body}, {1, hue.deep}}));
    f.add(matter::horn, blob({{at(.66, -.46), corner}, between(root, tip, .5) + Point{0, -r * .3 - 1}, {tip, corner}, between(root, tip, .6) + Point{0, 3},
        {at(.6, .42), corner}}), horn,
          drawn(curve({at(1, -.1), at(1.3, -.14)}), 0x14101c, 1.8));
    const Point eye = at(.3, -.14);
    const double e = r * .43;
    // The lid is painted after the iris, pupil and glint, from the top of the eye down. With a lid
    // of .46 it hides almost half the eye, and with 0 it has no height.
    f.add(matter::porcelain, disc(eye, e), white, all({painted(disc(eye + Point{e * .3, e * .06}, e * .66), who.iris),
        painted(disc(eye + Point{e * .38, e * .06}, e * .36), 0x140810),
                                                       painted(disc(eye + Point{e * .1, -e * .24}, e * .18), white),
                                                           painted(plate(eye.x - e, eye.y - e, 2 * e, 2 * e * who.lid), hue.deep)}));
    f.mark(drawn(disc(eye, e), 0x140810, 1.5));
    if (racer == 5)
        for (const double lash : {-2.5, -2., -1.5}) f.mark(drawn(curve({polar(eye, lash, e), polar(eye, lash - .2, e * 1.7)}), 0x140810, 1.8));
    // Raises the end of the brow at the back and lowers the one at the beak by the same amount.
    // Racer 1 has 5, so his brow falls steeply towards the beak and he glares; negative values
    // turn it the other way.
    const double stern = racer == 1 ? 5 : racer == 3 ? -3 : racer == 4 ? -2 : 1;
    f.mark(strand({eye + Point{-e * 1.1, -e * 1.1 - stern}, eye + Point{0, -e * 1.4}, eye + Point{e * 1.2, -e * 1.1 + stern}}, 3, racer == 5 ? 1.4 : 4),
        racer == 6 ? 0xe8e0e8 : hue.deep * .6);
}

static void hood(Figure& figure, const Hue& hue, bool joker, Point head) {
    const auto at = [head](double x, double y) { return head + Point{x, y}; };
    figure.add(matter::silk, blob({{at(-14, 16), corner}, at(-17, -2), at(-9, -15), {at(12, -11), corner}, at(0, -5), {at(-4, 16), corner}}),
        glazed(head.y - 16, head.y + 18, hue));
    // A plain hood gets an empty line, so the loop adds nothing. The joker gets three points with
    // a bell on each.
    for (const Point tip : joker ? Line{"-24,-26 -4,-33 18,-25"} : Line{}) {
        // Finds the middle point by its x of -4, so this number must change with the one in the
        // list above.
        figure.add(matter::silk, leaf(head + Point{-3, -10}, head + tip, 5), tip.x == -4 ? 0xffd040 : hue.light);
        figure.add(matter::cast(metal::gold), disc(head + tip, 3.4));
    }
}

// A funnel of dusty air: it is seen through, and each turn of it shines where it comes to the front.
static void whirlwind(cairo_t* c) {
    Figure figure(c, Size{190, 140});
    // Clear at both ends, x 20 and 172, so the funnel has no hard sides.
    const auto across = [](double strength) {
        return along({20, 0}, {172, 0}, {{0, {0xf0e0ff, 0}}, {.22, {0xffffff, strength}}, {.6, {0xe8d4ff, strength * .45}}, {1, {0xc8a8e8, 0}}});
    };
    figure.smudge(painted(blob("20,8 | 96,18 172,8 | 140,70 112,132 | 96,138 80,132 | 52,70 |"), across(.5)), 3);
    figure.smudge(painted(oval({96, 131}, 44, 8), {0xf8d8c0, .6}), 4);
    for (int i = 0; i < 7; ++i) {
        // The turns shrink on the way down: radius 75 at height 13 for the first, 17.4 at height
        // 115 for the last. They are flattened to .22 and cover just over half a circle, the half
        // that is nearer to the viewer. The sine makes the funnel sway by up to 7.
        const Shape turn = moved(scaled(arc({}, 60, -.5, pi + .5), {}, 1.25 - .16 * i, .22), {96 + 7 * std::sin(i), 13. + 17 * i});
        // A wide blurred band lies under a thin clear line of the same shape.
        figure.smudge(drawn(turn, across(.8), 9 - .8 * i), 1.6);
        figure.mark(drawn(turn, across(1), 2.4 - .15 * i));
    }
    figure.canvas.put(c);
}

static void raven(Figure& figure, int racer, Gait gait, double phase) {
    const Hue hue = plumageOf(racer, gait);
    const bool winged = gait == Gait::winged, fallen = gait == Gait::fallen;
    // One beat of the wings for each whole step of `phase`. Phases 0 and 1 give the same lift,
    // about .88, so the flight repeats without a jump.
    const double lift = std::cos(2 * pi * phase + .5), sweep = gait == Gait::running ? 0 : 18;
    // Heights grow downwards, so the body sinks by up to 3 as the wings rise, and lifts as they
    // press down. A winged raven is moved right and down to make room for his larger wings.
    cairo_translate(figure.canvas, winged ? 66 : 0, (winged ? 36 : 0) + 3 * lift);
    if (fallen) {
        // Moves the origin before turning and shrinking, so a fallen raven tips over by about 69
        // degrees at .62 of his size.
        cairo_translate(figure.canvas, 126, 4);
        cairo_rotate(figure.canvas, 1.2);
        cairo_scale(figure.canvas, .62, .62);
    }
    // A racer's wings are of his silk, paler at the tips; the others are of one hue.
    const Hue& silk = silksOf(std::max(1, racer));
    // Depends on the racer and not on the gait: a golden raven keeps wings in his own silk, which
    // still tell who he is.
    const Hue flight = racer > 0 ? Hue{mix(silk.light, white, .5), silk.body, mix(silk.deep, 0x181228, .3)} : hue;
    // The far wing is drawn before the body, darker, further forward and, except on a winged
    // raven, slightly smaller. Its lift goes from -.65 to .95, so it does not quite cover the same
    // path as the near one.
    wing(figure, {flight.body, flight.deep, flight.deep * .7}, lift * .8 + .15, sweep - 22, winged ? 1.4 : .92);
    // The outer tail feathers go first, so that the inner ones lie on top.
    for (const double spread : {-13., 13., -5., 5.})
        feather(figure, {{76, 76}, {(winged ? -30 : 20) + std::abs(spread), 80 + spread * (winged ? 2 : 1)}, 7, hue.deep, mix(hue.body, hue.light, .3)});
    // Ravens without a number have no entry in the table and get a belly of 15.
    const double belly = racer > 0 ? ravens[racer - 1].belly : 15;
    const Point head{134, 52};
    if (racer > 0) wearBehind(figure, racer, head);
    // The feet precede the body, which hides the tops of the legs.
    figure.add(matter::horn, together({wire("96,88 84,98 72,98", 3.4), wire("104,88 94,102 82,104", 3.4)}), lanternLight);
    figure.add(matter::feather, blob({{62, 76}, {90, 74 - belly * .6}, {122, 70 - belly * .7}, {146, 56}, {152, 70}, {134, 74 + belly * .8}, {108, 76 + belly},
        {82, 76 + belly * .7}}), glazed(48, 98, hue),
               painted(blob({{84, 90}, {112, 80}, {140, 66}, {156, 70}, {140, 112}, {90, 112}}), along({104, 74}, {112, 100}, {{0, mix(hue.light, white, .35)}, {1, mix(hue.light, white, .75)}})));
    ravensHead(figure, racer, hue, head);
    if (racer > 0) wear(figure, racer, head, ravens[racer - 1].head);
    else hood(figure, gait == Gait::joker ? hue::green : winged ? hue::amber : hue::red, gait == Gait::joker, head);
    // The near wing comes after the body, head and clothes, since it beats in front of them.
    wing(figure, flight, lift, sweep, winged ? 1.45 : 1);
    if (winged) {
        figure.add(matter::cast(metal::gold), together({wire("168,70 166,108", 2), facet("166,104 180,116 152,116"), plate(154, 142, 24, 5, 2)}));
        figure.add(matter::glass, plate(154, 116, 24, 26, 5), around({166, 130}, 20, {0xffffff, 0xffc850, 0xf07a14}));
    }
    // The gait is part of the loop's condition, so other gaits get no stars. The x of a star is
    // fixed, from 24 to 164 in steps of 28, while its height moves with the phase.
    for (int i = 0; gait == Gait::golden && i < 6; ++i) figure.mark(star({24 + 28. * i, 20 + 90 * noise(i * 3, phase * 12)}, 4, 8, 1.6), white);
}

// ---------------------------------------------------------------- the town

constexpr double loop = 1664;  // the ground repeats after it, so whatever crosses its end stands twice

// A row of houses with towers among them, in the air that lies before it.
struct Quarter {
    double foot, rise;  // the street's middle line, and how far it climbs and falls
    double size;        // a gable's width
    double tower;       // from one tower to the next
    Colour air;
    double haze;
    int seed;
};

static void quarter(Layer& scene, const Quarter& row) {
    constexpr Colour tiles[] = {0x5a6cc8, 0xc84c5c, 0x3c8c94, 0x8a58b8, 0xd87848}, walls[] = {0xf0c8a0, 0xe8b0a0, 0xd8b8c8, 0xf0d8b0};
    // The whole quarter follows from this seed. A roll added or left out changes what comes after
    // it in the row.
    Dice dice(row.seed);
    Layer houses = scene.blank();
    // One full wave fits into `loop`, so the street has the same height at both ends and the seam
    // does not show. The seed shifts the wave, which makes the quarters differ.
    const auto street = [&](double x) { return row.foot + row.rise * std::sin(2 * pi * x / loop + row.seed); };
    const auto stand = [&](double x, double reach, const std::function<void(double)>& draw) {
        // Draws a thing wherever a copy of it reaches into the strip. With a reach of 222, a tower
        // at 1600 is drawn there and again at -64, which fills in the part cut off at the right
        // end. The dice must be rolled before this call, so that both copies look the same.
        for (const double turn : {-loop, 0., loop})
            if (x + turn + reach > 0 && x + turn - reach < loop) draw(x + turn);
    };
    bool square = false;
    // The step rolls the dice for the next distance and switches between square and round towers.
    for (double x = row.tower * .4; x < loop; x += row.tower * dice.between(.8, 1.2), square = !square) {
        // The upper limits stay just under the number of colours, so the cut to a whole number
        // gives 0 to 3 for the walls and 0 to 4 for the tiles. The foot's x is left at 0 here;
        // `stand` supplies it.
        Tower tower{{0, street(x) + row.size}, row.size * dice.between(.62, .8), row.size * dice.between(3, 3.8), walls[int(dice.between(0, 3.99))] * .92,
                    tiles[int(dice.between(0, 4.99))], int(x)};
        stand(x, 3 * row.size, [&](double at) {
            tower.foot.x = at;
            square ? squareTower(houses, tower) : roundTower(houses, tower);
        });
    }
    // The houses come after the towers, so that the towers rise from behind them.
    for (double x = 0; x < loop - row.size;) {
        const double gable = row.size * dice.between(.85, 1.15), length = row.size * dice.between(.7, 1.9);
        // Inside braces the rolls happen from left to right, so moving an argument changes the
        // town.
        TownHouse one{{0, street(x) + row.size * dice.between(.9, 1.2)}, gable, length, row.size * dice.between(1.3, 1.9), row.size * dice.between(.75, 1),
                      walls[int(dice.between(0, 3.99))], tiles[int(dice.between(0, 4.99))], int(x) + row.seed, dice.between(0, 1) > .6};
        stand(x, 3.5 * row.size, [&](double at) {
            // A mirrored house is placed by its other end, so its x moves on by the full width to
            // fill the same ground.
            one.foot.x = at + (one.mirrored ? gable + length : 0);
            townHouse(houses, one);
        });
        // Moves on by less than the house's width, so neighbours overlap by 2 to 20 percent and
        // leave no gaps.
        x += (gable + length) * dice.between(.8, .98);
    }
    // The haze tints the separate layer of houses, and so leaves the sky behind them alone. It
    // thickens towards the street: a haze of .62 gives about .5 at the top and .81 at the foot.
    // The limit of 1 matters from about .77 upwards.
    tint(houses, filled(down(row.foot - 4 * row.size, row.foot + row.size,
                             {{0, alpha(row.air, row.haze * .8)}, {1, alpha(row.air, std::min(1., row.haze * 1.3))}})));
    houses.put(scene);
}

// Whoever has a balloon watches from the air; a streamer tells for whom.
static void balloon(Layer& scene, Point at, double size, int racer) {
    const Hue& hue = silksOf(racer);
    // Lets the shapes below be written around the balloon's middle in its own units, then scales
    // and moves them.
    const auto put = [=](const Shape& shape) { return moved(scaled(shape, {}, size, size), at); };
    Figure figure(scene, Area{at.x - 60 * size, at.y - 60 * size, 120 * size, 130 * size});
    figure.add(matter::silk, put(blob("0,-42 24,-34 35,-12 26,10 | 9,26 | -9,26 | -26,10 -35,-12 -24,-34")), glazed(at.y - 42 * size, at.y + 26 * size, hue),
        [&](cairo_t* c) {
        for (const double x : {-22., 0., 22.}) painted(put(blob({{x * .2, -44, corner}, {x - 5, -12}, {x * .3 - 2, 28, corner}, {x * .3 + 2, 28, corner},
            {x + 5, -12}})), {0xfff4d8, .9})(c);
        drawn(put(curve("-36,-4 0,4 36,-4")), 0xffd45c, 4 * size)(c);
    });
    figure.mark(drawn(put(together({curve("-9,26 -7,40"), curve("9,26 7,40")})), 0x5a2c40, 1.2));
    for (const double x : {-4., 4.}) {
        // The left watcher wears the balloon's own silk and the right one the next: silks 2 and 3
        // for racer 2. The balloons in `ground` belong to racers 1 to 5, so the second number goes
        // up to 6.
        figure.add(matter::feather, put(disc({x, 37}, 5)), silksOf(racer % 6 + (x > 0)).body);
        figure.mark(put(disc({x + 1.4, 36}, 1.8)), white), figure.mark(put(disc({x + 2, 36}, 1)), 0x180c20);
        figure.add(matter::horn, put(facet({{x + 4, 36}, {x + 9, 38}, {x + 4, 40}})), 0xffb030);
    }
    // The basket comes after the watchers and hides their lower halves.
    figure.add(matter::wood, put(plate(-10, 40, 20, 13, 3)), 0xc8803c);
    figure.canvas.put(scene);
}

// Mist in the lanes between them, from edge to edge and over the seam.
static void laneMist(Layer& scene, double y, double height, Colour lit, Colour shaded, int seed) {
    Dice dice(seed);
    for (int i = 0; i < 9; ++i) {
        // Nine banks about 185 apart.
        const double x = loop * i / 9, wide = dice.between(130, 220);
        const Vapour bank{{0, y + dice.between(-10, 10)}, wide, height * dice.between(.7, 1.2), lit, shaded, .85, seed + i};
        for (const double turn : {-loop, 0., loop}) {
            cairo_save(scene);
            // The copies are shifted by the transform while the bank itself stays the same, so
            // they match at the seam.
            cairo_translate(scene, x + turn, 0);
            // Skips copies that lie further outside the strip than the bank's width. The first
            // bank, at 0, is drawn at 0 and again at 1664.
            if (std::abs(x + turn - loop / 2) < loop / 2 + wide) vapour(scene, bank);
            cairo_restore(scene);
        }
    }
}

static void ground(Layer& scene) {
    const Point moon{620, 170};
    // The sky's colours end at 560; the nearest quarters cover what lies below.
    painted(plate(0, 0, loop, 640), down(0, 560, {{0, 0x1c1c68}, {.28, 0x5c3cac}, {.52, 0xd85c98}, {.7, 0xff9a78}, {.9, 0xffdc9a}}))(scene);
    stars(scene, 110, 190);
    filled(fading(moon, 330, {0xffe8d0, .5}))(scene);
    fullMoon(scene, moon, 104, 0xfffbe8, 0xe8c8c0);
    ridge(scene, {.y = 436, .height = 36, .width = 277, .crest = 0xc86aa8, .foot = 0xffb0a0, .fade = 120, .roughness = .1, .seed = 4});
    // The three quarters go from far to near: gables of 26, 46 and 74, each row lower in the
    // picture and with less haze. A bank of mist lies between one row and the next, so the order
    // of these calls makes the depth.
    quarter(scene, {470, 14, 26, 150, 0xe87aa0, .62, 3});
    laneMist(scene, 500, 30, 0xffe8d8, 0xf0a0a8, 20);
    // Drawn before the middle quarter, so its roofs can cover them. A balloon is drawn just once,
    // so it must keep 60 times its size away from both ends of the strip; the last one reaches
    // 1512 of 1664.
    for (const auto& [x, y, size, racer] : {std::tuple{150., 110., 1.15, 2}, {400., 210., .7, 3}, {900., 96., 1.05, 4}, {1120., 220., .75, 1}, {1440., 120., 1.2, 5}})
        balloon(scene, {x, y}, size, racer);
    quarter(scene, {548, 16, 46, 360, 0xb05ca0, .4, 8});
    laneMist(scene, 588, 34, 0xffe0e8, 0xa870b8, 40);
    quarter(scene, {640, 10, 74, 900, 0x3c2070, .34, 5});
}

// Ribbons of air, sparks of the evening light, and a lost feather.
static void slipstream(Layer& scene, double phase) {
    for (int i = 0; i < 6; ++i) {
        // The ribbons follow one another by a sixth of a turn, and the sine brings them back to
        // the start when the phase reaches 1.
        const double way = 2 * pi * (phase + i / 6.), y = 30 + 8. * i, swing = 5 * std::sin(way);
        const Line air{{236, y + 6}, {170, y + swing}, {100, y - swing}, {20 + 8. * (i % 3), y + .6 * swing}};
        painted(strand(air, 5 - .4 * i, .6), along({10, 0}, {236, 0}, {{0, {0xffffff, 0}}, {.7, {0xfff4e0, .7}}, {1, {0xffffff, .1}}}))(scene);
    }
    for (int i = 0; i < 7; ++i) {
        // Steps of .618 spread the sparks' ages evenly without a visible pattern. At phase .5
        // spark 2 has age .736 and stands at x 86. A spark has shrunk and faded to nothing as its
        // age nears 1, so its jump back to the right is not seen.
        const double age = std::fmod(phase + i * .618, 1);
        painted(star({226 - 190 * age, 24 + 60 * noise(i * 3.1, 2)}, 4, 7 * (1 - age), 1.4, age * 3), {0xffe8a0, 1 - age})(scene);
    }
}

static void paddock(Layer& scene) {
    painted(plate(0, 0, 960, 330), down(0, 330, {0x2a1a5c, 0x7456a8, 0xe07a8c, 0xffc070}))(scene);
    stars(scene, 60, 120);
    // Uses the same street as the track, of which the first 960 units are in view here.
    quarter(scene, {250, 8, 40, 210, 0xb05ca0, .5, 12});
    quarter(scene, {330, 8, 66, 500, 0x6a4098, .12, 15});
    // Lets the feet of the houses sink into plain violet, which is solid at the lower edge.
    filled(down(240, 330, {{0, {0x5c3c9c, .1}}, {1, 0x5c3c9c}}))(scene);
}

// Its lower half is seen.
static void lanternTower(Figure& figure) {
    const Paint stone = along({90, 0}, {210, 0}, {0xffd090, 0xd08860, 0x6c3c68});
    figure.add(matter::stone, facet("104,270 196,270 208,362 92,362"), stone, [](cairo_t* c) {
        // Nine squares of 14 in a row. Because nine is odd, the colours change places from row to
        // row and make a chequer; an even number would make stripes.
        for (int i = 0; i < 36; ++i) painted(plate(90 + 14. * (i % 9), 300 + 14. * (i / 9), 14, 14), i % 2 ? 0x241434 : 0xfff4e0)(c);
    });
    figure.add(matter::glass, plate(108, 196, 84, 76, 12), around({150, 236}, 56, {0xffffff, 0xffe080, 0xf08418}));
    figure.add(matter::cast(metal::bronze),
               together({wire("108,196 108,272", 6), wire("134,196 134,272", 3), wire("166,196 166,272", 3), wire("192,196 192,272", 6)}));
    // The sill and the roof follow the glass and bars, to cover their ends.
    figure.add(matter::stone, together({plate(88, 268, 124, 14, 3), blob("90,202 | 110,170 150,140 | 190,170 210,202 |")}), stone);
    figure.lamp({150, 236}, 130, lanternLight);
}

// Lanterns on a cord, and their light in the mist: who flies through them has arrived.
static void lanternCurtain(cairo_t* c, const Wanted& wanted) {
    const auto [width, height] = wanted.size;
    const double middle = width / 2;
    painted(plate(0, 0, width, height), along({0, 0}, {width, 0}, {{0, {0xffd080, 0}}, {.5, {0xffe8b0, .6}}, {1, {0xffd080, 0}}}))(c);
    Figure lanterns(c, wanted.size);
    lanterns.add(matter::cloth, wire({{middle, -8}, {middle, height + 8}}, 3), 0x8a3c2c);
    // A lantern every 52 units for as long as its middle lies inside the picture: a height of 200
    // gets four, at 26, 78, 130 and 182.
    for (int i = 0; 26 + 52 * i < height; ++i) {
        const Point at{middle, 26. + 52 * i};
        lanterns.add(matter::glass, oval(at, 15, 18), around(at, 20, {0xfffbe0, i % 2 ? 0xff9a3cu : 0xffc840u, i % 2 ? 0xd83c1cu : 0xe87c14u}),
                     drawn(rungs({at - Point{0, 18}, at + Point{0, 18}}, 30, 30, 4, 0), {0x8a2c10, .4}, 1.2));
        lanterns.add(matter::cast(metal::gold), together({plate(at.x - 7, at.y - 21, 14, 5, 2), plate(at.x - 7, at.y + 16, 14, 5, 2)}));
    }
    // The cord and lanterns are outlined together, so no line separates a lantern from its cord.
    lanterns.outline({0x3c1420, .8});
    place(c, lanterns.canvas, 2);
}

// A perch whose ribbon is blown back at the start.
static void perch(Figure& figure, double open) {
    figure.add(matter::cast(metal::bronze), together({wire("35,2 35,190", 5), wire("4,142 100,142", 6), disc({102, 142}, 6), curve("35,176 52,152 76,144")}));
    figure.add(matter::stone, plate(16, 184, 38, 12, 3), 0xe0a070);
    // At `open` 0 the ribbon hangs straight down. At 1 its end has swung about 86 degrees to the
    // left, further than its middle, so it bends as if blown.
    figure.add(matter::silk, strand({{102, 146}, polar({102, 146}, pi / 2 + 1.2 * open, 20) + Point{-4, 0},
                                     polar({102, 146}, pi / 2 + 1.5 * open, 42)}, 7, 3), lanternLight);
}

// ---------------------------------------------------------------- the board

static void box(cairo_t* c, const TrackLook& look, const boards::Box& box) {
    // The box's id begins with the racer's number as one digit, so "3" gives 3. This works up to
    // racer 9.
    const int racer = box.id.front() - '0';
    const Hue& hue = silksOf(racer);
    boxGround(c, box, look.race.table, {hue.light, mix(hue.body, 0x7456a8, .15), mix(hue.deep, 0x3a2468, .3)});
    const Colour sky = mix(hue.light, white, .72);
    // Fades to nothing before the edge of the oval, so the light behind the raven has no visible
    // border.
    painted(oval({96, 78}, 84, 68), around({96, 78}, 78, {{0, sky}, {.4, alpha(sky, .85)}, {.86, alpha(sky, 0)}}))(c);
    putRacer(c, look, racer, {88, 86}, 192, .84 + racer * .03);
    numberDisc(c, racer, hue, {36, 122}, 23);
}

static void wingToWing(Figure& figure) {
    figure.add(matter::wax, disc({92, 72}, 58), around({80, 56}, 76, {0xfff4c0, 0xffb03a, 0xf07a3c}));
    // Racer 1 is drawn last and largest, in front of the other two.
    for (const int racer : {2, 4, 1})
        figure.stamp([racer](cairo_t* c) {
            const Point at = racer == 2 ? Point{62, 48} : racer == 4 ? Point{118, 62} : Point{82, 100};
            // The field of 190 x 140 is the one the ravens are drawn on; at a width of 142 this
            // makes a scale of about .75.
            putSketch(c, [&](Figure& one) { raven(one, racer, Gait::running, racer == 4 ? .85 : 0); }, at, racer == 1 ? 142 : 112, -.2, {190, 140});
        });
}

GameLook tile() { return {"race_altravenn", "Ravens over Altravenn", 0x7456a8, 0xffb03a, metal::gold, wingToWing, typeface::myth, "渡鸦竞飞"}; }

Gallery gallery(const boards::BoardSpec& spec, std::size_t) {
    // Static, because the gallery's pictures keep a reference to the look after this function has
    // returned. The members are given by position: `ground` and `paddock` have the same signature,
    // so swapping them would compile and show the wrong scenery.
    static const TrackLook look{
        {{"race_altravenn", 0x7456a8, 0x3c2868, lanternLight, &metal::gold, {}, {}, typeface::myth}, tile(), painted(plate(0, 0, 960, 640), 0x5a4090),
         {"Every box is a raven. It wins when that raven is first at the lantern tower.", "每格是一只渡鸦；它最先飞到灯塔即中奖。",
          "Mỗi ô là một con quạ. Ô thắng khi con quạ đó tới tháp đèn trước.", "Tiap kotak adalah seekor gagak. Menang bila ia tiba pertama di menara lentera.",
          "แต่ละช่อง คือกาหนึ่งตัว ชนะเมื่อ กาตัวนั้น ถึงหอโคมไฟก่อน"},
         {Texts{"A whirlwind takes a raven, and the win is multiplied by 2, 3 or 5.", "旋风卷走一只渡鸦，奖金乘以2、3或5。",
                "Lốc xoáy cuốn một con quạ, tiền thắng nhân 2, 3 hoặc 5.",
                "Angin puyuh menyambar seekor gagak, dan kemenangan dikali 2, 3, atau 5.", "ลมหมุน พัดกาไปหนึ่งตัว เงินรางวัล คูณ 2, 3 หรือ 5"},
          {"A raven gets golden feathers. Its box wins too.", "一只渡鸦披上金羽，它的投注格也中奖。", "Một con quạ mọc lông vàng. Ô của nó cũng thắng.",
           "Seekor gagak berbulu emas. Kotaknya ikut menang.", "กาตัวหนึ่ง ได้ขนทองคำ ช่องของมัน ชนะด้วย"},
          {"The joker raven flies along. Every box wins.", "百搭渡鸦加入比赛，所有投注格都中奖。", "Quạ joker bay cùng. Mọi ô đều thắng.",
           "Gagak joker ikut terbang. Semua kotak menang.", "กาโจ๊กเกอร์ร่วมบิน ทุกช่องชนะ"}}},
        raven, {140, 54}, ground, paddock, [](Figure&) {}, lanternTower, perch, box, slipstream, whirlwind, {0, 0}};
    Gallery all = trackGallery(spec, look);
    all.add(boards::track::finish.key, lanternCurtain);
    addTrackAward(all, look, {glory::fan(19, glory::plume({hue::violet, hue::amber})), signs::pointed});
    return all;
}

}  // namespace art::race_altravenn
