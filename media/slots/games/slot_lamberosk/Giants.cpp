// The grown beasts of the valley.
#include "media/parts/Labels.h"
#include "media/parts/Motion.h"
#include "media/parts/SaurianHead.h"
#include "media/slots/games/slot_lamberosk/Symbols.h"

namespace art::slot_lamberosk {

static constexpr Finish hide{.gloss = .3, .focus = 16, .fuzz = .25, .flesh = .25, .relief = .9, .width = 4, .length = 4};
static constexpr Colour red = 0xf0400c, sand = 0xffc870, ivory = 0xfff0c8;

// Dark stripes across a back; they fade towards the belly.
static void striped(Mass& mass, double apart, Colour dark) {
    // Only the crests of the sine, above .55, are darkened, by at most .75. The second term lowers
    // the wave as y grows: at y 22.5 even a crest reaches just .55, so no stripe is left from
    // there down.
    mass.pattern([=](Vec at, Colour before) {
        const double wave = std::sin((at.z - at.y * .4) / apart * fullTurn) - .02 * std::max(0., at.y);
        return mix(before, dark, .75 * smooth(.55, .8, wave));
    });
}

// The same head serves `bigJaw`, `hunter` and `thunderjawCheers`. The distance between the stripes
// follows the size, for example 19.25 at size 35, so the pattern looks alike on the small and the
// large beast.
static void thunderjawsHead(Sculpture& him, const Joint& joint, double size, double gape) {
    striped(saurianHead(him, {.joint = joint, .size = size, .hide = red, .under = sand, .iris = 0xd8ff30, .snout = 1.5, .broad = 1.16, .gape = gape,
                              .teeth = .32, .stern = .4}), size * .55, 0x781008);
}

void bigJaw(Figure& figure, Point at, double size, double gape) {
    Sculpture him;
    // Turns offsets for a beast of size 1 into places on the figure; depth is scaled but not
    // shifted. With `at` 72,52 and size 1, the neck's first link at 20,0,-6 lies at 92,52,-6.
    const auto on = [&](double x, double y, double z) { return Vec{at.x + x * size, at.y + y * size, z * size}; };
    Mass& neck = him.mass(hide, 12 * size);
    neck.chain({{on(20, 0, -6), 30 * size}, {on(38, 34, -10), 34 * size}, {on(42, 76, -10), 42 * size}}, red)
        .dye(on(6, 62, 20), Vec{28, 46, 44} * size, sand, .4);
    // The third number is the lean from upright, in radians. A spike is 20 long before scaling: at
    // .5 its tip lies 9.6 to the right and 17.6 up, at 1.4 it lies 19.7 to the right and only 3.4
    // up, so the row follows the neck down.
    for (const auto& [x, y, angle] : {std::tuple{26., -28., .5}, {44., -14., .9}, {62., 8., 1.2}, {74., 32., 1.4}})
        horn(him, {}, on(x, y, -8), on(x + 20 * std::sin(angle), y - 20 * std::cos(angle), -8), 15 * size, 0xffc030);
    thunderjawsHead(him, Joint(on(16, -4, 10), {.turn = -.8, .nod = -.06, .tilt = .05}), 35 * size, gape);
    him.put(figure);
}

// The neck's thickness follows `size`, but its length is a fixed 60 below the head. `hatching`
// draws the shell and nest over its lower part.
void hunter(Figure& figure, Point head, double size, double gape) {
    Sculpture him;
    him.mass(hide, size * .4).chain({{{head.x, head.y, -6}, size * .8}, {{head.x + 4, head.y + 60, -6}, size}}, red)
        .dye({head.x, head.y + 50, 20}, {size * .7, 50, 30}, sand, .3);
    thunderjawsHead(him, Joint({head.x, head.y, 10}, {.turn = -.4, .nod = -.1}), size, gape);
    him.put(figure);
}

void thunderjaw(Figure& figure, double phase) {
    for (const Line& stem : {Line("60,112 26,92 8,62"), Line("100,112 130,92 142,62")}) frond(figure, stem, 12, 0x58d048);
    bigJaw(figure, {72, 52}, 1, .34 + .24 * pulse(phase, 2));
    nameplate(figure, "WILD", wildGreen, metal::gold, {75, 119});
    figure.outline({0x280604, .95});
}

// A leg like a pillar, with blunt claws.
static void pillar(Sculpture& beast, Vec hip, Vec foot, double width, Colour colour) {
    // Hip, knee and foot are .66, .5 and .56 of `width`, with the knee 60% of the way down: 13.2,
    // 10 and 11.2 at width 20. The claws sit in front of the foot and are spaced by the same
    // width, so one number sizes the whole leg.
    beast.mass(hide, width * .4).chain({{hip, width * .66}, {between(hip, foot, .6), width * .5}, {foot, width * .56}}, colour);
    for (const double toe : {-.36, 0., .36}) beast.mass(finish::horn).ball(foot + Vec{toe * width, width * .3, width * .5}, Vec{.2, .2, .16} * width,
                                                                           ivory);
}

void plated(Figure& figure, double phase) {
    constexpr Colour blue = 0x1c78f0, deep = 0x1050b8;
    // One wag moves the tail's tip and its spikes by the same amount, so the spikes stay attached.
    // The head takes -.3 of it and sways the other way: 1.5 up when the tail sinks by 5.
    const double wag = 5 * swing(phase, 2);
    Sculpture beast;
    for (const double x : {60., 106.}) pillar(beast, {x, 94, -18}, {x - 2, 119, -18}, 17, deep);
    for (int i = 0; i < 7; i++) {  // plates, each with a glowing edge
        // The plates stand on an arc round 78,92. The middle one, i = 3, has angle 0, its root at
        // 78,58 and a height of 36; the end ones are about 24 high. Each swells by up to 4, a
        // little later than the one before, so a ripple runs from head to tail. Roots alternate
        // between depth 6 and -6, which gives two staggered rows.
        const double t = i / 6., angle = -1.05 + t * 2.1, tall = 17 + 19 * std::sin(pi * (.12 + t * .76)) + 4 * moment(phase, .2 + i * .1, .3);
        const Joint root(Vec{78 + std::sin(angle) * 42, 92 - std::cos(angle) * 34, i % 2 ? 6. : -6.}, {.turn = i % 2 ? .3 : -.3, .tilt = angle});
        beast.mass(finish::horn, 2).on(root).plate(blob({{-7, 6, corner}, {-13, -tall * .5}, {0, -tall, corner}, {13, -tall * .5}, {7, 6, corner}}),
                                                   0, 6, 3, 0xff5410).dye({0, -tall, 0}, {14, tall * .7, 20}, 0xffe040, .9);
    }
    Mass& body = beast.mass(hide, 14);
    body.ball({78, 86, 0}, {41, 30, 28}, blue).chain({{{104, 90, 0}, 20}, {{126, 92, 0}, 11}, {{141, 74 + wag, 0}, 5}}, blue)
        .chain({{{52, 90, 4}, 18}, {{34, 88, 10}, 13}, {{24, 84, 12}, 11}}, blue);
    // The pale belly is dyed first, and the stripes then mix into the colour they find. The
    // stripes weaken below y 76 and are gone by about 107, which leaves the belly plain.
    body.dye({74, 118, 10}, {54, 18, 60}, 0xa8e0ff, .6);
    body.pattern([](Vec at, Colour before) { return mix(before, deep, .7 * smooth(.5, .8, std::sin(at.x * .34) - .016 * std::max(0., at.y - 76))); });
    for (const double x : {48., 94.}) pillar(beast, {x, 98, 14}, {x - 2, 122, 18}, 20, blue);
    for (const double side : {-1., 1.}) horn(beast, {}, {138, 78 + wag, side * 4}, {138 + side * 9, 52 + wag, side * 8}, 7, ivory);
    saurianHead(beast, {.joint = Joint({25, 81 - wag * .3, 16}, {.turn = -.6, .nod = .1}), .size = 15, .hide = blue, .under = 0xa8e0ff, .snout = 1.15,
                        .gape = .1, .teeth = 0, .eye = 1.3, .slit = 1, .stern = .3,
                        .closed = moment(phase, .5, .2)});
    beast.put(figure);
    figure.outline({0x081438, .95});
}

// Her shield and horns; `joint` is the middle of her face.
static void shieldedHead(Sculpture& beast, const Joint& joint, double size, double closed) {
    constexpr Colour violet = 0x8438f0, deep = 0x5818c0, amber = 0xff9420, light = 0xa050ff;
    // Lengths in this head are multiples of `size`, measured from the middle of the face, so the
    // symbol at .96 and the cheering beast at 1.36 keep the same proportions.
    const auto at = [size](double x, double y, double z) { return Vec{x, y, z} * size; };
    // The shield hangs from a joint derived from the face's, 10 units higher and 8 behind, so it
    // follows each turn and nod of the head.
    Mass& shield = beast.mass(hide, 2 * size).on(joint.at(at(0, -10, -8), {.nod = -.12}));
    shield.ball({}, at(56, 49, 11), violet).dye(at(0, 2, 10), at(47, 41, 30), 0x3c0c98, .12);
    for (int i = -3; i <= 3; i++) shield.dye(at(std::sin(i * .5) * 36, -std::cos(i * .5) * 32, 8), at(6, 13, 40), amber, .3, i * .5);
    // Eleven horns from -2 to 2 radians, so the outer ones sit lower than the shield's middle.
    // Their centre is 10 up, as the shield's is. Roots at 53 by 46 lie just inside the rim of 56
    // by 49, tips at 67 by 59 well outside it.
    for (int i = -5; i <= 5; i++) {
        const double a = i * .4;
        horn(beast, joint, at(std::sin(a) * 53, -10 - std::cos(a) * 46, -8), at(std::sin(a) * 67, -10 - std::cos(a) * 59, -6), 15 * size);
    }
    Mass& face = beast.mass(hide, 8 * size).on(joint);
    face.ball({}, at(31, 30, 30), light).limb(at(0, 10, 16), 22 * size, at(0, 24, 42), 13 * size, light);
    // Opening falls to 0 when `closed` is about .63 and goes on below it, so the lids meet before
    // the blink's peak and stay shut through it.
    eyes(beast, face, joint, {.at = at(16.5, -4, 20), .radius = 8.6 * size, .iris = 0xffc020, .lid = 0xc088ff, .open = .76 - 1.2 * closed,
                              .lower = .66, .stern = .36, .wide = 1.06, .size = .8});
    face.on(joint).blend(4 * size);
    for (const double side : {-1., 1.}) {
        face.limb(at(side * 5, -12, 30), 4 * size, at(side * 28, -19, 16), 5.5 * size, deep);
        face.blend(.6 * size).hollow(at(side * 8, 15, 54), at(3, 2.4, 5), 0x280850);
        horn(beast, joint, at(side * 17, -20, 20), at(side * 31, -58, 44), 14 * size, 0xfffbe8, at(side * 7, 0, 6));
    }
    horn(beast, joint, at(0, 4, 44), at(0, -18, 60), 12 * size, 0xfffbe8, at(0, 0, 4));
    beast.mass(finish::horn, 3 * size).on(joint).limb(at(0, 23, 46), 11 * size, at(0, 40, 50), 3 * size, 0xffb828);
}

void threeHorned(Figure& figure, double phase) {
    // Lift, turn and nod all come from this one value, so the head moves as a whole. At a toss of
    // 1 it is 3 higher, the turn drops from .26 to .06 and the nod from .06 to -.14.
    const double toss = pulse(phase, 2);
    Sculpture beast;
    shieldedHead(beast, Joint({75, 82 - 3 * toss, 0}, {.turn = .26 - .2 * toss, .nod = .06 - .2 * toss, .tilt = .05}), .96, moment(phase, .5, .2));
    beast.put(figure);
    figure.outline({0x1c0840, .95});
}

void clubTailed(Figure& figure, double phase) {
    constexpr Colour tan = 0xf0a020, armour = 0x8c4418, knob = 0xd88030;
    // The tail's end, the ball and its spikes are all placed from this point, so they swing
    // together: from 116,24 at rest to 102,27 when the pulse is 1.
    const Vec club{116 - 14 * pulse(phase, 2), 24 + 3 * pulse(phase, 2), 6};
    Sculpture beast;
    for (const double x : {58., 108.}) pillar(beast, {x, 100, -18}, {x, 119, -18}, 18, 0xb87018);
    beast.mass(hide, 6).chain({{{106, 94, 0}, 17}, {{134, 84, 0}, 11}, {{139, 54, 2}, 7}, {club, 6}}, tan);
    Mass& ball = beast.mass(finish::stone, 5);
    ball.ball(club, {17, 15, 15}, armour);
    // Six steps of 1.05 radians make 6.3, almost exactly a full turn, so the spikes are evenly
    // spread. Their roots, 11 by 10 from the middle, are buried in the ball of 17 by 15.
    for (int i = 0; i < 6; i++) horn(beast, {}, club + Vec{std::sin(i * 1.05) * 11, -std::cos(i * 1.05) * 10, 6},
                                     club + Vec{std::sin(i * 1.05) * 25, -std::cos(i * 1.05) * 23, 8}, 11);
    beast.mass(hide, 8).ball({78, 100, 0}, {48, 20, 30}, tan).chain({{{44, 98, 4}, 17}, {{28, 94, 12}, 14}}, tan);
    Mass& shell = beast.mass(finish::stone, 3);
    // The cut removes the shell below y 100 through its whole depth and leaves a dome. The body is
    // a mass of its own and is not cut, so it shows beneath the rim.
    shell.ball({80, 88, -2}, {47, 32, 32}, armour).hollow(plate(0, 100, 170, 40), 80, -80, armour);
    for (int row = 0; row < 3; row++)
        for (int i = 0; i < 5 - row; i++) {
            // Rows of five, four and three knobs, each centred on x 80: the lowest runs from 42 to
            // 118, the next from 51.5 to 108.5. So each row is half a step off the one below.
            const double x = 80 + (i - (4 - row) / 2.) * 19, y = 94 - row * 14;
            // The depth is taken from the shell itself, so that knob and horn sit on its curve and
            // not inside it or in the air.
            const Vec at = shell.front({x, y});
            shell.ball(at, {7.5, 6, 5}, knob);
            horn(beast, {}, at, at + Vec{0, -5, 9}, 8, ivory);
        }
    // The spikes' roots follow the rounded rim: the middle one lies at depth 26, the end ones at
    // 20.
    for (int i = 0; i < 5; i++) horn(beast, {}, {44. + i * 18, 100, 26 - std::abs(i - 2) * 3.}, {38. + i * 19, 111, 36}, 11);
    for (const double x : {52., 98.}) pillar(beast, {x, 106, 16}, {x, 123, 20}, 21, tan);
    const Joint neck({24, 92, 20}, {.turn = -.5, .nod = .08 + .1 * pulse(phase, 2)});
    saurianHead(beast, {.joint = neck, .size = 18, .hide = tan, .under = 0xffe0a0, .brow = armour, .snout = .9, .broad = 1.2, .gape = .1, .teeth = 0,
                        .eye = 1.15, .slit = 1, .stern = .36, .closed = moment(phase, .5, .2)});
    // These horns use the head's own joint, so they nod with it.
    for (const double side : {-1., 1.}) horn(beast, neck, {side * 13, -8, 0}, {side * 24, -17, -4}, 10);
    beast.put(figure);
    figure.outline({0x281004, .95});
}

// He has risen to his full height, and roars.
void thunderjawCheers(Figure& figure) {
    Sculpture him;
    Mass& body = him.mass(hide, 18);
    body.chain({{{62, 128, 0}, 36}, {{54, 176, 0}, 42}, {{60, 240, 0}, 56}, {{64, 320, 0}, 66}}, red).dye({104, 250, 40}, {44, 120, 60}, sand, .4);
    // The limits in the last `smooth` are reversed on purpose: it is 1 up to x 50 and falls to 0
    // at 78. So the stripes keep to his back and leave the pale chest free. They repeat about
    // every 31 units of height.
    body.pattern([](Vec at, Colour before) { return mix(before, 0x781008, .75 * smooth(.6, .85, std::sin(at.y * .2 + at.x * .05)) * smooth(78, 50,
            at.x)); });
    // The small square term bends the row of roots along his back: x goes from 28 for the first
    // spike to 15.5 for the sixth, where a straight row would reach 10.5.
    for (int i = 0; i < 6; i++) horn(him, {}, {28. - i * 3.5 + i * i * .2, 104. + i * 38, 0}, {6. - i * 4, 88. + i * 38, 0}, 22, 0xffc030);
    for (const auto& [shoulder, elbow, claw] : {std::tuple{Vec{86, 214, 34}, Vec{118, 246, 56}, Vec{142, 214, 60}},
                                                {{72, 206, 46}, {92, 250, 70}, {122, 232, 76}}}) {
        him.mass(hide, 6).chain({{shoulder, 17}, {elbow, 13}, {claw, 9}}, red);
        for (const double toe : {-7., 0., 7.}) horn(him, {}, claw + Vec{2, toe, 4}, claw + Vec{19, toe * 1.6 - 8, 8}, 9, white);
    }
    thunderjawsHead(him, Joint({70, 106, 24}, {.turn = .82, .nod = -.2, .tilt = -.06}), 47, .62);
    him.put(figure);
}

void shieldedOneCheers(Figure& figure) {
    constexpr Colour violet = 0x8438f0;
    Sculpture beast;
    Mass& body = beast.mass(hide, 18);
    body.ball({222, 260, -30}, {86, 80, 60}, violet).dye({214, 318, 20}, {60, 50, 60}, 0xd8b8ff, .5);
    for (const double x : {172., 262.}) pillar(beast, {x, 260, 14}, {x - 2, 318, 30}, 52, 0x7430d8);
    shieldedHead(beast, Joint({212, 160, 34}, {.turn = -.32, .nod = -.06, .tilt = -.06}), 1.36, 0);
    beast.put(figure);
}

// She has raised her head out of the ferns.
void longNeck(Figure& figure) {
    constexpr Colour blue = 0x3c94f4;
    Sculpture beast;
    Mass& neck = beast.mass(hide, 14);
    neck.chain({{{46, 560, -10}, 40}, {{46, 440, -6}, 31}, {{34, 330, 0}, 23}, {{30, 240, 6}, 17}, {{36, 176, 10}, 15}}, blue)
        .dye({70, 400, 20}, {30, 260, 60}, 0xb0e4ff, .8);
    // The stripes stay on the left side of the neck, full up to x 26 and gone at 44, and are about
    // 48 apart.
    neck.pattern([](Vec at, Colour before) { return mix(before, 0x1c50b0, .7 * smooth(.5, .8, std::sin(at.y * .13)) * smooth(44, 26, at.x)); });
    saurianHead(beast, {.joint = Joint({36, 162, 20}, {.turn = .6, .nod = .08, .tilt = .05}), .size = 25, .hide = blue, .under = 0xb0e4ff,
                        .snout = 1.25, .broad = 1.1, .gape = .12, .teeth = 0, .slit = 1, .stern = .2});
    beast.put(figure);
}

}  // namespace art::slot_lamberosk
