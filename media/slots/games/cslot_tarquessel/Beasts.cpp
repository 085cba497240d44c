// Four symbols: an iron robin, a badger of moss, an otter of water, and a young griffin.
#include "media/paint/Clay.h"
#include "media/parts/Cheering.h"
#include "media/parts/Eyes.h"
#include "media/parts/Fittings.h"
#include "media/parts/Fur.h"
#include "media/parts/Motion.h"
#include "media/parts/Scales.h"
#include "media/parts/Water.h"
#include "media/slots/games/cslot_tarquessel/Symbols.h"

namespace art::cslot_tarquessel {

// Draws the bird from back to front: legs, tail, body, wing, and the head last. Two helpers carry
// the movement, one for the hop and one for the hop with a turn of the head.
void ironRobin(Figure& figure, double phase) {
    figure.view({-10, -11}, 170);
    const double hop = 5 * pulse(phase, 2), cock = .16 * swing(phase);
    const auto hops = [&](const Shape& shape) { return moved(shape, {0, -hop}); };
    // The head is turned about the neck first and lifted afterwards. The other way round, the hop
    // would shift it off its point of rotation.
    const auto nods = [&](const Shape& shape) { return hops(turned(shape, {64, 60}, cock)); };
    // Only the upper ends of the legs rise with the hop. The claws stay on the ground, so the legs
    // stretch.
    for (const double x : {62., 84.})
        figure.add(matter::cast(metal::steel), together({wire({{x, 104 - hop}, {x - 2, 126}}, 4), wire({{x - 13, 129}, {x - 2, 125}, {x + 9, 129}}, 4)}));
    // Four feathers start from one point and end at 70, 83, 96 and 109, which opens the tail like
    // a fan.
    for (int i = 0; i < 4; ++i)
        figure.add(matter::forged(metal::steel, 2), hops(strand({{100, 84}, {122. + 3 * i, 78. + 7 * i}, {144, 70. + 13 * i}}, 9, 12)), 0x8c9cb8);
    figure.add(matter::forged(metal::steel, 9), hops(blob("34,62 50,40 84,42 112,66 116,88 96,108 62,110 38,92")), 0xa8b8d0);
    figure.add(matter::enamel, hops(blob("32,64 44,52 66,60 76,84 66,108 46,100 34,84")), around({46, 74}, 44, {0xffa048, 0xf03c1c, 0x98100c}));
    // A rivet is given by a point and not by a shape, so the hop is subtracted by hand.
    for (const Point at : Line{"52,66 60,76 62,90 56,100"}) rivet(figure, at - Point{0, hop}, 2.6, metal::gold);
    // Counts down, so the lowest feather is painted first and each higher one overlaps it. The
    // middle one is darker to keep them apart.
    for (int i = 2; i >= 0; --i)
        figure.add(matter::chased(metal::steel, 3),
                   hops(blob({{76, 62. + 9 * i, corner}, {104, 64. + 8 * i}, {126. - 4 * i, 82. + 8 * i, corner}, {96, 84. + 8 * i},
                              {78, 78. + 9 * i}})), i == 1 ? 0x7c90b4 : 0xc4d0e4);
    figure.add(matter::forged(metal::steel, 7), nods(disc({58, 38}, 29)), 0xb4c4dc);
    figure.add(matter::enamel, nods(blob("30,40 42,26 62,34 70,52 56,66 36,60")), 0xf8582c);
    figure.add(matter::chased(metal::gold, 3), nods(facet("34,36 10,44 34,51")));
    figure.add(matter::cast(metal::gold), nods(together({ring({54, 34}, 12, 8.4), disc({78, 22}, 4)})));
    // The eye takes a centre and can't go through the head's helper, so the turn is worked out
    // here. It lies 10 left of and 26 above the neck's point; for a small angle, turning moves it
    // by 26 and -10 times the angle. At .16 this is about 4.2 to the right and 1.6 up.
    roundEye(figure, {.centre = Point{54, 34 - hop} + Point{26, -10} * cock, .radius = 8.4, .bright = 0x7cf0ff, .dark = 0x0c5c9c,
                      .lid = 0x8c9cb8, .closed = moment(phase, .5, .2)});
    figure.add(matter::cast(metal::gold), nods(ring({84, 14}, 9, 4)));
    figure.outline({0x141a2c, .95});
}

static void mushroom(Figure& figure, Point foot, double size, Colour cap) {
    // The mushroom is drawn with its foot at 0, 0, then scaled and then moved. Scaling after the
    // move would shift the foot as well.
    const auto laid = [&](const Shape& shape) { return moved(scaled(shape, {0, 0}, size, size), foot); };
    figure.add(matter::wax, laid(blob("-6,0 | 6,0 | 5,-18 -5,-18 |")), 0xfff0d8);
    figure.add(matter::lacquered, laid(blob("-18,-14 | -14,-28 0,-36 14,-28 18,-14 | 0,-18")), cap,
               painted(laid(together({disc({-7, -24}, 3.4), disc({4, -29}, 2.8), disc({9, -21}, 2.4)})), white));
}

static void badgersHead(Figure& figure, double phase, double laugh) {
    // The head is drawn in a view of its own, which the call at the end of this function gives up
    // again.
    figure.view({-12, -4}, 174);
    const double sniff = 1.6 * swing(phase, 3);
    constexpr std::uint32_t night = 0x242c3a;
    for (const double side : {-1., 1.}) {
        // The ears come before the skull, which covers their lower part.
        figure.add(matter::fur, disc({75 + side * 43, 33}, 14), night);
        figure.add(matter::fur, oval({75 + side * 43, 33}, 8, 8.6), 0xf0e8e4);
    }
    const Shape head = blob("75,15 101,20 120,38 130,62 | 127,68 143,82 | 130,86 136,99 | 118,103 100,117 75,124 50,117 32,103 | 14,99 20,86 | "
                            "7,82 23,68 | 20,62 30,38 49,20");
    // The swelling round 75, 100 raises the muzzle out of the flat skull. The hairs point away
    // from a spot near the nose, as fur grows on a face.
    Clay(figure).mass(head, .7).swell(oval({75, 100}, 25, 19), 12)
        .finish(matter::fur, all({filled(around({64, 44}, 96, {0xffffff, 0xf0eef2, 0xb4b8c8})),
                                  hairs(700, {8, 14}, {142, 124}, {.colours = {0xffffff, 0xa8b0c0}, .length = 7, .direction = awayFrom({75, 92})})}));
    for (const double side : {-1., 1.}) {
        // Counts x from the middle of the face, so one list of points serves both sides: 34
        // becomes 109 on the right and 41 on the left.
        const auto at = [&](double x, double y, bool sharp = false) { return LinePoint(75 + side * x, y, sharp); };
        figure.add(matter::fur, blob({at(15, 95, corner), at(13, 72), at(12, 46), at(20, 24), at(34, 22), at(44, 38), at(45, 58), at(34, 76)}),
                   down(20, 96, {0x48526a, night}), hairs(160, {20, 16}, {130, 98}, {.colours = {0x68748c, 0x10141c}, .direction = awayFrom({75, 100})}));
        livelyEye(figure, {75 + side * 27, 57}, 13, 0xe08a20, night, {-side * .12, .05}, moment(phase, .5, .25) * .9);
    }
    // The mouth is never quite shut: a laugh of .5 opens it by .625 and one of 1 by .9.
    laughingMouth(figure, {75, 106}, 19, .35 + .55 * laugh);
    // All points of the nose, and the shine on it, move by the same sniff, so the nose keeps its
    // shape.
    figure.add(matter::lacquered, blob({{59, 91 + sniff}, {75, 84 + sniff}, {91, 91 + sniff}, {84, 102 + sniff}, {75, 105 + sniff}, {66, 102 + sniff}}),
               0x242430);
    figure.shine({69, 91 + sniff}, 4, {0xffffff, .7});
    figure.add(matter::leaf, blob("50,24 54,12 64,13 70,4 80,8 88,5 94,13 102,15 101,25 88,21 75,24 62,21"), down(4, 26, {0xa8e868, 0x3c8c30}));
    figure.view();
}

// All strokes and curves are measured from the area's width or height, so the basket can be drawn
// at another size.
static void wickerBasket(Figure& figure, const Area& at) {
    const double x = at.x, right = at.x + at.w, foot = at.y + at.h;
    figure.add(matter::wood, blob({{x, at.y, corner}, {x + at.w / 2, at.y + at.h * .12}, {right, at.y, corner}, {right - at.w * .1, foot, corner},
                                   {x + at.w * .1, foot, corner}}),
               down(at.y, foot, {0xf8c070, 0x9c6020}), [&](cairo_t* c) {
        const double row = at.w * .085;
        // Each row starts one stroke further left than the row before or after it, and the gaps
        // lie as in wickerwork. Both loop variables are double because they share one declaration,
        // hence fmod and not %.
        for (double y = at.y + row * .4, n = 0; y < foot; y += row, n++)
            for (double from = x - std::fmod(n, 2.) * row; from < right; from += row * 2) drawn(curve({{from, y}, {from + row, y + row * .4}, {from + row * 2,
                                                                                                              y}}), {0x582c0c, .7}, row * .26)(c);
    });
    // The rim is painted last and reaches 2 beyond the basket on both sides, to cover the upper
    // ends of the weave.
    figure.add(matter::wood, strand({{x - 2, at.y}, {x + at.w / 2, at.y + at.h * .12}, {right + 2, at.y}}, at.w * .07, at.w * .07), 0xffd088);
}

static Beast badger(Point neck, double size) {
    // The hairs fill a box measured from the neck. For a neck at 78, 90 and a size of 27 it goes
    // from 24, 63 to 132, 198, and the same heights bound the coat's shading.
    const Point from = neck - Point{size * 2, size}, to = neck + Point{size * 2, size * 4};
    // The number of hairs grows with the size, to 756 at 27. Their direction of 1.5 is almost a
    // right angle, so they hang nearly straight.
    return {.neck = neck, .size = size, .coat = down(from.y, to.y, {0xa8b4c8, 0x68748a, 0x343c4c}),
            .markings = hairs(int(28 * size), from, to, {.colours = {0xd0dae8, 0x2c3440}, .length = size * .26, .thickness = .5,
                                                         .direction = [](Point) { return 1.5; }}),
            .belly = 0xf4f0f0, .pads = 0xf0a8a0};
}

// The badger sits, throws his finest mushroom, and hugs a basket with more mushrooms.
void badgerWithBasket(Figure& figure, double phase) {
    const double toss = pulse(phase, 2);
    const Beast him = badger({78, 90}, 27);
    // The trunk gets its own figure so it can be clipped alone. The light is copied, or it could
    // be lit differently from the rest of the badger.
    Figure trunk(figure.canvas);
    trunk.light = figure.light;
    beastTrunk(trunk, him, 160);
    // The lower part of the badger's trunk, on which he sits, is cut off.
    clipped(plate(0, 0, 170, 126), [&](cairo_t* c) { trunk.canvas.put(c); })(figure.canvas);
    raisedPaw(figure, him, -1, {-1.85, -.1}, {-1.95, -1.02 - .2 * toss});
    // The head is drawn on a picture of 150 by 150, then made smaller and tilted as a whole, so
    // badgersHead() needs to know nothing of the body.
    pasted(figure, {150, 150}, {80, 60 - 2 * toss}, .86, [&](Figure& head) { badgersHead(head, phase, .5 + .5 * toss); }, .06 * swing(phase));
    // The feet, at 121 to 123, are inside the basket, which begins at 112 and is painted next, so
    // only the upper parts look out.
    for (const auto& [foot, size, cap] : {std::tuple{Point{62, 121}, .7, 0xffa028u}, {{100, 121}, .7, 0xf04030u}, {{81, 123}, .8, 0xf04030u}})
        mushroom(figure, foot, size, cap);
    wickerBasket(figure, {44, 112, 74, 20});
    raisedPaw(figure, him, 1, {1.8, .6}, {.96, .92});
    for (const double side : {-1., 1.}) {
        const Point sole{81 + side * 45, 121};
        std::vector<Shape> foot{oval(sole, 12, 11)}, pads{oval(sole + Point{0, 3}, 6.4, 4.6)};
        for (const double toe : {-.7, 0., .7}) {
            // Toes and sole are joined into one shape, so the fur's shading runs over the whole
            // foot without seams. The pads sit slightly nearer to the sole than the toes.
            foot.push_back(disc(sole + dial(toe, 10), 5));
            pads.push_back(disc(sole + dial(toe, 9.4), 2.4));
        }
        figure.add(matter::fur, together(std::move(foot)), down(106, 132, {0x7c8aa0, 0x39425a}));
        figure.mark(together(std::move(pads)), him.pads);
    }
    // Flies up from 50 to 36 at full toss. It is painted last, so it lies over the raised paw.
    mushroom(figure, {24, 50 - 14 * toss}, .72, 0xf04030);
}

void mossBadger(Figure& figure, double phase) {
    badgerWithBasket(figure, phase);
    figure.outline({0x10141c, .95});
}

// An otter on its back in its own wave, hugging a fish.
void waterOtter(Figure& figure, double phase) {
    // The wave and the body share the rhythm of two swings in a phase. The water moves up and down
    // by 3, while the otter rolls by .05 about 75, 90.
    const double ripple = 3 * swing(phase, 2), roll = .05 * swing(phase, 2);
    const Tones water{0xf0ffff, 0x68d4ff, 0x1c7ce8, 0x103c98};
    const auto rolls = [&](const Shape& shape) { return turned(shape, {75, 90}, roll); };
    // Neighbouring points of the surface take the ripple with opposite signs or not at all, so the
    // wave rocks and doesn't rise as a whole.
    figure.add(matter::glass, blob({{3, 120}, {6, 106 + ripple}, {30, 100}, {60, 108 - ripple}, {96, 100 + ripple}, {130, 108}, {146, 102 - ripple},
                                    {146, 118}, {130, 128}, {104, 124}, {76, 131}, {46, 125}, {20, 129}}), down(96, 134, {0x98f0ff, 0x1868d0}));
    figure.add(matter::glass, rolls(strand("112,92 132,84 142,66 134,52", 20, 8)), down(50, 100, water));
    Clay(figure).mass(rolls(blob("40,70 64,58 96,64 118,82 120,104 96,116 60,114 38,98")), .8).finish(matter::glass,
                                                                                                      all({filled(along({50, 60}, {110, 118}, water)),
                                                                                                                           dab({80, 84}, 34, 20, 0xd8f8ff),
                                                                                                           dab({80, 84}, 26, 14, 0xe8fcff)}));
    for (const double x : {100., 118.}) figure.add(matter::glass, rolls(oval({x, 74 - (x - 100) * .1}, 10, 7.4, -.7)), 0x48b4f8,
                                                   painted(rolls(oval({x + 2, 71}, 4, 3, -.7)), 0x1860c0));
    // The fish wriggles about its own middle, twice as fast as the water, and is then rolled with
    // the otter. This keeps it in his arms.
    const auto fish = [&](const Shape& shape) { return rolls(turned(shape, {78, 76}, .1 * swing(phase, 4))); };
    figure.add(matter::wax, fish(blob("50,72 | 62,60 84,58 102,68 | 116,56 | 114,82 | 102,74 84,86 62,86 |")), down(56, 88, {0xffe070, 0xff8820, 0xd84010}),
               scales({62, 58}, {104, 86}, 6, 0, [](Point at) { return mix(0xffd860, 0xf06018, (at.y - 58) / 28); }));
    figure.mark(fish(together({disc({60, 70}, 3), curve("68,62 72,72 68,84")})), 0x401804);
    // The arms are painted after the fish, and so lie over it.
    for (const double side : {-1., 1.}) figure.add(matter::glass, rolls(strand({{52 + side * 4, 90}, {70 + side * 6, 92}, {80 + side * 12, 78}}, 13, 11)),
                                                   0x38a0f0);
    Clay(figure).mass(rolls(blob("36,28 56,26 70,42 70,62 56,78 34,80 16,68 12,48 20,34")), .85).finish(matter::glass, filled(around({32, 38}, 60, water)));
    for (const Point at : Line("18,36 58,26")) figure.add(matter::glass, rolls(disc(at, 7.4)), 0x48b4f8);
    figure.add(matter::glass, rolls(together({oval({36, 64}, 12, 9), oval({52, 62}, 12, 9)})), 0xd0f8ff);
    // The right eye is 2.2 higher than the left, because the head lies at a slant.
    for (const double x : {30., 52.})
        eyeIn(figure, {.centre = {x + 1, 46 - (x - 30) * .1}, .radius = 6, .bright = 0x6c4820, .dark = 0x1c0c08, .lid = 0x3c9cec, .pupil = .62,
                       .closed = moment(phase, .5, .25)},
              rolls(oval({x, 45 - (x - 30) * .1}, 8, 9)));
    figure.add(matter::lacquered, rolls(blob("37,54 43,52 50,53 46,59 43,61 40,59")), 0x10305c);
    figure.mark(painted(rolls(blob("36,65 | 44,67 52,64 | 48,74 42,75")), 0x103070, painted(rolls(oval({44, 75}, 5, 4)), 0xff90a0)));
    // The foam uses the ripple with the same sign as the wave's edge near it, plus on the far left
    // and minus on the far right, so it rides on the water. It comes after the body, which seems
    // to lie in the wave.
    foam(figure, {{6, 108 + ripple}, {30, 102}, {52, 112}}, 7, 2);
    foam(figure, {{98, 112}, {122, 106}, {144, 102 - ripple}}, 7, 5);
    figure.outline({0x081c50, .95});
}

// A young griffin: half eagle, half lion.
void griffinCub(Figure& figure, double phase) {
    // The call stays between .5 and 1 as the pulse goes from 0 to 1, so the beak is at least half
    // open.
    const double flap = .12 * swing(phase, 2), call = .5 + .5 * pulse(phase, 2);
    // The wings and then the tail come before the trunk, which hides where they begin.
    for (const double side : {-1., 1.})
        raisedWing(figure, {75 + side * 20, 96}, side, 74, {Hue{0xffc860, 0xe07818, 0x8c3c08}, Hue{0xffe898, 0xffb038, 0xb05c10}, Hue{0xffffff, 0xffe8b0, 0xd09038}},
                   1.3 + flap);
    const Beast him{.neck = {75, 94}, .size = 22, .coat = down(80, 140, {0xffdc88, 0xe8982c}), .belly = 0xfff4d0, .pads = 0xc86838};
    figure.add(matter::fur, strand("96,126 118,130 130,118 126,102", 9, 7), him.coat);
    figure.add(matter::fur, leaf({126, 108}, {124, 86}, 7), 0xb85818);
    beastTrunk(figure, him, 150);
    for (const double side : {-1., 1.}) figure.add(matter::fur, oval({75 + side * 20, 127}, 15, 7.4, side * .1), 0xffe8b0);
    // The crest is painted before the head, so the roots of its three feathers disappear under it.
    for (const double turn : {-.5, 0., .5}) figure.add(matter::feather, leaf({75, 28}, Point{75, 28} + dial(turn, 30), 8), down(-2, 30, {0xffb038, 0xfff0c0}));
    Clay(figure).mass(blob("75,16 97,21 111,40 110,60 | 121,72 106,76 | 106,88 92,88 | 75,97 58,88 44,88 | 44,76 29,72 | 40,60 39,40 53,21"), .75)
        .finish(matter::feather, all({filled(down(16, 97, {0xffffff, 0xfff4dc, 0xf0b050})),
                                      hairs(300, {28, 16}, {122, 97}, {.colours = {0xffffff, 0xd08830}, .length = 8, .thickness = .8, .direction = awayFrom({75, 50})})}));
    // Every distance from the middle is multiplied by side, the gaze and the bend of the brows
    // too, so the face is symmetrical.
    for (const double side : {-1., 1.}) {
        livelyEye(figure, {75 + side * 20, 51}, 12.4, 0x18b088, 0xe8a040, {-side * .14, .06}, moment(phase, .5, .2) * .9);
        figure.add(matter::feather, leaf({75 + side * 9, 36}, {75 + side * 38, 33}, 4.2, side * 5), 0xb85c14);
    }
    // Only the lower beak moves. Its upper corners are fixed at 72, and its tip drops by 6 times
    // the call, from 91 to 94.
    figure.add(matter::horn, blob({{63, 72, corner}, {87, 72, corner}, {83, 82 + 6 * call}, {75, 88 + 6 * call}, {67, 82 + 6 * call}}), 0xc86808);
    // The mouth opens by 5 where the beak opens by 6, so a rim of horn remains below the red.
    figure.mark(blob({{65, 72, corner}, {85, 72, corner}, {80, 80 + 5 * call}, {70, 80 + 5 * call}}), 0x9c1c2c);
    // The upper beak is painted over the lower one and the mouth, and hides their straight upper
    // edge.
    figure.add(matter::horn, blob("75,54 | 89,61 92,73 | 81,75 75,86 69,75 58,73 | 61,61 |"), down(54, 86, {0xffe060, 0xf08808}));
    figure.mark(together({oval({69, 65}, 1.8, 2.6), oval({81, 65}, 1.8, 2.6)}), 0x7c3c08);
    // The waving paw comes after the head, so nothing of the griffin covers it.
    raisedPaw(figure, him, 1, {1.9, .8}, {1.75, -.3});
    figure.outline({0x34180a, .95});
}

}  // namespace art::cslot_tarquessel
