/*
 * Models a masked fox in a floor-length robe as a solid sculpture and then draws it. maskedFox
 * collects tail, robe, arms and head in one Sculpture and hands it to the figure in a single last
 * step. The mask takes the same joint and size as the beast's head, so both turn together.
 */
#include "media/lobby/heroes/Props.h"
#include "media/lobby/heroes/heroes.h"

namespace art::greeter {

namespace courtier {

constexpr Finish velours{.gloss = .05, .fuzz = .9, .flesh = .2};
constexpr Colour coat = 0xf47414, snow = 0xfff4e6, sock = 0x4a2418, velvet = 0x6a30e0, teal = 0x0ca890, rose = 0xf0408a, gold = 0xffac14;

void mask(Sculpture& s, const Joint& at, double u) {
    const Shape edge = scaled(blob("-1.1,-.6 | -.6,-.5 0,-.28 .6,-.5 1.1,-.6 | 1,.14 .6,.32 .24,.2 0,.02 -.24,.2 -.6,.32 -1,.14"), {0, 0}, u, u);
    // First a gilded plate, larger and set .03 of u further back, then the lacquered one. The
    // gilded eye hole is the smaller (.31 against .34), so a gold line shows around each eye as
    // well as around the mask.
    for (const double rim : {1., 0.}) {
        Mass& half = s.mass(rim > 0 ? gilded : finish::lacquer, 0).on(at);
        half.plate(scaled(edge, {0, -.1 * u}, 1 + rim * .09, 1 + rim * .16), (.98 - rim * .03) * u, (.1 + rim * .02) * u, .03 * u, rim > 0 ? gold : Colour(0x2848e0), {-.7 * u * (1 + rim * .19), 0});
        for (const double side : {-1., 1.}) half.hollow(Vec{side * .4, -.08, .9} * u, Vec{.34 - rim * .03, .28 - rim * .03, .6} * u, gold, side * -.12);
    }
    s.mass({.gloss = 1.2, .focus = 60, .glow = .3}, 0).on(at).ball(Vec{0, -.26, 1.04} * u, Vec{.09, .15, .07} * u, 0xff2a6a);
}

void head(Sculpture& s, const Joint& at, double u) {
    beastHead(s, {.joint = at, .size = u, .coat = coat, .mask = snow, .iris = 0x2aa83a, .muzzle = .6, .broad = .84, .cheeks = .5, .ears = Ears::pointed, .ear = 1.05, .tip = sock, .eye = 1.16,
                  .gaze = {.2, 0}, .closed = -.1, .stern = .08, .laugh = .9, .jaw = .06});
    mask(s, at, u);
}

// Wide to the floor.
void robe(Sculpture& s) {
    s.mass(finish::silk, 0).plate(blob("-44,-232 44,-232 | 88,-130 108,0 | -108,0 | -88,-130"), -34, 8, 3, teal, {36, 0});
    Mass& cloth = s.mass(velours, 14).ball({0, -176, 0}, {60, 60, 44}, velvet).ball({0, -204, 0}, {58, 28, 36}, velvet);
    cloth.turnery(blob("0,-150 | 48,-150 | 64,-90 78,0 | 0,0 |"), {}, velvet);
    for (int i = 0; i < 12; i++) {
        // Twelve folds, 30 degrees apart. Their lower ends are centred on radius 78, the skirt's
        // own radius at the floor, so the outer half of each ridge stands out.
        const double way = i * pi / 6 + .26;
        cloth.blend(8).limb({std::sin(way) * 42, -138, std::cos(way) * 42}, 6, {std::sin(way) * 78, -8, std::cos(way) * 78}, 14, velvet);
    }
    cloth.dye({0, 0, 0}, {140, 9, 140}, gold, .1);
    s.mass(finish::silk, 0).on(Joint({0, -142, 0}, {.nod = pi / 2})).ring({}, 49, 8, rose);
    Mass& metal = s.mass(gilded, 0);
    // Each button is set on the front surface of the cloth at its height, so the cloth must be
    // complete by now. The gap between -160 and -118 leaves room for the brooch at -142.
    for (const double y : {-196., -178., -160., -118., -100.}) metal.ball(cloth.on({}).front({0, y}), 6, gold);
    metal.ball({0, -142, 56}, {13, 13, 6}, gold);
    s.mass({.gloss = 1.2, .focus = 60, .glow = .3}, 0).ball({0, -142, 61}, {8, 8, 6}, 0x20e0c0);
    Mass& ruff = s.mass(finish::cloth, 2);
    for (const double low : {0., 1.})
        for (int i = 0; i < 18; i++) {
            // The lower ring is shifted by half a step, 10 degrees, so its puffs fill the gaps of
            // the upper one.
            const double way = (i + low * .5) * pi / 9, r = 46 + low * 8;
            ruff.ball({std::sin(way) * r, -222 + low * 12, std::cos(way) * r * .9}, {11, 9, 11}, 0xfffaf6);
        }
}

}  // namespace courtier

// He greets the other guests, masked; but his tail shows who he is.
void maskedFox(Figure& p) {
    using namespace courtier;
    Sculpture s;
    s.mass(finish::fur, 10).chain({{{50, -30, -50}, 20}, {{92, -34, -46}, 32}, {{104, -96, -46}, 36}, {{100, -156, -46}, 28}, {{114, -208, -46}, 4}}, coat).dye({106, -200, -46}, {60, 56, 60}, snow, .15);
    robe(s);
    sleeve(s, {.from = {-52, -200, 8}, .elbow = {-102, -166, 30}, .to = {-108, -224, 56}, .width = 36, .coat = sock, .foot = sock, .way = {-.1, -1, .1}}, velours, velvet, snow);
    // Repeats the end point, width and direction of the raised sleeve above; change them together,
    // or the pads part from the paw.
    pads(s, {}, {.from = {}, .elbow = {}, .to = {-108, -224, 56}, .width = 36, .coat = sock, .foot = sock, .way = {-.1, -1, .1}}, 0xa8604a);
    sleeve(s, {.from = {52, -200, 8}, .elbow = {92, -146, 44}, .to = {28, -166, 78}, .width = 36, .coat = sock, .foot = sock, .way = {-1, -.1, .2}}, velours, velvet, snow);
    head(s, Joint({0, -276, 22}, {.turn = -.2, .nod = .02, .tilt = -.08}), 60);
    s.put(p);
}

}  // namespace art::greeter
