// What a slot game is. One file per game holds its record; the screen, the operator's stand-in and the pack builder
// all read it. In names, `#` stands for a number.
#pragma once

#include <algorithm>
#include <string_view>
#include <vector>

#include "records/Assets.h"
#include "records/CountRule.h"
#include "records/Money.h"

namespace slots {

using Text = std::string_view;

// ---- Symbols, reels and lines

// A won cell's animation while the lines are shown in turn.
enum Showing {
    runsOn,    // seen with its lines, moving on from where it was
    restarts,  // seen with its lines, from the start each time
    stays,     // always seen
};

struct Symbol {
    Text    code, picture, clip;
    double  rate = 8;  // pictures a second
    Showing showing = runsOn;
};

inline constexpr Text scatter = "S1", wild = "W1";

// Which picture of its clip a line's box shows.
struct LineBoxFrames {
    int played = 0, unplayed = 1;
    int won = 0, between = 1;  // while its line is shown, and while that blinks
    int unplayedInFree = 1;
};

// Where the pictures of the lines and the boxes with their numbers stand; their shapes are `payLines`.
struct LineSpec {
    int                           count = 0;
    Text                          picture = {};
    double                        left = 0, right = 0;  // where a picture ends that has a box on that side
    bool                          wide = false;         // every picture ends at both
    std::vector<int>              y = {};               // the top edge of each line's picture; none: where the line is
    Text                          box = {};
    Extent                        boxSize = {};
    std::vector<double>           boxX = {};  // of each column of boxes
    double                        boxY = 0, boxPitch = 0;
    std::vector<std::vector<int>> boxes = {};  // line numbers from top to bottom, column by column
    LineBoxFrames                 frames = {};
};

struct ReelSpec {
    Spot   at = {}, pitch = {};
    Extent cell = {};
    Art    back = {}, freeBack = {};        // behind each column
    Text   scatterSound = {};               // of a column with a scatter, by how many came before it
    Text   landSound = {}, lastSound = {};  // of any column without one; of the last, while fewer than three came
    Text   slowedBy = {};                   // two of these symbols keep the columns after them turning
    double first = 1, step = 0.5, suspense = 3;  // seconds until the columns land
};

// The frame of a won cell.
struct FrameSpec {
    Text     line = {};  // a clip per line, laid over the symbol's own
    int      hues = 0;   // so many clips serve all lines in turn; 0: each has its own
    double   lineRate = 6, lineX = -4;
    unsigned back = 0, freeBack = 0;
    Text     tall = {};  // a clip: the wild that fills its column
    double   tallRate = 8;

