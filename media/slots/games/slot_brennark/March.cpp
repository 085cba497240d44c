// Who marches above the reels: spearmen, and Tessalin between two banners.
#include "media/parts/Flames.h"
#include "media/parts/Motion.h"
#include "media/parts/Tessalin.h"
#include "media/slots/games/slot_brennark/Symbols.h"

namespace art::slot_brennark {

// One who is `size` high, in mid-step at half the phase. By night he carries a torch.
static void soldier(Figure& march, Point foot, double size, double phase, bool run, bool night, Colour coat) {
    const double reach = run ? 17 : 10, hop = (run ? 5 : 2) * pulse(phase, 2), lean = run ? .16 : .04;
    const auto body = [&](const Shape& shape) { return moved(scaled(turned(shape, {0, -36}, lean), {0, 0}, size / 100, size / 100),
                                                             foot - Point{0, hop * size / 100}); };
    for (const double side : {-1., 1.}) {
        const double stride = side * reach * swing(phase), lift = std::max(0., side * std::cos(fullTurn * phase)) * (run ? 10 : 5);
        march.add(matter::cloth, body(together({strand({{side * 3, -38}, {stride * .6, -20 - lift * .5}, {stride, -4 - lift}}, 11, 7),
                                                oval({stride + 3, -3 - lift}, 7, 4)})), side < 0 ? 0x2c2420 : 0x4c382c);
    }
    const double top = night ? -88 : -104;
    march.add(matter::wood, body(wire({{17, -4}, {17, top}}, 3)), 0x7c4820);
    if (night)
        bonfire(march, foot + Point{17 + 80 * lean, top} * (size / 100), size * .11, size * .26, swing(phase, 3));
    else
        march.add(matter::chased(metal::silver, 1.5), body(facet("17,-121 21,-106 17,-101 13,-106")));
    march.add(matter::cloth, body(blob("-13,-70 | 0,-75 13,-70 | 17,-34 | 0,-30 -17,-34 |")), coat);
    march.add(matter::forged(metal::bronze, 2), body(blob("-11,-69 | 0,-72 11,-69 | 11,-50 0,-46 -11,-50 |")));
    march.add(matter::skin, body(disc({1, -82}, 10)), 0xf0c098);
    march.mark(body(together({disc({0, -82}, 1.5), disc({7, -82}, 1.5)})), 0x201410);
    march.add(matter::forged(metal::bronze, 2), body(blob("-12,-84 | -10,-95 1,-99 12,-95 14,-86 | 1,-88")));
    march.add(matter::fur, body(leaf({1, -98}, {-10 - 3 * swing(phase, 2), -108}, 4)), 0xe03018);
    march.add(matter::cloth, body(wire("11,-66 18,-58 17,-50", 7)), coat);
    march.add(matter::lacquer(2), body(disc({-10, -52}, 13)), coat * 1.2, painted(body(star({-10, -52}, 6, 10, 4)), 0xffd060));
}

void spearmen(Figure& march, double phase, bool run, bool night) {
    for (int i = 3; i >= 0; i--) soldier(march, {34. + i * 42, 114. - i % 2 * 4}, 78, phase + i * .13, run, night, 0xc02820);
    march.outline({0x1c0c08, .95}, 1);
}

void captainsGuard(Figure& march, double phase, bool run, bool night) {
    for (const double x : {30., 164.}) soldier(march, {x, 114}, 76, phase + x, run, night, 0x2c5cb8);
    const double stride = (run ? .5 : .2) * pulse(phase, 2), zoom = .262;
    march.stamp([&](cairo_t* c) {
        cairo_translate(c, 78, 19 - stride * 6);
        cairo_rotate(c, run ? .06 : .02);
        cairo_scale(c, zoom, zoom);
        Figure her(c, Area{0, -10, 150, 390});
        tessalin(her, {.phase = phase, .leap = stride, .blade = .2 * swing(phase)});
        her.canvas.put(c);
    });
    march.outline({0x1c0c08, .95}, 1);
}

}  // namespace art::slot_brennark
