// What makes one of the lottery's screens look different from the other.
#pragma once

#include "media/paint/Gallery.h"
#include "media/parts/Panels.h"

namespace fourd { struct FourDSkin; }

namespace art {

struct FourDLook {
    Hue glass, button, accent;  // of panels; of buttons at rest; of those that are chosen or urgent
    const Tones* metal;
    Drawing scene;                                        // on 960 x 640 units
    std::function<void(cairo_t*, const Area&)> band;      // ornament along the header's lower edge
    std::function<void(cairo_t*, const Area&)> border;    // of the board of results
    Hue paper;                                            // of forms and lists: its light, its own colour, its lines
    Drawing host;                                         // who looks over the board of results
    std::function<void(Layer&, const Area&)> show;        // fills what a short list leaves free
    std::function<void(Layer&)> finish = {};              // changes each finished emblem
};

FourDLook studioLook(), mosaicLook();

void numberedBall(Figure&, Point at, double radius, int number);
void glassDrum(Figure&, Point at, double radius, const Tones& metal);  // full of numbered balls

Gallery fourDGallery(const fourd::FourDSkin&);
std::string fourDWords();  // JSON

}  // namespace art
