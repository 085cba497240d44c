// A sea of clouds at dusk, from which only the highest towers rise, and six ravens in bright hoods above it.
#include "media/boards/races/RaceArt.h"
#include "media/paint/Noise.h"
#include "media/parts/Fowl.h"
#include "media/parts/Masonry.h"
#include "media/parts/Scenery.h"

namespace art::race_altravenn {

constexpr Colour lanternLight = 0xffb03a;

// ---------------------------------------------------------------- a raven

static Hue plumageOf(int racer, Gait gait) {
    if (gait == Gait::golden) return {0xfffbd0, 0xffc828, 0xb8680a};
    if (gait == Gait::winged) return {0xffffff, 0xe8e4ff, 0xa090d8};
    if (gait == Gait::joker || racer == 0) return {0xff9ac8, 0xc8287c, 0x5a0c48};
    const Hue& silk = silksOf(racer);  // raven black that shines in his own colour
    return {mix(silk.body, silk.light, .35), mix(silk.deep, silk.body, .3), mix(silk.deep, 0x0c0818, .62)};
}

// Six ravens of their own: how stout, how old, how proud each is, and what he wears.
struct Raven {
    double stout, head;       // half the belly's height; the head's radius
    double beak, hook;        // its length in radii, and how far its tip bends down
    double tired, stern;
    Colour iris, horn;
};
constexpr Raven usual{16, 21, 1.2, .3, 0, 0, 0xffc81c, 0xf0a030},
    ravens[] = {{18, 23, 1.2, .5, .1, .3, 0xffc81c, 0x6a6488}, {17, 21, 1.24, .25, 0, 0, 0x3ab0ff, 0xf0a030}, {25, 24, 1, .4, .3, -.1, 0xb8742c, 0xf4c850},
                {14, 19, 1.6, .1, 0, -.1, 0x3cd860, 0xff9a30}, {16, 21, 1.05, .3, .12, 0, 0xc050e8, 0xff8a98}, {18, 22, 1.2, .3, .1, 0, 0x30a890, 0xb89c80}};

class FlyingRaven {
public:
    FlyingRaven(const Hue& hue, int racer) : hue(hue), who(racer > 0 ? ravens[racer - 1] : usual) {}

    void trunk();
    void wing(const Hue& flight, double lift, double side, double size);  // `lift` is 1 at the top of the stroke, -1 at its bottom
    void skull(bool laughs);
    void dress(int racer);
    void hood(const Hue& silk, bool joker);
    void lantern();
    void put(Figure& figure) const { sculpture.put(figure); }

private:
    Mass& worn(const Finish& finish, double blend = 1) { return sculpture.mass(finish, blend).on(head); }
    Vec at(double x, double y, double z) const { return Vec{x, y, z} * who.head; }
    void scarf(Colour cloth, bool striped);

