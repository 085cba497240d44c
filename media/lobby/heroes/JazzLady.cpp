/*
 * Draws a dancer in a fringed gold dress who whirls a string of pearls. One Actor holds her pose,
 * and most parts ask it for their places, so dress, belt and necklace follow her body, while
 * knees, ankles and the skirt's corners are fixed points. Legs come first, then body, dress,
 * pearls, arms and finally the head with its band and feathers.
 */
#include "media/parts/Actor.h"
#include "media/lobby/heroes/heroes.h"
#include "media/parts/Cloth.h"
#include "media/parts/Gems.h"
#include "media/parts/Wings.h"

namespace art::greeter {

void jazzLady(Figure& p) {
    constexpr Hue gold{0xfff4b8, 0xf0b838, 0x8a4a10}, stocking{0xf0c8b0, 0xc88a74, 0x7a3c44};
    constexpr Colour glove = 0xd81c40;
    const Actor who{.face = {.centre = {4, -334}, .size = 22, .skin = 0xffcaa0, .lips = 0xd81c3c, .iris = 0x2a8a7a, .lidColour = 0x3a5a6a, .eyeSize = .9,
                             .skull = Skull::slender, .mood = Mood::laughing, .turn = .2, .nod = -.2, .wing = 1.5},
                    .hair = {hairHue::black, Cut::bob, .3}, .tilt = .24, .hips = {-1.6, 5.2}, .shoulders = .5, .belly = .6, .build = 1.36};
    // She dances the Charleston: one knee gives, the other leg is thrown out.
    for (const auto& [hip, knee, ankle, way] : {std::tuple{who.at(-.3, 1.1), Point{-66, -100}, Point{-38, -20}, 2.7}, {who.at(.42, 1), {34, -112}, {96, -66}, -.5}}) {
        // The legs go under the dress, which hides the hips.
        p.add(matter::silk, leg(hip, knee, ankle, 50), across(knee - Point{50, 40}, knee + Point{40, 40}, stocking));
        shoe(p, ankle, way, 32, {0xff8a9a, 0xc8183c, 0x5a0820});
        p.add(matter::wax, wire({ankle + Point{-9, -4}, ankle + Point{9, -3}}, 4.5), 0xc8183c);
    }
    body(p, who);
    const Drawing sequins = [&](cairo_t* c) {
        for (int i = 0; i < 900; ++i) {
            // The two uneven steps scatter the sequins over x from -1 to 1 and y from 0 to 1.3
            // without random numbers, so they fall alike on each drawing. For i 5 the place is
            // about (.09, 1.17).
            const Point at = who.at(std::fmod(i * .618, 2) - 1, std::fmod(i * .7548, 1.3));
            painted(disc(at, 1 + i % 3 * .3), i % 3 ? alpha(gold.light, .8) : alpha(gold.deep, .6))(c);
        }
    };
    // Each side runs from the upper to the lower corner. The dress and its fringes both use these
    // points, so a change here moves them together.
    const Point left[] = {{-82, -172}, {-108, -112}}, right[] = {{8, -178}, {48, -128}};  // of her skirt
    p.add(matter::silk, who.covering(toTheThroat, 1.02, 1.05, {right[0], {right[1], corner}, {-30, -96}, {left[1], corner}, left[0]}),
          across(who.at(-1, .2), {10, -110}, gold), all({sequins, folds(who.at(0, .7), .5, 250, 9, alpha(gold.deep, .5), {0xffffff, .35})}));
    for (const double down : {.1, .42, .74})  // fringes fly after her hips
        for (int i = 0; i <= 30; ++i) {
            const double t = i / 30.;
            // The root lies down the skirt's sides, then across, and sags by up to 16 in the
            // middle. With down .1 and t .5 it is about (-36.3, -153.5).
            const Point root = between(between(left[0], left[1], down), between(right[0], right[1], down), t) + Point{0, 16 * std::sin(pi * t)};
            p.mark(drawn(curve({root, root + Point{-6 + t * 9, 13}, root + Point{-19 + t * 22, 27}}), i % 3 ? gold.body : gold.light, 3.2));
        }
    p.add(matter::silk, strand({who.at(-1.04, .9), who.at(0, 1), who.at(1.04, .92)}, 10, 10), 0xc8183c);
    bow(p, who.at(-.7, .97), 13, 0xd81c40);
    const Reach whirls{.side = -1, .hand = {-4.5, 1.4}, .grasp = Grasp::closed, .sleeve = .4, .cloth = gold, .glove = glove, .bones = 1.2};
    // The hand's place is needed for the pearls before the arm is drawn. The same whirls must go
    // to reach below, or the string would miss the glove.
    const Hand hand = handOf(who, whirls);
    const Point grip = polar(hand.wrist, hand.angle, hand.length * .45);
    for (const Point at : placesAlong({who.at(-.5, .03), who.at(-.3, .24), who.at(0, .34), who.at(.3, .2), who.at(.5, .03)}, 8)) pearl(p, at, 3.6);
    for (const Point at : placesAlong({who.at(-.5, .05), who.at(-.9, .42), between(who.at(-.9, .42), grip, .6) + Point{0, 22}, grip, grip + Point{-26, -26},
                                       grip + Point{-22, -62}, grip + Point{12, -60}, grip + Point{14, -22}, grip}, 8))
        pearl(p, at, 3.6);  // she whirls the end of her pearls
    // Drawn after the pearls, so that the closed hand covers the string where it passes through
    // the grip.
    reach(p, who, whirls);
    reach(p, who, {.side = 1, .hand = {4.4, -1.9}, .turn = .2, .sleeve = .4, .cloth = gold, .thumb = -1, .glove = glove, .bones = 1.24});
    head(p, who, [&](cairo_t*) {
        // Places on the hat band are given in the face's own units, so the band and feathers
        // follow a change of its size, turn or nod.
        const auto at = [&](double x, double y) { return Node(onHead(who.face, x, y)); };
        feather(p, {at(-.7, -.8), at(-1.1, -3.1), 11, 0x8a0c28, 0xff5a70, -8});
        feather(p, {at(-.7, -.8), at(-.4, -2.8), 9, 0xa0102c, 0xff8a90, 6});
        p.add(matter::cast(metal::gold), strand({at(-1.08, -.62), at(-.5, -.8), at(.3, -.84), at(1.04, -.66)}, 7, 7));
        p.add(matter::gem, oval(at(-.66, -.84), 6.5, 7.5), 0x14c8a0);
    });
}

}  // namespace art::greeter
