// The record of a slot game. Each game has a file with its record, which the client, the operator's stand-in and the
// pack builder read. In names, `#` stands for a number. If a part has no name or no place in the record, the game
// doesn't have that part.
//
// These structs describe only ordinary rounds. A special mechanism has a record of its own, and a feature of a single
// game has its own code. Don't add fields here for either.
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

// How the server sends the symbols that a column shows.
enum class WindowFormat {
    indexes,  // "reelsdisplay": places on the reels' strips of symbols, which the server sends when the game is opened
    codes,           // "reels": the codes of the symbols
    paddedCodes,     // "reels": the codes, beginning with the symbol above the visible ones
    displayedCodes,  // "reelsdisplay": the codes of the symbols
    codesByRow,      // "reels": the codes row by row, except for the symbols at the game's start
};

struct Cell {  // columns and rows count from 1
    int column, row;

    auto operator<=>(const Cell&) const = default;
};

struct Grid {
    int               columns = 5, rows = 3;
    WindowFormat      window = WindowFormat::indexes;
    // Names of strips, the lists of the symbols on each reel: the first for paid spins, the second for free games.
    std::vector<Name> sets = {"normal", "freespin"};
    // True: each cell turns separately, and the server sends the symbols for the start when the game is opened.
    bool              cells = false;
};

// How a won cell looks while the won lines are shown in turn.
enum Showing {
    runsOn,    // the clip is visible only while the cell's lines are shown, but it never stops
    restarts,  // the clip is visible only while the cell's lines are shown, and starts anew each time
    stays,     // its clip is always visible
    flashes,   // its frame is visible only while its line is lit
    glimpsed,  // its frame is visible only while all lines are shown together; later the symbol on the reel blinks
    blinks,    // the cell has no frame and no clip; the symbol on the reel blinks with its line
};

struct Symbol {
    Name    code, picture, clip = {};  // without a clip, the frame shows the picture
    double  rate = 8;                  // pictures per second
    Showing showing = runsOn;
    double  rise = 0;  // how far the clip reaches above the cell

    // The symbol's blurred picture, for reels that turn.
    std::string turning() const { return std::string(picture) + "_turning"; }
};

inline constexpr double blurOverhang = 72;  // how much higher a blurred picture is than its cell

inline constexpr Name scatter = "S1", wild = "W1";

// The box with a line's number is a clip. These numbers say which of its pictures is shown when.
struct LineBoxFrames {
    static constexpr int hidden = -1;  // no picture is shown, so that several boxes can have the same place

    int played = 0, unplayed = 1;
    int won = 0, between = 1;  // the picture while the line is shown and lit, and while it is shown and dark
    int unplayedInFree = 1;
    int beside = 0;  // the picture while another line is shown, in games that show lines one after another
    // True: when the game opens, all boxes look like those of played lines. This ends when the player changes the
    // number of lines or spins.
    bool allAtEntry = true;
};

// The lines: the places of their pictures, and of the boxes with their numbers.
struct LineSpec {
    int                           count = 0;
    Name                          picture = {};
    // The places where a line's picture begins and ends, at the sides where the line has a box.
    double                        left = 0, right = 0;
    // True: every line's picture reaches both sides, even without a box there.
    bool                          wide = false;
    // The top edge of each line's picture; empty: derived from the line's shape.
    std::vector<int>              y = {};
    Name                          box = {};
    Extent                        boxSize = {};
    std::vector<double>           boxX = {};  // the place of each column of boxes
    double                        boxY = 0, boxPitch = 0;
    std::vector<std::vector<int>> boxes = {};  // the numbers of the lines, column by column, from top to bottom
    LineBoxFrames                 frames = {};
    // For each line, the row that it crosses in each column; empty: the usual `payLines`.
    std::vector<std::vector<int>> shapes = {};
    std::vector<std::vector<int>> boxTops = {};  // the tops of the boxes, if their distances differ
    // For lines in any direction, instead of `shapes`: the cells of each line, counted row by row from 0.
    std::vector<std::vector<int>> lineCells = {};
    bool                          oneBoxBlinks = false;  // true: if a line has two boxes, only the second blinks

