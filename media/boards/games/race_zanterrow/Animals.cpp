#include "media/boards/games/race_zanterrow/Parts.h"
#include "media/paint/Noise.h"
#include "media/parts/Eyeballs.h"
#include "media/parts/Smoke.h"

namespace art::race_zanterrow {

const Hue& skinOf(int racer) {
    static constexpr Hue skins[] = {{0x9ad8ff, 0x2a84f0, 0x10389a}, {0xdcb0ff, 0x9448e8, 0x441688}, {0xd0ff78, 0x58c828, 0x1a6a1c},
                                    {0xfff8a8, 0xfacc18, 0xa86806}, {0xffc8e4, 0xf860a8, 0x981c60}};
    return skins[racer - 1];
}

namespace {

// The strong one, the lean one, the lazy one, the little captain, and the lady.
struct Frog {
    double body, head, belly;  // half their widths; the belly's height
    double lid, eye;
};
constexpr Frog usual{25, 34, 23, 0, 10}, frogs[] = {{33, 33, 25, .3, 9.4}, {18, 28, 22, 0, 11}, {35, 38, 27, .5, 10}, {20, 30, 17, 0, 10},
    {23, 33, 22, .2, 10.5}};

constexpr Finish moist{.gloss = .55, .focus = 26, .fuzz = .25, .flesh = .3};

class SittingFrog {
public:
    SittingFrog(const Hue& hue, int racer, double breath, Rare rare)
        : hue(hue), racer(racer), who(racer > 0 ? frogs[racer - 1] : usual), breath(breath),
          skin(sculpture.mass(rare == Rare::golden ? finish::metal : moist, 7).on(Joint({50, 0, 0}))),
          limbs(sculpture.mass(rare == Rare::golden ? finish::metal : moist, 4).on(Joint({50, 0, 0}))) {
        body();
        face();
        if (rare != Rare::rainbow) return;
        for (Mass* mass : {&skin, &limbs}) mass->pattern([](Vec at, Colour before) {
            return before.b > .6 ? before : toneAt({0xff3c4c, 0xffa020, 0xffec40, 0x40d860, 0x30a0ff, 0xa050f0}, std::clamp((at.x + at.y) / 110 + .3, 0., 1.));
        });
    }
    void put(Figure& figure) const { sculpture.put(figure); }

private:
    void body();
    void face();
    void mouth();
    void toes(Vec ankle, double side, double length) {
        for (const double spread : {-.5, .1, .7}) {
            const Vec tip = ankle + Vec{side * length * std::cos(spread), length * .3 * std::sin(spread) + 2, length * .7 * std::sin(spread + .4)};
            limbs.blend(2).limb(ankle, 2.6, tip, 1.8, hue.body).ball(tip, 2.9, hue.body);
        }
    }

