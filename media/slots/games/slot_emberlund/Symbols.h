// Drawings for the slot Emberroof Shadows: masked acrobats on the roofs of a sleeping town.
#pragma once

#include <array>

#include "media/parts/Strides.h"
#include "media/slots/SlotLook.h"

namespace art::slot_emberlund {

constexpr Hue nightSuit{0x687090, 0x30344c, 0x12121e};

void smokeBall(Figure& figure, double phase);
void redScarf(Figure& figure, double phase);
void crossedSwords(Figure& figure, double phase);
void throwingStar(Figure& figure, double phase);
void squareHoledCoin(Figure& figure, double phase);

// Ninjas, each as large as a symbol.
void crouchingNinja(Figure& figure, const Hue& suit, Colour scarf, double phase);
void craneNinja(Figure& figure, const Hue& suit, Colour scarf, double phase);
void peepingNinja(Figure& figure, const Hue& suit, Colour scarf, double phase);
void throwingNinja(Figure& figure, const Hue& suit, Colour scarf, double phase);

void spinningStar(Figure& figure, double turn);
void smokeBurst(Figure& figure, double t);

struct Arm {
    ArmPose pose;
    std::function<void(Figure& figure, Point grip)> held = {};
};
struct Fighter {
    Actor body;
    Hue suit;
    Colour scarf;
    double phase = 0;
    std::array<Stride, 2> feet;
    Arm behind, before;  // one arm behind the trunk, one before it
};
void fighter(Figure& figure, const Fighter& who);
void longSword(Figure& figure, Point pommel, Point tip);

// A house with its ridge at `top`, and lit paper windows beneath the eaves.
void house(Figure& figure, double left, double right, double top, double high, Colour tiles);
void scene(cairo_t* c, bool freeGames);
void mapleBoughs(Layer& scene, bool aglow);
void bonusScene(cairo_t* c);  // the roofs on which the ninjas wait
void paperDoor(cairo_t* c, Size size);  // the left half of the door

void leapingNinja(Figure& figure);
void juggler(Figure& figure);

WinScenery winScenery();

}  // namespace art::slot_emberlund
