/*
 * Paints a set of small animals, each by its own function on a Figure, standing near y 0 with
 * negative y upwards. Seven of them are one sitting cub: they fill in a Cub with colours, ears and
 * habits, and cub() draws it, calling back for the thing it holds. The others are built directly
 * from the same parts, always back to front, so that bodies hide the roots of tails, fins and
 * ears. The butterfly and the gull take a place and a size, and putCritter sets any drawn hero on
 * the ground with a shadow.
 */
#include "media/lobby/heroes/critters.h"

#include "media/lobby/heroes/Beast.h"
#include "media/lobby/heroes/Cast.h"
#include "media/parts/Cloth.h"
#include "media/parts/Coins.h"
#include "media/parts/Faces.h"
#include "media/parts/Ground.h"
#include "media/parts/Water.h"

namespace art::greeter {

namespace {

// cubEars handles the first, second and fourth by name and draws everything else as upright ears,
// so a new kind needs its own branch for both the outer and the inner shape.
enum class Ears { round, pointed, upright, aside };

// The members' order matters to the callers: designated initialisers have to follow it, though
// they may leave out those with defaults.
struct Cub {
    Hue coat;
    Colour belly, inner, iris;  // the colours of belly, inner ears and eyes
    Ears ears;
    // Alpha 0 stands for not set. cub() leaves out the collar in that case; the face patch is
    // painted regardless and is merely transparent.
    Colour collar{0, 0}, face{0, 0};  // if set, the colours of a collar and of the fur around the eyes
    // blissful closes the eyes, waves lifts the right arm, and rodent adds a front tooth plate and
    // makes round ears smaller. The last has no effect on other ears.
    bool blissful = false, waves = false, rodent = false;
    // May stay empty; cub() tests it before the call. It draws in the cub's own coordinates,
    // around y -30, where the paws meet.
    std::function<void(Figure&)> holds = {};
};

void cubEars(Figure& p, const Cub& of) {
    for (const double side : {-1., 1.}) {
        // Mirrors a point for the left ear, so each outline is written once, for the right side.
        const auto at = [&](double x, double y, bool sharp = false) { return LinePoint(side * x, y, sharp); };
        const Shape outer = of.ears == Ears::round     ? disc({side * 25, -97}, of.rodent ? 9 : 12)
                            : of.ears == Ears::aside   ? disc({side * 38, -78}, 12)
                            : of.ears == Ears::pointed ? blob({at(4, -94, corner), at(18, -112), at(32, -126, corner), at(37, -104), at(34, -76, corner)})
                                                       : oval({side * 15, -124}, 10.5, 31, side * .2);
        const Shape inner = of.ears == Ears::round     ? disc({side * 24, -95}, of.rodent ? 5 : 7)
                            : of.ears == Ears::aside   ? disc({side * 40, -78}, 7.5)
                            : of.ears == Ears::pointed ? blob({at(14, -96, corner), at(22, -108), at(30, -116, corner), at(31, -92, corner)})
                                                       : oval({side * 15, -122}, 5.5, 23, side * .2);
        // The inner ear is painted as a detail of the outer one, not added as a part of its own.
        p.add(matter::fur, outer, lit({side * 22, -106}, 34, of.coat), painted(inner, of.inner));
    }
}

// A young beast that sits and looks at the player.
void cub(Figure& p, const Cub& of) {
    // Order counts here: body and feet, then the held thing, then the arms so that the paws lie on
    // it, then collar, ears and head. The head covers the roots of the ears and the upper edge of
    // the collar.
    const Hue& coat = of.coat;
    Clay(p).mass(blob("-20,-60 20,-60 32,-30 27,-3 -27,-3 -32,-30"), .85)
        .finish(matter::fur, all({filled(lit({0, -34}, 42, coat)), dab({0, -24}, 21, 25, of.belly)}));
    for (const double side : {-1., 1.}) {
        p.add(matter::fur, oval({side * 19, -5}, 15, 8.5, side * .1), lit({side * 17, -9}, 17, coat));
        for (const double toe : {-4., 4.}) p.mark(drawn(curve({{side * 21 + toe, -5}, {side * 22 + toe, 1}}), alpha(coat.deep, .7), 1.4));
    }
    if (of.holds) of.holds(p);
    for (const double side : {-1., 1.}) {
        // Only the right arm waves, with its paw up at y -86. A resting arm bends inwards to x 13
        // and y -31.
        const Line arm = of.waves && side > 0 ? Line{{25, -52}, {43, -60}, {42, -86}} : Line{{side * 25, -52}, {side * 28, -38}, {side * 13, -31}};
        // Arm and paw are joined to one shape, so no edge shows at the wrist.
        p.add(matter::fur, together({strand(arm, 17, 14), disc(arm.back(), 8.6)}), lit(arm.back(), 24, coat));
    }
    if (of.collar.a > 0) {
        p.add(matter::silk, strand({{-22, -54}, {0, -46}, {22, -54}}, 10, 10), of.collar);
        // The tag hangs from y -49 to -37, low enough to stay visible below the chin.
        p.add(matter::cast(metal::gold), disc({0, -43}, 6));
    }
    cubEars(p, of);
    // A wide skull and two cheeks share one finish, so the light runs across all three. The muzzle
    // is part of the face patch, and the belly colour goes over it.
    Clay(p).mass(oval({0, -74}, 36, 29), .85).mass(oval({-18, -64}, 19, 15), .8).mass(oval({18, -64}, 19, 15), .8).finish(matter::fur, all({
        filled(lit({0, -76}, 44, coat)), painted(together({disc({-13, -79}, 16), disc({13, -79}, 16), oval({0, -61}, 24, 15)}), of.face),
        dab({0, -59}, 19, 12, of.belly)}));
    for (const double side : {-1., 1.}) {
        p.smudge(oval({side * 26, -63}, 7, 4.6), {0xff6a80, .55}, 2.4);
        // A hooded value of 1 shuts the eye; .03 leaves it almost fully open.
        merryEye(p, {.at = {side * 15, -77}, .size = 9.6, .iris = of.iris, .lid = coat.body, .gaze = {0, -.06}, .hooded = of.blissful ? 1. : .03});
    }
    laugh(p, {.lip = "-12,-62 -5,-57 0,-60 5,-57 12,-62", .depth = 8, .teeth = 0});
    // After the mouth, so that the teeth stand in front of it; the nose then covers the upper edge
    // of the lip.
    if (of.rodent) p.add(matter::porcelain, plate(-3.6, -59.5, 7.2, 6.5, 1.4), white);
    p.add(matter::wax, blob("-5,-67 | 0,-69 5,-67 | 0,-61"), lit({0, -66}, 7, {0xffb0b8, 0xf0607a, 0x8a2040}));
}

// Call it before cub(), whose body then hides the start of the tail. The colour is a single tone,
// so pass the coat's middle one to match.
void tailOf(Figure& p, const Line& spine, double width, Colour coat) { p.add(matter::fur, wire(spine, width), coat); }

void goldenCoin(Figure& p, Point at, double radius) {
    // Copies the place and radius into the callback, so it does not depend on this call's
    // arguments.
    p.stamp([=](cairo_t* c) { starCoin(c, at, radius, {.25, 1}); });
}

}  // namespace

void moonKit(Figure& p) {
    cub(p, {.coat = {0xffffff, 0xf4f0ff, 0xa0a0d8}, .belly = white, .inner = 0xff9ab8, .iris = 0x5a3ac8, .ears = Ears::upright, .collar = 0xe8304a,
            .blissful = true, .rodent = true, .holds = [](Figure& p) {
        p.add(matter::wax, oval({0, -30}, 18, 12), lit({0, -32}, 20, {0xffe0a0, 0xd08838, 0x6a3010}), drawn(star({0, -31}, 6, 10, 6), {0x8a4414, .8}, 1.6));
    }});
}

void bearCub(Figure& p) {
    cub(p, {.coat = {0xffffff, 0xecf4ff, 0x88a4d4}, .belly = white, .inner = 0xffb0c0, .iris = 0x1c5ab0, .ears = Ears::round, .collar = 0xe0243c,
            .holds = [](Figure& p) {
        // The box spans x -17 to 17 and y -44 to -15. One ribbon runs down its middle and one
        // across, and the bow sits where the upright one meets the top edge.
        p.add(matter::lacquer(2), plate(-17, -44, 34, 29, 2), down(-46, -14, {0xff8a9a, 0xe0305a, 0x8a0c3a}));
        p.add(matter::silk, together({plate(-3, -44, 6, 29), plate(-17, -33, 34, 6)}), 0xffd040);
        bow(p, {0, -45}, 11, 0xffd040);
    }});
}

void monkey(Figure& p) {
    // The tail is drawn first and tapers from 11 to 4; its colour is the middle tone of the coat
    // below.
    p.add(matter::fur, strand({{20, -8}, {54, -6}, {72, -34}, {62, -70}, {74, -92}, {88, -84}}, 11, 4), 0xa8642c);
    cub(p, {.coat = {0xf0b468, 0xa8642c, 0x4a240c}, .belly = 0xffdcb0, .inner = 0xffb898, .iris = 0x4a2410, .ears = Ears::aside, .face = 0xffdcb8,
            .holds = [](Figure& p) {
        // The glow comes before the coin, so it shines out from behind it and leaves its face
        // clear.
        p.lamp({0, -30}, 40, {0xfff0a0, .8});
        goldenCoin(p, {0, -30}, 21);
    }});
}

void blackKitten(Figure& p) {
    // The same colour as the middle of the coat; change both together.
    tailOf(p, {{22, -8}, {52, -10}, {58, -44}, {46, -58}}, 13, 0x443868);
    cub(p, {.coat = {0xa098d0, 0x443868, 0x140e28}, .belly = 0x6a5c98, .inner = 0xe070a0, .iris = 0x3ae04a, .ears = Ears::pointed, .collar = 0xff7a14});
}

void whiteKitten(Figure& p) {
    tailOf(p, {{22, -8}, {50, -10}, {58, -42}, {46, -56}}, 15, 0xfff0f6);
    cub(p, {.coat = {0xffffff, 0xfff0f6, 0xc890b8}, .belly = white, .inner = 0xff8ab8, .iris = 0x2a9ae0, .ears = Ears::pointed, .collar = 0xf0388c,
            .blissful = true, .waves = true});
    // Added after the cub, since it sits on the foot of the left ear and would otherwise be
    // covered.
    bow(p, {-25, -103}, 13, 0xff4a9a);
}

void luckyCat(Figure& p) {
    cub(p, {.coat = {0xffffff, 0xfff6ee, 0xc8a098}, .belly = white, .inner = 0xf04a4a, .iris = 0x2a1810, .ears = Ears::pointed, .collar = 0xe0202c,
            .blissful = true, .waves = true, .holds = [](Figure& p) {
        // The oval coin is centred at x -2, a little towards the left paw, which is the only one
        // resting on it while the other waves.
        p.add(matter::forged(metal::gold, 2), oval({-2, -26}, 13, 21));
        // One upright and two cross strokes, joined so that they are drawn as a single mark.
        p.mark(drawn(together({curve("-2,-38 -2,-14"), curve("-9,-32 5,-32"), curve("-9,-22 5,-22")}), 0x8a4a0c, 2));
    }});
}

// Not a cub: it stands on four legs, faces the player and wears wool. The legs come first, so the
// fleece covers their tops, and a second tuft of fleece at the very end falls over the forehead.
void lamb(Figure& p) {
    constexpr Hue wool{0xffffff, 0xfffaf6, 0xd8c4e4}, skin{0xfff4e4, 0xffdcc0, 0xd89a80};
    for (const double x : {-24., -9., 9., 24.}) {
        p.add(matter::fur, strand({{x, -30}, {x, -6}}, 11, 10), skin.body);
        // The hooves overlap the ends of the legs, which stop at y -6.
        p.add(matter::horn, oval({x, -4}, 7, 5), 0x5a3448);
    }
    fleece(p, {0, -42}, 34, 19, 11, wool);
    for (const double side : {-1., 1.})
        p.add(matter::fur, leaf({side * 20, -84}, {side * 50, -72}, 9, side * 5), lit({side * 34, -80}, 20, {white, 0xffc8c0, 0xd88a90}));
    Clay(p).mass(oval({0, -74}, 29, 26), .85).finish(matter::fur, filled(lit({0, -76}, 36, skin)));
    for (const double side : {-1., 1.}) {
        merryEye(p, {.at = {side * 12.5, -78}, .size = 10, .iris = 0x5a3420, .lid = skin.body, .hooded = 0});
        p.smudge(oval({side * 21, -65}, 5.4, 3.6), {0xff7a8a, .6}, 2);
    }
    laugh(p, {.lip = "-9,-62 0,-58 9,-62", .depth = 8, .teeth = 0});
    p.add(matter::wax, oval({0, -67}, 4.6, 3.2), 0xf0708a);
    fleece(p, {0, -98}, 18, 6, 8.5, wool);
}

// Two balls of fluff, one for the body and one for the head, with the stubby wings behind them.
// The smooth face is laid on the upper ball, so fluff frames it.
void nestling(Figure& p) {
    constexpr Hue down{0xffffff, 0xfff4e0, 0xc8a890}, beak{0xfff0a0, 0xffb81c, 0xa85c08};
    for (const double side : {-1., 1.})
        for (const double angle : {.9, 1.3, 1.7})
            p.add(matter::feather, leaf({side * 24, -36}, Point{side * 24, -36} + dial(side * angle, 28), 8), lit({side * 34, -40}, 26, down));
    fleece(p, {0, -28}, 27, 21, 11, down);
    fleece(p, {0, -72}, 25, 20, 10, down);
    Clay(p).mass(oval({0, -70}, 27, 22), .8).finish(matter::fur, filled(lit({0, -72}, 34, down)));
    for (const double side : {-1., 1.}) {
        merryEye(p, {.at = {side * 13, -74}, .size = 11, .iris = 0x6a3a14, .lid = down.body, .hooded = .03});
        p.smudge(oval({side * 21, -61}, 5, 3.4), {0xff7a6a, .6}, 2);
    }
    // The open mouth goes under the beak. It reaches down to y -46 and the beak only to -54, so
    // the red shows below it.
    p.mark(blob("-9,-62 | 0,-60 9,-62 | 6,-50 0,-46 -6,-50"), 0xd83a4a);
    p.add(matter::horn, blob("-10,-62 | 0,-72 10,-62 | 4,-60 | 0,-54 | -4,-60 |"), lit({0, -64}, 12, beak));
}

// Seen from the side and looking right, hence a single eye and cheek. Body and head are two masses
// under one finish, which lets the light pass over the neck without a break.
void duckling(Figure& p) {
    constexpr Hue down{0xfffac0, 0xffd83a, 0xc88010};
    Clay(p).mass(blob("-46,-34 -24,-28 0,-36 24,-28 30,-10 14,3 -18,3 -34,-10"), .85).mass(disc({19, -53}, 21), .9)
        .finish(matter::fur, filled(lit({6, -36}, 50, down)));
    p.add(matter::horn, blob("33,-55 | 42,-53 56,-55 58,-49 50,-44 35,-43 |"), lit({44, -54}, 15, {0xffd080, 0xff8a1c, 0xb84a0c}),
          drawn(curve("35,-47 46,-48 57,-50"), {0x8a3408, .8}, 1.6));
    p.add(matter::feather, blob("-30,-25 | -2,-27 12,-15 0,-6 -16,-10 |"), lit({-8, -20}, 20, down));
    // Three hairs from one point on the crown, leaning left, straight and right.
    for (const double lean : {-.4, 0., .4}) p.mark(drawn(curve({{16, -72}, Point{16, -72} + dial(lean, 10)}), down.body, 2.4));
    merryEye(p, {.at = {27, -56}, .size = 7.6, .iris = 0x3a2010, .lid = down.body, .gaze = {.1, 0}, .hooded = 0});
    p.smudge(disc({22, -45}, 4.4), {0xff6a50, .6}, 2);
    // The foam hides the lower edge of the body, so the duckling seems to float.
    foam(p, {{-32, 3}, {0, 6}, {28, 3}}, 3.4, 2);
}

void hatchling(Figure& p) {
    constexpr Hue hide{0xd8fff0, 0x30ccb8, 0x0c5468}, shell{0xffffff, 0xfff0dc, 0xb08ca8}, fin{0xfff0a0, 0xff9a3c, 0xb03c50};
    // Fins and horns stand behind the head, and their roots vanish under it. The lower shell
    // follows after the face and the cap after that, and the paws come last.
    for (const double side : {-1., 1.}) {
        p.add(matter::petal, blob({{side * 26, -88, corner}, {side * 46, -104}, {side * 60, -104, corner}, {side * 52, -88}, {side * 56, -72, corner},
                                   {side * 30, -68, corner}}), lit({side * 44, -90}, 24, fin));
        p.add(matter::horn, strand({{side * 15, -102}, {side * 20, -118}, {side * 30, -128}}, 11, 2), 0xffe0a0);
    }
    Clay(p).mass(disc({0, -80}, 35), .85).mass(oval({0, -62}, 30, 20), .8).finish(matter::hide, all({filled(lit({0, -78}, 46, hide)),
                                                                                                     dab({0, -56}, 22, 11, 0xf0ffe0)}));
    for (const double side : {-1., 1.}) {
        merryEye(p, {.at = {side * 15, -84}, .size = 13, .iris = 0x9a3ae0, .lid = hide.body, .gaze = {.1, -.05}, .hooded = .03});
        p.mark(oval({side * 5, -67}, 2, 1.5), 0x0c4450);
        p.smudge(oval({side * 26, -66}, 6, 4), {0xff6a8a, .6}, 2.4);
    }
    laugh(p, {.lip = "-15,-60 0,-55 15,-60", .depth = 11, .teeth = 0});
    // A single tooth on one side, placed just under the lip drawn before it.
    p.add(matter::porcelain, facet("-10,-59 -4,-57.5 -7,-51"), white);
    // One list serves both halves of the shell: six spots lie between y -36 and -10 on the lower
    // half, two at -122 and -116 on the cap. Shifting a half means shifting its spots too.
    const auto speckled = [](cairo_t* c) {
        for (const auto& [x, y, r] : {std::tuple{-24., -22., 6.}, {4., -28., 4.5}, {22., -16., 7.}, {-6., -10., 5.}, {30., -34., 3.5}, {-34., -36., 3.},
                                      {-6., -122., 4.}, {10., -116., 3.}})
            painted(disc({x, y}, r), {0xa86af0, .6})(c);
    };
    // The points along the top edge alternate between about -48 and -37, which makes the broken
    // rim. The bars in the text keep them sharp instead of rounded.
    p.add(matter::porcelain, blob("-44,-46 | -32,-36 | -20,-48 | -8,-37 | 5,-49 | 18,-37 | 31,-48 | 44,-42 | 42,-14 22,1 -22,1 -42,-14"),
          lit({-6, -24}, 50, shell), speckled);
    p.add(matter::porcelain, blob("-27,-108 | -17,-101 | -8,-109 | 2,-101 | 12,-110 | 24,-104 | 18,-124 0,-132 -18,-126"), lit({-4, -118}, 30, shell),
          speckled);
    // At y -42, right on the jagged edge, so the paws seem to hold on to it.
    for (const double side : {-1., 1.}) p.add(matter::hide, oval({side * 25, -42}, 8, 9), lit({side * 25, -44}, 10, hide));
}

void seaSerpent(Figure& p) {
    constexpr Hue hide{0xd0ffa8, 0x30bc80, 0x0a4858}, fin{0xfff0a0, 0xff8a3c, 0xb0304a};
    // Draws one spine of the crest; its width follows its length, so short ones stay slim.
    const auto crest = [&](Point root, double angle, double length) {
        p.add(matter::petal, leaf(root, root + dial(angle, length), length * .42), lit(root, length, fin));
    };
    for (const double angle : {.2, 1.1}) crest({154, -40}, angle, 34);
    p.add(matter::hide, strand({{146, 6}, {146, -20}, {156, -44}}, 17, 7), hide.body);
    // From the tail towards the neck, so that nearer parts overlap farther ones. The hump next to
    // the neck is the higher, 44 against 26.
    for (const auto& [x, high] : {std::pair{108., 26.}, {58., 44.}}) {
        // The middle spine sits highest and the outer two are 4.8 lower, following the curve of
        // the hump. The hump is drawn over their roots.
        for (const double off : {-12., 0., 12.}) crest({x + off, -high - 2 + std::abs(off) * .4}, off * .03, 21);
        // Both ends dip to y 6, under the waterline, where the foam at the end covers them.
        const Line hump{{x - 24, 6}, {x - 17, -high * .7}, {x, -high}, {x + 17, -high * .7}, {x + 24, 6}};
        p.add(matter::hide, strand(hump, 25, 22), lit({x - 6, -high}, 40, hide), drawn(rungs(hump, 25, 22, 9), alpha(hide.deep, .35), 1.6));
    }
    for (const auto& [x, y] : {std::pair{26., -40.}, {25., -62.}, {18., -84.}}) crest({x - 4, y}, 1.2, 24);
    for (const double side : {-1., 1.}) p.add(matter::horn, strand({{side * 13 - 2, -126}, {side * 16 + 4, -142}, {side * 16 + 12, -150}}, 10, 2), 0xffe8b0);
    // Neck, skull and snout form one mass. The neck begins at y 8 for the same reason as the
    // humps.
    Clay(p).mass(strand({{4, 8}, {16, -34}, {2, -88}}, 44, 36), .85).mass(oval({-4, -108}, 33, 26), .85).mass(oval({-34, -98}, 25, 18), .8)
        .finish(matter::hide, all({filled(lit({-10, -84}, 84, hide)), dab({-8, -34}, 13, 50, 0xffffc0), dab({-40, -90}, 22, 9, 0xf4ffc0)}));
    laugh(p, {.lip = "-56,-96 -40,-89 -18,-90 0,-99", .depth = 16, .teeth = .1});
    for (const double x : {-50., -40.}) p.mark(oval({x, -108}, 2.6, 2), 0x0a3c48);
    merryEye(p, {.at = {-22, -120}, .size = 12, .iris = 0xff8a14, .lid = hide.body, .gaze = {-.1, 0}, .hooded = .04});
    merryEye(p, {.at = {6, -117}, .size = 13, .iris = 0xff8a14, .lid = hide.body, .gaze = {-.1, 0}, .hooded = .04});
    p.smudge(oval({8, -100}, 7, 5), {0xff6a6a, .6}, 2.6);
    // One patch of foam for the neck, each hump and the tail. `half` is its reach to either side,
    // and x also gives every patch a different last argument.
    for (const auto& [x, half] : {std::pair{6., 28.}, {58., 38.}, {108., 38.}, {146., 16.}}) foam(p, {{x - half, 5}, {x, 9}, {x + half, 5}}, 6, int(x));
}

void leapingKoi(Figure& p) {
    constexpr Hue body{0xffffff, 0xfff0e0, 0xc89898};
    // Runs from tail to head, so the body swells from 12 to 44 along it.
    const Line spine{{54, -12}, {40, -48}, {10, -74}, {-26, -76}, {-44, -66}};
    // Both lobes of the tail start just inside the thin end of the body, which is drawn over them.
    for (const double angle : {2.1, 2.9})
        p.add(matter::petal, leaf({54, -14}, Point{54, -14} + dial(angle, 40), 12, 5), lit({60, -6}, 36, {0xfff0d0, 0xff9a4a, 0xd04a1c}));
    p.add(matter::petal, blob("34,-62 | 34,-88 16,-100 | -8,-94 -10,-84 |"), lit({12, -90}, 26, {0xfff0d0, 0xff8a3c, 0xd0401c}));
    // The oval rounds off the blunt end of the strand into a head, joined so that markings cross
    // over without a seam.
    p.add(matter::wax, together({strand(spine, 12, 44), oval({-44, -66}, 23, 21, -.5)}), lit({-20, -76}, 70, body), all({
        [](cairo_t* c) {
            for (const auto& [x, y, rx, ry] : {std::tuple{-34., -84., 20., 13.}, {8., -80., 22., 16.}, {42., -48., 13., 17.}})
                painted(oval({x, y}, rx, ry, .4), 0xff5a1c)(c);
        },
        drawn(rungs(spine, 12, 44, 15), {0xc8583c, .4}, 1.2)}));
    // A fin that grows from the flank.
    p.add(matter::petal, leaf({-14, -64}, {12, -32}, 10, 6), lit({0, -48}, 22, {0xfff0d0, 0xff9a4a, 0xd04a1c}));
    merryEye(p, {.at = {-50, -70}, .size = 7.4, .iris = 0x2a1c20, .lid = 0xff7a3c, .hooded = 0});
    p.mark(drawn(curve("-66,-58 -58,-54 -50,-56"), 0x8a2c1c, 2.4));
    // The foam lies below the tail, where the fish left the water; the glassy drops are scattered
    // around it.
    foam(p, {{28, 3}, {54, 7}, {82, 3}}, 7, 3);
    for (const auto& [x, y] : {std::pair{24., -18.}, {78., -30.}, {88., -14.}, {16., -4.}, {70., -48.}}) p.add(matter::glass, disc({x, y}, 3.6), 0xd0f0ff);
}

// All measures grow with size: at 10, the upper wings reach 10 sideways and 9 up, the lower ones 8
// sideways and 6 down. The lower pair is half mixed with white, and the body covers the place
// where the wings meet.
void butterfly(Figure& p, Point at, double size, Colour colour) {
    for (const double side : {-1., 1.}) {
        p.add(matter::petal, leaf(at, at + Point{side * size, -size * .9}, size * .42), colour);
        p.add(matter::petal, leaf(at, at + Point{side * size * .8, size * .6}, size * .3), mix(colour, white, .5));
    }
    p.mark(strand({at - Point{0, size * .5}, at + Point{0, size * .5}}, 3, 2), 0x2a1418);
}

// The outlines are written in half spans, with the breast at the origin and the beak to the left.
// A negative span mirrors the bird to look right.
void gull(Figure& p, Point breast, double span, double lean) {
    const double size = std::abs(span) / 2;
    // Only x takes the sign of span, so a mirrored bird stays upright: at span -80 the beak's tip
    // goes from -.52 to 20.8. Scaling comes before turning, so lean tips the bird the same way on
    // the picture for both signs.
    const auto laid = [&](const Shape& shape) { return moved(turned(scaled(shape, {0, 0}, span / 2, size), {0, 0}, lean), breast); };
    // Uses picture heights and is not turned with the bird, so the light keeps coming from above
    // however it leans.
    const Paint plumes = down(breast.y - size * .6, breast.y + size * .3, {0xffffff, 0xf0f4ff, 0xa8b4d0});
    p.add(matter::feather, laid(blob(".1,0 | .3,-.36 .62,-.5 | 1,-.36 | .66,-.26 .4,.06 .16,.14 |")), plumes,
          painted(laid(blob(".74,-.6 | 1.1,-.4 | .76,-.2 |")), 0x3a4058));
    p.add(matter::feather, laid(blob(".34,.06 | .56,.02 .52,.16 | .3,.16 |")), plumes);
    p.add(matter::feather, laid(blob("-.4,-.04 -.3,-.14 -.16,-.1 .1,-.08 .38,.08 .1,.18 -.2,.12")), plumes);
    // The near wing follows the body, which it overlaps; the far one was drawn before it.
    p.add(matter::feather, laid(blob("-.12,-.02 | -.1,-.4 -.34,-.7 | -.66,-.74 | -.42,-.5 -.3,-.1 |")), plumes,
          painted(laid(blob("-.5,-.9 | -.8,-.8 | -.48,-.56 |")), 0x3a4058));
    p.mark(laid(facet("-.38,-.08 -.52,-.01 -.37,0")), 0xff9a1c);
    p.mark(laid(disc({-.3, -.05}, .03)), 0x14101c);
}

void putCritter(Layer& picture, DrawHero& who, Point foot, double zoom, Colour line, Colour light) {
    // The shadow goes down first, under the feet. A negative zoom must not give it negative radii:
    // at -.5 it measures 23 by 4.5.
    contactShade(foot, 46 * std::abs(zoom), 9 * std::abs(zoom), {0x060412, .6})(picture);
    putHero(picture, who, foot, zoom, line, light);
}

}  // namespace art::greeter
