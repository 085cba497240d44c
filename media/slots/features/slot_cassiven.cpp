/*
 * Supplies a slot's rules and pictures for a bonus in which the player picks balls. describe()
 * derives the rules from the bonus game's record and hands over a callback that fills a gallery.
 * The callback adds the reveal stage with the prompt `pick`, then registers a cue that is drawn
 * once a size is asked for.
 */
#include "records/slots/games/slot_cassiven.h"

#include "media/slots/RevealStage.h"

namespace art::features::slot_cassiven {

constexpr Texts pick{"SINK # BALLS", "击落#个球", "ĐÁNH # BI VÀO LỖ", "MASUKKAN # BOLA", "แทงลงหลุม # ลูก"};

// A cue of maple, with an ebony butt whose points are inlaid in the game's metal.
void cue(cairo_t* c, const SlotLook& look, Size size) {
    const double y = size.h / 2 - 2, butt = size.w - 12;
    const Shape whole = strand({{12, y}, {butt, y}}, size.h * .3, size.h * .68);
    // The order matters at the tip: the blue plate covers the left 16 of the pale plate's 32, so
    // the pale band shows from 16 to 32.
    std::vector<Drawing> inlays{painted(plate(size.w * .76, 0, size.w, size.h), 0x24120c),
                                painted(facet({{size.w * .66, y}, {size.w * .76, y - 9}, {size.w * .76, y + 9}}), 0x24120c),
                                painted(plate(0, 0, 32, size.h), 0xfffaf0), painted(plate(0, 0, 16, size.h), 0x2a8af4)};
    for (const double x : {.8, .85, .9}) inlays.push_back(painted(star({size.w * x, y}, 4, 7, 3), 0xf4e6c0));
    Figure figure(c, size);
    figure.add(matter::cast(*look.metal), whole);
    figure.mark(painted(whole, 0xe8bc74, all(inlays)));
    // Each collar starts 4 + 5x above y and is 8 + 10x high, which centres it on the cue: 10 high
    // at .2, and 17.55 at .955, where the cue is thicker.
    for (const double x : {.2, .955}) figure.add(matter::forged(*look.metal, 2), plate(size.w * x, y - 4 - 5 * x, 12, 8 + 10 * x, 2));
    figure.mark(painted(whole, down(y - 8, y + 8, {{0, {0xffffff, .5}}, {.4, {0xffffff, 0}}, {.5, {0, 0}}, {1, {0, .55}}})));
    figure.outline({0x140a04, .9});
    place(c, figure.canvas, 2);
}

SlotFeatures describe() {
    return {.rules = rulesOf(slots::cassiven::bonusGame, slots::scatter),
            .pictures = [](Gallery& gallery, const SlotGame& game) {
                addRevealStage(gallery, game, slots::cassiven::bonusGame, {pick});
                gallery.add("cassivenStick", [game](cairo_t* c, const Wanted& wanted) { cue(c, game.look, wanted.size); });
            }};
}

}  // namespace art::features::slot_cassiven
