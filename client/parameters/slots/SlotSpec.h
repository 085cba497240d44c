// What a slot game is. One file per game holds its record; the screen, the operator's stand-in and the pack builder
// all read it. In names, `#` stands for a number.
#pragma once

#include <algorithm>
#include <string_view>
#include <vector>

#include "client/parameters/Assets.h"
#include "client/parameters/Money.h"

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

struct LineBoxFrames {
    int played = 0, unplayed = 1, won = 0;
};

// Where the pictures of the lines and the boxes with their numbers stand; their shapes are `payLines`.
struct LineSpec {
    int                           count = 0;
    Text                          picture = {};
    double                        left = 0, right = 0;  // where a picture ends that has a box on that side
    std::vector<int>              y = {};               // the top edge of each line's picture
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
    Text   scatterSound = {};          // with the number of columns that have shown a scatter
    Text   landSound = {}, lastSound = {};  // of any column without one; of the last, while fewer than three cells were
    Text   slowedBy = {};              // two of these symbols keep the columns after them turning
    double first = 1, step = 0.5, suspense = 3;  // seconds until the columns land
};

// The frame of a won cell.
struct FrameSpec {
    Text     line = {};  // a clip per line, laid over the symbol's own
    double   lineRate = 6, lineX = -4;
    unsigned back = 0, freeBack = 0;
};

struct LineShow {
    double period = 0.35;             // seconds of a tick
    int    firstTicks = 2, ticks = 4;  // of each line in the first pass and later
};

// ---- Counts and rounds

// How much a count moves a tick: a part of the whole amount, or a small step for small amounts.
struct CountRule {
    int   percent = 0;
    Money from = 0, small = 0;

    Money step(Money basis) const { return basis >= from ? std::max<Money>(1, basis * percent / 100) : small; }
};

struct Counts {
    CountRule win{5, 200, 10}, cash{1, 0, 1}, total{1, 1000, 10};
};

enum class Step { awards, beforeWins, wins, pass, collect, cash, intro, openFree, fill, replay, closeFree };

inline const std::vector<Step> usualSteps = {Step::awards,   Step::beforeWins, Step::wins,  Step::pass,
                                             Step::collect,  Step::cash,       Step::intro, Step::openFree,
                                             Step::fill,     Step::replay,     Step::closeFree};

struct ControlRules {
    bool autoInPass = true;  // AUTO works while the won lines are first shown
};

// ---- Features

struct FreeSpec {
    int  award = 0;       // how many games three scatters win
    int  multiplier = 1;  // of everything won in them
    std::vector<std::vector<int>> wildReels = {};  // columns that are wild as a whole, in each free game in turn
    Art  view = {};       // the bar with games left, multiplier and win
    Text viewFont = {};
    int  viewFontSize = 45;
    Text intro = {};  // a clip
    double introRate = 6;
    Extent introSize = {};
    Spot   introAt = {};         // its centre
    int    introAgainFrom = 0;  // a retrigger of so many games plays it again
};

struct TotalWinSpec {
    Art  frame = {}, button = {};
    Text font = {};
    int  partSize = 50, totalSize = 80;  // of its letters
};

enum class Panel { none, cards, higher };  // colour or suit of a card; a card higher than the dealer's

struct DoubleUpSpec {
    Panel     panel = Panel::none;
    Art       background = {};
    CountRule count = {};
};

struct GuideSpec {
    Text  page = {};
    int   pages = 0;
    Text  music = {};
    Art   back = {}, backward = {}, forward = {};
};

// ---- Sounds

enum class Fact { scatters, won, any };  // in the window; cells on won lines, once a line

struct WinSound {
    Fact fact = Fact::any;
    Text symbol = {};
    int  least = 0;
    Text sound = {};
    int  times = 1;
};

enum class Event {
    click, lineUp, lineDown,      // touches; the line selector's come after the click
    spin, landed, drawFailed,     // a paid spin
    count, counted, cashJackpot,  // money
    intro, freeMusic, freeSpin, freeTotal, freeContinue, freeOver,
    doubleUpOpened, doubleUpLost,
};

enum class Stop { nothing, effects, music, everything };  // before the cue's own sound starts

inline constexpr int forever = 0;

struct Cue {
    Event event;
    Text  sound = {};  // empty: silence
    Stop  stop = Stop::nothing;
    int   times = 1;
    bool  music = false;  // at the music's volume; goes on when it is playing already
    Media from = Media::Game;
};

// ---- The screen

enum class Role {
    back, freeBack, reels, lines, boxes, frames, grand, major, minor,
    lineMinus, lineCount, linePlus, betMinus, bet, betPlus, win, automatic, spin,  // the bar, from left to right
};

struct Element {
    Role role;
    Art  art = {};  // a button's first; its pressed twin ends in "_down"
};

struct Meter {
    Role role = Role::grand;
    Text amount = {};  // where the table's reply holds it, under "jackpot"
    Area at = {};
    int  fontSize = 35;
    bool polled = false;  // the lobby's polls bring new amounts
};

struct BarSpec {
    Spot    at = {};
    Caption lines = {}, bet = {}, total = {}, win = {};  // in the pictures of their roles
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
