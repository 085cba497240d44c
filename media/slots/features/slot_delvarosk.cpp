/*
 * Fills a gallery with the pictures around a slot's free games: a net that comes down and goes up
 * in two clips, a board on which it hangs at full length, and four worded titles. Both clips and
 * the board draw the net through lowered(), which takes the share of its fall. The callback in
 * describe() registers closures, and the painting waits until one is called with a size, a
 * language and a frame.
 */
#include "records/slots/games/slot_delvarosk.h"

#include "media/parts/Cheering.h"
#include "media/slots/Celebration.h"
#include "media/slots/games/slot_delvarosk/Symbols.h"
#include "media/slots/Machine.h"
#include "media/slots/SlotFeatures.h"
#include "media/slots/words.h"

namespace art::features::slot_delvarosk {

constexpr Texts complete{"FREE GAMES COMPLETE", "免费游戏结束", "HẾT LƯỢT MIỄN PHÍ", "GAME GRATIS SELESAI", "จบเกมฟรี"};
constexpr Texts youWon{"YOU WON", "您赢得", "BẠN ĐÃ THẮNG", "ANDA MENANG", "คุณชนะ"};
constexpr Texts congratulations{"CONGRATULATIONS", "恭喜", "CHÚC MỪNG", "SELAMAT", "ยินดีด้วย"};

// Both clips count with this number, which keeps them in step: the fall shows 1/7 to 7/7, and the
// rise goes back from 7/7 to 1/7.
constexpr int netFrames = 7;

static void lowered(cairo_t* c, Size size, double share) { art::slot_delvarosk::net(c, size, share); }

// A board with the lowered net on both sides of its sign, and a ring in each corner.
static void fullNet(cairo_t* c, const SlotLook& look, const Wanted& wanted) {
    const Area board{14, 10, wanted.size.w - 28, wanted.size.h - 22};
    panel(c, board, 26, {0x46b4cc, 0x0e4a64, 0x052438}, look.rim(8));
    // The net reaches below the board, so that its floats are out of sight.
    clipped(plate(board.grown(-8), 19), [&](cairo_t* c) { lowered(c, {wanted.size.w, board.y + board.h + 60}, 1); })(c);
    // A ship's sign of planks. Below the words, the ship's catch leaps out of the wave.
    const Area sign{board.x + 38, board.y + 7, board.w - 76, board.h - 14};
    const double foot = sign.y + sign.h, plank = sign.h / 7;
    // The sign gets a layer of its own, so that the fade below trims the planks, the animals and
    // the wave together without touching the board and the net that are already on `c`.
    Layer inside(c, {0, 0, wanted.size.w, wanted.size.h});
    Figure deck(c, wanted.size);
    // This dark ground shows through the gaps of 2 that the planks leave between them.
    deck.mark(plate(sign), 0x180a04);
    for (int row = 0; row < 7; row++) {
        const double y = sign.y + row * plank;
        deck.add(matter::wood, plate(sign.x, y, sign.w, plank - 2, 3), along({sign.x, 0}, {sign.x + sign.w, 0}, {0x3c2214, 0x55321a, 0x2c180c}),
                 [&](cairo_t* c) {
            for (int grain = 1; grain < 5; grain++)
                drawn(curve({{sign.x, y + grain * plank / 5}, {sign.x + sign.w * .4, y + grain * plank / 5 + 3}, {sign.x + sign.w,
                                                                                                                  y + grain * plank / 5 - 1}}), {0x1c0c04, .45},
                                                                                                              1.4)(c);
        });
        for (const double x : {sign.x + 12, sign.x + sign.w - 12}) deck.add(matter::cast(metal::brass), disc({x, y + plank / 2}, 3.6));
    }
    // The two fish mirror each other: they stand at .2 and .8 of the width, with size and turn
    // negated. Fish and crab come before the wave, so that it covers the parts that reach down
    // into it.
    for (const auto& [at, size, turn] : {std::tuple{Point{sign.x + sign.w * .2, foot - 46}, .62, -.5}, {{sign.x + sign.w * .8, foot - 46}, -.62, .5}})
        pasted(deck, {150, 134}, at, size, [](Figure& fish) { art::slot_delvarosk::tuna(fish, 0); }, turn);
    pasted(deck, {150, 134}, {sign.x + sign.w / 2, foot - 32}, .56, [](Figure& guest) { art::slot_delvarosk::crab(guest, 0); });
    Line crest{{sign.x - 10, foot - 16}};
    // Odd points lie at foot - 25 and even ones at foot - 11, which makes the crests and troughs.
    // The line runs 10 past the sign on both sides, and the wave 10 below it, so that its ends
    // fall outside the shape kept by the fade.
    for (int i = 1; i < 16; i++) crest.push_back({sign.x + sign.w * i / 16, foot - 17 + (i % 2 ? -8. : 6)});
    crest.push_back({sign.x + sign.w + 10, foot - 16, corner});
    Line wave = crest;
    wave.insert(wave.end(), {{sign.x + sign.w + 10, foot + 10, corner}, {sign.x - 10, foot + 10, corner}});
    deck.add(matter::glass, blob(wave), down(foot - 28, foot, {0x68e8f8, 0x1470c0}), drawn(curve(crest), white, 6));
    deck.canvas.put(inside);
    // Keeps what lies within the rounded sign and cuts off the wave's overhang. It has to follow
    // deck.canvas.put and precede inside.put.
    fade(inside, painted(plate(sign, 6), white));
    inside.put(c);
    lightBurst(c, look, {wanted.size.w / 2, 210}, {240, 66});  // behind the number of free games, and behind the total
    Figure rings(c, wanted.size);
    for (const Point corner : {Point{36, 32}, {wanted.size.w - 36, 32}, {36, wanted.size.h - 34}, {wanted.size.w - 36, wanted.size.h - 34}})
        art::slot_delvarosk::buoyRing(rings, corner, 27, pi / 4);
    place(c, rings.canvas, 3);
}

SlotFeatures describe() {
    return {.pictures = [](Gallery& gallery, const SlotGame& game) {
        using namespace slots;
        // The closure keeps references to the look and to `text`, so both must outlive it. The
        // texts passed below are constants of namespace scope, which do.
        const auto addWords = [&](Name key, const Texts& text) {
            gallery.add(key, [&look = game.look, &text](cairo_t* c, const Wanted& wanted) {
                const std::string said = in(text, wanted.language);
                const Font font = fitted(said, look.face.at(wanted.size.h * .72, 2, wanted.language), Size{wanted.size.w - 16, wanted.size.h - 12});
                metalLabel(c, said, font, centred(said, font, {wanted.size.w / 2, wanted.size.h / 2}),
                           {.line = 0x04141c, .lineWidth = 3, .edge = font.size * .06});
            });
        };
        // Counting from frame + 1 makes the first picture show some net already and the last one
        // the whole net, as on the full board that has the same share of 1.
        gallery.addClip(delvarosk::netFalls.prefix, netFrames,
                        [](cairo_t* c, const Wanted& wanted) { lowered(c, wanted.size, (wanted.frame + 1.) / netFrames); });
        gallery.addClip(delvarosk::netRises.prefix, netFrames,
                        [](cairo_t* c, const Wanted& wanted) { lowered(c, wanted.size, 1 - double(wanted.frame) / netFrames); });
        gallery.add(delvarosk::fullNet.key, [&look = game.look](cairo_t* c, const Wanted& wanted) { fullNet(c, look, wanted); });
        addWords(delvarosk::netTitle.key, words::freeGames);
        // `i` walks through the titles in step with the texts, so the order of this list decides
        // which title gets which words, and `titles` must hold at least three entries.
        for (std::size_t i = 0; const Texts* text : {&complete, &youWon, &congratulations}) addWords(game.spec.total.titles[i++].art.key, *text);
    }};
}

}  // namespace art::features::slot_delvarosk
