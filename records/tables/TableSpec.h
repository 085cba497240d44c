// What a betting table is: a game on which the player lays chips on areas. The screen, the operator's stand-in and the
// pack builder all read its record. In names, `#` stands for a number.
//
// A record grows by fields at its end whose default is what older games do, so that older games never change.
#pragma once

#include <map>
#include <optional>
#include <string>
#include <string_view>
#include <variant>
#include <vector>

#include "records/Assets.h"
#include "records/CountRule.h"
#include "records/Money.h"
#include "records/Name.h"
#include "records/PackVersions.h"
#include "records/skins/styles.h"
#include "records/tables/CardSpec.h"
#include "records/tables/ClockSpec.h"
#include "records/tables/DiceSpec.h"
#include "records/tables/WheelSpec.h"

namespace tables {

using Bets = std::map<std::string, Money, std::less<>>;  // area id to amount

Money amountOn(const Bets&, Name area);  // 0 without an entry
Money sumOf(const Bets&);

// ---- Areas

struct AreaStyle {
    bool lights = false;       // `areaLight` lies on its field when it wins
    bool stakeAbove = false;   // its stake is shown above its chips instead of below
    Spot win = {-98, 0};       // where its win chips go, from its own chips
    int  winX = -1;            // where they go instead, as an x on the stage; -1: none
    Spot winAmount = {};       // where the win is told, from the middle of its chips
    Spot othersWin = {};       // where the win chips of other players go
    Spot others = {};          // where other players' bets stand; none: on top of the player's
};

// A picture on an area. In its key, `#` stands for the area's id.
struct Panel {
    Art  art = {};
    Spot by = {};  // from the corner of the box
};

// Where an area tells what lies on it, on the stage.
struct Totals {
    Area own = {}, confirmed = {}, others = {};
};

// Areas of one size. Where boxes overlap, the later area takes the touch.
struct AreaRow {
    std::vector<std::string> ids;
    Area                     box = {};  // of the first area
    double                   pitch = 0;
    AreaStyle                style = {};
    Area                     field = {};   // where the cloth shows the first area, if not in its box
    std::vector<Spot>        places = {};  // the corners of all boxes, where they have no one pitch
    std::optional<Spot>      anchor = {};  // of the chips, from the corner of the box; none: in its middle
    Panel                    dark = {}, light = {};    // shown with a result
    Panel                    ground = {}, label = {};  // always, below and above these: where the cloth shows no field
    Area                     zone = {};                // chips are scattered there, on the stage; none: they stand in a column
    Totals                   totals = {};
};

// "single_3", "single_6" and so on.
std::vector<std::string> ids(Name prefix, int first, int last, int step = 1);

Area boxOf(const AreaRow& row, std::size_t place);
Area fieldOf(const AreaRow& row, std::size_t place);
std::string keyOf(const Panel& panel, Name area);

// How the areas show a result. All that have a dark panel get it; what wins gets its light.
struct WinMark {
    enum Light { pulsing, steady, blinking, flashing /* quickly, and then it is out */ };

