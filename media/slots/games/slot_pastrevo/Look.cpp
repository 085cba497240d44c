#include "media/parts/Gems.h"
#include "media/parts/Motion.h"
#include "media/parts/Treasure.h"
#include "media/slots/games/slot_pastrevo/Symbols.h"
#include "media/slots/SlotLook.h"

namespace art::slot_pastrevo {

static void wovenTassels(Figure& figure, const Foot& foot) {
    const Line places = placesAlong({{foot.left + 8, foot.y}, {foot.right - 8, foot.y}}, 17);
    for (const Point at : places) silkTassel(figure, at, 17, 0xffd060, .4 * swing(foot.phase, 2));
    figure.add(matter::cloth, plate(foot.left, foot.y - 7, foot.right - foot.left, 10, 3), 0x14a890, [&](cairo_t* c) {
        for (const Point at : places) painted(star(at - Point{0, 2}, 4, 5, 2.8), 0xfff4dc)(c);
    });
}

static void tileStar(Figure& figure, Point place, double radius) {
    figure.add(matter::chased(metal::copper, 3), star(place, 8, radius, radius * .74));
    cabochon(figure, place, radius * .46, radius * .46, 0x1fb094, metal::gold);
}

void dress(SlotLook& look) {
    look.symbols = {{"S1", tent}, {"W1", guide}, {"B1", rockDoor}, {"A", palmGrove}, {"B", camel}, {"C", thief}};
    look.ranks = wovenTassels;
    look.scene = scene;
    look.bonusScene = hideout;
    for (const Colour cloth : {0x18b8a0, 0x3868e8, 0xd83048})
        look.covers.push_back({[cloth](Figure& figure, double phase) { restingCamel(figure, cloth, phase); },
                               [cloth](Figure& figure, double t) { restingCamel(figure, cloth, 0, smooth(0, 1, t)); }});
    look.frame = {.metal = &metal::copper,
                  .enamel = {0x28c8a8, 0x108878, 0x084848},
                  .glow = 0xffd890,
                  .repeat = 20,
                  .relief = [](double length, int) { return star({length / 2, 0}, 4, 7.4, 4); },
                  .inlay = {},
                  .corner = [](Figure& figure, Point place, Point) { tileStar(figure, place, 22); },
                  .crest = [](Figure& figure, Point centre) { tileStar(figure, centre, 20); }};
    look.pattern = [](Point centre, double size) { return star(centre, 8, size * .7, size * .52); };
    look.lineBox = [](Point middle, double w, double h) {
        return moved(facet({{-w / 2, 0}, {-w * .3, -h / 2}, {w * .3, -h / 2}, {w / 2, 0}, {w * .3, h / 2}, {-w * .3, h / 2}}), middle);
    };
}

}  // namespace art::slot_pastrevo
