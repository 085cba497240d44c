#include "media/slots/games/slot_ovanthe/Symbols.h"

namespace art::slot_ovanthe {

static void plateCorner(Figure& figure, Point place, double radius) {
    figure.add(matter::cast(metal::roseGold), together({star(place, 12, radius + 2, radius - 2), disc(place, radius)}));
    figure.add(matter::porcelain, disc(place, radius - 3), white, paintedFlower(place, radius - 5));
}

void dress(SlotLook& look) {
    cheer(look);
    look.symbols = {{"S1", jewelledEgg}, {"W1", nightingale},   {"W2", windingKey}, {"A", parrotTeapot},
                    {"B", swanBowl},     {"C", hummingbirdCup}, {"D", birdcage},    {"E", paintedFeather}};
    look.ranks = letters::porcelain(0x2840b0, metal::roseGold);
    look.scene = scene;
    look.frame = {.metal = &metal::roseGold,
                  .enamel = {0xffffff, 0xd8e0ff},
                  .glow = 0xffd2ea,
                  .repeat = 26,
                  .relief = [](double length, int) { return leaf({7, 0}, {length - 7, 0}, 2.6); },
                  .inlay = [](Figure& figure, Point place, int) { figure.mark(paintedFlower(place, 7.5)); },
                  .corner = [](Figure& figure, Point place, Point) { plateCorner(figure, place, 19); },
                  .crest = [](Figure& figure, Point centre) { plateCorner(figure, centre, 24); }};
    look.pattern = [](Point centre, double size) { return leaf(centre + Point{-size * .6, size * .6}, centre + Point{size * .6, -size * .6}, size * .3, 3); };
    look.lineBox = [](Point middle, double, double h) { return oval(middle, h * .72, h * .52); };
}

}  // namespace art::slot_ovanthe