    double boxTop(std::size_t side, std::ptrdiff_t place) const {
        return boxTops.empty() ? boxY + boxPitch * static_cast<double>(place) : boxTops[side][static_cast<std::size_t>(place)];
    }
};

// How a reel comes to rest: `swings` beyond the result and back, `glides` slower and slower, `stops` at an even speed.
enum class Landing { swings, glides, stops };

// The last part of a reel's run, which ends with the result in the window.
struct RunIn {
    int     cells = 5;
    double  seconds = 0.3;
    Landing landing = Landing::swings;
    double  soundAfter = 0.1;  // seconds from the reel's landing until its sound
};

inline constexpr RunIn longGlide{.cells = 10, .seconds = 1, .landing = Landing::glides, .soundAfter = 1};

struct ReelSpec {
    Spot   at = {}, pitch = {};
    Extent cell = {};
    Art    back = {}, freeBack = {};  // drawn behind each column
    // Played when a column with a scatter lands; `#` is the number of the scatter in this spin.
    Name   scatterSound = {};
    Name   landSound = {};       // played when a column without a scatter lands
    int    scatterFrom = 1;      // the scatters before this one in a spin make no sound
    int    lastScatterFrom = 1;  // like `scatterFrom`, but for the last column
    // After two equal symbols of this list, the remaining columns turn longer, since a third may come.
    std::vector<Name> slowedBy = {};
    Name   slowSound = {};  // played while columns turn longer, until another cue stops it
    // Seconds until the first column or cell begins to land, seconds between two of them, and how much longer columns
    // turn because of `slowedBy`.
    double first = 1, step = 0.5, suspense = 3;
    double gain = 5;  // how much faster a reel gets with each tick
    RunIn  runIn = {};
    double resultAfter = 0.5;  // seconds from the last column's landing until the result is shown

    double dueOf(int column, int waits) const { return first + step * (column - 1) + suspense * waits; }
    // A clip that replaces a column's symbols while the column turns, for columns whose symbols don't run.
    ClipArt spin = {};
};

inline constexpr Name wonCell = "wonCell";  // a light behind the symbol of a won cell

inline constexpr double tallRate = 8;

// The frame of a won cell.
struct FrameSpec {
    Name     line = {};  // a clip for each line, drawn over the symbol's own clip
    int      hues = 0;   // the number of different clips, which the lines use in turn; 0: each line has its own clip
    double   lineRate = 6, lineX = -4;
    // The clip's area, counted from the cell's corner; empty: the cell, made wider by `lineX`.
    Area     lineArea = {};
    // True: the clip is the frame of won cells. False: it is only a glow around a column that turns longer.
    bool     outlined = true;
    bool     lit = true;  // true: `wonCell` is a part of the frame; false: `wonCell` lies on the reel
    Art      plate = {};  // replaces `wonCell`
    // Replaces `plate` in free games. The number in its name is made of the cell's column and row: 23 for column 2, row
    // 3.
    Art      freePlate = {};
    bool     scatterInFree = true;  // false: in free games, won scatters only blink
    bool     inPlainFree = true;    // false: in free games without a bonus, won symbols only blink
    Name     tall = {};             // a clip of the wild that fills its column

    std::string lineOf(int number) const { return numbered(line, hues > 0 ? (number - 1) % hues + 1 : number); }
    std::string glow() const { return lineOf(2); }
    Area        lineAround(Extent cell) const {
        return lineArea.width > 0 ? lineArea : Area{lineX, 0, cell.width - 2 * lineX, cell.height};
    }
};

