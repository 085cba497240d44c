#include "records/banker/BankerSpec.h"

namespace banker {

const BankerSpec& casino_blackjack() {
    const auto round = [](Name key) { return Art{key, 108, 100}; };
    static const BankerSpec spec{
        .id = "casino_blackjack", .init = "initblackjack", .deal = "dealblackjack", .draw = "drawblackjack",
        .versions = {"5001002"},
        .rebet = "betstakes",
        .background = {"bg_green", 960, 570},
        .buttons = {{ButtonAct::deal,       round("deal_button")},
                    {ButtonAct::clear,      round("clear_button")},
                    {ButtonAct::hit,        round("hit_button"),       "playerhit"},
                    {ButtonAct::stand,      round("stand_button"),     "playerstand"},
                    {.act = ButtonAct::doubleDown, .picture = round("double_button"), .action = "playerdouble",
                     .staysShown = true},
                    {.act = ButtonAct::split, .picture = round("split_button"), .action = "playersplit", .staysShown = true},
                    {ButtonAct::insure,     round("insurance_button"), "playerinsurance"},
                    {ButtonAct::rebet,      round("rebet_button")},
                    {ButtonAct::newGame,    round("newgame_button")}},
        .firstButton = {840, 540}, .buttonPitch = 110,
        .captions = fontSize(25, 3),
        .chipInRound = true,
        .guide = {.pages = 1, .page = "guide", .previous = {},
                  .back = {{"btn_return", Media::Game, {206, 66}}, "btn_return_click", {377, 570}}, .next = {}},
        .chipStyle = {.size = 70, .flight = .8, .offTable = {440, -100}, .winBox = {200, 900}, .holdTakesBack = false,
                      .valueSize = 17, .showsZero = true, .stake = {11.7, 42.5}, .flightIn = .7, .redChip = 50},
        .game = BlackjackSpec{
            .hands = {{"banker", {480, 175}},
                      {"30", {191, 410}}, {"3", {180, 490}},
                      {"20", {491, 495}}, {"2", {480, 575}},
                      {"10", {791, 410}}, {"1", {780, 490}}},
            .spot = {"table", 150, 126}, .litSpot = {"table_current", 150, 126},
            .insuranceLight = {{"light_insurance", Media::Game, {624, 140}}, {168, 234}},
            .shoe = {{"draw", Media::Game, {185, 200}}, {775, 28}},
            .discardTray = {{"thrash_deck", Media::Game, {200, 150}}, {0, 75}},
            .total = {"hand_total", 68, 54}, .verdict = {"hand_#", 88, 30}},
        .host = {{tables::pictureOf({"dealer", 240, 180}), {220, 70}}},
    };
    return spec;
}

}  // namespace banker
