/*
 * Builds a person at a table from units of the face's size, so that head, clothes and arms scale
 * together. `tablePerson` draws the trunk and head on a layer of their own, cuts that at the
 * table's rim and then puts the arms over it. The head is drawn smaller than the face that was
 * passed in, while chest and arms keep the full size. Clothes and things on the head come in
 * through the callbacks `dress` and `adorn`, which get differently sized copies of the person.
 */
#include "media/tables/TablePerson.h"

#include "media/parts/Beards.h"

namespace art {

void addOnlooker(Gallery& gallery, const tables::Onlooker& who, std::function<void(cairo_t* c, Luck luck)> draw) {
    // One picture for each mood, under its own key. Each entry holds its own copies of `draw` and
    // `luck`.
    for (const Luck luck : tables::Onlooker::moods) gallery.add(who.keyOf(luck), [draw, luck](cairo_t* c, const Wanted&) { draw(c, luck); });
}

Face TablePerson::head() const {
    constexpr double share = .86;
    Face head = face;
    // Measured with the full size, before the head shrinks. A point 1.4 units above the centre
    // stays in place: the centre rises by 1.4 * .14 = .196, and .196 + 1.4 * .86 = 1.4.
    head.centre = at(0, -1.4 * (1 - share));
    head.size *= share;
    return head;
}

void tablePerson(Figure& figure, const TablePerson& who, Luck luck) {
    // `who` keeps the full size for chest and arms, and `head` carries the smaller face with its
    // mood. Don't call head() on this copy, since that would shrink the face twice.
    TablePerson head = who;
    head.face = who.head();
    Face& face = head.face;
    if (luck == Luck::glad) face.mood = Mood::laughing, face.smile = 1, face.gaze = {};
    if (luck == Luck::sorry) face.mood = Mood::plain, face.frown = -1, face.smile = .1, face.wry = .35, face.brows = 1.5, face.nod = .1;

    const Area all = extentOf(figure.canvas);
    // The trunk reaches 12 units below the rim, so the later cut removes its lower edge together
    // with the outline there.
    const double size = face.size, foot = who.rim + 12;
    Layer body(figure.canvas);
    {
        Figure trunk(body);
        // The lean lasts only while `draw` runs. It is applied twice, since the neck and clothes
        // are drawn between the back hair and the face and must stay upright. A glad figure leans
        // to the other side.
        const auto leaning = [&](const auto& draw) {
            const Leaning head(trunk, face, luck == Luck::glad ? -who.lean : who.lean);
            draw();
        };
        leaning([&] { hairBehind(trunk, face, who.hair); });
        neck(trunk, face, who.chest(0, 1.62).y, size * (face.man ? .84 : .62));
        const Line left{{who.chest(-1.3, 0).x, foot, corner}, who.chest(-1.34, 2.6), who.chest(-1.16, 2.02), who.chest(-.8, 1.72), who.chest(-.42, 1.46, true)};
        Line right = mirrored(left, face.centre.x);
        // The left side runs from the foot up to the collar. Its mirror image must run back down,
        // or the joined outline would cross itself.
        std::ranges::reverse(right);
        trunk.add(matter::cloth, blob(joined({left, Line{who.chest(0, 1.86)}, right})),
                  along(who.chest(-1.3, 1.5), who.chest(1.3, 3), {{0, mix(who.coat.light, who.coat.body, .3)}, {.45, who.coat.body}, {1, who.coat.deep}}));
        if (who.dress) who.dress(trunk, who);
        leaning([&] {
            if (who.hair.cut == Haircut::cropped) ears(trunk, face);
            art::face(trunk, face);
            hairBefore(trunk, face, who.hair);
            // `adorn` gets the copy with the smaller face, so `at` fits the head as drawn, whereas
            // `dress` above gets the full-sized person.
            if (who.adorn) who.adorn(trunk, head);
        });
        trunk.outline({who.coat.deep.r * .3, who.coat.deep.g * .3, who.coat.deep.b * .3, .85}, std::min(1.2, size * .05));
        trunk.canvas.put(body);
    }
    // This must follow the outline and the put, as it cuts the finished body at the rim. The hands
    // are drawn afterwards and may therefore reach over the rim.
    fade(body, painted(plate(all.x, all.y, all.w, who.rim - all.y), white));
    figure.mark([&](cairo_t* c) { body.put(c); });
    if (who.handsFree) handsOf(figure, who, luck);
}

// A strip along `path`, with one of the `widths` at each of its points.
static Shape tapering(const Line& path, const std::vector<double>& widths) {
    Line there, back;
    for (std::size_t i = 0; i < path.size(); i++) {
        // At an inner point the strip's direction is that from the point before to the point
        // after, which smooths the bend. The ends use their only neighbour. `widths` needs an
        // entry for each point.
        const double across = angleOf(path[i ? i - 1 : 0], path[std::min(i + 1, path.size() - 1)]) + pi / 2;
        there.push_back({polar(path[i], across, widths[i] / 2), i + 1 == path.size()});
        // Inserting at the front reverses this side, so the outline goes out along one edge and
        // returns along the other. Only the corners at the path's last point are sharp.
        back.insert(back.begin(), {polar(path[i], across, -widths[i] / 2), i + 1 == path.size()});
    }
    return blob(joined({there, back}));
}

// A hand that lies flat, with its fingers side by side.
static Drawing restingHand(Point wrist, double angle, double length, Colour skin) {
    return [=](cairo_t* c) {
        const auto at = [&](double x, double y) { return polar(polar(wrist, angle, x * length), angle + pi / 2, y * length); };
        const Colour light = mix(skin, 0xfff0dc, .2);
        painted(blob({at(-.1, -.2), at(.3, -.33), at(.75, -.34), at(1, -.18), at(1.02, .12), at(.8, .32), at(.3, .3), at(-.1, .2)}), light)(c);
        // Three lines part four fingers. The outer ones end sooner, at .94 and .92 of the length
        // against .97 for the middle one.
        for (const double finger : {-.14, .03, .2})
            drawn(curve({at(.98 - std::abs(finger) * .3, finger), at(.58, finger)}), alpha(mix(skin * .5, 0x8c2c20, .4), .7), length * .06)(c);
    };
}

void armOf(Figure& figure, const TablePerson& who, double side, Point elbow, Point wrist, Hold hold) {
    const auto at = [&](Point place) { return who.chest(place.x * side, place.y); };
    const double width = who.unit() * .76;
    const Point neck = at({.45, 1.68}), shoulder = at({1.08, 2.08}), bend = at(elbow), end = at(wrist);
    const double fore = angleOf(bend, end);
    // Hand, cuff and sleeve are added in this order, so that each covers the open end of the one
    // before.
    figure.add(matter::skin, hold == Hold::rests   ? restingHand(end, fore, width * .95, who.face.skin)
                             : hold == Hold::waves ? openHand({end, fore, width * 1.5, who.face.skin, -side, .2})
                                                   : fist({end, fore, width * 1.2, who.face.skin, -side}));
    const Point cuff = polar(end, fore, width * .05);
    figure.add(matter::cloth, wire({polar(cuff, fore + pi / 2, width * .26), polar(cuff, fore - pi / 2, width * .26)}, width * .26), who.cuff);
    const Shape sleeve = tapering({neck, shoulder, between(shoulder, bend, .6), polar(bend, fore, width * .14), between(bend, end, .55), end},
                                  {width * .5, width, width * 1.02, width, width * .88, width * .7});
    const Hue& cloth = who.coat;
    figure.add(matter::cloth, sleeve, along(neck - Point{width, width}, Point{std::max(shoulder.x, bend.x), std::max(bend.y, end.y)} + Point{width, width},
        {{0, mix(cloth.light, cloth.body, .35)}, {.5, cloth.body}, {1, cloth.deep}}));
}

// The arms are folded on the rail, or thrown up when the figure is glad.
void handsOf(Figure& figure, const TablePerson& who, Luck luck) {
    // Solves chest(0, rail).y = rim + 5 for `rail`. With a unit of 40, the collar at 100 and the
    // rim at 155, it is 1.5 + 60 / 40 = 3, and chest(0, 3) lies at 160.
    const double rail = 1.5 + (who.rim + 5 - who.chest(0, 1.5).y) / who.unit();
    for (const double side : {-1., 1.}) {
        if (luck == Luck::glad) armOf(figure, who, side, {2.1, 1.85}, {2.3, .56}, Hold::waves);
        else armOf(figure, who, side, {1.7, rail - .1}, {.74, rail + .06}, Hold::rests);
    }
}

// The layers go from the shirt to the lapels and then the bow tie, whose knot comes last to hide
// where its two wings meet.
void dinnerJacket(Figure& figure, const TablePerson& who, Colour lapels, Colour tie) {
    const auto at = [&](double x, double y, bool sharp = false) { return who.chest(x, y, sharp); };
    const double size = who.unit();
    figure.add(matter::cloth, facet({at(-.6, 1.6), at(0, 1.95), at(.6, 1.6), at(.34, 3.6), at(-.34, 3.6)}), 0xfffaf2,
               drawn(curve({at(0, 2), at(0, 3.6)}), {0x8a90b0, .6}, size * .05));
    for (const double side : {-1., 1.})
        figure.add(matter::silk, facet({at(side * .5, 1.5), at(side * 1.02, 1.95), at(side * .86, 2.3), at(side * 1, 2.42), at(side * .2, 3.7),
            at(side * .12, 3.4)}), lapels);
    for (const double side : {-1., 1.}) figure.add(matter::silk, facet({at(0, 1.98), at(side * .42, 1.78), at(side * .42, 2.2)}), tie);
    figure.add(matter::silk, disc(at(0, 1.98), size * .1), tie);
}

// The second strip of the collar crosses over the first. The sash is added last and hides the
// lower ends of both.
void crossedRobe(Figure& figure, const TablePerson& who, Colour collar, Colour sash) {
    const auto at = [&](double x, double y, bool sharp = false) { return who.chest(x, y, sharp); };
    const double size = who.unit();
    figure.add(matter::skin, facet({at(-.42, 1.5), at(.42, 1.5), at(0, 2.25)}), who.face.skin * .95);
    figure.add(matter::silk, strand({at(.6, 1.45), at(.25, 2.1), at(-.75, 3.1)}, size * .32, size * .34), collar);
    figure.add(matter::silk, strand({at(-.6, 1.45), at(-.1, 2.2), at(.85, 3.1)}, size * .32, size * .34), collar);
    figure.add(matter::silk, blob({at(-1.34, 2.9, true), at(0, 3.02), at(1.34, 2.9, true), at(1.32, 3.6, true), at(0, 3.72), at(-1.32, 3.6, true)}), sash,
        drawn(curve({at(-1.34, 3.05), at(0, 3.17), at(1.34, 3.05)}), mix(sash, white, .5), size * .05));
}

void moustache(Figure& figure, const TablePerson& who) { trimmedMoustache(figure, who.face, who.hair.hue); }

// Meant for `adorn`, whose person has the face as drawn. The gold ends at .42 + .07 = .49 and the
// pearl begins at .62 - .13 = .49, so they just touch.
void earrings(Figure& figure, const TablePerson& who, Colour drops) {
    for (const double side : {-1., 1.}) {
        figure.add(matter::cast(metal::gold), disc(who.at(side * 1.02, .42), who.face.size * .07));
        figure.add(matter::pearl, disc(who.at(side * 1.02, .62), who.face.size * .13), drops);
    }
}

}  // namespace art
