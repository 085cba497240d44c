/*
 * Paints a tag and a prize plate for the pick bonus and registers them with the gallery as
 * callbacks. `addReelPick` adds one picture for the tag and one for each value in the record, so a
 * plate's number is fixed when it is registered. The callbacks hold `look` by reference, so the
 * `SlotLook` has to live as long as the gallery can paint them.
 */
#include "media/slots/ReelPick.h"

#include "media/parts/Fittings.h"
#include "media/slots/words.h"

namespace art {

// The gold edge gets a layer of its own, so that the glow and the light are worked out from the
// outline alone. The band with the words is painted afterwards and covers the lower part of the
// edge.
static void pickTag(cairo_t* c, const SlotLook& look, const Wanted& wanted) {
    constexpr Texts touch{"PICK ME", "点我", "CHỌN TÔI", "PILIH AKU", "เลือกฉัน"};
    const auto [width, height] = wanted.size;
    Layer edge(c, {0, 0, width, height});
    drawn(plate(7, 7, width - 14, height - 14, 14), white, 4)(edge);
    shadow(c, edge, look.accent, {0, 0}, 3, 2);
    illuminate(edge, matter::cast(metal::gold));
    edge.put(c);
    panel(c, {12, height - 44, width - 24, 32}, 14, hue::amber, look.rim(2));
    valueName(c, look, in(touch, wanted.language), 19, {width / 2, height - 28}, width - 40);
}

// The prize of a pick: a lit bubble for the number, and the words below it on a ribbon.
void gamesPlate(cairo_t* c, const SlotLook& look, int games, const Wanted& wanted) {
    const auto [width, height] = wanted.size;
    const Point middle{width / 2, height * .36};
    const double radius = height * .33;
    Figure prize(c, wanted.size);
    // The gradient's centre lies up and to the left of the middle, on the same side as the
    // highlight that is marked below, so both suggest one source of light.
    prize.add(matter::glass, disc(middle, radius), around(middle - Point{radius * .3, radius * .35}, radius * 1.4, {0xffffe0, 0x68e890, 0x0c7840}));
    prize.add(matter::cast(*look.metal), art::ring(middle, radius + 1, radius - 3));
    const double top = height * .66, foot = height * .97;
    // The middle points of the upper and lower edges lie 4 units below the corners, so the ribbon
    // sags evenly.
    prize.add(matter::silk, blob({{2, top, corner}, {width / 2, top + 4}, {width - 2, top, corner}, {width - 2, foot - 4, corner}, {width / 2, foot},
                                  {2, foot - 4, corner}}),
              down(top, foot, {0x48c868, 0x147838, 0x08481c}));
    prize.outline({0x04240c, .95}, 1.4);
    prize.halo(middle, radius * 1.6, {{0, {0xe8ffc0, .9}}, {.6, {0x90ffa0, .5}}, {1, {0x60ff90, 0}}});
    prize.mark(oval(middle - Point{radius * .36, radius * .5}, radius * .34, radius * .18, -.5), {0xffffff, .8});
    prize.canvas.put(c);
    // The number comes after the canvas has been put, otherwise the glass and its highlight would
    // cover it.
    metalLabel(c, std::to_string(games), {typeface::figures, height * .46}, middle, {.line = 0x04240c, .lineWidth = 3, .edge = 3});
    valueName(c, look, in(words::freeGames, wanted.language), 18, {width / 2, (top + foot) / 2 + 1}, width - 24);
}

void addReelPick(Gallery& gallery, const SlotLook& look, const slots::ReelPickSpec& pick) {
    gallery.add(pick.hint.key, [&look](cairo_t* c, const Wanted& wanted) { pickTag(c, look, wanted); });
    for (const int games : pick.values)
        gallery.add(numbered(pick.prize.key, games), [&look, games](cairo_t* c, const Wanted& wanted) { gamesPlate(c, look, games, wanted); });
}

}  // namespace art
