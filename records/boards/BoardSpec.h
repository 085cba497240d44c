// What a board game is: the player holds boxes to stake on them, the panel leaves, and a show tells what the server drew.
// Running lights and races differ in their show. All places are those on the stage while he bets.
#pragma once

#include <optional>
#include <string>
#include <variant>
#include <vector>

#include "records/CountRule.h"
#include "records/boards/LightSpec.h"
#include "records/boards/RaceSpec.h"
#include "records/tables/TableSpec.h"

namespace boards {

using Bets = tables::Bets;  // by box

struct Requests {
    Name module, init, draw, last;  // without `last` the init reply brings the last round
    bool needsLast = true;          // when the `last` request fails at the start, the player goes back to the lobby
};

// ---- The board

struct Box {
    std::string id;    // as the server knows it
    std::string name;  // as its picture is called, behind "box/"
    Area        at;
    Area        odds, stake, others = {};  // of its texts, from its corner; `others`: what other players staked

    std::string picture() const { return "box/" + name; }
};

inline constexpr Picture boxLight = {"box/light", Media::Game, {72, 72}, {24, 24, 24, 24}};  // touched, or has won
inline constexpr Art     othersStake = {"box/others", 102, 28};  // behind the sum of other players' stakes on a box

// The latest results, the newest first. In names, `#` stands for a winner, a side or a kind.
struct RowSpec {
    Spot              first = {140, 235};
    Extent            place = {70, 62};
    int               places = 10;
    std::vector<Name> narrow = {"normal"};  // kinds of rounds that take one place; all others take two
    Picture           frame = {"row/frame", Media::Game, {68, 62}, {20, 20, 28, 22}};
    Art               winner = {"row/#", 56, 56}, side = {"row/side_#", 30, 30}, kind = {"row/kind_#", 132, 26};
    bool              onBoards = false;  // the board and the last result each have such a row, which slides with them
};

// ---- The bar

enum class Do { chip, automatic, rebet, clear, start, lastResult, newGame };

// A button of the theme, or one that is its pictures.
struct BoardButton {
    Do   act;
    Name label;  // in the language file; the chip button shows its value
    Area at;
    Name sound;
    Name style = {}, litStyle = {};
    Art  picture = {};
    Caption caption = {};  // counted from the button's corner; without a box, the bar's usual label
};

struct AmountField {
    Placed  frame;
    Caption caption, amount;
};

struct BarSpec {
    Placed                   ground;
    AmountField              win, total;
    std::vector<BoardButton> buttons;
    FontSize                 labels = fontSize(30, 3, 2);
};

// ---- How they move

struct PanelSpec {
    Area   backdrop = {0, 300, 960, 340};
    Spot   away = {0, 500}, headerAway = {0, -70};      // during the show
    Spot   boardAway = {-960, 0}, lastAway = {960, 0};  // of board and last result: while the other is seen
    double seconds = 0.5, awaySeconds = 0.5;            // to slide those two; to slide the whole panel
    double entrySeconds = 0, headerAtEntry = 0;  // above 0: the panel is away until the show has opened

    Picture             ground = {};    // hides the show while he bets
    Placed              view = {};      // hides the show above the boxes, and fades when the panel leaves
    std::vector<Placed> pictures = {};  // beneath the boxes of the board, and of the last result
    MeterSpec           meter = {};     // on the view, or on both boards
};

struct Payout {
    CountRule win = {.percent = 2, .from = 200, .small = 4}, jackpot = {.percent = 1};
    bool      soundLoops = true;  // "moneyLoop" of the default media; otherwise the game's own, once
    // Whether the game waits for NEW GAME before the next round. With AUTO on it never does.
    enum Then { goesOn, waitsAfterJackpot, waits } then = goesOn;
};

struct BoardSounds {
    Name open = "bet_please", hold = "betClick";  // `#` in `hold` stands for the box
    Name music = "bgmusic1";                      // a touch starts it when none plays
    Name win = {};                                // music, once, when a round pays
};

// Of a game whose rounds run on the server's clock. `Requests::draw` places its bets, and START confirms them.
struct ClockSpec {
    static constexpr int jackpotTimes = 10;  // what the stand-in's jackpot pays of each player's stake

    Name game;  // what the names of its requests end in
    Spot countdown = {855, 215};
    Art  digit = {"flag_#", 48, 78};
    Art  closed = {"noMoreBet", 620, 140}, waiting = {"waitingForNextRound", 760, 140};
    int  warning = 5;  // each of this many last seconds has a sound
    Name warningSound = "timer#", closeSound = "nomorebets";
};

struct BoardSpec {
    Name              id;
    Requests          requests;
    std::vector<Box>  boxes;
    BarSpec           bar;
    PanelSpec         panel = {};
    RowSpec           row = {};
    Payout            payout = {};
    BoardSounds       sounds = {};
    tables::GuideSpec guide = {.pages = 2};
    std::optional<ClockSpec> clock = {};
    std::variant<LightSpec, RaceSpec> show;
    PackVersions      versions = {};
    std::uint32_t     bars = 0;  // the colour that dyes the theme's bars
};

// Each file in games/ has a `BoardSpec spec()`, in a namespace of its name.
const std::vector<const BoardSpec*>& all();
const BoardSpec* find(Name id);

std::string named(Name pattern, Name part);  // "row/#" and "R-1": "row/R-1"
void addSounds(AssetList&, std::initializer_list<Name>);

std::vector<Asset> assetsOf(const BoardSpec&);
void addAssets(AssetList&, const LightSpec&, const BoardSpec&);  // one for each kind of show
void addAssets(AssetList&, const RaceSpec&, const BoardSpec&);

}  // namespace boards
