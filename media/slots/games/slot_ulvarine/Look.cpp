/*
 * Gathers what the slot machine needs to draw this game into one SlotLook: the symbols by their
 * keys, the rank letters, the winning figures, the scenes, the covers and the frame. Little is
 * drawn here at once; functions and lambdas are stored and called later, so they must not refer to
 * locals of dress.
 */
#include "media/parts/Cheering.h"
#include "media/slots/games/slot_ulvarine/Symbols.h"
#include "media/slots/SlotLook.h"

namespace art::slot_ulvarine {

// Letters like the numbers on football shirts: mesh with a white seam.
static RankLook shirtNumbers() {
    const Matter mesh{.relief = Relief::bevelled, .edge = 4, .depth = .7, .ambient = .8, .diffuse = .5, .gloss = .12, .focus = 12, .rim = .4};
    return {.face = {mesh,
                     [](const RankLetter& letter) {
                         const Hue& hue = letter.hue;
                         std::vector<Shape> holes;
                         // Odd rows start 4 further right, half of the spacing of 8, so the holes
                         // are staggered as in real mesh.
                         for (int row = 0; row < 20; row++)
                             for (double x = row % 2 * 4; x < symbolWidth; x += 8) holes.push_back(disc({x, row * 7.}, 1.5));
                         return all({filled(down(letter.ink.y, letter.ink.y + letter.ink.h,
                                                 {{0, mix(hue.body, hue.light, .5)}, {.5, hue.body}, {1, mix(hue.deep, hue.body, .4)}})),
                                     painted(together(holes), alpha(hue.deep, .4))});
                     }},
            .rim = {6, {mesh, [](const RankLetter&) { return filled(white); }}}};
}

void dress(SlotLook& look) {
    look.reels = 0x1f7034;
    look.symbols = {{"S1", whistle}, {"W1", goldenBall}, {"A", striker}, {"B", boots}, {"C", gloves}, {"D", scarf}, {"E", trumpet}};
    look.reelMaterial = reelMaterial::turf;
    look.ranks = shirtNumbers();
    look.winner = cheering(strikerCheers, 0x24080c);
    look.companion = cheering(keeperCheers, 0x0c1424);
    look.winScenery = winScenery();
    look.scene = scene;
    look.bonusScene = bonusScene;
    // The lambda copies the colour, because it is called long after the loop variable has gone.
    // The green share also feeds the last argument of football, so that value differs between the
    // six covers.
    for (const Colour patches : {0xe81c34, 0xff8410, 0xe8c008, 0x1464f0, 0x9030e8, 0xf038a8})
        look.covers.push_back({[patches](Figure& figure, double) {
            football(figure, {75, 70}, 60, white, patches, patches.g * 3);
            figure.outline({0x0c1024, .95});
        }});
    // The two wires of the relief cross within one length and end at the heights -7 and 7 where
    // they began, so neighbouring pieces join without a step.
    look.frame = {.metal = &metal::silver,
                  .enamel = {0x48d038, 0x189030, 0x0c5c2c},
                  .glow = 0xc8ecff,
                  .repeat = 16,
                  .relief = [](double length, int) { return together({wire({{0, -7}, {length, 7}}, 1.6), wire({{0, 7}, {length, -7}}, 1.6)}); },
                  .inlay = {},
                  .corner = [](Figure& figure, Point place, Point) { football(figure, place, 16, white, 0x1c2038); },
                  .crest = [](Figure& figure, Point centre) { football(figure, centre, 24, 0xffd838, 0xb05c08); }};
    // The inner radius is .81 of the outer one, about the cosine of 36 degrees, at which the sides
    // of a five-pointed star become straight. The pattern therefore looks like pentagons.
    look.pattern = [](Point centre, double size) { return star(centre, 5, size * .7, size * .57); };
    look.lineBox = [](Point middle, double w, double h) {
        // The hexagon is one unit wide and high around zero, so scaling makes it exactly w by h.
        // For 100 by 40 its side tips lie 50 from the middle, and its flat edges 20 above and
        // below.
        return moved(scaled(facet("-.5,0 -.36,-.5 .36,-.5 .5,0 .36,.5 -.36,.5"), {0, 0}, w, h), middle);
    };
}

}  // namespace art::slot_ulvarine
