// Where a brand's heroes stand: beside its login's form, at the edge of what loads, and where a lobby leaves room.
#pragma once

#include "media/lobby/BrandLook.h"
#include "media/lobby/heroes/heroes.h"

namespace art {

struct Role {
    greeter::Hero* who = nullptr;
    Point foot{};     // in the login
    double zoom = 1;  // there; below 0 it looks the other way
};

struct Cast {
    Role lead, second;   // a second without a foot stands in the lobby only
    Colour line, light;  // around them
};

// One of them as part of another picture.
Drawing starring(greeter::Hero& who, Point foot, double zoom, Colour line = 0x140a1c);

// `foot` is the middle of the ground that it stands on. A zoom below 0 mirrors it.
void enter(Layer& picture, greeter::Hero& who, Point foot, double zoom, Colour line, Colour light = {0, 0});
void enter(Layer& picture, Scene scene, const Cast& cast);
// Up to its ankles in water, with rings around it and its image below.
void wade(Layer& picture, greeter::Hero& who, Point foot, double zoom, Colour line, Colour light);

}  // namespace art
