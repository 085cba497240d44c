// Things that appear both in a brand's place and in its word mark, and things that several places share.
#pragma once

#include "media/paint/Figure.h"

namespace art::motif {

void silkLantern(Figure&, Point middle, double size, Colour);  // lit; `size` is half its width
void thistleHead(Figure&, Point foot, double size, double lean = 0);
void crystal(Figure&, Point foot, double way, double length, double width, Colour);
void obelisk(Figure&, Point foot, double height, double width, double haze = 0);
void eyedFeather(Figure&, Point quill, double way, double length, double eye);  // a peacock's feather
void kiteTail(Figure&, const Line&, double size);
// At a `haze` of 1 mist hides it completely.
void bulrush(Figure&, Point foot, double height, double lean, double haze);
void waterLily(Figure&, Point middle, double size, bool blooms);            // on its leaf, `size` wide to each side

void lionKnocker(Figure&, Point middle, double size);  // `size` is the mane's radius; the ring hangs below
// A raised wing; `way` -1 is left.
void wing(Figure&, Point shoulder, double way, double length, Colour quills, Colour tips);
Shape cloudScroll(Point middle, double halfWidth);
Drawing cloudCurls(Point middle, double halfWidth, Colour);  // the curls of a `cloudScroll`

Line sagging(Point from, Point to, double sag);
void bulbString(Layer&, const Line&, double spacing, double size);

}  // namespace art::motif
