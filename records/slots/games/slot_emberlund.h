#pragma once

#include "records/slots/RevealSpec.h"

namespace slots::emberlund {

extern const RevealSpec bonusGame;

inline constexpr Name swords = "B1";
inline constexpr int  moreGames = 2;  // how many further free games two pairs of swords win in a free game

// Two further kinds of prizes, both with the value `ninja`. A `magic` ninja uncovers `conjured` other ninjas; an `evil`
// one ends the stage.
inline constexpr Name magic = "magic", evil = "exit", ninja = "ninja";
inline constexpr int  conjured = 3;

struct Ninja {
    Name   clip;
    int    firstFrames;  // the clip starts at a random one of its first pictures; this is their number
    double flight;       // seconds that the throwing star needs to reach this ninja
};

// The ninjas: seven on the upper roof, seven on the middle one, and three on each side of the player.
inline constexpr Ninja ninjas[] = {
    {"ninja2_", 6, 1}, {"ninja3_", 7, 1}, {"ninja4_", 6, 1}, {"ninja1_", 5, 1}, {"ninja4_", 6, 1}, {"ninja2_", 7, 1}, {"ninja1_", 6, 1},
    {"ninja2_", 5, 1}, {"ninja1_", 6, 1}, {"ninja2_", 7, 1}, {"ninja3_", 5, 1}, {"ninja4_", 6, 1}, {"ninja3_", 7, 1}, {"ninja2_", 6, 1},
    {"ninja4_", 7, 0.8}, {"ninja2_", 5, 0.7}, {"ninja2_", 6, 0.6}, {"ninja4_", 7, 0.6}, {"ninja1_", 5, 0.7}, {"ninja4_", 5, 0.8}};

inline constexpr Art doorLeft{"doorLeft", 480, 570}, doorRight{"doorRight", 480, 570}, player{"player", 150, 134},
    title{"txt_bonus", 520, 150}, sword{"sword", 380, 380}, startPanel{"bgBonusStart", 620, 340};
inline constexpr Art  dart{"shinikun_", 150, 134};  // a clip
inline constexpr Name doorSound = "slot_emberlund_dooropen", startSound = "slot_emberlund_bonus_txtAppear1",
                      dartSound = "slot_emberlund_bonus_dartShoot", magicSound = "slot_emberlund_bonus_magicninja",
                      evilSound = "slot_emberlund_bonus_evilninja";
inline constexpr std::uint32_t wonColour = 0xff0000, missedColour = 0xfff4c6;

}  // namespace slots::emberlund
