/*
 * Paints the court's masks and its king and queen in layers from back to front. A mask is one half
 * drawn twice, the second time mirrored, and both halves take the same sway and the same distance
 * from the middle. Houses, sway and distance are arguments, so symbols, covers and the lobby tile
 * can share it. For the king and queen a Face value is set up first, and the parts that belong to
 * the head are drawn from it.
 */
#include "media/parts/Faces.h"
#include "media/parts/Eyes.h"
#include "media/parts/Fur.h"
#include "media/parts/Gems.h"
#include "media/parts/Nameplate.h"
#include "media/parts/Motion.h"
#include "media/parts/Scales.h"
#include "media/parts/Wings.h"
#include "media/slots/games/slot_mornavelle/Symbols.h"

namespace art::slot_mornavelle {

// One half of a mask; the right one is the left one's mirror image.
static void halfMask(Figure& figure, House house, bool right, double stir, double apart) {
    const bool sun = house == House::sun;
    const double side = right ? 1 : -1;
    const auto placed = [&](const Shape& shape) { return moved(right ? mirrored(shape) : shape, {side * apart, 0}); };
    // The rays and feathers do not pass through placed, so their centre has to carry the shift
    // itself. At apart 15 it lies at x 60 on the left and x 90 on the right.
    const Point middle{75 + side * apart, 62};
    // Counts down so that the topmost ray is added last and overlaps those below. With stir 0 the
    // angles run from 2.0 at i = 5 to .2 at i = 0. The gap shortens the reach, by 9 at apart 15,
    // so the tips travel less than the mask.
    for (int i = 5; i >= 0; i--) {
        const double a = side * (.2 + i * .36 + .05 * stir), reach = 60 - apart * .6 + 4 * std::sin(i * .6);
        if (sun)
            figure.add(matter::chased(i % 2 ? metal::copper : metal::gold, 6),
                       facet({middle + dial(a - .32, 30), middle + dial(a, reach), middle + dial(a + .32, 30)}));
        if (!sun) feather(figure, {middle + dial(a, 16), middle + dial(a, reach), 9, 0x2420a0, i % 2 ? 0xb078ffu : 0x58b8ffu});
    }
    const Tones& trim = sun ? metal::gold : metal::silver;
    // The shapes run to x 75.4, just past the middle, so that closed halves overlap there and show
    // no seam.
    figure.add(matter::lacquer(12), placed(blob("75.4,24 | 56,26 41,38 38,60 44,84 58,104 75.4,113 |")),
               down(24, 112, sun ? Tones{0xfff4a0, 0xffc028, 0xf07c14} : Tones{0xffffff, 0xd4e0ff, 0x8ca0e8}));
    figure.add(matter::lacquer(2.5), placed(blob("75.4,50 | 62,42 48,41 31,34 | 37,58 50,71 65,69 75.4,62 |")), sun ? 0xd81c30 : 0x2434c0);
    const Shape eye = placed(almond({69, 60}, {44, 51}, 8.5, 6));
    figure.add(matter::cast(trim), drawn(eye, white, 3.6));
    figure.mark(eye, 0x0c0420);
    figure.add(matter::cast(trim), placed(wire("47,76 54,84 61,80 57,76", 2.2)));
    figure.add(matter::porcelain, placed(blob("75.4,60 | 72,70 68,79 75.4,83 |")), sun ? 0xffcc40 : 0xe0e8ff);
    figure.add(matter::wax, placed(blob("75.4,91 | 71,89 62,92 | 69,98 75.4,99 |")), sun ? 0xd81c30 : 0x6a38d8);
}

void mask(Figure& figure, House left, House right, double stir, double apart) {
    halfMask(figure, left, false, stir, apart);
    halfMask(figure, right, true, stir, apart);
    // The gem sits on the seam and belongs to neither half. Once the halves are a unit apart it
    // would hang in the gap.
    if (apart < 1) cabochon(figure, {75, 33}, 6, 8, 0x28d8a0, metal::gold);
}

// The wild symbol: a mask whose halves, Sun and Moon, move apart and let light through.
void courtMask(Figure& figure, double phase) {
    // The first factor opens the mask between phase .2 and .7, the second closes it between .93
    // and 1. In between each half stands 15 from the middle, and the cycle ends closed, as it
    // began.
    const double apart = 15 * smooth(.2, .7, phase) * smooth(1, .93, phase);
    if (apart > 1) figure.mark(star({75, 64}, 8, 54, 20), around({75, 64}, 54, {0xffffff, 0xffe060, 0xff58c0}));
    mask(figure, House::sun, House::moon, swing(phase, 2), apart);
    nameplate(figure, "WILD", wildGreen, metal::gold, {75, 119});
    figure.outline({0x1c0c30, .95});
}

void moonQueen(Figure& figure, double phase) {
    const Face her{.centre = {75, 66}, .size = 23, .skin = 0xffe4d8, .lips = 0xb8388c, .iris = 0x7a58f0, .lidColour = 0x7a68e0,
                   .eyeSize = .88, .closed = moment(phase, .5, .25), .skull = Skull::slender, .nose = Nose::straight, .eyes = EyeCut::almond, .chin = .1, .turn = glance(.32, phase), .wing = 1.3};
    figure.add(matter::gem, disc({75, 62}, 55), around({75, 62}, 55, {0xb078ff, 0x6a38d8, 0x2c1488}), spots(50, {20, 8}, {130, 110}, .5, 1.3, {0xffffff, .9}));
    // Works from the outer lock inwards, so the inner ones lie on top. The sway is not multiplied
    // by side, so the hair on both sides swings the same way.
    for (double side : {-1., 1.})
        for (int i = 2; i >= 0; i--)
            lock(figure, {{75 + side * 17, 42}, {75 + side * (28 + i * 12) + 2 * swing(phase, 2), 114. - i * 7}, 11, -side * 7, 0x8ca0e8, 0xffffff});
    neck(figure, her, 106, 18);
    face(figure, her);
    figure.addPair(matter::silk, blob("75,42 | 64,51 54,58 48,76 | 45,52 55,34 75,29 |"), down(29, 76, {0xffffff, 0xb0c0f4}));
    figure.add(matter::cast(metal::silver), blob("47,2 | 55,17 75,24 95,17 103,2 | 101,24 88,36 75,39 62,36 49,24"));
    cabochon(figure, {75, 31}, 5.5, 7, 0x38a8ff, metal::silver);
    for (double x : {52., 98.}) pearl(figure, {x, 85}, 3.6);
    nameplate(figure, "BONUS", hue::blue, metal::gold, {75, 118});
    figure.outline({0x140c40, .95});
    glint(figure, {75, 11}, 9 + 6 * pulse(phase, 3));
}

void sunKing(Figure& figure, double phase) {
    const Face him{.centre = {75, 63}, .size = 24, .skin = 0xf8b880, .iris = 0xc87818, .lashes = 0x8c3808, .eyeSize = .96,
                   .closed = moment(phase, .5, .2), .smile = .5, .man = true, .skull = Skull::square, .nose = Nose::hooked, .eyes = EyeCut::drooping,
                   .brows = 2.1,
                   .mood = Mood::sly, .turn = glance(.28, phase), .nod = -.08};
    sunRays(figure, {75, 60}, 58, 14, smooth(0, 1, phase));
    figure.add(matter::silk, blob("14,130 | 22,106 48,94 102,94 128,106 136,130 |"), down(94, 130, {0xf0303c, 0x8a0c24}));
    figure.addPair(matter::fur, blob("22,102 48,88 62,100 68,130 | 50,130 | 42,114"), 0xfffaf0,
                   painted(together({oval({38, 102}, 1.8, 3.4), oval({52, 112}, 1.8, 3.4), oval({58, 124}, 1.8, 3.4)}), 0x201020));
    for (double y : {84., 72., 60., 48.}) figure.addPair(matter::horn, disc({49 - (y - 48) * .12, y}, 9.5), 0xc8601c);
    face(figure, him);
    // Goes from the cheeks to the chin, so the middle locks lie on top. Their length, 36 - 12 *
    // out, grows from about 22 to 36 and gives the beard its point.
    for (double out : {1.15, .85, .55, .25, 0.})
        for (double side : {-1., 1.}) {
            const Point root = Point{75, 66} + dial(pi - side * out, 22);
            lock(figure, {root, root + dial(pi - side * out * .45 + .08 * swing(phase, 2), 36 - out * 12), 7.5, side * 2, 0xb84c10, 0xffb040});
        }
    for (const double side : {-1., 1.}) {
        lock(figure, {onHead(him, .02, .62), onHead(him, side * .98, .5), 4.6, side * 5, 0xc85c18, 0xffc050});
        for (const double y : {-.62, -.74}) figure.mark(drawn(curve({onHead(him, -.4, y), onHead(him, 0, y - .05), onHead(him, .4, y)}), {0xa04820, .45}, 1.1));
    }
    // Has to be a named local. It lives to the end of the function, while a temporary would be
    // gone before the crown and its beads are added.
    const Leaning tilted(figure, him, .1);
    figure.add(matter::forged(metal::gold, 3), facet("50,46 43,16 56,30 60,8 69,27 75,2 81,27 90,8 94,30 107,16 100,46 75,42"));
    for (double x : {58., 75., 92.}) bead(figure, {x, x == 75 ? 33. : 37.}, x == 75 ? 5.5 : 3.8, 0xe01c38);
    figure.outline({0x3c0c04, .95});
}

}  // namespace art::slot_mornavelle
