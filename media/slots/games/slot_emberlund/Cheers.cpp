// The figures that cheer beside the amount won: two ninjas. One leaps with two blades, the other one throws stars.
#include "media/parts/Cheering.h"
#include "media/slots/games/slot_emberlund/Symbols.h"

namespace art::slot_emberlund {

// Returns a drawer for a sword held at the grip. The hilt reaches back by .17 of the blade: for a
// tip at 62,-66 it ends about 10.5 to the left and 11.2 below the hand. The tip is copied, since
// the drawer runs after this call has returned.
static std::function<void(Figure&, Point)> blade(Point tip) {
    return [tip](Figure& figure, Point grip) { longSword(figure, grip - tip * .17, grip + tip); };
}

void leapingNinja(Figure& figure) {
    fighter(figure, {.body = {.face = {.centre = {82, 112}, .size = 21, .skin = 0xe8ac7c, .man = true, .turn = .35}, .hips = {-.3, 4.3}, .build = 1.08},
                     .suit = nightSuit, .scarf = 0xf02430,
                     .feet = {Stride{-1, {-2.2, 10.4}, 2.4}, Stride{1, {2.7, 9.6}, .5}},
                     .behind = {{.side = -1, .hand = {-2.2, -3.3}, .grasp = Grasp::closed}, blade({62, -66})},
                     .before = {{.side = 1, .hand = {3.1, .6}, .grasp = Grasp::closed}, blade({16, -96})}});
}

void juggler(Figure& figure) {
    constexpr Hue plum{0xd8a0ff, 0x7030b8, 0x2c0c58};
    // Makes a drawer for a throwing star at an offset from the hand. The inner lambdas copy their
    // values for the same reason as in blade.
    const auto star = [](Point at, double size, double turn) {
        return [=](Figure& figure, Point grip) { pasted(figure, {150, 134}, grip + at, size, [=](Figure& blade) { spinningStar(blade, turn); }); };
    };
    fighter(figure, {.body = {.face = {.centre = {204, 128}, .size = 21, .skin = 0xe8ac7c, .turn = -.42}, .tilt = -.12, .hips = {1.5, 4}, .shoulderDrop = -.2,
                              .spineBow = .3},
                     .suit = plum, .scarf = 0x40e0d0,
                     .feet = {Stride{-1, {-3.6, 10}, pi}, Stride{1, {5.4, 10.6}, .3}},
                     .behind = {{.side = 1, .hand = {3, -2.3}, .grasp = Grasp::closed}, star({4, -16}, .36, .5)},
                     .before = {{.side = -1, .hand = {-4, -.4}, .turn = -.3}}});
    // The star in the air belongs to no hand, so it is drawn directly at a fixed place, after the
    // fighter and thus over him.
    star({0, 0}, .38, .9)(figure, {117, 130});
}

}  // namespace art::slot_emberlund
