// The small dragon of the yard, and a dragon's egg.
#include "media/parts/Cheering.h"
#include "media/parts/Eyes.h"
#include "media/parts/Nameplate.h"
#include "media/parts/Motion.h"
#include "media/parts/Scales.h"
#include "media/slots/games/cslot_tarquessel/Symbols.h"

namespace art::cslot_tarquessel {

// Head, body and limbs of both dragons in these drawings take their hide from these three tones,
// so a change here recolours them together and the joints between parts keep matching.
const Tones jade{0xb0ffd8, 0x2fc890, 0x0c6c54};

// Draws the head round the middle line x = 75: paired parts run through the loop with side -1 and
// 1, so ears at 43 and 107 come from one number. Both dragons share it, the cub with the running
// phase and the flying one with a fixed phase.
static void dragonsHead(Figure& figure, double phase) {
    // One wave moves ear tips and whiskers together. A whisker's middle takes +wave and its end
    // -wave, so it bends instead of shifting as a whole.
    const double wave = 3 * swing(phase, 2);
    for (const double side : {-1., 1.}) {
        figure.add(matter::horn, strand({{75 + side * 16, 22}, {75 + side * 26, 12}, {75 + side * 27, 3}}, 8, 2.4), 0xffd45c);
        figure.add(matter::hide, leaf({75 + side * 32, 46}, {75 + side * 58, 36 + wave}, 8, side * 3), 0x1ca878);
    }
    figure.add(matter::hide, blob("75,12 98,18 110,38 104,58 92,68 75,74 58,68 46,58 40,38 52,18"), around({66, 28}, 60, jade));
    // The middle spike reaches up to y 3, its neighbours to 7. They come after the skull and so
    // stand on top of it.
    for (const double x : {63., 75., 87.}) figure.add(matter::horn, leaf({x, 20}, {x, x == 75 ? 3. : 7}, 5), 0xff8a30);
    figure.add(matter::hide, oval({75, 58}, 25, 15), down(44, 74, {0xd8ffe8, 0x62dca8}));
    for (const double side : {-1., 1.}) {
        roundEye(figure, {.centre = {75 + side * 18, 39}, .radius = 10.5, .bright = 0xffe050, .dark = 0xe07008, .lid = 0x1c9870,
                          .closed = moment(phase, .5, .2)});
        figure.mark(oval({75 + side * 8, 54}, 2.4, 3.2), 0x0a4434);
        figure.add(matter::cast(metal::gold), strand({{75 + side * 22, 60}, {75 + side * 40, 62 + wave}, {75 + side * 52, 54 - wave}}, 3, 1));
    }
    figure.mark(drawn(curve("58,62 66,67 75,65 84,67 92,62"), 0x0a4434, 2.4));
    figure.add(matter::porcelain, together({facet("64,66 70,67 67,73"), facet("80,67 86,66 83,73")}), white);
}

// Builds the cub from back to front: wings, body, belly plate, then the head, which has to come
// last because it overlaps the shoulders.
static void dragonCub(Figure& figure, double phase) {
    const double lift = .14 * swing(phase, 3);
    // The scale colour follows the height: y 0 gives the light green, 65 the half-way mix, 130 the
    // dark one. The clamp keeps the share within 0 to 1 for places outside that range.
    const auto plates = scales({10, 10}, {150, 130}, 8, 1.2, [](Point at) { return mix(0x74f0bc, 0x128060, std::clamp(at.y / 130, 0., 1.)); });
    for (const double side : {-1., 1.}) {  // tiny wings
        const Point root{75 + side * 26, 70};
        // Multiplying the angle by side turns the two wings in opposite senses about their own
        // roots, at x 49 and 101, so both rise and fall together.
        const auto flaps = [&](const Shape& shape) { return turned(shape, root, side * lift); };
        figure.add(matter::petal, flaps(blob({{root.x, root.y, corner}, {root.x + side * 22, root.y - 34},
            {root.x + side * 44, root.y - 40, corner}, {root.x + side * 36, root.y - 18, corner}, {root.x + side * 42, root.y - 2, corner},
            {root.x + side * 24, root.y + 4, corner}})), along(root, root + Point{side * 40, -30}, {0xe85820, 0xffc850}));
        // The wing's bone goes through the same turn as its skin. Without it, the bone would come
        // away from the upper edge when the wing beats.
        figure.add(matter::hide, flaps(strand({root, root + Point{side * 22, -32}, root + Point{side * 44, -41}}, 7, 3)), 0x1c9870);
    }
    figure.add(matter::hide, blob("46,72 | 36,92 44,112 | 106,112 | 114,92 104,72 |"), down(70, 112, jade), plates);
    figure.add(matter::horn, blob("62,80 | 58,96 64,112 | 86,112 | 92,96 88,80 |"), 0xffe8a0,
               drawn(together({curve("60,88 75,91 90,88"), curve("59,97 75,100 91,97"), curve("61,106 75,109 89,106")}), {0x9c6418, .7}, 1.6));
    dragonsHead(figure, phase);
}

// The outline is asked for after the cub and the nameplate, when the whole symbol is on the
// figure.
void smallDragon(Figure& figure, double phase) {
    dragonCub(figure, phase);
    nameplate(figure, "WILD", wildGreen, metal::gold);
    figure.outline({0x04241c, .95});
}

// The same dragon with grown wings. He carries his first pearl.
void flyingDragon(Figure& figure) {
    // Tail, legs, body and arms share this one gradient in figure coordinates, so overlapping
    // parts have the same colour at the same height and show no seam.
    const Paint hide = down(120, 300, jade);
    const auto plates = scales({120, 150}, {300, 320}, 12, 1.2, [](Point at) { return mix(0x74f0bc, 0x128060, std::clamp((at.y - 150) / 130, 0., 1.)); });
    figure.view({0, 30}, 300);
    // Skin and bands use the same line and the same widths, 46 at the body down to 9 at the tuft,
    // so the bands narrow with the tail.
    const Line tail = "216,232 244,286 206,306 164,286 158,252";
    figure.add(matter::hide, strand(tail, 46, 9), hide, drawn(rungs(tail, 46, 10, 14, .3), {0x0c5c48, .5}, 2));
    for (const double turn : {-.7, 0., .7}) figure.add(matter::silk, leaf({158, 256}, Point{158, 256} + dial(turn - .1, 34), 8), 0xff8030);
    for (const double side : {-1., 1.}) {
        // Mirrors about x = 218, so one list of numbers serves both halves: x 14 becomes 204 on
        // the left and 232 on the right.
        const auto at = [&](double x, double y, bool sharp = false) { return LinePoint(218 + side * x, y, sharp); };
        const Shape wing = blob({at(14, 196, corner), at(40, 144), at(78, 104, corner), at(82, 134), at(92, 160, corner), at(76, 168), at(72, 192, corner),
                                 at(54, 192), at(44, 214, corner)});
        figure.add(matter::petal, wing, along(at(14, 200), at(90, 110), {0xe04818, 0xff9830, 0xffe070}),
                   drawn(together({curve({at(20, 190), at(92, 160)}), curve({at(20, 190), at(72, 192)})}), {0xa83010, .7}, 3));
        figure.add(matter::hide, strand({at(14, 196), at(42, 144), at(80, 103)}, 13, 5), 0x1c9870);
        figure.add(matter::hide, together({strand({at(18, 236), at(38, 258), at(26, 276)}, 34, 18), oval(at(30, 280), 19, 10)}), hide, plates);
        // The claws spread towards their tips: the bases lie at 19, 30 and 41, the tips at 17.7,
        // 32 and 46.3.
        for (const double claw : {-11., 0., 11.}) figure.add(matter::horn, leaf(at(30 + claw, 280), at(32 + claw * 1.3, 292), 4), 0xfff0c0);
    }
    // The body follows the tail, wings and legs, so that it hides the ends where they join it.
    figure.add(matter::hide, blob("196,164 240,164 258,206 250,250 218,264 186,250 178,206"), hide, plates);
    figure.add(matter::horn, blob("204,170 232,170 242,208 236,246 218,256 200,246 194,208"), 0xffe8a0,
               drawn(together({curve("194,196 218,203 242,196"), curve("192,214 218,221 244,214"), curve("195,232 218,239 241,232")}), {0x9c6418, .7}, 2.4));
    zoomed(figure, {75, 70}, {218, 172}, 1.44, [](Figure& it) { dragonsHead(it, .1); });
    // The pearl goes on before the arms, so the hands close over its rim. Each hand's centre is
    // about 22.5 from the pearl's centre, just outside its radius of 21, and the hand's own radius
    // of 10 reaches in.
    figure.add(matter::pearl, disc({218, 218}, 21), around({211, 210}, 30, {0xffffff, 0xd8f0ff, 0xb898f0}));
    for (const double side : {-1., 1.}) {
        const Line arm{{218 + side * 34, 190}, {218 + side * 46, 222}, {218 + side * 19, 230}};
        figure.add(matter::hide, together({strand(arm, 21, 14), disc(arm.back(), 10)}), hide);
        // The claws point inwards at the pearl: the right hand fans about pi, the left one about
        // 0.
        for (const double claw : {-.6, 0., .6}) figure.add(matter::horn, leaf(arm.back(), polar(arm.back(), (side > 0 ? pi : 0) + claw, 17), 3.4), 0xfff0c0);
    }
    figure.view();
}

// The egg rocks on its lowest point, {75, 104}, above a nest that stays still. Whatever is painted
// on the shell must go through rocked as well, as the crack does, or it would slide over the egg.
void dragonEgg(Figure& figure, double phase) {
    const double rock = .09 * swing(phase, 3);
    const auto rocked = [&](const Shape& shape) { return turned(shape, {75, 104}, rock); };
    const Shape egg = rocked(blob("75,4 98,20 111,52 108,84 75,104 42,84 39,52 52,20"));
    // Nine straws fan out from {75, 108}, their tips running from x 15 to 135. The remainder by 3
    // sets the tips at heights 88, 86 and 84 in turn, so the nest's edge looks uneven.
    for (int i = 0; i < 9; ++i)
        figure.add(matter::leaf, strand({{75, 108}, {75. + (i - 4) * 9, 98}, {75. + (i - 4) * 15, 88 - 2. * (i % 3)}}, 8, 2), i % 2 ? 0xe8b850 : 0xb87820);
    figure.add(matter::porcelain, egg, around({60, 34}, 84, {0xffffff, 0x8cd0ff, 0x2464d8, 0x102c7c}),
               scales({36, 0}, {116, 110}, 15, -pi / 2, [](Point at) { return mix(0xbfe8ff, 0x2048b0, std::clamp((at.y - 4) / 100, 0., 1.)); }));
    // This one value drives the crack's opacity, its width and the lamp, so they swell together.
    // At 0 they are .3, 2 and .35; at 1 they are 1, 4.4 and .95.
    const double crack = pulse(phase);
    figure.mark(drawn(rocked(curve(Line{{50, 40, corner}, {62, 50, corner}, {70, 38, corner}, {82, 54, corner}, {92, 42, corner},
                                        {102, 52, corner}})), {0x081c4c, .3 + .7 * crack}, 2 + 2.4 * crack));
    // The light sits at the middle of the crack's span, which runs from x 50 to 102 and from y 38
    // to 54.
    figure.lamp({76, 46}, 30, {0xffd860, .35 + .6 * crack});
    nameplate(figure, "SCATTER", scatterViolet, metal::gold);
    figure.outline({0x081438, .95});
}

}  // namespace art::cslot_tarquessel
