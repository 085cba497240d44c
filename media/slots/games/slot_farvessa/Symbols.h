// Drawings for the slot Tigerglove Arena: the champion, a tiger, and the gear of a boxing ring.
#pragma once

#include "media/slots/SlotLook.h"

namespace art::slot_farvessa {

void tigerHead(Figure& figure, double phase);
void roaringTiger(Figure& figure, double phase);
struct Boxer {
    Point at{75, 100};  // the boxer's throat
    double zoom = 1, phase = 0, punch = 0;
    bool lifted = false;  // the boxer lifts the belt over his head
};
void boxer(Figure& figure, const Boxer& how);
void championsHead(Figure& figure, double phase);  // with his gloves, in one cell
void boxerOnGuard(Figure& figure, double phase);
void boxerPunching(Figure& figure, double phase);

void boxingGlove(Figure& figure, Point middle, double size, double turn, Colour hide);
void championsBelt(Figure& figure, double phase);
void redGlove(Figure& figure, double phase);
void ringBell(Figure& figure, double phase);
void skippingRope(Figure& figure, double phase);
void waterBottle(Figure& figure, double phase);

void crowd(Layer& scene, bool finals);
void scene(cairo_t* under, bool freeGames);

void punchingTiger(Figure& figure);
void championCheers(Figure& figure);

WinScenery winScenery();

}  // namespace art::slot_farvessa
