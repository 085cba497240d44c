// What a slot game is. One file per game holds its record; the screen, the operator's stand-in and the pack builder
// all read it. In names, `#` stands for a number. A part without a name or a place is one that the game hasn't got.
//
// Only the plain round is described here. A mechanism has a record of its own, and what a single game does is code of
// its own: neither is a new field.
#pragma once

#include <algorithm>
#include <span>
#include <string>
#include <string_view>
#include <vector>

#include "records/Assets.h"
#include "records/CountRule.h"
#include "records/slots/DoubleUpSpec.h"
#include "records/Money.h"
#include "records/Name.h"
#include "records/PackVersions.h"

namespace slots {

// ---- Symbols, reels and lines

// How the server tells what each column shows.
enum class WindowFormat {
    indexes,      // "reelsdisplay": places on the strips that came when the game opened
    codes,        // "reels": the symbols themselves
    paddedCodes,  // "reels", too, beginning with one symbol above the window
    displayedCodes,  // "reelsdisplay" holds the symbols themselves
    codesByRow,      // "reels": the symbols, row by row, but for those to open the game with
};

struct Cell {  // both from 1
    int column, row;

    auto operator<=>(const Cell&) const = default;
};

struct Grid {
    int               columns = 5, rows = 3;
    WindowFormat      window = WindowFormat::indexes;
    std::vector<Name> sets = {"normal", "freespin"};  // of strips: paid spins play on the first, free games on the next
    bool              cells = false;  // each turns alone, over the symbols that the server lists when the game opens
};

// A won cell while the lines are shown in turn.
enum Showing {
    runsOn,    // its clip is seen with its lines, moving on from where it was
    restarts,  // seen with its lines, from the start each time
    stays,     // always seen
    flashes,   // its frame is seen only while its line is lit
    glimpsed,  // its frame is seen only while all lines are; then it blinks
    blinks,    // no frame and no clip: the symbol on the reel blinks with its line
};

struct Symbol {
    Name    code, picture, clip = {};  // without a clip its frame shows the picture
    double  rate = 8;                  // pictures a second
    Showing showing = runsOn;
    double  rise = 0;  // how far its clip reaches above the cell

    std::string turning() const { return std::string(picture) + "_turning"; }  // its blurred picture on a turning reel
};

inline constexpr double smear = 72;  // how much higher than its cell a blurred picture is

inline constexpr Name scatter = "S1", wild = "W1";

// Which picture of its clip a line's box shows.
struct LineBoxFrames {
    static constexpr int hidden = -1;  // shows no picture, so that several boxes may share a place

    int played = 0, unplayed = 1;
    int won = 0, between = 1;  // while its line is shown, and while that blinks
    int unplayedInFree = 1;
    int beside = 0;  // where the lines are added up: while another one is shown
    bool allAtEntry = true;  // all look played until the lines are changed or a spin starts
};

// The lines, and where their pictures and the boxes with their numbers stand.
struct LineSpec {
    int                           count = 0;
    Name                          picture = {};
    double                        left = 0, right = 0;  // where a picture ends that has a box on that side
    bool                          wide = false;         // every picture ends at both
    std::vector<int>              y = {};               // the top edge of each line's picture; none: where the line is
    Name                          box = {};
    Extent                        boxSize = {};
    std::vector<double>           boxX = {};  // of each column of boxes
    double                        boxY = 0, boxPitch = 0;
    std::vector<std::vector<int>> boxes = {};  // line numbers from top to bottom, column by column
    LineBoxFrames                 frames = {};
    std::vector<std::vector<int>> shapes = {};  // a row for each column, line by line; none: the shared `payLines`
    std::vector<std::vector<int>> boxTops = {};  // where the boxes stand unevenly
    std::vector<std::vector<int>> ways = {};  // of lines in any direction: their cells, row by row from 0; no shapes then
    bool                          oneBoxBlinks = false;  // of a line's two boxes only the second blinks

