/*
 * Draws a wooden wall that a cannon ball breaks open, along with the ball, the burst of splinters
 * and a strip of twinkling stars. The rules and the remaining pictures come from the mystery
 * symbol's helpers. The whole and the broken wall come from one function, and the hole and the
 * burst share one point, so the pictures fit together.
 */
#include "records/slots/games/slot_jorrelin.h"

#include "media/paint/Noise.h"
#include "media/parts/Fittings.h"
#include "media/slots/MysterySymbol.h"
#include "media/slots/games/slot_jorrelin/Symbols.h"

namespace art::features::slot_jorrelin {

const Point breach{386, 227};  // where the cannon ball breaks the boards, in front of the chosen symbol

static void planks(cairo_t* c, Size size, bool broken) {
    Figure wall(c, size);
    // The fixed seed gives both walls the same colours and grain. The broken branch draws no
    // random numbers, so the two pictures differ only at the hole.
    SeededRandom random(3);
    for (int row = 0; row < 8; row++) {
        const double y = row * size.h / 8, high = size.h / 8 - 1;
        wall.add(matter::lacquer(3), plate(0, y, size.w, high, 3), mix(0xa85c28, 0x6a3014, random.between(0, 1)), [&](cairo_t* c) {
            for (int i = 0; i < 14; i++) {
                const Point from{random.between(-40, size.w), y + random.between(4, high - 4)};
                drawn(curve({from, from + Point{60, random.between(-3, 3)}, from + Point{150, 0}}), {0x301004, .35}, 1.2)(c);
            }
        });
        for (double x : {24., size.w - 24}) rivet(wall, {x, y + high / 2}, 6, metal::iron);
    }
    art::slot_jorrelin::rope(wall, {{0, 8}, {size.w / 2, 8}, {size.w, 8}}, 12);
    if (broken) {
        Line edge;
        for (int i = 0; i < 28; i++) {
            // Every other point is pulled in to .86, which makes the edge jagged. Clamping to 69
            // on either side then makes the opening narrower than it is high.
            const Point ray = dial(i * pi / 14, i % 2 ? .86 : 1);
            edge.push_back(breach + Point{std::clamp(ray.x * 110, -69., 69.), ray.y * 112});
        }
        wall.mark(drawn(facet(edge), 0xf0c080, 7));
        Layer hole = wall.canvas.blank();
        painted(facet(edge), white)(hole);
        // DEST_OUT clears the wall wherever the mask is opaque, so whatever lies beneath shows
        // through. It also takes the inner half of the pale rim, which therefore has to be drawn
        // first.
        wall.canvas.merge(hole, CAIRO_OPERATOR_DEST_OUT);
    }
    wall.canvas.put(c);
}

static void splinters(cairo_t* c, const Wanted& wanted) {
    // Derived from breach, so moving the hole moves the burst as well; here it gives (193, 113.5).
    const Point middle = breach * .5;
    // Over the three frames this grows from 36 to 64 to 92, while the flash shrinks from 70 to 56
    // to 42.
    const double flown = 36 + 28 * wanted.frame;
    Figure figure(c, wanted.size);
    figure.mark(star(middle, 11, 70 - 14 * wanted.frame, 36 - 8 * wanted.frame), around(middle, 70, {0xffffff, 0xffd838, 0xff5814}));
    // The same seed in each frame gives every splinter the same direction and length, so it seems
    // to fly on and turn.
    SeededRandom random(5);
    for (int i = 0; i < 22; i++) {
        const double angle = random.between(0, 2 * pi);
        const Point at = polar(middle, angle, flown * random.between(.6, 1.2));
        figure.add(matter::wood, leaf(at, polar(at, angle + wanted.frame, random.between(12, 26)), 3), 0xd89050);
    }
    figure.canvas.put(c);
}

// A strip with stars only at its ends, since the meters stand between them.
static void starStrip(cairo_t* c, const Wanted& wanted) {
    // Sizes run through 5, 7.5, 10 and 12.5 along the strip. Each frame starts one step later, so
    // the clip of four frames repeats without a jump.
    int number = wanted.frame;
    for (Point at : Line("22,16 58,36 100,14 860,14 902,36 938,16")) {
        const double size = 5 + 2.5 * (number++ % 4);
        painted(disc(at, size), fading(at, size, {0xffe8a0, .8}))(c);
        painted(star(at, 4, size, size * .22), white)(c);
    }
}

SlotFeatures describe() {
    return {.rules = mysteryRules(), .pictures = [](Gallery& gallery, const SlotGame& game) {
                addMystery(gallery, game, slots::jorrelin::mystery, "txt_10FreeGames", "txt_winsymbols");
                gallery.add("board", [](cairo_t* c, const Wanted& wanted) { planks(c, wanted.size, false); });
                gallery.add("boardShot", [](cairo_t* c, const Wanted& wanted) { planks(c, wanted.size, true); });
                gallery.addClip(slots::jorrelin::barrelStar.prefix, 4, starStrip);
                gallery.addClip("break_", 3, splinters);
                gallery.add("ballShot", [](cairo_t* c, const Wanted& wanted) {
                    Figure figure(c, wanted.size);
                    figure.add(matter::lacquered, disc({75, 75}, 68), 0x3c3c50);
                    figure.canvas.put(c);
                });
            }};
}

}  // namespace art::features::slot_jorrelin