struct LineShow {
    double   period = 0.35;  // The time in which the lines are shown is counted in beats of this many seconds.
    int      firstBeats = 2, beats = 4;  // how many beats each line is shown in the first pass, and in later ones
    // Keys of the texts for wins that belong to no line; empty: no text. `scatters` is for wins with the line number 0,
    // `others` for those with a negative number, which some games use for their own features.
    Name     scatters = "scatter", others = "scatter";
    // In which beats of its time a line is visible: a bit for each beat, beginning with the lowest.
    unsigned lit = 0x55555555;
    bool     unpaid = true;  // whether the text is also shown for wins without an amount
};

// ---- Counts and rounds

// Which wins are counted into the balance right after the spin. The others are added without a count, at the latest when
// the next spin starts. In a round with free games, all wins are counted as a total instead.
enum class Collect {
    beforeCash,   // only before a jackpot of money
    beforeBonus,  // also before a bonus
    always
};

struct Counts {
    CountRule win{.percent = 5, .from = 200, .small = 10}, cash{.percent = 1, .small = 1},
              total{.percent = 1, .from = 1000, .small = 10};
    Collect   collect = Collect::beforeCash;
};

// The steps in which the result of a paid spin is shown, and then that of each free game.
enum class Step { awards, beforeWins, wins, firstPass, collect, payJackpot, bonus, intro, openFree, fillTotal };

inline const std::vector<Step> usualSteps = {Step::awards,     Step::beforeWins, Step::wins,  Step::firstPass, Step::collect,
                                             Step::payJackpot, Step::bonus,      Step::intro, Step::openFree,  Step::fillTotal};

// For games in which the server's field "bonus" only means free games.
inline const std::vector<Step> stepsWithoutBonus = {Step::awards,     Step::wins,  Step::firstPass, Step::collect,
                                                    Step::payJackpot, Step::intro, Step::openFree,  Step::fillTotal};

// For games that announce a bonus stage with their intro. The bonus stage then leads to the free games.
inline const std::vector<Step> introBeforeBonus = {Step::awards,     Step::beforeWins, Step::wins,  Step::firstPass, Step::collect,
                                                   Step::payJackpot, Step::intro,      Step::bonus, Step::openFree,  Step::fillTotal};

// For games that show free games with a counter instead of a bar. The win field collects the total: first the win
// before a bonus stage, then the win of the bonus.
inline const std::vector<Step> gatheringSteps = {Step::awards,  Step::beforeWins, Step::wins,      Step::openFree, Step::firstPass,
                                                 Step::collect, Step::payJackpot, Step::fillTotal, Step::bonus,    Step::openFree,
                                                 Step::fillTotal};

struct ControlRules {
    bool spinInPass = true;   // whether SPIN works while the won lines are shown for the first time
    bool stopInAuto = true;   // whether automatic play has a STOP button
    bool spinInPause = true;  // whether SPIN works between automatic spins, even if nothing was won
    // True: after a win in manual play, the player must choose. The button COLLECT, which replaces SPIN, takes the win;
    // GAMBLE stakes it.
    bool asks = false;
    // Winning an item ends automatic play. This says whether the player can then use the controls at once.
    bool idleAfterPrize = true;
    bool autoWhileTurning = true;  // whether automatic play can begin while the reels turn
    bool autoShines = true;  // whether a light around AUTO shows that a tap would end automatic play
};

inline constexpr ControlRules collectOrGamble{.spinInPass = false, .stopInAuto = false, .spinInPause = false, .asks = true};

// ---- Features

// The bar that slides in under the header during free games.
struct FreeBar {
    Art     picture = {};
    Caption games = {}, multiplier = {}, win = {};  // without a place they aren't shown
    Name    times = "x#";                           // how the multiplier is written
    // Where the bar's upper edge is before the bar slides in, and after the bar has slid out; 0: just outside the
    // screen.
    double  comesFrom = 0, leavesTo = 0;
    double  comesIn = 0.5, leavesIn = 0.5;  // seconds
};

// The usual bar. `font` is the font of its numbers.
FreeBar freeBar(Name font);
FreeBar freeBarWithMultiplier(Name font);

