// The record of a betting table, a game in which the player lays chips on areas. The client's screen, the operator's
// stand-in and the pack builder all read the table's record. In names, `#` stands for a number.
//
// Put new fields at the end of a struct, with a default that suits the older games. Then their records stay as they
// are.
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

using Bets = std::map<std::string, Money, std::less<>>;  // maps an area's id to the amount bet on it

Money amountOn(const Bets&, Name area);  // 0 if the area has no bet
Money sumOf(const Bets&);

// ---- Areas

struct AreaStyle {
    bool lights = false;      // `areaLight` lies on the area's field when the area wins
    bool stakeAbove = false;  // the amount of the bet is shown above the chips, not below them
    Spot win = {-98, 0};      // the place of the win's chips, counted from the bet's chips
    int  winX = -1;           // if not -1, the win's chips move to this x on the stage instead
    Spot winAmount = {};      // the place of the win's amount, counted from the middle of the win's chips
    Spot othersWin = {};      // the place of the chips that other players win
    Spot others = {};         // the place of other players' bets; empty: on top of the player's bet
};

// A picture on an area. In the picture's key, `#` stands for the area's id.
struct Panel {
    Art  art = {};
    Spot by = {};  // the picture's place, counted from the corner of the area's box
};

// Where an area shows the sums of its bets, on the stage.
struct Totals {
    Area own = {}, confirmed = {}, others = {};
};

// Areas of the same size. Where boxes overlap, the later area takes the touch.
struct AreaRow {
    std::vector<std::string> ids;
    Area                     box = {};  // the box of the first area
    double                   pitch = 0;
    AreaStyle                style = {};
    Area                     field = {};   // the field of the first area on the cloth, if it differs from the box
    std::vector<Spot>        places = {};  // the corners of all boxes, if the distances between them differ
    // The place of the chips, counted from the box's corner; empty: the middle of the box.
    std::optional<Spot>      anchor = {};
    Panel                    dark = {}, light = {};  // shown with a result
    // Always shown, behind and in front of `dark` and `light`. Set if the cloth shows no field.
    Panel                    ground = {}, label = {};
    // Chips are scattered over this part of the stage; empty: they stand in a column.
    Area                     zone = {};
    Totals                   totals = {};
};

// Returns "single_3", "single_6" and so on.
std::vector<std::string> ids(Name prefix, int first, int last, int step = 1);

Area boxOf(const AreaRow& row, std::size_t place);
Area fieldOf(const AreaRow& row, std::size_t place);
std::string keyOf(const Panel& panel, Name area);

// How the areas show a result. All areas that have a dark panel show it, and the winning ones show their light.
struct WinMark {
    enum Light { pulsing, steady, blinking, flashing /* quickly, and then it is out */ };

    double dim = 1;           // the opacity of the dark panels
    bool   uncovers = false;  // winning areas lose their dark panels
    Light  light = pulsing;
    bool   overChips = false;  // true: the panels lie in front of the chips; false: behind them
};

// ---- Chips

// The sounds of flying chips. Each begins up to `spread` seconds late, since all at once would sound like one loud
// knock.
struct ChipSounds {
    Name   lost = "move_chip", won = "move_chip", collected = {};
    double spread = 0.2;
    std::vector<Name> others = {};  // played when other players' chips on an area change
};

struct ChipStyle {
    double        size = 55, pitch = 5;
    double        flight = 1.2;  // the duration of a chip's flight, in seconds
    // Lost chips fly to `offTable`, and a win's chips come from there. When the player collects chips, they fly to
    // `winBox`.
    Spot          offTable = {480, -320}, winBox = {180, 620};
    // True: a long touch on a stack takes the bet back; false: stacks don't react to touches.
    bool          holdTakesBack = true;
    int           valueSize = 14;     // the size of the number on the topmost chip
    bool          showsZero = false;  // an amount below the smallest chip is shown as a 0
    // The place of the bet's amount, counted from the middle of the lowest chip.
    Spot          stake = {0, 50};
    // How far the amount stands above the stack, on areas with `stakeAbove`.
    double        stakeAbove = 37.5;
    double        flightIn = flight;  // the duration of the flight of a win's chips, in seconds
    // How far the bet slides to the right, to make room for the win's chips.
    double        roomForWin = 0;
    // True: every bet shows its amount; false: only the latest one does.
    bool          stakeOnEach = false;
    std::uint32_t amountColour = 0xffffff;
    ChipSounds    sounds = {};
    Money         redChip = 0;  // the red chip's value; 0: the usual one
    bool          showsStake = true;
    // Whether large chips may be replaced by smaller ones to show an amount exactly.
    bool          splitsWithTakeBack = false;
    double        othersAlpha = 0.3;         // the opacity of other players' chips
    Spot          othersSeat = {1200, 320};  // other players' chips come from here, and return to here
};

