/*
 * Fills in the look of this slot: its colours, symbols, ranks, winning figures, background and
 * frame. `dress` mostly stores functions instead of drawing, and whoever holds the look calls them
 * later with a place and a size. The helpers above it are the frame's ornaments: a repeated key
 * pattern, a corner shield and a crest with an eye. They work only from the arguments they get and
 * share no state.
 */
#include "media/parts/Cheering.h"
#include "media/parts/Fittings.h"
#include "media/parts/Plants.h"
#include "media/parts/Water.h"
#include "media/slots/games/slot_gelvanor/Palette.h"
#include "media/slots/games/slot_gelvanor/Symbols.h"
#include "media/slots/Machine.h"
#include "media/slots/TallWild.h"

namespace art::slot_gelvanor {

// The square key pattern of old pottery.
static Shape keyPattern(double length, int) {
    // The length is captured by value because the shape is used after this call has returned. At a
    // length of 18 the first bar spans the full 18, so repeats join into a rail, while the hook
    // runs only from 1.44 to 14.76 and stays apart from its neighbour.
    return {[=](cairo_t* c) {
        const double l = length, t = 1.9, h = 6.4;
        cairo_rectangle(c, 0, h - t, l, t);
        cairo_rectangle(c, l * .08, -h, t, 2 * h);
        cairo_rectangle(c, l * .08, -h, l * .74, t);
        cairo_rectangle(c, l * .82 - t, -h, t, h * 1.45);
        cairo_rectangle(c, l * .36, h * .45 - t, l * .46, t);
        cairo_rectangle(c, l * .36, -h * .34, t, h * .79);
    }};
}

static void shieldCorner(Figure& figure, Point place, Point inward) {
    // `inward` only gives a direction. The leaves follow two stems at .78, about 45 degrees, to
    // either side of it.
    const double turn = std::atan2(inward.y, inward.x);
    const LeafColours leaves{0x1c5a2c, 0xb4e85a};
    for (int side : {-1, 1})
        for (int i = 0; i < 4; i++) {
            Point root = polar(place, turn + side * .78, 12. + i * 8);
            for (double spread : {-.6, .6})
                greenLeaf(figure, root, polar(root, turn + side * .78 + spread, 19. - i), 5, leaves);
        }
    // Added after the leaves, so that the disc of radius 22 hides the roots at 12 and 20.
    figure.add(matter::forged(metal::oldBronze, 4), disc(place, 22));
    figure.add(matter::enamel, disc(place, 17),
               down(place.y - 17, place.y + 17, {{0, 0x6ae4ff}, {.5, azure}, {1, deepSea}}));
    figure.add({.relief = Relief::chiselled, .edge = 4, .depth = .9, .soft = .2, .metal = &metal::gold, .tint = 0},
               star(place, 8, 15, 5.6));
    // At 19.6 the rivets sit in the bronze ring between the enamel's edge at 17 and the disc's at
    // 22.
    for (int i = 0; i < 8; i++) rivet(figure, polar(place, i * pi / 4 + pi / 8, 19.6), 1.5, metal::gold);
}

static void eyeCrest(Figure& figure, Point centre) {
    const LeafColours leaves{0x1c5a2c, 0xb4e85a};
    for (int side : {-1, 1})
        for (int i = 0; i < 6; i++) {
            // The stem rises outwards by .2 * i * i: the first root lies 12 below the centre, the
            // last one 7.
            Point root{centre.x + side * (24. + i * 10), centre.y + 12. - .5 * i * i * .4};
            for (double spread : {-.65, .65, 0.})
                greenLeaf(figure, root, polar(root, (side < 0 ? pi : 0) + spread, 19. - i), 5, leaves);
        }
    figure.add(matter::forged(metal::oldBronze, 5), disc(centre, 28));
    figure.add(matter::enamel, disc(centre, 22.6),
               down(centre.y - 22, centre.y + 22, {{0, 0xff9a58}, {.5, clay}, {1, 0x6a2010}}));
    paintedEye(figure, centre, 16);
}

void dress(SlotLook& look) {
    look.cloth = 0x1c5e92;
    look.light = seaLight();
    look.symbols = {{"iconScatter", wreath}, {"iconWild", helmswoman}, {"iconShip", ship},  {"iconBow", hornBow},
                    {"iconPot", jar},        {"iconShield", shield},   {"iconSword", sword}};
    look.reels = 0x2080c4;
    look.reelMaterial = reelMaterial::water;
    look.ranks = letters::jade(metal::oldBronze);
    // Set after `ranks` has been assigned, since that assignment would replace it.
    look.ranks.foot = waveBorder;
    look.standingWild = helmswomanStanding;
    look.more = [](Gallery& gallery, const SlotGame& game) { addTallWild(gallery, game.look, "wildReel_", helmswomanStanding); };
    look.winner = cheering(helmswomanCheers, 0x1c0c10);
    // The phase is fixed at 0, so the ship itself holds still.
    look.companion = cheering([](Figure& figure) {  // the helmswoman's ship comes in
        pasted(figure, {150, 134}, {198, 186}, 1.52, [](Figure& galley) { ship(galley, 0); });
    });
    look.winScenery = winScenery();
    look.scene = scene;
    look.frame = {.metal = &metal::oldBronze,
                  .enamel = {{0, 0x1c8ac8}, {.5, 0x0c4a8c}, {1, 0x1c3070}},
                  .glow = azure,
                  .repeat = 18,
                  .relief = keyPattern,
                  .inlay = {},
                  .corner = shieldCorner,
                  .crest = eyeCrest};
    // Two waves side by side, starting at `size` left of the centre and at the centre, balance
    // around it.
    look.pattern = [](Point centre, double size) {
        return together({moved(waveScroll(size, size * .55), {centre.x - size, centre.y}),
                         moved(waveScroll(size, size * .55), {centre.x, centre.y})});
    };
    // A shield outline. At height 40 its top is 20 above the middle, its shoulders 18, and its
    // lower point 21 below.
    look.lineBox = [](Point middle, double w, double h) {
        return blob({{middle.x - w / 2, middle.y - h / 2 + 2},
                     {middle.x, middle.y - h / 2},
                     {middle.x + w / 2, middle.y - h / 2 + 2},
                     {middle.x + w / 2 - 1, middle.y + 4},
                     {middle.x, middle.y + h / 2 + 1, corner},
                     {middle.x - w / 2 + 1, middle.y + 4}});
    };
}

}  // namespace art::slot_gelvanor
