// Who keeps the player company in the corner of a cloth. All reach 50 units aside and down from their middle, and 112 up.
#pragma once

#include "media/parts/BeastHead.h"

namespace art::roulette {

constexpr Vec companionsHead{6, -34, 8};

// A croupier on its hind legs, in a waistcoat; its head goes to `companionsHead`.
struct Attendant {
    Colour coat, waistcoat, tie;
    Vec left{-35, -66, 22}, right{24, 13, 26};  // its paws
    Vec leftFoot{-13, 42, 12}, rightFoot{23, 42, 12};
    Colour apron{0, 0};
};
void attendant(Sculpture& sculpture, const Attendant& who);

// A cat who serves there. Its raised paw holds what lies at `catsTreasure`.
struct CroupierCat {
    Colour coat, mask, iris, waistcoat, tie;
    Drawing markings = {};  // on its face, in half widths of the head
    double wink = 0;
};
constexpr Vec catsTreasure{-35, -88, 24};
void croupierCat(Sculpture& sculpture, const CroupierCat& cat);

void standing(cairo_t* c, const Sculpture& companion, Colour outline = {0x1c0a08, .9});

}  // namespace art::roulette
