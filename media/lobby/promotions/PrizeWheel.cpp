/*
 * Draws the parts of the large prize wheel as separate pictures: the dark back, the rim with its
 * bulbs and pointer, the glass, the hub button and a single sector. They fit together because the
 * rim, the glass and the sector take their measures from faceRadius, which is the height of a
 * sector picture. The rim and the hub are clips whose frame number selects the lit bulbs or the
 * turn and beat; the other parts are still.
 */
#include "media/lobby/promotions/pieces.h"
#include "media/parts/Gems.h"
#include "media/parts/Motion.h"
#include "records/skins/promotions.h"

namespace art::promo {

static constexpr double faceRadius = bonusArt::sector.height;

void wheelBack(cairo_t* c, const Look& look, Size size) {
    const Point hub{size.w / 2, size.h / 2};
    const Colour dark = look.hue.deep * .25;
    painted(disc(hub, size.w / 2), around(hub, size.w / 2, {{0, dark}, {.95, alpha(dark, .9)}, {1, alpha(dark, 0)}}))(c);
}

void wheelRim(cairo_t* c, const Look& look, int frame, Size size) {
    const Point hub{size.w / 2, size.h / 2};
    // The ring is 22 wide around this radius, so it runs from faceRadius - 1 to faceRadius + 21
    // and just covers the outer edge of the sectors. The two gold lines at -11 and +12 trim its
    // borders.
    const double middle = faceRadius + 10;
    Figure p(c, size);
    p.add(matter::lacquer(5), drawn(disc(hub, middle), down(0, size.h, {{0, look.trim.body}, {1, look.trim.deep}}), 22));
    for (const auto& [radius, width] : {std::pair{middle - 11, 5.}, {middle + 12, 6.5}})
        p.add(matter::cast(metal::gold), drawn(disc(hub, radius), white, width));
    for (int i = 0; i < 30; ++i) {
        // The half step keeps the top free for the pointer: bulbs stand 12 degrees apart, with the
        // nearest ones 6 degrees to either side of it.
        const Point at = hub + dial((i + .5) * pi / 15, middle);
        // One bulb in every bulbFrames is bright, and the bright ones move on by one place with
        // each frame. The spacing is even all round only while bulbFrames divides 30.
        const bool bright = i % bulbFrames == frame;
        p.add(matter::cast(metal::gold), disc(at, 8));
        p.add(matter::gem, disc(at, 6), bright ? 0xffffff : 0xf0a83a);
        p.lamp(at, bright ? 22 : 9, {0xffe08a, bright ? .95 : .4});
    }
    const double top = hub.y - middle;
    const auto arrow = [&](double half, double above, double below) {
        return Line{{hub.x - half, top - above, corner}, {hub.x + half, top - above, corner}, {hub.x, top + below, corner}};
    };
    // The pointer starts 21 above the middle of the ring and ends 33 below it, so its tip reaches
    // 23 into the face. It comes after the bulbs to lie over the rim.
    p.add(matter::forged(metal::gold, 3), blob(arrow(27, 21, 33)));
    cutGem(p, arrow(17.5, 15, 20), 0x2ce8ff);
    p.outline({0x1a0a04, .9}, 1.2);
    place(c, p.canvas, 3);
}

void wheelGlass(cairo_t* c, Size size) {
    const Point hub{size.w / 2, size.h / 2 - 4};
    const double radius = faceRadius - 4;
    painted(disc(hub, radius), around(hub, radius, {{0, {0x10041c, .5}}, {.42, {0x10041c, 0}}, {.93, {0x10041c, 0}}, {1, {0x10041c, .45}}}))(c);
    clipped(disc(hub, radius - 6), painted(oval(hub + Point{-70, -130}, 220, 130, -.5),
                                           along(hub + Point{-110, -190}, hub, {{0, {0xffffff, .17}}, {1, {0xffffff, .02}}})))(c);
}

void wheelHub(cairo_t* c, const Look& look, const Words& words, int frame, Size size) {
    const Point hub{size.w / 2, size.h / 2};
    const double beat = pulse(double(frame) / hubFrames);
    Figure p(c, size);
    // The star has ten points pi / 5 apart and turns by one such step per loop, so the loop closes
    // without a jump.
    p.add(matter::chased(metal::gold, 9), star(hub, 10, 62, 50, frame * pi / 5 / hubFrames));
    p.add(matter::forged(metal::gold, 3), disc(hub, 49));
    p.add(matter::lacquered, disc(hub, 43),
          around(hub - Point{0, 12}, 58, {{0, mix(look.trim.body, look.trim.light, .2 + .6 * beat)}, {.7, look.trim.body}, {1, look.trim.deep}}));
    p.outline({0x1a0a04, .9}, 1.2);
    place(c, p.canvas, 2);
    // The words go straight to the canvas after the figure is placed, so they lie on top and get
    // no outline from it.
    plainWords(c, words, hub, {70 + 5 * beat, 30 + 2 * beat}, look.trim.deep * .5);
}

void wheelSector(cairo_t* c, Colour colour, Size size) {
    const Point hub{size.w / 2, size.h};
    // A sector spans 2 * pi / sectors; the extra .004 radians on either side makes neighbours
    // overlap and hides the seam when they are set around the hub. The hub is the middle of the
    // picture's lower edge, so that is the point to turn a sector about.
    const double half = pi / bonusArt::sectors + .004;
    const Point left = hub + dial(-half, faceRadius), right = hub + dial(half, faceRadius);
    const Shape slice = blob({{hub, corner}, {left, corner}, hub + dial(0, faceRadius), {right, corner}});
    const Shape spokes = curve({left, {hub, corner}, right});
    painted(slice, around(hub, faceRadius, {{.2, colour * .55}, {.62, colour}, {1, mix(colour, white, .18)}}),
            all({drawn(spokes, alpha(colour * .4, .5), 7),
                 drawn(spokes, down(0, size.h, {0xfff3b8, 0xe09a22}), 3.4)}))(c);
}

}  // namespace art::promo