    std::string lineOf(int number) const { return numbered(line, hues > 0 ? (number - 1) % hues + 1 : number); }
};

struct LineShow {
    double period = 0.35;             // seconds of a tick
    int    firstTicks = 2, ticks = 4;  // of each line in the first pass and later
};

// ---- Counts and rounds

struct Counts {
    CountRule win{5, 200, 10}, cash{1, 0, 1}, total{1, 1000, 10};
};

enum class Step { awards, beforeWins, wins, pass, collect, cash, intro, openFree, fill, replay, closeFree };

inline const std::vector<Step> usualSteps = {Step::awards,   Step::beforeWins, Step::wins,  Step::pass,
                                             Step::collect,  Step::cash,       Step::intro, Step::openFree,
                                             Step::fill,     Step::replay,     Step::closeFree};

struct ControlRules {
    bool autoInPass = true;        // AUTO works while the won lines are first shown
    bool greyInDoubleUp = false;   // SPIN
    bool idleAfterPrize = true;    // an item prize ends automatic play and gives the controls back at once
    bool stakeBack = true;         // on screen, after a draw that failed without telling the balance
};

// ---- Features

// The bar that slides in under the header with the free games.
struct FreeBar {
    Art     picture = {};
    Caption games = {}, multiplier = {}, win = {};  // without a place: not shown
};

// The usual one, in the game's own figures.
FreeBar freeBar(Text font, bool showsMultiplier = false);

struct FreeSpec {
    int  award = 0;       // how many games three scatters win
    int  multiplier = 1;  // of everything won in them
    std::vector<std::vector<int>> wildReels = {};  // columns that are wild as a whole, in each free game in turn
    bool    wildReelsTurn = true;                  // beneath what covers them
    FreeBar bar = {};
    Art     cover = {};  // of a wild column: one cell, or the whole
    Text    intro = {};  // a clip
    double  introRate = 6;
    Extent  introSize = {};
    Spot    introAt = {};        // its centre
    int     introAgainFrom = 0;  // a retrigger of so many games plays it again
    Art     banner = {};         // in the middle of the stage until the first game starts
};

// What the free games have won, once they are over.
struct TotalWinSpec {
    Art     frame = {}, button = {};
    Spot    buttonAt = {};
    Caption game = {}, feature = {}, total = {};  // won by the spin that started them, in them, in all
};

// The usual one, in the game's own figures.
TotalWinSpec totalWin(Text font);

enum class Panel { none, cards, higher };  // colour or suit of a card; a card higher than the dealer's

struct DoubleUpSpec {
    Panel     panel = Panel::none;
    Art       background = {};
    CountRule count = {};
    bool      countsByWin = false;  // its steps follow the win that was staked, not what became of it
    Text      music = {}, won = {}, lost = {};
};

struct GuideSpec {
    Text  page = {};
    int   pages = 0;
    Text  music = {};
    Art   back = {"btn_return", 162, 69}, backward = {"btn_backward", 110, 69}, forward = {"btn_forward", 110, 69};
};

// ---- Sounds

enum class Fact {
    scatters,  // in the window
    won,       // cells of these symbols on won lines, each once a line
    row,       // cells of these symbols, or of any, on one line
    times,     // the win is so many times the whole bet
    inFree,    // during free games
    any,
};

struct WinSound {
    Fact              fact = Fact::any;
    std::vector<Text> symbols = {};
    int               least = 0;
    Text              sound = {}, also = {};
    int               times = 1;
};

enum class Event {
    click, lineUp, lineDown,          // the line selector, and every other button
    spin, landed, drawFailed,         // a paid spin
    wildReel, lineLit, lineOver,      // lines, not scatters; over: in the first pass
    count, counted, cashJackpot,      // money
    intro, freeMusic, freeSpin, freeTotal, freeOver,
    doubleUp, doubleUpOpened, doubleUpLost,
};

// Before the cue's own sound starts. Effects include the loops that follow them.
enum class Stop { nothing, loops, effects, music, everything, itself };  // itself: and it doesn't start

inline constexpr int forever = 0;

struct Cue {
    Event event;
    Text  sound = {};  // empty: silence; with the number of lines where the event has one
    Stop  stop = Stop::nothing;
    int   times = 1;
    bool  music = false;  // at the music's volume; goes on when it is playing already
    Media from = Media::Game;
    Text  then = {};      // goes on without end once the sound is over
};

// ---- The screen

enum class Role {
    back, freeBack, reels, lines, boxes, frames, logo, grand, major, minor,
    lineMinus, lineCount, linePlus, betMinus, bet, betPlus, win, automatic, spin,  // the bar, from left to right
};

struct Element {
    Role role;
    Art  art = {};  // a button's first; its pressed twin ends in "_down"
    Spot at = {};   // without one, the bar's elements follow each other
};

struct Meter {
    Role role = Role::grand;
    Text amount = {};  // where the table's reply holds it, under "jackpot"
    Area at = {};
    int  fontSize = 35;
    bool polled = false;  // the lobby's polls bring new amounts
    Art  plate = {};      // behind it; without one the background shows where it stands
    Spot plateAt = {};
};

struct BarSpec {
    Spot at = {};
    // In the pictures of their roles.
    Caption lines = {.at = {13, 22, 77, 50}, .size = {40}, .side = Side::Centre, .font = "chineseFont"};
    Caption bet = {.at = {9, 22, 85, 50}, .size = {31}, .side = Side::Centre, .font = "chineseFont"};
    Caption total = {.at = {60, 4, 120, 30}, .size = {25}, .side = Side::Right, .font = "chineseFont"};
    Caption win = {.at = {60, 26, 120, 50}, .size = {32}, .colour = 0xffe45c, .side = Side::Right, .font = "chineseFont"};
};

struct SlotSpec {
    Text                  id = {}, module = "slot";
    std::vector<Symbol>   symbols = {};  // the most valuable first
    LineSpec              lines = {};
    ReelSpec              reel = {};
    FrameSpec             winFrame = {};
    LineShow              show = {};
    std::vector<WinSound> winSounds = {};  // the first that fits
    std::vector<Cue>      cues = {};
    FreeSpec              free = {};
    TotalWinSpec          total = {};
    DoubleUpSpec          doubleUp = {};
    GuideSpec             guide = {};
    std::vector<Element>  scene = {};  // in drawing order
    std::vector<Meter>    meters = {};
    BarSpec               bar = {};
    Art                   gamble = {}, stop = {};  // take the places of AUTO and SPIN
    double                payLineY = 121;          // of the box that names the line being shown
    std::vector<Step>     steps = usualSteps;
    Counts                counts = {};
    ControlRules          controls = {};
    double                pause = 1;    // seconds between automatic spins
    bool                  cash = true;  // cash jackpots are shown
};

// Every game that has a record.
const std::vector<const SlotSpec*>& all();
const SlotSpec*                     find(Text id);  // null for any other

// Everything that the game's screen asks its pack for.
std::vector<Asset> assetsOf(const SlotSpec& spec);

// The place of a line's picture: from its box over all columns, down to the middle of its lowest cell.
Area linePlace(const SlotSpec& spec, int line);

}  // namespace slots
