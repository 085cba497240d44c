#include "media/parts/Ranks.h"
#include "media/parts/Water.h"
#include "media/slots/TallWild.h"
#include "media/slots/games/slot_jastrevin/Symbols.h"

namespace art::slot_jastrevin {

static void icicles(Figure& figure, const Foot& foot) {
    const Line edge{{foot.left + 4, foot.y - 8}, {foot.right - 4, foot.y - 8}};
    for (const Point at : placesAlong(edge, 10))
        figure.add(matter::gem, facet({at - Point{4.4, 0}, at + Point{4.4, 0}, at + Point{0, 17 + 6 * std::sin(at.x + foot.rank)}}), 0xb8f0ff);
    foam(figure, edge, 5.4, foot.rank);
}

void dress(SlotLook& look) {
    look.base = 0x14487c;
    look.accent = 0x70e0ff;
    look.symbols = {{"S1", snowCrystal}, {"W1", upperThird(whiteBear, metal::silver, 0x142040)}, {"A", seaLion}, {"B", blueWhale},
                    {"C", silverWolf}, {"D", penguin}, {"E", snowyOwl}};
    look.standingWild = standing(whiteBear, metal::silver, 0x142040, 0);
    look.ranks = icicles;
    look.scene = scene;
    look.frame.enamel = {0xc8f4ff, 0x68c0f0, 0x3888d0};
    look.frame.repeat = 14;
    look.frame.relief = [](double length, int index) { return facet({{1, -8}, {length - 1, -8}, {length / 2, index % 2 ? 8. : 2.}}); };
    look.frame.corner = [](Figure& figure, Point at, Point) { snowflake(figure, at, 24, 0); };
    look.pattern = [](Point centre, double size) { return star(centre, 6, size * .6, size * .14); };
    look.lineBox = [](Point at, double w, double h) { return moved(scaled(facet("-.5,0 -.38,-.5 .38,-.5 .5,0 .38,.5 -.38,.5"), {0, 0}, w, h), at); };
}

}  // namespace art::slot_jastrevin
