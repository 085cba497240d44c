// Places a brand's figures ("heroes") in a picture: beside the login's form, at the edges while something loads, and
// where a lobby leaves room.
#pragma once

#include "media/lobby/BrandLook.h"
#include "media/lobby/heroes/heroes.h"

namespace art {

struct Role {
    greeter::DrawHero* who = nullptr;
    Point foot{};     // where the hero stands at the login
    double zoom = 1;  // the hero's size at the login; below 0: mirrored
};

struct Cast {
    Role lead, second;   // if the second hero has no `foot`, it appears only in the lobby
    Colour line, light;  // the colours of the outline, and of the light around the heroes
};

// A hero as a part of another picture.
Drawing heroDrawing(greeter::DrawHero& who, Point foot, double zoom, Colour line = 0x140a1c);

// `foot` is the middle of the ground that the hero stands on. A zoom below 0 mirrors the hero.
void putHero(Layer& picture, greeter::DrawHero& who, Point foot, double zoom, Colour line, Colour light = {0, 0});
void putCast(Layer& picture, Scene scene, const Cast& cast);
// A hero who stands in water up to the ankles, with rings in the water and a reflection below.
void wade(Layer& picture, greeter::DrawHero& who, Point foot, double zoom, Colour line, Colour light);

}  // namespace art
