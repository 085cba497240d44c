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
    Name action = {};         // of a turn: what is asked of the server
    bool staysShown = false;  // the turn's buttons, out of use, until the next are laid out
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
    Art                    total;    // lies beneath it
    Art                    verdict;  // on a hand; `#` stands for one of these
    std::vector<Name>      verdicts = {"win", "push", "lose"};
};

// ---- Dominoes

struct TilePlace {
    Name   id;
    Spot   ante, call = {};          // the middles of its spots; the banker has none
    double anteTilt = 0, callTilt = 0;  // degrees
    Spot   tiles;                    // the middle of the first
    Spot   sets[2];                  // where their values are told
    Spot   bonus;
};

struct DominoSpec {
    std::vector<TilePlace> boxes;  // from the lowest to the topmost
    Spot                   boneyard;
    Art                    ante, litAnte, call, litCall, setValue, won, lost, folded;
    Art                    bonus;     // `#` stands for its name
    Placed                 paytable;  // the same, with that bonus lit
    std::vector<Name>      bonuses;   // "normal" first, which is none
};

// `#` in the key of a picture.
std::string named(Name key, Name name);

// ---- The screen

inline constexpr Art frame = {"frame", 200, 36};

struct BankerSpec {
    Name                 id, init, deal, draw;
    PackVersions         versions = {};
    Name                 rebet;  // where the draw tells the bets to repeat
    Art                  background;
    std::vector<Control> buttons;
    Spot                 firstButton;  // the others follow to its left
    double               buttonPitch;
    FontSize             captions;
    Spot                 chip = {250, 565};
    bool                 chipInRound = false;  // can be chosen while the round is played
    int                  reserve = 0;          // times the stakes that must stay on the balance
    tables::GuideSpec    guide;
    tables::ChipStyle    chipStyle;
    double               amountScale = 1;  // of the frames beneath stacks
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
