// Parts of a lobby of stacked pages: the jackpot's panel ("cabinet"), the plate under titles, the table picker's frame,
// and the curtains of the live rooms.
#pragma once

#include "media/lobby/BrandLook.h"
#include "media/paint/Words.h"
#include "records/skins/StackedSkin.h"

namespace art {

void putOrnament(Figure&, const BrandLook& brand, Point at, double facing, double zoom);  // `facing` -1 mirrors it

void jackpotCabinet(cairo_t* c, const BrandLook& brand, const JackpotPanel&, const Words& title, Size size);
// Draws the bulbs that are lit at one `step` of a light that runs around the panel.
void cabinetBulbs(cairo_t* c, const JackpotPanel&, int step, Size size);

void pointedPlate(cairo_t* c, const BrandLook& brand, Size size);  // its middle can be stretched
// A frame on a stand, for a game that is the only one in its list.
void singleGameFrame(cairo_t* c, const BrandLook& brand, Size size);
void tabbedFrame(cairo_t* c, const BrandLook& brand, const TablePickerSkin&, int openTab, Size size);
void stageCurtain(cairo_t* c, int dealer, const std::string& name, const Hue&, const Typeface&, Size size);

}  // namespace art
