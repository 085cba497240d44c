/*
 * Fills the game's look with its symbols, materials, backgrounds and ornaments. Most entries are
 * functions that are stored here and called later with the place and size to draw at, so they hold
 * no positions of their own. The frame is assigned after dressStage() and as a whole, so its
 * values are the ones that stay.
 */
#include "media/parts/Cheering.h"
#include "media/parts/Gems.h"
#include "media/parts/Reef.h"
#include "media/parts/Water.h"
#include "media/slots/games/slot_dormelin/Symbols.h"
#include "media/slots/SlotLook.h"

namespace art::slot_dormelin {

static void coralCorner(Figure& figure, Point place, Point inward) {
    // The sign of inward.x leans the coral towards the middle, so one function serves corners on
    // both sides. The shell comes second and covers the coral's root.
    coral(figure, place + Point{0, 14}, 44, 0xff6a58, 3, inward.x * .3);
    scallop(figure, place + Point{0, 18}, 28, -pi / 2, 0xffb070);
}

void dress(SlotLook& look) {
    look.cloth = 0x0a7ca0;
    look.reels = 0x1070cc;
    look.symbols = {{"icon_shell", pearlShell}, {"icon_wild", octopus},      {"icon_turtle", turtle},    {"icon_shark", shark},
                    {"icon_fish", angelfish},   {"icon_starfish", starfish}, {"icon_seahorse", seahorse}};
    look.reelMaterial = reelMaterial::water;
    look.ranks = letters::pearl(metal::seaSilver);
    look.winner = cheering(leadingTurtle, 0x041c28);
    look.companion = cheering(wavingOctopus, 0x041c28);
    look.scene = scene;
    look.winScenery = winScenery();
    dressStage(look);
    // The metal is passed as a pointer, so it must be an object that outlives the look.
    look.frame = {.metal = &metal::silver,
                  .enamel = {0xffa078, 0xf0604c, 0xb8304c},
                  .glow = 0x9af4f0,
                  .repeat = 22,
                  .relief = [](double length, int) { return moved(waveScroll(length, 11), {0, 5}); },
                  .inlay = {},
                  .corner = coralCorner,
                  .crest = [](Figure& figure, Point centre) {
                      scallop(figure, centre + Point{0, 22}, 46, -pi / 2, 0xff88b8);
                      pearl(figure, centre + Point{0, 14}, 10);
                  }};
    look.pattern = [](Point centre, double size) { return star(centre, 5, size, size * .42); };
    // The corner radius grows with the height: a box 40 high gets 16.8, just short of a half
    // circle.
    look.lineBox = [](Point middle, double w, double h) { return plate(middle.x - w / 2, middle.y - h / 2, w, h, h * .42); };
}

}  // namespace art::slot_dormelin
