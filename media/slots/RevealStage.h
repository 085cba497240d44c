// The pictures and rules of a bonus stage in which the player opens covers and finds prizes. The game's `SlotLook` has
// the scene and the covers. Hints, sums, prizes and the result are drawn in its colours.
#pragma once

#include "records/slots/RevealSpec.h"
#include "media/slots/SlotFeatures.h"

namespace art {

// `hints` has a text for each of the record's hints (`RevealSpec::hints`). `#` in a text stands for the number of
// picks.
void addRevealStage(Gallery& gallery, const SlotGame& game, const slots::RevealSpec& stage, const std::vector<Texts>& hints);

// Draws a part of the stage's scene on a board that announces the stage. The scene fades out towards the words at the
// board's foot.
void stageInWindow(cairo_t* c, const SlotLook& look, const Area& window, Point corner, double zoom);

// The guide's rules for a stage that three of `symbol` start.
std::vector<SlotRule> rulesOf(const slots::RevealSpec& stage, std::string_view symbol);

}  // namespace art
