// What a body is made of: how it takes the light, and the fine relief of its surface.
#pragma once

namespace art {

struct Finish {
    double gloss = .1, focus = 12;  // strength and sharpness of the highlight
    double fuzz = .2;               // light that catches in what stands up at the edges: down, velvet
    double flesh = .2;              // light that sinks in and comes out warm
    double relief = 0;              // height of hairs or threads, in units
    double width = 1, length = 1;   // of one of them, across and along the limb or downwards
    double glow = 0;                // light of its own, or that shines through it
    bool metal = false;
};

namespace finish {
constexpr Finish skin{.gloss = .22, .focus = 18, .fuzz = .2, .flesh = .6};
constexpr Finish fur{.gloss = .04, .focus = 8, .fuzz = .5, .flesh = .25, .relief = 1, .width = 1.5, .length = 7};
constexpr Finish wool{.gloss = .02, .fuzz = .5, .flesh = .3, .relief = 2.2, .width = 4, .length = 4};
constexpr Finish hair{.gloss = .4, .focus = 14, .fuzz = .2, .flesh = .2, .relief = .8, .width = 1.4, .length = 30};
constexpr Finish feather{.gloss = .1, .focus = 10, .fuzz = .35, .relief = .7, .width = 1.6, .length = 9};
constexpr Finish scales{.gloss = .5, .focus = 24, .fuzz = .2, .relief = .7, .width = 3, .length = 3};
constexpr Finish hide{.gloss = .12, .focus = 10, .fuzz = .25, .flesh = .25, .relief = .35, .width = 2.5, .length = 2.5};
constexpr Finish cloth{.gloss = .04, .focus = 6, .fuzz = .4, .flesh = .1, .relief = .25, .width = 1.2, .length = 1.2};
constexpr Finish silk{.gloss = .4, .focus = 9, .fuzz = .3, .flesh = .1};
constexpr Finish leather{.gloss = .35, .focus = 16, .fuzz = .15, .relief = .25, .width = 2, .length = 2};
constexpr Finish wood{.gloss = .15, .focus = 14, .fuzz = .1, .relief = .5, .width = 1.6, .length = 24};
constexpr Finish stone{.gloss = .05, .focus = 8, .fuzz = .1, .relief = .8, .width = 3, .length = 3};
constexpr Finish horn{.gloss = .5, .focus = 24, .fuzz = .1, .flesh = .3};
constexpr Finish lacquer{.gloss = .9, .focus = 90, .fuzz = .1, .flesh = .1};
constexpr Finish wet{.gloss = 1.1, .focus = 120, .fuzz = .1, .flesh = .3};  // noses, tongues, eyes
constexpr Finish metal{.gloss = 1, .focus = 40, .metal = true};
}  // namespace finish

}  // namespace art
