// Things that stand both in a brand's place and in its word mark, and what several places share.
#pragma once

#include "media/paint/Figure.h"

namespace art::motif {

void silkLantern(Figure&, Point middle, double size, Colour);  // lit; `size` is half its width
void thistleHead(Figure&, Point foot, double size, double lean = 0);
void crystal(Figure&, Point foot, double way, double length, double width, Colour);
void obelisk(Figure&, Point foot, double height, double width, double haze = 0);
void eyedFeather(Figure&, Point quill, double way, double length, double eye);  // a peacock's
void kiteTail(Figure&, const Line&, double size);
void bulrush(Figure&, Point foot, double height, double lean, double haze);  // 1 is hidden in mist
void waterLily(Figure&, Point middle, double size, bool blooms);            // on its leaf, `size` wide to each side

void lionKnocker(Figure&, Point middle, double size);  // of its mane; the ring hangs below
void wing(Figure&, Point shoulder, double way, double length, Colour quills, Colour tips);  // raised; way -1 is left
Shape cloudScroll(Point middle, double halfWidth);
Drawing cloudCurls(Point middle, double halfWidth, Colour);  // its details

Line sagging(Point from, Point to, double sag);
void bulbString(Layer&, const Line&, double spacing, double size);

}  // namespace art::motif
