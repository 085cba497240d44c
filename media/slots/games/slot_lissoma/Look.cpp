/*
 * Gathers the look of the whole game in one place: dress fills a SlotLook with colours, symbols,
 * wild figures, win scenery and frame. The functions before it draw the frame's ornaments and are
 * handed over as values of the frame, so their parameters must match what it expects. Most of the
 * pictures named here are drawn elsewhere.
 */
#include "media/parts/Cheering.h"
#include "media/parts/Plants.h"
#include "media/slots/games/slot_lissoma/Palette.h"
#include "media/slots/games/slot_lissoma/Symbols.h"
#include "media/slots/Machine.h"
#include "media/slots/TallWild.h"

namespace art::slot_lissoma {

// Two ribbons wind around each other; a heart lies in every loop.
static Shape woundRibbon(double length, int index) {
    // The index decides the side to which the ribbon bulges, and the heart goes to the other side.
    // The ribbon starts and ends between -1.1 and 1.1 whatever the side, so pieces laid end to end
    // join without a step.
    const double l = length, side = index & 1 ? 1 : -1;
    Shape wave{[=](cairo_t* c) {
        cairo_move_to(c, 0, -1.1);
        cairo_curve_to(c, l * .3, -1.1 + side * 7.4, l * .7, -1.1 + side * 7.4, l, -1.1);
        cairo_line_to(c, l, 1.1);
        cairo_curve_to(c, l * .7, 1.1 + side * 7.4, l * .3, 1.1 + side * 7.4, 0, 1.1);
        cairo_close_path(c);
    }};
    return together({wave, heart({l / 2, -side * 2.6}, 3.1)});
}

static void roseCorner(Figure& figure, Point place, Point inward) {
    // The whole ornament is turned by the inward direction, so one drawing serves any corner; an
    // inward of 1, 1 turns it by a quarter of pi.
    const double turn = std::atan2(inward.y, inward.x);
    for (double angle : {-2.2, -1.35, -.75, .75, 1.35, 2.2}) {
        // Leaves nearest the inward direction are the longest: angles of .75, 1.35 and 2.2 give
        // 46, 34 and 26.
        double length = std::abs(angle) < 1 ? 46 : std::abs(angle) < 2 ? 34 : 26;
        greenLeaf(figure, place, polar(place, turn + angle, length), 9);
    }
    rosebud(figure, polar(place, turn - 1, 25), 8, 0xffb0cc, turn - 1);
    rosebud(figure, polar(place, turn + 1, 25), 8, 0xffb0cc, turn + 1);
    // The rose comes last because it covers the point where the leaves meet.
    rose(figure, place, 23, 0xf0386a, turn);
}

static void locketCrest(Figure& figure, Point centre) {
    for (int side : {-1, 1}) {
        greenLeaf(figure, {centre.x + side * 20., centre.y + 4}, {centre.x + side * 84., centre.y + 14}, 9, summerGreen,
                  side * 3.);
        greenLeaf(figure, {centre.x + side * 20., centre.y}, {centre.x + side * 66., centre.y - 8}, 9, summerGreen,
                  side * -3.);
        rose(figure, {centre.x + side * 40., centre.y + 6}, 14, 0xff86b4, side);
    }
    goldHeart(figure, {centre.x, centre.y - 1}, 29);
    // A disc and a wedge that widens from 4.8 to 9.2 join into a keyhole, painted on the heart.
    figure.mark(together({disc({centre.x, centre.y - 6}, 4.6), facet({{centre.x - 2.4, centre.y - 6},
                                                                      {centre.x + 2.4, centre.y - 6},
                                                                      {centre.x + 4.6, centre.y + 9},
                                                                      {centre.x - 4.6, centre.y + 9}})}),
                0x3a0414);
}

void dress(SlotLook& look) {
    look.cloth = 0x8c1c56;
    look.light = candleLight();
    look.symbols = {{"S1", sealedLetter}, {"W1", dancer},  {"A", swans}, {"B", bouquet},
                    {"C", perfume},       {"D", musicBox}, {"E", fan}};
    look.reels = 0x4a3cac;
    look.reelMaterial = reelMaterial::quilt;
    look.ranks = letters::quilted(0xffe0a8);
    look.standingWild = dancerStanding;
    // The tall wild and the standing wild use the same function, so a change to the dancer shows
    // in both.
    look.more = [](Gallery& gallery, const SlotGame& game) { addTallWild(gallery, game.look, "wildReel_", dancerStanding); };
    look.winner = cheering(dancerCheers, 0x26061c);
    look.companion = cheering(partnerCheers, 0x14081c);
    look.winScenery = winScenery();
    look.scene = scene;
    look.frame = {.metal = &metal::roseGold,
                  .enamel = {{0, 0xc83c9c}, {.5, 0x7a2a9c}, {1, 0x4a2a9a}},
                  .glow = blushPink,
                  .repeat = 19,
                  .relief = woundRibbon,
                  .inlay = {},
                  .corner = roseCorner,
                  .crest = locketCrest};
    look.pattern = [](Point centre, double size) {
        return together({heart(centre, size * .8), heart({centre.x, centre.y + 1}, size * .3)});
    };
    look.lineBox = [](Point middle, double w, double h) { return heart({middle.x, middle.y + h * .02}, w * .56); };
}

}  // namespace art::slot_lissoma
