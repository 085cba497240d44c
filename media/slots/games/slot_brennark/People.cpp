// The strategist, the swordsman, the general, Tessalin and the drummer.
#include "media/parts/Cloth.h"
#include "media/parts/Folk.h"
#include "media/parts/Fur.h"
#include "media/parts/Gems.h"
#include "media/parts/Motion.h"
#include "media/parts/Tessalin.h"
#include "media/slots/games/slot_brennark/Symbols.h"

namespace art::slot_brennark {

constexpr Hue blackHair{0x58586c, 0x22222e, 0x0a0a12};

void strategist(Figure& figure, double phase) {
    const Face him{.centre = {75, 60}, .size = 25, .skin = 0xffdcb8, .iris = 0x40547c, .lashes = 0x241814, .eyeSize = 1.05,
                   .closed = moment(phase, .5, .4), .smile = .45, .man = true, .turn = .26, .wry = .5};
    const double sway = 3 * swing(phase);
    figure.view({17, 0}, 116);
    mantle(figure, blob("46,52 | 34,84 40,112 | 110,112 | 116,84 104,52 |"), {34, 36, 82, 76}, blackHair);
    robe(figure, him, 131, {0xffffff, 0xf4f0e4, 0xc4c8dc}, 0x28508c);
    const Leaning head(figure, him, .07 - .05 * pulse(phase));
    ears(figure, him);
    face(figure, him);
    partedHair(figure, him, blackHair);
    for (const double side : {-1., 1.}) {
        figure.add(matter::fur, strand({{75, 80}, {75 + side * 9, 81}, {75 + side * 17, 92 + sway * .5}, {75 + side * 16, 104 + sway}}, 4.6,
                                       1), blackHair.body);
        figure.add(matter::silk, strand({{75 + side * 27, 34}, {75 + side * 38, 62}, {75 + side * 36 + sway, 100}}, 5, 8), 0x28508c);
    }
    figure.add(matter::fur, strand({{75, 91}, {76 + sway * .4, 106}, {75 + sway, 128}}, 13, 2), blackHair.body);
    // His silk cap: a band, and folds that stand up from it.
    figure.add(matter::silk, blob("46,36 | 44,14 52,2 | 98,2 | 106,14 104,36 | 75,28"), down(2, 38, {0xf8fcff, 0xa8b8dc}),
               drawn(together({curve("60,2 59,32"), curve("75,1 75,30"), curve("90,2 91,32")}), {0x3c5890, .8}, 2.2));
    figure.add(matter::silk, wire("46,35 60,30 75,28.6 90,30 104,35", 8), 0x28508c);
    cabochon(figure, {75, 29}, 6, 7, 0x58e8b0, metal::gold);
    figure.view();
    figure.outline({0x101830, .95});
}

void swordsman(Figure& figure, double phase) {
    const Face him{.centre = {70, 60}, .size = 26, .skin = 0xf4bc8c, .iris = 0x28689c, .lashes = 0x201410, .closed = moment(phase, .5, .25),
                   .smile = .7 + .3 * pulse(phase), .man = true, .turn = glance(.3, phase), .frown = .5, .wry = .6};
    const double draw = 9 * pulse(phase, 2);
    const auto carried = [&](const Shape& shape) { return moved(turned(shape, {112, 60}, .42), {draw * .42, -draw}); };
    figure.add(matter::chased(metal::silver, 3), carried(plate(108, 30, 9, 80, 2)));
    tail(figure, {{50, 14}, {28, 18}, {15, 34}, {12, 62 + 5 * swing(phase)}}, 15, 3, blackHair);
    knot(figure, {53, 18}, 11, 10, blackHair);
    robe(figure, him, 131, {0x78b8ff, 0x2868d8, 0x143888}, 0xf4f8ff);
    figure.add(matter::hide, strand("22,106 60,118 112,131", 11, 11), 0x884c20, drawn(curve("22,106 60,118 112,131"), 0xe8a858, 1.6));
    ears(figure, him);
    face(figure, him);
    partedHair(figure, him, blackHair, -.5);
    figure.add(matter::silk, strand({{94, 40}, {112, 44}, {118 + 4 * swing(phase, 2), 54}, {126, 70 - 4 * swing(phase, 2)}}, 6, 3), 0x2878f0);
    figure.add(matter::silk, wire("44,42 70,33 96,42", 9), down(30, 46, {0x88c8ff, 0x2060d0}));
    figure.add(matter::forged(metal::bronze, 2), disc({70, 35}, 7));
    figure.add(matter::cloth, carried(wire("112.5,0 112.5,22", 9)), 0x28284c, drawn(carried(rungs("112.5,0 112.5,22", 9, 9, 5, 0)), 0xf0d080, 1.6));
    figure.add(matter::forged(metal::bronze, 2), carried(together({plate(101, 22, 23, 8, 3), disc({112.5, -2}, 6.4)})));
    figure.outline({0x081430, .95});
}

void general(Figure& figure, double phase) {
    const Face him{.centre = {75, 66}, .size = 23, .skin = 0xe8a878, .iris = 0x5c4020, .lashes = 0x50484c, .closed = .15,
                   .smile = .2 + .7 * pulse(phase), .man = true, .turn = -.28, .frown = .8};
    const Paint grey = down(60, 130, {0xf4f4fa, 0xb0b4c4, 0x787c90});
    figure.view({13, 4}, 124);
    for (int i = 0; i < 7; i++)
        lock(figure, {{75, 22}, polar({75, 20}, -2.5 + .32 * i + .08 * swing(phase, 2), 18 - std::abs(i - 3) * 1.4), 5.4, (i - 3) * 1.6, 0xa81018, 0xff5a3c});
    figure.add(matter::lacquered, blob("16,131 | 24,104 50,90 100,90 126,104 134,131 |"), 0x8c2018);
    for (int lame = 2; lame >= 0; lame--)
        figure.twins(matter::forged(metal::bronze, 2.4), moved(blob("14,112 | 24,94 46,88 | 52,98 30,106 20,120 |"), {-lame * 1.6, lame * 8.}));
    for (const double side : {-1., 1.})
        figure.add(matter::forged(metal::bronze, 2),
                   blob({{75 + side * 24, 38, corner}, {75 + side * 38, 50}, {75 + side * 38, 84}, {75 + side * 26, 92, corner}, {75 + side * 25, 66}}));
    const Leaning head(figure, him, -.08 + .06 * pulse(phase));
    face(figure, him);
    figure.add(matter::fur, blob({{50, 68, corner}, {60, 80}, {75, 77}, {90, 80}, {100, 68, corner}, {102, 96}, {92, 118},
                                  {75 + 3 * swing(phase), 131, corner}, {58, 118}, {48, 96}}), grey, folds({75, 46}, 1, 92, 13, {0x585c70, .4}, white));
    figure.mark(oval({75, 83}, 6, 2 + 2 * pulse(phase, 3)), 0x782020);
    for (const double side : {-1., 1.}) {
        figure.add(matter::fur, leaf({75, 75}, {75 + side * 26, 84}, 5, -side * 3), grey);
        figure.add(matter::fur, leaf({75 + side * 5, 50}, {75 + side * 24, 45}, 4, -side * 2), grey);
    }
    figure.add(matter::forged(metal::bronze, 4), blob("46,50 | 45,30 58,19 75,17 92,19 105,30 104,50 | 75,42"), white,
               drawn(together({curve("75,17 75,42"), curve("59,20 57,46"), curve("91,20 93,46")}), {0x4c2008, .6}, 1.6));
    figure.add(matter::cast(metal::gold), wire("45,50 75,42 105,50", 5.4));
    cabochon(figure, {75, 35}, 6.4, 7.4, 0xf03020, metal::gold);
    figure.view();
    figure.outline({0x240c08, .95});
}

// The white plume on her sleeve tells her banner; the rest is the Tessalin of every other tale.
void captain(Figure& figure, double phase) {
    figure.add(matter::enamel, disc({75, 62}, 54), around({75, 62}, 54, {0xffe0a0, 0xf08030, 0xb02818}),
               painted(star({75, 62}, 12, 90, 22, fullTurn / 12 * phase), {0xffe8a0, .35}));
    Figure her(figure.canvas);
    her.light = figure.light;
    her.view({-6, 1}, 160);
    tessalin(her, {.phase = phase, .blade = -.1 * pulse(phase, 2), .smile = .3 + .6 * pulse(phase)});
    her.view();
    clipped(plate(0, -4, 150, 135), [&](cairo_t* c) { her.canvas.put(c); })(figure.canvas);
    figure.outline({0x240a10, .95});
}

void drummer(Figure& figure, double phase) {
    const Face her{.centre = {75, 46}, .size = 25, .skin = 0xffd8b4, .blush = 0xff5060, .iris = 0x804020, .lidColour = 0xf07028,
                   .eyeSize = 1.15, .closed = moment(phase, .5, .3), .smile = 1, .turn = glance(.2, phase)};
    for (const double side : {-1., 1.}) {
        knot(figure, {75 + side * 27, 17}, 13.4, 13, blackHair);
        ribbon(figure, {{75 + side * 27, 27}, {75 + side * 38, 40}, {75 + side * (40 + 3 * swing(phase, 2)), 58}}, 5, 0xff6020);
    }
    robe(figure, her, 131, {0xffc848, 0xf08818, 0xb04808}, 0xe02828);
    face(figure, her);
    partedHair(figure, her, blackHair);
    beadString(figure, "52,24 63,19 75,17.6 87,19 98,24", 2.8, {0xff5030, 0xffd860});
    figure.add(matter::lacquer(4), blob("30,98 | 75,90 120,98 | 116,134 | 75,139 34,134 |"), down(92, 138, {0xf04830, 0x981410}));
    for (double x = 37; x < 118; x += 9.5) figure.add(matter::cast(metal::bronze), disc({x, 106 + std::abs(x - 75) * -.06}, 2.6));
    figure.add(matter::paper, oval({75, 97}, 46, 9.4), around({75, 97}, 46, {0xfffaf0, 0xf0d8a8}), drawn(oval({75, 97}, 20, 4), {0xc83020, .8}, 2));
    for (const double side : {-1., 1.}) {
        const double beat = pulse(phase + (side > 0 ? .125 : 0), 4);
        const Point elbow{75 + side * 60, 122}, wrist{75 + side * 55, 100 - 12 * beat}, head{75 + side * 20, 95 - 17 * beat};
        const Hand hand{wrist, angleOf(elbow, wrist) - side * .5, 20, her.skin, -side};
        figure.add(matter::silk, wire({{75 + side * 36, 100}, elbow, between(elbow, wrist, .8)}, 17), down(84, 131, {0xffb838, 0xd86810}));
        figure.add(matter::wood, wire({polar(hand.wrist, hand.angle, 10) + Point{side * 9, 2}, head}, 5), 0xe0a050);
        figure.add(matter::cloth, disc(head, 6), 0xd82820);
        figure.add(matter::skin, fist(hand));
    }
    figure.outline({0x2c1004, .95});
}

}  // namespace art::slot_brennark
