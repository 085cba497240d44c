// Who cheer beside what is won. They are drawn on 300 x 340 units with their outer side at the left.
#pragma once

#include "media/parts/Faces.h"
#include "media/parts/Limbs.h"
#include "media/slots/Symbol.h"

namespace art {

constexpr Size triumphSize{300, 340};

// With the gold's light around it. The one at the right is turned to the middle, too.
// `units`: another measure that the figure is laid out in.
constexpr Area triumphArea{0, 0, triumphSize.w, triumphSize.h};
Drawing winner(std::function<void(Figure&)> draw, Colour line = 0x2a1008, const Area& units = triumphArea);
Drawing companion(std::function<void(Figure&)> draw, Colour line = 0x2a1008, const Area& units = triumphArea);

Tones shades(const Hue& hue);  // from its light to its deep tone

// A picture of the reels, within a larger one.
void stampSymbol(Figure& figure, const SymbolArt& art, Point middle, double zoom, double turn = 0);
// Draws with `pivot` laid on `at`, larger and turned.
void enlarged(Figure& figure, Point pivot, Point at, double zoom, double turn, const std::function<void()>& draw);

// Chest and belly beneath a face, down to `foot`, leaning by so many units.
void trunk(Figure& figure, const Face& face, const Hue& coat, double foot = triumphSize.h, double lean = 0, const Drawing& details = {});

struct Raised {
    Bend bend;
    double width;
    Hue sleeve;
    Colour skin, cuff;
    bool holds = false;  // what stands in its fist, at `grip`
    double thumb = 1;
};
Point grip(const Raised& arm);
void raisedArm(Figure& figure, const Raised& arm);

// A mouth wide open with joy; `half` its width.
void laughingMouth(Figure& figure, Point middle, double half, double open = 1, double turn = 0);
// Large and bright, with lids; `look` moves the iris.
void livelyEye(Figure& figure, Point middle, double radius, Colour iris, Colour lid, Point look = {.2, -.1}, double lowered = .16);

}  // namespace art
