// Drawings for the slot Thunderjaw Nursery: a dinosaur valley at hatching time.
#pragma once

#include "media/slots/Symbol.h"
#include "media/slots/WinScenery.h"

namespace art::slot_lamberosk {

void egg(Figure& figure, double phase);
void thunderjaw(Figure& figure, double phase);
void platedDinosaur(Figure& figure, double phase);
void hornedDinosaur(Figure& figure, double phase);
void clubTailedDinosaur(Figure& figure, double phase);
void volcano(Figure& figure, double phase);
void giantFern(Figure& figure, double phase);

void thunderjawCheers(Figure& figure);  // shown beside the amount won
void nurseryCheers(Figure& figure);

void hatching(Figure& figure, double t);                                       // the egg is whole at `t` 0; at 1 the young dinosaur has hatched
void speckledEgg(Figure& figure, Point centre, double size, double turn = 0);  // 96 units high at size 1
void thunderjawHead(Figure& figure, Point at, double size, double gape);       // facing left, 110 units long at size 1
void frond(Figure& figure, const Line& stem, double width, Colour colour);
void bone(Figure& figure, Point from, Point to, double width);

void scene(cairo_t* c, bool volcanoGlow);

WinScenery winScenery();

}  // namespace art::slot_lamberosk
