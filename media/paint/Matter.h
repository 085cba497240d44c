// A list of materials, which differ in how they reflect light. For a part with special needs, copy a material and
// change a field.
#pragma once

#include "media/paint/Light.h"

namespace art::matter {

constexpr Matter fur{.depth = .55, .ambient = .70, .diffuse = .58, .gloss = .04, .rim = .6, .bump = .9};
constexpr Matter hide{
    // Thick skin of animals.
    .depth = .7, .ambient = .64, .diffuse = .62, .gloss = .10, .focus = 10, .rim = .8, .bump = .8};
constexpr Matter skin{.depth = .5,
                      .ambient = .7,
                      .diffuse = .42,
                      .gloss = .1,
                      .focus = 9,
                      .rim = .5,
                      .shade = .2,
                      .soft = 1.3,
                      .flesh = .9};  // human skin
constexpr Matter feather{
    .depth = .6, .ambient = .66, .diffuse = .60, .gloss = .08, .focus = 12, .rim = .8, .bump = 1.6};
constexpr Matter petal{.depth = .55,
                       .ambient = .72,
                       .diffuse = .58,
                       .focus = 12,
                       .rim = .75,
                       .shade = .35,
                       .bump = .9,
                       .sheer = .5};
constexpr Matter leaf{.depth = .7, .gloss = .35, .focus = 18, .rim = .5, .bump = 1.2, .sheer = .4};
constexpr Matter cloth{.depth = .6, .ambient = .66, .diffuse = .60, .gloss = .05, .focus = 8, .rim = .5, .bump = .7};
constexpr Matter silk{.depth = .6, .ambient = .66, .diffuse = .60, .gloss = .45, .focus = 9, .rim = .8, .bump = 1.1};
constexpr Matter wood{.depth = .7, .gloss = .14, .focus = 12, .rim = .5, .bump = 1.6};
constexpr Matter horn{.depth = .9, .ambient = .66, .gloss = .40, .focus = 16, .rim = .8, .bump = 1.4};
constexpr Matter stone{.relief = Relief::bevelled,
                       .depth = .8,
                       .ambient = .64,
                       .diffuse = .66,
                       .gloss = .10,
                       .focus = 10,
                       .rim = .5,
                       .bump = 1.8};
constexpr Matter paper{
    .relief = Relief::bevelled, .edge = 1.5, .depth = .5, .ambient = .80, .diffuse = .46, .gloss = .05};
constexpr Matter wax{.depth = .8, .ambient = .74, .diffuse = .52, .gloss = .60, .focus = 14, .rim = .5, .sheer = .3};
constexpr Matter porcelain{.depth = .80, .ambient = .80, .diffuse = .48, .gloss = .80, .rim = .5, .sheer = .2};
constexpr Matter lacquered{
    .depth = .80, .ambient = .78, .diffuse = .55, .gloss = .80, .focus = 24, .rim = .9};  // for round toys
constexpr Matter pearl{.ambient = .84, .diffuse = .45, .gloss = .90, .focus = 22, .rim = .8, .sheer = .3};
constexpr Matter enamel{.depth = .5, .ambient = .82, .diffuse = .50, .gloss = .55, .focus = 18, .rim = .8};
constexpr Matter glass{.depth = .7, .ambient = .84, .diffuse = .40, .gloss = .90, .focus = 28, .rim = 1, .sheer = .8};
constexpr Matter gem{.depth = .85, .ambient = .80, .diffuse = .52, .gloss = 1, .focus = 30, .rim = .9, .sheer = .7};

// Flat, with a round edge `edge` units wide.
constexpr Matter lacquer(double edge) {
    return {.relief = Relief::bevelled,
            .edge = edge,
            .depth = .8,
            .ambient = .72,
            .diffuse = .58,
            .gloss = .55,
            .focus = 22,
            .rim = .7};
}

// Metals. Paint gives them a tint; without paint they keep their own colour.
constexpr Matter cast(const Tones& metal) { return {.soft = .3, .metal = &metal}; }  // round like wire or a ball
constexpr Matter forged(const Tones& metal, double edge) {                           // flat, with a round edge
    return {.relief = Relief::bevelled, .edge = edge, .soft = .3, .metal = &metal};
}
constexpr Matter chased(const Tones& metal, double edge) {  // flat, with a sharp slope
    return {.relief = Relief::chiselled, .edge = edge, .depth = .9, .soft = .25, .metal = &metal};
}

}  // namespace art::matter
