#include "media/parts/Motion.h"
#include "media/slots/games/slot_talmerosk/Symbols.h"

namespace art::slot_talmerosk {

static void neonTube(Figure& figure, const Foot& foot) {
    const double y = foot.y - 4, step = (foot.right - foot.left) / 6;
    const Line tube{{foot.left, y}, {foot.left + 2 * step, y, corner}, {foot.left + 2.6 * step, y - 11, corner}, {foot.left + 3.4 * step, y + 8, corner},
                    {foot.left + 4 * step, y, corner}, {foot.right, y}};
    const Colour gas = foot.rank % 2 ? 0x3fe8ff : 0xff58d8;
    figure.smudge(drawn(curve(tube), alpha(gas, .7 + .3 * pulse(foot.phase, 3)), 10), 2.4);
    figure.mark(all({drawn(curve(tube), gas, 5.6), drawn(curve(tube), white, 2.2)}));
    for (double x : {foot.left, foot.right}) figure.add(matter::cast(metal::silver), plate(x - 4, y - 5, 8, 10, 2));
}

void dress(SlotLook& look) {
    look.base = 0x221460;
    look.metal = &metal::silver;
    look.symbols = {{"S1", scatterPlanet}, {"W1", catAstronaut}, {"W2", wildTug}, {"A", asteroid}, {"B", moonBuggy}, {"C", glassGarden},
                    {"D", radarDish}, {"E", fuelCell}};
    look.ranks = neonTube;
    look.scene = scene;
    look.frame.enamel = {0x28c8f0, 0x5030c8, 0xc828b0};
    look.frame.repeat = 30;
    look.frame.relief = [](double length, int) { return facet({{3, 5}, {9, -5}, {length - 3, -5}, {length - 9, 5}}); };
    look.frame.corner = [](Figure& figure, Point place, Point inward) { ringedPlanet(figure, place, 15, inward.x > 0 ? -.4 : .4); };
    look.lineBox = [](Point middle, double w, double h) {
        return moved(facet({{-w / 2, 0}, {-w * .34, -h / 2}, {w * .34, -h / 2}, {w / 2, 0}, {w * .34, h / 2}, {-w * .34, h / 2}}), middle);
    };
}

}  // namespace art::slot_talmerosk
