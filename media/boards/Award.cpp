/*
 * Turns a board game's `Award` into a `SlotLook`, so that the slots' celebration code can draw it.
 * `addAward` builds that look once and shares it with `addCelebration`.
 */
#include "media/boards/Award.h"

#include "media/parts/Coins.h"
#include "media/parts/Scenery.h"
#include "media/slots/Celebration.h"
#include "media/slots/WinSceneryParts.h"

namespace art {

Drawing cheering(Sketch who, Size made, double width, Point middle) {
    return [=, who = std::move(who)](cairo_t* c) { putSketch(c, who, middle, width, 0, made); };
}

static SlotLook lookOf(const Award& award) {
    SlotLook look = plainLook(award.tile);
    // The function is copied into the closure, which therefore does not depend on `award` after
    // this call.
    look.winScenery.scene = [place = award.place](cairo_t* c) {
        Layer scene(c);
        place(scene);
        blur(scene, 1.6);  // the scenery is out of focus, so that the prize stands out
        glowSpot(scene, winLight, 430, {0xfff0c0, .55});
        scene.put(c);
    };
    look.winScenery.jackpotOrnament = award.jackpotOrnament;
    look.winScenery.ground = award.ground ? award.ground : heapOf(40, 66, [](Figure& heap, Point at, int number) {
        heap.stamp([=](cairo_t* c) { starCoin(c, at, 22, {.5 + .14 * (number % 5), pi / 2 + .2 * (number % 3 - 1), double(number)}); });
    });
    look.winner = award.winner;
    // Mirrored about the middle of its 300 wide field, so that the companion faces the winner.
    look.companion = mirrored(award.companion, 150);
    for (const Sketch& thing : award.things)
        look.symbols.push_back({"", [thing, made = award.made](Figure& figure, double) {
                                    // The height limits the width too: a thing made 100 x 200
                                    // becomes at most half as wide as a symbol is high.
                                    const double width = std::min(symbolWidth, symbolHeight * made.w / made.h);
                                    figure.stamp([&](cairo_t* c) { putSketch(c, thing, {symbolWidth / 2, symbolHeight / 2}, width, 0, made); });
                                }});
    return look;
}

void addAward(Gallery& gallery, const Award& award) {
    addCelebration(gallery, std::make_shared<const SlotLook>(lookOf(award)));
}

}  // namespace art
