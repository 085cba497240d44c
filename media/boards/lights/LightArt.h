// What all running lights are made of: lamps, boxes, titles, glows and rules, from a game's look.
#pragma once

#include "media/boards/BoardArt.h"
#include "media/paint/Texts.h"

#include <map>

namespace art {

// What bursts out of the middle in a special round: tongues of these colours, and bolts that leap from them.
struct Force {
    Tones tones{0xc01c08, 0xff6a14, 0xffc040, 0xfff6d0};
    int   bolts = 0;
};

struct LightLook {
    TableLook             table;
    std::array<Sketch, 4> figures;  // each on 100 x 100 units
    Sketch                housing;  // of a lamp, on 100 x 100 units; the glass fills a radius of 39
    std::function<void(Layer&)> scene;  // on 960 x 640 units
    std::function<void(Layer&)> vista;  // above the boxes while bets are placed, on 960 x 640 units
    Force                 force = {};
    Sketch                sideSigns[3] = {};  // on the Chinese marks of banker, player and tie
    std::function<void(Layer&, const Shape& way)> rail = {};  // draws the rail under the lamps; empty: one of metal
    // For games whose rules have more to explain:
    const Texts*          lastStep = nullptr;  // of the page that explains a round
    std::map<std::string_view, Texts> kinds = {};  // the names of special rounds that no other game has
    void (*specials)(const RulesPage&, const LightLook&, const boards::BoardSpec&, int number) = nullptr;  // draws all pages after the first
};

// The look must outlive the gallery. The game itself adds pictures that only its own scene needs.
Gallery lightGallery(const boards::BoardSpec&, const LightLook&);

const Hue& hueOf(char colour);
void lamp(cairo_t* c, const LightLook&, std::string_view symbol, Point middle, double size);
void sideMark(cairo_t* c, const LightLook&, std::size_t side, std::string_view language, Point middle, double size);
void kindTitle(cairo_t* c, const LightLook&, std::string_view kind, std::string_view language, const Area&);
std::string kindName(const LightLook&, std::string_view kind, std::string_view language);
std::string sideName(std::size_t side, std::string_view language);

// For tiles: lamps of plain light on an oval.
void ringOfBulbs(Figure&, Point middle, double rx, double ry, int count, double radius);

void bolt(Layer& light, Point from, Point to, double width, int seed);  // jagged, with branches

// Petals of light round a middle; `seed` makes them uneven.
void starburst(cairo_t* c, Point middle, double radius, int rays, Colour, int seed);

void addBursts(Gallery&, const LightLook&);
void addLightRules(Gallery&, const boards::BoardSpec&, const LightLook&);

}  // namespace art