    Sculpture sculpture;
    const Hue& hue;
    const Raven& who;
    const Joint head{{132, 52, 8}, {.turn = .86, .nod = .04}};
};

void FlyingRaven::trunk() {
    Mass& body = sculpture.mass(finish::feather, 9);
    body.ball({102, 76, 0}, {38, who.stout, who.stout}, hue.body, -.16).limb({118, 72, 2}, who.stout * .8, {130, 58, 6}, 14, hue.body);
    for (const double spread : {-10., 0., 10.}) body.blend(3).limb({76, 80, spread * .5}, 8, {24 + std::abs(spread), 84 + spread, spread}, 4, mix(hue.deep, hue.body, .5));
    plumage(body, 9, hue.light);
    Mass& feet = sculpture.mass(finish::horn, 1);
    for (const double side : {-6., 8.}) feet.chain({{{98, 90, side}, 3}, {{86, 100, side}, 2.6}, {{72, 98, side}, 3.4}}, lanternLight);
}

void FlyingRaven::wing(const Hue& flight, double lift, double side, double size) {
    const Joint shoulder({side < 0 ? 122. : 112., 68, side * 10}, {.nod = side * std::acos(lift), .tilt = side < 0 ? .3 : -.1});
    for (const bool covers : {false, true}) {
        Mass& feathers = sculpture.mass(finish::feather, .8).on(shoulder);
        for (int i = 0; i < 8; ++i) {
            const double t = i / 7., angle = lerp(.05, .95, t), reach = lerp(44, 52, t) * (covers ? .5 : 1) * size;
            const Vec root = Vec{-6 + 8 * t, -30 * t, covers ? side * 2. : 0} * size, way{-std::cos(angle), -std::sin(angle), 0};
            feathers.ball(root + way * (reach * .5), {reach * .56, (covers ? 6.4 : 5.2) * size, 2.6}, covers ? flight.body : mix(flight.deep, flight.light, .2 + .1 * (i % 2)), angle);
        }
    }
    sculpture.mass(finish::feather, 4).on(shoulder).limb(Vec{-3, 0, side * 2} * size, 7 * size, Vec{3, -30, side * 2} * size, 4 * size, mix(flight.body, flight.light, .15));
}

void FlyingRaven::skull(bool laughs) {
    Mass& plumes = fowlHead(sculpture, {.joint = head, .size = who.head, .plumage = hue.body, .beak = who.horn, .length = who.beak, .deep = .34, .hook = who.hook, .open = laughs ? .5 : .16, .iris = who.iris, .eye = 1.26,
                                        .closed = who.tired, .stern = who.stern, .gaze = {-.5, 0}});
    for (const double side : {-.5, 0., .5})  // the beard of his kind
        plumes.blend(3).limb(at(side, .6, .4), .3 * who.head, at(side * 1.2, 1.3 - std::abs(side) * .3, .7), .04 * who.head, mix(hue.body, hue.light, .3));
}

void FlyingRaven::scarf(Colour cloth, bool striped) {
    const auto stripes = [striped](Vec p, Colour before) { return striped && std::fmod(p.x + 400, 16) < 7 ? Colour(white) : before; };
    sculpture.mass(finish::cloth, 2).on(Joint({124, 68, 4}, {.turn = .5, .nod = pi / 2 - .4, .tilt = .6})).ring({}, 15, 5.4, cloth).pattern(stripes);
    sculpture.mass(finish::cloth, 2).chain({{{112, 64, 20}, 6}, {{90, 52, 26}, 6}, {{66, 60, 26}, 6.4}, {{42, 48, 24}, 5}}, cloth).pattern(stripes);
}

void FlyingRaven::dress(int racer) {
    if (racer == 1) {  // a crest, and the scar of an old fight
        Mass& crest = worn(finish::feather);
        for (int i = 0; i < 5; ++i) crest.limb(at(0, -.7 + .12 * i, -.3), .2 * who.head, at(0, -1.7 + .42 * i, -.7 - .26 * i), .1 * who.head, i % 2 ? 0xffb030 : 0xf0342c);
    } else if (racer == 2) {
        worn(finish::leather).ball(at(0, -.08, -.06), at(1, .98, .98), 0xa8642c).hollow(at(0, .34, .98), at(1.3, .98, .8), 0x6a3c1c);
        for (const double side : {-1., 1.}) worn(finish::metal).on(head.at(at(side * .38, -.74, .62), {.turn = side * .4, .nod = -.5})).ring({}, .28 * who.head, .09 * who.head, 0xffc840).ball({}, at(.27, .27, .1), 0x70d8ff);
        scarf(0xfffaf4, false);
    } else if (racer == 3) {
        const Joint brow = head.at(at(0, -.78, 0), {.nod = -.1});
        Mass& gold = sculpture.mass(finish::metal, .6).on(brow).turnery(plate(-.62 * who.head, -5, 1.24 * who.head, 8, 2), {}, 0xffc830);
        for (int i = 0; i < 7; ++i) {
            const Vec way{std::cos(i * .9) * .56 * who.head, 0, std::sin(i * .9) * .56 * who.head};
            gold.limb(way - Vec{0, 3, 0}, 3.4, way * 1.2 - Vec{0, 15, 0}, 1.4, 0xffc830).ball(way * 1.2 - Vec{0, 16, 0}, 2.4, 0xf02840);
        }
        sculpture.mass(finish::wool, 2).on(Joint({122, 72, 4}, {.turn = .5, .nod = pi / 2 - .4, .tilt = .6})).ring({}, 18, 7.4, white);
    } else if (racer == 4) {
        Mass& tuft = worn(finish::feather);
        for (const double side : {-.3, 0., .3}) tuft.limb(at(side * .3, -.8, 0), .14 * who.head, at(side * 1.4, -1.5 + std::abs(side), -.2), .08 * who.head, 0x9cf04c);
        scarf(0xff7a1c, true);
    } else if (racer == 5) {
        Mass& blossom = sculpture.mass(finish::silk, .6).on(head.at(at(-.7, -.72, .3), {.turn = -.7, .nod = -.4}));
        for (int i = 0; i < 5; ++i) blossom.ball({std::cos(i * 1.257) * 7, std::sin(i * 1.257) * 7, 0}, {7.4, 5, 3}, 0xfff09c, i * 1.257);
        blossom.ball({0, 0, 3}, 4, 0xff7a1c);
        Mass& pearls = sculpture.mass(finish::lacquer, 0).on(Joint({125, 67, 4}, {.turn = .5, .nod = -.4, .tilt = .6}));
        for (int i = 0; i < 14; ++i) pearls.ball({std::cos(i * .449) * 17, 0, std::sin(i * .449) * 17}, 3.6, 0xfffaf4);
    } else if (racer == 6) {
        worn(finish::metal).on(head.at(at(-.46, -.12, .94), {.turn = -.3})).ring({}, .42 * who.head, .07 * who.head, 0xffc840);
        const Joint cap = head.at(at(0, -.84, 0), {.nod = -.16, .tilt = -.08});
        sculpture.mass(finish::cloth, 1).on(cap).turnery(plate(-.6 * who.head, -4, 1.2 * who.head, 9, 3), {}, 0x30285c).on(cap.at({0, -6, 0}, {.nod = pi / 2, .tilt = .5})).plate(plate(-21, -21, 42, 42, 2), 0, 3.4, 1, 0x3c3474);
        sculpture.mass(finish::silk, 1).on(cap).chain({{{0, -8, 0}, 1.6}, {{-20, -6, 12}, 1.6}, {{-22, 8, 13}, 2.6}}, 0xffc840);
        sculpture.mass(finish::leather, 3).limb({94, 98, 22}, 9, {108, 100, 22}, 9, 0xb46c30).dye({101, 92, 32}, {30, 5, 14}, 0x7a4018, .2);
        sculpture.mass(finish::leather, 0).chain({{{126, 74, 16}, 2}, {{114, 86, 26}, 2}, {{104, 94, 26}, 2}}, 0x7a4018);
    }
}

void FlyingRaven::hood(const Hue& silk, bool joker) {
    Mass& cloth = worn(finish::silk, 2).ball(at(0, -.08, -.06), at(1, .98, .98), silk.body).hollow(at(0, .3, .98), at(1.3, .98, .8), silk.deep);
    if (!joker) return;
    for (const double side : {-1., 0., 1.}) {
        const Vec tip = at(side * 1.5, -1.5 + std::abs(side) * .3, -.5);
        cloth.limb(at(side * .4, -.7, -.1), .4 * who.head, tip, .1 * who.head, side == 0 ? 0xffd040 : silk.body);
        sculpture.mass(finish::metal, 0).on(head).ball(tip, 4, 0xffc830);
    }
}

void FlyingRaven::lantern() {
    sculpture.mass(finish::metal, 1).limb({98, 88, 6}, 1.4, {98, 104, 6}, 1.4, 0xffc840).turnery(blob("0,102 | 14,114 | 0,116 |"), {98, 0, 6}, 0xffc840).turnery(plate(-13, 140, 26, 5, 2), {98, 0, 6}, 0xffc840);
    sculpture.mass({.gloss = .7, .focus = 60, .glow = 1.4}, 0).ball({98, 128, 6}, {12, 14, 12}, 0xffa830).dye({98, 129, 18}, {7, 9, 9}, 0xfff8c8, .9);
}

// A funnel of dusty air: it is seen through, and each turn of it shines where it comes to the front.
static void whirlwind(cairo_t* c) {
    Figure figure(c, Size{190, 140});
    const auto across = [](double strength) {
        return along({20, 0}, {172, 0}, {{0, {0xf0e0ff, 0}}, {.22, {0xffffff, strength}}, {.6, {0xe8d4ff, strength * .45}}, {1, {0xc8a8e8, 0}}});
    };
    figure.smudge(painted(blob("20,8 | 96,18 172,8 | 140,70 112,132 | 96,138 80,132 | 52,70 |"), across(.5)), 3);
    figure.smudge(painted(oval({96, 131}, 44, 8), {0xf8d8c0, .6}), 4);
    for (int i = 0; i < 7; ++i) {
        const Shape turn = moved(scaled(arc({}, 60, -.5, pi + .5), {}, 1.25 - .16 * i, .22), {96 + 7 * std::sin(i), 13. + 17 * i});
        figure.smudge(drawn(turn, across(.8), 9 - .8 * i), 1.6);
        figure.mark(drawn(turn, across(1), 2.4 - .15 * i));
    }
    figure.canvas.put(c);
}

static void raven(Figure& figure, int racer, Gait gait, double phase) {
    const Hue hue = plumageOf(racer, gait);
    const bool winged = gait == Gait::winged;
    const double lift = std::cos(2 * pi * phase + .5);
    cairo_translate(figure.canvas, winged ? 66 : 0, (winged ? 36 : 0) + 3 * lift);
    if (gait == Gait::fallen) {
        cairo_translate(figure.canvas, 126, 4);
        cairo_rotate(figure.canvas, 1.2);
        cairo_scale(figure.canvas, .62, .62);
    }
    // Dark wings whose feathers end in his own light; the others are of one hue.
    const Hue& silk = silksOf(std::max(1, racer));
    const Hue flight = racer > 0 ? Hue{mix(silk.light, white, .3), silk.body, mix(silk.deep, 0x181228, .3)} : hue;
    FlyingRaven bird(hue, racer);
    bird.trunk();
    for (const double side : {-1., 1.}) bird.wing(flight, lift * .7 + .1, side, winged ? 1.4 : 1.1);
    bird.skull(racer == 1 || racer == 4 || gait == Gait::joker);
    if (racer > 0) bird.dress(racer);
    else bird.hood(gait == Gait::joker ? hue::green : winged ? hue::amber : hue::red, gait == Gait::joker);
    if (winged) bird.lantern();
    bird.put(figure);
    for (int i = 0; gait == Gait::golden && i < 6; ++i) figure.mark(star({24 + 28. * i, 20 + 90 * noise(i * 3, phase * 12)}, 4, 8, 1.6), white);
}

// ---------------------------------------------------------------- the town

static void tower(Layer& scene, double x, double top, double width, double foot, double haze) {
    const Colour air = 0x9a68b0;
    const auto stone = along({x - width / 2, 0}, {x + width / 2, 0},
                             {{0, mix(0xffc07a, air, haze)}, {.45, mix(0xc87c58, air, haze)}, {1, mix(0x5c3460, air, haze)}});
    const double neck = top + width * .7;
    painted(plate(x - width / 2, neck, width, foot - neck), stone, [=](cairo_t* c) {
        if (haze < .3) return ashlar({x - width / 2, neck, width, foot - neck}, width * .34, int(width))(c);
        for (double y = neck + 8; y < foot; y += 9) painted(plate(x - width, y, 2 * width, 1), {0x3a1c40, .2 * (1 - haze)})(c);
    })(scene);
    painted(moved(scaled(blob("-40,70 | -44,44 -22,20 0,0 | 22,20 44,44 40,70 |"), {}, width / 100, width / 100), {x, top}), stone)(scene);
    painted(plate(x - width * .58, neck - 1, width * 1.16, width * .12, 1), mix(0x7c4858, air, haze))(scene);
    for (double y = neck + width * .3; y < foot - 14; y += width * .75) {
        const bool lit = noise(x, y) > .35;
        painted(plate(x - width * .11, y, width * .22, width * .36, width * .11), mix(lit ? 0xffe080 : 0x2a1438, air, haze * .7))(scene);
        if (lit) glowSpot(scene, {x, y + width * .18}, width * .4, alpha(lanternLight, .35));
    }
}

// Each tower stands twice, so that the ground repeats.
static void skyline(Layer& scene, double foot, double zoom) {
    painted(plate(0, 0, 1664, foot), down(0, foot, {0x2a1a5c, 0x7456a8, 0xe07a8c, 0xffc070}))(scene);
    stars(scene, 90, foot * .4);
    Dice dice(12);
    for (int row = 0; row < 3; ++row)
        for (double x = 0; x < 1640; x += (52 + 40 * row) * zoom) {
            const double at = x + dice.between(0, 24), top = foot - dice.between(56 + 16 * row, 96 + 24 * row) * zoom;
            for (const double turn : {-1664., 0., 1664.}) tower(scene, at + turn, top, (20 + 11 * row) * zoom, foot, .7 - .33 * row);
        }
}

// Heaped puffs: the last light lies on their crowns, their violet bellies melt into the dusk. `air` pales what is far.
struct Cumulus {
    Point foot;
    double halfWidth, height, air;
    int seed;
};

static void cumulus(Layer& scene, const Cumulus& cloud) {
    const Colour haze = 0xf4a8b0, lit = mix(0xfffaf0, 0xffe0cc, cloud.air), body = mix(0xf0bcd4, haze, cloud.air), belly = mix(0x8a5cc8, haze, cloud.air);
    Dice dice(cloud.seed);
    struct Puff {
        Point at;
        double radius;
    };
    std::vector<Puff> puffs;  // the upper ones stand behind
    const double lean = dice.between(-.3, .3);
    for (const auto& [rise, count, reach] : {std::tuple{.62, 3, .34}, {.36, 5, .66}, {.1, 6, .9}})
        for (int i = 0; i < count; ++i) {
            const double way = 2. * i / (count - 1) - 1, radius = 2 * reach * cloud.halfWidth / (count - 1) * dice.between(.6, .84) * (1 - .2 * way * way);
            puffs.push_back({cloud.foot + Point{(way * reach + lean * rise) * cloud.halfWidth, -rise * cloud.height * (1 - .3 * way * way) - .1 * radius}, radius});
        }
    const double top = cloud.foot.y - cloud.height, bottom = cloud.foot.y + .36 * cloud.height;
    const Paint air = down(top, bottom, {{0, lit}, {.4, body}, {.72, belly}, {1, alpha(belly, 0)}});
    for (const auto& [at, radius] : puffs) painted(disc(at, radius), air)(scene);
    for (const auto& [at, radius] : puffs)
        painted(disc(at, radius), around(at - Point{radius * .25, radius * .5}, radius * 1.25, {{0, alpha(lit, .95)}, {.4, alpha(lit, .6)}, {1, alpha(lit, 0)}}))(scene);
}

// Clouds in rows above the sleeping town, small and pale at the horizon, and the town's lights in the gaps.
static void cloudSea(Layer& scene) {
    painted(plate(0, 166, 1664, 474), down(166, 640, {{0, {0xffc8a0, 0}}, {.05, 0xf0a0b0}, {.2, 0xa070c0}, {.5, 0x5c40a8}, {1, 0x3c2888}}))(scene);
    Dice dice(5);
    for (int row = 0; row < 8; ++row) {
        const double near = row / 7., y = 196 + 430 * std::pow(near, 1.35), halfWidth = 46 + 112 * near;
        for (int i = 0; i < 40; ++i) {
            const Point at{dice.between(6, 1658), y + dice.between(4, 20 + 40 * near)};
            glowSpot(scene, at, 5 + 8 * near, alpha(lanternLight, .5));
            painted(oval(at, 1 + 1.4 * near, .8 + near), 0xffe8a0)(scene);
        }
        const int clouds = int(1664 / (halfWidth * (1.3 + .7 * near)));
        for (int i = 0; i < clouds; ++i) {
            const Point foot{1664 * (i + .5 * (row % 2)) / clouds + dice.between(-.3, .3) * halfWidth, y + dice.between(-6, 8) * (.3 + near)};
            const Cumulus cloud{foot, halfWidth * dice.between(.8, 1.15), (24 + 44 * near) * dice.between(.85, 1.15), .8 * (1 - near) * (1 - near),
                                int(dice.between(1, 900))};
            for (const double turn : {-1664., 0., 1664.}) {
                Cumulus twin = cloud;
                twin.foot.x += turn;
                cumulus(scene, twin);
            }
        }
    }
}

// Whoever has a balloon watches from the air; a streamer tells for whom.
static void balloon(Layer& scene, Point at, double size, int racer) {
    const Hue& hue = silksOf(racer);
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
        figure.add(matter::feather, put(disc({x, 37}, 5)), silksOf(racer % 6 + (x > 0)).body);
        figure.mark(put(disc({x + 1.4, 36}, 1.8)), white), figure.mark(put(disc({x + 2, 36}, 1)), 0x180c20);
        figure.add(matter::horn, put(facet({{x + 4, 36}, {x + 9, 38}, {x + 4, 40}})), 0xffb030);
    }
    figure.add(matter::wood, put(plate(-10, 40, 20, 13, 3)), 0xc8803c);
    figure.canvas.put(scene);
}

