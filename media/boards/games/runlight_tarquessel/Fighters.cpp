// One body in eight poses, drawn from the waist up. A costume turns it into the hero or a foe.
#include "media/boards/games/runlight_tarquessel/Drawings.h"
#include "media/parts/Cloth.h"
#include "media/parts/Garments.h"
#include "media/parts/Gems.h"
#include "media/parts/Scales.h"
#include "media/parts/Strides.h"

#include <map>

namespace art::runlight_tarquessel {

namespace {

// The places of a fighter's joints, counted from the picture's middle. x grows in the direction in which the fighter
// looks. A cloud hides everything below the hips.
struct Stance {
    // The hips lie 66 to 80 below the middle. With the middle at 140 that puts them at y = 206 to
    // 220, just under the upper edge of the front cloud, which hides the body from there down.
    Point  neck, hips, hand, otherHand;
    double spineBow;      // how far the spine bows forwards
    double tilt, weapon;  // angles of body and weapon, clockwise from upright, for a fighter who looks to the right
    Mood   mood;
};

const std::map<std::string_view, Stance> stances{
    {"idle",   {{-6, -20},  {-14, 66}, {62, 18},   {-66, 52},  .3,  .04,  .16,   Mood::calm}},
    {"rest",   {{-6, -20},  {-12, 66}, {50, 12},   {-64, 52},  .3,  -.04, .5,    Mood::glad}},
    {"dash",   {{22, -8},   {-16, 70}, {-12, 40},  {92, 0},    .3,  .16,  -1.3,  Mood::fierce}},
    {"strike", {{-26, -12}, {-38, 68}, {30, 28},   {-92, -40}, .3,  .12,  1.54,  Mood::fierce}},
    {"cast",   {{-4, -14},  {-28, 68}, {64, -18},  {-92, -26}, .5,  .08,  .7,    Mood::fierce}},
    {"hit",    {{-34, -14}, {6, 66},   {50, -38},  {-100, 20}, .5,  -.3,  1,     Mood::hurt}},
    {"lose",   {{10, 8},    {-12, 80}, {64, 34},   {-52, 76},  -.2, .3,   .2,    Mood::hurt}},
    {"win",    {{-8, -16},  {-8, 68},  {70, -30},  {-74, -74}, .3,  -.06, .85,   Mood::glad}},
};

// The unit of the body's measures. Places on the body are given in multiples of it, while the
// stances and the weapons are in picture units.
constexpr double faceSize = 21.5;

// Turns a direction by a quarter clockwise on the screen, where y grows downwards: upright {0, -1}
// becomes {1, 0}. The length is kept, so a unit vector stays one.
Point across(Point direction) { return {-direction.y, direction.x}; }

// Like the other weapons, it measures along `direction` from the hand and so needs a vector of
// length 1. Negative distances lie behind the fist.
void staff(Figure& figure, Point hand, Point direction) {
    figure.add(matter::lacquered, wire({hand - direction * 76, hand + direction * 90}, 10), 0xe0201c);
    // The caps end flush with the staff, from -76 to -54 and from 68 to 90, and at 13 against 10
    // they stand out around it.
    for (const double end : {-76., 68.}) figure.add(matter::cast(metal::gold), wire({hand + direction * end, hand + direction * (end + 22)}, 13));
}

void trident(Figure& figure, Point hand, Point direction) {
    // Turns weapon coordinates into picture places: `on` runs from the hand towards the tip,
    // `aside` to the right of it for a weapon held upright.
    const auto at = [=](double on, double aside) { return hand + direction * on + across(direction) * aside; };
    // The prongs start at 54 and 56, before the shaft ends at 66. The overlap lets the union read
    // as a single casting without a gap.
    figure.add(matter::cast(metal::gold), together({wire({at(-70, 0), at(66, 0)}, 7), strand({at(56, 0), at(98, 0)}, 10, 1),
               strand({at(54, 0), at(62, 17), at(90, 19)}, 9, 1), strand({at(54, 0), at(62, -17), at(90, -19)}, 9, 1)}));
    // Sits on the place where the outer prongs branch off, and must follow the casting to cover
    // that joint.
    pearl(figure, at(54, 0), 7, 0xc8f4ff);
}

void glaive(Figure& figure, Point hand, Point direction) {
    // Only the sideways measure is stretched, so the blade gets broader but not longer: 16 aside
    // becomes 24.
    const auto at = [=](double on, double aside) { return hand + direction * on + across(direction) * (1.5 * aside); };
    figure.add(matter::lacquered, wire({at(-74, 0), at(50, 0)}, 7), 0x24306c);
    figure.add(matter::chased(metal::silver, 5), facet({at(44, -8), at(80, -16), at(76, -6), at(98, 0), at(76, 6), at(80, 16), at(44, 8)}));
    figure.add(matter::cast(metal::gold), wire({at(44, -12), at(44, 12)}, 7));
}

void leafFan(Figure& figure, Point hand, Point direction) {
    // Here both measures shrink, so the leaf's tip at 96 lies 76.8 from the hand. The widths of
    // lines are not affected.
    const auto at = [=](double on, double aside) { return hand + (direction * on + across(direction) * aside) * .8; };
    figure.add(matter::leaf, blob({{at(14, 0), corner}, at(34, -22), at(74, -32), at(96, -16), {at(90, 0), corner}, at(96, 16), at(74, 32), at(34, 22)}),
               along(at(14, 0), at(96, 0), {0x14843c, 0xa8f060}), drawn(rungs({at(24, 0), at(96, 0)}, 50, 70, 5, -.3), {0x0a5220, .6}, 1.6));
    figure.add(matter::cast(metal::gold), strand({at(-16, 0), at(88, 0)}, 7, 2));
}

// The centre lies 26 from the hand and the radius is 18, so the ball floats 8 clear of the grip.
// Its glow is centred on the same place.
void poisonOrb(Figure& figure, Point hand, Point direction) {
    figure.add(matter::glass, disc(hand + direction * 26, 18), around(hand + direction * 26, 20, {0xf0ffc0, 0x6ce830, 0x1c7a1c}));
    figure.lamp(hand + direction * 26, 38, 0x8aff4a);
}

// Lays a tapering band, drawn as if for a fighter looking to the right, at `from`. A `forwards` of
// -1 mirrors it. The mirroring has to come before the move, as it would otherwise flip the place
// as well as the shape.
Shape sweep(Point from, double forwards, const Line& line, double root, double tip) {
    return moved(scaled(strand(line, root, tip), {}, forwards, 1), from);
}

// The tail goes first so that the scarf falls over it. The scarf's thin dark line repeats the
// band's course a little higher and needs the same mirroring and move.
void tailAndScarf(Figure& figure, Point chest, double forwards) {
    figure.add(matter::fur, sweep(chest, forwards, "-8,40 -50,52 -78,30 -74,4 -58,6", 11, 7), 0xb8641c);
    figure.add(matter::silk, sweep(chest, forwards, "0,-16 -36,-8 -64,-20 -98,-6", 24, 4), 0xe8202c,
        drawn(moved(scaled(curve("0,-18 -36,-10 -64,-22 -98,-8"), {}, forwards, 1), chest), {0x8a0814, .6}, 3));
}

// Two pheasant feathers on the Monkey King's circlet.
void plumes(Figure& figure, Point head, double tilt, double forwards) {
    for (const char* plume : {"6,-34 -8,-80 -48,-84 -82,-54 -92,-22", "-6,-34 -28,-68 -64,-62 -90,-30 -94,2"}) {
        // Shrinks and mirrors the plume around the origin, carries it to the head and only then
        // turns it there. The tilt arrives unmirrored, so it is multiplied by `forwards` here.
        const auto laid = [&](const Shape& shape) { return turned(moved(scaled(shape, {}, forwards * .56, .56), head), head, tilt * forwards); };
        figure.add(matter::feather, laid(strand(plume, 8, 3)), 0xc8381c, drawn(laid(curve(plume)), 0xffd86a, 1.6));
        const Line rib = placesAlong(plume, 15);
        // Starts at 1 to leave the first place bare. The spots pass through `laid` too, so their
        // radius of 2 shrinks to 1.12.
        for (std::size_t i = 1; i < rib.size(); ++i) figure.mark(laid(disc(rib[i], 2)), 0x1c3a6c);
    }
}

// The tuft is painted first, and the tail's end at -90,8 then covers its root at -88,14.
void dragonTail(Figure& figure, Point chest, double forwards) {
    figure.add(matter::fur, sweep(chest, forwards, "-88,14 -96,-8 -84,-34", 24, 2), 0xf0faff);
    figure.add(matter::hide, sweep(chest, forwards, "-6,44 -52,60 -84,42 -90,8", 30, 9), 0x3a9cf0);
}

// Takes no notice of the looking direction, as the legs spread to both sides alike. The unnamed
// parameter keeps the signature that fighter calls through costume.behind.
void spiderLegs(Figure& figure, Point chest, double) {
    for (const double side : {-1., 1.})
        for (const char* leg : {"0,0 72,-66 | 104,-26", "0,6 84,-22 | 112,28", "0,14 76,18 | 98,72"})
            figure.add(matter::lacquered, sweep(chest, side, leg, 14, 2), around(chest, 40, 110, {0x34145c, 0x8a3cd0, 0xff4a8a}));
}

void ribbons(Figure& figure, Point chest, double) {
    for (const double side : {-1., 1.}) figure.add(matter::silk, sweep(chest, side, "0,-10 56,-34 84,0 62,40 90,66", 14, 4), 0xff9ac8);
}

void cape(Figure& figure, Point chest, double forwards) {
    figure.add(matter::silk, moved(scaled(blob("18,-18 | -20,-20 -60,6 -96,50 | -60,56 -44,78 | 14,62 |"), {}, forwards, 1), chest),
               down(chest.y - 20, chest.y + 80, {0x3a6ae8, 0x142474}));
}

// Enlarges a drawing around `pivot`, since it was made for a smaller body.
void enlarged(Figure& figure, Point pivot, double zoom, const std::function<void()>& draw) {
    // After the translation the pivot is the origin, so `draw` has to place its work around {} and
    // not around the pivot itself. Save and restore keep the zoom from reaching what is drawn
    // next.
    cairo_save(figure.canvas);
    cairo_translate(figure.canvas, pivot.x, pivot.y);
    cairo_scale(figure.canvas, zoom, zoom);
    draw();
    cairo_restore(figure.canvas);
}

}  // namespace

// The cloud on which a fighter rides. It trails behind him.
void luckyCloud(Figure& figure, Point middle, double size, double forwards, const Tones& tones) {
    const Shape puffs = together({disc({-44, 3}, 16), disc({-20, -3}, 21), disc({12, -2}, 22), disc({42, 3}, 16), oval({0, 11}, 54, 13),
                                  strand("40,10 66,10 86,0", 18, 2)});
    // The puffs are drawn with their wisp to the right. The minus sign turns it to the side away
    // from which the fighter looks.
    figure.add(matter::wax, moved(scaled(puffs, {}, -forwards * size, size), middle), down(middle.y - 20 * size, middle.y + 24 * size, tones));
}

// An unknown code throws std::out_of_range. A nullptr stands for a costume without a crest, and
// fighter tests for it before calling.
const Costume& costumeOf(std::string_view code) {
    // Built once, at the first call, and kept until the program ends, so callers may hold on to
    // the returned reference.
    static const std::map<std::string_view, Costume> all{
        {"WK", {monkey, {0xfff0a0, 0xffc020, 0xb86408}, {0xff7a60, 0xd02420, 0x6a0c10}, 0xc8742c, 0x1c8ad8, 0xffd45c, staff, tailAndScarf, plumes}},
        {"HLW", {seaDragon, {0x8afff0, 0x12a0b8, 0x0a3c6c}, {0x6ab8f0, 0x1c5cc0, 0x0c2464}, 0x4ab0f0, 0xffd45c, 0xffd45c, trident, dragonTail, nullptr, true}},
        {"ZZJ", {spider, {0xd890ff, 0x7a24b8, 0x2c0a50}, {0xd890ff, 0x7a24b8, 0x2c0a50}, 0xecd8fa, 0x7af03c, 0xffb0f0, poisonOrb, spiderLegs, nullptr, true, true}},
        {"TSGZ", {fanPrincess, {0xffb0a8, 0xf0405c, 0x8a0c38}, {0xffc8c0, 0xf86a80, 0x9c1c48}, 0xffe8d4, 0x28c890, 0xfff0c0, leafFan, ribbons, nullptr, true, true}},
        {"ELS", {general, {0xffffff, 0xb8c4dc, 0x586484}, {0x7a90e8, 0x2c48a8, 0x10184c}, 0xf4c898, 0xe0282c, 0xffd45c, glaive, cape}}};
    return all.at(code);
}

// Paints from back to front, so the order of the calls decides what hides what: rear cloud, things
// behind the back, far arm, robe, front cloud, head, weapon, near arm. `forwards` is 1 for looking
// right and -1 for left.
void fighter(Figure& figure, const Costume& costume, std::string_view pose, double forwards) {
    const Stance& stance = stances.at(pose);
    // Mirrors the stance around x = 140. The hand of "idle" at {62, 18} lands on {202, 158}, or on
    // {78, 158} for a fighter looking left.
    const auto at = [=](Point p) { return Point{140 + p.x * forwards, 140 + p.y}; };
    const double u = faceSize, tilt = stance.tilt * forwards;
    // The head sits 1.78 units, about 38, above the neck and slides sideways with the tilt. In
    // "lose", sin(.3) * 1.5 * 21.5 moves it about 9.5 forwards.
    const Point neck = at(stance.neck), headAt = neck + Point{std::sin(tilt) * 1.5, -1.78} * u;
    // Actor and ArmPose take places relative to the neck in face sizes. For "idle" the hand is
    // {68, 38} away from the neck, which gives about {3.16, 1.77}.
    const auto fromNeck = [&](Point p) { return (at(p) - neck) * (1 / u); };
    const Actor who{.face = {.centre = headAt, .size = u, .skin = costume.skin, .man = !costume.woman, .turn = 0},
                    .tilt = tilt, .hips = fromNeck(stance.hips), .spineBow = stance.spineBow * forwards, .build = costume.woman ? 1 : 1.12};
    const Hue& cloth = costume.robe;
    const Paint robe = across(who.at(-1.6, 0), who.at(2, 1.6), cloth);
    // The hero is told apart by his head function alone, and this only picks the colours of the
    // clouds.
    const bool hero = costume.head == monkey;
    luckyCloud(figure, {140 - 18 * forwards, 212}, 1.3, forwards, hero ? Tones{0xfff6e0, 0xf8cc90} : Tones{0xa89cd8, 0x4c4080});
    if (costume.behind) enlarged(figure, who.at(0, .35), 1.2, [&] { costume.behind(figure, {}, forwards); });

    const Sleeves sleeves{.covered = .86, .cloth = costume.sleeves, .cuff = costume.trim, .flare = costume.gown ? 1.7 : 1.05};
    const ArmPose hand{.side = forwards, .hand = fromNeck(stance.hand), .grasp = Grasp::closed},
        other{.side = -forwards, .hand = fromNeck(stance.otherHand), .grasp = Grasp::closed};
    // The far arm comes before the robe, so the body covers its shoulder.
    sleevedArm(figure, who, other, sleeves);

    const Point belt = who.at(0, .8);
    // The skirt runs down to y = 250. The front cloud, whose puffs span about 202 to 274, hides
    // its hem.
    figure.add(matter::silk, blob({{who.at(-1.06, .76), corner}, {who.at(1.06, .76), corner}, {belt.x + 2 * u, belt.y + 1.6 * u}, {140 + 2 * u, 250, corner},
                                   {140 - 2 * u, 250, corner}, {belt.x - 2 * u, belt.y + 1.6 * u}}),
               robe, folds(who.at(0, .5), .8, 130, 9, alpha(cloth.deep, .45), alpha(cloth.light, .45)));
    figure.add(matter::silk, who.covering(toTheThroat, .9, 1.05), robe,
               costume.gown ? drawn(curve({who.at(-.55, -.08), {who.at(.1, .3), corner}, who.at(.55, -.08)}), costume.trim, u * .42)
                            : scales(who.at(0, .4) - Point{60, 75}, who.at(0, .4) + Point{60, 75}, 10, pi / 2, [&](Point) { return mix(cloth.body, cloth.light, .3); }));
    // Covers the seam where skirt and upper garment meet, so it has to follow both.
    figure.add(matter::silk, wire({who.at(-1, .76), who.at(0, .8), who.at(1, .76)}, u * .6), costume.sash);
    cabochon(figure, who.at(0, .79), u * .42, u * .42, 0xe0202c, metal::gold);
    luckyCloud(figure, {140 + 6 * forwards, 238}, 1.5, forwards, hero ? Tones{0xffffff, 0xffffff, 0xffe0b0} : Tones{0xd8d0f8, 0x8c7cc4, 0x40346c});

    // Passes the stance's own tilt, since plumes mirrors it itself. With the mirrored `tilt` the
    // two signs would cancel out for a fighter looking left. The head comes next and hides the
    // roots.
    if (costume.crest) enlarged(figure, headAt, 1.32, [&] { costume.crest(figure, {}, stance.tilt, forwards); });
    // The head is turned by the tilt but not mirrored, so it looks the same in both directions.
    figure.stamp([&](cairo_t* c) { putSketch(c, [&](Figure& head) { costume.head(head, stance.mood); }, headAt, u * (costume.woman ? 4.3 : 4.7), tilt); });
    // The weapon goes between the body and the near arm, whose sleeve and fist then close over the
    // shaft. Grip and arm are worked out from the same `hand`, so they meet.
    costume.weapon(figure, gripOf(who, hand), dial(stance.weapon * forwards, 1));
    sleevedArm(figure, who, hand, sleeves);
    if (!costume.gown)
        for (const double side : {-1., 1.}) figure.add(matter::forged(metal::gold, 3), oval(who.shoulder(side), u * .72, u * .56, side * .5));
    if (pose == "lose")
        for (const Point offset : Line{"-45,-34 2,-50 48,-32"}) figure.add(matter::lacquer(2), star(headAt + offset, 5, 12, 5), 0xffe040);
}

}  // namespace art::runlight_tarquessel
