// Animals that deal the cards, on 220 x 160 units.
#pragma once

#include "media/tables/TablePerson.h"

namespace art {

constexpr Point hostsHead{110, 46};
constexpr double hostsRim = 100;  // the height at which the table hides the body

struct AnimalHost {
    Hue cloth;  // colours of the jacket
    Tones paws;
    Colour cuff;
    void (*head)(Figure&, Luck);                    // draws the head around `hostsHead`, about 38 units to each side
    void (*dress)(Figure&);                         // draws clothes on the chest
    // Draws the thing that the animal holds in its raised paw until the game is decided. Empty: both paws rest on the
    // table.
    std::function<void(Figure&, Point grip)> holds;
};
std::function<void(Figure&, Point grip)> fanOfCards(const Hue& back);

std::function<void(cairo_t* c, Luck luck)> animalDealer(const AnimalHost& who);

// A furry face with a muzzle. `size` is half its width. The ears must be drawn before it.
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
