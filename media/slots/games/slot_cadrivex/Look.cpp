/*
 * Gathers the look of the slot into one SlotLook: cloth, light, symbols, reels, letters, cheering
 * figures, scenery and frame. The symbols are handed over as functions under their icon names and
 * are not painted here. The static helpers above dress supply the frame's ornaments, built from
 * the same drum and bead colours as the animals.
 */
#include "media/parts/Cheering.h"
#include "media/slots/games/slot_cadrivex/Palette.h"
#include "media/slots/games/slot_cadrivex/Symbols.h"
#include "media/slots/SlotLook.h"

namespace art::slot_cadrivex {

// Zigzag, as painted on drums.
static Shape zigzag(double length, int) {
    // The length is captured by value, because the drawing is used after this call has ended. The
    // second argument has no effect, so the relief depends on the length alone.
    return {[=](cairo_t* c) {
        facet({{0, 6}, {length / 2, -6}, {length, 6}, {length, 3}, {length / 2, -9}, {0, 3}})(c);
        facet({{length * .28, 6}, {length / 2, 0}, {length * .72, 6}})(c);
    }};
}

static void drumCorner(Figure& figure, Point place, Point inward) {
    // Five feathers fan out around the inward direction, up to 1.24 to each side. The distance
    // from the middle picks both length and tone: 40, 37 and 34, with coral in the centre. The
    // tone list needs an entry for each distance from 0 to 2.
    for (int i = -2; i <= 2; i++) {
        double angle = std::atan2(inward.y, inward.x) + i * .62;
        Colour tones[] = {coral, sunYellow, ivory};
        Point tip = polar(place, angle, 40 - 3 * std::abs(i));
        figure.add(matter::feather, leaf(place, tip, 8),
                   along(place, tip, {{0, 0x5a1c0c}, {.55, tones[std::abs(i)]}, {1, 0x3a1008}}));
    }
    // Steps of pi / 9 close the circle with 18 beads, which is three full rounds of the six bead
    // colours. The drum comes last and covers the feather roots.
    for (int i = 0; i < 18; i++)
        bead(figure, polar(place, i * pi / 9, 22.5), 3.4, beadColours[size_t(i) % beadColours.size()]);
    drum(figure, place, 20);
}

static void drumCrest(Figure& figure, Point centre) {
    for (int side : {-1, 1})
        for (int i = 0; i < 4; i++) {
            // Feather 0 reaches 78 out and 18 down, feather 3 only 39 out but 15 up, so the tips
            // climb towards the middle.
            Point tip{centre.x + side * (78. - i * 13), centre.y + 18. - i * 11};
            figure.add(matter::feather, leaf({centre.x + side * 14., centre.y + 4}, tip, 7.5, side * 3.),
                       along(centre, tip, {{0, 0x5a1c0c}, {.6, i & 1 ? sunYellow : coral}, {1, ivory}}));
        }
    for (int i = 0; i < 22; i++)
        bead(figure, polar(centre, i * pi / 11, 29), 3.8, beadColours[size_t(i) % beadColours.size()]);
    drum(figure, centre, 27);
}

void dress(SlotLook& look) {
    look.cloth = 0x14807c;
    look.light = duskLight();
    look.symbols = {{"icon_scatter", acacia}, {"icon_wild", lion},   {"icon_ele", elephant}, {"icon_xiniu", rhinoceros},
                    {"icon_crane", crane},    {"icon_zebra", zebra}, {"icon_cow", buffalo}};
    look.reels = 0x14848c;
    look.reelMaterial = reelMaterial::paper;
    look.ranks = letters::carved(0xc88448);
    look.winner = cheering(jubilantElephant, 0x140c2c);
    look.companion = cheering(chargingRhinoceros, 0x140c2c);
    look.scene = scene;
    look.winScenery = winScenery();
    look.frame = {.metal = &metal::copper,
                  .enamel = {{0, 0xb8401c}, {.5, 0x6a1c10}, {1, 0x2c5a5c}},
                  .glow = 0xffb060,
                  .repeat = 18,
                  .relief = zigzag,
                  .inlay = {},
                  .corner = drumCorner,
                  .crest = drumCrest};
    look.pattern = [](Point centre, double size) {
        return together({star(centre, 8, size, size * .45), disc(centre, size * .25)});
    };
    // The box arrives by its middle but plate is given a corner: middle 200,100 with size 100 by
    // 40 gives 150,80.
    look.lineBox = [](Point middle, double w, double h) { return plate(middle.x - w / 2, middle.y - h / 2, w, h, 7); };
}

}  // namespace art::slot_cadrivex