    double boxTop(std::size_t side, std::ptrdiff_t place) const {
        return boxTops.empty() ? boxY + boxPitch * static_cast<double>(place) : boxTops[side][static_cast<std::size_t>(place)];
    }
};

enum class Landing { swings, glides, stops };  // beyond the result and back; slower and slower; at an even pace

// The last way of a reel, onto its result.
struct RunIn {
    int     cells = 5;
    double  seconds = 0.3;
    Landing landing = Landing::swings;
    double  soundAfter = 0.1;  // seconds
};

inline constexpr RunIn longGlide{.cells = 10, .seconds = 1, .landing = Landing::glides, .soundAfter = 1};

struct ReelSpec {
    Spot   at = {}, pitch = {};
    Extent cell = {};
    Art    back = {}, freeBack = {};        // behind each column
    Name   scatterSound = {};               // of a column with a scatter; `#`: which of the spin's scatters it is
    Name   landSound = {};                  // of a column that lands without a scatter
    int    scatterFrom = 1;                 // the first of a spin's scatters that is heard
    int    lastScatterFrom = 1;             // the first that is heard in the last column
    std::vector<Name> slowedBy = {};        // two of one of these symbols keep the columns after them turning
    Name   slowSound = {};                  // heard while those columns turn, until a cue stops it
    double first = 1, step = 0.5, suspense = 3;  // seconds until the columns, or the cells, begin to land
    double gain = 5;           // how much faster a reel gets each tick
    RunIn  runIn = {};
    double resultAfter = 0.5;  // seconds from the last column's rest until the result is shown

    double dueOf(int column, int waits) const { return first + step * (column - 1) + suspense * waits; }
    ClipArt spin = {};         // the columns don't run: while they turn, this stands in their symbols' place
};

inline constexpr Name wonCell = "wonCell";  // a light behind the symbol

inline constexpr double tallRate = 8;

// The frame of a won cell.
struct FrameSpec {
    Name     line = {};  // a clip per line, laid over the symbol's own
    int      hues = 0;   // how many clips serve all lines in turn; 0: each line has its own
    double   lineRate = 6, lineX = -4;
    Area     lineArea = {};     // from the cell's corner, if it isn't the cell made wider by `lineX`
    bool     outlined = true;   // otherwise such a clip only glows around a column that keeps turning
    bool     lit = true;              // the frame has `wonCell` with it; otherwise that lies on the reel
    Art      plate = {};              // in place of `wonCell`
    Art      freePlate = {};          // `plate` in free games; its number is the cell's column and row
    bool     scatterInFree = true;    // otherwise a won scatter only blinks in free games
    bool     inPlainFree = true;      // otherwise won symbols only blink in a free game without a bonus
    Name     tall = {};               // a clip: the wild that fills its column

