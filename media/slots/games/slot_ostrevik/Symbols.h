// Drawings for the slot Lute Garden Gifts, in which Undravel gets presents in a garden.
#pragma once

#include "media/slots/SlotLook.h"

namespace art::slot_ostrevik {

void hobrenn(Figure& figure, double phase);
void wildGift(Figure& figure, double phase);
void undravel(Figure& figure, double phase);
void moonPearl(Figure& figure, double phase);
void lutePlayer(Figure& figure, double phase);
void redBow(Figure& figure, double phase);
void lute(Figure& figure, double phase);
void inkScroll(Figure& figure, double phase);
void spinningWheel(Figure& figure, double phase);
void silkFan(Figure& figure, double phase);
void latticeWindow(Figure& figure, double phase);
void jadeComb(Figure& figure, double phase);
void greenCup(Figure& figure, double phase);
void bronzeMirror(Figure& figure, double phase);

// A gift box without a name plate; `open` runs from 0 to 1.
void giftBox(Figure& figure, Colour paper, double rattle, double open, int kind = 0);
void undravelAlone(Figure& figure, double phase);                              // Undravel without her name plate
void butterfly(Figure& figure, Point centre, double size, double beat);
void lantern(Figure& figure, Point hook, double cord, double radius, double sway);
void festiveScene(cairo_t* c);  // 960 x 640
void giftTree(cairo_t* c);  // where the seven gift boxes hang or stand
void bonusScene(cairo_t* c);  // where Undravel waits for her gift
void scene(cairo_t* c, bool freeGames);

void gladMusician(Figure& figure);  // on 300 x 480 units, down to her feet
void setCheeringFigures(SlotLook& look);  // sets the figures that cheer beside the amount won
WinScenery winScenery();

}  // namespace art::slot_ostrevik
