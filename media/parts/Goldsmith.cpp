/*
 * Models polished metal and set stones as masses of a Sculpture. A trophy is turned from half
 * profiles around the upright axis: cup and stem share one mass, which `burnished` colours, while
 * lip, handles and plinth are masses of their own and stay outside that pattern. The plinth is
 * made last and returned.
 */
#include "media/parts/Goldsmith.h"

namespace art {

Colour burnished(Vec place, Colour metal) {
    // The angle around the upright axis, 0 towards z. Height plays no part, so the reflections run
    // as straight upright bands. At -.62, for example, `light` is about .95 and the metal turns
    // roughly 71% white.
    const double around = std::atan2(place.x, place.z);
    const auto near = [around](double middle, double width) { return std::exp(-std::pow((around - middle) / width, 2)); };
    const double dark = .75 * near(-.02, .24) + .8 * near(-1.35, .26) + .7 * near(1.2, .24), light = .95 * near(-.62, .2) + .6 * near(.66, .13);
    return mix(mix(metal, metal * .36, std::min(1., dark)), mix(metal, white, .75), std::min(1., light));
}

void jewel(Sculpture& sculpture, const Joint& joint, Vec at, double radius, Colour stone, Colour mount) {
    sculpture.mass(finish::metal, 0).on(joint).ring(at, radius * 1.1, radius * .26, mount);
    sculpture.mass({.gloss = 1.2, .focus = 70, .fuzz = .6, .flesh = .6, .glow = .25}, 0).on(joint).ball(at, {radius, radius, radius * .6}, stone);
}

Mass& trophy(Sculpture& sculpture, const Trophy& trophy, Colour plinth) {
    // `slender` scales x and z but not y: size 150 with .8 gives 1.5 units upwards and 1.2 across.
    const double u = trophy.size / 100, wide = u * trophy.slender;
    const auto profile = [&](const char* half) { return scaled(blob(half), {0, 0}, wide, u); };
    const auto at = [&](double x, double y, double z) { return Vec{x * wide, y * u, z * wide}; };
    Mass& metal = sculpture.mass(finish::metal, u).on(trophy.foot);
    // The profile runs down the outer wall and back up inside to the lip, which makes the cup
    // hollow. At the lip the wall spans 32 to 36.
    metal.turnery(profile("36,-100 | 35,-70 29,-52 16,-42 | 0,-40 | 0,-46 | 13,-48 25,-57 31,-72 32,-100 |"), {}, trophy.metal);
    metal.turnery(profile("0,-44 | 9,-43 5,-36 | 4,-32 7,-26 20,-17 | 0,-17 |"), {}, trophy.metal).ball(at(0, -34, 0), at(9, 4.4, 9), trophy.metal).pattern(burnished);
    // The nod lays the ring flat on the cup's mouth; its radius of 34.4 falls within the wall.
    sculpture.mass(finish::metal, 0).on(trophy.foot.at(at(0, -100, 0), {.nod = pi / 2})).ring({}, 34.4 * wide, 2.6 * u, trophy.metal);
    Mass& handles = sculpture.mass(finish::metal, u).on(trophy.foot);
    for (const double side : {-1., 1.})
        handles.chain({{at(side * 33, -90, 0), 3 * u}, {at(side * 50, -97, 0), 3.6 * u}, {at(side * 56, -80, 0), 3.8 * u}, {at(side * 44, -62, 0), 3.4 * u}, {at(side * 27, -54, 0), 2.4 * u}}, trophy.metal);
    return sculpture.mass(finish::lacquer, u).on(trophy.foot).turnery(profile("0,-18 | 25,-18 | 27,0 | 0,0 |"), {}, plinth);
}

}  // namespace art