    std::string lineOf(int number) const { return numbered(line, hues > 0 ? (number - 1) % hues + 1 : number); }
    std::string glow() const { return lineOf(2); }
    Area        lineAround(Extent cell) const {
        return lineArea.width > 0 ? lineArea : Area{lineX, 0, cell.width - 2 * lineX, cell.height};
    }
};

struct LineShow {
    double period = 0.35;             // seconds of a tick
    int    firstTicks = 2, ticks = 4;  // of each line in the first pass and later
    Name   scatters = "scatter", others = "scatter";  // keys of what is written for line 0, and for those below it; empty: nothing is
    unsigned lit = 0x55555555;  // a bit for each tick of a line, the first lowest; 1: the line is seen
    bool unpaid = true;         // a win without an amount is named, too
};

// ---- Counts and rounds

// When a win that brings no free games is counted into the balance. Otherwise the next spin reveals it.
enum class Collect { beforeCash, beforeBonus, always };  // each includes those before it

struct Counts {
    CountRule win{.percent = 5, .from = 200, .small = 10}, cash{.percent = 1, .small = 1},
              total{.percent = 1, .from = 1000, .small = 10};
    Collect   collect = Collect::beforeCash;
};

enum class Step { awards, beforeWins, wins, pass, collect, cash, bonus, intro, openFree, fill, replay, closeFree };

inline const std::vector<Step> usualSteps = {Step::awards,   Step::beforeWins, Step::wins,   Step::pass,
                                             Step::collect,  Step::cash,       Step::bonus,  Step::intro,
                                             Step::openFree, Step::fill,       Step::replay, Step::closeFree};

// Where the server's "bonus" only means the free games.
inline const std::vector<Step> stepsWithoutBonus = {Step::awards, Step::wins,     Step::pass, Step::collect, Step::cash,
                                                    Step::intro,  Step::openFree, Step::fill, Step::replay,  Step::closeFree};

// The lead-in announces a bonus stage, and the stage leads to the free games.
inline const std::vector<Step> introBeforeBonus = {Step::awards,   Step::beforeWins, Step::wins,   Step::pass,
                                                   Step::collect,  Step::cash,       Step::intro,  Step::bonus,
                                                   Step::openFree, Step::fill,       Step::replay, Step::closeFree};

// With a standing counter the win field gathers the total: the win before a bonus stage, its amount after it.
inline const std::vector<Step> gatheringSteps = {Step::awards, Step::beforeWins, Step::wins, Step::openFree, Step::pass,
                                                 Step::collect, Step::cash, Step::fill, Step::bonus, Step::openFree,
                                                 Step::fill, Step::replay, Step::closeFree};

struct ControlRules {
    bool autoInPass = true;        // AUTO works while the won lines are first shown
    bool spinInPass = true;        // SPIN works while the won lines are first shown
    bool stopInAuto = true;        // STOP is offered in automatic play
    bool spinInPause = true;       // SPIN works between automatic spins, also if nothing was won
    bool asks = false;             // a win of manual play waits for COLLECT, in SPIN's place, or GAMBLE
    bool backInDoubleUp = false;   // a player who could leave before a double-up may leave during it
    bool idleAfterPrize = true;    // an item prize ends automatic play and gives the controls back at once
    bool stakeBack = true;         // is given back on screen after a draw that failed without telling the balance
    bool autoWhileTurning = true;  // otherwise AUTO can only be switched off while the reels turn, once the reply is in
};

inline constexpr ControlRules collectOrGamble{.spinInPass = false, .stopInAuto = false, .spinInPause = false, .asks = true};

// ---- Features

// The bar that slides in under the header with the free games.
struct FreeBar {
    Art     picture = {};
    Caption games = {}, multiplier = {}, win = {};  // without a place: not shown
    Name    times = "x#";                           // how the multiplier is written
    double  comesFrom = 0, leavesTo = 0;            // its top edge; 0: just out of sight
    double  comesIn = 0.5, leavesIn = 0.5;          // seconds
};

// The usual bar, with its figures in this font.
FreeBar freeBar(Name font, bool showsMultiplier = false);

// In place of a bar: it stands where the logo stood, and the screen's win field gathers what is won.
struct FreeCounterSpec {
    struct Sign {
        Art     caption = {};
        Spot    at = {};
        Caption number = {};
        Art     plate = {};  // behind a number that stands beside the caption
    };
    // The two take turns, if the current free game has a multiplier or the multiplier's sign has no number.
    Sign games = {}, multiplier = {};
    Sign won = {};  // in their place until the next turn, whenever games are won
    Spot retreatsTo = {};  // where it goes, at half size, when the first game starts; none: it stays
};

struct FreeSpec {
    int  award = 0;       // how many games three scatters win
    int  multiplier = 1;  // of everything won in them
    FreeBar bar = {};
    FreeCounterSpec counter = {};
    Name    intro = {};  // a clip
    double  introRate = 6;
    Extent  introSize = {};
    Spot    introAt = {};        // its centre
    int     introAgainFrom = 0;  // winning this many further games plays it again
    Art     banner = {};         // in the middle of the stage until the first game starts
    Art     more = {};           // in the middle of the stage from a retrigger until the next game starts
    bool    moreAtOnce = true;   // a retrigger raises the count with its result, not as the next game starts
    bool    showsFirstWin = false;  // the win that brings free games is shown at once, without a count
    bool    afterAnyBonus = false;  // a bonus that brings no game still ends with the total
    bool    sweeps = true;          // the last game's lines and frames go with the total
    bool    keepsLogo = false;
    double  turns = 1;  // seconds that the reels of each game turn before they land
    std::vector<int> multipliers = {};  // each game draws one of its own, as often as it is named
};

// What the free games have won, once they are over.
struct TotalWinSpec {
    Art     frame = {}, button = {};
    Spot    buttonAt = {};
    Caption game = {}, feature = {}, total = {};  // won before the free games, in them, in all
    double  seconds = 0;                          // without a button: until it is counted
    Spot    middle = {480, 285};                  // below the header
    bool    pops = true;
    double  veil = 0.6;  // how much it dims the game
    double  fades = 0;   // seconds, when it goes

