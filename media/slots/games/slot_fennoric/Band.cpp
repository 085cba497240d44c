// The musicians of the ball.
#include "media/paint/Clay.h"
#include "media/parts/Cloth.h"
#include "media/parts/Eyes.h"
#include "media/parts/Gems.h"
#include "media/parts/Herons.h"
#include "media/parts/Nameplate.h"
#include "media/parts/Motion.h"
#include "media/parts/Wings.h"
#include "media/slots/games/slot_fennoric/Symbols.h"

namespace art::slot_fennoric {

// Draws a frog with a tuba, a heron, a cricket and a dragonfly as flat shapes laid over one
// another. Parts go into the Figure from back to front, so the order of calls decides what covers
// what, and outline comes last, once all parts are in. Movement is worked out afresh from phase,
// and nothing is kept between calls. bullfrog draws its head through frogsHead and adds neither
// name plate nor outline; tubaPlayer puts both on top of it.
void frogsHead(Figure& figure, Point mouth, double size, double puff, double blink) {
    // Shapes below are written around the mouth at size 1. They are scaled about the origin first
    // and moved afterwards; the other way round, the mouth's own position would be scaled too. At
    // size 1.6 and mouth 92,168, a point 31,1 lands on 141.6,169.6.
    const auto placed = [&](const Shape& shape) { return moved(scaled(shape, {0, 0}, size, size), mouth); };
    // Paints take figure coordinates, not the local ones of placed, so size and mouth are worked
    // in by hand. The range covers the head from the eye bumps, whose top is at -42, to the chin
    // at 23.
    const Paint skin = down(mouth.y - 44 * size, mouth.y + 22 * size, {0xa8f048, 0x58b828, 0x2c8828});
    figure.add(matter::wax, placed(together({oval({0, -3}, 40, 26), disc({-19, -28}, 14), disc({19, -28}, 14)})), skin,
               painted(placed(blob("-42,-2 | 0,8 42,-2 | 30,28 -30,28")), 0xfff4b0));
    for (const double side : {-1., 1.}) {
        // Puff both swells and colours the cheek: at 0 the radius is 8 and the mixing weight .4,
        // at 1 they are 13 and .9.
        figure.add(matter::wax, placed(disc({side * 31, 1}, 8 + 5 * puff)), mix(0xa8e048, 0xffa888, .4 + .5 * puff));
        const Point at = mouth + Point{side * 19, -29} * size;
        eyeIn(figure, {.centre = at + Point{-side, 1} * size, .radius = 7 * size, .bright = 0xffe060, .dark = 0xc87010, .lid = 0x78d038,
                       .pupil = .62, .closed = blink}, disc(at, 10 * size));
    }
    figure.mark(drawn(placed(curve("-25,0 0,8 25,0")), 0x184810, 2.2 * size));
    figure.mark(placed(together({disc({-5, -11}, 1.5), disc({5, -11}, 1.5)})), 0x184810);
}

void bullfrog(Figure& figure, double phase) {
    // One value drives bell and cheeks, so they swell together. The bell's upper corners and its
    // rim oval must widen alike: at 0 the corners stand at x 88 and 146, at 1 at 86 and 148, while
    // the oval grows from 30 to 32 on either side of 117.
    const double blow = pulse(phase, 2);
    const Matter brass = matter::cast(metal::gold);
    figure.add(matter::wax, together({oval({20, 112}, 17, 12, .5), oval({58, 98}, 40, 30)}), 0x48a828);
    figure.add(matter::silk, oval({58, 96}, 38, 29), 0xc82868, painted(facet("42,66 74,66 58,122"), white));
    figure.add(brass, strand("70,100 90,116 114,106 118,70 117,40", 10, 25));
    figure.add(brass, blob({{105, 56, corner}, {102, 36}, {88 - 2 * blow, 20, corner}, {146 + 2 * blow, 26, corner}, {132, 40}, {130, 58, corner}}));
    figure.add(brass, oval({117, 21}, 30 + 2 * blow, 13 + blow, .1));
    figure.mark(oval({117, 21}, 24 + 2 * blow, 8 + blow, .1), down(12, 30, {0x3c1c04, 0xb8741c}));
    frogsHead(figure, {52, 56}, 1.02, blow, moment(phase, .5, .3));
    bow(figure, {52, 82}, 11, 0x302040);
    figure.add(brass, wire("58,64 76,70 84,84 78,100", 5));
    // The valves take the counts 2, 3 and 4 in turn, so they do not move in step. The foot of each
    // stem stays at y 102 and its upper end alone moves.
    for (int valve = 0; valve < 3; valve++) {
        const double x = 88 + valve * 7, y = 72 + 3 * pulse(phase, 2 + valve);
        figure.add(matter::cast(metal::silver), together({wire({{x, y}, {x, 102}}, 5), oval({x, y - 2}, 3.6, 2.4)}));
    }
    figure.add(matter::silk, together({disc({30, 88}, 10), strand("30,88 42,116 76,106", 20, 14)}), along({20, 80}, {80, 120}, {0xff5c98, 0xa81c54}));
    figure.add(matter::silk, wire("77,100 79,111", 4.4), white);
    for (const double y : {88., 94., 100.}) figure.add(matter::wax, together({wire({{80, 105}, {98, y}}, 4.6), disc({99, y}, 3.6)}), 0x78d038);
}

void tubaPlayer(Figure& figure, double phase) {
    bullfrog(figure, phase);
    nameplate(figure, "WILD", wildGreen, metal::gold, {75, 119});
    figure.outline({0x102008, .95});
}

// The diva, a heron, on her highest note.
void singingHeron(Figure& figure, double phase) {
    // The colours are repeated in diva in Cheers.cpp, so a change to the bird belongs in both
    // places. The lift reaches 1, the value diva uses, when pulse is 1.
    heron(figure, {.plumes = {0xffffff, 0xc8d8ff, 0x6888d8}, .wing = {0xd0e8ff, 0x5888f0, 0x203890}, .beak = 0xffb828, .crest = 0x4868e0,
                   .lift = .86 + .14 * pulse(phase, 2),
                   .call = 1 - .5 * pulse(phase, 4)}, {{148, 2}, .96, 0, true});
    for (const char* row : {"40,76 50,83 60,81", "37,87 50,95 66,90"}) beadString(figure, row, 3.4, {0xffe0f0});
    // A tuft's turn and tint come from its own x, which gives variety without random numbers and
    // the same boa in each frame. For x 34 the remainder by 7 is 6, so the mixing weight is about
    // .86.
    for (const Point at : placesAlong("34,102 50,114 76,112 98,121 120,116", 8)) figure.add(matter::fur, star(at, 21, 11.5, 8, at.x), mix(0xff58a8, 0xffb0d8,
                                                                                                              std::fmod(at.x, 7) / 7));
    figure.outline({0x101838, .95});
}

// The cricket, with its fiddle under the chin and one leg kicked out.
void cricket(Figure& figure, double phase) {
    // This local name hides the function bow, which is why the neckwear further down is drawn with
    // art::bow.
    const double bow = 8 * swing(phase, 3), kick = 4 * pulse(phase, 2);
    // One gradient in figure coordinates serves the whole body, so the light runs on from limb to
    // limb instead of starting anew in each.
    const Paint shell = along({40, 10}, {90, 120}, {0xffe068, 0xe09828, 0x985014});
    // The feelers are not mirror images: the side term puts the left tip at 18,3 and the right one
    // at 106,9.
    for (const double side : {-1., 1.})
        figure.add(matter::horn, strand({{62 + side * 7, 26}, {62 + side * 20, 8}, {62 + side * 44, 6 + side * 3}}, 3.4, 1.4), 0xc88828);
    Clay(figure).mass(together({strand({{48, 92}, {22, 84}, {14, 92}}, 17, 9), strand({{14, 92}, {22, 112}, {16, 128}}, 8, 5), wire("16,129 4,130", 5)}),
                      .9).finish(matter::lacquered, filled(shell));
    // The hip stays put while the points beyond it rise by kick. The thigh ends and the shin
    // begins at the same knee point, 106,98 - kick; both must change together or the leg comes
    // apart.
    Clay(figure).mass(together({strand({{64, 96}, {92, 88 - kick}, {106, 98 - kick}}, 18, 9), strand({{106, 98 - kick}, {116, 116 - kick}, {132, 118 - kick}},
                                                                                                     8, 5), wire({{132, 118 - kick}, {140, 110 - kick}}, 5)}),
                                                                                                         .9)
        .finish(matter::lacquered, filled(shell));
    Clay(figure).mass(blob("46,58 60,52 76,58 80,84 70,108 54,112 42,104 40,80"), .8).finish(matter::lacquered, filled(shell));
    figure.add(matter::silk, blob("44,58 | 60,66 78,58 | 84,84 76,104 | 62,92 | 46,116 30,122 | 36,90"), along({34, 60}, {84, 110}, {0x40d8c8, 0x108078}),
               painted(facet("54,60 68,60 61,86"), white));
    art::bow(figure, {61, 64}, 9, 0xe83050);
    figure.add(matter::lacquered, together({oval({62, 38}, 23, 21), oval({62, 48}, 19, 13)}), shell);
    for (const double x : {52., 74.})
        eyeIn(figure, {.centre = {x + 2, 35}, .radius = 6.4, .bright = 0x70e060, .dark = 0x186820, .lid = 0xe09828, .closed = moment(phase, .5, .2)},
              oval({x, 34}, 9, 11));
    figure.mark(painted(blob("50,49 | 62,53 75,48 | 70,58 62,61 54,58"), 0x5a1810, painted(oval({62, 62}, 7, 4), 0xff8080)));
    // The fiddle is written lying along the x axis around the origin, then tilted and moved under
    // the chin. Body, neck and strings all pass through here and so stay aligned.
    const auto placed = [](const Shape& shape) { return moved(turned(shape, {0, 0}, -.32), {94, 56}); };
    // Half of the fiddle's body; the other half is made by a scale of -1 in y. The outline starts
    // and ends at y -.2, so the halves overlap by .4 along the axis and leave no seam.
    const Shape half = blob("-26,-.2 | -24,12 -12,16 -5,10 | 2,9 | 11,12 18,-.2 |");
    figure.add(matter::lacquered, placed(together({half, scaled(half, {0, 0}, 1, -1)})), along({70, 50}, {110, 70}, {0xff7848, 0xb02010}));
    figure.add(matter::lacquer(1), placed(together({wire("-4,0 38,0", 5), disc({42, -1}, 5), wire("-23,0 -16,0", 6)})), 0x301810);
    figure.mark(drawn(placed(together({curve("-20,-1.2 38,-1.2"), curve("-20,1.2 38,1.2")})), 0xfff0d0, .8));
    // The hand slides to and fro along one fixed direction. The stick and the arm are both built
    // from this point and follow it; the other arm, on the neck, does not move.
    const Point hand = Point{104, 88} + dial(.5, bow);
    figure.add(matter::wood, wire({hand, hand + Point{-14, -62}}, 3), 0xfff0c8);
    Clay(figure).mass(together({strand({{74, 72}, {90, 88}, hand}, 9, 6), disc(hand, 5.4)}), .9).finish(matter::lacquered, filled(shell));
    Clay(figure).mass(together({strand({{74, 64}, {104, 70}, {124, 46}}, 8, 6), disc({125, 45}, 5.4)}), .9).finish(matter::lacquered, filled(shell));
    figure.outline({0x281004, .95});
}

void dragonfly(Figure& figure, double) {
    const auto placed = [](const Shape& shape) { return turned(shape, {75, 64}, .35); };
    // Two wings are written out and mirrored, which makes four. Mirroring comes before the tilt,
    // because a pair tilted first would no longer match the slanted body.
    for (const Shape& wing : {blob("73,54 | 44,54 12,68 18,80 50,72"), blob("73,46 | 44,24 10,22 8,36 40,48")})
        for (const Shape& side : {placed(wing), placed(mirrored(wing))})
            figure.add(matter::glass, side, around({75, 52}, 72, {0xffffff, 0x98f0ff, 0xf098ff}), [&](cairo_t* c) {
                const Shape veins = together({curve("73,46 40,34 8,28"), curve("73,54 44,62 14,74"), rungs("73,46 40,34 8,28", 24, 24, 6),
                                              rungs("73,54 44,62 14,74", 22, 22, 6)});
                drawn(placed(together({veins, mirrored(veins)})), {0x3858b0, .5}, 1)(c);
            });
    // Counting down lays the tail's end first, so each segment overlaps the one beyond it. The
    // square of i bends the tail: segment 6 sits at x 79.32, y 124.4 with a half-width of 4.3,
    // segment 0 at 75,68 with 7.
    for (int i = 6; i >= 0; i--) figure.add(matter::gem, placed(oval({75 + i * i * .12, 68. + i * 9.4}, 7 - i * .45, 7)), i % 2 ? 0x18c8e8 : 0x2868f0);
    figure.add(matter::gem, placed(oval({75, 49}, 11, 16)), 0x18d8a8);
    figure.add(matter::gem, placed(oval({75, 29}, 11, 9)), 0x18b8d8);
    for (const double x : {67., 83.}) {
        figure.add(matter::gem, placed(disc({x, 23}, 8)), 0xf8fcff);
        // The pupils are drawn 15 percent towards the middle, from 67 to 68.2 and from 83 to 81.8.
        figure.mark(placed(disc({lerp(x, 75, .15), 24}, 4)), 0x101838);
    }
    figure.outline({0x0c1438, .95});
}

}  // namespace art::slot_fennoric
