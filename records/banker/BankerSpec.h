// What a banker game is: the player bets on up to three boxes and plays each of them, turn by turn, against the banker.
#pragma once

#include "records/tables/TableSpec.h"

namespace banker {

using tables::Bets;

inline const std::vector<std::string> boxIds = {"1", "2", "3"};  // from the right, in the order of play

enum class Do { deal, clear, hit, stand, doubleDown, split, insure, call, fold, ready, rebet, newGame };

struct Control {
    Do   act;
    Art  picture;
    Name action = {};         // what the button asks of the server, if it plays a turn
    bool staysShown = false;  // after a press the turn's buttons stay in sight, disabled, until the next ones come
};

// ---- Blackjack

struct HandPlace {
    Name id;
    Spot at;
};

struct BlackjackSpec {
    std::vector<HandPlace> hands;  // from the lowest to the topmost, each split hand before its main one
    Art                    spot, litSpot;
    Placed                 insuranceLight, shoe, discardTray;
    Art                    total;    // the frame of the hand's total, beneath the hand
    Art                    verdict;  // the sign on a hand that is over; `#` stands for one of `verdicts`
    std::vector<Name>      verdicts = {"win", "push", "lose"};
};

// ---- Dominoes

struct TilePlace {
    Name   id;
    Spot   ante, call = {};          // the middles of the spots for its two bets; the banker has none
    double anteTilt = 0, callTilt = 0;  // degrees
    Spot   tiles;                    // the middle of the first tile
    Spot   sets[2];                  // where the values of its two sets of tiles are shown
    Spot   bonus;
};

struct DominoSpec {
    std::vector<TilePlace> boxes;  // from the lowest to the topmost
    Spot                   boneyard;
    Art                    ante, litAnte, call, litCall, setValue, won, lost, folded;
    Art                    bonus;     // `#` stands for the bonus's name
    Placed                 paytable;  // the table of all bonuses; `#` stands for the one that is lit
    std::vector<Name>      bonuses;   // the first is "normal", which means no bonus
};

// The key of a picture, with `name` in the place of `#`.
std::string named(Name key, Name name);

// ---- The screen

inline constexpr Art frame = {"frame", 200, 36};

struct BankerSpec {
    Name                 id, init, deal, draw;
    PackVersions         versions = {};
    Name                 rebet;  // the field of the draw's reply that holds the bets to repeat
    Art                  background;
    std::vector<Control> buttons;
    Spot                 firstButton;  // the others follow to its left
    double               buttonPitch;
    FontSize             captions;
    Spot                 chip = {250, 565};
    bool                 chipInRound = false;  // a chip can be chosen while the round is played
    int                  reserve = 0;          // the balance must keep this many times the stakes
    tables::GuideSpec    guide;
    tables::ChipStyle    chipStyle;
    double               amountScale = 1;  // the scale of the frames beneath stacks of chips
    std::variant<BlackjackSpec, DominoSpec> game;
    tables::Onlooker     host = {};
};

inline constexpr tables::TraySpec chipColumn = {
    .rise = 0, .shade = .6, .first = {10, 80}, .step = {0, 80}, .band = {0, 70, 92, 488}, .closed = {-110, 0}, .most = 6};
inline constexpr CountRule winCount = {.percent = 5, .rounding = CountRule::restCut};

// Each file in games/ defines the record of its name.
const std::vector<const BankerSpec*>& all();

const Control& controlOf(const BankerSpec&, Do);

// Everything that the screen asks its pack for.
std::vector<Asset> assetsOf(const BankerSpec&);

}  // namespace banker