    Sculpture sculpture;
    const Hue& hue;
    const int racer;
    const Frog& who;
    const double breath;
    Mass &skin, &limbs;
};

void SittingFrog::body() {
    skin.ball({0, 62, -6}, {who.body, who.belly, 21}, hue.body).dye({0, 70, 16}, {who.body * .68 + breath, who.belly * .8, 18}, 0xfff6d8, .35);
    for (const double side : {-1., 1.}) {
        const double hip = side * (who.body + 3);
        limbs.blend(5).ball({hip, 68, -2}, {11, 17, 17}, hue.body, side * .35);
        toes({hip, 83, 8}, side, racer == 2 ? 15 : 12);
        if (racer == 1) {  // he shows his arms
            limbs.blend(4).chain({{{side * 25, 55, 6}, 8}, {{side * 40, 58, 10}, 8.5}, {{side * 44, 42, 14}, 6}}, hue.body).ball({side * 44, 38, 15}, 7, hue.body).ball({side * 35, 53, 11}, 7.5, hue.body);
            continue;
        }
        limbs.blend(4).chain({{{side * 18, 54, 12}, 6}, {{side * 20, 68, 20}, 4.6}, {{side * 13, 80, 22}, 4}}, hue.body);
        toes({side * 13, 81, 24}, side, 7);
    }
}

void SittingFrog::face() {
    const double apart = who.head * .56;
    skin.blend(7).ball({0, 36, 2}, {who.head, 19 + breath, 25}, hue.body).dye({0, 54, 20}, {who.head * .9, 11 + breath, 26}, 0xfff6d8, .4);
    for (const double side : {-1., 1.}) {
        skin.ball({side * apart, 18, 6}, who.eye + 3.4, hue.body).dye({side * (who.head - 7), 39, 18}, {7, 5, 14}, {0xff5a6a, .5}, 1);
        skin.blend(1).hollow({side * 4, 30, 28}, {1.3, 1, 3}, hue.deep);
    }
    mouth();
    const double lazy = who.lid;
    for (const double side : {-1., 1.}) {
        const bool winks = racer == 4 && side > 0;
        eye(sculpture, skin, Joint({50, 18, 8}),
            {.at = {apart, 0, 2}, .radius = who.eye, .iris = racer == 5 ? 0x8a3ce0 : 0xf0a81c, .lid = mix(hue.body, hue.deep, .25), .gaze = {racer == 1 ? -.3 : 0, 0},
             .open = winks ? -.4 : .86 - lazy * 1.3, .lower = winks ? .5 : .7, .stern = racer == 1 ? -.5 : 0, .size = .7, .lashes = hue.deep * .5, .wing = racer == 5 ? 1.4 : 0}, side);
    }
}

// Clenched teeth, the tongue out in zeal, a straw to chew on, or a broad laugh.
void SittingFrog::mouth() {
    const double front = skin.front({0, 44}).z, half = who.head * .62;
    const auto smile = [&](double deep) {
        return blob({{-half, 38, corner}, {-half * .5, 43}, {0, 44.5}, {half * .5, 43}, {half, 38, corner}, {half * .5, 43 + deep}, {0, 44.5 + deep * 1.1}, {-half * .5, 43 + deep}});
    };
    const double deep = racer == 1 ? 6 : racer == 2 || racer == 3 ? 2 : racer == 5 ? 4 : 9;
    skin.blend(1.4).hollow(smile(deep), front + 20, front - 9, 0x6a0c24);
    Mass& tongue = sculpture.mass({.gloss = .6, .focus = 40, .flesh = .5, .glow = .35}, 0).on(Joint({50, 0, 0}));
    if (racer == 1) tongue.plate(smile(deep), front - 4, 4, 1, white, {-6, 0}).pattern([](Vec at, Colour before) { return std::abs(std::remainder(at.x, 8.)) < .7 ? Colour(0x8a7a9a) : before; });
    else if (racer == 2) tongue.chain({{{6, 44, front - 3}, 4}, {{9, 50, front + 2}, 4.4}, {{10, 55, front}, 3}}, 0xff6a88);
    else if (racer != 3) tongue.ball({0, 43 + deep * .7, front - 12}, {half * .5, 4, 6}, 0xff7088);
    if (racer == 3) sculpture.mass(finish::horn, 0).on(Joint({50, 0, 0})).chain({{{10, 44, front - 2}, 1.6}, {{28, 42, front + 4}, 1.5}, {{46, 33, front}, 1.2}}, 0xe8c848).ball({47, 32, front}, {3.4, 5, 3}, 0xf8e070, .6);
    if (racer == 5) sculpture.mass({.gloss = .6, .focus = 30}, 1).on(Joint({50, 0, 0})).chain({{{-half * .7, 41, front - 4}, 1}, {{-4, 43, front + 1}, 2.4}, {{0, 44, front + 1}, 1.9}, {{4, 43, front + 1}, 2.4}, {{half * .7, 41, front - 4}, 1}}, 0xe81c4c)
                        .chain({{{-half * .6, 44, front - 4}, 1}, {{0, 49, front}, 2.6}, {{half * .6, 44, front - 4}, 1}}, 0xe81c4c);
}

void hatOf(Figure& figure, int racer) {
    if (racer == 1) {
        figure.add(matter::cloth, wire("18,28 34,25 50,24 66,25 82,28", 7), 0xff3c3c, drawn(curve("18,28 50,24 82,28"), white, 2.2));
    } else if (racer == 2) {
        figure.add(matter::lacquered, wire("17,10 50,4 83,10", 4), 0x203048);
        for (const double x : {39., 61.}) figure.add(matter::cast(metal::chrome), oval({x, 3}, 11, 8)),
            figure.add(matter::glass, oval({x, 3}, 8, 5.4), 0x58e0ff);
    } else if (racer == 4) {
        figure.add(matter::cloth, blob("28,0 | 20,-9 34,-12 50,-13 66,-12 80,-9 | 72,0 |"), white);
        figure.add(matter::cloth, blob("29,-1 | 50,-4 71,-1 | 70,6 50,3 30,6 |"), 0x1c3478);
        figure.add(matter::lacquered, blob("31,5 | 50,2 69,5 | 63,10 50,12 37,10"), 0x101830);
        figure.add(matter::cast(metal::gold), star({50, -4}, 5, 5, 2.4));
    } else if (racer == 5) {
        figure.add(matter::silk, blob("22,26 | 24,8 38,-3 50,-5 62,-3 76,8 | 78,26 | 50,17"), down(-5, 26, {0xffffff, 0x60d8f0, 0x2094c8}),
            drawn(together({curve("30,4 50,10 70,4"), curve("24,14 50,18 76,14")}), white, 2));
        for (int petal = 0; petal < 5; ++petal) figure.add(matter::petal, leaf({73, 4}, polar({73, 4}, petal * 2 * pi / 5, 12), 4.6), 0xffe040);
        figure.add(matter::wax, disc({73, 4}, 3.6), 0xff6a1c);
    }
}

}  // namespace

void sittingFrog(Figure& figure, const Hue& hue, int racer, double breath, Rare rare) {
    if (racer == 5) hatOf(figure, racer);
    SittingFrog(hue, racer, breath, rare).put(figure);
    if (racer != 5) hatOf(figure, racer);
}

void swimmingFrog(Figure& figure, const Hue& hue, int racer, double phase) {
    const double kick = .5 - .5 * std::cos(2 * pi * phase), stout = frogs[racer - 1].body / 25;
    Sculpture sculpture;
    Mass& skin = sculpture.mass(moist, 7);
    const Colour back = mix(hue.body, hue.light, .2);
    skin.ball({66, 55.5, 0}, {32, 17 * (.6 + .4 * stout), 15}, back).ball({30, 55.5, 4}, {24, 20, 15}, back);
    for (const double side : {-1., 1.}) {
        const auto at = [side](double x, double out, double high) { return Vec{x, 55.5 + side * out, high}; };
        const Vec hip = at(84, 9, 0), knee = at(lerp(80, 112, kick), lerp(35, 17, kick), 2), ankle = at(lerp(106, 136, kick), lerp(22, 12, kick), -3);
        skin.blend(4).limb(hip, 10 * stout, knee, 6.4, back).limb(knee, 6, ankle, 3.4, back);
        // The arms reach ahead and pull the water past him.
        const Vec hand = at(lerp(16, 62, kick), lerp(33, 38, kick), -2), elbow = at(lerp(36, 56, kick), lerp(34, 27, kick), 0);
        skin.limb(at(50, 14, 0), 6 * stout, elbow, 4.6, back).limb(elbow, 4.4, hand, 3, back);
        for (const auto& [joint, way, length] : {std::tuple{ankle, side * lerp(.9, .15, kick), 16.}, {hand, side * lerp(3., 1., kick), 9.}})
            for (const double spread : {-.6, 0., .6}) {
                const Vec tip = joint + Vec{std::cos(way + spread) * length, std::sin(way + spread) * length, -1};
                skin.blend(2).limb(joint, 2.6, tip, 1.6, back).ball(tip, 2.8, back);
            }
        skin.blend(5).ball(at(27, 15, 12), 10, back);
    }
    for (const Point spot : Line{"52,45 66,50 56,66 78,61 74,46 44,60"}) skin.dye({spot.x, spot.y, 12}, {6, 4.4, 14}, alpha(hue.deep, .5), .6);
    for (const double y : {52., 59.}) skin.blend(1).hollow({10, y, 12}, {1.6, 1.2, 5}, hue.deep);
    eyes(sculpture, skin, Joint({27, 55.5, 12}, {.tilt = -pi / 2}), {.at = {15, 0, 4}, .radius = 7.6, .iris = 0xf0a81c, .lid = mix(hue.body, hue.deep, .25), .gaze = {0, -.5}, .open = .8, .size = .72, .lashes = hue.deep * .5});
    sculpture.put(figure);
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

void wake(Layer& water, double phase) {
    const double kick = .5 - .5 * std::cos(2 * pi * phase);
    const Paint foam = along({4, 0}, {152, 0}, {{0, {0xffffff, .9}}, {.5, {0xe8fffc, .6}}, {1, {0xc8fff4, 0}}});
    painted(blob({{6, 55.5}, {50, 20 - 4 * kick}, {152, 6, corner}, {152, 105, corner}, {50, 91 + 4 * kick}}),
            along({4, 0}, {152, 0}, {{0, {0x043c50, .5}}, {1, {0x043c50, 0}}}))(water);
    for (const double side : {-1., 1.})
        for (const double out : {1., .72})
            painted(strand({{16, 55.5 + side * 14}, {40, 55.5 + side * 30 * out}, {90, 55.5 + side * (41 + 4 * kick) * out}, {152, 55.5 + side * 50 * out}}, 5 * out, 1.4), foam)(water);
}

void splash(Layer& water, double phase) {
    const double kick = .5 - .5 * std::cos(2 * pi * phase);
    for (const double side : {-1., 1.})
        vapour(water, {.middle = {lerp(114, 136, kick), 55.5 + side * lerp(24, 13, kick)}, .halfWidth = 13 + 6 * kick, .halfHeight = 9 + 6 * kick,
                       .lit = 0xffffff, .shaded = 0x8cdce8, .strength = .5 + .45 * kick, .seed = int(8 * phase)});
    for (int drop = 0; drop < 12; ++drop) {
        const Point at{lerp(104, 150, noise(drop * 3.1, phase * 8)), lerp(16, 96, noise(phase * 8, drop * 2.3))};
        painted(disc(at, 1 + 1.6 * kick * noise(drop, 3)), {0xffffff, .9})(water);
    }
}

void fish(Figure& figure, int kind, double phase) {
    constexpr Colour colours[][2] = {{0xff7a1c, 0xffffff}, {0xf8f4ec, 0xe8301c}, {0xffc828, 0xff8a14}, {0x34405c, 0xff9a3c}};
    const auto [body, patch] = colours[kind - 1];
    const double sway = 5 * std::sin(2 * pi * phase);
    figure.add(matter::petal, together({leaf({48, 18 + sway * .4}, {66, 11 + sway}, 3.4), leaf({48, 18 + sway * .4}, {66, 25 + sway}, 3.4),
                                        leaf({20, 14}, {28, 3}, 3), leaf({20, 22}, {28, 33}, 3)}), mix(body, white, .4));
    figure.add(matter::wax, blob({{4, 18}, {12, 11}, {28, 11}, {52, 18 + sway * .5, corner}, {28, 25}, {12, 25}}), body,
               painted(together({oval({18, 16}, 6, 5), oval({34, 21}, 6, 4)}), patch));
    figure.mark(together({disc({9, 14.4}, 1.2), disc({9, 21.6}, 1.2)}), 0x101020);
}

void fly(Figure& figure, double phase) {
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
    const Line way{root, {lerp(root.x, tip.x, .25), lerp(root.y, tip.y, .6)}, tip};
    painted(strand(way, width, 8), along(root, tip, {{0, {0xd8fbff, .9}}, {.6, {0x70d8ec, .85}}, {1, {0xffffff, .95}}}))(water);
    for (const double aside : {-.24, .1, .3})
        drawn(curve({way[0] + Point{aside * width, 0}, way[1] + Point{aside * width * .6, 0}, way[2]}), {0xffffff, .9}, 2.6)(water);
    vapour(water, {.middle = tip, .halfWidth = 17, .halfHeight = 19, .lit = 0xffffff, .shaded = 0x80d4e8, .strength = 1, .seed = seed});
    Dice dice(seed);
    for (int drop = 0; drop < 14; ++drop) {
        const Point at = tip + Point{dice.between(-24, 24) + (tip.x - root.x) * dice.between(0, .3), dice.between(-36, 24)};
        const double size = dice.between(1.4, 5);
        painted(oval(at, size, size * 1.2), around(at - Point{size * .3, size * .4}, size * 1.7, {0xffffff, 0xb8f4ff, 0x3ca8cc}))(water);
    }
    place(c, water, 2);
}

void leapingFrog(cairo_t* c, int racer) {
    for (const auto& [from, out, high] : {std::tuple{-104., -150., 180.}, {104., 150., 180.}, {-70., -122., 262.}, {70., 122., 262.}})
        jet(c, {190 + from, 346}, {190 + out, 350 - high}, 46, int(400 + out));
    putSketch(c, [&](Figure& frog) {
        cairo_translate(frog.canvas, 0, 12);
        sittingFrog(frog, skinOf(racer), racer);
    }, {190, 190}, 304, 0, {100, 104});
    for (const auto& [from, out, high] : {std::tuple{-112., -152., 96.}, {112., 152., 96.}, {-66., -94., 62.}, {66., 94., 62.}})
        jet(c, {190 + from, 356}, {190 + out, 350 - high}, 54, int(300 + out));
    Layer foam(c, Area{0, 0, 380, 400});
    for (const auto& [x, y] : {std::pair{80., 346.}, {300., 346.}, {136., 352.}, {246., 352.}, {190., 358.}})
        vapour(foam, {.middle = {x, y}, .halfWidth = 84, .halfHeight = 36, .lit = 0xffffff, .shaded = 0x6cc8e0, .strength = 1, .seed = int(x)});
    place(c, foam, 3);
}

}  // namespace art::race_zanterrow
