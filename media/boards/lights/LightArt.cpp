/*
 * Builds the gallery of pictures for boards that show lamps, from a board's specification and a
 * look that supplies colours, figures and scenery. lightGallery() is the way in: it registers
 * drawers by key for the boxes, lamps, signs and panel view, and adds bursts and the main scene
 * when the board has a background. The drawers keep references to the look and, in part, to the
 * specification, so both must outlive the gallery. A lamp symbol is read by position throughout:
 * its first character sets the colour, its third the figure.
 */
#include "media/boards/lights/LightArt.h"

#include "media/paint/Noise.h"
#include "media/parts/Bulbs.h"
#include "media/parts/Scenery.h"

#include <algorithm>

namespace art {

namespace {

// Indexed by the position of a side in boards::sides, so the order must match and there must be at
// least as many hues as sides.
constexpr Hue sideHues[] = {hue::red, hue::blue, hue::green}, lampYellow{0xfff6a0, 0xf0b810, 0x8a5404};

// An id that isn't a side gives the number of sides, one past the last valid index. box()
// therefore asks isSide() first.
std::size_t sideOf(std::string_view id) { return std::size_t(std::ranges::find(boards::sides, id) - boards::sides); }

void box(cairo_t* c, const LightLook& look, const boards::Box& box, std::string_view language) {
    const bool side = boards::isSide(box.id);
    boxGround(c, box, look.table, side ? sideHues[sideOf(box.id)] : hueOf(box.id[0]));
    // The x of the odds marks the end of the room for the picture. With 80, a lamp is centred at
    // 43 and is 68 wide, which leaves the odds free.
    const double room = box.odds.x;
    if (!side) return lamp(c, look, box.id, {room / 2 + 3, box.at.height / 2 - 1}, room - 12);
    sideMark(c, look, sideOf(box.id), language, {room / 2 + 2, 29}, 46);
    const std::string name = sideName(sideOf(box.id), language);
    // The name's length changes with the language, so the font of 19 is fitted to the room less 14
    // before it is drawn.
    label(c, name, fitted(name, {typeface::heavy, 19}, room - 14), {room / 2 + 4, 62}, {.line = 0x100818, .lineWidth = 1.4});
}

// Sparks that chase each other round a lamp.
void wonSparks(cairo_t* c, const Wanted& wanted, Colour colour) {
    const Point middle = middleOf(wanted);
    const double radius = middle.x / boards::glowSize + 1;
    Layer light(c);
    drawn(disc(middle, radius), mix(colour, white, wanted.frame % 2 ? .9 : .4), 3)(light);
    for (int i = 0; i < 6; ++i) {
        // In six frames a star moves on by 60 degrees, to its neighbour's place. Even stars swell
        // and shrink with a sine that is zero at frame 0 and again at 6, when all six have the
        // same size, so the clip repeats without a jump. A different frame count needs both sixes
        // and the sine changed.
        const double angle = (i + wanted.frame / 6.) * pi / 3;
        painted(star(polar(middle, angle, radius + 1), 4, i % 2 ? 10 : 10 + 4 * std::sin(wanted.frame * pi / 3), 2.4, angle), white)(light);
    }
    shadow(c, light, colour, {0, 0}, 4, 2.4);
    light.put(c);
}

void addLamps(Gallery& gallery, const boards::BoardSpec& spec, const boards::LightSpec& light, const LightLook& look) {
    // The lamp and the winner in the row of past rounds share one drawer and differ only in size.
    // The symbol is copied into it, since the loop's reference ends with the loop.
    for (const std::string& symbol : light.symbols())
        for (const auto name : {boards::lampPicture, spec.row.winner.key})
            gallery.add(boards::named(name, symbol), [&look, symbol](cairo_t* c, const Wanted& wanted) {
                lamp(c, look, symbol, middleOf(wanted), wanted.size.w * .97);
            });
    const Colour glow = mix(look.table.accent, 0xfff0b0, .55);
    gallery.add(boards::lampGlow, [glow](cairo_t* c, const Wanted& wanted) {
        const Point middle = middleOf(wanted);
        filled(around(middle, middle.x, {{0, white}, {.6, mix(glow, white, .6)}, {.72, alpha(glow, .6)}, {1, alpha(glow, 0)}}))(c);
    });
    gallery.addClip(boards::lampWon, 6, [glow](cairo_t* c, const Wanted& wanted) { wonSparks(c, wanted, glow); });
}

void addSigns(Gallery& gallery, const boards::BoardSpec& spec, const boards::LightSpec& light, const LightLook& look) {
    // Both names are made std::string so that the braced list has a single element type.
    for (std::size_t side = 0; side < std::size(boards::sides); ++side)
        for (const auto& name : {boards::named(spec.row.side.key, boards::sides[side]), std::string(boards::sideMarks[side].key)})
            gallery.add(name, [&look, side](cairo_t* c, const Wanted& wanted) {
                sideMark(c, look, side, wanted.language, middleOf(wanted), wanted.size.w * .96);
            });
    // The drawers keep kind as a view, so the text behind it has to live as long as they do.
    for (const std::string_view kind : light.kinds()) {
        gallery.add(boards::named(boards::kindTitle.key, kind), [&look, kind](cairo_t* c, const Wanted& wanted) {
            kindTitle(c, look, kind, wanted.language, {0, 0, wanted.size.w, wanted.size.h});
        });
        gallery.add(boards::named(spec.row.kind.key, kind), [&look, kind](cairo_t* c, const Wanted& wanted) {
            rowLabel(c, kindName(look, kind, wanted.language), wanted.size);
        });
    }
    gallery.add(boards::resultPlate.key, [&look](cairo_t* c, const Wanted& wanted) {
        // The inset of 7 leaves room for the rim and the corner jewels: their centres lie 16 from
        // the picture's edge and their points reach 12.5, so 3.5 remains.
        const Area edge = Area{0, 0, wanted.size.w, wanted.size.h}.grown(-7);
        const Hue lit{look.table.panelHue().light, mix(look.table.cloth, look.table.shade, .35), look.table.shade};
        panel(c, edge, 24, lit, look.table.rim(7), .97);
        painted(plate(edge.x + 9, edge.y + 9, edge.w - 18, 24, 14), down(edge.y + 9, edge.y + 33, {{0, {0xffffff, .34}}, {1, {0xffffff, 0}}}))(c);
        drawn(plate(edge.grown(-12), 13), alpha(look.table.accent, .75), 1.6)(c);
        Figure studs(c, wanted.size);  // a jewel in each corner
        for (const Point at : {Point{edge.x + 9, edge.y + 9}, {edge.x + edge.w - 9, edge.y + 9}, {edge.x + 9, edge.y + edge.h - 9},
            {edge.x + edge.w - 9, edge.y + edge.h - 9}}) {
            studs.add(matter::chased(*look.table.metal, 3), star(at, 8, 12.5, 9.5, pi / 8));
            studs.add(matter::gem, disc(at, 6.4), around(at - Point{2, 2}, 9, {{0, white}, {.4, look.table.accent}, {1, look.table.accent * .45}}));
        }
        place(c, studs.canvas, 1.5);
    });
    if (light.meter.plate.picture) addMeterPlate(gallery, light.meter, look.table);
}

}  // namespace

// Any letter other than R or G gives yellow, so an unknown colour still yields a usable hue.
const Hue& hueOf(char colour) { return colour == 'R' ? hue::red : colour == 'G' ? hue::green : lampYellow; }

// The symbol needs at least three characters, the third a digit from 1 up to the number of
// figures: '2' picks index 1. Boxes that are not sides pass their id here, so the same form
// applies to them.
void lamp(cairo_t* c, const LightLook& look, std::string_view symbol, Point middle, double size) {
    const Hue& hue = hueOf(symbol[0]);
    putSketch(c, [&](Figure& figure) {
        look.housing(figure);
        figure.add(matter::enamel, disc({50, 50}, 39), around({50, 44}, 44, {{0, hue.light}, {.55, hue.body}, {1, mix(hue.body, hue.deep, .6)}}));
    }, middle, size * .96);
    putSketch(c, look.figures[std::size_t(symbol[2] - '1')], middle, size * .77);
}

void sideMark(cairo_t* c, const LightLook& look, std::size_t side, std::string_view language, Point middle, double size) {
    const Hue& hue = sideHues[side];
    // A drawn sign replaces the whole disc, and only for zh-cn. In other languages, or without a
    // sign, the disc below carries text: the translated name for zh-cn, otherwise the side's own
    // id.
    if (look.sideSigns[side] && language == "zh-cn") return putSketch(c, look.sideSigns[side], middle, size);
    putSketch(c, [&](Figure& figure) {
        figure.add(matter::forged(*look.table.metal, 5), disc({50, 50}, 47));
        figure.add(matter::enamel, disc({50, 50}, 39), around({42, 34}, 58, {{0, hue.light}, {.4, hue.body}, {1, hue.deep}}));
    }, middle, size);
    const std::string letter = language == "zh-cn" ? sideName(side, language) : std::string(boards::sides[side]);
    const Font font{typeface::heavy, size * .54};
    label(c, letter, font, centred(letter, font, middle), {.line = hue.deep * .6, .lineWidth = size * .03, .drop = size * .02});
}

void kindTitle(cairo_t* c, const LightLook& look, std::string_view kind, std::string_view language, const Area& area) {
    const bool green = kind == "all_green" || kind == "all_g", red = kind == "all_red" || kind == "all_r" || kind == "jackpot";
    // The order of the tests matters: the prefix all_ also fits the green, red and amber kinds, so
    // violet may only be tried after them. Kinds without the prefix end up blue, save jackpot,
    // which is red.
    const Hue hue = green ? hue::green : red ? hue::red : kind == "all_y" ? hue::amber : kind.starts_with("all_") ? hue::violet : hue::blue;
    titlePlaque(c, look.table, hue, kindName(look, kind, language), language, area);
}

void ringOfBulbs(Figure& figure, Point middle, double rx, double ry, int count, double radius) {
    figure.add(matter::cast(metal::gold), drawn(oval(middle, rx, ry), white, radius * .7));
    for (int i = 0; i < count; ++i) {
        // A unit direction is stretched by rx and ry, which puts the bulbs on the oval. The
        // colours repeat in threes, so a count such as 12 closes the ring evenly, while 10 would
        // set two red bulbs side by side.
        const Point direction = dial(2 * pi * i / count, 1);
        const Hue& hue = hueOf("RGY"[i % 3]);
        bulb(figure, middle + Point{direction.x * rx, direction.y * ry}, radius, mix(hue.body, hue.light, .3));
    }
}

void starburst(cairo_t* c, Point middle, double radius, int count, Colour colour, int seed) {
    SeededRandom random(seed);
    for (int i = 0; i < count; ++i) {
        // A ray strays at most .3 of the spacing from its place, so neighbours keep their order.
        // Its gradient ends at its own reach, which lets short rays fade out at the tip as well.
        const double reach = radius * random.between(.6, 1), angle = 2 * pi * (i + random.between(-.3, .3)) / count;
        painted(leaf(middle, polar(middle, angle, reach), radius * random.between(.6, 1.5) / count),
                around(middle, reach, {{0, white}, {.35, colour}, {1, alpha(colour, 0)}}))(c);
    }
}

void bolt(Layer& light, Point from, Point to, double width, int seed) {
    constexpr int steps = 9;
    SeededRandom random(seed);
    const double reach = distance(from, to), angle = angleOf(from, to);
    Line jagged{from}, edge;
    // Only the inner points are moved sideways, by up to 9 per cent of the length, so the bolt
    // still starts and ends exactly where asked.
    for (int i = 1; i < steps; ++i) jagged.push_back(polar(between(from, to, double(i) / steps), angle + pi / 2, reach * random.between(-.09, .09)));
    jagged.push_back(to);
    // The outline runs along one side of the lightning and back along the other, so that every bend stays sharp.
    for (int i = 0; i <= steps; ++i) edge.push_back(polar(jagged[i], angle - pi / 2, width * (.5 - .4 * i / steps)));
    // Both passes use the same taper, from half the width at the start to a tenth at the end on
    // either side. A bolt of width 5 is thus 5 wide at its root and 1 at its tip.
    for (int i = steps; i >= 0; --i) edge.push_back(polar(jagged[i], angle + pi / 2, width * (.5 - .4 * i / steps)));
    painted(facet(edge), white)(light);
    // A fork leaves the fifth point with 36 per cent of the length and 55 per cent of the width.
    // The shrinking width ends the recursion: 5 gives 2.75 and then 1.51, which no longer forks.
    // The seed rises by one, so successive forks turn to opposite sides.
    if (width > 1.6) bolt(light, jagged[4], polar(jagged[4], angle + (seed % 2 ? .6 : -.6), reach * .36), width * .55, seed + 1);
}

void addBursts(Gallery& gallery, const LightLook& look) {
    const Colour accent = look.table.accent;
    // A ring of flames between two radii, which are shares of half the picture's width.
    const auto flames = [&look](cairo_t* c, const Wanted& wanted, double inner, double outer, double strength, int seed) {
        const Point middle = middleOf(wanted);
        Layer fire(c);
        perPixel(fire, [&](double x, double y) {
            // The angle enters the noise through its cosine and sine, so the flames close up where
            // the angle jumps from one end of its range to the other.
            const double r = distance(middle, {x, y}) / middle.x, angle = angleOf(middle, {x, y});
            // Tongues of uneven length, which thin out towards their tips.
            const double lick = fractalNoise(30 + std::cos(angle) * 6 + r, 30 + std::sin(angle) * 6 - r, 3, seed);
            // Noise of .5 gives .7, so a ring from .66 to .95 has a tongue up to about .86. The
            // floor of .15 keeps a low fringe of fire where the noise is weak.
            const double reach = lerp(inner, outer, std::clamp(1.9 * lick - .25, .15, 1.));
            // Heat rises over the .2 inside the inner radius and falls to zero at the tongue's
            // tip. Halfway up it is about .41, which picks tone .6 and an opacity of .53 before
            // strength. The .01 prevents a division by zero when the two radii meet.
            const double heat = smooth(inner - .2, inner, r) * std::pow(1 - std::clamp((r - inner) / std::max(.01, reach - inner), 0., 1.), 1.3);
            return alpha(toneAt(look.burst.tones, .36 + heat * .6), std::pow(heat, .7) * strength);
        });
        fire.put(c);
        // The seed is remapped for the bolts. A look with no bolts skips the loop and leaves this
        // layer empty.
        SeededRandom random(seed * 7 + 3);
        Layer bolts(c);
        for (int i = 0; i < look.burst.bolts; ++i) {
            const double angle = random.between(0, 2 * pi), from = inner * middle.x, reach = outer * middle.x * 1.04;
            bolt(bolts, polar(middle, angle, from), polar(middle, angle + random.between(-.3, .3), reach), middle.x * .026, seed + i);
        }
        shadow(c, bolts, toneAt(look.burst.tones, .5), {0, 0}, middle.x * .04, 2);
        bolts.put(c, strength);
    };
    gallery.addClip(boards::burst.key, 8, [=](cairo_t* c, const Wanted& wanted) {
        // Eight frames run from 0 to 7, so t ends at exactly 1. The ring begins as a filled blaze
        // from 0 to .4 and ends between .62 and 1 at .6 strength. The frame is also the seed, so
        // the flames change shape from frame to frame.
        const double t = wanted.frame / 7.;
        flames(c, wanted, .62 * t * t, .4 + .6 * t, 1 - .4 * t * t, wanted.frame);
    });
    // The two fires differ only in their seed, 20 and 21, and so can replace each other without a
    // change in size.
    for (int i = 0; i < 2; ++i)
        gallery.add(boards::fires[i].key, [=](cairo_t* c, const Wanted& wanted) { flames(c, wanted, .66, .95, .85, 20 + i); });
    gallery.add(boards::glows[0].key, [=](cairo_t* c, const Wanted& wanted) { filled(fading(middleOf(wanted), wanted.size.w / 2, alpha(accent, .3)))(c); });
    gallery.add(boards::glows[1].key, [=](cairo_t* c, const Wanted& wanted) {
        filled(around(middleOf(wanted), wanted.size.w / 2, {{.6, alpha(accent, 0)}, {.86, alpha(mix(accent, white, .5), .5)}, {1, alpha(accent, 0)}}))(c);
    });
    gallery.add(boards::glows[2].key, [=](cairo_t* c, const Wanted& wanted) {
        Layer light(c);
        starburst(light, middleOf(wanted), wanted.size.w / 2, 28, mix(accent, white, .4), 5);
        // The mask is empty out to .2 of the radius and full from .6, which keeps the middle free
        // of rays.
        fade(light, filled(around(middleOf(wanted), wanted.size.w / 2, {{.2, {0, 0}}, {.6, black}})));
        light.put(c, .6);
    });
    addSketch(gallery, boards::bonusDisc.key, [&look](Figure& figure) {
        figure.add(matter::chased(*look.table.metal, 8), star({85, 84}, 16, 80, 66));
        figure.add(matter::enamel, disc({85, 84}, 60), around({72, 62}, 90, {0xe0384a, 0x8a0c24, 0x4a0414}));
    });
}

// The scenery above the boxes, and the beam on which past rounds hang.
static void vista(cairo_t* c, const LightLook& look, const boards::BoardSpec& spec) {
    const auto& [picture, corner, size] = spec.panel.view;
    // The look paints in the coordinates of the whole board. Shifting by the corner brings the
    // wanted part to the picture's origin, so a point at the corner lands at 0, 0.
    cairo_translate(c, -corner.x, -corner.y);
    Layer scene(c, Area{corner.x, corner.y, picture.size.width, picture.size.height});
    look.vista(scene);
    const boards::RowSpec& row = spec.row;
    // The beam follows from the row's layout: 9 before the first place and 7 after the last, 5
    // above and 4 below. It grows with the number of places.
    const Area beam{row.first.x - 9, row.first.y - 5, row.places * row.place.width + 16, row.place.height + 9};
    Figure board(scene, beam.grown(8));
    board.add(matter::forged(*look.table.metal, 4), plate(beam, 13));
    board.add(matter::lacquer(2), plate(beam.grown(-4), 10), down(beam.y, beam.y + beam.h, {{0, look.table.shade}, {1, look.table.shade * .4}}));
    place(scene, board.canvas, 4);
    scene.put(c);
}

Gallery lightGallery(const boards::BoardSpec& spec, const LightLook& look) {
    // std::get throws std::bad_variant_access if the board shows something other than lights.
    const auto& light = std::get<boards::LightSpec>(spec.show);
    Gallery gallery;
    addCommonBoardPictures(gallery, spec, look.table);
    // The drawer refers to the box inside spec.boxes, so that container must not change while the
    // gallery is in use.
    for (const boards::Box& one : spec.boxes)
        gallery.add(one.picture(), [&look, &one](cairo_t* c, const Wanted& wanted) { box(c, look, one, wanted.language); });
    addLamps(gallery, spec, light, look);
    addSigns(gallery, spec, light, look);
    addLightRules(gallery, spec, look);
    gallery.add(spec.panel.view.picture.key, [&look, &spec](cairo_t* c, const Wanted&) { vista(c, look, spec); });
    // A board without a background gets neither bursts nor the main scene.
    if (light.background.empty()) return gallery;
    addBursts(gallery, look);
    gallery.add(light.background, [&look, &light](cairo_t* c, const Wanted&) {
        Layer scene(c);
        look.scene(scene);
        // The rail that carries the lamps.
        Line rail;
        // The lamps are joined in their listed order, so that order is the course of the rail.
        for (const boards::LampPlace& place : light.lamps) rail.push_back({place.at.x, place.at.y});
        // A pointer scene gets a curve through the lamps, other scenes straight pieces with sharp
        // bends.
        const Shape path = std::holds_alternative<boards::PointerSpec>(light.scene) ? blob(rail) : facet(rail);
        // A look with its own rail replaces the metal one entirely. The comma puts the finished
        // scene on the canvas before the drawer returns.
        if (look.rail) return look.rail(scene, path), scene.put(c);
        Figure frame(scene, Size{960, 640});
        frame.add(matter::forged(*look.table.metal, 4), drawn(path, white, 46));
        frame.add(matter::lacquer(3), drawn(path, look.table.shade, 36));
        place(scene, frame.canvas, 5);
        scene.put(c);
    });
    return gallery;
}

}  // namespace art
