// The lion of the New Year's dance: silk, gold paper and white fur over bamboo.
#include "media/paint/Text.h"
#include "media/parts/BeastBody.h"
#include "media/parts/Cheering.h"
#include "media/parts/Labels.h"
#include "media/parts/Motion.h"
#include "media/slots/games/slot_orvissant/Symbols.h"

namespace art::slot_orvissant {

static constexpr Colour red = 0xf42818, gold = 0xffc020, amber = 0xff8010, snow = 0xfffaf0, green = 0x10b078;
static constexpr Finish tuft{.gloss = .02, .fuzz = .5, .flesh = .3, .relief = 1.4, .width = 2, .length = 5};

// Models the head as solid masses, with z towards the viewer and y downwards, and puts them into
// the figure at the end. Every mass hangs on the same joint, so one turn carries the whole head.
// The jaw has no joint of its own: it opens because the lower parts add gape to their y.
void lionHead(Figure& figure, double phase) {
    const double gape = 7 * pulse(phase, 2), blink = moment(phase, .5, .3);
    Sculpture lion;
    const Joint joint({75, 60, 0}, {.turn = .2 + .3 * swing(phase), .nod = -.02, .tilt = .06 * swing(phase, 2)});
    for (const double row : {1., 0.})
        for (int i = -7; i <= 7; i++) {  // his mane, in two rings
            // An angle of 0 points straight up. The steps of .36 take the front ring from -2.52 to
            // 2.52 radians, which leaves a gap below for the jaw. The rear ring is shifted by .18,
            // so its tufts show between those in front.
            const double a = (i + row * .5) * .36, far = row > 0 ? 68 : 60;
            lion.mass(tuft, 2).on(joint).limb({std::sin(a) * 34, -std::cos(a) * 32, -8 - row * 8}, 13,
                                              {std::sin(a) * far, 2 - std::cos(a) * far * .88, -12 - row * 8}, 4, row > 0 ? amber : gold);
        }
    Mass& inside = lion.mass(finish::silk, 2).on(joint);
    inside.ball({0, 30, 6}, {33, 20 + gape * .5, 24}, 0x78081c);
    lion.mass(finish::wet).on(joint).ball({0, 40 + gape, 26}, {16, 6, 16}, 0xff5c70);
    Mass& jaw = lion.mass(finish::lacquer, 4).on(joint);
    jaw.ball({0, 50 + gape, 12}, {36, 11, 25}, red);
    // The ends of the beard take only .6 of gape and the middle all of it, so it bends as if
    // hinged at the cheeks. At a gape of 7 the ends drop by 4.2.
    lion.mass(tuft, 3).on(joint).chain({{{-38, 36 + gape * .6, 6}, 5}, {{-24, 46 + gape, 30}, 6}, {{0, 49 + gape, 38}, 6}, {{24, 46 + gape, 30}, 6},
                                        {{38, 36 + gape * .6, 6}, 5}}, snow);
    // The skull is kept by reference because the cheeks are added to it later, with a smaller
    // blend, and the eyes need it too.
    Mass& skull = lion.mass(finish::lacquer, 9).on(joint);
    skull.ball({0, -8, 0}, {46, 36, 34}, red).ball({0, 12, 26}, {37, 12, 20}, gold);
    for (const double side : {-1., 1.}) {
        skull.blend(4).ball({side * 38, 10, 14}, {9, 9, 8}, gold);
        lion.mass(finish::lacquer, 2).on(joint).ball({side * 46, -30, -2}, {9, 17, 6}, green, side * .8);
        lion.mass(tuft).on(joint).ball({side * 29, -46 - gape * .4, 4}, 8, 0xff3c98);
    }
    // The factor 1.4 takes open below 0 once blink passes about .64, so the eyes are closed for a
    // while and not just at the peak.
    eyes(lion, skull, joint, {.at = {20, -10, 23}, .radius = 15.5, .iris = 0xa05010, .lid = green, .open = .9 - 1.4 * blink, .lower = .78,
                              .stern = .14, .wide = 1.04, .size = .72});
    for (const double side : {-1., 1.}) lion.mass(tuft, 2).on(joint)
        .chain({{{side * 4, -24, 36}, 5}, {{side * 20, -31, 32}, 6.5}, {{side * 38, -22, 20}, 5}, {{side * 42, -8, 14}, 3}}, snow);
    lion.mass(tuft, 3).on(joint).chain({{{-40, 18, 16}, 5}, {{-22, 24, 36}, 6}, {{0, 23, 44}, 5}, {{22, 24, 36}, 6}, {{40, 18, 16}, 5}}, snow);
    // These teeth ignore gape, since they belong to the upper jaw. The outer two are longer and
    // lie further back, at z 28 against 36 in the middle, to follow the curve of the mouth.
    for (int i = -2; i <= 2; i++) lion.mass({.gloss = .7, .focus = 50, .glow = .3}, 1).on(joint)
        .ball({i * 10., 33, 36 - std::abs(i) * 4.}, {4.6, std::abs(i) == 2 ? 8. : 5.4, 3}, white);
    lion.mass(finish::lacquer, 3).on(joint).ball({0, 4, 48}, {10, 8, 8}, red).ball({-9, 7, 44}, 5.4, red).ball({9, 7, 44}, 5.4, red);
    lion.mass(finish::metal, 1).on(joint).limb({0, -38, 14}, 7, {0, -58, 10}, 4, gold).ring({0, -30, 32}, 8, 2.4, gold);
    lion.mass({.gloss = 1.2, .focus = 90, .glow = .4}).on(joint).ball({0, -30, 30}, {7.4, 7.4, 4}, 0x90e0ff);
    lion.put(figure);
}

void dancingLion(Figure& figure, double phase) {
    lionHead(figure, phase);
    nameplate(figure, "SCATTER", scatterViolet, metal::gold, {75, 120});
    figure.outline({0x380804, .95});
}

// It rears on its dancers' shoulders; from its mouth falls the scroll with the good wish.
void rearingLion(Figure& figure) {
    Sculpture lion;
    beastBody(lion, {.coat = red, .belly = red, .foot = snow, .stout = 1.45, .turn = .15, .neck = {88, 186, 0}, .left = {-66, -6, 34},
                     .right = {70, -10, 34},
                     .marks = [](Vec at, Colour before) {
                         // The coat is divided into cells 26 wide and 24 high, and every row is
                         // shifted by half a cell. aside is the distance to the nearest column,
                         // from 0 to .5.
                         const double row = std::floor(at.y / 24), x = at.x / 26 + row * .5, aside = std::abs(x - std::round(x));
                         // The sum of both distances draws a lozenge, about 10 up and down and 8.4
                         // to each side. Rows alternate between gold and green; abs is needed
                         // because fmod keeps the sign, and rows above 0 are negative.
                         return std::abs(at.y / 24 - row - .5) + aside * 1.3 < .42 ? (std::fmod(std::abs(row), 2) < .5 ? gold : green) : before;
                     }, .fur = finish::silk});
    lion.put(figure);
    // The head goes on after the body has been put into the figure, so it covers the neck. Its
    // phase is fixed, which makes this a still picture.
    zoomed(figure, {75, 67}, {88, 108}, 1.26, [](Figure& head) { lionHead(head, .25); }, -.06);
    // The scroll follows the head in order to hang in front of it. It runs from 54 to 122, so its
    // middle is x 88, the same as that of the head, the character and the rods.
    figure.add(matter::silk, plate(54, 172, 68, 104, 3), down(172, 276, {0xff5040, 0xd01028}), drawn(plate(60, 176, 56, 96, 2), 0xffd860, 3));
    figure.add(matter::forged(metal::gold, 3), lettering("福", {"Noto Serif CJK SC Bold", 54}, {88, 224}));
    for (const double y : {170., 278.}) figure.add(matter::cast(metal::gold), wire({{46, y}, {130, y}}, 9));
}

}  // namespace art::slot_orvissant
