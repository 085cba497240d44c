/*
 * Gives other sources the bonus game's reveal record and the names of three pieces of background
 * music.
 */
#pragma once

#include "records/slots/RevealSpec.h"

namespace slots::istrevan {

extern const RevealSpec bonusGame;
inline constexpr Name   music = "slot_istrevan_normalbgMusic", freeMusic = "slot_istrevan_freeSpinbgMusic",
                      bonusMusic = "slot_istrevan_bonusbgMusic";

}  // namespace slots::istrevan
