// Animals who deal, on 220 x 160 units.
#pragma once

#include "media/tables/Croupier.h"

namespace art {

constexpr Point hostsHead{110, 46};
constexpr double hostsRim = 100;  // where the table hides the body

struct AnimalHost {
    Hue cloth;  // of its jacket
    Tones paws;
    Colour cuff;
    void (*head)(Figure&, Luck);                    // around `hostsHead`, some 38 to each side
    void (*dress)(Figure&);                         // on the chest
    // Draws what its raised paw holds until the game is decided; empty: both paws rest.
    std::function<void(Figure&, Point grip)> holds;
};
std::function<void(Figure&, Point grip)> fanOfCards(const Hue& back);

std::function<void(cairo_t* c, Luck luck)> animalDealer(const AnimalHost& who);

// A furry face with its muzzle; `size` is half its width. Draw the ears before it.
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