// The counter of free games, for games without a bar. The screen's win field then shows the total.
struct FreeCounterSpec {
    struct Sign {
        Art     caption = {};
        Spot    at = {};
        Caption number = {};
        Art     plate = {};  // behind a number that stands beside the caption
    };
    // `games` and `multiplier` are shown by turns. But if `multiplier` has a number, it is left out in free games
    // without a multiplier.
    Sign games = {}, multiplier = {};
    Sign won = {};  // replaces both for one turn, when the player has won further games
    // When the first game starts, the counter shrinks to half its size and moves here; empty: it stays.
    Spot retreatsTo = {};
};

struct FreeSpec {
    int              award = 0;       // how many free games three scatters win
    int              multiplier = 1;  // for all wins in free games
    FreeBar          bar = {};
    FreeCounterSpec  counter = {};
    Name             intro = {};  // a clip
    double           introRate = 6;
    Extent           introSize = {};
    Spot             introAt = {};  // the clip's middle
    // Winning at least this many further games plays the intro again; 0: it isn't played again.
    int              introAgainFrom = 0;
    Art              banner = {};  // announces the free games in the middle of the stage, until the first one starts
    // Announces further free games in the middle of the stage, until the next game starts.
    Art              more = {};
    // Whether further games raise the count at once (true) or when the next game starts (false).
    bool             moreAtOnce = true;
    // Whether the win of the spin that brings the free games is shown at once, without being counted up.
    bool             showsFirstWin = false;
    // Whether a bonus that brings no free games has a total, too. The win before the bonus then counts towards it.
    bool             afterAnyBonus = false;
    bool             sweeps = true;      // whether the lines and frames of the last game disappear before the total is shown
    bool             keepsLogo = false;  // whether the logo is also visible in free games
    double           turnSeconds = 1;    // how long the reels turn in each game before they land
    // Each free game gets one of these multipliers. Those that are listed several times come more often.
    std::vector<int> multipliers = {};
};

// The total, which is shown after the free games.
struct TotalWinSpec {
    Art     frame = {}, button = {};
    Spot    buttonAt = {};
    // What the player has won before the free games, in them, and altogether.
    Caption game = {}, feature = {}, total = {};
    double  seconds = 0;          // seconds until the total is counted, if there is no button
    Spot    middle = {480, 285};  // counted from below the header
    bool    pops = true;          // whether the total grows when it appears
    double  veil = 0.6;           // how much the game behind the total is darkened
    double  fades = 0;            // seconds in which the total fades out

    struct Title {
        Art  art;
        Spot middle;  // counted from the frame's corner
    };
    std::vector<Title> titles = {};  // words, if the frame's picture contains none
    ClipArt heading = {};            // an animated title above the amount, instead of a frame
    Spot    headingAt = {};
    // True: if the draw has no bonus, the total isn't shown, but counted directly from the bar into the balance.
    bool    onlyWithBonus = false;
    double  stays = 2;               // seconds after the count
    bool    buttonStaysLit = false;  // the button keeps its look while the total is counted
};

// The usual total. `font` is the font of its numbers.
TotalWinSpec totalWin(Name font, Name frame = "totalwin_frame");
// A total that shows only the amount, and is counted after three seconds.
TotalWinSpec totalOnly(Name font, Name frame);

// The pages of the rules. Without buttons there is a single page, which closes when it is touched.
struct GuideSpec {
    Name   page = {};
    int    pages = 0;
    Name   music = {};
    Art    back = {"btn_return", 162, 69}, backward = {"btn_backward", 110, 69}, forward = {"btn_forward", 110, 69};
    // Where the button `back` stands: between the other two buttons (true), or at the left while the others stand at
    // the right (false).
    bool   backInMiddle = false;
    // `margin`: the space between the outer buttons and the sides of the page. `gap`: the space between `backward` and
    // `forward`, if these stand side by side.
    double margin = 14, gap = 14;
    double foot = 14;  // the space below the buttons
};

// ---- Sounds

