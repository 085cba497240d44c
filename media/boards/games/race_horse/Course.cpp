// A turf course on a summer evening. The sun stands low behind trees and grandstands, so everything throws long
// shadows.
#include "media/boards/games/race_horse/Parts.h"
#include "media/paint/Noise.h"
#include "media/parts/Scenery.h"
#include "media/parts/Smoke.h"

namespace art::race_horse {

// The scene joins itself after `width`. What crosses x = 0 has to appear again 1664 further on,
// and a pattern over x has to close at that distance, or a seam shows where the ends meet.
constexpr double width = 1664, fence = 150;  // the turf begins at `fence`
constexpr Colour sun = 0xffe6a0, dusk = 0x10382c;

// Draws something three times, each one course's width apart. So the part that reaches beyond one end of the picture
// appears at the other end.
static void allRound(double x, const std::function<void(double x)>& put) {
    // All three places are passed on, even those far outside the picture, so `put` has to skip
    // what can't be seen.
    for (const double turn : {-width, 0., width}) put(x + turn);
}
// The distance from the course's middle. It is the same at both ends, so that they join.
static double fromMiddle(double x) { return std::abs(x - width * std::floor(x / width) - width / 2); }

// ---------------------------------------------------------------- behind the rail

static void tree(Layer& scene, double x, double foot, double height, double wide, int seed) {
    allRound(x, [&](double x) {
        // Skips copies that lie wholly outside. A tree at 18 with a width of 76 has copies at
        // -1646, 18 and 1682. The last is 850 from the middle, less than 832 + 76, so it is drawn
        // and supplies the part cut off at the left end.
        if (std::abs(x - width / 2) > width / 2 + wide) return;
        // Starts again from the same seed for each copy. With one generator for all three, the
        // halves at the two ends would have different leaves and not fit together.
        SeededRandom random(seed);
        painted(strand({{x, foot}, {x + 2, foot - height * .5}}, 7, 4), 0x5a3a28)(scene);
        for (int i = 0; i < 46; ++i) {  // leaves, from the shaded foot up to those in the sun
            // The crown has no width at its foot and top and is widest where up^.7 is .5, at about
            // 37% of its height.
            const double up = i / 45., out = std::sin(std::pow(up, .7) * pi) * wide * .5, aside = random.between(-1, 1);
            const Point at{x + aside * out, foot - height * (.22 + .74 * up)};
            // Leaves to the left and further up are brighter. The sum runs from -.1 to 1.2, hence
            // the clamp. The square in the next line keeps the yellow for the brightest: .125 at
            // half light, .5 at full light.
            const double lit = std::clamp(.25 + .6 * up - .35 * aside, 0., 1.);
            painted(oval(at, wide * random.between(.1, .17), wide * random.between(.08, .13)), mix(mix(0x1c4c34, 0x6a9c34, lit), 0xfff0a0, .5 * lit * lit))(scene);
        }
    });
}

// `at` is the centre of the head, and `size` is the unit for the rest of the body, so a guest is
// scaled by this one number.
struct Guest {
    Point at;
    double size;  // the size of the head
    // The share of dark violet mixed into coat, skin, hat and hair: 0 leaves the colours as they
    // are.
    double shade;
};

// Takes its choices from the caller's generator, and a guest with a hat takes one number more than
// a guest without. An added or removed draw therefore changes all guests who come after.
static void guest(Layer& scene, const Guest& who, SeededRandom& random) {
    constexpr Colour coats[] = {0xf4ead8, 0x2c4070, 0xe8dcc4, 0xc83c38, 0x6a8cc0, 0xf0b8b0, 0x3c3448, 0xe8b040, 0x4c7c5c, 0xfff8ec},
        skins[] = {0xf4c49c, 0xd89c6c, 0x946040, 0xf8d0b0},
                     hats[] = {0xfff0d0, 0xe8dcc0, 0x2c3454, 0xe86878, 0xc0a070};
    // The .001 keeps the index below the size of the list. For four skins the number ends at
    // 3.999, which is cut to 3.
    const auto any = [&](const auto& from) { return from[std::size_t(random.between(0, double(std::size(from)) - .001))]; };
    const auto in = [&](Colour colour) { return mix(colour, 0x241c38, who.shade); };
    // One number decides on arms and headgear together. Below .16 both arms are up, below .34 just
    // the right one, and above .62 there is a hat, with a wide brim from .8. So nobody who waves
    // wears a hat, and the raised arms don't run into a brim.
    const double s = who.size, luck = random.between(0, 1);
    const auto at = [&](double x, double y) { return who.at + Point{x, y} * s; };
    const Colour coat = in(any(coats)), skin = in(any(skins));
    painted(blob({{at(-1.9, 5), corner}, at(-1.8, 2), at(-.8, 1), at(.8, 1), at(1.8, 2), {at(1.9, 5), corner}}),
        along(at(-2, 0), at(2, 0), {{0, mix(coat, sun, .4)}, {.5, coat}, {1, coat * .7}}))(scene);
    for (const double side : {-1., 1.})
        if (luck < .16 || (luck < .34 && side > 0)) {
            painted(strand({at(side * 1.4, 1.8), at(side * 2, .2), at(side * 1.6, -1.9)}, s, s * .7), coat)(scene);
            painted(disc(at(side * 1.6, -2.2), s * .42), skin)(scene);
        }
    painted(oval(who.at, s * .86, s * 1.06), along(at(-1, -1), at(1, 1), {{0, mix(skin, sun, .4)}, {.5, skin}, {1, skin * .7}}))(scene);
    if (luck > .62) {
        const Colour hat = in(any(hats));
        painted(together({oval(at(0, -.5), s * (luck > .8 ? 2 : 1.4), s * .34), blob({at(-.9, -.5), at(-.7, -1.5), at(.7, -1.5), at(.9, -.5)})}), hat)(scene);
    } else {
        painted(blob({at(-1, .2), at(-.9, -.9), at(0, -1.34), at(.9, -.9), at(1, .2), at(.4, -.5), at(-.4, -.5)}), in(luck < .45 ? 0x3a2418 : 0x9a6a34))(scene);
    }
}

// Tiers of guests under a wide roof, which hides a part of the sky.
static void grandstand(Layer& scene, double left, double right, double top) {
    // The height is fixed at 134. The backdrop passes its own foot less 134 as `top`, so that the
    // stand ends on the ground; both numbers have to change together.
    const double foot = top + 134;
    painted(plate(left, top + 12, right - left, foot - top - 12), down(top, foot, {0x1c1830, 0x3c3450}))(scene);
    for (double x = left + 40; x < right - 30; x += 96) {  // windows of the boxes behind the last row
        painted(plate(x, top + 20, 62, 15, 2), down(top + 20, top + 35, {0xffe8a8, 0xe89c4c}))(scene);
        painted(plate(x + 30, top + 20, 2, 15), 0x3c2c38)(scene);
    }
    // Seeded by position, so the two stands have different crowds, but each has the same one at
    // every drawing.
    SeededRandom random(int(left) + 7);
    // Goes from the back row to the front. Heads grow from 3.9 to 6.38 and the shade falls from .5
    // to .1, and each row covers the coats of the one behind it.
    for (int row = 0; row < 5; ++row) {
        const double size = 3.9 + .62 * row, y = top + 45 + 16.5 * row, pitch = size * 3.5;
        // Odd rows begin half a pitch further on, so that their heads show in the gaps of the
        // neighbouring rows.
        for (double x = left + 10 + pitch * .5 * (row % 2); x < right - 8; x += pitch)
            guest(scene, {{x + random.between(-1.6, 1.6), y + random.between(-2, 2)}, size, .5 - .1 * row}, random);
    }
    // The step places five posts, the last of them 10 before the right end. For 66 to 614 it is
    // 133, which gives 72, 205, 338, 471 and 604.
    for (double x = left + 6; x < right; x += (right - left - 16) / 4)
        painted(plate(x, top + 10, 5, foot - top - 10), along({x, 0}, {x + 5, 0}, {0xfff4d8, 0x9c8ca4}))(scene);
    painted(facet({{left - 18, top + 13}, {left + 14, top}, {right + 14, top}, {right + 18, top + 13}}),
        down(top, top + 13, {0xfffaf0, 0xe8c8a0, 0xa87c74}))(scene);
    painted(plate(left - 18, top + 13, right - left + 36, 3.4), 0xd83a30)(scene);
    // The remainder keeps the number for the silks within 1 to 6, however far to the right the
    // flag stands.
    for (double x = left + 40; x < right; x += 120) {
        painted(plate(x, top - 18, 2, 20), 0xf8f0e0)(scene);
        painted(blob({{x + 2, top - 18, corner}, {x + 13, top - 20}, {x + 24, top - 15, corner}, {x + 13, top - 10}, {x + 2, top - 8, corner}}),
            silksOf(1 + int(x / 120) % 6).body)(scene);
    }
    // The front wall comes after the guests, because it has to cover the coats of the front row.
    painted(plate(left - 6, foot - 12, right - left + 12, 14), down(foot - 12, foot + 2, {0xfff8e4, 0xd8b890}))(scene);
    for (double x = left + 12; x < right - 30; x += 74) painted(plate(x, foot - 10, 52, 9, 2), silksOf(1 + int(x / 74) % 6).body)(scene);
}

// Guests on the lawn close to the rail.
static void onlookers(Layer& scene, double left, double right, double foot) {
    // Two rows, the nearer one larger and brighter. The steps are random here, since a lawn has no
    // seats.
    SeededRandom random{int(left)};
    for (int row = 0; row < 2; ++row)
        for (double x = left; x < right; x += random.between(15, 27))
            guest(scene, {{x, foot - 38 + 13 * row + random.between(-3, 3)}, 5.4 + 1.1 * row, .22 - .18 * row}, random);
}

// `x` is the middle and `foot` the ground. Only the width can be chosen: walls, roof and pennant
// keep their heights.
static void marquee(Layer& scene, double x, double foot, double wide) {
    painted(plate(x - wide / 2, foot - 34, wide, 34), along({x - wide / 2, 0}, {x + wide / 2, 0}, {0xfffaf0, 0xe8d4c8, 0xa894b0}))(scene);
    for (double fold = x - wide / 2 + 8; fold < x + wide / 2; fold += 15) painted(plate(fold, foot - 34, 2, 34), {0x8a6c90, .4})(scene);
    painted(blob({{x - wide * .56, foot - 32, corner}, {x - wide * .2, foot - 46}, {x, foot - 68, corner}, {x + wide * .2, foot - 46},
        {x + wide * .56, foot - 32, corner}}),
            along({x - wide / 2, 0}, {x + wide / 2, 0}, {0xfffdf4, 0xffe4bc, 0xb898ac}))(scene);
    painted(facet({{x, foot - 82}, {x + 20, foot - 77}, {x, foot - 71}}), 0xe83c34)(scene);
}

// Everything behind the turf. It is out of focus, so that the horses stand out.
static void backdrop(Layer& under, double foot) {
    // A layer of its own, so that the blur below reaches nothing that is already in `under`. It
    // ends 4 below the foot, and the turf is later laid over this strip.
    Layer scene(under, Area{0, 0, width, foot + 4});
    painted(plate(0, 0, width, foot + 4), down(foot - 150, foot - 20, {0x4c90e0, 0xa0c8e8, 0xffe4a8, 0xffc878}))(scene);
    // The sun stands at 770, in the gap between the stands, which end at 614 and begin again at
    // 1030. The band of light further down has its peak at .46 of the width, about 765, and should
    // move along with it.
    const Point low{770, foot - 84};
    filled(around(low, 420, {{0, {0xfffbe0, 1}}, {.1, {0xffeeb0, .9}}, {.4, {0xffc868, .4}}, {1, {0xffc868, 0}}}))(scene);
    SeededRandom random(4);
    // The trees' seeds come from their places, while heights and widths come from the one
    // generator. A different step would therefore change the whole wood.
    for (double x = 0; x < width; x += 21) tree(scene, x, foot - 26, random.between(34, 58), random.between(40, 62), int(x) + 1);
    // Haze in front of the wood.
    painted(plate(0, foot - 80, width, 60), down(foot - 80, foot - 20, {{0, {0xffd890, 0}}, {1, {0xffd890, .55}}}))(scene);
    painted(plate(0, foot - 34, width, 40), down(foot - 34, foot, {0xd0d860, 0x84b040}))(scene);
    // Three tall trees stand in the gap between the stands. The fourth, at 18, reaches over the
    // picture's end and relies on being drawn at both ends.
    for (const auto& [x, height, wide] : {std::tuple{668., 124., 72.}, {892., 132., 84.}, {960., 104., 60.}, {18., 118., 76.}})
        tree(scene, x, foot - 16, height, wide, int(x));
    marquee(scene, 742, foot - 14, 84), marquee(scene, 826, foot - 16, 66);
    onlookers(scene, 636, 1010, foot);
    grandstand(scene, 66, 614, foot - 134);
    grandstand(scene, 1030, 1618, foot - 134);
    // The light fades to nothing at both ends, so that it leaves no edge where they meet.
    painted(plate(0, foot - 150, width, 154), along({0, 0}, {width, 0}, {{0, {0xffc060, 0}}, {.3, {0xffc060, .1}}, {.46, {0xffd880, .34}},
        {.62, {0xffc060, .1}}, {1, {0xffc060, 0}}}))(scene);
    blur(scene, 1.1);
    scene.put(under);
}

// ---------------------------------------------------------------- the turf

// The grass is mown in stripes along the lanes and across them. The stands shade the far side. Between the stands the
// sun shines through the trees, which throw long shadows.
static void turf(Layer& scene, double top, double lane) {
    Layer grass(scene, Area{0, top, width, 640 - top});
    // Works out the colour of each point by itself. Whatever depends on x goes through
    // `fromMiddle` or a wave that closes after `width`.
    perPixel(grass, [=](double x, double y) {
        // `source` is where the light of this point passes the fence. It moves 1.1 to the left for
        // each step down, so at a depth of 100 it lies 110 to the left, and shadows lean to the
        // right towards the viewer.
        const double deep = y - top, near = deep / (640 - top), source = x - 1.1 * deep;
        // A wave between -1 and 1 with narrow soft edges. It changes sign at each whole number, so
        // one stripe has length 1 and the pattern repeats after 2.
        const auto mown = [](double place) { return smooth(-.12, .12, std::sin(place * pi)) * 2 - 1; };
        // Fine noise at the far edge passes into coarser noise near the viewer, which makes the
        // blades seem to grow with nearness.
        const double blades = lerp(fractalNoise(fromMiddle(x) / 6, y / 2.6, 3, 5), fractalNoise(fromMiddle(x) / 11, y / 5, 3, 15), near) - .5;
        const double growth = fractalNoise(fromMiddle(x) / 150, y / 60, 3, 9) - .5;
        // Fully open within 120 of 815 and closed from 230 on. At source 815 the argument is 832,
        // the middle of the course, so the distance is 0.
        const double open = 1 - smooth(120, 230, fromMiddle(source - 815 + width / 2));  // the gap between the stands
        // 1664 / 104 makes 16 stripes. The number has to be even, or a light stripe would meet
        // another light one where the ends join.
        const double light = .6 + .085 * mown((x + .3 * deep) / 104) + .045 * mown(deep / lane) + .3 * blades + .2 * growth - .2 * near;
        const Colour green = light < .5 ? mix(0x10502c, 0x3c9c34, std::clamp(light * 2, 0., 1.)) : mix(0x3c9c34, 0xd0dc58, std::clamp(light * 2 - 1, 0., 1.));
        const double leaves = .09 * (fractalNoise(fromMiddle(x) / 13, y / 9, 2, 31) - .5);
        // The noise is stretched to 420 down against 60 across and follows `source`, which turns
        // its patches into long slanting shadows. The narrow range from .5 to .58 gives them clear
        // edges.
        const double trees = smooth(.5, .58, fractalNoise(fromMiddle(source) / 60, y / 420, 3, 17) + leaves);
        // The stands' shadow is full down to about 34 and gone at about 52. The leaf noise makes
        // its edge uneven.
        const double stands = 1 - smooth(34, 52, deep + 160 * leaves);
        const double shade = .36 * lerp(stands, trees, open);
        // Shade is at most .36, so 1 - shade * 2.4 stays at .136 or more, and the sun's share
        // can't fall below 0.
        return mix(mix(green, 0xfff060, .3 * open * (1 - shade * 2.4)), dusk, shade);
    });
    grass.put(scene);
}

// The backdrop has to come first, since the turf covers its lowest strip. The shadow lies on the
// turf and comes last.
void course(Layer& scene) {
    backdrop(scene, fence);
    turf(scene, fence, 70);
    // The rail's shadow.
    painted(plate(0, fence, width, 44), down(fence, fence + 44, {{0, alpha(dusk, .7)}, {1, alpha(dusk, 0)}}))(scene);
}

// The same view with a lower horizon and wider lanes. The turf begins 2 above the backdrop's foot
// and hides the join.
void paddock(Layer& scene) {
    Layer whole(scene, Area{0, 0, width, 640});
    backdrop(whole, 232);
    turf(whole, 230, 90);
    whole.put(scene);
    filled(down(70, 300, {{0, {0x04180c, .34}}, {.5, {0x04180c, .1}}, {.9, {0x04180c, 0}}, {1, {0x04180c, .12}}}))(scene);
}

// ---------------------------------------------------------------- what stands on it

void rail(Figure& figure) {
    // The rail has its own period of 1714, not that of the course. Twenty posts at 85.7 fill it
    // exactly, so the spacing carries on where one end meets the other.
    constexpr double length = 1714, pitch = length / 20;
    SeededRandom random(8);
    for (int i = 0; i < 340; ++i) {  // a low hedge in flower
        const double x = i * length / 340, up = random.between(0, 10);
        // Repeats leaves that cross an end, as `allRound` does for the course. `up` is drawn
        // before this loop, so the copies agree in height and colour.
        for (const double turn : {-length, 0., length})
            if (std::abs(x + turn - length / 2) < length / 2 + 12)
                figure.mark(oval({x + turn, 57 - up}, 7, 5), mix(mix(0x14482c, 0x5c9c38, up / 10), sun, .04 * up));
    }
    for (int i = 0; i < 150; ++i) {
        // Flowers have a radius of 3 and stay 6 away from the ends, so they need no copies.
        const Point at{random.between(6, length - 6), random.between(45, 58)};
        const Colour petals = i % 3 == 0 ? 0xffffff : i % 3 == 1 ? 0xff7a8c : 0xffd050;
        figure.mark(all({painted(disc(at, 3), petals * .8), painted(disc(at - Point{.6, .7}, 2.1), petals)}));
    }
    for (int post = 0; post < 20; ++post)
        figure.add(matter::lacquer(2), strand({{pitch * post + 46, 16}, {pitch * post + 38, 30}, {pitch * post + 38, 58}}, 7, 8), 0xece4dc);
    figure.add(matter::lacquered, plate(-20, 9, length + 40, 11), 0xfffaf0);
}

// A banner between chequered posts, with a horseshoe on a pole in front. The client shows only the lower half of the
// picture.
void finishArch(Figure& figure) {
    for (const double x : {34., 240.})
        figure.add(matter::lacquer(3), plate(x, 150, 26, 210, 3), white, [x](cairo_t* c) {
            // Each post is two squares wide, and the dark one changes sides from row to row.
            for (int i = 0; i < 17; ++i) painted(plate(x + 13 * (i % 2), 150 + 13. * i, 13, 13), 0x14141c)(c);
        });
    figure.add(matter::cloth, plate(14, 180, 272, 40, 8), 0xf0342c, [](cairo_t* c) {
        for (int i = 0; i < 28; ++i) painted(plate(14 + 10. * i, 200 + 10 * (i % 2), 10, 10), white)(c);
    });
    figure.add(matter::lacquer(2), plate(145, 250, 10, 112), white);
    // Angles run clockwise from the right, as y points down. The arc goes round the bottom and
    // leaves the horseshoe open at the top. The nails stop .2 short of each end.
    figure.add(matter::chased(metal::gold, 6), drawn(arc({150, 258}, 50, -.9, pi + .9), white, 22));
    for (int i = 0; i < 7; ++i) figure.mark(disc(polar({150, 258}, -.7 + i * (pi + 1.4) / 6, 50), 3), 0x5e2c05);
    figure.add(matter::enamel, disc({150, 258}, 28), white, painted(ring({150, 258}, 23, 13), 0xf0342c));
}

// The end of a starting stall, whose padded door folds away. The horse already stands at the line, in front of the
// stall.
void startingGate(Figure& figure, double open) {
    // The door's free edge moves from 40 when shut to 14 when open, and the upright at that edge
    // moves with it.
    const double leaf = 40 - 26 * open;
    figure.add(matter::cloth, plate(-10, 122, leaf + 10, 56, 6), down(122, 178, {0x3cb06c, 0x0c4c2c}), painted(plate(-10, 144, 60, 9), 0xfff4d8));
    figure.add(matter::lacquer(2), plate(leaf, 100, 8, 86, 3), 0xfff8ec);
}

// ---------------------------------------------------------------- what a horse leaves behind

void flyingTurf(Layer& scene, double phase) {
    // Gives each piece its own age from 0 to 1, which starts again after a full phase, so that the
    // movement loops without a jump. The phase mustn't be negative, since fmod would keep the
    // sign.
    const auto aged = [phase](double born) { return std::fmod(phase + born, 1); };
    for (int puff = 0; puff < 7; ++puff) {
        const double age = aged(puff / 7.);
        // Strength is 0 at both ends of a puff's life, so it isn't seen to leap back to the
        // hooves.
        vapour(scene, {.middle = {214 - 172 * age, 86 - 26 * age}, .halfWidth = 24 + 38 * age, .halfHeight = 10 + 24 * age, .lit = 0xffeec0, .shaded = 0xb8824c,
                       .strength = .9 * (1 - age) * smooth(0, .12, age), .seed = puff});
    }
    for (int clod = 0; clod < 18; ++clod) {
        // Steps of .618 spread the births evenly without a visible rhythm. Size and path come from
        // the clod's number, so they hold from one frame to the next.
        const double own = noise(clod * 2.3, 4), age = aged(clod * .618), size = (2.4 + 3.4 * own) * (1 - .5 * age);
        // age * (1 - age) is a throw: it leaves the ground at 86, is highest at half its age and
        // comes down at 86 again.
        const Point at{224 - (90 + 110 * own) * age, 86 - (150 + 190 * noise(clod * 1.9, 8)) * age * (1 - age)};
        painted(star(at, 5, size, size * .7, age * 9 + clod), clod % 3 ? Colour(0x5a3a1c) : Colour(0x2c6a2c))(scene);
    }
}

}  // namespace art::race_horse
