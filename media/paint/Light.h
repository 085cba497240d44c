// The lamp that shines on everything, and how a surface answers to it.
#pragma once

#include "media/paint/Layer.h"

namespace art {

struct Light {
    double x = -.42, y = -.66, z = .62;  // to the lamp: upper left, in front
    double backX = .75, backY = .35;     // to the cool light behind things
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
    double depth = 1;  // how high the relief stands
    double ambient = .62, diffuse = .62;
    double gloss = .25, focus = 26;  // strength and sharpness of the highlight
    double rim = .35;                // light from behind
    double shade = .25;              // darkness of slopes that look down
    double bump = 0;                 // relief from the picture's own brightness
    double soft = .6;                // blur of the relief, in units
    const Tones* metal = nullptr;    // a metal's colours; the paint tints them
    double tint = 1;
    double flesh = 0;                // light that sinks in and comes out warm: shades glow instead of turning grey
    double sheer = 0;                // light that goes through: shades are as bright as the rest, and more colourful
};

void lit(Layer& layer, const Matter& matter, const Light& light = {});

// Lights a layer by a relief of one's own, whose heights are in pixels.
void litOver(Layer& layer, Plane heights, const Matter& matter, const Light& light = {});
Plane reliefOf(const Layer& layer, const Matter& matter);

}  // namespace art
