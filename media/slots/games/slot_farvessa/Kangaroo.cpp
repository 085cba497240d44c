// The champion, a boxing kangaroo.
#include "media/paint/Clay.h"
#include "media/parts/Cheering.h"
#include "media/parts/Fur.h"
#include "media/parts/Motion.h"
#include "media/parts/Scales.h"
#include "media/parts/Shades.h"
#include "media/slots/games/slot_farvessa/Symbols.h"

namespace art::slot_farvessa {

static constexpr Hue coat{0xf8b880, 0xc86c3c, 0x7c3018};
static constexpr Colour cream = 0xfff0d8, dark = 0x3c1814;

// The kangaroo's head, on 150 x 170 units, with the chin at 70, 146.
static void kangarooHead(Figure& figure, double ear, bool cheers) {
    for (const double side : {-1., 1.}) {
        // Since side squared is 1, ear moves both tips the same way by 5 units: at ear 1 they go
        // from x 29 and 121 to 34 and 126.
        const Point root{75 + side * 20, 62}, tip{75 + side * (46 + ear * side * 5), -6 + (side > 0 ? 8. : 0.)};
        figure.add(matter::fur, leaf(root, tip, 19, side * 6), along(root, tip, {{0, coat.body}, {.6, coat.light}, {1, dark}}),
                   all({painted(leaf(between(root, tip, .1), between(root, tip, .88), 11, side * 5), 0xf8a890),
                        drawn(curve({between(root, tip, .2), between(root, tip, .7)}), {0xc05848, .5}, 4)}));
    }
    for (const double x : {-9., 0., 9.}) figure.add(matter::fur, leaf({75 + x * .6, 58}, {72 + x * 1.3, 34 + std::abs(x) * .6}, 6, x * .3), coat.body);
    // The order inside finish matters: base colour, then hairs, then the cream dabs that pale the
    // hairs on the muzzle, and last the dark whisker spots.
    Clay(figure).mass(blob("75,46 98,51 110,70 108,92 98,114 92,136 76,150 56,148 44,134 40,114 36,92 38,68 52,51"), .9).swell(oval({68, 120}, 27, 24), 7)
        .crease(drawn(curve("66,58 65,92"), white, 5), -1.4)
        .finish(matter::fur, all({filled(down(46, 140, {{0, coat.light}, {.3, coat.body}, {1, coat.body}})),
                                  hairs(700, {34, 40}, {114, 150}, {{{0, coat.light}, {1, coat.deep}}, 7, .5, .3, awayFrom({70, 98})}),
                                  dab({66, 126}, 40, 32, cream), dab({66, 130}, 32, 28, cream),
                                  dab({46, 100}, 12, 10, {0xffe4c0, .9}), dab({98, 100}, 12, 10, {0xffe4c0, .7}),
                                  spots(9, {46, 118}, {60, 130}, .8, 1, dark), spots(9, {74, 118}, {90, 130}, .8, 1, dark)}));
    for (const double side : {-1., 1.}) livelyEye(figure, {71 + side * 17.5, 80}, 11.5 - side, 0xc87818, coat.body * .9, {-.2, .05}, cheers ? .1 : .14);
    for (const double side : {-1., 1.}) figure.mark(leaf({71 + side * 9, 65}, {71 + side * 30, 62}, 3.4, side * 3), dark);
    figure.add(matter::wax, blob("66,97 84,100 81,112 66,119 52,112 49,100"), 0x38202c);
    figure.shine({60, 103}, 6, {0xffffff, .7});
    laughingMouth(figure, {66, cheers ? 130. : 127.}, cheers ? 17 : 15, cheers ? 1 : .6);
}

static void leg(Figure& figure, Point hip, Point knee, Point heel, Point toes) {
    // Thigh, shin and knee are joined into one shape before painting, so the shading runs from hip
    // to heel without a seam; the disc fills the bend where the two strands meet.
    figure.add(matter::fur, together({strand({hip, knee}, 50, 32), strand({knee, heel}, 31, 15), disc(knee, 15)}), across(hip, heel, coat));
    figure.add(matter::fur, together({strand({heel, between(heel, toes, .6), toes}, 17, 18), disc(heel, 8), disc(toes, 9)}), across(heel, toes, coat),
               painted(oval(toes, 12, 8), alpha(dark, .5)));
    for (const double off : {-5., 1., 7.}) figure.add(matter::horn, oval(toes + Point{-6 - std::abs(off - 1) * -.4, off}, 5, 2.4, .2), 0x241418);
}

// The whole kangaroo, laid out on the wild's three cells.
static void kangaroo(Figure& figure, const Boxer& how) {
    // sway is added to the hips, shoulders and chest but not to the knees, heels or toes, so the
    // body rocks while the feet stay planted.
    const double sway = 2.4 * swing(how.phase, 2), flick = swing(how.phase);
    figure.add(matter::fur, strand({{92, 262}, {124, 288}, {142, 268}, {140 + flick * 2, 232}, {146 + flick * 3, 214}}, 46, 9),
               across({90, 250}, {150, 270}, coat));
    leg(figure, {98 + sway, 264}, {116, 306}, {102, 342}, {137, 358});
    const Shape trunk = blob({{46 + sway, 128}, {72 + sway, 116}, {100 + sway, 128}, {118 + sway, 160}, {112, 214}, {122, 268}, {98, 304}, {56, 304},
                              {34, 268}, {40, 212}, {30 + sway, 160}});
    figure.add(matter::fur, trunk, across({30, 200}, {120, 220}, coat), dab({72 + sway, 132}, 26, 26, cream));
    const Shape neckline = curve({{48 + sway, 112}, {56 + sway, 150}, {73 + sway, 164}, {90 + sway, 150}, {98 + sway, 112}});
    // The scoop of the vest repeats the three lowest points of neckline, which draws the white
    // trim; change them together or the trim leaves the edge.
    figure.add(matter::silk, blob({{38 + sway, 120}, {50 + sway, 118, corner}, {56 + sway, 150}, {73 + sway, 164}, {90 + sway, 150},
                                   {96 + sway, 118, corner}, {108 + sway, 124}, {118 + sway, 164}, {113, 214}, {120, 256, corner},
                                   {32, 256, corner}, {38, 212}, {28 + sway, 164}}),
               across({30, 160}, {120, 250}, {0x90f4ff, 0x10a0c8, 0x084880}),
               all({drawn(neckline, white, 7), painted(star({75 + sway * .6, 194}, 5, 20, 8.6), white),
                    drawn(together({curve("44,222 60,232 74,232"), curve("106,206 98,226 84,234")}), {0x063860, .4}, 2.4)}));
    leg(figure, {54 + sway, 264}, {32, 306}, {48, 342}, {13, 358});
    figure.add(matter::silk, blob("34,232 | 74,240 116,230 | 126,258 134,294 | 112,304 88,300 | 75,276 | 62,300 38,304 14,294 | 22,258"),
               across({20, 240}, {126, 300}, {0xffe070, 0xf89818, 0xa84808}), [&](cairo_t* c) {
                   // Runs at y 254, 271 and 288, with one stripe from each side; both begin
                   // outside the shorts' edge so that they reach it.
                   for (double y = 254; y < 300; y += 17) {
                       painted(leaf({8, y + 8}, {48, y + 2}, 4.4, 4), 0x20100c)(c);
                       painted(leaf({136, y - 4}, {100, y + 2}, 4.4, -4), 0x20100c)(c);
                   }
               });
    figure.add(matter::lacquer(3), wire("38,234 75,243 114,231", 18), 0x8830b8);
    figure.add(matter::chased(metal::gold, 4), star({75, 243}, 14, 22, 18));
    figure.add(matter::enamel, disc({75, 243}, 13), 0xe82838);
    figure.add(matter::chased(metal::gold, 4), star({75, 243}, 5, 11, 5));

    const Paint fur = down(40, 190, {{0, mix(coat.light, coat.body, .4)}, {1, coat.body}});
    // The glove sits on the last point of bones and the disc rounds off the first, so bones must
    // not be empty.
    const auto arm = [&](const Line& bones, double glove, double turn) {
        figure.add(matter::fur, together({strand(bones, 33, 22), disc(bones.front(), 17)}), fur);
        boxingGlove(figure, bones.back(), glove, turn, 0xf02428);
    };
    const auto head = [&] {
        zoomed(figure, {75, 140}, {72 + sway * 1.4, 132}, .86, [&](Figure& who) { kangarooHead(who, flick, how.lifted); }, how.lifted ? 0 : -.06);
    };
    // With the belt lifted, it has to lie over the arms but under the gloves, so these are drawn
    // in separate loops and not through arm. The branch returns before the guard is drawn, so
    // punch has no effect here.
    if (how.lifted) {
        head();
        for (const double side : {-1., 1.}) {
            const Line bones{{74 + side * 34, 148}, {74 + side * 72, 120}, {74 + side * 66, 60}};
            figure.add(matter::fur, together({strand(bones, 33, 22), disc(bones.front(), 17)}), fur);
        }
        pasted(figure, {150, 134}, {74, -28}, 1.12, [](Figure& belt) { championsBelt(belt, 0); });
        // The left glove gets turn .1 and is flipped by boxingGlove, the right one gets -.1 and is
        // not, so the thumbs mirror each other.
        for (const double side : {-1., 1.}) boxingGlove(figure, {74 + side * 66, 30}, .5, side * -.1, 0xf02428);
        return;
    }
    // The guarding arm goes behind the head and the other arm in front of it, so the order of
    // these three calls sets the depth.
    arm({{104 + sway, 150}, {136, 176}, {118 + sway, 136}}, .46, .12);  // guards his chin
    head();
    // punch blends elbow and hand between two poses: at .5 the hand is halfway from 26,148 to
    // 16,112, at 21,130, and the glove has grown from .56 to .63, as if it came closer.
    arm({{42 + sway, 152}, between({18, 186}, {26, 150}, how.punch), between({26, 148}, {16, 112}, how.punch)}, .56 + .14 * how.punch, -.2);
}

void boxer(Figure& figure, const Boxer& how) {
    // The throat at 75,100 is the fixed point: it lands on how.at whatever the zoom, so the
    // defaults of Boxer leave the drawing where it is.
    zoomed(figure, {75, 100}, how.at, how.zoom, [&](Figure& who) { kangaroo(who, how); });
}

void championsHead(Figure& figure, double phase) {
    zoomed(figure, {70, 146}, {74, 103}, .67, [&](Figure& who) { kangarooHead(who, swing(phase), false); }, .05 * swing(phase));
    // side gives swing opposite signs, so one glove rises as the other falls: when swing is 1, the
    // left is at y 88 and the right at 76.
    for (const double side : {-1., 1.}) boxingGlove(figure, {75 + side * 52, 82 - 6 * side * swing(phase, 2)}, .47, side * -.2, 0xf02428);
}

// Fields not named here keep the defaults of Boxer, so there is no punch and the belt is not
// lifted.
void boxerOnGuard(Figure& figure, double phase) { boxer(figure, {.phase = phase}); }
void boxerPunching(Figure& figure, double phase) { boxer(figure, {.phase = phase, .punch = pulse(phase, 2)}); }

}  // namespace art::slot_farvessa
