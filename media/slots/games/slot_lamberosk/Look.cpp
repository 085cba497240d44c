#include "media/parts/Cheering.h"
#include "media/slots/games/slot_lamberosk/Symbols.h"
#include "media/slots/SlotLook.h"

namespace art::slot_lamberosk {

static Shape footprint(Point centre, double size) {
    std::vector<Shape> toes;
    for (const double turn : {-.65, 0., .65})
        toes.push_back(leaf(centre + Point{0, size * .55}, centre + Point{0, size * .55} + dial(turn, size * 1.25), size * .22));
    return together(toes);
}

static void crossedBones(Figure& figure, Point place, Point) {
    for (const double side : {-1., 1.}) bone(figure, place + Point{side * 14, -14}, place + Point{side * -14, 14}, 8);
}

void dress(SlotLook& look) {
    look.reels = 0x4c9030;
    look.base = 0x2c5010;  // darker than the tile's colour, so that ferns stand out
    look.symbols = {{"S1", egg}, {"W1", thunderjaw}, {"A", platedDinosaur}, {"B", hornedDinosaur}, {"C", clubTailedDinosaur}, {"D", volcano}, {"E", giantFern}};
    look.reelMaterial = reelMaterial::silk;
    look.ranks = letters::bones();
    look.winner = cheering(thunderjawCheers, 0x280604);
    look.companion = cheering(nurseryCheers, 0x1c0840);
    look.winScenery = winScenery();
    look.scene = scene;
    look.frame = {.metal = &metal::bronze,
                  .enamel = {0x885028, 0x482410},
                  .glow = 0xff6c20,
                  .repeat = 20,
                  .relief = [](double length, int) { return turned(footprint({length / 2, 0}, 10), {length / 2, 0}, pi / 2); },
                  .inlay = {},
                  .corner = crossedBones,
                  .crest = [](Figure& figure, Point centre) { speckledEgg(figure, centre, .45); }};
    look.pattern = footprint;
}

}  // namespace art::slot_lamberosk
