// Drawings of fruit that the slot's symbols, background and tile share.
#pragma once

#include "media/paint/Figure.h"

namespace art::slot_vessarop {

constexpr Matter rind{.depth = .85, .ambient = .72, .diffuse = .58, .gloss = .55, .focus = 16, .rim = .7, .bump = .7};
constexpr Matter pulp{.relief = Relief::bevelled, .edge = 3, .depth = .5, .ambient = .9, .diffuse = .4, .gloss = .4, .bump = .9};

enum class FruitKind { orange, apple, lime, lemon, plum };

void fruit(Figure& figure, FruitKind sort, Point at, double radius, double turn);
void crown(Figure& figure, Point foot, double width, double tilt = 0);
void pomegranateTop(Figure& figure, double burst);  // on 150 x 134 units
void splitPomegranate(Figure& figure, Point centre, double radius, double gape);  // without its calyx
void flyingDrop(Figure& figure, Point head, double angle, double size, Colour juice);

}  // namespace art::slot_vessarop
