// Animals that deal, on 220 x 160 units.
#pragma once

#include "media/tables/Croupier.h"

namespace art {

constexpr Point hostsHead{110, 46};
constexpr double hostsRim = 100;  // the height at which the table hides the body

struct AnimalHost {
    Hue cloth;  // colours of the jacket
    Tones paws;
    Colour cuff;
    void (*head)(Figure&, Luck);                    // draws the head around `hostsHead`, some 38 units to each side
    void (*dress)(Figure&);                         // draws clothes on the chest
    // Draws the thing in the raised paw, which the animal holds until the game is decided. Empty: both paws rest.
    std::function<void(Figure&, Point grip)> holds;
};
std::function<void(Figure&, Point grip)> fanOfCards(const Hue& back);

std::function<void(cairo_t* c, Luck luck)> animalDealer(const AnimalHost& who);

// A furry face with a muzzle. `size` is half its width. Draw the ears before it.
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
