/*
 * Builds the tableware out of flattened circles and provides the dice and tokens that go with it.
 * A disc yields outlines for edges, domes and cones, and places for patterns along its edge;
 * dish() stacks several discs into a plate. Shapes and patterns copy their disc, so they may
 * outlive it. addFigure() and addDice() only hand drawings to the gallery, which runs them later
 * at the size it wants. A token is made in two steps, with blankFace() below and pips() on top.
 */
#include "media/tables/dice/Tableware.h"

#include "media/parts/Limbs.h"

namespace art::dice {

namespace {

// Adds half an ellipse to the path. As y points down, starting at 0 runs along the nearer half
// from right to left, and starting at pi runs along the farther half from left to right. Restoring
// the matrix keeps the path but drops the scale, so a later stroke has an even width. Neither
// radius may be 0.
void addHalf(cairo_t* c, Point centre, double rx, double ry, double from) {
    cairo_save(c);
    cairo_translate(c, centre.x, centre.y);
    cairo_scale(c, rx, ry);
    cairo_arc(c, 0, 0, 1, from, from + pi);
    cairo_restore(c);
}

}  // namespace

// The new sub-path keeps cairo from joining the arc to an earlier point with a line.
Shape Disc::front() const {
    return {[round = *this](cairo_t* c) { cairo_new_sub_path(c), addHalf(c, round.centre, round.rx, round.ry, 0); }};
}

// The top shares the centre and width but has `height` as its upright radius. With ry 10 and
// height 30, the outline reaches 10 below the centre and 30 above it.
Shape Disc::dome(double height) const { return upTo({centre, rx, height}); }

// Runs along the front of the foot to its left end. The second arc starts at the left of the top,
// so cairo adds the left side by itself, and closing the path adds the right side.
Shape Disc::upTo(const Disc& top) const {
    return {[foot = *this, top](cairo_t* c) {
        foot.front()(c);
        addHalf(c, top.centre, top.rx, top.ry, pi);
        cairo_close_path(c);
    }};
}

Drawing Disc::edgePattern(const Drawing& pattern, int count, double sweep) const {
    return [=, round = *this](cairo_t* c) {
        for (int i = 0; i < count; ++i) {
            // The half step keeps copies off the ends: four over pi stand at 22.5, 67.5, 112.5 and
            // 157.5 degrees. At 0 or pi an upright copy would have no width, and cairo rejects
            // such a matrix.
            const double angle = sweep * (i + .5) / count, flat = round.ry / round.rx;
            const Point place = round.at(angle);
            const bool upright = sweep <= pi;  // true: the pattern stands on a wall; false: it lies on the table
            // The first two numbers turn the pattern's x axis along the edge. Its y axis points
            // straight down on a wall, and outwards from the centre on the table.
            const cairo_matrix_t lying{std::sin(angle), -std::cos(angle) * flat, upright ? 0 : std::cos(angle),
                                       upright ? 1 : std::sin(angle) * flat, place.x, place.y};
            cairo_save(c);
            cairo_transform(c, &lying);
            pattern(c);
            cairo_restore(c);
        }
    };
}

void dish(Figure& figure, const Disc& rim, const Matter& matter, const Paint& ofRim, const Paint& ofWell, const Drawing& onRim) {
    // A slightly smaller disc, moved down, shows below the rim as the plate's thickness. With ry
    // 50 it reaches about 2.75 units lower.
    figure.add(matter, rim.times(.985, -rim.ry * .07).shape(), ofRim, filled({0x000000, .45}));
    figure.add(matter, rim.shape(), ofRim, onRim);
    // The well has a layer of its own so that the inner shadow follows its edge and not the whole
    // plate's.
    Layer well = figure.alone(painted(rim.times(.8).shape(), ofWell), 8);
    innerShadow(well, {0x000008, .55}, {3, 7}, 7);
    well.put(figure.canvas);
}

Drawing fret(double size, Colour colour) {
    // The curve is 10 units wide, from -6 to 4, so dividing by 10 makes the hook `size` wide.
    return placed(drawn(curve("-6,4 | -4,4 | -4,-4 | 4,-4 | 4,1.4 | 0,1.4 | 0,-1.2"), colour, 1.3), {}, size / 10);
}

// Both arms use the same points, with x mirrored by `side`. The order matters: the sleeve covers
// the wrist, and the gold band covers the sleeve's end.
void liftingHands(Figure& figure, Point knob, double size, const Hue& silk, Colour skin) {
    for (const double side : {-1., 1.}) {
        const auto at = [&](double x, double y) { return knob + Point{x * side, y} * size; };
        const Line arm{at(3.3, -4.6), at(2.3, -1.9), at(.98, -.62)};
        figure.add(matter::skin, openHand({at(.86, -.5), side > 0 ? 2.35 : pi - 2.35, size * 1.25, skin, side, .1}));
        figure.add(matter::silk, strand(arm, size * 1.5, size * 1.05), along(at(2.6, -2), at(.8, -.4), {{0, silk.deep}, {.6, silk.body}, {1, silk.light}}),
            [&](cairo_t* c) {
            for (const double share : {.3, .55, .8}) drawn(curve({between(arm[0], arm[2], share) + Point{-size * .5, -size * .2},
                between(arm[0], arm[2], share) + Point{size * .4, size * .3}}), alpha(silk.deep, .6), size * .07)(c);
        });
        figure.add(matter::cast(metal::gold), wire({at(1.28, -.98), at(.74, -.2)}, size * .2));
    }
}

void addFigure(Gallery& gallery, std::string_view name, std::function<void(Figure&)> draw) {
    gallery.add(name, [draw = std::move(draw)](cairo_t* c, const Wanted& wanted) {
        Figure figure(c, wanted.size);
        draw(figure);
        // The outline comes after the drawing because it goes around what has been drawn.
        figure.outline({0x180808, .8});
        place(c, figure.canvas, 2);
    });
}

// Changes its own copy of the look, so pictures don't pile up when addDice() calls this for each
// drawing.
DieLook withPictures(DieLook look, const std::vector<Creature>& creatures, double pixelsPerUnit) {
    for (const Creature creature : creatures) look.pictures.push_back(creaturePicture(creature, pixelsPerUnit));
    return look;
}

void addDice(Gallery& gallery, const Game& game, const DieLook& look) {
    // Throws std::bad_variant_access if the game's view is not a shaker.
    const auto& shaker = std::get<tables::ShakerSpec>(game.dice.view);
    constexpr double turns[] = {.32, -.4, .14};
    for (int piece = 1; piece <= 3; ++piece)
        for (int face = 1; face <= 6; ++face)
            gallery.add(pictureOf(shaker, piece, std::to_string(face)), [=, turn = turns[piece - 1]](cairo_t* c, const Wanted& wanted) {
                const Point middle{wanted.size.w / 2, wanted.size.h * .46};
                if (look.glow > 0) painted(disc(middle, middle.y), fading(middle, middle.y, look.hue.body))(c);
                // The die gets its own layer so that the fades below don't touch the glow or
                // whatever is already on the canvas.
                Layer thrown(c);
                die(thrown, middle, wanted.size.w * .59, face, withPictures(look, game.look.creatures, scaleOf(c)), turn);
                const auto fadingFrom = [](double place) { return Tones{{0, white}, {place, white}, {1, {0xffffff, 0}}}; };
                // Fades out the shadow before the picture ends.
                fade(thrown, filled(along({0, 0}, {wanted.size.w, 0}, fadingFrom(.91))));
                fade(thrown, filled(down(0, wanted.size.h, fadingFrom(.95))));
                thrown.put(c);
            });
}

// The face ends at 91 and the edge at 96, so 5 units of the edge stay visible below as the token's
// thickness.
void blankFace(cairo_t* c, const Tones& fromMiddle, Colour edge) {
    painted(plate(4, 8, 93, 91, 20), {0x000000, .4})(c);
    painted(plate(3, 4, 94, 92, 20), edge)(c);
    painted(plate(4.5, 4, 91, 87, 19), around({44, 40}, 66, fromMiddle))(c);
}

void pips(cairo_t* c, int face, Colour pip, Colour lucky) {
    if (face == anyFace) return label(c, "?", {typeface::heavy, 74}, {50, 48}, {.fill = {{0, lucky}, {1, lucky * .7}}, .shade = {0, 0}, .drop = 0});
    // Ones and fours get the lucky colour. Face 0 has already returned above.
    const Colour colour = face % 3 == 1 ? lucky : pip;
    for (const Point place : pipsOf(face)) {
        const Point at = Point{50, 48} + place * 24;
        const double radius = face == 1 ? 18 : 10;
        painted(disc(at, radius), down(at.y - radius, at.y + radius, {{0, colour * .6}, {1, mix(colour, white, .15)}}))(c);
    }
}

}  // namespace art::dice
