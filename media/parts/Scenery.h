// Backgrounds: skies, clouds, hills, mist, rays, water, grass. Everything works on a layer in stage units.
#pragma once
#include "media/paint/Figure.h"
#include "media/paint/Noise.h"

namespace art {

struct Lamp {  // the sun or the moon of a scene
    Point at;
    Colour halo;
    double strength = .9;
};

struct Clouds {
    Colour colour;
    double amount = 0;     // 0 none, 1 overcast
    double stretch = 2.8;  // how much wider than high
    double lowest = 400;
    int seed = 9;
};

void sky(Layer& scene, const Tones& downwards, const Lamp& lamp, const Clouds& clouds);
void stars(Layer& scene, int count, double lowest, int seed = 4);
void fullMoon(Layer& scene, Point centre, double radius, Colour light = 0xfffdf0, Colour seas = 0xb4cbe0);

// A chain of hills from edge to edge, filled down to the bottom of the layer.
struct Ridge {
    double y, height;    // middle line, and how far it rises and falls
    double width = 160;  // of one hill
    Colour crest, foot;
    double fade = 90;  // from crest to foot colour
    double roughness = .2;
    int seed = 1;
};

double heightOf(const Ridge& ridge, double x);
void ridge(Layer& scene, const Ridge& ridge);

// Rocks that rise towards both edges and leave the middle free.
struct SideRocks {
    double y, rise;     // foot line in the middle, and how high they stand at the edges
    double free = 160;  // half the width left free
    double width = 70;  // of one crag
    Colour crest, foot;
    int seed = 1;
};

void sideRocks(Layer& scene, const SideRocks& rocks);

// The planes into which rock is broken: bright and dark ones to lay over its colour.
struct Facets {
    double width, ledge;  // of the largest planes: how wide, and at most how high
    Colour light, shade;
    double strength = .6;
    int seed = 2;
};

Layer facets(const Layer& like, const Facets& facets);
void carve(Layer& rock, const Facets& facets);  // breaks all rock on the layer into such planes, along its edge as well

void mist(Layer& scene, double top, double bottom, Colour colour, double strength, int seed = 30);
void rays(Layer& scene, Point lamp, Colour colour, double strength, double reach, int seed = 50);

// Leaves scattered over a round crown; those facing the lamp are light.
void foliage(cairo_t* c, SeededRandom& random, Point centre, double rx, double ry, int leaves, double leafSize,
             Colour dark, Colour light, Point lamp);

struct Grass {
    int blades;
    double y, rise;  // foot line in the middle, and how much higher it is at the edges
    double shortest, longest;
    Colour tip, foot;
    double gap = 0;  // half the width left free in the middle
    int seed = 6;
};

void grass(Layer& scene, const Grass& grass);

// Broken light on water, in a column under the lamp.
void glitter(cairo_t* c, SeededRandom& random, double x, double top, double bottom, double halfWidth, Colour colour,
             int lines = 60);

// Open water from the horizon to the viewer, with the lamp's light on it.
struct Sea {
    double horizon, bottom;
    Colour far, near;
    Point lamp;
    Colour light;
    double strength = 1;  // of the light on the waves
    int seed = 3;
};

void sea(Layer& scene, const Sea& sea);

// Small lights in the air: fireflies, dust, sparks.
void motes(Layer& scene, int count, Point from, Point to, const std::vector<Colour>& colours, double largest = 5,
           int seed = 8);

void glowSpot(cairo_t* c, Point centre, double radius, Colour colour);  // added light

}  // namespace art
