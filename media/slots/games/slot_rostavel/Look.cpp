/*
 * Fills a SlotLook with this game's drawings, materials and colours. The symbol and scene
 * functions are handed over as callbacks, to be called when something is to be drawn, and one
 * rosette serves the frame's corners and its crest in two sizes.
 */
#include "media/parts/Bulbs.h"
#include "media/slots/games/slot_rostavel/Symbols.h"

namespace art::slot_rostavel {

static void rosette(Figure& figure, Point place, double radius) {
    figure.add(matter::enamel, star(place, 12, radius, radius * .78), 0xff3c88);
    figure.add(matter::enamel, disc(place, radius * .66), 0x14a8c8);
    // The star's points reach .6 of the radius, so they stay within the disc of .66 below.
    figure.add(matter::chased(metal::gold, 4), star(place, 5, radius * .6, radius * .26));
}

void dress(SlotLook& look) {
    setCheeringFigures(look);
    look.winScenery = winScenery();
    look.symbols = {{"S1", ticket}, {"W1", carouselHorse}, {"A", balloonDog}, {"B", candyFloss}, {"C", toffeeApple}, {"D", popcorn}, {"E", tinDuck}};
    look.reelMaterial = reelMaterial::canvas;
    look.ranks = letters::bulbs(metal::gold);
    look.scene = scene;
    look.bonusScene = bonusScene;
    look.frame = {.metal = &metal::chrome,
                  .enamel = {0x28c8e0, 0x1478c0, 0x4a24a8},
                  .glow = 0xff7cb8,
                  .repeat = 30,
                  .relief = [](double length, int) { return facet({{length * .25, 0}, {length / 2, -5}, {length * .75, 0}, {length / 2, 5}}); },
                  .inlay = [](Figure& figure, Point place, int index) { bulb(figure, place, 4.8, index % 2 ? 0xff7cb8 : 0xffd84a); },
                  .corner = [](Figure& figure, Point place, Point) { rosette(figure, place, 22); },
                  .crest = [](Figure& figure, Point centre) { rosette(figure, centre, 28); }};
    // A balloon on a string. With size 10 the oval's lower edge is 4.8 below centre and the string
    // starts at 4.5, so the two join without a gap.
    look.pattern = [](Point centre, double size) {
        return together({oval(centre - Point{0, size * .2}, size * .55, size * .68), wire({centre + Point{0, size * .45}, centre + Point{3, size}}, 1.6)});
    };
    // The oval is 2 units taller than the box asked for: 40 by 30 gives 40 by 32.
    look.lineBox = [](Point middle, double w, double h) { return oval(middle, w / 2, h / 2 + 1); };
}

}  // namespace art::slot_rostavel
