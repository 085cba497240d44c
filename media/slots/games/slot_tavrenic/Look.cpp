/*
 * Gives the game its appearance by filling in a SlotLook that the caller owns. The weather symbols
 * are appended first, under names numbered from S1, then the rest with their drawing functions.
 * Figures, scenery and frame decorations are likewise stored as functions or settings.
 */
#include "media/parts/Cheering.h"
#include "media/slots/games/slot_tavrenic/Symbols.h"

namespace art::slot_tavrenic {

// A gust of wind that rolls up at its end.
static Shape curl(Point at, double size) {
    // The radius grows from .08 to .685 of size over 6.82 radians, a little more than one full
    // turn.
    Line path;
    for (int i = 0; i < 12; i++) path.push_back(polar(at, i * .62, size * (.08 + .055 * i)));
    return wire(path, size * .1);
}

void dress(SlotLook& look) {
    look.reelMaterial = reelMaterial::planks;
    look.cloth = 0x34424e;
    look.reels = 0x1c4a90;
    // These append, so look.symbols should arrive empty; a second call would add every symbol
    // again.
    for (int kind = 0; kind < weatherCount; kind++) look.symbols.push_back({"S" + std::to_string(kind + 1), weatherSymbol(kind)});
    const Symbol others[] = {{"W1", drumstick}, {"A", thunderDrum}, {"B", cymbals}, {"C", flute}, {"D", kite}, {"E", strawCape},
                             {"F", rainJar}, {"G", rooster}, {"H", riceBowl}};
    look.symbols.insert(look.symbols.end(), std::begin(others), std::end(others));
    look.winner = cheering(sisterCheers);
    look.companion = cheering(brotherCheers);
    look.winScenery = winScenery();
    look.scene = scene;
    look.frame.enamel = {0x6c8498, 0x3c4c5c, 0x1c2630};
    look.frame.glow = 0xfff04c;
    look.frame.repeat = 30;
    look.frame.relief = [](double length,
                           int) { return facet({{length * .36, -7}, {length * .7, -7}, {length * .56, -1}, {length * .74, -1},
                                                {length * .34, 7}, {length * .46, 1}, {length * .28, 1}}); };
    look.frame.corner = [](Figure& figure, Point at, Point) {
        figure.add(matter::forged(metal::oldBronze, 4), disc(at, 19));
        figure.add(matter::hide, disc(at, 14), 0xffe8c0);
        for (int i = 0; i < 3; i++)
            figure.mark(turned(blob({at + Point{0, -1}, at + Point{5, -7}, at + Point{1, -12}, {at + Point{-6, -8}, corner}}), at, i * 2 * pi / 3), 0x2058c0);
    };
    look.pattern = curl;
    // The smaller side sets the radius, so the disc stays inside the box.
    look.lineBox = [](Point middle, double w, double h) { return disc(middle, std::min(w, h) / 2); };
}

}  // namespace art::slot_tavrenic