static void ground(Layer& scene) {
    painted(plate(0, 0, 1664, 190), down(0, 176, {0x3c3ca0, 0x9058b8, 0xf08098, 0xffd0a0}))(scene);
    stars(scene, 70, 70);
    fullMoon(scene, {620, 104}, 46, 0xfff4dc, 0xd8b8c8);
    filled(fading({620, 104}, 150, {0xfff0d0, .35}))(scene);
    cloudSea(scene);
    for (const auto& [x, top, width] : {std::tuple{150., 128., 15.}, {186., 146., 10.}, {470., 140., 12.}, {820., 122., 17.}, {858., 146., 9.}, {1130., 138.,
        13.},
                                        {1340., 126., 16.}, {1378., 148., 10.}}) {
        tower(scene, x, top, width, 196, .5);
        cumulus(scene, {{x, 196}, 44, 22, .8, int(x)});
    }
    for (const auto& [x, y, size, racer] : {std::tuple{76., 92., 1.15, 2}, {300., 74., .95, 5}, {404., 128., .6, 3}, {760., 86., 1.1, 4}, {948., 116., .72, 1},
                                            {1060., 70., 1., 3}, {1244., 104., .8, 6}, {1478., 76., 1.15, 1}, {1590., 124., .62, 5}})
        balloon(scene, {x, y}, size, racer);
    // Nearer roofs, between the lanes.
    const Colour blue = 0x3c6cd0, red = 0xd84468, green = 0x2c9c8c;
    for (const auto& [x, top, width, roof] : {std::tuple{250., 218., 20., blue}, {1060., 230., 22., red}, {640., 292., 28., green}, {1420., 326., 32., blue},
                                              {330., 428., 42., red}, {900., 456., 46., blue}, {1230., 498., 50., green}}) {
        const double foot = top + 2.1 * width, eaves = top + .8 * width;
        tower(scene, x, top, width, foot, .3);
        painted(facet({{x - .74 * width, eaves}, {x, top - .7 * width}, {x + .74 * width, eaves}}),
                along({x - .74 * width, 0}, {x + .74 * width, 0}, {{0, mix(roof, white, .45)}, {.5, roof}, {1, mix(roof, 0x3c1c58, .6)}}))(scene);
        cumulus(scene, {{x, foot + .7 * width}, 2.1 * width, 1.2 * width, .1, int(x)});
    }
}

