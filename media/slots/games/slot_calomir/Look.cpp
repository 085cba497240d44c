/*
 * Dresses one slot by writing its colours, symbol drawings, letters, cheering figures, scenes and
 * frame ornaments into the SlotLook that it is given. The drawings go in as functions, so dress()
 * sets them up and leaves the painting for later.
 */
#include "media/parts/Cheering.h"
#include "media/slots/games/slot_calomir/Symbols.h"

namespace art::slot_calomir {

void dress(SlotLook& look) {
    look.base = 0x083428;  // darker than the tile's colour, so that the jade stands out
    // This assignment replaces the whole list, so it must come before the loop and the line that
    // append A to E.
    look.symbols = {{"S1", moonPearl}, {"W1", redBat}};
    for (const char* code : {"A", "B", "C", "D"}) look.symbols.push_back({code, treasure(code, inJade)});
    look.symbols.push_back({"E", batCoin});
    look.reels = 0x681450;
    look.reelMaterial = reelMaterial::silk;
    look.ranks = letters::jade(metal::gold);
    look.winner = cheering(risingPhoenix, 0x200810);
    look.companion = cheering(luckyBat, 0x200810);
    look.scene = scene;
    look.winScenery = winScenery();
    look.bonusScene = bonusScene;
    look.frame.enamel = {0xe83028, 0xb01018, 0x780810};
    look.frame.repeat = 26;
    look.frame.relief = [](double length, int) { return cloudScroll({length / 2, 0}, 11); };
    look.frame.corner = [](Figure& figure, Point place, Point) { batMedal(figure, place, 17); };
    look.frame.crest = [](Figure& figure, Point centre) { figure.add(matter::cast(metal::gold), cloudScroll(centre, 60)); };
    look.pattern = [](Point centre, double size) { return batShape(centre, size); };
}

}  // namespace art::slot_calomir
