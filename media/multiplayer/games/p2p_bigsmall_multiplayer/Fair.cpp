// A fairground at nightfall, with brass, velvet and bulbs. Two circus animals ride the seesaw in the middle.
#include "media/multiplayer/MultiplayerLook.h"
#include "media/parts/Bulbs.h"
#include "media/parts/Horses.h"
#include "media/parts/Scenery.h"
#include "media/tables/Die.h"
#include "records/Assets.h"

namespace art::p2p_bigsmall_multiplayer {

// Draws the scene and the pieces for a game of bets on three dice, and supplies its words in five
// languages. At the core are two animal painters, mouse and elephant, which drawRider turns into
// finished pictures for the bet buttons, the bet chips and the tile. riders ties each animal to
// the key of its bet, and dress loops over that table to fill the gallery. fair paints the whole
// background from the sky forward, but only the stand of the seesaw; its board is a separate
// picture, made by plank.
constexpr std::uint32_t orange = 0xf0914a, blue = 0x4a6ad8, cream = 0xfff0d0, red = 0xe0402c, green = 0x4ab868, yellow = 0xffcc40;
constexpr std::uint32_t paints[] = {orange, blue, cream, red, green, yellow};

// ---- the two animals, each on 170 x 150 units

// The tub of velvet and brass on which each animal stands.
static void tub(Figure& figure, double half, Colour velvet) {
    // Everything is centred on x = 85, the middle of the 170 units. half is half the width at the
    // foot, and the top is a tenth narrower: 36 for the mouse gives 49 to 121 below and 52.6 to
    // 117.4 above.
    figure.add(matter::silk, facet({{85 - half * .9, 122}, {85 + half * .9, 122}, {85 + half, 147}, {85 - half, 147}}), velvet, [=](cairo_t* c) {
        for (int i = -3; i <= 3; ++i) painted(star({85 + i * half * .3, 135}, 4, 7, 2.4), 0xffd468)(c);
    });
    // The shares are a little larger than those of the velvet, .9 and 1, so the gold hoops stand
    // out on both sides.
    for (const auto& [y, share] : {std::pair{121., .94}, {147., 1.03}}) figure.add(matter::cast(metal::gold), wire({{85 - half * share, y}, {85 + half * share, y}}, 5));
}

// The lid is painted last, over the upper 4 units of the eye. It ends 2.6 above the middle, so it
// cuts the top of the iris but leaves the highlight, which reaches up to 2.5, in view. Callers
// pass a lid colour close to that of the face.
static void shrewdEye(Figure& figure, Point at, Colour lid) {
    figure.add(matter::porcelain, oval(at, 6.6, 6.6), white, all({painted(disc(at + Point{1, 1}, 4), 0x3a1c14), painted(disc(at + Point{-.6, -1}, 1.5), white),
                                                                  painted(plate(at.x - 8, at.y - 9, 16, 6.4), lid)}));
}

// A mouse in tails, with cane and monocle.
static void mouse(Figure& figure) {
    // The tub comes first, so that the shoes, centred at 117, overlap its upper edge at 122 and
    // the animal stands on it.
    tub(figure, 36, 0xb81c34);
    figure.add(matter::hide, wire("112,112 138,116 148,98 138,84", 4), 0xe8909c);
    for (const double side : {-1., 1.}) figure.add(matter::lacquered, oval({85 + side * 13, 117}, 12, 5.5), 0x181420);
    figure.add(matter::cloth, blob("85,78 106,88 114,104 116,119 | 96,117 | 85,106 | 74,117 | 54,119 | 56,104 64,88"), down(76, 120, {0x50486c, 0x1c1830}));
    figure.add(matter::silk, blob("85,84 98,92 | 96,108 85,114 74,108 | 72,92"), white, drawn(curve("85,96 85,112"), {0x8a88a0, .8}, 1.2));
    figure.add(matter::wood, wire("38,122 50,76", 4), 0x6a3018);
    figure.add(matter::cast(metal::gold), disc({50, 74}, 5));
    for (const double side : {-1., 1.}) {
        // The arms differ on purpose of the pose: the left hand ends at 48,96, on the cane, which
        // passes x 45 at that height, while the right one folds back to 109,107 in front of the
        // coat. Moving the cane means moving this end too.
        const Line sleeve{{85 + side * 19, 92}, {85 + side * 32, 102}, {85 + side * (side < 0 ? 37 : 24), side < 0 ? 96. : 107.}};
        figure.add(matter::cloth, strand(sleeve, 13, 10), 0x302a48);
        figure.add(matter::cloth, disc(sleeve.back(), 6.4), white);
    }
    // The numbers describe the left ear only, and the right one is left to addPair. The head
    // follows and covers the inner edges of both.
    figure.addPair(matter::fur, disc({52, 42}, 25), 0xa898b8, painted(disc({53, 44}, 16), 0xe8a0b0));
    figure.add(matter::fur, blob("85,28 110,42 114,64 100,76 85,88 70,76 56,64 60,42"), down(28, 90, {0xd8ccdc, 0x9484a8}));
    shrewdEye(figure, {72, 54}, 0xa494b4), shrewdEye(figure, {98, 54}, 0xa494b4);
    // The monocle shares its middle with the right eye. The opening of 7.8 leaves the eye's radius
    // of 6.6 free, and the chain starts at the ring's right edge.
    figure.add(matter::cast(metal::gold), ring({98, 54}, 10, 7.8));
    figure.mark(drawn(curve("107,58 114,74 106,92"), 0xffd468, 1.3));
    figure.markPair(drawn(together({curve("70,70 50,66"), curve("70,74 52,77")}), 0x3a2c4c, 1.6));
    figure.mark(drawn(curve("76,77 86,81 97,74"), 0x3a1c2c, 2.2));
    figure.add(matter::wax, oval({85, 70}, 6, 4.6), 0xc84860);
    figure.add(matter::silk, together({facet("85,90 70,83 70,97"), facet("85,90 100,83 100,97"), disc({85, 90}, 4)}), 0xe0283c);
    figure.add(matter::silk, blob("68,28 | 65,7 85,4 105,7 | 102,28 85,31"), along({64, 0}, {106, 0}, {0x5c5478, 0x241e38, 0x100c1c}),
               painted(plate(60, 19, 50, 8), 0xd0243c));
    // The brim comes after the crown and covers its lower edge.
    figure.add(matter::silk, strand("54,25 68,31 85,33 102,31 116,25", 7, 7), 0x30284a);
}

// An elephant in her gala harness.
static void elephant(Figure& figure) {
    tub(figure, 58, 0x2c3c9c);
    figure.add(matter::hide, blob("85,54 126,72 132,104 | 126,122 | 44,122 | 38,104 44,72"), down(54, 122, {0x8ca0d8, 0x3c4c88}));
    for (const double side : {-1., 1.}) {
        figure.add(matter::hide, together({disc({85 + side * 28, 92}, 13.5), strand({{85 + side * 28, 92}, {85 + side * 30, 121}}, 27, 30)}), down(78, 122, {0x8ca0d8, 0x4c5c98}));
        for (int nail = -1; nail <= 1; ++nail) figure.mark(oval({85 + side * 30 + nail * 8, 119}, 3.4, 3), 0xf4e4c8);
    }
    // The ears go in before the head, which hides the places where they join.
    figure.addPair(matter::hide, blob("56,30 30,18 8,34 6,64 24,86 48,82 60,62"), 0x6a80c0, painted(blob("52,40 32,30 18,42 18,60 30,74 48,70"), {0xd890a0, .8}));
    figure.add(matter::hide, blob("85,16 118,30 122,64 104,86 66,86 48,64 52,30"), down(16, 86, {0xa4b4e4, 0x5468a8}));
    figure.addPair(matter::horn, strand("66,80 60,98 44,106", 10, 3), 0xfff4dc);
    // The wrinkles run along the same five points as the trunk, with slightly smaller widths, 28
    // to 12 against 30 to 13. Change both lists together, or the wrinkles leave the trunk.
    figure.add(matter::hide, strand("85,60 85,88 92,108 110,108 116,94", 30, 13), down(60, 112, {0x98aae0, 0x4c60a4}),
               drawn(rungs("85,60 85,88 92,108 110,108 116,94", 28, 12, 11), {0x28386c, .55}, 1.3));
    shrewdEye(figure, {65, 55}, 0x7488c4), shrewdEye(figure, {105, 55}, 0x7488c4);
    figure.markPair(drawn(together({curve("54,64 60,67 68,66"), curve("57,70 62,72")}), {0x28386c, .7}, 1.3));
    const Shape cap = blob("56,26 | 85,12 114,26 | 102,40 85,52 68,40");
    figure.add(matter::silk, cap, 0xc01c38, drawn(cap, 0xffd060, 5));
    // The tassels hang from the lower edge of the cap, and their points are written out by hand,
    // so they do not follow a change to cap.
    for (const Point at : Line{"60,30 70,42 85,54 100,42 110,30"}) figure.add(matter::cast(metal::gold), strand({at, at + Point{0, 8}}, 3, 5));
    figure.add(matter::gem, disc({85, 28}, 7), 0x38d0a0);
    // The comparison with 0 is exact because lean comes straight from the list and is never
    // computed. It makes the middle feather white and the outer two pink.
    for (const double lean : {-.5, 0., .5}) figure.add(matter::feather, leaf({85, 18}, Point{85, 18} + dial(lean, 16), 5), lean == 0 ? 0xffffff : 0xffc0d0);
}

// One row for each bet. side is more than a label: it names the button, forms the chip's name
// after "bet/" and is also the key of the bet's text in look.words, so the spelling must agree in
// all three places.
struct Rider {
    const char* side;
    void (*draw)(Figure&);
    Colour ring;
    // The point of the 170 by 150 picture that goes to the upper left corner of the bet chip. At
    // half size the chip's middle, 28,28, then shows the point head + 56 in both directions: 85,56
    // for the elephant and 89,64 for the mouse, both on the face.
    Point head;
};
constexpr auto riders = [] { return std::array{Rider{"bigsmall_s", mouse, orange, {33, 8}}, Rider{"bigsmall_b", elephant, blue, {29, 0}}}; };

// Buttons, chips and tile all come through here, so the animals have the same units and outline
// wherever they appear.
static void drawRider(cairo_t* c, void (*draw)(Figure&)) {
    Figure figure(c, Size{170, 150});
    draw(figure);
    figure.outline({0x281430, .9}, 1.6);
    place(c, figure.canvas, 2);
}

// ---- the fairground

constexpr Colour glowing = 0xffd070;

static void bigWheel(cairo_t* c, Point hub, double radius) {
    Figure wheel(c);
    for (const double side : {-1., 1.}) wheel.add(matter::cast(metal::bronze), strand({hub, hub + Point{side * radius * .6, radius * 1.35}}, 8, 12));
    // Sixteen spokes at steps of pi / 8 close the circle, and the eight cabins at steps of pi / 4
    // hang at the end of every second spoke.
    for (int spoke = 0; spoke < 16; ++spoke) wheel.add(matter::cast(metal::brass), wire({hub, hub + dial(spoke * pi / 8, radius)}, 2.6));
    wheel.add(matter::forged(metal::brass, 2), ring(hub, radius + 4, radius - 4));
    wheel.add(matter::forged(metal::brass, 2), ring(hub, radius * .6 + 3, radius * .6 - 3));
    for (int cabin = 0; cabin < 8; ++cabin) {
        // Only the cabin's hanging point turns with the wheel. Its parts are offset from there
        // along x and y, so the cabins stay upright.
        const Point at = hub + dial(cabin * pi / 4, radius);
        wheel.add(matter::lacquer(3), together({plate(at.x - 13, at.y + 4, 26, 16, 5), plate(at.x - 2, at.y - 8, 4, 14)}), cabin % 2 ? 0xa81c38 : 0x28408c);
        wheel.mark(plate(at.x - 10, at.y + 6, 20, 5, 2), glowing);
        wheel.add(matter::silk, facet({{at.x - 16, at.y + 4}, {at.x, at.y - 9}, {at.x + 16, at.y + 4}}), cabin % 2 ? 0xe8b860 : 0xf0e0d0);
    }
    wheel.add(matter::forged(metal::gold, 3), star(hub, 12, 17, 12));
    tint(wheel.canvas, filled({0x7a3c86, .5}));  // the wheel is pale, since it stands far behind the mouse
    place(c, wheel.canvas, 3);
    // The lamps are drawn on c after the wheel has been placed, so the tint does not dull them.
    // The outer ring gets all 40, the inner one only those with odd numbers, 20 in all.
    for (int lamp = 0; lamp < 40; ++lamp)
        for (const double share : {1., .6})
            if (share == 1 || lamp % 2) {
                const Point at = hub + dial(lamp * pi / 20, radius * share);
                glowSpot(c, at, 9, alpha(glowing, .7)), painted(disc(at, 2), 0xfffbe0)(c);
            }
}

static void carousel(cairo_t* c, Point foot, double half) {
    // Sizes are multiples of half, and foot is the middle of the base. With half at 74 and foot at
    // 386, the eaves lie at about 290.
    const double eaves = foot.y - half * 1.3;
    glowSpot(c, foot - Point{0, half * .6}, half * 1.5, alpha(glowing, .7));
    Figure round(c);
    round.add(matter::lacquer(4), plate(foot.x - half, foot.y - 10, 2 * half, 22, 10), 0xa01c34, painted(plate(foot.x - half, foot.y - 2, 2 * half, 4), 0xffd060));
    round.add(matter::silk, plate(foot.x - half * .3, eaves, half * .6, half * 1.16), along({foot.x - half * .3, 0}, {foot.x + half * .3, 0}, {0xffe8b0, 0xd88a4c, 0x8a3c3c}));
    constexpr Horse horses[] = {{{0xffffff, 0xe8dce0, 0x9a8898}, {0xfff0a0, 0xe8b040, 0x8a5010}}, {{0xa08090, 0x4c3444, 0x1c1018}, {0xff8a90, 0xc02848, 0x5c0c20}},
                                {{0xffe8b0, 0xe8b050, 0x8a5018}, {0xffffff, 0xe8e0f0, 0x9888a8}}};
    // The middle horse comes last and is the largest, so it stands in front of the other two. i
    // counts along with the list and picks out both the zoom and the colours.
    for (int i = 0; const double x : {-.66, .66, 0.}) {
        const double zoom = half * (i == 2 ? .0076 : .0064);
        round.add(matter::cast(metal::gold), plate(foot.x + x * half - 2, eaves, 4, half * 1.2, 2));
        // The offsets bring the horse's own point 62,122 onto its pole, 8 above the foot, whatever
        // the zoom. i is raised here, after zoom has used it, and must be raised only once in each
        // turn.
        rearingHorse(round, horses[i++], {{foot.x + x * half - 62 * zoom, foot.y - 8 - 122 * zoom}, zoom});
    }
    for (int stripe = 0; stripe < 9; ++stripe) {
        // Turns a stripe number from 0 to 9 into a place across the roof: 0 gives the left edge,
        // 4.5 the middle, 9 the right edge. wide narrows the top to .12 and lets the eaves reach
        // out to 1.12. As nine is odd, both outer stripes get the same colour.
        const auto x = [&](double at, double wide) { return foot.x + (at / 4.5 - 1) * half * wide; };
        round.add(matter::silk, facet({{x(stripe, .12), eaves - half * .6}, {x(stripe + 1, .12), eaves - half * .6}, {x(stripe + 1, 1.12), eaves}, {x(stripe, 1.12), eaves}}),
                  stripe % 2 ? 0xf8e8d0 : 0xb82038);
        round.add(matter::silk, disc({x(stripe + .5, 1.12), eaves + 2}, half * .12), stripe % 2 ? 0xb82038 : 0xe8b050);
    }
    round.add(matter::cast(metal::gold), disc({foot.x, eaves - half * .66}, 7));
    round.outline({0x1c0c1c, .8});
    place(c, round.canvas, 3);
    // The limit is a hair above 1.1, because repeated steps of .2 gather rounding errors that
    // could otherwise drop the last lamp. Twelve are drawn, from -1.1 to 1.1.
    for (double x = -1.1; x <= 1.11; x += .2) {
        const Point at{foot.x + x * half, eaves - 4};
        glowSpot(c, at, 10, alpha(glowing, .8)), painted(disc(at, 2), 0xfffbe0)(c);
    }
}

static void bigTop(cairo_t* c, Point foot, double half) {
    const double eaves = foot.y - half * .5, top = foot.y - half * 1.35;
    Figure tent(c);
    for (int stripe = 0; stripe < 11; ++stripe) {
        // The same mapping as on the carousel, here for eleven stripes, so 5.5 is the middle.
        const auto x = [&](double at, double wide) { return foot.x + (at / 5.5 - 1) * half * wide; };
        const Colour cloth = stripe % 2 ? 0xf0d0b8 : 0x8a1c48;
        tent.add(matter::silk, facet({{x(stripe, .94), eaves}, {x(stripe + 1, .94), eaves}, {x(stripe + 1, 1), foot.y}, {x(stripe, 1), foot.y}}), cloth * .8);
        // A straight roof would be about .66 of half wide at this height. The point at .42 pulls
        // the sides inward, so the roof sags like hanging cloth, and the eaves at 1.08 overhang
        // the wall, which is .94 wide there.
        tent.add(matter::silk, blob({{foot.x, top, corner}, {x(stripe, .42), top + half * .52}, {x(stripe, 1.08), eaves + 6, corner}, {x(stripe + 1, 1.08), eaves + 6, corner},
                                     {x(stripe + 1, .42), top + half * .52}}), cloth);
    }
    tent.add(matter::silk, blob({{foot.x - 4, foot.y, corner}, {foot.x - half * .24, foot.y, corner}, {foot.x, eaves + 8, corner}, {foot.x + half * .24, foot.y, corner}}), 0xffc860);
    tent.add(matter::cast(metal::gold), wire({{foot.x, top + 4}, {foot.x, top - 20}}, 3));
    tent.add(matter::silk, facet({{foot.x, top - 20}, {foot.x + 24, top - 13}, {foot.x, top - 6}}), 0xffd060);
    tent.outline({0x1c0c2c, .6});
    place(c, tent.canvas, 3);
    glowSpot(c, foot - Point{0, half * .2}, half * .6, alpha(glowing, .6));
}

static void fair(cairo_t* c) {
    Layer evening(c, Area{0, 0, 960, 440});
    sky(evening, {0x141048, 0x4c2880, 0xc04c80, 0xff9a68}, {{480, 400}, 0xffd898, .8}, {0xe888a0, .32, 3.6, 300});
    stars(evening, 110, 200);
    ridge(evening, {.y = 372, .height = 30, .width = 210, .crest = 0x5c2c6c, .foot = 0x2c1444});
    evening.put(c);
    // The tents stand at 410 and 414, below the top of the floor at 408, so the floor, painted
    // later, covers their lower edge.
    bigTop(c, {96, 414}, 108), bigTop(c, {866, 414}, 100), bigTop(c, {664, 410}, 74);
    bigWheel(c, {262, 262}, 92);
    carousel(c, {480, 386}, 74);

    Figure floor(c);
    for (int plank = 0; plank < 7; ++plank) {
        // The steps between planks grow toward the viewer, from 31.4 to 45.4, and stay under the
        // plank height of 46, so no gap opens. The last plank starts at 638.4. An eighth would
        // need a step of 48.2 and leave a gap.
        const double y = 408 + plank * 30 + plank * plank * 1.4;
        floor.add(matter::lacquer(2), plate(-10, y, 980, 46, 2), Colour(0x5c2840) * (.86 + .22 * noise(plank * 4.1, 2)), [=](cairo_t* c) {
            // The plank's number is the seed, so each plank has a grain of its own. The values
            // inside braces are drawn from left to right, as the language demands, so x comes
            // before y.
            SeededRandom random(plank);
            for (int line = 0; line < 5; ++line) {
                const Point at{random.between(-10, 960), y + random.between(0, 46)};
                drawn(curve({at, at + Point{random.between(60, 200), random.between(-2, 2)}}), {0x2c0c1c, .25}, random.between(1, 3))(c);
            }
        });
    }
    // The circus ring: sand in a rim of velvet.
    const auto on = [](double turn, double share) { return Point{480 + 338 * share * std::cos(turn), 470 + 70 * share * std::sin(turn)}; };
    // The ring is a flat ellipse, 338 by 70, seen at a slant. Sand fills it up to .88, which
    // leaves the band where the stars sit at .94 and the bulbs follow at 1.01, both through on.
    floor.add(matter::silk, oval({480, 470}, 338, 70), 0xb01c38, [&](cairo_t* c) {
        painted(oval({480, 470}, 338 * .88, 70 * .88), around({480, 450}, 300, {0xffe0a0, 0xd89850, 0xa86038}))(c);
        drawn(oval({480, 470}, 338 * .88, 70 * .88), 0xffd060, 4)(c);
        for (int i = 0; i < 48; ++i) painted(star(on(i * pi / 24, .94), 4, 5, 2), 0xffd060)(c);
    });
    floor.add(matter::forged(metal::gold, 4), facet("480,384 | 536,478 | 424,478"));
    floor.add(matter::silk, facet("480,402 | 520,470 | 440,470"), 0xa81c38);
    floor.add(matter::forged(metal::gold, 3), star({480, 450}, 5, 17, 7));
    floor.canvas.put(c);
    // The bulbs wait until the floor is on c, since their glow must fall on planks and velvet
    // alike.
    for (int i = 0; i < 48; ++i) {
        const Point at = on(i * pi / 24, 1.01);
        glowSpot(c, at, 12, alpha(glowing, .7)), painted(disc(at, 2.6), 0xfffbe0)(c);
    }

    Layer lamps(c, Area{0, 0, 960, 130});
    Figure strings(c, Area{0, 0, 960, 130});
    for (int bow = 0; bow < 4; ++bow) {
        // Four bows of 240 fill the width of 960. Each ends at the height where the next begins,
        // so they join into one string.
        const double x = bow * 240.;
        bulbString(strings, {{x, 4}, {x + 60, 26}, {x + 120, 33}, {x + 180, 26}, {x + 240, 4}}, 22, 5, {0xffd060, 0xff7a50, 0xfff0c0, 0x80c8ff});
    }
    shineOut(lamps, strings.canvas, 9);
    lamps.put(c);
    // Last of all, the edges are darkened, lamps included. Nothing changes within 330 of the
    // middle; an upper corner is about 582 away and gets roughly three quarters of the full .45.
    filled(around({480, 330}, 330, 660, {{0, {0x14082c, 0}}, {1, {0x14082c, .45}}}))(c);
}

static void plank(cairo_t* c, const Wanted& wanted) {
    Figure board(c, wanted.size);
    const auto [width, height] = wanted.size;
    // The board stretches with the wanted width, but its heights are fixed, from 9 to 33. Stars
    // start at 46, clear of the left cap. On the right one may run under the cap, which is added
    // later and hides it.
    board.add(matter::lacquer(3), plate(4, 10, width - 8, 22, 9), glazed(4, 44, {0xff7a80, 0xb01c38, 0x5c0820}), [width = width](cairo_t* c) {
        for (double x = 46; x < width - 30; x += 30) painted(star({x, 21}, 4, 8, 2.8), 0xffd468)(c);
    });
    board.add(matter::cast(metal::gold), together({plate(3, 9, 26, 24, 9), plate(width - 29, 9, 26, 24, 9), disc({width / 2, 21}, 12)}));
    board.outline({0x2a0c1c, .8});
    place(c, board.canvas, 2);
}

static void onSeesaw(Figure& figure) {
    // The inner function copies rider rather than referring to it, since rider is only a parameter
    // of ride.
    const auto ride = [&](void (*rider)(Figure&), Point at, double zoom) { figure.stamp(placed([rider](cairo_t* c) { drawRider(c, rider); }, at, zoom)); };
    figure.add(matter::lacquer(4), facet("92,104 | 112,138 | 72,138"), red);
    figure.add(matter::wood, strand("8,124 172,90", 11, 11), 0xf0b060);
    // The positions are worked out for the slope of the board. The elephant's tub ends at 22 + 147
    // / 2 = 95.5 and the mouse's at 111.5, both within about a unit of the board's upper edge
    // below them. A change of slope calls for new numbers here.
    ride(elephant, {82, 22}, .5);
    ride(mouse, {1, 38}, .5);
}

TileLook tile() { return {"p2p_bigsmall_multiplayer", "Big or Small", orange, blue, metal::gold, onSeesaw, typeface::fairground, "比大小",
                          "Tài Xỉu Làm Cái", "Besar Kecil", "สูงต่ำ"}; }

// The shape has fixed units and reaches 120 across and 126 down. wanted.size sets the canvas, not
// the scale, so the size asked for has to leave room for that.
static void cup(cairo_t* c, const Wanted& wanted) {
    Figure one(c, wanted.size);
    one.add(matter::lacquered, blob("24,24 | 65,8 106,24 | 120,116 | 65,126 10,116 |"), glazed(0, 140, {0xff9a7a, red, 0x8a1c14}),
            all({painted(plate(0, 32, 130, 8), yellow), painted(plate(0, 100, 130, 8), blue)}));
    one.add(matter::lacquer(3), star({65, 70}, 5, 24, 11), yellow);
    one.outline({0x3a1010, .9});
    place(c, one.canvas, 2);
}

static void topHat(cairo_t* c, const Wanted& wanted) {
    Figure hat(c, wanted.size);
    hat.add(matter::lacquered, oval({26, 40}, 23, 7), 0x2c3a8a);
    hat.add(matter::lacquered, blob("13,8 | 26,4 39,8 | 36,24 37,39 | 26,43 15,39 | 16,24"), 0x3a50b8);
    hat.add(matter::lacquer(2), blob("15,28 26,31 37,28 | 37,36 | 26,39 15,36 |"), red);
    hat.add(matter::lacquer(1.5), star({26, 20}, 5, 8, 3.6), yellow);
    hat.outline({0x10143a, .9});
    place(c, hat.canvas, 1.5);
}

// The painters are stored as functions, and look.words is replaced as a whole.
void dress(MultiplayerLook& look) {
    look.scene = fair;
    look.panelHue = {0xa8b8f8, 0x2c3c8c, 0x141c48};
    look.more = [](Gallery& gallery) {
        for (const auto& [side, draw, ring, head] : riders()) {
            // riders() returns its array by value, and the array lasts only as long as the loop.
            // The painters therefore keep copies of what they need.
            gallery.addButton(side, [draw = draw](cairo_t* c, const Wanted&, bool pressed) {
                // The move is applied after the squeeze: the foot of the tub at 147 becomes 147 *
                // .94 + 9, about 147.2, and stays in place, while the top comes down by 9. The
                // animal seems to duck under the finger.
                if (pressed) cairo_translate(c, 0, 9), cairo_scale(c, 1, .94);
                drawRider(c, draw);
            });
            gallery.add(std::string("bet/") + side, [=](cairo_t* c, const Wanted&) {
                // The animal is drawn as decoration on the coloured disc, and the cream line comes
                // afterwards to give the edge a clean finish over both.
                painted(disc({28, 28}, 25), ring, placed([=](cairo_t* c) { drawRider(c, draw); }, {-head.x * .5, -head.y * .5}, .5))(c);
                drawn(disc({28, 28}, 25), cream, 3)(c);
            });
        }
        gallery.add("plank", plank);
        gallery.add("cup", cup);
        gallery.add("banker", topHat);
        // face is copied into each painter because the loop goes on changing it. It also sets the
        // turn, from .3 for the one to 1.8 for the six, so the six dice do not lie alike.
        for (int face = 1; face <= 6; ++face)
            gallery.add(numbered("die/#", face),
                        [face](cairo_t* c, const Wanted&) { dieInTheAir(c, {33, 33}, 29, face,
                                                                        {.hue = {0xffffff, 0xf8ecd0, 0xb89868}, .pip = 0x2c3c8c, .luckyPip = 0xd83020}, .3 * face); });
    };
    // Each list goes English, Chinese, Vietnamese, Indonesian, Thai. The ranges stop at 4 and 17
    // because totals of 3 and 18 can only come from three dice alike, which the bank wins.
    look.words = {{"place_bet", {"Choose a stake, then the mouse or the elephant", "先选注额，再点老鼠或大象", "Chọn mức cược, rồi chuột hoặc voi",
                                 "Pilih taruhan, lalu tikus atau gajah", "เลือกเดิมพัน แล้วแตะหนูหรือช้าง"}},
                  {"bigsmall_s", {"SMALL 4 – 10", "小 4 – 10", "XỈU 4 – 10", "KECIL 4 – 10", "ต่ำ 4 – 10"}},
                  {"bigsmall_b", {"BIG 11 – 17", "大 11 – 17", "TÀI 11 – 17", "BESAR 11 – 17", "สูง 11 – 17"}},
                  {"triple", {"Triple: the bank wins", "围骰：庄家赢", "Bộ ba: nhà cái thắng", "Kembar tiga: bandar menang", "ตอง: เจ้ามือชนะ"}},
                  {"rules",
                   {"The bank goes round the table, hand by hand. The others bet one to five stakes, and three dice are thrown for all.\n"
                    "The mouse wins with a total of 4 to 10, the elephant with 11 to 17. Each bet wins or loses its own amount against the banker. Three dice alike win for him, whatever their total.\n"
                    "You can bet what you have at the table, and your share of what the banker has; one stake is always allowed. Whoever lets the time run out sits out the hand.",
                    "每局轮流坐庄。其余玩家下一至五倍底注，然后为所有人掷三颗骰子。\n"
                    "总点数4至10为小，老鼠赢；11至17为大，大象赢。每注与庄家一比一输赢。三颗相同则不论点数，庄家通吃。\n"
                    "投注不超过您桌上的金额，也不超过庄家金额中您的一份；一倍底注总是可以下。超时者本局不下注。",
                    "Người chơi lần lượt làm cái, mỗi ván một người. Những người khác cược một đến năm mức, rồi ba xúc xắc được gieo cho tất cả.\n"
                    "Chuột thắng với tổng 4 đến 10, voi thắng với 11 đến 17. Mỗi cược thắng hoặc thua đúng số tiền của nó với nhà cái. Ba mặt giống nhau thì nhà cái thắng, bất kể tổng.\n"
                    "Bạn được cược số tiền mình có trên bàn và phần của bạn trong số tiền nhà cái; luôn được cược một mức. Ai hết giờ thì không cược ván đó.",
                    "Bandar berganti setiap ronde. Pemain lain memasang satu sampai lima taruhan, lalu tiga dadu dilempar untuk semua.\n"
                    "Tikus menang dengan jumlah 4 sampai 10, gajah dengan 11 sampai 17. Tiap taruhan menang atau kalah sebesar nilainya melawan bandar. Tiga dadu kembar dimenangkan bandar, berapa pun jumlahnya.\n"
                    "Anda boleh memasang uang Anda di meja dan bagian Anda dari uang bandar; satu taruhan selalu boleh. Yang kehabisan waktu tidak ikut ronde itu.",
                    "ผู้เล่นผลัดกันเป็นเจ้ามือตาละคน คนอื่นวางหนึ่งถึงห้าเท่าของเดิมพัน แล้วทอยลูกเต๋าสามลูกให้ทุกคน\n"
                    "หนูชนะเมื่อแต้มรวม 4 ถึง 10 ช้างชนะเมื่อ 11 ถึง 17 ได้เสียกับเจ้ามือเท่าที่วาง ออกตองเจ้ามือชนะไม่ว่าแต้มเท่าไร\n"
                    "วางได้ไม่เกินเงินที่มีบนโต๊ะ และไม่เกินส่วนของคุณในเงินของเจ้ามือ วางหนึ่งเท่าได้เสมอ ผู้ที่หมดเวลาจะไม่ได้เล่นตานั้น"}}};
}

}  // namespace art::p2p_bigsmall_multiplayer
