/*
 * Fills in the SlotLook that dress is given: colours, symbols, figures, scenes and frame. Pictures
 * are stored as functions and aren't painted here; those of the four heroes come from portraitOf,
 * the others are named directly. One shape, fourLobes, returns in the frame's corners, in its
 * crest and in the pattern, which ties the look together. Fields that dress doesn't set keep the
 * values they came with.
 */
#include "media/parts/Cheering.h"
#include "media/parts/Fittings.h"
#include "media/slots/games/slot_galdrift/Symbols.h"

namespace art::slot_galdrift {

// Four rings on the diagonals around a small disc. The shape reaches .5 + .42 of size from the
// centre, so a corner of size 26 extends about 24 units.
static Shape fourLobes(Point centre, double size) {
    std::vector<Shape> lobes{disc(centre, size * .3)};
    for (int i = 0; i < 4; i++) lobes.push_back(ring(polar(centre, pi / 4 + i * pi / 2, size * .5), size * .42, size * .24));
    return together(lobes);
}

void dress(SlotLook& look) {
    look.reels = 0x208cc0;
    look.cloth = 0x0c5a5c;
    look.symbols = {{"icon_Solmere", portraitOf(Hero::solmere)}, {"icon_Marrovex", portraitOf(Hero::marrovex)},
                    {"icon_Ivrendal", portraitOf(Hero::ivrendal)}, {"icon_Orbel", orbel}, {"icon_Ketrisse", ketrisse}, {"icon_Saldrane", saldrane},
                    {"icon_Wild", fourFlames}, {"icon_Brandeval", portraitOf(Hero::brandeval)}, {"scatter", gateKey}};
    look.ranks = letters::rope();
    look.winner = cheering(captainAndDrummer, 0x1c0810);
    look.companion = cheering(giantAndPilot, 0x241038);
    look.winScenery = winScenery();
    look.scene = townSquare;
    look.bonusScene = bonusScene;
    look.frame = {.metal = &metal::copper,
                  .enamel = {0x1c8c94, 0x0c5460, 0x06303c},
                  .glow = 0xffe9b8,
                  .repeat = 26,
                  .relief = [](double length, int) { return ring({length / 2, 0}, 7, 4); },
                  .inlay = {},
                  .corner = [](Figure& figure, Point place, Point) { figure.add(matter::forged(metal::copper, 3), fourLobes(place, 26)); },
                  .crest = [](Figure& figure, Point centre) { figure.add(matter::forged(metal::copper, 4), fourLobes(centre, 34)); }};
    look.pattern = fourLobes;
    look.lineBox = [](Point middle, double w, double h) { return plate(middle.x - w / 2, middle.y - h / 2, w, h, h * .32); };
}

}  // namespace art::slot_galdrift
