// The look of one of the lottery's two screens.
#pragma once

#include "media/paint/Gallery.h"
#include "media/parts/Panels.h"

namespace fourd { struct FourDSkin; }

namespace art {

struct FourDLook {
    Hue panelHue, button, accent;  // hues of panels, of buttons at rest, and of chosen or urgent buttons
    const Tones* metal;
    Drawing scene;                                      // drawn on a field of 960 x 640 units
    std::function<void(cairo_t*, const Area&)> band;    // ornament along the header's lower edge
    std::function<void(cairo_t*, const Area&)> border;  // a border around the board of results
    Hue paper;                                          // hues of forms and lists: light parts, background, lines
    Drawing host;                                       // the host, who looks over the upper edge of the board of results
    std::function<void(Layer&, const Area&)> show;      // fills the space that a short list leaves free
    std::function<void(Layer&)> finish = {};            // changes finished emblems and boards
};

FourDLook studioLook(), mosaicLook();

void numberedBall(Figure&, Point at, double radius, int number);
void glassDrum(Figure&, Point at, double radius, const Tones& metal);  // a drum full of numbered balls

Gallery fourDGallery(const fourd::FourDSkin&);
std::string fourDWords();  // JSON

}  // namespace art
