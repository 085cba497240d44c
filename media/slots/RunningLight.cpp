/*
 * Paints the ring stage in one picture and registers it with the clip of the lamp, the sign for a
 * run and the digits of the win. The lamp is a picture of its own, so it can be shown over a field
 * without painting the stage again. The callbacks copy `game` and `ring` but refer to `stage`,
 * which must outlive them.
 */
#include "media/slots/RunningLight.h"

#include "media/paint/Text.h"

namespace art {

static void ringStage(cairo_t* c, const SlotGame& game, const slots::RunningLightSpec& stage, const RingArt& ring, const Wanted& wanted) {
    bonusBackground(c, game.look);
    if (ring.middle) ring.middle(c);
    const double radius = stage.size / 2;
    // Places and fields are matched by index, so there must be a place for each entry of the ring.
    const auto places = stage.places();
    // The grounds share one figure and are put down before the symbols, so no ground can cover a
    // neighbour's symbol or number.
    Figure grounds(c, wanted.size);
    for (std::size_t i = 0; i < stage.ring.size(); i++) {
        const auto [x, y] = places[i].at;
        ring.field(grounds, {x, y}, radius, stage.ring[i].factor);
    }
    place(c, grounds.canvas, 4);
    for (std::size_t i = 0; i < stage.ring.size(); i++) {
        const auto [x, y] = places[i].at;
        // With a radius of 50 the symbol is 68 x 60 and reaches from 39.6 above the field's middle
        // to 20.4 below it. The factor is centred 32 below the middle.
        const double wide = radius * 1.36, high = radius * 1.2;
        placed([&](cairo_t* c) { symbolAt(c, game.artOf({stage.ring[i].code, {}}), 0, {wide, high}); }, {x - wide / 2, y - high * .66})(c);
        metalLabel(c, numbered("×#", stage.ring[i].factor), {typeface::figures, radius * .52}, {x, y + radius * .64},
                   {.line = game.look.base * .1, .lineWidth = 3, .edge = 1.6});
    }
    valueBox(c, game.look, stage.won.at, 2);
}

void addRunningLight(Gallery& gallery, const SlotGame& game, const slots::RunningLightSpec& stage, const RingArt& ring) {
    constexpr int flickers = 6;
    gallery.add(stage.back.key, [=, &stage](cairo_t* c, const Wanted& wanted) { ringStage(c, game, stage, ring, wanted); });
    // The phase runs from 0 to 5/6, so the flicker repeats without showing one state twice.
    gallery.addClip(stage.lamp.prefix, flickers, [=, &stage](cairo_t* c, const Wanted& wanted) {
        Figure lamp(c, wanted.size);
        ring.lamp(lamp, {wanted.size.w / 2, wanted.size.h / 2}, stage.size / 2, double(wanted.frame) / flickers);
        lamp.canvas.put(c);
    });
    gallery.add(stage.run.key, [=](cairo_t* c, const Wanted& wanted) { symbolAt(c, ring.run, 0, wanted.size); });
    addGoldenDigits(gallery, game.look, stage.won.font);
}

}  // namespace art
