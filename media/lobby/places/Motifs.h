// Things that stand both in a brand's place and in its word mark, and what several places share.
#pragma once

#include "media/paint/Figure.h"
#include "media/parts/Hair.h"

namespace art::motif {

void silkLantern(Figure&, Point middle, double size, Colour);  // lit; `size` is half its width
void thistleHead(Figure&, Point foot, double size, double lean = 0);
void crystal(Figure&, Point foot, double way, double length, double width, Colour);
void obelisk(Figure&, Point foot, double height, double width, double haze = 0);
void eyedFeather(Figure&, Point quill, double way, double length, double eye);  // a peacock's
void kiteTail(Figure&, const Line&, double size);

void lionKnocker(Figure&, Point middle, double size);  // of its mane; the ring hangs below
void wing(Figure&, Point shoulder, double way, double length, Colour quills, Colour tips);  // raised; way -1 is left
Shape cloudScroll(Point middle, double halfWidth);
Drawing cloudCurls(Point middle, double halfWidth, Colour);  // its details

// A woman from her neck to her hips, 70 to 170 units below 0,0, as one piece with her arms.
Drawing bust(Colour skin, const Drawing& arms);

// In an evening gown with a belt and jewels of gold: her crown lies 20 below 0,0 and her hem 360.
void lady(Figure&, const Face&, const Hair&, const Hue& gown, const Drawing& arms);

void gentleman(Figure&, const Face&, const Hair&, const Hue& coat);  // in tails, bowing, of the same height

// Under a straw hat, with a full basket: from 20 above 0,0 to 260 below it. `goods` lie around 0,146.
void harvester(cairo_t* c, const Face&, const Hair&, const Hue& shirt, void (*goods)(Figure&));

// A beast that greets the player, in a line and a light of its own: some 250 wide around 0,0, which lies between its eyes.
void guest(Layer&, const std::function<void(Figure&)>& beast, Point at, double zoom, Colour line, Colour light = {0, 0});

Line sagging(Point from, Point to, double sag);
void bulbString(Layer&, const Line&, double spacing, double size);

}  // namespace art::motif
