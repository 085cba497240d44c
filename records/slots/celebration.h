// What shines behind a win and names a jackpot, in each game's own art.
#pragma once

#include <optional>

#include "records/skins/awards.h"
#include "records/slots/SlotSpec.h"

namespace slots {

// The usual celebration, which names no jackpot. Its night is drawn at three quarters of the stage's size: that does.
inline constexpr CashAwardSkin celebration{
    .night = {"celebration", Media::Game, {720, 480}},
    .rays = {{"celebration_rays", Media::Game, {320, 320}}, {-200, -360}, {1360, 1360}},
    .plate = {{"jackpot_board", Media::Game, {760, 608}}, {100, 32}},
    .title = {{"jackpot_title", Media::Game, {460, 156}}, {250, 90}},
    .amount = {.at = {150, 250, 660, 146}, .size = {158}, .side = Side::Centre, .font = "jackpotFont"},
    .hero = {{"celebration_hero", Media::Game, {440, 340}}, {0, 300}},
    .companion = {{"celebration_companion", Media::Game, {440, 340}}, {520, 300}},
    .shower = {"celebration_shower_", Media::Game, 12_fps, {48, 48}}};

// The meter that the server's award has emptied; none for an award that it doesn't name.
std::optional<Role> meterOf(int award);

Name titleOf(Role meter);  // the picture that names its jackpot

CashAwardSkin celebrationOf(const SlotSpec&, int award);  // names its jackpot, where the game shows its meter

// Beneath words and sums that lie on the scenery.
inline constexpr Picture  lineBoard{"line_board", Media::Game, {80, 44}, {30, 0, 20, 0}};

// Beneath the words that name a won line, with a window for its amount. It is `winBoardRim` larger on each side.
inline constexpr Picture  winBoard{"win_board", Media::Game, {200, 36}, {30, 0, 50, 0}};
inline constexpr double   winBoardRim = 3;

// Behind an amount that has no frame around it: it stands beneath its title.
inline constexpr Art    totalBoard{"total_field", 800, 372};
inline constexpr double totalBoardRises = 48;  // its middle, above the amount's
bool                    hasTotalBoard(const TotalWinSpec&);

void addCelebration(AssetList&, const SlotSpec&);
void addCelebration(AssetList&);  // of a game that has no reels

}  // namespace slots
