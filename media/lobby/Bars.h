// What frames the lobby: header, footer, value boxes, the jackpot meter and the podium.
#pragma once

#include "media/lobby/BrandLook.h"
#include "media/paint/Words.h"

namespace art {

void headerBar(cairo_t* c, const BrandLook& brand, Size size);
void footerBar(cairo_t* c, const BrandLook& brand, const Words& podium, Size size);
// Of lobbies of stacked pages, with room for the word mark in the middle.
void lowerBar(cairo_t* c, const BrandLook& brand, Size size);
void upperBar(cairo_t* c, const BrandLook& brand, Size size);
void gameBar(cairo_t* c, const BrandLook& brand, Size size);    // above a game; its middle can be stretched
void tableBar(cairo_t* c, const BrandLook& brand, Size size);   // below one, likewise
void separator(cairo_t* c, const BrandLook& brand, Size size);  // upright
void valueBox(cairo_t* c, const BrandLook& brand, double corner, Size size);

constexpr int bulbSteps = 4;
void jackpotMeter(cairo_t* c, const BrandLook& brand, const Words& title, Size size, int step);  // its bulbs chase each other
void showBulb(cairo_t* c, Point at, double radius, bool bright);  // in its socket
void jackpotPlate(cairo_t* c, const Words& title, const Area& at);       // on its rim

void playerFigure(cairo_t* c, const Hue& hue, Size size);  // a sign, legible when it is small
void winnersMedal(cairo_t* c, Size size);
void prizeCup(cairo_t* c, const Tones& metal, Size size);
void portrait(cairo_t* c, const BrandLook& brand, Size size);

}  // namespace art
