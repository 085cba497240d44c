// Frames for forms and pop-ups, and what stands in them. Ornament keeps to the corners: the rest can be stretched.
#pragma once

#include "media/lobby/Brand.h"

namespace lobby {

using namespace art;

Layer loginBoard(const Brand& brand, Size size = {360, 320});
Layer textField(const Brand& brand, bool focused, Size size = {300, 55});

Layer popupFrame(const Brand& brand, Size size = {510, 350});
Layer volumeTrack(const Brand& brand, Size size = {370, 18});
Layer volumeKnob(Size size = {46, 46});

Layer roomCard(const Brand& brand, Size size = {176, 164});
Layer roomChip(int rank, Size size = {84, 84});          // 1 to 6, by stake
Layer reconnectTag(Size size = {120, 30});

Layer loadingBoard(const Brand& brand, Size size = {612, 110});
Layer progressTrack(const Brand& brand, Size size = {564, 24});
Layer progressFill(const Brand& brand, Size size = {560, 18});
Layer progressStripe(Size size = {30, 18});              // laid over the fill again and again

}  // namespace lobby
