// The scenery behind large wins and jackpots. Each game has its own pictures for it.
#pragma once

#include <optional>

#include "records/skins/awards.h"
#include "records/slots/SlotSpec.h"

namespace slots {

// The usual celebration without a jackpot's title. The dark background is drawn at three quarters of the stage's size,
// which is sharp enough.
inline constexpr CashAwardSkin celebration{
    .backdrop = {"celebration", Media::Game, {720, 480}},
    .rays = {{"celebration_rays", Media::Game, {320, 320}}, {-200, -360}, {1360, 1360}},
    .plate = {{"jackpot_board", Media::Game, {760, 608}}, {100, 32}},
    .title = {{"jackpot_title", Media::Game, {460, 156}}, {250, 90}},
    .amount = {.at = {150, 250, 660, 146}, .size = {158}, .side = Side::Centre, .font = "jackpotFont"},
    .hero = {{"celebration_hero", Media::Game, {440, 340}}, {0, 300}},
    .companion = {{"celebration_companion", Media::Game, {440, 340}}, {520, 300}},
    .shower = {"celebration_shower_", Media::Game, 12_fps, {48, 48}}};

// The meter of the jackpot that the server has paid. Empty if no meter belongs to the award.
std::optional<Role> meterOf(int award);

Name titleOf(Role meter);  // the picture with the jackpot's name

CashAwardSkin celebrationOf(const SlotSpec&, int award);  // contains the jackpot's title, if the game shows its meter

// Lies behind words and amounts that stand on the scenery.
inline constexpr Picture lineBoard{"line_board", Media::Game, {80, 44}, {30, 0, 20, 0}};

// Lies behind the words that name a won line, and has a window for the amount. It is larger than that window by
// `winBoardRim` on each side.
inline constexpr Picture  winBoard{"win_board", Media::Game, {200, 36}, {30, 0, 50, 0}};
inline constexpr double   winBoardRim = 3;

// Lies behind an amount without a frame, which stands below its title.
inline constexpr Art    totalBoard{"total_field", 800, 372};
inline constexpr double totalBoardRises = 48;  // how far the board's middle lies above the amount's middle
bool                    hasTotalBoard(const TotalWinSpec&);

void addCelebration(AssetList&, const SlotSpec&);
void addCelebration(AssetList&);  // for games without reels

}  // namespace slots
