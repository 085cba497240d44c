#include "media/parts/Flames.h"

namespace art {

static Shape tongue(Point foot, double height, double flicker) {
    const double x = foot.x, y = foot.y, h = height, w = height * .25, lean = flicker * h * .16;
    return blob({{x, y},
                 {x - w * .8, y - h * .1},
                 {x - w, y - h * .34},
                 {x - w * .42 + lean * .3, y - h * .64},
                 {x + lean, y - h, corner},
                 {x + w * .62 + lean * .4, y - h * .62},
                 {x + w, y - h * .32},
                 {x + w * .8, y - h * .1}});
}

struct Tongue {
    Point foot;
    double height, flicker;
};

// Skin by skin over all tongues, so that they burn as one fire, each melting into the next. Fire gives light and takes
// none: plain colours.
static void burn(Figure& figure, const std::vector<Tongue>& tongues, const Fire& fire) {
    constexpr int skins = 5;
    double tallest = 0;
    for (const Tongue& t : tongues) tallest = std::max(tallest, t.height);
    const Tones heat{{0, fire.edge}, {.35, fire.body}, {.85, fire.core}, {1, white}};
    for (int skin = 0; skin < skins; skin++) {
        const double inwards = double(skin) / skins, size = 1 - .62 * inwards;
        const Colour tip = toneAt(heat, inwards), belly = toneAt(heat, inwards + .16), foot = toneAt(heat, inwards + .08);
        const Drawing tonguesOfSkin = [&](cairo_t* c) {
            for (const Tongue& t : tongues) {
                const double h = t.height * size;
                const Point at{t.foot.x, t.foot.y - t.height * (1 - size) * .12};
                painted(tongue(at, h, t.flicker), down(at.y - h, at.y, {{0, tip}, {.62, belly}, {1, foot}}))(c);
            }
        };
        figure.smudge(tonguesOfSkin, skin == 0 ? 0 : tallest * .016);
    }
}

void flame(Figure& figure, Point foot, double height, double flicker, const Fire& fire) {
    burn(figure, {{foot, height, flicker}}, fire);
}

void bonfire(Figure& figure, Point foot, double width, double height, double flicker, const Fire& fire) {
    std::vector<Tongue> tongues;
    const double reach[] = {.5, .78, .62, 1, .7, .84, .46};
    for (int i : {0, 6, 2, 4, 1, 5, 3}) {
        const double off = (i - 3) / 3.;
        tongues.push_back({{foot.x + off * width * .42, foot.y},
                           height * reach[i] * (1 + .1 * std::sin(i * 2.7 + flicker * 5)),
                           flicker * std::cos(i * 1.3) - off * .9});
    }
    burn(figure, tongues, fire);
}

void candle(Figure& figure, Point foot, double height, double width, Colour wax, double flicker) {
    const double x = foot.x, top = foot.y - height, w = width / 2;
    Matter glowing = matter::wax;
    glowing.ambient = .9;
    figure.add(glowing, plate(x - w, top, width, height, w * .5),
               down(top, foot.y, {{0, mix(wax, 0xffd080, .5)}, {.3, wax}, {1, wax * .72}}));
    for (double side : {-.62, .5})
        figure.add(glowing,
                   strand({{x + side * w, top + 1}, {x + side * w, top + height * (.24 - side * .1)}}, w * .5, w * .7),
                   wax);
    figure.mark(drawn(curve({{x, top}, {x, top - w * .6}}), 0x2a1408, std::max(.8, w * .2)));
    flame(figure, {x, top - w * .3}, width * 2.1, flicker);
}

}  // namespace art
