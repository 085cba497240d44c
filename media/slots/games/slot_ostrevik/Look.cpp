/*
 * Fills a `SlotLook` with everything that gives this game its appearance: reel material, colours,
 * scenes, frame ornaments and the drawing function for each symbol code. The entries are functions
 * that are called later, so nothing is drawn here. One blossom outline serves both the frame's
 * relief and the background pattern.
 */
#include "media/parts/Plants.h"
#include "media/slots/games/slot_ostrevik/Symbols.h"

namespace art::slot_ostrevik {

static Shape plumBlossom(Point centre, double size) {
    std::vector<Shape> petals;
    // Five petals, 72 degrees apart. At size 11 each has radius 2.4 and lies 4 from the centre, so
    // neighbours just overlap.
    for (int i = 0; i < 5; i++) petals.push_back(disc(centre + dial(i * pi * .4, size * .36), size * .22));
    return together(petals);
}

void dress(SlotLook& look) {
    look.reelMaterial = reelMaterial::silk;
    setCheeringFigures(look);
    look.winScenery = winScenery();
    look.base = 0x58143a;
    look.symbols = {{"S1", hobrenn}, {"W1", wildGift}, {"B1", undravel}, {"B2", moonPearl}, {"B3", lutePlayer}, {"J1", redBow}, {"A", lute},
                    {"B", inkScroll}, {"C", spinningWheel}, {"D", silkFan}, {"E", latticeWindow}, {"F", jadeComb}, {"G", greenCup}, {"H", bronzeMirror}};
    look.scene = scene;
    look.bonusScene = bonusScene;
    look.covers = {{silkFan, silkFan}, {jadeComb, jadeComb}, {bronzeMirror, bronzeMirror}};
    look.frame.enamel = {0xb82848, 0x801838, 0x500c28};
    look.frame.repeat = 22;
    look.frame.relief = [](double length, int) { return plumBlossom({length / 2, 0}, 11); };
    look.frame.corner = [](Figure& figure, Point place, Point) { blossom(figure, place, 17, 0xff98c0); };
    look.pattern = plumBlossom;
}

}  // namespace art::slot_ostrevik
