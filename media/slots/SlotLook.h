// Everything that makes one slot game look different from the next.
#pragma once
#include <array>
#include "media/parts/ReelFrame.h"
#include "media/slots/Symbol.h"

namespace art {

struct SlotLook {
    std::string id;
    std::string notice;   // what the header says in the picture
    Colour base, accent;  // glass and panels; light, glow, particles
    const Tones* metal;
    Light light;
    std::vector<Symbol> symbols;  // scatter, wild, pictures, ranks
    SymbolArt standingWild;       // 150 x 402, where the wild also fills a reel

    std::function<void(cairo_t* c, bool freeGames)> scene;  // 960 x 570
    FrameLook frame;
    std::function<Shape(Point centre, double size)> pattern;         // quiet motif on the reel glass
    std::function<Shape(Point centre, double w, double h)> lineBox;  // outline of a line box

    std::array<std::array<int, 5>, 3> shown;  // which symbols the picture shows
    int winningCells = 3;                     // on the middle row, from the left
};

constexpr double sceneWidth = 960, sceneHeight = 570;

}  // namespace art
