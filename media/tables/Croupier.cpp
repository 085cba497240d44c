/*
 * Paints people behind a gaming table and adds them to a gallery, one picture for each mood.
 * `croupier` sets the face to suit the luck, builds hair, coat, dress and face in a layer of their
 * own, cuts that layer at the table's rim, then has `handsOf` lay the arms in front. The two
 * dresses suit `who.dress`, which runs over the coat and under the face. Places are counted from
 * the face's centre in units of its size, through `who.at`.
 */
#include "media/tables/Croupier.h"

namespace art {

void addOnlooker(Gallery& gallery, const tables::Onlooker& who, std::function<void(cairo_t* c, Luck luck)> draw) {
    using tables::Onlooker;
    // `Luck` is another name for `Onlooker::Mood`, so a pair holds one mood twice: for the key and
    // for the drawing. Each picture keeps its own copy of `draw`, so it can run after this
    // function has returned.
    for (const auto& [mood, luck] : {std::pair{Onlooker::calm, Luck::calm}, {Onlooker::glad, Luck::glad}, {Onlooker::sorry, Luck::sorry}})
        gallery.add(who.keyOf(mood), [draw, luck = luck](cairo_t* c, const Wanted&) { draw(c, luck); });
}

void croupier(Figure& figure, Croupier who, Luck luck) {
    Face& face = who.face;
    const double size = face.size, broad = face.man ? 2.15 : 1.85;
    // `face` refers into this function's own copy of `who`, so dress, adornment and hands see the
    // new mood and the caller's figure doesn't change. Calm leaves the face as it was given.
    if (luck == Luck::glad) face.mood = Mood::laughing, face.smile = 1, face.gaze = {};
    if (luck == Luck::sorry) face.mood = Mood::plain, face.frown = -1, face.smile = .1, face.wry = .35, face.brows = 1.5, face.nod = .15;

    const Area all = extentOf(figure.canvas);
    Layer body(figure.canvas);
    {
        Figure trunk(body);
        hairBehind(trunk, face, who.hair);
        neck(trunk, face, who.at(0, 1.75).y, size * (face.man ? 1 : .8));
        const double foot = who.rim + 12;
        // Runs from the foot up over the shoulder to the collar. The mirrored half is reversed to
        // run back down, or the joined outline would jump from the collar to the other foot and
        // cross itself.
        const Line left{{who.at(-broad * .94, 0).x, foot, corner}, who.at(-broad, 2.85), who.at(-broad * .89, 2.3), who.at(-broad * .58, 1.88),
                        who.at(-.5, 1.5, true)};
        Line right = mirrored(left, face.centre.x);
        std::ranges::reverse(right);
        trunk.add(matter::cloth, blob(joined({left, Line{who.at(0, 2.05)}, right})),
                  along(who.at(-broad, 1.6), who.at(broad, 3.4), {{0, mix(who.coat.light, who.coat.body, .3)}, {.45, who.coat.body}, {1, who.coat.deep}}));
        if (who.dress) who.dress(trunk, who);
        if (who.hair.cut == Cut::cropped) ears(trunk, face);
        art::face(trunk, face);
        hairBefore(trunk, face, who.hair);
        if (who.adorn) who.adorn(trunk, who);
        trunk.outline({who.coat.deep.r * .3, who.coat.deep.g * .3, who.coat.deep.b * .3, .85}, size * .05);
        trunk.canvas.put(body);
    }
    // The coat reaches 12 below the rim and is cut here, so its lower edge and the outline along
    // it don't show. The hands go straight onto the figure afterwards and escape the cut.
    fade(body, painted(plate(all.x, all.y, all.w, who.rim - all.y), white));
    figure.mark([&](cairo_t* c) { body.put(c); });
    if (who.handsFree) handsOf(figure, who, luck);
}

// Flat, its fingers side by side.
static Drawing restingHand(Point wrist, Point tip, double width, Colour skin) {
    return [=](cairo_t* c) {
        const double way = angleOf(wrist, tip), across = way + pi / 2;
        // The thumb. `across` points down for a hand that reaches right and up for one that
        // reaches left, so the sign changes to keep the thumb on the upper side of both.
        const Point root = between(wrist, tip, .2), upper = polar(between(wrist, tip, .55), across, (tip.x > wrist.x ? -.5 : .5) * width);
        const Tones tones{{0, mix(skin, 0xfff0dc, .3)}, {.6, skin}, {1, skin * .78}};
        painted(wire({root, upper}, width * .44), skin)(c);
        painted(together({wire({wrist, between(wrist, tip, .85)}, width), wire({wrist, tip}, width * .8)}),
            down(tip.y - width * .6, tip.y + width * .6, tones))(c);
        for (const double finger : {-.24, .02, .27}) {
            const Point end = polar(tip, across, finger * width);
            drawn(curve({end, polar(end, way, -width * .85)}), alpha(mix(skin * .5, 0x8c2c20, .4), .8), width * .09)(c);
        }
    };
}

// The forearms lie on the rail towards each other, one hand upon the other; whoever is glad claps.
void handsOf(Figure& figure, const Croupier& who, Luck luck) {
    // The height of the rail in face units, 5 below the rim but never nearer to the face than
    // 3.05. With size 40, centre 100 and rim 235 it's 140 / 40 = 3.5; a rim at 200 would give 2.6,
    // so 3.05 is taken.
    const double size = who.face.size, broad = who.face.man ? 1 : .92, rail = std::max(3.05, (who.rim + 5 - who.face.centre.y) / size);
    for (const double side : {-1., 1.}) {
        // Only the right hand rises, and it's drawn second, over the left. Its fingertips rise
        // half as far as its wrist, so it slopes down onto the other hand.
        const double up = side > 0 && luck == Luck::glad ? .8 : 0;
        const auto at = [&](double x, double y, bool sharp = false) { return who.at(x * side * broad, y, sharp); };
        figure.add(matter::skin, restingHand(at(1.05, rail + .04 - up), at(-.42, rail + .1 - up * .5), size * .5, who.face.skin));
        figure.add(matter::cloth, wire({at(.98, rail - .24 - up), at(.98, rail + .32 - up)}, size * .26), who.cuff);
        figure.add(matter::cloth,
                   blob({at(1.32, 1.96), at(1.84, 2.25), at(2.3, 2.75), at(2.62, rail - .2), at(2.46, rail + .32), at(1.8, rail + .44 - up * .3),
                         at(1.05, rail + .4 - up, true), at(1.05, rail - .32 - up, true), at(1.5, rail - .42 - up * .5), at(1.7, rail - .56 - up * .2),
                         at(1.5, rail - .8), at(1.36, 2.25)}),
                   along(who.at(-2.4, 1.9), who.at(2.4, rail), {{0, mix(who.coat.light, who.coat.body, .35)}, {.5, who.coat.body}, {1, who.coat.deep}}),
                   drawn(together({curve({at(2.2, rail - .5), at(1.95, rail - .2), at(1.9, rail + .1)}), curve({at(1.9, rail - .6), at(1.72, rail - .35)})}),
                         alpha(who.coat.deep * .5, .5), size * .06));
    }
}

// The shirt is wider than the gap between the lapels, which cover its edges. The knot comes last,
// to hide where the two halves of the tie meet.
void dinnerJacket(Figure& figure, const Croupier& who, Colour lapels, Colour tie) {
    const auto at = [&](double x, double y, bool sharp = false) { return who.at(x, y, sharp); };
    const double size = who.face.size;
    figure.add(matter::cloth, facet({at(-.6, 1.6), at(0, 1.95), at(.6, 1.6), at(.34, 3.6), at(-.34, 3.6)}), 0xfffaf2,
               drawn(curve({at(0, 2), at(0, 3.6)}), {0x8a90b0, .6}, size * .05));
    for (const double side : {-1., 1.})
        figure.add(matter::silk, facet({at(side * .5, 1.5), at(side * 1.02, 1.95), at(side * .86, 2.3), at(side * 1, 2.42), at(side * .2, 3.7),
            at(side * .12, 3.4)}), lapels);
    for (const double side : {-1., 1.}) figure.add(matter::silk, facet({at(0, 1.98), at(side * .42, 1.78), at(side * .42, 2.2)}), tie);
    figure.add(matter::silk, disc(at(0, 1.98), size * .1), tie);
}

// The band that starts at the left is added second and lies over the other. The sash has to follow
// both, since it hides their ends at 3.1.
void crossedRobe(Figure& figure, const Croupier& who, Colour collar, Colour sash) {
    const auto at = [&](double x, double y, bool sharp = false) { return who.at(x, y, sharp); };
    const double size = who.face.size;
    figure.add(matter::skin, facet({at(-.42, 1.5), at(.42, 1.5), at(0, 2.25)}), who.face.skin * .95);
    figure.add(matter::silk, strand({at(.6, 1.45), at(.25, 2.1), at(-.75, 3.1)}, size * .32, size * .34), collar);
    figure.add(matter::silk, strand({at(-.6, 1.45), at(-.1, 2.2), at(.85, 3.1)}, size * .32, size * .34), collar);
    figure.add(matter::silk, facet({at(-1.75, 2.9), at(1.75, 2.9), at(1.75, 3.7), at(-1.75, 3.7)}), sash,
        drawn(curve({at(-1.75, 3.05), at(1.75, 3.05)}), mix(sash, white, .5), size * .05));
}

}  // namespace art
