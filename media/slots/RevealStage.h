// The pictures and rules of a stage in which the player picks: the look's bonus scene and covers, and around them tips,
// tallies, prizes and the result in the look's colours.
#pragma once

#include "records/slots/RevealSpec.h"
#include "media/slots/SlotFeatures.h"

namespace art {

// `tips` has a text for each of the record's tips; in them `#` stands for the number of picks.
void addRevealStage(Gallery& gallery, const SlotGame& game, const slots::RevealSpec& stage, const std::vector<Texts>& tips);

// Draws a part of the stage's scene on a board that announces the stage. The scene fades out towards the words at the
// board's foot.
void stageInWindow(cairo_t* c, const SlotLook& look, const Area& window, Point corner, double zoom);

// The guide's rules for a stage that three of `symbol` start.
std::vector<SlotRule> rulesOf(const slots::RevealSpec& stage, std::string_view symbol);

}  // namespace art
