#pragma once

#include "records/slots/RevealSpec.h"

namespace slots::ostrevik {

// A title on a darkened background, which is shown before a feature.
struct Title {
    ClipArt clip;
    Spot    middle;
    double  dark, seconds;
};

// One of the two bonus games. `name` is the server's name for the game.
struct Bonus {
    Name              name;
    Title             title;
    Name              music;
    const RevealSpec& stage;
};

extern const RevealSpec pickBoxGame, sendGiftGame;

inline constexpr Title freeTitle{{"freegameTxt_", Media::Game, 8_fps, {700, 320}}, {480, 328}, 0.8, 3};
inline constexpr Bonus pickBox{"pick_box",
                               {{"pickboxgame_", Media::Game, 12_fps, {640, 300}}, {480, 320}, 0.9, 3},
                               "slot_ostrevik_pickboxbg", pickBoxGame},
    sendGift{"send_gift", {{"sendgiftgame_", Media::Game, 12_fps, {640, 300}}, {480, 320}, 0.9, 4},
             "slot_ostrevik_sendgiftbg", sendGiftGame};

inline constexpr Name music = "slot_ostrevik_bgMusic", lineWin = "slot_ostrevik_linewin";

// The symbols that start a bonus game when three of them appear.
inline constexpr Name giftSymbol = "B1", fewBoxesSymbol = "B2", manyBoxesSymbol = "B3";
inline constexpr int  fewBoxes = 3, manyBoxes = 5;

// ---- the boxes
// The number of the clip's picture in which the box is open, and the number of all its pictures.
inline constexpr int     boxOpensAt = 12, boxFrames = 14;
inline constexpr ClipArt boxShine{"smallLight_", Media::Game, 12_fps, {284, 270}};
// Counted from the box's corner.
inline constexpr Spot    boxShineAt[] = {{-60, -70}, {-66, -28}, {-45, -32}, {-22, -35}, {-21, 0}, {0, 0}, {0, 8}};

// ---- what moves in the garden
inline constexpr ClipArt lantern{"lantern_", Media::Game, 2_fps, {64, 190}},
    butterfly{"butterfly_", Media::Game, 6_fps, {56, 56}};

}  // namespace slots::ostrevik
