#include "records/slots/games/slot_korvellon.h"

#include "media/slots/MysterySymbol.h"
#include "media/slots/games/slot_korvellon/Symbols.h"

namespace art::features::slot_korvellon {

static void openingOrchid(cairo_t* c, const Wanted& wanted) {
    const auto [width, height] = wanted.size;
    const double open = (wanted.frame + 1.) / mysteryFrames;
    const Point heart{width / 2, height / 2};
    painted(plate(0, 0, width, height, 4), around(heart, width / 2, {{0, {0x8a2c9c, open}}, {1, {0x1c0630, open}}}))(c);
    Figure figure(c, wanted.size);
    for (double side : {-1., 1.})
        for (double y : {-70., 70.}) art::slot_korvellon::orchid(figure, heart + Point{side * 186, y}, 14 + 44 * open, open, 0xff58b0);
    art::slot_korvellon::orchid(figure, heart, 24 + 110 * open, open);
    figure.canvas.put(c);
}

// Each is its piece of one night sky, in which the game's blossoms float.
static void addFreePlates(Gallery& gallery, const SlotGame& game) {
    const slots::SlotSpec& spec = game.spec;
    for (int column = 0; column < spec.grid.columns; ++column)
        for (int row = 0; row < spec.grid.rows; ++row)
            gallery.add(numbered(spec.winFrame.freePlate.key, 10 * column + row + 11), [=](cairo_t* c, const Wanted&) {
                const Area reels = game.reels();
                cairo_translate(c, -column * game.spec.reel.pitch.x, -row * game.spec.reel.pitch.y);
                filled(around({reels.w / 2, reels.h / 2}, reels.w * .6, {{0, 0x5a249c}, {1, 0x140a40}}))(c);
                for (int i = 0; i < 40; ++i)
                    painted(game.look.pattern({i % 10 * 82. + i / 10 % 2 * 41, 50 + i / 10 * 100.}, 26), {0xffffff, .08})(c);
            });
}

SlotFeatures describe() {
    return {.rules = mysteryRules(), .pictures = [](Gallery& gallery, const SlotGame& game) {
                addMystery(gallery, game, slots::slot_korvellon_bonusGame, "txt_10FreeGames", "slot_korvellon_freegameTxt2");
                gallery.addClip("orchid_", mysteryFrames, openingOrchid);
                addFreePlates(gallery, game);
            }};
}

}  // namespace art::features::slot_korvellon
