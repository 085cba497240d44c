// The wheel of fortune of this game. Places are counted from below the header.
#pragma once

#include "records/slots/SlotSpec.h"

namespace slots::rostavel {

struct Field {
    int games, multiplier;
};

// The fields of the wheel, in the order of their numbers. All fields are equally likely.
inline constexpr Field fields[] = {
    {10, 3}, {6, 2}, {12, 2}, {5, 4}, {8, 3},  {15, 3}, {6, 3}, {10, 2}, {5, 5}, {8, 2}, {20, 2}, {5, 3},
    {10, 3}, {6, 2}, {12, 2}, {5, 4}, {8, 3},  {25, 5}, {6, 3}, {10, 2}, {6, 5}, {8, 2}, {15, 2}, {5, 3},
    {10, 4}, {6, 2}, {12, 3}, {5, 4}, {8, 3},  {20, 3}, {6, 3}, {10, 2}, {5, 5}, {8, 2}, {15, 2}, {5, 3}};

// How far the wheel is turned, in degrees clockwise, when that field lies at the pointer on the right.
constexpr int restOf(int field) { return (31 + 10 * field) % 360; }

inline constexpr int moreGames = 5;  // how many further games three scatters win in a free game

struct Piece {
    Art  art;
    Spot at;
};

inline constexpr Spot  hub{468, 280};
inline constexpr Art   back{"slot_rostavel_BonusBg", 960, 570}, wheel{"wheelSpin", 476, 476};
inline constexpr Piece pointer{{"arrow_", 84, 28}, {682, 266}}, startSign{{"bonusStart_bg", 408, 380}, {264, 0}},
    resultSign{{"bonusWin_bg", 408, 380}, {264, 0}}, start{{"wheelspinBtn", 164, 68}, {386, 278}},
    goOn{{"continueBtn", 152, 60}, {392, 294}};

inline constexpr Name    figures = "slot_rostavel_bonusnumTxt";
inline constexpr Caption games{.at = {316, 196, 200, 50}, .size = {40}, .side = Side::Centre, .font = figures},
    multiplier{.at = {329, 246, 200, 50}, .size = {40}, .side = Side::Centre, .font = figures};

inline constexpr Name openSound = "slot_rostavel_bonusintro", turnSound = "slot_rostavel_bonusWheelspin", restSound = "slot_rostavel_bonusWin";

}  // namespace slots::rostavel
