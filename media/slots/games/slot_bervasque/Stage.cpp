// The bonus stage: lotus buds on their leaves. If the player picks a bud, it opens in a shower of light.
#include "media/parts/Motion.h"
#include "media/parts/Scenery.h"
#include "media/slots/games/slot_bervasque/Symbols.h"

namespace art::slot_bervasque {

// A lotus on its leaf, on 140 x 86 units.
static void floatingLotus(cairo_t* c, Size size, double open, double glint) {
    // The picture is laid out on fixed units and fitted to the wanted size, so the numbers below
    // do not depend on the size of the clip.
    fit(c, {140, 86}, size, [&](cairo_t* c) {
        Figure figure(c, Size{140, 86});
        lilyPad(figure, {70, 66}, 66, .27);
        // While it opens, the flower rises by 6 and shrinks from 66 to 61, which keeps the spread
        // petals within the picture.
        lotus(figure, {70, 70 - 6 * open}, 66 - 5 * open, lotusPink, open);
        figure.outline({0x30101c, .9});
        if (open > .1) figure.halo({70, 40}, 69, {{0, {0xfff4c0, open}}, {.5, {0xffb0c8, .7 * open}}, {1, {0xff90b8, 0}}});
        figure.shine({70, 36}, 34, {0xfff4d0, .45 * glint});
        place(c, figure.canvas, 1);
        if (glint > 0) painted(star({82, 24}, 4, 11 * glint, 2 * glint), white)(c);
    });
}

static void lightShower(cairo_t* c, Size size, double t) {
    const Point middle{size.w / 2, size.h * .45};
    // The seed is the same for each frame, so every spark keeps its angle and its reach; only t
    // carries it outwards. A changing seed would make the sparks jump.
    SeededRandom random(3);
    glowSpot(c, middle, 30 + 70 * t, {0xffe0c0, .8 * smooth(1.1, .3, t)});
    for (int i = 0; i < 26; i++) {
        // The fade ends at 1.1, beyond the last t of 1, so that some light is left in the last
        // frame.
        const double angle = random.between(0, fullTurn), far = random.between(.4, 1) * t, remaining = smooth(1.1, .6, t);
        const Point at = middle + Point{std::cos(angle) * 140, std::sin(angle) * 92} * far;
        painted(i % 2 ? star(at, 4, 9, 2) : leaf(at, polar(at, angle + t * 2, 15), 4), i % 2 ? Colour(0xfff8d0, remaining) : Colour(0xff9ccb, remaining))(c);
    }
}

static void goldFrame(cairo_t* c, const Wanted& wanted) {
    Figure frame(c, wanted.size);
    // The line is 6 wide and its middle lies 6 inside the edge, so it covers 3 to 9 and is not cut
    // off.
    const Area edge = Area{0, 0, wanted.size.w, wanted.size.h}.grown(-6);
    frame.add(matter::cast(metal::gold), drawn(plate(edge, 12), white, 6));
    frame.shine(polar(edge.middle(), wanted.frame * fullTurn / 5, edge.w * .55), 60, white);
    place(c, frame.canvas, 1);
}

void dressStage(SlotLook& look) {
    look.bonusScene = bonusScene;
    look.more = [](Gallery& gallery, const SlotGame&) {
        // Dividing by 8 leaves out phase 1, which would repeat phase 0 when the clip loops. The
        // opening of .06 is too small to light the halo.
        gallery.addClip("bling_", 8, [](cairo_t* c,
                                        const Wanted& wanted) { floatingLotus(c, wanted.size, .06 * pulse(wanted.frame / 8.), pulse(wanted.frame / 8.)); });
        // Despite its name, this clip opens the flower, from 1/6 in the first frame to 1 in the
        // last.
        gallery.addClip("close_", 6, [](cairo_t* c, const Wanted& wanted) { floatingLotus(c, wanted.size, (wanted.frame + 1) / 6., 0); });
        gallery.addClip("explo_", 8, [](cairo_t* c, const Wanted& wanted) { lightShower(c, wanted.size, (wanted.frame + 1) / 8.); });
        gallery.addClip("frame_", 5, goldFrame);
    };
}

}  // namespace art::slot_bervasque
