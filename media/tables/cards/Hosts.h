// Animals who deal, behind the table that `tableTop` draws.
#pragma once

#include "media/tables/Croupier.h"

namespace art {

struct AnimalHost {
    Hue cloth;  // of its jacket
    Tones paws;
    Colour cuff;
    void (*head)(Figure&, Luck);   // around `hostsHead`, some 38 to each side
    void (*dress)(Figure&) = nullptr;  // on the chest, above 100
    Hue back;                      // of the cards in its paw
};
constexpr Point hostsHead{110, 46};

std::function<void(cairo_t* c, Luck luck)> animalDealer(const AnimalHost& who);

// A furry face with its muzzle; `size` is half its width. Ears come before it.
struct Muzzle {
    Point middle;
    double size;
    Tones coat;
    Colour iris, nose;
    Drawing markings = [](cairo_t*) {};
};
void furryFace(Figure& figure, const Muzzle& face, Luck luck);

void hostsEyes(Figure& figure, Point middle, double apart, double radius, Colour iris, Colour lid, Luck luck);

}  // namespace art
