/*
 * Draws a badge for each of the tug's multipliers and states the greatest of them in the rule for
 * free games. Both read record::tugMultipliers, so a changed list alters pictures and text
 * together. The list must not be empty, since std::ranges::max needs an element.
 */
#include "records/slots/games/slot_talmerosk.h"

#include "media/slots/SlotFeatures.h"

#include <algorithm>

namespace art::features::slot_talmerosk {

namespace record = slots::talmerosk;

constexpr Texts tugRule{"The tug is a second wild in free games. Lines with it pay up to # times as much.",
                        "拖船是免费游戏中的第二种百搭，含有它的连线奖金最高乘以#。",
                        "Tàu kéo là Wild thứ hai trong lượt miễn phí. Dòng có nó được nhân tới # lần.",
                        "Kapal tunda adalah wild kedua dalam game gratis. Garis dengannya dibayar hingga # kali lipat.",
                        "เรือลากเป็นไวลด์ตัวที่สองในเกมฟรี ไลน์ที่มีเรือลากจ่ายสูงสุด # เท่า"};

// The badge with the multiplier, on the tug's roof. The badge grows from the symbol's middle, and so passes between the
// tug's eyes.
static void badge(cairo_t* c, int times, Size size) {
    const double radius = size.w / 2 - 1;
    // The middle lies as far from the top as from the sides, one unit more than the radius, so the
    // badge sits at the top of a taller picture.
    const Point middle{size.w / 2, radius + 1};
    Figure figure(c, size);
    figure.add(matter::forged(metal::gold, 2), star(middle, 12, radius, radius * .88));
    figure.add(matter::enamel, disc(middle, radius * .8), around(middle, radius * .84, {0xe038c0, 0x500c88}));
    figure.outline({0x10062c, .95});
    figure.canvas.put(c);
    label(c, numbered("×#", times), {typeface::heavy, 24}, middle, {.line = 0x28044c, .lineWidth = 2.4});
}

SlotFeatures describe() {
    return {.rules = {{record::tug, tugRule, std::ranges::max(record::tugMultipliers)}}, .pictures = [](Gallery& gallery, const SlotGame&) {
                // Each callback keeps its own copy of times, because it outlives the loop's
                // variable.
                for (const int times : record::tugMultipliers)
                    gallery.add(numbered(record::tugBadge.key, times), [times](cairo_t* c, const Wanted& wanted) { badge(c, times, wanted.size); });
            }};
}

}  // namespace art::features::slot_talmerosk
