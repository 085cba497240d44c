#include "media/parts/Cheering.h"
#include "media/parts/Ranks.h"
#include "media/parts/Scales.h"
#include "media/parts/Water.h"
#include "media/slots/games/slot_islavent/Symbols.h"
#include "media/slots/Machine.h"
#include "media/slots/TallWild.h"

namespace art::slot_islavent {

void dress(SlotLook& look) {
    look.base = 0x0c6470;
    look.symbols = {{"S1", singingConch}, {"W1", upperThird(laughingWind, metal::silver, 0x102048)}, {"A", toucan}, {"B", bentPalm},
                    {"C", paperKite}, {"D", coconutDrink}, {"E", hammock}};
    look.standingWild = standing(laughingWind, metal::silver, 0x102048);
    look.reelMaterial = reelMaterial::planks;
    look.ranks = letters::bamboo();
    look.reels = 0x28a8bc;  // the colour of a lagoon in the sun
    look.winner = cheering(windPlays, 0x102048);
    look.companion = cheering(toucanToasts, 0x102048);
    look.winScenery = winScenery();
    look.scene = scene;
    look.frame.enamel = {0x58e8e0, 0x20b0c8, 0x1070a8};
    look.frame.repeat = 24;
    look.frame.relief = [](double length, int) { return waveScroll(length, 12); };
    look.frame.corner = [](Figure& figure, Point at,
                           Point inward) { figure.add(matter::wax, star(at, 5, 23, 10, inward.x * .3), 0xff7850,
                                                      spots(16, at - Point{14, 14}, at + Point{14, 14}, 1, 1.6, 0xfff0d0)); };
    look.pattern = [](Point centre, double size) { return together({crescent(centre, size * .55, 0, .3), crescent(centre, size * .3, pi, .4)}); };
    look.lineBox = [](Point middle, double w, double h) { return plate(middle.x - w / 2, middle.y - h / 2, w, h, h / 2); };
    look.more = [](Gallery& gallery, const SlotGame&) {
        addWalkingWind(gallery, "walk_", 6, strollingWind);
    };
}

}  // namespace art::slot_islavent
