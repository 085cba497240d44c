// Two of the masked acrobats: he leaps with both blades, she lets her stars fly.
#include "media/parts/Cheering.h"
#include "media/slots/games/slot_emberlund/Symbols.h"

namespace art::slot_emberlund {

static std::function<void(Figure&, Point)> blade(Point tip) {
    return [tip](Figure& figure, Point grip) { longSword(figure, grip - tip * .17, grip + tip); };
}

void leapingNinja(Figure& figure) {
    fighter(figure, {.body = {.face = {.centre = {82, 112}, .size = 21, .skin = 0xe8ac7c, .man = true, .turn = .35}, .hips = {-.3, 4.3}, .build = 1.08},
                     .suit = nightSuit, .scarf = 0xf02430,
                     .feet = {Stride{-1, {-2.2, 10.4}, 2.4}, Stride{1, {2.7, 9.6}, .5}},
                     .behind = {{.side = -1, .hand = {-2.2, -3.3}, .grasp = Grasp::closed}, blade({44, -84})},
                     .before = {{.side = 1, .hand = {3.1, .6}, .grasp = Grasp::closed}, blade({16, -96})}});
}

void juggler(Figure& figure) {
    constexpr Hue plum{0xd8a0ff, 0x7030b8, 0x2c0c58};
    fighter(figure, {.body = {.face = {.centre = {216, 124}, .size = 21, .skin = 0xe8ac7c, .turn = -.35}, .hips = {.3, 4.3}},
                     .suit = plum, .scarf = 0x40e0d0,
                     .feet = {Stride{-1, {-2.5, 9.6}, 2.6}, Stride{1, {1.8, 10.4}, .6}},
                     .behind = {{.side = 1, .hand = {2.6, -3}}}, .before = {{.side = -1, .hand = {-2.9, -1.2}}}});
    for (const auto& [at, size, turn] : {std::tuple{Point{146, 66}, .3, .3}, {{204, 30}, .36, .9}, {{266, 40}, .28, .1}})
        pasted(figure, {150, 134}, at, size, [turn](Figure& blade) { spinningStar(blade, turn); });
}

}  // namespace art::slot_emberlund
