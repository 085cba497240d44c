// Songbirds of porcelain, painted and edged with gold.
#include "media/parts/Crowns.h"
#include "media/parts/Fowl.h"
#include "media/parts/Labels.h"
#include "media/parts/Motion.h"
#include "media/parts/Plants.h"
#include "media/slots/games/slot_ovanthe/Symbols.h"

namespace art::slot_ovanthe {

static constexpr Finish porcelain{.gloss = 1, .focus = 70, .fuzz = .2, .flesh = .25};
static constexpr Colour glaze = 0xfafaff, gilt = 0xffb878, sunset = 0xff6428;

Drawing paintedFlower(Point centre, double radius, Colour colour) {
    std::vector<Shape> strokes{disc(centre, radius * .16)};
    for (int i = 0; i < 6; i++) strokes.push_back(leaf(centre + dial(i * pi / 3, radius * .24), centre + dial(i * pi / 3, radius), radius * .24));
    return painted(together(strokes), colour);
}

void windUpBird(Figure& figure, Point breast, double size, double phase) {
    const auto at = [&](double x, double y, double z) { return Vec{breast.x, breast.y, 0} + Vec{x, y, z} * size; };
    const double lift = pulse(phase, 2);
    Sculpture bird;
    const Joint key(at(20, -40, -6), {.turn = fullTurn * phase, .tilt = .3});
    bird.mass(finish::metal, size).limb(at(14, -12, -6), 2.4 * size, at(20, -34, -6), 2.4 * size, gilt).on(key)
        .ring({-8 * size, 0, 0}, 6.4 * size, 2.4 * size, gilt).ring({8 * size, 0, 0}, 6.4 * size, 2.4 * size, gilt);
    for (int i = 0; i < 4; i++) {
        const double a = .62 + i * .26 + .1 * swing(phase, 2);
        bird.mass(porcelain, size).ball(at(26 + std::sin(a) * 24, 4 - std::cos(a) * 24, -6 + i * 2.), Vec{6.4, 26, 4} * size,
                                        i % 2 ? cobalt : Colour(0x5890ff), a);
    }
    for (const double x : {-8., 6.}) bird.mass(finish::metal).limb(at(x, 20, 4), 2 * size, at(x, 38, 4), 2 * size, gilt);
    Mass& body = bird.mass(porcelain, 8 * size);
    body.ball(at(-2, -2, 0), Vec{32, 26, 24} * size, glaze, .2).dye(at(10, -22, -4), Vec{34, 17, 30} * size, 0x3868f8, .3)
        .dye(at(-26, 0, 14), Vec{20, 24, 24} * size, sunset, .6);
    const Joint wing(at(2, -8, 22), {.tilt = -1.2 - .45 * lift});
    for (int i = 3; i >= 0; i--) bird.mass(porcelain, size).on(wing).ball(Vec{i * 2. - 2, 18. - i * 4, 3. - i * 2} * size, Vec{7.6, 23, 4.4} * size,
                                                                          i % 2 ? cobalt : Colour(0x5890ff), -.14 * i);
    const Joint neck(at(-26, -32, 10), {.turn = -.56 + .2 * pulse(phase), .tilt = -.04});
    fowlHead(bird, {.joint = neck, .size = 21 * size, .plumage = glaze, .beak = gilt, .length = 1.2, .deep = .26, .hook = .12, .open = pulse(phase, 4),
                    .iris = 0x8a4c1c, .eye = 1.2, .closed = moment(phase, .5, .2), .plumes = porcelain})
        .dye(Vec{0, -20, -4} * size, Vec{30, 12, 30} * size, cobalt, .2);
    bird.put(figure);
    figure.mark(paintedFlower(breast + Point{-4, 12} * size, 10 * size, 0xfff8e0));
}

void nightingale(Figure& figure, double phase) {
    figure.add(matter::cast(metal::roseGold), wire("26,104 70,100 124,104", 5));
    for (const Point at : Line("28,98 120,96")) blossom(figure, at, 10, 0xff90c0, 5, at.x);
    windUpBird(figure, {72, 64}, 1.04, phase);
    nameplate(figure, "WILD", wildGreen, metal::roseGold, {75, 118});
    figure.outline({0x101450, .95});
}

// Her head is the lid.
void parrotTeapot(Figure& figure, double phase) {
    const Colour plumes[] = {0x2888f8, 0xffc820, 0xf03030};
    const Joint tipped({75, 118, 0}, {.tilt = -.14 * pulse(phase)});
    Sculpture pot;
    for (int i = 0; i < 3; i++)
        pot.mass(porcelain).on(tipped).chain({{{28, -12. - i * 4, -6. + i * 4}, 4.6}, {{60. - i * 5, -26, -4. + i * 4}, 4.6},
                                              {{58. - i * 5, -56. + i * 3, -4. + i * 4}, 4.6}, {{30, -54. + i * 4, -6. + i * 4}, 4}}, plumes[i]);
    pot.mass(porcelain, 5).on(tipped).chain({{{-28, -14, 6}, 11}, {{-48, -28, 10}, 8}, {{-56, -46, 10}, 6}, {{-66, -56, 10}, 5}}, 0x30c050);
    pot.mass(finish::metal).on(tipped).limb({-24, 4, 0}, 5, {24, 4, 0}, 5, gilt).ring({-67, -57, 12}, 5, 1.6, gilt);
    Mass& body = pot.mass(porcelain, 6).on(tipped);
    body.ball({0, -28, 0}, {41, 33, 34}, 0x28b848).dye({-14, -20, 30}, {24, 26, 20}, 0xffd830, .2);
    plumage(body, 11, 0xe08010, [](Vec at) { return std::hypot(at.x + 14, at.y + 20) < 23 && at.z > 10; });
    const Joint wing = tipped.at({18, -36, 28}, {.tilt = -.5});
    for (int i = 2; i >= 0; i--) pot.mass(porcelain, 1).on(wing).ball({i * 3., 14. - i * 4, 3. - i * 2}, {9, 21, 5}, plumes[i], -.16 * i);
    const Joint lid = tipped.at({-4, -76 - 4 * pulse(phase, 3), 8}, {.turn = -.5 + .3 * pulse(phase), .tilt = .04});
    pot.mass(finish::metal).on(tipped).limb({-24, -57, 6}, 4, {22, -57, 6}, 4, gilt);
    Mass& head = fowlHead(pot, {.joint = lid, .size = 24, .plumage = 0xf03828, .beak = 0xffe8b8, .length = .62, .deep = .5, .hook = .9, .open = 0,
                                .iris = 0xd88010, .eye = 1.05, .closed = moment(phase, .5, .2), .plumes = porcelain});
    for (const double side : {-1., 1.}) head.dye({side * 14, -3, 18}, {11, 10, 14}, white, .12);
    for (const double lean : {-.2, .3, .8}) pot.mass(porcelain).on(lid).ball({std::sin(lean) * 8, -27, -6 - lean * 10}, {4.6, 13, 4}, 0xffc820,
                                                                             lean * .7);
    pot.put(figure);
    figure.outline({0x082420, .95});
}

// Shared with the one who cheers: `size` is 1 where the head is 26 wide.
static void swansHead(Sculpture& swan, const Joint& joint, double size, double open, double closed) {
    fowlHead(swan, {.joint = joint, .size = 13 * size, .plumage = glaze, .beak = 0xff7c18, .length = .95, .deep = .34, .open = open, .iris = 0x5038c0,
                    .eye = 1.2, .closed = closed, .plumes = porcelain}).dye(Vec{0, 3, 12} * size, Vec{5, 5, 8} * size, 0x2c1c34, .3);
}

void swanBowl(Figure& figure, double phase) {
    const double nod = 3 * pulse(phase, 2);
    Sculpture swan;
    swan.mass(finish::metal, 2).limb({56, 122, 0}, 6, {100, 122, 0}, 6, gilt);
    for (const auto& [x, y, colour] : {std::tuple{66., 62., 0x8838d0}, {104., 60., 0x8838d0}, {85., 52., 0xf02850}, {77., 68., 0xf02850},
                                       {97., 68., 0xff9020}}) swan.mass(finish::lacquer).ball({x, y, 0}, 12, colour);
    Mass& bowl = swan.mass(porcelain, 7);
    bowl.ball({82, 88, 0}, {46, 32, 34}, glaze).hollow(plate(20, 30, 130, 40), 60, -60, 0xffb8d4).limb({116, 84, 0}, 13, {142, 58, 0}, 3, glaze);
    bowl.chain({{{44, 92, 10}, 15}, {{30, 74, 14}, 11}, {{42, 50, 14}, 9}, {{46, 32 + nod, 14}, 9}}, glaze);
    for (int i = 3; i >= 0; i--) swan.mass(porcelain, 1).on(Joint({74, 92, 32}, {.tilt = 1.1 - .12 * pulse(phase, 2)}))
        .ball({i * 2. - 2, -16. + i * 4, 4. - i * 2}, {8, 27, 4.4}, i % 2 ? Colour(0xff9cc4) : glaze, .16 * i);
    swan.mass(finish::metal).limb({32, 62, 18}, 2, {46, 66, 24}, 2, gilt);
    swansHead(swan, Joint({44, 26 + nod, 18}, {.turn = -.6 + .3 * pulse(phase), .nod = .1}), 1.3, 0, moment(phase, .5, .2));
    swan.put(figure);
    figure.mark(paintedFlower({70, 102}, 10, 0xe83888));
    figure.outline({0x38103c, .95});
}

void hummingbirdCup(Figure& figure, double phase) {
    constexpr Colour teal = 0x18b8b8, violet = 0x8040f0;
    const double hover = 3 * swing(phase, 2), beat = .4 * swing(phase, 4);
    Sculpture cup;
    cup.mass(porcelain, 2).ball({66, 119, 0}, {56, 7, 40}, 0x70e0d0).dye({66, 119, 0}, {70, 1.6, 60}, gilt, .2);
    cup.mass(finish::metal).chain({{{30, 78, 0}, 3}, {{12, 76, 0}, 3}, {{12, 98, 0}, 3}, {{38, 106, 0}, 3}}, gilt);
    cup.mass(porcelain, 1).turnery(blob("0,-24 | 36,-24 40,-26 41,-22 | 36,8 22,26 0,27 |"), {66, 92, 0}, teal).dye({66, 68, 0}, {60, 3, 60}, gilt, .2);
    for (const double side : {-1., 1.})
        for (int i = 0; i < 3; i++)
            cup.mass(porcelain, 1).on(Joint({110, 34 + hover, side * 8}, {.tilt = side * .5 - .3 + beat * side + i * .3}))
                .ball({0, -22, 0}, {6.4, 21, 3}, i % 2 ? violet : Colour(0xb890ff));
    Mass& body = cup.mass(porcelain, 6);
    body.chain({{{104, 38 + hover, 4}, 11}, {{114, 50 + hover, 4}, 12}, {{124, 68 + hover, 2}, 6}, {{130, 84 + hover, 0}, 2}}, 0x20c060)
        .dye({98, 50 + hover, 12}, {14, 12, 14}, 0xff2868, .3);
    fowlHead(cup, {.joint = Joint({98, 28 + hover, 10}, {.turn = -.72, .nod = .22}), .size = 14, .plumage = 0x48e068, .beak = gilt, .length = 2.3,
                   .deep = .14, .open = 0, .iris = 0x4828a0, .eye = 1.2, .plumes = porcelain});
    cup.put(figure);
    for (const Point at : Line("66,100 42,92 90,92")) figure.mark(paintedFlower(at, at.x == 66 ? 14 : 8, white));
    blossom(figure, {52, 62}, 15, 0xff5898);
    figure.outline({0x082838, .95});
}

// Out of the cage, in full song.
void freeRobin(Figure& figure) {
    cage(figure, {88, 178}, 1.5, true);
    for (const Point at : Line("20,300 152,306")) blossom(figure, at, 15, 0xff90c0, 5, at.x);
    Sculpture robin;
    for (const double side : {-1., 1.})
        fowlWing(robin, {}, {.shoulder = {88 + side * 26, 182, -14}, .length = side < 0 ? 122. : 100., .side = side, .angle = 1.4, .spread = 1.3,
                             .near = 0xc8dcff, .middle = 0x5890ff, .far = cobalt, .feathers = 7, .plumes = porcelain});
    for (const double lean : {-.3, 0., .3}) robin.mass(porcelain, 1)
        .ball({80 + lean * 60, 244, -12}, {10, 32, 5}, lean == 0 ? cobalt : Colour(0x5890ff), -lean);
    robin.mass(porcelain, 12).ball({88, 184, 0}, {46, 48, 38}, glaze).dye({100, 176, 26}, {34, 38, 34}, sunset, .5);
    fowlHead(robin, {.joint = Joint({96, 118, 22}, {.turn = .5, .nod = -.22, .tilt = .06}), .size = 36, .plumage = glaze, .beak = gilt, .length = 1.2,
                     .deep = .28, .hook = .12, .open = .9, .iris = 0x8a4c1c, .eye = 1.2, .plumes = porcelain})
        .dye({0, -34, -6}, {52, 22, 52}, cobalt, .2);
    robin.put(figure);
    figure.mark(paintedFlower({92, 206}, 17, 0xfff8e0));
    for (const auto& [at, high] : {std::pair{Point{150, 50}, 1.}, {{30, 50}, .9}})
        figure.add(matter::lacquered, moved(scaled(together({oval({0, 0}, 9, 7, -.4), wire("8,-2 8,-30 20,-23", 4)}), {0, 0}, high, high), at), 0xfff0c0);
}

// She lifts her wings.
void proudSwan(Figure& figure) {
    Sculpture swan;
    fowlWing(swan, {}, {.shoulder = {244, 262, -24}, .length = 150, .side = 1, .angle = 1.7, .spread = 1.2,
                        .near = glaze, .middle = 0xffd0e4, .far = 0xff90bc, .feathers = 8, .plumes = porcelain});
    fowlWing(swan, {}, {.shoulder = {204, 262, -30}, .length = 100, .side = -1, .angle = 1.7, .spread = 1,
                        .near = glaze, .middle = 0xffd0e4, .far = 0xff90bc, .feathers = 6, .plumes = porcelain});
    swan.mass(porcelain, 16).ball({218, 304, 0}, {76, 56, 46}, glaze)
        .chain({{{172, 292, 20}, 34}, {{152, 246, 26}, 23}, {{176, 194, 26}, 18}, {{194, 148, 24}, 16}, {{188, 116, 22}, 15}}, glaze);
    const Joint neck({184, 102, 30}, {.turn = -.5, .nod = -.02, .tilt = -.06});
    swansHead(swan, neck, 2.3, .4, 0);
    crown(swan, {.brim = neck.at({0, -24, -2}, {.nod = .1}), .radius = 17, .height = 22, .points = 6});
    swan.put(figure);
    for (const Point at : Line("164,296 200,312 240,304 274,318")) figure.mark(paintedFlower(at, 15, at.x < 210 ? 0xe83888 : 0x3858e0));
}

}  // namespace art::slot_ovanthe
