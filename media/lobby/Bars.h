// The parts that frame a lobby: header, footer, boxes for values, the jackpot's meter and the podium.
#pragma once

#include "media/lobby/BrandLook.h"
#include "media/paint/Words.h"

namespace art {

void headerBar(cairo_t* c, const BrandLook& brand, Size size);
void footerBar(cairo_t* c, const BrandLook& brand, const Words& podium, Size size);
// Bars for lobbies of stacked pages. The lower one leaves room for the brand's logo in its middle.
void lowerBar(cairo_t* c, const BrandLook& brand, Size size);
void upperBar(cairo_t* c, const BrandLook& brand, Size size);
void gameBar(cairo_t* c, const BrandLook& brand, Size size);    // lies above a game; its middle can be stretched
void tableBar(cairo_t* c, const BrandLook& brand, Size size);   // lies below a game; its middle can be stretched
void separator(cairo_t* c, const BrandLook& brand, Size size);  // an upright line
void valueBox(cairo_t* c, const BrandLook& brand, double corner, Size size);

constexpr int bulbSteps = 4;
// `step` goes from 0 to `bulbSteps` - 1. The steps make light run along the bulbs around the meter.
void jackpotMeter(cairo_t* c, const BrandLook& brand, const Words& title, Size size, int step);
void showBulb(cairo_t* c, Point at, double radius, bool bright);  // a bulb in its socket
void meterTitle(cairo_t* c, const Words& title, const Area& at);  // a small plate with a title, for a meter's rim

void playerFigure(cairo_t* c, const Hue& hue, Size size);  // a sign of a person that is legible when it is small
void winnersMedal(cairo_t* c, Size size);
void prizeCup(cairo_t* c, const Tones& metal, Size size);
void portrait(cairo_t* c, const BrandLook& brand, Size size);

}  // namespace art
