#include "media/lobby/BrandLook.h"
#include "media/lobby/heroes/heroes.h"
#include "media/lobby/marks/WalletDevices.h"
#include "media/lobby/Ornaments.h"
#include "media/lobby/halls/halls.h"

namespace art::mirrane {

// A crystal above the letter I, as if it had fallen from the chandeliers in the brand's scenery.
static void crystalOnI(Figure& p, const Word& word) {
    const Point tip = word.box('I').at(.5, -.34);
    const auto at = [&](double x, double y) { return tip + Point{x, y}; };
    p.add(matter::gem, facet({at(0, -16), at(13, 0), at(0, 20), at(-13, 0)}), down(tip.y - 16, tip.y + 20, {0xffffff, 0xff9ad0, 0xa02c90}));
    p.mark(facet({at(0, -16), at(4, 0), at(0, 20), at(-5, 0)}), {0xffffff, .45});
}

BrandLook look() {
    return {"mirrane", 0x5058c8, 0xf0a8c4, 0x1c1a50, hall::midnightBall, bevelledLozenges(),
            {.text = "MIRRANE", .behind = device::mirror, .before = crystalOnI, .track = 3, .narrower = 56},
            typeface::history, metal::gold,
            {greeter::maskedLady, matter::lacquer(9), {0xb0b8ff, 0x4a54d0, 0x181c60}}};
}

}  // namespace art::mirrane
