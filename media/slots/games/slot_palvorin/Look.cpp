#include "media/slots/Machine.h"
#include "media/slots/games/slot_palvorin/Symbols.h"
#include "media/slots/words.h"

namespace art::slot_palvorin {

// The number of free games stands in a lens, above its name.
static void counterLens(cairo_t* c, const SlotLook& look, const Wanted& wanted) {
    const Point middle{wanted.size.w / 2, 57};
    Figure lens(c, wanted.size);
    lens.add(matter::forged(metal::silver, 4), plate(middle.x - 58, middle.y - 41, 116, 82, 41));
    lens.add(matter::gem, plate(middle.x - 51, middle.y - 34, 102, 68, 34), around(middle, 56, {0x080820, 0x282888, 0x4888e8}));
    place(c, lens.canvas, 3);
    headline(c, look, in(words::freeGames, wanted.language), {middle.x, 108}, 20, wanted.size.w - 50, wanted.language);
}

void dress(SlotLook& look) {
    cheer(look);
    look.base = 0x7c1c4c;
    look.symbols = {{"icon_scatter", flashingCamera}, {"icon_wild", windUpBallerina}, {"icon_condom", bonbon},
                    {"icon_toy2", teddy},             {"icon_toy", rockingHorse},     {"icon_photo", snapshot}};
    look.face.ranks = typeface::sport.ranks;  // between stripes, round letters would run together
    look.ranks = letters::striped();
    look.scene = scene;
    look.frame = {.metal = &metal::silver,
                  .enamel = {0x483858, 0x282038, 0x201828},
                  .glow = 0x7ff0d0,
                  .repeat = 16,
                  .relief = [](double length, int) { return plate(length / 2 - 4, -4.5, 8, 9, 2); },  // the holes of a film
                  .inlay = {},
                  .corner = [](Figure& figure, Point place,
                               Point inward) { block(figure, place - inward * 4, 30, inward.x > 0 ? 0x28a8f0 : 0xffa818, inward.x * -.2); },
                  .crest = [](Figure& figure, Point centre) { camera(figure, centre, .7); }};
    look.pattern = [](Point centre, double size) { return heart(centre, size * .5); };
    look.lineBox = [](Point middle, double, double h) { return plate(middle.x - h * .62, middle.y - h / 2, h * 1.24, h, 6); };
    look.more = [](Gallery& gallery, const SlotGame& game) {
        gallery.add("txt_freeSpinRemaining", [game](cairo_t* c, const Wanted& wanted) { counterLens(c, game.look, wanted); });
        addTossHero(gallery, game, ballerina);
    };
}

}  // namespace art::slot_palvorin
