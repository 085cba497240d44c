// Where a brand's heroes stand: beside its login's form, at the edge of what loads, and where a lobby leaves room.
#pragma once

#include "media/lobby/BrandLook.h"
#include "media/lobby/heroes/heroes.h"

namespace art {

struct Role {
    greeter::Hero* who = nullptr;
    Point foot{};     // where he stands at the login
    double zoom = 1;  // how large he is at the login; below 0: mirrored
};

struct Cast {
    Role lead, second;   // if the second has no `foot`, he appears only in the lobby
    Colour line, light;  // the colours of the line and of the light around them
};

// A hero as a part of another picture.
Drawing starring(greeter::Hero& who, Point foot, double zoom, Colour line = 0x140a1c);

// `foot` is the middle of the ground that the hero stands on. A zoom below 0 mirrors him.
void enter(Layer& picture, greeter::Hero& who, Point foot, double zoom, Colour line, Colour light = {0, 0});
void enter(Layer& picture, Scene scene, const Cast& cast);
// A hero up to the ankles in water, with rings around him and his reflection below.
void wade(Layer& picture, greeter::Hero& who, Point foot, double zoom, Colour line, Colour light);

}  // namespace art
