/*
 * Fills in the look of a slot made of wool and felt. dress sets the colours, ties symbol keys to
 * painters, builds the two cheering groups out of the game's own symbols and describes the frame.
 * The groups are painted from back to front by lambdas that get no phase, so their figures hold
 * fixed poses.
 */
#include "media/parts/Cheering.h"
#include "media/parts/Ivrendal.h"
#include "media/parts/Wool.h"
#include "media/slots/games/slot_ivrendal/Symbols.h"
#include "media/slots/TallWild.h"

namespace art::slot_ivrendal {

// One dark edge for the tall wild, its version among the symbols and both cheering groups, so that
// they match.
constexpr Colour outline = 0x241038;

void dress(SlotLook& look) {
    look.cloth = 0x3c2c9c;
    look.symbols = {{"icon_hi", wavingHand}, {"icon_ivrendal", upperThird(farIvrendal, metal::brass, outline)}, {"icon_bonus", ballOfWool},
                    {"icon_virus", pompomGerm}, {"icon_cup", cosyMug}, {"icon_car", feltTaxi}, {"icon_helicopter", helicopter}};
    look.standingWild = standing(colossus, metal::brass, outline);
    look.reels = 0x2c8cb0;
    look.reelMaterial = reelMaterial::wool;
    look.ranks = letters::knitted();
    look.winner = cheering([](Figure& figure) {
        zoomed(figure, {75, 7}, {90, 18}, 1.08, [](Figure& figure) { ivrendalTowering(figure, .25); });
        zoomed(figure, {75, 67}, {90, 212}, .96, [](Figure& figure) { feltTaxi(figure, 0); });
        woollenHand(figure, {24, 262}, 1.2, .95, true);
        woollenHand(figure, {156, 262}, 1.2, -.95);
        // The houses come last and stand in front of the figures. Their x also serves as the final
        // argument, which gives them the different values 6, 150 and 196.
        for (const auto& [x, y, felt] : {std::tuple{6., 262., Hue{0x8cf0dc, 0x20b4a4, 0x086068}}, {150., 276., Hue{0xffe48c, 0xfcb424, 0xa85c08}},
                                         {196., 290., Hue{0xffb4dc, 0xe84c9c, 0x8c145c}}})
            feltHouse(figure, {x, y, 40, 90}, felt, int(x));
    }, outline);
    look.companion = cheering([](Figure& figure) {
        zoomed(figure, {75, 74}, {212, 222}, 1.36, [](Figure& figure) { pompomGerm(figure, .25); });
        zoomed(figure, {75, 67}, {228, 96}, .86, [](Figure& figure) { helicopter(figure, 0); });
    }, outline);
    look.winScenery = winScenery();
    look.scene = scene;
    // This replaces the whole frame, so fields not named here fall back to their defaults. Corners
    // with inward.x above 0 get the teal button and the others the amber one.
    look.frame = {.metal = &metal::brass,
                  .enamel = {0xff8c74, 0xf05848, 0xa82c38},
                  .glow = 0xff6e5c,
                  .repeat = 17,
                  .relief = [](double length, int) { return plate(3, -1.8, length - 6, 3.6, 1.8); },
                  .inlay = {},
                  .corner = [](Figure& figure, Point place,
                               Point inward) { sewnButton(figure, place, 24, inward.x > 0 ? 0x20b4a4 : 0xfcb424, 0xfff2d8, inward.y * .2); },
                  .crest = [](Figure& figure, Point centre) { pompom(figure, centre - Point{0, 6}, 34, {0xffd0b8, 0xff7a5c, 0xb02c30}, 3); }};
    // Two strokes meet in a V: at size 10 they run from 3 left and right and 4 above the centre to
    // 3 below it.
    look.pattern = [](Point at, double size) {
        return together({wire({at + Point{-size * .3, -size * .4}, at + Point{0, size * .3}}, size * .24),
                         wire({at + Point{size * .3, -size * .4}, at + Point{0, size * .3}}, size * .24)});
    };
    look.lineBox = [](Point middle, double w, double h) { return plate(middle.x - w / 2, middle.y - h / 2, w, h, h * .3); };
}

}  // namespace art::slot_ivrendal
