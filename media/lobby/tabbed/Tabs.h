// Parts of a lobby of tabs: the tabs, the jackpot's sign, and the frames of banner and notice.
#pragma once

#include "media/lobby/BrandLook.h"
#include "media/lobby/tiles/Category.h"
#include "records/skins/TabbedSkin.h"

namespace art {

// A low tab, with its picture beside the words.
void menuTab(cairo_t* c, const BrandLook&, const Category&, const Words&, bool selected, Size);

// A tab at the lower edge of the screen. Its picture reaches above the tab's plate.
void footTab(cairo_t* c, const BrandLook&, const Hue&, const Words&, bool selected, Size);
void homeMotif(cairo_t* c, const Category& category, Point corner, Size);
constexpr int flashFrames = 6;  // the last frame is empty
void tabFlash(cairo_t* c, int frame, Size);

void menuBand(cairo_t* c, const BrandLook&, Size);   // lies behind tabs that are only words; its middle can be stretched
void menuLight(cairo_t* c, const BrandLook&, Size);  // lies behind the selected tab

void jackpotSign(cairo_t* c, const BrandLook&, const JackpotSign&, const Words& title);
void signBulbs(cairo_t* c, const JackpotSign&, int step);  // the lit bulbs at one `step` of a running light

void bannerFrame(cairo_t* c, const BrandLook&, Size);
void megaphone(cairo_t* c, const BrandLook&, Size);

}  // namespace art
