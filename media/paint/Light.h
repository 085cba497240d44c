// The lamp that lights all drawings, and the properties of a material that decide how it reflects the light.
#pragma once

#include "media/paint/Layer.h"

namespace art {

struct Light {
    double x = -.42, y = -.66, z = .62;  // the direction of the lamp: upper left, in front
    double backX = .75, backY = .35;     // the direction of the cool light behind things
    Colour key = 0xfff6e2, sky = 0xc2d2ff, ground = 0x9a7c98, rim = 0x9fe8ff;
};

enum class Relief {
    puffed,     // rounded all over
    bevelled,   // flat, with a round edge
    chiselled,  // flat, with a sharp slope
    flat,
};

struct Matter {
    Relief relief = Relief::puffed;
    double edge = 4;   // width of a bevel, in units
    double depth = 1;  // the height of the relief
    double ambient = .62, diffuse = .62;
    double gloss = .25, focus = 26;  // strength and sharpness of the highlight
    double rim = .35;                // strength of the light from behind
    double shade = .25;              // darkness of slopes that face down
    double bump = 0;                 // strength of the relief that comes from the picture's own brightness
    double soft = .6;                // how far the relief is blurred, in units
    const Tones* metal = nullptr;    // the colours of a metal; the paint tints them
    double tint = 1;
    // How far light enters the surface, as in skin: shades glow warmly instead of turning grey.
    double flesh = 0;
    // How much light shines through, as in a leaf: shades stay bright, and are more colourful.
    double sheer = 0;
};

void illuminate(Layer& layer, const Matter& matter, const Light& light = {});

// Lights a layer as if its surface had the given heights, which are in pixels.
void illuminateRelief(Layer& layer, Plane heights, const Matter& matter, const Light& light = {});
Plane reliefOf(const Layer& layer, const Matter& matter);

}  // namespace art