struct Chip {
    Art   art;
    Money value = 0;  // 0: the value is the table's stake at the same position
};

// In the order of the table's stakes. The last two are for amounts that the stakes can't make up.
inline const std::vector<Chip> chips = {
    {{"chip_yellow", 70, 70}}, {{"chip_green", 70, 70}},  {{"chip_orange", 70, 70}},
    {{"chip_purple", 70, 70}}, {{"chip_grey", 70, 70}},   {{"chip_black", 70, 70}},
    {{"chip_sky", 70, 70}},    {{"chip_red", 70, 70}, 25}, {{"chip_blue", 70, 70}, 5},
};

// ---- The steps from a result to the next bets

// The kinds of rounds. Each round is exactly one of the first four kinds for the player. It is also either
// `somebodyPaid` or `nobodyPaid`, which say whether any player at the table gets money back.
enum Kind : unsigned { playerUnpaid = 1, win = 2, refund = 4, both = 8, somebodyPaid = 16, nobodyPaid = 32 };
inline constexpr unsigned won = win | both, paid = won | refund, any = ~0u;

enum class StepAct {
    showWinners, updateHistory, sound, pause, stopBlink, removeLostChips, addWinChips, addRefundChips, collectChips,
    showWin, countWin,
    raiseChips, lowerChips,  // order the layers as in `Layers::paying`, and as at rest again
    play,                    // plays a sound, and the next step doesn't wait for its end
    resetTable,              // takes all chips away, even those in flight
    removeCards,
    resetGame,     // takes bets and lights away before the next round opens
    removeMarker,  // the marker leaves the winning number
    openHistory, closeHistory,
};

struct Step {
    StepAct  act;
    double   hold = 0;    // additional seconds after the act's own duration
    unsigned when = any;  // the kinds of rounds that have this step
    Name     sound = {};
};

// ---- The screen

constexpr Picture pictureOf(const Art& art) {
    return {art.key, Media::Game, {static_cast<double>(art.width), static_cast<double>(art.height)}};
}

// Pictures that all tables show. The frame of amounts and the card tables' bar are in the default media.
inline constexpr Area    belowHeader = {0, 70, 960, 570};
inline constexpr Art     border = {"btmborder", 960, 85};
inline constexpr double  areaGlow = 10;  // how far the light shines beyond the area's field
inline constexpr Picture areaLight = {"area_light", Media::Game, {80, 80}, {30, 30, 20, 20}};
inline constexpr Picture amountFrame = {"creditBg", Media::Default, {60, 60}, {8, 8, 44, 44}};
// A win lies on gold: the amount on a plate, the chips on a rim that is stretched to the column's height.
inline constexpr Picture wonPlate = {"won_amount", Media::Game, {60, 30}, {12, 10, 36, 10}};
inline constexpr Picture wonRim = {"won_chips", Media::Game, {80, 85}, {39, 41, 2, 2}};
inline constexpr Picture wonHalo = {"won_halo", Media::Game, {100, 100}, {46, 46, 8, 8}};
inline constexpr double  haloReach = 34;  // how far the halo reaches beyond the area's field
inline constexpr Picture cardBar = {"btmBg", Media::Default, {960, 75}, {20, 0, 920, 0}};

// `next` asks for a round without bets. Its button takes the place of `clear` while there are no bets.
enum class ButtonAct { clear, rebet, commit, next, automatic, doubled };

// A button in a style of the theme, or one that consists of its own pictures.
struct TableButton {
    ButtonAct act;
    Name      label = {};    // a key of the language file
    Name      style = {};    // the name of a style in the theme
    Art       picture = {};  // the key of the pressed button's picture ends in "_down"
    Area      box = {};      // the button's own place; empty: the button shares the row with the others
    // Pictures that replace those of the style: for AUTO while it is off and on, for DEAL without and with bets.
    Picture   off = {}, on = {};
};

