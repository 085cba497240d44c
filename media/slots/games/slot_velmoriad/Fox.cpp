/*
 * Paints the head of a fox, seen from the front, that twitches its ears, blinks and has a glowing
 * sign on its brow. Most shapes are written for the left half and mirrored about x = 75, while
 * colours and hair come from two shared coats, red above and white below. The entry function
 * stacks the parts from back to front, from ears to brow, and changes the figure's contact shadow
 * between them, so the order of these calls decides both what covers what and how strong a shadow
 * a part gets.
 */
#include "media/parts/Eyes.h"
#include "media/parts/Fur.h"
#include "media/parts/Motion.h"
#include "media/slots/games/slot_velmoriad/Symbols.h"

namespace art::slot_velmoriad {

static constexpr Colour orange = 0xff8420, rust = 0xe0501a, snow = 0xfffaf2;
// In both coats the hair points away from {75, 40}, high on the brow, so the fur of separate parts
// runs on as if it were one.
static const Coat red{.colours = {{0, 0xffc070}, {.5, orange}, {1, rust}},
                      .length = 6,
                      .thickness = .35,
                      .strength = .34,
                      .direction = awayFrom({75, 40}, .83)};
static const Coat whiteCoat{.colours = {{0, 0xffffff}, {.6, snow}, {1, 0xc8a0b0}},
                            .length = 12,
                            .thickness = .45,
                            .strength = .42,
                            .direction = awayFrom({75, 40}, .83)};

static void ears(Figure& figure, double twitch) {
    const Matter velvet{.depth = .45, .ambient = .6, .diffuse = .5, .gloss = 0, .rim = .1, .bump = 1};
    for (bool right : {false, true}) {
        // Both ears are turned in left-hand coordinates and the right one is mirrored afterwards,
        // which reverses its turn. The opposite signs thus make both ears lean the same way on the
        // canvas, the right one twice as far.
        auto place = [&](Shape shape) {
            Shape turnedEar = turned(shape, {44, 58}, right ? .12 * twitch : -.06 * twitch);
            return right ? mirrored(turnedEar) : turnedEar;
        };
        // These points do not pass through `place`, so they are mirrored by hand (127 = 150 - 23,
        // 108 = 150 - 42). The gradient stays still while the ear twitches.
        const Point tip{right ? 127. : 23., 1}, root{right ? 108. : 42., 52};
        figure.add(matter::fur, place(blob("72,42 | 59.7,24.2 42.6,10.2 23,1 | 17.1,23 17.9,46.6 26,68 |")),
                   along(tip, root, {{0, 0x1c0a18}, {.2, 0x4c1418}, {.4, rust}, {1, orange}}),
                   hairs(420, {0, 0}, {150, 70}, red, 5));
        figure.add(velvet, place(blob("60,44 | 51.4,29.8 40.6,18.3 28,10 | 24.6,26.8 26.4,44.5 33,60 |")),
                   along(tip, root, {0x2a1026, 0x8b3b4a, 0xffc8a0}));
        // Five tufts step outwards and down along the ear's opening and shrink from about 33 to 23
        // in length.
        for (int i = 0; i < 5; i++)
            figure.add(matter::fur, place(leaf({56. - i * 4, 50. + i * 3.5}, {44. - i * 3.4, 19. + i * 6}, 3.2, -1.5)),
                       down(56, 18, {0xf6c8a0, 0xfffaf2}));
    }
}

static void ruff(Figure& figure) {
    // The left half runs to x = 76, one past the middle, so that its mirror image overlaps it and
    // no seam shows.
    const Shape tufts = blob(
        "76,62 | 40,60 | 27.9,67.5 14.8,71 3,70 | 9.8,75.1 17,77 | 10.3,84.7 2,88 | 10.4,90.6 18,90 | "
        "14.8,98.6 9,104 | 18.3,104.6 26,102 | 26.7,110.3 24,117 | 33.3,114.8 40,110 | 45.1,117.9 46,126 | "
        "54.4,122.5 60,117 | 76,122 |");
    // Gradient and hair change together: the stop at .34 lies at 62 + .34 * 60 = 82.4, and the red
    // hairs give way to white ones at y = 82. Move one and the other must follow.
    figure.addPair({.depth = .62, .ambient = .74, .diffuse = .56, .gloss = .03, .rim = .8, .bump = .9}, tufts,
                   down(62, 122, {{0, orange}, {.2, rust}, {.34, 0xffb070}, {.42, snow}, {1, 0xe8d4dc}}),
                   all({hairs(420, {0, 60}, {76, 82}, red, 17), hairs(900, {0, 82}, {76, 126}, whiteCoat, 18)}));
}

static void skull(Figure& figure) {
    // The mask reaches x = 75.5 for the same reason as the ruff: the two cheeks must overlap in
    // the middle.
    const Shape mask = blob("14,80 | 27.5,77.9 37.8,79.1 46,83 60.2,87.2 75.5,84 | 75.5,126 | 10,126 |");
    const Drawing cheek = painted(mask, down(78, 122, {0xfffaf2, 0xeedcdc}), hairs(500, {10, 76}, {78, 124}, whiteCoat, 9));
    // The cheeks stand last in the list, so their white covers the red hairs that are strewn over
    // the whole skull.
    figure.add(
        {.depth = .48, .ambient = .70, .diffuse = .58, .gloss = .04, .bump = .8},
        blob("75,32 | 59.3,31.2 45.8,36.8 36,48 31,59.7 25.6,70.9 20,80 | 31.2,97.8 51.2,113.2 75,121 | 98.8,113.2 "
             "118.8,97.8 130,80 | 124.4,70.9 119,59.7 114,48 104.2,36.8 90.7,31.2"),
        down(28, 100, {{0, 0xffa444}, {.45, 0xfb7420}, {1, rust}}),
        all({hairs(1500, {14, 24}, {136, 100}, red, 7), cheek, mirrored(cheek)}));
}

static void muzzle(Figure& figure) {
    // Half a smile; its mirror image and a short line down from the nose complete the mouth.
    const Shape smile = curve("75,108 69,111.6 63.5,110.4 60,106");
    figure.add({.depth = .72, .ambient = .74, .diffuse = .52, .gloss = .04, .rim = .4, .bump = .7},
               blob("75,60 86,76 97,96 91,110 75,116 59,110 53,96 64,76"),
               down(62, 116, {{0, 0xfd8428}, {.28, 0xffa050}, {.52, snow}, {1, 0xf0dcd8}}),
               all({hairs(260, {50, 58}, {100, 88}, red, 12), hairs(300, {50, 86}, {100, 116}, whiteCoat, 13),
                    drawn(together({curve({{75, 104}, {75, 108}}), smile, mirrored(smile)}), 0x3a1420, 1.5)}));
    // The nose follows the muzzle and reaches down to 105.5, so it hides the start of the mouth's
    // line at 104.
    figure.add({.ambient = .5, .diffuse = .5, .gloss = 1, .focus = 24, .rim = .6},
               blob("75,90 84,91 86,96 79,104 75,105.5 71,104 64,96 66,91"), down(90, 105, {0x4a3040, 0x0c060c}));
}

static void eyes(Figure& figure, double closed) {
    // The opening, not the iris, gives the eye its slanted form: the iris spans 56.5 to 80.5 in
    // height, more than the opening's 58.6 to 77.4. The right eye mirrors the opening, but its
    // centre is written out as 150 - 51 = 99.
    const Shape opening = blob("64,76 | 57.9,64.2 47.1,58.6 35,60 | 41.1,71.8 51.9,77.4");
    for (bool right : {false, true}) {
        const Eye eye{.centre = {right ? 99. : 51., 68.5},
                      .radius = 12,
                      .bright = 0xc8f860,
                      .dark = 0x0a7a50,
                      .lid = 0xf08030,
                      .rim = 0x240a16,
                      .pupil = .62,
                      .slit = .55,
                      .rimWidth = 2.2,
                      .closed = closed};
        eyeIn(figure, eye, right ? mirrored(opening) : opening);
        const Shape brow = leaf({66, 60}, {47, 50}, 2.6, -2);
        figure.mark(right ? mirrored(brow) : brow, {0xffe0b0, .9});
    }
}

// A glowing sign on the fox's brow.
static void browMark(Figure& figure, double glow) {
    // The side leaves are mirror images, which is why their last arguments have opposite signs.
    const Shape leaves =
        together({leaf({75, 53}, {75, 35}, 4.4), leaf({73, 53.5}, {65, 42}, 3, 1), leaf({77, 53.5}, {85, 42}, 3, -1)});
    // The blurred copy has to lie beneath the sharp one, where it shows as a halo around it.
    figure.smudge(leaves, {0x20d8c0, .8}, 1.6);
    figure.mark(leaves, down(34, 54, {0xf2fffb, 0x6cffe4}));
    if (glow > 0) figure.shine({75, 45}, 26, {0x6cffe4, glow});
}

void fox(Figure& figure, double phase) {
    figure.contact.blur = 2.6;
    ears(figure, swing(phase, 3));
    ruff(figure);
    // The strength holds for whatever is added next. The skull gets a faint shadow on the ruff,
    // the muzzle a clear one; ears and ruff use the strength the figure arrived with.
    figure.contact.strength = .16;
    skull(figure);
    figure.contact.strength = .45;
    muzzle(figure);
    eyes(figure, moment(phase, .5, .2));
    browMark(figure, .9 * pulse(phase, 2));
    figure.outline({0x1c0a1c, .95});
}

}  // namespace art::slot_velmoriad
