/*
 * Fills in the look of the slot: its symbols, reels, scenes, covers and frame. `dress` stores
 * painters instead of pictures, so the drawing happens later, when they are called with a phase or
 * a time. The three covers share `restingCamel` and differ in the load each one has captured, and
 * `glazedStar` serves both the corners and the crest of the frame.
 */
#include "media/parts/Gems.h"
#include "media/slots/games/slot_pastrevo/Symbols.h"

namespace art::slot_pastrevo {

static void glazedStar(Figure& figure, Point place, double radius) {
    figure.add(matter::chased(metal::copper, 3), star(place, 8, radius, radius * .74));
    cabochon(figure, place, radius * .46, radius * .46, 0x1fb094, metal::gold);
}

void dress(SlotLook& look) {
    setCheeringFigures(look);
    look.winScenery = winScenery();
    look.symbols = {{"S1", tent}, {"W1", guide}, {"B1", rockDoor}, {"A", palmGrove}, {"B", camel}, {"C", thief}};
    look.reels = 0x24307c;
    look.reelMaterial = reelMaterial::canvas;
    look.ranks = letters::woven(0xf4e4b8);
    look.scene = scene;
    look.bonusScene = bonusScene;
    // Each painter keeps its own copy of the load, as the loop's list is gone by the time it is
    // called. The mirroring below takes covers[1], so `covers` has to be empty before this loop
    // for that to be the second camel.
    for (const Load& load : {Load{0x18b8a0, {0xffdc98, 0xe8a858, 0xb06830}, .75}, {0x3868e8, {0xffffff, 0xf0dcc8, 0xb08c80}, 0},
                             {0xe83048, {0xd89860, 0x9c5830, 0x582c18}, .45}})
        look.covers.push_back({[load](Figure& figure, double phase) { restingCamel(figure, load, phase); },
                               [load](Figure& figure, double t) { restingCamel(figure, load, 0, smooth(0, 1, t)); }});
    // The second camel is mirrored.
    for (SymbolArt* art : {&look.covers[1].closed, &look.covers[1].opening})
        *art = [left = *art](Figure& figure, double t) { figure.stamp(mirrored([&](cairo_t* c) { drawnSymbol(c, left, t).put(c); })); };
    look.frame = {.metal = &metal::copper,
                  .enamel = {0x28c8a8, 0x108878, 0x084848},
                  .glow = 0xffd890,
                  .repeat = 20,
                  .relief = [](double length, int) { return star({length / 2, 0}, 4, 7.4, 4); },
                  .inlay = {},
                  .corner = [](Figure& figure, Point place, Point) { glazedStar(figure, place, 22); },
                  .crest = [](Figure& figure, Point centre) { glazedStar(figure, centre, 20); }};
    look.pattern = [](Point centre, double size) { return star(centre, 8, size * .7, size * .52); };
    look.lineBox = [](Point middle, double w, double h) {
        return moved(facet({{-w / 2, 0}, {-w * .3, -h / 2}, {w * .3, -h / 2}, {w / 2, 0}, {w * .3, h / 2}, {-w * .3, h / 2}}), middle);
    };
}

}  // namespace art::slot_pastrevo
