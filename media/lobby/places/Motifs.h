// Things that appear in several places: in the scenery of a brand, in its logo, or in the scenery of several brands.
#pragma once

#include "media/paint/Figure.h"

namespace art::motif {

void silkLantern(Figure&, Point middle, double size, Colour);  // lit; `size` is half its width
void thistleHead(Figure&, Point foot, double size, double lean = 0);
void crystal(Figure&, Point foot, double angle, double length, double width, Colour);
void obelisk(Figure&, Point foot, double height, double width, double haze = 0);
void eyedFeather(Figure&, Point quill, double angle, double length, double eye);  // a peacock's feather
void kiteTail(Figure&, const Line&, double size);
// A bulrush in mist. At a `haze` of 1 the mist hides it completely.
void bulrush(Figure&, Point foot, double height, double lean, double haze);
// A lily on its leaf; the leaf reaches `size` to each side.
void waterLily(Figure&, Point middle, double size, bool blooms);

void lionKnocker(Figure&, Point middle, double size);  // `size` is the mane's radius; the ring hangs below
// A raised wing; `side` is -1 for a wing on the left.
void wing(Figure&, Point shoulder, double side, double length, Colour quills, Colour tips);
Shape cloudScroll(Point middle, double halfWidth);
Drawing cloudCurls(Point middle, double halfWidth, Colour);  // the curls of a `cloudScroll`

Line sagging(Point from, Point to, double sag);
void bulbString(Layer&, const Line&, double spacing, double size);

}  // namespace art::motif
