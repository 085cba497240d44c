// Draws things that are knitted, felted or sewn.
#pragma once
#include "media/paint/Figure.h"

namespace art {

namespace matter {
constexpr Matter knitted{.depth = .6, .ambient = .72, .diffuse = .56, .gloss = .02, .rim = .55, .bump = 1.5};
constexpr Matter felt{.relief = Relief::bevelled, .edge = 3.4, .depth = .7, .ambient = .76, .diffuse = .48, .gloss = .02, .rim = .4, .shade = .35, .bump = .4};
}  // namespace matter

// Rows of stitches, as details of a painted shape. The rows sag by `bow` at both ends.
Drawing stitches(const Area& over, double size, Colour shade, double bow = 0);
Drawing fuzz(const Area& over, Colour light, int seed = 1);  // the short hairs of felt

void seam(Figure& figure, const Line& line, Colour thread, double length = 5);  // running stitches
void sewnButton(Figure& figure, Point centre, double radius, Colour colour, Colour thread, double turn = 0);
void pompom(Figure& figure, Point centre, double radius, const Hue& wool, int seed = 1);
void yarnBall(Figure& figure, Point centre, double radius, const Hue& wool, double turn = 0);

}  // namespace art
