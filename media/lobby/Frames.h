// Frames for forms and pop-ups, and what stands in them. Ornament keeps to the corners: the rest can be stretched.
#pragma once

#include "media/lobby/BrandLook.h"

namespace art {

void loginBoard(cairo_t* c, const BrandLook& brand, Size size);
void textField(cairo_t* c, const BrandLook& brand, bool focused, Size size);

void popupFrame(cairo_t* c, const BrandLook& brand, Size size);
void volumeTrack(cairo_t* c, const BrandLook& brand, Size size);
void volumeKnob(cairo_t* c, Size size);

void roomCard(cairo_t* c, const BrandLook& brand, Size size);
void roomChip(cairo_t* c, int rank, Size size);  // 1 to 6, by stake
void reconnectTag(cairo_t* c, Size size);

void loadingBoard(cairo_t* c, const BrandLook& brand, Size size);
void progressTrack(cairo_t* c, const BrandLook& brand, Size size);
void progressFill(cairo_t* c, const BrandLook& brand, Size size);
void progressStripe(cairo_t* c, Size size);  // laid over the fill again and again

}  // namespace art