// Ribbons of air, sparks of the evening light, and a lost feather.
static void slipstream(Layer& scene, double phase) {
    for (int i = 0; i < 6; ++i) {
        const double way = 2 * pi * (phase + i / 6.), y = 30 + 8. * i, swing = 5 * std::sin(way);
        const Line air{{236, y + 6}, {170, y + swing}, {100, y - swing}, {20 + 8. * (i % 3), y + .6 * swing}};
        painted(strand(air, 5 - .4 * i, .6), along({10, 0}, {236, 0}, {{0, {0xffffff, 0}}, {.7, {0xfff4e0, .7}}, {1, {0xffffff, .1}}}))(scene);
    }
    for (int i = 0; i < 7; ++i) {
        const double age = std::fmod(phase + i * .618, 1);
        painted(star({226 - 190 * age, 24 + 60 * noise(i * 3.1, 2)}, 4, 7 * (1 - age), 1.4, age * 3), {0xffe8a0, 1 - age})(scene);
    }
}

static void paddock(Layer& scene) {
    skyline(scene, 330, 1.7);
    filled(down(240, 330, {{0, {0x5c3c9c, .1}}, {1, 0x5c3c9c}}))(scene);
}

// Its lower half is seen.
static void lanternTower(Figure& figure) {
    const Paint stone = along({90, 0}, {210, 0}, {0xffd090, 0xd08860, 0x6c3c68});
    figure.add(matter::stone, facet("104,270 196,270 208,362 92,362"), stone, [](cairo_t* c) {
        for (int i = 0; i < 36; ++i) painted(plate(90 + 14. * (i % 9), 300 + 14. * (i / 9), 14, 14), i % 2 ? 0x241434 : 0xfff4e0)(c);
    });
    figure.add(matter::glass, plate(108, 196, 84, 76, 12), around({150, 236}, 56, {0xffffff, 0xffe080, 0xf08418}));
    figure.add(matter::cast(metal::bronze),
               together({wire("108,196 108,272", 6), wire("134,196 134,272", 3), wire("166,196 166,272", 3), wire("192,196 192,272", 6)}));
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
    for (int i = 0; 26 + 52 * i < height; ++i) {
        const Point at{middle, 26. + 52 * i};
        lanterns.add(matter::glass, oval(at, 15, 18), around(at, 20, {0xfffbe0, i % 2 ? 0xff9a3cu : 0xffc840u, i % 2 ? 0xd83c1cu : 0xe87c14u}),
                     drawn(rungs({at - Point{0, 18}, at + Point{0, 18}}, 30, 30, 4, 0), {0x8a2c10, .4}, 1.2));
        lanterns.add(matter::cast(metal::gold), together({plate(at.x - 7, at.y - 21, 14, 5, 2), plate(at.x - 7, at.y + 16, 14, 5, 2)}));
    }
    lanterns.outline({0x3c1420, .8});
    place(c, lanterns.canvas, 2);
}

