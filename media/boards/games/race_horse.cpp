// A turf course before striped stands, and six horses in bright silks.
#include "media/boards/races/RaceArt.h"
#include "media/paint/Noise.h"
#include "media/parts/Ground.h"
#include "media/parts/Scenery.h"
#include "media/parts/Smoke.h"
#include "media/parts/Wings.h"

namespace art::race_horse {

// ---------------------------------------------------------------- a horse

struct Coat {
    Hue hide;
    Colour mane;
};

static Coat coatOf(int racer, Gait gait) {
    static constexpr Coat coats[] = {{{0xd08a4c, 0x9a5226, 0x522410}, 0x24120c}, {{0xffffff, 0xd8dce6, 0x848ca4}, 0x5a6078},
                                     {{0x6c6480, 0x383244, 0x1a1622}, 0x100c16}, {{0xf0a45c, 0xc8662a, 0x74300e}, 0xf8d8a0},
                                     {{0xfae0a8, 0xdcb068, 0x946428}, 0xfff8e8}, {{0xa4705a, 0x68392c, 0x321812}, 0x1a0c0a}};
    // The special gaits are settled before the table is read, because horse() also allows racer 0,
    // for which coats[racer - 1] would lie outside it. In the other gaits racer must be 1 to 6.
    if (gait == Gait::golden) return {{0xfffbd0, 0xffc828, 0xc0700a}, 0xfff6c0};
    if (gait == Gait::joker) return {{0xdba6ff, 0x8a48d8, 0x401a80}, 0x5cf090};
    return gait == Gait::winged ? Coat{{0xffffff, 0xf0f2ff, 0xa4b0e0}, 0xffd45c} : coats[racer - 1];
}

// `beat` is its place in the stride; a leg folds while it swings forward.
static void leg(Figure& figure, const Coat& coat, bool front, bool far, double beat, double reach) {
    // The upper leg swings with the sine of beat, so the cosine is above zero just while it moves
    // forward. On the way back fold is 0 and the leg is nearly straight.
    const double fold = std::max(0., std::cos(beat));
    const double upper = front ? .3 + reach * std::sin(beat) : -.3 + reach * .85 * std::sin(beat);
    // A foreleg folds backwards at the knee, a hind leg forwards at the hock. At beat 0 with fold
    // 1, the lower part of a foreleg stands at .3 - 1.7 = -1.4, that of a hind leg at -.3 - .1 +
    // 1.2 = .8.
    const double lower = front ? upper - 1.7 * fold : upper - .1 + 1.2 * fold, foot = lower + (front ? .25 - fold : .3 - .9 * fold);
    // Angles count from straight down, and positive ones point forward, to the right. That is why
    // sine gives x and cosine gives y.
    const auto on = [](Point from, double angle, double length) { return from + Point{std::sin(angle), std::cos(angle)} * length; };
    // The joints hang on each other from root to hoof, so a change to an upper angle or length
    // moves everything below it.
    const Point root = front ? Point{122, 82} : Point{60, 78}, knee = on(root, upper, front ? 26 : 30), ankle = on(knee, lower, 19), hoof = on(ankle, foot, 8);
    // The two legs on the far side are darker, with greyer socks, so that they don't merge with
    // the near ones when they cross.
    const Colour colour = far ? mix(coat.hide.body, coat.hide.deep, .75) : coat.hide.body;
    figure.add(matter::hide, together({strand({root, between(root, knee, .5), knee}, front ? 18 : 27, 8), disc(root, front ? 9 : 13.5),
                                       disc(knee, 4.6), wire({knee, ankle}, 6), wire({ankle, hoof}, 7)}),
               colour, all({painted(wire({between(knee, ankle, .5), ankle}, 10), far ? 0xb8bcc8 : 0xffffff), painted(disc(hoof, 5), 0x2a2024)}));
}

// What tells the six in the saddle apart.
struct Rider {
    Colour skin, hair;
    bool woman = false, beard = false;
};
// Read at racer - 1, like the coats, so the order is that of the racers. A horse without a number
// borrows the first rider.
constexpr Rider riders[] = {{0xe8b088, 0x3a1c10}, {0xf4c4a0, 0xd8902c, true}, {0xb87848, 0x181014}, {0xe0a070, 0xe8e4e0, false, true}, {0xa86a44, 0x20100c, true}, {0xf0b890, 0xb04818, false, true}};

// low is how far the horse's head has sunk. Shoulder, head and hand follow it fully and the hip by
// a fifth, while knee and boot stay fixed, so the rider bends over the neck without leaving the
// saddle.
static void jockey(Figure& figure, const Hue& silks, const Rider& who, bool joker, double low) {
    const Point hip{92, 42 + low * .2}, knee{113, 54}, shoulder{117, 29 + low}, head = shoulder + Point{13, -8}, hand{137, 45 + low};
    // The far end of the reins sinks by 1.6 times low, close to what lowered() in horse() does to
    // the mouth at about x = 177, which is 65 / 44 or 1.48 times. Change one and the reins leave
    // the mouth.
    figure.mark(drawn(curve({hand, {156, 55 + low}, {175, 62 + low * 1.6}}), 0x2a140c, 1.3));
    figure.add(matter::cloth, strand({hip, between(hip, knee, .5), knee}, 16, 10), 0xffffff);
    figure.add(matter::lacquered, together({wire({knee, {106, 70}}, 8), wire({{105, 72}, {114, 74}}, 5)}), 0x201820);
    figure.add(matter::silk, wire({hip, between(hip, shoulder, .5) + Point{0, -3}, shoulder}, 18), silks.body,
               painted(turned(plate(100, 10, 7, 50), {104, 35}, -.4), white));
    figure.add(matter::silk, wire({shoulder, {shoulder + Point{6, 14}, corner}, hand}, 7), silks.light);
    // Places on the face are given from the middle of the head and enlarged by 1.14. The lambda
    // `on` below does the same for whole shapes, and both need the same factor or the features
    // slide off the face.
    const auto at = [head](double x, double y) { return head + Point{x, y} * 1.14; };
    if (who.woman) figure.add(matter::fur, strand({at(-6, 0), at(-17, 1 + low * .3), at(-28, 7 - low * .4)}, 8, 2), who.hair);
    const auto on = [head](const Shape& shape) { return moved(scaled(shape, {}, 1.14, 1.14), head); };
    figure.add(matter::skin, together({on(blob("-8,0 -6,-8 4,-8 8,-3 | 12,2.6 8.8,4.4 9,8 | 8.4,12.6 3,13.4 -5,9")), disc(hand, 4.2)}), who.skin);
    figure.mark(oval(at(4.8, -.4), 2.7, 1.9), white), figure.mark(disc(at(5.8, -.3), 1.7), 0x2c1810);
    figure.mark(drawn(curve({at(1.8, -3.4), at(4.8, -3.8), at(8, -2.6)}), 0x3a1c10, 2));
    figure.mark(drawn(curve({at(4, 9.6), at(6.4, 9.8), at(8.6, 9)}), who.woman ? 0xc8283c : 0x8a2c28, who.woman ? 2.2 : 1.5));
    if (who.beard) figure.add(matter::fur, blob({{at(-3, 3), corner}, at(0, 7), {at(3, 7.6), corner}, {at(9, 11), corner}, at(6, 15.4), at(-2, 12)}), who.hair);
    if (!who.woman) figure.mark(drawn(curve({at(3.4, 8), at(6, 6.2), at(9, 6.6)}), who.hair, 2.6));
    figure.mark(drawn(curve({at(-1.4, -3), at(-.4, 2), at(.4, who.woman ? 3. : 6.)}), who.hair, 3));
    figure.add(matter::skin, oval(at(-3, 1.6), 2.4, 3.4), who.skin * .92);
    figure.add(matter::lacquered, on(blob("-10,0 | -9,-10 2,-13 9,-6 | 16,-3 | 3,-4 |")), silks.body);
    figure.mark(drawn(curve({at(-9, -4.4), at(0, -6.6), at(8, -6)}), 0x1c2440, 3));  // his goggles, pushed up
    // Without a joker the line is empty and nothing is drawn. The middle of the three tips, known
    // by its x of -6, is green and the other two are red.
    for (const Point tip : joker ? Line{"-20,-8 -6,-18 14,-15"} : Line{}) {
        figure.add(matter::silk, leaf(head + Point{-1, -4}, head + tip, 4), tip.x == -6 ? 0x3cd860 : 0xe8282c);
        figure.add(matter::cast(metal::gold), disc(head + tip, 2.6));
    }
}

static void wing(Figure& figure, double beat, Colour shade) {
    const Point root{108, 62};
    for (int i = 0; i < 7; ++i) {
        // The factor runs from 1 at the top of the beat to -.3 at the bottom, so the longest
        // feather's tip goes from 96 above the root to about 29 below it. Feathers farther back
        // are shorter and slant more.
        const Point tip = root + Point{-14. - 13 * i, -(96. - 9 * i) * (.35 + .65 * std::cos(beat))};
        feather(figure, {root, tip, 10, shade, 0xffffff});
    }
}

// Draws from the far side to the near one: wing, legs, tail, mane, body, near legs, then the rider
// or the near wing. The order alone gives the depth, so a new part has to go in at its own place.
static void horse(Figure& figure, int racer, Gait gait, double phase) {
    const Coat coat = coatOf(racer, gait);
    const bool fallen = gait == Gait::fallen;
    // A phase of 1 is a whole stride, so the run closes on itself. Only a running horse nods, by 2
    // up and down; the other gaits hold the head 6 lower and, unless fallen, reach farther with
    // the legs.
    const double beat = 2 * pi * phase + 4.4, low = gait == Gait::running ? 2 * std::sin(beat) : 6, reach = gait == Gait::running ? .75 : .95;
    // Moves the canvas for everything that follows, rider and dust included. Nothing here moves it
    // back.
    cairo_translate(figure.canvas, gait == Gait::winged ? 66 : 0, (gait == Gait::winged ? 50 : fallen ? 24 : 0) + 2.5 * std::cos(beat));
    if (gait == Gait::winged) wing(figure, beat + .5, 0x8a98d0);

    // In the stride, the legs of a pair are .7 radians apart, about a ninth of a turn, and the
    // forelegs run 2.8 ahead of the hind ones. A fallen horse has fixed beats near 4.7 and 1.6,
    // where the cosine is below zero: no leg folds, and they stretch out behind and in front.
    leg(figure, coat, false, true, fallen ? 4.7 : beat - .7, fallen ? 1.5 : reach);
    leg(figure, coat, true, true, fallen ? 1.6 : beat + 2.1, fallen ? 1.3 : reach);
    // Three locks spread like a fan towards the tip. The last two points move against each other
    // with the beat, which makes the tail whip.
    for (const double spread : {-5., 0., 6.})
        figure.add(matter::fur, strand({{50, 64}, {34, 58 + spread * .5}, {20, 62 + spread + 3 * std::sin(beat)},
                                        {6, 62 + 1.8 * spread - 3 * std::sin(beat)}}, 9, 2), coat.mane);
    // Sinks the neck and head like a lever that turns at x = 112: points left of it stay, 156
    // falls by low and 186 by about 1.7 times low. What sits on the head must pass through here,
    // or it comes loose when the horse nods.
    const auto lowered = [&](Line line) {
        for (Node& node : line) node.y += std::max(0., node.x - 112) / 44 * low;
        return line;
    };
    // The mane and the far ear come before the body, so that the neck covers their roots.
    figure.add(matter::fur, blob(lowered("112,60 | 100,48 | 116,47 | 110,37 | 128,37 | 124,26 | 142,28 | 142,20 | 158,30 | 140,48")), coat.mane);
    figure.add(matter::hide, blob(lowered("153,36 | 151,19 | 162,33 |")), coat.hide.deep);
    figure.add(matter::hide, blob(lowered("58,59 84,63 110,57 132,42 154,31 167,37 177,50 186,60 183,68 174,67 163,59 151,56 | 142,66 137,82 124,94 98,96 74,91 52,88 44,72")),
               down(34, 98, {{0, coat.hide.light}, {.55, coat.hide.body}, {1, mix(coat.hide.body, coat.hide.deep, .6)}}),
               all({painted(blob(lowered("168,37 180,50 186,59 181,57 172,46")), {0xffffff, .9}),
                    painted(blob(lowered("177,62 184,58 188,66 178,70")), alpha(coat.hide.deep, .7)),
                    drawn(curve(lowered("157,32 160,46 164,60")), 0x2a140c, 1.6), drawn(curve(lowered("179,52 175,58 172,67")), 0x2a140c, 1.6)}));
    // A line of one point, so that the eye sinks with the head by the same rule.
    const Point eye = lowered("167,44").front();
    figure.mark(all({painted(disc(eye, 2.7), 0x140808), painted(disc(eye + Point{-.8, -.9}, 1), white)}));
    leg(figure, coat, false, false, fallen ? 4.6 : beat, fallen ? 1.3 : reach);
    leg(figure, coat, true, false, fallen ? 1.7 : beat + 2.8, fallen ? 1.1 : reach);
    // The winged horse ends here, without saddle cloth, number or rider. Its near wing lies over
    // the body, as the far one lies under it.
    if (gait == Gait::winged) return wing(figure, beat, 0xc8d0f4);

    // Racer 0 stands for a horse without a number: it wears amber as joker and red otherwise, and
    // a star takes the number's place on the cloth.
    const Hue& silks = racer > 0 ? silksOf(racer) : gait == Gait::joker ? hue::amber : hue::red;
    figure.add(matter::cloth, plate(74, 60, 31, 28, 5), silks.body, drawn(plate(74, 60, 31, 28, 5), white, 3));
    figure.mark(racer > 0 ? lettering(std::to_string(racer), {typeface::heavy, 23}, {88, 74}) : star({88, 74}, 5, 11, 5), white);
    jockey(figure, silks, riders[std::max(0, racer - 1)], gait == Gait::joker, low);
    // The dust comes after horse and rider, so it hides the stretched legs.
    if (fallen) {
        for (const auto& [x, y, wide] : {std::tuple{36., 92., 44.}, {98., 100., 62.}, {158., 94., 40.}})
            vapour(figure.canvas, {.middle = {x, y}, .halfWidth = wide, .halfHeight = wide * .42, .lit = 0xfff0cc, .shaded = 0xa88a54,
                                   .strength = .95, .seed = int(x)});
        for (const Point at : Line{"150,8 168,14 182,32"}) figure.add(matter::lacquer(1), star(at, 5, 7, 3), 0xffe040);
    }
    for (int i = 0; gait == Gait::golden && i < 6; ++i) figure.mark(star({24 + 28. * i, 20 + 90 * noise(i * 3, phase * 12)}, 4, 8, 1.6), white);
}

// ---------------------------------------------------------------- the course

// Their bays divide the ground's width, so that it repeats.
static void stands(Layer& scene, double top) {
    painted(plate(0, top + 24, 1664, 100), down(top + 24, top + 120, {0x1a2238, 0x4a5a78}))(scene);
    Dice dice(3);
    const Colour shirts[] = {0xf0342c, 0xffffff, 0xffd040, 0x3a8ae8, 0xf080c0, 0x3cc870}, skins[] = {0xf4c8a0, 0xd8a070, 0x9a6844};
    // Three rows of people, the nearest as large as life: hats, hair, and arms thrown up.
    for (int row = 0; row < 3; ++row) {
        // The pitch is widened until a whole number of seats fills the width. In the first row 5.6
        // * 3.1 = 17.36 would give 95.85 seats, so it takes 95 with a pitch of about 17.52.
        const double size = 5.6 + 1.7 * row, pitch = 1664 / std::floor(1664 / (size * 3.1));
        // Stops a little short of 1664, so that rounding can't add one more seat at the end, where
        // the next repeat begins.
        for (int seat = 0; seat * pitch < 1660; ++seat) {
            const Point at{(seat + .5 * (row % 2)) * pitch + dice.between(-1.5, 1.5), top + 48 + 22 * row + dice.between(-4, 3)};
            const Colour shirt = shirts[int(dice.between(0, 6))] * (.62 + .16 * row), skin = skins[int(dice.between(0, 3))] * (.7 + .13 * row);
            // One draw decides the whole mood. Below .28 both arms are up, below .5 the right one,
            // and in both cases the mouth is wide open; above .62 there is a hat. A luck of .4
            // gives one arm, a bare head and a cheer.
            const double luck = dice.between(0, 1);
            // The shirt is cut at the lower edge of the stand, top + 124, so the front row doesn't
            // hang out over it.
            painted(plate(at.x - size * 1.25, at.y + size * .8, size * 2.5, std::min(40., top + 124 - at.y - size * .8), size), shirt)(scene);
            for (const double side : {-1., 1.})
                if (luck < .28 || (luck < .5 && side > 0)) {
                    painted(wire({at + Point{side * size, size * 1.6}, at + Point{side * size * 1.9, -size * .2}, at + Point{side * size * 1.5, -size * 1.9}},
                        size * .62), shirt)(scene);
                    painted(disc(at + Point{side * size * 1.5, -size * 2.1}, size * .42), skin)(scene);
                }
            painted(disc(at, size), skin)(scene);
            if (luck > .62) {
                // The hat's colour comes from the same draw: .7 gives 42 % 6 = 0, the first shirt
                // colour. The brim below must use the same index to match the crown.
                painted(blob({{at + Point{-size * .8, -size * .4}, corner}, at + Point{-size * .6, -size * 1.5}, at + Point{size * .6, -size * 1.5},
                    {at + Point{size * .8, -size * .4}, corner}}),
                        shirts[int(luck * 60) % 6])(scene);
                painted(oval(at - Point{0, size * .5}, size * 1.5, size * .3), shirts[int(luck * 60) % 6] * .8)(scene);
            } else {
                painted(blob({{at + Point{-size, 0}, corner}, at + Point{-size * .7, -size * 1.05}, at + Point{size * .7, -size * 1.05},
                    {at + Point{size, 0}, corner}, at - Point{0, size * .5}}), luck < .3 ? 0x3a2418 : 0x7a4a24)(scene);
            }
            painted(together({disc(at + Point{-size * .36, 0}, size * .15), disc(at + Point{size * .36, 0}, size * .15)}), 0x201018)(scene);
            painted(oval(at + Point{0, size * .5}, size * .34, size * (luck < .5 ? .3 : .14)), 0x8a1c28)(scene);
        }
    }
    // Nine posts for eight bays: the last, at 1664, is the other half of the one at 0. Their flags
    // agree, as 0 and 8 both leave 0 when divided by 4.
    for (int bay = 0; bay <= 8; ++bay) {
        const double x = 208. * bay;
        painted(plate(x - 3, top - 18, 6, 134), along({x - 3, 0}, {x + 3, 0}, {0xffffff, 0xa8b4c8}))(scene);
        painted(facet({{x + 3, top - 18}, {x + 30, top - 12}, {x + 3, top - 5}}), silksOf(bay % 4 + 1).body)(scene);
        painted(plate(x + 2, top + 108, 204, 24), down(top + 108, top + 132, {0xffffff, 0xc8d4e0}))(scene);
        for (int i = 0; i < 4; ++i)
            painted(oval({x + 26 + 52 * i, top + 108}, 24, 12), silksOf((bay * 4 + i) % 2 + 1).body,
                    painted(oval({x + 26 + 52 * i, top + 106}, 15, 7), white))(scene);
    }
    // The 64 stripes of 26 fill the width exactly, and as their number is even, red meets white at
    // the seam. Each is .2 wider than its step, so no thin line shows between them.
    Layer awning(scene);
    for (int stripe = 0; stripe < 64; ++stripe)
        painted(together({plate(26. * stripe, top, 26.2, 26), disc({26. * stripe + 13, top + 24}, 13)}),
                stripe % 2 ? down(top, top + 36, {0xffffff, 0xd0d4e0}) : down(top, top + 36, {0xff6a54, 0xc01c1c}))(awning);
    place(scene, awning, 4);
}

static void turf(Layer& scene, double top) {
    painted(plate(0, top, 1664, 640), down(top, 640, {0x6cc850, 0x3fa648, 0x2a8438}))(scene);
    for (int stripe = -1; stripe < 8; ++stripe) {
        const double x = 208. * stripe;
        painted(facet({{x + 100, top}, {x + 204, top}, {x + 124, 640}, {x + 20, 640}}), {0xeaffb0, .13})(scene);
    }
    // Worn here and lush there; the same at both ends, so that it repeats.
    Layer growth(scene, Area{0, top, 1664, 640 - top});
    // The noise is read by the distance from the middle, so x = 0 and x = 1664 get the same value.
    // Above .5 it darkens the grass, below .5 it pales it, more strongly the farther it is from
    // .5.
    perPixel(growth, [](double x, double y) {
        const double lush = fractalNoise(std::abs(x - 832) / 150, y / 52, 3, 9) - .5;
        return lush > 0 ? Colour{0x04381c, lush * .9} : Colour{0xf0f090, -lush * .7};
    });
    growth.put(scene);
    Dice dice(6);
    for (int i = 0; i < 2600; ++i) {
        // The margin of 6 is wider than a blade can lean, which is 4, so none is cut by an end.
        const Point at{dice.between(6, 1658), dice.between(top + 8, 644)};
        drawn(curve({at, at + Point{dice.between(-4, 4), -4 - at.y / 130}}), i % 2 ? Colour{0xd8ff90, .3} : Colour{0x0c4a20, .25}, 1.3)(scene);
    }
    painted(plate(0, top, 1664, 30), down(top, top + 30, {{0, {0x06301c, .55}}, {1, {0x06301c, 0}}}))(scene);
}

// Works from the sky to the grass, lanes, shadows and hedge, and puts the stands in last. The
// strip from 100 to 148 stays bare until then, because the sky ends above it and the grass begins
// below it.
static void ground(Layer& scene) {
    painted(plate(0, 0, 1664, 100), down(0, 40, {0x2a8af0, 0xa8e0ff}))(scene);
    painted(plate(0, 148, 1664, 500), down(148, 640, {0xa8e460, 0x5cc84c, 0x2c9c3c, 0x188038}))(scene);
    // Grass and worn earth, fine far off and coarse before the viewer; the same at both ends, so that it repeats.
    Layer growth(scene, Area{0, 148, 1664, 492});
    perPixel(growth, [](double x, double y) {
        // near is 0 at the far edge and 1 at 640. The patches grow with it from 9 to 44 high,
        // which makes the ground seem to lie flat.
        const double near = (y - 148) / 492, across = std::abs(x - 832) / 120, deep = y / lerp(9, 44, near);
        const double lush = fractalNoise(across, deep, 4, 9) - .5, worn = smooth(.06, .3, fractalNoise(across * .6, deep * 1.5, 4, 21) - .42);
        const Colour earth = mix(0xc09a58, 0x7a5228, near);
        // Bare earth goes first and hides the green and pale tones where it shows. It begins where
        // its noise passes .48 and stays faint, at most .16.
        return worn > .05 ? alpha(earth, .16 * worn) : lush > 0 ? Colour{0x04401c, lush * .8} : Colour{0xf0ff90, -lush * .6};
    });
    growth.put(scene);
    for (int band = -2; band < 8; ++band)  // mown there and back
        for (const double x : {0., 1664.})
            painted(facet({{x + 208. * band + 130, 148}, {x + 208. * band + 234, 148}, {x + 208. * band + 104, 640}, {x + 208. * band, 640}}),
                {0xeaffa0, .2})(scene);
    for (int lane = 0; lane < 6; ++lane) {
        const double top = 178 + 70. * lane;
        if (lane % 2) painted(plate(0, top, 1664, 70), {0x0c4c24, .3})(scene);
        // Its upper line has the colour of who runs there.
        painted(plate(0, top - 1, 1664, 5 + .4 * lane), white)(scene);
        // The silk line lies inside the white one and leaves 1.5 of white above and below it. Both
        // grow by .4 a lane, so that border stays equal as the lanes come nearer.
        painted(plate(0, top + .5, 1664, 2 + .4 * lane), silksOf(lane + 1).body)(scene);
    }
    // A track of raked sand between the rail and the turf.
    painted(plate(0, 150, 1664, 30), down(150, 180, {0xc89050, 0xf4d498}))(scene);
    for (int groove = 0; groove < 7; ++groove) painted(plate(0, 154 + 4. * groove, 1664, 1), {0x8a5a24, .4})(scene);
    Dice dice(21);
    rushPast(scene, 148, 640, 26);
    for (int i = 0; i < 420; ++i) {  // tufts that stand out of it
        // The root gathers the tufts towards the viewer: half of them have near above .71, that is
        // y above 504. Size and height both come from near, so a tuft is as large as its place
        // demands.
        const double near = std::sqrt(dice.between(0, 1)), size = lerp(4, 22, near);
        const Point at{dice.between(60, 1600), 172 + 468 * near};
        // The middle blade is the longest, and its tip leans left by .3 of the size; the others
        // fan out around that lean.
        for (int blade = -2; blade <= 2; ++blade)
            painted(leaf(at + Point{blade * size * .14, 0}, at + Point{blade * size * .3 - size * .3, -size * (1 - .1 * std::abs(blade))}, size * .07),
                blade % 2 ? Colour{0xd0f070, .75} : Colour{0x1c6a2c, .75})(scene);
    }
    // Numbers in chalk.
    for (int lane = 0; lane < 6; ++lane)
        for (const double x : {190., 1022.}) {
            const std::string number = std::to_string(lane + 1);
            const Font font{typeface::heavy, 58};
            // Stretched sideways and pressed flat, so that the number seems to lie on the grass.
            // The two x values are 832 apart, half the width, so the numbers come at even
            // distances when the ground repeats.
            placed(painted(lettering(number, font, centred(number, font, {})), {0xffffff, .4}), {x - 22. * lane, 217 + 70. * lane}, 1.5, .72)(scene);
        }
    // Clouds throw their shadows; they stay clear of both ends, so that it repeats.
    Layer shadows = scene.blank();
    for (const auto& [x, y, wide] : {std::tuple{330., 290., 170.}, {760., 480., 250.}, {1260., 330., 200.}})
        for (const auto& [aside, share] : {std::pair{-.6, .55}, {0., 1.}, {.55, .7}}) painted(oval({x + aside * wide, y + 12 * aside}, wide * .6 * share, wide * .17 * share), {0x042c1c, 1})(shadows);
    // The ovals are solid and overlap within this layer, and only the finished layer is put down
    // at .2. Painted straight on the grass at .2, they would be darker wherever two meet.
    blur(shadows, 9);
    shadows.put(scene, .2);
    // A low hedge under the far rail.
    for (int i = 0; i < 416; ++i)
        painted(oval({i * 4. + 2, 150 + 5 * noise(i * 1.3, 2)}, 8, 7), Colour(i % 3 ? 0x2c7a34 : 0x4a9c40) * (.8 + .4 * noise(i * 2.1, 7)))(scene);
    // The foot of the stands reaches 22 + 132 = 154 and covers the top of the hedge, so it must
    // come after it.
    stands(scene, 22);
}

// Dust, and turf that the hooves throw up.
static void kickedUp(Layer& scene, double phase) {
    // The age runs from 0 to 1 and begins again, so phase 0 and phase 1 give the same picture.
    // born spreads the pieces over that time.
    const auto aged = [phase](double born) { return std::fmod(phase + born, 1); };
    for (int puff = 0; puff < 6; ++puff) {
        const double age = aged(puff / 6.);
        // A puff drifts back from 212 to 44 while it rises and swells. Its strength is 0 at both
        // ends of its life, so it doesn't jump into or out of sight.
        vapour(scene, {.middle = {212 - 168 * age, 84 - 20 * age}, .halfWidth = 24 + 34 * age, .halfHeight = 10 + 19 * age, .lit = 0xfff2cc, .shaded = 0xb08c50,
                       .strength = .95 * (1 - age) * smooth(0, .12, age), .seed = puff});
    }
    for (int clod = 0; clod < 18; ++clod) {
        const double own = noise(clod * 2.3, 4), age = aged(clod * .618), size = (2.4 + 3.4 * own) * (1 - .5 * age);
        // age * (1 - age) is 0 at both ends and .25 halfway, so the clod flies in an arc and comes
        // down at 86 again. own sets size and distance together: bigger clods are flung farther
        // back.
        const Point at{224 - (90 + 110 * own) * age, 86 - (150 + 190 * noise(clod * 1.9, 8)) * age * (1 - age)};
        painted(star(at, 5, size, size * .7, age * 9 + clod), clod % 3 ? Colour(0x5a3a1c) : Colour(0x2c7a2c))(scene);
    }
}

static void paddock(Layer& scene) {
    painted(plate(0, 0, 960, 200), down(60, 170, {0x2a7ad8, 0xa8dcff}))(scene);
    turf(scene, 220);
    // The stands come after the turf and reach down to 96 + 132 = 228, which hides its upper edge
    // at 220.
    stands(scene, 96);
    filled(down(70, 300, {{0, {0x04180c, .26}}, {.5, {0x04180c, .06}}, {.9, {0x04180c, 0}}, {1, {0x04180c, .1}}}))(scene);
}

static void rail(Figure& figure) {
    for (int post = 0; post < 20; ++post) figure.add(matter::lacquer(2), plate(85.7 * post + 38, 14, 8, 44, 2), 0xf0f2f8);
    // The bars start before the first post and run on past the last, so no end of the rail shows
    // within the track. They lie over the posts.
    figure.add(matter::lacquered, together({plate(-20, 12, 1754, 9), plate(-20, 34, 1754, 5)}), white);
}

// Its lower half is seen: a horseshoe arch on chequered posts.
static void arch(Figure& figure) {
    for (const double x : {34., 240.})
        figure.add(matter::lacquer(3), plate(x, 150, 26, 210, 3), white, [x](cairo_t* c) {
            // The squares step from left to right and back on the way down, which leaves a chequer
            // of white between them. The seventeenth runs past the post's end at 360, so no plain
            // strip is left there.
            for (int i = 0; i < 17; ++i) painted(plate(x + 13 * (i % 2), 150 + 13. * i, 13, 13), 0x14141c)(c);
        });
    figure.add(matter::cloth, plate(14, 180, 272, 40, 8), 0xf0342c, [](cairo_t* c) {
        for (int i = 0; i < 28; ++i) painted(plate(14 + 10. * i, 200 + 10 * (i % 2), 10, 10), white)(c);
    });
    figure.add(matter::lacquer(2), plate(145, 250, 10, 112), white);
    figure.add(matter::chased(metal::gold, 6), drawn(arc({150, 258}, 50, -.9, pi + .9), white, 22));
    // The seven nails span pi + 1.4 from -.7, so the outer two sit .2 radians inside the ends of
    // the shoe.
    for (int i = 0; i < 7; ++i) figure.mark(disc(polar({150, 258}, -.7 + i * (pi + 1.4) / 6, 50), 3), 0x5e2c05);
    figure.add(matter::enamel, disc({150, 258}, 28), white, painted(ring({150, 258}, 23, 13), 0xf0342c));
}

// A padded flap before the horse's breast, which swings forward, and a low wall beside its hooves.
static void gate(Figure& figure, double open) {
    const Matter steel = matter::lacquer(2);
    figure.add(steel, plate(33, 2, 4, 192, 2), 0xe8ecf4);
    figure.add(steel, together({plate(0, 162, 104, 5), plate(0, 188, 104, 6), plate(98, 112, 7, 84, 2)}), 0x14683a);
    figure.add(matter::cloth, plate(4, 166, 92, 22, 5), 0xffffff, painted(plate(4, 174, 92, 7), 0xf0342c));
    // Closed, the flap is 17 wide and its free edge hangs 9 lower. As open goes to 1 both shrink
    // to 0, so it seems to turn until it is seen from its edge.
    const double edge = 105 - 17 * (1 - open), drop = 9 * (1 - open);
    figure.add(matter::cloth, facet({{105, 116}, {edge, 116 + drop}, {edge, 146 + drop}, {105, 146}}), 0xffd040);
}

// ---------------------------------------------------------------- the board

static void box(cairo_t* c, const TrackLook& look, const boards::Box& box) {
    boxGround(c, box, look.race.table, {0x7ad880, 0x22843c, 0x0a3c1c});
    // Behind each number the silks of its jockey: stripes, dots or stars.
    for (const int side : {0, 1}) {
        // The first and last characters of the box's id are its two horses, so an id that begins
        // with 2 and ends with 5 shows 2 on the left and 5 on the right. This works only while a
        // racer has a single digit.
        const int racer = (side ? box.id.back() : box.id.front()) - '0';
        const Hue& silk = silksOf(racer);
        const Area half{side ? 51. : 6., 5, 44, 76};
        painted(plate(half, side ? 3 : 9), down(half.y, half.y + half.h, {{0, mix(silk.light, silk.body, .4)}, {1, silk.deep}}), [&](cairo_t* c) {
            for (int i = 0; i < 10; ++i) {
                const Point at{half.x + 8 + 14. * (i % 3), half.y + 8 + 18. * (i / 3)};
                // The remainder by 3 picks the pattern: dots for 3 and 6, stripes for 1 and 4,
                // stars for 2 and 5. Two racers with the same pattern differ in colour only.
                if (racer % 3 == 0) painted(disc(at, 4.4), {0xffffff, .6})(c);
                else if (racer % 3 == 1) painted(facet({{half.x + 13. * i - 50, half.y}, {half.x + 13. * i - 44, half.y},
                    {half.x + 13. * i - 4, half.y + half.h}, {half.x + 13. * i - 10, half.y + half.h}}), {0xffffff, .5})(c);
                else painted(star(at, 5, 6.4, 2.8), {0xffffff, .6})(c);
            }
        })(c);
    }
    // The number cloths come last, over the patterns, so the digits stay easy to read.
    numberCloth(c, box.id.front() - '0', {11, 16, 39, 52});
    numberCloth(c, box.id.back() - '0', {52, 16, 39, 52});
}

static void outOfTheGate(Figure& figure) {
    figure.add(matter::lacquer(2), together({plate(8, 14, 8, 112, 2), plate(54, 8, 8, 100, 2)}), white);
    figure.add(matter::lacquer(3), facet("4,10 70,2 70,20 4,28"), 0xf0342c);
    // Racer 2 is drawn first and smaller, so that racer 1 seems to burst out before it. Their
    // phases, .24 and .07, keep the legs out of step.
    for (const int racer : {2, 1})
        figure.stamp([racer](cairo_t* c) {
            putSketch(c, [&](Figure& one) { horse(one, racer, Gait::rushing, racer * .17 - .1); },
                      racer == 2 ? Point{104, 56} : Point{88, 88}, racer == 2 ? 138 : 160, -.1, {190, 140});
        });
}

GameLook tile() { return {"race_horse", "Six at the Gate", 0x3fa648, 0xf0342c, metal::gold, outOfTheGate, typeface::sport, "六骏争先"}; }

Gallery gallery(const boards::BoardSpec& spec, std::size_t) {
    // Built at the first call and kept for the life of the program, so the painters may refer to
    // it after this function returns. The values go by position: the drawing functions at the end
    // must stay in the order of TrackLook's fields.
    static const TrackLook look{
        {{"race_horse", 0x3fa648, 0x17592a, 0xffe14a, &metal::gold, {}, {}, typeface::sport}, tile(), painted(plate(0, 0, 960, 640), 0x2a8438),
         {"Every box is a pair of horses. It wins when they come first and second, in either order.", "每格是两匹马；它们跑出前两名即中奖，不分先后。",
          "Mỗi ô là một cặp ngựa. Ô thắng khi cặp đó về nhất và nhì, không kể thứ tự.",
          "Tiap kotak adalah sepasang kuda. Menang bila keduanya finis pertama dan kedua, urutan bebas.",
          "แต่ละช่อง คือม้าหนึ่งคู่ ชนะเมื่อ เข้าที่หนึ่งและที่สอง ลำดับใดก็ได้"},
         {Texts{"A horse falls, and the win is multiplied by 2, 3 or 5.", "有马失蹄，奖金乘以2、3或5。", "Một con ngựa ngã, tiền thắng nhân 2, 3 hoặc 5.",
                "Seekor kuda jatuh, dan kemenangan dikali 2, 3, atau 5.", "ม้าล้มหนึ่งตัว เงินรางวัล คูณ 2, 3 หรือ 5"},
          {"A horse turns to gold. Its pairs with the first and with the second win too.", "一匹马变成金马，它与冠军、亚军的组合也中奖。",
           "Một con ngựa hóa vàng. Cặp của nó với ngựa nhất và ngựa nhì cũng thắng.",
           "Seekor kuda menjadi emas. Pasangannya dengan juara satu dan dua ikut menang.",
           "ม้าตัวหนึ่ง กลายเป็นทอง คู่ของมัน กับที่หนึ่งและที่สอง ชนะด้วย"},
          {"The joker runs along. Every pair with the first horse wins.", "百搭马加入比赛，含冠军马的组合全部中奖。", "Joker chạy cùng. Mọi cặp có ngựa về nhất đều thắng.",
           "Joker ikut berlari. Semua pasangan dengan kuda pertama menang.", "โจ๊กเกอร์ร่วมวิ่ง ทุกคู่ ที่มีม้าที่หนึ่ง ชนะ"}}},
        horse, {146, 48}, ground, paddock, rail, arch, gate, box, kickedUp};
    Gallery all = trackGallery(spec, look);
    addTrackAward(all, look, {glory::fan(17, glory::fold({hue::red, {white, 0xfff4ec, 0xd0a8a0}}, matter::silk, 0xffd860)), signs::arched});
    // The lambda can use look without capturing it because look is static; a local one would have
    // to be copied in.
    all.add("parade", [](cairo_t* c, const Wanted&) {
        painted(plate(0, 92, 960, 38), down(92, 130, {0xf8e0a8, 0xd8a860, 0xa87838}), [](cairo_t* c) {
            Dice dice(3);
            for (int i = 0; i < 90; ++i) painted(crescent({dice.between(0, 960), dice.between(98, 130)}, dice.between(2, 5), 0, .5), {0x5a3410, .4})(c);
            painted(plate(0, 92, 960, 3), {0xffffff, .8})(c);
        })(c);
        // All the shadows go down before the first horse. The horses are 158 apart, so in a single
        // loop a shadow could fall on the neighbour already drawn.
        for (int racer = 1; racer <= 6; ++racer) contactShade({158. * racer - 74, 114}, 62, 6, {0x3a2008, .6})(c);
        for (int racer = 1; racer <= 6; ++racer) putRacer(c, look, racer, {158. * racer - 74, 66}, 160, racer * .37);
    });
    return all;
}

}  // namespace art::race_horse
