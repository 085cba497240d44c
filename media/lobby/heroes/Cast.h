// Where a brand's heroes stand: beside its login's form, and at the edge of what loads.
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
    Role lead;
    Colour line, light;  // of their shades, and of the scene
    Role second = {};
};

// One of them as part of another picture.
Drawing starring(greeter::Hero& who, Point foot, double zoom, Colour line = 0x140a1c);

// A bright rim where the scene's light comes from, -1 is the left; the other side lies in the sky's shade.
void standInLight(Layer& thing, double side, Colour light, Colour shade, double rim = 3);

// `foot` is the middle of the ground that it stands on. A zoom below 0 mirrors it. Without a side, the light is in the middle.
void enter(cairo_t* picture, greeter::Hero& who, Point foot, double zoom, Colour line, Colour light = {0, 0}, double side = 0);
void enter(Layer& picture, Scene scene, const Cast& cast);

}  // namespace art
