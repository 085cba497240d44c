// The record of a game against a banker. The player bets on up to three boxes, and plays each of them, one after
// another, against the banker's hand.
#pragma once

#include "records/tables/TableSpec.h"

namespace banker {

using tables::Bets;

// The boxes from right to left, which is the order of play.
inline const std::vector<std::string> boxIds = {"1", "2", "3"};

enum class ButtonAct { deal, clear, hit, stand, doubleDown, split, insure, call, fold, ready, rebet, newGame };

struct BankerButton {
    ButtonAct act;
    Art       picture;
    Name      action = {};  // the name of the request that the button sends; empty: the button sends none
    // After a press, the visible buttons stay on the screen, but disabled, until the next buttons appear.
    bool      staysShown = false;
    // The parts of the picture that take touches; empty: all of it. The rest is transparent, and bets lie there.
    std::vector<Area> touched = {};
};

// ---- Blackjack

struct HandPlace {
    Name id;
    Spot at;
};

struct BlackjackSpec {
    // In the order in which hands are drawn on the screen, the lowest first. A hand that was split off comes before its
    // main hand.
    std::vector<HandPlace> hands;
    Art                    spot, litSpot;
    Placed                 insuranceLight, shoe, discardTray;
    Art                    total;    // the frame of the hand's total, beneath the hand
    Art                    verdict;  // the sign on a hand that has ended; `#` stands for one of `verdicts`
    std::vector<Name>      verdicts = {"win", "push", "lose"};
};

// ---- Dominoes

struct TilePlace {
    Name   id;
    Spot   ante, call = {};             // the middles of the spots for the two bets; the banker has no such spots
    double anteTilt = 0, callTilt = 0;  // degrees
    Spot   tiles;                       // the middle of the first tile
    Spot   sets[2];  // the places of the values of the two sets into which the player divides the tiles
    Spot   bonus;
};

struct DominoSpec {
    std::vector<TilePlace> boxes;  // in the order in which they are drawn, the lowest first
    Spot                   boneyard;
    Art                    ante, litAnte, call, litCall, setValue, won, lost, folded;
    Art                    bonus;     // `#` stands for the bonus's name
    Placed                 paytable;  // the table of all bonuses; `#` stands for the highlighted bonus
    std::vector<Name>      bonuses;   // the first is "normal", which means no bonus
};

// Replaces the `#` in a picture's key by `name`.
std::string named(Name key, Name name);

// ---- The screen

inline constexpr Art frame = {"frame", 200, 36};

struct BankerSpec {
    Name                      id, init, deal, draw;
    PackVersions              versions = {};
    Name                      rebet;  // the field, in the reply to the draw, with the bets that REBET repeats
    Art                       background;
    std::vector<BankerButton> buttons;
    Spot                      firstButton;  // the other buttons follow to the left of the first
    double                    buttonPitch;
    FontSize                  captions;
    Spot                      chip = {250, 565};
    bool                      chipInRound = false;  // a chip can be chosen while the round is played
    // After a bet, the balance must still hold this many times the total of all bets, for further bets in the same
    // round.
    int                       reserveTimes = 0;
    tables::GuideSpec         guide;
    tables::ChipStyle         chipStyle;
    double                    amountScale = 1;  // the scale of the amounts' frames below stacks of chips
    std::variant<BlackjackSpec, DominoSpec> game;
    tables::Onlooker          host = {};
};

inline constexpr tables::TraySpec chipColumn = {
    .rise = 0, .shade = .6, .first = {10, 80}, .step = {0, 80}, .band = {0, 70, 92, 488}, .closed = {-110, 0}, .most = 6};
inline constexpr CountRule winCount = {.percent = 5, .rounding = CountRule::roundsUp};

// Each file in games/ defines the record of the game after which it is named.
const std::vector<const BankerSpec*>& all();

const BankerButton& buttonOf(const BankerSpec&, ButtonAct);

// All pictures and sounds that the screen needs from its pack.
std::vector<Asset> assetsOf(const BankerSpec&);

}  // namespace banker
