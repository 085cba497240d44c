// Drawings for the slot Squall and Squid: a small trawler against a large squid.
#pragma once

#include "media/slots/Symbol.h"
#include "media/slots/WinScenery.h"

namespace art::slot_delvarosk {

void captain(Figure& figure, double phase);
void squid(Figure& figure, double phase);
void trawler(Figure& figure, double phase);
void lighthouse(Figure& figure, double phase);
void crab(Figure& figure, double phase);
void tuna(Figure& figure, double phase);
void compass(Figure& figure, double phase);
void coiledRope(Figure& figure, double phase);
void boots(Figure& figure, double phase);
void lifeRing(Figure& figure, double phase);
void boatHook(Figure& figure, double phase);
void baitTin(Figure& figure, double phase);

void rope(Figure& figure, const Line& line, double width, Colour colour = 0xe8c078);
void tentacle(Figure& figure, const Line& line, double width);
void squidHead(Figure& figure, Point eyes, double size, double closed, double frown = 1);  // `frown` -1: friendly
void boat(Figure& figure, Point waterline, double size, double roll);                      // 130 units long at size 1
void beacon(Figure& figure, Point foot, double size);                                      // 112 units high at size 1
void buoyRing(Figure& figure, Point centre, double radius, double turn);

void net(cairo_t* c, Size size, double lowered);  // `lowered` from 0, out of sight, to 1, over the whole height
void scene(cairo_t* c, bool storm);

void squidWithItsCatch(Figure& figure);
void laughingCaptain(Figure& figure);

WinScenery winScenery();

}  // namespace art::slot_delvarosk
