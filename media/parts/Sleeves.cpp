#include "media/parts/Sleeves.h"

namespace art {

void flyingSilk(Figure& figure, const Line& way, double width, Colour hem, double turns) {
    const Line spine = placesAlong(way, width * .2);
    const auto last = spine.size() - 1;
    Matter light = matter::silk;
    light.relief = Relief::bevelled;
    light.edge = width * .16;
    Line border[5];  // lines along the silk, from one edge to the other
    for (std::size_t i = 0; i <= last; i++) {
        const double t = double(i) / double(last), across = angleOf(spine[i > 0 ? i - 1 : 0], spine[std::min(i + 1, last)]) + pi / 2;
        const double half = width * lerp(.34, .62, t) * (.62 + .38 * std::cos(t * turns * 2 * pi));
        for (int k = 0; k < 5; k++) border[k].push_back(polar(spine[i], across, half * (k / 2. - 1)));
    }
    Line outline = border[0];
    outline.back().corner = outline.front().corner = true;
    outline.insert(outline.end(), border[4].rbegin(), border[4].rend());
    outline.back().corner = true;
    outline[border[0].size()].corner = true;
    Tones shades;
    for (int i = 0; i <= 16; i++) shades.push_back({i / 16., mix(0xb4bce8, 0xffffff, .5 + .5 * std::cos(i / 16. * turns * 2 * pi + .7))});
    figure.add(light, blob(outline), along(spine.front(), spine.back(), shades),
               all({drawn(curve(border[1]), {0x7880c8, .35}, width * .05), drawn(curve(border[2]), {0xe080b0, .3}, width * .05),
                    drawn(curve(border[3]), {0x7880c8, .35}, width * .05), drawn(curve(border[0]), hem, width * .14),
                    drawn(curve({border[0].back(), border[4].back()}), hem, width * .3)}));
}

}  // namespace art
