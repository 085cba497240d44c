/*
 * Gives the game its appearance by filling a SlotLook with drawing functions, materials and
 * colours. Symbols, scene, frame ornaments and patterns are stored as functions and drawn when the
 * machine calls them, while winScenery, cheering and the letter style are evaluated at once.
 */
#include "media/parts/Cheering.h"
#include "media/parts/Plants.h"
#include "media/slots/games/slot_fennoric/Symbols.h"
#include "media/slots/Machine.h"

namespace art::slot_fennoric {

// A length of cane, lying or standing.
static void cane(cairo_t* c, const Wanted& wanted) {
    const auto [w, h] = wanted.size;
    Figure figure(c, wanted.size);
    figure.add(matter::horn, plate(1, 1, w - 2, h - 2, 5), 0x98b840);
    // The brass bands start at 36 and follow every 73 units along the longer side: a cane of 200
    // gets them at 36, 109 and 182. Comparing w with h lets one function serve lying and standing
    // bars.
    for (double along = 36; along < std::max(w, h); along += 73)
        figure.add(matter::cast(metal::brass), w > h ? plate(along, 0, 5, h, 2) : plate(0, along, w, 5, 2));
    // The drawing reaches c only with this call.
    figure.canvas.put(c);
}

void dress(SlotLook& look) {
    look.symbols = {{"S1", fireflyLantern}, {"W1", tubaPlayer}, {"A", singingHeron}, {"B", cricket}, {"C", dragonfly}, {"D", lilyDrum}, {"E", microphone}};
    look.reelMaterial = reelMaterial::quilt;
    look.ranks = letters::pipes(metal::brass);
    look.winner = cheering(bandmaster, 0x101c20);
    look.companion = cheering(diva, 0x101c20);
    look.scene = scene;
    look.winScenery = winScenery();
    look.frame = {.metal = &metal::brass,
                  .enamel = {0x388838, 0x1c5828, 0x10381c},
                  .glow = 0xc8f04a,
                  .repeat = 18,
                  .relief = [](double length, int) { return leaf({0, 4}, {length, -4}, 3.4); },
                  .inlay = {},
                  .corner = [](Figure& figure, Point place, Point inward) {
                      // Subtracting inward pushes leaf and blossom outwards from the given place.
                      figure.add(matter::leaf, lilyPad(place - inward * 6, 22, 19), 0x58c040);
                      blossom(figure, place - inward * 7, 15, 0xffb0d8, 9);
                  },
                  .crest = [](Figure& figure, Point centre) { frogsHead(figure, centre + Point{0, 10}, .9, 0); }};
    look.pattern = [](Point centre, double size) { return lilyPad(centre, size * .6, size * .5); };
    look.lineBox = [](Point middle, double w, double h) { return oval(middle, w * .38, h / 2); };
    look.more = [](Gallery& gallery, const SlotGame& game) {
        gallery.add("long_bar", cane);
        gallery.add("bar", cane);
        addCounterRibbon(gallery, game);
        // bullfrog is used instead of tubaPlayer, so this figure carries no name plate.
        addTossHero(gallery, game, bullfrog);
    };
}

}  // namespace art::slot_fennoric