    double dim = 1;           // of the dark panels
    bool   uncovers = false;  // winning areas lose their dark panels
    Light  light = pulsing;
    bool   overChips = false;  // else the panels lie beneath them
};

// ---- Chips

// The sounds of flying chips. Each begins up to `spread` seconds late: all at once they would be one loud knock.
struct ChipSounds {
    Name   lost = "move_chip", won = "move_chip", collected = {};
    double spread = 0.2;
    std::vector<Name> others = {};  // when the chips of other players on an area change
};

struct ChipStyle {
    double size = 55, pitch = 5;
    double flight = 1.2;                                // seconds
    Spot   offTable = {480, -320}, winBox = {180, 620};  // where they fly
    bool   holdTakesBack = true;                        // a long touch takes a bet back; else stacks take none
    int    valueSize = 14;                              // of the figure on the topmost chip
    bool   showsZero = false;                           // for an amount below the smallest chip
    Spot   stake = {0, 50};                             // where the stake is told, from the middle of the lowest chip
    double stakeAbove = 37.5;                           // how far above the stack, on areas with `stakeAbove`
    double flightIn = flight;                           // seconds for which win chips fly
    double makeRoom = 0;                                // how far the bet slides to the right for win chips
    bool   stakeOnEach = false;                         // else only the latest stake is told
    std::uint32_t amountColour = 0xffffff;
    ChipSounds    sounds = {};
    Money         redChip = 0;  // its value, where that isn't the usual one
    bool          tellsStake = true;
    bool          takesBack = false;  // amounts are split by `splitWithTakeBack`
    double        othersAlpha = 0.3;  // of other players' chips
    Spot          othersSit = {1200, 320};
};

// The chips of a tray, by the order of the stakes; the last two fill up amounts that the stakes leave open.
struct Chip {
    Art   art;
    Money value = 0;  // 0: the table's stake in this place
};

inline const std::vector<Chip> chips = {
    {{"chip_yellow", 70, 70}}, {{"chip_green", 70, 70}},  {{"chip_orange", 70, 70}},
    {{"chip_purple", 70, 70}}, {{"chip_grey", 70, 70}},   {{"chip_black", 70, 70}},
    {{"chip_sky", 70, 70}},    {{"chip_red", 70, 70}, 25}, {{"chip_blue", 70, 70}, 5},
};

// ---- The way from the result to the next bets

// For the player a round is exactly one of the first four. It is also one of the last two: whether anybody at the table
// gets money back.
enum Kind : unsigned { nothing = 1, win = 2, refund = 4, both = 8, somebody = 16, nobody = 32 };
inline constexpr unsigned won = win | both, paid = won | refund, any = ~0u;

enum class Act {
    winPhase, updateHistory, sound, pause, stopBlink, removeLoseChips, addWinChips, addRefundChips, getWinChips,
    updateWinBox, winMoneyLoop,
    raiseChips, lowerChips,  // put the layers as `Layers::paying` says, and back as they are at rest
    play,                    // a sound that nothing waits for
    resetTable,              // takes all chips away, even flying ones
    removeCards,
    resetGame,               // takes bets and lights away before the next round opens
    retrieveChess,           // the marker leaves the winning number
    openHistory, closeHistory,
};

struct Step {
    Act      act;
    double   hold = 0;     // seconds beyond the act's own length
    unsigned when = any;   // kinds of round
    Name     sound = {};
};

// ---- The screen

constexpr Picture pictureOf(const Art& art) {
    return {art.key, Media::Game, {static_cast<double>(art.width), static_cast<double>(art.height)}};
}

// What all tables show. The frame of amounts and the card tables' bar come with the default media.
inline constexpr Area    belowHeader = {0, 70, 960, 570};
inline constexpr Art     border = {"btmborder", 960, 85};
inline constexpr double  areaGlow = 10;  // how far it shines beyond its field
inline constexpr Picture areaLight = {"area_light", Media::Game, {80, 80}, {30, 30, 20, 20}};
inline constexpr Picture amountFrame = {"creditBg", Media::Default, {60, 60}, {8, 8, 44, 44}};
// What a bet has won lies on gold: its amount on a plate, its chips on a rim that a column stretches.
inline constexpr Picture wonPlate = {"won_amount", Media::Game, {60, 30}, {12, 10, 36, 10}};
inline constexpr Picture wonRim = {"won_chips", Media::Game, {80, 85}, {39, 41, 2, 2}};
inline constexpr Picture wonHalo = {"won_halo", Media::Game, {100, 100}, {46, 46, 8, 8}};
inline constexpr double  haloReach = 34;  // beyond its field
inline constexpr Picture cardBar = {"btmBg", Media::Default, {960, 75}, {20, 0, 920, 0}};

// `next` draws without bets, and stands in the place of `clear` while there are none.
enum class Do { clear, rebet, commit, next, automatic, doubled };

// A button of the theme, or one that is its pictures.
struct TableButton {
    Do   act;
    Name label = {};    // in the language file
    Name style = {};    // of the theme
    Art  picture = {};  // its pressed twin ends in "_down"
    Area box = {};      // of its own, instead of a share of the row
    Picture off = {}, on = {};  // instead of its style's: AUTO as it is switched, DEAL without and with bets
};

struct AmountField {
    Area    box = {};
    Name    caption = {};  // above the amount; without one the amount stands at the right
    Picture frame = amountFrame;
    std::uint32_t colour = 0xffffff, captionColour = 0xffffff;
    int     size = caption.empty() ? 27 : 35;  // of the amount
};

struct TraySpec {
    double rise = 135;
    double lastPitch = 80;  // before the seventh chip
    double shade = .8;      // how dark its black band is
    Name   style = styles::CHIP_BUTTON;
    Spot   first = {250, 600}, step = {80, 0};  // of its chips
    Area   band = {0, 595, 960, 150};
    Spot   closed = {};
    int    most = 7;
};

struct BarSpec {
    std::vector<TableButton> buttons = {};  // share their row evenly
    Spot        chip = {};                  // where the chosen one rests
    Area        row = {486, 560, 466, 65};
    AmountField total = {{8, 560, 180, 65}, "totalbets"}, win = {{196, 560, 160, 65}, "win"};
    Placed      ground = {pictureOf(border), {0, 555}};
    TraySpec    tray = {};
    Name        oddChip = {};         // stands for a first stake that the tray doesn't offer
    double      chipSunk = 0;         // how far below its place the chosen chip lies until it first hops
    bool        largeLabels = false;  // white, whatever their styles say
    bool        rebetClicks = false;
    Placed      inlay = {};  // a piece of the table's own material, set into the bar
};

// A single page needs no arrows.
struct GuideSpec {
    int           pages = 0;
    Name          page = "rules_#";
    TouchPictures previous = {{"btn_left", Media::Game, {84, 64}}, "btn_left_clicked", {304, 565}};
    TouchPictures back = {{"btn_return", Media::Game, {184, 64}}, "btn_return_clicked", {388, 565}};
    TouchPictures next = {{"btn_right", Media::Game, {84, 64}}, "btn_right_clicked", {564, 565}};
    Area          sheet = belowHeader;
};

// `marks` and `switches` are for what a show or a history adds to the table.
enum class Layer { history, areas, stake, marks, switches, tray, bar, header, veil, show, rings, notice };

// What lies above what, from the background up to the rules. An empty list: as at rest.
struct Layers {
    using enum Layer;

