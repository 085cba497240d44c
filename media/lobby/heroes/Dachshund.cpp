/*
 * Draws one running dog on a single Figure by stacking shapes from back to front: far legs and
 * tail, then trunk, near legs, scarf and head, with the ear last so that it falls over head and
 * scarf. Coordinates are absolute and y grows downward, so moving the head means moving its mouth,
 * nose, eye and ear as well.
 */
#include "media/lobby/heroes/Beast.h"
#include "media/lobby/heroes/critters.h"
#include "media/parts/Cloth.h"
#include "media/parts/Faces.h"

namespace art::greeter {

// It races to the right, all four off the ground; 190 long and 80 high.
void dachshund(Figure& p) {
    constexpr Hue coat{0xf0a860, 0xa8501c, 0x4a1c0c}, tan{0xffe0b0, 0xe8a860, 0x9a5424}, far{0xa8602c, 0x6a300f, 0x2c1006};
    // Leg and foot are joined before they are lit, so no seam shows at the ankle. `bones` needs at
    // least two points, because the light sits on bones[1].
    const auto paw = [&](const Line& bones, const Hue& of) { p.add(matter::fur, together({strand(bones, 19, 10), oval(bones.back(), 9, 6, .2)}), lit(bones[1], 24, of)); };
    paw({{-58, -34}, {-84, -24}, {-104, -12}}, far);
    paw({{36, -32}, {62, -24}, {84, -22}}, far);
    p.add(matter::fur, strand({{-66, -46}, {-86, -62}, {-108, -62}, {-122, -76}}, 13, 3), lit({-90, -64}, 40, coat));
    Clay(p).mass(blob("-74,-50 -50,-62 0,-56 44,-66 62,-50 54,-28 10,-26 -46,-22 -72,-32"), .85).mass(strand("44,-48 62,-64 74,-78", 42, 34), .85)
        .finish(matter::fur, all({filled(lit({-10, -56}, 80, coat)), dab({10, -28}, 62, 9, tan.body), dab({-20, -54}, 50, 5, {0xffffff, .35})}));
    paw({{-54, -34}, {-70, -16}, {-92, -4}}, coat);
    paw({{44, -36}, {72, -32}, {100, -36}}, coat);
    ribbon(p, {{50, -72}, {30, -84}, {8, -78}, {-14, -90}}, 12, 0xe8283c);
    p.add(matter::silk, strand({{50, -76}, {60, -58}, {78, -54}}, 13, 13), 0xe8283c);
    Clay(p).mass(oval({76, -86}, 23, 21), .9).mass(strand("80,-82 104,-78 118,-76", 27, 17), .8)
        .finish(matter::fur, all({filled(lit({76, -88}, 34, coat)), dab({104, -70}, 22, 8, tan.body), dab({70, -98}, 14, 5, {0xffffff, .4})}));
    laugh(p, {.lip = "90,-72 104,-68 117,-73", .depth = 13, .teeth = 0});
    p.add(matter::wax, oval({121, -82}, 7, 5.6), lit({120, -84}, 8, {0x8a8aa8, 0x2a2030, 0x0a0810}));
    merryEye(p, {.at = {86, -92}, .size = 8.4, .iris = 0x5a2c10, .lid = coat.body, .gaze = {.2, 0}, .hooded = .1});
    // The coat's middle tone serves as the lightest here, which keeps the ear darker than the head
    // behind it.
    p.add(matter::fur, blob("66,-102 76,-94 66,-82 46,-82 26,-92 24,-104 44,-106"), lit({50, -98}, 34, {coat.body, mix(coat.body, coat.deep, .5), coat.deep}));  // an ear in the wind
}

}  // namespace art::greeter
