// Drawings for the slot Bullfrog Ballroom: a marsh where frogs hold their ball.
#pragma once

#include "media/slots/SlotLook.h"

namespace art::slot_fennoric {

void fireflyLantern(Figure& figure, double phase);
void tubaPlayer(Figure& figure, double phase);
void singingHeron(Figure& figure, double phase);
void cricket(Figure& figure, double phase);
void dragonfly(Figure& figure, double phase);
void lilyDrum(Figure& figure, double phase);
void microphone(Figure& figure, double phase);

void bullfrog(Figure& figure, double phase);  // with his tuba, without his name plate
void frogsHead(Figure& figure, Point mouth, double size, double puff, double blink = 0);  // 80 units wide at size 1
void bulrush(Figure& figure, Point foot, Point tip, double width);
Shape lilyPad(Point centre, double rx, double ry);
void scene(cairo_t* c, bool freeGames);

void bandmaster(Figure& figure);
void diva(Figure& figure);

WinScenery winScenery();

}  // namespace art::slot_fennoric
