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

// Skin by skin over all tongues, so that they burn as one fire. Fire gives light and takes none: plain colours.
static void burn(Figure& figure, const std::vector<Tongue>& tongues, const Fire& fire) {
    struct Skin {
        double size;
        Colour tip, belly, foot;
    };
    const Skin skins[] = {{1, fire.edge, fire.body, fire.edge},
                          {.76, fire.body, mix(fire.body, fire.core, .6), fire.body},
                          {.46, mix(fire.body, fire.core, .7), 0xffffff, fire.core}};
    figure.mark([&](cairo_t* c) {
        for (auto& skin : skins)
            for (auto& t : tongues) {
                const double h = t.height * skin.size;
                const Point at{t.foot.x, t.foot.y - t.height * (1 - skin.size) * .12};
                painted(tongue(at, h, t.flicker),
                        down(at.y - h, at.y, {{0, skin.tip}, {.66, skin.belly}, {1, skin.foot}}))(c);
            }
    });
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