enum class Fact {
    scatters,  // the number of scatters in the window
    won,       // the number of cells on won lines with these symbols; a cell on two lines counts twice
    row,       // the number of these symbols, or of equal symbols of any kind, on one line
    times,     // the win, as a multiple of the whole bet
    stakes,    // the win, as a multiple of the stake on one line
    games,     // free games that the player has won
    any,
};

// These functions return names of sounds that a game's pack may contain, though the game's record doesn't mention them.
// If the pack lacks such a sound, the sound in the record is played instead.
std::string largerWinSound(Name win, int bets);  // the sound of a win of at least `bets` times the whole bet
std::string withoutTune(Name spin);  // the sound of turning reels without a tune, for times when music plays

// In which spins a sound is played. "Paid" means outside free games.
enum class Heard { always, inPaid, inFree, withBonus, inPaidOrWithBonus };

struct WinSound {
    Fact              fact = Fact::any;
    std::vector<Name> symbols = {};
    int               least = 1;
    Name              sound = {}, also = {};
    int               times = 1;  // how often it is played, or `forever`
    int               below = 0;  // wins from this number on don't play the sound; 0: there is no such limit
    Name              then = {};  // played after `also`
    Heard             heard = Heard::always;

    std::span<const int> largerFrom() const;  // the multiples of the whole bet from which a win has a larger sound
};

enum class Event {
    // `lineUp` and `lineDown` are the buttons for the number of lines; `click` is every other button.
    click, lineUp, lineDown,
    // The player or AUTO has started a paid spin. Before an automatic spin, there is a pause until the reels turn.
    started,
    // `spin`: the reels start to turn; `spinPressed`: the same, if the player has pressed SPIN.
    spin, spinPressed, landed, drawFailed,
    // `lineLit` and `lineOver` are for lines, not for scatters. `lineOver` happens only while lines are shown for the
    // first time.
    wildReel, lineLit, lineOver,
    scatterLit,      // a win without a line is shown
    nextWin,         // the next win is shown, after all have been shown once
    count, counted,  // money is being counted; the count has ended
    cashJackpot, cashCounted,
    bonusCount, takenCount,  // played after `count`, if the amount comes from a bonus or a double-up
    intro, bonus, bonusOver,
    freeMusic, freeSpin, freeTotal, totalCount, totalCounted, freeOver,
    guideOpened, guideClosed,  // with the button in the header
    doubleUp, doubleUpOpened,  // the player has pressed GAMBLE; the panel has opened
    cardTurns, guessWon, guessLost,
    take, taken, doubleUpLost,  // the player takes the win; the server agrees; the double-up ends without a win
    takenCounted,               // the win has been counted into the balance
};

// Which sounds stop before the cue's own sound starts. `effects` include the loops that follow them. With `itself`, the
// cue only stops its own sound, and starts nothing.
enum class Stop { nothing, loops, effects, music, everything, itself };

inline constexpr int forever = 0;

struct Cue {
    Event event;
    Name  sound = {};  // empty: only silence follows; for events with a number of lines, `#` stands for that number
    Stop  stop = Stop::nothing;
    int   times = 1;
    bool  music = false;  // true: played at the volume of music, and not restarted if it is already playing
    Media from = Media::Game;
    Name  then = {};  // a loop that follows the sound

    bool turnsReels() const { return !music && (event == Event::started || event == Event::spin || event == Event::freeSpin); }
};

// ---- The screen

enum class Role {
    back, freeBack, reels, lines, boxes, frames, logo,
    picture,  // a picture without a function
    grand, major, minor, mini,
    // The parts of the bar, from left to right.
    lineMinus, lineCount, linePlus, level, betMinus, bet, betPlus, betMax, win, automatic, spin,
};

struct Element {
    Role role;
    Art  art = {};  // for a button, the first of its pictures
    Spot at = {};   // without a place, an element of the bar stands to the right of the element before
};

struct Meter {
    Role role = Role::grand;
    Area at = {};
    Art  plate = {};  // drawn behind the meter; none: the background contains the meter's plate
    Spot plateAt = {};
    int  fontSize = role == Role::grand ? 40 : 35;

