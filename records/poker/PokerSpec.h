// The record of a video poker game. Cards are dealt in steps, and the player pays for each step. After one draw the pay
// table decides, and the player can stake a win again to double it.
#pragma once

#include "records/Assets.h"
#include "records/CountRule.h"
#include "records/PackVersions.h"
#include "records/skins/awards.h"

#include <array>
#include <optional>

namespace poker {

enum class ButtonAct { deal, draw, collect, next, doubleUp, confirm, big, small };

// A request that turns up more cards. Each one costs the stake again.
struct Step {
    std::string_view action;
    std::size_t      lastCard;  // how many cards lie open after this step
};

struct PokerButton {
    ButtonAct        act;
    std::string_view label, style;
    Area             box;
};

struct BarSpec {
    Area                     minus, stakeFrame, plus, stake;
    std::vector<PokerButton> keys;
};

// The player may name a rank. A full house of that rank pays a bonus, which grows with every stake.
struct BonusSpec {
    Area                ful;  // the button with which the player names the rank for the full house
    Area                title, rank;
    std::array<Area, 4> lights;
};

struct PayTableSpec {
    std::vector<Area> rows;  // the highest hand comes first
    std::uint32_t     names, amounts;

    struct Figures { Area total, win; };
    std::optional<Figures> figures = {};  // the sums of stakes and wins; if not set, the result box shows the win
};

// A bell or another thing that hangs by the middle of its upper edge, and swings after a win.
struct Hanging {
    Art  picture;
    Spot hook;
};

enum class DoubleBy { pick, bigSmall };

struct PokerSpec {
    std::string_view         id, init;
    PackVersions             versions = {};
    std::vector<Step>        steps;
    std::string_view         draw;   // the request that ends the hand; it costs nothing
    bool                     holds;  // whether the draw replaces the cards that the player doesn't hold
    std::vector<Spot>        cards;  // the middles of the cards
    double                   cardScale;
    Art                      background;
    std::vector<Hanging>     hanging = {};
    PayTableSpec             payTable;
    Area                     coins;  // where coins rain, beginning below the pay table
    std::optional<BonusSpec> bonus = {};
    DoubleBy                 doubleBy;
    BarSpec                  bar;
    std::string_view         winSound;
};

inline constexpr std::string_view fulKeys[] = {"A", "K", "Q", "J", "10", "9", "8", "7", "6", "5", "4", "3", "2"};
inline constexpr std::string_view flipSound = "card_flip", holdSound = "card_hold";
inline constexpr CountRule        winCount = {.percent = 5, .from = 200, .small = 10}, bonusCount = {.percent = 1};

inline constexpr Area    leftKey = {525, 570, 210, 65}, rightKey = {745, 570, 210, 65};
inline constexpr Picture minusIcon = {"minus", Media::Game, {32, 32}}, plusIcon = {"plus", Media::Game, {32, 32}},
                         rowLight = {"rowLight", Media::Game, {60, 32}, {12, 12, 36, 8}},
                         winBoard = {"winBoard", Media::Game, {436, 86}},  // lies around the amount of a win
                         cardGlow = {"cardGlow", Media::Game, {190, 250}},
                         holdMark = {"hold", Media::Game, {140, 56}}, pickMark = {"picked", Media::Game, {56, 56}},
                         bonusLight = {"bonusLight", Media::Game, {48, 48}},
                         resultFrame = {"resultFrame", Media::Game, {60, 60}, {15, 15, 30, 30}},
                         thumbDown = {"hand_small", Media::Game, {240, 240}},
                         thumbUp = {"hand_big", Media::Game, {240, 240}};

// Each file in games/ defines the record with the file's name.
const std::vector<const PokerSpec*>& all();
const PokerSpec*                     find(std::string_view id);  // null if there is no such game

// How the game shows prizes; includes a board for jackpots if the game pays them.
const CashAwardSkin& awardOf(const PokerSpec&);

// All assets that the game's screen needs from its pack.
std::vector<Asset> assetsOf(const PokerSpec&);

}  // namespace poker
