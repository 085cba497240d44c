// Symbols: five drumheads, each painted with one kind of weather.
#include "media/parts/Nameplate.h"
#include "media/parts/Motion.h"
#include "media/parts/Water.h"
#include "media/slots/games/slot_tavrenic/Symbols.h"

namespace art::slot_tavrenic {

// Indexed by kind, in the same order as `kinds` in weather(), with each entry running from light
// to deep.
const Hue weatherHues[weatherCount] = {{0xb0ffd8, 0x18a878, 0x04443c}, {0xe8c8ff, 0x8850d8, 0x301468}, {0x90d0ff, 0x2070e8, 0x0c2478},
                                       {0xe0ffff, 0x38b8d8, 0x0c4c68}, {0xffd080, 0xf06010, 0x701404}};

// All measures are multiples of `size` about the point `at`. The two outer balls and the rounded
// plate end at nearly the same depth, .44 and .43, which gives the cloud its flat underside.
static Shape cloudShape(Point at, double size) {
    const auto ball = [&](double x, double y, double r) { return disc(at + Point{x, y} * size, r * size); };
    return together({ball(-.62, .1, .34), ball(-.24, -.2, .42), ball(.28, -.14, .38), ball(.66, .12, .32),
                     plate(at.x - .66 * size, at.y + .06 * size, 1.34 * size, .37 * size, .18 * size)});
}

// A gust of wind that rolls up at its end.
static void gust(Figure& figure, Point from, double length, double curl, double thick) {
    Line path{from, from + Point{length * .5, -3}, from + Point{length, 0}};
    // The sign of `curl` chooses the side, its amount the radius. A positive one puts the eye
    // above the line, so that the angle pi / 2 points down at the end of the straight part. From
    // there seven steps of 45 degrees wind inwards: a radius of 13 shrinks to 4.8.
    const double up = curl > 0 ? 1 : -1, r = std::abs(curl);
    const Point eye = from + Point{length, -up * r};
    for (int i = 1; i <= 7; i++) path.push_back(polar(eye, up * (pi / 2 - i * pi / 4), r * (1 - i * .09)));
    figure.add(matter::wax, strand(path, thick, thick * .5), 0xf4fffa);
}

static void wind(Figure& figure, double phase) {
    const double blown = 6 * swing(phase);
    gust(figure, {34 + blown, 52}, 56, 13, 8);
    gust(figure, {28 - blown, 68}, 78, -11, 9);
    gust(figure, {40 + blown, 84}, 44, -10, 7);
    for (int i = 0; i < 3; i++) {
        const Point at{50 + i * 24. + blown, 34 + i * 9. + 4 * swing(phase + i * .3)};
        figure.add(matter::leaf, leaf(at, at + Point{13, 5}, 4), 0xffd040);
    }
}

static void cloud(Figure& figure, double phase) {
    const double drift = 3 * swing(phase);
    figure.add(matter::wax, cloudShape({84 - drift, 48}, 30), 0xb890e8);
    const Point at{72 + drift, 70};
    figure.add(matter::wax, cloudShape(at, 44), down(46, 92, {0xffffff, 0xe4d4ff}));
    for (const double side : {-1., 1.}) {
        figure.mark(drawn(arc(at + Point{side * 13, 2}, 5.6, .3, pi - .3), 0x482078, 3));  // closed eyes
        figure.smudge(disc(at + Point{side * 22, 10}, 5), {0xff70b0, .7}, 1.6);
    }
    figure.mark(oval(at + Point{0, 12}, 3 + 2 * pulse(phase), 2.4 + 2 * pulse(phase)), 0x482078);
}

static void rain(Figure& figure, double phase) {
    const Line places = "47,56 71,68 97,58 58,84 84,90";
    for (std::size_t i = 0; i < places.size(); i++) {
        // Each drop falls from 4 above its place to 5 below and jumps back, twice for each unit of
        // phase, so the loop closes at phase 1. The .37 keeps the drops out of step: at phase 0
        // the fourth has 1.11, which leaves .11 and a fall of about -3.
        const double fall = std::fmod(phase * 2 + i * .37, 1) * 9 - 4;
        drop(figure, places[i] + Point{0, fall - 14}, i == 1 ? 32 : 25, 0x70d8ff);
    }
    figure.add(matter::wax, cloudShape({75, 40}, 33), down(24, 54, {0xf0f8ff, 0x90a8d8}));
}

static void hail(Figure& figure, double phase) {
    const struct { Point at; double r; } stones[] = {{{58, 50}, 17}, {{95, 57}, 14}, {{72, 84}, 19}, {{101, 86}, 9}, {{43, 78}, 9}};
    for (int i = 0; const auto& [at, r] : stones) {
        // `i` goes up here, so the corners below already count from 1, and each stone is turned to
        // another angle. The absolute value lets the stones bounce up from their places and never
        // sink below them.
        const double hop = 5 * std::abs(swing(phase + i++ * .13));
        Line corners;
        for (int k = 0; k < 7; k++) corners.push_back({polar(at - Point{0, hop}, k * fullTurn / 7 + i, r * (k % 2 ? 1 : .9)), true});
        figure.add(matter::gem, facet(corners), around(at - Point{r * .3, r * .4 + hop}, r * 1.5, {0xffffff, 0xc8f8ff, 0x68b8e0}));
        figure.mark(disc(at - Point{r * .34, r * .4 + hop}, r * .2), white);
    }
}

static void lightningBolt(Figure& figure, double phase) {
    const double flare = pulse(phase, 3);
    // A twelfth of a turn brings a star of 12 points back onto itself, so the rotation closes at
    // phase 1.
    figure.mark(star({75, 66}, 12, 46 + 4 * flare, 22, phase * fullTurn / 12), {0xffe070, .3 + .5 * flare});
    figure.add(matter::lacquer(3), facet("84,20 46,70 70,70 56,112 106,56 80,56 98,20"), down(20, 112, {0xffffc0, 0xffe838, 0xffb010}),
               drawn(curve("88,24 56,66 |"), {0xffffff, .9}, 3));
}

// `kind` must be from 0 to 4, since it indexes both the hues and the drawing functions.
void weather(Figure& figure, int kind, double phase) {
    const Hue& hue = weatherHues[kind];
    const Point middle{75, 66};
    figure.add(matter::forged(metal::oldBronze, 4), disc(middle, 60));
    for (int i = 0; i < 16; i++) figure.add(matter::cast(metal::gold), disc(polar(middle, i * pi / 8, 54.6), 2.8));
    figure.add(matter::enamel, disc(middle, 49), around(middle - Point{10, 14}, 70, {{0, hue.light}, {.5, hue.body}, {1, hue.deep}}));
    constexpr void (*kinds[])(Figure&, double) = {wind, cloud, rain, hail, lightningBolt};
    kinds[kind](figure, phase);
}

SymbolArt weatherSymbol(int kind) {
    // Captures `kind` by value, because the drawing runs after this function has returned. The
    // outline comes last and so takes in the name plate too.
    return [kind](Figure& figure, double phase) {
        weather(figure, kind, phase);
        nameplate(figure, "BONUS", weatherHues[kind], metal::bronze, {75, 119});
        figure.outline({0x0c1018, .95});
    };
}

}  // namespace art::slot_tavrenic
