#include "media/parts/Flames.h"
#include "media/parts/Motion.h"
#include "media/slots/Machine.h"
#include "media/slots/games/slot_harrowel/Symbols.h"

namespace art::slot_harrowel {

static void drippingWax(Figure& figure, const Foot& foot) {
    const double x = foot.rank % 2 ? foot.left + 8 : foot.right - 8, y = foot.y - 9;
    std::vector<Shape> wax{wire({{foot.left + 5, y}, {(foot.left + foot.right) / 2, y + 2}, {foot.right - 5, y}}, 6)};
    for (double at = foot.left + 12; at < foot.right - 6; at += 13) wax.push_back(wire({{at, y}, {at, y + 9 + 5 * std::sin(at * 1.7 + foot.rank)}}, 5.4));
    figure.add(matter::wax, together(wax), 0xfff0d8);
    candle(figure, {x, y + 2}, 24, 10, 0xfff0d8, swing(foot.phase, 2));
}

void dress(SlotLook& look) {
    look.base = 0x481868;
    look.face = typeface::history;  // nobody reads capitals in the blackletter of its tile
    look.symbols = {{"S1", midnightClock}, {"W1", butler}, {"A", blackCat}, {"B", raven}, {"C", mirror}, {"D", armchair}, {"E", spiderBrooch}};
    look.ranks = drippingWax;
    look.scene = scene;
    look.frame = {.metal = &metal::silver,
                  .enamel = {0x682898, 0x381058, 0x240838},
                  .glow = 0xff9a2e,
                  .repeat = 34,
                  .relief = [](double length, int) { return batShape({length / 2, 0}, 14); },
                  .inlay = {},
                  .corner = [](Figure& figure, Point place, Point) {
                      figure.add(matter::cast(metal::silver), oval(place + Point{0, 8}, 17, 7));
                      candle(figure, place + Point{0, 6}, 20, 12);
                  },
                  .crest = [](Figure& figure, Point centre) { figure.add(matter::cast(metal::silver), batShape(centre, 50)); }};
    look.pattern = [](Point centre, double size) { return batShape(centre, size * .8); };
    look.lineBox = [](Point middle, double w, double h) { return moved(scaled(blob("-.5,.5 | -.5,-.1 0,-.56 | .5,-.1 .5,.5 |"), {0, 0}, w * .66, h), middle); };
    look.more = addCounterRibbon;
}

}  // namespace art::slot_harrowel
