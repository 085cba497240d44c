// What a slot's screen lends to its mechanisms. They get this, never the screen.
#pragma once

#include "client/widget/slot/ControlBar.h"
#include "client/widget/slot/Till.h"
#include "client/widget/slot/WinShow.h"

struct Playfield {
    const slots::SlotSpec& spec;
    Node& screen;  // what is added to it lies above the game
    Round& round;
    ReelBoard& reels;
    LineBoard& lines;
    WinFrames& frames;
    WinShow& wins;
    ControlBar& bar;
    SlotCues& cues;
    Till& till;
};
