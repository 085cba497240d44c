// Symbols: Undravel the singer, Hobrenn the painter, Pyrrow the matchmaker and Taskel the storyteller.
#include "media/parts/Beards.h"
#include "media/parts/Busts.h"
#include "media/parts/Cloth.h"
#include "media/parts/Dolls.h"
#include "media/parts/Folk.h"
#include "media/parts/Gems.h"
#include "media/parts/Nameplate.h"
#include "media/parts/Motion.h"
#include "media/parts/Plants.h"
#include "media/parts/Sleeves.h"
#include "media/slots/games/slot_undravel/Symbols.h"

namespace art::slot_undravel {

// Draws four moving characters and the crown that the singer wears. Each character function paints
// one picture for a given phase: a Face fixes the head, and the same phase drives blinking,
// glances, cloth and props, so that they move together. Parts are added from back to front, so the
// order of the calls decides what hides what. Most coordinates are fixed numbers fitted to the
// face's centre, and moving a face means moving them as well.
constexpr Hue blackHair{0x585878, 0x202034, 0x0a0a14};

void crown(Figure& figure, Point foot, double size) {
    const auto at = [&](double x, double y) { return foot + Point{x, y} * size; };
    figure.add(matter::chased(metal::gold, 2), facet({at(-.4, 0), at(-.56, -.7), at(-.18, -.36), at(0, -1.04), at(.18, -.36), at(.56, -.7), at(.4, 0)}));
}

// The singer leans back in the dance. Her skirt swings to one side and her silk to the other.
void singer(Figure& figure, double phase) {
    const Face look{.centre = {82, 66}, .size = 22.5, .skin = 0xffe4d4, .blush = 0xf06878, .lips = 0xd01030, .iris = 0x503020, .lidColour = 0xd02858,
                    .eyeSize = .78, .closed = moment(phase, .25, .16), .smile = .8, .skull = Skull::slender, .nose = Nose::straight, .eyes = EyeCut::almond,
                    .chin = .16, .slant = .12, .brows = 1.2, .turn = glance(-.4, phase), .nod = -.06, .wing = 1.6, .rouge = .2};
    // One value moves the silk, hair, hems, sash and hairpin beads, with a different share or sign
    // for each, so that they sway in step without moving as one stiff piece.
    const double wave = 6 * swing(phase);
    const auto at = [&](double x, double y, bool sharp = false) { return LinePoint{x, y, sharp}; };
    // This silk is added first and therefore flies behind her; the second one, near the end of the
    // body, passes in front.
    flyingSilk(figure, {{124, 52}, {138, 26 + wave * .3}, {108, 8}, {74, 20 - wave * .3}, {44, 6 + wave * .3}, {14, 26}, {26 + wave * .5, 62},
                        {4, 92 - wave}}, 31, 0xf02c70);
    looseHair(figure, blob({at(56, 50), at(106, 48), at(112, 96), at(96, 150), at(64 + wave, 190, true), at(40 + wave, 206, true), at(44, 120)}),
              {36, 30, 76, 176}, blackHair);

    // The white underskirt, and the rose gown that has flown open over it.
    const Line under{at(30 + wave, 344, true), at(54, 362), at(78, 350), at(104, 366), at(122, 346, true)};
    Line skirt{at(60, 164, true), at(46, 240)};
    skirt.insert(skirt.end(), under.begin(), under.end());
    skirt.push_back(at(112, 240));
    skirt.push_back(at(96, 164, true));
    // A shoe.
    figure.add(matter::lacquered, blob({at(96, 356), at(122, 354), at(132, 364, true), at(100, 370, true)}), 0xe02c58);
    figure.add(matter::silk, blob(skirt), along({40, 0}, {126, 0}, {0xffffff, 0xf4ecff, 0xc0c8f0}),
               all({folds({80, 60}, .5, 320, 11, {0x7078b8, .35}, {0xffffff, .5}), drawn(curve(under), 0x28b898, 9), drawn(curve(under), 0xffe89c, 2)}));
    // Adds one half of the open gown. The hem must not be empty, as its first and last points also
    // set the ends of the colour gradient. lean moves the origin of the folds: 20 puts it at x =
    // 58 for the left half, -14 at x = 92 for the right.
    const auto panel = [&](const Line& hem, const Line& outline, const Tones& silk, double lean) {
        figure.add(matter::silk, blob(outline), along({hem.front().x, 200}, {hem.back().x, 300}, silk),
                   all({folds({78 - lean, 110}, 1.1, 290, 12, {0x780c38, .35}, {0xffd0e0, .45}), drawn(curve(hem), 0x28b898, 13),
                        drawn(curve(hem), 0xffe89c, 2.6)}));
    };
    const Line left{at(-2 + wave, 300, true), at(14 + wave, 322), at(34, 318), at(50, 338), at(62, 330, true)};
    // The outline runs down the outer edge, along the hem from left to right and back up the inner
    // edge. At the waist it ends at x = 80 while the right half starts at 78, so the halves
    // overlap there; at the hems they leave 62 to 96 open for the white skirt.
    Line leftGown{at(58, 160, true), at(36, 206), at(10 + wave * .5, 262)};
    leftGown.insert(leftGown.end(), left.begin(), left.end());
    leftGown.push_back(at(70, 250));
    leftGown.push_back(at(80, 160, true));
    panel(left, leftGown, {0xffb8cc, 0xf04c84, 0xc01c5c}, 20);
    const Line right{at(96, 318, true), at(112, 330), at(128 + wave, 312), at(146 + wave, 318, true)};
    // Here the inner edge comes first, since the hem is again listed from left to right and has to
    // join the outline without crossing it.
    Line rightGown{at(78, 160, true), at(92, 246)};
    rightGown.insert(rightGown.end(), right.begin(), right.end());
    rightGown.push_back(at(134 + wave * .5, 260));
    rightGown.push_back(at(112, 200));
    rightGown.push_back(at(98, 160, true));
    panel(right, rightGown, {0xff88ac, 0xd82c68, 0x901048}, -14);

    // The raised arm, the body bent like a bow, and the other arm in front of the body.
    figure.add(matter::silk, together({strand({{100, 122}, {118, 104}, {126, 78}}, 24, 22), disc({100, 122}, 12)}),
               along({96, 124}, {132, 74}, {0xe84880, 0xffa8c4}));
    figure.add(matter::skin, openHand({{125, 78}, -1.7, 27, look.skin, -1, .24}));
    neck(figure, look, 106, 18);
    figure.add(matter::silk, blob({at(50, 118), at(68, 102, true), at(84, 118), at(98, 102, true), at(112, 116), at(106, 136), at(98, 162, true),
            at(60, 162, true), at(54, 138)}),
               down(100, 162, {0xffa8c4, 0xe84078}), drawn(together({curve("67,100 85,121"), curve("99,100 85,121 66,150")}), 0x20a888, 6));
    figure.add(matter::silk, blob({at(58, 152), at(78, 156), at(99, 152), at(102, 178), at(80, 184), at(56, 178)}), 0x20a888,
               drawn(rungs("79,152 79,182", 60, 60, 2, .04), 0xffe070, 2));
    ribbon(figure, {{78, 180}, {72 + wave * .4, 230}, {84 + wave, 300}}, 11, 0x20a888);
    cabochon(figure, {79, 168}, 8, 8, 0x90f8c8, metal::gold);
    // This arm follows the bodice and sash, so it lies across them, whereas the raised one starts
    // behind the bodice.
    figure.add(matter::silk, together({strand({{54, 122}, {32, 148}, {44, 180}}, 25, 22), disc({54, 122}, 12)}),
               along({26, 112}, {56, 184}, {0xffc0d4, 0xe84880}));
    flyingSilk(figure, {{46, 176}, {24, 208}, {56 + wave, 238}, {108, 226 - wave}, {134, 258}, {112 + wave, 296}, {64, 300 - wave}, {30, 326}}, 33,
               0xf02c70, 3);
    {
        // The leaning lasts until the closing brace, so hair, face and jewels belong inside this
        // block and the body stays outside.
        const Leaning leaning(figure, look, .1);
        hairBun(figure, {82, 26}, 17, 14, blackHair);
        face(figure, look);
        partedHair(figure, look, blackHair);
        figure.mark(leaf(onHead(look, 0, -.86), onHead(look, 0, -.5), 2.2), 0xe02040);
        // Measures from the middle of the face in face sizes: on(0, -1.2) is {82, 39}, where the
        // crown stands. The jewels placed this way follow a change of the face's centre or size.
        const auto on = [&](double x, double y) { return look.centre + Point{x, y} * look.size; };
        beadString(figure, {on(-.96, -.72), on(-.5, -1.06), on(0, -1.18), on(.5, -1.06), on(.96, -.72)}, 2.6, {white});
        crown(figure, on(0, -1.2), look.size);
        cabochon(figure, on(0, -1.42), 3.6, 4.4, 0xf02850, metal::gold);
        for (const double side : {-1., 1.}) figure.add(matter::cast(metal::gold), wire({on(side * .6, -1.7), on(side * 1.5, -1.95)}, 3));
        // The beads hang from the end of the right hairpin. Their sway is given in face sizes, so
        // a wave of 6 moves the lower end by 6 * .01 * 22.5 = 1.35 units.
        beadString(figure, {on(1.5, -1.9), on(1.46 + wave * .01, -.5)}, 2.4, {0xffd050, white});
        blossom(figure, on(-.9, -1.14), 9, 0xf83870);
    }
}

void painter(Figure& figure, double phase) {
    const Face look{.centre = {68, 54}, .size = 27, .iris = 0x583820, .eyeSize = .88, .closed = moment(phase, .5, .3), .smile = .9,
                    .man = true, .turn = glance(.32, phase), .wry = .7};
    figure.add(matter::silk, together({leaf({46, 24}, {12, 60 + 5 * swing(phase)}, 6, 6), leaf({46, 24}, {24, 80}, 5, 4)}), 0x70b0f0);
    robe(figure, look, 118, {0x88c8ff, 0x3068c8}, white);
    {
        // The head's parts, with the cap, share this block; the brush, arm and name plate come
        // after it has ended.
        const LargeHead head(figure, look, 1.14, .45);
        ears(figure, look);
        face(figure, look);
        trimmedBeard(figure, look, hairHue::black);
        partedHair(figure, look, blackHair);
        figure.add(matter::silk, blob("39,31 | 42,14 50,3 | 86,3 | 94,14 97,31 | 68,25"), 0x3878d8, drawn(curve("38,28 68,22 98,28"), 0xffe080, 3));
        cabochon(figure, {68, 17}, 6, 5, 0x90f8c8, metal::gold);
    }
    // Handle and hairs are turned by the same angle about {120, 92}, close to the gripping hand,
    // so the brush stays in one piece. The angle is .2 when the swing is 0 and .45 when it is 1.
    const auto brush = [&](const Shape& shape) { return turned(shape, {120, 92}, .2 + .25 * swing(phase, 2)); };
    figure.add(matter::wood, brush(wire("120,110 120,46", 6)), 0xe8b860);
    figure.add(matter::fur, brush(blob("116,48 | 112,36 120,14 | 128,36 124,48 |")), down(14, 48, {0xe01838, 0xe01838, 0xfff8f0}));
    // The hand comes after the brush, so that its fingers close over the handle.
    holdingArm(figure, {98, 108}, {112, 120}, {119, 94}, 16, look.skin, 0x4888e0);
    nameplate(figure, "SCATTER", scatterViolet, metal::gold, {75, 120});
    figure.outline({0x101028, .95});
    figure.halo({75, 60}, 72, {{0, {0xfff0c0, .9}}, {1, {0xffd090, 0}}});
}

void matchmaker(Figure& figure, double phase) {
    const Face look{.centre = {68, 56}, .size = 28, .blush = 0xf86868, .lips = 0xc01838, .iris = 0x583820, .lidColour = 0x28a070, .eyeSize = .86,
                    .closed = moment(phase, .5, .4), .smile = .9, .jaw = 1.5, .slant = -.06, .brows = .7, .mouth = 1.05, .turn = glance(.22, phase)};
    // The bun is added before the robe and the head, and so sits behind them.
    hairBun(figure, {66, 14}, 23, 14, hairHue::grey);
    robe(figure, look, 131, {0x98e858, 0x30a038}, 0xe82848);
    {
        const LargeHead head(figure, look, 1.02, .2);
        face(figure, look);
        laughLines(figure, look, .6);
        partedHair(figure, look, hairHue::grey);
        figure.add(matter::silk, wire("42,36 68,27 94,36", 7), 0x30a038);
        pearl(figure, {68, 28}, 5);
        figure.mark(disc(onHead(look, .6, .8), 1.6), 0x402018);
        rose(figure, {32, 36}, 13, 0xf02848);
        for (const double x : {39., 97.}) bead(figure, {x, 76}, 4.4, 0x40e0a0);
    }
    // The fan's middle moves on a circle of radius 57 around the wrist. Stick, disc and heart all
    // use this point, so they stay joined while she waves.
    const Point fan = polar({117, 126}, -1.5 + .3 * swing(phase, 2), 57);
    figure.add(matter::wood, wire({{117, 122}, fan}, 4), 0x803018);
    figure.add(matter::silk, disc(fan, 24), 0xfff4e0, all({drawn(disc(fan, 23), 0xd89828, 3.4), painted(heart(fan, 12), 0xe82848)}));
    risingForearm(figure, {116, 127}, {119, 110}, 22, {0xb8f888, 0x58c040, 0x1c7828}, 0xe82848);
    // The fist goes over the lower end of the stick, which would otherwise seem to lie on top of
    // her fingers.
    figure.add(matter::skin, fist({{119, 109}, -1.5, 21, look.skin, -1}));
    figure.outline({0x101808, .95});
}

void storyteller(Figure& figure, double phase) {
    const Face look{.centre = {70, 52}, .size = 28, .skin = 0xf8c8a0, .iris = 0x584030, .lashes = 0x584840, .closed = .2, .smile = 1, .man = true,
                    .turn = .08};
    // Beard, moustache and eyebrows share one gradient from y = 30 to 128, so the hair darkens
    // evenly from the brows down to the tip of the beard.
    const Paint snow = down(30, 128, {0xffffff, 0xd8d8e4});
    robe(figure, look, 131, {0xc88048, 0x783820}, 0x381c10);
    // The tilt is .09 at phase 0, none at .25 and -.09 at .5, and it is back at .09 at phase 1, so
    // the movement repeats without a jump. The robe is already drawn and keeps still.
    const Leaning head(figure, look, .09 * std::cos(fullTurn * phase));
    ears(figure, look);
    face(figure, look);
    laughLines(figure, look, .6);
    figure.add(matter::silk, blob("40,32 | 46,14 70,7 94,14 100,32 | 70,27"), 0x702890, drawn(curve("40,30 70,25 100,30"), 0xffc848, 5));
    bead(figure, {70, 7}, 5, 0xe82838);
    figure.add(matter::fur, blob({{43, 62, corner}, {54, 76}, {70, 72}, {86, 76}, {97, 62, corner}, {100, 92}, {86, 114},
                                  {70 + 4 * swing(phase), 130, corner}, {54, 114}, {40, 92}}), snow, folds({70, 40}, 1, 95, 13, {0x8888a8, .35}, white));
    // The mouth is marked on top of the beard, which covers that part of the face. It opens with
    // pulse(phase, 3), the same beat that moves the clappers below.
    figure.mark(oval({70, 78}, 7, 3 + 3 * pulse(phase, 3)), 0x882030);
    // side mirrors the positions as well as the bend of each hair, so one line serves left and
    // right: the moustache ends at x = 44 and 96.
    for (const double side : {-1., 1.}) {
        figure.add(matter::fur, leaf({70, 70}, {70 + side * 26, 80}, 5, -side * 3), snow);
        figure.add(matter::fur, leaf({70 + side * 5, 41}, {70 + side * 30, 42 - 3 * pulse(phase)}, 4.4, -side * 3), snow);
        figure.add(matter::cast(metal::gold), ring({70 + side * 13, 53}, 11, 9.2));
    }
    // With open = 0 the angle is 0 and the first piece stands still; the second swings away from
    // it by .1 + .3 * pulse. Both turn about {125, 102}, near their lower ends, where the fist
    // holds them.
    for (const double open : {0., 1.})
        figure.add(matter::lacquer(2), turned(plate(120, 58, 11, 46, 3), {125, 102}, open * (.1 + .3 * pulse(phase, 3))), 0xe8b058);
    risingForearm(figure, {119, 127}, {123, 110}, 22, {0xe8a868, 0xa05c30, 0x583014}, 0xffd880);
    figure.add(matter::skin, fist({{123, 109}, -1.4, 22, look.skin, -1}));
    figure.outline({0x201010, .95});
}

}  // namespace art::slot_undravel
