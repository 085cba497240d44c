/*
 * Draws the animals of the pond as vector sketches: frogs seen from the front, frogs seen from
 * above as they swim, fish, a fly, and the water that moves with them. A racer's number picks the
 * skin, the build, the face and the headgear, and the front view also takes 0 for a plain frog.
 * Movement comes from a phase that runs from 0 to 1 and begins again. The swimming frog, its wake
 * and its splash derive the same kick from that phase, so they fit together when a caller passes
 * one phase to all three. The leaping frog is the front view set between jets of water, built up
 * from back to front.
 */
#include "media/boards/games/race_zanterrow/Parts.h"
#include "media/paint/Noise.h"
#include "media/parts/Smoke.h"

namespace art::race_zanterrow {

// The racer must be 1 to 5, as the table is read at racer - 1 with no check. The result refers to
// static data, so callers may keep the reference.
const Hue& skinOf(int racer) {
    static constexpr Hue skins[] = {{0x9ad8ff, 0x2a84f0, 0x10389a}, {0xdcb0ff, 0x9448e8, 0x441688}, {0xd0ff78, 0x58c828, 0x1a6a1c},
                                    {0xfff8a8, 0xfacc18, 0xa86806}, {0xffc8e4, 0xf860a8, 0x981c60}};
    return skins[racer - 1];
}

// Three toes fan out from the ankle, .6 radians apart, with a round pad on each tip. All
// thicknesses scale with the length, so a small foot keeps its shape.
static Shape foot(Point ankle, double angle, double length) {
    std::vector<Shape> toes;
    for (const double spread : {-.6, 0., .6}) {
        const Point tip = polar(ankle, angle + spread, length);
        toes.insert(toes.end(), {wire({ankle, tip}, length * .3), disc(tip, length * .24)});
    }
    return together(toes);
}

namespace {

// The shape of a frog. There are five frogs: the strong one, the lean one, the lazy one, the little captain, and the lady.
struct Frog {
    double body, head, belly;  // half the width of body and head; half the height of the belly
    // The lid is the share of the eye that it covers from the top, from 0 for wide open; the eye
    // is a radius. With .5 and 10, the lid hides the upper 10 of 20 units.
    double lid, eye;
};
// The table is read at racer - 1, so its order is that of the racers. The usual build is for racer
// 0, the frog without a number.
constexpr Frog usual{25, 34, 23, 0, 10}, frogs[] = {{33, 33, 25, .3, 9.4}, {18, 28, 22, 0, 11}, {35, 38, 27, .5, 10}, {20, 29, 17, 0, 12},
    {23, 33, 22, .2, 10.5}};

// The face is centred on x = 50. Racer 4 and the frog without a number share the last branch, an
// open mouth with a tongue in it.
void mouthOf(Figure& figure, int racer) {
    if (racer == 1) {  // clenched teeth
        figure.mark(painted(blob("30,42 | 50,40 70,42 | 66,50 50,52 34,50"), white,
            drawn(together({curve("30,46 70,46"), curve("40,40 40,52"), curve("50,40 50,52"), curve("60,40 60,52")}), 0x5a4a6a, 1.3)));
        // The outline repeats the shape of the teeth above and is drawn after them, so that it
        // covers their rough ends. Change both shapes together.
        figure.mark(drawn(blob("30,42 | 50,40 70,42 | 66,50 50,52 34,50"), 0x2a0c18, 1.8));
    } else if (racer == 2) {  // the tongue hangs out with effort
        figure.mark(drawn(curve("32,42 48,47 68,40"), 0x2a0c18, 2.6));
        figure.add(matter::wax, oval({60, 47}, 5, 7, -.3), 0xff6a88);
    } else if (racer == 3) {  // chewing on a straw
        figure.mark(drawn(curve("28,42 46,45 70,43"), 0x2a0c18, 2.6));
        figure.add(matter::leaf, strand("60,44 78,42 96,34", 3.4, 2), 0xe8c848);
        // The three ears of the straw fan out from one point near its end.
        for (const Point ear : Line{"92,30 98,30 98,36"}) figure.add(matter::leaf, leaf({91, 37}, ear, 2.4), 0xf8e070);
    } else if (racer == 5) {
        figure.add(matter::wax, blob("37,42 | 45,38 50,41 55,38 63,42 | 56,50 50,51 44,50"), 0xe81c4c, drawn(curve("38,43 50,45 62,43"), 0x7a0828, 1.6));
    } else {
        figure.mark(painted(blob("29,38 | 50,42 71,38 | 62,48 50,51 38,48"), 0x6a0c24, painted(oval({50, 52}, 10, 5.4), 0xff7088)));
    }
}

// Racer 3 and racer 0 match no branch and stay bareheaded.
void hatOf(Figure& figure, int racer) {
    if (racer == 1) {
        figure.add(matter::cloth, wire("18,28 34,25 50,24 66,25 82,28", 7), 0xff3c3c, drawn(curve("18,28 50,24 82,28"), white, 2.2));
    } else if (racer == 2) {
        figure.add(matter::lacquered, wire("17,10 50,4 83,10", 4), 0x203048);
        // The comma makes both calls the body of the loop. The glass is smaller than the chrome
        // beneath it, so a rim of 3 units shows at the sides.
        for (const double x : {39., 61.}) figure.add(matter::cast(metal::chrome), oval({x, 3}, 11, 8)),
            figure.add(matter::glass, oval({x, 3}, 8, 5.4), 0x58e0ff);
    } else if (racer == 4) {
        figure.add(matter::cloth, blob("24,6 | 16,-6 32,-9 50,-10 68,-9 84,-6 | 76,6 |"), white);
        figure.add(matter::cloth, blob("25,4 | 50,1 75,4 | 74,12 50,9 26,12 |"), 0x1c3478);
        figure.add(matter::lacquered, blob("28,11 | 50,8 72,11 | 66,18 50,20 34,18"), 0x101830);
        figure.add(matter::cast(metal::gold), star({50, 0}, 5, 6, 2.8));
    } else if (racer == 5) {
        figure.add(matter::silk, blob("22,26 | 24,8 38,-3 50,-5 62,-3 76,8 | 78,26 | 50,17"), down(-5, 26, {0xffffff, 0x60d8f0, 0x2094c8}),
            drawn(together({curve("30,4 50,10 70,4"), curve("24,14 50,18 76,14")}), white, 2));
        // Five petals stand 72 degrees apart around one point, and the disc that follows hides
        // where they meet.
        for (int petal = 0; petal < 5; ++petal) figure.add(matter::petal, leaf({73, 4}, polar({73, 4}, petal * 2 * pi / 5, 12), 4.6), 0xffe040);
        figure.add(matter::wax, disc({73, 4}, 3.6), 0xff6a1c);
    }
}

}  // namespace

// The sketch is symmetric about x = 50 and is built from back to front: legs, body, arms, head,
// face. Breath is added in units to the head and the light patches, and may be negative. A skin
// replaces the paint of the body, while the hue still colours details such as nostrils and
// eyelids. The skin is copied, so it need not outlive the call.
void sittingFrog(Figure& figure, const Hue& hue, int racer, double breath, const Paint* skin) {
    const Frog& who = racer > 0 ? frogs[racer - 1] : usual;
    const Paint paint = skin ? *skin : down(4, 100, {{0, hue.light}, {.35, hue.body}, {1, mix(hue.body, hue.deep, .6)}});
    // Only the left half of a pair is described; its mirror image supplies the right.
    const auto both = [](const Shape& shape) { return together({shape, mirrored(shape, 50)}); };
    // The legs move outwards with the width of the body, or a stout frog would hide them. Racer 1
    // is 8 wider than usual, so its thigh moves from x = 22 to 17.2; racer 2 is 7 narrower, and
    // its thigh moves in to 26.2.
    const double aside = who.body - 25;
    figure.add(matter::wax, both(together({oval({22 - aside * .6, 66}, 12, racer == 2 ? 22 : 18, -.5),
        foot({20 - aside * .5, 80}, 2.9, racer == 2 ? 16 : 13)})), paint);
    figure.add(matter::wax, oval({50, 62}, who.body, who.belly), paint, painted(oval({50, 66}, who.body * .6 + breath, who.belly * .74), 0xfff6d8));
    if (racer == 1) {  // this frog shows off the muscles of its arms
        figure.add(matter::wax, both(together({strand("24,56 8,60 6,42", 15, 9), disc({13, 56}, 9), disc({7, 39}, 6.4)})), paint);
        figure.mark(drawn(together({curve("44,58 50,61 56,58"), curve("50,61 50,74"), curve("43,68 57,68")}), alpha(hue.deep, .5), 1.8));
    } else {
        figure.add(matter::wax, both(together({strand("31,54 32,68 38,79", 10, 6), foot({38, 78}, 1.8, 8)})), paint);
    }
    // This is the x of the left eye; the right one is at 100 - apart. A head of 34 gives 30.96 and
    // 69.04.
    const double apart = 50 - who.head * .56;
    // The head covers the top of the body and the arms. Its bulges are 4 units larger than the
    // eyes, which leaves a rim of skin around each eyeball.
    figure.add(matter::wax, together({oval({50, 36}, who.head, 20 + breath), both(disc({apart, 18}, who.eye + 4))}), paint,
               all({painted(oval({50, 56}, 26, 11 + breath), 0xfff6d8), painted(both(oval({25, 39}, 5, 3.4)), {0xff5a6a, .5})}));
    mouthOf(figure, racer);
    figure.mark(both(disc({46, 31}, 1.2)), hue.deep);
    // The headgear of racer 5 comes down to y = 26, so it goes beneath the eyes, which start at
    // about y = 7.5. The others get theirs after the loop, over the eyes.
    if (racer == 5) hatOf(figure, racer);
    for (const double x : {apart, 100 - apart}) {
        // This shifts the pupils to the right, so that racers 3 and 1 glance aside.
        const double r = who.eye, look = racer == 3 ? 2.4 : racer == 1 ? 1.6 : 0;
        if (racer == 4 && x > 50) {  // this frog winks
            figure.mark(drawn(arc({x, 21}, r * .8, pi + .3, 2 * pi - .3), 0x140c20, 3));
            // Leaving here keeps the open eye from being painted over the wink.
            continue;
        }
        // The left pupil sits 1 unit right of its centre and the right pupil 2 units left, so both
        // turn towards the nose. The lid is painted last and therefore cuts off the top of the
        // pupil.
        figure.add(matter::porcelain, disc({x, 18}, r), white, all({painted(disc({x + (x < 50 ? 1. : -2.) + look, 19}, r * .58), 0x140c20),
            painted(disc({x - 2 + look, 16.4}, r * .22), white),
                                                                    painted(plate(x - r, 18 - r, 2 * r, 2 * r * who.lid), mix(hue.body, hue.deep, .3))}));
        if (racer == 5)
            for (const double lash : {-.9, -.4, .1}) {
                const double angle = x < 50 ? pi - lash - .5 : lash * 1. - 0.4;
                figure.mark(drawn(curve({polar({x, 18}, angle, r), polar({x, 18}, angle, r * 1.5)}), 0x140c20, 1.8));
            }
        // The signs swap with the side, so both brows drop from 7 at the outer end to 13 near the
        // nose, which gives a look of strain.
        if (racer == 1) figure.mark(strand({{x - (x < 50 ? 9 : -9), 7}, {x + (x < 50 ? 9 : -9), 13}}, 3, 4.4), hue.deep);
    }
    if (racer != 5) hatOf(figure, racer);
}

// The frog is seen from above with its head at the left, on an axis at y = 55.5. The racer must be
// 1 to 5 here, as there is no plain build to fall back on.
void swimmingFrog(Figure& figure, const Hue& hue, int racer, double phase) {
    // The kick is 0 at phase 0, 1 at .5 and 0 again at 1, so the loop closes without a jump. Stout
    // compares the body with the usual 25: 1.32 for racer 1 and .72 for racer 2.
    const double kick = .5 - .5 * std::cos(2 * pi * phase), stout = frogs[racer - 1].body / 25;
    const Paint paint = around({46, 46}, 92, {{0, mix(hue.light, white, .25)}, {.3, mix(hue.light, hue.body, .6)}, {.6, hue.body},
        {1, mix(hue.body, hue.deep, .6)}});
    for (const double side : {-1., 1.}) {
        // A point is given by its distance from the axis, and the side mirrors it: 9 out is y =
        // 46.5 on one side and 64.5 on the other.
        const auto at = [side](double x, double out) { return Point{x, 55.5 + side * out}; };
        // As the kick grows, knee and ankle move back and closer to the axis, from folded legs to
        // stretched ones. The knee goes from 80 to 112 while its distance shrinks from 35 to 17.
        const Point hip = at(84, 9), knee = at(lerp(80, 112, kick), lerp(35, 17, kick)), ankle = at(lerp(104, 131, kick), lerp(22, 12, kick));
        figure.add(matter::wax, together({strand({knee, between(knee, ankle, .5), ankle}, 13, 6), foot(ankle, side * lerp(.9, .15, kick), 16)}), paint);
        // The web spans the outer toes, so its angle and its spread of .6 must agree with those of
        // the foot. It is 13 long against 16 and leaves the tips of the toes free.
        figure.add(matter::petal, facet({ankle, polar(ankle, side * lerp(.9, .15, kick) - .6, 13), polar(ankle, side * lerp(.9, .15, kick) + .6, 13)}),
            alpha(hue.light, .8));
        // The thigh comes after the shin, and the disc rounds the knee where they join.
        figure.add(matter::wax, together({strand({hip, between(hip, knee, .5), knee}, 21 * stout, 12), disc(knee, 6.4)}), paint);
        // The arms reach ahead and pull the water back.
        const Point hand = at(lerp(14, 62, kick), lerp(33, 38, kick)), elbow = at(lerp(36, 56, kick), lerp(34, 27, kick));
        figure.add(matter::wax, together({strand({at(50, 14), elbow, hand}, 10 * stout, 6), foot(hand, side * lerp(3.0, 1, kick), 9)}), paint);
    }
    // The body covers the roots of the limbs. Its width follows the build by only a fifth, 1.064
    // for racer 1, while the limbs take the full 1.32.
    figure.add(matter::wax, scaled(blob("4,55.5 12,42 32,35 58,36 86,44 100,55.5 86,67 58,75 32,76 12,69"), {50, 55.5}, 1, .8 + .2 * stout), paint,
        [&](cairo_t* c) {
        drawn(curve("40,55.5 70,55.5 94,55.5"), alpha(hue.deep, .3), 3)(c);
        for (const Point spot : Line{"52,45 66,50 56,66 78,61 74,46 44,60"}) painted(oval(spot, 5, 3.6), alpha(hue.deep, .42))(c);
        for (const double y : {52., 59.}) painted(disc({9, y}, 1.3), hue.deep)(c);
    });
    for (const double y : {40., 71.}) {
        figure.add(matter::wax, disc({27, y}, 11), hue.body);
        figure.add(matter::porcelain, disc({24, y}, 8.4), white, all({painted(disc({20, y}, 5), 0x140c20), painted(disc({19, y - 2}, 1.8), white)}));
    }
    // These repeat the straw and the headgear of the front view in the same main colours, so a
    // racer is recognised in both. Change them together.
    if (racer == 1) {
        figure.add(matter::cloth, wire("34,34 38,55 34,77", 6), 0xff3c3c);
    } else if (racer == 2) {
        figure.add(matter::lacquered, wire("36,38 42,55 36,73", 3.4), 0x203048);
        for (const double y : {48., 63.}) figure.add(matter::glass, oval({39, y}, 5.4, 7), 0x58e0ff);
    } else if (racer == 3) {
        figure.add(matter::leaf, strand("8,60 -4,66 -12,64", 3, 2), 0xe8c848);
    } else if (racer == 4) {
        figure.add(matter::cloth, disc({47, 55.5}, 15), white);
        figure.add(matter::lacquered, crescent({40, 55.5}, 15, pi, .5), 0x1c3478);
        figure.add(matter::cast(metal::gold), star({48, 55.5}, 5, 5.4, 2.5));
    } else {
        figure.add(matter::silk, disc({44, 55.5}, 15), 0x60d8f0, drawn(together({curve("32,50 56,50"), curve("32,61 56,61")}), white, 2));
        for (int petal = 0; petal < 5; ++petal) figure.add(matter::petal, leaf({52, 44}, polar({52, 44}, petal * 2 * pi / 5, 9), 3.6), 0xffe040);
    }
}

// The wake shares its axis and its kick with the swimming frog, so both need the same phase. The
// dark trough goes first and the foam lies on it; both fade to nothing at x = 152.
void wake(Layer& water, double phase) {
    const double kick = .5 - .5 * std::cos(2 * pi * phase);
    const Paint foam = along({4, 0}, {152, 0}, {{0, {0xffffff, .9}}, {.5, {0xe8fffc, .6}}, {1, {0xc8fff4, 0}}});
    painted(blob({{6, 55.5}, {50, 20 - 4 * kick}, {152, 6, corner}, {152, 105, corner}, {50, 91 + 4 * kick}}),
            along({4, 0}, {152, 0}, {{0, {0x043c50, .5}}, {1, {0x043c50, 0}}}))(water);
    for (const double side : {-1., 1.})
        for (const double out : {1., .72})
            painted(strand({{16, 55.5 + side * 14}, {40, 55.5 + side * 30 * out}, {90, 55.5 + side * (41 + 4 * kick) * out}, {152, 55.5 + side * 50 * out}}, 5 * out, 1.4), foam)(water);
}

// The two clouds follow the feet: their middle moves from 114 to 136 as the ankle moves from 104
// to 131, and they grow and thicken with the kick.
void splash(Layer& water, double phase) {
    const double kick = .5 - .5 * std::cos(2 * pi * phase);
    for (const double side : {-1., 1.})
        vapour(water, {.middle = {lerp(114, 136, kick), 55.5 + side * lerp(24, 13, kick)}, .halfWidth = 13 + 6 * kick, .halfHeight = 9 + 6 * kick,
                       .lit = 0xffffff, .shaded = 0x8cdce8, .strength = .5 + .45 * kick, .seed = int(8 * phase)});
    // The places come from the drop and the phase alone, so a frame looks the same each time it is
    // drawn. At a kick of 0 the drops have a radius of 1.
    for (int drop = 0; drop < 12; ++drop) {
        const Point at{lerp(104, 150, noise(drop * 3.1, phase * 8)), lerp(16, 96, noise(phase * 8, drop * 2.3))};
        painted(disc(at, 1 + 1.6 * kick * noise(drop, 3)), {0xffffff, .9})(water);
    }
}

// The kind must be 1 to 4, as it indexes the colours with no check.
void fish(Figure& figure, int kind, double phase) {
    constexpr Colour colours[][2] = {{0xff7a1c, 0xffffff}, {0xf8f4ec, 0xe8301c}, {0xffc828, 0xff8a14}, {0x34405c, 0xff9a3c}};
    const auto [body, patch] = colours[kind - 1];
    // The sway grows towards the tail: its root takes .4 of it, the body's end .5 and the tips all
    // of it. At phase .25 the root moves by 2 units and the tips by 5.
    const double sway = 5 * std::sin(2 * pi * phase);
    figure.add(matter::petal, together({leaf({48, 18 + sway * .4}, {66, 11 + sway}, 3.4), leaf({48, 18 + sway * .4}, {66, 25 + sway}, 3.4),
                                        leaf({20, 14}, {28, 3}, 3), leaf({20, 22}, {28, 33}, 3)}), mix(body, white, .4));
    figure.add(matter::wax, blob({{4, 18}, {12, 11}, {28, 11}, {52, 18 + sway * .5, corner}, {28, 25}, {12, 25}}), body,
               painted(together({oval({18, 16}, 6, 5), oval({34, 21}, 6, 4)}), patch));
    figure.mark(together({disc({9, 14.4}, 1.2), disc({9, 21.6}, 1.2)}), 0x101020);
}

void fly(Figure& figure, double phase) {
    // The wings have just two positions. In the second half of the phase their tips lie 9 units
    // lower.
    const double lift = phase < .5 ? 0 : 9;
    figure.add(matter::lacquered, oval({29, 38}, 13, 9, -.2), 0x2c3c5c, drawn(rungs("18,40 40,36", 18, 18, 3), 0x64d8b0, 1.6));
    figure.add(matter::glass, together({leaf({37, 32}, {14, 12 + lift}, 6), leaf({37, 32}, {34, 8 + lift}, 5.4)}), {0xe0f8ff, .9});
    figure.add(matter::lacquered, disc({44, 35}, 8), 0x2c3c5c);
    figure.add(matter::gem, together({disc({48, 31}, 5), disc({42, 30}, 4.4)}), 0xf03428);
    figure.mark(drawn(together({curve("28,46 25,53"), curve("34,45 34,53"), curve("40,43 43,51")}), 0x141828, 1.4));
}

// A jet of clear water that breaks into foam and drops at its tip.
static void jet(cairo_t* c, Point root, Point tip, double width, int seed) {
    Layer water(c, Area{0, 0, 380, 400});
    // The bend has gone a quarter of the way sideways but .6 of the way up, so the jet rises
    // steeply and leans out near its tip. From (86, 346) to (40, 170) it lies at (74.5, 240.4).
    const Point bend{lerp(root.x, tip.x, .25), lerp(root.y, tip.y, .6)};
    const Line path{root, bend, tip};
    painted(strand(path, width, 8), along(root, tip, {{0, {0xd8fbff, .9}}, {.6, {0x70d8ec, .85}}, {1, {0xffffff, .95}}}))(water);
    // The bright streaks start side by side within the jet and all end in its tip.
    for (const double aside : {-.24, .1, .3})
        drawn(curve({path[0] + Point{aside * width, 0}, path[1] + Point{aside * width * .6, 0}, path[2]}), {0xffffff, .9}, 2.6)(water);
    vapour(water, {.middle = tip, .halfWidth = 13, .halfHeight = 17, .lit = 0xffffff, .shaded = 0x9ce0f0, .strength = .9, .seed = seed});
    place(c, water, 2);
    SeededRandom random(seed);
    for (int drop = 0; drop < 40; ++drop) {  // spray that is flung off along the jet
        // The spray flies on in the direction of the last stretch, up to .8 radians to either
        // side. Drops farther from the tip are smaller and paler: at the full 44 units the length
        // is down to a sixth and the opacity to .4.
        const double flung = angleOf(bend, tip) + random.between(-.8, .8), far = random.between(0, 1);
        const Point at = polar(tip, flung, 44 * far);
        painted(leaf(at, polar(at, flung, random.between(3, 9) * (1.2 - far)), random.between(.7, 1.9)), {0xffffff, 1 - .6 * far})(c);
    }
}

// The picture is 380 x 400 and is built from back to front: tall jets, the frog, low jets, then
// foam over the roots of the jets.
void leapingFrog(cairo_t* c, int racer) {
    for (const auto& [from, out, high] : {std::tuple{-104., -150., 180.}, {104., 150., 180.}, {-70., -122., 262.}, {70., 122., 262.}})
        jet(c, {190 + from, 346}, {190 + out, 350 - high}, 46, int(400 + out));
    putSketch(c, [&](Figure& frog) {
        // The shift makes room for headgear, which reaches up to y = -10 on racer 4.
        cairo_translate(frog.canvas, 0, 12);
        sittingFrog(frog, skinOf(racer), racer);
    }, {190, 190}, 304, 0, {100, 104});
    // These jets end at y = 254 and 288, below the frog's middle at 190, so they leave its face
    // free. The seeds differ from each other and from those of the back jets, which keeps the
    // spray from repeating.
    for (const auto& [from, out, high] : {std::tuple{-112., -152., 96.}, {112., 152., 96.}, {-66., -94., 62.}, {66., 94., 62.}})
        jet(c, {190 + from, 356}, {190 + out, 350 - high}, 54, int(300 + out));
    Layer foam(c, Area{0, 0, 380, 400});
    for (const auto& [x, y] : {std::pair{80., 346.}, {300., 346.}, {136., 352.}, {246., 352.}, {190., 358.}})
        vapour(foam, {.middle = {x, y}, .halfWidth = 84, .halfHeight = 36, .lit = 0xffffff, .shaded = 0x6cc8e0, .strength = 1, .seed = int(x)});
    place(c, foam, 3);
}

}  // namespace art::race_zanterrow