struct AmountField {
    Area          box = {};
    Name          caption = {};  // stands above the amount; without a caption, the amount stands at the right
    Picture       frame = amountFrame;
    std::uint32_t colour = 0xffffff, captionColour = 0xffffff;
    int           size = caption.empty() ? 27 : 35;  // the font size of the amount
};

struct TraySpec {
    double rise = 135;
    double lastPitch = 80;  // the distance from the sixth chip to the seventh
    double shade = .8;      // the opacity of the black band behind the chips
    Name   style = styles::CHIP_BUTTON;
    Spot   first = {250, 600}, step = {80, 0};  // the first chip's place, and the distance to the next
    Area   band = {0, 595, 960, 150};
    Spot   closed = {};
    int    most = 7;
};

struct BarSpec {
    std::vector<TableButton> buttons = {};  // all buttons have an equal share of the row
    Spot        chip = {};                  // the place of the chosen chip
    Area        row = {486, 560, 466, 65};
    AmountField total = {{8, 560, 180, 65}, "totalbets"}, win = {{196, 560, 160, 65}, "win"};
    Placed      ground = {pictureOf(border), {0, 555}};
    TraySpec    tray = {};
    Name        oddChip = {};         // the chosen chip's picture while its value is none of the tray's
    double      chipSunk = 0;         // how far below its place the chosen chip lies until it first hops
    bool        largeLabels = false;  // the labels are large and white, whatever the buttons' styles say
    bool        rebetClicks = false;
    Placed      inlay = {};  // a piece of the table's material that is set into the bar
};

// The pages of rules. The arrows are needed only if there is more than one page.
struct GuideSpec {
    int           pages = 0;
    Name          page = "rules_#";
    TouchPictures previous = {{"btn_left", Media::Game, {84, 64}}, "btn_left_clicked", {304, 565}};
    TouchPictures back = {{"btn_return", Media::Game, {184, 64}}, "btn_return_clicked", {388, 565}};
    TouchPictures next = {{"btn_right", Media::Game, {84, 64}}, "btn_right_clicked", {564, 565}};
    Area          sheet = belowHeader;
};

// `marks` and `extraButtons` are for additional parts of a show or a history.
enum class Layer { history, areas, stake, marks, extraButtons, tray, bar, header, veil, show, rings, notice };

// The order of the layers, from back to front. All of them lie between the background and the rules. If a list is
// empty, the order is the one at rest.
struct Layers {
    using enum Layer;

    std::vector<Layer> atRest = {history, areas, stake, marks, extraButtons, tray, bar, header, veil, show};
    // The order while the show opens a round or reveals a result. The table is dimmed then if the list contains `veil`.
    std::vector<Layer> showing = {};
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
    std::vector<Name>        chipSounds = {};  // one of these is chosen at random
    GuideSpec                guide = {};
    ShowSpec                 show = {};  // the type of the show determines the table's family
    HistorySpec              history = {};
    std::vector<Step>        settlement = {};
    CountRule                count = {};
    ChipStyle                chipStyle = {};
    WinMark                  winMark = {};
    Layers                   layers = {};
    Name                     betSound = "place_bet";
    // True: a returned bet is counted up like a win; false: it is added at once.
    bool                     countsRefund = false;
    // Empty: each player has a table for himself, and `draw` ends the betting.
    std::optional<ClockSpec> clock = {};
    PackVersions             versions = {};
    // The cloth's inscriptions, drawn once more over other players' chips. If empty, the chips hide them.
    Art                      inscriptions = {};
};

// Each file in games/ defines `TableSpec spec()`, in a namespace with the file's name.
using Family = std::vector<const TableSpec*>;
const Family&    all();
const TableSpec* find(Name id);  // null if there is no such table

Family           allShared();
// The tables where each player plays alone.
Family           allAlone();
const TableSpec* findAlone(Name id);

template <class Show>
Family allWith(Family some = allAlone()) {
    std::erase_if(some, [](const TableSpec* spec) { return !std::holds_alternative<Show>(spec->show); });
    return some;
}

std::vector<std::string> areasOf(const TableSpec& spec);

// All pictures and sounds that the table's screen needs from its pack.
std::vector<Asset> assetsOf(const TableSpec& spec);
void               addChipAssets(AssetList&);
void               addAssets(AssetList&, const TouchPictures&);
void               addAssets(AssetList&, const GuideSpec&);

}  // namespace tables
