// The two who lead the carnival.
#include "media/lobby/heroes/Props.h"
#include "media/lobby/heroes/heroes.h"
#include "media/parts/BeastHead.h"

namespace art::greeter {

namespace carnival {

constexpr Colour wool = 0xfffaf4, face = 0xf8dcc0, pink = 0xf0288a, gold = 0xffac14, fur = 0xbc7038, vest = 0x10b0a8;
constexpr Finish fleece{.gloss = .02, .fuzz = .5, .flesh = .35, .relief = 3.4, .width = 8, .length = 8}, soft{.gloss = .04, .fuzz = .6, .flesh = .4, .relief = .5, .width = 1.6, .length = 6}, yarn{.gloss = .02, .fuzz = .6, .flesh = .3, .relief = 1.6, .width = 2.4, .length = 2.4};
constexpr std::uint32_t gay[] = {0xffc81c, 0x12b8d8, 0xf0288a, 0x8a3ae8, 0x38c048};

void poncho(Sculpture& llama) {
    Mass& cloth = llama.mass(finish::cloth, 4);
    cloth.turnery(blob("0,-216 34,-214 62,-190 90,-140 104,-76 | 100,-68 | 0,-68 |"), {}, pink);
    cloth.pattern([](Vec at, Colour before) {
        const double around = std::atan2(at.x, at.z) * 7 / pi, zigzag = std::abs(around - std::floor(around) - .5) * 2, y = (at.y + 212 + zigzag * 9) / 24, band = std::floor(y);
        constexpr std::uint32_t bands[] = {0xffc81c, 0x12b8d8, 0xfff4e0, 0x8a3ae8, 0xff7a1c, 0x38c048};
        return y - band < .5 ? Colour(bands[int(band + 12) % 6]) : before;
    });
    for (int i = 0; i < 16; i++) {
        const double way = i * 2 * pi / 16;
        llama.mass(yarn, 0).ball({std::sin(way) * 103, -66, std::cos(way) * 103}, 13, gay[i % 5]);
    }
    for (int i = 0; i < 12; i++) {
        const double way = i * 2 * pi / 12;
        llama.mass(yarn, 0).ball({std::sin(way) * 45, -212 + std::cos(way) * 6, std::cos(way) * 45}, 13, gay[(i + 2) % 5]);
    }
}

void crownOfFeathers(Sculpture& llama, const Joint& on) {
    for (int row = 0; row < 2; row++)
        for (int i = 0; i < 13 - row; i++) {
            const double way = (i - (12 - row) / 2.) * .235, half = (row ? 36. : 52) * (1 - .06 * std::abs(way));
            const Joint quill = on.at({0, 6, row * 9. - 16 + i % 2 * 3}, {.nod = .12, .tilt = way});
            const Colour colour = gay[(i + row * 2) % 5];
            llama.mass(finish::feather, 0).on(quill).ball({0, -30 - half, 0}, {17 - row * 3., half, 4.5}, colour).dye({0, -34 - half * 2, 0}, {24, half * .8, 20}, mix(colour, white, .3), .7);
        }
    llama.mass(gilded, 0).on(on.at({0, 4, 18}, {.nod = pi / 2 - .3})).ring({}, 47, 6, gold);
    for (const int i : {-2, -1, 0, 1, 2}) llama.mass(finish::wet, 0).on(on).ball({std::sin(i * .42) * 54, -9. + i * i * .8, 18 + std::cos(i * .42) * 50}, i ? 6 : 9, i % 2 ? 0x10c8e0u : 0xf0288au);
}

void llamasHead(Sculpture& llama, const Joint& at) {
    Mass& down = llama.mass({.gloss = .03, .fuzz = .5, .flesh = .4, .relief = .6, .width = 1.6, .length = 5}, 12).on(at);
    down.ball({}, {58, 52, 48}, wool).ball({0, 24, 38}, {35, 28, 34}, face).ball({0, 42, 34}, {24, 15, 26}, face);
    for (const double side : {-1., 1.}) {
        down.blend(6).chain({{{side * 40, -26, 0}, 13}, {{side * 56, -52, -2}, 13}, {{side * 56, -86, 4}, 3}}, wool);
        down.blend(2).hollow({side * 55, -56, 14}, {6, 20, 8}, 0xff9cb4, side * .1);
        down.dye({side * 34, 18, 34}, {14, 10, 22}, {0xff7a90, .6}, 1.2);
    }
    down.blend(2).hollow(blob("-22,30 | -11,37 0,33 11,37 | 22,30 | 15,48 0,54 -15,48"), 100, 50, 0x7a1432);
    llama.mass({.gloss = .6, .focus = 40, .flesh = .5, .glow = .3}, 0).on(at).ball({0, 50, 52}, {12, 6, 14}, 0xf8708a);
    llama.mass(finish::wet, 2).on(at).ball({0, 13, 72}, {12, 7, 7}, 0x7a3440).ball({0, 19, 72}, {5, 7, 6}, 0x7a3440);
    eyes(llama, down, at, {.at = {29, -8, 32}, .radius = 21, .iris = 0x9a5418, .lid = wool * .97, .gaze = {0, .04}, .open = .9, .lower = .78, .stern = -.1, .size = .8, .wing = .6});
    Mass& fringe = llama.mass(fleece, 5).on(at);
    for (const auto& [x, y] : {std::pair{-24., -40.}, {0., -44.}, {24., -40.}, {-12., -34.}, {12., -34.}}) fringe.ball({x, y, 34}, {15, 12, 13}, wool);
}

void drum(Sculpture& beast) {
    const Joint on({0, -4, 92}, {.nod = .2});
    beast.mass(finish::lacquer, 0).on(on).turnery(blob("0,-112 | 88,-112 | 82,-4 | 0,-4 |"), {}, 0xe81c80).pattern([](Vec at, Colour before) {
        const double around = std::atan2(at.x, at.z) * 9 / pi, share = around - std::floor(around), y = (at.y + 104) / 96;
        return at.y > -110 && std::abs(std::abs(share - .5) * 2 - y) < .12 ? Colour(0xfff4c0) : before;
    });
    beast.mass(finish::cloth, 0).on(on).turnery(blob("0,-116 | 84,-116 | 84,-110 | 0,-110 |"), {}, 0xfff8ec);
    for (const double y : {-112., -6.}) beast.mass(gilded, 0).on(on.at({0, y, 0}, {.nod = pi / 2})).ring({}, y < -50 ? 88 : 83, 6, gold);
}

void drummersArm(Sculpture& beast, Vec shoulder, Vec elbow, Vec grip, Vec tip) {
    beast.mass(finish::silk, 8).chain({{shoulder, 27}, {elbow, 25}, {between(elbow, grip, .6), 21}}, vest);
    const Vec cuff = between(elbow, grip, .62), way = unit(grip - elbow);
    beast.mass(gilded, 1).limb(cuff - way * 3, 22, cuff + way * 3, 22, gold);
    beast.mass(finish::wood, 0).limb(grip + unit(grip - tip) * 26, 4, tip, 4, 0xf0b870).ball(tip, 14, white);
    Mass& fist = beast.mass(finish::fur, 5).limb(cuff, 17, grip, 19, fur);
    const Vec along = unit(tip - grip);
    for (const double toe : {-1.2, -.4, .4, 1.2}) fist.blend(2.5).ball(grip + along * (toe * 10) + Vec{0, 0, 15}, {8, 8, 9}, fur);
}

void capybarasHead(Sculpture& beast, const Joint& at) {
    Mass& coat = beast.mass(soft, 18).on(at);
    const Colour snout = mix(fur, 0xffe0b0, .4);
    coat.ball({0, -30, -6}, {62, 46, 52}, fur).ball({0, 24, 4}, {64, 52, 54}, fur);
    for (const double side : {-1., 1.}) coat.blend(14).ball({side * 19, 16, 44}, {39, 48, 40}, snout);  // long and blunt
    coat.ball({0, 54, 40}, {40, 22, 34}, snout);
    for (const double side : {-1., 1.}) coat.blend(5).ball({side * 46, -68, -12}, {13, 14, 8}, fur, side * .5).blend(2).hollow({side * 46, -67, -2}, {7, 8, 8}, 0x8a4430, side * .5).dye({side * 50, 14, 36}, {16, 12, 24}, {0xff7a5a, .5}, 1.2);
    coat.blend(2).hollow(blob("-46,24 | -22,44 0,39 22,44 | 46,24 | 32,62 0,72 -32,62"), 130, 56, 0x7a1428);
    beast.mass({.gloss = .6, .focus = 40, .flesh = .5, .glow = .3}, 0).on(at).ball({0, 66, 58}, {22, 8, 16}, 0xf8708a);
    for (const double side : {-1., 1.}) beast.mass({.gloss = .5, .focus = 50, .glow = .2}, 1).on(at).plate(plate(side * 6 - 5.5, 38, 11, 15, 3), 78, 5, 2, 0xfffaf0);
    beast.mass(finish::leather, 4).on(at).ball({0, -4, 80}, {18, 10, 8}, 0x6a342c).ball({0, 5, 82}, {8, 10, 6}, 0x6a342c);
    eyes(beast, coat, at, {.at = {44, -36, 32}, .radius = 21, .iris = 0x6a3414, .lid = fur, .gaze = {0, .04}, .open = .9, .lower = .68, .stern = -.14, .size = .84});
    // An orange, and its leaf.
    beast.mass({.gloss = .35, .focus = 30, .fuzz = .2, .flesh = .5, .relief = .4, .width = 2, .length = 2}, 0).on(at).ball({2, -98, 0}, {27, 25, 27}, 0xff8a0c);
    beast.mass(finish::silk, 2).on(at).limb({2, -122, 0}, 3, {3, -130, 0}, 2, 0x4a7a20).ball({19, -130, 4}, {17, 7, 3}, 0x38b830, -.35);
}

}  // namespace carnival

// In the crown of feathers, a poncho of many colours on its wool.
void carnivalLlama(Figure& p) {
    using namespace carnival;
    Sculpture llama;
    for (const double side : {-1., 1.}) {
        llama.mass(fleece, 8).limb({side * 38, -80, 20}, 26, {side * 38, -30, 24}, 24, wool);
        llama.mass(finish::horn, 4).limb({side * 38, -12, 26}, 18, {side * 38, -5, 36}, 18, 0x6a3450);
    }
    llama.mass(fleece, 10).limb({0, -200, 0}, 40, {0, -250, 6}, 38, wool);
    poncho(llama);
    const Joint skull({0, -292, 26}, {.turn = .22, .nod = .05, .tilt = -.07});
    crownOfFeathers(llama, skull.at({0, -28, -14}));
    llamasHead(llama, skull);
    llama.put(p);
}

// It drums so gently that the orange stays on its head.
void capybara(Figure& p) {
    using namespace carnival;
    Sculpture beast;
    Mass& trunk = beast.mass(finish::fur, 14);
    trunk.ball({0, -150, 0}, {82, 96, 64}, fur);
    Mass& jacket = beast.mass(finish::silk, 6);
    jacket.ball({0, -152, -2}, {88, 98, 68}, vest).hollow(blob("-18,-270 18,-270 | 34,-150 30,-40 | -30,-40 -34,-150 |"), 200, 0, vest * .7);
    drum(beast);
    capybarasHead(beast, Joint({0, -292, 30}, {.turn = -.2, .nod = .05, .tilt = .06}));
    drummersArm(beast, {-72, -206, 14}, {-104, -150, 46}, {-90, -204, 92}, {-98, -292, 96});
    drummersArm(beast, {72, -206, 14}, {106, -146, 56}, {62, -158, 116}, {-10, -128, 134});
    beast.put(p);
}

}  // namespace art::greeter
