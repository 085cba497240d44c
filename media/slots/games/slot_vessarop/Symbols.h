// Drawings for the slot Ruby Rind Market, which is set at a fruit stall that is lit by bulbs.
#pragma once

#include "media/slots/SlotLook.h"

namespace art::slot_vessarop {

void juicer(Figure& figure, double phase);
void pineapple(Figure& figure, double phase);
void bananas(Figure& figure, double phase);
void melonSlice(Figure& figure, double phase);
void pomegranate(Figure& figure, double phase);
void kiwi(Figure& figure, double phase);
void grapes(Figure& figure, double phase);

void pineappleAlone(Figure& figure, double phase);  // without its name plate
void kingCheers(Figure& figure);                    // at the left of the amount won
void rubiesBurst(Figure& figure);                   // at the right of the amount won

void scene(cairo_t* c, bool freeGames);
void bonusScene(cairo_t* c);
void dressStage(SlotLook& look);  // sets the background of the bonus, and the fruits that the player picks

WinScenery winScenery();

}  // namespace art::slot_vessarop
