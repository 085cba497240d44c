/*
 * Fills in the look of the slot: colours, symbol drawings, the cheering figures, the scene, the
 * frame and the shapes for pattern and line box. Most entries are functions or lambdas handed over
 * for the look's user to call, so little is drawn here directly. The two static helpers supply the
 * frame's corners and crest.
 */
#include "media/parts/Bulbs.h"
#include "media/parts/Cheering.h"
#include "media/parts/Citrus.h"
#include "media/parts/Plants.h"
#include "media/slots/games/slot_vessarop/Symbols.h"
#include "media/slots/SlotLook.h"

namespace art::slot_vessarop {

// Just the direction of inward matters, not its length. The slice comes last and hides the leaves'
// roots.
static void citrusCorner(Figure& figure, Point place, Point inward) {
    for (double side : {-.85, .85}) greenLeaf(figure, place, polar(place, angleOf({0, 0}, inward) + side, 46), 9);
    citrusSlice(figure, place, 20, 0xff8a14, 0xffb028);
}

static void citrusCrest(Figure& figure, Point centre) {
    for (double side : {-1., 1.}) {
        greenLeaf(figure, centre + Point{side * 20, 10}, centre + Point{side * 82, 12}, 9, summerGreen, side * 4);
        citrusSlice(figure, centre + Point{side * 32, 9}, 16, 0x4ab820, 0xb8f060);
    }
    // The middle slice reaches 25 out while the side slices begin at 16, so it is drawn last to
    // lie on top.
    citrusSlice(figure, centre, 25, 0xf0503c, 0xff5a6a);
}

void dress(SlotLook& look) {
    look.cloth = 0x8a1234;
    look.reels = 0x0c5884;
    look.symbols = {{"icon_scatter", juicer},   {"icon_wild", pineapple}, {"icon_banana", bananas}, {"icon_watermeleon", melonSlice},
                    {"icon_sead", pomegranate}, {"icon_kiwi", kiwi},      {"icon_grape", grapes}};
    look.reelMaterial = reelMaterial::planks;
    look.ranks = letters::sugared();
    look.winner = cheering(kingCheers, 0x241802);
    look.companion = cheering(rubiesBurst, 0x30020e);
    look.winScenery = winScenery();
    look.scene = scene;
    dressStage(look);
    // Set after dressStage, as are the pattern and line box, so these values stand whatever that
    // call puts there. Designated initialisers must keep the order in which the members are
    // declared.
    look.frame = {.metal = &metal::chrome,
                  .enamel = {0xe8284a, 0xa00c30, 0x6a0624},
                  .glow = 0xffc83a,
                  .repeat = 26,
                  .relief = [](double length, int) { return star({length / 2, 0}, 4, 4.4, 1.6); },
                  .inlay = [](Figure& figure, Point place, int) { bulb(figure, place, 4.6, 0xffd84a); },
                  .corner = citrusCorner,
                  .crest = citrusCrest};
    look.pattern = [](Point centre, double size) {
        std::vector<Shape> slice{ring(centre, size, size * .88)};
        // Eight wedges, .6 radians wide at the outside and pi / 4 apart, leave gaps of about .19
        // between them; they stop at .76, short of the ring's inner edge at .88.
        for (int i = 0; i < 8; i++)
            slice.push_back(facet({polar(centre, i * pi / 4, size * .14), polar(centre, i * pi / 4 - .3, size * .76),
                                   polar(centre, i * pi / 4 + .3, size * .76)}));
        return together(slice);
    };
    // Turns a middle point into a corner; the radius of half the height makes the ends round.
    look.lineBox = [](Point middle, double w, double h) { return plate(middle.x - w / 2, middle.y - h / 2, w, h, h / 2); };
}

}  // namespace art::slot_vessarop