    struct Title {
        Art  art;
        Spot middle;  // in the frame
    };
    std::vector<Title> titles = {};  // where the frame has no words of its own
    ClipArt heading = {};            // in place of a frame: a title that moves, above the amount
    Spot    headingAt = {};
    bool   onlyWithBonus = false;    // without one in their draw, the total is counted straight from their bar
    double stays = 2;                // seconds after its count
};

// The usual total, with its figures in this font.
TotalWinSpec totalWin(Name font, Name frame = "totalwin_frame");
// Nothing but the total, which is counted after three seconds.
TotalWinSpec totalOnly(Name font, Name frame);

// Without buttons it is a single page, which any touch closes.
struct GuideSpec {
    Name  page = {};
    int   pages = 0;
    Name  music = {};
    Art   back = {"btn_return", 162, 69}, backward = {"btn_backward", 110, 69}, forward = {"btn_forward", 110, 69};
    bool  backInMiddle = false;  // `back` stands between the other two; otherwise at the left, and they at the right
    double margin = 14, gap = 14;  // beside the outer buttons; between the others
    double foot = 14;            // beneath them
};

// ---- Sounds

enum class Fact {
    scatters,  // in the window
    won,       // cells of these symbols on won lines, each once a line
    row,       // cells of these symbols, or of any, on one line
    times,     // the win is so many times the whole bet
    stakes,    // the win is so many times the stake on one line
    games,     // free games that it wins
    any,
};

// A pack may hold more than the sounds that a game names; where it doesn't, the named one is heard.
std::string grown(Name win, int bets);  // the sound of a win of `bets` whole bets or more
std::string withoutTune(Name spin);     // the sound of turning reels while music plays

// Paid: not in free games.
enum class Heard { always, inPaid, inFree, withBonus, inPaidOrWithBonus };

struct WinSound {
    Fact              fact = Fact::any;
    std::vector<Name> symbols = {};
    int               least = 1;
    Name              sound = {}, also = {};
    int               times = 1;  // or `forever`
    int               below = 0;  // where the range ends, if it does
    Name              then = {};  // follows `also`
    Heard             heard = Heard::always;

    std::span<const int> growsFrom() const;  // a win of so many whole bets gets a larger sound
};

enum class Event {
    click, lineUp, lineDown,          // the line selector, and every other button
    started,                          // a paid spin is; one that comes by itself is a pause before its reels turn
    spin, spinPressed, landed, drawFailed,  // they turn; pressed: it didn't start by itself
    wildReel, lineLit, lineOver,      // lines, not scatters; over: in the first pass
    scatterLit,                       // any win without a line
    nextWin,                          // after the first pass
    count, counted,                   // any money
    cashJackpot, cashCounted,
    bonusCount, takenCount,           // after `count`, where that is of a bonus or a double-up
    intro, bonus, bonusOver,
    freeMusic, freeSpin, freeTotal, totalCount, totalCounted, freeOver,
    guideOpened, guideClosed,         // by the header's button
    doubleUp, doubleUpOpened,         // GAMBLE is pressed; its panel opens
    cardTurns, guessWon, guessLost,
    take, taken, doubleUpLost,        // the win is asked for; the panel ends with it, or without
    takenCounted,                     // the win is in the balance
};

// What is stopped before the cue's own sound starts. Effects include the loops that follow them.
enum class Stop { nothing, loops, effects, music, everything, itself };  // itself: and it doesn't start

inline constexpr int forever = 0;

struct Cue {
    Event event;
    Name  sound = {};  // empty: silence; with the number of lines where the event has one
    Stop  stop = Stop::nothing;
    int   times = 1;
    bool  music = false;  // at the music's volume; goes on when it is playing already
    Media from = Media::Game;
    Name  then = {};      // goes on without end once the sound is over

