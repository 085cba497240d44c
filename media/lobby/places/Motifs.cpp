/*
 * Builds ornaments and plants that the places share. Most functions describe their shape in small
 * units around the origin, with negative y upwards, and a local lambda scales, turns and moves it
 * into the picture. Parts are added to the caller's figure from back to front, and the caller puts
 * the figure's canvas on the picture. The cloud functions return a shape or drawing instead, and
 * bulbString paints directly on a layer.
 */
#include "media/lobby/places/Motifs.h"

#include "media/parts/Plants.h"
#include "media/parts/Scenery.h"
#include "media/parts/Wings.h"

namespace art::motif {

void silkLantern(Figure& p, Point at, double size, Colour colour) {
    // One unit is half the lantern's width. The whole reaches from 1.1 units above the middle to
    // the tassel's end at 2.2 below, which the caller's figure must have room for.
    const auto laid = [&](const Shape& shape) { return moved(scaled(shape, {0, 0}, size, size), at); };
    p.mark(laid(plate(-.03, 1.1, .06, .4)), 0xe8b040);
    p.mark(laid(facet("-.08,1.45 .08,1.45 .2,2.2 -.2,2.2")), down(at.y + size, at.y + size * 2.2, {0xffc84a, 0xd8281c}));
    const Drawing ribs = [&](cairo_t* c) {
        // A rib bulges to x but is drawn in to .3 of it at the top and .2 at the bottom. The one
        // at .76 runs from .23 through .76 to .15, which makes the lantern look round.
        for (double x : {-.76, -.3, .3, .76})
            drawn(laid(curve({{x * .3, -1}, {x, -.25}, {x * .7, .5}, {x * .2, 1.1}})), alpha(colour * .45, .5), size * .05)(c);
    };
    // Much ambient and little diffuse light let the paper show its own colours almost evenly, as
    // something lit from within does.
    p.add({.depth = .3, .ambient = 1, .diffuse = .2, .gloss = .15, .rim = 0},
          laid(blob("-.32,-.95 | .32,-.95 | .88,-.62 1,-.1 .7,.55 .24,1.05 | -.24,1.05 | -.7,.55 -1,-.1 -.88,-.62")),
          around(at, size * 1.15, {{0, 0xfffbe0}, {.3, mix(colour, 0xffe8a0, .55)}, {.7, colour}, {1, colour * .62}}), ribs);
    // The caps come last because they cover the body's cut ends, at -.95 and 1.05.
    p.mark(together({laid(plate(-.36, -1.1, .72, .2, .05)), laid(plate(-.27, 1, .54, .16, .05))}), 0x5a2c10);
}

void thistleHead(Figure& p, Point foot, double size, double lean) {
    // Turning has to come before moving, since it is done around the origin, where the head's foot
    // lies.
    const auto laid = [&](const Shape& shape) { return moved(turned(scaled(shape, {0, 0}, size, size), {0, 0}, lean), foot); };
    const Point neck{0, -1.5};
    p.mark([&](cairo_t* c) {
        // The seed is the size, so heads of equal size get the same tuft.
        SeededRandom random(static_cast<int>(size));
        for (int i = 0; i < 90; ++i) {
            const double angle = random.between(-1, 1);
            const Point tip = neck + dial(angle * .95, random.between(1.05, 1.45));
            // The share of the light tone grows with i, so dark florets lie at the back and pale
            // ones on top.
            painted(laid(leaf(neck + Point{angle * .3, .3}, tip, .06, angle * -.12)), mix(0x6a1cb0, 0xf8a8ff, i / 110. + random.between(0, .2)))(c);
        }
    });
    // The cup covers the lower ends of the florets, which start near its rim at -1.5.
    p.add(matter::leaf, laid(blob("0,0 -.66,-.3 -.72,-.95 -.4,-1.5 | .4,-1.5 | .72,-.95 .66,-.3")), 0x3c9a4a);
    // The rows run from the top down, so that lower scales overlap the upper ones. Odd rows have
    // four scales from -.5 and even rows three from -.33, which staggers them.
    for (int row = 4; row > 0; --row)
        for (double x = row % 2 ? -.5 : -.33; x < .55; x += .33) {
            const Point root{x * (row == 4 ? .8 : 1), .14 - row * .28};
            p.add(matter::leaf, laid(leaf(root, root + Point{x * .62, -.58}, .13)), mix(0x4aa84a, 0xb8e88a, .4 - x * .6));
        }
}

void crystal(Figure& p, Point foot, double angle, double length, double width, Colour colour) {
    // Here x counts widths across the crystal and y counts lengths along its axis, so the faces
    // below need no thought of the angle.
    const auto at = [&](double x, double y) { return foot + dial(angle + pi / 2, x * width) + dial(angle, y * length); };
    // The point takes 1.3 widths of the length but at most .4 of it. A crystal of 100 by 10 gets
    // its shoulder at .87, one of 100 by 40 at .6 instead of .48.
    const double shoulder = 1 - std::min(.4, width * 1.3 / length), edges[] = {-1, -.38, .42, 1};
    const Colour sides[] = {mix(colour, white, .45), colour, colour * .45};
    const Colour tips[] = {white, mix(colour, white, .62), colour * .8};
    for (int i = 0; i < 3; ++i) {
        const double a = edges[i], b = edges[i + 1];
        // The two inner edges meet the tip .04 lower than the outer ones, which gives the crystal
        // depth. Neighbouring faces compute the same point for their common edge, so they join
        // without a gap.
        const Point left = at(a, shoulder - (i > 0) * .04), right = at(b, shoulder - (i < 2) * .04);
        const Shape side = facet({at(a * .72, 0), left, right, at(b * .72, 0)}), tip = facet({left, at(.05, 1), right});
        p.mark(side, along(foot, at(0, shoulder), {{0, sides[i] * .3}, {.55, sides[i] * .85}, {1, sides[i]}}));
        p.mark(tip, tips[i]);
        p.mark(drawn(together({side, tip}), {0xffffff, .4}, .8));
    }
}

void obelisk(Figure& p, Point foot, double height, double width, double haze) {
    const auto at = [&](double x, double y) { return foot + Point{x * width, -y * height}; };
    const auto hazed = [haze](Colour colour) { return mix(colour, 0xf8c890, haze); };
    // The sun is taken to be at the middle of the picture, x 480, so an obelisk on the left is lit
    // on its right side and the other way round.
    const double sunny = foot.x < 480 ? 1 : -1, shoulder = 1 - width * .62 / height;
    const Shape front = facet({at(-.5, 0), at(-.33, shoulder), at(.33, shoulder), at(.5, 0)});
    // This side face reaches beneath the front, which is added later and leaves just a lit strip
    // visible.
    p.mark(facet({at(sunny * .45, 0), at(sunny * .3, shoulder), at(0, 1), at(sunny * .48, shoulder + .004), at(sunny * .72, .01)}), hazed(0xffe0a0));
    const Drawing signs = [&](cairo_t* c) {
        const Shape glyphs[] = {together({oval({0, -.55}, .4, .5), curve("0,0 0,1"), curve("-.7,.1 .7,.1")}),
                                together({blob("-1,0 | 0,-.5 1,0 | 0,.45"), disc({0, 0}, .2)}),
                                curve("-1,.2 | -.6,-.3 | -.2,.2 | .2,-.3 | .6,.2 | 1,-.3"),
                                together({disc({0, 0}, .7), disc({0, 0}, .12)}),
                                curve("-.9,.8 | -.1,-.2 .1,-.8 .5,-.7 .9,-.5 | .4,-.3 .3,.4 | .3,1")};
        // Starting from foot.x gives obelisks at different places different orders of signs. At x
        // 123 the first is number 123 % 5 = 3, then 4, 0, 1 and so on. The abs keeps the index
        // valid for a foot left of the picture.
        for (int i = int(foot.x); double y : {.16, .26, .36, .46, .56, .66, .76})
            drawn(moved(scaled(glyphs[std::size_t(std::abs(i++)) % 5], {0, 0}, width * .19, width * .19), at(0, y)), hazed(0x6a3410), width * .04)(c);
        for (double x : {-1., 1.}) drawn(curve({at(x * .35, .1), at(x * .25, shoulder - .03)}), hazed(0x8a4a1c), width * .025)(c);
    };
    p.add(matter::lacquer(width * .03), front, down(foot.y - height, foot.y, {{0, hazed(0xf0b868)}, {1, hazed(0xb86c34)}}), signs);
    p.add(matter::chased(metal::gold, width * .2), facet({at(-.33, shoulder), at(0, 1), at(.33, shoulder)}));
    p.add(matter::lacquer(width * .04), plate(foot.x - width * .78, foot.y - width * .3, width * 1.56, width * .44), hazed(0xb8743c));
}

void eyedFeather(Figure& p, Point quill, double angle, double length, double eye) {
    // The eye's point reaches 1.35 eyes beyond the spot, so a distance of 1.5 keeps it within the
    // feather's length.
    const Point spot = quill + dial(angle, length - eye * 1.5);
    const auto laid = [&](const Shape& shape) { return moved(turned(scaled(shape, {0, 0}, eye, eye), {0, 0}, angle), spot); };
    p.mark([&](cairo_t* c) {
        // Barbs are painted from the quill towards the eye. For a length of 60 and an eye of 10,
        // along starts at 4 and the first barb at 4.4, just short of the quill at 4.5. The limit
        // of 7 leaves the stem of a long feather bare.
        for (double along = std::min(length / eye - 2, 7.); along > -.6; along -= .2)
            for (double side : {-1., 1.})
                drawn(laid(curve({{0, along + .4}, {side * .8, along - .2}, {side * (along < 0 ? .8 : 1.4), along - 1.3}})),
                      mix(0x5ae08a, 0x06503c, std::clamp(along / 5 + side * .15, 0., 1.)), eye * .11)(c);
    });
    p.mark(drawn(curve({quill, spot}), {0xe8f0b0, .6}, eye * .07));
    p.add(matter::silk, laid(blob("0,-1.35 | .8,-.3 .7,.6 0,1 -.7,.6 -.8,-.3")), 0xe0a830, [&](cairo_t* c) {
        painted(laid(oval({0, .18}, .58, .62)), 0x14d0e0)(c);
        painted(laid(blob("0,-.2 .36,0 .3,.5 0,.4 | -.3,.5 -.36,0")), 0x0c1c9a)(c);
    });
}

void kiteTail(Figure& p, const Line& line, double size) {
    constexpr std::uint32_t colours[] = {0xff4a2a, 0xffd82a, 0x2a9af0, 0xffffff};
    p.mark(drawn(curve(line), 0xfff4e0, size * .22));
    const Line knots = placesAlong(line, size * 2.1);
    // A bow takes its direction from the knot before it, so the first place gets none, and a line
    // with fewer than two places gets no bows.
    for (std::size_t i = 1; i < knots.size(); ++i) {
        // The corners are listed crosswise, so the outline crosses itself and forms two triangles
        // that meet at the knot.
        const Shape bow = turned(facet("-.6,-1 .6,-1 -.6,1 .6,1"), {0, 0}, angleOf(knots[i - 1], knots[i]));
        p.add(matter::paper, moved(scaled(bow, {0, 0}, size, size), knots[i]), colours[i % 4]);
    }
}

void bulrush(Figure& p, Point foot, double height, double lean, double haze) {
    const Colour far = 0xdcd8a0;
    const Point tip = foot + Point{lean, -height};
    // Widths are given for a plant 200 high and scale with it: the stalk starts 4 wide at 200 and
    // 8 at 400.
    const double unit = height / 200;
    for (double side : {-1., 1.})
        greenLeaf(p, foot, foot + Point{side * 34 * unit + lean, -height * .8}, 5 * unit,
                  {mix(0x3c4a14, far, haze), mix(0xa8b84a, far, haze)}, side * 6 * unit);
    p.add(matter::leaf, strand({foot, between(foot, tip, .5) + Point{lean * .2, 0}, tip}, 4 * unit, 1.6 * unit),
          mix(0x7a8a2c, far, haze));
    p.add(matter::cloth, wire({between(foot, tip, .78), between(foot, tip, .93)}, 13 * unit), mix(0x8a4a1c, far, haze));
}

void waterLily(Figure& p, Point at, double size, bool blooms) {
    const auto laid = [&](const Shape& shape) { return moved(scaled(shape, {0, 0}, size, size), at); };
    p.add(matter::leaf, laid(blob("0,.02 | .62,-.26 1,.04 .7,.3 0,.38 -.74,.3 -1,0 -.66,-.3 0,-.36 .38,-.32 |")), along(at - Point{size, 0}, at + Point{size, size * .3},
            {0xb8f080, 0x4aa848, 0x145a38}), [&](cairo_t* c) {
        // Nine veins at steps of .7 radians make 6.3, almost exactly a full turn. The factor .36
        // flattens them like the leaf.
        for (int i = 0; i < 9; ++i) drawn(curve({at, at + Point{std::cos(i * .7) * size, std::sin(i * .7) * size * .36}}), {0xd8ffa0, .45}, size * .03)(c);
    });
    if (!blooms) return;
    const Point heart = at - Point{size * .1, size * .1};
    // The long outer row comes first and the inner one covers its base. Within a row the pairs run
    // from the sides to the middle, so the upright petal ends up in front.
    for (const double row : {1., .72})
        for (const double angle : {-1.3, 1.3, -.85, .85, -.42, .42, 0.})
            p.add(matter::petal, leaf(heart, heart + dial(angle * row, size * (.56 + .2 * std::cos(angle)) * (row + .1)), size * .15),
                  along(heart, heart + dial(angle, size * .8), {0xffe890, 0xffffff, row == 1 ? 0xff9ac0u : 0xffc8dcu}));
    p.add(matter::cast(metal::gold), disc(heart - Point{0, size * .1}, size * .1));
}

void lionKnocker(Figure& p, Point at, double size) {
    const auto laid = [&](const Shape& shape) { return moved(scaled(shape, {0, 0}, size, size), at); };
    const Matter gold = matter::cast(metal::gold);
    for (int i = 0; i < 12; ++i) p.add(gold, laid(disc(dial(i * pi / 6, .82), .27)), 0xe0b890);
    p.add(gold, laid(disc({0, 0}, .74)));
    // The ring must come before the muzzle's two ovals, which cover its top and make it seem to
    // hang from the mouth.
    p.add(gold, laid(ring({0, .98}, .62, .46)));
    for (const double side : {-1., 1.}) {
        p.add(gold, laid(oval({side * .22, .34}, .27, .2)));
        p.mark(laid(oval({side * .3, -.14}, .14, .11)), 0x3a0c04);
        p.add(gold, laid(leaf({side * .06, -.2}, {side * .6, -.42}, .11)));
    }
    p.add(gold, laid(oval({0, .12}, .2, .14)), 0xc89868);
}

void wing(Figure& p, Point shoulder, double side, double length, Colour quills, Colour tips) {
    // The longest row is painted first and the shorter ones over its base. Within a row i runs
    // down to 0, so the longest feather, nearest to upright, lies on top.
    for (const double reach : {1., .62, .34})
        for (int i = 6; i >= 0; --i) {
            const double own = length * reach * (1 - i * .065);
            const Point tip = shoulder + dial(side * (.72 + i * .2), own);
            feather(p, {shoulder, tip, length * .085, quills * .8, reach == 1 ? tips : quills, side * own * .05});
        }
}

Shape cloudScroll(Point at, double half) {
    const Shape cloud = together({disc({-.62, .08}, .3), disc({-.18, -.2}, .38), disc({.22, .1}, .32), disc({-.24, .2}, .26),
                                  strand("-.2,.3 .4,.3 .76,.12 1.1,.2", .3, .02)});
    return moved(scaled(cloud, {0, 0}, half, half), at);
}

Drawing cloudCurls(Point at, double half, Colour colour) {
    std::vector<Shape> curls;
    // These are the middles of three discs in cloudScroll, with radii .03 smaller so that the
    // curls stay inside. Change both together.
    for (const auto& [heart, reach] : {std::pair{Point{-.62, .08}, .27}, {{-.18, -.2}, .35}, {{.22, .1}, .29}}) {
        Line spiral;
        // The radius grows from .1 to 1 times the reach over 12 steps of .72 radians, which is
        // almost one and three eighths turns.
        for (int i = 0; i <= 12; ++i) spiral.push_back(at + (heart + dial(i * .72 + 1.6, reach * (.1 + i * .075))) * half);
        curls.push_back(curve(spiral));
    }
    return drawn(together(curls), colour, half * .06);
}

Line sagging(Point from, Point to, double sag) {
    Line line;
    // The factor 4 * t * (1 - t) is 0 at both ends and 1 in the middle, so the line hangs exactly
    // sag lower there and .75 of it at the quarters.
    for (double t : {0., .25, .5, .75, 1.}) line.push_back(between(from, to, t) + Point{0, 4 * sag * t * (1 - t)});
    return line;
}

void bulbString(Layer& picture, const Line& line, double spacing, double size) {
    drawn(curve(line), 0x2a1428, size * .25)(picture);
    for (const Point at : placesAlong(line, spacing)) {
        const Point bulb = at + Point{0, size * 1.5};
        glowSpot(picture, bulb, size * 4.5, {0xffc060, .45});
        // The socket is one size tall and the bulb's top reaches half a size into it, so the bulb,
        // painted afterwards, seems screwed in.
        painted(plate(at.x - size * .4, at.y, size * .8, size), 0x3a2030)(picture);
        painted(disc(bulb, size), around(bulb, size, {0xffffff, 0xfff4c0, 0xffc04a}))(picture);
    }
}

}  // namespace art::motif
