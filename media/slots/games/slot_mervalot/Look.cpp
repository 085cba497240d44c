/*
 * Fills a SlotLook with the game's symbols, colours, scenes and ornaments; most drawings are
 * functions defined elsewhere, and just the small frame, pattern and line box shapes are made
 * here.
 */
#include "media/slots/games/slot_mervalot/Symbols.h"

namespace art::slot_mervalot {

void dress(SlotLook& look) {
    setCheeringFigures(look);
    look.winScenery = winScenery();
    look.base = 0x0a4430;
    look.symbols = {{"S1", burningStar}, {"W1", salamander}, {"A", copperStill}, {"B", mandrake}, {"C", hourglass}, {"D", mortar}, {"E", starChart}};
    look.reelMaterial = reelMaterial::stones;
    look.ranks = letters::blown();
    look.scene = scene;
    look.frame.enamel = {0x28b860, 0x0c7840, 0x064828};
    look.frame.repeat = 20;
    look.frame.relief = [](double length, int index) {  // signs of alchemists for metals and elements
        const Point middle{length / 2, 0};
        // The signs repeat after three pieces: circle with a dot, triangle, crescent.
        if (index % 3 == 0) return together({ring(middle, 6, 4.2), disc(middle, 1.7)});
        return index % 3 == 1 ? star(middle + Point{0, 1.5}, 3, 7.5, 3.7) : crescent(middle, 6, 0, .5);
    };
    // A star of three points whose inner radius is half the outer one has straight sides, so it is
    // a plain triangle within the ring.
    look.pattern = [](Point centre, double size) { return together({ring(centre, size, size * .9), star(centre, 3, size * .9, size * .45)}); };
    look.lineBox = [](Point middle, double,
                      double h) { return together({oval(middle + Point{0, 1.5}, h * .66, h * .47), plate(middle.x - 6, middle.y - h * .56, 12, 8, 1.5)}); };
}

}  // namespace art::slot_mervalot