    bool turnsReels() const { return !music && (event == Event::started || event == Event::spin || event == Event::freeSpin); }
};

// ---- The screen

enum class Role {
    back, freeBack, reels, lines, boxes, frames, logo,
    picture,  // a picture without a function
    grand, major, minor, mini,
    lineMinus, lineCount, linePlus, level, betMinus, bet, betPlus, betMax, win, automatic, spin,  // the bar, from left to right
};

struct Element {
    Role role;
    Art  art = {};  // a button's first
    Spot at = {};   // without one, the bar's elements follow each other
};

struct Meter {
    Role role = Role::grand;
    Area at = {};
    Art  plate = {};  // behind it; without one the background shows where it stands
    Spot plateAt = {};
    int  fontSize = role == Role::grand ? 40 : 35;

    bool polled() const { return role == Role::grand; }  // the lobby's polls bring new amounts
    Name amount() const;                                 // where the table's reply holds it, under "jackpot"
};

struct BarSpec {
    Spot at = {};
    // In the pictures of their roles.
    Caption lines = {.at = {13, 22, 77, 50}, .size = {40}, .colour = 0xebebeb, .side = Side::Centre, .font = "chineseFont"};
    Caption bet = {.at = {9, 22, 85, 50}, .size = {31}, .colour = 0xebebeb, .side = Side::Centre, .font = "chineseFont"};
    Caption total = {.at = {60, 4, 120, 30}, .size = {25}, .colour = 0xebebeb, .side = Side::Right, .font = "chineseFont"};
    Caption win = {.at = {60, 26, 120, 50}, .size = {32}, .colour = 0xffea00, .side = Side::Right, .font = "chineseFont"};
};

// What brings the players' return to 92 to 97 %; `./dev bench return slot_x` finds both.
struct Payback {
    int percent = 100;  // of the usual pay table
    int added = 0;      // cheap symbols, on all strips together
};

struct SlotSpec {
    Name                  id = {};
    PackVersions          versions = {};
    Name                  module = "slot";
    Grid                  grid = {};
    std::vector<Symbol>   symbols = {};  // the most valuable first
    Name                  scatterCode = scatter;
    Payback               payback = {};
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
    Art                   collect = {};            // SPIN's, where the controls ask
    double                payLineY = 121;          // of the box that names the line being shown
    std::vector<Step>     steps = usualSteps;
    Counts                counts = {};
    ControlRules          controls = {};
    double                pause = 1;    // seconds between automatic spins
    bool                  cash = true;  // cash jackpots are shown
    std::vector<Asset>    moreAssets = {};  // used by its mechanisms and its own code
};

// Every game that has a record.
const std::vector<const SlotSpec*>& all();
const SlotSpec*                     find(Name id);  // null for any other

// Everything that the game's screen asks its pack for.
std::vector<Asset> assetsOf(const SlotSpec& spec);

bool has(const SlotSpec&, Role);
bool hasSymbol(const SlotSpec&, Name code);
bool hasFreeGames(const SlotSpec&);
Name windowField(const Grid&);  // of a reply
bool introducesBonus(const SlotSpec&);  // its lead-in comes before a bonus stage, not before the free games

// The row, from 1, in which a line crosses each column.
std::span<const int> shapeOf(const SlotSpec&, int line);
std::vector<Cell>    wayOf(const SlotSpec&, int line);  // in any direction
Cell                 cellOf(const Grid&, int number);   // row by row from 0

// The place of a line's picture: over all columns, to the middle of its cells and of its boxes.
Area   linePlace(const SlotSpec&, int line);
double lineShift(const SlotSpec&, int line);  // downwards, so that lines over the same rows lie apart

}  // namespace slots
