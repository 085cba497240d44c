/*
 * Builds the two cats that celebrate a win and hands them to the slot's look. The lucky cat is one
 * sculpture with a flat coin laid over it; the cat in the kimono is mostly flat silk with a
 * sculpted head set in between. In both, blossoms go down first and lie behind, and the order of
 * the later steps decides which sleeve, paw or head is in front. Neither draws its own outline:
 * cheer() passes its colour to cheering().
 */
#include "media/paint/Noise.h"
#include "media/parts/BeastBody.h"
#include "media/parts/Cheering.h"
#include "media/parts/Motion.h"
#include "media/parts/Plants.h"
#include "media/slots/games/slot_norvessa/Symbols.h"

namespace art::slot_norvessa {

static void petalsAround(Figure& figure) {
    // Blossoms whose whole x divides by 3 (168, 150, 60) get radius 12, the others 8. Using x as
    // the turn as well gives them different angles without chance.
    for (const Point at : Line("16,30 146,22 8,84 168,96 176,160 4,196 150,236 60,10")) blossom(figure, at, int(at.x) % 3 ? 8 : 12, 0xffa0c4, 5, at.x);
}

// One paw beckons luck, the other holds what came of it.
static void luckyCat(Figure& figure) {
    petalsAround(figure);
    Sculpture cat;
    beastBody(cat, {.coat = 0xfff8f4, .belly = white, .foot = white, .stout = 1.34, .turn = .15, .neck = {86, 190, 0}, .left = {-58, -96, 24},
                    .right = {28, 72, 56}});
    cat.mass(finish::silk).chain({{{44, 182, 4}, 9}, {{64, 196, 40}, 10}, {{112, 196, 40}, 10}, {{130, 182, 4}, 9}}, 0xf02038);
    // The dark slit is centred at depth 64, which is the bell's front: 50 plus its radius of 14.
    cat.mass(finish::metal, 1).ball({92, 208, 50}, 14, 0xffc030).dye({92, 210, 64}, {14, 1.8, 12}, 0x6a3808, .1);
    catsHead(cat, {.joint = Joint({88, 128, 28}, {.turn = .3, .tilt = .08}), .size = 56, .coat = 0xfff8f4, .leftEar = 0x40344c, .rightEar = 0xff9428,
                   .iris = 0x40b868, .laugh = 1});
    cat.put(figure);
    figure.add(matter::forged(metal::gold, 5), oval({96, 288}, 37, 30));
    figure.add(matter::chased(metal::gold, 3), star({96, 288}, 5, 21, 10));
}

// She has thrown her fan open over her head.
static void catInKimono(Figure& figure) {
    petalsAround(figure);
    const Tones cream{0xfff8e4, 0xffdca8, 0xe0a468};
    const Paint coat = around({60, 90}, 200, cream);
    const Hue silk{0xff7868, 0xe01c38, 0x780c28};
    // Adds one piece of the robe. Shading and petals use the figure's coordinates and the dice
    // start from the same seed each time, so body and sleeves look cut from one cloth. One petal
    // in three is yellow, beginning with the first.
    const auto kimono = [&](const Shape& shape) {
        figure.add(matter::silk, shape, along({20, 120}, {160, 320}, {{0, silk.light}, {.5, silk.body}, {1, silk.deep}}), [](cairo_t* c) {
            Dice dice(4);
            for (int i = 0; i < 46; i++)
                painted(star({dice.between(0, 190), dice.between(120, 340)}, 5, 9, 5, i), i % 3 ? Colour(0xffd0dc, .9) : Colour(0xffe070, .9))(c);
        });
    };
    const Point pivot{146, 112};
    for (int i = 0; i < 9; i++) {
        // Nine pleats of .2 cover 1.8 radians, from 1.05 on one side of upright to .75 on the
        // other; the .02 below closes the seams.
        const double from = -pi / 2 - 1.05 + i * .2, to = from + .2;
        figure.mark(facet({pivot, polar(pivot, from, 84), polar(pivot, to + .02, 84)}),
                    around(pivot, 84, {{0, 0x602018}, {.3, 0x602018}, {.32, 0xfff8e8}, {.6, Colour(0x38b8f8) * (i % 2 ? 1 : .82)},
                                       {.88, Colour(0x38b8f8) * (i % 2 ? 1 : .82)},
                                       {.9, 0xffd858}, {1, 0xffd858}}));
    }
    kimono(blob("54,182 118,182 150,216 146,270 160,340 | 14,340 | 28,270 24,216"));
    // Opening, arm and sleeve must come in this order: the arm rises out of the dark opening, and
    // the front of the sleeve then covers its lower end. The paw ends at the fan's pivot and so
    // grips it.
    figure.mark(oval({152, 146}, 20, 8), 0x58081c);  // the sleeve's opening
    raisedPaw(figure, {{152, 190}, {154, 150}, {146, 112}}, 28, coat);
    kimono(blob("131,147 | 152,156 174,147 | 180,190 190,258 | 172,268 148,264 | 136,226 104,214 | 100,190 |"));
    figure.mark(drawn(curve("131,148 152,157 174,148"), 0xfff6f0, 5));
    figure.mark(drawn(curve("190,258 172,267 148,263"), 0xffd050, 5));
    figure.mark(drawn(together({curve("62,176 90,232 128,262"), curve("112,176 88,222")}), 0xfff6f0, 11));
    figure.add(matter::silk, plate(30, 262, 118, 40, 8), 0xffd050, drawn(curve("30,282 148,282"), 0xe06820, 6));
    Sculpture cat;
    catsHead(cat, {.joint = Joint({86, 124, 0}, {.turn = .3, .tilt = .08}), .size = 49, .coat = 0xffe0b0, .stripes = 0xd87828, .iris = 0x3888f0,
                   .laugh = .9});
    // The head goes down here, over the collar but before the second arm, so that this paw and its
    // sleeve can cover her mouth.
    cat.put(figure);
    // She giggles behind her sleeve.
    raisedPaw(figure, {{30, 244}, {40, 206}, {56, 170}}, 27, coat);
    kimono(blob("16,214 | 40,190 68,184 | 80,204 | 78,250 84,306 | 46,314 8,304 | 10,262"));
    figure.mark(drawn(curve("68,184 76,192 80,204"), 0xfff6f0, 5));
    figure.mark(drawn(curve("84,305 46,313 8,303"), 0xffd050, 5));
    for (const Point at : Line("122,70 138,86")) blossom(figure, at, 14, 0xff5890);
}

void cheer(SlotLook& look) {
    look.winner = cheering(luckyCat, 0x381828);
    // The mirroring comes after the drawing, so left and right in catInKimono() are swapped in the
    // finished picture.
    look.companion = placed(mirrored(cheering(catInKimono, 0x381828), 150), {54, 61}, .82);  // her fan ends beside the cards
}

}  // namespace art::slot_norvessa
