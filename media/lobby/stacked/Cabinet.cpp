/*
 * Draws the set pieces of the stacked lobby with cairo: panels, plates and frames in a brand's
 * metal and colours, and a room's stage in the hue it is given. The pictures are built from back
 * to front, so later shapes hide the joins of earlier ones. The jackpot's panel comes in two
 * layers, a still one with dark bulbs and one with the bulbs that are lit at a single step. Both
 * find the bulbs from the panel's record and the size, so they coincide only if they get the same
 * values.
 */
#include "media/lobby/stacked/Cabinet.h"

#include "media/lobby/Bars.h"
#include "media/lobby/places/Treasure.h"
#include "media/lobby/stacked/RoomDealers.h"
#include "media/parts/Cloth.h"
#include "media/parts/Coins.h"
#include "media/parts/Panels.h"
#include "media/tables/Cards.h"
#include "records/Brand.h"
#include "records/skins/StackedSkin.h"

namespace art {

namespace {

// The line on which the bulbs around the jackpot's panel stand, clockwise from the upper left: an arch above the meter,
// and straight sides.
Line cabinetEdge(const JackpotPanel& look, Size size, double inset) {
    // `inset` moves the outline inwards and shortens the corners' radius by the same amount, so
    // the corner centres stay put: at the left, 6 + inset + 30 - inset is 36. Rims between two
    // insets therefore keep their width around the corners. An inset must stay below 30, or no
    // radius is left.
    const double left = 6 + inset, right = size.w - left, bottom = size.h - 5 - inset;
    const double shoulder = look.digits.at.y - 12 + inset, top = 3 + inset, round = 30 - inset;
    Line edge;
    const auto turn = [&](Point centre, double from) {
        for (int i = 0; i <= 6; ++i) edge.push_back(polar(centre, from + i * pi / 12, round));
    };
    turn({left + round, shoulder + round}, pi);
    // The arch skips shares 0 and 1, whose points the corners supply. The squared sine is level at
    // both ends, so it joins the corners without a kink; at i = 12 the rise is 1 and the line
    // touches `top`.
    for (int i = 1; i < 24; ++i) {
        const double share = i / 24., rise = std::sin(share * pi);
        edge.push_back({lerp(left + round, right - round, share), lerp(shoulder, top, rise * rise)});
    }
    turn({right - round, shoulder + round}, -pi / 2);
    turn({right - round, bottom - round}, 0);
    turn({left + round, bottom - round}, pi / 2);
    return edge;
}

std::vector<Point> bulbPlaces(const JackpotPanel& look, Size size) {
    constexpr double spacing = 19;
    const Line edge = cabinetEdge(look, size, 8);
    double length = 0;
    for (std::size_t i = 0; i < edge.size(); ++i) length += distance(edge[i], edge[(i + 1) % edge.size()]);
    // The number of bulbs is rounded to a multiple of four, because the running light repeats
    // after four bulbs and would otherwise break where the line closes. A length of 1000 gives
    // 1000 / 19 / 4 = 13.2, rounded to 13: 52 bulbs, 19.23 apart.
    const double step = length / (4 * std::round(length / spacing / 4));

    std::vector<Point> places;
    // `ahead` is the way from the start of the current segment to the next bulb, and what remains
    // passes on to the next segment. Starting at half a step keeps bulbs away from the closing
    // point, where rounding could add or lose one.
    double ahead = step / 2;
    for (std::size_t i = 0; i < edge.size(); ++i) {
        const Point from = edge[i], to = edge[(i + 1) % edge.size()];
        const double length = distance(from, to);
        for (; ahead < length; ahead += step) places.push_back(between(from, to, ahead / length));
        ahead -= length;
    }
    return places;
}

void metalLine(cairo_t* c, const BrandLook& brand, const Shape& line, double width, Size size) {
    Figure p(c, size);
    p.add(matter::cast(brand.metal), drawn(line, white, width));
    place(c, p.canvas, 1);
}

}  // namespace

// Each part is scaled around its own origin and only then moved, so a negative `facing` mirrors
// the ornament where it stands instead of throwing it to the other side.
void putOrnament(Figure& p, const BrandLook& brand, Point at, double facing, double zoom) {
    for (const OrnamentPart& part : brand.ornament)
        p.add(part.of, moved(scaled(part.shape, {0, 0}, facing * zoom, zoom), at), part.paint);
}

void jackpotCabinet(cairo_t* c, const BrandLook& brand, const JackpotPanel& look, const Words& title, Size size) {
    const Hue panelHue = brand.panelHue();
    Figure body(c, size);
    // The insets belong together: metal starts at 0, a band in the button's hue at 3.5, and the
    // panel's ground at 14. The bulbs stand at 8, which is on the band.
    body.add(matter::forged(brand.metal, 7), facet(cabinetEdge(look, size, 0)));
    body.mark(facet(cabinetEdge(look, size, 3.5)), glazed(0, size.h, brand.buttonHue()));
    body.mark(facet(cabinetEdge(look, size, 14)), down(0, size.h, {{0, panelHue.body}, {1, panelHue.deep}}));
    place(c, body.canvas, 3);
    for (const Point at : bulbPlaces(look, size)) showBulb(c, at, 3.4, false);
    metalLine(c, brand, facet(cabinetEdge(look, size, 14)), 2.2, size);

    const double middle = size.w / 2, below = look.digits.at.y + look.digits.at.height;
    const Area meter{60, look.digits.at.y + 2, size.w - 120, look.digits.at.height - 4};
    field(c, meter, 14, {0xffb0a0, 0x2a0610, 0x0c0206});
    metalLine(c, brand, plate(meter, 14), 2.6, size);
    coin(c, {meter.x + 30, meter.middle().y}, 18);  // the coin is small enough to fit beside a jackpot with nine digits
    if (brandOf(brand.id).cents) painted(disc({look.lastDigits.at.x + 8, meter.middle().y + 14}, 3.2), look.digits.colour)(c);
    const Font font = fitted(title.text, {title.heavy, 22, 3}, {200, 20});
    metalLabel(c, title.text, font, title.place(font, {middle, (below + look.banner.y) / 2 - 2.5}),
               {.lineWidth = 1.6, .edge = 1.6});

    // The background that players see until the banner has been loaded.
    const Area screen{look.banner.x, look.banner.y, look.banner.width, look.banner.height};
    painted(plate(screen), around(screen.middle(), screen.w * .6, {{0, Colour(brand.ground) * .7}, {1, panelHue.deep}}))(c);
    metalLine(c, brand, plate(screen.grown(1.5), 3), 3, size);

    Figure ornaments(c, size);
    for (const double side : {-1., 1.})
        putOrnament(ornaments, brand, {middle + side * (middle - 41), meter.middle().y + 4}, -side, .95);
    putOrnament(ornaments, brand, screen.middle(), 1, 2.4);
    place(c, ornaments.canvas, 1.2);
}

void cabinetBulbs(cairo_t* c, const JackpotPanel& look, int step, Size size) {
    for (int i = 0; const Point at : bulbPlaces(look, size)) {
        // Two of every four bulbs are lit, and each step moves them one place clockwise: step 0
        // lights bulbs 0, 1, 4 and 5, step 1 lights 1, 2, 5 and 6. Step 4 equals step 0. Adding 4
        // keeps the remainder from going negative, which holds for steps up to 4.
        if ((i++ + 4 - step) % 4 < 2) showBulb(c, at, 3.6, true);
    }
}

void singleGameFrame(cairo_t* c, const BrandLook& brand, Size size) {
    const Point middle{size.w / 2, standMiddle};
    const Area door = Area{middle.x, middle.y, 0, 0}.grown(103);
    const Colour light = mix(brand.accent, white, .5);
    const Hue panelHue = brand.panelHue();
    for (int i = 0; i < 18; ++i) {
        const double angle = (i + .5) * pi / 9;
        added(painted(facet({middle, polar(middle, angle - .08, 200), polar(middle, angle + .08, 200)}), fading(middle, 200, alpha(light, .8))))(c);
    }
    added(painted(disc(middle, 190), fading(middle, 190, alpha(light, .6))))(c);

    Figure stand(c, size);
    const double foot = door.y + door.h;
    struct Step {
        double top, half, height;
    };
    // The widest step is the lowest and comes first, so each higher one overlaps it: the middle
    // step ends at foot + 76, while the lowest begins at foot + 72. The door is added last and
    // covers the joint with the top step.
    for (const Step& step : {Step{foot + 72, 196, 50}, {foot + 32, 160, 44}, {foot - 6, 126, 42}}) {
        const Area front{middle.x - step.half, step.top, 2 * step.half, step.height};
        stand.add(matter::forged(brand.metal, 3), plate(front, 7));
        stand.mark(plate(front.grown(-4), 5), glazed(front.y, front.y + front.h, panelHue));
        for (const double side : {-1., 1.}) putOrnament(stand, brand, front.middle() + Point{side * (step.half - 24), 0}, -side, .9);
    }
    stand.add(matter::forged(brand.metal, 5), plate(door, 26));
    stand.mark(plate(door.grown(-5), 22), glazed(door.y, foot, panelHue));
    stand.mark(plate(door.grown(-20), 14), panelHue.deep * .6);
    place(c, stand.canvas, 4);
    const Area bulbLine = door.grown(-12.5);
    for (const double y : {bulbLine.y, bulbLine.y + bulbLine.h})
        for (int i = 0; i < 12; ++i) showBulb(c, {bulbLine.x + 6 + i * (bulbLine.w - 12) / 11, y}, 3.4, true);
    // The sides leave out i = 0 and i = 11, since the two rows already have bulbs near the
    // corners. That makes 2 x 12 + 2 x 10 = 44 bulbs.
    for (const double x : {bulbLine.x, bulbLine.x + bulbLine.w})
        for (int i = 1; i < 11; ++i) showBulb(c, {x, bulbLine.y + 2 + i * (bulbLine.h - 4) / 11}, 3.4, true);
    for (const double side : {-1., 1.}) treasure(c, {{middle.x + side * 160, foot + 36}, 42, 40, side < 0 ? 3 : 8});
}

void pointedPlate(cairo_t* c, const BrandLook& brand, Size size) {
    const double top = 3, bottom = size.h - 6, middle = (top + bottom) / 2;
    // The tip moves inwards faster than the inset and the shoulder more slowly, which keeps the
    // rim even along the slanting ends. For 3.4, the tip goes from 3 to 7.42 and the shoulder from
    // 24 to 25.7.
    const auto pointed = [&](double inset) {
        const double tip = 3 + inset * 1.3, end = 24 + inset * .5;
        return facet({{tip, middle}, {end, top + inset}, {size.w - end, top + inset}, {size.w - tip, middle},
                      {size.w - end, bottom - inset}, {end, bottom - inset}});
    };
    const Hue panelHue = brand.panelHue();
    Figure p(c, size);
    p.add(matter::forged(brand.metal, 3.4), pointed(0));
    p.mark(pointed(3.4), down(top, bottom, {{0, mix(panelHue.body, panelHue.light, .3)}, {.3, panelHue.body}, {1, panelHue.deep}}));
    putOrnament(p, brand, {29, middle}, 1, .85);
    putOrnament(p, brand, {size.w - 29, middle}, -1, .85);
    place(c, p.canvas, 2.4);
}

void tabbedFrame(cairo_t* c, const BrandLook& brand, const TablePickerSkin& look, int openTab, Size size) {
    const Hue panelHue = brand.panelHue();
    const double top = look.tabHeight - 2, inset = 3;
    const auto tabAt = [&](int tab) { return tab * (look.tabWidth + look.gap) + inset; };
    // The closed tab stands a little farther back, but mustn't look disabled.
    panel(c, {tabAt(1 - openTab), 8, look.tabWidth - 2 * inset, top + 20}, 16, {panelHue.light, mix(panelHue.body, panelHue.deep, .35), panelHue.deep}, {&brand.metal, 3});

    // The open tab and the body form one shape, so no rim runs between them. The tab reaches 43
    // units into the body, well past the rounding of its own lower corners.
    const Shape whole = together({plate(inset, top, size.w - 2 * inset, size.h - top - 6, 18),
                                  plate(tabAt(openTab), inset, look.tabWidth - 2 * inset, top + 40, 18)});
    Layer sheet(c);
    painted(whole, white)(sheet);
    // Laid over the metal sheet at the end, this smaller sheet leaves a rim of 4.6 units. The call
    // needs its namespace because the local `inset` hides the function.
    Layer inner = art::inset(sheet, 4.6);
    illuminate(sheet, matter::forged(brand.metal, 4.6));
    tint(inner, filled(down(0, size.h, {{0, mix(panelHue.body, brand.ground, .4)}, {.2, panelHue.body}, {1, panelHue.deep}})));
    innerShadow(inner, {0x02020c, .75}, {0, 2}, 3.4);
    place(c, sheet, 3);
    inner.put(c);
}

void stageCurtain(cairo_t* c, int which, const std::string& name, const Hue& hue, const Typeface& face, Size size) {
    const Area area{5, 4, size.w - 10, size.h - 11};
    const double middle = size.w / 2, floor = size.h - 99;  // leaves room for a status ribbon below the name
    panel(c, area, 18, {hue.light, hue.deep * .5, hue.deep * .25}, {&metal::gold, 4.4});
    clipped(plate(area.grown(-4.4), 14), [&](cairo_t* c) {
        painted(facet({{middle - 14, 20}, {middle + 14, 20}, {middle + 74, floor}, {middle - 74, floor}}),
                down(20, floor, {{0, {0xfff4d0, .7}}, {1, alpha(hue.light, .16)}}))(c);
        // At a zoom of 1.25 the dealer's field measures 162.5 x 165, so -81 centres it and its
        // lower edge falls at floor + 8. The table must come afterwards: its top, at floor - 11 in
        // the middle, hides that edge.
        placed([&](cairo_t* c) { roomDealer(c, which, hue); }, {middle - 81, floor - 157}, 1.25)(c);
        Figure p(c, size);
        const Line table{{30, floor + 10, corner}, {30, floor - 1}, {middle, floor - 11}, {size.w - 30, floor - 1}, {size.w - 30, floor + 10, corner}};
        p.add(matter::cloth, blob(table), down(floor - 12, floor + 10, {0x2f9a50, 0x0c4a28}), drawn(curve(table), 0x9c5424, 7));
        p.addPair(matter::silk, blob({{0, 0, corner}, {middle - 8, 0, corner}, {62, 90}, {30, 150, corner}, {44, floor + 8, corner}, {0, floor + 8, corner}}),
                  glazed(0, floor, hue), folds({22, 170}, 1.1, -190, 7, alpha(hue.deep, .55), alpha(hue.light, .45)));
        p.addPair(matter::cast(metal::gold), wire("6,146 20,154 34,149", 5));
        // The scallops are 54 wide and 42 apart, so neighbours overlap by 12 and leave no gap
        // above the curtains.
        for (double x = 22; x < size.w; x += 42) p.add(matter::silk, oval({x, 12}, 27, 24), glazed(-10, 40, hue));
        p.canvas.put(c);
    })(c);
    const Font font = fitted(name, face.at(36, 1), {size.w - 36, 34});
    metalLabel(c, name, font, centred(name, font, {middle, floor + 32}));
    for (int i = 0; const Suit suit : {Suit::spade, Suit::heart, Suit::club, Suit::diamond})
        painted(suitShape(suit, {middle + (i++ - 1.5) * 26, floor + 66}, 13), alpha(mix(hue.light, 0xffd870, .5), .75))(c);
}

}  // namespace art
