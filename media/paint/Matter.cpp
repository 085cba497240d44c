/*
 * Supplies the numbers that make up materials, and the tone curves for metals. The plain materials
 * are fixed sets of values, while `metal` combines a curve with an optional bevel. `metalCurve`
 * spreads three colours over a fixed pattern of light and dark bands, and the named curves are
 * built with it when the program starts, except CHROME, which lists its stops directly.
 */
#include "media/paint/Matter.h"

namespace art {

namespace matter {
// Fields that aren't named keep the defaults of `Mat`. Those that are named must follow the order
// in which `Mat` declares them, or the code won't compile.
Mat fur() { return {.depth = .55, .amb = .70, .dif = .58, .spec = .04, .rim = .6, .bump = .9}; }
Mat hide() { return {.depth = .7, .amb = .64, .dif = .62, .spec = .10, .shin = 10, .rim = .8, .bump = .8}; }
Mat skin() { return {.depth = .42, .amb = .84, .dif = .46, .spec = .08, .shin = 8, .rim = .35, .occ = .3, .soft = 1.3}; }
Mat feather() { return {.depth = .6, .amb = .66, .dif = .60, .spec = .08, .shin = 12, .rim = .8, .bump = 1.6}; }
Mat petal() { return {.depth = .55, .amb = .72, .dif = .58, .spec = .25, .shin = 12, .rim = .75, .occ = .35, .bump = .9}; }
Mat leaf() { return {.depth = .7, .amb = .62, .dif = .62, .spec = .35, .shin = 18, .rim = .5, .bump = 1.2}; }
Mat cloth() { return {.depth = .6, .amb = .66, .dif = .60, .spec = .05, .shin = 8, .rim = .5, .bump = .7}; }
Mat silk() { return {.depth = .6, .amb = .66, .dif = .60, .spec = .45, .shin = 9, .rim = .8, .bump = 1.1}; }
Mat glass() { return {.depth = .7, .amb = .84, .dif = .40, .spec = .90, .shin = 28, .rim = 1}; }
Mat pearl() { return {.depth = 1, .amb = .84, .dif = .45, .spec = .90, .shin = 22, .rim = .8}; }
Mat horn() { return {.depth = .9, .amb = .66, .dif = .62, .spec = .40, .shin = 16, .rim = .8, .bump = 1.4}; }
Mat wood() { return {.depth = .7, .amb = .62, .dif = .62, .spec = .14, .shin = 12, .rim = .5, .bump = 1.6}; }
Mat stone() {
    return {.body = Body::Bevel, .width = 4, .depth = .8, .amb = .64, .dif = .66, .spec = .10, .shin = 10, .rim = .5, .bump = 1.8};
}
Mat wax() { return {.depth = .8, .amb = .74, .dif = .52, .spec = .60, .shin = 14, .rim = .5}; }
Mat enamel() { return {.depth = .5, .amb = .82, .dif = .50, .spec = .55, .shin = 18, .rim = .8}; }

// Keeps the address of `curve`, not a copy, so the curve must live longer than the material. The
// constants below do; a temporary wouldn't. A `bevel` of 0 or less leaves body and width at their
// defaults.
Mat metal(const Stops& curve, double bevel) {
    Mat m{.depth = 1, .soft = .3, .metal = &curve, .tint = 0};
    if (bevel > 0) {
        m.body = Body::Bevel;
        m.width = bevel;
    }
    return m;
}
}  // namespace matter

Stops metalCurve(C shadow, C body, C light) {
    struct Step {
        double at, level;
    };  // level: 0 shadow, .5 body, 1 light
    // Places rise from 0 to 1, but levels don't: .60 at .47 drops to .37 at .56, which puts a dark
    // band in the middle.
    static const Step steps[] = {{0, 0}, {.16, .13}, {.34, .36}, {.47, .60}, {.56, .37}, {.66, .48}, {.78, .67}, {.89, .94}, {1, 1}};
    Stops curve;
    for (auto& step : steps) {
        // Each half of the range is stretched to 0 to 1: level .36 is .72 of the way from shadow
        // to body, and .94 is .88 of the way from body to light.
        C colour = step.level < .5 ? mix(shadow, body, step.level * 2) : mix(body, light, step.level * 2 - 1);
        curve.push_back({step.at, colour});
    }
    return curve;
}

const Stops COPPER = metalCurve(hex(0x34100a), hex(0xc8643a), hex(0xffd4b8));
const Stops ROSE_GOLD = metalCurve(hex(0x4a1810), hex(0xd88a78), hex(0xffe9dc));
const Stops BRONZE_OAR = metalCurve(hex(0x2a1408), hex(0xa8703a), hex(0xffdca8));
const Stops SILVER_SEA = metalCurve(hex(0x1c2230), hex(0x98a4b8), hex(0xffffff));
const Stops BRASS = metalCurve(hex(0x2e2206), hex(0xb8983a), hex(0xfff2b0));
const Stops IRON = metalCurve(hex(0x0c0c10), hex(0x4a4a54), hex(0xb8c0cc));
// The stops at .49 and .5 lie so close together that pale turns to nearly black almost at once.
const Stops CHROME{{0, hex(0x0a0e18)}, {.3, hex(0x3a4458)}, {.49, hex(0x8a98b0)}, {.5, hex(0x10141e)}, {.62, hex(0x5a6880)},
    {.8, hex(0xd8e4f4)}, {1, hex(0xffffff)}};

}  // namespace art
