// Draws backgrounds: skies, clouds, hills, mist, rays, water, grass. All functions draw on a layer in stage units.
#pragma once
#include "media/paint/Figure.h"
#include "media/paint/Noise.h"

namespace art {

struct SunOrMoon {
    Point at;
    Colour halo;
    double strength = .9;
};

struct Clouds {
    Colour colour;
    double amount = 0;     // 0 is a clear sky, 1 an overcast one
    double stretch = 2.8;  // how much wider clouds are than high
    double lowest = 400;
    int seed = 9;
};

void sky(Layer& scene, const Tones& downwards, const SunOrMoon& lamp, const Clouds& clouds);
void stars(Layer& scene, int count, double lowest, int seed = 4);
void fullMoon(Layer& scene, Point centre, double radius, Colour light = 0xfffdf0, Colour seas = 0xb4cbe0);

// A chain of hills from edge to edge, filled down to the bottom of the layer.
struct Ridge {
    double y, height;    // height of the crest's middle line, and how far the crest rises and falls
    double width = 160;  // width of one hill
    Colour crest, foot;
    double fade = 90;  // over what height `crest` fades to `foot`
    double roughness = .2;
    int seed = 1;
};

double heightOf(const Ridge& ridge, double x);
void ridge(Layer& scene, const Ridge& ridge);

// Rocks that rise towards both edges of the picture and leave the middle free.
struct SideRocks {
    double y, rise;     // height of the rocks' foot in the middle, and how high the rocks are at the edges
    double free = 160;  // half the width that stays free
    double width = 70;  // width of one crag
    Colour crest, foot;
    int seed = 1;
};

void sideRocks(Layer& scene, const SideRocks& rocks);

// The flat faces of broken rock: bright and dark ones, which are drawn over the rock's colour.
struct Facets {
    double width, ledge;  // of the largest faces: width, and greatest height
    Colour light, shade;
    double strength = .6;
    int seed = 2;
};

Layer facets(const Layer& like, const Facets& facets);
void carve(Layer& rock, const Facets& facets);  // breaks all rock on the layer into such faces, along its edge as well

void mist(Layer& scene, double top, double bottom, Colour colour, double strength, int seed = 30);
void rays(Layer& scene, Point lamp, Colour colour, double strength, double reach, int seed = 50);

// Leaves in a round crown. Those that face the lamp are bright.
void foliage(cairo_t* c, SeededRandom& random, Point centre, double rx, double ry, int leaves, double leafSize,
             Colour dark, Colour light, Point lamp);

struct Grass {
    int blades;
    double y, rise;  // height of the grass's foot in the middle, and how much higher it lies at the edges
    double shortest, longest;
    Colour tip, foot;
    double gap = 0;  // half the width that stays free in the middle
    int seed = 6;
};

void grass(Layer& scene, const Grass& grass);

// The lamp's broken reflection on water, in a column beneath the lamp.
void glitter(cairo_t* c, SeededRandom& random, double x, double top, double bottom, double halfWidth, Colour colour,
             int lines = 60);

// Open water from the horizon to the viewer, with the lamp's light on it.
struct Sea {
    double horizon, bottom;
    Colour far, near;
    Point lamp;
    Colour light;
    double strength = 1;  // strength of the light on the waves
    int seed = 3;
};

void sea(Layer& scene, const Sea& sea);

// Small lights in the air: fireflies, dust, sparks.
void motes(Layer& scene, int count, Point from, Point to, const std::vector<Colour>& colours, double largest = 5,
           int seed = 8);

void glowSpot(cairo_t* c, Point centre, double radius, Colour colour);  // adds light to the colours below

}  // namespace art
