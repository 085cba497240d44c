/*
 * Describes the materials in which the rank letters can be made. Each public function returns a
 * RankLook, a recipe that draws nothing yet: a face with its matter and painting, and for some
 * looks a rim, a stick that turns strokes into an outline, or a finish that adds details to the
 * figure. The paintings receive the letter later and take their colours from its hue, usually by
 * way of calm or washed. Random patterns are seeded with the letter's rank, so one rank looks the
 * same in each drawing while different ranks differ. covered wraps another look and lays a cover
 * such as snow over the result.
 */
#include "media/parts/Letters.h"

#include "media/paint/Noise.h"
#include "media/parts/Masonry.h"
#include "media/parts/Wool.h"

namespace art::letters {

constexpr Area everywhere{0, 0, symbolWidth, symbolHeight};

// Turns a function of the position into a drawing. The colours go on a separate sheet first, so
// translucent ones let the paint beneath show through. The function is copied into the drawing,
// and therefore whatever it captures must be captured by value.
static Drawing grain(std::function<Colour(double x, double y)> colour) {
    return [=](cairo_t* c) {
        Layer sheet(c, everywhere);
        perPixel(sheet, colour);
        sheet.put(c);
    };
}

// The gradient spans the letter's ink rather than the whole symbol, so each letter shows the full
// range from light to deep.
static Drawing shaded(const RankLetter& letter, const Hue& hue) {
    return filled(down(letter.ink.y, letter.ink.y + letter.ink.h, {{0, hue.light}, {.5, hue.body}, {1, hue.deep}}));
}

// The letter's colours, with a lighter `deep` than other pictures have.
static Hue calm(const RankLetter& letter) {
    const Hue& hue = letter.hue;
    return {hue.light, hue.body, mix(hue.deep, hue.body, .25)};
}

// Moves all three shades of the calm hue towards `with`. A share of 0 leaves them alone, and 1
// would make them all equal and remove the shading.
static Hue washed(const RankLetter& letter, Colour with, double share) {
    const Hue hue = calm(letter);
    return {mix(hue.light, with, share), mix(hue.body, with, share), mix(hue.deep, with, share)};
}

// Has the form of a painting, so looks that need no pattern pass it by name as their face.
static Drawing plain(const RankLetter& letter) { return shaded(letter, calm(letter)); }

// Clouds from `deep` to `light`.
static Drawing clouded(Colour light, Colour deep, Size size, double strength, int seed) {
    return grain([=](double x, double y) {
        // Noise of .5 leaves the ground untouched. With a strength of .7, noise of .8 gives .42
        // and lays `light` on at that opacity, while noise of .2 gives -.42 and does the same with
        // `deep`.
        const double cloud = 2 * strength * (fractalNoise(x / size.w, y / size.h, 4, seed) - .5);
        return cloud > 0 ? alpha(light, std::min(1., cloud)) : alpha(deep, std::min(1., -cloud));
    });
}

// ---------------------------------------------------------------- enamel, wood, stone

RankLook enamelled(const Tones& metal) {
    return {.face = {{.depth = .4, .ambient = .8, .diffuse = .48, .gloss = .25, .focus = 18, .rim = .5}, plain},
            .rim = {4, {matter::forged(metal, 3)}}};
}

// The dark grain of a board that was sawn along the tree.
static double yearRings(double x, double y, int seed) {
    // The sine draws a line about every 13 units down the letter, and the noise bends these lines
    // into grain. The cube keeps them narrow: halfway up the wave, .5 becomes .125.
    return std::pow(.5 + .5 * std::sin(y / 2.1 + 15 * fractalNoise(x / 40, y / 18, 3, seed) + x / 30), 3.);
}

RankLook carved(Colour wood) {
    const Matter sawn{.relief = Relief::bevelled, .edge = 4, .ambient = .74, .diffuse = .58, .gloss = .08, .focus = 10, .rim = .3, .bump = 1};
    return {.face = {sawn,
                     [=](const RankLetter& letter) {
                         // `deep` and `seed` are copied out because the inner function may run
                         // when the reference to the letter is no longer valid.
                         return all({plain(letter), grain([=, deep = letter.hue.deep, seed = letter.rank](double x, double y) {
                                         // Paint has worn off where the noise exceeds about .7.
                                         // The narrow range from .68 to .76 gives the patches firm
                                         // edges, and `seed + 7` keeps them from following the
                                         // year rings.
                                         const double worn = smooth(.68, .76, fractalNoise(x / 20, y / 8, 4, seed + 7));
                                         return mix(alpha(deep, .4 * yearRings(x, y, seed)), alpha(wood, .8), worn);
                                     })});
                     }},
            .rim = {5, {sawn, [=](const RankLetter&) {
                            // The rim has a fixed seed, so its grain is the same on each letter.
                            return all({filled(wood), grain([=](double x, double y) { return alpha(wood * .35, .5 * yearRings(x, y, 3)); })});
                        }}}};
}

RankLook hewn(Colour stone, double block) {
    return {.face = {{.relief = Relief::bevelled, .edge = 6, .depth = .9, .ambient = .74, .diffuse = .64, .gloss = .05, .focus = 8, .rim = .3, .bump = 1.6},
                     [=](const RankLetter& letter) {
                         // Joints lie over the colour, and the clouds come last, so they weather
                         // stones and joints alike.
                         return all({shaded(letter, washed(letter, stone, .3)), ashlar(everywhere, block, letter.rank + 1),
                                     clouded(white, black, {9, 9}, .4, letter.rank)});
                     }}};
}

RankLook jade(const Tones& metal) {
    return {.face = {{.relief = Relief::puffed, .depth = .8, .ambient = .84, .diffuse = .42, .gloss = .5, .focus = 22, .rim = .7},
                     [](const RankLetter& letter) {
                         // The washed hue also supplies the dark clouds, which keeps them in the
                         // tone of the ground.
                         const Hue hue = washed(letter, 0xd8f0dc, .22);
                         return all({shaded(letter, hue), clouded(0xf4fff0, hue.deep, {26, 14}, .7, letter.rank + 2)});
                     }},
            .rim = {2.6, {matter::forged(metal, 2.4)}}};
}

// ---------------------------------------------------------------- lacquer, porcelain, pearl

RankLook lacquered(Colour ground) {
    // The letter's colour stays on the face. The rim ignores the letter and takes `ground`, so all
    // ranks share one lacquer border.
    return {.face = {{.relief = Relief::bevelled, .edge = 5, .ambient = .8, .diffuse = .5, .gloss = .45, .focus = 24, .rim = .5}, plain},
            .rim = {5, {{.relief = Relief::bevelled, .edge = 4, .ambient = .7, .diffuse = .6, .gloss = .6, .focus = 20, .rim = .8},
                        [=](const RankLetter&) { return filled(ground); }}}};
}

static Drawing blossom(Point centre, double turn, Colour ink) {
    std::vector<Drawing> petals;
    // Five petals a fifth of a turn apart. Their centres are about 5.9 units from each other and
    // their radius is 3.7, so neighbours overlap and leave no gap. The yellow heart follows to
    // cover the place where they meet.
    for (int i = 0; i < 5; i++) petals.push_back(painted(disc(polar(centre, turn + i * .4 * pi, 5), 3.7), ink));
    petals.push_back(painted(disc(centre, 2.2), 0xffe48a));
    return all(petals);
}

RankLook porcelain(Colour brush, const Tones& rim) {
    return {.face = {{.relief = Relief::puffed, .depth = .7, .ambient = .82, .diffuse = .42, .gloss = .5, .focus = 26, .rim = .4},
                     [=](const RankLetter& letter) {
                         const Colour ink = mix(letter.hue.body, brush, .1);
                         // Runs from nearly white at the top to full ink at the foot, so the pale
                         // flowers stand out more strongly further down.
                         std::vector<Drawing> painting{shaded(letter, {mix(0xf6f8ff, ink, .25), mix(0xf0f4ff, ink, .72), mix(ink, letter.hue.deep, .25)})};
                         SeededRandom random(letter.rank + 3);
                         // Four rows, at y = 24, 53, 82 and 111. Each starts at a random offset,
                         // so the flowers don't line up in columns. Within a row they are 32 units
                         // apart and about 17 wide, so they can't touch.
                         for (double y = 24; y < 118; y += 29)
                             for (double x = 18 + random.between(0, 14); x < 140; x += 32)
                                 painting.push_back(blossom({x, y + random.between(-6, 6)}, random.between(0, 1), {0xfffcf4, .9}));
                         return all(painting);
                     }},
            .rim = {2.6, {matter::forged(rim, 2.4)}}};
}

RankLook pearl(const Tones& rim) {
    return {.face = {{.relief = Relief::bevelled, .edge = 6, .depth = .7, .ambient = .86, .diffuse = .38, .gloss = .4, .focus = 16, .rim = .7},
                     [](const RankLetter& letter) {
                         return all({shaded(letter, washed(letter, white, .05)), grain([hue = letter.hue, seed = letter.rank](double x, double y) {
                                         // The wave changes its sign from band to band: positive
                                         // values lay on a light sheen of up to .5, negative ones
                                         // a shade of up to .34. The noise bends the bands, which
                                         // would otherwise be level stripes.
                                         const double sheen = std::sin(18 * fractalNoise(x / 40, y / 22, 2, seed) + y / 16);
                                         return sheen > 0 ? alpha(mix(hue.light, white, .6), .5 * sheen) : alpha(hue.deep, -.34 * sheen);
                                     })});
                     }},
            .rim = {3.4, {matter::forged(rim, 3)}}};
}

// ---------------------------------------------------------------- glass

// Pieces in shades of the letter's colour, with joints of the colour `between`.
static Drawing pieced(const RankLetter& letter, double size, double joint, Colour between) {
    // `edge` is measured in pieces rather than units, so the joint's width is divided by `size` as
    // well: 1.3 units in pieces of 44 give a limit of about .03. `chance` sets the shade of a
    // whole piece. A chance of .4 moves it 56 % from body to light, and .9 moves it 45 % from body
    // to deep.
    return grain([=, hue = letter.hue, seed = letter.rank + 11](double x, double y) {
        const Shard shard = shardAt(x / size, y / size, seed);
        if (shard.edge < joint / size) return between;
        return shard.chance < .5 ? mix(hue.body, hue.light, shard.chance * 1.4) : mix(hue.body, hue.deep, shard.chance - .45);
    });
}

RankLook leaded(const Tones& lead) {
    return {.face = {{.relief = Relief::bevelled, .edge = 3, .depth = .5, .ambient = .9, .diffuse = .4, .gloss = .8, .focus = 24, .rim = .8, .bump = .7},
                     [](const RankLetter& letter) { return pieced(letter, 44, 1.3, mix(letter.hue.light, white, .4)); }},
            .rim = {3.6, {matter::forged(lead, 3)}}};
}

RankLook mosaic(Colour grout) {
    return {.face = {{.relief = Relief::bevelled, .edge = 4, .depth = .6, .ambient = .82, .diffuse = .5, .gloss = .3, .focus = 20, .rim = .4, .bump = .8},
                     [=](const RankLetter& letter) { return pieced(letter, 9, 1, mix(letter.hue.deep, grout, .45)); }},
            .rim = {3, {matter::forged(metal::gold, 2.6)}}};
}

RankLook blown() {
    return {.face = {{.relief = Relief::puffed, .ambient = .84, .diffuse = .36, .gloss = .8, .focus = 34, .rim = 1}, [](const RankLetter& letter) {
                         // The shades are deliberately out of order: the middle of the letter is
                         // darkest and the foot lightest, as if light gathered at the bottom of
                         // the glass.
                         std::vector<Drawing> glass{shaded(letter, {letter.hue.body, letter.hue.deep, letter.hue.light})};
                         SeededRandom random(letter.rank + 5);
                         for (int i = 0; i < 26; i++) {
                             const Point at{random.between(18, 132), random.between(20, 116)};
                             // Outlines instead of filled discs, so the bubbles look hollow and
                             // the glass shows inside them.
                             glass.push_back(drawn(disc(at, random.between(1.6, 4)), {0xffffff, .65}, 1.3));
                         }
                         return all(glass);
                     }}};
}

RankLook icy() {
    return {.face = {{.relief = Relief::chiselled, .edge = 9, .depth = .7, .ambient = .86, .diffuse = .44, .gloss = .5, .focus = 22, .rim = 1},
                     [](const RankLetter& letter) {
                         return all({shaded(letter, washed(letter, 0xc8ecff, .3)), grain([seed = letter.rank](double x, double y) {
                                         const Shard shard = shardAt(x / 30, y / 30, seed);
                                         // Cracks are the strips within .04 of an edge, about 1.2
                                         // units at this size. Squaring the chance keeps the
                                         // pieces between them faint: .5 gives an opacity of only
                                         // .085.
                                         return alpha(white, shard.edge < .04 ? .6 : .34 * shard.chance * shard.chance);
                                     })});
                     }}};
}

// ---------------------------------------------------------------- fire

RankLook embers(Colour crust) {
    return {.face = {{.relief = Relief::bevelled, .edge = 5, .depth = .8, .ambient = .9, .diffuse = .5, .gloss = .1, .focus = 12, .rim = .3},
                     [=](const RankLetter& letter) {
                         return grain([=, hue = letter.hue, seed = letter.rank](double x, double y) {
                             // Shifting the position by noise makes the straight edges of the
                             // pieces waver like cracks in a crust. The same shift serves both
                             // axes.
                             const double bend = 5 * fractalNoise(x / 12, y / 12, 3, seed);
                             const Shard shard = shardAt((x + bend) / 26, (y + bend) / 26, seed + 4);
                             // The bounds are reversed, so the value falls as the distance grows:
                             // full glow up to .02 from a crack, none beyond .17. The second
                             // factor fades the glow out towards the top, so the heat seems to
                             // rise from the foot.
                             const double glow = smooth(.17, .02, shard.edge) * smooth(10, 80, y);
                             return mix(mix(crust, hue.body, .74 + .2 * smooth(50, 115, y)) * (.8 + .4 * shard.chance), hue.light, glow);
                         });
                     }},
            .rim = {3.4, {{.relief = Relief::flat, .ambient = 1, .diffuse = .3, .gloss = 0},
                          [](const RankLetter& letter) {
                              // The rim is lighter than the face and, with full ambient light and
                              // flat relief, hardly shaded. That makes it look like a glowing
                              // edge.
                              const Colour glow = letter.hue.light;
                              return shaded(letter, {mix(glow, white, .5), glow, mix(glow, 0xffe070, .6)});
                          }}}};
}

// ---------------------------------------------------------------- cloth and paper

RankLook knitted() {
    return {.face = {matter::knitted, [](const RankLetter& letter) {
                         return all({plain(letter), grain([deep = letter.hue.deep * .6](double x, double y) {
                                         // Knitted columns. Each stitch looks like a V, and the yarn is dark where it
                                         // runs beneath the next stitch.
                                         const double aside = std::abs(std::remainder(x, 14)) / 7, along = y / 10 + .8 * aside;
                                         // `aside` runs from 0 in the middle of a column to 1 at
                                         // its border. The clamp keeps the square root at about
                                         // .35 or more, so the borders darken without turning into
                                         // hard black lines.
                                         const double round = std::abs(std::sin(pi * along)) * std::sqrt(std::sin(pi * std::clamp(aside, .04, .96)));
                                         return alpha(deep, .62 * smooth(.75, .1, round));
                                     })});
                     }}};
}

// Cloth with one row of woven diamonds across the middle, and a gold cord around the letter.
RankLook woven(Colour yarn) {
    return {.face = {{.relief = Relief::bevelled, .edge = 5, .depth = .7, .ambient = .8, .diffuse = .5, .gloss = .06, .rim = .4, .bump = .5},
                     [=](const RankLetter& letter) {
                         // The band is centred on the letter's ink, and cords and diamonds are
                         // placed from this line, so they move with it.
                         const double middle = letter.ink.middle().y;
                         std::vector<Drawing> cloth{plain(letter), grain([hue = calm(letter)](double x, double y) { return alpha(hue.deep, .16 + .16 * std::sin(x * 1.6) * std::sin(y * 1.6)); }),
                                                    painted(plate(0, middle - 12, 150, 24), alpha(letter.hue.deep, .55)),
                                                    drawn(together({curve({{0, middle - 12}, {150, middle - 12}}), curve({{0, middle + 12}, {150, middle + 12}})}), yarn, 2)};
                         // Diamonds are 14 wide and 15 apart, which leaves a gap of one unit. The
                         // smaller one in the letter's colour turns each into a frame, so it must
                         // be added second.
                         for (double x = 3; x < 150; x += 15) {
                             cloth.push_back(painted(facet({{x - 7, middle}, {x, middle - 8}, {x + 7, middle}, {x, middle + 8}}), yarn));
                             cloth.push_back(painted(facet({{x - 3, middle}, {x, middle - 3.6}, {x + 3, middle}, {x, middle + 3.6}}), letter.hue.body));
                         }
                         return all(std::move(cloth));
                     }},
            .rim = {4, {matter::forged(metal::gold, 3)}}};
}

RankLook quilted(Colour thread) {
    return {.face = {{.relief = Relief::puffed, .depth = .6, .ambient = .74, .diffuse = .54, .gloss = .25, .focus = 9, .rim = .6, .bump = 2.2},
                     [=](const RankLetter& letter) {
                         return grain([=, hue = calm(letter)](double x, double y) {
                             // `u` and `v` are zero along the two sets of slanting seams, which
                             // repeat every 19 units. Their product darkens both sets. The sum
                             // falls below .34 only where both are small, at the crossings, and
                             // there the thread shows as a knot. The low power makes the cloth
                             // brighten quickly beside a seam, so the valleys stay narrow.
                             const double u = std::abs(std::sin(pi * (x + y) / 19)), v = std::abs(std::sin(pi * (x - y) / 19));
                             return u + v < .34 ? thread : mix(hue.deep, mix(hue.body, hue.light, .25), std::pow(u * v, .35));
                         });
                     }}};
}

RankLook folded() {
    return {.face = {{.relief = Relief::chiselled, .edge = 16, .depth = 1, .ambient = .7, .diffuse = .66, .gloss = 0, .rim = .1, .soft = .2},
                     [](const RankLetter& letter) {
                         std::vector<Drawing> paper{shaded(letter, washed(letter, white, .3))};
                         // Odd rows start 9 units further right, half of the spacing of 18, so the
                         // dots alternate like those on printed paper.
                         for (int row = 0; row < 8; row++)
                             for (double x = row % 2 * 9; x < 150; x += 18) paper.push_back(painted(disc({x, 10 + row * 16.}, 2.6), {0xffffff, .6}));
                         return all(paper);
                     }}};
}

// ---------------------------------------------------------------- sweets, wax, paper lanterns

RankLook striped() {
    return {.face = {{.relief = Relief::puffed, .depth = .9, .ambient = .8, .diffuse = .46, .gloss = .5, .focus = 26, .rim = .5},
                     [](const RankLetter& letter) {
                         std::vector<Drawing> stripes{plain(letter)};
                         // Each stripe leans 100 units to the right between foot and top. The loop
                         // starts at -120 because a stripe that begins left of the symbol still
                         // crosses its upper left corner. Stripes are 10 wide in a period of 28.
                         for (double x = -120; x < 160; x += 28)
                             stripes.push_back(painted(facet({{x, 134}, {x + 10, 134}, {x + 110, 0}, {x + 100, 0}}), letter.hue.light));
                         return all(stripes);
                     }}};
}

RankLook sugared() {
    return {.face = {{.relief = Relief::puffed, .ambient = .88, .diffuse = .4, .gloss = .3, .focus = 14, .rim = .8, .bump = .5}, [](const RankLetter& letter) {
                         std::vector<Drawing> jelly{shaded(letter, {letter.hue.body, letter.hue.body, letter.hue.light})};
                         SeededRandom random(letter.rank + 9);
                         // The many small grains vary in size and opacity, so they look like sugar
                         // rather than a regular pattern. The fresh generator above returns the
                         // same grains each time the letter is drawn.
                         for (int i = 0; i < 420; i++) {
                             const Point at{random.between(10, 140), random.between(10, 124)};
                             jelly.push_back(painted(disc(at, random.between(.7, 1.5)), {0xffffff, random.between(.3, .85)}));
                         }
                         return all(jelly);
                     }}};
}

RankLook baked(Colour dough) {
    // The letter is icing and the rim the biscuit around it. Only the dough is clouded, with a
    // seed that doesn't depend on the letter.
    return {.face = {{.relief = Relief::puffed, .depth = .5, .ambient = .82, .diffuse = .46, .gloss = .3, .focus = 18, .rim = .4},
                     [](const RankLetter& letter) { return shaded(letter, washed(letter, white, .14)); }},
            .rim = {6, {{.relief = Relief::bevelled, .edge = 5, .ambient = .76, .diffuse = .56, .gloss = .08, .rim = .3, .bump = 1},
                        [=](const RankLetter&) { return all({filled(dough), clouded(white, black, {5, 5}, .5, 1)}); }}}};
}

RankLook waxen() {
    return {.face = {{.relief = Relief::puffed, .depth = .8, .ambient = .84, .diffuse = .42, .gloss = .3, .focus = 14, .rim = .4},
                     [](const RankLetter& letter) {
                         const Hue hue = washed(letter, 0xfff0d0, .14);
                         return shaded(letter, {mix(hue.light, 0xffe8a0, .4), hue.body, hue.deep});
                     }}};
}

RankLook lantern(Colour ribs) {
    return {.face = {{.relief = Relief::puffed, .depth = .4, .ambient = .98, .diffuse = .26, .gloss = .05, .rim = .2, .bump = .6},
                     [=](const RankLetter& letter) {
                         const Hue hue = calm(letter);
                         // The tones run from the middle outwards, not from top to bottom, so the
                         // paper seems lit by a lamp inside. High ambient and low diffuse light
                         // keep the relief from spoiling this.
                         const Tones lit{{0, mix(hue.light, 0xfff4c0, .5)}, {.5, mix(hue.body, hue.light, .4)}, {1, hue.body}};
                         std::vector<Drawing> paper{filled(around(letter.ink.middle(), 66, lit))};
                         // The middle of each rib lies 5 units lower than its ends, which makes
                         // the paper look round.
                         for (double y = 18; y < 120; y += 8.5) paper.push_back(drawn(curve({{0, y - 3}, {75, y + 2}, {150, y - 3}}), alpha(ribs, .5), 1.5));
                         return all(paper);
                     }}};
}

// ---------------------------------------------------------------- sticks

static std::function<Shape(const Line&)> rod(double width) {
    return [=](const Line& stroke) { return wire(stroke, width); };
}

// Rings around a stick, `spacing` apart.
static Shape rings(const RankLetter& letter, double width, double spacing, double bow) {
    // Uses only the first stroke, so the letter must have at least one, and further strokes would
    // get no rings.
    const Line& path = letter.strokes.front();
    return rungs(path, width, width, int(placesAlong(path, spacing).size()) - 1, bow);
}

RankLook bamboo() {
    return {.face = {{.relief = Relief::puffed, .ambient = .74, .diffuse = .56, .gloss = .2, .focus = 14, .rim = .4}, [](const RankLetter& letter) {
                         const Hue hue = washed(letter, 0xe0d088, .22);
                         const Shape joints = rings(letter, 30, 27, .12);
                         return all({shaded(letter, hue), drawn(joints, hue.deep * .6, 4), drawn(moved(joints, {0, 2.4}), mix(hue.light, white, .3), 1.8)});
                     }},
            .stick = {26, rod(26), true}};
}

RankLook bones() {
    return {.face = {{.relief = Relief::puffed, .ambient = .76, .diffuse = .54, .gloss = .14, .focus = 10, .rim = .4},
                     [](const RankLetter& letter) { return shaded(letter, washed(letter, 0xfff0d0, .3)); }},
            .stick = {27, [](const Line& stroke) {
                          std::vector<Shape> parts{wire(stroke, 20)};
                          // The stroke needs two points or more, since the direction of each end
                          // is taken from the point next to it. In a stroke of just two, each
                          // point serves as the other's neighbour.
                          const std::size_t last = stroke.size() - 1;
                          // Adds two round knobs at each end, .9 radians to either side of the
                          // direction in which the bone points. They make the end about 31 units
                          // wide on a shaft of 20. Only the first pair names its type, and the
                          // second takes it from there.
                          for (const auto& [end, before] : {std::pair{stroke[0], stroke[1]}, {stroke[last], stroke[last - 1]}})
                              for (const double side : {-.9, .9}) parts.push_back(disc(polar(end, angleOf(before, end) + side, 7.6), 9.4));
                          return together(parts);
                      }, true}};
}

// Calls `draw` for both ends of each stroke. `heading` points from the end into the stroke.
static void atEnds(const RankLetter& letter, const std::function<void(Point end, double heading)>& draw) {
    // Each stroke must have at least two points, because the heading comes from the end's
    // neighbour. The last end looks back to the point before it, so both headings point inwards.
    for (const Line& stroke : letter.strokes) {
        const std::size_t last = stroke.size() - 1;
        draw(stroke[0], angleOf(stroke[0], stroke[1]));
        draw(stroke[last], angleOf(stroke[last], stroke[last - 1]));
    }
}

// The finish keeps a reference to `metal` instead of a copy, so the tones must live as long as the
// look. Pass a constant, not a temporary.
RankLook pipes(const Tones& metal) {
    return {.face = {matter::cast(metal::silver), [](const RankLetter& letter) { return filled(mix(letter.hue.light, letter.hue.body, .45)); }},
            .stick = {22, rod(20), true},
            .finish = [&metal](Figure& figure, const RankLetter& letter) {
                atEnds(letter, [&](Point end, double heading) {
                    // The collar is centred on the stroke's end, half of 7.2 and of 25.2 back from
                    // it, and then turned about that point so that it lies across the pipe. It is
                    // wider than the pipe and shows as a flange.
                    figure.add(matter::cast(metal), turned(plate(end.x - 3.6, end.y - 12.6, 7.2, 25.2, 2), end, heading));
                });
            }};
}

// As with pipes, the finish refers to the caller's `metal`, which must outlive the look. The
// rivets are round, so they ignore the heading.
RankLook strips(const Tones& metal) {
    return {.face = {{.relief = Relief::bevelled, .edge = 2, .ambient = .78, .diffuse = .5, .gloss = .2, .focus = 14, .rim = .4}, plain},
            .rim = {3.4, {matter::forged(metal, 3)}},
            .stick = {22, rod(22), true},
            .finish = [&metal](Figure& figure, const RankLetter& letter) {
                atEnds(letter, [&](Point end, double) { figure.add(matter::cast(metal), disc(end, 4.4)); });
            }};
}

RankLook rope() {
    return {.face = {{.relief = Relief::puffed, .ambient = .74, .diffuse = .56, .gloss = .04, .focus = 10, .rim = .3, .bump = 1.4},
                     [](const RankLetter& letter) {
                         const Hue hue = washed(letter, 0xe8cc98, .22);
                         // Rings close together and strongly bowed look like twisted strands. With
                         // the slight bow of .12 that bamboo uses, they would look like joints.
                         return all({shaded(letter, hue), drawn(rings(letter, 30, 10, .5), hue.deep * .6, 2.4)});
                     }},
            .stick = {25, rod(25), true}};
}

RankLook neon() {
    return {.face = {{.relief = Relief::puffed, .ambient = 1, .diffuse = .3, .gloss = .3, .rim = .3}, [](const RankLetter& letter) {
                         // Widening the same core line from white through light to the body's
                         // colour gives the look of a glass tube. The widest line must come first,
                         // or it would hide the narrower ones.
                         const Shape core = curve(letter.strokes.front());
                         return all({filled(letter.hue.body), drawn(core, letter.hue.light, 13), drawn(core, white, 6.5)});
                     }},
            .stick = {25, rod(22), true},
            .finish = [](Figure& figure, const RankLetter& letter) {
                // The lamps are 12 units apart with a radius of 25, so their halos overlap and
                // merge into one even glow. The low opacity of .2 allows for this sum.
                for (const Line& stroke : letter.strokes)
                    for (const Point& place : placesAlong(stroke, 12)) figure.lamp(place, 25, alpha(letter.hue.body, .2));
            }};
}

RankLook bulbs(const Tones& metal) {
    return {.face = {{.relief = Relief::flat, .ambient = .85, .diffuse = .4, .gloss = .1}, plain},
            .rim = {3.4, {matter::forged(metal, 3)}},
            .stick = {24, rod(24)},
            .finish = [](Figure& figure, const RankLetter& letter) {
                for (const Line& stroke : letter.strokes)
                    for (const Point& place : placesAlong(stroke, 15)) {
                        // The halo has a radius of 6.5 and the bulbs are 15 apart, so on a
                        // straight stroke each bulb keeps its own light. The halo lies beneath the
                        // bulb.
                        figure.mark(disc(place, 6.5), fading(place, 6.5, {0xffe8a0, .7}));
                        figure.mark(disc(place, 3), around(place - Point{1, 1}, 3.4, {0xffffff, 0xffe69a}));
                    }
            }};
}

RankLook stitched(Colour leather, Colour thread) {
    return {.face = {{.relief = Relief::puffed, .depth = .8, .ambient = .74, .diffuse = .54, .gloss = .22, .focus = 10, .rim = .4, .bump = .6},
                     [=](const RankLetter& letter) {
                         return all({shaded(letter, washed(letter, leather, .2)), grain([seed = letter.rank](double x, double y) {
                                         // The reversed bounds darken the lines between tiny
                                         // pieces of 4.5 units and leave their middles clear,
                                         // which gives the creases of leather.
                                         return alpha(black, .25 * smooth(.16, .02, shardAt(x / 4.5, y / 4.5, seed).edge));
                                     })});
                     }},
            .stick = {25, rod(25)},
            .finish = [=](Figure& figure, const RankLetter& letter) {
                for (const Line& stroke : letter.strokes) seam(figure, stroke, thread, 7);
            }};
}

// ---------------------------------------------------------------- covers, such as snow

// Covers the letter's upper edges `depth` thick, and up to `drops` thicker where drops hang down. Like snow, the cover
// is thinner on steep edges and towards the letter's foot.
static Layer coverOn(const Layer& body, double depth, double drops) {
    const Plane whole = body.coverage();
    // The loop writes to a copy because each row reads others above and below it, which must still
    // hold the letter's own coverage.
    Plane cover = whole;
    const double scale = body.scale();
    for (int x = 0; x < whole.columns; x++) {
        // The wave brings a drop about every 16 units, moved a little by the noise so that the
        // spacing isn't even. The cube makes the drops narrow, with wide gaps between them.
        const double across = body.unitsAt(x, 0).x, drop = std::pow(.5 + .5 * std::sin(across / 2.6 + 2 * noise(across / 9, 1)), 3.);
        // Thickness in units, turned into pixels by `scale`. With depth 8, drops 6 and noise of
        // .5, the tip of a drop is 14 units thick, or 28 pixels at a scale of 2.
        const double thick = (depth * (.75 + .5 * noise(across / 7, 4)) + drops * drop) * scale;
        for (int y = 0; y < whole.rows; y++) {
            // Is 1 in the upper 30 % of the layer and falls to 0 at 85 %, so the cover thins out
            // towards the foot and the lowest part stays bare.
            const double high = smooth(.85, .3, double(y) / whole.rows);
            const int reach = int(thick * high), rise = int(2 * scale * high);
            // Leaves out a thin cover, which would look like dirt.
            const float above = reach < 2 * scale ? 1 : y < reach ? 0 : whole.row(y - reach)[x];
            // A pixel is covered if the letter is there, or up to `rise` below it, so the cover
            // stands slightly above the edge. It is left out if the letter is also found `reach`
            // pixels higher, since it then lies too deep. Because this looks straight up, a steep
            // edge gets only a thin strip.
            cover.row(y)[x] = std::max(whole.row(y)[x], whole.at(x, y + rise)) * (1 - above);
        }
    }
    // Columns are calculated separately and leave a ragged edge. The blur rounds it, and the next
    // line sharpens it again: .4 becomes 0, .5 stays, and .6 becomes 1.
    blur(cover, .9 * scale);
    for (float& value : cover.values) value = std::clamp((value - .5f) * 5 + .5f, 0.f, 1.f);
    // White only carries the shape here. covered tints the layer afterwards.
    return coloured(cover, body, white);
}

RankLook covered(RankLook look, const Matter& matter, const Hue& cover, double depth, double drops) {
    // `before` copies the old finish before the assignment replaces it; otherwise the look would
    // lose its own details.
    look.finish = [=, before = look.finish](Figure& figure, const RankLetter& letter) {
        // A look without a finish holds an empty function, and calling that would throw. The old
        // finish must run first, because the cover takes its shape from what is on the canvas and
        // should also lie on rivets or collars.
        if (before) before(figure, letter);
        Layer layer = coverOn(figure.canvas, depth, drops);
        // Colour comes before light, so that the shading falls on the cover's own hue. Both work
        // on the separate layer and leave the letter beneath unchanged.
        tint(layer, shaded(letter, cover));
        illuminate(layer, matter, figure.light);
        figure.lay(layer);
    };
    return look;
}

}  // namespace art::letters
