/*
 * Gathers the slot's appearance into the caller's SlotLook: `dress` sets the figures, win scenery,
 * symbol drawings, rank letters, background and frame. Many entries are functions, stored to be
 * called later with the figure, place or size they need. One helper builds the letters, and the
 * other draws the medallion that serves both the frame's corners and its crest.
 */
#include "media/slots/games/slot_ovanthe/Symbols.h"

namespace art::slot_ovanthe {

// Each layer is smaller than the one under it, so the gold stays visible as a rim: at radius 19
// its points reach 21, the porcelain 16 and the flower 14. The radius must stay above 5, or
// nothing is left for the flower.
static void plateCorner(Figure& figure, Point place, double radius) {
    figure.add(matter::cast(metal::roseGold), together({star(place, 12, radius + 2, radius - 2), disc(place, radius)}));
    figure.add(matter::porcelain, disc(place, radius - 3), white, paintedFlower(place, radius - 5));
}

// Letters in a clear glaze, with a branch in bloom that runs up each.
static RankLook glazedLetters() {
    RankLook look = letters::porcelain(cobalt, metal::roseGold);
    look.rim.width = 4;
    look.face.paint = [](const RankLetter& letter) {
        const double top = letter.ink.y, foot = letter.ink.y + letter.ink.h, left = letter.ink.x, right = letter.ink.x + letter.ink.w;
        const Line branch{{lerp(left, right, .1), foot}, {lerp(left, right, .34), lerp(top, foot, .7)}, {lerp(left, right, .5), lerp(top, foot, .42)},
                          {lerp(left, right, .86), top}};
        std::vector<Drawing> glaze{filled(down(top, foot, {{0, mix(letter.hue.light, white, .2)}, {.35, letter.hue.body}, {1, letter.hue.deep}})),
                                   drawn(moved(curve(branch), {-14, -4}), {0xffffff, .22}, 15), drawn(curve(branch), {0xffffff, .9}, 2.4)};
        // Counting from the rank makes neighbouring ranks begin on opposite sides: an even rank
        // has its first flower 9 to the left of the branch, an odd one 9 to the right, with the
        // leaf across from it.
        int number = letter.rank;
        for (const Point at : placesAlong(branch, 15)) {
            const double side = number++ % 2 ? 9 : -9;
            glaze.push_back(painted(leaf(at, at + Point{-side, -6}, 3), {0xe8fff0, .9}));
            glaze.push_back(paintedFlower(at + Point{side, -3}, 9, 0xfffaf4));
            glaze.push_back(painted(disc(at + Point{side, -3}, 2.2), 0xffc838));
        }
        return all(std::move(glaze));
    };
    return look;
}

void dress(SlotLook& look) {
    setCheeringFigures(look);
    look.winScenery = winScenery();
    look.symbols = {{"S1", jewelledEgg}, {"W1", nightingale},   {"W2", windingKey}, {"A", parrotTeapot},
                    {"B", swanBowl},     {"C", hummingbirdCup}, {"D", birdcage},    {"E", paintedFeather}};
    look.reelMaterial = reelMaterial::tiles;
    look.ranks = glazedLetters();
    look.scene = scene;
    look.frame = {.metal = &metal::roseGold,
                  .enamel = {0xffffff, 0xd8e0ff},
                  .glow = 0xffd2ea,
                  .repeat = 26,
                  .relief = [](double length, int) { return leaf({7, 0}, {length - 7, 0}, 2.6); },
                  .inlay = [](Figure& figure, Point place, int) { figure.mark(paintedFlower(place, 7.5)); },
                  .corner = [](Figure& figure, Point place, Point) { plateCorner(figure, place, 19); },
                  .crest = [](Figure& figure, Point centre) { plateCorner(figure, centre, 24); }};
    look.pattern = [](Point centre, double size) { return star(centre, 6, size * .8, size * .26); };
    // Only the height counts: for h 20 the oval's radii are 14.4 and 10.4, whatever width is
    // passed.
    look.lineBox = [](Point middle, double, double h) { return oval(middle, h * .72, h * .52); };
}

}  // namespace art::slot_ovanthe