// A perch whose ribbon is blown back at the start.
static void perch(Figure& figure, double open) {
    figure.add(matter::cast(metal::bronze), together({wire("35,2 35,190", 5), wire("4,142 100,142", 6), disc({102, 142}, 6), curve("35,176 52,152 76,144")}));
    figure.add(matter::stone, plate(16, 184, 38, 12, 3), 0xe0a070);
    figure.add(matter::silk, strand({{102, 146}, polar({102, 146}, pi / 2 + 1.2 * open, 20) + Point{-4, 0},
                                     polar({102, 146}, pi / 2 + 1.5 * open, 42)}, 7, 3), lanternLight);
}

// ---------------------------------------------------------------- the board

static void box(cairo_t* c, const TrackLook& look, const boards::Box& box) {
    const int racer = box.id.front() - '0';
    const Hue& hue = silksOf(racer);
    boxGround(c, box, look.race.table, {hue.light, mix(hue.body, 0x7456a8, .35), mix(hue.deep, 0x3a2468, .5)});
    const Colour sky = mix(hue.light, white, .72);
    painted(oval({96, 78}, 84, 68), around({96, 78}, 78, {{0, sky}, {.4, alpha(sky, .85)}, {.86, alpha(sky, 0)}}))(c);
    putRacer(c, look, racer, {88, 86}, 184, .82 + racer * .03);
    numberDisc(c, racer, hue, {36, 122}, 23);
}

static void hero(Figure& tile) {
    constexpr double zoom = 2;
    const Drawing pirate = [](cairo_t* c) { putSketch(c, [](Figure& one) { raven(one, 4, Gait::running, .85); }, {95, 70}, 190, 0, {190, 140}); };
    tile.stamp(placed(pirate, Point{76, 58} - Point{132, 52} * zoom, zoom));
}

GameLook tile() { return {"race_altravenn", "Ravens over Altravenn", 0x7456a8, 0xffb03a, metal::gold, hero, typeface::myth, "渡鸦竞飞"}; }

Gallery gallery(const boards::BoardSpec& spec, std::size_t) {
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
    return all;
}

}  // namespace art::race_altravenn
