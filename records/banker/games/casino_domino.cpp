/*
 * Defines the domino screen as a single constant record, from its requests to the places of the
 * tiles in each box. The function builds it once and returns a reference to that same object each
 * time, so its address can be kept.
 */
#include "records/banker/BankerSpec.h"

namespace banker {

const BankerSpec& casino_domino() {
    // The buttons share this size, and none names a touch area, so the whole picture takes
    // touches.
    const auto wide = [](Name key) { return Art{key, 160, 68}; };
    // With `reserveTimes` at 2, bets of 50 in total require that 100 remain in the balance before
    // more can be bet in the round. "normal" must stay first in `bonuses`, because `assetsOf` adds
    // no sign for the first entry. The paytable appears at nine tenths of its picture's size: 240
    // x 156 becomes 216 x 140.4.
    static const BankerSpec spec{
        .id = "casino_domino", .init = "initdomino", .deal = "dealdomino", .draw = "drawdomino",
        .versions = {"5001002"},
        .rebet = "rebet",
        .background = {"bg_Domino", 960, 570},
        .buttons = {{ButtonAct::deal,    wide("btnStart")},
                    {ButtonAct::clear,   wide("btnClear")},
                    {ButtonAct::call,    wide("btnCall"),  "playercall"},
                    {ButtonAct::fold,    wide("btnFold"),  "playerfold"},
                    {ButtonAct::ready,   wide("btnReady"), "playerready"},
                    {ButtonAct::rebet,   wide("btnRebet")},
                    {ButtonAct::newGame, wide("btnNewGame")}},
        .firstButton = {800, 570}, .buttonPitch = 170,
        .captions = fontSize(23, 2),
        .reserveTimes = 2,
        .guide = {.pages = 3},
        .chipStyle = {.size = 58, .pitch = 4, .flight = .8, .offTable = {450, -100}, .winBox = {100, 700},
                      .holdTakesBack = false, .showsZero = true, .stake = {0, 37}, .flightIn = .7, .redChip = 50},
        .amountScale = .72,
        .game = DominoSpec{
            //         id        ante        call        tilts     tiles       sets                      bonus
            .boxes = {{"banker", {478, 190}, {},          0,   0,  {391, 204}, {{374, 115}, {583, 115}}, {478, 110}},
                      {"3",      {270, 268}, {192, 400},  20,  25, {116, 506}, {{109, 428}, {308, 428}}, {215, 346}},
                      {"2",      {478, 316}, {478, 450},  0,   0,  {391, 558}, {{374, 476}, {583, 476}}, {478, 392}},
                      {"1",      {692, 268}, {778, 400}, -20, -25, {697, 506}, {{682, 428}, {887, 428}}, {756, 346}}},
            .boneyard = {108, 200},
            .ante = {"table_pool", 150, 104}, .litAnte = {"table_current", 150, 104},
            .call = {"table_bet", 126, 92}, .litCall = {"table_beton", 126, 92},
            .setValue = {"set_value", 50, 50},
            .won = {"box_win", 160, 40}, .lost = {"box_lose", 160, 40}, .folded = {"box_fold", 160, 40},
            .bonus = {"bonus_#", 170, 40},
            .paytable = {{"ante_#", Media::Game, {240, 156}}, {738, 74}, {216, 140.4}},
            .bonuses = {"normal", "small", "big", "doubles", "sixes"}},
        .host = {{tables::pictureOf({"dealer", 200, 100}), {378, 70}}},
    };
    return spec;
}

}  // namespace banker
