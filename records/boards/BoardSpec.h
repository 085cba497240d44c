// The record of a board game. The player bets on boxes of a panel. Then the panel slides away, and a show presents the
// result that the server has drawn. The show is a running light or a race. Places are those that the parts have while
// the player bets.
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

using Bets = tables::Bets;  // the amount bet on each box

struct Requests {
    Name module, init, draw, last;  // without a `last` request, the reply to `init` contains the last round
    bool needsLast = true;          // whether the player returns to the lobby if the `last` request fails at the start
};

// ---- The board

struct Box {
    std::string id;    // the server's name for the box
    std::string name;  // the box's picture is "box/" and this name
    Area        at;
    // The places of the box's texts, from its corner; `others`: the bets of other players.
    Area        odds, stake, others = {};

    std::string picture() const { return "box/" + name; }
};

// This light lies on a box that is touched or has won.
inline constexpr Picture boxLight = {"box/light", Media::Game, {72, 72}, {24, 24, 24, 24}};
// This plate lies behind the sum that other players have bet on a box.
inline constexpr Art     othersStake = {"box/others", 102, 28};

// The row of the latest results, the newest first. In names, `#` stands for a winner, a side or a kind of round.
struct RowSpec {
    Spot              first = {140, 235};
    Extent            place = {70, 62};
    int               places = 10;
    std::vector<Name> narrow = {"normal"};  // rounds of these kinds take one place in the row, all others take two
    Picture           frame = {"row/frame", Media::Game, {68, 62}, {20, 20, 28, 22}};
    Art               winner = {"row/#", 56, 56}, side = {"row/side_#", 30, 30}, kind = {"row/kind_#", 132, 26};
    // True: the panel for bets and the panel with the last result each have their own row, which slides with the panel.
    bool              onBoards = false;
};

// ---- The bar

enum class ButtonAct { chip, automatic, rebet, clear, start, lastResult, newGame };

// A button in a style of the theme, or one that consists of its own pictures.
struct BoardButton {
    ButtonAct act;
    Name      label;  // a key of the language file; the chip button shows the chip's value instead
    Area      at;
    Name      sound;
    Name      style = {}, litStyle = {};
    Art       picture = {};
    // The caption's place counts from the button's corner. Without a caption, the button has the bar's usual label.
    Caption   caption = {};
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

// ---- How the panel moves

struct PanelSpec {
    Area   backdrop = {0, 300, 960, 340};
    Spot   away = {0, 500}, headerAway = {0, -70};  // how far the panel and the header are moved during the show
    // The board for bets and the board with the last result take turns. These are the distances by which each is moved
    // while the other one is visible.
    Spot   boardAway = {-960, 0}, lastAway = {960, 0};
    // Durations in seconds: of the change between the two boards, and of the whole panel's slide.
    double seconds = 0.5, awaySeconds = 0.5;
    // If `entrySeconds` is above 0, the panel is out of sight when the game opens, and slides in after the show has
    // appeared.
    double entrySeconds = 0, headerAtEntry = 0;

    Picture             ground = {};    // hides the show during betting
    Placed              view = {};      // hides the part of the show above the boxes; fades when the panel leaves
    std::vector<Placed> pictures = {};  // lie behind the boxes, on both boards
    MeterSpec           meter = {};     // the jackpot's meter; stands on `view` or, without a view, on both boards
};

struct Payout {
    CountRule win = {.percent = 2, .from = 200, .small = 4}, jackpot = {.percent = 1};
    // True: the default media's "moneyLoop", repeated; false: the game's own "moneyLoop", played once.
    bool      soundLoops = true;
    // Whether the game waits for a touch on NEW GAME before the next round. With AUTO on, the game never waits.
    enum Then { goesOn, waitsAfterJackpot, waits } then = goesOn;
};

struct BoardSounds {
    // Sounds for the call to bet, and for a touch on a box; `#` stands for the box's id.
    Name open = "bet_please", hold = "betClick";
    Name music = "bgmusic1";  // starts at the player's first touch, if no music plays
    Name win = {};            // music that is played once when the player wins
};

// The record's part for games whose rounds run on the server's clock. START sends the request `Requests::draw`, which
// confirms the bets.
struct ClockSpec {
    static constexpr int jackpotTimes = 10;  // the stand-in's jackpot pays this multiple of each player's bets

    Name game;  // the names of the game's requests end in this word
    Spot countdown = {855, 215};
    Art  digit = {"flag_#", 48, 78};
    Art  closed = {"noMoreBet", 620, 140}, waiting = {"waitingForNextRound", 760, 140};
    int  warning = 5;  // how many of the last seconds have a sound
    Name warningSound = "timer#", closeSound = "nomorebets";
};

struct BoardSpec {
    Name                     id;
    Requests                 requests;
    std::vector<Box>         boxes;
    BarSpec                  bar;
    PanelSpec                panel = {};
    RowSpec                  row = {};
    Payout                   payout = {};
    BoardSounds              sounds = {};
    tables::GuideSpec        guide = {.pages = 2};
    std::optional<ClockSpec> clock = {};
    std::variant<LightSpec, RaceSpec> show;
    PackVersions             versions = {};
    std::uint32_t            barColour = 0;  // a colour for the theme's bars
};

// Each file in games/ defines `BoardSpec spec()`, in a namespace with the file's name.
const std::vector<const BoardSpec*>& all();
const BoardSpec* find(Name id);

std::string named(Name pattern, Name part);  // puts `part` in the place of `#`: "row/#" and "R-1" become "row/R-1"
void addSounds(AssetList&, std::initializer_list<Name>);

std::vector<Asset> assetsOf(const BoardSpec&);
void addAssets(AssetList&, const LightSpec&, const BoardSpec&);  // there is one such function for each kind of show
void addAssets(AssetList&, const RaceSpec&, const BoardSpec&);

}  // namespace boards
