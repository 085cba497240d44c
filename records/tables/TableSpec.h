// What a betting table is: a game on which the player lays chips on areas. One file per game or family holds the
// records; the screen, the operator's stand-in and the pack builder all read them. In names, `#` stands for a number.
//
// A record grows by fields at its end whose default is what older games do, so that older games never change.
#pragma once

#include <map>
#include <string>
#include <string_view>
#include <variant>
#include <vector>

#include "records/Assets.h"
#include "records/CountRule.h"
#include "records/Money.h"

namespace tables {

using Text = std::string_view;
using Bets = std::map<std::string, Money, std::less<>>;  // area id to amount

// ---- Areas

struct AreaStyle {
    bool lights = false;       // when it wins; these have fields of their own on the cloth
    bool stakeAbove = false;   // its stake is shown above its chips instead of below
    Spot win = {-98, 0};       // where its win chips go, from its own chips
    int  winX = -1;            // the same as a place on the stage; -1: none
};

// Areas of one size side by side. Where boxes overlap, the later area takes the touch.
struct AreaRow {
    std::vector<std::string> ids;
    Area                     box = {};  // of the first
    double                   pitch = 0;
    AreaStyle                style = {};
    Area                     field = {};  // where the cloth shows the first, if not in the box
};

// "single_3", "single_6" and so on.
std::vector<std::string> ids(Text prefix, int first, int last, int step = 1);

Area boxOf(const AreaRow& row, std::size_t place);
Area fieldOf(const AreaRow& row, std::size_t place);

// ---- What reveals the result

// The pockets in their order, clockwise from the top. The first is green; from there on red and black take turns.
struct WheelSpec {
    std::vector<int> pockets;
    double           ballScale = 0.35;
    Art              marker = {"chess", 55, 55};     // falls on the winning number
    double           rest = 150, farShare = 1;       // where the ball comes to rest; how long it takes from far away
    Art              ring = {"number", 440, 440};    // the only part that turns
    Art              bowl = {"inside_wood", 600, 600}, ball = {"ball2", 60, 60}, rim = {"outside_wood", 640, 640};
};

enum class Colour { green, red, black };

Colour colourOf(const WheelSpec& wheel, int number);

// ---- The latest results

struct StripSpec {
    int  slots = 0;
    Art  background = {"history", 892, 65}, newest = {"history_new", 100, 65};
    Spot at = {50, 72};
    Area first = {15, 5, 70, 55};        // the newest number
    double second = 115, pitch = 78;     // where the older ones begin, and how far apart they stand
    int  fontSize = 45;
};

// ---- The way from the result to the next bets

enum Kind : unsigned { nothing = 1, win = 2, refund = 4, both = 8 };  // a round is exactly one
inline constexpr unsigned won = win | both, paid = won | refund, any = ~0u;

enum class Act {
    winPhase, updateHistory, sound, pause, stopBlink, removeLoseChips, addWinChips, addRefundChips, getWinChips,
    updateWinBox, winMoneyLoop,
};

struct Step {
    Act      act;
    double   hold = 0;     // seconds beyond the act's own length
    unsigned when = any;   // kinds of round
    Text     sound = {};
};

// ---- The screen

enum class Do { clear, rebet, commit };

struct Button {
    Do   act;
    Text label;  // in the language file
    Text style;  // of the theme
};

struct GuideSpec {
    int           pages = 0;
    Text          page = "rules_#";
    TouchPictures previous = {{"btn_left", Media::Game, {84, 64}}, "btn_left_clicked", {304, 565}};
    TouchPictures back = {{"btn_return", Media::Game, {184, 64}}, "btn_return_clicked", {388, 565}};
    TouchPictures next = {{"btn_right", Media::Game, {84, 64}}, "btn_right_clicked", {564, 565}};
};

constexpr Picture pictureOf(const Art& art) {
    return {art.key, Media::Game, {static_cast<double>(art.width), static_cast<double>(art.height)}};
}

// What all tables show. The frame of amounts comes with the default media.
inline constexpr Art     border = {"btmborder", 960, 85};
inline constexpr Picture areaLight = {"area_light", Media::Game, {60, 60}, {20, 20, 20, 20}};
inline constexpr Picture amountFrame = {"creditBg", Media::Default, {60, 60}, {8, 8, 44, 44}};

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

struct TableSpec {
    Text                     id = {}, module = {}, init = {}, draw = {};
    Art                      background = {};
    std::vector<AreaRow>     areas = {};
    std::vector<Button>      buttons = {};
    Spot                     chipButton = {};
    std::vector<Text>        chipSounds = {};  // one at random
    GuideSpec                guide = {};
    std::variant<WheelSpec>  stage = {};
    std::variant<StripSpec>  history = {};
    std::vector<Step>        settlement = {};
    CountRule                count = {};
    bool                     halfBackOnZero = false;  // of even-money bets
};

// Every table that has a record.
const std::vector<const TableSpec*>& all();
const TableSpec*                     find(Text id);  // null for any other

std::vector<std::string> areasOf(const TableSpec& spec);

// Everything that the table's screen asks its pack for.
std::vector<Asset> assetsOf(const TableSpec& spec);

}  // namespace tables
