// The pictures that all running lights need. A game's look determines its lamps, boxes, titles, glows and rules.
#pragma once

#include "media/boards/BoardArt.h"
#include "media/paint/Texts.h"

#include <map>

namespace art {

// The burst of a special round, which comes out of the ring's middle: flames in these colours, and lightning.
struct Burst {
    Tones tones{0xc01c08, 0xff6a14, 0xffc040, 0xfff6d0};
    int   bolts = 0;
};

struct LightLook {
    TableLook                   table;
    std::array<Sketch, 4>       figures;  // each drawn on a field of 100 x 100 units
    Sketch                      housing;  // a lamp without its glass, on 100 x 100 units; the glass has a radius of 39
    std::function<void(Layer&)> scene;    // drawn on a field of 960 x 640 units
    std::function<void(Layer&)> vista;    // scenery above the boxes while players bet, on 960 x 640 units
    Burst                       burst = {};
    // The signs for banker, player and tie that Chinese players see; empty: discs with Chinese characters.
    Sketch                      sideSigns[3] = {};
    std::function<void(Layer&, const Shape& path)> rail = {};  // draws the rail under the lamps; empty: a metal rail
    // Only for games with more to explain in their rules:
    const Texts*                lastStep = nullptr;  // the last step on the page that explains a round
    std::map<std::string_view, Texts> kinds = {};    // the names of special rounds that no other game has
    // Draws all pages of the rules after the first.
    void (*specials)(const RulesPage&, const LightLook&, const boards::BoardSpec&, int number) = nullptr;
};

// The gallery keeps a reference to the look, so the look must outlive the gallery. Each game then adds the pictures
// that only it has.
Gallery lightGallery(const boards::BoardSpec&, const LightLook&);

const Hue& hueOf(char colour);
void lamp(cairo_t* c, const LightLook&, std::string_view symbol, Point middle, double size);
void sideMark(cairo_t* c, const LightLook&, std::size_t side, std::string_view language, Point middle, double size);
void kindTitle(cairo_t* c, const LightLook&, std::string_view kind, std::string_view language, const Area&);
std::string kindName(const LightLook&, std::string_view kind, std::string_view language);
std::string sideName(std::size_t side, std::string_view language);

// A ring of lamps for a game's tile.
void ringOfBulbs(Figure&, Point middle, double rx, double ry, int count, double radius);

void bolt(Layer& light, Point from, Point to, double width, int seed);  // a jagged flash of lightning with branches

// Rays of light around a middle; `seed` makes them uneven.
void starburst(cairo_t* c, Point middle, double radius, int rays, Colour, int seed);

void addBursts(Gallery&, const LightLook&);
void addLightRules(Gallery&, const boards::BoardSpec&, const LightLook&);

}  // namespace art
