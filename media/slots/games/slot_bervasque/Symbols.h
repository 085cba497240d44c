// Drawings for the slot Lotus Mirror Pool: the animals and plants of a still pool.
#pragma once

#include "media/slots/SlotLook.h"

namespace art::slot_bervasque {

void whiteLotus(Figure& figure, double phase);
void pinkLotus(Figure& figure, double phase);
void redCarp(Figure& figure, double phase);
void egret(Figure& figure, double phase);
void dragonfly(Figure& figure, double phase);
void candleBoat(Figure& figure, double phase);
void padUmbrella(Figure& figure, double phase);

// A lotus, `size` units high. It is a bud while `open` is 0.
void lotus(Figure& figure, Point foot, double size, Colour tips, double open);
void lilyPad(Figure& figure, Point middle, double radius, double flatness, double notch = 1.2);
void bonusScene(cairo_t* c);
void dressStage(SlotLook& look);  // sets the scene and the covers of the bonus stage

constexpr Colour lotusPink = 0xf8388c;

void scene(cairo_t* c, bool freeGames);

void leapingCarp(Figure& figure);
void proudEgret(Figure& figure);

WinScenery winScenery();

}  // namespace art::slot_bervasque
