// The prizes that players can win, each standing on a podium.
#pragma once

#include "media/paint/Figure.h"

#include <span>

namespace art {

struct Prize {
    const char *picture, *caption;  // the pictures' names in the pack
    const char* name;
    // Draws the prize on a field of 420 x 380. It stands on the podium at y = 316.
    void (*draw)(Figure&);
};

std::span<const Prize> prizes();

void prizePicture(cairo_t* c, const Prize&, Size size);
void prizeCaption(cairo_t* c, const Prize&, Size size);

// Defined in Gadgets.cpp:
void wristWatch(Figure& p);
void phone(Figure& p);
void camera(Figure& p);
void tablet(Figure& p);
void laptop(Figure& p);
void television(Figure& p);
void headphones(Figure& p);
void console(Figure& p);

// Defined in Journeys.cpp:
void scooter(Figure& p);
void bicycle(Figure& p);
void ticketToGate(Figure& p);
void ticketToPalace(Figure& p);
void ticketToTower(Figure& p);

// Defined in Riches.cpp:
void goldBars(Figure& p);
void cash100(Figure& p);
void cash300(Figure& p);
void cash500(Figure& p);

}  // namespace art
