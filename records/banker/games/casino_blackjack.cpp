/*
 * Defines the blackjack screen as a single constant record, from its requests and buttons to the
 * places of the hands. The record is built on the first call, and later calls return the same
 * object, so the pointer that `all` keeps stays valid.
 */
#include "records/banker/BankerSpec.h"

namespace banker {

const BankerSpec& casino_blackjack() {
    // Shortens the entries of buttons with the common touch area: the top 16 of the picture's 100
    // rows take no touches, as 16 + 84 = 100. Split and insurance have areas of other shapes and
    // are written out.
    const auto button = [](ButtonAct act, Name key, Name action = {}, bool staysShown = false) {
        return BankerButton{act, {key, 108, 100}, action, staysShown, {{0, 16, 108, 84}}};
    };
    // The initialisers must keep the order of the fields in `BankerSpec`. The id of a split hand
    // is its main hand's id with a 0 added, and its place is 11 further right and 80 higher: "3"
    // is at (180, 490), "30" at (191, 410). The buttons start at x = 840 and step 110 to the left,
    // so the second is at 730.
    static const BankerSpec spec{
        .id = "casino_blackjack", .init = "initblackjack", .deal = "dealblackjack", .draw = "drawblackjack",
        .versions = {"5001002"},
        .rebet = "betstakes",
        .background = {"bg_green", 960, 570},
        .buttons = {button(ButtonAct::deal,       "deal_button"),
                    button(ButtonAct::clear,      "clear_button"),
                    button(ButtonAct::hit,        "hit_button",       "playerhit"),
                    button(ButtonAct::stand,      "stand_button",     "playerstand"),
                    button(ButtonAct::doubleDown, "double_button",    "playerdouble", true),
                    {ButtonAct::split,  {"split_button", 108, 100},     "playersplit", true, {{0, 0, 60, 88}}},
                    {ButtonAct::insure, {"insurance_button", 108, 100}, "playerinsurance", false,
                     {{0, 0, 108, 25}, {0, 25, 57, 50}}},
                    button(ButtonAct::rebet,      "rebet_button"),
                    button(ButtonAct::newGame,    "newgame_button")},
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
