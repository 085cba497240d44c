/*
 * Fills in the SlotLook of one game: symbols, colours, materials, cheering figures, scenes and
 * frame. Most entries are functions or drawings that are stored here and used later, so dress
 * itself paints nothing.
 */
#include "media/parts/Cheering.h"
#include "media/parts/Gems.h"
#include "media/slots/games/slot_undravel/Symbols.h"
#include "media/slots/Machine.h"
#include "media/slots/TallWild.h"

namespace art::slot_undravel {

void dress(SlotLook& look) {
    look.base = 0x104c3a;
    look.reels = 0x187868;
    look.symbols = {{"S1", painter}, {"W1", upperThird(singer, metal::gold, 0x200c18)}, {"B", matchmaker}, {"D", storyteller},
                    {"A", dumplings}, {"C", tasselledSpear}, {"E", songBook}};
    look.standingWild = standing(singer, metal::gold, 0x200c18);
    look.more = [](Gallery& gallery, const SlotGame& game) {
        // The night look is built once, at the first call, as a copy of the game's look with
        // another scene and accent. Later calls reuse that copy, and the original stays unchanged.
        static const SlotLook night = [&] {
            SlotLook look = game.look;
            look.scene = [](cairo_t* c, bool) { moonGarden(c); };
            look.accent = 0x104834;
            return look;
        }();
        addTallWild(gallery, night, "tallWild_", night.standingWild);
    };
    look.reelMaterial = reelMaterial::paper;
    look.ranks = letters::porcelain(0x186048, metal::gold);
    look.winner = cheering(singerCheers, 0x30081c);
    look.companion = cheering(matchmakerCheers, 0x101808);
    look.winScenery = winScenery();
    look.scene = scene;
    look.frame.enamel = {0xa83828, 0x782018, 0x48100c};
    look.frame.repeat = 20;
    // The lowest bar is 20 long, equal to frame.repeat, so that neighbouring pieces join into an
    // unbroken line.
    look.frame.relief = [](double, int) { return together({plate(0, 4, 20, 2), plate(3, -6, 2, 11), plate(3, -6, 12, 2),
                                                           plate(13, -6, 2, 7), plate(8, -1, 7, 2)}); };
    look.frame.corner = [](Figure& figure, Point at, Point) { cabochon(figure, at, 14, 14, 0x58e0a8, metal::gold); };
    look.pattern = [](Point centre, double size) { return together({ring(centre, size * .5, size * .42), star(centre, 4, size * .44, size * .16)}); };
}

}  // namespace art::slot_undravel