    std::vector<Layer> atRest = {history, areas, stake, marks, switches, tray, bar, header, veil, show};
    std::vector<Layer> showing = {};  // while the show opens a round or reveals its result: then there is a veil, if it is listed
    std::vector<Layer> paying = {};
    bool               veilTakesTouches = false;
};

using ShowSpec = std::variant<WheelSpec, CardSpec, DiceSpec>;
using HistorySpec = std::variant<StripSpec, RoadSpec, HistoryTraySpec, ColumnSpec, PocketRowSpec, ParityRoadSpec>;

struct TableSpec {
    Name                     id = {}, module = {}, init = {}, draw = {};
    Art                      background = {};
    std::vector<AreaRow>     areas = {};
    BarSpec                  bar = {};
    std::vector<Name>        chipSounds = {};  // one at random
    GuideSpec                guide = {};
    ShowSpec                 show = {};  // says which family it belongs to
    HistorySpec              history = {};
    std::vector<Step>        settlement = {};
    CountRule                count = {};
    ChipStyle                chipStyle = {};
    WinMark                  winMark = {};
    Layers                   layers = {};
    Name                     betSound = "place_bet";
    bool                     countsRefund = false;  // a returned stake is counted up like a win; else it comes at once
    std::optional<ClockSpec> clock = {};            // none: the player has the table to himself, and `draw` ends his bets
    PackVersions             versions = {};
    Art                      inscriptions = {};  // of the cloth, once more above the chips of others; none: chips hide them
};

// Each file in games/ has a `TableSpec spec()`, in a namespace of its name.
using Family = std::vector<const TableSpec*>;
const Family&    all();
const TableSpec* find(Name id);  // null for any other

Family           allShared();
// The tables that a player has to himself.
Family           allAlone();
const TableSpec* findAlone(Name id);

template <class Show>
Family allWith(Family some = allAlone()) {
    std::erase_if(some, [](const TableSpec* spec) { return !std::holds_alternative<Show>(spec->show); });
    return some;
}

std::vector<std::string> areasOf(const TableSpec& spec);

// Everything that the table's screen asks its pack for.
std::vector<Asset> assetsOf(const TableSpec& spec);
void               addChipAssets(AssetList&);
void               addAssets(AssetList&, const TouchPictures&);
void               addAssets(AssetList&, const GuideSpec&);

}  // namespace tables
