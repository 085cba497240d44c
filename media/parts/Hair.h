// Draws hair as a mass of strands with a sheen, and the haircuts that people wear.
#pragma once
#include "media/parts/Faces.h"

namespace art {

// `flow` gives the lines along which the strands run, from one side of the outline to the other. All lines have equally
// many points.
void tresses(Figure& figure, const Shape& outline, const Hue& hair, const std::vector<Line>& flow, double width = 1);

void hairBun(Figure& figure, Point centre, double halfWidth, double halfHeight, const Hue& hair);
// A pony tail, or one side of a moustache.
void hairTail(Figure& figure, const Line& spine, double widthAtRoot, double widthAtTip, const Hue& hair);
// Hair that falls down on both sides of the head.
void looseHair(Figure& figure, const Shape& outline, const Area& within, const Hue& hair);

enum class Haircut { cropped, bob, waves, bun };

struct Hair {
    Hue hue;
    Haircut cut = Haircut::waves;
    double parting = -.3;  // from -1 to 1
};

void hairBehind(Figure& figure, const Face& face, const Hair& hair);  // draw it before neck and shoulders
void hairBefore(Figure& figure, const Face& face, const Hair& hair);  // draw it after the face

namespace hairHue {
constexpr Hue black{0x7a7898, 0x2a2434, 0x0e0a14}, brown{0xc88a58, 0x6a3820, 0x2a120c}, auburn{0xf09a50, 0xa0401c, 0x4a140c},
    blonde{0xfff0b0, 0xe0a84c, 0x8a5420};
}  // namespace hairHue

}  // namespace art
