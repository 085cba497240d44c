// The parts from which the promotions' pop-ups and icons are drawn.
#pragma once

#include "media/paint/Figure.h"
#include "media/paint/Words.h"

namespace art::promo {

// The emblem of a promotion, on 400 x 370 units. It moves while the phase goes from 0 to 1, and its last picture leads
// to its first.
using Emblem = void(Figure&, double phase);
inline constexpr Size emblemField{400, 370};
inline constexpr int emblemFrames = 8;

Emblem starWheel, cashWheel, crownWheel, goldPan, redPacket, ticketDrum;

// A person who has won at a promotion. The face lies at 276,44, and the hands are full of gold at both sides.
using Winner = void(Figure&);

Winner starlet, banker, princess, digger, ladyInRed, singer;

struct Look {
    Hue hue, trim;  // the colour of the pop-up's background, and the colour of its ribbons and of the wheel's rim
    Emblem* emblem;
    Winner* winner;
};

void emblem(cairo_t* c, const Look&, int frame, Size);
void icon(cairo_t* c, const Look&, int frame, Size);  // the promotion's emblem on a medal

// Defined in Boards.cpp:
void backdrop(cairo_t* c, const Look&, const Words& heading);
void titleRibbon(cairo_t* c, const Hue&, const Words&, Size);
void noticeBoard(cairo_t* c, const Hue&, const Words&, Size);
void prizeBoard(cairo_t* c, const Look&, const Words&, Size);
void prizeTicket(cairo_t* c, Size);
void tokenPlate(cairo_t* c, const Look&, Size);
void darkPlate(cairo_t* c, const Hue&, Size);
void plainWords(cairo_t* c, const Words&, Point middle, Size room, Colour line);
void glint(cairo_t* c, Point at, double size);

// Defined in PrizeWheel.cpp:
inline constexpr int bulbFrames = 3, hubFrames = 12;
void wheelBack(cairo_t* c, const Look&, Size);
void wheelRim(cairo_t* c, const Look&, int frame, Size);  // includes the pointer
void wheelGlass(cairo_t* c, Size);
void wheelHub(cairo_t* c, const Look&, const Words&, int frame, Size);
void wheelSector(cairo_t* c, Colour, Size);

// Defined in Chest.cpp:
inline constexpr int chestFrames = 12;
void goldChest(cairo_t* c, int frame);  // closed in the first frame; then it opens, and light comes out
void leadChest(cairo_t* c);

}  // namespace art::promo