    bool polled() const { return role == Role::grand; }  // whether the lobby's regular requests update the amount
    // The name of the field with the amount. It lies under "jackpot" in the reply that opens the game.
    Name amount() const;
};

struct BarSpec {
    Spot at = {};
    // Texts, with places counted from the corners of their elements' pictures.
    Caption lines = {.at = {13, 22, 77, 50}, .size = {40}, .colour = 0xebebeb, .side = Side::Centre, .font = "chineseFont"};
    Caption bet = {.at = {9, 22, 85, 50}, .size = {31}, .colour = 0xebebeb, .side = Side::Centre, .font = "chineseFont"};
    Caption total = {.at = {60, 4, 120, 30}, .size = {25}, .colour = 0xebebeb, .side = Side::Right, .font = "chineseFont"};
    Caption win = {.at = {60, 26, 120, 50}, .size = {32}, .colour = 0xffea00, .side = Side::Right, .font = "chineseFont"};
};

// In every slot, players get back 92 to 97 % of their stakes on average. These two values see to that, and so they
// differ from slot to slot; `./dev bench return slot_x` finds them.
struct Payback {
    int payoutPercent = 100;  // payouts, as a percentage of the usual pay table and not of the stakes
    int added = 0;            // how many symbols of low value are added to all strips together
};

struct SlotSpec {
    Name                  id = {};
    PackVersions          versions = {};
    Name                  module = "slot";
    Grid                  grid = {};
    std::vector<Symbol>   symbols = {};  // the most valuable symbols come first
    Name                  scatterCode = scatter;
    Payback               payback = {};
    LineSpec              lines = {};
    ReelSpec              reel = {};
    FrameSpec             winFrame = {};
    LineShow              show = {};
    std::vector<WinSound> winSounds = {};  // the first rule that fits decides
    std::vector<Cue>      cues = {};
    FreeSpec              free = {};
    TotalWinSpec          total = {};
    DoubleUpSpec          doubleUp = {};
    GuideSpec             guide = {};
    std::vector<Element>  scene = {};  // pictures and controls, in the order in which they are drawn
    std::vector<Meter>    meters = {};
    BarSpec               bar = {};
    Art                   gambleButton = {}, stopButton = {};  // replace AUTO and SPIN
    Art                   collectButton = {};                  // replaces SPIN, if `controls.asks` is set
    double                payLineY = 121;                      // the upper edge of the box that names the shown line
    std::vector<Step>     steps = usualSteps;
    Counts                counts = {};
    ControlRules          controls = {};
    double                pause = 1;        // seconds between automatic spins
    bool                  cash = true;      // whether cash jackpots are shown
    std::vector<Asset>    moreAssets = {};  // assets that the game's mechanisms and its own code use
};

// All games that have a record.
const std::vector<const SlotSpec*>& all();
const SlotSpec*                     find(Name id);  // null if there is no such game

// All assets that the game's screen needs from its pack.
std::vector<Asset> assetsOf(const SlotSpec& spec);

bool has(const SlotSpec&, Role);
bool hasSymbol(const SlotSpec&, Name code);
bool hasFreeGames(const SlotSpec&);
Name windowField(const Grid&);  // the field of a reply that contains the window
// Whether the intro comes before a bonus stage; otherwise it comes before the free games.
bool introducesBonus(const SlotSpec&);

// The row, from 1, in which a line crosses each column.
std::span<const int> shapeOf(const SlotSpec&, int line);
std::vector<Cell>    lineCellsOf(const SlotSpec&, int line);  // the cells of a line in any direction
Cell                 cellOf(const Grid&, int number);         // cells are counted row by row from 0

// The area of a line's picture. It reaches over all columns, and to the middles of the line's cells and boxes.
Area   linePlace(const SlotSpec&, int line);
// How far a line is moved down, so that lines over the same rows don't cover each other.
double lineShift(const SlotSpec&, int line);

}  // namespace slots
