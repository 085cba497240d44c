/*
 * Fills in the look of the game: colours, the table that ties icon names to drawing functions, the
 * cheering figures, the scene and the frame. The scene is handed over as a function to be run
 * later, whereas winScenery() is called here and its result kept. The star of the sheriff returns
 * in the corners and crest of the frame.
 */
#include "media/parts/Cheering.h"
#include "media/slots/games/slot_fravoskel/Symbols.h"

namespace art::slot_fravoskel {

void dress(SlotLook& look) {
    look.reelMaterial = reelMaterial::planks;
    look.base = 0x62290e;
    look.reels = 0x2c4c84;
    look.symbols = {{"icon_gun", revolver},   {"icon_badge", sheriff},    {"icon_barrel", barrel}, {"icon_boom", dynamite},
                    {"icon_no7", brassSeven}, {"icon_sos", telegraphKey}, {"icon_hat", hat},       {"icon_wheel", wagonWheel},
                    {"icon_smoke", campfire}, {"icon_hoof", horseshoe},   {"icon_cash", moneyBag}, {"icon_horse", mustang}};
    look.winner = cheering(cheeringSheriff, 0x200c04);
    look.companion = cheering(telegraphist, 0x200c04);
    look.scene = scene;
    look.winScenery = winScenery();
    look.frame = {.metal = &metal::iron,
                  .enamel = {0xd89048, 0xa85c24, 0x7a3c14},
                  .glow = 0xffe8b0,
                  .repeat = 34,
                  // A relief of dots and dashes, like the telegraph's.
                  .relief = [](double length, int) { return together({disc({5, 0}, 3), wire({{14, 0}, {length - 5, 0}}, 4)}); },
                  .inlay = {},
                  .corner = [](Figure& figure, Point place, Point) { sheriffsStar(figure, place, 20); },
                  .crest = [](Figure& figure, Point centre) { sheriffsStar(figure, centre, 32); }};
    look.pattern = [](Point centre, double size) { return star(centre, 5, size * .6, size * .28); };
    // The octagon is one unit wide and high around 0,0, so it's scaled first and moved after; a
    // box of 100 by 50 becomes 86 by 45.
    look.lineBox = [](Point middle, double w,
                      double h) { return moved(scaled(facet("-.5,-.3 -.38,-.5 .38,-.5 .5,-.3 .5,.3 .38,.5 -.38,.5 -.5,.3"), {0, 0}, w * .86,
                                                      h * .9), middle); };
}

}  // namespace art::slot_fravoskel
